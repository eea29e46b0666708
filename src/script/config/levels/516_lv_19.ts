/*
 * Describes dressing up robots the way that customers wish for.
 */
import { level } from '../record';

export default level({
  iconTitle: '机器人造型师',
  level: '按顾客的心愿打扮机器人',
  icon: 'robot',
  card: 'blue',
});
