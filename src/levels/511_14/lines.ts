import type { Mood } from '../../art/people';
import { line } from '../toolkit/lines';

const landlord = 0;
const tenant = 1;

/** Who speaks, what, and how the tenant and the landlord look meanwhile. */
const told: readonly (readonly [number, string, tenant: Mood, landlord: Mood])[] = [
  // Whatever is wrong with the room, he has an answer.
  [landlord, '灯闪才省电嘛，灭的时候不走表！', 'suspicious', 'happy'],
  [landlord, '钟倒着走好啊，越住越年轻！', 'bored', 'smug'],
  [landlord, '床下那位很安静，还帮你分摊水费。', 'shocked', 'calm'],
  [landlord, '这叫手工墙纸，历任租客纯手按的！', 'suspicious', 'delighted'],
  [landlord, '第一百位？恭喜你，中大奖了！', 'scared', 'happy'],
  // In the dark, too.
  [landlord, '我的艺术照，黑框显瘦。', 'shocked', 'smug'],
  [landlord, '芥末酱，芥末酱！上一位爱吃寿司。', 'sick', 'happy'],
  [landlord, '四楼又不高，邻居出来散个步嘛！', 'scared', 'calm'],
  [landlord, '没有脸才好，省得半夜跟你对眼。', 'hurt', 'delighted'],
  [landlord, '照镜子送一位，买一送一！', 'crying', 'happy'],
  [tenant, '月租三百，还包家具？我先找找哪里不对……', 'suspicious', 'smug'],
  [tenant, '大叔，您的脚……哪儿去了？', 'scared', 'shocked'],
];

export const lines = told.map(([speaker, text]) => line(speaker, text));
export const looks = told.map(([, , ...moods]) => moods);
