import type { Mood } from '../../art/people';
import { line } from '../toolkit/lines';

const he = 0;
const she = 1;

/** Who says what, and how both look then. The first ten go with the cups. */
const said: readonly (readonly [who: number, words: string, his: Mood, hers: Mood])[] = [
  [she, '这个才一块，我多会过日子！', 'bored', 'smug'],
  [he, '520的情侣杯？另一只在谁家？', 'furious', 'scared'],
  [he, '三百块的杯子，你拿来养仙人球？', 'shocked', 'winking'],
  [she, '砌进墙里，才叫一生一世嘛', 'dizzy', 'shy'],
  [she, '冰一冰，账单就没那么烫手了', 'suspicious', 'smug'],
  [she, '1988不是年份…是价钱', 'crying', 'shy'],
  [he, '这本《杯具》，写的是我吧？', 'sad', 'happy'],
  [he, '难怪每次坐沙发都被咬屁股！', 'hurt', 'happy'],
  [she, '追剧杯不装水，专门装眼泪', 'bored', 'sad'],
  [she, '这只是给你的，泡枸杞用', 'shy', 'winking'],
  [she, '杯子？我就买过一个呀！', 'suspicious', 'bored'],
  [she, '砸哪儿都行，别碰那面墙！', 'suspicious', 'scared'],
];

/** Her line at the beginning, and what she says when the hammer hits nothing. */
export const DENIES = 10;
export const PLEADS = 11;

/** Each stays for two seconds. */
export const lines = said.map(([who, words]) => line(who, words, 2));
export const his = said.map(([, , mood]) => mood);
export const hers = said.map(([, , , mood]) => mood);
