/*
 * Describes cooking a table of so-called diet dishes with Wang Ma.
 */
import { level } from '../record';

export default level({
  iconTitle: '王妈的大餐',
  level: '帮王妈做一桌“减肥餐”',
  icon: 'hot-pepper',
  card: 'mint',
});
