import { voiced } from '../toolkit/316/EntityCtrl';

const kids = 0;
const owner = 1;
/** One of those who are still there. */
export const KID = 2;
const peddler = 3;

/** By the numbers of the things: `item` when it sends a child away, `refuses` when it does not, `boasts` for children who are still there. */
export const lines = voiced('lv316_23_', 0, {
  start: [owner, '谁把他们请出去，我喊谁祖宗……'],
  item_1: [kids, '糖葫芦！给我留一串！'],
  item_2: [kids, '我妈喊我回家吃饭了！'],
  item_3: [kids, '糟了，动画片开始了！'],
  item_4: [kids, '别扫别扫，我自己走！'],
  item_5: [kids, '妈呀！它的腿还会动！'],
  item_6: [kids, '我肚子疼，帮我请假！'],
  item_7: [kids, '绿色的菜！快跑！'],
  item_8: [kids, '救命，可乐追着我喷！'],
  item_9: [kids, '遥控器没电池？没意思！'],
  item_10: [kids, '今天开学？！我一个字没写！'],
  stays: [owner, '别请我走，这是我家！'],
  refuses_4: [KID, '断扫帚？吓唬谁呢！'],
  refuses_8: [KID, '光喝可乐，不够刺激！'],
  refuses_11: [KID, '给钱不走，除非有糖葫芦！'],
  refuses_41: [KID, '跳绳我会，就是不走！'],
  refuses_81: [KID, '薄荷糖？配可乐才好玩！'],
  sells: [peddler, '糖葫芦！给钱就卖！'],
  boasts_1: [KID, '没有糖葫芦，谁走啊！'],
  boasts_2: [KID, '不写作业的日子真爽！'],
  boasts_3: [KID, '动画片还早呢，再玩会儿！'],
  boasts_4: [KID, '反正你家扫帚断了！'],
  boasts_5: [KID, '我啥都不怕！虫子除外……'],
  boasts_6: [KID, '今天不上学，书包是啥？'],
  boasts_7: [KID, '只要不吃菜，我就不走！'],
  boasts_8: [KID, '这可乐，还能更刺激吗？'],
  boasts_9: [KID, '有电视看，谁回家呀！'],
  boasts_10: [KID, '还在放暑假呢，急啥！'],
  refuses_1: [KID, '我牙疼，吃不了甜的！'],
  dropped: [owner, '别扔地上，塞给孩子！'],
  rummage: [owner, '我家随便翻，能请走就行！'],
});
