/*
 * Describes raising a fox and a rabbit that later show gratitude.
 */
import { level } from '../record';

export default level({
  iconTitle: '小动物报恩',
  level: '养好狐狸和兔子，等它们报恩',
  icon: 'fox',
  card: 'green',
});
