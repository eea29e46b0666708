/*
 * Describes guarding a party's door against plants that have mutated.
 */
import { level } from '../record';

export default level({
  iconTitle: '派对守门员',
  level: '别让变异植物混进派对',
  icon: 'party-popper',
  card: 'violet',
});
