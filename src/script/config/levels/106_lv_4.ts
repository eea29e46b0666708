/*
 * Gives a level's title, goal and card; the omitted hint and answer become ''.
 */
import { level } from '../record';

export default level({
  iconTitle: '西游朋友圈',
  level: '理清取经路上谁认识谁',
  icon: 'monkey-face',
  card: 'green',
});
