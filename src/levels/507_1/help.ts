/**
 * The text shown with each level's result, by level name.
 */
export const help = {
  '507_lv_1': {
    result: '嘴上能装，表情装不了。',
  },
  '507_lv_2': {
    result: '能把汽水喝成矿泉水，可惜打了个嗝。',
  },
};
