/*
 * Holds the texts and card of one of four templates sharing bundle 106.
 */
import { level } from '../record';

export default level({
  iconTitle: '亲戚怎么叫',
  level: '把一大家子亲戚排好',
  icon: 'busts-in-silhouette',
  card: 'orange',
});
