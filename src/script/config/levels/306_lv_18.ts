import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '奶奶变20岁',
  level: '让80岁的奶奶变回20岁',
  hint: '变年轻要一步一步来。\n快餐、甜饮和懒觉都会前功尽弃。',
  answer:
    '1.点一下收音机\n2.点开抽屉，把化妆品拖给她\n3.把照片、筋膜枪、牛肉拖给她\n4.把呼啦圈拖给她\n5.把遥控器拖到空调上\n6.点开衣柜，把汉服拖给她\n注意：别给她汉堡和奶茶，也别把她拖到床上',
  result: '八十岁的年龄，二十岁的闹腾。',
  icon: icon('old-woman'),
  card: 'pink',
});
