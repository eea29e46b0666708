import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '两个徒弟',
  level: '把八颗仙丹喂给两边的东西',
  answer: '1.把仙丹拖给左边四样东西，一样一颗\n2.把仙丹拖给右边四样东西，也是一样一颗\n3.左右两个按钮都点一下',
  result: '两个徒弟都飞升了，师父忘了给自己留。',
  icon: icon('pill'),
  card: 'mint',
});
