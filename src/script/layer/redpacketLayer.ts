import {
  CLIP_FINISHED,
  Clips,
  clock,
  Label,
  type Node,
  Particles,
  type Picture,
  type ProgressBar,
  Skeleton,
  Sprite,
  stopTweens,
  TOUCH_END,
  TOUCH_START,
  tween,
} from '../../engine';
import { AudioManager } from '../manager/AudioManager';
import { pay, redPacket, refreshGold } from '../manager/pay';
import { VideoManager } from '../manager/VideoManager';
import { BaseLayer } from './BaseLayer';

/** Seconds until the packet opens by itself. */
const GRAB_TIME = 5;
/** The progress at which the next text shows. */
const stages = [0.3, 0.6, 0.8];

/** A packet to grab, a bar to fill by tapping, and a hundred gold in any case. */
export class redpacketLayer extends BaseLayer {
  /** The packet: "redpacket", "title" and the button. */
  panel1!: Node;
  /** Its children "num" and "hand" are the countdown and a pointer. */
  btn_Grab!: Node;
  Go!: Node;
  /** The tapping: "title2", and "clickNum" with the digits. */
  panel2!: Node;
  sp_proBar!: ProgressBar;
  btn_hit!: Node;
  btn_hit_video!: Node;
  btn_no_video!: Node;
  redpacket_panel2!: Node;
  guidehand2!: Node;
  Particle1!: Node;
  Particle2!: Node;
  /** The reward: "light", "jinbi", "shuzik" and "title". */
  panel3!: Node;
  btn_award!: Node;
  /** Digits 0 to 9. */
  num_sp!: Picture[];

  private lasttime = 0;
  private curProgress = 0;
  private isReduceProgress = false;
  private offered = false;
  private titleState = 0;
  private readonly step2textData = ['猛点拿金币', '加油666', '拼手速的时候到了', '冲刺时刻'];
  private countnum = 0;
  private rewarded = false;

  protected override start(): void {
    this.btn_Grab.on(TOUCH_END, this.onGrab, this);
    this.btn_hit.on(TOUCH_START, this.onHitBtn, this);
    this.btn_hit_video.on(TOUCH_END, this.onClickVideoBtn, this);
    this.btn_no_video.on(TOUCH_END, this.hideHitVideoBtn, this);
    this.initData();
  }

  protected override onDisable(): void {
    AudioManager.stopAllEffects();
    clock.after(0, () => void AudioManager.playMusic(AudioManager.audioName.BACKGROUND));
  }

  private initData(): void {
    this.Go.active = false;
    this.panel1.active = true;
    for (const part of this.panel1.children) part.active = false;
    for (const hidden of [this.panel2, this.panel3, this.btn_hit, this.btn_hit_video, this.btn_no_video]) hidden.active = false;
    for (const particles of [this.Particle1, this.Particle2]) {
      particles.active = true;
      particles.opacity = 0;
    }
    void this.playMainanim();
    this.onRefreshProgress();
  }

  // --- the packet --------------------------------------------------------------------------------------------------

  private async playMainanim(): Promise<void> {
    const packet = this.panel1.get('redpacket');
    const title = this.panel1.get('title');
    this.playsound('redpacket_Start');
    await this.playSp_anim(packet, 'dh-hongbao');
    void this.playSp_anim(packet, 'dh-hongbao2', true);
    this.btn_Grab.active = true;
    this.btn_Grab.scale = 0.7;
    tween(this.btn_Grab).to(0.25, { scale: 1 }).start();
    this.schedule(this.count_down, 1);
    await this.playSp_anim(title, 'dh-wenzi1');
    void this.playSp_anim(title, 'dh-wenzi2', true);
  }

  private count_down(): void {
    this.lasttime++;
    if (this.lasttime === GRAB_TIME - 1) this.btn_Grab.get('hand').active = false;
    if (this.lasttime === GRAB_TIME) void this.showGo();
    const label = this.btn_Grab.get('num').getComponent(Label);
    if (label) label.text = `( ${GRAB_TIME - this.lasttime}s )`;
  }

  private onGrab(): void {
    void this.showGo();
    this.playsound('redpacket_click');
  }

  private async showGo(): Promise<void> {
    this.btn_Grab.get('hand').active = false;
    this.panel1.active = false;
    this.unschedule(this.count_down);
    this.playsound('redpacket_go');
    await this.playSp_anim(this.Go, 'dh');
    await this.showpanel2anim();
  }

  // --- the tapping -------------------------------------------------------------------------------------------------

  private async showpanel2anim(): Promise<void> {
    this.panel2.active = true;
    this.panel2.get('clickNum').active = false;
    this.guidehand2.active = false;
    this.Particle1.opacity = 255;
    void AudioManager.playMusic('redpacket_bgm', true);
    this.hideHitVideoBtn();
    await this.Nodeeffanim(this.panel2);
    if (this.rewarded) return;
    this.isReduceProgress = !this.btn_hit_video.active;
    this.showtitle2Anim(0);
    this.guidehand2.active = true;
  }

  protected override update(dt: number): void {
    if (!this.isReduceProgress) return;
    this.curProgress = Math.max(0, this.curProgress - 3 * dt);
    this.onRefreshProgress();
    if (this.curProgress / 100 > (stages[this.titleState] ?? 1)) this.showtitle2Anim(++this.titleState);
  }

  private onRefreshProgress(): void {
    this.sp_proBar.progress = this.curProgress / 100;
    this.redpacket_panel2.scale = 1 + this.curProgress / 1000;
  }

  private showtitle2Anim(index: number): void {
    const title = this.panel2.get('title2');
    const words = title.child(0);
    const label = words.getComponent(Label);
    if (label) label.text = this.step2textData[index] ?? '';
    void this.playSp_anim(title, 'dh3', true);
    stopTweens(words);
    void this.Nodeeffanim(words);
  }

  private onHitBtn(): void {
    this.playsound('redpacket_click');
    if (!this.offered && this.curProgress > 70) {
      this.offered = true;
      this.showHitVideoBtn();
    }
    this.guidehand2.active = false;
    this.curProgress += 5;
    if (this.curProgress >= 100) {
      this.curProgress = 100;
      const frame = this.sp_proBar.node.parent;
      if (frame) frame.active = false;
      this.btn_hit.active = false;
      void this.getHitReward();
    } else void this.playAnim(this.redpacket_panel2.child(0));
    this.clicknumanim();
    this.unschedule(this.closeclickNum);
    this.scheduleOnce(this.closeclickNum, 3);
  }

  private clicknumanim(): void {
    const counter = this.panel2.get('clickNum');
    this.countnum++;
    counter.active = true;
    stopTweens(counter);
    this.Numchangesp(counter.child(1), Math.floor(this.countnum / 10));
    this.Numchangesp(counter.child(2), this.countnum);
    counter.scale = 0.6;
    tween(counter).to(0.5, { scale: 1.5 }, { easing: 'backOut' }).start();
  }

  private Numchangesp(digit: Node, n: number): void {
    const sprite = digit.getComponent(Sprite);
    if (sprite) sprite.picture = this.num_sp[n % 10] ?? null;
  }

  private closeclickNum(): void {
    this.panel2.get('clickNum').active = false;
    this.guidehand2.active = true;
  }

  private showHitVideoBtn(): void {
    this.btn_hit_video.active = true;
    this.btn_no_video.active = true;
    this.btn_hit.active = false;
    this.isReduceProgress = false;
  }

  private hideHitVideoBtn(): void {
    this.btn_hit_video.active = false;
    this.btn_no_video.active = false;
    this.btn_hit.active = true;
    this.isReduceProgress = true;
  }

  private onClickVideoBtn(): void {
    this.isReduceProgress = false;
    this.curProgress = 100;
    this.onRefreshProgress();
    VideoManager.showVideo(() => void this.getHitReward());
  }

  // --- the reward --------------------------------------------------------------------------------------------------

  /** Once, whichever of the taps and the video comes first. */
  private async getHitReward(): Promise<void> {
    if (this.rewarded || this.node.destroyed) return;
    this.rewarded = true;
    this.isReduceProgress = false;
    this.panel2.active = false;
    this.panel3.active = true;
    for (const button of [this.btn_hit, this.btn_hit_video, this.btn_no_video]) button.active = false;
    await this.getawardPanel();
  }

  private async getawardPanel(): Promise<void> {
    const [light, coin, amount, title] = ['light', 'jinbi', 'shuzik', 'title'].map((name) => this.panel3.get(name)) as [Node, Node, Node, Node];
    this.Particle1.opacity = 0;
    this.Particle1.getComponent(Particles)?.stop();
    clock.after(0, () => void AudioManager.playMusic(AudioManager.audioName.BACKGROUND));
    this.Particle2.opacity = 255;
    for (const hidden of [coin, this.btn_award, amount, title]) hidden.active = false;
    light.scale = 6;
    this.playsound('redpacket_light', true);
    tween(light).to(1, { angle: 360 }).to(0.5, { angle: 540, scale: 4 }).to(0.5, { angle: 720, scale: 1 }, { easing: 'quadInOut' }).start();
    await this.wait(2);
    void this.playSp_anim(title, 'dh-biaoti');
    light.getComponent(Clips)?.play('light_loop');
    amount.active = true;
    this.playsound('redpacket_get');
    await this.playAnim(coin);
    this.btn_award.active = true;
    this.btn_award.on(TOUCH_END, this.getawardBtn_fun, this);
    this.btn_award.scale = 0.4;
    tween(this.btn_award).to(0.25, { scale: 1 }, { easing: 'backOut' }).start();
  }

  private getawardBtn_fun(): void {
    if (!this.isOpen) return;
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.btn_award.active = false;
    pay(redPacket);
    refreshGold();
    this.animationOut();
    this.playsound('redpacket_End');
  }

  // --- small steps -------------------------------------------------------------------------------------------------

  private playsound(name: string, overlap = false): void {
    if (overlap) {
      void AudioManager.playEffect(name);
      return;
    }
    AudioManager.pausesound();
    void AudioManager.playEffect1(name);
  }

  /** Settles at the end of the first pass. */
  private playSp_anim(node: Node, animation: string, loop = false): Promise<void> {
    node.active = true;
    return new Promise((resolve) => {
      const figure = node.getComponent(Skeleton);
      if (!figure) {
        resolve();
        return;
      }
      figure.setCompleteListener(() => resolve());
      figure.setAnimation(animation, loop);
    });
  }

  private playAnim(node: Node): Promise<void> {
    node.active = true;
    return new Promise((resolve) => {
      const clips = node.getComponent(Clips);
      if (!clips) {
        resolve();
        return;
      }
      node.once(CLIP_FINISHED, () => resolve());
      clips.play();
    });
  }

  private Nodeeffanim(node: Node, from = 0.6): Promise<void> {
    node.active = true;
    node.scale = from;
    return tween(node).to(0.5, { scale: 1 }, { easing: 'backOut' }).run();
  }
}
