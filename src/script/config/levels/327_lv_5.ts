import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '左边还是右边',
  level: '替女友搭一身出门的衣服',
  hint: '先记住上衣是什么风格，\n后面的都跟着它走。',
  answer:
    '1.上衣选粉色甜美款，后面的裙子、鞋子、袜子、发型、头饰也都选粉色\n2.上衣选黑色帅气款也行，后面就都选黑色\n3.六样里混进一件别的风格就会失败',
  result: '打扮满分，就是出门时天已经黑了。',
  icon: icon('ribbon'),
  card: 'pink',
});
