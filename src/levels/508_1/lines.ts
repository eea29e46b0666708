/*
 * Holds what is said in the level, each line with its speaker and its seconds. The speaker's id is
 * also the place of the bubble in the template's list, so the passenger's 0 is the right-hand one
 * and the driver's 1 the left-hand one.
 */
import type { Line } from '../toolkit/lines';

const passenger = 0;
/**
 * Exported because the controller compares a bubble's number with it to find whose mouth moves.
 */
export const driver = 1;

/**
 * Three seconds for each line made here; the loudspeaker's is written out, as it needs 4.5 and a
 * clip that the ending plays without a bubble.
 */
const say = (id: number, Text: string): Line => ({ id, Text, time: 3 });

export const lines = {
  asks: say(passenger, '师傅，这趟车还走吗？'),
  mayNotArrive: say(driver, '走。就是不一定到。'),
  likesGarlic: say(driver, '大蒜对我没用，我是本地的。'),
  blamesMirror: say(driver, '三十年了，头一回有人怪镜子。'),
  spoilsPhoto: say(driver, '别拍了，又只拍到你一个人。'),

  sellsTickets: say(driver, '买票。本车只收本地的钱。'),
  wondersWhere: say(passenger, '本地……是哪个本地？'),
  refusesCard: say(driver, '活人卡？这条线早停用了。'),
  burnsMoney: say(driver, '扫码？我们收钱，用烧的。'),
  givesChange: say(driver, '收您一百，找您三个亿。'),

  watchesHer: say(driver, '你坐稳，我看着你呢。'),
  hiresHer: say(driver, '你来开？可算等到接班的了！'),
  feltSick: say(driver, '难怪我想吐，原来坐反了。'),
  fearsGhosts: say(driver, '别讲了！我上夜班，怕鬼！'),

  forgotFace: say(driver, '三十年没照镜子，我长啥样来着？'),
  dryTears: say(passenger, '别哭！这雾原来是你哭的？'),
  isDrawn: say(passenger, '画好了。你看，多精神！'),
  handsOver: say(driver, '戴上了？那这班归你了。'),
  hasNoGround: say(driver, '慢走。这一站没有地面。'),

  // From the loudspeaker at the stop.
  announces: { id: driver, Text: '末班车开走了。您前面还有八百位。', time: 4.5, clip: 'lv508_1_20' },
};
