/*
 * Words the task of saving grandfather from Death with banknotes.
 */
import { level } from '../record';

export default level({
  iconTitle: '死神别进来',
  level: '死神在敲门，用钞票救爷爷',
  icon: 'skull',
  card: 'blue',
});
