import { Button, distance, hold, type Node, overlaps, TOUCH_CANCEL, TOUCH_END, TOUCH_LOST, TOUCH_START, type Touch } from '../../engine';
import { hop, InHand, isTap, never } from '../../script/common/signs';
import { AudioManager } from '../../script/manager/AudioManager';
import { areaOf, partOf } from './drag';
import type { LevelCtrl } from './LevelCtrl';

/**
 * A tap that counts once; with `least`, a stroke of at least so many stage units in any direction, and with `most`, a finger
 * that ends no farther off. One that ends while something is dragged, or too long before the level listens again, may be tried
 * again.
 */
export function clickdragitemEvent(level: LevelCtrl, thing: Node, callback: () => void, { least = 0, most = Number.POSITIVE_INFINITY } = {}): void {
  const node = partOf(thing, 'TouchNode');
  let pressing: number | null = null;
  const press = ({ finger }: Touch) => {
    pressing = finger;
    if (level.isFree) void AudioManager.playEffect(AudioManager.audioName.BUTTON);
  };
  const lose = () => {
    pressing = null;
  };
  const release = ({ finger, startLocation, location }: Touch) => {
    if (finger !== pressing) return;
    const length = distance(startLocation, location);
    if (length >= least && length <= most) level.whenFree(thing, answer);
    else if (level.isFree) hop(thing);
  };
  const answer = () => {
    if (!node.activeInTree) return;
    for (const [type, handler] of handlers) node.off(type, handler);
    callback();
  };
  const handlers = [
    [TOUCH_START, press],
    [TOUCH_END, release],
    [TOUCH_CANCEL, release],
    [TOUCH_LOST, lose],
  ] as const;
  for (const [type, handler] of handlers) node.on(type, handler);
}

const ends = [TOUCH_END, TOUCH_CANCEL];

/** Settles with the first touch on a thing, also one that pulls at it. */
export const touched = (thing: Node): Promise<void> =>
  new Promise((resolve) => {
    const answer = () => {
      for (const type of ends) thing.off(type, answer);
      resolve();
    };
    for (const type of ends) thing.on(type, answer);
  });

/** Waits for the player's choice: the first tap decides, and none of them is heard any more. Settles with its index. */
export function choose(buttons: readonly Node[]): Promise<number> {
  return new Promise((resolve) => {
    const taps = buttons.map((button, i) => () => {
      if (button.getComponent(Button)?.interactable === false) return;
      buttons.forEach((other, k) => {
        other.off(TOUCH_END, taps[k]);
      });
      resolve(i);
    });
    buttons.forEach((button, i) => {
      button.on(TOUCH_END, taps[i] as () => void);
    });
  });
}

export interface Stretch {
  /** What the part has to reach. */
  readonly goal: Node;
  /** What reaches it, where that is not the whole part. */
  readonly foot?: Node;
  /** The way the part grows from its anchor: to its right, or downward. */
  readonly along: 'right' | 'down';
  /** Asked at the release: whether it counts now. */
  readonly counts?: () => boolean;
  /** The finger goes down, or lets go. */
  readonly held?: (isHeld: boolean) => void;
  /** Once, at the release. It says whether the part stays as long as it is. */
  readonly done: () => boolean;
}

/** Pulls a part of the scene out like rubber: its length and direction follow the finger. It springs back if it misses. */
export function stretch(grip: Node, part: Node, { goal, foot = part, along, counts = () => true, held, done }: Stretch): void {
  const key = along === 'right' ? 'width' : 'height';
  const rest = { length: part[key], angle: part.angle };
  const hand = grip.addComponent(new InHand());

  const grab = ({ finger }: Touch) => {
    hand.finger = finger;
    held?.(true);
    return true;
  };
  const move = ({ location }: Touch) => {
    const to = (part.parent as Node).fromStage(location);
    part[key] = distance(part.position, to) / Math.abs(along === 'right' ? part.scaleX : part.scaleY);
    part.angle = (Math.atan2(to.y - part.y, to.x - part.x) * 180) / Math.PI + (along === 'right' ? 0 : 90);
  };
  const springBack = () => {
    part[key] = rest.length;
    part.angle = rest.angle;
  };
  const drop = (touch: Touch) => {
    hand.finger = null;
    held?.(false);
    if (isTap(touch)) {
      springBack();
      return hop(part);
    }
    if (!counts() || !overlaps(areaOf(foot), areaOf(goal))) {
      springBack();
      return never(part);
    }
    stopListening();
    if (!done()) springBack();
  };
  const lose = () => {
    hand.finger = null;
    held?.(false);
    springBack();
  };
  const stopListening = hold(grip, { grab, move, drop, lose });
}
