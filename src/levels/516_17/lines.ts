import { line } from '../toolkit/lines';

/** What each dancer says first; the number is the dancer's own. */
export const lines = [
  line(0, '老腰突然好了！'),
  line(1, '比广场舞带劲！'),
  line(2, '今晚谁也别睡！'),
  line(3, '作业自己会写！'),
  line(4, '喵！九条命都蹦！'),
  line(5, '腿麻了？正好抖！'),
  line(6, '面膜都笑裂了！'),
  line(7, '太吵了！再大点！'),
  line(8, '今夜气温：嗨！'),
  line(9, '电钻没我抖得快！'),
];
