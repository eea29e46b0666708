/*
 * Two spoken lines; 0 and 1 index the template's `speakers`.
 */
import { say } from '../toolkit/lines';

export const lines = { comesHome: say(0, '妈，我回来吃晚饭啦！', 10), orders: say(1, '菜都凉了！罚你去洗碗！', 11) };
