import type { DialogLine } from '../toolkit/dialogue/DialogLine';

/** Each voice belongs to its speaker: the girl, then the visitors. Some of what she says to herself is not heard. */
const by =
  (id: number) =>
  (str: string, clip?: number): DialogLine => ({ id, str, ...(clip && { audio: `lv306_17_${clip}` }) });
const [girl, old, lady, man] = [by(0), by(3), by(5), by(7)];

export const call = girl('物业说楼里有怪人？我看看', 1);
export const watching = girl('谁呀，走路还踮脚？', 2);
export const nextDay = '一天后';

export interface Visit {
  readonly knocks: DialogLine;
  readonly request: DialogLine;
  /** Seconds that the request stays. */
  readonly begs: number;
  /** What she has to say to that. */
  readonly answer?: DialogLine;
  /** The first and the last find. */
  readonly finds: readonly [from: number, to: number];
  readonly plea: DialogLine;
  readonly farewell?: DialogLine;
  readonly leaves?: number;
  /** When the next one comes. */
  readonly later?: string;
}

export const visits: readonly Visit[] = [
  {
    knocks: girl('谁呀？我没点外卖！', 3),
    request: old('闺女，大爷迷路了，开门给指个路！', 4),
    begs: 5,
    answer: girl('大爷，这是十八楼！'),
    finds: [1, 3],
    plea: old('腿都站麻了，让我进去坐坐！', 8),
    farewell: old('现在的年轻人……真难骗！', 9),
    leaves: 4,
    later: '十几分钟后',
  },
  {
    knocks: girl('别敲了，门也会疼的！', 10),
    request: lady('妹妹，我手机丢了，进屋借个电话！', 11),
    begs: 4,
    finds: [4, 7],
    plea: lady('快开门，蚊子都吃饱了！', 16),
    farewell: lady('完了，这月奖金没了！', 17),
    leaves: 3,
    later: '几小时后',
  },
  {
    knocks: girl('又来？门铃都喊哑了！', 18),
    request: man('老婆，开门，我忘带钥匙了！', 19),
    begs: 5,
    finds: [8, 11],
    plea: man('老婆，我错了，先开门！', 25),
  },
];

/** What is said to each find, by their numbers, and what she thinks of that. */
export const finds: readonly (readonly [excuse: DialogLine, comment?: DialogLine])[] = [
  [old('拿反了？难怪找不着北！', 5)],
  [old('真胡子！就是爱遛弯！', 7), girl('它快遛到耳朵上了！')],
  [old('遛狗呢，狗先走了！', 6), girl('狗呢？狗在哪儿？')],
  [lady('这……这是计算器！', 13), girl('您的计算器来电话了！')],
  [lady('风大，头发走神了！', 14)],
  [lady('刮胡子……刮眉毛刮的！', 12)],
  [lady('我是理发师！', 15), girl('先救救您自己的头！')],
  [man('这是风铃，保平安！', 22)],
  [man('楼道里太阳大！', 20)],
  [man('怕留指纹……怕冷！', 23)],
  [man('掏耳朵用的！', 21), girl('您耳朵是水管？')],
  [man('牙套，刚整的！', 24), girl('这牙医报警了吗？')],
];
const LAST = 12;
export const fangs = [LAST, LAST] as const;
/** Something about him has not been found yet. */
export const trembles = girl('他怎么抖起来了？点点他试试');
/** He is no husband of hers, and hardly a man. */
export const changes = girl('我单身！……妈呀，变脸了！');

export const frights = ['防骗演习不及格！罚听讲座！', '零分！罚抄“不开门”一百遍！', '单身还给老公开门？！', '社区防骗演习：满分！'] as const;
