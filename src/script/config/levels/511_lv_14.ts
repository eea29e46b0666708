import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '新家不对劲',
  level: '刚租的房子，哪里怪怪的',
  answer:
    '关灯前：\n1.点一闪一闪的灯\n2.点倒着走的挂钟\n3.点床下的眼睛\n4.点墙上的手印\n5.点背包，点掉出来的报纸，再点放大的报纸；找齐后点电灯开关\n关灯后：\n1.把抹布拖到脏画上，擦干净后点画\n2.点三下封条，再点后面的黏液\n3.点窗外的人影\n4.点没有脸的娃娃\n5.点镜子里的鬼影',
  result: '房租便宜，果然是有原因的。',
  icon: icon('light-bulb'),
  card: 'violet',
});
