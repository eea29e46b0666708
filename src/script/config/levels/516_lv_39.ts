/*
 * Words the task of feeding eight elixir pills to two sides.
 */
import { level } from '../record';

export default level({
  iconTitle: '两个徒弟',
  level: '把八颗仙丹喂给两边的东西',
  icon: 'pill',
  card: 'mint',
});
