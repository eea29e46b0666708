/*
 * Holds what father and son say, keyed by the moment at which the controller asks for it. The
 * first argument is the speaker, 0 on the left and 1 on the right, in the order in which
 * template.ts lists its bubbles and speakers.
 */
import { line } from '../toolkit/lines';

const father = 0;
const son = 1;

export const lines = {
  regainsHair: line(father, '我的头发！它回来了！'),
  isMixedUp: line(son, '爸，两边的东西全串台了，快分开！'),

  // What they say to their own things, in the order in which these are offered.
  ridesScooter: line(son, '骑上它，外卖都追不上我！'),
  ridesBicycle: line(father, '整条胡同，就我一个有车的！'),
  hearsRadio: line(father, '每到关键处，就下回分解！'),
  watchesPhone: line(son, '就看五分钟……天怎么亮了？'),
  playsAccordion: line(father, '姑娘快上车，拉琴也拉你！'),
  drinksTea: line(son, '三分糖不算糖，再来三杯！'),
  revises: line(son, '方案第十八版：改回第一版。'),
  isPaged: line(father, '有人呼我了！谁家有电话？'),
  avoidsSun: line(son, '路灯也得防，万一晒黑呢！'),
  sweepsStreet: line(father, '走两圈，整条街都扫干净了！'),

  refusesFuture: line(father, '1985年哪有这个？儿子，你透明了！'),
  refusesPast: line(son, '别乱给！爸，我怎么变透明了？'),

  vanishes: line(son, '爸！我快没影了！'),
  losesWife: line(father, '完了，你妈嫁给别人了！'),

  slipsAgain: line(father, '哎呀手一滑，又按了一次！'),
  ordersFlares: line(son, '等等！先代购十条喇叭裤！'),
};
