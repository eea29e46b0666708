import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '全家减肥',
  level: '让这一屋子都瘦下来',
  answer:
    '滑动房间，把哑铃拖给10个胖家伙：\n1.妈妈、爸爸、小狗、老鼠\n2.墙上的奶奶和财神\n3.电视里的主持人\n4.点开厕所门：马桶上的爷爷\n5.点开冰箱门：冰箱里的房客\n6.点开地砖：地砖下的邻居',
  result: '连财神都瘦了，难怪钱包也瘪了。',
  icon: icon('flexed-biceps'),
  card: 'orange',
});
