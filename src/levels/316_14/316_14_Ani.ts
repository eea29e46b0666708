import { Clips, Component, distance, Mask, type Node, type Point, tween } from '../../engine';

const WIPE_SPEED = 500;
const WIPE_SIZE = 69;
/** Over the board, in the road sign's own space. */
const wipePath: readonly Point[] = [
  { x: 52, y: 70 },
  { x: 20, y: 98 },
  { x: -11, y: 72 },
  { x: -40, y: 105 },
  { x: -60, y: 66 },
  { x: -80, y: 110 },
];

/** Where the tortoise that closes a page comes in from. */
const ASIDE = 227;

/** What moves by itself when a wish comes true. */
export class Ani_316_14 extends Component {
  bomb!: Node;
  finNode!: Node;

  /** Things that come with a bang take so long. */
  static readonly BANG = 0.8;

  async bang(thing: Node): Promise<void> {
    const { bomb } = this;
    const box = thing.stageBox();
    bomb.position = (bomb.parent as Node).fromStage({ x: box.x + box.width / 2, y: box.y + box.height / 2 });
    bomb.active = true;
    bomb.getComponent(Clips)?.play();
    await this.wait(Ani_316_14.BANG);
    bomb.active = false;
  }

  /** The snow goes where the handkerchief has been. */
  async playWipeAni(handkerchief: Node, roadSign: Node): Promise<void> {
    const xue = roadSign.get('xue');
    const mask = xue.getComponent(Mask) as Mask;
    mask.inverted = true;
    mask.clear();
    handkerchief.get('caption').active = false;
    await tween(handkerchief).to(0.5, { angle: -30 }).run();
    for (const point of wipePath) {
      const to = (handkerchief.parent as Node).pointOf(roadSign, point);
      await tween(handkerchief)
        .to(distance(handkerchief, to) / WIPE_SPEED, { ...to }, { onStep: () => mask.draw(xue.pointOf(handkerchief), WIPE_SIZE) })
        .run();
    }
    handkerchief.active = false;
  }

  async playHitAni(hammer: Node, wall: Node): Promise<void> {
    hammer.get('caption').active = false;
    hammer.angle = -90;
    await tween(hammer).to(0.5, { angle: 0 }, { easing: 'backIn' }).run();
    wall.active = true;
    hammer.active = false;
  }

  /** Somebody comes in to say a word, and goes again. */
  async playFinAni(speak: () => Promise<void>): Promise<void> {
    const { finNode } = this;
    Object.assign(finNode, { x: ASIDE, opacity: 0, active: true });
    await tween(finNode).to(0.5, { x: 0, opacity: 255 }).run();
    await speak();
    await tween(finNode).to(0.5, { opacity: 0 }).run();
    finNode.active = false;
  }
}
