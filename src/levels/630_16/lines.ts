/*
 * Holds the rules of the puzzle as data: which thing belongs where, what is said when it is used,
 * and the lines for other moments; the controller reads it to set up dragging and the template to
 * collect the voices.
 */
import type { DialogLine } from '../toolkit/dialogue/DialogLine';

/**
 * Ids of the speakers. They have to match the numbers given to `dialogBubble` in the template, 0
 * and 2.
 */
const girl = 0;
const witch = 2;

/**
 * Each name is also that of a node in the template's `props`, where `_zone` looks it up at run
 * time.
 */
export type DropZone = 'birds' | 'safedoor' | 'chains' | 'scarecrow' | 'tape' | 'villain';

export interface Item {
  /** What is said when it has served. */
  readonly dialog?: DialogLine;
  readonly dropZoneName: DropZone;
  /** The others have to be found or freed first. */
  readonly interactableAtStart?: true;
}

/**
 * Keys equal the node names under `items`. `satisfies` checks the rows yet keeps their exact
 * types, so `itemTable.pilers.dialog` is known to exist.
 */
export const itemTable = {
  niaoshi: { dropZoneName: 'birds', dialog: { id: girl, str: '慢点吃，别出声', audio: 'lv630_16_1' } },
  huotuirou: { dropZoneName: 'birds', dialog: { id: girl, str: '吃了肉，嘴要严', audio: 'lv630_16_2' } },
  meigongdao: { dropZoneName: 'tape', dialog: { id: girl, str: '小猫，毛线归你！', audio: 'lv630_16_6' } },
  dangao: { dropZoneName: 'birds', dialog: { id: girl, str: '嘴甜了，别告状', audio: 'lv630_16_3' }, interactableAtStart: true },
  pilers: { dropZoneName: 'chains', dialog: { id: girl, str: '小熊，快跑！', audio: 'lv630_16_4' }, interactableAtStart: true },
  yaoshi: { dropZoneName: 'safedoor', interactableAtStart: true },
  lighter: { dropZoneName: 'scarecrow', dialog: { id: girl, str: '喂，稻草人上火了！', audio: 'lv630_16_5' } },
  fuzhou: { dropZoneName: 'villain', dialog: { id: witch, str: '乖，我正缺张面膜！', audio: 'lv630_16_7' }, interactableAtStart: true },
} as const satisfies Record<string, Item>;

export type ItemKey = keyof typeof itemTable;

export const closedLine: DialogLine = { id: girl, str: '窗还关着，够不着它', audio: 'lv630_16_10' };
export const escapeLine: DialogLine = { id: witch, str: '回来！我的扫帚还饿着呢！', audio: 'lv630_16_8' };
/** When the player pulls at the wool himself, although the kitten is there. */
export const tangledLine: DialogLine = { id: girl, str: '缠太紧了，请小猫来扯！', audio: 'lv630_16_11' };
export const caughtLine: DialogLine = { id: witch, str: '木头人动了！去刷坩埚！', audio: 'lv630_16_9' };
