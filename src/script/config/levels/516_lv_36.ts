import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '一雷劈错人',
  level: '看清谁是谁，把东西送对人',
  answer:
    '点箱子拿东西，再拖给合适的人：\n1.左边保姆模样的：机票、心上人、商业书、水果、项链、化妆品\n2.右边小姐模样的：工资单、包包、美食、扫把、贵妇、鲜花\n注意：化妆品别给右边，扫把别给左边',
  result: '从此一打雷，两个人抢着往外冲。',
  icon: icon('high-voltage'),
  card: 'violet',
});
