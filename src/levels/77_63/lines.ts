/** What gets somebody in, by its number. */
export const tricks = ['气球', '安全帽', '玫瑰花', '弹簧鞋', '隐身斗篷', '小鱼', '滑板', '宿管的快递', '铁锹', '音箱'] as const;

/** What the student says to each of them, and what the keeper has to say to that. */
export const stu_dialoglist: readonly string[] = [
  '门不让进，那我走窗！',
  '我是来修灯的师傅',
  '姐姐，你是新来的校花吧？',
  '体育终于及格了！',
  '你看不见我，看不见我……',
  '',
  '没装刹车！借过借过！',
  '阿姨，您的足浴盆到货啦',
  '论文没写完，地道挖完了',
  '阿姨，广场舞就缺一个领舞！',
];
export const tea_dialoglist: readonly string[] = [
  '',
  '可算来了！三楼黑半个月了',
  '讨厌……下不为例啊',
  '',
  '谁？哪来一股火锅味？',
  '咪咪！那是我的夜宵！',
  '',
  '真舒服……你刚才说要干嘛来着？',
  '',
  '跟不上拍子的，先回去睡吧',
];
export const opening = '十一点了！一个都别想进！';
/**
 * By the keeper, when she is given something; by the first student, when another gets it, when he himself gets the keeper's
 * parcel, and when the cat gets the fish.
 */
export const refusals = ['贿赂我？没门！', '别插队，我先来的！', '宿管的快递，我可不敢拆', '鱼先给我，我扔得远！'];
/** What she has written on the gate, and what she calls when it has shut. */
export const notice = '十一点后\n概不开门';
export const cry = '开门！我是宿管！';
