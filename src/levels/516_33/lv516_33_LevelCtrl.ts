import { type Node, Skeleton, stopTweens, tween } from '../../engine';
import { drag } from '../toolkit/drag';
import { CLOSEGUIDE, CLOSESETTIME, LevelCtrl } from '../toolkit/LevelCtrl';
import { breaction, Nodefadeanim, playanim, runOff, showOnly } from '../toolkit/motion';
import { clickdragitemEvent } from '../toolkit/taps';

const MASTER = 14;
/** Where he stands once he is found. */
export const FRONT = { x: 0, y: -200, scale: 2 } as const;
/** How high a pupil's shoes are, over his own soles. */
export const SHOES_Y = 13;

/** What a clue does to a pupil. What is not named stays as always. */
interface Look {
  readonly face?: 'serene' | 'notLooking' | 'bored' | 'shocked' | 'gleeful';
  readonly hand?: 'refusing';
  /** Off they come. */
  readonly shoes?: 'odourless' | 'smelly';
  /** Falls on his head. */
  readonly log?: 'harmless' | 'stunning';
}

interface Clue {
  /** What the seeker says to it. */
  readonly line: number;
  /** How the others take it. */
  readonly stay: Look;
  /** Who gives himself away as no master, and runs off. Nobody does so twice. */
  readonly leave: readonly number[];
  /** How it shows on those, if it does. */
  readonly exposed?: Look;
}

const clues: readonly Clue[] = [
  // The ingots.
  { line: 0, stay: { face: 'serene' }, leave: [1] },
  // The comic.
  { line: 1, stay: { face: 'notLooking' }, leave: [2, 3, 6] },
  // The car key.
  { line: 2, stay: { face: 'bored' }, leave: [5, 7, 10] },
  // The master's blanket, into the fire.
  { line: 3, stay: { face: 'shocked' }, leave: [4, 8], exposed: { face: 'gleeful' } },
  // The mah-jong tiles.
  { line: 4, stay: { face: 'bored', hand: 'refusing' }, leave: [11] },
  // The rules to know by heart.
  { line: 5, stay: { face: 'serene' }, leave: [15, 12] },
  // Their shoes: feet that have walked far must smell.
  { line: 6, stay: { shoes: 'smelly' }, leave: [9, 0], exposed: { shoes: 'odourless' } },
  // The rope, with a log at its other end.
  { line: 7, stay: { log: 'harmless' }, leave: [16, 17, 13], exposed: { log: 'stunning' } },
];
const [BLANKET, TILES, RULES, SHOES, ROPE] = [3, 4, 5, 6, 7];

/** Eighteen fighters who look the same. Each clue gives some of them away as mere pupils. */
export class lv516_33_LevelCtrl extends LevelCtrl {
  role!: Node;
  /** The punishment: "sp_anim" plays it. */
  end!: Node;
  Actors!: Node;
  /** Where things for the pupils are dropped. */
  ActorsRect!: Node;
  bonfire!: Node;
  /** Item i is clue i. */
  Itemslist!: Node[];
  beads!: Node;
  rope!: Node;
  /** Nothing for a training hall. */
  videoGame!: Node;
  /** Asks for their shoes. */
  shoesOff!: Node;
  /** What the player takes, and what then strikes the floor. */
  tool!: Node;
  hammer!: Node;
  floor!: Node;
  /** The master's mouth. It is in his portrait until he is found. */
  mouth!: Node;
  /** Shines behind him then, with what he has promised. */
  halo!: Node;
  /** Clues played. */
  private gamestep = 0;
  private isshoe = false;

  protected override start(): void {
    this.isCanCtrl = false;
    this.showDialog(8);
    this.scheduleOnce(() => {
      this.gudiemove();
      this.isCanCtrl = true;
    }, this.Dialogday);
    breaction(this.role);
    for (const actor of this.Actors.children) {
      breaction(actor);
      void this.Actorstateanim(actor);
      clickdragitemEvent(this, actor.get('shoe'), () => this.takeOffShoes());
    }
    clickdragitemEvent(this, this.shoesOff, () => this.takeOffShoes());
    this.Itemslist.forEach((item, clue) => {
      this.offer(item, clue === BLANKET ? this.bonfire : this.ActorsRect, () => this.onItemEvent(clue));
    });
    this.offer(this.videoGame, this.ActorsRect, () => this.punish());
    this.offer(this.tool, this.floor, () => this.breakFloor());
    clickdragitemEvent(this, this.rope, () => void this.onItemEvent(ROPE));
  }

  private offer(item: Node, onto: Node, then: () => Promise<void>): void {
    drag(this, item, { onto, click: 'voice', take: () => void then() });
  }

  private takeOffShoes(): void {
    if (this.isshoe) return;
    this.isshoe = true;
    void this.onItemEvent(SHOES);
  }

  private async onItemEvent(id: number): Promise<void> {
    const clue = clues[id] as Clue;
    this.isCanCtrl = false;
    this.node.emit(CLOSEGUIDE);
    if (id === ROPE) await playanim(this.role);
    this.showDialog(clue.line);
    this.ActorLeave(clue);
    if (id === BLANKET) this.bonfire.child(0).active = true;
    if (id === TILES) this.playsound('lv516_33_mj', true);
    await this.wait(this.Dialogday);
    await this.GamestepScc();
  }

  private async punish(): Promise<void> {
    this.isCanCtrl = false;
    await this.playDialog(11);
    await playanim(this.role);
    this.end.active = true;
    const scene = this.end.get('sp_anim');
    scene.active = true;
    const figure = scene.getComponent(Skeleton);
    figure?.setCompleteListener(() => this.onGameFail());
    figure?.setAnimation('animation');
  }

  /** The rules lie under the board. */
  private async breakFloor(): Promise<void> {
    this.isCanCtrl = false;
    await playanim(this.hammer);
    this.isCanCtrl = true;
    this.offer(this.beads, this.ActorsRect, () => this.onItemEvent(RULES));
    void Nodefadeanim(this.floor, false);
    void Nodefadeanim(this.hammer, false);
  }

  private ActorLeave({ stay, leave, exposed }: Clue): void {
    this.Actors.children.forEach((actor, i) => {
      if (!leave.includes(i)) {
        void this.Actorstateanim(actor, stay);
        return;
      }
      if (exposed) void this.Actorstateanim(actor, exposed);
      this.scheduleOnce(() => void runOff(actor), this.Dialogday);
    });
  }

  private async GamestepScc(): Promise<void> {
    for (const actor of this.Actors.children) void this.Actorstateanim(actor);
    this.gamestep++;
    // After the last clue nothing can be tried any more, least of all the game.
    this.isCanCtrl = this.gamestep < clues.length;
    if (this.isCanCtrl) return;
    await this.wait(0.6);
    this.node.emit(CLOSESETTIME);
    await this.playDialog(9);
    this.reveal();
    await this.playDialog(10);
    this.onGameSucc();
  }

  /** The master steps forward, and from now on speaks for himself. */
  private reveal(): void {
    const master = this.Actors.child(MASTER);
    const bubble = this.dialogs.child(1);
    bubble.position = { x: FRONT.x, y: FRONT.y + FRONT.scale * (bubble.y - (this.mouth.parent as Node).y) };
    master.addChild(this.mouth);
    stopTweens(master);
    tween(master).to(0.5, FRONT, { easing: 'backOut' }).start();
    this.halo.active = true;
    void playanim(this.role);
  }

  private async Actorstateanim(actor: Node, { face, hand, shoes, log }: Look = {}): Promise<void> {
    const [shoe, smell, wood, stars] = ['shoe', 'badsmell', 'wood', 'yun'].map((part) => actor.get(part)) as [Node, Node, Node, Node];
    showOnly(actor.get('face'), face);
    showOnly(actor.get('hand'), hand ?? 'saluting');
    smell.active = false;
    stars.active = false;
    stopTweens(shoe);
    Object.assign(shoe, { y: SHOES_Y, active: true, opacity: 255 });
    if (shoes) {
      await Nodefadeanim(shoe, false, { x: 0, y: 50, keepPos: true });
      smell.active = shoes === 'smelly';
    }
    if (log) {
      await Nodefadeanim(wood, true, { x: 0, y: -50 });
      if (log === 'stunning') {
        void playanim(stars);
        showOnly(actor.get('face'), 'dizzy');
      }
      await Nodefadeanim(wood, false);
    }
  }

  protected override mouthOf(bubble: number): Node | null {
    return bubble === 1 ? this.mouth : null;
  }

  protected override readonly wakesFinger = false;
}
