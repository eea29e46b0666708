import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '猫眼目击者',
  level: '门外有动静，看清来的是谁',
  hint: '敲门的人，不一定是好人。\n别说实话，也别让他进门。',
  answer:
    '猫眼外：\n1.点猫眼看外面，再点一下画面\n2.拖动画面，找出水果刀、脚印、手套、绳子、破手机\n第二天：\n3.点门开门，找出来客的口罩、假工牌、脏鞋、扳手、创可贴\n4.他问你昨晚在不在家，选“不在家”\n一小时后：\n5.再点门开门，找出来客的假发、胡茬、抓痕、锤子、手电筒\n6.他想进门，选“拒绝”\n7.点“立即举报”',
  result: '好奇害死猫，好在你只是看了看猫眼。',
  icon: icon('footprints'),
  card: 'grey',
});
