/*
 * Puts eight tests to two figures and lets the player accuse one of them after each. The position
 * in the tests list ties the level together: the first six match the items in itemlist by index,
 * and the last two are started by tapping hands or shoes. start() sets the figures up hidden and
 * binds the probes, then the boss's entrance leads to startquestion(), which shows the figures and
 * gives the player control. All changes of appearance go through rolestate(), and each verdict
 * adds an icon to the prison row at a place worked out from plan.
 */
import type { Node } from '../../engine';
import { drag } from '../toolkit/drag';
import { type Look, SuspectCtrl, type Test } from '../toolkit/families/suspects/SuspectCtrl';
import { CLOSEGUIDE, CLOSESETTIME } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { Nodefadeanim, playanim, showOnly } from '../toolkit/motion';
import { LEFT, RIGHT, type Side } from '../toolkit/sides';
import { lines } from './lines';

/**
 * A test may do without a request, as the one about the hands does; request() then goes on without
 * any dialog.
 */
interface Request extends Test {
  /** What the teacher asks for first. */
  readonly request?: Line;
}

/**
 * Empty on purpose: rolestate() fills in every part, so this gives the poor body, shoes, lowered
 * arms, calm head, no mark and no prop.
 */
const NEUTRAL: Look = {};
/**
 * Null differs from leaving a part out: it hides the part instead of bringing back the default.
 * The shoes and lowered arms must go because the 'rich' body is drawn with arms of its own.
 */
const CAUGHT: Look = { boby: 'rich', feature: null, hand: null, mark: 'sweat' };
const WRONGED: Look = { mark: 'tears' };
const SORRY: Look = { head: 'sad' };

/**
 * The order matters. An index here is also the index of the item that starts the test, and REMOTE,
 * ROBOT, HANDS and SHOES point into this list. Its length also centres the row of icons in the
 * prison.
 */
const tests: readonly Request[] = [
  // The remote control: one of them enjoys the cool, the other thinks of the bill.
  { request: lines.isHot, looks: [{}, {}], lines: [lines.enjoysCool, lines.mindsBill], answer: LEFT },
  // The payment code: one asks for time, the other has paid already.
  { request: lines.asksForFees, looks: [{}, {}], lines: [lines.begsForTime, lines.hasPaid], answer: RIGHT },
  // The robot vacuum: who has never seen one?
  { request: lines.asksToClean, looks: [{ prop: 'sweeper' }, { prop: 'sweeper' }], lines: [lines.agrees, lines.hasNeverSeenOne], answer: LEFT },
  // The rubbish: thrown away, or sold.
  { request: lines.asksToTakeOut, looks: [{}, { prop: 'rubbish' }], lines: [lines.throwsAway, lines.sellsRubbish], answer: LEFT },
  // The toothbrush: foam, or gold.
  {
    request: lines.asksToBrush,
    looks: [
      { hand: 'brush', head: 'foam' },
      { hand: 'brush', head: 'gold' },
    ],
    lines: [],
    answer: RIGHT,
  },
  // The alarm clock: lunch.
  { request: lines.callsToLunch, looks: [{ head: 'scorn', prop: 'meal' }, { prop: 'meal' }], lines: [lines.isAppalled, lines.isGlad], answer: LEFT },
  // Their hands.
  {
    looks: [
      { boby: 'palms', hand: null },
      { boby: 'palms', hand: 'watch' },
    ],
    lines: [lines.explainsWatch],
    answer: RIGHT,
  },
  // Their shoes.
  { request: lines.asksForShoes, looks: [{ feature: 'holes' }, { feature: 'gold' }], lines: [], answer: RIGHT },
];
/** Bubbles of those who are no suspects. */
const [BOSS, TEACHER] = [2, 3];
/**
 * These four are positions in tests and must be changed along with its order.
 */
const REMOTE = 0;
const ROBOT = 2;
const HANDS = 6;
const SHOES = 7;

/** Width of a place in the prison. */
export const CELL = 66;

/** Two parents who both claim to be poor. Each test makes one of them give their wealth away. */
export class lv516_50_LevelCtrl extends SuspectCtrl {
  airconditioner!: Node;
  /** Where one would put down a robot. */
  floor!: Node;
  teacher!: Node;
  /** What comes of it all: the first child if every answer was right, or else the second. */
  aftermath!: Node;

  protected readonly tests = tests;

  /**
   * Control stays off from here until startquestion() has shown the figures. They get their
   * neutral look while hidden, so nothing of an earlier state is seen when they fade in.
   */
  protected override async start(): Promise<void> {
    this.isCanCtrl = false;
    this.btns.active = false;
    this.lineUp();
    for (const suspect of this.rolearr) {
      this.rolestate(suspect, NEUTRAL);
      suspect.get('role').active = false;
    }
    this.bindProbes();
    await this.startAnim();
  }

  private bindProbes(): void {
    // Extra drop targets by test number. A test without an entry gets just the two figures and the
    // teacher.
    const places: Readonly<Record<number, readonly Node[]>> = { [REMOTE]: [this.airconditioner], [ROBOT]: [this.floor] };
    this.itemlist.forEach((item, test) => {
      drag(this, item, {
        onto: [...this.rolearr, ...(places[test] ?? []), this.teacher],
        hit: 'anchor',
        // Returning false turns the drop down after a line of explanation. The remote control
        // dropped on the second figure gives suspect 1, so that figure points at the wall; dropped
        // on the air conditioner it gives -1 and is accepted. Other items are accepted on either
        // figure.
        accepts: (target) => {
          const suspect = this.rolearr.indexOf(target);
          if (target === this.teacher) this.showDialog(lines.refuses);
          else if (target === this.floor) this.showDialog(lines.leavesFloor);
          else if (test === REMOTE && suspect >= 0) this.showDialog(lines.pointsAtWall, suspect);
          else return true;
          return false;
        },
        take: () => this.onItemEvent(test),
      });
    });
    this.tapOnce('recthnad', HANDS);
    this.tapOnce('rectshoe', SHOES);
  }

  private async startAnim(): Promise<void> {
    await this.bossentrance(lines.briefs);
    this.gudiemove();
    this.end.active = false;
    await this.startquestion();
  }

  /** The boss comes, says a line and is gone. */
  private async bossentrance(line: Line): Promise<void> {
    const boss = this.end.get('role');
    // The grandchild passed here is the 'furious' picture of the template. It is found by
    // position, so the order of the children there must hold.
    await this.bossSays(line, boss, boss.child(0).child(0), 'backOut');
    await Nodefadeanim(boss, false);
  }

  /**
   * The fades are not awaited, so both figures appear together; the half second of waiting gives
   * them time before control returns.
   */
  protected async startquestion(): Promise<void> {
    this.advise(this.itemlist);
    for (const suspect of this.rolearr) {
      this.rolestate(suspect, NEUTRAL);
      void Nodefadeanim(suspect.get('role'));
    }
    await this.wait(0.5);
    this.isCanCtrl = true;
  }

  /**
   * The breeze starts after the spoken request and is not awaited, so it may still be blowing when
   * this method is done.
   */
  protected async request(test: number): Promise<void> {
    const request = tests[test]?.request;
    if (request !== undefined) await this.playDialog(request);
    if (test === REMOTE) void playanim(this.airconditioner.child(0));
  }

  protected rolestate(suspect: Node, look: Look): void {
    const figure = suspect.get('role');
    // Defaults replace undefined but not null, so a look can hide a part by naming it null.
    const { boby = 'poor', feature = 'shoes', hand = 'down', head = 'calm', mark = null, prop = null } = look;
    // The variable names double as the names of the nodes, so 'boby' must be spelt as in the
    // template.
    for (const [part, variant] of Object.entries({ boby, feature, hand, head, mark })) showOnly(figure.get(part), variant);
    // The prop hangs on the suspect and not on the figure, so fading the figure leaves it alone;
    // setting a neutral look is what removes it.
    showOnly(suspect.get('prop'), prop);
    void Nodefadeanim(suspect.get('prop'), true, { x: 0, y: 50 });
  }

  protected override Btnfun(side: Side): Promise<void> {
    this.node.emit(CLOSEGUIDE);
    this.airconditioner.child(0).active = false;
    return super.Btnfun(side);
  }

  /**
   * Both figures leave, not just the one who confessed. The icon waits until the fade has had its
   * half second.
   */
  protected async caught(side: Side): Promise<void> {
    this.rolestate(this.rolearr[side] as Node, CAUGHT);
    await this.playDialog(lines.confesses, side);
    for (const suspect of this.rolearr) {
      this.rolestate(suspect, NEUTRAL);
      void Nodefadeanim(suspect.get('role'), false);
    }
    await this.wait(0.5);
    this.imprison('role2');
  }

  /**
   * Unlike caught(), this leaves both figures standing and the tearful look in place.
   */
  protected async wronged(side: Side): Promise<void> {
    this.rolestate(this.rolearr[side] as Node, WRONGED);
    await this.playDialog(lines.protests, side);
    this.imprison('role3');
  }

  private imprison(model: 'role2' | 'role3'): void {
    const icon = this.temp.get(model).clone();
    // With eight tests the middle is 3.5, so plan 0 gives 66 * -3.5 = -231 and plan 7 gives 231,
    // the places of the first and last drawn cells.
    icon.x = CELL * (this.plan - (tests.length - 1) / 2);
    this.prison.addChild(icon);
    void Nodefadeanim(icon, true, { x: 0, y: 50 });
  }

  /**
   * The promise is the boss's last entrance, so the ending lasts until he has spoken and faded.
   */
  protected ending(): Promise<void> {
    this.node.emit(CLOSESETTIME);
    this.advice.active = false;
    this.shownode(this.aftermath, this.isfail ? 1 : 0);
    this.teacher.get('sad').active = this.isfail;
    return this.bossentrance(this.isfail ? lines.fires : lines.praises);
  }

  protected override onLost(): void {
    this.teacher.get('sad').active = true;
    for (const suspect of this.rolearr) this.rolestate(suspect, SORRY);
  }

  /**
   * Bubbles 0 and 1 are indices into rolearr. For those the mouth is looked up in the first head,
   * 'calm', the one variant drawn with a mouth; a number without a figure gives null.
   */
  protected override mouthOf(bubble: number): Node | null {
    if (bubble === BOSS) return this.end.get('role/figure/mouth');
    if (bubble === TEACHER) return this.teacher.get('mouth');
    return this.rolearr[bubble]?.find('role/head')?.children[0]?.getChildByName('mouth') ?? null;
  }
}
