import type { DialogLine } from '../toolkit/dialogue/DialogLine';

/** By their bubbles: who gives the orders, who is new here, and who has been a seal for too long. */
export const BOSS = 0;
export const KEEPER = 1;
const GUY = 2;

const line = (id: number, number: number, str: string): DialogLine => ({ id, str, audio: `327_36_${number}` });

/** A moment of a scene, and the groups of lines that belong to it. */
export type Moment = 'start' | 'step' | 'fail' | 'end';

/** All that is said, scene by scene. */
export const DialogMag: readonly Readonly<Record<Moment, readonly (readonly DialogLine[])[]>>[] = [
  {
    start: [[line(BOSS, 0, '新来的，海豹归你，我不下去。'), line(KEEPER, 1, '前辈，它们很凶吗？')]],
    step: [[line(KEEPER, 3, '还有只小透明？在哪儿？')], [line(KEEPER, 7, '原来球不是自己飘的！')]],
    fail: [[line(BOSS, 2, '钟都不看？它们最恨早饭！')], [line(BOSS, 5, '完了，又要多一只海豹！')]],
    end: [[line(BOSS, 9, '它给你鼓掌？你比我强！')]],
  },
  {
    start: [[line(KEEPER, 10, '训练场里怎么有个漩涡？')]],
    step: [[line(KEEPER, 12, '水红了！又冒出一只海豹？')], [line(KEEPER, 13, '海豹里面……有个同事？')]],
    fail: [[line(BOSS, 11, '不守规矩？留下来当海豹！')], [line(BOSS, 15, '这么好奇？你也穿一件！')]],
    end: [[line(KEEPER, 16, '我什么都没看见，再见！')]],
  },
  {
    start: [[line(BOSS, 17, '新来的，留下陪我一辈子吧！')]],
    step: [[line(BOSS, 22, '有音响了！海豹还你，我要跳舞！')]],
    fail: [[line(BOSS, 19, '跑？我可是条鱼，游得比你快！')], [line(BOSS, 20, '敢顶嘴？罚你顶球！')], [line(BOSS, 21, '让我蹦迪？你看我有腿吗！')]],
    end: [[line(GUY, 23, '谢谢你！我当了三年海豹！')], [line(KEEPER, 24, '馆长，这朵花送你。'), line(BOSS, 25, '三百年了，头一回有人送花！')]],
  },
];

/** What the fright says, by the scene and its broken rule. */
export const frights = [
  ['早饭来了！', '欢迎入池！'],
  ['学费抵债！', '合身吗？'],
  ['抓到你了！', '顶球去吧！', '没腿也能踢！'],
] as const;
