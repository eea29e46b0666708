import { assets } from '../../engine';
import type { LevelRecord, LevelTexts } from './record';

/**
 * Levels in the order of the list: the bundle, and the template where its name does not follow from the bundle's. New ones go
 * at the end, and none is moved or removed: players' progress, unlocked levels and bought hints are stored by position.
 */
const order: readonly (string | readonly [bundle: string, template: string])[] = [
  ['650', 'lv650'],
  '516_48',
  '516_46',
  ['643', 'lv_643'],
  '630_13',
  '516_33',
  '516_28',
  ['618', 'lv_618'],
  '327_31',
  '316_2',
  '507_1',
  ['507_1', '507_lv_2'],
  '327_54',
  '516_25',
  '327_39',
  '77_60',
  '306_13',
  '306_17',
  '306_16',
  '306_41',
  '316_10',
  ['502_1_3', 'lv502_1_3'],
  '507_3',
  '511_14',
  '316_20',
  ['619', 'lv_619'],
  '327_30',
  '516_12',
  '516_14',
  '516_2',
  '327_28',
  ['511_5', '511_lv_5_1'],
  ['511_5', '511_lv_5_2'],
  ['110_1', 'lv110_1'],
  '516_58',
  '516_63',
  '516_57',
  '516_52',
  '516_37',
  '516_51',
  '516_54',
  '516_29',
  '516_59',
  '516_19',
  '516_56',
  ['617', 'lv_617'],
  '516_44',
  '516_65',
  '516_38',
  '630_18',
  ['624', 'lv_624'],
  '516_53',
  '516_50',
  '516_55',
  ['652', 'lv652'],
  ['620', 'lv_620'],
  '516_45',
  '630_16',
  '516_62',
  '516_30',
  '651_2',
  ['623', 'lv_623'],
  '630_14',
  '327_56',
  '327_57',
  '327_58',
  '516_41',
  '630_10',
  '516_39',
  '516_43',
  '516_36',
  '516_47',
  '516_34',
  '516_32',
  '327_49',
  '327_46',
  '516_24',
  ['622', 'lv_622'],
  '516_23',
  '516_21',
  ['616', 'lv_616'],
  ['613', 'lv_613'],
  '516_20',
  '516_15',
  '327_42',
  '516_17',
  '516_11',
  '327_41',
  '327_40',
  '327_36',
  '516_7',
  '516_1',
  '516_4',
  '509_15',
  '327_11',
  '511_12',
  '327_14',
  '327_15',
  '327_4',
  '511_7',
  '509_6',
  '511_1',
  '511_3',
  '316_5',
  '316_4',
  '316_9',
  ['502_1_1', 'lv502_1_1'],
  '316_3',
  '316_23',
  '316_11',
  '306_36',
  '306_25',
  '306_26',
  '306_18',
  '222_1',
  '228_1',
  ['105', '105_lv_1'],
  ['105', '105_lv_2'],
  ['106', '106_lv_1'],
  ['106', '106_lv_2'],
  ['106', '106_lv_4'],
  ['106', '106_lv_5'],
  '327_6',
  '651_3',
  '316_15',
  '316_14',
  '316_21',
  '511_6',
  '77_64',
  '516_60',
  '327_5',
];

/** Offered after a result, in this order. */
const bonus = ['316_8', '327_6', '316_3', '511_6'];

const authored = import.meta.glob<LevelTexts>('./levels/*.ts', { eager: true, import: 'default' });

/** What stands on a level's card, by its icon's path below "SpriteFrame/". The icons come with the bundle "localRes". */
export const levelCards = new Map<string, Pick<LevelTexts, 'icon' | 'card'>>();

function record(entry: string | readonly [string, string]): LevelRecord {
  const [localRes, preName] = typeof entry === 'string' ? [entry, entry.replace(/_([^_]*)$/, '_lv_$1')] : entry;
  const texts = authored[`./levels/${preName}.ts`];
  if (!texts) throw new Error(`level "${preName}" has no record file`);
  const iconUrl = `Icon/${preName.replace(/lv_?/, '')}`;
  levelCards.set(iconUrl, texts);
  return {
    localRes,
    preName,
    energy: texts.energy ?? 3,
    iconTitle: texts.iconTitle,
    iconUrl,
    level: texts.level ?? '',
    hint: texts.hint ?? '',
    hint1: '',
    answer: texts.answer ?? '',
    result: texts.result ?? '',
  };
}

const modes: readonly { readonly name: string; readonly levels: readonly LevelRecord[] }[] = [{ name: '小模式-1', levels: order.map(record) }];

/** Levels by mode and then by number − 1. */
export const LevelConfig: readonly (readonly LevelRecord[])[] = modes.map((mode) => mode.levels);
export const LevelModeName: readonly string[] = modes.map((mode) => mode.name);
export const PopularLevelConfig: readonly LevelRecord[] = bonus.map(record);

/** Whether there is such a level: the first bonus one is still to be made. */
export const isBuilt = (level: LevelRecord): boolean => assets.has(level.localRes);

/** The number of the next level in a mode, or 0 after the last one. */
export const numberAfter = (number: number, mode: number): number => (LevelConfig[mode]?.[number] ? number + 1 : 0);
