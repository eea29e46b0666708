import type { Mood } from '../../art/people';
import { type Line, line } from '../toolkit/lines';

const he = 0;
const she = 1;

/** What somebody says, and how both look then. */
export interface Remark extends Line {
  readonly his: Mood;
  readonly hers: Mood;
}
/** Each stays for two seconds. */
const remark = (who: number, words: string, his: Mood, hers: Mood): Remark => ({ ...line(who, words, 2), his, hers });

/** What there is to say about each cup, by its number. */
export const explanations: readonly Remark[] = [
  remark(she, '这个才一块，我多会过日子！', 'bored', 'smug'),
  remark(he, '520的情侣杯？另一只在谁家？', 'furious', 'scared'),
  remark(he, '三百块的杯子，你拿来养仙人球？', 'shocked', 'winking'),
  remark(she, '砌进墙里，才叫一生一世嘛', 'dizzy', 'shy'),
  remark(she, '冰一冰，账单就没那么烫手了', 'suspicious', 'smug'),
  remark(she, '1988不是年份……是价钱', 'crying', 'shy'),
  remark(he, '这本《杯具》，写的是我吧？', 'sad', 'happy'),
  remark(he, '难怪每次坐沙发都被咬屁股！', 'hurt', 'happy'),
  remark(she, '追剧杯不装水，专门装眼泪', 'bored', 'sad'),
  remark(she, '这只是给你的，泡枸杞用', 'shy', 'winking'),
];
export const denies = remark(she, '杯子？我就买过一个呀！', 'suspicious', 'bored');
/** When the hammer has hit nothing yet. */
export const pleads: Remark = { ...remark(she, '砸哪儿都行，别碰那面墙！', 'suspicious', 'scared'), clip: '77_60_pleads' };
/** About whatever is no cup. */
export const gloats: Remark = { ...remark(she, '看吧，没有杯子！', 'suspicious', 'smug'), clip: '77_60_gloats' };

export const lines = [...explanations, denies, pleads, gloats];
