import { Label, type Node, type ProgressBar, stopTweens, TOUCH_END, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { clickdragitemEvent, drag } from '../toolkit/drag';
import { CLOSEGUIDE, LevelCtrl } from '../toolkit/LevelCtrl';
import { breaction, Nodefadeanim, NodeMoveanim, playanim } from '../toolkit/motion';

interface Test {
  readonly looks: readonly [left: number, right: number];
  readonly lines: readonly number[];
  /** Who is not human: 0 left, 1 right. */
  readonly answer: 0 | 1;
}

const tests: readonly Test[] = [
  { looks: [2, 3], lines: [2, 3], answer: 1 },
  { looks: [0, 0], lines: [5, 4], answer: 1 },
  { looks: [5, 4], lines: [7, 6], answer: 1 },
  { looks: [6, 7], lines: [], answer: 1 },
  { looks: [8, 9], lines: [8, 9], answer: 0 },
  { looks: [0, 0], lines: [10], answer: 0 },
  { looks: [10, 11], lines: [], answer: 1 },
  { looks: [12, 13], lines: [], answer: 0 },
  { looks: [14, 15], lines: [], answer: 1 },
];
const NOTE = 1;
const WATER = 5;
/** The parts of a suspect that can be tapped, and the tests they start. */
const areas = { rect1: 7, rect2: 6, rect3: 8 } as const;

type Look = { readonly boby?: number; readonly feature?: number; readonly hand?: number; readonly head?: number; readonly prop?: number };
const looks: readonly Look[] = [
  {},
  { head: 0 },
  { boby: 1, hand: 0, prop: 0 },
  { boby: 1, hand: 0, head: 1, prop: 0 },
  { boby: 1, hand: 0, prop: 1 },
  { boby: 1, hand: 0, prop: 1 },
  { feature: 1 },
  { feature: 2 },
  { prop: 2 },
  { prop: 2 },
  { boby: 2, feature: 0 },
  { boby: 2 },
  { boby: 3, feature: 3 },
  { boby: 3 },
  { boby: 4 },
  { boby: 5 },
  { head: 1 },
];
const NEUTRAL = 0;
const UNMASKED = 1;
const SHAKES_PEN = 5;
const WRONGED = 16;

/** Two young men, one of them from another planet. Each test shows which one. */
export class lv516_48_LevelCtrl extends LevelCtrl {
  left!: Node;
  right!: Node;
  /** The boss's entrance. */
  end!: Node;
  btns!: Node;
  /** The note of test 1. */
  paper!: Node;
  /** Items 0 to 4 start their tests when they are dropped; item 5 is a water tap. */
  itemlist!: Node[];
  /** The model of a suspect. */
  temp!: Node;
  smog!: Node;
  /** A place for each answer. */
  prison!: Node;
  ProgressBar!: ProgressBar;
  override pace = 0.25;

  private rolearr: Node[] = [];
  private gamestep = 0;
  private plan = 0;
  private isfail = false;

  protected override async start(): Promise<void> {
    this.isCanCtrl = false;
    this.rolearr = [this.left, this.right].map((place) => {
      const suspect = this.temp.get('role').clone();
      suspect.position = { x: 0, y: 0 };
      place.addChild(suspect);
      return suspect;
    });
    const bodies = this.rolearr.map((suspect) => suspect.get('boby'));
    this.itemlist.slice(0, WATER).forEach((item, test) => {
      drag(this, item, { onto: bodies, size: 'item-then-fixed', tapAsVoice: true, take: () => void this.onItemEvent(test) });
    });
    this.shownode(this.prison, -1);
    this.onRefreshProgressBar();
    for (const suspect of this.rolearr) {
      for (const [area, test] of Object.entries(areas)) this.tapOnce(suspect, area, test);
      this.rolestate(suspect, NEUTRAL);
      suspect.get('boby').active = false;
    }
    this.btns.children.forEach((button, side) => {
      button.on(TOUCH_END, () => void this.Btnfun(side as 0 | 1));
    });

    await this.bossSays(13);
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

  private get water(): Node {
    return this.itemlist[WATER] as Node;
  }

  private tapOnce(suspect: Node, area: string, test: number): void {
    clickdragitemEvent(this, suspect.get(area), () => {
      for (const each of this.rolearr) each.get(area).active = false;
      void this.onItemEvent(test);
    });
  }

  private async bossSays(line: number): Promise<void> {
    this.end.active = true;
    const boss = this.end.get('role2');
    boss.child(0).active = this.isfail;
    boss.position = { x: -800, y: 0 };
    boss.opacity = 255;
    await NodeMoveanim(boss, { x: 0, y: 0 }, 1);
    await this.playDialog(line);
  }

  private async startquestion(): Promise<void> {
    this.isCanCtrl = true;
    for (const suspect of this.rolearr) this.rolestate(suspect, NEUTRAL);
    this.water.child(0).active = false;
    for (const suspect of this.rolearr) void Nodefadeanim(suspect.get('boby'));
    await this.wait(0.5);
  }

  private async onItemEvent(test: number): Promise<void> {
    const { looks, lines } = tests[test] as Test;
    this.node.emit(CLOSEGUIDE);
    this.isCanCtrl = false;
    if (test === NOTE) void Nodefadeanim(this.paper);
    this.gamestep = test;
    this.rolearr.forEach((suspect, side) => {
      this.rolestate(suspect, looks[side] as number);
    });
    for (const line of lines) await this.playDialog(line);
    this.btns.active = true;
  }

  private rolestate(suspect: Node, look: number): void {
    const pen = suspect.get('hand').child(0).child(0);
    pen.child(0).active = look === SHAKES_PEN;
    for (const part of ['boby', 'feature', 'hand', 'head']) {
      const node = suspect.get(part);
      stopTweens(node);
      breaction(node);
    }
    const { boby = 0, feature = -1, hand = -1, head = -1, prop = -1 } = looks[look] ?? {};
    for (const [part, variant] of Object.entries({ boby, feature, hand, head, prop })) this.shownode(suspect.get(part), variant);
    if (look === SHAKES_PEN) void playanim(pen);
  }

  private async Btnfun(side: 0 | 1): Promise<void> {
    void AudioManager.playEffect1(AudioManager.audioName.BUTTON);
    this.btns.active = false;
    this.paper.active = false;
    const named = this.rolearr[side] as Node;
    if (tests[this.gamestep]?.answer === side) {
      this.playsound('lv306_16_2');
      await this.playsmog(side);
      this.rolestate(named, UNMASKED);
      await this.playDialog(side);
      for (const suspect of this.rolearr) {
        this.rolestate(suspect, NEUTRAL);
        void Nodefadeanim(suspect.get('boby'), false);
        await this.wait(0.5);
      }
      await Nodefadeanim(this.prison.child(this.plan), true, { x: 0, y: 50 });
    } else {
      this.isfail = true;
      this.rolestate(named, WRONGED);
      await this.playDialog(11 + side);
    }
    await this.GamestepScc();
  }

  private playsmog(side: 0 | 1): Promise<void> {
    this.smog.position = { x: side === 0 ? -180 : 180, y: 135 };
    return playanim(this.smog);
  }

  private async GamestepScc(): Promise<void> {
    this.plan++;
    this.onRefreshProgressBar();
    if (this.plan < tests.length) return this.startquestion();
    await this.bossSays(this.isfail ? 14 : 15);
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

  override closegudie(): void {
    this.gudie.active = false;
  }
}
