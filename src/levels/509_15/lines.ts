/*
 * Holds what is spoken in the level: each line ties a text to the number of a bubble, and thanks
 * picks ten of them for the controller, which indexes it by the id of the item that took a book.
 */
import { line, say } from '../toolkit/lines';

/**
 * These numbers index the template's bubbles, its voices and props.speakers alike, so the three
 * lists must keep this order: 3 is the thief in each.
 */
export const boy = 0;
export const mother = 1;
export const father = 2;
export const thief = 3;
export const grandmother = 4;
export const grandfather = 5;

export const lines = {
  failsPrimary: line(mother, '小学题我不会？谁出的！'),
  findsItHard: line(father, '这题比我工资还难算！'),
  getsSome: line(boy, '怎么还有我的份？！'),
  likesEnglish: line(grandmother, '广场舞配英语，洋气！'),
  pitiesPrinter: line(mother, '打印机都抄到手抽筋！'),
  praisesCat: line(mother, '猫写的字，比你工整！'),
  fearsHarvest: line(mother, '别埋！明年长出两本！'),
  hearsNeighbours: line(mother, '漏到楼下，邻居哭了！'),
  isGifted: line(thief, '偷十年，头回有人送！'),
  ratesDelivery: line(mother, '作业外送，五星好评！'),
  panics: say(boy, '明天开学！作业还有十本！', 12),
  neverGraduated: say(grandfather, '我当年没毕业，就是为了躲作业！', 15),
  wantsLook: line(boy, '这里能藏！先滑开看看。'),
  wantsVisitor: line(boy, '门口要是有个人就好了！'),
  countsToOne: line(boy, '已经给过一本了，换一个！'),
};

/** What is said to a book, by who or what takes it. */
export const thanks = [
  lines.failsPrimary,
  lines.findsItHard,
  lines.getsSome,
  lines.likesEnglish,
  lines.pitiesPrinter,
  lines.praisesCat,
  lines.fearsHarvest,
  lines.hearsNeighbours,
  lines.isGifted,
  lines.ratesDelivery,
] as const;
