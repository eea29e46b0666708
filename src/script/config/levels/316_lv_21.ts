import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '女友的考验',
  level: '陪女友换装，别惹她生气',
  hint: '外套要和裙子配成一套。\n她问要不要换，答案只有一个。',
  answer: '1.裙子选左边\n2.袜子随便选\n3.外套也选左边\n4.她问要不要换，选“不换”\n5.她问去不去健身房，选“去”\n6.拖开她的外套，她就去换运动装',
  result: '送命题全对，今晚奖励多跑五公里。',
  icon: icon('womans-clothes'),
  card: 'pink',
});
