import { say } from '../toolkit/lines';

const herself = 0;
const toast = 1;
const director = 2;
const others = 3;

/** Read on her phone: no bubble shows it. */
export const news = say(10, '姐妹出大事了！咱们那位前任出车祸，没了！你快来！', 24);

export const lines = [
  news,
  say(herself, '前任的葬礼啊……我该穿点什么好呢？', 17),
  say(others, '哟，穿成这样，真来哭坟啊？！', 14),
  say(director, '卡！你们到底演哪出啊？', 11),
  say(toast, '干杯！这个渣男，总算遭到报应啦！', 16),
  say(director, '卡！演得太好了！今晚我来请客！', 15),
];

/** The banner over the grave, before and after: each right choice turns one character over. */
export const banner = ['沉痛悼念一路走好', '热烈庆祝渣男下线'] as const;
