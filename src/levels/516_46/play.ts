import { swipes } from '../toolkit/play/swiping';

export default swipes('LLRRLRRLRR');
