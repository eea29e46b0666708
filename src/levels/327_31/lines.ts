/*
 * Holds everything said in the guard's hut: a greeting and five finds for either visitor, plus the
 * guard's stock replies. Order carries meaning here, since a find's place in its list, counted
 * from 1, is its number, and the end of its clip name repeats that number.
 */
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import type { Visitor } from '../toolkit/families/guards/GuardCtrl';

/**
 * Speaker ids, which also pick the bubble: the template makes bubble 0 for the visitor and bubble
 * 1 above the guard.
 */
const visitor = 0;
const guard = 1;

/** What the guard remarks on a find, and how the visitor talks himself out of it. */
const find = (remark: string, excuse: string, audio: string): readonly DialogLine[] => [
  { id: guard, str: remark },
  { id: visitor, str: excuse, audio },
];

export const unread: DialogLine = { id: guard, str: '先翻翻档案！' };
export const asInFile: DialogLine = { id: guard, str: '这儿没毛病，再瞅瞅！' };

/** Under a scarf or glasses that have just been touched. */
export const beneath: DialogLine = { id: guard, str: '有猫腻！再点一下！' };

/**
 * The keys of covers are find numbers and the values name the layer lying on that spot: 4 is the
 * stitched neck, under the gauze.
 */
export const visitors: readonly Visitor[] = [
  {
    greeting: { id: visitor, str: '大爷开窗，冻死鬼啦！', audio: '327_31_1_0' },
    finds: [
      find('这工牌是地府发的？', '加盟店！主打地锅鸡！', '327_31_1_1'),
      find('眼珠子咋通红？', '追剧呢，哭了八百年！', '327_31_1_2'),
      find('这牙能起瓶盖！', '补牙买一颗，送一颗！', '327_31_1_3'),
      find('脖子咋还缝了一圈？', '说换个头型，真给换了！', '327_31_1_4'),
      find('这指甲，能犁地了！', '美甲按尺算，我办了卡！', '327_31_1_5'),
    ],
    covers: { 4: 'cuihua-bozishajin' },
  },
  {
    greeting: { id: visitor, str: '大爷，我铁柱，下班了！', audio: '327_31_2_0' },
    finds: [
      find('咋就长一只眼？', '做人嘛，睁一只闭一只！', '327_31_2_1'),
      find('你咋浑身发绿？', '别提了，炒股炒的！', '327_31_2_2'),
      find('耳朵咋是尖的？', '媳妇天天拎，拎长了！', '327_31_2_3'),
      find('后头摇的是啥？', '秋裤！秋裤没掖好！', '327_31_2_4'),
      find('手上咋没肉了？', '搓澡三十年，搓没了！', '327_31_2_5'),
    ],
    covers: { 1: 'tiezhu-jingk' },
  },
];
