/*
 * Describes handing things to the right people after a lightning mix-up.
 */
import { level } from '../record';

export default level({
  iconTitle: '一雷劈错人',
  level: '看清谁是谁，把东西送对人',
  icon: 'high-voltage',
  card: 'violet',
});
