import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '亲戚怎么叫',
  level: '把一大家子亲戚排好',
  hint: '从“我”开始往外放，\n线还没连到的地方先别急。',
  answer:
    '1.我的父母：爸爸、妈妈\n2.爸爸的家人：爷爷、奶奶、伯伯、姑姑\n3.妈妈的家人：外公、外婆、舅舅、姨妈\n4.他们的伴侣：伯母、姑父、舅妈、姨父\n5.伯伯的儿子：堂哥',
  result: '恭喜，过年终于不会叫错人了。',
  icon: icon('busts-in-silhouette'),
  card: 'orange',
});
