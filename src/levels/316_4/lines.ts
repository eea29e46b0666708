import type { DialogLine } from '../toolkit/dialogue/DialogLine';

/** Speech bubbles. */
export const AUNT = 0;
export const NIECE = 1;

interface Remark {
  readonly question: string;
  /** The first one is right: it turns her own words against her. The others give in, or are plain rude. */
  readonly answer: readonly [string, string, string];
  /** From the top, in which place each of them shows. */
  readonly sort: readonly [number, number, number];
}

export const remarks: readonly Remark[] = [
  {
    question: '三十了还不结婚？看看人家隔壁小丽！',
    answer: ['隔壁小丽的姑妈，红包都包两千呢', '我错了，我明天就去相亲', '关你什么事，吃你的饭！'],
    sort: [1, 2, 3],
  },
  {
    question: '一个月就挣那么点儿，够干什么的？',
    answer: ['够请您吃这一桌，您还要打包呢', '是我没出息，给您丢脸了', '总比你一分不挣强！'],
    sort: [3, 1, 2],
  },
  {
    question: '女孩子要管住嘴，少吃点肉！',
    answer: ['听您的，您碗里那五块也给我管', '那我不吃了，喝口水就行', '你才胖，你们全家都胖！'],
    sort: [1, 3, 2],
  },
  {
    question: '养猫有什么用？猫能给你养老吗？',
    answer: ['表哥三年没回家，猫可天天回', '那我明天就把猫送走', '猫可比你讨人喜欢！'],
    sort: [2, 3, 1],
  },
  {
    question: '天天抱着手机，眼睛要不要了？',
    answer: ['凌晨三点发养生文的，是您吧', '我这就关机，再也不玩了', '我玩我的，你管得着吗！'],
    sort: [3, 2, 1],
  },
  {
    question: '我说你是为你好，别人我才懒得说！',
    answer: ['这么好的事，您先让给表哥吧', '谢谢姑妈，您再多说两句', '少来这套，假惺惺！'],
    sort: [1, 3, 2],
  },
  {
    question: '我吃过的盐，比你吃过的米还多！',
    answer: ['难怪您血压高，快喝口水', '姑妈说得对，我吃得太少', '怎么没把你咸死！'],
    sort: [2, 3, 1],
  },
];

/** Each remark is followed by the voices of its answers. */
const voice = (remark: number, answer = 0): string => `lv316_4_${4 * remark + answer + 1}`;

export const questionLine = (k: number): DialogLine => ({ id: AUNT, str: remarks[k]?.question ?? '', audio: voice(k) });
export const answerLine = (k: number, i: number): DialogLine => ({ id: NIECE, str: remarks[k]?.answer[i] ?? '', audio: voice(k, i + 1) });

export const lines = {
  /** To answers that give in, and to rude ones. */
  meek: { id: AUNT, str: '听话就好，我接着说！', audio: 'lv316_4_37' },
  rude: { id: AUNT, str: '骂人？那可算我赢！', audio: 'lv316_4_38' },
  role_1_end: { id: NIECE, str: '姑妈……相亲是明天几点？', audio: 'lv316_4_33' },
  role_2_end: { id: AUNT, str: '饭……饭不错，明年我还来！', audio: 'lv316_4_34' },
} satisfies Record<string, DialogLine>;

export const spoken: readonly DialogLine[] = [
  ...remarks.flatMap(({ answer }, k) => [questionLine(k), ...answer.map((_, i) => answerLine(k, i))]),
  ...Object.values(lines),
];
