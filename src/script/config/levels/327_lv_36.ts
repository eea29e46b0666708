import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '海豹馆守则',
  level: '照着规则照顾海豹',
  answer:
    '海豹池\n1.点纸条看规则\n2.点泳圈上的钟\n3.鱼喂黑的，胡萝卜喂白的\n4.选继续工作\n5.扫描仪拖到空水面上\n6.掀开水盆，虾喂隐形海豹\n训练场\n1.点红色浮标上的规则\n2.把钱拖进冒泡的漩涡\n3.吉他给白的，铜币给黑的\n4.扫描仪拖给新来的海豹\n5.选马上离开\n美人鱼舞台\n1.点玩具熊手里的规则\n2.按下按钮，拉开幕布\n3.点歌台翻到第3首再关上\n4.把玫瑰拖给美人鱼\n5.别点选项，别停在第1首',
  result: '海豹鼓掌，美人鱼脸红，你可以下班了。',
  icon: icon('seal'),
  card: 'mint',
});
