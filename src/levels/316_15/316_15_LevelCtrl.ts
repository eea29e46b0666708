import { gameEvents, type Label, type Node, overlaps, stopTweens, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { SpotCom_316 } from '../toolkit/316/com/316_SpotCom';
import { AudioConfig_316 as common, playCommonEffect_316 } from '../toolkit/316/config/316_AudioConfig';
import { EntityCtrl } from '../toolkit/316/EntityCtrl';
import { EcsMag_316 } from '../toolkit/316/utils/316_EcsMag';
import { bringBubble } from '../toolkit/bubbles';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { drag, errAnim } from '../toolkit/drag';
import { swing, type Turns } from '../toolkit/motion';
import { Ani_316_15, play } from './316_15_Ani';
import { GIRL, lines } from './lines';

/** What the guard takes himself; everything else is for the first girl in the queue. */
const forGuard = [5, 8, 10];

const headshake: Turns = [
  [0.1, 4],
  [0.2, -4],
  [0.1, 0],
];

/** Ten girls before a night club, a guard, and ten ways past him. */
export class LevelCtrl_316_15 extends EntityCtrl {
  ani!: Ani_316_15;
  /** Of the first girl in the queue. */
  girlBubble!: Node;
  /** Says whether the next one may be helped. */
  tipNode!: Node;
  tip!: Label;
  /** What the door shows in the end: the party goes on without the guard. */
  party!: Node;

  /** Off while a girl is on her way in. */
  private canDrag = false;

  protected override get listens(): boolean {
    return super.listens && this.canDrag;
  }

  protected override async start(): Promise<void> {
    const { FEMALE_ENTER, ALL_FEMALE_ENTER } = Ani_316_15.EventType;
    const { securityNode } = this.ani;
    for (const prop of EcsMag_316.getComs(SpotCom_316)) this.registerDragEvent(prop);
    play(securityNode, 'said');
    await this.playDialogs(lines.start);
    play(securityNode, 'idle');
    this.canDrag = true;
    this.node.on(FEMALE_ENTER, this.onAniEnd, this);
    this.node.on(ALL_FEMALE_ENTER, this.onAllFemaleEnter, this);
    this.gudiemove();
  }

  private onAniEnd(): void {
    this.canDrag = true;
    const inside = this.ani.females.length - this.ani.queue().length;
    this.showTip(`进了${inside}位，下一位！`);
  }

  private async onAllFemaleEnter(): Promise<void> {
    this.party.active = true;
    play(this.ani.securityNode, 'alone');
    await this.wait(1);
    this.onGameSucc();
  }

  private registerDragEvent({ id, node }: SpotCom_316): void {
    const { ani } = this;
    const isForGuard = forGuard.includes(id);
    drag(this, node, {
      // Where it touches both of them, it goes to whoever can use it.
      onto: () => {
        if (!this.canDrag) return [];
        const people = [ani.securityNode, ani.firstFemale as Node];
        return isForGuard ? people : people.reverse();
      },
      grow: 1.2,
      takenSound: common.successS.name,
      accepts: (target) => (target === ani.securityNode) === isForGuard,
      take: () => {
        this.canDrag = false;
        this.tipNode.active = false;
        // She walks off, and her bubble would stay behind.
        gameEvents.emit(DialogSys.EventType.HIDE_DIALOG_IMMED, GIRL);
        this.node.get(`card${id}`).opacity = 110;
        void this.trigger(id);
      },
      miss: (hand) => (this.canDrag ? this.refuse(hand, isForGuard) : this.refuseForNow(hand)),
    });
  }

  /** Whoever has no use for a thing says who might. */
  private refuse(hand: Node, isForGuard: boolean): Promise<void> {
    const { securityNode: guard } = this.ani;
    void swing(guard, headshake);
    const meets = (who: Node) => overlaps(hand.stageBox(), who.stageBox());
    if (meets(guard)) this.answer(lines.notForGuard);
    else if (this.ani.queue().some(meets)) this.answer(isForGuard ? lines.notForGirl : lines.firstInLine);
    return errAnim(this, hand);
  }

  /** Hides the answers before: the bubbles would overlap. */
  private answer(line: DialogLine): void {
    this.interrupt(true);
    void this.playDialogs(line);
  }

  /** The first girl in the queue speaks where she stands. */
  protected override async playDialogs(...said: readonly DialogLine[]): Promise<void> {
    const girl = this.ani.firstFemale;
    if (girl && said.some(({ id }) => id === GIRL)) bringBubble(this.girlBubble, { x: girl.x, y: this.girlBubble.y });
    await super.playDialogs(...said);
  }

  private showTip(words: string): void {
    stopTweens(this.tipNode);
    Object.assign(this.tipNode, { active: true, opacity: 255 });
    this.tip.text = words;
  }

  private refuseForNow(hand: Node): Promise<void> {
    this.showTip('保安繁忙中');
    tween(this.tipNode).wait(1).to(1, { opacity: 0 }).start();
    return errAnim(this, hand, { sound: null });
  }

  /** What happens when somebody has got the thing of that number. In the end, one girl more is inside. */
  private async trigger(id: number): Promise<void> {
    const { ani } = this;
    const { securityNode: guard } = ani;
    const girl = ani.firstFemale as Node;
    play(guard, 'idle');
    play(girl, 'pleased');
    switch (id) {
      case 1:
        await ani.walkToWaitPos();
        play(girl, '1_vip');
        play(guard, '1_vip');
        await this.playDialogs(lines.item_1);
        await ani.walkToEndPos();
        break;
      case 2:
        play(girl, '2_spray');
        play(guard, '2_spray');
        void playCommonEffect_316(common.fart);
        await ani.moveToEndPos('expoIn');
        break;
      case 3:
        await ani.walkToWaitPos();
        play(girl, '3_deliverior');
        await this.playDialogs(lines.item_3);
        play(girl, '3_deliverior_walk');
        await ani.moveToEndPos();
        break;
      case 4: {
        await ani.walkToWaitPos();
        play(girl, '4_dinosaur');
        play(guard, '4_dinosaur');
        const steps = await playCommonEffect_316(common.stepH, true);
        await ani.moveToEndPos('smooth', 5);
        AudioManager.stopEffect(steps);
        break;
      }
      case 5: {
        play(guard, '5_plovak');
        await this.playDialogs(lines.item_5);
        const post = await ani.guardLeaves();
        await ani.walkToWaitPos();
        await ani.walkToEndPos();
        await ani.guardReturns(post);
        break;
      }
      case 6:
        await ani.walkToWaitPos();
        play(girl, '6_crowing');
        play(guard, '6_crowing');
        void playCommonEffect_316(common.ef_WoXingShi);
        await this.wait(3.5);
        await this.playDialogs(lines.item_6);
        await ani.walkToEndPos();
        break;
      case 7:
        await ani.walkToWaitPos();
        play(girl, '7_gun');
        play(guard, '7_gun');
        await this.playDialogs(lines.item_7_1, lines.item_7_2);
        await ani.walkToEndPos();
        break;
      case 8:
        play(guard, '8_spliteWu');
        await this.playDialogs(lines.item_8);
        await ani.walkToEndPos();
        break;
      case 9:
        await ani.walkToWaitPos();
        await ani.manAppear();
        await this.playDialogs(lines.item_9_1);
        play(guard, '9_upgrade');
        await this.playDialogs(lines.item_9_2);
        void ani.manDisappear();
        await ani.walkToEndPos();
        break;
      case 10:
        play(guard, '10_wine');
        await this.playDialogs(lines.item_10);
        await ani.walkToEndPos();
        break;
    }
    play(guard, 'idle');
    ani.popFemale();
  }
}
