import { Component, clock, contains, type Node, type Picture, type Point, Sprite, stopTweens, TOUCH_END, tween, write } from '../../engine';
import { onTap } from '../common/onTap';
import { GameData } from '../config/GameData';
import { AudioManager } from '../manager/AudioManager';
import { FloatManager } from '../manager/FloatManager';
import { bus } from '../manager/ListenerManager';
import { freeHints, pay, refreshHints } from '../manager/pay';
import { VideoManager } from '../manager/VideoManager';
import { ListenerType } from '../Struct/ListenerType';

/** The running level's hint button takes up the hints that a gift has brought. */
function offerToLevel(): void {
  bus.trigger(ListenerType.refreshhitBtn1);
  bus.trigger(ListenerType.refreshhitBtn2);
}

/** Free hints after a minute's wait: one for nothing, then two and three for a video each. */
abstract class TimedGift extends Component {
  protected rewardscount = 1;
  protected isad = false;
  /** Gifts that have become ready so far. */
  protected rewardsstage = 0;
  private readonly totalTime = 60;
  private usedTime = 0;
  private ready = false;

  protected override onLoad(): void {
    this.changestage();
  }

  protected override start(): void {
    onTap(this.node.get('bg'), this, this.onClick);
    this.schedule(this._updateTime, 1);
  }

  protected changestage(): void {
    this.isad = this.rewardsstage > 0;
    this.rewardscount = Math.min(this.rewardsstage, 2) + 1;
    this.refreshUI();
  }

  /** Begins to count down to the next gift. */
  protected refreshUI(): void {
    this.usedTime = 0;
    this.showReady(false);
    this.showTime();
  }

  protected showReady(ready: boolean): void {
    this.ready = ready;
    this.node.get('getlabel').active = ready;
    this.node.get('timeLabel').active = !ready;
    this.node.get('ad').active = ready && this.isad;
  }

  private showTime(): void {
    write(this.node.get('timeLabel'), GameData.Format_Time_mmss(this.totalTime - this.usedTime));
  }

  private _updateTime(): void {
    if (this.ready) return;
    this.usedTime++;
    this.showTime();
    if (this.usedTime < this.totalTime) return;
    this.showReady(true);
    this.rewardsstage++;
  }

  protected onClick(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    if (!this.ready) {
      FloatManager.ins.showFloatTips('未到解锁时间');
      return;
    }
    if (!this.isad) {
      this.collect(false);
      return;
    }
    // One gift is paid once, however many videos were asked for.
    const stage = this.rewardsstage;
    VideoManager.showVideo(this, {
      pay: () => {
        if (this.ready && stage === this.rewardsstage) this.collect(true);
      },
    });
  }

  protected abstract collect(byVideo: boolean): void;
}

/** Seconds for which a finger points at the first gift that is ready. */
const POINTING = 6;

/** The gift that announces its hints with a message, and offers them to the running level at once. */
export class getOnlinerewards extends TimedGift {
  /** The body while it counts, and when it is ready. */
  sf_state!: Picture[];

  protected override start(): void {
    if (GameData.ispenOnlinerewards) super.start();
    else this.node.active = false;
  }

  protected override refreshUI(): void {
    super.refreshUI();
    write(this.node.get('num'), `x${this.rewardscount}`);
  }

  protected override showReady(ready: boolean): void {
    super.showReady(ready);
    const body = this.node.get('bg').getComponent(Sprite);
    if (body) body.picture = this.sf_state[ready ? 1 : 0] ?? null;
    const first = ready && this.rewardsstage === 0;
    this.node.get('hand').active = first;
    if (first) this.scheduleOnce(this.restHand, POINTING);
  }

  private restHand(): void {
    this.node.get('hand').active = false;
  }

  protected override onClick(): void {
    this.restHand();
    super.onClick();
  }

  protected collect(byVideo: boolean): void {
    const count = this.rewardscount;
    pay(freeHints(count));
    if (byVideo) FloatManager.ins.showFloatIcon_freehint(count, 1);
    this.changestage();
    refreshHints();
    offerToLevel();
  }
}

/** The same, but it does neither. */
export class UFOrewards extends TimedGift {
  protected override refreshUI(): void {
    super.refreshUI();
    write(this.node.get('num'), String(this.rewardscount));
  }

  protected collect(): void {
    const count = this.rewardscount;
    pay({ freehint: count });
    FloatManager.ins.showFloatIcon_freehint(count, 1);
    this.changestage();
    refreshHints();
  }
}

/** Drifts through its parent, now visible, now not, and pays whoever catches it. */
export class VorlatBtn_008 extends Component {
  private dir: Point = { x: 1, y: 0 };
  private readonly speed = 100;
  /** Seconds until it shows or hides. */
  private times = 0;
  private _isShow = false;
  private rewardsstage = 0;
  private isad = false;
  private rewardscount = 1;

  private get isShow(): boolean {
    return this._isShow;
  }

  private set isShow(show: boolean) {
    this.times = clock.randomInt(5, 9);
    this._isShow = show;
    stopTweens(this.node);
    if (show) {
      const angle = clock.random() * 2 * Math.PI;
      this.dir = { x: Math.cos(angle), y: Math.sin(angle) };
      this.node.on(TOUCH_END, this.onTouchBtn, this);
    } else this.node.off(TOUCH_END, this.onTouchBtn, this);
    const opacity = show ? 255 : 0;
    if (this.node.opacity !== opacity) tween(this.node).to(0.2, { opacity }).start();
  }

  protected override onEnable(): void {
    this.node.opacity = 0;
    this.isShow = false;
  }

  protected override start(): void {
    this.changestage();
  }

  private changestage(): void {
    this.isad = this.rewardsstage > 0;
    this.rewardscount = this.isad ? 3 : 1;
    write(this.node.get('num'), `x${this.rewardscount}`);
    this.node.get('ad').active = this.isad;
  }

  protected override update(dt: number): void {
    if (!GameData.isopenUf0) this.isShow = false;
    this.drift(dt);
    this.times -= dt;
    if (this.times <= 0) this.isShow = !this.isShow;
  }

  private drift(dt: number): void {
    const { node, dir } = this;
    const area = node.parent as Node;
    node.x += dir.x * this.speed * dt;
    node.y += dir.y * this.speed * dt;
    // Past an edge it turns inward, so that it can never be caught out there.
    const turned = (at: number, half: number, edge: number, way: number) => {
      if (at + half > edge) return -Math.abs(way);
      return at - half < -edge ? Math.abs(way) : way;
    };
    this.dir = {
      x: turned(node.x, node.width / 2, area.width / 2, dir.x),
      y: turned(node.y, node.height / 2, area.height / 2, dir.y),
    };
    if (contains(area.rect(), node.position)) return;
    node.position = { x: 0, y: 0 };
    node.opacity = 0;
    this.isShow = GameData.isopenUf0;
  }

  private onTouchBtn(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    const count = this.rewardscount;
    const give = () => {
      pay(freeHints(count));
      FloatManager.ins.showFloatIcon_freehint(count, 1);
      offerToLevel();
      refreshHints();
    };
    if (this.isad) VideoManager.showVideo(this, { pay: give });
    else give();
    this.node.opacity = 0;
    this.isShow = false;
    this.rewardsstage++;
    this.changestage();
  }
}
