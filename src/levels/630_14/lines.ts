/*
 * Holds everything that is said at the gate, together with the rules of each guest: which presents
 * are offered, which one exposes him and which page of the pamphlet is his. The order of the
 * guests and the order of their options are data too, since other files turn these positions into
 * places and node names. Each line carries the number of its speech bubble and the name of its
 * voice clip.
 */
import type { DialogLine } from '../toolkit/dialogue/DialogLine';

/**
 * The order of appearance. The template lays out the list and the stored guests by it, and the
 * playthrough addresses guests by index, so moving a name shifts all of these.
 */
export const guestOrder = ['gorvane', 'chili', 'lissep', 'dunmiro', 'morvask'] as const;
export type GuestKey = (typeof guestOrder)[number];

/** Destroyed for good reason; let in; threatened without any. */
export type EndingKind = 'success' | 'failure1' | 'failure2';

/**
 * Its position in the options array is the number of its slot: the onion, at index 1, lies in
 * slot1.
 */
export interface Option {
  /** The name of the item. */
  readonly item: string;
  readonly reaction: DialogLine;
}

/**
 * All text and rules for one guest; the drawings are kept under the same key in cast.ts.
 */
export interface Guest {
  readonly start: DialogLine;
  /**
   * Three for each guest, as the template has three slots. The answer need not be among them:
   * morvask's lies in the cabinet.
   */
  readonly options: readonly Option[];
  /**
   * The failure1 line comes from inside, as the guest has been let in by then; the other two are
   * spoken at the gate.
   */
  readonly endings: Readonly<Record<EndingKind, DialogLine>>;
  /** The page of the pamphlet that tells about the guest. */
  readonly pamphlet: string;
  /** What shows the guest's true face. */
  readonly answer: string;
}

/**
 * These numbers match the first argument of dialogBubble in the template, and index the list of
 * voices there.
 */
const GUEST = 0;
const HOST = 1;
/** Somewhere in the crowd. */
const INSIDE = 2;
/**
 * Builds the clip name from the voice number: 3 becomes 630_14_3. Numbers must stay unique, or two
 * lines would share one recording.
 */
const said = (id: number, voice: number, str: string): DialogLine => ({ id, str, audio: `630_14_${voice}` });

export const introLines = [said(HOST, 1, '今晚派对，你来把门！'), said(HOST, 2, '绿键放行，红键消灭变异！')];
/** To whoever reaches for the buttons first; the guest says it. */
export const rushedLine: DialogLine = { str: '急什么？先递点东西呀！', audio: '630_14_39' };
/** The cake, once all guests are gone. */
export const cakeLine = said(INSIDE, 40, '没人来？太好了，不用切我了！');
export const revealLine = said(HOST, 38, '圣水？我明明藏好了！');

/**
 * Morvask is the host himself, so his lines at the gate use HOST where the other guests use GUEST.
 */
export const guestTable: Readonly<Record<GuestKey, Guest>> = {
  gorvane: {
    start: said(GUEST, 3, '我是嘉宾，空着肚子来的。'),
    options: [
      { item: 'meat', reaction: said(GUEST, 4, '香！就是煮得太熟了。') },
      { item: 'onion', reaction: said(GUEST, 6, '呜呜……我的妆全花了！') },
      { item: 'hair', reaction: said(GUEST, 5, '假发？正好，我谢顶。') },
    ],
    answer: 'onion',
    pamphlet: '1',
    endings: {
      success: said(GUEST, 7, '我还没吃席呢！'),
      failure1: said(INSIDE, 8, '开席啦，先吃主人！'),
      failure2: said(GUEST, 9, '没凭没据，你敢赶我？'),
    },
  },
  chili: {
    start: said(GUEST, 10, '自己人！我是这儿的保安。'),
    options: [
      { item: 'water', reaction: said(GUEST, 11, '咕咚……正好口渴。') },
      { item: 'bubbletea', reaction: said(GUEST, 12, '三分糖，你懂我！') },
      { item: 'lighter', reaction: said(GUEST, 13, '别点！我要炸啦！') },
    ],
    answer: 'lighter',
    pamphlet: '2',
    endings: {
      success: said(GUEST, 14, '我要去劳动仲裁！'),
      failure1: said(INSIDE, 15, '保安到岗，谁也别想走！'),
      failure2: said(GUEST, 16, '火气上来，压不住了！'),
    },
  },
  lissep: {
    start: said(GUEST, 17, '我是女主人，还用查？'),
    options: [
      { item: 'cucumber', reaction: said(GUEST, 18, '敷一片，水灵灵的～') },
      { item: 'makeup', reaction: said(GUEST, 20, '粉太厚，脸掉下来了！') },
      { item: 'sunscreen', reaction: said(GUEST, 19, '向日葵还怕晒太阳？') },
    ],
    answer: 'makeup',
    pamphlet: '3',
    endings: {
      success: said(GUEST, 21, '等等，让我补个妆！'),
      failure1: said(INSIDE, 22, '来，人家给你们画张绿脸！'),
      failure2: said(GUEST, 23, '你敢嫌我丑？'),
    },
  },
  dunmiro: {
    start: said(GUEST, 24, '我是庄园主表哥，亲的！'),
    options: [
      { item: 'banana', reaction: said(GUEST, 25, '哎哟！谁扔的香蕉皮！') },
      { item: 'pudding', reaction: said(GUEST, 26, '软乎乎的，不硌牙。') },
      { item: 'icecream', reaction: said(GUEST, 27, '好冰！脑仁儿疼。') },
    ],
    answer: 'banana',
    pamphlet: '4',
    endings: {
      success: said(GUEST, 28, '表弟，救我啊！'),
      failure1: said(INSIDE, 29, '都是一家人，一起长刺吧！'),
      failure2: said(GUEST, 30, '亲戚你也敢赶？'),
    },
  },
  morvask: {
    start: said(HOST, 31, '干得好！我也进去跳一曲。'),
    options: [
      { item: 'taco', reaction: said(HOST, 32, '自家厨房的，吃腻了。') },
      { item: 'chips', reaction: said(HOST, 33, '嘎嘣脆，再来一包！') },
      { item: 'laptop', reaction: said(HOST, 34, '派对夜还叫我加班？') },
    ],
    answer: 'holywater',
    pamphlet: '5',
    endings: {
      success: said(HOST, 35, '这派对可是我掏的钱！'),
      failure1: said(INSIDE, 36, '主人到齐，开吃！'),
      failure2: said(HOST, 37, '你被开除了！'),
    },
  },
};
