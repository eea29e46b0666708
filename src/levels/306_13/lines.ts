import type { Mood } from '../../art/people';
import { line } from '../toolkit/lines';

/** Whose face stands beside the words: the witness in that mood, or who is at the door. */
export type Face = Mood | 'plumber' | 'lady';

export interface Said {
  readonly face: Face;
  readonly text: string;
  readonly voice: string;
}

let voices = 0;
const said = (face: Face, text: string): Said => ({ face, text, voice: `lv306_13_${++voices}` });

export const noise = said('suspicious', '谁在外面咔嚓咔嚓？');
export const sight = said('shocked', '地上盖着的是……谁？！');
export const seen = said('scared', '他看见我了！快蹲下！');
export const knocks = [said('suspicious', '谁啊？猫眼不敢看，开门吧'), said('scared', '怎么又来一个？')] as const;
/** Once a visitor stands in the door. */
export const suspicion = said('suspicious', '不对劲！哪儿可疑，就点哪儿');
export const questions = [said('plumber', '昨晚八点，您在家吗？'), said('lady', '我家停水，借个厕所呗？')] as const;
export const sorry = said('plumber', '那没事，打扰打扰！');
/** Spoken in a bubble. */
export const caught = line(0, '看见我吃瓜，还想跑？', 2);

/** In the order of their numbers: what each clue is called, and what is said to it. */
export const clues = [
  ['水果刀', said('scared', '刀上是谁的皮？绿的！')],
  ['脚印', said('shocked', '绿脚印冲我家来了！')],
  ['手套', said('suspicious', '大热天，戴什么手套？')],
  ['绳子', said('scared', '绳子！他要捆谁？')],
  ['破手机', said('sad', '手机也摔碎了，真狠')],

  ['口罩', said('plumber', '感冒，怕传染您')],
  ['假工牌', said('plumber', '照片？整容前拍的')],
  ['脏鞋', said('plumber', '踩了青苔，不是瓜！')],
  ['扳手', said('plumber', '这个？我的痒痒挠')],
  ['创可贴', said('plumber', '切瓜……切菜切的！')],

  ['假发', said('lady', '人家天生带吊牌')],
  ['胡茬', said('lady', '仙女也要刮胡子呀')],
  ['抓痕', said('lady', '猫挠的！瓜不挠人')],
  ['锤子', said('lady', '女孩子防身用的嘛')],
  ['手电筒', said('lady', '大白天，也怕黑呀')],
] as const satisfies readonly (readonly [title: string, line: Said])[];

/** What is said to things that are no clues. */
export const remarks = {
  back: said('scared', '别回头，千万别回头……'),
  victim: said('shocked', '盖着布呢，我可不敢掀！'),
  shades: said('lady', '您家太亮，晃眼睛'),
} as const;

export const spoken: readonly Said[] = [
  ...[noise, sight, seen, ...knocks, suspicion, ...questions, sorry],
  ...clues.map(([, line]) => line),
  ...Object.values(remarks),
];
