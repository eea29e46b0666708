/*
 * Supplies the texts that LevelConfig looks up as ./levels/316_lv_11.ts for bundle 316_11.
 */
import { level } from '../record';

export default level({
  iconTitle: '有钱真好',
  level: '用钞票解决全家的烦恼',
  icon: 'smiling-face-with-sunglasses',
  card: 'pink',
});
