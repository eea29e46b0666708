import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '冤家相亲',
  level: '先休战，帮他俩打扮好相亲',
  answer:
    '左边是男人，右边是花妖：\n1.给男人：先香皂，再粉扑\n2.给花妖：先化形丹，再护肤霜\n3.生发水：花妖\n4.假牙：男人\n5.口红：花妖\n6.墨镜：男人\n7.西装：男人\n8.礼服：花妖',
  result: '一见钟情，以前打的架都算热身。',
  icon: icon('potted-plant'),
  card: 'orange',
});
