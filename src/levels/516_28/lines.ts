import type { Mood } from '../../art/people';
import { line } from '../toolkit/lines';

const boy = 0;
const grandfather = 1;
const grandmother = 2;

/** Who says what, and with which face. The first ten go with the sums of money, the next opens the hunt, the last spurs it on. */
const said: readonly (readonly [who: number, words: string, mood: Mood])[] = [
  [grandfather, '八千多万？就攒了点棺材本嘛', 'shocked'],
  [grandfather, '视钱如土，所以埋在墙里', 'smug'],
  [grandfather, '那一万是给小偷的辛苦费', 'shy'],
  [boy, '奶奶说买菜钱不够，就这？', 'suspicious'],
  [boy, '难怪坐这儿总觉得高人一等', 'delighted'],
  [grandmother, '减肥成功了，心却好痛！', 'crying'],
  [grandmother, '好你个老头子，敢藏私房钱！', 'furious'],
  [grandmother, '怪不得这花怎么浇都不开', 'shocked'],
  [grandmother, '谁说我乱扔垃圾？这叫存款！', 'smug'],
  [grandfather, '挖出五万，补墙得花十万……', 'crying'],
  [boy, '爷爷奶奶总喊穷，我才不信！', 'suspicious'],
  [boy, '这才哪到哪？大头还没露面！', 'suspicious'],
];

export const lines = said.map(([who, words]) => line(who, words));
export const moods = said.map(([, , mood]) => mood);
