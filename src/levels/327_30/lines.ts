/*
 * Holds what is said at the gate: three visitors with a greeting and five finds each, plus the
 * single lines around them. A find pairs the butler's remark with the visitor's excuse, and the
 * visitor's half carries the audio name. The level class hands these lists to its base class, and
 * the template turns the audio names into voices.
 */
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import type { Visitor } from '../toolkit/families/guards/GuardCtrl';

/**
 * A speaker's id picks the bubble he talks through: 0 is the visitor's, 1 the butler's.
 */
const visitor = 0;
const butler = 1;

/** What the butler remarks on a find, and how the visitor talks himself out of it. */
const find = (remark: string, excuse: string, audio: string): readonly DialogLine[] => [
  { id: butler, str: remark },
  { id: visitor, str: excuse, audio },
];

export const unread: DialogLine = { id: butler, str: '先翻档案，再看人。' };
export const asInFile: DialogLine = { id: butler, str: '这儿没毛病。' };

/**
 * The order counts: the roles, the files, the records and the man's voice (index 1) in the
 * template follow it. Covers are keyed by the find's number counted from 1, so 3 is the mouth,
 * `finds[2]`.
 */
export const visitors: readonly Visitor[] = [
  {
    greeting: { id: visitor, str: '管家开门，打雷好吓人！', audio: '327_30_0' },
    finds: [
      find('您眼睛红了？', '熬夜抢券，抢红了！', '327_30_1'),
      find('您的耳朵会转？', '在找信号，满格了！', '327_30_2'),
      find('嘴开到耳根了！', '吃瓜方便，不用切！', '327_30_3'),
      find('指甲能挖地道。', '拆快递呀，一爪一个！', '327_30_4'),
      find('您身后在扫地？', '围巾嘛，系低了点！', '327_30_5'),
    ],
    covers: { 3: 'xiaomei-kouzhang' },
  },
  {
    greeting: { id: visitor, str: '老伙计，开门，累散架了！', audio: '327_30_6' },
    finds: [
      find('您额头青了。', '我砸墙，墙还手了！', '327_30_7'),
      find('眼圈黑成这样？', '楼上装修，就是我装的！', '327_30_8'),
      find('脸上抹了什么？', '腻子粉，比粉底服帖！', '327_30_9'),
      find('衣服怎么破了？', '透气款，钉子设计的！', '327_30_10'),
      find('带铁锤做什么？', '公家的，丢了要赔！', '327_30_11'),
    ],
    covers: { 1: 'dazhuang-gaoyaotie', 5: 'tiechui-1' },
    resident: true,
  },
  {
    greeting: { id: visitor, str: '管家～我飘回来了～', audio: '327_30_12' },
    finds: [
      find('您头发在滴水。', '吹风机见了我就跑！', '327_30_13'),
      find('您的眼珠呢？', '翻白眼，翻不回来了！', '327_30_14'),
      find('舌头拖到胸口。', '火锅太辣，晾一晾！', '327_30_15'),
      find('您……没有脚？', '省鞋呀，一年省三千！', '327_30_16'),
      find('指甲全黑了？', '新色号，名叫“见鬼”！', '327_30_17'),
    ],
    covers: { 4: 'apiao-yifu' },
  },
];

/** The resident's, who was sent away. */
export const reproach: DialogLine = { id: visitor, str: '我真是大壮！这是我家！' };

/** To the ladies who live here. */
export const welcome: DialogLine = { id: 2, str: '这回是真的！' };
