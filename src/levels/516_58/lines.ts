/*
 * Holds the words of the level. Each speaker's number is also the index of that speaker's bubble
 * and voice in the template.
 */
import { line, say } from '../toolkit/lines';

const son = 0;
const mother = 1;
const father = 2;

export const lines = {
  promises: say(son, '爸妈别愁，我捡瓶子给你们养老！', 15),
  offersEgg: say(mother, '儿子，今晚加个蛋', 8),
  offersFeast: say(mother, '今晚全牛宴！', 6),
  failsThem: say(son, '瓶子不够……爸妈，要不你们也捡？', 16),
  admiresHouse: say(father, '瓶子盖房，真透亮！', 9),
  buysHome: say(mother, '够了！守住就换新家', 9),
  likesNeither: line(mother, '最后一关！两道门都亏，非走不可吗？', 2.6),
  mustHoldOut: line(mother, '守住360个，走完最后一道门！'),
};
