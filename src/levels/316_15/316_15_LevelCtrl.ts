import { type Label, type Node, overlaps, stopTweens, TOUCH_CANCEL, TOUCH_END, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { SpotCom_316 } from '../toolkit/316/com/316_SpotCom';
import { AudioConfig_316 as common, playCommonEffect_316 } from '../toolkit/316/config/316_AudioConfig';
import { EcsMag_316 } from '../toolkit/316/utils/316_EcsMag';
import { drag, errAnim } from '../toolkit/drag';
import { EntityCtrl } from '../toolkit/families/EntityCtrl';
import { swing, type Turns } from '../toolkit/motion';
import { Ani_316_15, play } from './316_15_Ani';
import { lines } from './lines';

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
  /** Says when the next one may be helped. */
  tipNode!: Node;
  tip!: Label;
  /** What the door shows in the end: the party goes on without the guard. */
  party!: Node;

  /** Things that have been given. */
  private turn = 0;

  protected override async start(): Promise<void> {
    const { FEMALE_ENTER, ALL_FEMALE_ENTER } = Ani_316_15.EventType;
    const { securityNode } = this.ani;
    this.isCanCtrl = false;
    for (const prop of EcsMag_316.getComs(SpotCom_316)) this.registerDragEvent(prop);
    play(securityNode, 'said');
    await this.playDialogs(lines.start);
    play(securityNode, 'idle');
    this.isCanCtrl = true;
    this.node.on(FEMALE_ENTER, this.onAniEnd, this);
    this.node.on(ALL_FEMALE_ENTER, this.onAllFemaleEnter, this);
    this.gudiemove();
  }

  private onAniEnd(): void {
    this.isCanCtrl = true;
    const inside = this.ani.females.length - this.ani.queue().length;
    this.showTip(`进了${inside}位，下一位！`);
  }

  private onAllFemaleEnter(): void {
    this.party.active = true;
    play(this.ani.securityNode, 'alone');
    this.onGameSucc();
  }

  private registerDragEvent({ id, node }: SpotCom_316): void {
    const { ani } = this;
    const isForGuard = forGuard.includes(id);
    // Whoever only came a little early has it in his hand by now.
    for (const end of [TOUCH_END, TOUCH_CANCEL]) {
      node.on(end, () => {
        if (!this.isCanCtrl) this.refuseForNow();
      });
    }
    drag(this, node, {
      // Where it touches both of them, it goes to whoever can use it.
      onto: () => (isForGuard ? [ani.securityNode, ani.firstFemale as Node] : [ani.firstFemale as Node, ani.securityNode]),
      grow: 1.2,
      takenSound: common.successS.name,
      accepts: (target) => (target === ani.securityNode) === isForGuard,
      take: () => {
        this.isCanCtrl = false;
        this.tipNode.active = false;
        this.node.get(`card${id}`).opacity = 110;
        void this.trigger(id);
      },
      miss: (hand) => this.refuse(hand, isForGuard),
    });
  }

  /** Whoever has no use for a thing says who might. */
  private refuse(hand: Node, isForGuard: boolean): Promise<void> {
    const { securityNode: guard } = this.ani;
    void swing(guard, headshake);
    const meets = (who: Node) => overlaps(hand.stageBox(), who.stageBox());
    if (meets(guard)) void this.playDialogs(lines.notForGuard);
    else if (this.ani.queue().some(meets)) void this.playDialogs(isForGuard ? lines.notForGirl : lines.firstInLine);
    return errAnim(this, hand);
  }

  private showTip(words: string): void {
    stopTweens(this.tipNode);
    Object.assign(this.tipNode, { active: true, opacity: 255 });
    this.tip.text = words;
  }

  private refuseForNow(): void {
    this.showTip('别挤，一个一个进');
    tween(this.tipNode).wait(1).to(1, { opacity: 0 }).start();
  }

  /** What happens when somebody has got the thing of that number. In the end, one girl more is inside. */
  private async trigger(id: number): Promise<void> {
    const { ani } = this;
    const { securityNode: guard } = ani;
    const girl = ani.firstFemale as Node;
    const turn = ++this.turn;
    play(guard, 'idle');
    play(girl, 'pleased');
    let way: Promise<void> | null = null;
    switch (id) {
      case 1:
        await ani.walkToWaitPos();
        play(girl, '1_vip');
        play(guard, '1_vip');
        await this.playDialogs(lines.item_1);
        break;
      case 2:
        play(girl, '2_spray');
        play(guard, '2_spray');
        void playCommonEffect_316(common.fart);
        way = ani.moveToEndPos('expoIn');
        break;
      case 3:
        await ani.walkToWaitPos();
        play(girl, '3_deliverior');
        await this.playDialogs(lines.item_3);
        play(girl, '3_deliverior_walk');
        way = ani.moveToEndPos();
        break;
      case 4: {
        await ani.walkToWaitPos();
        play(girl, '4_dinosaur');
        play(guard, '4_dinosaur');
        const steps = await playCommonEffect_316(common.stepH, true);
        way = ani.moveToEndPos('smooth', 5);
        void way.then(() => AudioManager.stopEffect(steps));
        await this.unlessHurried(way);
        break;
      }
      case 5: {
        play(guard, '5_plovak');
        await this.playDialogs(lines.item_5);
        const post = await ani.guardLeaves();
        await ani.walkToWaitPos();
        way = ani.walkToEndPos();
        await way;
        await this.unlessHurried(ani.guardReturns(post));
        break;
      }
      case 6:
        await ani.walkToWaitPos();
        play(girl, '6_crowing');
        play(guard, '6_crowing');
        void playCommonEffect_316(common.ef_WoXingShi);
        await this.unlessHurried(this.wait(3.5));
        await this.playDialogs(lines.item_6);
        break;
      case 7:
        await ani.walkToWaitPos();
        play(girl, '7_gun');
        play(guard, '7_gun');
        await this.playDialogs(lines.item_7_1, lines.item_7_2);
        break;
      case 8:
        play(guard, '8_spliteWu');
        await this.playDialogs(lines.item_8);
        break;
      case 9:
        await ani.walkToWaitPos();
        await ani.manAppear();
        await this.playDialogs(lines.item_9_1);
        play(guard, '9_upgrade');
        await this.playDialogs(lines.item_9_2);
        void ani.manDisappear();
        break;
      case 10:
        play(guard, '10_wine');
        await this.playDialogs(lines.item_10);
        break;
    }
    way ??= ani.walkToEndPos();
    void way.then(() => {
      if (turn === this.turn) play(guard, 'idle');
    });
    await ani.popFemale(way);
  }
}
