import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '动物时装秀',
  level: '帮三只小动物打扮好',
  hint: '一个怕冷，一个要下水，一个去跳舞。',
  answer: '1.小熊去滑雪：围巾、手套、外套、靴子、滑雪板\n2.青蛙去海边：墨镜、泳圈、拖鞋、短裤、草帽\n3.兔子去舞会：皇冠、裙子、舞鞋、折扇、手提包',
  result: '时尚圈地震了：今年流行毛茸茸。',
  icon: icon('frog'),
  card: 'pink',
});
