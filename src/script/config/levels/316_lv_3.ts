import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '变装大赛',
  hint: '先用上面的道具，再用下面的，\n一人正好两件。',
  answer:
    '先拖上方道具，变化后再拖下方道具：\n1.圣诞老人：白胡子、帽子\n2.西瓜战士：西瓜、勺子\n3.石膏像：床单、海绵\n4.机器人：刷子、纸箱\n5.年画娃娃：包子、粉扑',
  result: '五个人都得了第一，因为没人认得出谁。',
  icon: icon('performing-arts'),
  card: 'yellow',
});
