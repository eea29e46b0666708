import { line } from '../toolkit/lines';

const customer = 0;
const verdict = 1;
const boss = 2;

/** The boss explains; each customer has a wish, joy and dismay; the boss judges. */
export const lines = [
  line(boss, '新品上市！照顾客的心愿，打扮好它！'),
  line(customer, '我要动漫里走出来的她！'),
  line(customer, '次元壁，破了！'),
  line(customer, '这……是反派吧？'),
  line(customer, '我想找一位优雅的舞伴。'),
  line(customer, '夫人，能请您跳支舞吗？'),
  line(customer, '这孩子，作业写完了吗？'),
  line(customer, '我想搭档了，能做成她吗？'),
  line(customer, '搭档！这回你先上台！'),
  line(customer, '我搭档？没这么潮啊……'),
  line(customer, '给女儿买个小花仙！'),
  line(customer, '爸爸不用再扮花仙了！'),
  line(customer, '女儿看了会报警的。'),
  line(verdict, '去隔壁，给扫地机化妆！'),
  line(verdict, '录用！先给我设计个发型！'),
];

/** The boss, when time is over. */
export const tooSlow = '新顾客都等成老顾客了！';

/** What the notebook asks for. */
export const rolePrompt = [
  ['1.长长的蓝发', '2.元气大笑脸', '3.魔法裙', '4.过膝长靴'],
  ['1.银色盘发', '2.慈祥老花镜', '3.红色旗袍', '4.绣花鞋'],
  ['1.乌黑长直发', '2.可爱的雀斑', '3.白色连衣裙', '4.小白鞋'],
  ['1.俏皮羊角辫', '2.元气大笑脸', '3.花仙裙', '4.鞋子随便', '5.柜里的花篮'],
] as const;
