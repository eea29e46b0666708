import { beforeEach, expect, test, vi } from 'vitest';
import { runSteps, stage, store } from '../../src/engine';
import type { Player } from '../../src/levels/toolkit/Player';
import { GameData } from '../../src/script/config/GameData';
import { LevelConfig } from '../../src/script/config/LevelConfig';
import { settle, startGame } from './road';

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  // The empty level stands in for the first one of the list.
  Object.assign(LevelConfig[0]?.[0] ?? {}, { localRes: 'empty', preName: 'empty', answer: '点成功。' });
});

const level = () => stage.find('Canvas/game/levelContent')?.children[0] ?? null;
const popup = () => stage.get('Canvas/game').children.findLast((child) => child.name.endsWith('Layer'))?.name;
const saved = (key: string) => JSON.parse(store.get(key));

async function enterFirstLevel(player: Player): Promise<void> {
  await player.tap('PreStartUI/btn_start');
  await player.wait(0.5);
  await player.tap('level/board/pages/content/ItemPage/levelItem');
  await settle(() => level() !== null);
}

test('from the title to a solved level, its reward and the next one', async () => {
  const player = await startGame();
  await enterFirstLevel(player);
  await player.tap('game/levelContent/empty/win');
  await player.until(() => popup() === 'resultLayer', 'no result');
  await player.wait(0.5);
  expect([saved('levelDate')[0][0].pass, saved('levelDate')[0][1].unlock, store.get('Lv_COMP_TIME')]).toEqual([true, true, '1']);
  expect(stage.find('Canvas/redpacketLayer')).not.toBeNull();
  stage.get('Canvas/redpacketLayer').destroy();
  await player.tap('game/resultLayer/animationNode/btn_normal');
  expect([saved('Find').gold, saved('Find').key, popup()]).toEqual([100, 1, 'boxLayer']);
  await player.wait(0.5);
  await player.tap('game/boxLayer/animationNode/btn_continue');
  await runSteps(10);
  expect(GameData.currectlevel).toBe(2);
});
