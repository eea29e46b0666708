import { say } from '../toolkit/lines';

const princess = 0;
const clown = 1;
/** She again, before she takes her seat. */
const player = 2;

export const lines = [
  say(princess, '哼，本公主受过训练，绝不会笑！', 15),
  say(princess, '就这？蚊子都比你有劲。', 11),
  say(princess, '噗……我是嗓子痒！', 9),
  // Nobody says this one; the voices are counted with it.
  { id: princess, Text: '', clip: null },
  say(princess, '哈哈哈！不算！是脚在笑！', 12),
  say(princess, '哈哈哈哈！停停！我的形象！', 13),
  say(princess, '救命！腹肌都笑出来了！', 11),
  say(princess, '认输认输！明年换父王坐！', 12),
  say(clown, '公主，输了憋笑，谁定的规矩？', 14),
  say(player, '我定的！本公主从不输！', 11),
  say(clown, '零比九，请入座。', 8),
];
