import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '作业分你一半',
  level: '假期作业太多，快分出去',
  answer:
    '1.把作业分别拖给孩子、妈妈、爸爸、奶奶、打印机、小猫\n2.点一下花盆、地砖、窗帘和手机\n3.把作业分别拖给花盆、地砖、窗帘后的人、外卖员\n4.别找爷爷，他不收作业',
  result: '开学那天，外卖员也来交作业了。',
  icon: icon('backpack'),
  card: 'yellow',
});
