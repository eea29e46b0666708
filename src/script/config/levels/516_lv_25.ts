import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '谁是真凶',
  level: '从一排嫌疑人里揪出真凶',
  answer:
    '顺序随意，等嫌疑人跑开再查下一样：\n1.把卷尺、红色高跟鞋、荧光手电筒、钱包、哑铃拖给嫌疑人\n2.把掉在地上的耳环拖给嫌疑人\n3.在她们脚边划一下，看看鞋底\n4.别把手铐钥匙给她们',
  result: '身高、鞋子、耳环都对上了，人也跑不了了。',
  icon: icon('high-heeled-shoe'),
  card: 'grey',
});
