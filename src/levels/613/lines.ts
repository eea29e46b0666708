import { type Line, line, say } from '../toolkit/lines';

const mother = 0;
const grandfather = 1;
const repairman = 2;
const boy = 3;
const father = 4;
/** Comments on everything, and on what to do from a bubble of its own. */
const parrot = 5;
const parrotAdvice = 6;

const voiced = (clip: string | null, said: Line): Line => ({ ...said, clip });

export const lines = {
  hides: voiced('lv613_000', say(boy, '十张作业！写是不可能写的，藏起来！', 17)),
  rewards: voiced('lv613_001_1', say(mother, '写完了？真乖！奖励再来十张！', 14)),
  packs: voiced('lv613_001', say(boy, '塞进书包，等于写了', 9)),
  trustsBed: voiced('lv613_002', say(boy, '藏床底，扫地机也找不到！', 12)),
  sortsWaste: voiced('lv613_003', say(parrot, '垃圾分类提示：空白作业，属于有害垃圾！', 19)),
  quotesFish: voiced('lv613_004', say(parrot, '鱼都说：超纲！', 7)),
  remembers: voiced('lv613_005', say(father, '别跟妈说，爸当年也这么干！', 13)),
  chargesExtra: voiced('lv613_006', say(repairman, '修水管我行，这道题得加钱！', 13)),
  blamesDog: voiced('lv613_007', say(parrot, '这回真是狗吃的', 7)),
  seesSnow: voiced('lv613_008', say(parrot, '风扇一开，作业下雪啦！', 11)),
  foldsHat: voiced('lv613_009', say(grandfather, '折顶纸帽子，防晒又防妈！', 12)),
  advises: voiced(null, say(parrotAdvice, '把作业拖走，每处收一张！', 12)),
  // To a sheet in the wrong place.
  readsOn: line(father, '没空，我正看报呢！'),
  missesGap: line(parrot, '床单挡着，塞不进去！'),
  seesBed: line(mother, '床上放的什么？一眼就看见了！'),
  cannotRead: line(parrot, '我不识字，只会学舌！'),
  wantsNone: line(boy, '别给我，我就是不想写！'),
  countsToOne: line(parrot, '一处一张，多了会露馅！'),
  sweepsRug: line(mother, '地毯底下？我天天扫！'),
};

/** What is said when a target takes its sheet, by the target's id. */
export const answers = [
  lines.trustsBed,
  lines.remembers,
  lines.chargesExtra,
  lines.foldsHat,
  lines.packs,
  lines.sortsWaste,
  lines.quotesFish,
  lines.seesSnow,
  lines.rewards,
  lines.blamesDog,
] as const;
