/*
 * Describes level 17, counted by its place in LevelConfig's order, not by name.
 */
import { level } from '../record';

export default level({
  iconTitle: '猫眼目击者',
  level: '门外有动静，看清来的是谁',
  icon: 'footprints',
  card: 'grey',
});
