/*
 * Each letter is one round's swipe; the losing row is wrong throughout.
 */
import { plays } from '../toolkit/play/Player';
import { swipes } from '../toolkit/play/swiping';

export default plays({ win: swipes('RLRRL').win, lose: swipes('LRLLR').win });
