/*
 * Scripts the taps on both visitors, with each cover tapped before the spot it hides.
 */
import { guarding } from '../toolkit/families/guards/play';

export default guarding([
  { visitor: 'cuihua', taps: ['spot_1', 'spot_2', 'spot_3', 'cuihua-bozishajin', 'spot_4', 'spot_5'], lets: false, card: 'spot_1' },
  { visitor: 'tiezhu', taps: ['tiezhu-jingk', 'spot_1', 'spot_2', 'spot_3', 'spot_4', 'spot_5'], lets: false },
]);
