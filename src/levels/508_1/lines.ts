import type { Line } from '../toolkit/lines';

const passenger = 0;
export const driver = 1;

const say = (id: number, Text: string): Line => ({ id, Text, time: 3 });

export const lines: readonly Line[] = [
  say(passenger, '师傅，这趟车还走吗？'),
  say(driver, '走。就是不一定到。'),
  say(driver, '大蒜对我没用，我是本地的。'),
  say(driver, '三十年了，头一回有人怪镜子。'),
  say(driver, '别拍了，又只拍到你一个人。'),

  say(driver, '买票。本车只收本地的钱。'),
  say(passenger, '本地……是哪个本地？'),
  say(driver, '活人卡？这条线早停用了。'),
  say(driver, '扫码？我们收钱，用烧的。'),
  say(driver, '收您一百，找您三个亿。'),

  say(driver, '你坐稳，我看着你呢。'),
  say(driver, '你来开？可算等到接班的了！'),
  say(driver, '难怪我想吐，原来坐反了。'),
  say(driver, '别讲了！我上夜班，怕鬼！'),

  say(driver, '三十年没照镜子，我长啥样来着？'),
  say(passenger, '别哭！这雾原来是你哭的？'),
  say(passenger, '画好了。你看，多精神！'),
  say(driver, '戴上了？那这班归你了。'),
  say(driver, '慢走。这一站没有地面。'),

  { id: driver, Text: '末班车开走了。您前面还有八百位。', time: 4.5 },
];

/** What the loudspeaker at the stop says. */
export const announcement = lines.length - 1;
