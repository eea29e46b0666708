import type { DialogLine } from '../toolkit/dialogue/DialogLine';

const said = [
  ['头顶礼帽，身高两米！', '系紧点，勒住我的份子钱', '别歪了，我是门面担当', '表是借的，九点要还', '鞋亮得能照见黑眼圈'],
  ['拉链上来了，饭别想了', '这个色号叫“抢捧花红”', '只装得下手机和野心', '先拿着，练练手感', '高十厘米，离爱情近一点'],
  ['看清了，新郎比照片胖', '红得喜庆，走丢也好找', '扇一扇，把媒婆扇远点', '鼓鼓的，全是一块的', '穿这双，抢席跑得快！'],
] as const;

/** To what belongs to somebody else. */
export const refusals: readonly DialogLine[] = ['跟衬衫不搭，伴郎要精神！', '跟礼服不搭，伴娘要漂亮！', '奶奶只图舒服和喜庆！'].map((str, i) => ({
  id: i + 1,
  str,
  audio: `lv306_26_${i + 16}`,
}));

/** The best man, the bridesmaid and grandmother on what they have just been given. */
export const remarks: readonly DialogLine[] = said.flatMap((own, i) => own.map((str, k) => ({ id: i + 1, str, audio: `lv306_26_${i * 5 + k + 1}` })));
