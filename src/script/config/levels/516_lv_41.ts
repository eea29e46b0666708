import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '小动物报恩',
  level: '养好狐狸和兔子，等它们报恩',
  answer: '1.在狐狸那边挑四样东西，各拖一枚金币\n2.在兔子那边也挑四样，各拖一枚金币\n3.左右两个按钮都点一下',
  result: '狐狸送来一只鸡，兔子送来一车萝卜。',
  icon: icon('fox'),
  card: 'green',
});
