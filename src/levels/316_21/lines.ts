/*
 * Holds what is said in the level, in the order in which the controller asks for it. Questions and
 * replies share one index, the number of the question, and a reply is then picked by the button, 0
 * for left and 1 for right.
 */
import type { DialogLine } from '../toolkit/dialogue/DialogLine';

export const SHE = 0;
/** He who plays. */
const you = 1;

/**
 * The clip '0-1' becomes the audio 'lv316_21_0-1'. Without a clip the key `audio` is left out
 * altogether.
 */
const line = (id: number, str: string, clip?: string): DialogLine => ({ id, str, ...(clip && { audio: `lv316_21_${clip}` }) });

export const intro = [line(SHE, '今天约会穿啥，你说了算！', '0-1'), line(SHE, '先捂住眼睛，不许偷看！', '0-2')];

/**
 * The positions match DRESS to GYM in the controller, so a question can't be moved without moving
 * its constant and its replies.
 */
export const questions = [
  line(SHE, '裙子穿左边这条，还是右边这条？', '0-3'),
  line(SHE, '该穿袜子了，再捂一次！', '2-1'),
  line(SHE, '外套呢？要跟裙子一套的！', '3-1'),
  line(SHE, '嗯……我要不要再换一身？', '4-1'),
  line(SHE, '健身卡都买了，我去不去？', '5-1'),
];

/**
 * Replaces the reply to the third question when the coat was chosen on the other side than the
 * dress.
 */
export const mismatch = line(SHE, '这叫一套？你根本没看我！', '3-4');
export const closing = line(you, '合着运动装一直穿在里面？！', '6');

/** What is said after each answer, the left one first. */
export const replies = [
  [[line(SHE, '蓝色显瘦吗？', '1-1'), line(you, '瘦得我差点没找着你')], [line(SHE, '红色招财，今天你买单！', '1-2')]],
  [[line(SHE, '白的？行，今天走仙女路线', '2-2')], [line(SHE, '黑的？行，今天走气场路线', '2-3')]],
  [[line(SHE, '蓝配蓝，算你有眼光！', '3-2')], [line(SHE, '整整齐齐，算你有眼光！', '3-3')]],
  [[line(SHE, '换？原来你嫌我这身丑！', '4-2')], [line(you, '换什么换，仙女就这么穿！', '4-3'), line(SHE, '讨厌，就你嘴甜', '4-4')]],
  [
    [line(you, '去！我陪你，一起瘦！', '5-2'), line(SHE, '说定了！来，帮我拿外套', '5-3')],
    [line(you, '别去了，你又不胖', '5-4'), line(SHE, '“又”不胖？你想过我胖？！', '5-5')],
  ],
] as const satisfies readonly (readonly [readonly DialogLine[], readonly DialogLine[]])[];
