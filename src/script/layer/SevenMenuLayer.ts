import { Button, Component, clock, Label, type Node, store, TOUCH_END } from '../../engine';
import { GameData, isCount } from '../config/GameData';
import { AudioManager } from '../manager/AudioManager';
import { FloatManager } from '../manager/FloatManager';
import { pay, type Reward, refreshCounters, signInDays } from '../manager/pay';
import { VideoManager } from '../manager/VideoManager';
import { BaseLayer } from './BaseLayer';

const DAYS = signInDays.length;

/** Rewards taken so far, as stored. */
function storedCount(): number {
  const count = Number(store.get('signInDay'));
  return isCount(count) ? Math.min(count, DAYS) : 0;
}

/** One day in the sign-in. */
export class SignItem extends Component {
  /** Counted from 0. */
  id = 0;

  /** Taken, today's, or still to come. */
  refreshUI(todayOpen: boolean, count: number, amount: number): void {
    const board = this.node.get('board');
    const taken = this.id < count;
    const today = todayOpen && this.id === count;
    const show = (name: string, on: boolean) => {
      const part = board.getChildByName(name);
      if (part) part.active = on;
    };
    show('bian', today);
    show('huiceng', taken);
    show('gou', taken);
    board.get('get').opacity = taken ? 255 : 0;
    board.get('jinbi').opacity = 255;
    const label = board.get('lbl_count');
    label.opacity = taken ? 0 : 255;
    write(label, `x${amount}`);
    write(board.get('lbl_day'), `第${this.id + 1}天`);
  }
}

function write(node: Node, text: string): void {
  const label = node.getComponent(Label);
  if (label) label.text = text;
}

/** Seven rewards, one a day for nothing, and the next one at any time for a video. */
export class SevenMenuLayer extends BaseLayer {
  btn_close!: Node;
  btn_double!: Node;
  /** Its first child is the caption. */
  btn_sign!: Node;
  /** Day 1 first. */
  itemArray!: Node[];
  /** This popup's own counter of free hints, where they fly. */
  freehintbar!: Node;
  private signInDay = 0;

  protected override onLoad(): void {
    this.setAnimationState('scaleTo');
    this.signInDay = storedCount();
    this.btn_close.once(TOUCH_END, this.aniOut, this);
    this.btn_double.on(TOUCH_END, this.onClickDouble, this);
    this.btn_sign.once(TOUCH_END, this.onClickSign, this);
    this.refreshUI();
  }

  private aniOut(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.animationOut();
  }

  /** Whether today's reward can still be taken. Any other date than the last one counts as a new day. */
  private cheakSignIn(): boolean {
    const today = clock.date();
    const { year, month, day } = GameData.localData;
    return storedCount() < DAYS && (today.getFullYear() !== year || today.getMonth() !== month || today.getDate() !== day);
  }

  private refreshUI(): void {
    const open = this.cheakSignIn();
    this.itemArray.forEach((item, i) => {
      const { gold, freehint } = signInDays[i] as Reward;
      item.getComponent(SignItem)?.refreshUI(open, this.signInDay, gold ?? freehint ?? 0);
    });
    const finished = this.signInDay >= DAYS;
    this.btn_double.active = !finished;
    this.btn_sign.active = !finished;
    write(this.btn_sign.child(0), open ? '签到' : '已签到');
    const button = this.btn_sign.getComponent(Button);
    if (button) button.interactable = open;
    this.scheduleOnce(refreshCounters);
  }

  private onClickSign(): void {
    if (!this.cheakSignIn()) {
      FloatManager.ins.showFloatTips('已签到');
      return;
    }
    this.payDay(this.signInDay, true);
    this.book(1);
  }

  private onClickDouble(): void {
    if (storedCount() >= DAYS) {
      FloatManager.ins.showFloatTips('已不能在签到了');
      return;
    }
    VideoManager.showVideo(() => {
      // By the stored count: the popup may have closed, or more have been taken, while the video ran.
      this.signInDay = storedCount();
      const next = this.cheakSignIn() ? [this.signInDay + 1, this.signInDay] : [this.signInDay];
      const days = next.filter((day) => day < DAYS);
      days.forEach((day, i) => {
        this.payDay(day, i === 0 && signInDays[day]?.freehint !== undefined);
      });
      if (days.length > 0) this.book(days.length);
    });
  }

  private payDay(day: number, withTip: boolean): void {
    const { tip, ...reward } = signInDays[day] as Reward;
    pay(withTip && tip ? { ...reward, tip } : reward);
    if (reward.freehint) FloatManager.ins.showFloatIcon_freehint(reward.freehint, 0, this.node.destroyed ? null : this.freehintbar);
  }

  /** Notes the date and the days taken. */
  private book(days: number): void {
    const today = clock.date();
    Object.assign(GameData.localData, { year: today.getFullYear(), month: today.getMonth(), day: today.getDate() });
    GameData.storage();
    refreshCounters();
    this.signInDay += days;
    store.set('signInDay', String(this.signInDay));
    if (!this.node.destroyed) this.refreshUI();
  }
}
