/*
 * Holds what is said in the level, with a speaker number in front of each text. The numbers are
 * positions in the template's mouths and bubbles lists, and the controller's mouthOf relies on
 * them too, so they cannot be renumbered here alone.
 */
import { say } from '../toolkit/lines';

/** The younger sister, who has the elder one's life now. */
const younger = 0;
const elder = 1;
const boyfriend = 2;
/**
 * From here on the speakers belong to the opening and the ending. The sisters have second numbers
 * there, 4 and 5, because they stand elsewhere and need other bubbles and mouths.
 */
const suitor = 3;
const envious = 4;
const successful = 5;
const scolding = 6;

export const lines = {
  proposes: say(suitor, '亲爱的，嫁给我吧！', 9),
  isEnvious: say(envious, '凭什么姐姐有人求婚？我只有外卖！', 16),
  isConfused: say(elder, '我怎么成妹妹了？', 8),
  gloats: say(younger, '姐姐的一切，现在归我！', 11),

  // What they say to each thing, in the order in which these come.
  blusher: say(younger, '腮红打满，气色像熟透的苹果！', 14),
  skinCare: say(elder, '皮肤太嫩了，手机刷脸刷八遍都不认我！', 18),
  book: say(elder, '看书真管用，翻两页就睡着了！', 14),
  remoteControl: say(younger, '最后一集！天亮了？这才是最后一集！', 17),
  runningShoes: say(elder, '我就下楼跑一圈！去去就回！', 13),
  briefcase: say(elder, '当上经理了！先给自己批了三天假！', 16),
  partyDress: say(younger, '今晚派对不散场！明天还是今晚！', 15),
  handcart: say(elder, '下班摆个摊，挣得比老板还多！', 14),
  beer: say(younger, '他喝完两杯，打嗝打出一首情歌！', 15),
  phone: say(elder, '家人们，逆袭就三步：洗脸睡觉跑步！', 17),
  loveLetter: say(boyfriend, '这情书谁写的？字比我好看！', 13),

  refusesRags: say(younger, '这种破烂谁要啊？', 8),
  refusesPhone: say(younger, '带货太累，谁想红谁播！', 11),
  refusesVices: say(elder, '我戒了！真的戒了！', 9),

  meatForElder: say(elder, '一口下去，三年白练，粉丝跑光了！', 16),
  scolds: say(scolding, '还躺着？快起来去摆摊啊！', 12),
  enjoysLife: say(successful, '好日子，这才刚刚开始！', 11),
  regretsMeat: say(elder, '我跑了那么多步，一口肉全给我送回来了！', 19),
  meatForYounger: say(younger, '光闻肉味，我就胖了十斤！', 12),
};
