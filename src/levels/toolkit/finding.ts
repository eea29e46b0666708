import { picture, text } from '../../art/nodes';
import { card } from '../../art/panels';
import { at, type EasingName, type Node, type NodeDef, node, type Picture, type Place, tween } from '../../engine';

// For levels in which hidden things are found, one after another, and fly into a row of frames.

/**
 * A row of frames, "1" and so on, each with "border", "sprite" and "title". Picture and caption are hidden until the thing is
 * found.
 */
export function iconBar(name: string, place: Place, finds: readonly (readonly [shown: Picture, caption: string])[], size = 104): NodeDef {
  const step = Math.min(size + 16, 700 / finds.length);
  return node(
    name,
    place,
    finds.map(([shown, caption], i) =>
      node(
        `${i + 1}`,
        at((i - (finds.length - 1) / 2) * step, 0),
        picture('border', card(size, size), {}),
        picture('sprite', shown.fitted(size - 34), at(0, 0, { active: false })),
        text('title', caption, 24, at(0, -size / 2 - 14, { active: false }), { maxWidth: step - 6, outline: 4, outlineColor: 0xffffff }),
      ),
    ),
  );
}

export interface Flight {
  /** The picture's size as it leaves its place, and as it arrives. */
  readonly scale?: number;
  readonly arrives?: number;
  readonly seconds?: number;
  readonly easing?: EasingName;
  /** Seconds in which it takes its final size after it has arrived. */
  readonly settle?: number;
}

/** Forgets what has been found, for the next scene. */
export function clearIcons(bar: Node): void {
  for (const icon of bar.children) {
    icon.active = true;
    icon.get('border').active = true;
    icon.get('sprite').active = false;
    icon.get('title').active = false;
  }
}

/** The picture of a find flies from where it was into its frame, over the others; settles when its caption shows. */
export async function flyToSlot(icon: Node, from: Node, how: Flight = {}): Promise<void> {
  const { scale = 1.2, arrives = 1, seconds = 1, easing = 'linear', settle = 0 } = how;
  const found = icon.get('sprite');
  icon.active = true;
  icon.z = 1;
  Object.assign(found, { active: true, opacity: 255, scale, position: icon.pointOf(from) });
  await tween(found)
    .to(seconds, { x: 0, y: 0, scale: settle ? scale : arrives }, { easing })
    .run();
  if (settle) await tween(found).to(settle, { scale: arrives }, { easing: 'backOut' }).run();
  icon.z = 0;
  const title = icon.getChildByName('title');
  if (title) title.active = true;
}
