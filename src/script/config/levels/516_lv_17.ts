import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '全家蹦起来',
  level: '用音响让十位舞王跳起来',
  answer:
    '1.点开门，找到哥哥\n2.把遥控器拖到电视上，放出主持人\n3.把锤子拖到墙上，找到工人\n4.把音响分别拖给爷爷、奶奶、爸爸、姐姐、妹妹、弟弟、小猫、哥哥、主持人、工人',
  result: '楼下邻居上来了，还自带了音响。',
  icon: icon('radio'),
  card: 'yellow',
});
