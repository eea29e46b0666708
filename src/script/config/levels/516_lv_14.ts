/*
 * Describes testing brides with odd tricks to see who stays last.
 */
import { level } from '../record';

export default level({
  iconTitle: '真爱考验',
  level: '帮新郎出怪招，看谁留到最后',
  icon: 'kiss-mark',
  card: 'orange',
});
