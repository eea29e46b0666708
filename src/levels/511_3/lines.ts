/*
 * Holds the rounds of the quarrel and flattens them into one list of spoken lines, which the
 * controller addresses by number. The numbering works only while the list keeps its order: a
 * question, its three replies, the next question, and the two endings last.
 */
import type { Line } from '../toolkit/lines';

/**
 * These ids also pick the speech bubble and the moving mouth, so 0 has to stay hers.
 */
const woman = 0;
const man = 1;

/**
 * Three replies are a must: with its question a round takes four lines, and the numbering
 * multiplies by that 4.
 */
interface Round {
  readonly question: string;
  /** Each with its short form on the button, which gives nothing away. The right one sounds like a boss and does as he is told. */
  readonly replies: readonly (readonly [button: string, reply: string])[];
  /**
   * Position of the right reply, compared with the position of the button picked.
   */
  readonly answer: 0 | 1 | 2;
}

export const rounds: readonly Round[] = [
  {
    question: '几点了，还打游戏？！',
    replies: [
      ['我想关就关！', '关！我想关就关，谁也别拦我！'],
      ['再来一把！', '再来一把，真的就一把！'],
      ['要你管？', '我打我的，要你管？'],
    ],
    answer: 0,
  },
  {
    question: '碗都堆成山了，谁洗？！',
    replies: [
      ['谁吃得多谁洗！', '谁吃得多谁洗，你自己数！'],
      ['都给我别动', '都给我别动！这碗只有我配洗！'],
      ['明天再说', '明天再说，还能堆两层呢'],
    ],
    answer: 1,
  },
  {
    question: '工资呢？交出来！',
    replies: [
      ['我的钱我做主！', '我的钱我做主，你别惦记！'],
      ['什么工资？', '什么工资？我上班图个乐'],
      ['少跟我客气', '拿去！敢给我剩一分试试！'],
    ],
    answer: 2,
  },
  {
    question: '你说，我是不是胖了？！',
    replies: [
      ['就一点点', '就一点点，沙发最清楚'],
      ['上秤看看！', '上秤看看，我去拿大号的'],
      ['这秤我砸定了', '秤说的？我这就砸了它！'],
    ],
    answer: 2,
  },
  {
    question: '我妈要来住一个月！',
    replies: [
      ['那我走', '那我走，我也去我妈家'],
      ['一个月？休想！', '一个月？休想！不住满一年别想走！'],
      ['家里没床了！', '家里没床了，阳台行吗？'],
    ],
    answer: 1,
  },
  {
    question: '今晚谁睡沙发？！',
    replies: [
      ['谁敢跟我抢', '沙发是我的！谁敢跟我抢！'],
      ['当然是你！', '当然是你，你比较短'],
      ['猜拳吧', '猜拳吧，三局两胜！'],
    ],
    answer: 0,
  },
  {
    question: '这个家，谁说了算？！',
    replies: [
      ['谁有理听谁的！', '谁有理听谁的，所以听我的'],
      ['当然我说了算', '我说了算！我说：都听你的！'],
      ['问我妈去！', '问我妈去，她说了算'],
    ],
    answer: 1,
  },
];

/** Each question is followed by its replies. */
export const lineOf = (round: number, reply = -1): number => round * 4 + reply + 1;
export const success = lineOf(rounds.length);
export const failure = success + 1;

export const lines: readonly Line[] = [
  ...rounds.flatMap(({ question, replies }, i) => [
    { id: woman, Text: question, clip: `lv511_3_woman${i + 1}` },
    ...replies.map(([, Text], k) => ({ id: man, Text, time: 0.5 + 0.15 * Text.length, clip: `lv511_3_man${i + 1}${k + 1}` })),
  ]),
  { id: woman, Text: '嘴挺硬，膝盖倒挺软！', time: 3, clip: 'lv511_3_woman8' },
  { id: woman, Text: '很好，今晚你跟门垫睡！', time: 2.2, clip: 'lv511_3_woman9' },
];
