import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '父子穿越',
  level: '把东西送回各自的年代',
  answer:
    '左边是年轻时的爸爸，右边是现在的儿子：\n1.电动车：右边\n2.自行车：左边\n3.收音机：左边\n4.手机：右边\n5.手风琴：左边\n6.奶茶：右边\n7.笔记本电脑：右边\n8.寻呼机：左边\n9.防晒衣：右边\n10.喇叭裤：左边',
  result: '时光机刚修好，喇叭裤又流行回来了。',
  icon: icon('bicycle'),
  card: 'blue',
});
