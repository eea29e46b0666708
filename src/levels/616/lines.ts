import { line, say } from '../toolkit/lines';

const kappa = 0;
const wife = 1;

export const lines = {
  wonders: say(kappa, '我这么帅，老婆怎么还不给开门？', 15),
  seesMonster: say(kappa, '天哪！这只绿皮妖怪是我？', 12),
  asksDrink: say(kappa, '先喝哪一瓶？', 6),
  grewOld: say(kappa, '一口老了三十岁！', 8),
  asksFood: say(kappa, '肚子饿，吃点啥？', 8),
  isFull: say(kappa, '好撑啊！', 4),
  asksFace: say(kappa, '脸上也抹一点？', 7),
  isPainted: say(kappa, '这口红，我老婆看了都想抢！', 13),
  asksHair: say(kappa, '头发怎么弄呢？', 7),
  keepsComb: say(kappa, '梳子卡住了，当发夹吧！', 11),
  asksClothes: say(kappa, '最后挑一身衣服！', 8),
  misfits: say(kappa, '尺码不对！', 5),
  missesKey: say(kappa, '钥匙呢？好像被我藏花盆下了！', 14),
  isProud: say(kappa, '老婆，帅不帅？', 7),
  rejectsOldMan: say(wife, '哪来的老头？快给我出去！', 12),
  welcomes: say(wife, '老公太帅了！不过干嘛老拿黄瓜？', 15),
  // The clip with the number of this line is the sound of the door.
  rejectsWeakling: { ...say(wife, '身板这么软？快给我出去！', 12), clip: 'lv616_weakling' },
  rejectsClothes: say(wife, '穿成这样来？快给我出去！', 12),
  ateInVain: say(kappa, '吃了跟没吃一样！', 8),
  guardsPot: say(kappa, '别动我的花盆，先打扮！', 11),
  turnsAway: say(wife, '不帅别敲门！', 6),
  rejectsShabbyOldMan: say(wife, '这么邋遢？赶快给我出去！', 12),
  rejectsShabbyWeakling: say(wife, '又软又邋遢？快给我出去！', 12),
  isTooOld: line(kappa, '老了，吃啥都不长肌肉！'),
  seesOldMan: line(wife, '老大爷，看见我老公没有？'),
  seesYoungMan: line(wife, '哟，门外哪来的小伙子？'),
  seesBoy: line(wife, '小朋友，多吃点长身体！'),
  seesMelon: line(wife, '这肚子，敲一敲熟了没？'),
  seesWeakling: line(wife, '哎哟，风一吹就倒！'),
  seesMuscles: line(wife, '哇，好结实！'),
  seesPowder: line(wife, '粉抹这么厚，包饺子呀？'),
  seesLips: line(wife, '这口红真好看，借我用用！'),
  seesGreen: line(wife, '脸绿得像根黄瓜！'),
  seesAfro: line(wife, '这鸟窝头，真时髦！'),
  seesComb: line(wife, '这发夹真洋气！'),
  seesGarden: line(wife, '头上还能种菜？划算！'),
};

/** What she says through the window about each of the first twelve things on offer. */
export const remarks = [
  lines.seesOldMan,
  lines.seesYoungMan,
  lines.seesBoy,
  lines.seesMelon,
  lines.seesWeakling,
  lines.seesMuscles,
  lines.seesPowder,
  lines.seesLips,
  lines.seesGreen,
  lines.seesAfro,
  lines.seesComb,
  lines.seesGarden,
] as const;

/** Before each of the five picks. */
export const prompts = [lines.asksDrink, lines.asksFood, lines.asksFace, lines.asksHair, lines.asksClothes] as const;

/** What is on offer, three things at a time. In the scene they are called by their numbers, from 1 on. */
export const offers = [
  ['成熟药水', '青春药水', '还童药水'],
  ['西瓜', '沙拉', '巧克力'],
  ['粉底液', '口红', '黄瓜片'],
  ['吹风机', '梳子', '种子'],
  ['红背心', '黑西装', '军大衣'],
] as const;
