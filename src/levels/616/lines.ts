import { say } from '../toolkit/lines';

const kappa = 0;
const wife = 1;

export const lines = [
  say(kappa, '我这么帅，老婆怎么还不给开门？', 15),
  say(kappa, '天哪！这只绿皮妖怪是我？', 12),
  say(kappa, '先喝哪一瓶？', 6),
  say(kappa, '一口老了三十岁！', 8),
  say(kappa, '肚子饿，吃点啥？', 8),
  say(kappa, '好撑啊！', 4),
  say(kappa, '脸上也抹一点？', 7),
  say(kappa, '这口红，我老婆看了都想抢！', 13),
  say(kappa, '头发怎么弄呢？', 7),
  say(kappa, '梳子卡住了，当发夹吧！', 11),
  say(kappa, '最后挑一身衣服！', 8),
  say(kappa, '尺码不对！', 5),
  say(kappa, '钥匙呢？好像被我藏花盆下了！', 14),
  say(kappa, '老婆，帅不帅？', 7),
  say(wife, '哪来的怪人？快给我出去！', 12),
  say(wife, '老公太帅了！不过干嘛老啃黄瓜？', 15),
];

/** Before each of the five picks. */
export const prompts = [2, 4, 6, 8, 10] as const;
export const [OPENING, MIRRORED, AGED, FULL, PAINTED, COMBED, MISFIT, WHERE_IS_THE_KEY, PROUD, REJECTED, WELCOME] = [
  0, 1, 3, 5, 7, 9, 11, 12, 13, 14, 15,
] as const;

/** What is on offer, three things at a time. In the scene they are called by their numbers, from 1 on. */
export const offers = [
  ['成熟药水', '青春药水', '还童药水'],
  ['西瓜', '沙拉', '巧克力'],
  ['粉底液', '口红', '黄瓜片'],
  ['吹风机', '梳子', '种子'],
  ['红背心', '黑西装', '军大衣'],
] as const;
