import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '谁是师父',
  level: '一群徒弟里，哪位是师父',
  answer:
    '顺序随意，等徒弟跑开再试下一样：\n1.把元宝、漫画书、车钥匙、麻将拖给徒弟们\n2.把毯子拖进柴堆\n3.用锤子砸开破木板，再把口诀拖给徒弟们\n4.点一下徒弟的鞋子\n5.点一下屋檐下的绳子\n6.千万别请他们打游戏',
  result: '头带都一样，还是被你认出来了。',
  icon: icon('martial-arts-uniform'),
  card: 'yellow',
});
