// Runs in the page, on the very modules that the game runs on.
import { assets, clock, instantiate, type Node, type NodeDef, PageView, type Point, runSteps, stage, store, type Template } from '../../src/engine';
import { levelBundles } from '../../src/levels';
import { timeBar } from '../../src/levels/toolkit/bars/bar';
import { barOf } from '../../src/levels/toolkit/bars/bars';
import { ADDHINTLIST, LevelCtrl } from '../../src/levels/toolkit/LevelCtrl';
import { hintSteps } from '../../src/levels/toolkit/lines';
import { Player, type Plays } from '../../src/levels/toolkit/play/Player';
import { rehearse, settle } from '../../src/levels/toolkit/play/rehearse';
import { GameGlobal } from '../../src/script/adapter/GameGlobal';
import { GameData } from '../../src/script/config/GameData';
import { PopularLevelConfig } from '../../src/script/config/LevelConfig';
import type { Help } from '../../src/script/config/record';
import { Game } from '../../src/script/layer/Game';
import { levelItem } from '../../src/script/layer/levelItem';
import { waitingEndFunc, waitingFunc, waitingStartFunc } from '../../src/script/layer/waiting';
import { AssetManager } from '../../src/script/manager/AssetManager';
import { bus } from '../../src/script/manager/ListenerManager';
import { PrefabManager } from '../../src/script/manager/PrefabManager';
import { ListenerType } from '../../src/script/Struct/ListenerType';

export { showArt } from './gallery';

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
  // The pictures of the cards.
  await AssetManager.getLocalBundle();
  return player;
}

/** The curtain opens for the title. */
export async function rise(): Promise<void> {
  await settle(() => stage.find('Canvas/PreStartUI') !== null, 'the title');
  await pass(36);
  await shoot('opening');
  await pass(90);
  await shoot('open');
}

/** The first page of the list, and the last. */
export async function list(): Promise<void> {
  const player = await toTitle();
  await player.tap('PreStartUI/btn_start');
  await player.wait(1);
  await shoot('first page');
  const pages = stage.get('Canvas/level/board/pages').getComponent(PageView) as PageView;
  pages.scrollToPage(pages.getPages().length - 1, 0);
  await player.wait(1);
  await shoot('last page');
}

/** A level whose file is lost on the way. */
export async function lostLevel(): Promise<void> {
  const player = await toTitle();
  assets.openBundle = async () => ({ error: new Error('lost') });
  // The game complains, as it should.
  console.error = () => {};
  await player.tap('PreStartUI/btn_start');
  await player.tap(stage.get('Canvas/level').getComponentInChildren(levelItem)?.node as Node);
  await player.wait(1.5);
  await shoot('an offer to try again');
}

/** A level behind whatever opens over it. */
async function toLevel(): Promise<Player> {
  await rehearse('650', Object.keys((await levelBundles['650']?.())?.templates ?? {})[0] as string, (level) => new Player(level, pass));
  const player = new Player(stage.get('Canvas'), pass);
  await AssetManager.getLocalBundle();
  await player.wait(1.5);
  return player;
}

/** Opens a popup over a level. */
export async function toPopup(name: string): Promise<void> {
  const player = await toLevel();
  const popup = PrefabManager.createPrefab(name);
  if (!popup) throw new Error(`there is no popup "${name}"`);
  stage.get('Canvas/game').addChild(instantiate(popup));
  await player.wait(0.5);
  await shoot('coming');
  await player.wait(1.5);
  await shoot('open');
}

/** The curtain while a level is fetched. */
export async function waitForLevel(): Promise<void> {
  const player = await toLevel();
  waitingStartFunc();
  waitingFunc(0.6);
  await player.wait(1);
  await shoot('closed');
  waitingEndFunc();
  await player.wait(0.25);
  await shoot('opening');
}

/** From a solved level to the next: the reward, the keys and the bonus offer. */
export async function collect(): Promise<void> {
  const player = await toLevel();
  bus.trigger(ListenerType.SUCCESS_LAYER);
  await player.wait(0.7);
  await shoot('confetti');
  await player.wait(2);
  await shoot('solved');
  await player.tap('game/resultLayer/animationNode/btn_normal');
  await player.wait(0.9);
  await shoot('coins');
  await player.wait(2.5);
  await shoot('keys');
  // Offers a level that there is, whatever the build has of the bonus levels.
  for (const offer of PopularLevelConfig) Object.assign(offer, { localRes: '650' });
  await player.tap('game/boxLayer/animationNode/btn_continue');
  await player.wait(2);
  await shoot('offer');
}

/** A level solved for the first time, as the fourth one. */
export async function firstReward(): Promise<void> {
  const player = await toLevel();
  store.set('Lv_COMP_TIME', '3');
  GameData.currectlevel = 4;
  bus.trigger(ListenerType.SUCCESS_LAYER);
  await player.wait(2);
  await shoot('solved');
}

/** Three of the nine boxes. */
export async function openBoxes(): Promise<void> {
  const player = await toLevel();
  bus.trigger(ListenerType.OPENBOXLAYER);
  await player.wait(1);
  const boxes = stage.get('Canvas/game/openBoxLayer/animationNode/boxParent').children;
  for (const i of [0, 4, 5]) {
    await player.tap(boxes[i] as Node);
    await player.wait(0.6);
    await shoot(`box ${i + 1}`);
  }
}

const longest = (texts: readonly string[]): string => texts.reduce((a, b) => (b.length > a.length ? b : a));

/** The walkthroughs of the bundles that one asks for. */
async function answers(asks: (bundle: string) => boolean): Promise<string[]> {
  const asked = Object.entries(levelBundles).filter(([bundle]) => asks(bundle));
  const contents = await Promise.all(asked.map(([, fetched]) => fetched()));
  return contents.flatMap(({ templates = {} }) =>
    Object.values(templates).map(({ help }: Template & { readonly help?: Help }) => help?.answer ?? ''),
  );
}

/** The longest answer, from its beginning to its end. */
export async function readHint(): Promise<void> {
  const player = await toLevel();
  bus.trigger(ListenerType.OPENTITLELAYER, 0, longest(await answers(() => true)));
  await player.wait(1.5);
  await shoot('open');
  await player.swipe('game/titleLayer/animationNode/node1', { x: 0, y: 600 });
  await player.wait(1.5);
  await shoot('the end');
}

/** The longest hint of a single step, on the page of a level's own bar. */
export async function stepHint(): Promise<void> {
  const player = await toLevel();
  const level = stage.get('Canvas/game/levelContent').child(0);
  level.get('timehintsystem').destroy();
  level.addChild(instantiate(timeBar('511_14') as NodeDef));
  const inSteps = await answers((bundle) => barOf(bundle)?.hinttype === 1);
  level.emit(ADDHINTLIST, [longest(inSteps.flatMap(hintSteps))]);
  await player.tap(level.get('timehintsystem/hintbtn'));
  await player.wait(0.2);
  await shoot('coming');
  await player.wait(1);
  await shoot('open');
}

/** What waits at the edges of a level: the gifts when they are ready, and the one that drifts by. */
export async function gifts(): Promise<void> {
  const player = await toLevel();
  await player.until(() => player.find('airspace/drifting').opacity === 255, 'nothing drifts by');
  await shoot('drifting');
  await player.until(() => player.find('game/top/Onlinerewards/hand').active, 'no gift is ready');
  await shoot('ready');
  await player.tap('game/top/Onlinerewards/bg');
  await player.wait(0.5);
  await shoot('taken');
}

/** A hint of the host's own popup, bought with a video. */
export async function buyHint(): Promise<void> {
  const player = await toLevel();
  GameData.currectlevel = 1;
  Object.assign(GameGlobal.currLevelData ?? {}, { hint: '看看墙上的钟。' });
  stage.get('Canvas/game').getComponent(Game)?.showHintLayer();
  await player.tap('game/hintLayer/animationNode/btn_hint');
  await player.wait(0.6);
  await shoot('bought');
  await player.tap('game/titleLayer/animationNode/btn_close1');
  await player.wait(0.5);
  await shoot('owned');
}

export async function unlock(): Promise<void> {
  const player = await toTitle();
  for (const level of GameData.levelData[0] ?? []) level.unlock = false;
  await player.tap('PreStartUI/btn_start');
  await player.wait(1);
  await shoot('closed levels');
  await player.tap(stage.get('Canvas/level').getComponentInChildren(levelItem)?.node as Node);
  await player.wait(1.5);
  await shoot('ways in');
}

export async function signIn(): Promise<void> {
  const player = await toTitle();
  await player.tap('PreStartUI/right/btn_sign');
  await player.wait(1.5);
  await shoot('today');
  await player.tap('PreStartUI/sevenLayer/animationNode/btn_sign');
  await player.wait(0.8);
  await shoot('signed');
}

export async function redPacket(): Promise<void> {
  const player = await toTitle();
  bus.trigger(ListenerType.REDPACKETLAYER);
  await player.wait(2);
  await shoot('packet');
  const packet = 'redpacketLayer/animationNode';
  await player.tap(`${packet}/panel1/btn_Grab`);
  await player.wait(0.3);
  await shoot('go');
  await player.wait(2);
  await shoot('ready');
  for (let i = 0; i < 40 && player.find(`${packet}/panel2/btn_hit`).activeInTree; i++) {
    await player.tap(`${packet}/panel2/btn_hit`);
    if (i === 7) await shoot('tapping');
  }
  await player.wait(0.5);
  await shoot('a video');
  await player.tap(`${packet}/panel2/btn_no_video`);
  while (player.find(`${packet}/panel2/btn_hit`).activeInTree) await player.tap(`${packet}/panel2/btn_hit`);
  await player.wait(5);
  await shoot('reward');
}

/**
 * Plays a bundle's levels to the end, and takes pictures of their beginnings, of some touches and of the outcomes. With
 * `every`, it leaves out no touch, takes one at least every so many seconds, and loses the levels too.
 */
export async function play(bundle: string, every: number | null): Promise<void> {
  const { default: plays } = (await import(/* @vite-ignore */ `/src/levels/${bundle}/play.ts`)) as { default: Plays | readonly Plays[] };
  const names = Object.keys((await levelBundles[bundle]?.())?.templates ?? {});
  for (const [i, ways] of [plays].flat().entries()) {
    const name = names[i] as string;
    for (const way of every ? (['win', 'lose'] as const) : (['win'] as const)) {
      const camera = new Camera(names.length > 1 ? `${name} ${way}` : way, every);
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
    private readonly every: number | null,
  ) {}

  async look(touches: number, decided: boolean): Promise<void> {
    const { time } = clock;
    if (touches > this.touches) {
      this.touches = touches;
      // Of a long level, the first touches and ever fewer of the later ones.
      if (this.every || Number.isInteger(Math.log2(touches))) this.touchedAt = time;
    }
    if (decided) this.decidedAt ||= time;
    if (!this.last) await this.shoot('start');
    else if (this.decidedAt && this.last < this.decidedAt + MARKED) {
      if (time >= this.decidedAt + MARKED) await this.shoot('end');
    } else if (this.touchedAt && time >= this.touchedAt + 0.05) await this.shoot(`touch ${touches}`);
    else if (this.every && !this.decidedAt && time > this.last + this.every) await this.shoot('');
  }

  private async shoot(moment: string): Promise<void> {
    this.touchedAt = 0;
    this.last = clock.time;
    await shoot(`${this.name} ${(clock.time - this.begun).toFixed(1)} s ${moment}`.trim());
  }
}
