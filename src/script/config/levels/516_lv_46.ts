import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '十万火急',
  level: '憋不住了，帮她找对厕所',
  answer:
    '认准女厕所的牌子，把她滑过去：\n1.裙子：左边  2.高跟鞋：左边\n3.女生符号：右边  4.口红：右边\n5.裙子，别管颜色：左边\n6.草帽：右边  7.连衣裙：右边\n8.泳衣：左边  9.女王：右边\n10.两个叉：右边',
  result: '原来最难的题，都挂在厕所门上。',
  icon: icon('toilet'),
  card: 'yellow',
});
