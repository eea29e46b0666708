import { Platforms_Android } from '../../ADManger/Platforms_Android';
import { clock, store } from '../../engine';

/** Keys in this tab's own storage: what is passed on to the next page, and when the page was last loaded anew for a file. */
const HANDOVER = 'handover';
const SINCE = 'since-';

/** Minutes before the page may be loaded anew once more for the same file: on a slow line it would begin again each time. */
const STAYS = 5;

/** Whether the server gives out the game just now: otherwise whoever leaves the page loses it. */
async function isServed(): Promise<boolean> {
  const page = await fetch(location.href, { cache: 'no-store' });
  return page.ok && (await page.text()).includes('id="game"');
}

/**
 * Loads the page anew, for whoever has asked twice in vain for a file: an update has taken it from the server, or it hangs.
 * Once the server answers, `handover` gives what the next page is told, or null if the file has come meanwhile. The page stays
 * where anything would be lost with it: the pay for a video, or what the device does not hold.
 */
export async function loadAnew(file: string, handover: () => object | null): Promise<void> {
  try {
    if (clock.now() - Number(sessionStorage.getItem(SINCE + file)) < STAYS * 60_000 || !(await isServed())) return;
    const told = !Platforms_Android.isAsked && store.isKept && handover();
    if (!told) return;
    sessionStorage.setItem(HANDOVER, JSON.stringify(told));
    sessionStorage.setItem(SINCE + file, `${clock.now()}`);
    location.reload();
  } catch (error) {
    console.warn('the page cannot be loaded anew:', error);
  }
}

/** What the page before this one has left for it, once. */
export function takeHandover(): object | null {
  try {
    const text = sessionStorage.getItem(HANDOVER);
    sessionStorage.removeItem(HANDOVER);
    return text ? JSON.parse(text) : null;
  } catch {
    return null;
  }
}
