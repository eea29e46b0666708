/*
 * Asks what to wear for a boyfriend's mother who likes Western style.
 */
import { level } from '../record';

export default level({
  iconTitle: '见婆婆',
  level: '男友妈妈爱洋气，穿什么好',
  icon: 'womans-hat',
  card: 'violet',
});
