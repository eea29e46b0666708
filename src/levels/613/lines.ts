import { type Line, say } from '../toolkit/lines';

const mother = 0;
const grandfather = 1;
const repairman = 2;
const boy = 3;
const father = 4;
/** Comments on everything, and on what to do from a bubble of its own. */
const parrot = 5;
const parrotAdvice = 6;

const voiced = (clip: string | null, said: Line): Line => ({ ...said, clip });

export const lines = [
  voiced('lv613_000', say(boy, '十张作业！写是不可能写的，藏起来！', 17)),
  voiced('lv613_001_1', say(mother, '写完了？真乖！奖励再来十张！', 14)),
  voiced('lv613_001', say(boy, '塞进书包，等于写了', 9)),
  voiced('lv613_002', say(boy, '藏床底，扫地机也找不到！', 12)),
  voiced('lv613_003', say(parrot, '垃圾分类提示：空白作业，属于有害垃圾！', 19)),
  voiced('lv613_004', say(parrot, '鱼都说：超纲！', 7)),
  voiced('lv613_005', say(father, '别跟妈说，爸当年也这么干！', 13)),
  voiced('lv613_006', say(repairman, '修水管我行，这道题得加钱！', 13)),
  voiced('lv613_007', say(parrot, '这回真是狗吃的', 7)),
  voiced('lv613_008', say(parrot, '风扇一开，作业下雪啦！', 11)),
  voiced('lv613_009', say(grandfather, '折顶纸帽子，防晒又防妈！', 12)),
  voiced(null, say(parrotAdvice, '把作业拖走，每处收一张！', 12)),
];

export const OPENING = 0;
export const ADVICE = 11;
/** What is said when a target takes its sheet, by the target's id. */
export const answers = [3, 6, 7, 10, 2, 4, 5, 9, 1, 8] as const;
