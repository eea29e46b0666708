import { line } from '../toolkit/lines';

const father = 0;
const mother = 1;
/** The son, still outside, and then in the room. */
const outside = 2;
const son = 3;

/** How it begins, what is said to each find, and how it ends. */
export const lines = [
  line(father, '儿啊，咱家只剩咸菜了！'),
  line(outside, '真的？那我可要查一查！'),
  line(mother, '青菜卖完了，只好买龙虾！'),
  line(father, '咸菜腌久了，会变成金条！'),
  line(mother, '接漏雨的桶，怎么接到香槟？'),
  line(father, '这电视没信号，只有存款！'),
  line(mother, '每天收一套房租，怕记混了！'),
  line(father, '自己会行的，才叫自行车！'),
  line(father, '海绵太贵，只好塞钞票！'),
  line(mother, '外套是旧的，里子是貂的！'),
  line(father, '腿上戴表，抖腿看时间！'),
  line(outside, '本市首富，怎么长得像我爸妈？'),
  line(mother, '儿子，咱家真有穷人，就是你！'),
  line(father, '好孩子，工资要上交！'),
  line(son, '家里太穷了，我去搬砖养家！'),
];
