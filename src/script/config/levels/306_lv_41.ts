import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '大哥别哭',
  level: '找出让大哥痛哭的10件事',
  hint: '街上好些东西都在戳他的心，\n连滚动的灯牌也不放过他。',
  answer:
    '左右拖动街道，点出这10样：\n1.枯萎的玫瑰\n2.空钱包\n3.没电的手机\n4.洒掉的奶茶\n5.开走的公交车\n6.灯牌上的碎心\n7.退回来的戒指\n8.破雨伞\n9.前任的喜帖（点开看完再点一下关掉）\n10.掉在地上的冰淇淋',
  result: '哭完了？走，再买一杯奶茶。',
  icon: icon('loudly-crying-face'),
  card: 'pink',
});
