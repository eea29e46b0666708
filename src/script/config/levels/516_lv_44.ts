/*
 * Describes a truce in which two foes dress for matchmaking.
 */
import { level } from '../record';

export default level({
  iconTitle: '冤家相亲',
  level: '先休战，帮他俩打扮好相亲',
  icon: 'potted-plant',
  card: 'orange',
});
