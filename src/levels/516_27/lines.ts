/*
 * Supplies the spoken lines of the level, each tied to one of seven speaker numbers. These numbers
 * match the positions in the template's bubbles and speakers arrays, so both must change together.
 * The controller picks a line either by its key or by its position, which makes the order of the
 * entries matter.
 */
import { say } from '../toolkit/lines';

const boys = 0;
const thief = 1;
const heroine = 2;
const rival = 3;
/**
 * The two girls stand elsewhere at the ball, so they need bubbles of their own there.
 */
const [atBall, losing, prince] = [4, 5, 6];

export const lines = {
  boysGossip: say(boys, '校花又睡着了，隔壁那位脸都气绿了！', 17),
  thiefEnvies: say(thief, '凭什么她好看？我拍拍就换过来！', 15),
  thiefGloats: say(thief, '哈，校花换人当啦！', 9),
  heroineWakes: say(heroine, '我的脸呢？！今晚就是舞会了，快帮我把它挣回来！', 23),

  // What the two say to each thing, in the order in which these are offered.
  sunscreen: say(heroine, '原来我不丑，只是晒成了小龙虾！', 15),
  makeUp: say(rival, '再厚一点，就能刷墙了！', 11),
  skinCare: say(heroine, '雀斑说它累了，想搬家，地址我给它写好啦', 19),
  sun: say(rival, '日光浴嘛，名媛标配……好烫！', 14),
  vocabulary: say(heroine, '先背十页单词，脑子也要美容的！', 15),
  loveLetter: say(rival, '情书？错别字比字还多，不过人帅，我批了！', 20),
  tracksuit: say(heroine, '换上运动服，跑着去舞会还省车费！', 16),
  redDress: say(rival, '今晚红毯，就是我！', 9),
  timetable: say(heroine, '课表排满了，连烦恼都得预约才能来！', 17),
  cinemaTicket: say(rival, '电影演了什么？我光顾着吃爆米花了呀！', 18),
  salad: say(heroine, '吃草怎么了？兔子都这么可爱！', 14),
  skippingRope: say(rival, '跳两下，算运动一年！', 10),
  hoop: say(heroine, '腰回来了！脸也回来了！', 11),
  snacks: say(rival, '最后一包！明天……后天减！', 13),
  heroineSnacks: say(heroine, '就吃一口……咦，怎么只剩袋子了？', 16),

  heroineRefuses: say(heroine, '这不是我要的东西！', 9),
  rivalRefuses: say(rival, '拿走，太费劲了！', 8),

  guardDoubts: say(atBall, '舞会门口的保安说，这张脸和学生证对不上！', 20),
  rivalWins: say(losing, '校花的位子，我坐稳啦！', 11),
  princeAdmires: say(prince, '这位同学，你比上周的校花还像校花！', 17),
  heroineThanks: say(atBall, '谢谢，这张脸是我一天一天练的！', 15),
  rivalBegs: say(losing, '借我拍拍……就一下行吗？', 12),

  rivalSalad: say(rival, '草留给兔子，我只吃沙拉酱', 12),
  noWaist: say(heroine, '转了半天，腰呢？它说没吃饱呀！', 15),
};
