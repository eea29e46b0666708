import { contains, stage } from '../../../../engine';
import type { Player } from '../../play/Player';
import { ChartCtrl, Level_106_Icon } from './ChartCtrl';

/** Places one portrait after another: always the first in sight that belongs to an open slot. The tray is pulled by the names below the portraits. */
export async function fillsChart(player: Player): Promise<void> {
  const level = player.root.getComponent(ChartCtrl) as ChartCtrl;
  const missing = () => level.content.getComponentsInChildren(Level_106_Icon).filter(({ node }) => node.active);
  while (missing().length > 0) {
    const next = missing().find(({ node, rect }) => rect.activeInTree && Math.abs(player.place(node).x) < stage.width / 2);
    if (next) {
      const chart = level.rect.stageBox();
      // A long chart is pushed up to its end, or back down.
      while (!contains(chart, player.place(next.rect))) {
        const below = player.place(next.rect).y < chart.y;
        await player.swipe('map/sc', { x: 0, y: below ? 300 : -300 });
        await player.wait(1);
      }
      await player.drag(next.node, next.rect);
    } else {
      const shown = missing().find(({ node }) => Math.abs(player.place(node).x) < stage.width / 3);
      if (!shown) throw new Error('the tray is empty');
      await player.swipeLeft(shown.node.get('biaoqian'));
    }
    await player.wait(0.6);
  }
}
