import { type Player, plays } from '../toolkit/play/Player';

/** By the scenes, in the order in which things go into them. */
const order = [
  [100, 101, 110, 111],
  [200, 210, 211],
  [300, 310],
  [400, 410, 411, 412, 413],
];

const put = async (player: Player, id: number) => {
  const scene = `showNodeMask/scenes/scene${Math.floor(id / 100) - 1}`;
  await player.until(() => Math.abs(player.place(scene).x) < 1, `"${scene}" does not show`);
  const tray = id % 100 < 10 ? 'tray_role/layout_role/item_role_' : 'tray_prop/layout_prop/item_prop_';
  return player.drag(`${tray}${id}`, `${scene}/targetNode_${id}`);
};

export default plays({
  win: async (player) => {
    // The television wants somebody to watch it, and who watches a film does not go fishing.
    await put(player, 110);
    await put(player, 100);
    await player.drag('tray_prop/layout_prop/item_prop_210', 'showNodeMask/scenes/scene0/piece_100');
    await put(player, 101);
    // The lamp has to wait for the television.
    await put(player, 111);
    for (const id of order.flat().filter((id) => id !== 100 && id !== 101)) await put(player, id);
  },
});
