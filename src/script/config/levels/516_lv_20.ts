import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '蛇妖赴约',
  level: '蛇妖现了原形，帮她变回人',
  answer:
    '1.把雷云拖到蛇身上\n2.把药丸拖给她\n3.脸：第3个，口红\n4.头发：第1个，剪刀\n5.身材：第3个，呼啦圈\n6.鳞片：第1个，刮刀\n7.皮肤：第2个，润肤乳\n8.把裙子拖给她',
  result: '男友夸她身段软，她说是天生的。',
  icon: icon('snake'),
  card: 'pink',
});
