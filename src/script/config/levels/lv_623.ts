import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '末日小屋',
  level: '用8张钞票守住这间屋',
  answer: '1.用锤子砸开墙上的裂缝，再用钞票补好\n2.点开柜门，用钞票把水管换成水箱\n3.给窗户、大门、地板各用一张钞票\n4.剩下3张随便花',
  result: '外面是末日，屋里是精装修。',
  icon: icon('derelict-house'),
  card: 'blue',
});
