/*
 * Gives the texts for choosing a girlfriend's outfit for going out.
 */
import { level } from '../record';

export default level({
  iconTitle: '左边还是右边',
  level: '替女友搭一身出门的衣服',
  icon: 'ribbon',
  card: 'pink',
});
