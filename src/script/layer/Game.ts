import { Component, clock, instantiate, type Label, type Node, type Point, type Template, TOUCH_END } from '../../engine';
import { GameGlobal, type Place } from '../adapter/GameGlobal';
import { CLOSESETTIME } from '../common/LevelBar';
import { LevelCtrl_CommonResult } from '../common/LevelCtrl_CommonResult';
import { onTap } from '../common/onTap';
import { GameData } from '../config/GameData';
import { numberAfter } from '../config/LevelConfig';
import { type Help, hasHints } from '../config/record';
import { AssetManager } from '../manager/AssetManager';
import { AudioManager } from '../manager/AudioManager';
import { loadAnew, takeHandover } from '../manager/freshPage';
import { bus } from '../manager/ListenerManager';
import { PrefabManager } from '../manager/PrefabManager';
import { refreshCounters } from '../manager/pay';
import { VideoManager } from '../manager/VideoManager';
import { ListenerType } from '../Struct/ListenerType';
import { addmovebtn } from './addmovebtn';
import type { GameBar } from './GameBar';
import { openPopup, popupShows } from './openPopup';
import { hideScreen, showScreen } from './screens';
import { TitleLayer } from './TitleLayer';

type Outcome = 'timeover' | 'fail' | 'result';

/** What is passed on when the page has to be loaded anew: where the player was, and what would last until he closes the game. */
interface Handover extends Place {
  readonly totalTime: number;
  readonly videosForMode: number[];
}

/**
 * The in-level host: runs one level at a time and opens the popups around it. Switching its node off and on loads the
 * running level anew.
 */
export class Game extends Component {
  /** Holds the running level. */
  levelContent!: Node;
  btn_exit!: Node;
  /** Opens the hint popup. */
  btn_hint!: Node;
  /** Skips the level for a video. */
  btn_jump!: Node;
  blockEventNode!: Node;
  titleLabel!: Label;
  logo!: Node;
  /** Shows in place of a level that has not come. */
  lost!: Node;
  btn_retry!: Node;
  /** Where a gift drifts by. */
  airspace!: Node;
  /** Time and hints. */
  bar!: GameBar;

  /** The level that was last asked for in vain, and on which visit. */
  private missed: { readonly name: string; readonly visit: object } | null = null;
  /** Set once a level has brought a bar of its own: from then on the hint popup's button stays away. */
  private knowsBars = false;
  /** One for each time that a level is entered: what was begun during a visit cannot touch the next one. */
  visit = { running: false };
  private outcome: { readonly kind: Outcome; readonly popup: Node | null; readonly bought: boolean } | null = null;
  private readonly popups = new Set<Node>();

  // Taps on the title bar that reveal the logo.
  private clicknum = 0;
  private clicktime = 0;
  private readonly allnum = 5;
  private readonly alltime = 1.5;

  protected override onLoad(): void {
    bus.register(ListenerType.SUCCESS_LAYER, this, this.showResultLayer);
    bus.register(ListenerType.FAIL_LAYER, this, this.showFailLayer);
    bus.register(ListenerType.RESTART_GAME, this, this.restartGame);
    bus.register(ListenerType.NEXT_GAME, this, this.nextGame);
    bus.register(ListenerType.BACK_TO_MAIN, this, this.backToMain);
    bus.register(ListenerType.SHOW_POPULARLEVELLAYER, this, this.showPopularLevelLayer);
    bus.register(ListenerType.BOXLAYER, this, this.showBoxLayer);
    bus.register(ListenerType.OPENBOXLAYER, this, this.showOpenBoxLayer);
    bus.register(ListenerType.OPENTITLELAYER, this, this.showOpenTitleLayer);
    bus.register(ListenerType.RESET_Time, this, this.restoreTime);
    this.bar.timeOver = () => this.showTimeoverLayer();
    this.btn_exit.on(TOUCH_END, this.onClickExit, this);
    this.btn_hint.on(TOUCH_END, this.onClickHint, this);
    onTap(this.btn_jump, this, this.OnClickJump);
    this.btn_retry.on(TOUCH_END, this.onClickRetry, this);
    this.titleLabel.node.parent?.on(TOUCH_END, this.vipbgClick, this);
  }

  // --- entering, leaving, moving on --------------------------------------------------------------------------------

  get currectLevel(): number {
    return GameData.currectlevel;
  }

  /** Makes a level of the running mode the one to load. */
  setCurLevel(n: number): void {
    GameGlobal.place = { mode: GameData.leveltype, level: n, bonus: null, coupons: 0 };
  }

  /** Makes a bonus level the one to load; the regular one before it stays the player's place in the list. */
  setBonusLevel(position: number, coupons: number): void {
    GameGlobal.place = { ...GameGlobal.place, bonus: position, coupons };
  }

  protected override onEnable(): void {
    this.visit = { running: true };
    this.outcome = null;
    this.reset();
    this.loadLevel();
    clock.after(0, refreshCounters);
    this.logo.active = false;
  }

  protected override onDisable(): void {
    this.visit.running = false;
    this.airspace.active = false;
    this.destroyLevel();
    for (const popup of this.popups) popup.destroy();
    this.popups.clear();
  }

  /** A step that counts only during this visit: for whatever a load or a timer finishes later. */
  private forThisLevel<A extends readonly unknown[]>(step: (...args: A) => void): (...args: A) => void {
    const { visit } = this;
    return (...args) => {
      if (visit.running) step(...args);
    };
  }

  /**
   * For whoever is about to leave the level: if it is solved and its result still to come, that opens now, and he stays.
   * Says whether it did.
   */
  showSolved(): boolean {
    return this.outcome?.kind !== 'result' && (this.level?.getComponent(LevelCtrl_CommonResult)?.tellSolved() ?? false);
  }

  /** Reloads on the next turn, when the popup that asked for it is gone. Until then the level can still be solved. */
  restartGame(): void {
    if (this.showSolved()) return;
    clock.after(
      0,
      this.forThisLevel(() => {
        if (!this.showSolved()) this.reload();
      }),
    );
  }

  nextGame(): void {
    const next = numberAfter(this.currectLevel, GameData.leveltype);
    if (next === 0) {
      this.node.active = false;
      bus.trigger(ListenerType.LEVELUI);
      return;
    }
    this.setCurLevel(next);
    this.reload();
  }

  backToMain(): void {
    this.node.active = false;
    showScreen(GameData.isclassifymode ? 'main' : 'level');
  }

  /** Into the level for which the page was loaded anew, if it was. */
  comeBack(): void {
    const handover = takeHandover() as Partial<Handover> | null;
    if (!handover) return;
    // An older version of the game may have passed on less.
    const { mode = 0, level = 0, bonus = null, coupons = 0, totalTime = this.bar.totalTime, videosForMode = [] } = handover;
    this.bar.totalTime = totalTime;
    GameData.tempUnlockCount = videosForMode;
    GameGlobal.place = { mode, level, bonus, coupons };
    if (!GameGlobal.currLevelData) return;
    hideScreen('PreStartUI');
    showScreen('game');
  }

  private reload(): void {
    this.node.active = false;
    this.node.active = true;
  }

  private reset(): void {
    this.titleLabel.text = GameGlobal.currLevelData?.level ?? '';
    this.scheduleOnce(() => {
      this.titleBar.active = false;
      this.btn_exit.active = false;
      this.btn_jump.active = false;
    });
  }

  private get level(): Node | undefined {
    return this.levelContent.children[0];
  }

  private get titleBar(): Node {
    return this.titleLabel.node.parent as Node;
  }

  private loadLevel(): void {
    AudioManager.stopAllEffects();
    const name = GameGlobal.currLevelData?.preName;
    if (!name) return;
    const arrived = this.forThisLevel((template: Template) => this.addLevel(template));
    const failed = this.forThisLevel(() => this.offerRetry());
    this.scheduleOnce(this.forThisLevel(() => void PrefabManager.getLevelPrefab(name, arrived, failed)));
  }

  private offerRetry(): void {
    const { missed, visit } = this;
    const name = GameGlobal.currLevelData?.preName ?? '';
    this.missed = { name, visit };
    this.lost.active = true;
    this.btn_hint.active = false;
    addmovebtn(this.btn_exit, 1, true, true);
    const hasAskedAgain = missed?.name === name && missed.visit !== visit;
    if (hasAskedAgain) void loadAnew(name, () => (this.isMissing ? this.handover : null));
  }

  /** Whether the player waits for a level that has not come, and has nothing else before him. */
  private get isMissing(): boolean {
    return this.lost.active && !popupShows() && !AssetManager.levelBundleMap.has(GameGlobal.currLevelData?.localRes ?? '');
  }

  private get handover(): Handover {
    return { ...GameGlobal.place, totalTime: this.bar.totalTime, videosForMode: GameData.tempUnlockCount };
  }

  private addLevel(template: Template & { readonly help?: Help }): void {
    if (GameGlobal.currLevelData) GameGlobal.currLevelData = { ...GameGlobal.currLevelData, ...template.help };
    const level = instantiate(template);
    this.destroyLevel();
    this.levelContent.addChild(level);
    this.takeCoupons();
    this.knowsBars ||= level.getChildByName('timehintsystem') !== null;
    this.btn_hint.active = !this.knowsBars && hasHints(GameGlobal.currLevelData);
    this.bar.serve(level, this.visit);
    addmovebtn(this.titleBar, 1, this.titleLabel.text !== '', true);
    addmovebtn(this.btn_exit, 1, true, true);
    addmovebtn(this.btn_jump, 1, true, true);
  }

  private takeCoupons(): void {
    if (GameGlobal.coupons === 0) return;
    GameData.addFragment(-GameGlobal.coupons);
    GameData.storage();
    GameGlobal.coupons = 0;
  }

  private destroyLevel(): void {
    this.levelContent.destroyChildren();
    this.lost.active = false;
  }

  /**
   * Stops the level's time while a popup covers it or a video is awaited, and for good once the level has been skipped.
   */
  protected override update(): void {
    this.airspace.active = !popupShows();
    const { outcome } = this;
    const isOpen = !outcome || outcome.kind === 'timeover';
    const stands = outcome?.bought || (isOpen && (popupShows() || VideoManager.isAwaited));
    for (const level of this.levelContent.children) level.paused = stands;
  }

  // --- popups ------------------------------------------------------------------------------------------------------

  /** Adds a popup over the level; it goes with the level at the latest. */
  private showLayer(name: string): Node | null {
    const layer = openPopup(name, this.node);
    if (layer) this.popups.add(layer);
    return layer;
  }

  /**
   * The one place where a level's outcome shows. A level's own outcome takes the place of the time-over popup; after a
   * failure only a paid skip counts, and after a result nothing does.
   */
  private showOutcome(kind: Outcome, name: string, bought = false): void {
    const before = this.outcome?.kind;
    if (before === 'result' || (before === 'fail' && !bought) || before === kind) return;
    this.outcome?.popup?.destroy();
    // Whatever the level still reports is too late, and its time must not run out behind the popup.
    if (bought) this.level?.emit(CLOSESETTIME);
    this.outcome = { kind, popup: this.showLayer(name), bought };
  }

  showResultLayer(bought = false): void {
    this.blockEventNode.active = false;
    this.showOutcome('result', PrefabManager.prefabName.RESULT_LAYER, bought);
    this.bar.closesetime();
  }

  showFailLayer(): void {
    this.blockEventNode.active = false;
    this.showOutcome('fail', PrefabManager.prefabName.FAIL_LAYER);
    this.bar.closesetime();
  }

  showTimeoverLayer(): void {
    this.bar.closesetime();
    this.blockEventNode.active = false;
    this.showOutcome('timeover', PrefabManager.prefabName.Timeover_LAYER);
  }

  /** A video has bought time. */
  private restoreTime(): void {
    if (this.outcome?.kind !== 'timeover') return;
    this.outcome = null;
    this.bar.restoreTime();
  }

  showHintLayer(): void {
    this.showLayer(PrefabManager.prefabName.HINT_LAYER);
  }

  showBoxLayer(): void {
    this.showLayer(PrefabManager.prefabName.BOX_LAYER);
  }

  showOpenBoxLayer(): void {
    this.showLayer(PrefabManager.prefabName.OPENBOX_LAYER);
  }

  showPopularLevelLayer(): void {
    this.showLayer(PrefabManager.prefabName.POPULARLEVEL_LAYER);
  }

  /** Kind 0 shows a text, kind 1 the picture at a path of the level's bundle. */
  showOpenTitleLayer(kind: 0 | 1, content: string): void {
    this.showLayer(PrefabManager.prefabName.TITLE_LAYER)?.getComponent(TitleLayer)?.init(kind, content);
  }

  private onClickExit(): void {
    if (!this.showSolved()) this.showLayer(PrefabManager.prefabName.EXIT_LAYER);
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
  }

  private onClickHint(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.showHintLayer();
  }

  private onClickRetry(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.restartGame();
  }

  private OnClickJump(): void {
    this.skipForVideo();
  }

  /** Solves the running level for a video, whatever has become of it meanwhile. */
  skipForVideo(): void {
    if (this.showSolved()) return;
    VideoManager.showVideo(this.visit, { goOn: () => bus.trigger(ListenerType.SUCCESS_LAYER, true) });
  }

  // --- marks that levels ask for -----------------------------------------------------------------------------------

  answerCrrect(mark: { readonly position: Point; readonly show: boolean }): void {
    this.showMark('crrect', mark.position, () => {
      if (mark.show) this.showResultLayer();
    });
  }

  answerWrong(mark: { readonly position: Point }): void {
    this.showMark('wrong', mark.position, () => {});
  }

  private showMark(name: 'crrect' | 'wrong', position: Point, then: () => void): void {
    const mark = this.node.get(name);
    const goOn = this.forThisLevel(then);
    this.blockEventNode.active = true;
    mark.position = position;
    mark.active = true;
    void AudioManager.playEffect(name);
    this.scheduleOnce(() => {
      this.blockEventNode.active = false;
      mark.active = false;
      goOn();
    }, 0.3);
  }

  private vipbgClick(): void {
    if (this.logo.active) return;
    const now = clock.now();
    if (now - this.clicktime > this.alltime * 1000) {
      this.clicknum = 1;
      this.clicktime = now;
    } else if (++this.clicknum === this.allnum) {
      this.logo.active = true;
      this.scheduleOnce(() => {
        this.logo.active = false;
      }, 2);
    }
  }
}
