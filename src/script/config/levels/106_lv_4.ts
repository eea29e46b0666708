import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '西游朋友圈',
  level: '理清取经路上谁认识谁',
  hint: '先找师徒四人，再找大圣的熟人。',
  answer:
    '1.唐僧的徒弟孙悟空、猪八戒、沙僧，坐骑白龙马\n2.孙悟空的师父菩提祖师、结拜大哥牛魔王\n3.牛魔王的妻子铁扇公主、儿子红孩儿、弟弟如意真仙\n4.红孩儿的师父：观音菩萨\n5.猪八戒的妻子：高翠兰\n6.白龙马的父亲：西海龙王',
  result: '打来打去，原来都是熟人。',
  icon: icon('monkey-face'),
  card: 'green',
});
