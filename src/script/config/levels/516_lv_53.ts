import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '橘猫减肥记',
  level: '帮橘猫减到100斤以内',
  answer: '1.按住橘猫左右拖，接柠檬和哑铃，躲开汉堡、炸鸡、可乐\n2.过门时别松手：前三次走右边，最后一次走哪边都行',
  result: '它瘦下来以后，楼下炸鸡店改卖沙拉了。',
  icon: icon('cat-face'),
  card: 'orange',
});
