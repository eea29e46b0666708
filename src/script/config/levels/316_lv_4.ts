/*
 * Describes a level about answering back to an aunt's hurtful remarks.
 */
import { level } from '../record';

export default level({
  iconTitle: '姑妈来了',
  level: '姑妈句句扎心，怼回去',
  icon: 'speaking-head',
  card: 'orange',
});
