export const lines = {
  looksAfar: { id: 0, Text: '山那边有什么？我想去看看！', clip: '652_1' },
  climbsPapers: { id: 1, Text: '翻过大山，又见文件山！', clip: '652_2' },
  standsAtStove: { id: 2, Text: '说好的远方，就是这灶台？', clip: '652_3' },
  isBack: { id: 3, Text: '山路十八弯，我又弯回来了', clip: '652_4' },
};

/** What each stage of her life asks. */
export const questions = [
  '发高烧，头发都炸了，找谁？',
  '山里下雪了，穿哪件？',
  '饿出黑眼圈了，啥最顶饱？',
  '天亮了，今天去哪儿？',
  '奖学金到手，买点啥？',
  '毕业了，去哪儿上班？',
  '妈妈来电话：家里牛跑了',
  '选小帅，选大壮，还是跳过？',
] as const;

/** What becomes of her under each card, by its name. */
export const fates: readonly Readonly<Record<string, string>>[] = [
  { ys: '退烧了，头发也顺了', nainai: '奶奶：多喝热水' },
  { jacket: '暖和！像揣了只羊', skirt: '美丽冻人' },
  { mantou: '顶饱！能翻两座山', dangao: '两口没了，更饿了' },
  { study: '会写自己名字啦', hoe: '锄禾日当午' },
  { study: '刷题刷到发光', newPhone: '刷到凌晨三点' },
  { cbd: '有工位啦！', daluosi: '下班了，手还在拧' },
  { money: '妈妈：够买头牛了', phone: '妈妈：牛都有信号！' },
];
/** At the foot of the screen; and above her, at first and once she has been pulled up to jump. */
export const tip = '请左右滑动选择合适的选项';
export const HOLD = '按住她，别松手';
export const JUMP = '松手起跳';
export const MISSED = '发个呆，错过了';
/** When the finger lets go of her while the cards are still coming. */
export const LET_GO = '别松手呀！';
export const SKIPPED = '跳过去啦！';
