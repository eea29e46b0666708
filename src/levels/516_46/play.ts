/*
 * Hands the toolkit one swipe for each of the ten rounds.
 */
import { swipes } from '../toolkit/families/swiping/play';

/**
 * Letter for letter the order of answerdata in the level class.
 */
export default swipes('LLRRLRRLRR');
