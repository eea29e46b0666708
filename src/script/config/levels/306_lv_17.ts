import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '楼道监控',
  level: '看监控，找出来客的破绽',
  hint: '丢了手机，忘带钥匙？再看看。\n最后一位还会变脸。',
  answer:
    '1.点电话接听，再点监控按钮\n2.每次听到敲门，都先点门看猫眼，再找出可疑的地方\n老人：手里的地图、假胡子、绳子\n女人：口袋里的手机、歪掉的假发、创可贴、剪刀\n男人：腰上的钥匙、墨镜、手套、扳手；再点他一下，找出变脸后的尖牙\n3.三个人都选“不开门”',
  result: '说好忘带钥匙，腰上怎么叮当响？',
  icon: icon('video-camera'),
  card: 'blue',
});
