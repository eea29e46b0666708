/*
 * Holds what the three speakers say, keyed by the moment it is said. The controller takes the
 * whole table as its visitor and names single lines for refusals and endings.
 */
import { line } from '../toolkit/lines';

/**
 * These numbers follow the order of bubbles and speakers in template.ts: 2 gets the bubble centred
 * on X, where the actors stand.
 */
const [manager, boss, actor] = [0, 1, 2];

export const lines = {
  greets: line(manager, '咱村的鬼屋，今天试营业！'),
  panics: line(manager, '老板提前到？演员还没睡醒呢！'),
  knocks: line(boss, '老板验收！\n鬼呢？我要看鬼！'),
  rejects: line(boss, '这也叫鬼？\n改成幼儿园！'),
  approves: line(boss, '吓死我了！\n门票涨十倍！'),
  rules: line(actor, '跪下！本王\n四千年没洗脚！'),
  hops: line(actor, '符别撕，我管不住这腿！'),
  cooks: line(actor, '谁要喝汤？青蛙是现抓的！'),
  hatesBirthdays: line(actor, '谁点的蜡烛？\n我最恨过生日！'),
  sneezes: line(actor, '十字架？我过敏！\n阿……阿嚏！'),

  // To things that are given too early.
  wearsShoes: line(actor, '先裹上，\n我还怎么脱鞋？'),
  holdsRobe: line(actor, '浴袍没系好，\n腾不出手！'),
  lacksSceptre: line(actor, '没有权杖，\n戴金巾像晒被子！'),
  lacksHat: line(actor, '开棺要讲规矩，\n先戴官帽！'),
  wearsTracksuit: line(actor, '脸绿了，\n身上还是运动服？'),
  looksHealthy: line(actor, '脸色这么红润，\n贴符谁信呀？'),
  lacksCane: line(actor, '等等，没拐杖\n我站不稳！'),
  lacksJewel: line(actor, '先来颗红钻，\n裙子不着急！'),
  lacksSkirt: line(actor, '戴了爪子，\n我怎么系裙子？'),
};
