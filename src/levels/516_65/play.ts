/*
 * Supplies two swipe sequences of R and L: nine letters for winning, three for losing.
 */
import { plays } from '../toolkit/play/Player';
import { swipes } from '../toolkit/play/swiping';

export default plays({ win: swipes('RLRRLLRRL').win, lose: swipes('RLL').win });
