/*
 * Turns the judgements of the note generator into dance, fans, score and health, and ends the run
 * with a result. A touched button only sends its lane to the generator, which answers with a hit,
 * a failure or the end of the chart. Hits set the stage from the current combo, failures use up
 * the health, and either the last note or the tenth failure leads to `onResult`. That switches the
 * generator off, and its active flag then keeps out further presses and a second result.
 */
import { tint } from '../../art/palette';
import { Clips, Label, type Node, type Skeleton, type Sprite, stopTweens, store, TOUCH_END, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { bus } from '../../script/manager/ListenerManager';
import { ListenerType } from '../../script/Struct/ListenerType';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import { Generate_327_4 } from './327_4_Generate';
import { NumUnit_327_4 } from './327_4_NumUnit';
import { BELOW } from './dancer';

/** What the dancer does for each lane, stage by stage, and in between. */
const dances = [
  { lanes: ['dz1-2', 'dz1', 'dz1-3'], idle: 'dj' },
  { lanes: ['dz2-2', 'dz2', 'dz2-3'], idle: 'dz4-2' },
  { lanes: ['dz3-4', 'dz3', 'dz3-5'], idle: 'dz4' },
] as const;
/** So many hits in a row lead to the next stage. */
const STAGE = 5;

const FIRST = '327_4_isFirst';
const BEST = '327_4_maxScore';

/**
 * Whole numbers with a blank as unit. With no decimals, 66.67 is first written as 66.7 and then
 * cut to 66.
 */
const count = { units: ' ', fixNum: 0 };

/** Three lanes of notes, and somebody who dances to what the player hits. */
export class LevelCtrl_327_4 extends LevelCtrl {
  /** The generator of the notes plays the song. */
  override music: LevelCtrl['music'] = false;

  /** Carries the notes. */
  generator!: Node;
  comboLabel!: Label;
  pefect!: Node;
  /** What went wrong: another colour was pressed, or none. */
  slip!: Node;
  girlSpine!: Skeleton;
  /** One comes for every few hits in a row, and all leave at a slip. */
  fans!: Node;
  /** Named by their lanes. */
  bottomBtns!: readonly Node[];
  /** Beside it, a warning and the health in percent. */
  hp!: Sprite;
  resultNode!: Node;
  /** Shades the scene behind the result. */
  popNode!: Node;
  guideNode!: Node;

  /** Failures that end the run. */
  private readonly hpNums = 10;
  /**
   * Counts both kinds of failure; `missNums` is the part of it where no button was pressed in
   * time.
   */
  private failNums = 0;
  /**
   * Includes the perfect hits, which `pefectNums` counts once more.
   */
  private succNums = 0;
  private missNums = 0;
  private pefectNums = 0;
  /**
   * Stays 0 until two hits follow each other, since a single one is no combo.
   */
  private maxCombo = 0;
  /**
   * A failure leaves it as it is; the next hit starts a combo of 1 and so brings it back to 0.
   */
  private curStage = 0;
  /**
   * How many fans are in view, for `gather` to compare with.
   */
  private gathered = 0;

  protected override onLoad(): void | Promise<void> {
    for (const button of this.bottomBtns) button.on(TOUCH_END, () => this.onClickBtn(Number(button.name)));
    const { ALL_TRIGGER, ON_TRIGGER_FAIL, ON_TRIGGER_MISS, ON_TRIGGER_SUCC } = Generate_327_4.EventType;
    this.generator.on(ON_TRIGGER_SUCC, this.onTriggerSucc, this);
    this.generator.on(ON_TRIGGER_FAIL, () => this.onTriggerFail(false), this);
    this.generator.on(ON_TRIGGER_MISS, () => this.onTriggerFail(true), this);
    this.generator.on(ALL_TRIGGER, () => this.onResult(), this);
    // The idle movement is looked up when a move ends, so it belongs to the stage reached by then.
    this.girlSpine.setCompleteListener(() => this.girlSpine.setAnimation(this.dance.idle, true));
    // Read before the next line writes the same key; the other way round the guide would not show
    // even at the first start.
    this.guideNode.active = store.get(FIRST) === '';
    store.set(FIRST, 'false');
    return super.onLoad();
  }

  private get dance() {
    return dances[this.curStage] ?? dances[0];
  }

  private onClickBtn(lane: number): void {
    if (this.generator.active) this.generator.emit(Generate_327_4.EventType.TRIGGER, lane);
  }

  private onTriggerSucc(perfect: boolean, combo: number, lane: number): void {
    this.guideNode.active = false;
    void AudioManager.playEffect('327_4_spot');
    if (perfect) {
      this.pefectNums++;
      show(this.pefect);
    }
    if (combo > 1) {
      this.maxCombo = Math.max(this.maxCombo, combo);
      this.comboLabel.text = `${combo}`;
      show(this.comboLabel.node.parent as Node);
    }
    // Goes round: 5 hits give stage 1, 10 give 2, and 15 give 0 again. It must be set before
    // `dance` is read below. The fans get the number without the wrap, so they keep coming.
    this.curStage = Math.floor(combo / STAGE) % dances.length;
    this.succNums++;
    this.gather(Math.floor(combo / STAGE));
    this.girlSpine.setAnimation(this.dance.lanes[lane] ?? this.dance.idle);
  }

  private onTriggerFail(miss: boolean): void {
    this.guideNode.active = false;
    void AudioManager.playEffect('327_4_error');
    this.shownode(this.slip, miss ? 1 : 0);
    show(this.slip);
    if (miss) this.missNums++;
    this.failNums++;
    this.gather(0);
    const health = (this.hpNums - this.failNums) / this.hpNums;
    // Each failure costs a tenth. The colour turns orange with the fifth (0.5) and red with the
    // eighth (0.2); exactly 0.6 and 0.3 still have the better colour.
    this.hp.node.color = tint(health < 0.3 ? '#fc4c44' : health < 0.6 ? '#fc9434' : '#94e444');
    if (health < 0.3) this.warn();
    this.hp.fillRange = health;
    const val = labelIn(this.healthBar, 'val');
    val.text = `${Math.round(100 * health)}`;
    tween(val.node).to(0.2, { scale: 1.2 }).to(0.3, { scale: 1 }).start();
    if (health <= 0) {
      this.popNode.active = true;
      this.onResult(true);
    }
  }

  private gather(count: number): void {
    this.fans.children.forEach((fan, i) => {
      const stays = i < count;
      // The comparison with `<` binds first, so this skips fans whose place does not change. Going
      // from 1 to 2 moves only the second fan; a count beyond the number of fans moves nobody
      // else.
      if (stays === i < this.gathered) return;
      stopTweens(fan);
      tween(fan)
        .to(0.3, { y: stays ? 0 : BELOW, opacity: stays ? 255 : 0 }, { easing: 'sineOut' })
        .start();
    });
    // Set after the loop, which still needs the old number.
    this.gathered = count;
  }

  private get healthBar(): Node {
    return this.hp.node.parent as Node;
  }

  private warn(): void {
    const warning = (on: boolean) => () => {
      this.healthBar.get('warn').active = on;
    };
    // Each failure at low health comes here again, and without this a second endless pulse would
    // run beside the first.
    stopTweens(this.healthBar);
    tween(this.healthBar).call(warning(true)).to(0.25, { scale: 1.1 }).call(warning(false)).to(0.25, { scale: 1 }).forever().start();
  }

  /** Ends the run; only the first call counts. */
  private onResult(failed = false): void {
    // If the last note is also the tenth failure, the generator reports the end right after the
    // failed result, and this drops it.
    if (!this.generator.active) return;
    this.showFigures();
    this.resultNode.get('by').active = this.failNums === 0;
    this.resultNode.get('succ').active = !failed;
    this.resultNode.get('fail').active = failed;
    if (failed) labelIn(this.resultNode.get('x'), 'Label').text = '跳过';
    // Sent before the generator is switched off: the flag it sets also keeps a song that is still
    // due from starting.
    this.generator.emit(Generate_327_4.EventType.PAUSE);
    stopTweens(this.healthBar);
    this.generator.active = false;
    this.popNode.active = true;
    this.resultNode.active = true;
    void AudioManager.playEffect(failed ? '327_4_fail' : '327_4_success');
    this.resultNode.get('fanhui').once(TOUCH_END, () => bus.trigger(ListenerType.RESTART_GAME));
    this.resultNode.get('x').once(TOUCH_END, () => this.onWin());
  }

  /** Shows the best score as it was before this run. */
  private showFigures(): void {
    // A perfect hit counts twice: 20 hits, 8 of them perfect, and a best combo of 6 give 5 × 34 =
    // 170.
    const score = 5 * (this.succNums + this.pefectNums + this.maxCombo);
    const stored = Number.parseFloat(store.get(BEST));
    // Without a stored score this run is its own best, so the first run is not shown as a record.
    const best = Number.isNaN(stored) ? score : stored;
    // Notes that were excused are reported neither as hit nor as miss and do not count here.
    const accuracy = (this.succNums / (this.succNums + this.failNums)) * 100;
    const [scores, ...rows] = this.resultNode.get('content').children as [Node, ...Node[]];
    void NumUnit_327_4.numberAddAnim(labelIn(scores, 'maxVal'), best, count);
    void NumUnit_327_4.numberAddAnim(labelIn(scores, 'curVal'), score, count);
    this.resultNode.get('record').active = score > best;
    console.log('curScore', score);
    store.set(BEST, `${Math.max(score, best)}`);
    // The order is that of the rows in `content`: accuracy, perfect hits, longest combo, misses,
    // wrong lanes.
    [accuracy, this.pefectNums, this.maxCombo, this.missNums, this.failNums - this.missNums].forEach((figure, i) => {
      void NumUnit_327_4.numberAddAnim(labelIn(rows[i] as Node, 'val'), figure, i === 0 ? { ...count, units: '%' } : count);
    });
  }

  /** Whoever closes the result has solved the level, whatever it says. */
  private onWin(): void {
    this.onGameSucc();
  }
}

const labelIn = (row: Node, name: string): Label => row.get(name).getComponent(Label) as Label;

function show(badge: Node): void {
  badge.active = true;
  badge.getComponent(Clips)?.play();
}
