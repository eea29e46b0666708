import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '神笔画像师',
  level: '听线索，画出失踪的人',
  answer:
    '每样都从第1张数起，选好再交画像：\n1.找妹妹的姐姐：头发2、眼睛1、嘴巴2、衣服3\n2.找女友的小伙：头发4、眼睛4、嘴巴1、衣服4\n3.找同事的经理：头发1、眼睛3、嘴巴4、衣服2\n4.找学员的教练：头发3、眼睛2、嘴巴3、衣服1',
  result: '画得太像，失踪的人自己来要原画了。',
  icon: icon('artist-palette'),
  card: 'yellow',
});
