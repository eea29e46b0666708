/*
 * Holds what the characters say, each line tied to the speech bubble that shows it. The constants
 * are bubble numbers, and the controller's `mouthOf` uses the same numbers to find the mouth that
 * has to move, so the two must change together.
 */
import { line, say } from '../toolkit/lines';

const flower = 0;
const man = 1;
/**
 * The hunter once he is powdered: bubble 1 moves the mouth of his green face, this one the mouth
 * he has afterwards.
 */
const groomed = 2;
const suitor = 3;
const sweetheart = 4;
const flowerAtWork = 5;
const manAtWork = 6;

/**
 * The last two name a speaker too, but carry no number after the text.
 */
export const lines = {
  hasDateToo: say(flowerAtWork, '巧了，我明天也相亲，先休战！', 14),
  stopsFighting: say(manAtWork, '停！五点了，下班！明天我请假相亲，后天再来捉你！', 24),
  smellsGood: say(man, '再也熏不晕姑娘了！', 9),
  looksHuman: say(groomed, '不像黄瓜，像个人了！', 10),
  growsBeard: say(groomed, '这是相亲还是演关公？', 10),
  showsTeeth: say(groomed, '以前漏风，现在反光！', 10),
  lovesHimself: say(groomed, '糟了，我有点爱上自己了！', 12),
  looksCool: say(groomed, '全城最酷的男人，就是我！咦，谁关了灯？', 19),
  looksRich: say(groomed, '人靠衣装！连我亲妈都问：您找哪位？', 17),
  refusesGown: say(groomed, '太露了！', 4),
  getsLegs: say(flower, '长腿了！不用连盆端去！', 11),
  getsFace: say(flower, '脸嫩得能掐出水，看谁敢嫌弃！', 14),
  getsHair: say(flower, '长发及腰，他不娶就吃了他！', 13),
  refusesTeeth: say(flower, '我有八十颗牙，不缺！', 10),
  getsMouth: say(flower, '嘴小了，饭量可没小！', 10),
  refusesGlasses: say(flower, '戴这个，我怎么光合作用啊？', 13),
  refusesSuit: say(flower, '勒疼我了！', 5),
  looksNoble: say(flower, '以前穿叶子，还老被虫子啃！', 13),
  lovesTeeth: say(sweetheart, '你的牙会发光！我一见钟情了！', 14),
  proposes: say(suitor, '我也是！领证！', 7),
  isHorrified: say(suitor, '花妖！你敢冒充她？快把我的相亲对象吐出来！', 21),
  strikes: say(sweetheart, '骗子！吃你我都嫌塞牙！还我妆钱，看招！', 19),

  // To each other's things.
  refusesHers: line(groomed, '花妖的东西？有毒吧！'),
  refusesHis: line(flower, '捉妖的东西？一股汗味！'),
};
