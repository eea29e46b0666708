import { line } from '../toolkit/lines';

/** Bubbles by who speaks where: see `bubbles`. */
export const [GIRL, IN_BED, READER, VISITOR, FRIEND, MOTHER, FATHER] = [0, 1, 2, 3, 4, 5, 6];

/** Of both nights, in the order of their voices. */
export const lines = {
  seesRed: line(IN_BED, '天怎么红了？月亮也红了！'),
  countsMessages: line(READER, '四条短信？'),
  readsAll: line(READER, '一条条看完再说。'),
  wantsToLook: line(GIRL, '窗帘拉紧了。外面到底怎么了？我就看一眼……'),
  seesActors: line(GIRL, '他们……怎么在背台词？'),
  hearsKnocking: line(GIRL, '谁？谁在敲门？'),
  triesPeephole: line(GIRL, '先看看猫眼。'),
  claimsToBeMother: line(VISITOR, '我是你的，呃……妈妈。快开门。'),
  sendsFather: line(VISITOR, '不开？那换你爸爸上场！'),
  claimsToBeFather: line(VISITOR, '咚咚咚。我是你爸爸。'),
  readsDirections: line(VISITOR, '乖女儿，括号，慈祥地笑，括号。'),
  missesScript: line(VISITOR, '剧本里没写她不开门啊！'),
  isFriend: line(VISITOR, '开门开门！是我，小满！'),
  wantsMoney: line(VISITOR, '你欠我的三十块，什么时候还？'),
  trustsFriend: line(GIRL, '会催我还钱的，一定是真朋友！'),
  mocksMonsters: line(FRIEND, '楼下那群怪物，连台词都背不熟！'),
  asksAboutMoon: line(GIRL, '那红月亮怎么办？'),
  findsNote: line(FRIEND, '看，桌上多了张纸条！'),
  searchesFirst: line(GIRL, '看月亮之前，先找找家里有什么。'),
  turnsYellow: line(GIRL, '红加绿，月亮变黄了！'),
  sendsThemHome: line(GIRL, '黄月亮披紫光，怪物下班啦！'),
  glowsViolet: line(GIRL, '红加蓝，冒紫光了！'),
  isUnmoved: { ...line(GIRL, '月亮没反应，换两个颜色。'), clip: null },
  isSeen: line(GIRL, '它们……也在看我！'),
  thanksHer: line(VISITOR, '谢谢配合！妈妈饿了。'),
  isHungry: line(VISITOR, '晚饭吃什么？吃你呀。'),
  cameByBalcony: line(MOTHER, '没有朋友帮忙，我们就从阳台进来了。'),
  knowsHisLines: line(FATHER, '这回台词我背熟了！'),
  keepsMoney: line(VISITOR, '行！三十块留着给你压惊吧！'),
  wasDream: line(IN_BED, '原来是梦啊……咦，手机怎么又亮了？'),
  needsGlasses: line(GIRL, '不戴墨镜，眼睛要晃花的！'),
  needsRecipe: line(GIRL, '配色表还没找到呢。'),
  needsSecond: line(GIRL, '一种颜色不够，再配一种！'),
};
