import { Clips, contains, gameEvents, type Node, stopTweens, TOUCH_END, TOUCH_MOVE, type Touch, tween } from '../../engine';
import { isTap } from '../../script/common/signs';
import { AudioManager } from '../../script/manager/AudioManager';
import { DialogCtrl } from '../toolkit/dialogue/DialogCtrl';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { DialogComEvent, DialogSys } from '../toolkit/dialogue/DialogSys';
import { DragSys } from '../toolkit/dialogue/DragSys';
import { SWITCHGUIDEHINT } from '../toolkit/LevelCtrl';
import { playanim, swing, type Turns } from '../toolkit/motion';
import { asides, bubbles, duelLines, duelSongs } from './lines';

/** Stage units from one event of a finger to the next: a faster one pulls nothing out. */
const GENTLE = 5;

const no: Turns = [5, -5, 5, -5, 0].map((angle) => [0.1, angle]);

/** Two singers and a case of props: what ours is given either brings lightning on the rival or on herself. */
export class LevelCtrl_327_46 extends DialogCtrl {
  dragSys!: DragSys;
  /** Holds what is out of its place. */
  dragLayer!: Node;
  guide!: Node;
  oxygen!: Node;
  blade!: Node;
  /** Its plug is either "open", which is in, or "close". */
  socket!: Node;
  phone!: Node;
  bell!: Node;
  /** A champion's, worn by somebody who waits for his turn; it hides the lozenge. */
  belt!: Node;
  throat!: Node;
  pill!: Node;
  suona!: Node;
  flower!: Node;
  arrow!: Node;
  /** Covers the scene while the power is off. */
  black!: Node;
  flashLeft!: Node;
  flashRight!: Node;
  /** Ours; she has an "adult" and a "child". */
  zorbit!: Node;
  /** The rival, with the pips that she has left. */
  quellix!: Node;
  wimbly!: Node;
  ostrel!: Node;
  fandro!: Node;
  /** Somebody else, "asleep" until a winner is found. */
  waiting!: Node;
  /** The sleeper, and all that is on him. */
  middle!: Node;
  /** What the board above the stage says when nothing else is shown on it. */
  title!: Node;
  caption!: Node;
  /** What the winner gets, ours and the rival. */
  cup!: Node;
  rivalsCup!: Node;

  /** What happens when `zorbit` is given something. */
  private readonly _zorbitTriggerItems = new Map<Node, () => Promise<void>>();
  private _quellixHp = 8;
  /** She has been given oxygen: before, she has no use for anything else. */
  private hasBreath = false;

  protected override onLoad(): void | Promise<void> {
    this.guide.active = false;
    this.dragSys.node.on(DragSys.EventType.DRAG_NODE_END, this._onDragEnd, this);
    this.caption.on(DialogComEvent.SHOW_COMPLETE, () => this.showTitle(false), this);
    this.caption.on(DialogComEvent.HIDE_COMPLETE, () => this.showTitle(true), this);
    const scenes: readonly (readonly [Node, () => Promise<void>])[] = [
      [this.oxygen, this.breathe],
      [this.blade, this.swallow],
      [this.phone, this.call],
      [this.bell, this.ring],
      [this.pill, this.rejuvenate],
      [this.suona, this.blow],
      [this.flower, this.scatter],
      [this.arrow, this.signal],
      [this.throat, this.suck],
    ];
    for (const [item, scene] of scenes) this._zorbitTriggerItems.set(item, scene.bind(this));
    this.waiting.get('asleep').on(TOUCH_END, () => this.murmur(this.belt.active ? asides.snoring : asides.beltless));
    this.socket.on(TOUCH_END, (touch) => isTap(touch) && this.socket.get('open').active && this.murmur(asides.plugged));
    return super.onLoad();
  }

  private showTitle(shown: boolean): void {
    this.title.active = shown;
  }

  protected override start(): void {
    for (const item of this._zorbitTriggerItems.keys()) if (item !== this.throat) this.dragSys.registerDragNode(item);
    this._registerBeltMove();
    this.guide.active = true;
    void this.playDialogs(duelLines.breathless);
  }

  private async _onDragEnd(item: Node, image: Node): Promise<void> {
    const scene = this._zorbitTriggerItems.get(item);
    const isOurs = contains(this.zorbit.stageBox(), image.toStage());
    if (scene && isOurs && (this.hasBreath || item === this.oxygen)) {
      this.offerProps(false);
      item.active = false;
      // Her pose and her words begin together.
      await this.unlessHurried(this.murmured);
      this.murmured = Promise.resolve();
      await scene();
      this.offerProps(true);
      return;
    }
    const refused = this.dragSys.dropped(item, image);
    void AudioManager.playEffect('lv_106_err');
    if (isOurs) void this.mutter(asides.breathless, bubbles.zorbit);
    if (contains(this.quellix.stageBox(), image.toStage())) void this.mutter(asides.quellix, bubbles.quellix);
    await swing(refused, no);
    refused.destroy();
    item.active = true;
  }

  /** Nothing is taken during a scene, and the props look like it. */
  private offerProps(on: boolean): void {
    this.dragSys.active = on;
    for (const item of this._zorbitTriggerItems.keys()) item.opacity = on ? 255 : 110;
  }

  /** Settles when the sleeper is silent. */
  private murmured = Promise.resolve();
  /** Settles when the singers' line is over. */
  private told = Promise.resolve();

  private murmur(words: string): void {
    this.murmured = this.told.then(() => {
      // The singers' asides would cover it.
      if (this.dragSys.active) for (const singer of [bubbles.zorbit, bubbles.quellix]) gameEvents.emit(DialogSys.EventType.HIDE_DIALOG, singer);
      return new Promise((over) => gameEvents.emit(DialogSys.EventType.SHOW_DIALOG, words, bubbles.waiting, over));
    });
  }

  /** A singer's aside, whose bubble would cover the sleeper's. It comes after that, unless a scene has begun. */
  private async mutter(words: string, bubble: number): Promise<void> {
    await this.murmured;
    if (this.dragSys.active) gameEvents.emit(DialogSys.EventType.SHOW_DIALOG, words, bubble);
  }

  /** Waits for the sleeper, whose bubble would be covered, unless the player hurries on. */
  protected override async playDialogs(...lines: readonly DialogLine[]): Promise<void> {
    await this.unlessHurried(this.murmured);
    gameEvents.emit(DialogSys.EventType.HIDE_DIALOG, bubbles.waiting);
    this.told = super.playDialogs(...lines);
    await this.told;
    // What he wanted to say meanwhile.
    await this.unlessHurried(this.murmured);
  }

  // --- what the props do --------------------------------------------------------------------------------------------------

  private async breathe(): Promise<void> {
    this.hasBreath = true;
    this.guide.active = false;
    void this.playRoleAnim(this.zorbit, 'use_oxygen');
    await this.playDialogs(duelLines.breathes);
    await this.playRoleSing(this.zorbit, duelSongs.high);
    await this.hit();
    this._registerSocketMove();
    this.node.emit(SWITCHGUIDEHINT);
  }

  /** A mistake; the sleeper talks about what would have helped. */
  private async swallow(): Promise<void> {
    void this.playRoleAnim(this.zorbit, 'use_blade');
    await this.playDialogs(duelLines.burns);
    await this.playRoleThunder(this.zorbit);
    if (this.belt.active) this.murmur(asides.dreaming);
  }

  private async call(): Promise<void> {
    void this.playRoleAnim(this.zorbit, 'use_phone');
    await this.playDialogs(duelLines.phones);
    this.enter(this.wimbly);
    await this.wait(0.5);
    await this.playDialogs(duelLines.comesRunning);
    await this.playRoleSing(this.wimbly, duelSongs.mountain);
    await this.hit(this.wimbly);
  }

  private async ring(): Promise<void> {
    await this.playDialogs(duelLines.rings);
    const bell = this.bell.clone();
    this.dragLayer.addChild(bell);
    // In front of her.
    Object.assign(bell, { active: true, opacity: 255, position: this.dragLayer.pointOf(this.zorbit) });
    void AudioManager.playEffect('327_46_bell');
    void playanim(bell.child(0));
    await swing(bell, no);
    bell.destroy();
    this.enter(this.ostrel);
    await this.wait(1);
    await this.playDialogs(duelLines.shines);
    await this.hit(this.ostrel);
  }

  private async rejuvenate(): Promise<void> {
    this.grow('child');
    await this.playDialogs(duelLines.growsYoung);
    await this.playRoleSing(this.zorbit, duelSongs.duckling);
    this.grow('adult');
    await this.hit();
  }

  private grow(age: 'adult' | 'child'): void {
    for (const name of ['adult', 'child']) this.zorbit.get(name).active = name === age;
  }

  private async blow(): Promise<void> {
    await this.playDialogs(duelLines.blows);
    void AudioManager.playEffect('327_46_suona');
    await this.playRoleAnim(this.zorbit, 'use_suona');
    await this.hit();
  }

  private async scatter(): Promise<void> {
    void AudioManager.playEffect('327_46_flower');
    await this.playRoleAnim(this.zorbit, 'use_flower');
    await this.playDialogs(duelLines.scatters);
    await this.playRoleSing(this.zorbit, duelSongs.flowers);
    await this.hit();
  }

  private async signal(): Promise<void> {
    void AudioManager.playEffect('327_46_arrow');
    await this.playRoleAnim(this.zorbit, 'use_arrow');
    await this.playDialogs(duelLines.signals);
    this.enter(this.fandro);
    await this.playDialogs(duelLines.fansCome);
    await this.hit(this.fandro);
  }

  private async suck(): Promise<void> {
    await this.playDialogs(duelLines.sucks);
    await this.playRoleSing(this.zorbit, duelSongs.sweet);
    await this.hit();
  }

  /** Somebody comes to help. The sleeper, who would show behind, fades. */
  private enter(helper: Node): void {
    helper.active = true;
    tween(this.middle).to(0.3, { opacity: 0 }).start();
  }

  /** Lightning strikes the rival, and whoever has helped leaves. */
  private async hit(helper?: Node): Promise<void> {
    await this.playRoleThunder(this.quellix);
    if (helper) {
      void playanim(helper, 'hide');
      tween(this.middle).to(0.5, { opacity: 255 }).start();
    }
    await this.updateQuellixHp();
  }

  // --- what is pulled at in its place -----------------------------------------------------------------------------------------

  private _registerBeltMove(): void {
    this.belt.on(TOUCH_END, (touch) => isTap(touch) && this.tug());
    const pull = async (touch: Touch) => {
      stopTweens(this.belt);
      if (!isGentle(touch)) return this.tug();
      this.belt.angle = 0;
      this.belt.off(TOUCH_MOVE, pull, this);
      void AudioManager.playEffect('327_46_belt');
      this.murmur(asides.beltless);
      await tween(this.belt).by(0.5, { y: -50, opacity: -255 }, { easing: 'quadIn' }).run();
      this.dragSys.registerDragNode(this.throat);
      this.belt.active = false;
    };
    this.belt.on(TOUCH_MOVE, pull, this);
  }

  private tug(): Promise<void> {
    this.murmur(asides.tugged);
    return swing(this.belt, no);
  }

  private _registerSocketMove(): void {
    const pull = (touch: Touch) => {
      if (!isGentle(touch) || !this.dragSys.active || this.decided) return;
      this.socket.off(TOUCH_MOVE, pull, this);
      void this.cutPower();
    };
    this.socket.on(TOUCH_MOVE, pull, this);
  }

  private async cutPower(): Promise<void> {
    this.offerProps(false);
    this.socket.get('open').active = false;
    this.socket.get('close').active = true;
    this.black.active = true;
    void AudioManager.playEffect('327_46_socket');
    await this.playDialogs(duelLines.powerCut, duelLines.singsOn);
    // The rival shines by herself: the darkness lies behind her.
    this.black.index = this.quellix.index;
    await this.playRoleSing(this.quellix, duelSongs.alone);
    this.black.active = false;
    await this.playRoleThunder(this.zorbit);
    this.offerProps(true);
  }

  // --- singers ------------------------------------------------------------------------------------------------------------------

  /** A song takes its time even with the sound off, unless the player reaches for the next prop. */
  private async playRoleSing(singer: Node, [name, lyric]: readonly [string, string]): Promise<void> {
    act(singer, 'sing');
    const clip = await AudioManager.getAudioClip(name);
    const song = await AudioManager.playEffect(name);
    gameEvents.emit(DialogSys.EventType.SHOW_DIALOG, lyric, bubbles.caption);
    await this.unlessHurried(this.wait(clip?.length ?? 0));
    AudioManager.stopEffect(song);
    act(singer, 'idle');
  }

  private async playRoleThunder(singer: Node): Promise<void> {
    const flash = singer === this.zorbit ? this.flashLeft : this.flashRight;
    void AudioManager.playEffect('327_46_thunder');
    await playanim(flash);
    flash.active = false;
    await this.playRoleAnim(singer, 'thunder');
  }

  private async playRoleAnim(singer: Node, clip: string): Promise<void> {
    await playanim(singer, clip);
    act(singer, 'idle');
  }

  private async updateQuellixHp(): Promise<void> {
    this._quellixHp--;
    const pip = this.quellix.get('hp/layout').child(this._quellixHp);
    await tween(pip).to(0.5, { y: -50, opacity: 0, scale: 2 }, { easing: 'smoother' }).run();
    if (this._quellixHp > 0) return;
    await this.award(this.zorbit, this.cup, this.quellix);
    this.onGameSucc();
  }

  private award(winner: Node, cup: Node, loser: Node): Promise<void> {
    cup.active = true;
    this.shownode(this.waiting, 1);
    act(winner, 'win');
    act(loser, 'lose');
    void AudioManager.playEffect('327_46_applause');
    return this.wait(1.5);
  }

  protected override onLost(): void {
    for (const node of [this.guide, this.wimbly, this.ostrel, this.fandro]) node.active = false;
    stopTweens(this.middle);
    this.middle.opacity = 255;
    void this.award(this.quellix, this.rivalsCup, this.zorbit);
  }
}

const isGentle = ({ delta }: Touch): boolean => Math.hypot(delta.x, delta.y) <= GENTLE;

const act = (singer: Node, clip: string): void => singer.getComponent(Clips)?.play(clip);
