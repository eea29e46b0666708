import type { DialogLine } from '../toolkit/dialogue/DialogLine';

/** What somebody says who has just become thin, by the number of the figure and its bubble. */
export const slimLines: readonly DialogLine[] = [
  { id: 0, str: '旗袍扣得上了！', audio: '327_41_000' },
  { id: 1, str: '我看得见脚了！', audio: '327_41_001' },
  { id: 2, str: '汪！项圈松了！' },
  { id: 3, str: '相框总算装得下我了', audio: '327_41_003' },
  { id: 4, str: '观众朋友，屏幕变宽了！', audio: '327_41_004' },
  { id: 5, str: '我都瘦了，谁来发财？', audio: '327_41_005' },
  { id: 6, str: '钻得进家门了！', audio: '327_41_006' },
  { id: 7, str: '马桶也松了一口气', audio: '327_41_007' },
  { id: 8, str: '冷藏三天，膘都冻没了', audio: '327_41_008' },
  { id: 9, str: '瘦了，地道钻得回去了', audio: '327_41_009' },
];
