/*
 * Ties each spoken line to the number of the bubble that shows it. The template lists its bubbles
 * by these numbers, and mouthOf in the controller picks the speaker's mouth by them.
 */
import { line, say } from '../toolkit/lines';

const girl = 0;
const trainer = 1;
const slimGirl = 2;
const cook = 3;
const trainerInHall = 4;

export const lines = {
  blamesScales: say(girl, '教练，秤坏了，只显示“救命”！', 15),
  defendsScales: say(trainer, '它没坏，它在说实话', 9),
  welcomesBack: say(cook, '欢迎回来！您的座位一直给您留着，焊了三层钢板！', 23),
  admiresHerself: say(slimGirl, '教练，我瘦了！镜子里这只美猫是谁？麻烦它让一让！', 24),
  lastGate: line(trainerInHall, '进最后一道门前，得先减到200斤！'),
  holdOn: line(trainerInHall, '别松手！一松手它就溜回中间！'),
  praisesGate: line(trainerInHall, '漂亮！一道门，顶五个哑铃！'),
  regretsGate: line(trainerInHall, '走错门，五个哑铃白举了！'),
};
