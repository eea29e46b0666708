import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '卧底又来了',
  level: '换了菜单，找出四人里的卧底',
  result: '能把汽水喝成矿泉水，可惜打了个嗝。',
  icon: icon('cup-with-straw'),
  card: 'orange',
});
