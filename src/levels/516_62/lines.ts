import { line, say } from '../toolkit/lines';

const left = 0;
const right = 1;
const middle = 2;

export const lines = {
  wantsOut: say(middle, '这大山里我一天也待不下去了，快帮帮我吧！', 20),
  gotOut: say(right, '靠自己走出大山了！就是腿有点酸', 15),
  isCured: say(left, '早治早好，真灵', 7),
  studies: say(left, '读书不用喂猪', 6),
  teaches: say(left, '动嘴就能挣钱！', 7),
  saves: say(left, '稳稳的，睡得香', 7),
  marriesFriend: say(left, '他从小帮我背柴火', 8),
  regrets: say(middle, '这不是我想要的', 7),
};

/** What she blames in the end: the first wrong choice of each round, or that she made none. */
export const blames = ['告诉妈妈', '干农活', '送外卖', '炒股', '有钱人', '发呆'].map((choice) => line(middle, `怪我选了${choice}，又绕回猪圈了`, 3));

/** The village loudspeaker knows everything first: of a right choice, of a wrong one, and of none. The last are soon gone. */
export const news = [
  ['全村注意：她不拉肚子了', '全村注意：妈妈只会说多喝热水', '全村注意：茅房又被她占了'],
  ['喜报！本村出大学生了', '通知：猪圈来了新同事', '急报：录取通知被羊吃了'],
  ['通知：村里娃有作业了', '通知：您的外卖正在翻第三座山', '通知：她在村口晒了一年太阳'],
  ['通知：她有存款了，别去借', '通知：她的钱走丢了', '通知：她的钱喂老鼠了'],
  ['新娘吃了八碗席！', '新郎的豪车是借的！', '媒婆已经进村了！'],
] as const;

export const late = '通知：她想着想着就老了';
