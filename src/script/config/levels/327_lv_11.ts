import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '洗衣总动员',
  level: '把家里的脏衣服都洗干净',
  hint: '能洗衣服的不只有洗衣机，\n门窗和墙后面也看看。',
  answer:
    '把脏衣服一件件拖到13个地方：\n1.空调、鱼缸、洗衣机、水壶\n2.小孩、女人、男人\n3.点开大门：门外的快递员\n4.点开窗户：外面的雨\n5.点开浴室门：马桶、洗澡的男人\n6.把锤子拖到裂开的墙上：墙里的人\n7.拖把桶：放进衣服后，再把猫拖进桶里',
  result: '衣服全都干净了，只有猫不想说话。',
  icon: icon('soap'),
  card: 'blue',
});
