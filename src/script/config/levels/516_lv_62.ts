import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '人生选择题',
  level: '山里女孩想出去，帮她选',
  answer:
    '每次都把女孩滑到对的一边：\n1.肚子疼：右边，就医\n2.没钱上学：左边，助学金\n3.有空闲：右边，教书\n4.赚到钱：右边，存起来\n5.想成家了：左边，老实人',
  result: '人生没有标准答案，但这五道有。',
  icon: icon('graduation-cap'),
  card: 'orange',
});
