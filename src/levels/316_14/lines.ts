import { voiced } from '../toolkit/316/EntityCtrl';

const [tortoise, tourist, farmer, princess] = [0, 1, 2, 3];

/** Not every find is worth a word. What somebody lacks in the end lies in the page itself, and so does what is misused. */
export const lines = voiced('lv316_14_', 1, {
  start_1: [tourist, '说好的四季如春呢！冷死我了！'],
  item_11: [tourist, '脖子暖和了，脚有意见。'],
  item_13: [tourist, '汤真鲜，雪是现加的。'],
  item_15: [tourist, '酒店就在三十米外？！'],
  end_1: [tortoise, '这个愿望算完成，先记账。'],
  start_2: [farmer, '热得影子都躲进我裤腿了。'],
  item_21: [farmer, '风是有了，热的。'],
  item_22: [farmer, '快吃！它化得比我还快。'],
  item_25: [farmer, '谁把椅子藏墙里？哦，是我。'],
  end_2: [tortoise, '这个愿望办妥了，利息另算。'],
  start_3: [princess, '我过生日，就来了你一个！'],
  item_31: [princess, '蜡烛三根就够，别数岁数。'],
  item_32: [princess, '气球一提，我轻了两斤。'],
  item_35: [princess, '金桑葚！……硌牙。'],
  end_3: [tortoise, '排场这么大，哪位买单？'],
  refuses_1: [tourist, '这个能取暖？再想想！'],
  refuses_2: [farmer, '越拿越热，换一样！'],
  refuses_3: [princess, '这也算庆祝？再想想！'],
  lacks_1: [tourist, '对了，那牌子上写的啥？'],
  lacks_2: [farmer, '站得腿软，有把椅子多好。'],
  lacks_3: [princess, '就差一样金灿灿的零食！'],
  misuses_1: [tourist, '擦我干吗？擦点有用的！'],
  misuses_2: [farmer, '别敲我！那堵墙更可疑。'],
  misuses_3: [princess, '叶子？猴子才稀罕这个！'],
  misses_1: [tourist, '手都冻僵了，直接递给我！'],
  misses_2: [farmer, '放那儿？走过去又是一身汗！'],
  misses_3: [princess, '本公主不捡东西，送过来！'],
});
