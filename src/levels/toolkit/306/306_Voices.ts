import { clipNames, series } from '../recordings';

/** What is heard in single levels of the series. */
export const voices_306 = clipNames('lv306', {
  25: { ...series('item', 15), ...series('refusal', 3, 16) },
  26: { ...series('item', 15), ...series('refusal', 3, 16) },
  27: series('lines', 17, 7),
  29: series('role', 10, 3),
  31: series('sent', 17),
  // Nothing is heard.
  34: { start: null },
  36: { scissors: 1, start: 2, doorClose: 3, ...series('sent', 10, 4), trigger: 14, sent_11: 15 },
  37: {
    ...{ trigger: 1, dog: 2, helicopter: 3, microphone: 4, balloon: 5 },
    ...{ sent_0: 6, sent_2: 7, sent_3: 8, sent_4: 9, sent_51: 10, sent_52: 11, sent_7: 12, sent_101: 13, sent_102: 14, spray: 15 },
  },
  41: { sent_1: 1, sob: 2, ...series('item_sent', 10, 3), bgm: 13, ...series('bearable', 3, 14), ...series('aside', 2, 17), shining: 19 },
  42: {
    ...series('item', 6),
    ...{ item_7: 8, item_8: 7, item_9: 9, item_10: 12, item_11: 10, item_12: 11 },
    ...series('item', 3, 13, 13),
    ...{ start: 16, error: 17, error_0: 18, error_1: 19, error_2: 20 },
  },
});
