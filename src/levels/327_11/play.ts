import { plays } from '../toolkit/play/Player';
import { remarks } from './lines';

/** Where those are that something hides. */
const behind: Readonly<Record<string, string>> = {
  manInWall: 'wall/manInWall',
  deliveryMan: 'door/deliveryMan',
  outside: 'windowNode/outside',
  toilet: 'bathroomDoor/toilet',
  manInShower: 'bathroomDoor/manInShower',
};

export default plays({
  async win(player) {
    // A cat is no mop yet, as long as the bucket is empty.
    await player.drag('cat', 'mopBucket');
    await player.drag('dirtyClothes/garment0', 'door');
    for (const opener of ['door', 'windowNode', 'bathroomDoor']) await player.tap(opener);
    await player.drag('hammer', 'wall');
    for (const [i, name] of Object.keys(remarks).entries()) await player.drag(`dirtyClothes/garment${i}`, behind[name] ?? name);
    await player.drag('cat', 'mopBucket');
  },
});
