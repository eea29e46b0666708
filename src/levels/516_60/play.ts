import { plays } from '../toolkit/play/Player';
import { swipes } from '../toolkit/play/swiping';

export default plays({ win: swipes('RRLLRLRR').win, lose: swipes('LL').win });
