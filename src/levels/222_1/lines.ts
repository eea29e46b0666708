import { type Line, line } from '../toolkit/lines';

/** Who speaks: she on this side of the road, he at his window, she on the far side. */
const [SHE, HE, BEYOND] = [0, 1, 2];

export const lines = {
  wantsOnions: line(HE, '老伴，买葱去！锅都热了！'),
  wantsPurse: line(HE, '回来！你钱包没带！'),
  wantsGlasses: line(HE, '老花镜！又落家里了！'),
  gotGarlic: line(HE, '你买的这是蒜！'),
  wantsBasket: line(HE, '菜篮子！篮子不要啦？'),
  lostOnions: line(HE, '葱呢？……又掉路上了？'),
  gotChives: line(HE, '这是韭菜！韭菜！'),
  wantsTwo: line(HE, '一根不够！要两根！'),
  wantsToSwing: line(SHE, '别戳！我想荡会儿秋千。'),
  tiredOfWaiting: line(SHE, '等车停？我都等老了。'),
  fearsCars: line(SHE, '放手！车可不长眼睛！'),
  wonders: line(HE, '咦，你每回是咋回来的？', 2.2),
  tookBridge: line(BEYOND, '走天桥呀！', 3.6),
  wantsCopter: line(SHE, '往哪儿飞？我在这儿呢！'),
  wantsRocket: line(SHE, '火箭得绑在人身上呀。'),
  wantsSpade: line(SHE, '铲子给我，我年轻时挖过渠。'),
  refusesCamera: line(SHE, '我又没闯红灯，拍灯去！'),
  wantsDrone: line(SHE, '无人机，那也得有人坐。'),
  refusesCloud: line(SHE, '给太阳做个伴去，别挡我。'),
  wantsCostume: line(SHE, '这衣服我穿，准合身。'),
  savesBridge: line(SHE, '天桥？那得留着回来走！'),
};

/** What he calls out of the window, before the first crossing and after each one but the last. */
export const calls: readonly Line[] = [
  lines.wantsOnions,
  lines.wantsPurse,
  lines.wantsGlasses,
  lines.gotGarlic,
  lines.wantsBasket,
  lines.lostOnions,
  lines.gotChives,
  lines.wantsTwo,
];

/** What she says to things that were taken elsewhere, by their numbers. */
export const refusals: Readonly<Record<number, Line>> = {
  1: lines.wantsCopter,
  2: lines.wantsRocket,
  4: lines.wantsSpade,
  5: lines.refusesCamera,
  6: lines.wantsDrone,
  7: lines.refusesCloud,
  8: lines.wantsCostume,
};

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
