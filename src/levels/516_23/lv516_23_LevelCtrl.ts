import { clock, distance, type Node, overlaps, type Point, stopTweens, TOUCH_CANCEL, TOUCH_END, type Touch, tween } from '../../engine';
import { isTap } from '../../script/common/signs';
import { AudioManager } from '../../script/manager/AudioManager';
import { areaOf, type DragOptions, drag, errAnim, moveItem } from '../toolkit/drag';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { breaction, Nodefadeanim, playanim, showOnly } from '../toolkit/motion';
import { clickdragitemEvent } from '../toolkit/taps';
import { lines } from './lines';

/** Seconds that the picture takes. */
export const SNAP = 1.6;

const [AFRAID, WILD, SNUG, DELIGHTED] = [0, 1, 2, 3] as const;

/** What one sees of a ghost while it speaks. */
interface Reaction {
  readonly face?: number;
  readonly held?: Node;
  /** Where it holds that, measured from its feet. */
  readonly at?: Point;
}

const gifts = {
  rooster: { line: lines.hearsRooster, face: AFRAID, at: { x: -74, y: 146 } },
  statue: { line: lines.fearsStare, face: AFRAID, at: { x: -78, y: 132 } },
  offerings: { line: lines.getsMoney, face: DELIGHTED, at: { x: 0, y: 62 } },
  socks: { line: lines.smellsSocks, face: AFRAID, at: { x: 46, y: 84 } },
  talisman: { line: lines.getsTalisman, face: AFRAID, at: { x: 0, y: 128 } },
  sword: { line: lines.fearsSword, face: AFRAID, at: { x: 76, y: 128 } },
  handbag: { line: lines.getsHandbag, face: DELIGHTED, at: { x: 66, y: 74 } },
} satisfies Record<string, Reaction & { line: Line }>;

/** Ten ghosts on a sleeper's bed. Each thing that one of them cannot stand, or cannot resist, sends the one on top away. */
export class lv516_23_LevelCtrl extends LevelCtrl {
  /** The one on top is the last. */
  ghosts!: Node;
  /** Where they lie: what is dropped beside the last of them is theirs too. */
  heap!: Node;
  girl!: Node;
  cat!: Node;
  rooster!: Node;
  statue!: Node;
  offerings!: Node;
  socks!: Node;
  mask!: Node;
  talisman!: Node;
  microphone!: Node;
  sword!: Node;
  remote!: Node;
  handbag!: Node;
  alarmClock!: Node;
  /** Its second child is what is on. */
  Tv!: Node;
  /** Outside the window. */
  trumpet!: Node;
  /** Flat, and with its corner turned up. */
  carpet!: Node;
  corner!: Node;
  /** The sign that says how many may sleep here. */
  rule!: Node;
  /** The picture that the ghosts take. */
  end!: Node;
  daybreak!: Node[];
  /** Who has slept well, and who has not. */
  rested!: Node[];
  /** Who has the bed when time is over. */
  evicted!: Node;

  /** Those still on the bed. */
  private ghostrects: readonly Node[] = [];
  private gamestep = 0;
  /** Those that have not had their say yet. */
  private reactions: readonly Reaction[] = [];
  private islaba = false;
  private woken = false;
  /** When the level is solved, once nobody is left on the bed. */
  private solved = Number.POSITIVE_INFINITY;

  protected override readonly wakesFinger = false;

  protected override start(): void {
    this.gudiemove();
    this.ghostrects = [...this.ghosts.children];
    for (const ghost of this.ghostrects) {
      breaction(ghost);
      this.ghostsstate(ghost, SNUG);
    }
    breaction(this.girl, 1.03);
    breaction(this.cat, 1.04);
    tween(this.rooster).set({ scaleX: 1 }).to(2, { x: -64 }).set({ scaleX: -1 }).to(2, { x: 67 }).forever().start();

    for (const name of Object.keys(gifts) as (keyof typeof gifts)[]) this.offer(this[name], { take: (_, held) => void this.give(name, held) });
    for (const type of [TOUCH_END, TOUCH_CANCEL])
      this.rooster.on(type, (touch: Touch) => {
        if (isTap(touch)) this.stir(lines.fearsCrow);
      });
    this.rule.on(TOUCH_END, () => this.stir(lines.areNoPeople));
    this.offer(this.mask, {
      onto: this.girl,
      hit: 'anchor',
      take: (_, held) => this.wear(held),
      miss: (hand) => this.refuse(hand, lines.needsNoMask),
    });
    this.offer(this.remote, { onto: this.Tv, hit: 'anchor', take: () => void this.watch(), miss: (hand) => this.refuse(hand, lines.hasNoSignal) });
    this.offer(this.microphone, { takenSound: null, take: () => this.speakUp() });
    this.offer(this.alarmClock, { take: () => void this.wake() });
    clickdragitemEvent(this, this.trumpet, () => this.laba());
    // The carpet can be turned up even while the loudspeaker speaks.
    for (const type of [TOUCH_END, TOUCH_CANCEL]) this.corner.on(type, this.diban, this);
  }

  private offer(item: Node, how: Pick<DragOptions, 'take'> & Partial<DragOptions>): void {
    drag(this, item, {
      ...moveItem(this),
      onto: () => this.bed,
      hit: 'boxes',
      takenSound: AudioManager.audioName.FINDWORD_SUCCESS,
      miss: (hand) => this.refuse(hand),
      ...how,
    });
  }

  /** Where the ghosts take things. */
  private get bed(): readonly Node[] {
    return this.ghostrects.length > 0 ? [...this.ghostrects, this.heap] : [];
  }

  /** A ghost may say why it has no use for a thing, and why nobody should wake the rooster. */
  private refuse(hand: Node, why: Line = lines.hushes): Promise<void> {
    const isOnGhost = this.ghostrects.some((ghost) => overlaps(areaOf(ghost), hand.stageBox()));
    this.stir(isOnGhost ? why : this.isOnRooster(hand.child(0).toStage()) ? lines.fearsCrow : lines.hushes);
    return errAnim(this, hand);
  }

  /** The rooster passes right below the loudspeaker, so whichever of the two is nearer counts. */
  private isOnRooster(place: Point): boolean {
    const { rooster, trumpet } = this;
    return rooster.active && rooster.holds(place) && distance(rooster.toStage(), place) < distance(trumpet.toStage(), place);
  }

  private get nowghost(): Node {
    return this.ghosts.child(Math.max(0, this.ghosts.children.length - 1 - this.gamestep));
  }

  private async give(name: keyof typeof gifts, held: Node): Promise<void> {
    const { line, ...look } = gifts[name];
    if (name === 'rooster') this.playsound('lv516_23_gj', true);
    await this.react({ ...look, held }, [line], name === 'rooster' ? 0.5 : 0);
  }

  private wear(mask: Node): void {
    mask.moveTo(this.girl.get('look/asleep'));
    mask.position = this.girl.get('rect').position;
    void this.react({}, [lines.fearsMask]);
  }

  private async watch(): Promise<void> {
    const film = this.Tv.child(1);
    film.active = true;
    await this.react({ face: AFRAID }, [lines.film, lines.fearsFilm]);
    await this.wait(0.5);
    tween(film).to(0.5, { opacity: 0 }).start();
  }

  /** After the news nobody listens to a microphone any more. */
  private speakUp(): void {
    if (this.islaba) this.stir(lines.knowsNews);
    else {
      this.playsound(AudioManager.audioName.FINDWORD_SUCCESS, true);
      this.laba();
    }
  }

  /** The village loudspeaker has news, once, and drowns out everything else. */
  private laba(): void {
    this.islaba = true;
    void this.perform(async () => {
      await this.playDialog(lines.announcement);
      await this.react({ face: DELIGHTED }, [lines.movesOut]);
      await tween(this.trumpet).to(0.5, { opacity: 0 }).run();
      this.trumpet.active = false;
    });
  }

  /** The ghost on top has its say, and leaves with what it was given. */
  private async react(reaction: Reaction, said: readonly Line[], startled = 0): Promise<void> {
    this.reactions = [...this.reactions, reaction];
    this.express(reaction);
    if (startled) await this.wait(startled);
    for (const line of said) await this.playDialog(line);
    this.reactions = this.reactions.filter((other) => other !== reaction);
    this.ghostsrun();
    // If others were still speaking, the next ghost takes over what they held and felt.
    for (const other of this.reactions) this.express(other);
  }

  private express({ face, held, at }: Reaction): void {
    const ghost = this.nowghost;
    if (held && at) {
      held.moveTo(ghost);
      held.position = at;
    }
    if (face !== undefined) this.ghostsstate(ghost, face);
    this.placeBubble();
  }

  private diban(): void {
    if (this.wobbling) return;
    this.corner.active = false;
    this.shownode(this.carpet, 1);
  }

  private ghostsstate(ghost: Node, state: number): void {
    this.shownode(ghost.get('face'), state);
    if (state !== AFRAID) return;
    stopTweens(ghost);
    tween(ghost).to(0.2, { angle: 2 }).to(0.2, { angle: -2 }).to(0.1, { angle: 0 }).forever().start();
  }

  private ghostsrun(): void {
    const ghost = this.nowghost;
    stopTweens(ghost);
    void Nodefadeanim(ghost, false, { x: 0, y: 50, keepPos: true });
    this.ghostrects = this.ghostrects.filter((other) => other !== ghost);
    this.gamestep++;
    if (this.ghostrects.length === 0) void this.GameSccfun();
  }

  private async GameSccfun(): Promise<void> {
    this.solved = clock.time + 2;
    await this.wait(1);
    this.endStory();
    for (const light of this.daybreak) void Nodefadeanim(light);
    this.girl.active = false;
    for (const sleeper of this.rested) sleeper.active = true;
    await this.wait(1);
    this.onGameSucc();
  }

  /** The alarm clock wakes the sleeper, and the ghosts take a picture with her: the level is lost. */
  private async wake(): Promise<void> {
    this.woken = true;
    for (const ghost of this.ghosts.children) this.ghostsstate(ghost, WILD);
    this.playsound('lv516_23_nz', true);
    showOnly(this.girl.get('look'), 'awake');
    showOnly(this.cat, 'watching');
    await this.playDialog(lines.wantsPhoto);
    await this.wait(1);
    // If the last ghost has left by now, the level is won before the picture would be taken.
    if (this.solved <= clock.time + SNAP) return;
    this.endStory();
    this.playsound('lv516_23_photo', true);
    await playanim(this.end);
    this.onGameFail();
  }

  /** Noise: whoever sleeps frowns, and whoever should not be there is worried. */
  private stir(said: Line): void {
    if (this.woken || this.ghostrects.length === 0) return;
    showOnly(this.girl.get('look/asleep/face'), 'frowning');
    showOnly(this.cat, 'watching');
    if (!this.speaks) this.showDialog(said);
    this.scheduleOnce(this.settle, 1.3);
  }

  private settle(): void {
    showOnly(this.girl.get('look/asleep/face'), 'calm');
    if (!this.woken) showOnly(this.cat, 'curled');
  }

  protected override onLost(): void {
    for (const sleeper of this.rested) sleeper.active = false;
    this.girl.active = this.woken;
    if (this.woken) return;
    for (const ghost of this.ghostrects) this.ghostsstate(ghost, DELIGHTED);
    this.evicted.active = true;
  }

  /** The bubble belongs to the ghost on top, and the heap gets lower with each one that leaves. */
  private placeBubble(): void {
    this.dialogs.child(0).position = { x: this.ghosts.x + this.nowghost.x, y: 330 - 28 * this.gamestep };
  }

  protected override bubbleOf(id: number): Node | undefined {
    this.placeBubble();
    return super.bubbleOf(id);
  }
}
