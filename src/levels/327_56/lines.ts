import type { Line } from '../toolkit/lines';
import { line } from '../toolkit/lines';

const inspector = 1;
const tenant = 2;

/** Lines that nobody speaks here. */
const silence: Line = { id: 0, Text: '', clip: null };

export const lines = [
  silence,
  silence,
  line(inspector, '查房！\n谁身上有人味？'),
  line(inspector, '是人类！\n今晚加菜！'),
  line(inspector, '真丑！\n合格，好邻居！'),
  line(tenant, '说好是小龙虾，哪儿像啊？'),
  line(tenant, '红了红了！闻着自己都饿'),
  line(tenant, '网购的章鱼装，怎么是干的？'),
  line(tenant, '泡发了！买鞋得买四双'),
  line(tenant, '我唱摇滚的，怎么演护士？'),
  line(tenant, '下一位！打针不许哭！'),
  silence,
  silence,
];
