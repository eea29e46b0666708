// Runs in the page, on the very modules that the game runs on.
import { clock, instantiate, type Point, runSteps, stage } from '../../src/engine';
import { levelBundles } from '../../src/levels';
import { LevelCtrl } from '../../src/levels/toolkit/LevelCtrl';
import { type Outcome, Player, type Plays } from '../../src/levels/toolkit/Player';
import { LevelConfig } from '../../src/script/config/LevelConfig';
import { bus } from '../../src/script/manager/ListenerManager';
import { PrefabManager } from '../../src/script/manager/PrefabManager';
import { ListenerType } from '../../src/script/Struct/ListenerType';

declare global {
  /** Saves what shows. */
  var shoot: (moment: string) => Promise<void>;
}

/** Steps without drawing, and now and then a turn for the browser, since loads wait for it. */
async function pass(steps: number): Promise<void> {
  await runSteps(steps);
  if (clock.step % 8 >= steps) return;
  const { port1, port2 } = new MessageChannel();
  await new Promise((resolve) => {
    port1.onmessage = resolve;
    port2.postMessage(null);
  });
  port1.close();
}

/** Waits for the title screen. */
export async function toTitle(): Promise<Player> {
  const player = new Player(stage.root, pass);
  await player.until(() => stage.find('Canvas/PreStartUI') !== null, 'the title does not show');
  await player.wait(1);
  return new Player(stage.get('Canvas'), pass);
}

export async function toList(): Promise<Player> {
  const player = await toTitle();
  await player.tap('PreStartUI/btn_start');
  await player.wait(1);
  return player;
}

/** Enters a level through the list, where it takes the place of the first one. */
async function toLevel(bundle: string, template: string): Promise<void> {
  const record = LevelConfig.flat().find((level) => level.localRes === bundle && level.preName === template);
  Object.assign(LevelConfig[0]?.[0] ?? {}, { localRes: bundle, preName: template, level: template, ...record });
  const player = await toList();
  await player.tap('level/board/pages/content/ItemPage/levelItem');
  const content = stage.get('Canvas/game/levelContent');
  await player.until(() => content.children.length > 0, `"${template}" does not load`);
}

/** Opens a popup over a level. */
export async function toPopup(name: string): Promise<void> {
  await toLevel('empty', 'empty');
  const player = new Player(stage.root, pass);
  await player.wait(1);
  const popup = PrefabManager.createPrefab(name);
  if (!popup) throw new Error(`there is no popup "${name}"`);
  stage.get('Canvas/game').addChild(instantiate(popup));
  await player.wait(1.5);
}

/**
 * Plays one of a bundle's levels to its end, and takes pictures of its beginning, of some touches and of the outcome.
 * `closely` leaves nothing out. Returns how many levels the bundle has.
 */
export async function play(bundle: string, index: number, way: 'win' | 'lose', closely: boolean): Promise<number> {
  const { default: plays } = (await import(/* @vite-ignore */ `/src/levels/${bundle}/play.ts`)) as { default: Plays | readonly Plays[] };
  const names = Object.keys((await levelBundles[bundle]?.())?.templates ?? {});
  const name = names[index] as string;
  await toLevel(bundle, name);
  const level = stage.get('Canvas/game/levelContent').child(0);
  const camera = new Camera(names.length > 1 ? `${name} ${way}` : way, closely);
  const player = new FollowedPlayer(level, async (steps) => {
    await pass(steps);
    await camera.look(player.touches, level.getComponent(LevelCtrl)?.decided ?? false);
  });
  bus.register(ListenerType.SUCCESS_LAYER, player, () => player.note('won'));
  bus.register(ListenerType.FAIL_LAYER, player, () => player.note('lost'));
  await player.wait(1);
  await ('win' in plays ? plays : (plays[index] as Plays))[way](player);
  await player.end();
  return names.length;
}

class FollowedPlayer extends Player {
  touches = 0;

  override down(at: Point): number {
    this.touches++;
    return super.down(at);
  }

  note(outcome: Outcome): void {
    this.outcome ??= outcome;
  }
}

/** Seconds between two pictures of a level that is followed closely. */
const CLOSELY = 4;
/** Seconds until the mark of an outcome has grown. */
const MARKED = 0.7;

/** Decides when to take a picture while a level runs. */
class Camera {
  private readonly begun = clock.time;
  private touches = 0;
  private touchedAt = 0;
  private decidedAt = 0;
  private last = 0;

  constructor(
    private readonly name: string,
    private readonly closely: boolean,
  ) {}

  async look(touches: number, decided: boolean): Promise<void> {
    const { time } = clock;
    if (touches > this.touches) {
      this.touches = touches;
      // Of a long level, the first touches and ever fewer of the later ones.
      if (this.closely || Number.isInteger(Math.log2(touches))) this.touchedAt = time;
    }
    if (decided) this.decidedAt ||= time;
    if (!this.last) await this.shoot('start');
    else if (this.decidedAt && this.last < this.decidedAt + MARKED) {
      if (time >= this.decidedAt + MARKED) await this.shoot('end');
    } else if (this.touchedAt && time >= this.touchedAt + 0.05) await this.shoot(`touch ${touches}`);
    else if (this.closely && !this.decidedAt && touches > 0 && time > this.last + CLOSELY) await this.shoot('');
  }

  private async shoot(moment: string): Promise<void> {
    this.touchedAt = 0;
    this.last = clock.time;
    await shoot(`${this.name} ${(clock.time - this.begun).toFixed(1)} s ${moment}`.trim());
  }
}
