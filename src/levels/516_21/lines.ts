/*
 * Holds what is spoken in the level. The first ten entries follow the item numbers 1 to 10 of
 * template.ts, since the controller passes an item's number to showDialog.
 */
import { line, say } from '../toolkit/lines';

const mother = 0;
/**
 * Number 1 is skipped because it is the mother after her change.
 */
const husband = 2;

export const lines = {
  // What she says to each thing that is renewed, in their order.
  newSon: line(mother, '脱掉化肥袋子，儿子像总裁！'),
  newDinner: line(mother, '吃了十年咸菜，红烧肉管够！'),
  newMother: line(mother, '还叫什么妈？叫姐！'),
  newWindow: line(mother, '双层隔音玻璃，谁喊都没用！'),
  newTelevision: line(mother, '遥控器归我啦，追剧到天亮！'),
  newFan: line(mother, '这空调太给力，企鹅都来了！'),
  newSofa: line(mother, '他躺出来的坑，总算填平了！'),
  newLamp: line(mother, '水晶灯这么亮，蚊子戴墨镜！'),
  newFloor: line(mother, '这地板也太亮，照出双下巴！'),
  newWall: line(mother, '墙上报纸没了，上哪看新闻？'),

  findsMoney: say(mother, '原来他的私房钱，全藏在袜子盒！', 15),
  begs: say(husband, '老婆，我洗碗！', 7),
  comesSecond: line(mother, '他还躺着，轮得到我享福？'),
};
