import { line } from '../toolkit/lines';

const hero = 0;
const nurse = 1;
const patient = 2;

export const lines = [
  line(hero, '蜘蛛啊，咬我一口，让我当英雄！'),
  line(hero, '怎么不会飞，只会晕？'),
  line(patient, '护士，英雄也晕车吗？'),
  line(hero, '医生，我会爬墙了！谁扶我下来？'),
  line(nurse, '对了！脸没那么绿了！'),
  line(nurse, '这偏方哪来的？短视频吗？'),
  line(patient, '到了吗？没到我再晕会儿'),
  line(nurse, '完了，他开始织网了！'),
];
