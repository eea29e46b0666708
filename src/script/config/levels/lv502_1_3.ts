import { icon } from '../../../art/icon';
import { level } from '../record';

export default level({
  iconTitle: '十只鸭子',
  level: '找出房间里的十只鸭子',
  hint: '有三只躲得特别好，\n挡住它们的东西也能点。',
  answer:
    '拖动画面，看遍整个房间：\n1.点出七只鸭子：鱼缸里、吊灯上、书架上、沙发后、花盆里、鞋子里、电视里\n2.点窗帘，再点后面的鸭子\n3.点锅盖，再点锅里的鸭子\n4.点衣柜，再点溜出来的鸭子',
  result: '十只鸭子到齐，晚饭临时改吃素。',
  icon: icon('duck'),
  card: 'green',
});
