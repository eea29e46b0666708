/*
 * Names a three-colour rhythm level and leaves its task line unset.
 */
import { level } from '../record';

export default level({
  iconTitle: '三色节拍',
  icon: 'mirror-ball',
  card: 'violet',
});
