/*
 * Asks how to answer somebody who knocks at the bathroom door.
 */
import { level } from '../record';

export default level({
  iconTitle: '浴室门外',
  level: '有人敲浴室门，该怎么回答',
  icon: 'shower',
  card: 'pink',
});
