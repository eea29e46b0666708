/*
 * Gives the spoken lines of each level their recording, by level number and then by line key.
 * Small helpers fill in the regular runs, and odd cases are written out beside them. In a quiz
 * each question takes four numbers in a row, so `sten_2` is 5 and `sten_2_1` is 6. Where spreads
 * in one level share a key, the later one wins.
 */
import { clipNames, type Recordings, series } from '../../recordings';

/**
 * `from` makes room for lines that come before the items: level 9 passes 2 because `start` holds
 * 1, and its `table` follows at 12.
 */
const items = (count: number, from = 1) => series('item', count, from);
/**
 * Numbers follow position, so in level 8 `start_1` is 1 and `item_3_1` is 5. A key put in the
 * middle shifts every number after it, and a key given twice keeps its later number.
 */
const inOrder = (...keys: readonly string[]): Recordings => Object.fromEntries(keys.map((key, i) => [key, i + 1]));

/** Four for each question: itself, and its three answers. */
const quiz = (questions: number): Recordings =>
  Object.fromEntries(
    Array.from({ length: questions }, (_, i) => [`sten_${i + 1}`, ...[1, 2, 3].map((answer) => `sten_${i + 1}_${answer}`)])
      .flat()
      .map((key, i) => [key, i + 1]),
  );

/** What is said in the levels of the series, by the key of the line. */
export const voices_316 = clipNames('lv316', {
  2: { start: 0, ...items(10), crack: 11, washstand: 12 },
  3: { ...series('sten', 5, 5), ...series('start', 5, 12) },
  4: { ...quiz(7), role_1_end: 33, role_2_end: 34, role_1_laugh: 35, role_2_laugh: 36, meek: 37, rude: 38 },
  5: { ...items(10), end_2: '11_1', end_3: '11_2', end_over: '11_3', start: 12, isAll: 13 },
  7: { pre_1: 1, pre_3: 2, ...series('start', 2, 3), ...items(10, 5), end_1: 15 },
  8: inOrder('start_1', 'item_1', 'item_2', 'item_3', 'item_3_1', 'start_2', 'pea', 'end'),
  9: { start: 1, ...items(10, 2), table: 12 },
  10: series('command', 6),
  11: { ...items(10), start: 11 },
  12: items(15),
  13: items(10),
  14: inOrder(
    ...['start_1', 'item_11', 'item_13', 'item_15', 'end_1'],
    ...['start_2', 'item_21', 'item_22', 'item_25', 'end_2'],
    ...['start_3', 'item_31', 'item_32', 'item_35', 'end_3'],
    ...['refuses_1', 'refuses_2', 'refuses_3', 'lacks_1', 'lacks_2', 'lacks_3', 'misuses_1', 'misuses_2', 'misuses_3'],
    ...['misses_1', 'misses_2', 'misses_3'],
  ),
  15: inOrder(
    ...['start', 'item_1', 'item_3', 'item_5', 'item_6', 'item_7_1', 'item_7_2', 'item_8', 'item_9_1', 'item_9_2', 'item_10'],
    ...['notForGuard', 'notForGirl', 'firstInLine'],
  ),
  16: { start: 1, ...items(10, 2), end: 12 },
  17: { ...items(10), ...series('end', 2, 11) },
  18: { ...items(10), end: 11 },
  19: items(10),
  20: {
    ...{ ...items(10), start: 11, win: 12, fail: 13, himself: 14 },
    ...{ dark: 15, mirror: 16, dim: 17, closed: 18, portrait: 19, lantern: 20, elsewhere: 21 },
  },
  23: {
    ...{ start: 0, ...items(10), stays: 11, refuses_4: 12, refuses_8: 13, refuses_11: 14, refuses_41: 15, refuses_81: 16 },
    ...{ sells: 17, ...series('boasts', 10, 18), refuses_1: 28, dropped: 29, rummage: 30 },
  },
});
