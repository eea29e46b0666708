import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '深夜访客',
  level: '有人敲窗，查清是人还是怪',
  hint: '先看档案，再看访客，\n戴着、围着的东西也点一点。',
  answer:
    '先点开档案，看完点空白处合上，再点齐访客身上的5处异常：\n1.翠花：工牌、红眼睛、尖牙、纱巾下的缝线、长指甲，选“谢绝入内”\n2.铁柱：墨镜后的独眼、绿皮肤、尖耳朵、尾巴、鬼手，选“谢绝入内”\n3.工牌也一样合上；纱巾和墨镜要先点一下',
  result: '两位访客都很热情，就是不太像人。',
  icon: icon('sunglasses'),
  card: 'violet',
});
