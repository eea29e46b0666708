import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  energy: 0,
  iconTitle: '高铁等等我',
  level: '让高铁停下来，接上十位乘客',
  hint: '乘客的包和箱子可以点开，\n红绿灯也管得住高铁。',
  answer:
    '有些道具在乘客的包里，点开就能拿：\n1.把蘑菇拖给排在最前面的乘客\n2.把冰魔杖、围巾、雨伞、小狗、沙漏拖给高铁\n3.点开行李箱，把另外两颗宝珠拖到箱里的宝珠上\n4.把音箱拖给戴耳机的乘客\n5.把遥控器拖给大屏幕\n6.把内裤拖给红绿灯',
  result: '列车晚点，原因一栏写着：红色内裤。',
  icon: icon('high-speed-train'),
  card: 'orange',
});
