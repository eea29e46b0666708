/*
 * Gives one winning and one losing run of five left-or-right choices.
 */
import { picking } from '../toolkit/families/picking';

/**
 * Read against the offers, LRRLL takes the 'normal' piece five times, while LLRLR mixes in a flora
 * top and flora boots.
 */
export default picking({ win: 'LRRLL', lose: 'LLRLR' });
