/*
 * Holds what the two speakers say; the id picks the bubble, so host and anchor follow the order of
 * the template's bubbles.
 */
import type { Line } from '../toolkit/lines';

const host = 0;
const anchor = 1;

export const lines = {
  invites: { id: host, Text: '帮我把十只鸭子都请来吃饭，一只也别少！', time: 3, clip: 'lv502_3_4' },
  onAir: { id: anchor, Text: '观众朋友们好，我是主播小嘎。什么？我上镜了？', time: 3, clip: 'lv502_3_6' },
  noChicken: { id: host, Text: '那是小鸡，今晚不吃鸡！', time: 2, clip: 'lv502_3_7' },
  noPortrait: { id: host, Text: '那是画，炖不烂的！', time: 2, clip: 'lv502_3_8' },
} satisfies Record<string, Line>;
