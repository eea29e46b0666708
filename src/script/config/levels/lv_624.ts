import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '高空特技',
  level: '帮特技演员平安落地',
  answer: '1.点开垃圾桶，露出绳子\n2.把绳子、窗帘、床单、围巾、长裤、领带、裙子都拖给她\n注意：别碰电线',
  result: '平安落地！就是整栋楼的衣服都进了戏里。',
  icon: icon('scarf'),
  card: 'mint',
});
