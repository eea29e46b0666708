import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '银行门口',
  level: '找出想混进银行的人',
  answer:
    '1.第一位：点旧外套，露出金链子，选“放行”\n2.第二位：把剪刀拖给她，剪掉长头发，选“抓走”\n3.第三位：点长大衣，露出叠罗汉的两个人，选“抓走”\n4.第四位：点假胡子，选“抓走”',
  result: '穿得最旧的那位，存款最多。',
  icon: icon('detective'),
  card: 'green',
});
