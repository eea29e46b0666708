import type { Node } from '../../engine';
import { drag } from '../toolkit/drag';
import { LEFT, type Look, RIGHT, type Side, SuspectCtrl, type Test } from '../toolkit/families/SuspectCtrl';
import { CLOSEGUIDE, CLOSESETTIME } from '../toolkit/LevelCtrl';
import { Nodefadeanim, playanim, showOnly } from '../toolkit/motion';

interface Request extends Test {
  /** What the teacher asks for first. */
  readonly request?: number;
}

const NEUTRAL: Look = {};
const CAUGHT: Look = { boby: 'rich', feature: null, hand: null, mark: 'sweat' };
const WRONGED: Look = { mark: 'tears' };

const tests: readonly Request[] = [
  // The remote control: one of them enjoys the cool, the other thinks of the bill.
  { request: 3, looks: [{}, {}], lines: [4, 5], answer: LEFT },
  // The payment code: one asks for time, the other has paid already.
  { request: 0, looks: [{}, {}], lines: [1, 2], answer: RIGHT },
  // The robot vacuum: who has never seen one?
  { request: 8, looks: [{ prop: 'sweeper' }, { prop: 'sweeper' }], lines: [9, 10], answer: LEFT },
  // The rubbish: thrown away, or sold.
  { request: 22, looks: [{}, { prop: 'rubbish' }], lines: [6, 7], answer: LEFT },
  // The toothbrush: foam, or gold.
  {
    request: 14,
    looks: [
      { hand: 'brush', head: 'foam' },
      { hand: 'brush', head: 'gold' },
    ],
    lines: [],
    answer: RIGHT,
  },
  // The alarm clock: lunch.
  { request: 11, looks: [{ head: 'scorn', prop: 'meal' }, { prop: 'meal' }], lines: [13, 12], answer: LEFT },
  // Their hands.
  {
    looks: [
      { boby: 'palms', hand: null },
      { boby: 'palms', hand: 'watch' },
    ],
    lines: [15],
    answer: RIGHT,
  },
  // Their shoes.
  { request: 16, looks: [{ feature: 'holes' }, { feature: 'gold' }], lines: [], answer: RIGHT },
];
/** Bubbles of those who are no suspects. */
const [BOSS, TEACHER] = [2, 3];
const HANDS = 6;
const SHOES = 7;

/** Width of a place in the prison. */
export const CELL = 66;

/** Two parents who both claim to be poor. Each test makes one of them give their wealth away. */
export class lv516_50_LevelCtrl extends SuspectCtrl {
  airconditioner!: Node;
  teacher!: Node;
  /** What comes of it all: the first child if every answer was right, or else the second. */
  aftermath!: Node;

  protected readonly tests = tests;

  protected override async start(): Promise<void> {
    this.isCanCtrl = false;
    this.btns.active = false;
    this.lineUp();
    for (const suspect of this.rolearr) {
      this.rolestate(suspect, NEUTRAL);
      suspect.get('role').active = false;
    }
    await this.startAnim();
    this.bindProbes();
  }

  private bindProbes(): void {
    this.itemlist.forEach((item, test) => {
      drag(this, item, {
        onto: test === 0 ? this.airconditioner : this.rolearr,
        hit: 'anchor',
        click: 'voice',
        take: () => this.onItemEvent(test),
      });
    });
    this.tapOnce('recthnad', HANDS);
    this.tapOnce('rectshoe', SHOES);
  }

  private async startAnim(): Promise<void> {
    await this.bossentrance(21);
    this.gudiemove();
    this.end.active = false;
    await this.startquestion();
  }

  /** The boss comes, says a line and is gone. */
  private async bossentrance(line: number): Promise<void> {
    const boss = this.end.get('role');
    await this.bossSays(line, boss, boss.child(0).child(0), 'backOut');
    await Nodefadeanim(boss, false);
  }

  protected async startquestion(): Promise<void> {
    for (const suspect of this.rolearr) {
      this.rolestate(suspect, NEUTRAL);
      void Nodefadeanim(suspect.get('role'));
    }
    await this.wait(0.5);
    this.isCanCtrl = true;
  }

  protected async request(test: number): Promise<void> {
    const request = tests[test]?.request;
    if (request !== undefined) await this.playDialog(request);
    if (test === 0) void playanim(this.airconditioner.child(0));
  }

  protected rolestate(suspect: Node, look: Look): void {
    const figure = suspect.get('role');
    const { boby = 'poor', feature = 'shoes', hand = 'down', head = 'calm', mark = null, prop = null } = look;
    for (const [part, variant] of Object.entries({ boby, feature, hand, head, mark })) showOnly(figure.get(part), variant);
    showOnly(suspect.get('prop'), prop);
    void Nodefadeanim(suspect.get('prop'), true, { x: 0, y: 50 });
  }

  protected override Btnfun(side: Side): Promise<void> {
    this.node.emit(CLOSEGUIDE);
    this.airconditioner.child(0).active = false;
    return super.Btnfun(side);
  }

  protected async caught(side: Side): Promise<void> {
    this.rolestate(this.rolearr[side] as Node, CAUGHT);
    await this.playDialog(18, side);
    for (const suspect of this.rolearr) {
      this.rolestate(suspect, NEUTRAL);
      void Nodefadeanim(suspect.get('role'), false);
    }
    await this.wait(0.5);
    await this.imprison('role2');
  }

  protected async wronged(side: Side): Promise<void> {
    this.rolestate(this.rolearr[side] as Node, WRONGED);
    await this.playDialog(17, side);
    await this.imprison('role3');
  }

  private imprison(model: 'role2' | 'role3'): Promise<void> {
    const icon = this.temp.get(model).clone();
    icon.x = CELL * (this.plan - (tests.length - 1) / 2);
    this.prison.addChild(icon);
    return Nodefadeanim(icon, true, { x: 0, y: 50 });
  }

  protected ending(): Promise<void> {
    this.node.emit(CLOSESETTIME);
    this.shownode(this.aftermath, this.isfail ? 1 : 0);
    return this.bossentrance(this.isfail ? 20 : 19);
  }

  protected override mouthOf(bubble: number): Node | null {
    if (bubble === BOSS) return this.end.get('role/figure/mouth');
    if (bubble === TEACHER) return this.teacher.get('mouth');
    return this.rolearr[bubble]?.find('role/head')?.children[0]?.getChildByName('mouth') ?? null;
  }
}
