/*
 * Describes level 19; the list puts it after 306_17 despite the lower number.
 */
import { level } from '../record';

export default level({
  iconTitle: '谁在敲门',
  level: '有人想进来，要开门吗',
  icon: 'door',
  card: 'violet',
});
