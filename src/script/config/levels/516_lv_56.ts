/*
 * Describes packing what matters for a journey to find father.
 */
import { level } from '../record';

export default level({
  iconTitle: '千里寻爸',
  level: '进城找爸爸，要紧的都带上',
  icon: 'ticket',
  card: 'violet',
});
