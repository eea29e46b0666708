/*
 * Describes turning an exposed snake spirit back into a human.
 */
import { level } from '../record';

export default level({
  iconTitle: '蛇妖赴约',
  level: '蛇妖现了原形，帮她变回人',
  icon: 'snake',
  card: 'pink',
});
