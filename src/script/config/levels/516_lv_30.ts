import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '鬼屋试营业',
  level: '老板来验收，快给演员化妆',
  answer:
    '第一间：法老\n1.点一下鞋子\n2.依次把卫生纸、拖把、法老头饰拖给演员\n3.点开门按钮\n第二间：僵尸\n1.把帽子拖给演员\n2.把锤子拖到棺材上，再把官服拖给演员\n3.点开画，把面具拖给演员\n4.把符纸拖给演员，点开门按钮\n第三间：女巫\n1.依次把拐杖、帽子、红钻、白裙子、爪子拖给演员\n2.别给蜡烛和十字架\n3.点开门按钮',
  result: '游客全吓跑了，门票还没来得及收。',
  icon: icon('jack-o-lantern'),
  card: 'blue',
});
