import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '求救电话',
  hint: '照片里还有线索，脏布条要擦干净。\n电话只能打一次，想好找谁。',
  answer:
    '1.点地上的照片，再点照片里的红发女孩\n2.点开行李箱，再点里面的纸条\n3.把抹布拖到脏横幅上\n4.点门锁、名单、身份证、喇叭、业绩表、电话线\n5.手机亮了就点它，20秒内打给第三位联系人“李警官”',
  result: '天上不会掉馅饼，但李警官会从天而降。',
  icon: icon('mobile-phone'),
  card: 'green',
});
