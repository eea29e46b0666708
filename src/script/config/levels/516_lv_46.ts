import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '十万火急',
  level: '憋不住了，帮她找对厕所',
  answer: '每次都把她滑到女厕所那边：\n1.左边\n2.左边\n3.右边\n4.右边\n5.左边\n6.右边\n7.右边\n8.左边\n9.右边\n10.右边',
  result: '原来最难的题，都挂在厕所门上。',
  icon: icon('toilet'),
  card: 'yellow',
});
