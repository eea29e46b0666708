import { fox } from '../../art/creatures';
import { ideaMark } from '../../art/marks';
import { picture, text } from '../../art/nodes';
import { push } from '../../art/panels';
import { forever } from '../../art/things/moving';
import { at, component, type Node, type Picture, Sprite, store } from '../../engine';
import { GameGlobal } from '../adapter/GameGlobal';
import { GameData, type HintProgress } from '../config/GameData';
import { AudioManager } from '../manager/AudioManager';
import { bus } from '../manager/ListenerManager';
import { VideoManager } from '../manager/VideoManager';
import { ListenerType } from '../Struct/ListenerType';
import { showTextTips } from '../Utils/Utils';
import { BaseLayer } from './BaseLayer';
import { button, closeButton, lowBody, popup } from './kit';
import { floorOf, littleStage, player } from './show';

const IMAGE = 'Img-';

/** What is sold, in this order. */
const tiers = ['hint', 'hint1', 'answer'] as const;
type Tier = (typeof tiers)[number];

/** By the number of buttons: where each of them stands. */
const places: readonly (readonly number[])[] = [[], [-70], [30, -170], [110, -70, -250]];

/** Sells the hints of the running level one after another, a video each. What is bought stays bought. */
export class HintLayer extends BaseLayer {
  btn_close!: Node;
  btn_hint!: Node;
  btn_hint1!: Node;
  btn_answer!: Node;
  /** Shows where there is nothing to sell. */
  none!: Node;
  /** The look of a tier still to buy, and of one that is owned. */
  btn_sprite!: Picture[];
  /** 0 where the hints are texts, 1 where the answer is a picture. */
  private type: 0 | 1 = 0;
  private contents: Readonly<Record<Tier, string>> = { hint: '', hint1: '', answer: '' };
  private currHintData: HintProgress = { hint: false, hint1: false, answer: false };

  protected override onLoad(): void {
    this.setAnimationState('scaleTo');
    this.onTap(this.btn_close, this.aniOut);
    this.onTap(this.btn_hint, () => this.sell('hint'));
    this.onTap(this.btn_hint1, () => this.sell('hint1'));
    this.onTap(this.btn_answer, () => this.sell('answer'));
  }

  protected override onEnable(): void {
    const { mode, level, bonus } = GameGlobal.place;
    const owned = bonus === null ? GameData.hintData[mode]?.[level - 1] : GameData.popularHintData[bonus];
    if (owned) this.currHintData = owned;
    const { hint = '', hint1 = '', answer = '' } = GameGlobal.currLevelData ?? {};
    const shown = hint.split(IMAGE)[1];
    this.type = shown && !answer ? 1 : 0;
    this.contents = shown ? { hint: '', hint1: '', answer: answer || shown } : { hint, hint1, answer };
    this.upBtnUI();
  }

  /** The tiers that have something to show. */
  private get offers(): readonly Tier[] {
    return tiers.filter((tier) => this.contents[tier]);
  }

  /** Whether all that comes before a tier is owned. */
  private isNext(tier: Tier): boolean {
    const { offers } = this;
    return offers.slice(0, offers.indexOf(tier)).every((before) => this.currHintData[before]);
  }

  private aniOut(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.animationOut();
  }

  private sell(tier: Tier): void {
    if (!this.isNext(tier)) return;
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    const show = () => bus.trigger(ListenerType.OPENTITLELAYER, this.type, this.contents[tier]);
    if (this.currHintData[tier]) {
      show();
      return;
    }
    // The tier belongs to the level for which it was asked, wherever the player is when the video ends.
    const popular = GameGlobal.currLevelIsPopularLevel;
    VideoManager.showVideo(this, {
      pay: () => {
        this.currHintData[tier] = true;
        this.onSaveHintData(popular);
      },
      goOn: () => {
        showTextTips('观看成功，获得提示');
        show();
        this.upBtnUI();
      },
    });
  }

  private onSaveHintData(popular: boolean): void {
    // Tiers without content count as bought.
    for (const tier of ['hint', 'hint1'] as const) this.currHintData[tier] ||= !this.contents[tier];
    if (popular) store.set('popularHintData', JSON.stringify(GameData.popularHintData));
    else store.set('hintDate', JSON.stringify(GameData.hintData));
  }

  private upBtnUI(): void {
    const { offers } = this;
    const buttons: Readonly<Record<Tier, Node>> = { hint: this.btn_hint, hint1: this.btn_hint1, answer: this.btn_answer };
    for (const tier of tiers) buttons[tier].active = offers.includes(tier);
    offers.forEach((tier, i) => {
      buttons[tier].y = places[offers.length]?.[i] ?? 0;
      if (this.isNext(tier)) this.dress(buttons[tier], this.currHintData[tier]);
    });
    this.none.active = offers.length === 0;
  }

  private dress(button: Node, owned: boolean): void {
    const sprite = button.getComponent(Sprite);
    if (sprite) sprite.picture = this.btn_sprite[owned ? 1 : 0] ?? null;
    if (owned) button.child(0).active = false;
  }
}

const look = { kind: 'hint', width: 460, video: true } as const;
const first = button('btn_hint', '提示1', at(0, 110), look);
const second = button('btn_hint1', '提示2', at(0, -70), look);
const answer = button('btn_answer', '答案', at(0, -250), { ...look, kind: 'plain' });
const none = text('none', '这一关没有提示，全靠你了', 46, at(0, -70));
const close = closeButton('btn_close', at(362, 610));
/** Somebody who knows the answer, and would tell it for a little favour. */
const insider = littleStage(
  692,
  370,
  at(0, 405),
  player(fox.whole('smug', 'pointingUp'), 0, floorOf(370), 'rocking', 1.6, 200),
  picture('idea', ideaMark(104), at(132, 42), forever(1.6, { scale: [1, 1.18, 1] }, { easing: 'smooth' })),
);
const panel = lowBody(130, '提示', 780, 1040, insider, first, second, answer, none, close);

export default popup(
  'hintLayer',
  component(HintLayer, {
    animationNode: panel,
    btn_close: close,
    btn_hint: first,
    btn_hint1: second,
    btn_answer: answer,
    none,
    btn_sprite: [push('hint', 460), push('time', 460)],
  }),
  panel,
);
