/*
 * Describes bringing an old classroom up to date with the times.
 */
import { level } from '../record';

export default level({
  iconTitle: '时光教室',
  level: '让老教室跟上时代',
  icon: 'hourglass-not-done',
  card: 'blue',
});
