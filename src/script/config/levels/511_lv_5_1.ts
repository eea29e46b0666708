import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '红月亮之夜',
  level: '天空变红了，想办法熬过今晚',
  hint: '先把短信看完。\n这个时间，爸妈真的在家吗？',
  answer:
    '1.点开发亮的手机，把短信一条条看完，再点返回\n2.选“从窗帘缝偷看”，别选“拉开窗帘看”\n3.妈妈敲门：点门，选“不开门”\n4.爸爸敲门：点门，还是选“不开门”',
  result: '爸妈在门外，爸妈的短信在手机里。',
  icon: icon('full-moon'),
  card: 'pink',
});
