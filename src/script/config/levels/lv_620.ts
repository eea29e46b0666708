import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '无常来查岗',
  level: '黑无常进门前，收拾干净',
  answer:
    '1.点开柜子\n2.把铜钱拖到柜子里的奶茶、电脑、电视、沙发、海报、游戏机、吊灯上\n3.把铜钱拖到白无常的头上和嘴上\n4.9处都收拾好，最后把铜钱拖到门上',
  result: '查岗通过，奶茶记得分黑无常一半。',
  icon: icon('ghost'),
  card: 'violet',
});
