/*
 * Holds what is said in the level, each line tied to the number of a speaker. The level control is
 * given a key, plays that line, and finds the moving mouth by the number.
 */
import { type Line, line } from '../toolkit/lines';

/**
 * These numbers are places in the speakers list of the level control, so both must keep the same
 * order.
 */
const host = 0;
const friend = 1;
const cook = 2;
const guest = 3;
const pursuer = 4;

export const lines = {
  welcome: line(host, '想吃钵钵鸡？先抓三只来！'),
  tooDark: line(host, '灯都没亮，你抓了我二舅！'),
  wrongNet: line(host, '网色都对不上？拿你凑数！'),
  allCaught: line(host, '齐了！留下来吃饭不？'),
  dinner: line(host, '好嘞，正好缺个打鸣的！'),
  takeaway: line(host, '打包？那去我摊上现做！'),
  fetch: line(friend, '你先吃，我去开三轮车！'),
  tongue: line(guest, '老板，您舌头掉地上了！'),
  eye: line(guest, '汤里有只眼，朝我放电！'),
  skewer: line(guest, '这根签子会自己翻面？'),
  prices: line(guest, '客人只喂米？连咸菜都没有？'),
  bone: line(guest, '这颗鸡蛋，还戴着手表！'),
  meat: line(cook, '看够啦？来串现切的荤菜？'),
  fresh: line(guest, '行，要最新鲜的！'),
  freshest: line(cook, '最新鲜的，正在长毛！'),
  vegetarian: line(cook, '吃素好，毛亮。住一晚不？'),
  bed: line(cook, '床是圆的，铺着稻草！'),
  bill: line(pursuer, '别跑！还没结账呢！'),
  price: line(pursuer, '不贵，每天下两个鸡蛋！'),
  member: line(pursuer, '办卡？先领一身鸡毛吧！'),
  paid: line(pursuer, '金条？亲，下次还来啊！'),
} satisfies Record<string, Line>;

export type Said = keyof typeof lines;
