import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '机器人造型师',
  level: '按顾客的心愿打扮机器人',
  answer:
    '每样都从第1款数起，选好再点确认：\n1.要动漫人物的：头发3、脸1、衣服2、鞋子3\n2.要优雅老太太的：头发1、脸3、衣服3、鞋子1\n3.要搭档模样的：头发4、脸2、衣服1、鞋子2\n4.给小女儿买的：头发2、脸1、衣服4，鞋子随便；再点开柜门，把花篮拖给机器人',
  result: '顾客都满意，机器人也想给自己买一个。',
  icon: icon('robot'),
  card: 'blue',
});
