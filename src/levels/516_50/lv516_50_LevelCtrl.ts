import { Label, type Node, type ProgressBar, stopTweens, TOUCH_END, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { clickdragitemEvent, drag } from '../toolkit/drag';
import { CLOSEGUIDE, CLOSESETTIME, LevelCtrl } from '../toolkit/LevelCtrl';
import { Nodefadeanim, NodeMoveanim, playanim } from '../toolkit/motion';

interface Test {
  /** What the teacher asks for first. */
  readonly request?: number;
  /** Looks of the two suspects. */
  readonly looks: readonly [left: number, right: number];
  /** What they say to it. */
  readonly lines: readonly number[];
  /** Who gives themself away: 0 left, 1 right. */
  readonly answer: 0 | 1;
}

const tests: readonly Test[] = [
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
const CELL = 66;

/** Two parents who both claim to be poor. Each test makes one of them give their wealth away. */
export class lv516_50_LevelCtrl extends LevelCtrl {
  /** Where the suspects stand. */
  left!: Node;
  right!: Node;
  /** The boss's entrance. */
  end!: Node;
  /** The answers: it is the left one, it is the right one. */
  btns!: Node;
  /** Item i starts test i. */
  itemlist!: Node[];
  /** Models: a suspect ("role"), and what hangs in the prison for a right ("role2") and a wrong answer ("role3"). */
  temp!: Node;
  prison!: Node;
  ProgressBar!: ProgressBar;
  airconditioner!: Node;

  private rolearr: Node[] = [];
  /** The test that ran last. */
  private gamestep = 0;
  /** Answers given. */
  private plan = 0;
  private isfail = false;

  protected override onLoad(): void {
    super.onLoad();
    this.end.active = false;
  }

  protected override async start(): Promise<void> {
    this.isCanCtrl = false;
    this.btns.active = false;
    this.rolearr = [this.left, this.right].map((place) => {
      const suspect = this.temp.get('role').clone();
      suspect.position = { x: 0, y: 0 };
      place.addChild(suspect);
      this.rolestate(suspect, NEUTRAL);
      suspect.get('role').active = false;
      return suspect;
    });
    this.onRefreshProgressBar();
    this.btns.children.forEach((button, side) => {
      button.on(TOUCH_END, () => this.Btnfun(side as 0 | 1));
    });
    this.end.active = true;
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
    for (const suspect of this.rolearr) {
      this.tapOnce(suspect, 'recthnad', HANDS);
      this.tapOnce(suspect, 'rectshoe', SHOES);
    }
  }

  /** Either suspect's hands or shoes start the test, which then is over for both. */
  private tapOnce(suspect: Node, area: string, test: number): void {
    clickdragitemEvent(this, suspect.get(area), () => {
      for (const each of this.rolearr) each.get(area).active = false;
      void this.onItemEvent(test);
    });
  }

  private async startAnim(): Promise<void> {
    await this.bossentrance(21);
    this.gudiemove();
    this.end.active = false;
    await this.startquestion();
  }

  /** The boss walks in, says a line and is gone. A mark over his head shows that he is not pleased. */
  private async bossentrance(line: number): Promise<void> {
    this.end.active = true;
    const boss = this.end.get('role');
    boss.child(0).child(0).active = this.isfail;
    boss.position = { x: -800, y: 0 };
    boss.opacity = 255;
    await NodeMoveanim(boss, { x: 0, y: 0 }, 1, 'backOut');
    await this.playDialog(line);
    await Nodefadeanim(boss, false);
  }

  private async startquestion(): Promise<void> {
    for (const suspect of this.rolearr) {
      this.rolestate(suspect, NEUTRAL);
      void Nodefadeanim(suspect.get('role'));
    }
    await this.wait(0.5);
    this.isCanCtrl = true;
  }

  private async onItemEvent(test: number): Promise<void> {
    const { request, looks, lines } = tests[test] as Test;
    this.node.emit(CLOSEGUIDE);
    this.isCanCtrl = false;
    if (request !== undefined) await this.playDialog(request);
    if (test === 0) void playanim(this.airconditioner.child(0));
    this.gamestep = test;
    this.rolearr.forEach((suspect, side) => {
      this.rolestate(suspect, looks[side] as number);
    });
    for (const line of lines) await this.playDialog(line);
    this.btns.active = true;
  }

  private rolestate(suspect: Node, look: number): void {
    const figure = suspect.get('role');
    const prop = suspect.get('prop');
    const parts = [...['boby', 'feature', 'hand', 'head'].map((part) => figure.get(part)), prop];
    parts.forEach((part, i) => {
      this.shownode(part, looks[look]?.[i] ?? -1);
    });
    void Nodefadeanim(prop, true, { x: 0, y: 50 });
  }

  /** The player names a suspect. */
  private async Btnfun(side: 0 | 1): Promise<void> {
    void AudioManager.playEffect1(AudioManager.audioName.BUTTON);
    this.node.emit(CLOSEGUIDE);
    this.btns.active = false;
    this.airconditioner.child(0).active = false;
    const named = this.rolearr[side] as Node;
    if (tests[this.gamestep]?.answer === side) {
      this.playsound('lv306_16_2');
      this.rolestate(named, CAUGHT);
      await this.playDialog(18, side);
      for (const suspect of this.rolearr) {
        this.rolestate(suspect, NEUTRAL);
        void Nodefadeanim(suspect.get('role'), false);
      }
      await this.wait(0.5);
      await this.imprison('role2');
    } else {
      this.isfail = true;
      this.rolestate(named, WRONGED);
      await this.playDialog(17, side);
      await this.imprison('role3');
    }
    await this.GamestepScc();
  }

  private imprison(model: 'role2' | 'role3'): Promise<void> {
    const icon = this.temp.get(model).clone();
    icon.x = CELL * (this.plan - (tests.length - 1) / 2);
    this.prison.addChild(icon);
    return Nodefadeanim(icon, true, { x: 0, y: 50 });
  }

  private async GamestepScc(): Promise<void> {
    this.plan++;
    this.onRefreshProgressBar();
    if (this.plan < tests.length) return this.startquestion();
    this.node.emit(CLOSESETTIME);
    await this.bossentrance(this.isfail ? 20 : 19);
    if (this.isfail) this.onGameFail();
    else this.onGameSucc();
  }

  private onRefreshProgressBar(): void {
    tween(this.ProgressBar)
      .to(0.3, { progress: this.plan / tests.length })
      .start();
    const label = this.ProgressBar.node.get('lbl').getComponent(Label);
    if (label) label.text = `${this.plan}/${tests.length}`;
  }

  /** While a suspect speaks, that one's mouth moves. */
  override showDialog(k: number, bubble = -1): void {
    super.showDialog(k, bubble);
    const speaker = this.leveltextdata[k]?.id ?? -1;
    if (speaker > 1) return;
    this.closeMouths();
    const mouth = this.mouthOf(this.rolearr[bubble < 0 ? speaker : bubble]);
    if (!mouth) return;
    mouth.active = true;
    tween(mouth).set({ opacity: 255 }).wait(0.2).set({ opacity: 0 }).wait(0.2).forever().start();
  }

  override closeDialog(): void {
    super.closeDialog();
    this.closeMouths();
  }

  private closeMouths(): void {
    for (const suspect of this.rolearr) {
      const mouth = this.mouthOf(suspect);
      if (!mouth) continue;
      stopTweens(mouth);
      mouth.active = false;
    }
  }

  private mouthOf(suspect: Node | undefined): Node | null {
    return suspect?.find('role/head')?.children[0]?.getChildByName('mouth') ?? null;
  }
}
