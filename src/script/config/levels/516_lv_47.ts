/*
 * Describes a colour trap where the word held up needs careful reading.
 */
import { level } from '../record';

export default level({
  iconTitle: '颜色陷阱',
  level: '看老婆举的字，选它的颜色',
  icon: 'rainbow',
  card: 'blue',
});
