/*
 * Plays a reward popup in three acts: a packet opened by a tap or by a countdown, a bar filled by
 * fast tapping, and a screen that hands over the gold. The acts follow one another as awaited
 * animations, from playMainanim through showGo and showpanel2anim to getHitReward, while update
 * drains the bar alongside. The reward is booked on load and merely presented at the end, so the
 * animations decide nothing about payment. Flags keep taps, video and timers from crossing each
 * other. The art below declares the motions by the names that the methods play, so both must
 * change together.
 */
import { official } from '../../art/cast';
import { drawing } from '../../art/drawing';
import { icon } from '../../art/icon';
import { block, outlined, picture } from '../../art/nodes';
import { push, rays, track, trackFill } from '../../art/panels';
import { finger } from '../../art/shapes';
import { forever } from '../../art/things/moving';
import {
  at,
  Button,
  CLIP_FINISHED,
  Clips,
  type Component,
  type ComponentDef,
  clock,
  component,
  type Node,
  node,
  Particles,
  type Picture,
  ProgressBar,
  Skeleton,
  Sprite,
  stopTweens,
  TOUCH_START,
  tween,
  write,
} from '../../engine';
import { UIAni_Breathe } from '../common/UIAni_Breathe';
import { AudioManager } from '../manager/AudioManager';
import { book, present, redPacket, refreshGold } from '../manager/pay';
import { VideoManager } from '../manager/VideoManager';
import { BaseLayer } from './BaseLayer';
import { button, popup } from './kit';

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
  /**
   * The call that pops up between the packet and the tapping.
   */
  Go!: Node;
  /** The tapping: "title2", and "clickNum" with the digits. */
  panel2!: Node;
  /**
   * Its parent node is the frame, which disappears when the bar is full.
   */
  sp_proBar!: ProgressBar;
  btn_hit!: Node;
  btn_hit_video!: Node;
  btn_no_video!: Node;
  /**
   * Its own scale follows the bar, while its first child twitches at each tap; on two nodes the
   * motions do not disturb each other.
   */
  redpacket_panel2!: Node;
  guidehand2!: Node;
  /**
   * The shower behind the tapping; the other one belongs to the reward.
   */
  Particle1!: Node;
  Particle2!: Node;
  /** The reward: "light", "jinbi", "shuzik" and "title". */
  panel3!: Node;
  btn_award!: Node;
  /** Digits 0 to 9. */
  num_sp!: Picture[];

  /**
   * Seconds gone by, not seconds left.
   */
  private lasttime = 0;
  /**
   * Runs from 0 to 100, whereas the bar itself takes 0 to 1.
   */
  private curProgress = 0;
  /**
   * While false, update does nothing at all: the bar stands still and the texts do not change.
   */
  private isReduceProgress = false;
  /**
   * Stays true after the first offer, so a player who declines the video is not asked again.
   */
  private offered = false;
  /**
   * Only rises. A bar that drains below a stage does not bring the earlier text back.
   */
  private titleState = 0;
  /**
   * One text more than there are stages: the first shows from the beginning, and passing stage i
   * brings text i + 1.
   */
  private readonly step2textData = ['猛点拿金币', '加油666', '拼手速的时候到了', '冲刺时刻'];
  /**
   * Counts taps and, unlike the progress, never drains.
   */
  private countnum = 0;
  private rewarded = false;

  /** A packet comes only once. So what is in it counts at once, whatever becomes of the game. */
  protected override onLoad(): void {
    book(redPacket);
  }

  protected override start(): void {
    this.onTap(this.btn_Grab, this.onGrab);
    // Listens to the start of a touch, so that a press counts at once without waiting for the
    // release.
    this.btn_hit.on(TOUCH_START, this.onHitBtn, this);
    this.onTap(this.btn_hit_video, this.onClickVideoBtn);
    this.onTap(this.btn_no_video, this.hideHitVideoBtn);
    this.initData();
  }

  protected override onDisable(): void {
    AudioManager.stopAllEffects();
    // Uses the engine's clock rather than a timer of this component, which is just being switched
    // off.
    clock.after(0, () => void AudioManager.playMusic(AudioManager.audioName.BACKGROUND));
  }

  private initData(): void {
    this.Go.active = false;
    this.panel1.active = true;
    // playSp_anim switches its node on, so each part appears when its turn comes.
    for (const part of this.panel1.children) part.active = false;
    for (const hidden of [this.panel2, this.panel3, this.btn_hit, this.btn_hit_video, this.btn_no_video]) hidden.active = false;
    for (const particles of [this.Particle1, this.Particle2]) {
      particles.active = true;
      // Active but transparent: later steps show and hide the showers by opacity alone.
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
    // Begins after the packet's entrance, so the seconds run only while there is a button to tap.
    this.schedule(this.count_down, 1);
    await this.playSp_anim(title, 'dh-wenzi1');
    void this.playSp_anim(title, 'dh-wenzi2', true);
  }

  /**
   * Called once a second. The first call writes 4s, the fourth takes the pointing hand away and
   * writes 1s, and the fifth opens the packet.
   */
  private count_down(): void {
    this.lasttime++;
    if (this.lasttime === GRAB_TIME - 1) this.btn_Grab.get('hand').active = false;
    if (this.lasttime === GRAB_TIME) void this.showGo();
    write(this.btn_Grab.get('num'), `( ${GRAB_TIME - this.lasttime}s )`);
  }

  private onGrab(): void {
    void this.showGo();
    this.playsound('redpacket_click');
  }

  /**
   * Reached by a tap or by the countdown, and the first shuts out the other: hiding panel1 takes
   * the button away, and unscheduling stops the timer.
   */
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
    // Used here to set the opening state: hit button on, video buttons off, bar draining.
    this.hideHitVideoBtn();
    await this.Nodeeffanim(this.panel2);
    // Taps already count during the pop of the panel, so the reward may have begun meanwhile; its
    // screen must not be disturbed.
    if (this.rewarded) return;
    // Likewise the video may have been offered during the pop, and then the bar has to stay still.
    this.isReduceProgress = !this.btn_hit_video.active;
    this.showtitle2Anim(0);
    this.guidehand2.active = true;
  }

  protected override update(dt: number): void {
    if (!this.isReduceProgress) return;
    // Drains 3 points a second while a tap adds 5, so one tap makes up for about 1.7 seconds of
    // rest.
    this.curProgress = Math.max(0, this.curProgress - 3 * dt);
    this.onRefreshProgress();
    // At a progress of 31, 0.31 exceeds the first stage of 0.3 and the second text comes. After
    // the last stage the comparison is with 1, which the progress cannot exceed.
    if (this.curProgress / 100 > (stages[this.titleState] ?? 1)) this.showtitle2Anim(++this.titleState);
  }

  /**
   * The packet swells with the bar: scale 1 at 0, 1.05 at 50, 1.1 at 100. Taps do not call this;
   * update draws their gain in the next frame while the bar drains.
   */
  private onRefreshProgress(): void {
    this.sp_proBar.progress = this.curProgress / 100;
    this.redpacket_panel2.scale = 1 + this.curProgress / 1000;
  }

  private showtitle2Anim(index: number): void {
    const title = this.panel2.get('title2');
    const words = title.child(0);
    write(words, this.step2textData[index] ?? '');
    void this.playSp_anim(title, 'dh3', true);
    // The pop of the previous text may still be running on the same node.
    stopTweens(words);
    void this.Nodeeffanim(words);
  }

  private onHitBtn(): void {
    this.playsound('redpacket_click');
    // Looks at the progress before this tap is added. A tap at 71 therefore brings up the offer
    // and still counts, which makes 76.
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
    // Each tap starts the 3 seconds anew, so the counter goes away only after a pause in the
    // tapping.
    this.rearm(this.closeclickNum, 3);
  }

  private clicknumanim(): void {
    const counter = this.panel2.get('clickNum');
    this.countnum++;
    counter.active = true;
    stopTweens(counter);
    // Child 0 is the "x", so the digits are children 1 and 2. After 23 taps the tens get 2, and
    // the ones get 23, of which Numchangesp keeps the remainder 3. From 100 on only the last two
    // digits show: 137 appears as 37.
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
    // The finger invites to go on tapping, and must not point at the video button.
    this.guidehand2.active = this.btn_hit.active;
  }

  /**
   * Tapping and draining both stop, so the player can choose without losing progress.
   */
  private showHitVideoBtn(): void {
    this.btn_hit_video.active = true;
    this.btn_no_video.active = true;
    this.btn_hit.active = false;
    this.isReduceProgress = false;
  }

  /**
   * Serves as the answer "no" to the video and as the opening state of the tapping.
   */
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
    // Passes goOn and not pay, since the gold has been booked already; the video only leads on to
    // the reward screen.
    VideoManager.showVideo(this, { goOn: () => void this.getHitReward() });
  }

  // --- the reward --------------------------------------------------------------------------------------------------

  /** Once, whichever of the taps and the video comes first. */
  private async getHitReward(): Promise<void> {
    if (this.rewarded) return;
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
    // The three legs take 1 + 0.5 + 0.5 seconds, exactly the wait below; change both together.
    // They end at 720 degrees, two full turns, so the looping clip that starts from 0 takes over
    // without a jump.
    tween(light).to(1, { angle: 360 }).to(0.5, { angle: 540, scale: 4 }).to(0.5, { angle: 720, scale: 1 }, { easing: 'quadInOut' }).start();
    await this.wait(2);
    void this.playSp_anim(title, 'dh-biaoti');
    light.getComponent(Clips)?.play('light_loop');
    amount.active = true;
    this.playsound('redpacket_get');
    // Awaited, so that the button comes only after the coin has landed.
    await this.playAnim(coin);
    this.btn_award.active = true;
    // Bound here and not in start; getHitReward lets this method run just once, so there is one
    // binding.
    this.onTap(this.btn_award, this.getawardBtn_fun);
    this.btn_award.scale = 0.4;
    tween(this.btn_award).to(0.25, { scale: 1 }, { easing: 'backOut' }).start();
  }

  private getawardBtn_fun(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    // Hidden first, so that a second tap during the closing animation cannot present the reward
    // again.
    this.btn_award.active = false;
    present(redPacket);
    refreshGold();
    this.animationOut();
    this.playsound('redpacket_End');
    this.playsound('redpacket_click');
  }

  // --- small steps -------------------------------------------------------------------------------------------------

  private playsound(name: string, overlap = false): void {
    if (overlap) {
      void AudioManager.playEffect(name);
      return;
    }
    // Quiets the step before, so that the sounds of successive steps do not pile up. Only the
    // sound of the light asks to overlap.
    AudioManager.pausesound();
    void AudioManager.playEffect1(name);
  }

  /** Settles at the end of the first pass. */
  private playSp_anim(node: Node, animation: string, loop = false): Promise<void> {
    node.active = true;
    return new Promise((resolve) => {
      const figure = node.getComponent(Skeleton);
      // A node without a figure counts as finished at once; otherwise the chain of awaited steps
      // would hang here.
      if (!figure) {
        resolve();
        return;
      }
      // Set before the animation starts, so that its end cannot be missed. A loop reports each
      // pass, but a promise settles only once.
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

  /**
   * Settles when the pop has ended. If the node may still be in motion, stop its tweens first, as
   * showtitle2Anim does.
   */
  private Nodeeffanim(node: Node, from = 0.6): Promise<void> {
    node.active = true;
    node.scale = from;
    return tween(node).to(0.5, { scale: 1 }, { easing: 'backOut' }).run();
  }
}

/** The packet: red, with a golden seal. */
const packet = drawing(
  560,
  760,
  `<rect y="16" width="560" height="744" rx="56" fill="#a51f25"/><rect width="560" height="744" rx="56" fill="#e5383b"/><path d="M0 56Q0 0 56 0H504Q560 0 560 56V250Q280 420 0 250Z" fill="#f25c54"/><path d="M0 250Q280 420 560 250V268Q280 438 0 268Z" fill="#a51f25" opacity=".4"/><circle cx="280" cy="338" r="96" fill="#c98a2a"/><circle cx="280" cy="330" r="96" fill="#ffd23e"/><circle cx="280" cy="330" r="74" fill="#ffe58a"/><rect x="242" y="292" width="76" height="76" rx="10" fill="none" stroke="#c98a2a" stroke-width="14"/>`,
);
const tapper = finger(150);
/** Brings luck and money to every house at New Year. */
const godOfWealth = official.with({ colour: '#d8353a', hatColour: '#b3232c', beard: 'longBeard' });
/**
 * The negative z puts the figure behind the packet, over whose upper edge it bobs.
 */
const bringer = (mood: 'happy' | 'delighted') =>
  picture('bringer', godOfWealth.whole(mood, 'cheering').sized(400), at(0, 330, { z: -1 }), forever(1.4, { y: [0, 26, 0] }, { easing: 'smooth' }));
/** The strokes of the digits, in a field of 62 by 100. */
const strokes = [
  'M31 14Q50 14 50 50Q50 86 31 86Q12 86 12 50Q12 14 31 14Z',
  'M18 28L34 14V86',
  'M13 30Q15 14 31 14Q48 14 48 31Q48 46 13 86H51',
  'M13 14H47L29 42Q49 43 49 63Q49 86 29 86Q15 86 11 73',
  'M40 86V14L10 62H53',
  'M47 14H18L15 45Q24 39 32 39Q50 41 50 62Q50 86 30 86Q16 86 11 73',
  'M42 14Q13 40 13 63Q13 86 31 86Q49 86 49 64Q49 45 32 45Q18 45 13 61',
  'M11 14H50L27 86',
  'M31 46Q14 42 14 29Q14 14 31 14Q48 14 48 29Q48 42 31 46Q12 51 12 67Q12 86 31 86Q50 86 50 67Q50 51 31 46Z',
  'M20 86Q49 60 49 37Q49 14 31 14Q13 14 13 36Q13 55 30 55Q44 55 49 39',
];
/**
 * The position in the list is the digit, as Numchangesp relies on. Each path is drawn twice, 26
 * wide in red and then 14 wide in gold on top, which leaves a red rim of 6 on either side.
 */
const digits = strokes.map((path) => {
  const stroke = (colour: string, width: number) =>
    `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;
  return drawing(62, 100, stroke('#a51f25', 26) + stroke('#ffd23e', 14));
});
/**
 * Turns short tuples of name, length and tracks into the motions of a skeleton. playSp_anim asks
 * for them by these names.
 */
const figure = (...motions: [name: string, length: number, ...tracks: { key: 'scale' | 'angle' | 'y' | 'opacity'; values: number[] }[]][]) =>
  component(Skeleton, { motions: motions.map(([name, length, ...tracks]) => ({ name, length, tracks })) });
const clip = (name: string, length: number, values: number[]) => component(Clips, { clips: [{ name, length, tracks: [{ key: 'scale', values }] }] });
const pointing = component(Clips, {
  playOnLoad: true,
  clips: [{ name: 'point', length: 0.8, loop: true, tracks: [{ key: 'scale', values: [1, 0.85, 1] }] }],
});
/**
 * A definition object of its own for the second hand; the clips inside are shared.
 */
const pointing2 = { ...pointing };

/**
 * The text has to agree with GRAB_TIME, since count_down first rewrites it a second after the
 * button appears.
 */
const seconds = outlined('num', '( 5s )', 40, at(0, -96));
const grab = button('btn_Grab', '立即开抢', at(0, -560), { kind: 'hint', width: 480 }, seconds, picture('hand', tapper, at(190, -70), pointing));
const shownPacket = node(
  'redpacket',
  at(0, -60),
  picture('packet', packet),
  bringer('happy'),
  figure(
    ['dh-hongbao', 0.8, { key: 'scale', values: [0, 1.15, 0.95, 1] }, { key: 'angle', values: [-20, 8, -4, 0] }],
    ['dh-hongbao2', 1.2, { key: 'angle', values: [0, 4, 0, -4, 0] }, { key: 'scale', values: [1, 1.03, 1] }],
  ),
);
const title = outlined('title', '恭喜获得红包！', 104, at(0, 640), { outline: 12 });
const panel1 = node(
  'panel1',
  {},
  shownPacket,
  {
    ...title,
    components: [
      ...title.components,
      figure(['dh-wenzi1', 0.5, { key: 'scale', values: [0, 1.2, 1] }], ['dh-wenzi2', 1.2, { key: 'scale', values: [1, 1.06, 1] }]),
    ],
  },
  grab,
);
const ready = outlined('Go', '开抢！', 220, {}, { outline: 20 });
/**
 * The motion ends at scale 0, which is how the word disappears; no method hides it afterwards.
 */
const Go = { ...ready, components: [...ready.components, figure(['dh', 0.9, { key: 'scale', values: [0, 1.3, 1, 1, 0] }])] };

const fill = component(Sprite, { picture: trackFill(628), fill: 'horizontal' });
const bar = component(ProgressBar, { bar: fill });
/**
 * The bar must remain a direct child of the frame, because onHitBtn hides the bar's parent.
 */
const barFrame = picture('frame', track(640), at(0, -470), node('bar', {}, bar, node('fill', {}, fill)));
const hit = node(
  'btn_hit',
  at(0, -640),
  component(Button, { pressedScale: 0.9 }),
  picture('', push('main', 560, 170)).components[0] as ComponentDef<Component>,
  outlined('Label', '快速点击', 76, at(0, 8)),
);
// Below the button that is being tapped, so that nobody starts a video by going on.
const hitVideo = button('btn_hit_video', '立即解锁', at(215, -820), { kind: 'main', width: 450, video: true }, component(UIAni_Breathe));
const noVideo = button('btn_no_video', '不了，谢谢', at(-250, -820), { kind: 'plain', width: 380, size: 44 });
/**
 * The picture with the clip has to stay the first child: onHitBtn plays child 0.
 */
const packet2 = node('redpacket_panel2', at(0, -60), picture('packet', packet, {}, clip('hit', 0.16, [1, 0.93, 1])), bringer('delighted'));
const hand2 = picture('guidehand2', tapper, at(230, -740), pointing2);
const words = outlined('words', '', 84, {}, { outline: 11 });
/**
 * The words are child 0, where showtitle2Anim writes its texts. The node's loop and the words' pop
 * scale different nodes.
 */
const title2 = node('title2', at(0, 660), figure(['dh3', 1, { key: 'scale', values: [1, 1.05, 1] }]), words);
/**
 * The order of "x", tens and ones is fixed, as clicknumanim picks the digits by position.
 */
const count = node(
  'clickNum',
  at(330, 360),
  outlined('x', 'x', 70, at(-70, 0)),
  node('tens', at(-10, 0), component(Sprite)),
  node('ones', at(50, 0), component(Sprite)),
);
const panel2 = node('panel2', {}, packet2, title2, barFrame, hit, hitVideo, noVideo, hand2, count);

const award = button('btn_award', '开心收下', at(0, -470), { kind: 'main', width: 480 });
const light = picture(
  'light',
  rays(1100),
  {},
  component(Clips, { clips: [{ name: 'light_loop', length: 6, loop: true, tracks: [{ key: 'angle', values: [0, 360] }] }] }),
);
const coin = picture('jinbi', icon('coin', 420), at(0, 60), clip('coin', 0.6, [0, 1.2, 1]));
const done = outlined('title', '手气真好！', 110, at(0, 480), { outline: 13 });
const panel3 = node(
  'panel3',
  {},
  light,
  coin,
  outlined('shuzik', '+100', 130, at(0, -250), { outline: 14 }),
  { ...done, components: [...done.components, figure(['dh-biaoti', 0.5, { key: 'scale', values: [0, 1.2, 1] }])] },
  award,
);

const shower = (name: string) =>
  node(
    name,
    at(0, 300),
    component(Particles, { pictures: [icon('coin', 60), icon('sparkles', 60)], interval: 0.09, count: 40, lifetime: 2, speed: 800, size: 60 }),
  );
const [sparks1, sparks2] = [shower('Particle1'), shower('Particle2')];
/**
 * Later children lie in front: the first shower falls behind all panels, the second over the
 * tapping but behind the reward.
 */
const panel = node('animationNode', {}, sparks1, panel1, Go, panel2, sparks2, panel3);

export default popup(
  'redpacketLayer',
  component(redpacketLayer, {
    animationNode: panel,
    animationState: 'scaleTo',
    panel1,
    btn_Grab: grab,
    Go,
    panel2,
    sp_proBar: bar,
    btn_hit: hit,
    btn_hit_video: hitVideo,
    btn_no_video: noVideo,
    redpacket_panel2: packet2,
    guidehand2: hand2,
    Particle1: sparks1,
    Particle2: sparks2,
    panel3,
    btn_award: award,
    num_sp: digits,
  }),
  block('night', 0x4a0f1c, 6000, 6000, { opacity: 175 }),
  panel,
);
