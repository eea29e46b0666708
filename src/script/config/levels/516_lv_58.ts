import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '瓶子攒出家',
  level: '接瓶子攒够360个，换新家',
  answer: '1.按住男孩左右拖，接住瓶子\n2.前四次过门依次走：右“+50”、左“+30”、左“x2”、右“x2”\n3.最后一次过门时松手，让他站在中间，两边都不碰',
  result: '爸妈搬进了新家，整条街找不到空瓶子。',
  icon: icon('recycling-symbol'),
  card: 'mint',
});
