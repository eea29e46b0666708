import { swipes } from '../toolkit/swiping';

export default swipes('LLRRLRRLRR');
