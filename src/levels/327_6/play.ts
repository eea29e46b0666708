import { picking } from '../toolkit/families/picking';

export default picking({ win: 'LLRLL', lose: 'LRRLR' });
