import type { Browser, Page } from 'playwright-core';
import type { Node, Point } from '../../src/engine';

/** A phone of the usual shape. */
const PHONE = { width: 360, height: 800 };

interface View {
  readonly node: Node;
}

/**
 * The game in a browser, as a player has it: found by the paths of its nodes, touched with a real pointer. Paths begin in
 * the scene: "Canvas/game". What a page must do inside the game goes through `page.evaluate`, with `__PIXI_APP__` and `__game`.
 */
export class Game {
  /** What the page has complained about. */
  readonly errors: string[] = [];

  private constructor(
    readonly page: Page,
    private readonly speed: number,
  ) {
    page.on('pageerror', (error) => this.errors.push(String(error)));
    page.on('console', (message) => message.type() === 'error' && this.errors.push(message.text()));
  }

  /**
   * A game of its own, with an empty store. `before` runs in the page before the game does; at a `speed` of 0 the game's
   * time moves by `run` alone. The first request for the file `lost` fails.
   */
  static async open(browser: Browser, url: string, { size = PHONE, speed = 1, before = () => {}, lost = '' } = {}): Promise<Game> {
    const context = await browser.newContext({ viewport: size, hasTouch: true });
    // Machines with much else to do are slow, not broken.
    context.setDefaultTimeout(120_000);
    const game = new Game(await context.newPage(), speed);
    await game.page.addInitScript(before);
    if (lost) await game.page.route(`**/${lost}`, (route) => route.abort(), { times: 1 });
    await game.page.goto(url);
    await game.begin();
    return game;
  }

  /** Loads the page anew; the store stays. */
  async restart(): Promise<void> {
    await this.page.reload();
    await this.begin();
  }

  private async begin(): Promise<void> {
    await this.page.waitForFunction((speed) => globalThis.__game && Object.assign(globalThis.__game, { speed }), this.speed);
    await this.page.waitForFunction(() => (globalThis.__PIXI_APP__?.stage.children[0] as unknown as View | undefined)?.node.children.length);
  }

  /** Lets that many seconds of the game pass, as fast as the machine can. */
  async run(seconds: number): Promise<void> {
    await this.page.evaluate((seconds) => globalThis.__game?.run(seconds), seconds);
  }

  /** Draws the present state, with all its letters. */
  async settle(): Promise<void> {
    await this.run(0);
    await this.page.evaluate(() => document.fonts.ready);
    await this.run(0);
  }

  /** Where the middle of a node is on the page; nothing if it is not there or hidden. */
  place(path: string): Promise<Point | null> {
    return this.page.evaluate((path) => {
      const app = globalThis.__PIXI_APP__;
      const node = (app?.stage.children[0] as unknown as View | undefined)?.node.children[0]?.find(path);
      if (!app || !node?.activeInTree) return null;
      const { x, y, width, height } = node.rect();
      const middle = node.toStage({ x: x + width / 2, y: y + height / 2 });
      const corner = app.canvas.getBoundingClientRect();
      const at = app.stage.toGlobal({ x: middle.x, y: -middle.y });
      return { x: corner.x + at.x, y: corner.y + at.y };
    }, path);
  }

  /** Waits for a node to show and to come to rest, and clicks its middle. */
  async click(path: string): Promise<void> {
    let { x, y } = await this.shown(path);
    for (let tries = 0, moved = true; moved && tries < 40; tries++) {
      // What has only just come begins to listen with the next step.
      await this.run(0.05);
      const now = await this.shown(path);
      moved = Math.hypot(now.x - x, now.y - y) > 1;
      ({ x, y } = now);
    }
    await this.page.mouse.click(x, y);
    await this.listen();
  }

  /** Takes one node to another. */
  async drag(from: string, to: string): Promise<void> {
    const [start, end] = [await this.shown(from), await this.shown(to)];
    await this.page.mouse.move(start.x, start.y);
    await this.page.mouse.down();
    await this.listen();
    await this.page.mouse.move(end.x, end.y, { steps: 5 });
    await this.page.mouse.up();
    await this.listen();
  }

  /** Lets the game hear what the pointer did: the browser may hand that over with its next frame only. */
  private async listen(): Promise<void> {
    await this.page.evaluate(() => new Promise(requestAnimationFrame));
    await this.run(0.05);
  }

  /** Waits up to a minute of the game's time. */
  async shown(path: string): Promise<Point> {
    for (let tries = 0; tries < 120; tries++) {
      const place = await this.place(path);
      if (place) return place;
      await this.run(0.5);
    }
    throw new Error(`"${path}" does not show. There is:\n${await this.tree()}`);
  }

  /** What the player's device keeps under a key. */
  stored(key: string): Promise<string | null> {
    return this.page.evaluate((key) => localStorage.getItem(key), key);
  }

  /** The names of all nodes that show, indented. */
  tree(): Promise<string> {
    return this.page.evaluate(() => {
      const lines: string[] = [];
      const visit = (node: Node, depth: number) => {
        if (!node.activeInTree) return;
        lines.push(' '.repeat(depth) + node.name);
        for (const child of node.children) visit(child, depth + 1);
      };
      const root = globalThis.__PIXI_APP__?.stage.children[0] as unknown as View | undefined;
      if (root) visit(root.node, 0);
      return lines.join('\n');
    });
  }

  /** How many different colours a look at the page finds: an empty one has one or two. */
  async colours(): Promise<number> {
    const picture = `data:image/png;base64,${(await this.page.screenshot()).toString('base64')}`;
    return this.page.evaluate(async (src) => {
      const image = new Image();
      image.src = src;
      await image.decode();
      const context = new OffscreenCanvas(32, 32).getContext('2d') as OffscreenCanvasRenderingContext2D;
      context.imageSmoothingEnabled = false;
      context.drawImage(image, 0, 0, 32, 32);
      return new Set(new Uint32Array(context.getImageData(0, 0, 32, 32).data.buffer)).size;
    }, picture);
  }

  async close(): Promise<void> {
    await this.page.context().close();
  }
}
