import type { Line } from '../toolkit/lines';

export const girl = 0;
export const thief = 1;
export const police = 2;

interface Round {
  readonly question: string;
  /** What she can say; only the last does not give away that she knows. */
  readonly replies: readonly [string, string, string];
  /** What a button says where she does something instead of speaking. */
  readonly deeds?: Readonly<Record<number, string>>;
  /** Where the right reply stands among the buttons. */
  readonly answer: 0 | 1 | 2;
}

const SILENCE = '.......';
const CARTOON = '哆来咪！哆来咪！';

export const rounds: readonly Round[] = [
  { question: '咚咚咚，里面有人吗？', replies: ['没有人！', SILENCE, CARTOON], deeds: { 1: '不出声，假装没人', 2: '用手机大声放动画片' }, answer: 0 },
  {
    question: '听着傻乎乎的！你怕不怕我呀？',
    replies: ['怕！我这就报警！', SILENCE, '不怕，鸭鸭会保护我！'],
    deeds: { 1: '捂住嘴巴，继续憋着' },
    answer: 1,
  },
  { question: '刚才哐当一声，你听见没？', replies: ['听见了，是我家电视！', '你先说，你是谁？', '是我放了个大屁屁！'], answer: 0 },
  { question: '怪不得臭！门上的影子像什么？', replies: ['像小偷在搬冰箱', '像要坐牢的人', '像一只大狗熊！'], answer: 1 },
  { question: '狗熊？！你家猫干吗瞪着我？', replies: ['它记住你的脸了', '它说你不是好人', '它当你是小鱼干啦！'], answer: 0 },
  { question: '咳，你家的金项链放哪儿啦？', replies: ['做梦！那是我的！', '你问这个干什么？', '戴在雪人脖子上，化啦！'], answer: 2 },
  { question: '化了？！你在给谁发消息？', replies: ['派出所！', '没谁！你别进来！', '圣诞老人，我要糖！'], answer: 2 },
  { question: '外面怎么呜哇呜哇的？', replies: ['警车到楼下啦！', '你完蛋了，哈哈！', '是我呀！呜哇呜哇！'], answer: 0 },
  { question: '学得真像！你记得我长啥样吗？', replies: ['记得，戴着黑眼罩', '放心，我拍了照', '记得，长得像扇门！'], answer: 1 },
  { question: '真逗！那我可走了，你怎么说？', replies: ['警察会送你的', '走？你走不掉啦！', '师傅慢走，常来玩！'], answer: 2 },
];

/** What the buttons of a round say, in the order of the replies. */
export const captionsOf = (round: number): readonly string[] => {
  const { replies, deeds } = rounds[round] as Round;
  return replies.map((reply, i) => deeds?.[i] ?? reply);
};

/** Each question is followed by its three replies. */
export const lineOf = (round: number, reply = -1): number => round * 4 + reply + 1;
export const caught = lineOf(rounds.length);
export const rescued = caught + 1;

export const lines: readonly Line[] = [
  ...rounds.flatMap(({ question, replies }, i) => [
    { id: thief, Text: question, clip: `lv516_15_${i + 1}` },
    ...replies.map((Text, k) => ({ id: girl, Text, clip: Text === SILENCE ? null : `lv516_15_${i + 1}_${k}` })),
  ]),
  { id: thief, Text: '原来你早发现我了！连浴缸一起搬走！', clip: 'lv516_15_11' },
  { id: police, Text: '开门！您的银手镯到了！', clip: 'lv516_15_12' },
];
