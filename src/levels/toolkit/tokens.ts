import { Component, type Node, TOUCH_END, type Touch } from '../../engine';
import { hop, isTap } from '../../script/common/signs';
import { type DragOptions, drag } from './drag';
import type { LevelCtrl } from './LevelCtrl';
import { jellyCurveanim, Nodefadeanim, Nodefillanim } from './motion';

// For levels in which a stack of equal things is handed out: notes, pills, magnifying glasses.

/**
 * Something that can be given a token. Its node is called by its number, from "1" on, and has a picture for each state: the
 * first before any token, the next after one. A child "rect" is where drops count.
 */
export class TokenItem extends Component {
  /** How it changes; the pictures of `other` are up to the level. */
  effectType: 'other' | 'jellyCurve' | 'fill' | 'fade' = 'other';
  /** Whether it takes a token now. */
  interactable = true;
  /** Tokens that it has taken. */
  statelv = 0;

  /** Its number, from 0 on. */
  get id(): number {
    return Number(this.node.name) - 1;
  }

  protected override onLoad(): void {
    if (this.effectType === 'other') return;
    picturesOf(this).forEach((picture, i) => {
      picture.active = i === 0;
    });
  }
}

/** All children are pictures but "rect", where drops count. */
const picturesOf = ({ node }: TokenItem): Node[] => node.children.filter(({ name }) => name !== 'rect');

/** All that take tokens in a level, by their numbers. */
export const tokenItems = (level: LevelCtrl): TokenItem[] => level.node.getComponentsInChildren(TokenItem).sort((a, b) => a.id - b.id);

export interface Tokens extends Partial<Pick<DragOptions, 'grow' | 'hit' | 'home' | 'miss' | 'takenSound'>> {
  /** In the order in which a drop asks them: the first that is hit and open takes the token. */
  readonly items: readonly TokenItem[];
  /** Asked of every item at every drop, so it must not change anything. */
  readonly opens?: (item: TokenItem) => boolean;
  readonly take: (item: TokenItem) => unknown;
}

/**
 * Lets the player hand out the copies of a stack. What lies under the finger gets the token; one that is let go of over the
 * stack lies there again.
 */
export function tokens(level: LevelCtrl, stack: Node, { items, opens = ({ interactable }) => interactable, take, ...how }: Tokens): void {
  // Walls and floors are no things to be tapped.
  for (const item of items.filter(({ effectType }) => effectType !== 'fill'))
    for (const picture of picturesOf(item)) picture.on(TOUCH_END, (touch: Touch) => isTap(touch) && hop(picture));
  for (const token of stack.children)
    drag(level, token, {
      grow: 1,
      hit: 'anchor',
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

/** An item turns, in its own way, into the picture that goes with its tokens, or into picture `k`. */
export async function become(item: TokenItem, k = item.statelv): Promise<void> {
  const pictures = picturesOf(item);
  const picture = pictures[k];
  if (!picture) return;
  const cover = { fill: Nodefillanim, fade: Nodefadeanim, jellyCurve: null, other: null }[item.effectType];
  // What fills or fades in does so over the picture before.
  if (cover) await cover(picture);
  for (const older of pictures.slice(0, k)) older.active = false;
  if (!cover) await jellyCurveanim(picture);
}
