import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '派对守门员',
  level: '别让变异植物混进派对',
  answer:
    '每位客人先用弱点逼出原形，再按红色按钮：\n1.嘉宾：洋葱\n2.保安：打火机\n3.女主人：化妆品\n4.表哥：香蕉\n5.庄园主：点开柜子上的木盖，把圣水拖给他\n注意：千万别按绿色按钮',
  result: '派对很成功，就是一个客人都没剩下。',
  icon: icon('party-popper'),
  card: 'violet',
});
