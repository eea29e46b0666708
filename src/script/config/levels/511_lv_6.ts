/*
 * Describes planning an anniversary date with the help of cards.
 */
import { level } from '../record';

export default level({
  iconTitle: '纪念日约会',
  level: '用卡牌安排今天的约会',
  icon: 'joker',
  card: 'mint',
});
