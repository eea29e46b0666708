/*
 * Gives mother and girl their words, each with the index of its speaker; slidesBack alone has no
 * closing number.
 */
import { line, say } from '../toolkit/lines';

const motherAtHome = 0;
const girl = 1;
const motherAtTable = 2;

export const lines = {
  sendsBack: say(motherAtHome, '考250分？家里不缺二百五，重考！', 17),
  vows: say(girl, '妈你等着，我带750分回来换红烧肉！', 18),
  sendsBackAgain: say(motherAtHome, '书你接不住，书包接好！', 11),
  isProud: say(motherAtTable, '我就说随我嘛！红烧肉，敞开吃！', 15),
  slidesBack: line(girl, '别松手！我会溜回路中间！'),
};
