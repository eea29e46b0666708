/*
 * Describes a singing contest that is won with the help of props.
 */
import { level } from '../record';

export default level({
  iconTitle: '斗歌擂台',
  level: '用道具帮歌手唱赢对手',
  icon: 'microphone',
  card: 'violet',
});
