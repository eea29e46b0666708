import { Clips, hold, type Node, stopTweens, TOUCH_CANCEL, TOUCH_END, TOUCH_START, type Touch, tween } from '../../engine';
import { hop, notYet } from '../../script/common/signs';
import { DialogCtrl } from '../toolkit/dialogue/DialogCtrl';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { drag, errAnim } from '../toolkit/drag';
import { breaction, Nodefadeanim, showSplash, swing, type Turns } from '../toolkit/motion';
import { choose, clickdragitemEvent } from '../toolkit/taps';
import { caughtLine, closedLine, type DropZone, escapeLine, type Item, type ItemKey, itemTable, tangledLine } from './lines';

/** The villain turns away every so many seconds, and round again after so many of them. */
const PERIOD = 7;
const AWAY = 5;
const [LOOKS_AWAY, WATCHES] = [0, 1];

const faintly: Turns = [
  [0.05, 3],
  [0.1, -3],
  [0.05, 0],
];

/** So far the window has to be pushed. */
const OPENS = 50;

/** A girl's way out of a room, while a witch turns her head from time to time: then nobody may move a thing. */
export class LevelCtrl_630_16 extends DialogCtrl {
  /** What can be dragged, by the keys of `itemTable`. */
  items!: Node;
  /** Where it belongs, named as there. */
  props!: readonly Node[];
  villian!: Node;
  main!: Node;
  /** Closed, and open. */
  fridge!: Node;
  window!: Node;
  /** The rule note: open, and folded. */
  pamphlet!: Node;
  /** Sends the player to the note, until it has been read. */
  tip!: Node;
  button!: Node;
  success!: Node;
  failure!: Node;
  InputBlocker!: Node;

  private _isVillianLooking = false;
  private _isWindowOpen = false;
  /** Fridge or window are being opened. */
  private _isOpening = false;
  private _hungryBirds: readonly Node[] = [];
  /** Each of these unlocks something that is locked. */
  private readonly _locks: (() => void)[] = [];

  protected override onLoad(): void {
    super.onLoad();
    this._hungryBirds = this._zone('birds').children;
    for (const [key, { interactableAtStart }] of Object.entries<Item>(itemTable)) if (interactableAtStart) this._initialiseItemEvent(key as ItemKey);
    clickdragitemEvent(this, this.fridge, () => void this._openFridge());
    this._lock(this.items.get('lighter'));
    this._lock(this.window, this._zone('chains'));
    const wool = this._zone('tape');
    for (const type of [TOUCH_END, TOUCH_CANCEL])
      wool.on(type, () => {
        hop(wool);
        if (this.isFree && this.items.get('meigongdao').active) void this.playDialogs(tangledLine);
      });
    for (const look of this.pamphlet.children) look.on(TOUCH_END, this._togglePamphlet, this);
    for (const each of [this.main, this.villian, this.items.get('lighter'), this._zone('chains'), this._zone('tape'), ...this._hungryBirds])
      breaction(each);
  }

  /** Taps are not kept for later here: one that counted a moment later could open the fridge under her eyes. */
  override whenFree(thing: Node, act: () => void): void {
    if (this.isFree) act();
    else notYet(thing);
  }

  protected override start(): void {
    this.gudiemove();
    this.schedule(this._turnAway, PERIOD);
    this.schedule(this._stir, PERIOD, { delay: PERIOD + AWAY - 1 });
    this.schedule(this._watch, PERIOD, { delay: PERIOD + AWAY });
    this.playsound('lv630_16_wy');
  }

  // --- she watches -----------------------------------------------------------------------------------------------------

  private _turnAway(): void {
    this._look(LOOKS_AWAY);
  }

  /** Warns the player that she is about to turn round. */
  private _stir(): void {
    this.playsound('630_16_creak', true);
    this.villian.get('doubt').active = true;
    tween(this.villian.get('head'))
      .by(0.1, { angle: 5 })
      .by(0.2, { angle: -10 })
      .by(0.2, { angle: 10 })
      .by(0.2, { angle: -10 })
      .by(0.1, { angle: 5 })
      .start();
  }

  private _watch(): void {
    this._look(WATCHES);
  }

  private _look(look: number): void {
    this.villian.get('doubt').active = false;
    this.shownode(this.villian.get('head'), look);
    this._isVillianLooking = look === WATCHES;
  }

  protected override update(): void {
    if (this._isVillianLooking && (this.isTouching || this._isOpening)) void this._GameEnd(false);
  }

  private _stopWatching(): void {
    for (const step of [this._turnAway, this._stir, this._watch]) this.unschedule(step);
    this._isVillianLooking = false;
  }

  // --- things and where they belong ------------------------------------------------------------------------------------

  private readonly _uses: Readonly<Record<DropZone, (zone: Node, target: Node, dialog?: DialogLine) => unknown>> = {
    birds: (_, bird, dialog) => this._feed(bird, dialog),
    safedoor: (safe) => this._openSafe(safe),
    chains: (chains) => this._loosenChains(chains),
    scarecrow: (scarecrow) => this._heat(scarecrow),
    tape: (wool) => this._unwind(wool),
    villain: () => this._giveCharm(),
  };

  private _zone(name: DropZone): Node {
    return this.props.find((zone) => zone.name === name) as Node;
  }

  private _initialiseItemEvent(key: ItemKey): void {
    const { dropZoneName, dialog }: Item = itemTable[key];
    const item = this.items.get(key);
    const zone = this._zone(dropZoneName);
    item.active = true;
    drag(this, item, {
      onto: dropZoneName === 'birds' ? zone.children : zone,
      accepts: () => {
        const isBehindGlass = key === 'lighter' && !this._isWindowOpen;
        if (isBehindGlass) void this.playDialogs(closedLine);
        return !isBehindGlass;
      },
      take: (target) => {
        void this._uses[dropZoneName](zone, target, dialog);
      },
      miss: (hand) => errAnim(this, hand, { sound: '630_16_error' }),
      takenSound: '630_16_success',
    });
  }

  /** Before its time, a thing rattles when it is touched. */
  private _lock(thing: Node, rattling = thing): void {
    const onTouch = () => {
      this.playsound('630_16_chain', true);
      void swing(rattling, faintly);
    };
    thing.on(TOUCH_START, onTouch);
    this._locks.push(() => thing.off(TOUCH_START, onTouch));
  }

  /** Food for a bird that has eaten goes to one that is still hungry. */
  private _feed(bird: Node, dialog?: DialogLine): void {
    if (dialog) void this.playDialogs(dialog);
    const eater = this._hungryBirds.includes(bird) ? bird : this._hungryBirds[0];
    this._hungryBirds = this._hungryBirds.filter((each) => each !== eater);
    if (eater) void Nodefadeanim(eater, false);
  }

  private async _openSafe(safe: Node): Promise<void> {
    await Nodefadeanim(safe, false);
    this.shownode(safe, 0);
    await Nodefadeanim(safe);
    this._initialiseItemEvent('niaoshi');
  }

  private async _openFridge(): Promise<void> {
    const { fridge } = this;
    this._isOpening = true;
    await Nodefadeanim(fridge, false);
    this._isOpening = false;
    this.shownode(fridge, 1);
    await Nodefadeanim(fridge);
    this._initialiseItemEvent('huotuirou');
  }

  /** As long as crows are hungry, they caw and call the witch. */
  private async _loosenChains(chains: Node): Promise<void> {
    if (this._hungryBirds.length > 0) {
      this.playsound('630_16_crow', true);
      for (const bird of this._hungryBirds) bird.get('caw').active = true;
      this._look(WATCHES);
      await this._GameEnd(false);
      return;
    }
    const wrench = chains.child(0);
    const clips = chains.getComponent(Clips) as Clips;
    wrench.active = true;
    clips.play();
    const spoken = this.playDialogs(itemTable.pilers.dialog);
    await this.wait(1);
    clips.stop();
    void Nodefadeanim(chains, false);
    await spoken;
    wrench.active = false;
    for (const open of this._locks) open();
    this._initialiseItemEvent('lighter');
    this.slideItemEvent(this.window);
  }

  /** The witch leaves to save the scarecrow, which is dear to her. */
  private async _heat(scarecrow: Node): Promise<void> {
    this._look(WATCHES);
    this._stopWatching();
    this._zone('villain').active = false;
    void this.playDialogs(itemTable.lighter.dialog);
    scarecrow.getComponent(Clips)?.play();
    this.playsound('630_16_fire', true);
    await Nodefadeanim(this.villian, false, { x: 140, y: 0, keepPos: true });
    void Nodefadeanim(scarecrow.get('rescuer'), true, { x: 40, y: 0 });
    await Nodefadeanim(this.items.get('meigongdao'));
    this._initialiseItemEvent('meigongdao');
  }

  private async _unwind(wool: Node): Promise<void> {
    const { button } = this;
    void this.playDialogs(itemTable.meigongdao.dialog);
    this.main.get('relieved').active = true;
    await Nodefadeanim(wool, false);
    button.active = true;
    await choose([button]);
    button.active = false;
    await this._GameEnd(true, escapeLine);
  }

  /** The witch puts the charm on her face, as a beauty mask. */
  private _giveCharm(): Promise<void> {
    for (const face of [this.villian, this.failure]) face.get('mask').active = true;
    return this._GameEnd(false, itemTable.fuzhou.dialog);
  }

  /** It follows the finger upward only. */
  private slideItemEvent(window: Node): void {
    const rest = window.position;
    let first = 0;
    let highest = 0;
    const heightOf = ({ location }: Touch) => this.node.fromStage(location).y;
    const letGo = () => {
      window.scale = 1;
      this._isOpening = false;
    };

    const grab = (touch: Touch) => {
      if (!this.isFree) return false;
      first = highest = heightOf(touch);
      window.scale = 1.1;
      this._isOpening = true;
      return true;
    };
    const move = (touch: Touch) => {
      const y = heightOf(touch);
      window.y += Math.max(0, y - highest);
      highest = Math.max(highest, y);
    };
    const drop = (touch: Touch) => {
      letGo();
      if (Math.abs(heightOf(touch) - first) <= OPENS) {
        window.position = rest;
        return hop(window);
      }
      letBe();
      void Nodefadeanim(window, false);
      this._isWindowOpen = true;
    };
    const lose = () => {
      letGo();
      window.position = rest;
    };
    const letBe = hold(window, { grab, move, drop, lose });
  }

  private async _togglePamphlet(): Promise<void> {
    const { InputBlocker, pamphlet } = this;
    const note = pamphlet.child(0);
    InputBlocker.active = true;
    this.tip.active = false;
    this.playsound('630_16_pamphlet', true);
    stopTweens(note);
    note.scale = 1;
    if (note.active) {
      tween(note).to(0.1, { scale: 1.1 }).to(0.2, { scale: 1 }, { easing: 'quadOut' }).start();
      await this.wait(0.25);
      this.shownode(pamphlet, 1);
    } else {
      this.shownode(pamphlet, 0);
      tween(note).to(0.2, { scale: 1.1 }, { easing: 'quadOut' }).to(0.1, { scale: 1 }).start();
      await this.wait(0.4);
      breaction(note);
    }
    InputBlocker.active = false;
  }

  // --- the end ---------------------------------------------------------------------------------------------------------

  private async _GameEnd(win: boolean, line: DialogLine = caughtLine): Promise<void> {
    if (this.isOver) return;
    this.endStory();
    this._isVillianLooking = false;
    this.InputBlocker.active = true;
    this._emptyHand();
    await showSplash(this, { hold: 0 });
    (win ? this.success : this.failure).active = true;
    await this.wait(0.5);
    await this.playDialogs(line);
    await this.wait(0.5);
    if (win) this.onGameSucc();
    else this.onGameFail();
  }

  /** A thing is transparent while it is dragged. Switched off, it leaves the hand. */
  private _emptyHand(): void {
    for (const item of this.items.children) if (item.activeInTree && item.opacity === 0) item.active = false;
  }

  protected override onLost(): void {
    this.failure.active = true;
  }
}
