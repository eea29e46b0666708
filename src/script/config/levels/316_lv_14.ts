import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '三个愿望',
  level: '满足三个人的小愿望',
  hint: '光靠下面的道具还不够，\n画面里也有能拖动的东西。',
  answer:
    '雪地里的旅人：\n1.把围巾、木柴、热汤、帐篷拖给他\n2.用手帕擦掉路牌上的雪\n烈日下的老伯：\n3.把扇子、冰棒、草帽、遮阳伞拖给他\n4.用锤子砸开墙，把里面的椅子拖给他\n过生日的公主：\n5.把蛋糕、气球、礼物、礼花拖给她\n6.把金叶子拖到猴子卡片上，再把换来的金桑葚拖给她',
  result: '愿望都实现了，许愿池准备收费。',
  icon: icon('wrapped-gift'),
  card: 'mint',
});
