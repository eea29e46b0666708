/*
 * Boots the page: patches old browsers first, since imports run in order, then wires storage and
 * sound, starts the display and opens the loading scene.
 */
import './oldPhones';
import { audio, stage, store } from './engine';
import { startDisplay } from './engine/render';
import { speaker, unlock } from './engine/speaker';
import { registerGame } from './game';

/** Some browsers refuse even to name a store that is forbidden. */
function deviceStore(): Storage | null {
  try {
    return localStorage;
  } catch {
    return null;
  }
}

async function start(host: HTMLElement): Promise<void> {
  store.use(deviceStore());
  audio.speaker = speaker;
  // Browsers hold sound back until the user has made a gesture.
  for (const touch of ['pointerup', 'keydown']) addEventListener(touch, unlock);
  registerGame();
  await startDisplay(host);
  try {
    await stage.open('loading');
    offerRetry(false);
  } catch (error) {
    // The display runs by now, so a scene that fails to open leads to a retry, not to the message
    // below.
    console.error(error);
    offerRetry();
  }
  clearTimeout(patience);
}

const host = document.getElementById('game') as HTMLElement;
start(host).catch((error: unknown) => {
  console.error(error);
  clearTimeout(patience);
  host.textContent = '游戏打不开，请换一个浏览器或更新系统后再试。';
});
