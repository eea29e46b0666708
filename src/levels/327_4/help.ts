/**
 * Holds the text of this level, one line under `result`.
 */
export const help = {
  result: '歌停了，你的手指还在跳舞。',
};
