/*
 * Holds the spoken lines, each tied to the bubble it appears in, and groups the customers' lines
 * by wish, joy and dismay. The groups and the notebook's pages are both picked by the customer's
 * number, so their order has to agree with that of the wanted looks in the controller.
 */
import { line } from '../toolkit/lines';

/**
 * These numbers are positions in the template's list of bubbles. The controller moves the
 * customer's mouth for 0 and the boss's for the other two, whose bubbles share one place.
 */
const customer = 0;
const verdict = 1;
const boss = 2;

export const lines = {
  explainsJob: line(boss, '今天试工！照顾客的心愿，打扮好它！'),
  wantsAnimeGirl: line(customer, '我要动漫里走出来的她！'),
  meetsAnimeGirl: line(customer, '次元壁，破了！'),
  seesVillain: line(customer, '这……是反派吧？'),
  wantsDancer: line(customer, '我想找一位优雅的舞伴。'),
  asksToDance: line(customer, '夫人，能请您跳支舞吗？'),
  seesSchoolgirl: line(customer, '这孩子，作业写完了吗？'),
  wantsFirstLove: line(customer, '我想再见见我的初恋。'),
  meetsFirstLove: line(customer, '是你！电影票我还留着呢！'),
  missesFirstLove: line(customer, '我初恋？没这么潮啊……'),
  wantsFairy: line(customer, '给女儿买个小花仙！'),
  isFreed: line(customer, '爸爸不用再扮花仙了！'),
  fearsPolice: line(customer, '女儿看了会报警的。'),
  dismisses: line(verdict, '去隔壁，给扫地机化妆！'),
  hires: line(verdict, '录用！先给我设计个发型！'),
};

/** What each customer says: first, to what he wanted, and to anything else. */
export const customers = [
  { wish: lines.wantsAnimeGirl, joy: lines.meetsAnimeGirl, dismay: lines.seesVillain },
  { wish: lines.wantsDancer, joy: lines.asksToDance, dismay: lines.seesSchoolgirl },
  { wish: lines.wantsFirstLove, joy: lines.meetsFirstLove, dismay: lines.missesFirstLove },
  { wish: lines.wantsFairy, joy: lines.isFreed, dismay: lines.fearsPolice },
] as const;

/** The boss, when time is over. */
export const tooSlow = '新顾客都等成老顾客了！';

/** What the notebook asks for. */
export const rolePrompt = [
  ['1.长长的蓝发', '2.元气大笑脸', '3.魔法裙', '4.过膝长靴'],
  ['1.银色盘发', '2.慈祥老花镜', '3.红色旗袍', '4.绣花鞋'],
  ['1.乌黑长直发', '2.可爱的雀斑', '3.白色连衣裙', '4.小白鞋'],
  ['1.俏皮羊角辫', '2.元气大笑脸', '3.花仙裙', '4.鞋子随便', '5.柜里的花篮'],
] as const;
