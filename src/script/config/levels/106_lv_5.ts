import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '三国关系网',
  level: '理清刘备和大家的关系',
  hint: '从刘备身边的人放起，\n孙夫人能带你去江东。',
  answer:
    '1.刘备的结义兄弟：关羽、张飞\n2.刘备的军师诸葛亮、儿子刘禅、妻子孙尚香\n3.关羽的儿子：关平\n4.诸葛亮的妻子：黄月英\n5.孙尚香的二哥：孙权\n6.孙权的都督：周瑜\n7.周瑜的妻子：小乔\n8.小乔的姐姐大乔，大乔的丈夫孙策',
  result: '天下三分，亲戚却是一家。',
  icon: icon('crossed-swords'),
  card: 'orange',
});
