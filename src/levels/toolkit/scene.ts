import { outlined, picture, text } from '../../art/nodes';
import { card, counterPlate } from '../../art/panels';
import type { Mood, Person, Pose, PoseName } from '../../art/people';
import { Align, at, Component, component, type Node, type NodeDef, node, type Picture, type Place, type Point } from '../../engine';
import { button } from '../../script/layer/kit';

type Contents = Parameters<typeof node>[2];

/** Waits unseen until the level shows it. */
export const hidden = (def: NodeDef): NodeDef => ({ ...def, place: { ...def.place, active: false } });

/** Things that share a place and of which one shows at a time. */
export const choice = (name: string, place: Place, shown: number, ...children: readonly NodeDef[]): NodeDef =>
  node(
    name,
    place,
    children.map((child, i) => ({ ...child, place: { ...child.place, active: i === shown } })),
  );

/** Where the body is in a picture of a person; around it is air. */
const BODY = { y: -24, width: 140, height: 320 } as const;

/** Somebody who can be tapped, or given something: the body counts, not the air around it. */
export const figure = (name: string, place: Place, ...layers: Contents[]): NodeDef =>
  node(name, { width: BODY.width, height: BODY.height, anchorY: 0.5 - BODY.y / BODY.height, ...place }, ...layers, node('rect', BODY));

/** Somebody's open mouth, to be laid over a head of any mood. It waits unseen until that person speaks. */
export const openMouth = (who: Pick<Person, 'mouth'>, place: Place = {}): NodeDef => picture('mouth', who.mouth(), { ...place, active: false });

/**
 * One look of somebody who can speak: the same picture as `who.whole(mood, pose, thing)`, but in layers, with the mouth under
 * the hands. In place of the mood there may be a node, such as a `choice` of heads.
 */
export const lookOf = (
  name: string,
  who: Person,
  [head, pose, thing]: readonly [head: Mood | NodeDef, pose?: PoseName | Pose, thing?: Picture],
  place: Place = {},
  ...more: Contents[]
): NodeDef =>
  picture(
    name,
    who.body(pose),
    place,
    typeof head === 'string' ? picture('head', who.head(head)) : head,
    openMouth(who),
    picture('arms', who.arms(pose, thing)),
    ...more,
  );

/** Answers to choose from, one below the other; short ones stand side by side. */
export function answers(captions: readonly string[], y: number): NodeDef[] {
  const inRow = captions.length * Math.max(...captions.map(({ length }) => length)) <= 14 ? captions.length : 1;
  const width = inRow === 1 ? 800 : Math.floor(980 / inRow) - 40;
  return captions.map((caption, i) => {
    const x = inRow === 1 ? 0 : ((i - (inRow - 1) / 2) * (width + 40) * 2) / 3;
    const kind = (['time', 'hint', 'main'] as const)[i % 3];
    return button(`answer${i}`, caption, at(x, y - (inRow === 1 ? i * 96 : 0), { scale: 2 / 3 }), { ...(kind && { kind }), width, size: 48 });
  });
}

export interface Shelf {
  /** What the player takes. */
  readonly items: readonly NodeDef[];
  /** Cards with captions, to stand behind the items and to stay when these are gone. */
  readonly cards: readonly NodeDef[];
}

/** Pales when what it carried is gone. */
class Card extends Component {
  item!: Node;

  protected override update(): void {
    this.node.opacity = this.item.active && this.item.opacity > 0 ? 255 : 110;
  }
}

/** A row of things to take, each on its card; a long row goes on below. */
export function shelf(things: readonly (readonly [shown: Picture, caption: string])[], y: number, { size = 84, columns = 6, gap = 10 } = {}): Shelf {
  const width = size + 24;
  const height = size + 60;
  const places = things.map((_, i) => {
    const row = Math.floor(i / columns);
    const inRow = Math.min(columns, things.length - row * columns);
    return at(((i % columns) - (inRow - 1) / 2) * (width + gap), y - row * (height + gap));
  });
  const items = things.map(([shown], i) => {
    const place = places[i] as Point;
    // The whole card hears the finger, a small one some air around it too.
    const touch = node('TouchNode', { y: -18, width: Math.min(Math.max(90, width), width + gap), height });
    return picture(`item${i}`, shown.fitted(size), at(place.x, place.y + 18), touch);
  });
  const cards = things.map(([, caption], i) =>
    picture(
      `card${i}`,
      card(width, height),
      places[i],
      component(Card, { item: items[i] as NodeDef }),
      text('caption', caption, 22, at(0, -height / 2 + 36), { maxWidth: width - 22 }),
    ),
  );
  return { items, cards };
}

/** Tells below the title how many of a thing have been found. */
export function foundCounter(thing: Picture, of = 12): { readonly plate: NodeDef; readonly count: NodeDef } {
  const count = outlined('count', `0/${of}`, 34, at(20, 0));
  const plate = picture('counter', counterPlate(170, 54), {}, component(Align, { top: 182 }), picture('thing', thing.sized(44), at(-50, 0)), count);
  return { plate, count };
}
