import { Component, Label, type Node, type Point, ProgressBar, stopTweens, tween } from '../../../engine';
import { levelHost } from '../../../script/layer/levelHost';
import { AudioManager } from '../../../script/manager/AudioManager';
import { DX } from './events';

/** Leads through a level in which something is cleaned step by step. It cannot be lost. */
export class LC_cleanDX extends Component {
  /** Each with a step component on it or below. One is active at a time. */
  taskArr: readonly Node[] = [];
  /** What the title says during each of them. */
  titleArr: readonly string[] = ['步骤名称-1', '步骤名称-2'];
  private progressBar!: ProgressBar;
  private lbl_tile!: Label;
  /** Steps that are done. */
  private currProgress = 0;

  protected override onLoad(): void {
    this.progressBar = this.node.get('progressBar').getComponent(ProgressBar) as ProgressBar;
    this.lbl_tile = this.node.get('lbl_title').getComponent(Label) as Label;
    for (const name of ['dd', 'xx', 'ef_stars', 'succ']) {
      const mark = this.node.find(name);
      if (mark) mark.active = false;
    }
    this.refreshTask();
  }

  protected override start(): void {
    this.node.on(DX.COMPONE, this.onAddProgress, this);
    this.node.on(DX.PROGRESSBAR, this.onRefreshProgressBar, this);
    this.node.on(DX.SPLASH, this.showSplash, this);
    this.node.on(DX.XX, this.onShowXX, this);
  }

  refreshTask(): void {
    // The last step ends before the next one begins.
    for (const task of this.taskArr) if (task !== this.taskArr[this.currProgress]) task.active = false;
    const task = this.taskArr[this.currProgress];
    if (task) task.active = true;
    this.lbl_tile.text = this.titleArr[this.currProgress] ?? '';
    // Until the step tells how far it is.
    this.progressBar.node.opacity = 0;
  }

  onAddProgress(): void {
    if (this.currProgress >= this.taskArr.length) return;
    void AudioManager.playEffect(AudioManager.audioName.FINDWORD_SUCCESS);
    this.currProgress++;
    this.refreshTask();
    if (this.currProgress === this.taskArr.length) void this.onGameSucc();
  }

  onRefreshProgressBar(progress: number): void {
    this.progressBar.progress = progress;
    this.progressBar.node.opacity = 255;
  }

  showSplash(): void {
    const splash = this.node.get('splash');
    stopTweens(splash);
    splash.opacity = 255;
    tween(splash).to(1, { opacity: 0 }, { easing: 'smoother' }).start();
  }

  onShowXX(at?: Point): void {
    const cross = this.node.find('xx');
    if (!cross) return;
    Object.assign(cross, { active: true, scale: 0, position: at ? (cross.parent as Node).fromStage(at) : { x: 0, y: 0 } });
    tween(cross).to(0.6, { scale: 1.1 }).to(0.1, { scale: 1 }).wait(0.5).to(0.2, { scale: 0 }).start();
  }

  async onGameSucc(): Promise<void> {
    this.showSplash();
    this.lbl_tile.text = '';
    for (const name of ['succ', 'ef_stars']) this.node.get(name).active = true;
    await this.wait(3);
    const mark = this.node.get('dd');
    mark.active = true;
    this.scheduleOnce(() => {
      mark.active = false;
    }, 0.5);
    levelHost().answerCrrect({ position: { x: 0, y: 0 }, show: true });
  }
}
