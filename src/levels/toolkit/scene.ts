import { picture, text } from '../../art/nodes';
import { card } from '../../art/panels';
import { at, type NodeDef, node, type Picture, type Place } from '../../engine';

type Contents = Parameters<typeof node>[2];

/** Things that share a place and of which one shows at a time. */
export const choice = (name: string, place: Place, shown: number, ...children: readonly NodeDef[]): NodeDef =>
  node(
    name,
    place,
    children.map((child, i) => ({ ...child, place: { ...child.place, active: i === shown } })),
  );

/** A plain holder of other things. */
export const group = (name: string, place: Place, ...contents: readonly (Contents | NodeDef[])[]): NodeDef =>
  node(name, place, ...(contents as Contents[]));

export interface Shelf {
  /** What the player takes. */
  readonly items: readonly NodeDef[];
  /** Cards with captions, to stand behind the items and to stay when these are gone. */
  readonly cards: readonly NodeDef[];
}

/** A row of things to take, each on its card; a long row goes on below. */
export function shelf(things: readonly (readonly [shown: Picture, caption: string])[], y: number, { size = 84, columns = 6, gap = 10 } = {}): Shelf {
  const width = size + 24;
  const height = size + 52;
  const places = things.map((_, i) => {
    const row = Math.floor(i / columns);
    const inRow = Math.min(columns, things.length - row * columns);
    return at(((i % columns) - (inRow - 1) / 2) * (width + gap), y - row * (height + gap));
  });
  return {
    items: things.map(([shown], i) => picture(`item${i}`, shown.sized(size), { ...places[i], y: (places[i]?.y ?? 0) + 14 })),
    cards: things.map(([, caption], i) =>
      picture(`card${i}`, card(width, height), places[i], text('caption', caption, 22, at(0, -height / 2 + 26), { maxWidth: width - 20 })),
    ),
  };
}
