import { fox } from '../../art/creatures';
import { ideaMark } from '../../art/marks';
import { picture } from '../../art/nodes';
import { push } from '../../art/panels';
import { forever } from '../../art/things/moving';
import { at, component, type Node, type Picture, Sprite, store, TOUCH_END } from '../../engine';
import { GameGlobal } from '../adapter/GameGlobal';
import { GameData, type HintProgress } from '../config/GameData';
import type { LevelRecord } from '../config/record';
import { AudioManager } from '../manager/AudioManager';
import { bus } from '../manager/ListenerManager';
import { VideoManager } from '../manager/VideoManager';
import { ListenerType } from '../Struct/ListenerType';
import { showTextTips } from '../Utils/Utils';
import { BaseLayer } from './BaseLayer';
import { button, closeButton, lowBody, popup } from './kit';
import { floorOf, littleStage, player } from './show';

const IMAGE = 'Img-';

type Tier = keyof HintProgress;

/** Sells the hints of the running level one after another, a video each. What is bought stays bought. */
export class HintLayer extends BaseLayer {
  btn_close!: Node;
  btn_hint!: Node;
  btn_hint1!: Node;
  btn_answer!: Node;
  /** The look of a tier still to buy, and of one that is owned. */
  btn_sprite!: Picture[];
  /** 0 where the hints are texts, 1 where the answer is a picture. */
  private type = 0;
  private currHintData: HintProgress = { hint: false, hint1: false, answer: false };

  protected override onLoad(): void {
    this.setAnimationState('scaleTo');
    this.btn_close.on(TOUCH_END, this.aniOut, this);
    this.btn_hint.on(TOUCH_END, this.HintBtnOnClick, this);
    this.btn_hint1.on(TOUCH_END, this.Hint1BtnOnClick, this);
    this.btn_answer.on(TOUCH_END, this.AnswerBtnOnClick, this);
  }

  protected override onEnable(): void {
    const owned = GameGlobal.currLevelIsPopularLevel
      ? GameData.popularHintData[GameGlobal.currPopularLevelIndex]
      : GameData.hintData[GameData.leveltype]?.[GameData.currectlevel - 1];
    if (owned) this.currHintData = owned;
    this.upBtnUI();
    bus.trigger(ListenerType.STOP_TIME);
  }

  private get record(): LevelRecord | null {
    return GameGlobal.currLevelData;
  }

  private aniOut(): void {
    if (!this.isOpen) return;
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    bus.trigger(ListenerType.RECOVER_TIME);
    this.animationOut();
  }

  private HintBtnOnClick(): void {
    this.sell('hint', this.record?.hint ?? '');
  }

  private Hint1BtnOnClick(): void {
    if (this.currHintData.hint) this.sell('hint1', this.record?.hint1 ?? '');
  }

  private AnswerBtnOnClick(): void {
    if (this.currHintData.hint1) this.sell('answer', this.record?.answer || (this.record?.hint.split(IMAGE)[1] ?? ''));
  }

  private sell(tier: Tier, content: string): void {
    if (!this.isOpen) return;
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    const show = () => bus.trigger(ListenerType.OPENTITLELAYER, this.type, content);
    if (this.currHintData[tier]) {
      show();
      return;
    }
    // The tier belongs to the level for which it was asked, wherever the player is when the video ends.
    const owned = this.currHintData;
    const save = this.savingOf();
    VideoManager.showVideo(() => {
      owned[tier] = true;
      save();
      if (!this.running) return;
      showTextTips('观看成功，获得提示');
      show();
      this.upBtnUI();
    });
  }

  /** Stores the table of the running level's kind. */
  private onSaveHintData(): void {
    this.savingOf()();
  }

  private savingOf(): () => void {
    return GameGlobal.currLevelIsPopularLevel
      ? () => store.set('popularHintData', JSON.stringify(GameData.popularHintData))
      : () => store.set('hintDate', JSON.stringify(GameData.hintData));
  }

  private upBtnUI(): void {
    const owned = this.currHintData;
    const record = this.record;
    if (record?.hint.includes(IMAGE)) {
      this.type = 1;
      this.btn_hint.active = false;
      this.btn_hint1.active = false;
      owned.hint = true;
      owned.hint1 = true;
      this.btn_answer.y = -70;
      this.dress(this.btn_answer, owned.answer);
      return;
    }
    this.type = 0;
    const three = Boolean(record?.hint1);
    this.btn_hint1.active = three;
    this.btn_hint.y = three ? 110 : 30;
    this.btn_hint1.y = -70;
    this.btn_answer.y = three ? -250 : -170;
    if (!three && owned.hint && !owned.hint1) {
      owned.hint1 = true;
      this.onSaveHintData();
    }
    this.dress(this.btn_hint, owned.hint);
    if (owned.hint) this.dress(this.btn_hint1, owned.hint1);
    if (owned.hint && owned.hint1) this.dress(this.btn_answer, owned.answer);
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
const close = closeButton('btn_close', at(362, 610));
/** Knows it, and would tell for a little favour. */
const insider = littleStage(
  692,
  370,
  at(0, 405),
  player(fox.whole('smug', 'pointingUp'), 0, floorOf(370), 'rocking', 1.6, 200),
  picture('idea', ideaMark(104), at(132, 42), forever(1.6, { scale: [1, 1.18, 1] }, { easing: 'smooth' })),
);
const panel = lowBody(130, '提示', 780, 1040, insider, first, second, answer, close);

export default popup(
  'hintLayer',
  component(HintLayer, {
    animationNode: panel,
    btn_close: close,
    btn_hint: first,
    btn_hint1: second,
    btn_answer: answer,
    btn_sprite: [push('hint', 460), push('time', 460)],
  }),
  panel,
);
