import { Component, type Node } from '../../engine';
import { type DragOptions, drag } from './drag';
import type { LevelCtrl } from './LevelCtrl';
import { jellyCurveanim, Nodefadeanim, Nodefillanim } from './motion';

// For levels in which a stack of equal things is handed out: notes, pills, magnifying glasses.

/**
 * Something that can be given a token. Its node is called by its number, from "1" on, and has a picture for each state: the
 * first before any token, the next after one. A child "rect" is where drops count.
 */
export class TokenItem extends Component {
  /** How it changes; `other` is up to the level. */
  effectType: 'other' | 'jellyCurve' | 'fill' | 'fade' = 'other';
  /** Whether it takes a token now. */
  interactable = true;
  /** Tokens that it has taken. */
  statelv = 0;
  /** Its number, from 0 on. */
  id = 0;

  protected override onLoad(): void {
    this.id = Number(this.node.name) - 1;
    if (this.effectType !== 'other') showPicture(this.node, 0);
  }
}

/** The place where drops count is no picture. */
const showPicture = (item: Node, index: number): Node | undefined => {
  const pictures = item.children.filter(({ name }) => name !== 'rect');
  pictures.forEach((picture, i) => {
    picture.active = i === index;
  });
  return pictures[index];
};

export interface Tokens extends Partial<Pick<DragOptions, 'grow' | 'miss' | 'home' | 'takenSound'>> {
  /** In the order in which a drop asks them: the first that is hit and open takes the token. */
  readonly items: readonly TokenItem[];
  /** Asked of every item at every drop, so it only answers. */
  readonly opens?: (item: TokenItem) => boolean;
  readonly take: (item: TokenItem) => unknown;
}

/** Lets the player hand out the copies of a stack. One that is let go of over the stack lies there again. */
export function tokens(level: LevelCtrl, stack: Node, { items, opens = ({ interactable }) => interactable, take, ...how }: Tokens): void {
  for (const token of stack.children)
    drag(level, token, {
      grow: 1,
      home: true,
      ...how,
      onto: () => items.filter(opens).map(({ node }) => node),
      take: (target) => {
        const item = items.find(({ node }) => node === target) as TokenItem;
        item.interactable = false;
        item.statelv++;
        void take(item);
      },
    });
}

/** An item turns into its picture `k` in its own way. */
export async function become({ node, effectType }: TokenItem, k = 1): Promise<void> {
  if (effectType === 'fill') {
    const picture = node.children.filter(({ name }) => name !== 'rect')[k];
    if (picture) await Nodefillanim(picture);
    showPicture(node, k);
    return;
  }
  const picture = showPicture(node, k);
  if (!picture) return;
  if (effectType === 'fade') await Nodefadeanim(picture);
  else await jellyCurveanim(picture);
}
