import { type Player, type Plays, plays } from '../../play/Player';

/** Who stands before the door, and what is tapped on them, in this order. */
export interface Knocker {
  readonly visitor: string;
  readonly taps: readonly string[];
  /** Somebody who has to be provoked before this tap. */
  readonly provokedAt?: string;
}

/** Pans until a find lies well within the peephole. */
async function bringIntoView(player: Player, spot: string): Promise<void> {
  const hole = player.place('catEyeNode/view');
  for (let tries = 0; tries < 8; tries++) {
    const { x, y } = player.place(spot);
    const way = { x: hole.x - x, y: hole.y - y };
    if (Math.hypot(way.x, way.y) < 300) return;
    const share = Math.min(1, 320 / Math.hypot(way.x, way.y));
    const to = { x: hole.x + way.x * share, y: hole.y + way.y * share };
    const finger = player.down(hole);
    await player.glide(finger, hole, to, 12);
    await player.wait(0.2);
    player.lift(finger, to);
    await player.wait(0.3);
  }
}

async function examine(player: Player, { visitor, taps, provokedAt }: Knocker): Promise<void> {
  const path = `catEyeNode/view/scene/${visitor}`;
  await player.until(() => player.find('iconBarNode').active, 'the search does not begin');
  await player.wait(1);
  for (const tap of taps) {
    if (tap === provokedAt) {
      await player.until(() => player.find(path).angle !== 0, `"${visitor}" keeps calm`);
      await player.tap(path);
    }
    await bringIntoView(player, `${path}/${tap}`);
    await player.tap(`${path}/${tap}`);
  }
}

/** Wins by looking at everybody closely and opening to nobody, and loses by opening to one of them. */
export function knocking(opening: (player: Player) => Promise<void>, knockers: readonly Knocker[], opensTo: number): Plays {
  const receive = async (player: Player, opens: number) => {
    await opening(player);
    for (const [i, knocker] of knockers.slice(0, opens + 1).entries()) {
      await player.tap('doorNode/door');
      await examine(player, knocker);
      await player.until(() => player.find('optionNode').opacity === 255, 'no answers to choose from');
      await player.tap(`optionNode/answer${i === opens ? 1 : 0}`);
    }
  };
  return plays({ win: (player) => receive(player, knockers.length), lose: (player) => receive(player, opensTo) });
}
