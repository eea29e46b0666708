import type { DialogLine } from '../toolkit/dialogue/DialogLine';

/** Each voice belongs to its speaker: the boy, then the visitors. */
const by =
  (id: number) =>
  (str: string, clip: number): DialogLine => ({ id, str, audio: `lv306_16_${clip}` });
const boy = by(5);

export const nobody = { knocks: boy('这么晚了，谁呀？', 4), sees: boy('没人？！那是谁敲的？', 5), later: '第二天，又是半夜' } as const;
export const aside = boy('越想进来，越可疑。', 8);
/** What is to be done at the door, and at the peephole. */
export const steps = { look: '点一点门，看看猫眼', search: '拖动猫眼，找出可疑的地方' } as const;
export const tip = '拖动猫眼可查看更多范围';

export interface Visit {
  readonly knocks: DialogLine;
  readonly question?: DialogLine;
  readonly request: DialogLine;
  /** Seconds that the request stays. */
  readonly begs: number;
  /** The first and the last find. */
  readonly finds: readonly [from: number, to: number];
  readonly refusal: DialogLine;
  readonly farewell?: DialogLine;
  readonly leaves?: number;
}

const [lady, courier, granny] = [by(0), by(1), by(4)];
const no = boy('不开！东西留下，人走！', 11);

export const visits: readonly Visit[] = [
  {
    knocks: boy('又来了！小熊，你上！', 6),
    question: boy('阿姨，你找谁？', 7),
    request: lady('小朋友，阿姨淋湿了，进去烤烤脸……', 14),
    begs: 5,
    finds: [1, 5],
    refusal: boy('不开！你自己晾干！', 9),
    farewell: lady('呜呜，人家脸都哭裂了！', 17),
    leaves: 5,
  },
  {
    knocks: boy('今天又轮到谁了？', 10),
    request: courier('快递！是您的……反正是您的！开门签收！', 15),
    begs: 6,
    finds: [6, 9],
    refusal: no,
    farewell: courier('箱子可是照小熊定做的！', 18),
    leaves: 2,
  },
  {
    knocks: boy('小熊，咱家是景点吗？', 12),
    question: boy('奶奶，您又找谁？', 13),
    request: granny('小白雪……哦不，小朋友，开门吃苹果！', 16),
    begs: 7,
    finds: [10, 13],
    refusal: no,
  },
];

/** What is said to each find, by their numbers. */
export const excuses: readonly DialogLine[] = [
  lady('面膜敷久了！', 19),
  lady('包饺子，包到手了！', 20),
  lady('那是我闺蜜！', 21),
  lady('给你剪剪刘海！', 22),
  lady('光脚，走路没声音！', 23),
  courier('先签收，后装货！', 24),
  courier('刚长的，胶还没干！', 25),
  courier('捆……捆螃蟹的！', 26),
  courier('刚从地里下班！', 27),
  granny('没毒！虫子都睡了！', 28),
  granny('真头发，放假了！', 29),
  granny('导盲蜘蛛，有证！', 30),
  granny('敲核桃！给你补脑！', 31),
];

export const frights = ['刘海，剪好了！', '小熊打包，全国包邮！', '乖，闹钟定在一百年后！', '作业写完没？！'] as const;
