import { line } from '../toolkit/lines';

const girl = 0;
const recording = 1;
const aunt = 2;

export const lines = [
  line(girl, '今天是我爸的葬礼，穿什么去好呢？'),
  line(girl, '葬礼嘛，还是庄重一点好。'),
  line(recording, '咳咳！我的遗产，全归今天哭得最伤心的那一个！'),
  line(girl, '不能便宜了两个姐姐！可是……我从小就不会哭啊！'),
  line(girl, '噗——哈哈哈哈！救命，笑死我了！'),
  line(girl, '最后一页……狗狗还在车站等他！呜哇！'),
  line(girl, '谁把臭豆腐扔这儿了？熏得我眼泪直流！'),
  line(girl, '不是说好微辣的吗？！呜呜呜！'),
  line(girl, '抹多了抹多了！我的眼睛！'),
  line(girl, '小弟弟别停！带姐姐一起哭！呜哇！'),
  line(girl, '洋葱，你比亲姐姐还靠得住！呜呜！'),
  line(girl, '八万八？！爸，你的卡怎么停了啊！'),
  line(girl, '洋葱，你比亲姐姐还靠得住！呜呜！'),
  line(girl, '一滴顶十滴！快看，我哭得多真！'),
  line(girl, '爸！你怎么说走就走了……'),
  line(girl, '……那以后没人管我几点起床了？嘿嘿！'),
  line(aunt, '灵堂上还笑得出来？给我出去！'),
  line(aunt, '穿成这样，你是来喝喜酒的吗？出去！'),
  line(girl, '爸，遗产我收下了！……谁有纸巾？'),
];
