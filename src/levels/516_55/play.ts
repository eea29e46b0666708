/*
 * Plays seven swipes: the right answers, or all their opposites.
 */
import { swipes } from '../toolkit/families/swiping/play';
import { plays } from '../toolkit/play/Player';

export default plays({ win: swipes('RLRRLLR').win, lose: swipes('LRLLRRL').win });
