import { Component, clock, instantiate, Label, Node, type Picture, type Point, Sprite, store, type Template, TOUCH_END, tween } from '../../engine';
import { GameGlobal } from '../adapter/GameGlobal';
import { isLevelBar, type LevelBar } from '../common/LevelBar';
import { GameData } from '../config/GameData';
import { LevelConfig } from '../config/LevelConfig';
import { AudioManager } from '../manager/AudioManager';
import { FloatManager } from '../manager/FloatManager';
import { bus } from '../manager/ListenerManager';
import { PrefabManager } from '../manager/PrefabManager';
import { VideoManager } from '../manager/VideoManager';
import { ListenerType } from '../Struct/ListenerType';
import { showScreen } from './screens';
import { TitleLayer } from './TitleLayer';

/** Seconds that the time-over popup gives back. */
const RESTORED_TIME = 180;

/** Says that a success was bought, not played. */
const PAID_SKIP = 'paid-skip';

type Outcome = 'timeover' | 'fail' | 'result';

/**
 * The in-level host: runs one level at a time, with its own countdown and hint button where the level brings none, and
 * opens the popups around it. Switching its node off and on loads the running level anew.
 */
export class Game extends Component {
  /** Holds the running level. */
  levelContent!: Node;
  btn_exit!: Node;
  btn_restart!: Node;
  /** Opens the hint popup. */
  btn_hint!: Node;
  /** Skips the level for a video. */
  btn_jump!: Node;
  blockEventNode!: Node;
  titleLabel!: Label;
  logo!: Node;
  /** The bulb beside a free hint. */
  hint_sp!: Picture;

  // The host's own countdown and hint button.
  timelabel!: Node;
  btn_addtime!: Node;
  btn_hint2!: Node;
  hintfreecountLabel!: Label;

  currectLevel = 0;
  /** Seconds of the countdown; time bought with a video stays for the rest of the run. */
  totalTime = 300;
  addtime = 180;
  step = 1;
  usedTime = 0;
  /** The host's hint is paid for. */
  isshowhint = false;
  ispause = false;
  isplayanim = true;

  private readonly _timeFormat = '时间:$1';
  /** Changes whenever a level is loaded or left, so that what was begun for one level cannot touch the next. */
  private run = 0;
  private outcome: { readonly kind: Outcome; readonly popup: Node | null } | null = null;
  private readonly popups = new Set<Node>();
  /** Where the sliding buttons belong. */
  private readonly places = new WeakMap<Node, Point>();

  // Taps on the title bar that reveal the logo.
  private clicknum = 0;
  private clicktime = 0;
  private readonly allnum = 5;
  private readonly alltime = 1.5;

  protected override onLoad(): void {
    const answers: readonly (readonly [event: string, answer: (...args: never[]) => void])[] = [
      [ListenerType.SUCCESS_LAYER, this.showResultLayer],
      [ListenerType.FAIL_LAYER, this.showFailLayer],
      [ListenerType.RESTART_GAME, this.restartGame],
      [ListenerType.NEXT_GAME, this.nextGame],
      [ListenerType.BACK_TO_MAIN, this.backToMain],
      [ListenerType.SHOW_POPULARLEVELLAYER, this.showPopularLevelLayer],
      [ListenerType.BOXLAYER, this.showBoxLayer],
      [ListenerType.OPENBOXLAYER, this.showOpenBoxLayer],
      [ListenerType.OPENTITLELAYER, this.showOpenTitleLayer],
      [ListenerType.STOP_TIME, this.pause],
      [ListenerType.RECOVER_TIME, this.recover],
      [ListenerType.RESET_Time, this.restoreTime],
      [ListenerType.refreshhitBtn1, this.refreshhitBtn],
      [ListenerType.refreshhitBtn2, this.refreshhitBtn2],
    ];
    for (const [event, answer] of answers) bus.register(event, this, answer);
    this.btn_exit.on(TOUCH_END, this.onClickExit, this);
    this.btn_restart.on(TOUCH_END, this.onClickRestart, this);
    this.btn_hint.on(TOUCH_END, this.onClickHint, this);
    this.btn_jump.on(TOUCH_END, this.OnClickJump, this);
    this.titleLabel.node.parent?.on(TOUCH_END, this.vipbgClick, this);
    this.initaddtimesys();
  }

  // --- entering, leaving, moving on --------------------------------------------------------------------------------

  /** Makes a level of the running mode the one to load. */
  setCurLevel(n: number): void {
    this.currectLevel = n;
    GameData.currectlevel = n;
    GameGlobal.currLevelIsPopularLevel = false;
    GameGlobal.currLevelData = LevelConfig[GameData.leveltype]?.[n - 1] ?? null;
  }

  protected override onEnable(): void {
    this.run++;
    this.outcome = null;
    this.ispause = false;
    this.reset();
    this.loadLevel();
    clock.after(0, () => {
      bus.trigger(ListenerType.REFRESH_ENERGYBAR, GameData.hintfreecount);
      bus.trigger(ListenerType.REFRESH_GOLDBAR, GameData.localData.gold);
    });
    this.logo.active = false;
  }

  protected override onDisable(): void {
    this.run++;
    this.destroyLevel();
    for (const popup of this.popups) popup.destroy();
    this.popups.clear();
    this.closesetime();
  }

  /** A step that counts only while the level of this moment runs: for whatever a video or a timer finishes later. */
  forThisLevel<A extends readonly unknown[]>(step: (...args: A) => void): (...args: A) => void {
    const { run } = this;
    return (...args) => {
      if (run === this.run) step(...args);
    };
  }

  /** Reloads on the next turn, when the popup that asked for it is gone. */
  restartGame(): void {
    clock.after(
      0,
      this.forThisLevel(() => this.reload()),
    );
  }

  nextGame(): void {
    if (GameData.currectlevel === LevelConfig[GameData.leveltype]?.length) {
      this.node.active = false;
      bus.trigger(ListenerType.LEVELUI);
      return;
    }
    this.setCurLevel(this.currectLevel + 1);
    this.reload();
  }

  backToMain(): void {
    this.node.active = false;
    showScreen(GameData.isclassifymode ? 'main' : 'level');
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
    });
  }

  private get titleBar(): Node {
    return this.titleLabel.node.parent as Node;
  }

  private loadLevel(): void {
    AudioManager.stopAllEffects();
    const name = GameGlobal.currLevelData?.preName;
    if (!name) return;
    const arrived = this.forThisLevel((template: Template) => this.addLevel(template));
    // Without a level there must still be a way out.
    const failed = this.forThisLevel(() => this.addmovebtn(this.btn_exit, 1, true, true));
    this.scheduleOnce(this.forThisLevel(() => void PrefabManager.getLevelPrefab(name, arrived, failed)));
  }

  private addLevel(template: Template): void {
    const level = instantiate(template);
    this.destroyLevel();
    this.levelContent.addChild(level);
    if (level.getChildByName('timehintsystem')) {
      this.isplayanim = true;
      this.leveladdfreehintcount(level);
    } else {
      console.log('没有timehintsystem');
      this.addnewtimesys();
    }
    this.addmovebtn(this.titleBar, 1, this.titleLabel.text !== '', true);
    this.addmovebtn(this.btn_exit, 1, true, true);
  }

  private destroyLevel(): void {
    this.levelContent.destroyChildren();
  }

  /** Slides a node to its place, from below (0) or from above. */
  private addmovebtn(node: Node | null | undefined, direction = 0, show = true, activate = false): void {
    if (!node) return;
    if (!show) {
      node.active = false;
      return;
    }
    this.scheduleOnce(() => {
      if (activate) node.active = true;
      const place = this.places.get(node) ?? node.position;
      this.places.set(node, place);
      node.position = { x: place.x, y: place.y + (direction === 0 ? -400 : 400) };
      tween(node).to(0.5, { x: place.x, y: place.y }, { easing: 'backOut' }).start();
    });
  }

  // --- popups ------------------------------------------------------------------------------------------------------

  /** Adds a popup over the level; it goes with the level at the latest. */
  private showLayer(name: string): Node | null {
    const template = PrefabManager.createPrefab(name);
    if (!template) return null;
    const layer = instantiate(template);
    for (const old of this.popups) if (old.destroyed) this.popups.delete(old);
    this.popups.add(layer);
    this.node.addChild(layer);
    return layer;
  }

  /**
   * The one place where a level's outcome shows. A level's own outcome takes the place of the time-over popup; after a
   * failure only a paid skip counts, and after a result nothing does.
   */
  private showOutcome(kind: Outcome, name: string, paid = false): void {
    const before = this.outcome?.kind;
    if (before === 'result' || (before === 'fail' && !paid) || before === kind) return;
    this.outcome?.popup?.destroy();
    // Whatever the level still reports is too late, and its time must not run out behind the popup.
    if (paid) this.levelContent.children[0]?.emit('CLOSESETTIME');
    this.outcome = { kind, popup: this.showLayer(name) };
  }

  showResultLayer(paid?: unknown): void {
    this.blockEventNode.active = false;
    this.showOutcome('result', PrefabManager.prefabName.RESULT_LAYER, paid === PAID_SKIP);
    this.closesetime();
  }

  showFailLayer(): void {
    this.blockEventNode.active = false;
    this.showOutcome('fail', PrefabManager.prefabName.FAIL_LAYER);
    this.closesetime();
  }

  showTimeoverLayer(): void {
    this.closesetime();
    this.blockEventNode.active = false;
    this.showOutcome('timeover', PrefabManager.prefabName.Timeover_LAYER);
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
  showOpenTitleLayer(kind: number, content: string): void {
    this.showLayer(PrefabManager.prefabName.TITLE_LAYER)?.getComponent(TitleLayer)?.init(kind, content);
  }

  private onClickExit(): void {
    this.showLayer(PrefabManager.prefabName.EXIT_LAYER);
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
  }

  private onClickRestart(): void {
    this.restartGame();
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
  }

  private onClickHint(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.showHintLayer();
  }

  private OnClickJump(): void {
    this.skipForVideo();
  }

  /** Solves the running level for a video, whatever has become of it meanwhile. */
  skipForVideo(): void {
    VideoManager.showVideo(this.forThisLevel(() => bus.trigger(ListenerType.SUCCESS_LAYER, PAID_SKIP)));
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

  // --- the host's own countdown and hint ---------------------------------------------------------------------------

  private initaddtimesys(): void {
    this.btn_addtime.on(TOUCH_END, this.addtimeVideo, this);
    this.btn_hint2.on(TOUCH_END, this.showhint, this);
  }

  /** For a level without a bar. */
  private addnewtimesys(): void {
    this.resumer_Time();
    this.isshowhint = false;
    this.btn_hint2.off(TOUCH_END, this.usehintfreecount, this);
    this.btn_restart.active = true;
    this.hintfreecountLabel.node.active = false;
    this.btn_hint2.active = this.answer !== '';
    if (this.btn_hint2.active && GameData.hintfreecount > 0) this.offerFreeHint();
    this.upBtnUI();
    this.timelabel.active = true;
    this.btn_addtime.active = true;
    for (const button of [this.btn_addtime, this.btn_hint2, this.btn_restart]) this.addmovebtn(button);
    this.btn_hint2.get('hint').active = this.hintfreecountLabel.node.active;
  }

  private get answer(): string {
    const answer = GameGlobal.currLevelData?.answer ?? '';
    return answer === '无' ? '' : answer;
  }

  private offerFreeHint(): void {
    this.isshowhint = true;
    this.hintfreecountLabel.node.active = true;
    this.btn_hint2.on(TOUCH_END, this.usehintfreecount, this);
  }

  resumer_Time(): void {
    this.closesetime();
    this.usedTime = 0;
    this.showTime();
    this.schedule(this._updateTime, this.step);
  }

  /** After time has run out and a video was watched. */
  private restoreTime(): void {
    if (this.outcome?.kind !== 'timeover') return;
    this.outcome = null;
    this.resumer_Time();
    this.usedTime = Math.max(0, this.totalTime - RESTORED_TIME);
    this.showTime();
  }

  private _updateTime(): void {
    if (this.ispause) return;
    this.usedTime += this.step;
    this.showTime();
    if (this.usedTime < this.totalTime) return;
    this.unschedule(this._updateTime);
    this.showTimeoverLayer();
  }

  private showTime(): void {
    const label = this.timelabel.get('lbl').getComponent(Label);
    if (label) label.text = this._timeFormat.replace('$1', `${Math.ceil(this.totalTime - this.usedTime)}s`);
  }

  pause(): void {
    this.ispause = true;
  }

  recover(): void {
    this.ispause = false;
  }

  closesetime(): void {
    this.unschedule(this._updateTime);
  }

  private addtimeVideo(): void {
    VideoManager.showVideo(
      this.forThisLevel(() => {
        this.totalTime += this.addtime;
        const model = this.timelabel.get('addlbl');
        const flyer = model.clone();
        flyer.name = '1';
        const label = flyer.getComponent(Label);
        if (label) label.text = `+${this.addtime}`;
        flyer.active = true;
        flyer.y = model.y - 100;
        this.timelabel.addChild(flyer);
        tween(flyer)
          .by(1, { y: 100, opacity: -255 })
          .call(() => flyer.destroy())
          .start();
      }),
    );
  }

  private showhint(): void {
    const open = () => {
      this.upBtnUI();
      bus.trigger(ListenerType.OPENTITLELAYER, 0, this.answer);
    };
    if (this.isshowhint) {
      open();
      return;
    }
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    VideoManager.showVideo(
      this.forThisLevel(() => {
        this.isshowhint = true;
        open();
      }),
    );
  }

  /** Runs in the same tap as `showhint`, right after it. */
  private usehintfreecount(): void {
    this.btn_hint2.off(TOUCH_END, this.usehintfreecount, this);
    this.spendFreeHint();
    this.hintfreecountLabel.node.active = false;
    this.btn_hint2.get('hint').active = false;
  }

  private spendFreeHint(): void {
    GameData.hintfreecount--;
    console.log('剩余免视屏提示提示次数', GameData.hintfreecount);
    store.set('hintfreecount', String(GameData.hintfreecount));
    FloatManager.ins.showFloatTips('已使用提示');
    bus.trigger(ListenerType.REFRESH_ENERGYBAR, GameData.hintfreecount);
  }

  private upBtnUI(): void {
    this.btn_hint2.get('ad').active = !this.isshowhint;
    this.btn_hint2.get('Label').x = this.isshowhint ? 0 : 40;
  }

  /** A gift has brought free hints: the host's own button takes one up, unless this level's hint is paid for already. */
  private refreshhitBtn(): void {
    if (GameData.hintfreecount === 0 || this.isshowhint) return;
    this.offerFreeHint();
    this.upBtnUI();
    this.btn_hint2.get('hint').active = true;
  }

  private refreshhitBtn2(): void {
    if (GameData.hintfreecount <= 0) return;
    this.isplayanim = false;
    const level = this.levelContent.children[0];
    if (level?.getChildByName('timehintsystem')) this.leveladdfreehintcount(level);
  }

  // --- a level's own bar -------------------------------------------------------------------------------------------

  /** Leaves time and hints to the level's bar, and offers it a free hint while there is one. */
  private leveladdfreehintcount(root: Node): void {
    for (const own of [this.timelabel, this.btn_addtime, this.btn_hint2, this.btn_hint, this.btn_restart]) own.active = false;
    const holder = root.get('timehintsystem');
    const bar = holder.components[0];
    if (!bar) {
      console.log('没有timehintsystem的脚本');
      return;
    }
    if (!isLevelBar(bar) || !bar.hintbtn || bar.isshowhint) {
      console.log('timehintsystem异常');
      return;
    }
    if (GameData.hintfreecount > 0) this.offerToBar(holder, bar);
    if (this.isplayanim) for (const button of [bar.hintbtn, bar.Restartbtn, bar.addtimebtn]) this.addmovebtn(button);
  }

  private offerToBar(holder: Node, bar: LevelBar): void {
    const { hintbtn } = bar;
    bar.isshowhint = true;
    bar.upBtnUI();

    const count = new Node('hintlab');
    count.position = { x: hintbtn.x + 15, y: hintbtn.y + 20 - hintbtn.height };
    const label = count.addComponent(new Label());
    Object.assign(label, { fontSize: 28, outline: 1, outlineColor: 0x000000, text: '-1' });
    const bulb = new Node('dengpao');
    bulb.position = { x: count.x - 40, y: count.y + 10 };
    bulb.scale = 0.5;
    bulb.addComponent(new Sprite()).picture = this.hint_sp;
    for (const badge of [count, bulb]) {
      badge.active = hintbtn.active;
      holder.addChild(badge);
    }

    bar.spendFreeHint = () => {
      this.spendFreeHint();
      count.active = false;
      bulb.active = false;
    };
  }
}
