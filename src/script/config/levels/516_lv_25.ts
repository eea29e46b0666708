/*
 * Describes picking the true culprit out of a row of suspects.
 */
import { level } from '../record';

export default level({
  iconTitle: '谁是真凶',
  level: '从一排嫌疑人里揪出真凶',
  icon: 'high-heeled-shoe',
  card: 'grey',
});
