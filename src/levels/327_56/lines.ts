/*
 * Keeps the level's speech in one table that the controller shows, the play script checks on
 * screen and the template passes on.
 */
import { line } from '../toolkit/lines';

const inspector = 1;
/**
 * In the template this number picks the third bubble and the 'man' speaker.
 */
const tenant = 2;

export const lines = {
  knocks: line(inspector, '查房！\n谁身上有人味？'),
  rejects: line(inspector, '是人类！\n今晚洗碗！'),
  approves: line(inspector, '真丑！\n合格，好邻居！'),
  wantsCrayfish: line(tenant, '说好是小龙虾，哪儿像啊？'),
  missesParts: line(tenant, '触角尾巴没戴齐，煮了也不像！'),
  boiled: line(tenant, '红了红了！闻着自己都饿'),
  wantsOctopus: line(tenant, '网购的章鱼装，怎么是干的？'),
  soaked: line(tenant, '泡发了！买鞋得买四双'),
  wantsNurse: line(tenant, '我唱摇滚的，怎么演护士？'),
  tooMuchHair: line(tenant, '头发这么炸，护士帽戴不上！'),
  isStuck: line(tenant, '拔不出来，楼长的画像压着呢！'),
  isEmpty: line(tenant, '盒子空了，章鱼装在我身上呢！'),
  isNoNurse: line(tenant, '没换护士服，缠上像粽子！'),
  fearsNurses: line(tenant, '老鼠胆小，最怕护士打针！'),
  bandaged: line(tenant, '下一位！打针不许哭！'),
};
