/*
 * Describes catching books and dodging phones to raise a 250 score to 750.
 */
import { level } from '../record';

export default level({
  iconTitle: '250分逆袭',
  level: '接书本躲手机，考到750分',
  icon: 'hundred-points',
  card: 'yellow',
});
