/*
 * Runs a level of four pictures that are filled one after another with items from the trays. A
 * dropped item sends up its id to onCompOne, which records it, moves the guide on and, once the
 * ids that finish a picture are in, starts onCompScene; that plays the line of the song, then
 * turns to the next picture or ends the level. One index serves the scenes, the word data, the
 * singers and the finishing ids, and the first unfinished picture counts as the one on show. The
 * scenes and showNodeMask have to be set before onLoad runs.
 */
import { type Label, type Mask, type Node, type Point, type ScrollView, stopTweens, tween } from '../../engine';
import { AssetManager } from '../../script/manager/AssetManager';
import { AudioManager } from '../../script/manager/AudioManager';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { flyAlong, jellyCurveanim, swing, type Turns, talk } from '../toolkit/motion';
import { Item_228_1, onCompOne } from './Item_228_1';
import { lines, refusals } from './lines';
import { MotionStreak } from './MotionStreak';

/** The line of a scene: as it stands until the picture is whole, and all of it. */
export interface WordData_228 {
  readonly word_1: string;
  readonly word_2: string;
  /** Seconds in which it is sung. */
  readonly durTime: number;
}

/** What finishes each scene. */
const finishing: readonly (readonly number[])[] = [[111], [210, 211], [310], [410, 411, 412, 413]];
/**
 * The hundreds of an id name its picture: refuse takes 100 * (index + 1) as the first id of a
 * picture, so 110 belongs to index 0 and 210 to index 1.
 */
const TELEVISION = 110;
const LAMP = 111;
/** Who comes first, with a finger to help. */
const HERO = 100;
const CAT = 101;

/**
 * Six turns of 0.3 make 1.8 together, as long as the arm's slide and the wait in playAni_110.
 */
const groping: Turns = [1, 2, 3].flatMap(() => [
  [0.3, 4],
  [0.3, 0],
]);

/** Four pictures to fill, and the song that they come to life with. */
export class LC_228_1 extends LevelCtrl {
  /** The pictures side by side, of which a window shows one. */
  scenes!: Node;
  showNodeMask!: Mask;
  layout_role!: Node;
  layout_prop!: Node;
  trays!: readonly ScrollView[];
  /** What has been lifted out of a tray. */
  iconMoveNode!: Node;
  /** The line of the scene that shows, unfinished and finished, and the letters that have been sung. */
  word_1!: Label;
  word_2!: Label;
  /**
   * Gets the same text as word_2, which the widening of sung uncovers during the song.
   */
  word_3!: Label;
  /** Clips the last of these to what has been sung. */
  sung!: Node;
  /** How long a line is on the board. */
  lineWidth = 0;
  wordDataArr: readonly WordData_228[] = [];

  qiangge!: Node;
  /**
   * While it is active, something foreign dropped into the first picture is answered with
   * wantsLight instead of the usual refusal.
   */
  qiange_xiadao!: Node;
  ykq!: Node;
  guishou!: Node;
  ombrin!: Node;
  guishouMask!: Node;
  guishou_ani!: Node;

  singers: readonly Node[] = [];

  /** Everybody before the curtain. */
  bow!: Node;

  /**
   * Items read it to see what they still wait for, and an id must be in here before the guide or a
   * picture is checked.
   */
  readonly compEventIdArr: number[] = [];
  private compNodeArr: readonly Node[] = [];
  /**
   * Set as soon as a picture is finished, before its song, so that indexOf(false) then gives the
   * next one.
   */
  private readonly scenesCompState = [false, false, false, false];
  private guideNode!: Node;
  /**
   * 0 until the hero is in place, 1 until the cat is too, 2 until the television is, then 3.
   */
  private guideState = 0;
  private finger!: Node;
  private motionStreak!: MotionStreak;
  private guideHideItem: readonly Node[] = [];

  protected override onLoad(): void {
    super.onLoad();
    this.compNodeArr = this.scenes.children.map((scene) => scene.get('comp'));
    for (const comp of this.compNodeArr) comp.opacity = 0;
    for (const item of this.node.getComponentsInChildren(Item_228_1)) item.serve(this);
    this.showNodeMask.enabled = true;
    this.guideNode = this.node.get('guideNode');
    this.node.on(onCompOne, this.onCompOne, this);
    this.node.opacity = 0;
    this.isCanCtrl = false;
    void AssetManager.loadSoundEffect_fileDir('AudioClip/Orv/220+/228', () => {
      // Loading may end after the level has been left, and then nothing may be started.
      if (this.node.destroyed) return;
      this.isCanCtrl = true;
      this.node.opacity = 255;
      this.onStart();
    });
  }

  protected override readonly oneFinger = true;

  /**
   * Leaving in the middle of a song would otherwise keep the music paused by onCompScene.
   */
  protected override onDisable(): void {
    super.onDisable();
    AudioManager.resumeMusic();
  }

  // --- the first steps ------------------------------------------------------------------------------------------------

  private onStart(): void {
    this.guideNode.get('maskNode').active = true;
    this.guideNode.get('tips').opacity = 0;
    // The first two figures and the first three things stay in the trays, the others wait for
    // onGuideEnd, so the order of the children matters.
    this.guideHideItem = [...this.layout_role.children.slice(2), ...this.layout_prop.children.slice(3)];
    for (const item of this.guideHideItem) item.active = false;
    this.finger = this.guideNode.get('finger');
    this.motionStreak = this.finger.getComponentInChildren(MotionStreak) as MotionStreak;
    this.finger.active = false;
    this.scheduleOnce(() => {
      // Whoever has placed the hero within this second needs no finger.
      if (this.guideState === 0) this.showWay({ x: -255.85, y: ROLES }, { x: -117.98, y: 88 });
    }, 1);
  }

  private showWay(from: { x: number; y: number }, to: { x: number; y: number }): void {
    const { finger } = this;
    const begin = () => {
      finger.position = from;
      // Without this, the jump back to the beginning would be drawn as a trail.
      this.motionStreak.clear();
    };
    // An earlier loop does not end by itself and would go on pulling the finger along its own way.
    stopTweens(finger);
    finger.active = true;
    begin();
    tween(finger).to(2, to).wait(0.5).call(begin).forever().start();
  }

  private hideFinger(): void {
    stopTweens(this.finger);
    this.finger.active = false;
  }

  /**
   * If the cat comes first, the state stays 0 and the finger goes on; the hero then leads through
   * 1 to 2 within one call.
   */
  private guide(id: number): void {
    if (this.guideState === 0 && id === HERO) {
      this.guideState = 1;
      this.hideFinger();
    }
    const both = [HERO, CAT].every((figure) => this.compEventIdArr.includes(figure));
    if (this.guideState < 2 && both) this.onComp100And101();
  }

  private onComp100And101(): void {
    this.guideState = 2;
    const cover = this.guideNode.get('maskNode');
    tween(cover)
      .to(0.5, { opacity: 0 })
      .call(() => {
        cover.active = false;
      })
      .start();
    this.showWay({ x: -252.38, y: PROPS }, { x: 213.86, y: 129.7 });
  }

  private onGuideEnd(): void {
    this.hideFinger();
    this.guideState = 3;
    // The tips are fully visible after 3.5 seconds, which leaves 2.5 to read them before the guide
    // goes off at 6.
    tween(this.guideNode.get('tips')).wait(3).to(0.5, { opacity: 255 }).start();
    this.scheduleOnce(() => {
      this.guideNode.active = false;
    }, 6);
    for (const item of this.guideHideItem) {
      item.active = true;
      item.opacity = 0;
      tween(item).to(1, { opacity: 255 }).start();
    }
  }

  // --- the pictures ---------------------------------------------------------------------------------------------------

  /** After a wrong drop into the picture: points out where the things of these ids belong, or lets somebody in the picture refuse what belongs to another one. */
  refuse(tried: number, ids: readonly number[], location: Point): void {
    if (!this.showNodeMask.node.holds(location)) return;
    const shown = this.scenesCompState.indexOf(false);
    // For the second picture shown is 1 and star is 200: ids below 300 are pointed out, while 310
    // belongs to a later picture.
    const star = 100 * (shown + 1);
    if (tried === LAMP && this.compEventIdArr.includes(HERO) && ids.includes(TELEVISION)) this.showDialog(lines.wantsDark);
    if (ids.every((id) => id < star + 100)) this.pointOut(ids);
    else if (!this.compEventIdArr.includes(star)) this.pointOut([star]);
    else this.showDialog(shown === 0 && this.qiange_xiadao.active ? lines.wantsLight : (refusals[shown] as Line));
  }

  private pointOut(ids: readonly number[]): void {
    for (const { eventId, targetNode } of this.node.getComponentsInChildren(Item_228_1)) if (ids.includes(eventId)) void jellyCurveanim(targetNode);
  }

  private onCompOne(id: number): void {
    this.compEventIdArr.push(id);
    this.closeDialog();
    void AudioManager.playEffect(AudioManager.audioName.FINDWORD_SUCCESS);
    void AudioManager.playEffect(`228-${id}`);
    void this.closeGaps();
    this.guide(id);
    if (id === TELEVISION) {
      void this.playAni_110();
      this.onGuideEnd();
    }
    // Placing 210 finds scene 1, but nothing happens until 211 is in as well; an id that finishes
    // nothing gives -1.
    const scene = finishing.findIndex((last) => last.includes(id));
    if (scene >= 0 && finishing[scene]?.every((last) => this.compEventIdArr.includes(last))) void this.onCompScene(scene);
  }

  /** Scrolls back a tray that has become too short for where it was. */
  private async closeGaps(): Promise<void> {
    await this.wait(0.1);
    // Content that starts at -600 and is 800 wide ends at 200, short of the right edge at 330 of a
    // tray 660 wide, so it is scrolled to its end.
    for (const tray of this.trays) if (tray.content.x + tray.content.width < tray.node.width / 2) tray.scrollTo({ x: 1 }, 0.2);
  }

  /** What comes out of the television. */
  private async playAni_110(): Promise<void> {
    this.guishouMask.active = true;
    this.guishou_ani.position = { x: 254.66, y: -71.26 };
    void swing(this.guishou_ani, groping);
    tween(this.guishou_ani).to(1.8, { x: 138.573, y: -38.23 }).start();
    void AudioManager.playEffect('228-ghost');
    await this.perform(() => this.wait(1.8));
    AudioManager.stopAllEffects();
    void AudioManager.playEffect('228-fear');
    for (const gone of [this.guishouMask, this.qiangge]) gone.active = false;
    for (const come of [this.ombrin, this.guishou, this.qiange_xiadao, this.ykq]) come.active = true;
    // One and a half turns in two seconds, the same 2 that the flight below is given.
    tween(this.ykq).by(1, { angle: 270 }).by(1, { angle: 270 }).start();
    const { x, y } = this.ykq.position;
    const way = [
      [0, 300],
      [50, 600],
      [75, -250],
    ] as const;
    void flyAlong(
      this.ykq,
      way.map(([right, up]) => ({ x: x + right, y: y + up })),
      2,
    );
  }

  private async onCompScene(i: number): Promise<void> {
    this.scenesCompState[i] = true;
    const comp = this.compNodeArr[i] as Node;
    this.isCanCtrl = false;
    Object.assign(comp, { opacity: 0, scale: 0 });
    tween(comp).to(0.5, { scale: 1, opacity: 255 }).start();
    await this.wait(0.5);
    const { durTime } = this.wordDataArr[i] as WordData_228;
    tween(this.word_1.node).to(1, { opacity: 0 }).start();
    tween(this.word_2.node).to(1, { opacity: 255 }).start();
    await this.wait(1.2);
    // The song is heard alone.
    AudioManager.pauseMusic();
    void AudioManager.playEffect(`228-s0${i + 1}`);
    const singer = this.singers[i] as Node;
    talk(singer, true);
    tween(this.sung).to(durTime, { width: this.lineWidth }).start();
    await this.wait(durTime);
    talk(singer, false);
    await this.wait(0.8);
    AudioManager.resumeMusic();
    const next = this.scenesCompState.indexOf(false);
    // Returning here leaves control off after the last picture.
    if (next < 0) return this.onSucc();
    this.isCanCtrl = true;
    await this.onTurnToScane(next);
  }

  private async onTurnToScane(i: number): Promise<void> {
    // Pictures lie 720 apart: index 0 puts x at 1440, 1 at 720 and 3 at -720.
    await tween(this.scenes)
      .to(0.5, { x: 1440 - 720 * i }, { easing: 'backOut' })
      .run();
    // The words change only after the slide, so the finished line stays on the board until the
    // next picture stands.
    const { word_1, word_2 } = this.wordDataArr[i] as WordData_228;
    const finished = this.scenesCompState[i] as boolean;
    this.word_1.text = word_1;
    this.word_2.text = word_2;
    this.word_3.text = word_2;
    this.word_1.node.opacity = finished ? 0 : 255;
    this.word_2.node.opacity = finished ? 255 : 0;
    // Left at the full width of the last song, it would show the new line as sung already.
    this.sung.width = finished ? this.lineWidth : 0;
  }

  private async onSucc(): Promise<void> {
    this.bow.active = true;
    await this.wait(1);
    this.onGameSucc();
  }
}

/** The middles of the two trays, where the finger takes something. */
export const ROLES = -318;
/**
 * Read only inside methods, which run once the module is set up, so it may stand below the class.
 */
export const PROPS = -434;
