import { line, say } from '../toolkit/lines';

const herself = 0;
const toast = 1;
const director = 2;
const others = 3;

/** Read on her phone: no bubble shows it. */
export const news = say(10, '姐妹大消息！咱们那位前任，终于领盒饭了！你快来！', 24);

export const lines = {
  news,
  wonders: say(herself, '前任的葬礼啊……我该穿点什么好呢？', 17),
  stopsThem: say(director, '卡！你演的是喜剧片啊！', 11),
  toasts: say(toast, '干杯！这个渣男，总算领到盒饭啦！', 16),
  treatsAll: say(director, '卡！这电影拍得太好了！我请客！', 15),
};

/** What the others say in the end about the first piece that was not festive, or not chosen: one line for each round. */
export const taunts = ['上衣', '裙子', '袜子', '妆容', '项链', '鞋子', '发型', '头花'].map((piece) =>
  line(others, `哟，${piece}都没心思挑，真伤心呀`),
);

/** What the ribbons say: what she should wear, and what one usually would. */
export const names = [
  ['红上衣', '黑衬衫'],
  ['亮片裙', '黑裙子'],
  ['彩虹袜', '黑丝袜'],
  ['大浓妆', '熊猫眼'],
  ['金项链', '木珠子'],
  ['高跟鞋', '黑布鞋'],
  ['大卷发', '小发髻'],
  ['红玫瑰', '小白花'],
] as const;

/** The banner over the grave, before and after: each right choice turns one character over. */
export const banner = ['沉痛悼念一路走好', '热烈庆祝渣男下线'] as const;
