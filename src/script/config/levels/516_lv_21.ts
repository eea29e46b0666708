import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '妈妈翻身记',
  level: '用钞票给妈妈换个新家',
  answer: '1.把躺着的老公拖到窗户上，请他出去\n2.把钞票分别拖给妈妈、儿子、桌子、窗户、电视、风扇、沙发、吊灯、地板、墙壁',
  result: '老公在窗外闻到了红烧肉，后悔了。',
  icon: icon('couch-and-lamp'),
  card: 'mint',
});
