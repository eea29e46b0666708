import type { Node } from '../../../engine';
import type { Player } from '../play/Player';

/** Seconds before the gates arrive in which the character has to be in place. */
const EARLY = 0.6;

/**
 * Holds the character and steers it under what falls, the lowest first. For each pair of gates a letter says where to
 * stand: L, R, or 0 to let go.
 */
export async function catching(player: Player, gates: string, helps: (item: Node) => boolean = () => true): Promise<void> {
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
  const reachable = (item: Node) => helps(item) && role.get('rect').stageBox().y < item.toStage().y;

  for (const gate of gates) {
    while (!gatesCome()) {
      const [next] = player
        .find('dropNode')
        .children.filter(reachable)
        .sort((one, other) => one.y - other.y);
      await go(next?.x ?? 0);
    }
    await player.wait(3 - EARLY);
    if (gate === '0') player.lift(finger, place);
    else await go(gate === 'L' ? -160 : 160);
    await player.until(() => !gatesCome(), 'the gates never arrive');
    if (gate !== '0') continue;
    place = player.place(role);
    finger = player.down(place);
  }
}
