import { type Line, line } from '../toolkit/lines';

const he = 0;
const she = 1;

const said = (who: number, words: string, seconds: number, clip: string): Line => ({ ...line(who, words, seconds), clip: `77_64_${clip}` });

/** A word on a tool stays for as long as it is used. */
export const lines = {
  hammers: said(he, '咣！咣！咣！……锤到手了。', 2, '1'),
  saws: said(he, '锯了一天，锯条先没了。', 2, '2'),
  seeksScrews: said(he, '这铁棒……没有螺丝啊？', 2, '3'),
  urges: said(she, '磨快点！隔壁都磨成牙签了！', 3, '4_1'),
  rubsStone: said(he, '以石磨铁，石头先哭了。', 2, '5'),
  cheers: said(she, '加油！加油！磨完回家吃饭！', 4, '6_1'),
  offersMedicine: said(she, '喝了它，瓦罐炖了三天呢！', 2.5, '7_1'),
  sweats: said(he, '凉快！可是我渴，铁不渴……', 2.5, '8'),
  showsDress: said(she, '好看吗？好看也不许停！', 2.5, '9_1'),
  wearsSleeves: said(he, '一戴上它，我就想给铁棒记账。', 2.5, '10'),
  feelsStrong: said(he, '这座山，我感觉也能磨了！', 2, '7'),
  // To whoever gets what is meant for the other one.
  hasNoHand: said(he, '我哪还有手拿这个？', 1.6, 'no_1'),
  onlyCheers: said(she, '我只负责加油！', 1.6, 'no_2'),
  needsButtons: said(she, '针磨好了！来，缝扣子！', 4, 'end_1'),
  hasNoShirt: said(he, '衣服都磨烂了，缝啥扣子……', 4, 'end_2'),
};
