// Runs in the page, on the very modules that the game runs on.
import { clock, instantiate, type Node, type Point, runSteps, stage } from '../../src/engine';
import { levelBundles } from '../../src/levels';
import { LevelCtrl } from '../../src/levels/toolkit/LevelCtrl';
import { Player, type Plays } from '../../src/levels/toolkit/Player';
import { rehearse, settle } from '../../src/levels/toolkit/rehearse';
import { PrefabManager } from '../../src/script/manager/PrefabManager';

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
  await settle(() => stage.find('Canvas/PreStartUI') !== null, 'the title');
  const player = new Player(stage.get('Canvas'), pass);
  await player.wait(1);
  return player;
}

export async function toList(): Promise<Player> {
  const player = await toTitle();
  await player.tap('PreStartUI/btn_start');
  await player.wait(1);
  return player;
}

/** Opens a popup over a level. */
export async function toPopup(name: string): Promise<void> {
  const player = await rehearse('empty', 'empty', (level) => new Player(level, pass));
  await player.wait(1);
  const popup = PrefabManager.createPrefab(name);
  if (!popup) throw new Error(`there is no popup "${name}"`);
  stage.get('Canvas/game').addChild(instantiate(popup));
  await player.wait(1.5);
}

/**
 * Plays a bundle's levels to the end, and takes pictures of their beginnings, of some touches and of the outcomes. `closely`
 * leaves nothing out, and loses them too.
 */
export async function play(bundle: string, closely: boolean): Promise<void> {
  const { default: plays } = (await import(/* @vite-ignore */ `/src/levels/${bundle}/play.ts`)) as { default: Plays | readonly Plays[] };
  const names = Object.keys((await levelBundles[bundle]?.())?.templates ?? {});
  for (const [i, ways] of [plays].flat().entries()) {
    const name = names[i] as string;
    for (const way of closely ? (['win', 'lose'] as const) : (['win'] as const)) {
      const camera = new Camera(names.length > 1 ? `${name} ${way}` : way, closely);
      const player = await rehearse(bundle, name, (level) => new FollowedPlayer(level, camera));
      await player.wait(1);
      await ways[way](player);
      await player.end();
    }
  }
}

class FollowedPlayer extends Player {
  private touches = 0;

  constructor(level: Node, camera: Camera) {
    super(level, async (steps) => {
      await pass(steps);
      await camera.look(this.touches, level.getComponent(LevelCtrl)?.decided ?? false);
    });
  }

  override down(at: Point): number {
    this.touches++;
    return super.down(at);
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
