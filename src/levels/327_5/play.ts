/*
 * Makes six picks per run: the winning one stays sweet throughout, the losing one takes the
 * leather skirt second.
 */
import { picking } from '../toolkit/families/picking';

export default picking({ win: 'LRLRRL', lose: 'LLLRRL' });
