/*
 * Runs the popup in which keys are spent on nine boxes, and builds its nodes. start fills the
 * grid; a tap on a box then goes through onClickBox, which settles the prize, reveals it, takes a
 * key, redraws the key row and pays. The number of keys in hand steers the rest: at zero the key
 * slots give way to the buttons for going on and for refilling by video. A prize of null stands
 * for the coupon throughout, a number for gold.
 */
import { chestClosed, chestOpen } from '../../art/chest';
import { icon } from '../../art/icon';
import { outlined, picture, text } from '../../art/nodes';
import { rays } from '../../art/panels';
import {
  at,
  Button,
  clock,
  component,
  instantiate,
  Layout,
  makeTemplate,
  type Node,
  node,
  type Picture,
  Sprite,
  stopTweens,
  store,
  type Template,
  TOUCH_END,
  tween,
  write,
} from '../../engine';
import { GameData } from '../config/GameData';
import { AudioManager } from '../manager/AudioManager';
import { FloatManager } from '../manager/FloatManager';
import { coupon, goldBox, pay, refreshCounters, refreshGold } from '../manager/pay';
import { VideoManager } from '../manager/VideoManager';
import { BaseLayer } from './BaseLayer';
import { goOn } from './BoxLayer';
import { goldCounter, ticketCounter } from './counterNodes';
import { body, button, popup } from './kit';
import { keySlot } from './show';

const BOXES = 9;
const KEYS = 3;

/** What a gold box holds, by the highest roll of a hundred that still gives it. */
const odds: readonly (readonly [upTo: number, gold: number])[] = [
  [60, 50],
  [80, 100],
  [89, 150],
  [100, 200],
];

/** Nine boxes, and a key for three of them: eight hold gold, one a coupon. */
export class OpenBoxLayer extends BaseLayer {
  pre_box_gold!: Template;
  btn_video!: Node;
  btn_continue!: Node;
  /** Arranges the boxes in their order. */
  boxParent!: Node;
  /** The key slots; the first child of each is its key. */
  nodeArr_key!: Node[];
  sf_box_close!: Picture;
  sf_box_open!: Picture;
  /** How many of the next boxes cost the player a saved key. */
  savedKeys = KEYS;
  /** Keys in hand. */
  private keyCount = KEYS;
  /** Whether the coupon has been given that every player gets once for sure. */
  private isget = false;
  /**
   * Boxes opened so far. It keeps a box from being opened twice, and its length tells when there
   * is nothing left to refill for.
   */
  private readonly openBoxArr: Node[] = [];

  protected override onLoad(): void {
    this.setAnimationState('scaleTo');
  }

  protected override start(): void {
    this.init();
    this.onTap(this.btn_continue, this.onClickContinue);
    this.onTap(this.btn_video, this.onClickVideo);
    this.refreshUI();
    this.scheduleOnce(refreshGold);
  }

  private init(): void {
    // Starts at 1 because one of the nine places is kept for the coupon box, which leaves eight
    // for gold.
    for (let i = 1; i < BOXES; i++) {
      const roll = clock.randomInt(1, 100);
      // Takes the first entry whose limit is not below the roll, so the table must stay in rising
      // order. A roll of 85 passes 60 and 80, stops at 89 and gives 150. Of the hundred numbers,
      // 60 give 50 gold, 20 give 100, 9 give 150 and 11 give 200.
      this.addBox_gold(odds.find(([upTo]) => roll <= upTo)?.[1] ?? 0);
    }
    // The coupon box is added after the gold ones, so without a new index it would stand last in
    // every round.
    this.addBox_fragment().index = clock.randomInt(0, BOXES - 1);
  }

  private addBox_gold(gold: number): Node {
    return this.addBox(gold);
  }

  private addBox_fragment(): Node {
    return this.addBox(null);
  }

  /** A box with gold, or with the coupon. */
  private addBox(gold: number | null): Node {
    const box = instantiate(this.pre_box_gold);
    const sprite = box.get('sprite').getComponent(Sprite);
    if (sprite) sprite.picture = this.sf_box_close;
    // These parts are in the box from the start and are hidden by opacity alone; reveal brings
    // back the glow, the amount and one of the two prizes.
    for (const part of ['g', 'objSprite', 'objSprite1', 'lbl_count']) box.get(part).opacity = 0;
    this.count(box, gold ?? 1);
    box.on(TOUCH_END, () => this.onClickBox(gold, box), this);
    this.boxParent.addChild(box);
    return box;
  }

  private count(box: Node, n: number): void {
    write(box.get('lbl_count'), `x${n}`);
  }

  /**
   * Draws the key row and the buttons from keyCount and openBoxArr, so it has to run after a
   * change to either. It can be called at any moment, since it also ends key flights that are
   * under way.
   */
  private refreshUI(): void {
    this.nodeArr_key.forEach((slot, i) => {
      slot.active = this.keyCount > 0;
      const key = slot.child(0);
      // The key may still be flying there.
      stopTweens(key);
      // Slot i shows its key while more than i keys are in hand: with 2 left, slots 0 and 1 show
      // theirs and slot 2 is empty.
      Object.assign(key, { x: 0, y: 0, opacity: this.keyCount > i ? 255 : 0 });
    });
    this.btn_continue.active = this.keyCount === 0;
    // Three rounds of three keys open all nine boxes; after that a refill would be of no use and
    // going on is the one choice left.
    this.btn_video.active = this.keyCount === 0 && this.openBoxArr.length < BOXES;
  }

  private onClickBox(gold: number | null, box: Node): void {
    // Comes before the check for keys, so a tap on an open box does nothing at all, not even show
    // the tip.
    if (this.openBoxArr.includes(box)) return;
    if (this.keyCount === 0) {
      FloatManager.ins.showFloatTips('钥匙不足！');
      return;
    }
    this.openBoxArr.push(box);
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    // The coupon is certain on the last key in hand, when the stored Lv_COMP_TIME reads 3 and this
    // layer has not given it yet. A missing or unreadable entry parses to NaN, which never equals
    // 3. keyCount is still the number before this box is paid for, so 1 means the last key.
    const sure = !this.isget && this.keyCount === 1 && Number.parseInt(store.get('Lv_COMP_TIME'), 10) === 3;
    if (sure) {
      this.isget = true;
      console.log('必得优惠券');
      // The amount was written when the box was made. A box meant for 150 gold would otherwise
      // show x150 beside the coupon.
      this.count(box, 1);
    }
    const prize = sure ? null : gold;
    this.reveal(box, prize === null ? 'objSprite1' : 'objSprite');
    this.keyCount--;
    // keyCount counts the keys in hand, savedKeys those still to be charged to the player. A
    // refill raises keyCount alone: with savedKeys at 3, the first three boxes each call
    // addKey(-1), and the fourth, opened after a video, does not.
    if (this.savedKeys > 0) {
      this.savedKeys--;
      GameData.addKey(-1);
    }
    this.refreshUI();
    pay(prize === null ? coupon : goldBox(prize));
    refreshCounters();
  }

  /** The prize jumps out, a glow turns behind it, and the amount appears. */
  private reveal(box: Node, prize: 'objSprite' | 'objSprite1'): void {
    const sprite = box.get('sprite').getComponent(Sprite);
    if (sprite) sprite.picture = this.sf_box_open;
    const picture = box.get(prize);
    picture.opacity = 255;
    picture.scale = 0;
    // Runs once the prize has finished its jump, after 0.25 seconds. Turning and fading in are
    // separate tweens on the same light, so the fade can end while the turning goes on, one full
    // turn in three seconds.
    const glow = () => {
      const light = box.get('g');
      tween(light).by(1, { angle: 120 }).forever().start();
      tween(light).to(0.2, { opacity: 255 }).start();
      tween(box.get('lbl_count')).to(0.2, { opacity: 255 }).start();
    };
    tween(picture).to(0.2, { scale: 1.6 }).to(0.05, { scale: 1.5 }).call(glow).start();
  }

  private onClickVideo(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    VideoManager.showVideo(this, { goOn: () => this.refill() });
  }

  /** Three more keys fly in from the middle. */
  private refill(): void {
    // Keys are added only to an empty hand, so a second call while some are left changes nothing
    // and the count stays within the three slots.
    if (this.keyCount > 0) return;
    this.keyCount += KEYS;
    // Must come before the flights: it makes the slots active again, stops old tweens and puts the
    // keys in their places, which would undo flights already begun.
    this.refreshUI();
    this.nodeArr_key.forEach((slot, i) => {
      const key = slot.child(0);
      key.position = slot.pointOf(this.node);
      key.opacity = 0;
      // The keys set off 0, 0.2 and 0.4 seconds after the refill and fly for 0.2 seconds, so the
      // last one lands after 0.6.
      tween(key)
        .wait(0.2 * i)
        .set({ opacity: 255 })
        .to(0.2, { x: 0, y: 0 })
        .start();
    });
  }

  private onClickContinue(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.node.destroy();
    goOn();
  }
}

/** One of the nine: it holds both prizes and shows one of them. */
const box = (name: string) =>
  makeTemplate(
    name,
    node(
      name,
      { width: 250, height: 250 },
      component(Button, { pressedScale: 0.94 }),
      picture('g', rays(300)),
      node('sprite', { width: 200, height: 200 }, component(Sprite)),
      picture('objSprite', icon('coin', 74), at(0, 40)),
      picture('objSprite1', icon('admission-tickets', 84), at(0, 40)),
      outlined('lbl_count', 'x50', 46, at(0, -86)),
    ),
  );
export const box_gold = box('box_gold');
export const box_fragment = box('box_fragment');

const grid = node('boxParent', at(0, -20), component(Layout, { kind: 'grid', columns: 3, gapX: 24, gapY: 4 }));
/**
 * The slots stand at x -150, 0 and 150. The key has to stay the first child, because refreshUI and
 * refill reach it by child(0).
 */
const slots = [1, 2, 3].map((n) => picture(`key_${n}`, keySlot(116), at((n - 2) * 150, -480), picture('key', icon('key', 92))));
/**
 * Both buttons lie at the height of the key slots; refreshUI keeps the two from showing together
 * with the slots.
 */
const refill = button('btn_video', '补充钥匙', at(215, -480), { kind: 'main', width: 390, video: true });
const on = button('btn_continue', '下一关', at(-215, -480), { kind: 'plain', width: 390 });
const panel = body(
  '幸运宝箱',
  940,
  1240,
  goldCounter(at(-170, 480)),
  ticketCounter(at(170, 480)),
  text('line', '点击宝箱获得奖励', 46, at(0, 400)),
  grid,
  slots,
  refill,
  on,
);

export default popup(
  'openBoxLayer',
  component(OpenBoxLayer, {
    animationNode: panel,
    pre_box_gold: box_gold,
    btn_video: refill,
    btn_continue: on,
    boxParent: grid,
    nodeArr_key: slots,
    sf_box_close: chestClosed(200),
    sf_box_open: chestOpen(200),
  }),
  panel,
);
