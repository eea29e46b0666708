/*
 * Presents a dress-up level where the girlfriend must not get angry.
 */
import { level } from '../record';

export default level({
  iconTitle: '女友的考验',
  level: '陪女友换装，别惹她生气',
  icon: 'womans-clothes',
  card: 'pink',
});
