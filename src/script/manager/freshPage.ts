import { Platforms_Android } from '../../ADManger/Platforms_Android';
import { store } from '../../engine';

/** Under this the next page finds what it is told. Other tabs don't. */
const HANDOVER = 'handover';

/** Whether the server gives out the game just now: otherwise whoever leaves the page loses it. */
async function isServed(): Promise<boolean> {
  const page = await fetch(location.href, { cache: 'no-store' });
  return page.ok && (await page.text()).includes('id="game"');
}

/**
 * Loads the page anew, for whoever has asked twice in vain for a file: an update has taken it from the server, or it hangs. The
 * page stays if the file comes before the server answers, or if anything would be lost: the pay for a video, or what the device
 * does not hold.
 */
export async function loadAnew(isWanted: () => boolean, handover?: object): Promise<void> {
  try {
    if (!(await isServed()) || !isWanted() || Platforms_Android.isAsked || !store.isKept) return;
    if (handover) sessionStorage.setItem(HANDOVER, JSON.stringify(handover));
    location.reload();
  } catch (error) {
    console.warn('the page cannot be loaded anew:', error);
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
