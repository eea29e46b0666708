import { line } from '../toolkit/lines';

/** They come from the bubble of whomever it is about. */
export const lines = {
  praise: line(0, '真棒猜对了呢', 3),
  isNotThirsty: line(0, '刚热身，两曲后再喝！'),
  isHardlyThirsty: line(0, '还不渴，下一曲再喝！'),
  cheersAnyway: line(2, '没声音？照样嗨！'),
  hearsNothing: line(2, '这台还关着呢！'),
  missesRecord: line(2, '这台忘放唱片啦！'),
  keepsStep: line(2, '再响，步子也不乱！'),
  wantsProof: line(0, '没证据，不算！'),
  gotAway: line(0, '承让，是我！'),
  isTooSoft: line(2, '太小声，嗨不起来！'),
};
