import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '斗歌擂台',
  level: '用道具帮歌手唱赢对手',
  answer:
    '都拖给我方歌手：\n1.先用氧气瓶\n2.手机、铃铛、返老还童糖、唢呐、鲜花、穿云箭，顺序随意\n3.慢慢扯下打瞌睡那位的金腰带，再用露出来的润喉糖\n4.别用辣椒，也别拔插座',
  result: '对手唱功不差，只是没带唢呐。',
  icon: icon('microphone'),
  card: 'violet',
});
