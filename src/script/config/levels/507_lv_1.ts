import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '谁是卧底',
  level: '吃一口，找出四人里的卧底',
  icon: icon('garlic'),
  card: 'green',
});
