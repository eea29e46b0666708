import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '红楼家谱',
  level: '理清贾府上下的关系',
  hint: '从贾母开始，先儿女，后孙辈。',
  answer:
    '1.贾母的儿女：贾赦、贾政、贾敏\n2.他们的伴侣：邢夫人、王夫人、林如海\n3.贾赦的儿子贾琏，他的妻子王熙凤，她的女儿巧姐\n4.王夫人的儿女：贾珠、元春、宝玉\n5.贾珠的妻子李纨，她的儿子贾兰\n6.贾敏的女儿：黛玉\n7.王夫人的妹妹薛姨妈，她的女儿宝钗',
  result: '这个妹妹你见过，现在也认得全了。',
  icon: icon('hibiscus'),
  card: 'yellow',
});
