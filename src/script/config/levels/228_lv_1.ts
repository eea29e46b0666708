import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '看图唱歌',
  level: '凑齐画面，把歌唱完',
  hint: '先放人物，再放道具。\n放电视的时候别害怕。',
  answer:
    '向上拖出道具，放进画面：\n1.第一句：强哥、小猫，再放电视，最后放电灯\n2.第二句：小狗，再放鱼竿、水桶\n3.第三句：小熊，再放小船\n4.第四句：小猴，再放吉他、鼓、小号、钢琴',
  result: '唱得真好，邻居都感动得关上了窗。',
  icon: icon('musical-notes'),
  card: 'pink',
});
