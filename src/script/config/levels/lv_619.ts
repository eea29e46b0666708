import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '小区门卫',
  level: '核对住户档案，别放错人',
  answer:
    '每位来客都先点文件看档案，再找出五处不同。\n西装男：\n1.找出饮料、头发、西装、链子、包\n2.点“谢绝入内”\n瑜伽女：\n3.拿开眼镜，找出脏辫、手臂、眼睛、污渍、鼻子\n4.点“谢绝入内”\n女学生：\n5.找出眼罩、补丁、发夹、创可贴、刘海\n6.她是真业主，点“准许通行”',
  result: '真业主回家，比冒牌货还像冒牌货。',
  icon: icon('identification-card'),
  card: 'pink',
});
