import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '谁在敲门',
  level: '有人想进来，要开门吗',
  hint: '拖动猫眼，把门外的人看仔细。\n哭得再可怜，也别心软。',
  answer:
    '1.点门看猫眼，门外没人，等到第二天\n2.每次听到敲门，都先点门看猫眼，再找出可疑的地方\n女人：脸上的裂痕、包着纱布的手、身后的黑影、剪刀、光着的脚\n男人：空箱子、假胡子、绳子、带泥的鞋\n老人：绿苹果、假发、肩上的蜘蛛、锤子\n3.三个人都选“不开门”',
  result: '明明没开门，门怎么自己开了？',
  icon: icon('door'),
  card: 'violet',
});
