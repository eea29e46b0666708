import { say } from '../toolkit/lines';

const boyfriend = 0;
const answer = 1;
const herself = 2;
const mother = 3;

export const lines = [
  say(boyfriend, '宝贝，我妈想见见你！', 10),
  say(answer, '现在？！那我可得好好打扮一下！', 15),
  say(herself, '阿姨马上就来，我到底该穿哪件啊？', 16),
  say(herself, '真好看！', 4),
  say(herself, '天哪，太土了！', 7),
  say(mother, '就穿成这样？大门在那边！', 12),
  say(mother, '儿子，她太棒了！快把链接发我！', 15),
];
