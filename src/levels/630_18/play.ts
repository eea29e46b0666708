/*
 * Plays the level with one swipe for each round: the winning letters follow the answers in
 * `rounds`, the losing ones are their opposites.
 */
import { plays } from '../toolkit/play/Player';
import { swipes } from '../toolkit/play/swiping';

export default plays({ win: swipes('LRLRRLL').win, lose: swipes('RLRLLRR').win });
