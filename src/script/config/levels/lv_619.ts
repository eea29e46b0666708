/*
 * Describes checking residents' files so that no wrong person gets in.
 */
import { level } from '../record';

export default level({
  iconTitle: '小区门卫',
  level: '核对住户档案，别放错人',
  icon: 'identification-card',
  card: 'pink',
});
