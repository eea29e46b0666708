import type { Game } from '../browser/game';
import type * as Inside from './inside';

/** Something to take pictures of. Each gets a game of its own, whose clock moves by `game.run` and by what runs inside. */
export interface Subject {
  /** Names the folder of its pictures. */
  readonly name: string;
  /** Brings the game there. `shoot` saves what the player sees at that moment, under a name of its own. */
  readonly visit: (game: Game, shoot: (moment: string) => Promise<void>) => Promise<unknown>;
}

/**
 * Calls a function of `inside.ts` in the page. The development server hands out single modules, so that they are the very
 * ones that the running game uses.
 */
export async function inside<K extends keyof typeof Inside>(game: Game, call: K, ...args: Parameters<(typeof Inside)[K]>): Promise<void> {
  const module = new URL('/tools/shots/inside.ts', game.page.url());
  // As a text: whatever runs this file would rewrite the import.
  await game.page.evaluate(`import('${module}').then((inside) => inside.${call}(...${JSON.stringify(args)})).then(() => {})`);
}
