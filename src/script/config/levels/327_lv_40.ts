/*
 * Describes helping a couple through daily life in each other's bodies.
 */
import { level } from '../record';

export default level({
  iconTitle: '夫妻换身',
  level: '帮互换身体的夫妻过日子',
  icon: 'restroom',
  card: 'pink',
});
