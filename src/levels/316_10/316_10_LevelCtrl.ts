import { type Button, type Node, type Picture, Sprite, TOUCH_END, type Touch } from '../../engine';
import { never, notYet } from '../../script/common/signs';
import { type SpotCom_316, StateCom_316 } from '../toolkit/316/com/316_SpotCom';
import { AudioConfig_316 as common, playCommonEffect_316 } from '../toolkit/316/config/316_AudioConfig';
import { EntityCtrl } from '../toolkit/316/EntityCtrl';
import type { Icon2Scale_316 } from '../toolkit/316/sys/316_Icon2Scale';
import { SpotSys_316 } from '../toolkit/316/sys/316_SpotSys';
import { StateNodeSys_316 } from '../toolkit/316/sys/316_StateNodeSys';
import { Nodefillanim, swing, type Turns } from '../toolkit/motion';
import { lines } from './lines';

/** Who falls out of line at each command, by number. 1 and 2 are not even in line. */
const oddOnes: readonly (readonly number[])[] = [[6], [4], [8, 10], [9], [5, 7], [3]];
const numbers = [1, 2, ...oddOnes.flat()];

const headshake: Turns = [
  [0.1, 4],
  [0.2, -4],
  [0.1, 0],
];

/** The pose that all of them take once everybody has been found. */
const DANCING = oddOnes.length;

/** Recruits who take a new pose at each command, but for one or two of them. */
export class LevelCtrl_316_10 extends EntityCtrl<SpotSys_316> {
  stateSys!: StateNodeSys_316;
  icon2Scale!: Icon2Scale_316;
  recruits!: readonly Node[];
  /** The commands, and what covers them while they cannot be given. */
  btns!: readonly Button[];
  msk!: Node;
  /** Looks of a command: at rest, given last, and done with. */
  faces!: readonly Picture[];
  /** Fingers that point at the first odd one, and then at the next command. */
  guideOdd!: Node;
  guideNext!: Node;
  /** Shows when a command has nobody left to find. */
  dd!: Node;
  teacher!: Sprite;
  moods!: readonly Picture[];

  private curState = 0;
  /** The command that was tapped too early. */
  private next: Button | null = null;

  protected override onLoad(): void {
    super.onLoad();
    this.input.on(SpotSys_316.EventType.TAP_SPOT, this._onSpotClick, this);
    this.stateSys.on(StateNodeSys_316.EventType.ENTER_STATE, this.pose, this);
    // Those who follow the command are the wrong ones to tap.
    for (const recruit of this.recruits)
      recruit.on(TOUCH_END, (touch: Touch) => {
        if (touch.target !== recruit) return;
        never(recruit);
        void swing(this.teacher.node.parent as Node, headshake);
      });
    this.btns.forEach((button, command) => {
      button.node.on(TOUCH_END, () => {
        if (button.interactable) void this.switchState(command);
        else never(button.node);
      });
    });
    this.msk.on(TOUCH_END, ({ location }: Touch) => {
      this.next = this.btns.find(({ node, interactable }) => interactable && node.holds(location)) ?? null;
      if (this.next) notYet(this.next.node);
    });
  }

  protected override start(): void {
    void this.switchState(0);
  }

  /** Voices play to their end. */
  protected override hush(): void {}

  /** Commands can be given again; one that has been asked for comes at once. */
  private unmask(): void {
    const { next } = this;
    this.msk.active = false;
    this.next = null;
    if (next?.interactable && !this.decided) void this.switchState(this.btns.indexOf(next));
  }

  private async switchState(command: number): Promise<void> {
    this.msk.active = true;
    this.curState = command;
    this.updateBtns();
    if (this.guideOdd.active) this.guideNext.opacity = 0;
    await this.playDialogs(lines[`command_${command + 1}` as keyof typeof lines]);
    this.guideOdd.active = true;
    this.stateSys.setAttrById(0, { state: command });
    void playCommonEffect_316(common.step);
    // The new pose hides all who fall out of line.
    await this.wait(0);
    for (const id of oddOnes[command] ?? []) this.showSpot(id);
    this.unmask();
  }

  /** Everybody takes the pose of his state. */
  private pose(id: number): void {
    for (const { node, state } of this.stateSys.getAttrById(id)) this.shownode(node, state);
  }

  private showSpot(id: number): void {
    for (const { node, isFind } of this.input.getSpotAttr(id)) {
      if (isFind) continue;
      this.shownode(node.parent as Node, -1);
      node.active = true;
    }
  }

  private isFound(id: number): boolean {
    return this.input.getSpotAttr(id).every(({ isFind }) => isFind);
  }

  private async _onSpotClick(id: number, { node }: SpotCom_316): Promise<void> {
    this.guideOdd.opacity = 0;
    void playCommonEffect_316(common.successS);
    this.input.setSpotAttr(id, { isFind: true });
    const recruit = node.parent?.getComponent(StateCom_316);
    // Those who were never in line stand to attention where they are.
    if (recruit) this.shownode(recruit.node, recruit.state);
    else this.shownode(node, 1);
    const finds = numbers.filter((each) => this.isFound(each)).length;
    this.teacher.picture = this.moods[finds - 1] as Picture;
    if (finds === numbers.length) this.stateSys.setAttrById(0, { state: DANCING });
    this.msk.active = true;
    await this.icon2Scale.showIcon(id, node.toStage());
    if (finds === numbers.length) this.onGameSucc();
    if (this.updateBtns()) await this.wait(1);
    this.unmask();
  }

  /** Whether a command has just lost the last one who fell out of line. */
  private updateBtns(): boolean {
    let triggerStep = false;
    this.btns.forEach((button, command) => {
      if (!button.interactable) return;
      put(button, this.faces[command === this.curState ? 1 : 0]);
      if (!oddOnes[command]?.every((id) => this.isFound(id))) return;
      triggerStep = true;
      void this.complete(button);
    });
    return triggerStep;
  }

  private async complete(button: Button): Promise<void> {
    button.interactable = false;
    put(button, this.faces[2]);
    void playCommonEffect_316(common.findS_2);
    button.node.get('gg').active = true;
    // After the last command, the level has a tick of its own.
    if (numbers.every((id) => this.isFound(id))) return;
    await Nodefillanim(this.dd);
    await this.wait(0.5);
    this.dd.active = false;
    this.guideNext.active = true;
  }
}

function put(button: Button, picture: Picture | undefined): void {
  const sprite = button.node.getComponent(Sprite);
  if (sprite && picture) sprite.picture = picture;
}
