import { existsSync, readdirSync } from 'node:fs';
import { inside, type Subject } from './subject';

const folder = 'src/levels';

/** Every level that can be played: whoever writes one has nothing to add here. With `every`, the whole course is followed, with a picture at least every so many seconds, and lost too. */
export const levels = (every: number | null): Subject[] =>
  readdirSync(folder)
    .filter((name) => existsSync(`${folder}/${name}/play.ts`))
    .map((name) => ({
      name,
      async visit(game, shoot) {
        await game.page.exposeFunction('shoot', shoot);
        await inside(game, 'play', name, every);
      },
    }));
