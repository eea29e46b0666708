import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '开会找座位',
  level: '看名牌，让员工坐对座位',
  answer:
    '1.把面具拖给坐在“夏女士”位置上的红鼻子，她才肯换座\n2.把坐在“郭女士”位置上的人拖到“海女士”的座位\n3.换过来的人坐在“郭女士”位置上，继续把她拖走，依次拖到徐、夏、尹、方、白、余女士的座位\n认人听谐音：郭是锅，海是嗨，尹是隐，余是鱼，徐是胡须，夏是虾',
  result: '座位都坐对了，老板却忘了要讲什么。',
  icon: icon('name-badge'),
  card: 'green',
});
