import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '她在看着你',
  level: '趁她不注意，逃出这间屋',
  answer:
    '她转头盯着你时，什么都别拖、别开。\n1.把钥匙拖到保险箱上，拿到鸟食\n2.点开冰箱，拿到火腿\n3.把蛋糕、火腿、鸟食分别喂给乌鸦\n4.用扳手拧开铁链\n5.向上滑开窗户\n6.把辣椒拖给稻草人\n7.把小猫拖到腿上的毛线上，点逃跑按钮\n注意：别把符咒给她，乌鸦没喂完别动扳手',
  result: '木头人冠军，非你莫属。',
  icon: icon('eyes'),
  card: 'grey',
});
