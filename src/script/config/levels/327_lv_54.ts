/*
 * Describes a plant checkpoint that keeps mutants out of the manor.
 */
import { level } from '../record';

export default level({
  iconTitle: '植物安检',
  level: '别让变异植物混进庄园',
  icon: 'sunflower',
  card: 'green',
});
