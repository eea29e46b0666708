import { type Node, overlaps, Skeleton, stopTweens, TOUCH_END, tween } from '../../engine';
import { areaOf, drag, errAnim } from '../toolkit/drag';
import { CLOSEGUIDE, CLOSESETTIME, LevelCtrl } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { breaction, jellyCurveanim, Nodefadeanim, playanim, runOff, showOnly } from '../toolkit/motion';
import { clickdragitemEvent } from '../toolkit/taps';
import { lines } from './lines';

const ABBOT = 14;
/** Where he stands once he is found. */
export const FRONT = { x: 0, y: -200, scale: 2 } as const;
/** How high a monk's shoes are, over his own soles. */
export const SHOES_Y = 13;

/** What a clue does to a monk. What is not named stays as always. */
interface Look {
  readonly face?: 'serene' | 'notLooking' | 'bored' | 'shocked' | 'gleeful';
  readonly hand?: 'refusing';
  /** They are taken off, and this is how his feet smell. */
  readonly shoes?: 'odourless' | 'smelly';
  /** Falls on his head. */
  readonly log?: 'harmless' | 'stunning';
}

interface Clue {
  /** What the seeker says to it. */
  readonly line: Line;
  /** How the others take it. */
  readonly stay: Look;
  /** Who gives himself away as no abbot, and runs off. Nobody does so twice. */
  readonly leave: readonly number[];
  /** How it shows on those, if it does. */
  readonly exposed?: Look;
}

const clues: readonly Clue[] = [
  { line: lines.ingots, stay: { face: 'serene' }, leave: [1] },
  { line: lines.album, stay: { face: 'notLooking' }, leave: [2, 3, 6] },
  { line: lines.carKey, stay: { face: 'bored' }, leave: [5, 7, 10] },
  // The robe is the abbot's.
  { line: lines.robeBurns, stay: { face: 'shocked' }, leave: [4, 8], exposed: { face: 'gleeful' } },
  { line: lines.tiles, stay: { face: 'bored', hand: 'refusing' }, leave: [11] },
  { line: lines.beads, stay: { face: 'serene' }, leave: [15, 12] },
  // Feet that have walked far must smell.
  { line: lines.feet, stay: { shoes: 'smelly' }, leave: [9, 0], exposed: { shoes: 'odourless' } },
  // The rope has a log at its other end.
  { line: lines.heads, stay: { log: 'harmless' }, leave: [16, 17, 13], exposed: { log: 'stunning' } },
];
const [ROBE, TILES, BEADS, SHOES, ROPE] = [3, 4, 5, 6, 7];

/** Eighteen monks who look the same, and one of them is the abbot. Each clue gives some of the others away. */
export class lv516_33_LevelCtrl extends LevelCtrl {
  role!: Node;
  /** The punishment: "sp_anim" plays it. */
  end!: Node;
  Actors!: Node;
  /** Where things for the monks are dropped. */
  ActorsRect!: Node;
  bonfire!: Node;
  /** Item i is clue i. */
  Itemslist!: Node[];
  beads!: Node;
  rope!: Node;
  /** Of the hall, where nobody is. */
  door!: Node;
  /** Offering it to the monks loses. */
  videoGame!: Node;
  /** What the player takes, and what then strikes the floor. */
  tool!: Node;
  hammer!: Node;
  floor!: Node;
  /** Says that shoes come off here. */
  shoesOff!: Node;
  /** The abbot's mouth. It is in his portrait until he is found. */
  mouth!: Node;
  /** Shines behind him then, with what he has promised. */
  halo!: Node;
  /** Clues played. */
  private gamestep = 0;
  private isshoe = false;

  protected override start(): void {
    void this.perform(() => this.playDialog(lines.promises)).then(() => this.gudiemove());
    breaction(this.role);
    for (const actor of this.Actors.children) {
      breaction(actor);
      void this.Actorstateanim(actor);
      clickdragitemEvent(this, actor.get('shoe'), () => this.takeOffShoes());
    }
    this.Itemslist.forEach((item, clue) => {
      if (clue !== ROBE) this.offer(item, this.ActorsRect, () => this.onItemEvent(clue));
      else this.offer(item, this.bonfire, () => this.onItemEvent(clue), lines.isDressed);
    });
    drag(this, this.videoGame, {
      onto: this.ActorsRect,
      picked: () => this.advise(lines.hatesGames),
      take: () => void this.punish(),
    });
    this.offer(this.tool, this.floor, () => this.breakFloor(), lines.sparesHeads);
    this.door.on(TOUCH_END, () => this.whenFree(this.door, () => this.advise(lines.isOutside)));
    this.shoesOff.on(TOUCH_END, () => this.whenFree(this.shoesOff, () => !this.isshoe && this.advise(lines.readsSign)));
    clickdragitemEvent(this, this.rope, () => void this.onItemEvent(ROPE));
  }

  private get isFound(): boolean {
    return this.gamestep === clues.length;
  }

  /** Says it only as long as the abbot has not been found. */
  private advise(line: Line): void {
    if (!this.isFound) this.showDialog(line);
  }

  /** `useless` is what the seeker says when the thing is tried on the monks. */
  private offer(item: Node, onto: Node, then: () => Promise<void>, useless: Line | null = null): void {
    const miss = (hand: Node) => {
      if (useless && overlaps(areaOf(this.ActorsRect), hand.stageBox())) this.showDialog(useless);
      return errAnim(this, hand);
    };
    drag(this, item, { onto, take: () => void then(), miss });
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
    const said = this.playDialog(clue.line);
    this.expose(clue);
    if (id === ROBE) this.bonfire.child(0).active = true;
    if (id === TILES) this.playsound('lv516_33_mj', true);
    await said;
    for (const i of clue.leave) void runOff(this.Actors.child(i));
    await this.GamestepScc();
  }

  private async punish(): Promise<void> {
    this.isCanCtrl = false;
    // Once the abbot has been found, he punishes nobody any more.
    if (this.isFound) return;
    await this.playDialog(lines.punishes);
    await playanim(this.role);
    this.end.active = true;
    const scene = this.end.get('sp_anim');
    scene.active = true;
    const figure = scene.getComponent(Skeleton);
    figure?.setCompleteListener(() => this.onGameFail());
    figure?.setAnimation('animation');
  }

  /** The beads lie under the board. */
  private async breakFloor(): Promise<void> {
    await this.perform(() => playanim(this.hammer));
    this.offer(this.beads, this.ActorsRect, () => this.onItemEvent(BEADS));
    void Nodefadeanim(this.floor, false).then(() => {
      this.floor.active = false;
      void jellyCurveanim(this.beads);
    });
    void Nodefadeanim(this.hammer, false);
    this.showDialog(lines.findsBeads);
  }

  private expose({ stay, leave, exposed }: Clue): void {
    this.Actors.children.forEach((actor, i) => {
      const look = leave.includes(i) ? exposed : stay;
      if (look) void this.Actorstateanim(actor, look);
    });
  }

  private async GamestepScc(): Promise<void> {
    for (const actor of this.Actors.children) void this.Actorstateanim(actor);
    this.isCanCtrl = true;
    this.gamestep++;
    if (!this.isFound) return;
    await this.wait(0.6);
    this.node.emit(CLOSESETTIME);
    await this.playDialog(lines.findsHim);
    this.reveal();
    await this.playDialog(lines.admitsIt);
    this.onGameSucc();
  }

  /** The abbot steps forward, and from now on speaks for himself. */
  private reveal(): void {
    const abbot = this.Actors.child(ABBOT);
    const bubble = this.dialogs.child(1);
    bubble.position = { x: FRONT.x, y: FRONT.y + FRONT.scale * (bubble.y - (this.mouth.parent as Node).y) };
    abbot.addChild(this.mouth);
    stopTweens(abbot);
    tween(abbot).to(0.5, FRONT, { easing: 'backOut' }).start();
    this.halo.active = true;
    void playanim(this.role);
  }

  private async Actorstateanim(actor: Node, { face, hand, shoes, log }: Look = {}): Promise<void> {
    const [shoe, smell, wood, stars] = ['shoe', 'badsmell', 'wood', 'yun'].map((part) => actor.get(part)) as [Node, Node, Node, Node];
    showOnly(actor.get('face'), face);
    showOnly(actor.get('hand'), hand ?? 'praying');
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

  protected override readonly wakesFinger = false;
}
