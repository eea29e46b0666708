import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '减重大作战',
  level: '帮她减到100斤以内',
  answer: '1.按住女孩左右拖，接柠檬和哑铃，躲开汉堡、炸鸡、可乐\n2.过门时别松手：前三次走右边，最后一次走哪边都行',
  result: '她瘦下来以后，楼下炸鸡店改卖沙拉了。',
  icon: icon('woman-lifting-weights'),
  card: 'orange',
});
