import { assets, clock, type Node, runSteps, stage } from '../../../engine';
import { GameGlobal } from '../../../script/adapter/GameGlobal';
import { LevelConfig, PopularLevelConfig } from '../../../script/config/LevelConfig';
import type { LevelRecord } from '../../../script/config/record';
import { hideScreen, showScreen } from '../../../script/layer/screens';
import { bus } from '../../../script/manager/ListenerManager';
import { ListenerType } from '../../../script/Struct/ListenerType';
import { Player } from './Player';

/** Lets game time pass while something loads, which takes real turns of the event loop. */
export async function settle(until: () => boolean, what: string): Promise<void> {
  const end = Date.now() + 20_000;
  while (!until()) {
    if (Date.now() > end) throw new Error(`${what} did not come`);
    await new Promise((resolve) => setTimeout(resolve, 0));
    await runSteps(1);
  }
}

const recordOf = (bundle: string, template: string): LevelRecord =>
  [...LevelConfig.flat(), ...PopularLevelConfig].find((level) => level.preName === template) ?? {
    ...(LevelConfig[0]?.[0] as LevelRecord),
    localRes: bundle,
    preName: template,
    level: template,
    answer: template,
  };

/** Enters a level of the running game, also one that is locked or not in the list, and gives back a player for it. */
export async function rehearse<P extends Player>(bundle: string, template: string, play: (level: Node) => P): Promise<P> {
  await settle(() => stage.find('Canvas/PreStartUI') !== null && clock.step > 0, 'the title');
  // Fetched and drawn beforehand: the game gives up on what takes long, and its time does not wait for a busy machine.
  const { value: files } = await assets.openBundle(bundle);
  await files?.load(template);
  GameGlobal.currLevelData = recordOf(bundle, template);
  GameGlobal.currLevelIsPopularLevel = false;
  for (const screen of ['PreStartUI', 'main', 'level'] as const) hideScreen(screen);
  showScreen('game');
  const content = stage.get('Canvas/game/levelContent');
  await settle(() => content.children.length > 0, `level "${template}"`);
  // A level that locks the player out at first does so when it starts.
  await runSteps(2);
  const player = play(content.child(0));
  bus.removeBy(ListenerType.SUCCESS_LAYER, Player);
  bus.removeBy(ListenerType.FAIL_LAYER, Player);
  bus.register(ListenerType.SUCCESS_LAYER, Player, () => Object.assign(player, { outcome: 'won' }));
  bus.register(ListenerType.FAIL_LAYER, Player, () => Object.assign(player, { outcome: 'lost' }));
  return player;
}
