import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '真爱考验',
  level: '帮新郎出怪招，看谁留到最后',
  answer:
    '顺序随意，等新娘跑开再用下一样：\n1.把鱼竿、臭袜子、蜘蛛、空钱包、电话拖给新郎\n2.把戒指拖给一位新娘，平底锅也拖给一位新娘\n3.把家规和收音机拖给新娘们\n4.按住新郎的嘴，一直拉到戴草帽的新娘脸上再松手',
  result: '别人都在跑，只有她在等他把话说完。',
  icon: icon('kiss-mark'),
  card: 'orange',
});
