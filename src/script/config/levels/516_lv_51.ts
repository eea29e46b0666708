import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '装穷的爸妈',
  level: '爸妈真的很穷吗？查一查',
  answer:
    '1.点开信箱和窗户，再点爸爸的裤腿\n2.把放大镜分别拖到信箱、窗外的自行车、爸爸的裤腿上\n3.再拖到菜篮子、咸菜坛子、水桶、旧电视、挂历、旧沙发、旧外套上\n4.十样全部露馅后，点开门按钮',
  result: '儿子终于明白：全家只有他一个穷人。',
  icon: icon('gem-stone'),
  card: 'blue',
});
