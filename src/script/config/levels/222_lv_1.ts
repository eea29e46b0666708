import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '奶奶过马路',
  level: '用8种办法帮奶奶过马路',
  hint: '奶奶自己也能拖动。\n红绿灯和太阳都肯帮忙。',
  answer:
    '每种办法用一次，顺序随意：\n1.把竹蜻蜓拖给奶奶\n2.把火箭拖给奶奶\n3.把铲子拖给奶奶\n4.把无人机拖给奶奶\n5.把恐龙服拖给奶奶\n6.把摄像头拖到红绿灯上\n7.把云朵拖到太阳旁边\n8.把奶奶拖到秋千上',
  result: '奶奶说，其实她只想去对面买根葱。',
  icon: icon('vertical-traffic-light'),
  card: 'mint',
});
