/*
 * Gives one winning and one losing run of swipes, a letter for each round.
 */
import { plays } from '../toolkit/play/Player';
import { swipes } from '../toolkit/play/swiping';

/**
 * The first string repeats the answers in `rounds`; the second takes the opposite side every time.
 */
export default plays({ win: swipes('RLRRLLR').win, lose: swipes('LRLLRRL').win });
