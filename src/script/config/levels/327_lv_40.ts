import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '夫妻换身',
  level: '帮互换身体的夫妻过日子',
  answer:
    '点箱子拿东西，再拖给需要它的身体：\n1.男人的身体：短袖、拖鞋、卷纸、肥皂、剃须刀、游戏机\n2.女人的身体：裙子、高跟鞋、卫生巾、护肤品、脱毛膏、猫咪玩偶、吹风机\n3.把旧毛巾扔进垃圾桶\n4.肥皂和旧毛巾别给女人的身体\n5.点开两扇厕所门，把男人的身体拖进左门，女人的身体拖进右门',
  result: '换过一次身体，谁也不敢说对方轻松了。',
  icon: icon('restroom'),
  card: 'pink',
});
