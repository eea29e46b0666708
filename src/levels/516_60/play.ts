/*
 * Plays the level by swipes, once to a win and once to a loss.
 */
import { swipes } from '../toolkit/families/swiping/play';
import { plays } from '../toolkit/play/Player';

/**
 * The win repeats the answers of `rounds` in order; two wrong swipes are enough to lose.
 */
export default plays({ win: swipes('RRLLRLRR').win, lose: swipes('LL').win });
