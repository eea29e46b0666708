import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '河童变帅记',
  level: '帮河童变成体面的丈夫',
  answer:
    '1.把镜子拖到河童身上\n2.药水选第二瓶或第三瓶\n3.食物选巧克力\n4.化妆品随便选\n5.美发随便选\n6.衣服选西装\n7.拖开花盆，把露出的钥匙拖到门上',
  result: '妻子很满意，只是不懂他为何黄瓜不离手。',
  icon: icon('cucumber'),
  card: 'yellow',
});
