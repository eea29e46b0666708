import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '鬼屋化妆间',
  level: '给鬼屋演员打扮好，再开门',
  answer:
    '第一间\n1.先把破红衣拖给演员\n2.点开木柜门，把面具和拖把拖给演员\n3.把变红珠拖进灰药水，再把变出的红药水拖给演员\n4.点开门按钮\n第二间\n1.把帽子、水杯、白衣服拖给演员\n2.再依次拖牛头贴纸、口红\n3.点开门按钮\n第三间\n1.什么都别给，直接点开门按钮\n第四间\n1.把高跟鞋拖给演员\n2.点开地板，把两截梳子拼好，拖给演员\n3.等她梳完头，点开门按钮\n4.两个选项都别点，把宝剑拖给门口的检查员',
  result: '妆都是假的，可第四间那位没化妆。',
  icon: icon('lipstick'),
  card: 'violet',
});
