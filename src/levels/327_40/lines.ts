import type { DialogLine } from '../toolkit/dialogue/DialogLine';

/** Whose body speaks; after the lightning it is the other one who lives in it. */
const hers = 0;
const his = 1;

const said = (id: number, clip: string, str: string): DialogLine => ({ id, str, audio: `327_40_${clip}` });

export const openingLines = [said(hers, '0-1', '“宝贝”是谁？打了三通！'), said(his, '0-2', '那是老板！骗你天打雷劈！')];
export const swappedLines = [said(his, '0-3', '我怎么长胸毛了？！'), said(hers, '0-4', '换身了！东西得按身体分！')];

/** What is said about a thing where it belongs, and on the other body. */
interface Comments {
  readonly right: DialogLine;
  readonly wrong: DialogLine;
}

/** By the numbers of the things. */
export const comments: Readonly<Record<string, Comments>> = {
  1: { right: said(his, '1-1', '三秒穿好，男人真省事'), wrong: said(hers, '1-2', '这是她的麻袋吗？') },
  2: { right: said(hers, '2-2', '裙子底下，凉飕飕的！'), wrong: said(his, '2-1', '这身板穿裙子？会炸线！') },
  3: { right: said(his, '3-1', '这双拖鞋能当船划！'), wrong: said(hers, '3-2', '她的脚一踩就飞出去！') },
  4: { right: said(hers, '4-2', '这是鞋？这是高跷！'), wrong: said(his, '4-1', '四十四码，塞不进去！') },
  5: { right: said(his, '5-1', '难怪你一蹲就半小时！'), wrong: said(hers, '5-2', '给我那副身子，它一蹲半小时') },
  6: { right: said(hers, '6-2', '好大一张创可贴！'), wrong: said(his, '6-1', '你的身体用不上这个！') },
  7: { right: said(his, '7-1', '洗头洗脸洗澡，就一块？'), wrong: said(hers, '7-2', '洗完脸，怎么冒痘了！') },
  8: { right: said(hers, '8-2', '抹七层？刷墙才两层！'), wrong: said(his, '8-1', '这张糙脸，别浪费我的钱！') },
  9: { right: said(his, '9-1', '腿毛剃光，舒服多了！'), wrong: said(hers, '9-2', '用我的剃须刀？她会杀了我！') },
  10: { right: said(hers, '10-2', '原来她的腿不是天生滑！'), wrong: said(his, '10-1', '这片森林，一支不够！') },
  11: { right: said(his, '11-1', '别催，打完这局再说！'), wrong: said(hers, '11-2', '做了美甲，按不准啊！') },
  12: { right: said(hers, '12-2', '不抱着它，真睡不着！'), wrong: said(his, '12-1', '一米八抱猫猫？笑死人') },
  13: { right: said(his, '13-1', '这毛巾，比咱俩结婚还早！'), wrong: said(hers, '13-2', '用完它，满脸红疙瘩！') },
  14: { right: said(hers, '14-2', '吹了一小时，手都断了！'), wrong: said(his, '14-1', '寸头甩一甩就干了！') },
};
/** What even he would not use any more. */
export const towelLine = said(his, '13-3', '都成抹布了，这还能要？');

export const urgentLines = [said(his, '15-1', '憋不住了，厕所在哪儿！'), said(hers, '15-2', '憋不住了，厕所在哪儿！')];
export const errandWords = '点开厕所门\n把人拖进各自那一间';
/** Written on the floor when somebody is sent to a door that does not let them in. */
export const closedDoor = '门还关着呢\n先点开，再送人';
export const wrongDoor = { male: '这副身子进女厕？\n要报警的！', female: '穿着裙子进男厕？\n里面的人会吓跑！' } as const;
export const relievedLines = [said(his, '16-1', '男厕不用排队？太不公平了！'), said(hers, '16-2', '女厕的队，排了一小时！')];
export const happyLine = said(hers, '17-2', '身体换回来了，爱好没有！');
export const ruinedLine = said(his, '17-1', '你赔！那是我的脸！');

export const lines = [
  ...openingLines,
  ...swappedLines,
  ...Object.values(comments).flatMap(({ right, wrong }) => [right, wrong]),
  towelLine,
  ...urgentLines,
  ...relievedLines,
  happyLine,
  ruinedLine,
];
