/*
 * Shows the victory popup and settles its rewards. When it starts, init marks the level solved,
 * unlocks the next one and stores both; on a first solve countCompletion also raises the stored
 * tally and books the plain reward before any tap. The collect buttons send a Payment through
 * collect to book, which adds just the difference from what was paid before. Leaving goes by bus
 * events: to the box, the next game, the energy popup or the main screen. The constants below the
 * class build the node tree, and popup ties its parts to the class fields.
 */
import { boy, grandmother } from '../../art/cast';
import { bear } from '../../art/creatures';
import { icon } from '../../art/icon';
import { labelOf, outlined, picture, text } from '../../art/nodes';
import { field, rays } from '../../art/panels';
import { at, component, type Label, Layout, type Node, type NodeDef, node, type Picture, Sprite, store } from '../../engine';
import { GameGlobal } from '../adapter/GameGlobal';
import { UI_anim } from '../common/UI_anim';
import { UIAni_Breathe } from '../common/UIAni_Breathe';
import { UIAni_Rotate } from '../common/UIAni_Rotate';
import { GameData, validOr } from '../config/GameData';
import { LevelConfig, numberAfter, PopularLevelConfig } from '../config/LevelConfig';
import { AudioManager } from '../manager/AudioManager';
import { FloatManager } from '../manager/FloatManager';
import { bus } from '../manager/ListenerManager';
import { refreshCounters } from '../manager/pay';
import { SpriteFrameManager } from '../manager/SpriteFrameManager';
import { VideoManager } from '../manager/VideoManager';
import { ListenerType } from '../Struct/ListenerType';
import { BaseLayer } from './BaseLayer';
import { body, button, popup } from './kit';
import { confettiBurst, floorOf, littleStage, player } from './show';

/** How many levels the player has ever solved for the first time. */
const COMPLETIONS = 'Lv_COMP_TIME';

interface Payment {
  readonly gold: number;
  readonly keys: number;
  /** Coins that fly, and how far they burst. */
  readonly coins: readonly [count: number, spread: number];
}

/** The level is solved: that counts at once, and so does the reward of a first time. The player then collects it, or five times as much. */
export class ResultLayer extends BaseLayer {
  btn_normal!: Node;
  btn_video!: Node;
  btn_next!: Node;
  btn_home!: Node;
  lbl_gold!: Label;
  lbl_key!: Label;
  /** Shown only when a level is solved for the first time. */
  nodeArr_firstComp!: Node[];
  lbl_levelTitle!: Label;
  icon!: Sprite;
  tipsLabel!: Label;
  private isFirstComp = false;
  private lvCompTime = 0;
  /** What has been paid so far; a video that ends later adds only the rest. */
  private paid = { gold: 0, keys: 0 };

  protected override onLoad(): void {
    this.setAnimationState('scaleTo');
  }

  protected override start(): void {
    this.init();
    this.onTap(this.btn_normal, this.onClickNormal);
    this.onTap(this.btn_video, this.onClickVideo);
    this.onTap(this.btn_next, this.onClickNext);
    this.onTap(this.btn_home, this.onClickHome);
  }

  private init(): void {
    void AudioManager.playEffect(AudioManager.audioName.VICTORY);
    this.btn_normal.active = true;
    const levels = GameData.levelData[GameData.leveltype] ?? [];
    // currectlevel counts from 1 and the array from 0: at level 5, index 4 is the level just
    // solved and index 5 the one to unlock.
    const solved = levels[GameData.currectlevel - 1];
    // Has to be read before pass is set below, or no level would look newly solved. Popular levels
    // and levels without a record never count as a first solve.
    this.isFirstComp = !GameGlobal.currLevelIsPopularLevel && solved !== undefined && !solved.pass;
    if (solved) solved.pass = true;
    const next = levels[GameData.currectlevel];
    if (next) next.unlock = true;
    // Stored before anything is collected, so the progress stays even if the player leaves by
    // another button.
    store.set('levelDate', JSON.stringify(GameData.levelData));

    for (const node of this.nodeArr_firstComp) node.active = this.isFirstComp;
    if (this.isFirstComp) this.countCompletion();
    else this.lbl_gold.text = '+20';
    this.shownexticon();
  }

  private countCompletion(): void {
    // A tally that can't be parsed falls back to 0, which makes this completion number 1.
    this.lvCompTime = validOr(Number.parseInt(store.get(COMPLETIONS), 10), 0) + 1;
    store.set(COMPLETIONS, String(this.lvCompTime));
    // With these two hidden, a first solve goes on through one of the collect buttons, and both of
    // those lead to the box.
    this.btn_next.active = false;
    this.btn_home.active = false;
    // Two buttons less: the others take the middle of the room.
    for (const button of [this.btn_normal, this.btn_video]) button.y -= 85;
    this.lbl_gold.text = '+100';
    this.lbl_key.text = `+${this.payment(1).keys}`;
    // lvCompTime must already be raised here, since payment reads it to choose the keys.
    this.book(this.payment(1));
    if (this.lvCompTime === 1) bus.trigger(ListenerType.REDPACKETLAYER);
    // On the second and third completion the two collect buttons may trade places; changeBtnpos
    // leaves them alone unless GameData.isbtnchange is set.
    if (this.lvCompTime === 2 || this.lvCompTime === 3) this.changeBtnpos(this.btn_normal, this.btn_video);
  }

  /** What collecting pays, plainly (1) or five-fold. */
  private payment(times: 1 | 5): Payment {
    const five = times === 5;
    if (!this.isFirstComp) return { gold: 20 * times, keys: 0, coins: five ? [30, 70] : [20, 60] };
    const keys = this.lvCompTime === 2 || this.lvCompTime === 3 ? this.lvCompTime : 1;
    return { gold: 100 * times, keys, coins: five ? [40, 75] : [30, 70] };
  }

  private changeBtnpos(a: Node, b: Node): void {
    if (GameData.isbtnchange) [a.position, b.position] = [b.position, a.position];
  }

  private shownexticon(): void {
    // numberAfter gives a level number counted from 1, hence the -1 for the array. No entry there
    // means there is no level to announce, and the tip takes the title's place.
    const next = LevelConfig[GameData.leveltype]?.[numberAfter(GameData.currectlevel, GameData.leveltype) - 1];
    this.tipsLabel.node.active = !next;
    this.lbl_levelTitle.node.active = Boolean(next);
    if (!next) {
      this.tipsLabel.text = '已是当前最后一关';
      return;
    }
    this.lbl_levelTitle.text = next.iconTitle;
    // The picture may arrive after the player has closed the popup, so a destroyed layer must not
    // be written to.
    SpriteFrameManager.getSpriteFrame(next.iconUrl, (picture) => {
      if (!this.destroyed) this.icon.picture = picture;
    });
  }

  private onClickNormal(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    // After a first solve the plain payment is booked already, so this adds 0 and just lets the
    // coins fly. A repeated level gets its 20 gold here.
    this.collect(this.payment(1));
    this.onOpenBoxLayer();
  }

  private onClickVideo(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    // payment(5) is worked out when pay is called, not at the tap; it needs only fields of this
    // object, and book subtracts whatever was paid by then.
    VideoManager.showVideo(this, { pay: () => this.collect(this.payment(5)), goOn: () => this.onOpenBoxLayer() });
  }

  private collect(payment: Payment): void {
    this.book(payment);
    FloatManager.ins.showFloatIcon_gold(...payment.coins);
    refreshCounters();
  }

  /** Stores what is still missing of a payment. */
  private book({ gold, keys }: Payment): void {
    // Payments are totals, not additions. After a first solve paid is 100 gold and 1 key; the
    // five-fold total of 500 gold and 1 key then adds 400 gold and no key. On a repeated level
    // paid starts at 0, so the video adds the full 100.
    GameData.addGold(gold - this.paid.gold);
    GameData.addKey(keys - this.paid.keys);
    GameData.storage();
    this.paid = { gold, keys };
  }

  private onOpenBoxLayer(): void {
    this.node.destroy();
    bus.trigger(ListenerType.BOXLAYER);
  }

  /** On to the next level without collecting. */
  private onClickNext(): void {
    // Popular levels, if any are configured, take precedence and skip the energy check.
    if (PopularLevelConfig.length > 0) {
      bus.trigger(ListenerType.SHOW_POPULARLEVELLAYER);
      // A level without data counts as costing 0 energy. When the energy falls short, the popup
      // stays open, so the player can try again after the energy popup.
      this.node.destroy();
    } else if (GameData.localData.energy >= (GameGlobal.currLevelData?.energy ?? 0)) {
      this.node.destroy();
      bus.trigger(ListenerType.NEXT_GAME);
    } else bus.trigger(ListenerType.OPEN_ADDENERGYLAYER);
  }

  private onClickHome(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.node.destroy();
    bus.trigger(ListenerType.BACK_TO_MAIN);
  }
}

const floor = floorOf(410);
const reward = (name: string, shown: Picture, amount: NodeDef) => node(name, { width: 340, height: 120 }, picture('sign', shown, at(-80, 0)), amount);
/**
 * Anchored at its left edge, so a longer amount such as +100 grows to the right, away from the
 * icon.
 */
const gold = text('lbl_gold', '+20', 72, at(-10, 0, { anchorX: 0 }));
const keys = text('lbl_key', '+1', 72, at(-10, 0, { anchorX: 0 }));
const heading = picture('first', field(330, 76, '#ff6b57', 38), at(0, 196), outlined('words', '首通奖励', 46));
const keyRow = reward('keys', icon('key', 116), keys);
const rewards = node('rewards', at(0, 98), component(Layout, { kind: 'row' }), reward('gold', icon('coin', 116), gold), keyRow);
/**
 * The small caption is a child of the title, so it disappears with it when shownexticon finds no
 * next level.
 */
const nextTitle: NodeDef = {
  ...text('lbl_levelTitle', ' ', 46, at(150, -24), { maxWidth: 330 }),
  children: [text('label', '下一关', 36, at(0, 68, { color: 0xc98a2a }))],
};
/**
 * Lies on the same plate as the next level's title; shownexticon turns exactly one of the two on.
 */
const last = text('tipsLabel', '已是当前最后一关', 48, at(0, -112));
/**
 * The same definition goes into the tree and into the layer's icon field, which is how the field
 * finds the sprite. The buttons and labels here are shared the same way.
 */
const shown = component(Sprite);
const collect = button('btn_normal', '领 取', at(-205, -350), { kind: 'plain', width: 370 });
const fiveFold = button('btn_video', '五倍领取', at(205, -350), { kind: 'main', width: 370, video: true }, component(UIAni_Breathe));
const next = button('btn_next', '下一关', at(-205, -505), { kind: 'time', width: 370, size: 46 });
const home = button('btn_home', '返回首页', at(205, -505), { kind: 'hint', width: 370, size: 46 });
const panel = body(
  '恭喜过关',
  900,
  1320,
  littleStage(
    812,
    410,
    at(0, 398),
    player(grandmother.whole('happy', 'dancing1'), -215, floor + 14, 'rocking', 0.8),
    player(bear.whole('delighted', 'cheering'), 215, floor + 14, 'hopping', 1.15),
    player(boy.whole('delighted', 'pointingUp', icon('trophy', 96)), 0, floor, 'hopping', 1, 272),
  ),
  picture('left', icon('star', 130), at(-384, 652, { angle: 16 })),
  picture('right', icon('star', 130), at(384, 652, { angle: -16 })),
  rewards,
  heading,
  picture('next', field(760, 250, '#fdeccb', 36), at(0, -112), node('icon', at(-195, 0, { width: 320, height: 210 }), shown), nextTitle),
  last,
  collect,
  fiveFold,
  next,
  home,
);

export default popup(
  'resultLayer',
  component(ResultLayer, {
    animationNode: panel,
    btn_normal: collect,
    btn_video: fiveFold,
    btn_next: next,
    btn_home: home,
    lbl_gold: labelOf(gold),
    lbl_key: labelOf(keys),
    nodeArr_firstComp: [heading, keyRow],
    lbl_levelTitle: labelOf(nextTitle),
    icon: shown,
    tipsLabel: labelOf(last),
  }),
  component(UI_anim),
  picture('rays', rays(1500), at(0, 200), component(UIAni_Rotate)),
  panel,
  confettiBurst(at(0, 420)),
);
