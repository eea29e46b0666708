/*
 * Runs nine tests on two men, after each of which the player says which one is the alien. The
 * table of tests holds what either man looks like and says, and who is guilty. start hooks up the
 * objects and the spots on the bodies, lets the boss speak and opens the first question. The steps
 * after that, such as request, caught, wronged and ending, are left to SuspectCtrl to call.
 * rolestate is the one place where a suspect's appearance is set, and these steps go through it.
 */
import { type Node, stopTweens } from '../../engine';
import { drag } from '../toolkit/drag';
import { type Look, SuspectCtrl, type Test } from '../toolkit/families/suspects/SuspectCtrl';
import type { Line } from '../toolkit/lines';
import { breaction, Nodefadeanim, playanim, showOnly } from '../toolkit/motion';
import { LEFT, RIGHT, type Side } from '../toolkit/sides';
import { clickdragitemEvent } from '../toolkit/taps';
import { lines } from './lines';

/**
 * An empty look is not an unchanged one: rolestate fills it up to the whole figure with nothing
 * added.
 */
const NEUTRAL: Look = {};
const UNMASKED: Look = { head: 'alien' };
const WRONGED: Look = { head: 'shocked' };
/**
 * For the real alien, while the other man is blamed.
 */
const UNSEEN: Look = { head: 'smug' };

interface Trial extends Test {
  /** What the wrong man adds to his denial. Where nobody speaks, the looks say it all. */
  readonly reason?: Line;
}

/**
 * The position in this list is the number of the test. 0 to 4 are the things on the shelf, 5 is
 * the tap, 6 to 8 are touched on the bodies, so the order must agree with the constants below,
 * with itemlist in the template and with the questions in play. Looks stand left man first. Lines
 * are not sorted by side: in the test with the note the right man's line stands first.
 */
const tests: readonly Trial[] = [
  // The contract: eight hours are a shock, where he comes from.
  {
    looks: [
      { boby: 'armless', hand: 'writing', prop: 'contract' },
      { boby: 'armless', hand: 'writing', head: 'shocked', prop: 'contract' },
    ],
    lines: [lines.likesOvertime, lines.mindsOvertime],
    answer: RIGHT,
    reason: lines.worksOvertime,
  },
  // The note, to be read aloud.
  { looks: [{}, {}], lines: [lines.misreadsNote, lines.readsNote], answer: RIGHT, reason: lines.readsRight },
  // The pen: it only wants a shake.
  {
    looks: [
      { boby: 'armless', hand: 'shaking', prop: 'blank' },
      { boby: 'armless', hand: 'writing', prop: 'blank' },
    ],
    lines: [lines.shakesPen, lines.givesUpPen],
    answer: RIGHT,
    reason: lines.knowsPens,
  },
  // The eye mask: one sleeps, the other peeks.
  { looks: [{ feature: 'asleep' }, { feature: 'peeking' }], lines: [], answer: RIGHT },
  // The alarm clock: lunch.
  { looks: [{ prop: 'meal' }, { prop: 'meal' }], lines: [lines.eats, lines.fearsOmen], answer: LEFT, reason: lines.knowsManners },
  // The water tap.
  { looks: [{}, {}], lines: [lines.savesWater], answer: LEFT, reason: lines.paysForWater },
  // Their legs.
  { looks: [{ boby: 'rolled', feature: 'legHair' }, { boby: 'rolled' }], lines: [], answer: RIGHT },
  // Their hair.
  { looks: [{ boby: 'wigOff', feature: 'antennae' }, { boby: 'wigOff' }], lines: [], answer: LEFT },
  // Their arms.
  { looks: [{ boby: 'strongArm' }, { boby: 'tentacle' }], lines: [], answer: RIGHT },
];
const NOTE = 1;
/**
 * Serves twice: as the number of the test and, because the tap follows the five draggable things
 * in itemlist, as the end of the slice that takes just those.
 */
const WATER = 5;
const LEGS = 6;
const HAIR = 7;
const ARMS = 8;

/** Two young men, one of them from another planet. Each test shows which one. */
export class lv516_48_LevelCtrl extends SuspectCtrl {
  /** The note of test 1. */
  paper!: Node;
  /**
   * Hides the change of heads in caught; playsmog moves it to the man concerned.
   */
  smog!: Node;

  protected readonly tests = tests;

  protected override async start(): Promise<void> {
    this.isCanCtrl = false;
    this.lineUp();
    // The slice starts at 0, so the index of an item is also the number of its test.
    this.itemlist.slice(0, WATER).forEach((item, test) => {
      drag(this, item, { onto: this.rolearr, take: () => void this.onItemEvent(test) });
    });
    // The numbers of the spots do not follow those of the tests: rect1 is the hair, rect2 the
    // legs, rect3 the arms.
    this.tapOnce('rect1', HAIR);
    this.tapOnce('rect2', LEGS);
    this.tapOnce('rect3', ARMS);
    this.shownode(this.prison, -1);
    for (const suspect of this.rolearr) {
      this.rolestate(suspect, NEUTRAL);
      // Hidden after the look is set, so that startquestion can fade the men in once the boss has
      // gone.
      suspect.get('boby').active = false;
    }

    await this.bossentrance(lines.orders);
    // Waited for, because the whole end node is switched off two steps later and would cut the
    // fade short.
    await Nodefadeanim(this.end.get('role2'), false);
    this.gudiemove();
    this.end.active = false;
    await this.startquestion();
    clickdragitemEvent(this, this.water, () => {
      this.water.child(0).active = true;
      void playanim(this.water);
      void this.onItemEvent(WATER);
    });
  }

  /**
   * The tap with its basin. The stream is its first child, which is what child(0) relies on
   * elsewhere.
   */
  private get water(): Node {
    return this.itemlist[WATER] as Node;
  }

  /**
   * The first child of role2 is the angry head in the template, so the order of the children there
   * matters.
   */
  private bossentrance(line: Line): Promise<void> {
    const boss = this.end.get('role2');
    return this.bossSays(line, boss, boss.child(0));
  }

  /**
   * Puts the stage back for a question: stream off, both men neutral and fading in together.
   * Control is given before the fade is over, so a test may start on a man who is still half
   * transparent; rolestate deals with that.
   */
  protected async startquestion(): Promise<void> {
    this.isCanCtrl = true;
    this.advise(this.itemlist.slice(0, WATER));
    this.water.child(0).active = false;
    for (const suspect of this.rolearr) {
      this.rolestate(suspect, NEUTRAL);
      void Nodefadeanim(suspect.get('boby'));
    }
    await this.wait(0.5);
  }

  /**
   * Only the note needs something beyond the looks and lines of its test: the large sheet on the
   * wall. Btnfun takes it away again.
   */
  protected async request(test: number): Promise<void> {
    if (test === NOTE) void Nodefadeanim(this.paper);
  }

  /**
   * Sets the complete look, not a change to the last one. A part that the look leaves out goes
   * back to its default: { prop: 'meal' } gives the whole body with the meal, and no feature, hand
   * or other head.
   */
  protected rolestate(suspect: Node, look: Look): void {
    for (const part of ['boby', 'feature', 'hand', 'head', 'mouth']) {
      const node = suspect.get(part);
      stopTweens(node);
      // Who is still fading in when a test begins must be seen in it.
      node.opacity = 255;
      // Started anew for the five parts in one go, so that head, mouth and body move in step.
      breaction(node);
    }
    const { boby = 'whole', feature = null, hand = null, head = null, prop = null } = look;
    for (const [part, variant] of Object.entries({ boby, feature, hand, head, prop })) showOnly(suspect.get(part), variant);
  }

  protected override Btnfun(side: Side): Promise<void> {
    this.paper.active = false;
    return super.Btnfun(side);
  }

  /**
   * The order carries the trick: the cloud has to be full before the head is swapped, and thins
   * out only afterwards. Both men then fade away, since startquestion brings them in afresh.
   */
  protected async caught(side: Side): Promise<void> {
    await this.playsmog(side);
    this.rolestate(this.rolearr[side] as Node, UNMASKED);
    void Nodefadeanim(this.smog, false);
    await this.playDialog(side === LEFT ? lines.leftConfesses : lines.rightConfesses);
    for (const suspect of this.rolearr) {
      this.rolestate(suspect, NEUTRAL);
      void Nodefadeanim(suspect.get('boby'), false);
    }
    await this.wait(0.5);
    void Nodefadeanim(this.prison.child(this.plan), true, { x: 0, y: 50 });
  }

  /**
   * Here side is the innocent man who was pointed at, so the other one is the alien and gets the
   * smug face. The reason follows the denial; the tests with the mask, legs, hair and arms have
   * none and end with the denial.
   */
  protected async wronged(side: Side): Promise<void> {
    this.rolestate(this.rolearr[side] as Node, WRONGED);
    this.rolestate(this.rolearr[side === LEFT ? RIGHT : LEFT] as Node, UNSEEN);
    await this.playDialog(side === LEFT ? lines.leftDenies : lines.rightDenies);
    const reason = tests[this.gamestep]?.reason;
    if (reason) await this.playDialog(reason);
  }

  private playsmog(side: Side): Promise<void> {
    this.smog.position = { x: side === LEFT ? -180 : 180, y: 135 };
    return playanim(this.smog);
  }

  protected ending(): Promise<void> {
    this.clearRoom();
    this.end.get('role2/proud').active = !this.isfail;
    return this.bossentrance(this.isfail ? lines.scolds : lines.praises);
  }

  /** The boss has the room to himself. */
  private clearRoom(): void {
    for (const node of [this.advice, this.paper, this.btns, this.left, this.right]) node.active = false;
  }

  /** When time runs out, the suspects are gone and the boss is furious. */
  protected override onLost(): void {
    this.clearRoom();
    const boss = this.end.get('role2');
    this.end.active = true;
    // start has faded the boss out, so his opacity must be restored here, where no entrance does
    // it.
    Object.assign(boss, { position: { x: 0, y: 0 }, opacity: 255 });
    boss.get('proud').active = false;
    boss.get('angry').active = true;
  }

  /**
   * Bubbles 0 and 1 belong to the suspects, any other to the boss. An unmasked man wears the alien
   * head over his own, so the alien mouth has to move then.
   */
  protected override mouthOf(bubble: number): Node | null {
    const suspect = this.rolearr[bubble];
    if (!suspect) return this.end.get('role2/mouth');
    return suspect.get('mouth').get(suspect.get('head/alien').active ? 'alien' : 'own');
  }

  protected override readonly wakesFinger = false;
}
