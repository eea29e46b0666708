import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '喝喜酒去',
  level: '帮三位宾客打扮好赴宴',
  hint: '伴郎要精神，伴娘要漂亮，\n奶奶讲究的是舒服又喜庆。',
  answer: '1.伴郎：礼帽、领带、胸花、手表、皮鞋\n2.伴娘：礼服、口红、手拿包、捧花、高跟鞋\n3.奶奶：老花镜、围巾、折扇、红包、布鞋',
  result: '宾客太抢镜，新郎站到了角落里。',
  icon: icon('top-hat'),
  card: 'orange',
});
