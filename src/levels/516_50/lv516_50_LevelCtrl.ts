import type { Node } from '../../engine';
import { drag } from '../toolkit/drag';
import { CLOSEGUIDE, CLOSESETTIME } from '../toolkit/LevelCtrl';
import { Nodefadeanim, playanim, talk } from '../toolkit/motion';
import { type Side, SuspectCtrl, type Test } from '../toolkit/SuspectCtrl';

interface Request extends Test {
  /** What the teacher asks for first. */
  readonly request?: number;
}

const tests: readonly Request[] = [
  { request: 3, looks: [0, 0], lines: [4, 5], answer: 0 },
  { request: 0, looks: [0, 0], lines: [1, 2], answer: 1 },
  { request: 8, looks: [3, 3], lines: [9, 10], answer: 0 },
  { request: 22, looks: [0, 4], lines: [6, 7], answer: 0 },
  { request: 14, looks: [5, 6], lines: [], answer: 1 },
  { request: 11, looks: [12, 7], lines: [13, 12], answer: 0 },
  { looks: [8, 9], lines: [15], answer: 1 },
  { request: 16, looks: [10, 11], lines: [], answer: 1 },
];
const HANDS = 6;
const SHOES = 7;

/** Which variant of each part a look shows: body, feature, hand, head and prop; −1 for none. */
const looks: readonly (readonly number[])[] = [
  [0, 0, 0, 0, -1],
  [2, -1, -1, 0, -1],
  [0, 0, 0, 0, -1],
  [0, 0, 0, 0, 0],
  [0, 0, 0, 0, 1],
  [0, 0, 1, 1, -1],
  [0, 0, 1, 2, -1],
  [0, 0, 0, 0, 2],
  [1, 0, -1, 0, -1],
  [1, 0, 2, 0, -1],
  [0, 1, 0, 0, -1],
  [0, 2, 0, 0, -1],
  [0, 0, 0, 3, 2],
];
const NEUTRAL = 0;
const CAUGHT = 1;
const WRONGED = 2;

/** Width of a place in the prison. */
export const CELL = 66;

/** Two parents who both claim to be poor. Each test makes one of them give their wealth away. */
export class lv516_50_LevelCtrl extends SuspectCtrl {
  airconditioner!: Node;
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
    const bodies = this.rolearr.map((suspect) => suspect.get('role/boby'));
    this.itemlist.forEach((item, test) => {
      drag(this, item, {
        onto: test === 0 ? this.airconditioner : bodies,
        ghost: 'copy',
        hit: 'anchor',
        tapAsVoice: true,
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

  protected rolestate(suspect: Node, look: number): void {
    const figure = suspect.get('role');
    const prop = suspect.get('prop');
    const parts = [...['boby', 'feature', 'hand', 'head'].map((part) => figure.get(part)), prop];
    parts.forEach((part, i) => {
      this.shownode(part, looks[look]?.[i] ?? -1);
    });
    void Nodefadeanim(prop, true, { x: 0, y: 50 });
    this.shownode(figure.get('mark'), [WRONGED, CAUGHT].indexOf(look));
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

  /** While a suspect speaks, that one's mouth moves. */
  override showDialog(k: number, bubble = -1): void {
    super.showDialog(k, bubble);
    const speaker = this.leveltextdata[k]?.id ?? -1;
    if (speaker > 1) return;
    this.closeMouths();
    const mouth = this.mouthOf(this.rolearr[bubble < 0 ? speaker : bubble]);
    if (mouth) talk(mouth, true);
  }

  override closeDialog(): void {
    super.closeDialog();
    this.closeMouths();
  }

  private closeMouths(): void {
    for (const suspect of this.rolearr) {
      const mouth = this.mouthOf(suspect);
      if (mouth) talk(mouth, false);
    }
  }

  private mouthOf(suspect: Node | undefined): Node | null {
    return suspect?.find('role/head')?.children[0]?.getChildByName('mouth') ?? null;
  }
}
