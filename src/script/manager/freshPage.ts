import { Platforms_Android } from '../../ADManger/Platforms_Android';
import { clock, store } from '../../engine';

/** Under this the next page finds what it is told. Other tabs don't. */
const HANDOVER = 'handover';

/** Seconds in which the server has to answer. */
const PATIENCE = 2;

/** Whether the server gives out the game just now: otherwise whoever leaves the page loses it. */
async function isServed(): Promise<boolean> {
  const page = await fetch(location.href, { cache: 'no-store' });
  return page.ok && (await page.text()).includes('id="game"');
}

/** Whether the device holds what the player has. Where it refuses to, this page alone knows it. */
const isStored = (): boolean => Object.keys(localStorage).every((key) => localStorage.getItem(key) === store.get(key));

/**
 * Loads the page anew, for whoever asks in vain for a file: an update has taken it from the server, or it hangs, and each
 * further request would wait with the first. Says whether it does. It stays where anything would be lost with it.
 */
export async function loadAnew(handover?: object): Promise<boolean> {
  try {
    const tooLate = new Promise<false>((resolve) => clock.after(PATIENCE, () => resolve(false)));
    if (!(await Promise.race([isServed(), tooLate]))) return false;
    // The end of a video that is on its way would find nobody to pay.
    if (Platforms_Android.isAsked || !isStored()) return false;
    if (handover) sessionStorage.setItem(HANDOVER, JSON.stringify(handover));
    location.reload();
    return true;
  } catch (error) {
    console.warn('the page cannot be loaded anew:', error);
    return false;
  }
}

/** What the page before this one has left for it, once. */
export function takeHandover(): unknown {
  try {
    const text = sessionStorage.getItem(HANDOVER);
    sessionStorage.removeItem(HANDOVER);
    return text && JSON.parse(text);
  } catch {
    return null;
  }
}
