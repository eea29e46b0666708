import { line, say } from '../toolkit/lines';

const mother = 0;
const husband = 2;

/** What she says to each thing that is renewed, then how it begins, and how it ends. */
export const lines = [
  line(mother, '脱掉化肥袋子，儿子像总裁！'),
  line(mother, '吃了十年咸菜，红烧肉管够！'),
  line(mother, '还叫什么妈？叫姐！'),
  line(mother, '双层隔音玻璃，谁喊都没用！'),
  line(mother, '遥控器归我啦，追剧到天亮！'),
  line(mother, '这空调太给力，企鹅都来了！'),
  line(mother, '他躺出来的坑，总算填平了！'),
  line(mother, '水晶灯这么亮，蚊子戴墨镜！'),
  line(mother, '这地板也太亮，照出双下巴！'),
  line(mother, '墙上报纸没了，上哪看新闻？'),
  say(mother, '原来他的私房钱，全藏在袜子盒！', 15),
  say(husband, '老婆，我洗碗！', 7),
];
