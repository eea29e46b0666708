import { type Line, line } from '../toolkit/lines';

export type { Line };

/** Who speaks: she on this side of the road, he at his window, she on the far side. */
const [SHE, HE, BEYOND] = [0, 1, 2];

/** What he calls out of the window, before the first crossing and after each one but the last. */
const calls = [
  '老伴，买葱去！锅都热了！',
  '回来！你钱包没带！',
  '老花镜！又落家里了！',
  '你买的这是蒜！',
  '菜篮子！篮子不要啦？',
  '葱呢？……又掉路上了？',
  '这是韭菜！韭菜！',
  '一根不够！要两根！',
];

/** What she says to things that were taken elsewhere, by their numbers. */
const refusals: Readonly<Record<number, string>> = {
  1: '往哪儿飞？我在这儿呢！',
  2: '火箭得绑在人身上呀。',
  4: '铲子给我，我年轻时挖过渠。',
  5: '我又没闯红灯，拍灯去！',
  6: '无人机，那也得有人坐。',
  7: '给太阳做个伴去，别挡我。',
  8: '这衣服我穿，准合身。',
};

export const lines: readonly Line[] = [
  ...calls.map((text) => line(HE, text)),
  line(SHE, '别戳！我想荡会儿秋千。'),
  line(SHE, '等车停？我都等老了。'),
  line(SHE, '放手！车可不长眼睛！'),
  line(HE, '咦，你每回是咋回来的？', 2.2),
  line(BEYOND, '走天桥呀！', 3.6),
  ...Object.values(refusals).map((text) => line(SHE, text)),
];
export const POKED = calls.length;
export const FURIOUS = POKED + 1;
export const PULLED = FURIOUS + 1;
export const ASKED = PULLED + 1;
export const ANSWERED = ASKED + 1;
export const refusalOf = (item: number): number => ANSWERED + 1 + Object.keys(refusals).indexOf(`${item}`);

const arrived = (clip: string, text: string): Line => ({ id: SHE, Text: text, time: 1.8, clip });

/** What she says as she arrives, by the number of the way; for the last one, what she says before it too. */
export const arrivals = [
  arrived('001', '头有点晕，发型没乱。'),
  arrived('002', '快是快，就是费奶奶。'),
  arrived('003', '落地稳不稳？满分！'),
  arrived('004', '地铁都没我挖得快。'),
  arrived('005', '一装摄像头，全懂礼貌了。'),
  arrived('006', '原来外卖是这种感觉。'),
  arrived('007', '瞧，红绿灯都晒红了。'),
  arrived('008-2', '恐龙肯定是热死的。'),
  arrived('008-1', '嗷呜！恐龙先过！'),
] as const;
