import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '花式迟到',
  level: '帮十个迟到的同学溜进教室',
  hint: '老师只盯着门口，没盯着天上。',
  answer:
    '1.把道具拖给排在最前面的同学，每样送进去一个，顺序随意\n2.十样道具都能用：云朵、瞬移枕头、葫芦、垃圾桶、水管、飞碟、红披风、剃刀、手机、怀表',
  result: '十个人终于到齐，下课铃响了。',
  icon: icon('flying-saucer'),
  card: 'blue',
});
