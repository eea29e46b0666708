import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '走出大山',
  level: '陪女孩一步步走出大山',
  answer:
    '按住女孩移到卡片下方，等卡片消失再松手。\n1.选看医生\n2.选花棉袄\n3.选大馒头\n4.选上学\n5.选学习资料\n6.选写字楼\n7.选寄钱回家\n8.小帅和大壮都不选，按住她向上滑再松手，跳过去',
  result: '山再高，也高不过她这一跳。',
  icon: icon('mountain'),
  card: 'mint',
});
