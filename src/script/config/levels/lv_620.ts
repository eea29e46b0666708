/*
 * Describes tidying everything up before the Black Impermanence comes in.
 */
import { level } from '../record';

export default level({
  iconTitle: '无常来查岗',
  level: '黑无常进门前，收拾干净',
  icon: 'ghost',
  card: 'violet',
});
