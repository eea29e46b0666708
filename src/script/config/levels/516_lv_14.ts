import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '真爱考验',
  level: '帮新郎出怪招，看谁留到最后',
  answer:
    '顺序随意，等新娘跑开再用下一样：\n1.把戒指、鱼竿、家规、臭袜子、收音机、空钱包、平底锅、电话拖给新郎或新娘\n2.把冲浪板上的蜘蛛也拖过去\n3.按住新郎的嘴，一直拉到戴草帽的新娘脸上再松手',
  result: '别人都在跑，只有她在等他把话说完。',
  icon: icon('kiss-mark'),
  card: 'orange',
});
