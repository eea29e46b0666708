import { say } from '../toolkit/lines';

const home = 0;
const sea = 1;
const her = 2;

export const lines = {
  isTired: say(home, '操劳了一辈子，牙都快没了，福还没享着呢！', 20),
  lovesLeg: say(her, '这腿能跳广场舞！', 8),
  lovesCoat: say(her, '暖和得直冒汗', 6),
  lovesPills: say(her, '拜佛三年，不如药三片', 10),
  lovesFeast: say(her, '活到八十，头一回吃这么香', 12),
  lovesElixir: say(her, '吃了十年保健品，还不如这一颗仙丹', 16),
  lovesFur: say(her, '这貂一上身，村长都得叫我姐姐', 14),
  lovesShoes: say(her, '这双红高跟，我惦记了六十年', 13),
  begsPardon: say(her, '老头子，别吃醋', 7),
  enjoysLife: say(sea, '累了一辈子，该我享享福喽！开船', 15),
  isBitter: say(home, '得，我这辈子就是啃馒头的命', 13),
  rejects: say(her, '拿走拿走', 4),
};

/** What she says to the right thing of each round. */
export const joys = [
  lines.lovesLeg,
  lines.lovesCoat,
  lines.lovesPills,
  lines.lovesFeast,
  lines.lovesElixir,
  lines.lovesFur,
  lines.lovesShoes,
  lines.begsPardon,
] as const;

/** On the savings book, once money was saved that should have been spent. */
export const warning = '再省一回，存折归儿子！';
