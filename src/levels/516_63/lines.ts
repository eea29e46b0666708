/*
 * Holds what is said in the funeral level, each line tied to the number of the bubble it appears
 * in.
 */
import { line } from '../toolkit/lines';

/**
 * The controller repeats 0 and 2 as HERS and AUNTS to find whose mouth moves, so these numbers
 * have to change in both places.
 */
const girl = 0;
const recording = 1;
const aunt = 2;
const boy = 3;

export const lines = {
  choosesClothes: line(girl, '今天是我爸的葬礼，穿什么去好呢？'),
  staysSolemn: line(girl, '葬礼嘛，还是庄重一点好。'),
  theWill: line(recording, '咳咳！我的遗产，全归今天哭得最伤心的那一个！'),
  cannotCry: line(girl, '不能便宜了两个姐姐！可是……我从小就不会哭啊！'),
  laughsAtJokes: line(girl, '噗——哈哈哈哈！救命，憋不住了！'),

  weepsOverNovel: line(girl, '最后一页……狗狗还在车站等他！呜哇！'),
  weepsAtStench: line(girl, '谁把臭豆腐扔这儿了？熏得我眼泪直流！'),
  weepsAtPepper: line(girl, '不是说好微辣的吗？！呜呜呜！'),
  weepsAtBalm: line(girl, '熏到了熏到了！我的眼睛！'),
  weepsWithBoy: line(girl, '小弟弟别停！带姐姐一起哭！呜哇！'),
  weepsAtOnion: line(girl, '洋葱，你比亲姐姐还靠得住！呜呜！'),
  weepsAtBill: line(girl, '八万八？！爸，你的卡怎么停了啊！'),
  weepsDrops: line(girl, '一滴顶十滴！快看，我哭得多真！'),

  mourns: line(girl, '爸！你怎么说走就走了……'),
  gloats: line(girl, '……那以后没人管我几点起床了？嘿嘿！'),
  endsLaughter: line(aunt, '灵堂上还笑得出来？给我出去！'),
  refusesRed: line(aunt, '穿成这样，你是来喝喜酒的吗？出去！'),
  wantsCompany: line(boy, '呜呜……谁来陪我一起哭？'),
  inherits: line(girl, '爸，遗产我收下了！……谁有纸巾？'),
};
