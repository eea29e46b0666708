import { type Node, type Picture, type ProgressBar, Skeleton, Sprite, store, TOUCH_END, tween } from '../../engine';
import { onTap } from '../../script/common/onTap';
import { hop } from '../../script/common/signs';
import { readJson } from '../../script/config/GameData';
import { AudioManager } from '../../script/manager/AudioManager';
import { bus } from '../../script/manager/ListenerManager';
import { VideoManager } from '../../script/manager/VideoManager';
import { ListenerType } from '../../script/Struct/ListenerType';
import { CLOSESETTIME, LevelCtrl } from '../toolkit/LevelCtrl';
import { Nodefadeanim, showSplash } from '../toolkit/motion';
import { choose } from '../toolkit/taps';
import { lines } from './lines';

const levelsum = 150;
/** What a tap adds to her urge to laugh, and what a second takes from it. */
const addProgress = 20;
const reduceProgress = 100;
/** So many laughs in a row, and she has to catch her breath. */
const LONGEST_RUN = 11;

/** Where on the meter stages 1 and 2 begin. */
const stages: readonly number[] = [30, 80];
const remarks = [
  { from: 1, line: lines.mocks },
  { from: 15, line: lines.snorts },
  { from: 30, line: lines.blamesFeet },
  { from: 80, line: lines.losesFace },
  { from: 120, line: lines.laughsOut },
] as const;

/** Where each tool goes to work: at the feet, then higher up, first on the left and then, mirrored, on the right. */
const toolanimdata = [
  [
    { x: 160, y: -120, motion: 'yumao2' },
    { x: 160, y: 30, motion: 'yumao1' },
  ],
  [
    { x: 215, y: -150, motion: 'jimaodanzi2' },
    { x: 171.636, y: 50, motion: 'jimaodanzi1' },
  ],
  [
    { x: 50, y: -300, motion: 'shuazi2' },
    { x: 135, y: 80, motion: 'shuazi1' },
  ],
] as const;

export const skinNames = ['ren1', 'jk', 'bailing'] as const;
const SKINS = 'lv516_52_skinDate';
const [WORN, OPEN, LOCKED] = [0, 1, 2];

/** Which skins the player has; the first belongs to everybody. */
function skindata(): boolean[] {
  const saved = readJson(SKINS);
  return skinNames.map((_, i) => i === 0 || (Array.isArray(saved) && saved[i] === true));
}

/** How often the player has started again from the end. The opening is then skipped, until the game is closed. */
let restartcount = 0;

/** The princess has lost at her own carnival game, and whoever loses must keep a straight face. */
export class lv516_52_LevelCtrl extends LevelCtrl {
  roleNode!: Node;
  /** The buttons of the tools, and the tools at work. */
  items!: Node;
  tools!: Node;
  ProgressBar!: ProgressBar;
  punish_btn!: Node;
  feet!: Node;
  rolesbar!: Node;
  startScene!: Node;
  end!: Node;
  /** Cards of skins: worn, to be had, locked. */
  UI_btn_sp!: readonly Picture[];
  /** Each has a face for every stage, and one for the end. */
  onlookers!: readonly Node[];
  /** The ending when time is over: she has not laughed, and the jester is tickled in her place. */
  lost!: Node;

  /** One for each tap, less one for each second. */
  private levelup = 0;
  private steplv = 0;
  /** She laughs on while it is above 0. */
  private Animlvcount = 0;
  private isAnimplay = false;
  private playcount = 0;
  /** Her shoes have flown off. */
  private isplaytuoxie = false;
  private itemId = 0;
  /** Seconds until the tool moves on, and where to. */
  private toolanimtime = 0;
  private toolanimstep = 0;
  private Dialogindex = 0;
  private nowroleindex = 0;
  private isgameover = false;

  protected override async start(): Promise<void> {
    for (const hidden of [this.meter, this.end, this.items, this.rolesbar, this.punish_btn]) hidden.active = false;
    this.shownode(this.tools, -1);
    store.set(SKINS, JSON.stringify(skindata()));
    this.wear(0);
    if (restartcount === 0) await this.StartAnim();
    this.bindButtons();
    this.meter.active = true;
    this.schedule(this.levelstepdownfun, 1);
    this.showDialog(lines.defies);
    await this.perform(() => Promise.all([Nodefadeanim(this.rolesbar, true, { x: 0, y: -100 }), Nodefadeanim(this.items, true, { x: 0, y: 100 })]));
    this.itemfun(0);
    this.gudiemove();
  }

  private get meter(): Node {
    return this.ProgressBar.node;
  }

  private get selectrole(): Skeleton {
    return this.roleNode.child(0).getComponent(Skeleton) as Skeleton;
  }

  private async StartAnim(): Promise<void> {
    this.startScene.active = true;
    await this.playDialog(lines.asksWhoseRule);
    await this.playDialog(lines.ownsUp);
    this.shownode(this.startScene.get('princess'), 1);
    await this.playDialog(lines.offersSeat);
    await showSplash(this);
    this.startScene.active = false;
  }

  private bindButtons(): void {
    this.items.children.forEach((item, i) => {
      item.on(TOUCH_END, () => this.itemfun(i), this);
    });
    this.rolesbar.get('skins').children.forEach((skin, i) => {
      onTap(skin, this, () => this.changerole(i));
    });
    this.punish_btn.on(TOUCH_END, this.clickpruritus, this);
    this.feet.on(TOUCH_END, () => hop(this.punish_btn), this);
  }

  private itemfun(i: number): void {
    if (!this.isFree || this.isgameover) return;
    this.itemId = i;
    this.punish_btn.active = true;
    this.shownode(this.tools, this.isAnimplay ? i : -1);
    this.items.children.forEach((item, k) => {
      item.get('xuanzhong').active = k === i;
    });
  }

  private clickpruritus(): void {
    if (!this.isFree || this.isgameover) return;
    this.closegudie();
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.Animlvcount += addProgress;
    this.levelup++;
    this.updateMeter();
    this.changesteplv();
    if (!this.isAnimplay && !this.isgameover) void this.toolactionFun();
    if (this.toolanimtime === 0) this.moveTool();
  }

  private updateMeter(): void {
    this.ProgressBar.progress = this.levelup / levelsum;
  }

  private changesteplv(): void {
    const stage = stages.indexOf(this.levelup) + 1;
    if (stage > 0) {
      this.steplv = stage;
      this.playsound('lv516_52_xs');
      this.watch(stage);
    }
    if (this.levelup === levelsum) void this.gameEed();
    const remark = remarks[this.Dialogindex];
    if (!remark || this.levelup < remark.from) return;
    this.Dialogindex++;
    this.showDialog(remark.line);
  }

  private watch(mood: number): void {
    for (const onlooker of this.onlookers) this.shownode(onlooker, mood);
  }

  /** The tool goes on to its next place, at most once a second. */
  private moveTool(): void {
    this.toolanimtime = 1;
    const left = this.toolanimstep % 2 === 0;
    const { x, y, motion } = toolanimdata[this.itemId]?.[this.toolanimstep < 2 ? 0 : 1] ?? toolanimdata[0][0];
    const tool = this.tools.child(this.itemId);
    tool.active = true;
    tool.position = { x: left ? -x : x, y };
    tool.scaleX = left ? -1 : 1;
    tool.getComponent(Skeleton)?.setAnimation(motion, true);
    this.toolanimstep = (this.toolanimstep + 1) % 4;
  }

  /** She laughs, and again, for as long as she is tickled. */
  private async toolactionFun(): Promise<void> {
    this.isAnimplay = true;
    for (this.playcount = 0; this.Animlvcount > 0 && this.playcount < LONGEST_RUN; this.playcount++) {
      this.shownode(this.tools, this.itemId);
      if (this.steplv === 1 && this.nowroleindex > 0 && !this.isplaytuoxie) {
        this.isplaytuoxie = true;
        await this.act('ren1-2-3');
      }
      if (this.steplv > 0) this.playsound('lv516_52_haha', true);
      await this.act(`${this.stage}-2`);
      if (this.isgameover) return;
    }
    this.selectrole.setAnimation(`${this.stage}-1`, true);
    this.isAnimplay = false;
    this.shownode(this.tools, -1);
  }

  private get stage(): string {
    return `ren1-${this.steplv + 1}`;
  }

  private act(motion: string): Promise<void> {
    return new Promise((resolve) => {
      this.selectrole.setCompleteListener(() => resolve());
      this.selectrole.setAnimation(motion, false);
    });
  }

  protected override update(dt: number): void {
    if (this.Animlvcount > 0) this.Animlvcount -= reduceProgress * dt;
    // Her laughter shows where her bubble is, so only one of them is visible.
    this.roleNode.child(0).get('haha').active = !this.dialogs.child(0).active;
  }

  private levelstepdownfun(): void {
    if (this.isgameover) return;
    this.levelup = Math.max(0, this.levelup - 1);
    this.updateMeter();
    this.toolanimtime = 0;
  }

  private changerole(i: number): void {
    if (skindata()[i]) this.wear(i);
    else VideoManager.showVideo(this, { pay: () => unlock(i), goOn: () => this.wear(i) });
  }

  private wear(i: number): void {
    this.nowroleindex = i;
    this.selectrole.skin = skinNames[i] as string;
    const open = skindata();
    this.rolesbar.get('skins').children.forEach((skin, k) => {
      const look = k === i ? WORN : open[k] ? OPEN : LOCKED;
      const card = skin.getComponent(Sprite);
      if (card) card.picture = this.UI_btn_sp[look] as Picture;
      skin.get('shipin').active = look === LOCKED;
    });
  }

  private async gameEed(): Promise<void> {
    this.isgameover = true;
    this.node.emit(CLOSESETTIME);
    for (const part of [this.tools, this.punish_btn]) void Nodefadeanim(part, false);
    this.items.active = false;
    this.watch(3);
    await this.playDialog(lines.givesUp);
    this.punish_btn.active = false;
    this.selectrole.setCompleteListener(null);
    this.selectrole.setAnimation('ren1-4');
    this.end.active = true;
    for (const part of ['plate', 'restart', 'continue']) {
      const node = this.end.get(part);
      node.scale = 0;
      tween(node).to(0.25, { scale: 1 }, { easing: 'backOut' }).start();
    }
    await this.wait(0.5);
    const again = (await choose([this.end.get('restart'), this.end.get('continue')])) === 0;
    if (again) this.onceMore();
    else this.onGameSucc();
  }

  private onceMore(): void {
    restartcount++;
    this.scheduleOnce(() => bus.trigger(ListenerType.RESTART_GAME));
  }

  protected override onLost(): void {
    for (const part of [this.meter, this.items, this.rolesbar, this.punish_btn, this.end]) part.active = false;
    this.lost.active = true;
  }
}

/** Reads the store again, because another visit to the level may have unlocked more meanwhile. */
function unlock(i: number): void {
  store.set(SKINS, JSON.stringify(skindata().map((open, k) => open || k === i)));
}
