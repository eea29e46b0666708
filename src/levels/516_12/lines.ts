import { line } from '../toolkit/lines';

const groom = 0;
const trueLove = 1;

export const lines = [
  line(groom, '这是我前任，婚后她住隔壁！'),
  line(groom, '婚后我打游戏，你递水果！'),
  line(groom, '这腿毛，冬天能当秋裤穿！'),
  line(groom, '彩礼刷的卡，婚后你来还！'),
  line(groom, '传家牙刷，全家就这一把！'),
  line(groom, '来，新郎要亲吻新娘啦！'),
  line(groom, '别吵，睡到中午再拜堂……'),
  line(groom, '家务你们包，我负责指挥！'),
  line(groom, '婚礼AA，你先把账结了！'),
  line(groom, '头发是租的，五点前得还！'),
  line(trueLove, '巧了，我的头发也是租的！'),
];
