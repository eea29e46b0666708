/*
 * Sets the task of making a whole household lose weight.
 */
import { level } from '../record';

export default level({
  iconTitle: '全家减肥',
  level: '让这一屋子都瘦下来',
  icon: 'flexed-biceps',
  card: 'orange',
});
