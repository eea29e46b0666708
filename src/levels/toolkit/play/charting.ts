import { stage } from '../../../engine';
import { ChartCtrl, Level_106_Icon } from '../families/ChartCtrl';
import type { Player } from './Player';

/** Places one portrait after another: always the first in sight that belongs to an open slot. The tray moves on by its names. */
export async function fillsChart(player: Player): Promise<void> {
  const level = player.root.getComponent(ChartCtrl) as ChartCtrl;
  const missing = () => level.content.getComponentsInChildren(Level_106_Icon).filter(({ node }) => node.active);
  while (missing().length > 0) {
    const next = missing().find(({ node, rect }) => rect.activeInTree && Math.abs(player.place(node).x) < stage.width / 2);
    if (next) await player.drag(next.node, next.rect);
    else {
      const shown = missing().find(({ node }) => Math.abs(player.place(node).x) < stage.width / 3);
      if (!shown) throw new Error('the tray is empty');
      await player.swipeLeft(shown.node.get('biaoqian'));
    }
    await player.wait(0.6);
  }
}
