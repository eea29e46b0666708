import type { Node } from '../../src/engine';
import type { LevelRecord } from '../../src/script/config/record';
import type { Game } from '../../tools/browser/game';

/** Small pages do for most tests: every pixel is drawn in software. */
export const small = { width: 180, height: 400 };

/** The very first start brings a red packet, which would cover the title. */
export const notTheFirstStart = (): void => localStorage.setItem('firstenter', '1');

/** The first card of the list. */
export const card = 'Canvas/level/board/pages/content/ItemPage/levelItem';

export async function openList(game: Game): Promise<void> {
  await game.click('Canvas/PreStartUI/btn_start');
  await game.run(0.5);
}

/** Makes the first card open any level. */
export const deal = (game: Game, level: LevelRecord): Promise<void> =>
  game.page.evaluate(
    ([card, level]) => {
      const root = globalThis.__PIXI_APP__?.stage.children[0] as unknown as { node: Node };
      const { record } = root.node.child(0).get(card).getComponent('levelItem') as unknown as { record: object };
      Object.assign(record, level);
    },
    [card, level] as const,
  );

/**
 * Enters the level of the first card, or comes to the offer to try again. The game's time stands while a level is fetched:
 * it runs so much faster here that the game would give the level up.
 */
export async function enterLevel(game: Game): Promise<void> {
  await game.click(card);
  await game.page.waitForFunction(() => {
    const root = globalThis.__PIXI_APP__?.stage.children[0] as unknown as { node: Node };
    const host = root.node.child(0).get('Canvas/game');
    return host.get('levelContent').children.length > 0 || host.get('lost').active;
  });
  await game.shown('Canvas/game/corner/btn_exit');
}

/** Back to the list. */
export async function leaveLevel(game: Game): Promise<void> {
  await game.click('Canvas/game/corner/btn_exit');
  await game.run(0.5);
  await game.click('Canvas/game/exitLayer/animationNode/btn_exit');
  await game.run(0.5);
}

/** Works through a list on several pages side by side. */
export async function sideBySide<T>(list: readonly T[], work: (next: () => T | undefined) => Promise<void>): Promise<void> {
  const waiting = [...list].reverse();
  await Promise.all(Array.from({ length: Math.min(4, list.length) }, () => work(() => waiting.pop())));
}
