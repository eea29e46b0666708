import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '舞会卧底',
  level: '舞步一模一样，谁在装样子',
  hint: '天色、音量、可乐，\n总有一样会让卧底露馅。',
  answer: '四个人从左往右数：\n1.切换到黑夜，选第2个人\n2.把第1首音乐的音量拉到最大，选第4个人\n3.把可乐拖给跳舞的人，选第1个人',
  result: '卧底下班了，舞还没跳完。',
  icon: icon('man-dancing'),
  card: 'yellow',
});
