/*
 * Lists the taps and the verdict for each visitor; the glasses, 'mojing', go before the eyes
 * beneath them.
 */
import { guarding } from '../toolkit/families/guards/play';

export default guarding(
  [
    { visitor: 'suit', taps: ['spot_1', 'spot_2', 'spot_3', 'spot_4', 'spot_5'], lets: false },
    { visitor: 'yoga', taps: ['spot_1', 'spot_2', 'mojing', 'spot_3', 'spot_4', 'spot_5'], lets: false },
    { visitor: 'schoolgirl', taps: ['spot_1', 'spot_2', 'spot_3', 'spot_4', 'spot_5'], lets: true },
  ],
  2,
);
