/*
 * Describes sneaking ten children into a park of ice and snow.
 */
import { level } from '../record';

export default level({
  iconTitle: '混进乐园',
  level: '帮十个孩子溜进冰雪乐园',
  icon: 'snowman',
  card: 'mint',
});
