import type { Node } from '../../../../engine';
import type { Player } from '../../play/Player';
import { FallingItem } from './FallingItem';

/** Seconds before the gates arrive in which the character has to be in place. */
const EARLY = 0.6;
/** From the middle of a lane to a place where nothing hits. */
const ASIDE = 80;

/** Where to stand: left, right, or let go. */
export type Side = 'L' | 'R' | '0';

/**
 * Holds the character, steers it under what helps and away from all else. For each pair of gates a letter says where to
 * stand; where the gates are drawn by lot, a function looks at them.
 */
export async function catching(player: Player, gates: string | (() => Side), helps: (item: Node) => boolean = () => true): Promise<void> {
  const role = player.find('role');
  const plate = player.find('gates/plate');
  const level = role.parent as Node;
  // The first touch waits until the character can be moved.
  await player.tap(role);
  let place = player.place(role);
  let finger = player.down(place);
  const go = async (x: number) => {
    const from = place;
    place = { x: level.toStage({ x, y: 0 }).x, y: from.y };
    await player.glide(finger, from, place, 8);
  };
  const gatesCome = () => plate.activeInTree && plate.opacity === 255;
  const reachable = (item: Node) => item.y > (item.getComponent(FallingItem)?.triggey2 ?? 0);

  for (let i = 0; player.outcome === null && (typeof gates !== 'string' || i < gates.length); i++) {
    while (!gatesCome()) {
      if (player.outcome) return;
      const [next] = player
        .find('dropNode')
        .children.filter(reachable)
        .sort((one, other) => one.y - other.y);
      const x = next?.x ?? 0;
      await go(!next || helps(next) ? x : x > 0 ? x - ASIDE : x + ASIDE);
    }
    const side = typeof gates === 'string' ? gates[i] : gates();
    await player.wait(3 - EARLY);
    if (side === '0') player.lift(finger, place);
    else await go(side === 'L' ? -160 : 160);
    await player.until(() => !gatesCome() || player.outcome !== null, 'the gates never arrive');
    if (side !== '0') continue;
    place = player.place(role);
    finger = player.down(place);
  }
}
