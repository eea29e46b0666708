import type { Line } from '../toolkit/lines';
import { line } from '../toolkit/lines';

const [manager, boss, actor] = [0, 1, 2];

/** Lines that nobody speaks here. */
const silence: Line = { id: actor, Text: '', clip: null };

export const lines = [
  line(manager, '咱村的鬼屋，今天试营业！'),
  line(manager, '老板提前到？演员还没睡醒呢！'),
  line(boss, '老板验收！\n鬼呢？我要看鬼！'),
  line(boss, '这也叫鬼？\n改成幼儿园！'),
  line(boss, '吓死我了！\n门票涨十倍！'),
  silence,
  line(actor, '跪下！本王\n四千年没洗脚！'),
  silence,
  line(actor, '符别撕，我管不住这腿！'),
  silence,
  line(actor, '谁要喝汤？青蛙是现抓的！'),
  line(actor, '谁点的蜡烛？\n我最恨过生日！'),
  line(actor, '十字架？我过敏！\n阿…阿嚏！'),
];
