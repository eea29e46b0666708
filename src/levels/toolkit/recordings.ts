/** What is heard in a level of a series: the number of its recording by a key; nothing where there is none. */
export type Recordings = Readonly<Record<string, number | string | null>>;

/** Keys that are numbered on, from `first`: "item_1", "item_2" … */
export const series = (key: string, count: number, from = 1, first = 1): Recordings =>
  Object.fromEntries(Array.from({ length: count }, (_, i) => [`${key}_${first + i}`, from + i]));

/** The names of the clips, by the number of the level and the key. */
export const clipNames = (
  prefix: string,
  recordings: Readonly<Record<number, Recordings>>,
): Readonly<Record<number, Readonly<Record<string, string>>>> =>
  Object.fromEntries(
    Object.entries(recordings).map(([level, own]) => [
      level,
      Object.fromEntries(Object.entries(own).map(([key, recording]) => [key, recording === null ? '' : `${prefix}_${level}_${recording}`])),
    ]),
  );
