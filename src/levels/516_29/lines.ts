/*
 * Gathers what the people of the haunted house say, keyed by the moment at which the controller
 * shows it. The first entries follow the story; those at the end answer a prop that comes before
 * its turn.
 */
import { line } from '../toolkit/lines';

/**
 * A number stands for a speaker's place and not for one person: 3 serves both hasNotSlept and
 * needsShoes, said in two different rooms. The bride speaks as 3 until her rage, then as 4.
 */
const [artist, inspector, actor, sleepless, fury] = [0, 1, 2, 3, 4];

export const lines = {
  greets: line(artist, '我是鬼屋化妆师，第一天上班！'),
  panics: line(artist, '什么？检查员到了？一个都没化呢！'),
  knocks: line(inspector, '检查鬼屋！\n不吓人就关门！'),
  rejects: line(inspector, '就这？\n我奶奶都笑了！'),
  approves: line(inspector, '妈呀！合格！\n我腿软了……'),
  approvesSleepless: line(inspector, '满分！这才叫\n真正的恐怖！'),
  keepsMoustache: line(actor, '我演红衣女鬼，胡子能留吗？'),
  missesMoustache: line(actor, '还我命来！顺便还我胡子……'),
  wantsBeauty: line(actor, '我演牛气无常，妆要美美的哦！'),
  losesFans: line(actor, '这张脸，粉丝要掉光了！'),
  hasNotSlept: line(sleepless, '加班三天没合眼，我该演什么？'),
  hasSlept: line(actor, '睡饱了！我帅得发光！'),
  needsShoes: line(sleepless, '没鞋不梳头，\n梳子还断了……'),
  hairIsDone: line(sleepless, '梳好了。\n我等了三百年……'),
  mistakesHim: line(sleepless, '负心汉！\n你终于来了！'),
  explains: line(inspector, '别误会！\n我只是来打分的！'),
  hearsParting: line(fury, '分？\n你又要跟我分手！'),
  hearsRunning: line(fury, '又跑？\n当年你就这么跑的！'),
  wonders: line(artist, '等等，第四间我没化过啊！'),
  wantsHelp: line(inspector, '救命！\n谁给我件法宝！'),
  isClean: line(actor, '洗干净了！\n又像个活人了！'),

  // To things that are given too early.
  wearsVest: line(actor, '穿背心的女鬼？先换裙子！'),
  wantsMask: line(actor, '先戴面具！别染我的胡子！'),
  wantsRobe: line(actor, '贴裙子上？先换白衣服！'),
  sparesDoor: line(sleepless, '别砍门！\n人还没进来呢……'),
  missesOx: line(actor, '口红给谁涂？牛还没来呢！'),
  isGrey: line(actor, '灰药水不像血，得先变红！'),
};
