import type { Application, WebGLRenderer } from 'pixi.js';
import { Changed } from '../changes';
import { clock } from '../clock';
import { stage } from '../stage';
import { SCENERY_HEIGHT } from './fill';
import { Pictures } from './pictures';
import { Press } from './press';
import { fineness, type Screen, screenIn } from './screen';
import { Tree } from './tree';

/**
 * Steps between two checks whether pictures are drawn for the size at which they show, and whether there are too many. A prime
 * number: something that pulsates is not found at the same size twice, and so not taken for something at rest.
 */
const TIDY_EVERY = 31;

/** The stage on the screen. */
export class Display {
  screen: Screen = screenIn(1, 1);
  readonly pictures: Pictures;
  private readonly tree: Tree;
  private tidied = 0;

  constructor(
    private readonly app: Application,
    private readonly host: HTMLElement,
  ) {
    this.pictures = new Pictures(new Press(app.renderer));
    this.fit();
    this.tree = new Tree(stage.root, this.pictures);
    app.stage.label = 'screen';
    app.stage.addChild(this.tree.root);
    host.append(app.canvas);
    new ResizeObserver(() => {
      this.fit();
      // A canvas that changes its size loses what it shows.
      this.draw(true);
    }).observe(host);
    app.canvas.addEventListener('webglcontextrestored', () => this.restore());
  }

  /** Draws what has changed; where nothing has, the last frame stays for free. */
  draw(anyway = false): void {
    const { app, tree, pictures } = this;
    if ((app.renderer as WebGLRenderer).context.isLost) return;
    if (tree.update() || anyway) app.render();
    if (clock.step < this.tidied + TIDY_EVERY) return;
    this.tidied = clock.step;
    tree.suit();
    // PixiJS may still have a texture that is gone on its list.
    if (pictures.tidy() && app.stage.renderGroup) app.stage.renderGroup.structureDidChange = true;
  }

  /** Makes the stage as large as its element allows. */
  private fit(): void {
    const { app, host } = this;
    const { clientWidth, clientHeight } = host;
    if (clientWidth === 0 || clientHeight === 0) return;
    const screen = screenIn(clientWidth, clientHeight);
    this.screen = screen;
    app.renderer.resize(screen.width, screen.height, fineness());
    app.stage.position.set(screen.width / 2, screen.height / 2);
    app.stage.scale.set(screen.scale);
    this.pictures.press.pixels = screen.scale * fineness();
    const before = stage.height;
    stage.fitTo(clientWidth, clientHeight);
    if (stage.height !== before && Math.max(stage.height, before) > SCENERY_HEIGHT) stage.root.forAll((node) => node.mark(Changed.content));
  }

  /** Phones take the graphics card away from pages in the background, with all that was on it. */
  private restore(): void {
    this.pictures.press.renew();
    void this.pictures.restore().then(() => this.draw(true));
    stage.root.forAll((node) => node.mark(Changed.content));
  }
}
