import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '纪念日约会',
  level: '用卡牌安排今天的约会',
  hint: '确认之前先点一点牌，\n看看她的脸色。',
  answer: '每次点选一张牌，再点确认：\n1.她问饿不饿：选“饿”\n2.吃什么：第2张\n3.去哪里：第1张\n4.穿什么：第3张\n5.看什么表演：第1张',
  result: '约会满分，就是被叫醒得太早。',
  icon: icon('joker'),
  card: 'mint',
});
