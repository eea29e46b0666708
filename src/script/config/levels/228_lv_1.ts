/*
 * Supplies title, goal and card for bundle 228_1, read eagerly when LevelConfig loads.
 */
import { level } from '../record';

export default level({
  iconTitle: '看图唱歌',
  level: '凑齐画面，把歌唱完',
  icon: 'musical-notes',
  card: 'pink',
});
