/*
 * Hands out the sign-in rewards and shows how far the player has come. The stored count says how
 * many rewards are taken and is also the index of the next one, while the date in
 * GameData.localData tells whether today's is still open. A free sign-in pays one day; a video
 * goes through signAhead and may pay two. In both cases the count is read afresh, payDay pays,
 * book stores the date and the new count, and refreshUI then redraws the cells and buttons.
 */
import { chestOpen } from '../../art/chest';
import { icon } from '../../art/icon';
import { outlined, picture, text } from '../../art/nodes';
import { card, field } from '../../art/panels';
import { moneySack } from '../../art/things/treasure';
import {
  at,
  Button,
  Component,
  clock,
  component,
  type Node,
  type NodeDef,
  node,
  type Picture,
  type Place,
  store,
  TOUCH_END,
  write,
} from '../../engine';
import { UIAni_Breathe } from '../common/UIAni_Breathe';
import { GameData, isCount } from '../config/GameData';
import { AudioManager } from '../manager/AudioManager';
import { FloatManager } from '../manager/FloatManager';
import { pay, type Reward, refreshCounters, signInDays } from '../manager/pay';
import { VideoManager } from '../manager/VideoManager';
import { BaseLayer } from './BaseLayer';
import { goldCounter, hintCounter } from './counterNodes';
import { body, button, closeButton, popup } from './kit';

const DAYS = signInDays.length;

/** Rewards taken so far, as stored. */
function storedCount(): number {
  // A value that isCount refuses becomes 0, and one above the number of days is cut down: with
  // seven days, a stored 9 reads as 7.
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
    // With count 2, ids 0 and 1 are taken, id 2 is today's if todayOpen, and the later ones are
    // still to come.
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
    // In the six small cells the amount and the taken label share one spot, so only one of them
    // may be visible.
    const label = board.get('lbl_count');
    label.opacity = taken ? 0 : 255;
    write(label, `x${amount}`);
    write(board.get('lbl_day'), `第${this.id + 1}天`);
  }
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
    if (this.signInDay) console.log(this.signInDay);
    this.onTap(this.btn_close, this.aniOut);
    this.onTap(this.btn_double, this.onClickDouble);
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
    // book stores getMonth as it comes, counted from 0, so the comparison here must use the same
    // form. Once every day is taken the answer is no, whatever the date.
    return storedCount() < DAYS && (today.getFullYear() !== year || today.getMonth() !== month || today.getDate() !== day);
  }

  private refreshUI(): void {
    const open = this.cheakSignIn();
    this.itemArray.forEach((item, i) => {
      // A reward is counted in gold or, failing that, in free hints; the cell shows whichever the
      // day has.
      const { gold, freehint } = signInDays[i] as Reward;
      item.getComponent(SignItem)?.refreshUI(open, this.signInDay, gold ?? freehint ?? 0);
    });
    // With every day taken both buttons vanish. Before that, a day already signed leaves the sign
    // button visible but faded and not tappable.
    const finished = this.signInDay >= DAYS;
    this.btn_double.active = !finished;
    this.btn_sign.active = !finished;
    write(this.btn_sign.child(0), open ? '签到' : '已签到');
    const button = this.btn_sign.getComponent(Button);
    if (button) button.interactable = open;
    this.btn_sign.opacity = open ? 255 : 140;
    this.scheduleOnce(refreshCounters);
  }

  private onClickSign(): void {
    if (!this.isOpen) return;
    // Asked again at the tap, since the last redraw may be out of date.
    if (!this.cheakSignIn()) {
      FloatManager.ins.showFloatTips('已签到');
      return;
    }
    this.signInDay = storedCount();
    // Paid before book raises signInDay. With 2 days taken this pays index 2, the third day, and
    // book then stores 3; the other way round the fourth day would be paid.
    this.payDay(this.signInDay, true);
    this.book(1);
    this.refreshUI();
  }

  private onClickDouble(): void {
    if (storedCount() >= DAYS) {
      FloatManager.ins.showFloatTips('七天都签完啦');
      return;
    }
    VideoManager.showVideo(this, { pay: () => this.signAhead(), goOn: () => this.refreshUI() });
  }

  /** By the stored count: the popup may have closed, or more have been taken, while the video ran. */
  private signAhead(): void {
    this.signInDay = storedCount();
    // With 2 days taken and today's still open, the video pays indexes 3 and 2 and the count
    // becomes 4. If today's was taken already, it pays index 2 alone.
    const next = this.cheakSignIn() ? [this.signInDay + 1, this.signInDay] : [this.signInDay];
    // Drops days past the end. At count 6 with today open, [7, 6] leaves just 6; at count 7
    // nothing is left, so nothing is paid or booked.
    const days = next.filter((day) => day < DAYS);
    days.forEach((day, i) => {
      // At most one tip is shown for a video: that of the first day in the list, and only if it
      // brings free hints.
      this.payDay(day, i === 0 && signInDays[day]?.freehint !== undefined);
    });
    if (days.length > 0) this.book(days.length);
  }

  private payDay(day: number, withTip: boolean): void {
    const { tip, ...reward } = signInDays[day] as Reward;
    // The tip is taken out of the reward above and put back only on request, so pay gets none
    // otherwise.
    pay(withTip && tip ? { ...reward, tip } : reward);
    // The video may end after the popup has gone; its own counter is then no target, and null is
    // passed instead.
    if (reward.freehint) FloatManager.ins.showFloatIcon_freehint(reward.freehint, 0, this.running ? this.freehintbar : null);
  }

  /** Notes the date and the days taken. */
  private book(days: number): void {
    const today = clock.date();
    Object.assign(GameData.localData, { year: today.getFullYear(), month: today.getMonth(), day: today.getDate() });
    GameData.storage();
    refreshCounters();
    // Builds on signInDay, so callers must have set it from storedCount first; an old value would
    // overwrite a higher stored count.
    this.signInDay += days;
    store.set('signInDay', String(this.signInDay));
  }
}

/** A day's cell; the seventh is as wide as the row. */
function dayCell(id: number, place: Place): NodeDef {
  const last = id === DAYS - 1;
  const [width, height] = [last ? 820 : 258, 262];
  const reward: Picture = signInDays[id]?.gold ? icon('coin', last ? 130 : 104) : icon('light-bulb', 104);
  return node(
    `day${id + 1}`,
    place,
    component(SignItem, { id }),
    node(
      'board',
      {},
      picture('plate', card(width, height)),
      picture('bian', card(width, height, '#fff3c4', '#ff8a3c')),
      picture('jinbi', reward, at(last ? -120 : 0, 6)),
      last && [picture('sack', moneySack(170), at(-290, 0)), picture('chest', chestOpen(180), at(290, 6))],
      text('lbl_count', 'x50', 42, last ? at(60, 0) : at(0, -82)),
      picture('huiceng', field(width - 18, height - 30, '#8a6b4b', 26), at(0, 6, { opacity: 70 })),
      picture('gou', icon('check-mark-button', 84), at(width / 2 - 44, height / 2 - 44)),
      outlined('get', '已领取', 40, at(0, -82)),
      text('lbl_day', `第${id + 1}天`, 38, at(0, 92)),
    ),
  );
}

/**
 * Index, id and position in signInDays must agree. Columns are 281 apart (258 plus a gap of 23):
 * id 5 gives (5 % 3 - 1) * 281 = 281, the right column, in the second row at -10.
 */
const cells = [0, 1, 2, 3, 4, 5, 6].map((id) => dayCell(id, id === 6 ? at(0, -290) : at(((id % 3) - 1) * 281, id < 3 ? 270 : -10)));
const hints = hintCounter(at(170, 500));
const sign = button('btn_sign', '签到', at(-215, -530), { kind: 'main', width: 390 }, component(UIAni_Breathe));
const ahead = button('btn_double', '提前签到', at(215, -530), { kind: 'hint', width: 390, video: true });
const close = closeButton('btn_close', at(430, 640));
const panel = body('七日签到', 940, 1320, goldCounter(at(-170, 500)), hints, cells, sign, ahead, close);

export default popup(
  'sevenLayer',
  component(SevenMenuLayer, { animationNode: panel, btn_close: close, btn_double: ahead, btn_sign: sign, itemArray: cells, freehintbar: hints }),
  panel,
);
