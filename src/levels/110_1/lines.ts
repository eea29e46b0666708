import type { Mood } from '../../art/people';
import type { Line } from '../toolkit/lines';

const girl = 0;
const coach = 1;

/** What she says to each thing, by its number, and how he looks at the water meanwhile. */
const said: readonly (readonly [words: string, his: Mood])[] = [
  ['生日愿望：他快点下班', 'suspicious'],
  ['河豚兄，借你一肚子气！', 'bored'],
  ['足球没气了，我有气了！', 'shocked'],
  ['这杯空气，我要大杯去冰', 'suspicious'],
  ['音乐老师说：气要吸到底', 'kissing'],
  ['看清了，他怀里全是会员卡！', 'smug'],
  ['喝得太饱，打嗝都是氧气', 'sick'],
  ['五根手指，正好五口气', 'delighted'],
  ['咦？水面怎么自己过来了', 'delighted'],
  ['憋得住气，憋不住这个味！', 'sick'],
];

/** A bubble grows for half a second and stands for two. */
const TIME = 2.5;

export const remarks: readonly Line[] = said.map(([Text]) => ({ id: girl, Text, time: TIME }));
/** What he says as soon as the socks are taken up. */
export const sniffs: Line = { id: coach, Text: '什么味儿？闻着味儿就能找到人！', time: TIME, clip: 'lv110_1_sniffs' };
/** What he says when he finds her: afloat, or by the smell. */
export const offersCard: Line = { id: coach, Text: '美女！游泳健身了解一下？', time: TIME, clip: 'lv110_1_fail1' };
export const offersBath: Line = { id: coach, Text: '这味儿……办张卡，洗个澡吧？', time: TIME, clip: 'lv110_1_fail2' };

/** What she says to things that cannot help. */
export const pitiesDuck: Line = { id: girl, Text: '鸭鸭，你的气自己留着！', time: TIME };
export const fearsDrain: Line = { id: girl, Text: '别拔！没水我就露馅了！', time: TIME };

export const lines: readonly Line[] = [...remarks, sniffs, offersCard, offersBath, pitiesDuck, fearsDrain];
export const his = said.map(([, mood]) => mood);
