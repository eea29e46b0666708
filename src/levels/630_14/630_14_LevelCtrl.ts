import { Clips, hold, type Node, TOUCH_END, type Touch, tween } from '../../engine';
import { isTap, notYet } from '../../script/common/signs';
import { DialogCtrl } from '../toolkit/dialogue/DialogCtrl';
import { drag, errAnim, partOf } from '../toolkit/drag';
import { breaction, jellyCurveanim, Nodefadeanim, playanim, showOnly, swing, type Turns } from '../toolkit/motion';
import {
  cakeLine,
  type EndingKind,
  type Guest,
  type GuestKey,
  guestOrder,
  guestTable,
  introLines,
  type Option,
  revealLine,
  rushedLine,
} from './lines';

/** Children of a guest, and of the pamphlet. */
const [DISGUISE, TRUTH] = [0, 1];
const [OPEN, CLOSED] = [0, 1];
/** How far everything rises from behind the counter, and sinks again. */
const DEPTH = 400;
const rattle: Turns = [
  [0.06, 4],
  [0.1, -4],
  [0.06, 0],
];

/**
 * The gate of a garden party. Five guests come one after another, and all are mutants: the host too. What the pamphlet
 * names as their weakness exposes them; then the red button may destroy them.
 */
export class LevelCtrl_630_14 extends DialogCtrl {
  /** Models of the guests by their keys, and of the things for them. */
  entities!: Node;
  items!: Node;
  /** Holds who is at the gate. */
  spawn!: Node;
  /** Three places for things. */
  selections!: Node;
  pamphlet!: Node;
  redButton!: Node;
  greenButton!: Node;
  smoke!: Node;
  mirror!: Node;
  /** Who is expected, in their order. */
  list!: Node;
  /** The sign ("mupaizi") and the weedkiller ("spray"). */
  success!: Node;
  /** Inside, with those who have got in. */
  failure1!: Node;
  /** The furious guest, much too close. */
  failure2!: Node;
  /** The cabinet. Behind its lid ("mugaizi") is the one thing that the host fears. */
  cover!: Node;
  holyWater!: Node;
  guide!: Node;
  InputBlocker!: Node;
  /** A party without guests. */
  finale!: Node;

  private _isStartDialogOver = false;
  /** Nothing has exposed the guest so far. */
  private _isWrongItem = true;
  private _EntityIndex = 0;
  private _currEntity!: Node;

  override get isCanCtrl(): boolean {
    return super.isCanCtrl && !this.InputBlocker.active;
  }
  override set isCanCtrl(may: boolean) {
    super.isCanCtrl = may;
  }

  protected override onLoad(): void | Promise<void> {
    this.InputBlocker.active = true;
    for (const button of [this.greenButton, this.redButton])
      button.get('button').on(TOUCH_END, () => {
        if (!button.get('effect').active) this.defer(button);
      });
    this.selections.active = false;
    this.guide.active = false;
    const lid = this.cover.get('mugaizi');
    // Locked while the host is about.
    lid.on(TOUCH_END, () => {
      this.playsound('630_14_locked', true);
      void swing(lid, rattle);
    });
    return super.onLoad();
  }

  protected override async start(): Promise<void> {
    await this._initStartScene();
    await this._initaliseScene();
  }

  private async _initStartScene(): Promise<void> {
    await this._initaliseEntity('morvask');
    await this.playDialogs(...introLines);
    this._isStartDialogOver = true;
    await this._nodeExit(this._currEntity);
  }

  /** It is too early for the buttons: the guest has been given nothing yet, and complains. */
  private defer(button: Node): void {
    notYet(button);
    if (!this.speaks) void this.playDialogs({ ...rushedLine, id: this.guest.start.id ?? 0 });
  }

  /** What is known of whoever is at the gate. */
  private get guest(): Guest {
    return guestTable[this._currEntity.name as GuestKey];
  }

  private async _initaliseScene(): Promise<void> {
    this.InputBlocker.active = true;
    const key = guestOrder[this._EntityIndex];
    if (!key) {
      // The reward waits until that has been read.
      void this.playDialogs(cakeLine);
      return this.onGameSucc();
    }
    await this._initaliseEntity(key);
    if (key === 'morvask') this._ownerSpecialScene();
    // The things can be taken from here on, though they still rise.
    await this._initialisePamphlet();
    this.guide.active = this._EntityIndex === 0;
    await this._initialiseItems();
  }

  private async _initaliseEntity(key: GuestKey): Promise<void> {
    this.spawn.destroyChildren();
    this._currEntity = this.entities.get(key).clone();
    this.spawn.addChild(this._currEntity);
    breaction(this._currEntity);
    await this._nodeSpawn(this._currEntity, 1.5);
    if (this._isStartDialogOver) await this.playDialogs(this.guest.start);
  }

  // --- the pamphlet -------------------------------------------------------------------------------------------------

  private _initialisePamphlet(): Promise<void> {
    this.pamphlet.active = true;
    for (const view of this.pamphlet.children) {
      showOnly(view, this.guest.pamphlet);
      view.off(TOUCH_END);
      view.on(TOUCH_END, () => void this._togglePamphlet());
    }
    this.shownode(this.pamphlet, CLOSED);
    return this._togglePamphlet();
  }

  private _togglePamphlet(): Promise<void> {
    const page = this.pamphlet.child(OPEN);
    const opens = !page.active;
    this.InputBlocker.active = true;
    this.playsound('630_14_pamphlet');
    this.scheduleOnce(() => {
      if (!opens) this.shownode(this.pamphlet, CLOSED);
      this.InputBlocker.active = false;
    }, 0.25);
    if (!opens) return tween(page).to(0.1, { scale: 2.3 }).to(0.2, { scale: 1.6 }, { easing: 'quadOut' }).run();
    this.shownode(this.pamphlet, OPEN);
    return tween(page).to(0.2, { scale: 2.1 }, { easing: 'quadOut' }).to(0.1, { scale: 2 }).run();
  }

  // --- the things ---------------------------------------------------------------------------------------------------

  private _initialiseItems(): Promise<void> {
    this.guest.options.forEach((option, i) => {
      const slot = this.selections.child(i);
      const thing = this.items.get(option.item).clone();
      slot.addChild(thing);
      this.offer(thing, () => void this.give(slot, option));
    });
    return this._nodeSpawn(this.selections, 1);
  }

  /** A tap hands it to the guest, too. */
  private offer(thing: Node, take: () => void): void {
    const tap = (touch: Touch) => isTap(touch) && take();
    hold(partOf(thing, 'TouchNode'), { grab: () => this.isFree, move: () => {}, drop: tap, lose: () => {} });
    drag(this, thing, {
      onto: this._currEntity,
      take,
      // Its name stays on the card, where it can be read.
      picked: (held) => {
        held.get('caption').active = false;
      },
    });
  }

  /** Each guest gets one thing only. */
  private closeItems(): void {
    this.guide.active = false;
    this.InputBlocker.active = true;
  }

  private async give(slot: Node, { item, reaction }: Option): Promise<void> {
    const isRight = item === this.guest.answer;
    // Set before any waiting, because the holy water may expose the host meanwhile.
    this._isWrongItem = !isRight;
    this.closeItems();
    this.playsound(isRight ? '630_14_success' : '630_14_error');
    await jellyCurveanim(slot);
    await Nodefadeanim(slot, false);
    this.pamphlet.active = false;
    void this._nodeExit(this.selections);
    if (isRight) this.expose();
    else this.enjoy(slot.child(0));
    await this.wait(0.5);
    await this.playDialogs(reaction);
    this._activateButtons();
    slot.opacity = 255;
    for (const each of this.selections.children) each.destroyChildren();
    this.selections.active = false;
    this.selections.position = { x: 0, y: 0 };
  }

  private expose(): void {
    void playanim(this.smoke);
    const proof = this.shownode(this._currEntity, TRUTH)?.getChildByName('proof');
    if (proof) proof.active = true;
    void jellyCurveanim(this._currEntity);
    this.playsound('630_14_death', true);
  }

  /** A harmless thing makes the guest glad, who keeps it. */
  private enjoy(thing: Node): void {
    const disguise = this._currEntity.child(DISGUISE);
    showOnly(disguise.get('mood'), 'glad');
    const inUse = disguise.find(thing.name);
    if (inUse) inUse.active = true;
    else disguise.get('hand').addChild(thing.get('thing'));
  }

  // --- the host -----------------------------------------------------------------------------------------------------

  private _ownerSpecialScene(): void {
    const lid = this.cover.get('mugaizi');
    this.cover.get('gleam').active = true;
    lid.off(TOUCH_END);
    lid.once(TOUCH_END, async () => {
      this.playsound('630_14_openCabinet');
      await Nodefadeanim(lid, false);
      drag(this, this.holyWater, {
        onto: this._currEntity,
        take: () => void this.bless(),
        grow: 1.15,
        takenSound: '630_14_success',
        miss: (hand) => errAnim(this, hand, { sound: '630_14_error' }),
      });
    });
  }

  /** It also helps after a wrong thing. */
  private async bless(): Promise<void> {
    this.closeItems();
    this.holyWater.active = false;
    this.pamphlet.active = false;
    if (this.selections.active) void this._nodeExit(this.selections);
    this._isWrongItem = false;
    this.ask(null);
    this.expose();
    await this.playDialogs(revealLine);
    this._activateButtons();
  }

  // --- the verdict --------------------------------------------------------------------------------------------------

  /** Over the buttons: what to do with whoever was exposed ("text"), or what is missing ("unproven"). */
  private ask(words: 'text' | 'unproven' | null): void {
    for (const each of ['text', 'unproven']) (this.greenButton.parent as Node).get(each).active = each === words;
  }

  private _activateButtons(): void {
    const { redButton, greenButton } = this;
    const buttons = [greenButton, redButton];
    this.ask(this._isWrongItem ? 'unproven' : 'text');
    for (const button of buttons) {
      button.get('effect').active = true;
      button.off(TOUCH_END);
      button.once(TOUCH_END, () => {
        this.playsound('630_14_button');
        this.ask(null);
        for (const each of buttons) {
          each.get('effect').active = false;
          each.off(TOUCH_END);
        }
        void playanim(button.get('button'));
        void this._ResultScene(button === greenButton ? 'failure1' : this._isWrongItem ? 'failure2' : 'success');
      });
    }
    this.InputBlocker.active = false;
  }

  private _ResultScene(kind: EndingKind): Promise<void> {
    this.InputBlocker.active = true;
    if (kind === 'success') return this.destroyGuest();
    // The holy water comes too late now, even if it is just being dragged.
    this.holyWater.active = false;
    return kind === 'failure1' ? this.letIn() : this.enrage();
  }

  private async destroyGuest(): Promise<void> {
    const sign = this.success.get('mupaizi');
    const spray = this.success.get('spray');
    const motion = sign.getComponent(Clips) as Clips;
    spray.active = true;
    const signLeaves = playanim(sign);
    this.playsound('630_14_error', true);
    await this.wait(0.55);
    motion.pause();
    await this.playDialogs(this.guest.endings.success);
    void playanim(spray);
    this.playsound('630_14_spray', true);
    void Nodefadeanim(this._currEntity, false, { seconds: 1.5 });
    this.playsound('630_14_death', true);
    await this.wait(2);
    spray.active = false;
    this.list.get(this._currEntity.name).get('gone').active = true;
    this.failure1.get('zombies').get(this._currEntity.name).active = false;
    this.finale.active = this._EntityIndex === guestOrder.length - 1;
    motion.resume();
    await signLeaves;
    sign.active = false;
    this._EntityIndex++;
    await this.wait(0.3);
    await this._initaliseScene();
  }

  private async letIn(): Promise<void> {
    await this._nodeExit(this._currEntity);
    const zombies = this.failure1.get('zombies').getComponent(Clips) as Clips;
    this.failure1.active = true;
    this.playsound('630_14_death', true);
    await this.wait(0.4);
    zombies.pause();
    await this.playDialogs(this.guest.endings.failure1);
    zombies.resume();
    await this.wait(0.5);
    this.onGameFail();
  }

  /** Whoever is threatened without a proof takes it out on the mirror, and then on the player. */
  private async enrage(): Promise<void> {
    const guest = this._currEntity;
    void this.playDialogs(this.guest.endings.failure2);
    this.shownode(guest, TRUTH);
    await jellyCurveanim(guest);
    this.playsound('630_14_hit', false, true);
    this.mirror.get('cracked').active = true;
    await playanim(this.mirror);
    this.playsound('630_14_death');
    await Nodefadeanim(guest, false);
    const near = this.failure2.child(1);
    near.addChild(guest);
    this.failure2.active = true;
    await Nodefadeanim(guest);
    await tween(near).to(0.1, { scale: 3 }).run();
    await this.wait(0.5);
    this.onGameFail();
  }

  /** Out of time: nobody waits at a gate for ever. */
  protected override onLost(): void {
    if (!this.failure2.active) this.failure1.active = true;
  }

  private _nodeSpawn(node: Node, seconds: number): Promise<void> {
    node.active = true;
    node.y -= DEPTH;
    return tween(node).by(seconds, { y: DEPTH }, { easing: 'cubicOut' }).run();
  }

  private _nodeExit(node: Node): Promise<void> {
    node.active = true;
    return tween(node).by(1, { y: -DEPTH }, { easing: 'quadOut' }).run();
  }
}
