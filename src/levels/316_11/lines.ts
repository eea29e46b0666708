/*
 * Pairs each key with a speaker and a spoken line; 0 and 1 match the order of `couple`, `faces`
 * and `moods` in the template.
 */
import { voiced } from '../toolkit/316/EntityCtrl';

const wife = 0;
const husband = 1;

export const lines = voiced('lv316_11_', 1, {
  item_1: [wife, '墙不掉漆了，改掉金粉'],
  item_2: [wife, '屏幕太清楚，毛孔都有演技'],
  item_3: [wife, '弹簧终于不弹我了'],
  item_4: [wife, '全自动的，就是到点要吃饭'],
  item_5: [wife, '摄像头比我朋友还多'],
  item_6: [wife, '图片仅供参考？今天是真的'],
  item_7: [wife, '地板下养了鱼，防断粮'],
  item_8: [wife, '跑车是有了，怎么开下楼？'],
  item_9: [wife, '别叫老婆，叫董事长'],
  item_10: [husband, '都有钱了……零花钱能涨五块吗？'],
  start: [wife, '咱家的补丁，都打上补丁了！'],
});
