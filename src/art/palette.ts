/** The house's colours by their use. Drawings take texts; nodes take numbers, see `tint`. */
export const palette = {
  text: '#4a2b14',
  white: '#ffffff',
  shade: '#2a1c14',

  panel: '#fff8e8',
  border: '#ffc860',
  foot: '#c98a2a',
  plate: '#ff6b57',

  main: '#ff8a3c',
  plain: '#8ac6ff',
  hint: '#ffb938',
  time: '#7ed06a',

  right: '#3cc46b',
  wrong: '#f2483f',
  heart: '#ff4f6d',
  gold: '#ffc83d',

  wood: '#b9743f',
  woodDark: '#8f5429',
  woodLight: '#d99a5f',
  metal: '#b4bccb',
  metalDark: '#8b93a7',
  glass: '#a9dcff',
  leaf: '#5fbf4c',
  leafDark: '#3f9a3a',
} as const;

const channels = (colour: string): number[] => (colour.match(/[0-9a-f]{2}/gi) ?? []).slice(0, 3).map((c) => Number.parseInt(c, 16));

const written = (values: readonly number[]): string => `#${values.map((v) => Math.round(v).toString(16).padStart(2, '0')).join('')}`;

/** A colour between two others. */
export function mixed(from: string, to: string, part: number): string {
  const end = channels(to);
  return written(channels(from).map((v, i) => v + ((end[i] ?? v) - v) * part));
}

/** A third darker, as the foot of a button is. */
export const darker = (colour: string, by = 0.3): string => mixed(colour, '#000000', by);

export const lighter = (colour: string, by = 0.3): string => mixed(colour, '#ffffff', by);

/** The shadow side of a thing: darker and a little towards violet, so that it never looks dirty. */
export const shaded = (colour: string, by = 0.18): string => mixed(colour, '#35203a', by);

/** The same colour as a node or a label takes it. */
export const tint = (colour: string): number => Number.parseInt(colour.slice(1), 16);
