/*
 * Describes finding the impostor among four people by a taste test.
 */
import { level } from '../record';

export default level({
  iconTitle: '谁是卧底',
  level: '吃一口，找出四人里的卧底',
  icon: 'garlic',
  card: 'green',
});
