import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  energy: 0,
  iconTitle: '海洋馆怪谈',
  level: '遵守规则，平安下班',
  hint: '喂食之前，先看看墙上的钟。',
  answer:
    '海豚池\n1.点黄色纸条看规则\n2.点墙上的钟，再点钟面，调到14:00\n3.把蓝桶拖给蓝海豚\n4.把粉桶拖给粉海豚\n5.把地上的肉拖进黑色水池，别点选项\n鲨鱼馆\n1.点纸条看规则\n2.点前辈的工装裤和水桶，露出鲨鱼尾巴和鱼鳍\n3.点齐5处：尾巴、鱼鳍、滴水的叉子、鱼群、绿色液体\n4.先选正常喂食，再选坐游艇回家\n最后一关\n1.点开保险柜，露出金条\n2.点开幕布\n3.把金条拖给鲨鱼怪，别点选项',
  result: '原来鲨鱼怪也要还房贷。',
  icon: icon('shark'),
  card: 'blue',
});
