/** Something that is spoken in a level. */
export interface Line {
  readonly Text: string;
  /** Index of the bubble that shows it. */
  readonly id: number;
  /** Seconds it stays, where that does not follow from its length. */
  readonly time?: number;
  /** The clip of its voice, where it has a name of its own; `null` for a line without a voice. */
  readonly clip?: string | null;
}

/** A line, or the number of one that is computed. */
export type Said = Line | number;

type CountCharacters<S extends string, Seen extends 0[] = []> = S extends `${infer _}${infer Rest}`
  ? CountCharacters<Rest, [...Seen, 0]>
  : Seen['length'];

/** A line whose length times the game: the compiler counts its characters. */
export const say = <const S extends string>(bubble: number, text: S, _characters: CountCharacters<S>): Line => ({ id: bubble, Text: text });

/** A line whose length does not time the game. */
export const line = (bubble: number, text: string, time?: number): Line => ({ id: bubble, Text: text, ...(time !== undefined && { time }) });

/** The steps of a walkthrough, each with its heading: what the bar sells one after another in levels of several scenes. */
export const hintSteps = (answer: string): string[] => answer.split(/\n(?=\D)/);
