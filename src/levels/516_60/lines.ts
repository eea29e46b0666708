import { say } from '../toolkit/lines';

const home = 0;
const sea = 1;
const her = 2;

export const lines = [
  say(home, '操劳了一辈子，牙都快没了，福还没享着呢！', 20),
  say(her, '这腿能跳广场舞！', 8),
  say(her, '暖和得直冒汗', 6),
  say(her, '偏方不如看病，真管用', 10),
  say(her, '活到八十，头一回吃这么香', 12),
  say(her, '吃了十年保健品，还不如这一颗仙丹', 16),
  say(her, '这貂一上身，村长都得叫我姐姐', 14),
  say(her, '这双红高跟，我惦记了六十年', 13),
  say(her, '老头子，别吃醋', 7),
  say(sea, '累了一辈子，该我享享福喽！开船', 15),
  say(home, '得，我这辈子就是啃馒头的命', 13),
  say(her, '拿走拿走', 4),
];
