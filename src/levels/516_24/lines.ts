import { line } from '../toolkit/lines';

const girl = 0;

/** What she says to each thing that gets a note, then how it begins, and what she did not think of. */
export const lines = [
  line(girl, '公主裙真美，可怪物不看脸！'),
  line(girl, '工资到账，猫保安上岗！'),
  line(girl, '奶酪堵洞，老鼠自己来守！'),
  line(girl, '锁得太牢，我也出不去了！'),
  line(girl, '枕头真软，可我哪敢睡？'),
  line(girl, '水泥抹平，地底怪成了地基！'),
  line(girl, '谢绝怪物！幸好他们识字！'),
  line(girl, '冰箱满了，能守到过年！'),
  line(girl, '装上铁栏，怪物像在坐牢！'),
  line(girl, '井盖太重，怪物改练举重！'),
  line(girl, '怪物要来了！我怕黑，更怕饿！'),
  line(girl, '门窗都守住了，肚子没守住！'),
];
