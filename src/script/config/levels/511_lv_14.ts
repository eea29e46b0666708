/*
 * Presents a newly rented home in which something seems wrong.
 */
import { level } from '../record';

export default level({
  iconTitle: '新家不对劲',
  level: '刚租的房子，哪里怪怪的',
  icon: 'light-bulb',
  card: 'violet',
});
