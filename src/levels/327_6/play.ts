/*
 * Supplies a winning and a losing run of five choices.
 */
import { picking } from '../toolkit/families/dressUp/play';

/**
 * LLRLL stays with berry throughout, because the socks alone list berry second.
 */
export default picking({ win: 'LLRLL', lose: 'LRRLR' });
