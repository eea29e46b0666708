/*
 * Holds the level's dialog, each line with its speaker. The order is part of the data: the
 * controller adds a thing's id to 2, so id 5 leads to position 7, the bicycle's line.
 */
import { line } from '../toolkit/lines';

const father = 0;
const mother = 1;
/** The son, still outside, and then in the room. */
const outside = 2;
/**
 * Numbers 2 and 3 are one person in two places, so a line must name the place he speaks from.
 */
const son = 3;

/** What is said to the finds stands in their order. */
export const lines = {
  claimsPoverty: line(father, '儿啊，咱家只剩咸菜了！'),
  wantsToCheck: line(outside, '真的？先查十样，再给我开门！'),

  lobster: line(mother, '青菜卖完了，只好买龙虾！'),
  goldInJar: line(father, '咸菜腌久了，会变成金条！'),
  soda: line(mother, '接漏雨的桶，怎么接到汽水？'),
  savings: line(father, '这电视没信号，只有存款！'),
  deeds: line(mother, '每天收一套租，怕记混了！'),
  racingCar: line(father, '自己会行的，才叫自行车！'),
  moneySofa: line(father, '海绵太贵，只好塞钞票！'),
  mink: line(mother, '外套是旧的，里子是貂的！'),
  watches: line(father, '腿上戴表，抖腿看时间！'),
  newspaper: line(outside, '本市首富，怎么长得像我爸妈？'),

  admitsAll: line(mother, '儿子，咱家真有穷人，就是你！'),
  wantsWages: line(father, '好孩子，工资要上交！'),
  believesThem: line(son, '家里太穷了，我去搬砖养家！'),

  hidesMail: line(mother, '信箱关着，隔着铁皮看什么？'),
  hidesView: line(mother, '窗户关着，外面没什么好看！'),
  hidesLegs: line(father, '别看我裤腿！下面真没东西！'),
  hidesNothing: line(father, '那儿是真破，不用查！'),
  fearsGlasses: line(father, '随便看！别用放大镜就行！'),
};
