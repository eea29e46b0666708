import { type Node, overlaps, TOUCH_CANCEL, TOUCH_END, tween } from '../../engine';
import { areaOf, drag, errAnim, moveItem } from '../toolkit/drag';
import { CLOSEGUIDE, CLOSESETTIME, LevelCtrl } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { breaction, jellyCurveanim, runOff, showOnly, swing, type Turns } from '../toolkit/motion';
import { clickdragitemEvent } from '../toolkit/taps';
import { lines } from './lines';

/** What shows of each part of a suspect while nothing is examined. */
const usual = { face: 'innocent', hands: 'holding', found: 'nothing' } as const;

interface Look {
  readonly face?: 'bareEars' | 'earrings' | 'amused' | 'sweating';
  readonly hands?: 'crossed' | 'juggling' | 'tooHeavy';
  readonly found?: 'tall' | 'short' | 'shoe' | 'handprints' | 'muddy' | 'clean';
}

interface Clue {
  readonly line: Line;
  /** How those look whom it speaks against. */
  readonly suspected: Look;
  /** The numbers of those whom it clears, and how they look. Only the culprit is never cleared. */
  readonly cleared: readonly number[];
  readonly innocent: Look;
}

const clues = {
  tape: { line: lines.asksHeight, suspected: { found: 'tall' }, cleared: [1, 3], innocent: { found: 'short' } },
  heel: { line: lines.asksShoe, suspected: { found: 'shoe' }, cleared: [2], innocent: {} },
  torch: { line: lines.asksHandprints, suspected: { found: 'handprints' }, cleared: [6, 7], innocent: { face: 'amused' } },
  earring: { line: lines.asksEars, suspected: { face: 'bareEars' }, cleared: [5, 8], innocent: { face: 'earrings' } },
  wallet: { line: lines.asksGreed, suspected: { hands: 'crossed' }, cleared: [0], innocent: { hands: 'crossed', face: 'amused' } },
  soles: { line: lines.asksSoles, suspected: { found: 'muddy' }, cleared: [4, 9], innocent: { found: 'clean' } },
  dumbbell: { line: lines.asksStrength, suspected: { hands: 'juggling' }, cleared: [10], innocent: { hands: 'tooHeavy', face: 'sweating' } },
} satisfies Record<string, Clue>;
/** How somebody fidgets who would rather not show her shoes. */
const fidget: Turns = [
  [0.1, 4],
  [0.2, -4],
  [0.2, 4],
  [0.1, 0],
];

/** Twelve women in the same clothes. Each clue clears some of them, until the culprit stands alone. */
export class lv516_25_LevelCtrl extends LevelCtrl {
  /** The detective, in all her moods. */
  role!: Node;
  victim!: Node;
  Actors!: Node;
  /** Where evidence is held up to them. */
  ActorsRect!: Node;
  /** The shoes of each row: tapped or pulled, they show their soles. */
  feet!: Node[];
  /** On the floor: they say what to look for below the shoes. */
  tracks!: Node;
  /** What all of them had against the victim. */
  notice!: Node;
  tape!: Node;
  heel!: Node;
  torch!: Node;
  /** On the floor it only glitters; in the hand one sees what it is. */
  earring!: Node;
  wallet!: Node;
  dumbbell!: Node;
  /** The key of their handcuffs. */
  key!: Node;
  /** The torch's light, in which handprints glow. */
  shoudiantong!: Node;
  /** What happens if they get the key: the detective in chains, and they in the police car. */
  end!: Node;
  mugshot!: Node;
  flash!: Node;
  /** What the detective can prove when her time is over. */
  released!: Node;
  /** Clues examined. */
  private gamestep = 0;

  protected override start(): void {
    this.gudiemove();
    for (const actor of this.Actors.children) breaction(actor);
    for (const name of ['tape', 'heel', 'torch', 'earring', 'wallet', 'dumbbell'] as const)
      this.offer(this[name], () => this.onItemEvent(clues[name]));
    this.offer(this.key, () => this.escape());
    for (const end of [TOUCH_END, TOUCH_CANCEL]) {
      this.notice.on(end, () => {
        void jellyCurveanim(this.notice);
        if (this.isFree) this.advise(lines.asksForProof);
      });
      this.tracks.on(end, () => {
        void jellyCurveanim(this.tracks);
        for (const actor of this.Actors.children) void swing(actor.get('outfit'), fidget);
        if (this.isFree) this.showDialog(lines.asksForMud);
      });
    }
    for (const row of this.feet)
      clickdragitemEvent(this, row, () => {
        for (const shown of [...this.feet, this.tracks]) shown.active = false;
        this.node.emit(CLOSEGUIDE);
        void this.onItemEvent(clues.soles);
      });
  }

  private get isSolved(): boolean {
    return this.gamestep === Object.keys(clues).length;
  }

  /** Says it only as long as the culprit has not been found. */
  private advise(line: Line): void {
    if (!this.isSolved) this.showDialog(line);
  }

  private offer(item: Node, then: () => Promise<void>): void {
    drag(this, item, {
      ...moveItem(this),
      onto: this.ActorsRect,
      picked: (held) => {
        if (item === this.earring) this.shownode(held, 1);
        if (item === this.key) this.advise(lines.guardsKey);
      },
      take: () => void then(),
      miss: async (hand) => {
        const calm = this.role.get('watching').active;
        if (calm) showOnly(this.role, 'annoyed');
        if (calm && overlaps(areaOf(this.role), hand.stageBox())) this.showDialog(item === this.key ? lines.hasOwnKey : lines.hasSeenIt);
        await errAnim(this, hand);
        if (calm) showOnly(this.role, 'watching');
      },
    });
  }

  private async onItemEvent({ line, suspected, cleared, innocent }: Clue): Promise<void> {
    this.isCanCtrl = false;
    const said = this.playDialog(line);
    this.shoudiantong.active = line === clues.torch.line;
    this.Actors.children.forEach((actor, i) => {
      dress(actor, cleared.includes(i) ? innocent : suspected);
    });
    await said;
    this.shoudiantong.active = false;
    for (const i of cleared) void runOff(this.Actors.child(i));
    for (const actor of this.Actors.children) dress(actor);
    await this.wait(0.6);
    this.isCanCtrl = true;
    this.gamestep++;
    if (this.isSolved) await this.accuse();
  }

  private async accuse(): Promise<void> {
    this.node.emit(CLOSESETTIME);
    for (const actor of this.Actors.children) dress(actor, { face: 'sweating' });
    showOnly(this.role, 'accusing');
    this.showDialog(lines.accuses);
    const spoken = this.Dialogday;
    await this.wait(spoken / 2);
    this.takePicture();
    await this.wait(spoken / 2);
    this.onGameSucc();
  }

  /** The noise wakes the victim, who is in no mood for thanks. */
  private takePicture(): void {
    this.playsound('lv516_25_photo', true);
    this.flash.active = true;
    tween(this.flash).to(0.4, { opacity: 0 }).start();
    void jellyCurveanim(this.mugshot);
    showOnly(this.victim, 'awake');
  }

  private async escape(): Promise<void> {
    this.isCanCtrl = false;
    // Once she has been named, the key comes too late.
    if (this.isSolved) return;
    this.playsound('lv516_25_siren', true);
    this.end.active = true;
    this.end.scale = 0;
    await tween(this.end).to(0.2, { scale: 1 }).run();
    await this.playDialog(lines.thanks);
    this.onGameFail();
  }

  protected override onLost(): void {
    for (const actor of this.Actors.children) dress(actor, { face: 'amused' });
    showOnly(this.role, 'beaten');
    this.released.active = true;
  }
}

function dress(actor: Node, look: Look = {}): void {
  for (const [part, shown] of Object.entries({ ...usual, ...look })) showOnly(actor.get(part), shown);
}
