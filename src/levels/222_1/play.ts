import { plays } from '../toolkit/play/Player';

const granny = 'oldGrannyTouchNode';

export default plays({
  win: async (player) => {
    await player.drag('shelf/item_5', granny);
    await player.drag(granny, { x: 0, y: -280 });
    // She keeps the footbridge for the way back.
    await player.drag(granny, 'footbridge');
    await player.drag('shelf/item_1', 'aroundHer');
    await player.drag('shelf/item_2', granny);
    await player.drag(granny, 'swing_targetNode');
    await player.drag('shelf/item_4', granny);
    await player.drag('shelf/item_7', 'besideSun');
    // At once: the light has not turned green again.
    await player.drag('shelf/item_5', 'lights');
    await player.drag('shelf/item_6', granny);
    await player.drag('shelf/item_8', granny);
  },
});
