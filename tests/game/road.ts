import { clock, input, onError, runSteps, stage, store } from '../../src/engine';
import { registerGame } from '../../src/game';
import { Player } from '../../src/levels/toolkit/play/Player';
import { settle } from '../../src/levels/toolkit/play/rehearse';
import { GameGlobal } from '../../src/script/adapter/GameGlobal';
import { GameData } from '../../src/script/config/GameData';
import { AssetManager } from '../../src/script/manager/AssetManager';
import { AudioManager } from '../../src/script/manager/AudioManager';
import { bus } from '../../src/script/manager/ListenerManager';

/** What a text store holds at the beginning of a run. */
export type Stored = Readonly<Record<string, string>>;

/** Starts the whole game without a screen, and waits for the title. */
export async function startGame(stored: Stored = { firstenter: '1' }): Promise<Player> {
  for (const service of [stage, clock, input, GameData, GameGlobal, AudioManager, AssetManager]) service.reset();
  bus.removeAll();
  onError((error) => {
    throw error;
  });
  store.use(null);
  for (const [key, text] of Object.entries(stored)) store.set(key, text);
  registerGame();
  await stage.open('loading');
  await settle(() => stage.find('Canvas/PreStartUI') !== null, 'the title');
  // The game fetches it while the title shows. A level that is entered at once might have to wait for it.
  await AssetManager.getLocalBundle();
  await runSteps(5);
  return new Player(stage.get('Canvas'));
}
