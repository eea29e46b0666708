import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '铁杵磨成针',
  level: '把2000斤的铁棒磨成针',
  hint: '有人出力，也得有人加油。\n点开她的包，好像有好东西。',
  answer: '1.给男人：锤子、锯子、扳手、石头、水桶、袖套\n2.给女人：喇叭、彩旗、裙子\n3.点开女人的包，把鸡汤拖给男人',
  result: '针磨好了，他说扣子早就不用缝了。',
  icon: icon('sewing-needle'),
  card: 'green',
});
