import { assets } from './assets';
import { guarded } from './clock';
import { Events } from './events';
import { Node } from './node';
import { instantiate, type Template } from './template';
import { input } from './touch';

export const STAGE_WIDTH = 1080;
export const STAGE_HEIGHT = 1920;

/** Events for the whole game; a listener leaves with its component. */
export const gameEvents = new Events();

/** Emitted on `gameEvents` when the screen has taken another shape. */
export const STAGE_RESIZED = 'stage-resized';

/** The root of everything on the screen, centred on 0, 0. */
class Stage {
  readonly root = new Node('Stage');
  /** The scene that is shown. */
  scene: Node | null = null;
  private scenes: Readonly<Record<string, () => Promise<Template>>> = {};
  private readonly fetched = new Map<string, Promise<Template>>();

  constructor() {
    this.root.activeInTree = true;
    this.root.setSize(STAGE_WIDTH, STAGE_HEIGHT);
    input.root = this.root;
  }

  get width(): number {
    return this.root.width;
  }

  get height(): number {
    return this.root.height;
  }

  /** The stage is always 1080 wide and at least 1920 high; a longer screen shows more of it. */
  fitTo(screenWidth: number, screenHeight: number): void {
    const height = Math.max(STAGE_HEIGHT, Math.round((STAGE_WIDTH * screenHeight) / screenWidth));
    if (height === this.height) return;
    this.root.setSize(STAGE_WIDTH, height);
    gameEvents.emit(STAGE_RESIZED);
  }

  /** The scenes there are, by name, each fetched when it is first wanted. */
  register(scenes: Readonly<Record<string, () => Promise<Template>>>): void {
    this.scenes = scenes;
    this.fetched.clear();
  }

  /** Fetches a scene and makes ready what it shows at first. */
  preload(name: string): Promise<Template> {
    const known = this.fetched.get(name);
    if (known) return known;
    const fetching = this.fetch(name);
    this.fetched.set(name, fetching);
    fetching.catch(() => this.fetched.delete(name));
    return fetching;
  }

  private async fetch(name: string): Promise<Template> {
    const scene = await this.scenes[name]?.();
    if (!scene) throw new Error(`no scene "${name}"`);
    await assets.prepare(scene, () => {});
    return scene;
  }

  /** Replaces the scene. */
  async open(name: string): Promise<void> {
    this.show(await this.preload(name));
  }

  show(scene: Template): Node {
    this.scene?.destroy();
    const next = instantiate(scene);
    this.scene = next;
    guarded(() => this.root.addChild(next));
    assets.prepareSoon([scene]);
    return next;
  }

  /** By a path that begins in the scene: "Canvas/game". */
  find(path: string): Node | null {
    return this.scene?.find(path) ?? null;
  }

  get(path: string): Node {
    return this.find(path) ?? (this.scene ?? this.root).get(path);
  }

  reset(): void {
    this.scene?.destroy();
    this.scene = null;
    this.root.setSize(STAGE_WIDTH, STAGE_HEIGHT);
  }
}

export const stage = new Stage();
