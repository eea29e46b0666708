import { say } from '../toolkit/lines';

const princess = 0;
const clown = 1;
/** She again, before she takes her seat. */
const player = 2;

export const lines = {
  defies: say(princess, '哼，本公主受过训练，绝不会笑！', 15),
  mocks: say(princess, '就这？蚊子都比你有劲。', 11),
  snorts: say(princess, '噗……我是嗓子痒！', 9),
  // Nobody says this one; the voices are counted with it.
  silence: { id: princess, Text: '', clip: null },
  blamesFeet: say(princess, '哈哈哈！不算！是脚在笑！', 12),
  losesFace: say(princess, '哈哈哈哈！停停！我的形象！', 13),
  laughsOut: say(princess, '救命！腹肌都笑出来了！', 11),
  givesUp: say(princess, '认输认输！明年换父王坐！', 12),
  asksWhoseRule: say(clown, '公主，输了憋笑，谁定的规矩？', 14),
  ownsUp: say(player, '我定的！本公主从不输！', 11),
  offersSeat: say(clown, '零比九，请入座。', 8),
};
