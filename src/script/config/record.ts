/** One entry of the catalogue: what the list, the host, the bars and the popups know of a level. */
export interface LevelRecord {
  /** The level's bundle. */
  readonly localRes: string;
  /** The level's template inside that bundle. */
  readonly preName: string;
  /** Energy the player must hold to enter; entering does not spend it. */
  readonly energy: number;
  readonly iconTitle: string;
  /** Path of the icon below "SpriteFrame/" in "localRes". */
  readonly iconUrl: string;
  /** The one-line task, shown as the title inside the level. */
  readonly level: string;
  readonly hint: string;
  readonly hint1: string;
  /** The walkthrough. */
  readonly answer: string;
  readonly result: string;
}

/** What comes with a level itself: the hint, the walkthrough, and what it was all about. */
export type Help = Partial<Pick<LevelRecord, 'hint' | 'answer' | 'result'>>;

export const hasHints = (level: LevelRecord | null): boolean => Boolean(level?.hint || level?.hint1 || level?.answer);

/** Colours a level's card can have behind its icon. */
export type CardColour = 'pink' | 'blue' | 'green' | 'yellow' | 'violet' | 'orange' | 'mint' | 'grey';

/** What the author of a level writes; the rest of its record follows from the level's place in the catalogue. */
export interface LevelTexts extends Help {
  readonly energy?: number;
  readonly iconTitle: string;
  readonly level?: string;
  /** What stands on the level's card in the list, by its name in the icon set, and the colour behind it. */
  readonly icon: string;
  readonly card: CardColour;
}

export const level = (texts: LevelTexts): LevelTexts => texts;
