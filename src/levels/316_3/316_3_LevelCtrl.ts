import { type Label, type Node, PAGE_TURNING, type PageView, type Point, TOUCH_END, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { AudioConfig_316 as common, playCommonEffect_316 } from '../toolkit/316/config/316_AudioConfig';
import { EntityCtrl } from '../toolkit/316/EntityCtrl';
import { DragIconSys_316 } from '../toolkit/316/sys/316_DragIconSys';
import type { StateNodeSys_316 } from '../toolkit/316/sys/316_StateNodeSys';
import { showOnly } from '../toolkit/motion';
import { Ani_316_3 } from './316_3_Ani';
import { lines } from './lines';

type Line = keyof typeof lines;
export type Verdict = 'waiting' | 'curious' | 'halfway' | 'refusing' | 'amazed' | 'lost';

const ROLES = 5;
/** Seconds for which all of them stand there together. */
const LAUGH = 3;

/** Where the others stand in the end, around the last one. */
const places: readonly Point[] = [
  { x: -270, y: -196 },
  { x: 218, y: -196 },
  { x: -170, y: -130 },
  { x: 100, y: -130 },
];

/** Five people who want to be somebody else, each with two props, and a jury. */
export class LevelCtrl_316_3 extends EntityCtrl<DragIconSys_316> {
  stateSys!: StateNodeSys_316;
  ani!: Ani_316_3;
  /** One role on each page. */
  map!: PageView;
  /** Takes the touches while the player has no part. */
  white!: Node;
  guide!: Node;
  /** Lies on the lower bar until the first prop has found its role. */
  mask!: Node;
  jury!: Node;
  tip!: Label;
  /** What the tip says beside somebody who is ready while others are not. */
  leafOn!: string;
  /** The contestants in their costumes, by number, for the end; over them fall confetti and the verdict. */
  winners!: Node;
  party!: Node;

  private task = '';
  private _finishCount = 0;
  private readonly _isRoleSay = [true, false, false, false, false];
  /** A role changes, or has its moment. */
  private isRolePlaying = false;

  protected override onLock(may: boolean): void {
    super.onLock(may);
    this.white.active = !may;
  }

  protected override onLoad(): void {
    super.onLoad();
    this.task = this.tip.text;
    const { ANI_START, ANI_END, STATE_FINISH } = Ani_316_3.EventType;
    const { TOUCH_START, DRAG_START, DRAG_END, DRAG_SUCCESS, DRAG_FAIL } = DragIconSys_316.EventType;
    this.node.on(ANI_START, this._onAniStart, this);
    this.node.on(ANI_END, this._onAniEnd, this);
    this.node.on(STATE_FINISH, this._onStateComplete, this);
    this.input.on(TOUCH_START, () => void AudioManager.playEffect(AudioManager.audioName.BUTTON), this);
    this.input.on(DRAG_START, (id: number) => this.raise(id, 1), this);
    this.input.on(DRAG_END, (id: number) => this.raise(id, 0), this);
    this.input.on(DRAG_SUCCESS, this._onDragSuccess, this);
    this.input.on(DRAG_FAIL, this._onDragFail, this);
    this.map.node.on(PAGE_TURNING, this._onFlipPage, this);
    this.map.getPages().forEach((page, i) => {
      page.find('back')?.on(TOUCH_END, () => this.map.scrollToPage(i - 1, 0.5), this);
      page.find('on')?.on(TOUCH_END, () => this.map.scrollToPage(i + 1, 0.5), this);
    });
  }

  protected override async start(): Promise<void> {
    await this.playDialogs(lines.start_1);
  }

  /** A second finger could turn the page while a role changes. */
  protected override readonly oneFinger = true;

  /** On a page, voices play to their end. */
  protected override hush(): void {}

  /** What is dragged lies in front of the other props, and its bar in front of the other bar. */
  private raise(id: number, z: number): void {
    for (const { node } of this.input.getAttrById(id)) {
      node.z = z;
      if (node.parent) node.parent.z = z;
    }
  }

  private judge(verdict: Verdict): void {
    showOnly(this.jury, verdict);
  }

  /** Neither the jury nor the contestant thinks much of it. */
  private _onDragFail(): void {
    this.judge('refusing');
    this.scheduleOnce(this.calmDown, 1.2);
    const page = this.map.currentPage;
    const shake = tween(this.map.getPages()[page]?.get(`role_${page + 1}`) as Node);
    for (const x of [-12, 24, -24, 24, -12]) shake.by(0.07, { x });
    shake.start();
  }

  /** How many props the role of that number has. */
  private stateOf(id: number): number {
    return this.stateSys.getAttrById(id)[0]?.state ?? 0;
  }

  private calmDown(): void {
    if (!this.isRolePlaying) this.judge(this.stateOf(this.map.currentPage + 1) === 1 ? 'halfway' : 'waiting');
  }

  private _onDragSuccess(_id: number, [target = 0]: readonly number[]): void {
    this.stateSys.setAttrById(target, { state: this.stateOf(target) + 1 });
    if (!this.mask.active) return;
    this.guide.active = false;
    tween(this.mask)
      .to(0.5, { opacity: 0 })
      .call(() => {
        this.mask.active = false;
      })
      .start();
  }

  private _onAniStart(): void {
    this.isRolePlaying = true;
    this.isCanCtrl = false;
    this.judge('curious');
  }

  private _onAniEnd(): void {
    this.isRolePlaying = false;
    this.calmDown();
    this.isCanCtrl = true;
  }

  private async _onStateComplete(id: number): Promise<void> {
    const isLast = ++this._finishCount === ROLES;
    const next = this.map.currentPage + 1;
    this.judge(isLast ? 'lost' : 'amazed');
    if (isLast) this.gather(id);
    await this.playDialogs(lines[`sten_${id}` as Line]);
    if (isLast) {
      await this.wait(LAUGH);
      return this.onGameSucc();
    }
    await this.ani.showDD(id);
    this.isRolePlaying = false;
    this.calmDown();
    if (next < this.map.getPages().length) {
      this.map.scrollToPage(next, 0.5);
      await this.wait(0.5);
    }
    this.isCanCtrl = true;
  }

  private _onFlipPage(): void {
    const page = this.map.currentPage;
    void playCommonEffect_316(common.transition2);
    this.interrupt(true);
    // What the finger shows is for the first role alone.
    this.guide.active = page === 0 && this.mask.active;
    this.tip.text = this.stateOf(page + 1) === 2 ? this.leafOn : this.task;
    this.calmDown();
    if (this._isRoleSay[page]) return;
    this._isRoleSay[page] = true;
    void this.playDialogs(lines[`start_${page + 1}` as Line]);
  }

  /** The others come back to the last one's side: all have won. */
  private gather(last: number): void {
    const page = this.map.getPages()[last - 1] as Node;
    showOnly(page, `role_${last}`);
    page.get(`role_${last}/medal`).active = true;
    this.tip.node.active = false;
    this.party.active = true;
    this.winners.active = true;
    const others = this.winners.children.filter((_, i) => i !== last - 1);
    others.forEach((winner, i) => {
      Object.assign(winner, { position: places[i], active: true, opacity: 0 });
      tween(winner)
        .wait(i * 0.2)
        .to(0.3, { opacity: 255 })
        .start();
    });
  }
}
