/*
 * Presents a portrait level: draw a missing person from spoken clues.
 */
import { level } from '../record';

export default level({
  iconTitle: '神笔画像师',
  level: '听线索，画出失踪的人',
  icon: 'artist-palette',
  card: 'yellow',
});
