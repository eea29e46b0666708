/*
 * Holds the settings of the level bars as a table and looks them up by bundle name. Families share
 * a full set of rules and some starting values, and each level's row lists just what differs.
 * barOf lays defaults, family and row over one another, and timeBar builds the bar from the
 * result.
 */
import type { BarRules } from './TimeHintsystem';

/** What the bar of a level begins with, and by which rules it goes. */
export interface BarForm {
  readonly rules: BarRules;
  readonly totalTime: number;
  readonly addtime: number;
  /**
   * The finger needs this switch to be on. Where the rules say "both", the step switch must be
   * open as well.
   */
  readonly isopenguidehint: boolean;
  /** Older bars have no restart button. */
  readonly restart: boolean;
  /**
   * With 1, timeBar also builds the page for step hints.
   */
  readonly hinttype: 0 | 1;
  /** The name under which the level's bar is known. */
  readonly alias: string;
}

/**
 * The other rule sets here spread from this one, so a change reaches each family that does not
 * override the field. stepOpen matters to the finger under "both" alone, and stepShowsFinger is
 * read under "one" alone.
 */
const current: BarRules = {
  checksAnswer: true,
  switches: 'both',
  stepOpen: true,
  stepShowsFinger: true,
  negativeIsNext: false,
  hearsSwitch: true,
  fingerLeaves: true,
  logs: null,
};
/**
 * These bars do not listen for the level's switch event, so the families built on this mostly
 * begin with isopenguidehint on.
 */
const early: BarRules = { ...current, checksAnswer: false, switches: 'one', hearsSwitch: false };

type Row = Partial<Omit<BarForm, 'rules' | 'alias'>> & { readonly rules?: Partial<BarRules>; readonly alias?: string };

/**
 * What a family sets beside "of" and "levels" goes to each of its levels. Shared rules belong in
 * "of", since barOf does not read "rules" from the family itself.
 */
interface Family extends Row {
  readonly of: BarRules;
  /** Bundles, with what each sets for itself. */
  readonly levels: Readonly<Record<string, Row>>;
}

const step = { hinttype: 1 } as const;
const long = { totalTime: 300 } as const;
/**
 * Undoes a family's logging for one level. Spreading it into a row that has its own "rules" would
 * keep just the later of the two objects.
 */
const quiet = { rules: { logs: null } } as const;

/**
 * Order counts: the first family that lists a bundle wins, and the first of all also serves
 * unlisted levels that ask for a bar.
 */
const families: readonly Family[] = [
  {
    of: current,
    totalTime: 300,
    levels: {
      '110_1': {},
      '516_52': {},
      '516_53': {},
      '516_54': {},
      '516_55': {},
      '516_56': {},
      '516_57': {},
      '516_58': {},
      '516_59': {},
      '516_60': {},
      '516_62': {},
      '516_63': {},
      '516_65': {},
      '651_2': {},
      '650': { totalTime: 180, rules: { logs: 'finger' } },
    },
  },
  {
    // A level without an answer keeps its hint button.
    of: { ...current, checksAnswer: false, logs: 'finger' },
    levels: { '516_41': quiet, '516_51': quiet, '516_43': {}, '516_44': {}, '516_45': {}, '516_46': {}, '516_47': {}, '516_48': {}, '516_50': long },
  },
  {
    // The finger waits for the first change of step.
    of: { ...current, checksAnswer: false, stepOpen: false, logs: 'finger' },
    levels: {
      '327_46': {},
      '327_49': {},
      '327_54': {},
      '327_57': {},
      '327_58': {},
      '327_60': long,
      '516_27': {},
      '516_32': {},
      '516_33': {},
      '516_34': {},
      '516_36': {},
      '516_37': {},
      '516_38': quiet,
      '516_39': quiet,
      '516_24': { addtime: 60 },
      '516_25': { addtime: 60 },
      '516_28': { addtime: 60 },
      '327_56': { addtime: 60, ...step },
      '516_29': { ...long, ...step },
      '516_30': { ...long, ...step },
    },
  },
  {
    of: { ...current, stepOpen: false, logs: 'finger' },
    levels: { '630_10': quiet, '630_13': {}, '630_14': long, '630_16': {}, '630_18': {} },
  },
  {
    of: { ...current, switches: 'one' },
    addtime: 60,
    levels: {
      '617': { alias: 'lv617_TimeHintsystem' },
      '618': { alias: 'lv618_TimeHintsystem' },
      '620': { alias: 'lv620_TimeHintsystem' },
      '622': { alias: 'lv622_TimeHintsystem', addtime: 180 },
      '623': { alias: 'lv623_TimeHintsystem', addtime: 180 },
      '624': { alias: 'lv624_TimeHintsystem', addtime: 180 },
      '643': { alias: 'lv643_TimeHintsystem' },
      '652': { alias: 'lv652_TimeHintsystem' },
    },
  },
  {
    of: { ...current, checksAnswer: false, switches: 'one' },
    addtime: 60,
    levels: { '516_21': {}, '516_23': {} },
  },
  {
    of: early,
    isopenguidehint: true,
    restart: false,
    levels: {
      '509_15': {},
      '511_14': step,
      '516_1': { isopenguidehint: false },
      '516_11': { addtime: 60 },
      '516_12': {},
      '516_14': {},
      '516_15': {},
      '516_17': { isopenguidehint: false },
      '516_19': { ...long, ...step, isopenguidehint: false },
      '516_2': {},
      '516_20': { addtime: 60 },
      '516_4': {},
      '613': { alias: 'lv613_TimeHintsystem', rules: { fingerLeaves: false, logs: 'step' } },
      '616': { alias: 'lv616_TimeHintsystem', rules: { fingerLeaves: false, logs: 'step' } },
    },
  },
  {
    of: { ...early, stepShowsFinger: false, negativeIsNext: true },
    isopenguidehint: true,
    restart: false,
    addtime: 60,
    levels: {
      '327_36': { ...long, ...step, rules: { fingerLeaves: false } },
      '327_39': step,
      '327_40': { ...long, alias: 'TimeHintsystem' },
      '327_41': {},
      '327_42': { ...long, ...step },
    },
  },
];

/** The bar of a bundle's level. One that is not listed has the usual bar if its level asks for one; else time and hints are the host's. */
export function barOf(bundle: string, asked = false): BarForm | null {
  const family = families.find(({ levels }) => bundle in levels) ?? (asked ? families[0] : undefined);
  if (!family) return null;
  const { of: rules, levels, ...common } = family;
  // An unlisted bundle has no row, so it gets the first family's values as they are: 300 seconds
  // at first and 180 for addtime.
  const own: Row = levels[bundle] ?? {};
  const defaults = { totalTime: 180, addtime: 180, isopenguidehint: false, restart: true, hinttype: 0 as const, alias: `TimeHintsystem_${bundle}` };
  // Later spreads win, and rules are merged apart so that a partial row keeps the rest of its
  // family's rules. For "327_36", totalTime goes from 180 to 300 by its row, addtime from 180 to
  // 60 by its family, and fingerLeaves turns false while negativeIsNext stays true.
  return { ...defaults, ...common, ...own, rules: { ...rules, ...own.rules } };
}
