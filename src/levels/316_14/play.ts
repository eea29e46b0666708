/*
 * Plays the level through to its win by dragging things as a finger would. Icons from the bar go
 * through one helper, which scrolls the bar first, while things that lie in a page are dragged
 * directly. It never turns a page itself: it waits until the next one stands in the middle before
 * it touches anything there.
 */
import type { Point } from '../../engine';
import { type Player, plays } from '../toolkit/play/Player';

/** Half of the screen, with an icon's breadth to spare. */
const EDGE = 460;

/** Things that are laid beside whoever wishes for them, by their ids. */
const laid: Readonly<Record<number, Point>> = { 12: { x: -276, y: -440 }, 31: { x: -378, y: -430 }, 34: { x: 420, y: 280 } };

async function give(player: Player, id: number): Promise<void> {
  const icon = `bottom/content/icon_${id}`;
  await player.until(() => player.find('bottom').activeInTree, 'there is no bar');
  while (Math.abs(player.place(icon).x) > EDGE) {
    const way = player.place(icon).x > 0 ? -300 : 300;
    await player.swipe(player.place('bottom'), { x: way, y: 0 });
    await player.wait(0.8);
  }
  // Id 23 has no entry in the table, so it is dropped on character 2 of page 2; id 12 goes to its
  // own point instead.
  await player.drag(icon, laid[id] ?? `pageView/pages/page_${Math.floor(id / 10)}/character_${Math.floor(id / 10)}/looks/look0`);
}

export default plays({
  win: async (player) => {
    const pages = ['page_1', 'page_2', 'page_3'].map((page) => `pageView/pages/${page}`);
    const shown = (i: number) => player.until(() => Math.abs(player.place(pages[i] as string).x) < 1, `page ${i + 1} does not show`);
    // Ice is the last thing he needs.
    await player.drag('bottom/content/icon_22', `${pages[0]}/character_1/looks/look0`);
    for (const id of [11, 12, 13, 14]) await give(player, id);
    await player.drag(`${pages[0]}/handkerchief`, `${pages[0]}/roadSign/board`);
    await shown(1);
    // The chair is a child of the wall, which starts hidden, so the hammer goes first.
    await player.drag(`${pages[1]}/hammer`, `${pages[1]}/wall`);
    await player.drag(`${pages[1]}/wall/zuozi`, `${pages[1]}/character_2/looks/look0`);
    for (const id of [21, 22, 23, 24]) await give(player, id);
    await shown(2);
    await player.drag(`${pages[2]}/goldLeaf`, `${pages[2]}/monkeyCard`);
    await player.drag(`${pages[2]}/goldMulberry`, `${pages[2]}/character_3/looks/look0`);
    for (const id of [31, 32, 33, 34]) await give(player, id);
  },
});
