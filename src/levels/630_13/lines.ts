/*
 * Holds what is said in the level, each line with its text and, where it is voiced, the name of
 * its recording. The keys of seatedLines also define who the students are: art.ts and template.ts
 * take their StudentKey from here.
 */
import type { DialogLine } from '../toolkit/dialogue/DialogLine';

/**
 * These ids match the numbers of the teacher's two bubbles in template.ts.
 */
const leavingTeacher = 1;
const teacher = 2;

export const openingLine: DialogLine = { id: teacher, str: '谁换的座位？都坐回去！', audio: '630_13_0' };
/** What somebody in the right place says to whoever wants it. */
export const takenLine: DialogLine = { str: '这座有人，不换！' };
export const closingLine: DialogLine = { id: leavingTeacher, str: '体育老师又病了，这节改上自习！', audio: '630_13_11' };

/** What a student says in the right place. */
export const seatedLines = {
  jingxiaqu: { str: '后门那双眼，又来看我！', audio: '630_13_2' },
  toumingqu: { str: '其实……我一直都在', audio: '630_13_9' },
  bisuqu: { str: '空调底下，活过来了', audio: '630_13_3' },
  xiuxiqu: { str: '放学再叫我，呼噜……', audio: '630_13_10' },
  xuesuqu: { str: '就差一分，心都酥了', audio: '630_13_4' },
  koushuiqu: { str: '老师一开讲，我就撑伞', audio: '630_13_1' },
  meicunzai: { str: '人在这儿，魂在火星', audio: '630_13_5' },
  fengjingqu: { str: '哇，窗外有彩虹！', audio: '630_13_7' },
  jaioliuqu: { str: '我跟你说，别往外传！', audio: '630_13_8' },
  xuebaqu: { str: '别吵，还有三套卷子', audio: '630_13_6' },
} satisfies Record<string, DialogLine>;

/**
 * Works because seatedLines uses satisfies: a plain Record annotation would widen the keys to
 * string.
 */
export type StudentKey = keyof typeof seatedLines;
