import { line } from '../toolkit/lines';

const [artist, inspector, actor, sleepless, fury] = [0, 1, 2, 3, 4];

export const lines = [
  line(artist, '我是鬼屋化妆师，第一天上班！'),
  line(artist, '什么？检查员到了？一个都没化呢！'),
  line(inspector, '检查鬼屋！\n不吓人就关门！'),
  line(inspector, '就这？\n我奶奶都笑了！'),
  line(inspector, '妈呀！合格！\n我腿软了…'),
  line(inspector, '满分！这才叫\n真正的恐怖！'),
  line(actor, '我演红衣女鬼，胡子能留吗？'),
  line(actor, '还我命来！顺便还我胡子…'),
  line(actor, '我演牛气无常，妆要美美的哦！'),
  line(actor, '这张脸，粉丝要掉光了！'),
  line(sleepless, '加班三天没合眼，我该演什么？'),
  line(actor, '睡饱了！我帅得发光！'),
  line(sleepless, '没鞋不梳头，\n梳子还断了…'),
  line(sleepless, '梳好了。\n我等了三百年…'),
  line(sleepless, '负心汉！\n你终于来了！'),
  line(inspector, '别误会！\n我只是来打分的！'),
  line(fury, '分？\n你又要跟我分手！'),
  line(fury, '又跑？\n当年你就这么跑的！'),
  line(artist, '等等，第四间的妆…我没化过啊！'),
  line(inspector, '救命！\n谁给我件法宝！'),
];
