/*
 * Lists the taps that play the level through; a cover comes before the spot beneath it, as
 * 'tiechui-1' before 'spot_5'.
 */
import { guarding } from '../toolkit/families/guards/play';

export default guarding(
  [
    { visitor: 'xiaomei', taps: ['spot_1', 'spot_2', 'xiaomei-kouzhang', 'spot_3', 'spot_4', 'spot_5'], lets: false },
    { visitor: 'dazhuang', taps: ['dazhuang-gaoyaotie', 'spot_1', 'spot_2', 'spot_3', 'spot_4', 'tiechui-1', 'spot_5'], lets: true },
    { visitor: 'apiao', taps: ['spot_1', 'spot_2', 'spot_3', 'apiao-yifu', 'spot_4', 'spot_5'], lets: false },
  ],
  1,
);
