import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '百年新娘',
  level: '帮三个年代的新娘打扮',
  hint: '先换衣服，再配别的。\n想想那时候流行什么。',
  answer: '1.民国新娘：先穿旗袍，再给头纱、捧花\n2.八十年代新娘：先穿红西装，再给大红花、自行车\n3.现代新娘：先穿白婚纱，再给钻石皇冠、高跟鞋',
  result: '衣服年年变，眼泪妆花了都一样。',
  icon: icon('woman-with-veil'),
  card: 'pink',
});
