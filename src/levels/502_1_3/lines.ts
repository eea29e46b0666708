import type { Line } from '../toolkit/lines';

const host = 0;
const anchor = 1;

export const lines: readonly Line[] = [
  { id: host, Text: '帮我把十只鸭子都请来吃饭，一只也别少！', time: 3, clip: 'lv502_3_4' },
  { id: anchor, Text: '观众朋友们好，我是主播小嘎。什么？我上镜了？', time: 3, clip: 'lv502_3_6' },
];
