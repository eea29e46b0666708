import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '一屋子杯子',
  level: '找出女友藏的10个杯子',
  hint: '窗帘、房门、冰箱都能打开，\n墙好像也不太结实。',
  answer:
    '左右拖动房间：\n1.点开窗帘、房门、冰箱，再点里面的杯子，各有1个\n2.把锤子拖到墙上，砸开后点里面的杯子\n3.其余6个在沙发、书架、餐桌、花盆、电视、地毯旁边',
  result: '送你一屋子杯子，就是一辈子。',
  icon: icon('hot-beverage'),
  card: 'mint',
});
