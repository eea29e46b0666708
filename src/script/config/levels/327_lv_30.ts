import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '不速之客',
  level: '三位访客，谁才是真业主',
  hint: '先看档案，再看访客，\n长得怪的不一定是坏人。',
  answer:
    '先点开档案，再点齐访客身上的5处异常：\n1.小美：红眼睛、尖耳朵、口罩下的大嘴、长指甲、尾巴，选“谢绝入内”\n2.大壮：膏药下的淤青、黑眼圈、脸上的灰、破衣服、铁锤，选“准许通行”\n3.阿飘：湿头发、白眼珠、长舌头、衣服下没有脚、黑指甲，选“谢绝入内”\n4.口罩、膏药、铁锤、衣服要先点一下，再点露出来的异常',
  result: '当保安工资不高，胆子得够大。',
  icon: icon('flashlight'),
  card: 'grey',
});
