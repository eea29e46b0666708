import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '今晚有怪物',
  level: '只有八张钞票，守住这个家',
  answer:
    '1.把木板拖到门上，把锤子拖到松动的地砖上\n2.把钞票分别拖给窗边的猫、窗户、门、老鼠洞、冰箱、地毯、下水道口、裂开的地砖\n3.别给女孩和枕头，不然钞票就不够了',
  result: '怪物们在门口开了个会，决定换一家。',
  icon: icon('shield'),
  card: 'orange',
});
