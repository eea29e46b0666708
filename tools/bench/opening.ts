import type { Browser } from 'playwright-core';
import type { Node } from '../../src/engine';
import { Game } from '../browser/game';
import { likeACheapPhone } from './phone';

const card = 'Canvas/level/board/pages/content/ItemPage/levelItem';

/** A level's bundle and its template. */
export type Level = readonly [bundle: string, template: string];

export interface Opening {
  /** Milliseconds from the tap to the frame that shows the level. */
  readonly time: number;
  /** Drawn for it. */
  readonly textures: number;
  readonly bytes: number;
  /** The longest frame of its first two seconds, in ms. */
  readonly longest: number;
}

/** How soon levels open on a cheap phone that has shown the list for a few seconds. */
export async function measureOpenings(browser: Browser, url: string, levels: readonly Level[]): Promise<Opening[]> {
  const game = await Game.open(browser, url, { before: () => localStorage.setItem('firstenter', '1') });
  await likeACheapPhone(game.page);
  await game.restart();
  await game.click('Canvas/PreStartUI/btn_start');
  const openings: Opening[] = [];
  for (const level of levels) {
    await game.page.waitForTimeout(4000);
    openings.push(await open(game, level));
    await game.click('Canvas/game/corner/btn_exit');
    await game.run(1);
    await game.click('Canvas/game/exitLayer/animationNode/btn_exit');
  }
  await game.close();
  return openings;
}

/** Enters a level by the first card, whichever that stands for. */
async function open(game: Game, level: Level): Promise<Opening> {
  const { x, y } = await game.shown(card);
  await game.page.mouse.move(x, y);
  await game.page.mouse.down();
  const watching = await game.page.evaluateHandle(
    ([card, [localRes, preName]]) => {
      const root = globalThis.__PIXI_APP__?.stage.children[0] as unknown as { node: Node };
      const scene = root.node.child(0);
      const { record } = scene.get(card).getComponent('levelItem') as unknown as { record: object };
      Object.assign(record, { localRes, preName });
      const frame = () => new Promise(requestAnimationFrame);
      const before = { ...globalThis.sent };
      const measure = async () => {
        const tapped = await new Promise<number>((resolve) =>
          addEventListener('pointerup', () => resolve(performance.now()), { once: true, capture: true }),
        );
        while (!scene.find('Canvas/game/levelContent')?.children.length) {
          if (performance.now() > tapped + 60_000) throw new Error(`${preName} does not open`);
          await frame();
        }
        // The frame that shows it ends before the next one's callbacks.
        await frame();
        const shown = performance.now();
        const textures = globalThis.sent.textures - before.textures;
        const bytes = globalThis.sent.bytes - before.bytes;
        let longest = 0;
        for (let last = shown, now = shown; now < shown + 2000; last = now) {
          await frame();
          now = performance.now();
          longest = Math.max(longest, now - last);
        }
        return { time: shown - tapped, textures, bytes, longest };
      };
      return { done: measure() };
    },
    [card, level] as const,
  );
  await game.page.mouse.up();
  return watching.evaluate(({ done }) => done);
}
