import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '古代新娘',
  level: '帮三个朝代的新娘梳妆',
  hint: '先穿嫁衣，再戴首饰。\n别把朝代弄混了。',
  answer: '1.汉朝新娘：先穿黑红礼服，再给玉簪、铜镜\n2.唐朝新娘：先穿青绿礼服，再给花钗、团扇\n3.明朝新娘：先穿大红嫁衣，再给凤冠、红盖头',
  result: '跨越千年，迟到的永远是新郎。',
  icon: icon('folding-hand-fan'),
  card: 'mint',
});
