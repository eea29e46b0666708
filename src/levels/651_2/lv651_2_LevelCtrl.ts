import { clock, type Node, tween, write } from '../../engine';
import { CatchCtrl, type Gates, type ItemKind, shuffled } from '../toolkit/families/catching/CatchCtrl';
import type { FallingItem, Operation } from '../toolkit/families/catching/FallingItem';
import { CLOSESETTIME } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { jellyCurveanim, NodeMoveanim, playanim, showSplash, swing } from '../toolkit/motion';
import { lines } from './lines';

const helpful: readonly ItemKind[] = [
  { prename: '1', calc: '+', num: 5 },
  { prename: '2', calc: '+', num: 5 },
];
const harmful: readonly ItemKind[] = [
  { prename: '3', calc: '-', num: 5 },
  { prename: '4', calc: '-', num: 5 },
];

/**
 * For each wave: how many helpful (s) and harmful things (f) fall, what the treatment after it is worth, and on which side the
 * right one comes.
 */
const waves = [
  { s: 4, f: 3, score: 50, onRight: true },
  { s: 6, f: 3, score: 50, onRight: false },
  { s: 8, f: 5, score: 200, onRight: true },
  { s: 8, f: 5, score: 100, onRight: true },
  { s: 10, f: 7, score: 300, onRight: false },
  { s: 10, f: 7, score: 200, onRight: true },
] as const;
/** After the first of these treatments the patient wakes for a moment, after the second for good. */
const WAKES = 3;
const AWAKE = 4;

/** After these treatments the nurse reminds of the medicine. */
const REMINDS: readonly number[] = [0, 2, 4];

/** Bubbles. */
const [HERO, NURSE] = [0, 1] as const;

const GOAL = 1000;
/** Up to so much hope the patient looks like the pose of that number; above, he stays as he is until the goal. */
const steps = [50, 120, 300, 500] as const;
const SITTING = 4;
const UP = 5;
const DOZING = 6;

/** Metres from one treatment to the next, and seconds from the end of a wave to the treatment after it. */
const LEG = 100;
const ARRIVES = 5;

/** Units in a second. */
const SPEED = 100;
/** The distance between two pieces of the road, and the height below which a piece is out of sight on any phone. */
const PIECE = 423.5;
const BEHIND = -1060;

const pickSome = (kinds: readonly ItemKind[], count: number): ItemKind[] => Array.from({ length: count }, () => clock.pick(kinds));

/** A patient on a bed with wheels, on the way to the hospital. */
export class lv651_2_LevelCtrl extends CatchCtrl {
  startScene!: Node;
  road!: Node;
  distance!: Node;
  huifuNode!: Node;
  protected weightcount = 0;
  protected override readonly waves = waves.length;
  protected override readonly droptime = 1.8;
  protected override readonly reach = [-250, 180] as const;
  protected override readonly approach = 4;
  protected override readonly breath = 2;
  protected override readonly cheer = 'lv651_2_sucess';
  protected override readonly falling = { triggey1: -450, triggey2: -675, lands: true };
  private frontState = -1;
  private hasLetGo = false;
  /** Metres to the hospital, once they are on their way. */
  private way: number | null = null;

  protected override async start(): Promise<void> {
    const { y } = this.role;
    this.role.y = y - 700;
    await this.startAnim();
    await showSplash(this);
    this.startScene.active = false;
    // What comes down is seen in front of what is said.
    this.dialogs.index = this.dropNode.index;
    this.showDialog(lines.feelsSick);
    await NodeMoveanim(this.role, { x: 0, y }, 1.5);
    tween(this.role)
      .to(0.5, { y: y + 10 })
      .to(0.5, { y: y - 10 })
      .forever()
      .start();
    this.BtnonClick(this.role);
    await this.wait(0.5);
    this.nurseSays(lines.explains, 1);
    await this.wait(1);
    this.gudiemove();
    this.way = this.waves * LEG;
    await this.RunGame();
  }

  private async startAnim(): Promise<void> {
    const web = this.startScene.get('zhizhuwang');
    this.startScene.active = true;
    this.showDialog(lines.transforms);
    await this.wait(2);
    await playanim(web);
    await this.wait(1);
    this.startScene.get('role/yaoheng').active = true;
    this.showDialog(lines.isBitten);
    web.active = false;
    await this.wait(2);
  }

  protected override TouchEndbill(): void {
    super.TouchEndbill();
    if (this.hasLetGo || this.way === null) return;
    this.hasLetGo = true;
    this.nurseSays(lines.holdOn, 1);
  }

  protected override update(dt: number): void {
    const { children } = this.road;
    for (const piece of children) {
      piece.y -= SPEED * dt;
      if (piece.y < BEHIND) piece.y += PIECE * children.length;
    }
    if (this.way !== null && this.gamestep < this.waves) this.come(this.way, dt);
  }

  /** Each wave is a leg of the way, with its treatment at the end. */
  private come(way: number, dt: number): void {
    const { s, f } = this.now;
    const seconds = (s + f) * this.droptime + ARRIVES;
    this.way = Math.max((this.waves - this.gamestep - 1) * LEG, way - (LEG * dt) / seconds);
    this.sign(`还有${this.waves - this.gamestep}个路口，${Math.ceil(this.way / 10) * 10}米`);
  }

  private sign(text: string): void {
    write(this.distance, text);
  }

  protected wave(): readonly ItemKind[] {
    const { s, f } = this.now;
    return shuffled([...pickSome(helpful, s), ...pickSome(harmful, f)]);
  }

  private get now(): (typeof waves)[number] {
    return waves[this.gamestep] as (typeof waves)[number];
  }

  protected override triggeitem(item: FallingItem): void {
    this.caldweight(item);
    if (item.calc === '+') void this.recover();
    else this.suffer();
    void swing(item.node).then(() => item.node.destroy());
  }

  private async recover(): Promise<void> {
    await playanim(this.huifuNode);
    this.huifuNode.active = false;
  }

  private suffer(): void {
    const ouch = this.role.get('ouch');
    ouch.active = true;
    this.rearm(this.calmDown, 1);
  }

  private calmDown(): void {
    this.role.get('ouch').active = false;
  }

  protected gates(): Gates {
    const { score: num, onRight } = this.now;
    const [right, wrong]: Gates = [
      { calc: '+', num },
      { calc: '-', num },
    ];
    return onRight ? [wrong, right] : [right, wrong];
  }

  /** Two pictures for each wave, the wrong treatment first. */
  protected override showGate(gate: Node, { calc }: Operation): void {
    this.shownode(gate.get('sp'), this.gamestep * 2 + (calc === '+' ? 1 : 0));
  }

  /** Whoever stands still between them has chosen wrongly too. */
  protected override passGates(gates: Gates): void {
    const { x } = this.role;
    const side = x > 0 ? 1 : 0;
    const right = x !== 0 && gates[side].calc === '+';
    if (x !== 0) {
      this.playsound(right ? this.cheer : 'lv_106_err');
      void jellyCurveanim(this.plate.child(side));
    }
    const { score } = this.now;
    this.weightcount = this.settle(this.weightcount + (right ? score : -score));
    if (right) void this.thank(this.gamestep);
    else {
      this.suffer();
      this.nurseSays(lines.scolds, 1);
    }
    this.updataKg();
  }

  /** She has said it before the next thing comes down to them. */
  private async thank(wave: number): Promise<void> {
    this.nurseSays(this.praise(wave), 0);
    await this.recover();
    if (wave !== WAKES && wave !== AWAKE) return;
    this.lie(SITTING);
    if (wave === AWAKE) return;
    await this.wait(0.5);
    this.showDialog(lines.dozesOff);
    this.lie(DOZING);
  }

  /** Treatments alone don't save him, and she says so while enough medicine can still be caught. */
  private praise(wave: number): Line {
    const praise = wave < WAKES ? lines.praises : lines.cheersUp;
    const hope = waves.slice(wave + 1).reduce((sum, { score }) => sum + score, this.weightcount);
    if (hope >= GOAL) return praise;
    if (wave === this.waves - 1) return lines.isTooLate;
    return REMINDS.includes(wave) ? lines.wantsMedicine : praise;
  }

  protected override mouthOf(bubble: number): Node | null {
    if (bubble === HERO) return this.startScene.find('role/mouth');
    if (bubble === NURSE) return this.role.get('nurse/mouth');
    return this.role.get(`role/pose${this.gamestep === 0 ? 0 : DOZING}/mouth`);
  }

  /** The nurse turns round to speak, and the bed goes to the middle. */
  private nurseSays(line: Line, face: number): void {
    this.stand(0);
    this.showDialog(line);
    this.shownode(this.role.get('nurse/face'), face);
    this.rearm(this.lookAhead, this.Dialogday);
  }

  private lookAhead(): void {
    this.shownode(this.role.get('nurse/face'), -1);
  }

  protected settle(value: number): number {
    return Math.max(0, Math.ceil(value));
  }

  protected updataKg(): void {
    write(this.weightcountui.child(0), `生还希望：${this.weightcount}`);
    const state = this.weightcount >= GOAL ? UP : steps.findIndex((most) => this.weightcount <= most);
    if (state < 0 || (state > 0 && state === this.frontState)) return;
    this.frontState = state;
    this.lie(state);
  }

  /** Who is up needs no bed, and carries the nurse. */
  private lie(pose: number): void {
    const shown = this.shownode(this.role.get('role'), pose);
    if (shown && pose > 0) void jellyCurveanim(shown);
    // Sitting up, he cheers with his own hands, so those on the blanket are hidden.
    this.role.get('bingchuang-shou/hands').active = pose !== SITTING;
    for (const part of ['bingchuang', 'bingchuang-shou', 'straps', 'nurse']) this.role.get(part).active = pose !== UP;
  }

  protected async gameEnd(): Promise<void> {
    this.sign('医院到了');
    await this.wait(2);
    if (this.decided) return;
    this.node.emit(CLOSESETTIME);
    if (this.weightcount < GOAL) {
      this.showLoss();
      await this.wait(1);
      this.showDialog(lines.despairs);
      await this.wait(2);
      this.onGameFail();
      return;
    }
    await showSplash(this);
    this.end.active = true;
    this.dialogs.index = this.end.index;
    this.showDialog(lines.climbsWalls);
    await this.wait(2);
    this.onGameSucc();
  }

  private showLoss(): void {
    this.stand(0);
    this.lie(-1);
    this.role.get('role_fail').active = true;
    this.shownode(this.role.get('nurse/face'), 2);
    this.unschedule(this.lookAhead);
  }
}
