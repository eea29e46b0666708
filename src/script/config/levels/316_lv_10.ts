import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '军训开小差',
  level: '找出队伍里的10个怪人',
  hint: '换一个口令，就换一批怪人。\n队伍外面也别漏了。',
  answer:
    '1.队伍外：点躲着喝水的、坐着自拍的\n2.“站姿”：点身子前倾的\n3.“向左转”：点转错方向的\n4.“蹲姿”：点跳舞的、趴下的\n5.“稍息”：点举手的\n6.“抬手”：点睡着的、摆变身姿势的\n7.“齐步走”：点同手同脚的',
  result: '教官的嗓子哑了，他们的舞还没跳完。',
  icon: icon('military-helmet'),
  card: 'yellow',
});
