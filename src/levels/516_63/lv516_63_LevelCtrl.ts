import { type Node, type ProgressBar, TOUCH_END, type Touch, tween, write } from '../../engine';
import { isTap } from '../../script/common/signs';
import { AudioManager } from '../../script/manager/AudioManager';
import { drag, partOf } from '../toolkit/drag';
import { CLOSEGUIDE, CLOSESETTIME, LevelCtrl } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { jellyCurveanim, mouthIn, Nodefadeanim, NodeMoveanim, playanim, showOnly, showSplash } from '../toolkit/motion';
import { choose, clickdragitemEvent } from '../toolkit/taps';
import { lines } from './lines';

type Look = 'pyjamas' | 'solemn' | 'festive' | 'greedy' | 'weeping' | 'laughing' | 'mourning' | 'gloating';

/** Places in `itemlist`. */
const LID = 1;
const BOY = 4;
const DROPS = 6;
const PHONE = 7;
const JOKES = 8;
const BAG = 9;
const PHOTO = 10;
/** What can be given to her from the start. */
const AT_HAND = [0, 2, 3, BOY, 5, JOKES, PHOTO];

/** What she says when a thing has moved her to tears. */
const spoken: Readonly<Record<number, Line>> = {
  0: lines.weepsOverNovel,
  [LID]: lines.weepsAtStench,
  2: lines.weepsAtPepper,
  3: lines.weepsAtBalm,
  [BOY]: lines.weepsWithBoy,
  5: lines.weepsAtOnion,
  [DROPS]: lines.weepsDrops,
  [PHONE]: lines.weepsAtBill,
};
const GOAL = 8;

/** Bubbles. */
const [HERS, AUNTS] = [0, 2];

/** Where the sea of tears begins, how far each cry lifts it, and where it ends. */
const SHORE = -350;
const TIDE = 26;
const BRIM = -30;

/** How the sisters look after they have listened. */
const CRYING = 1;
const BEATEN = 2;

/** Who weeps most bitterly at the funeral inherits, and she cannot cry. */
export class lv516_63_LevelCtrl extends LevelCtrl {
  role!: Node;
  /** Her two sisters. */
  role2!: Node;
  role3!: Node;
  /** The aunt who sees to good manners. */
  boby!: Node;
  startScene!: Node;
  /** The will is read out under lightning. */
  lightning!: Node;
  recordNode!: Node;
  /** All that she could cry with, and the bar that counts. */
  things!: Node;
  itemlist!: readonly Node[];
  badsmell!: Node;
  phone!: Node;
  ProgressBar!: ProgressBar;
  flood!: Node;
  triumph!: Node;
  end!: Node;

  private festive = false;
  private gamestep = 0;
  /** The last tear or a laugh has settled it: what is still under way changes nothing. */
  private settled = false;

  protected override async start(): Promise<void> {
    await this.StartAnim();
    if (this.festive) return this.gameEnd(lines.refusesRed);
    await this.perform(() => this.lookanim());
    this.addEvent();
    this.gudiemove();
    void Nodefadeanim(this.things);
  }

  private async StartAnim(): Promise<void> {
    await this.perform(() => this.playDialog(lines.choosesClothes));
    const outfits = this.startScene.get('BtnNode');
    outfits.active = true;
    this.festive = (await choose(outfits.get('outfits').children)) === 1;
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    outfits.active = false;
    this.roleStep(this.festive ? 'festive' : 'solemn');
    void jellyCurveanim(this.role);
    if (!this.festive) await this.perform(() => this.playDialog(lines.staysSolemn));
    await showSplash(this);
    this.startScene.active = false;
  }

  private async lookanim(): Promise<void> {
    const sisters = [this.role2, this.role3];
    for (const each of [...sisters, this.lightning]) each.active = true;
    this.playsound('lv516_63_thunder', true);
    this.roleStep('greedy');
    await this.wait(0.5);
    await NodeMoveanim(this.recordNode, { x: 0, y: -300 });
    await this.playDialog(lines.theWill);
    void NodeMoveanim(this.recordNode, { x: 800, y: -300 });
    this.roleStep('solemn');
    for (const sister of sisters) this.shownode(sister, CRYING);
    this.lightning.active = false;
    await this.playDialog(lines.cannotCry);
  }

  private addEvent(): void {
    const item = (i: number) => this.itemlist[i] as Node;
    for (const i of AT_HAND) this.dragitemEvent(i);
    const boy = partOf(item(BOY), 'TouchNode');
    boy.on(TOUCH_END, (touch: Touch) => isTap(touch) && this.whenFree(item(BOY), () => this.showDialog(lines.wantsCompany)));
    clickdragitemEvent(this, item(LID), () => void this.onItemEvent(LID));
    clickdragitemEvent(this, item(PHONE), () => {
      item(PHONE).active = false;
      void this.onItemEvent(PHONE);
    });
    clickdragitemEvent(this, item(BAG), () => void this.openBag(item(BAG), item(DROPS)));
  }

  private async openBag(bag: Node, drops: Node): Promise<void> {
    void Nodefadeanim(bag, false);
    await Nodefadeanim(drops, true, { x: 0, y: 40 });
    this.dragitemEvent(DROPS);
  }

  private dragitemEvent(i: number): void {
    drag(this, this.itemlist[i] as Node, {
      onto: this.role,
      hit: 'anchor',
      accepts: () => !this.settled,
      take: (_, held) => void this.onItemEvent(i, held),
    });
  }

  private async onItemEvent(i: number, held?: Node): Promise<void> {
    this.node.emit(CLOSEGUIDE);
    if (i === JOKES || i === PHOTO) return this.spoil(i, held);
    if (i === LID) await this.stink();
    if (i === PHONE) await this.ring();
    if (this.settled) return;
    this.showDialog(spoken[i] as Line);
    this.roleStep('weeping', held);
    this.playsound('lv516_63_cry', true);
    this.scheduleOnce(this.chanrole2, this.Dialogday);
    await this.wait(this.Dialogday);
    if (!this.settled) this.count();
  }

  private async stink(): Promise<void> {
    await Nodefadeanim(this.itemlist[LID] as Node, false, { x: 0, y: 50, keepPos: true });
    await playanim(this.badsmell);
  }

  /** The phone comes near, and nothing else can be done until it is answered. */
  private async ring(): Promise<void> {
    this.phone.scale = 0;
    this.phone.active = true;
    tween(this.phone).to(0.5, { scale: 1 }, { easing: 'backOut' }).start();
    await this.wait(0.5);
    await this.perform(() => choose([this.phone]));
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.phone.active = false;
  }

  /** Some things make her laugh, sooner or later. */
  private async spoil(i: number, held?: Node): Promise<void> {
    this.settled = true;
    this.isCanCtrl = false;
    this.phone.active = false;
    if (i === JOKES) {
      this.roleStep('laughing', held);
      await this.playDialog(lines.laughsAtJokes);
    } else {
      this.roleStep('mourning', held);
      await this.playDialog(lines.mourns);
      this.roleStep('gloating');
      await this.playDialog(lines.gloats);
    }
    await this.gameEnd(lines.endsLaughter);
  }

  private count(): void {
    this.gamestep++;
    this.onRefreshProgressBar();
    this.rise(SHORE + TIDE * this.gamestep);
    if (this.gamestep === 4) this.shownode(this.role3, BEATEN);
    if (this.gamestep >= GOAL) void this.inherit();
  }

  private rise(y: number): void {
    tween(this.flood).to(0.8, { y }, { easing: 'backOut' }).start();
  }

  private onRefreshProgressBar(): void {
    tween(this.ProgressBar)
      .to(0.3, { progress: this.gamestep / GOAL })
      .start();
    write(this.ProgressBar.node.get('lbl'), `${this.gamestep}/${GOAL}`);
  }

  private async inherit(): Promise<void> {
    this.settled = true;
    this.isCanCtrl = false;
    this.node.emit(CLOSESETTIME);
    this.roleStep('greedy');
    this.shownode(this.role2, BEATEN);
    this.triumph.active = true;
    this.rise(BRIM);
    await this.playDialog(lines.inherits);
    this.onGameSucc();
  }

  private async gameEnd(line: Line): Promise<void> {
    this.shownode(this.boby, 1);
    await this.playDialog(line);
    this.throwOut();
    this.node.emit(CLOSESETTIME);
    await this.wait(2);
    this.onGameFail();
  }

  /** Out in the rain the tears come by themselves. */
  private throwOut(): void {
    if (this.end.active) return;
    this.end.active = true;
    this.shownode(this.end.get('outcast'), this.festive ? 1 : 0);
    this.playsound('lv516_63_rain', true);
  }

  /** Looks that cry or laugh have their mouths open anyway, and none to move. */
  protected override mouthOf(bubble: number): Node | null {
    const speaker = bubble === HERS ? this.role.get('looks') : bubble === AUNTS ? this.boby : null;
    return mouthIn(speaker);
  }

  protected override onLost(): void {
    this.settled = true;
    this.throwOut();
  }

  /** How she looks, and what she has in her hands. */
  private roleStep(look: Look, held?: Node): void {
    this.unschedule(this.chanrole2);
    showOnly(this.role.get('looks'), look);
    const hand = this.role.get('hand');
    hand.destroyChildren();
    if (held) hand.addChild(held);
  }

  private chanrole2(): void {
    this.roleStep('solemn');
  }
}
