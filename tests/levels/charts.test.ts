/*
 * Drags portraits from the tray onto a chart and watches two things after each drop: how far the
 * plan has come, and whether the error sound was played. The moves build on each other, so their
 * order matters.
 */
import { expect, test, vi } from 'vitest';
import { ChartCtrl } from '../../src/levels/toolkit/families/charts/ChartCtrl';
import { AudioManager } from '../../src/script/manager/AudioManager';
import { enter, inTheGame } from './enter';

inTheGame();

test('a chart takes a portrait only in its own slot, and only once the line leads there', { timeout: 60_000 }, async () => {
  const player = await enter('106', '106_lv_1');
  const chart = player.root.getComponent(ChartCtrl) as ChartCtrl;
  const heard = vi.spyOn(AudioManager, 'playEffect');
  const put = async (who: string, to: string) => {
    // Forgets the sounds of the move before, so that an error is charged to its own drop.
    heard.mockClear();
    await player.drag(`tray/content/item ${who}`, to);
    await player.wait(0.6);
    return [chart.plan, heard.mock.calls.some(([name]) => name === 'ef_012_fxc_err')];
  };
  expect(await put('爷爷', 'map/slot 爷爷')).toEqual([0, true]);
  expect(await put('妈妈', 'map/slot 爸爸')).toEqual([0, true]);
  // Dropped on no slot at all, it goes without an error.
  expect(await put('爸爸', 'tray/content/item 爷爷')).toEqual([0, false]);
  expect(await put('爸爸', 'map/slot 爸爸')).toEqual([1, false]);
  // The very move that was refused at first is taken now, since the plan has reached 1.
  expect(await put('爷爷', 'map/slot 爷爷')).toEqual([2, false]);
});
