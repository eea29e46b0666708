/*
 * Describes the level that directly follows 306_25 in the list, with default energy.
 */
import { level } from '../record';

export default level({
  iconTitle: '喝喜酒去',
  level: '帮三位宾客打扮好赴宴',
  icon: 'top-hat',
  card: 'orange',
});
