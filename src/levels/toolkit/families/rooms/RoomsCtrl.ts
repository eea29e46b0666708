import { type Node, TOUCH_END, tween } from '../../../../engine';
import { GameGlobal } from '../../../../script/adapter/GameGlobal';
import { notYet } from '../../../../script/common/signs';
import { AudioManager } from '../../../../script/manager/AudioManager';
import { drag, errAnim, nodAnim } from '../../drag';
import { ADDHINTLIST, LevelCtrl, UPDATEHINT } from '../../LevelCtrl';
import { hintSteps, type Line, type Said } from '../../lines';
import { breaction, jellyCurveanim, Nodefadeanim, playanim, showOnly, showSplash } from '../../motion';
import { choose, clickdragitemEvent } from '../../taps';

/** How far the visitor walks to be out of sight. */
const AWAY = -260;

/** The faces that a resident has, by the names of the pictures. */
export type Mood = 'calm' | 'puzzled' | 'glad' | 'scared' | 'crying';

export interface Gift {
  /** What takes it, where that is not the resident. */
  readonly onto?: Node;
  /** What the resident says of it as long as something else has to come first. */
  readonly early?: Line;
}

/** The parts of that name in what shows of a node. */
const partsIn = (node: Node, name: string): Node[] =>
  node.children.flatMap((child) => (child.name === name ? [child] : child.active ? partsIn(child, name) : []));

/**
 * Room by room, somebody has to be dressed up before the door opens. Things are taken in an order of their own: each opens
 * gates for others. Whoever opens the door too early has lost.
 */
export abstract class RoomsCtrl extends LevelCtrl {
  /** The next four have a child for each room. In a room there are at least its resident, "role", and "rect", where things are given. */
  scenes!: Node;
  door!: Node;
  doorplate!: Node;
  /** What the visitor expects, pinned up beside the door. */
  doormessage!: Node;
  /** The same to be read: a backdrop, then a note for each room. */
  showmessage!: Node;
  opendoorBtn!: Node;
  /** The visitor: "knocks", "waits", what else a level makes of him, and "face" with his opinions, the bad one first. */
  role1!: Node;
  /** On the note: failed, passed. */
  verdict!: Node;
  /** What comes before the first room. */
  startScene!: Node;
  /** What comes of it when the last visitor has gone, and when the level is lost. */
  end!: Node;
  lost!: Node;

  /** What the visitor says at every door. */
  protected abstract readonly visitor: { readonly knocks: Line; readonly rejects: Line; readonly approves: Line };
  /** Tells what it is about. */
  protected abstract opening(): Promise<void>;
  /** The gates of each room, which are open or not. */
  protected abstract readonly sceneitemData: readonly boolean[][];
  /** What can be done in each room. */
  protected abstract readonly plots: readonly (() => void)[];
  /** What the resident of each room says of it. */
  protected readonly wishes: readonly Line[] = [];

  /** The room. */
  protected game_mapId = 0;
  /** The resident is ready. */
  protected isscc = false;
  /** Steps done, and needed, in rooms that count them. */
  private scccount = 0;
  private locdcount = 0;
  /** What the resident says after the last of them. */
  private readyLine!: Line;
  private home = 0;

  protected override onLoad(): void | Promise<void> {
    this.home = this.role1.x;
    this.showRoom(0);
    for (const later of [this.opendoorBtn, this.end, this.lost]) later.active = false;
    return super.onLoad();
  }

  protected override async start(): Promise<void> {
    this.node.emit(ADDHINTLIST, hintSteps(GameGlobal.currLevelData?.answer ?? ''));
    breaction(this.role1);
    await this.opening();
    this.startScene.active = false;
    this.opendoorBtn.on(TOUCH_END, this.tryDoor, this);
    this.doormessage.on(TOUCH_END, this.showmessagefun, this);
    this.showmessage.on(TOUCH_END, this.closeMessage, this);
    this.ShowMapscenes(0);
  }

  /** An opening of two pages, the second of which comes with a tap. */
  protected async tell(first: Line, second: Line): Promise<void> {
    const { startScene } = this;
    const touch = startScene.get('rect');
    this.isCanCtrl = false;
    await this.playDialog(first);
    touch.active = true;
    startScene.get('gudiefinger').active = true;
    await choose([touch]);
    this.click();
    this.shownode(startScene, 1);
    await this.wait(2);
    await this.playDialog(second);
    await showSplash(this);
  }

  // --- a room -------------------------------------------------------------------------------------------------------

  protected get room(): Node {
    return this.scenes.child(this.game_mapId);
  }

  protected get role(): Node {
    return this.room.get('role');
  }

  private showRoom(room: number): void {
    this.game_mapId = room;
    for (const each of [this.scenes, this.door, this.doorplate, this.doormessage]) this.shownode(each, room);
    this.shownode(this.verdict, -1);
    this.read(false);
    this.door.active = true;
    this.door.opacity = 255;
    this.rolestate('knocks');
  }

  private ShowMapscenes(room: number): void {
    if (this.decided) return;
    this.showRoom(room);
    this.isscc = false;
    this.isCanCtrl = true;
    if (room > 0) this.node.emit(UPDATEHINT);
    breaction(this.role);
    this.plots[room]?.();
    void this.PlotStart();
  }

  /** The visitor knocks, and everybody is startled. From then on the door can be opened. */
  private async PlotStart(): Promise<void> {
    this.feel('scared');
    await this.playDialog(this.visitor.knocks);
    this.opendoorBtn.active = true;
    this.rolestate('waits');
    if (this.game_mapId === 0) this.gudiemove();
    // Whoever was quick has made the resident ready by now, and needs no finger.
    if (this.mood !== 'scared') return this.closegudie();
    this.feel('calm');
    const wish = this.wishes[this.game_mapId];
    if (wish) this.showDialog(wish);
  }

  protected rolestate(state: string): void {
    showOnly(this.role1, state);
  }

  /** Something of the room for the resident, or for another thing. It is taken when its gate is open. */
  protected give(name: string, gate: number, take: () => unknown, { onto = this.room.get('rect'), early }: Gift = {}): void {
    const gates = this.sceneitemData[this.game_mapId];
    const isOpen = () => gates?.[gate] ?? false;
    drag(this, this.room.get(name), {
      onto,
      asGrabbed: true,
      accepts: () => {
        if (!isOpen() && early) this.showDialog(early);
        return isOpen();
      },
      take: () => {
        this.pullFace('glad');
        take();
      },
      miss: (hand) => {
        this.pullFace('puzzled');
        return isOpen() ? errAnim(this, hand) : nodAnim(hand);
      },
    });
  }

  protected unlockitem(gate: number): void {
    const gates = this.sceneitemData[this.game_mapId];
    if (gates) gates[gate] = true;
  }

  /** Settles with the first touch on a thing. */
  protected tapped(name: string): Promise<Node> {
    const thing = this.room.get(name);
    return new Promise((resolve) => clickdragitemEvent(this, thing, () => resolve(thing)));
  }

  /** This room counts its steps. */
  protected needs(steps: number, readyLine: Line): void {
    this.scccount = 0;
    this.locdcount = steps;
    this.readyLine = readyLine;
  }

  protected scenescc(): void {
    if (++this.scccount >= this.locdcount) this.ready(this.readyLine);
  }

  protected ready(line: Said): void {
    this.isscc = true;
    this.feel('glad');
    this.showDialog(line);
  }

  // --- faces --------------------------------------------------------------------------------------------------------

  private mood: Mood = 'calm';

  protected feel(mood: Mood): void {
    this.mood = mood;
    this.unschedule(this.calmDown);
    this.calmDown();
  }

  /** For a moment. */
  protected pullFace(mood: Mood): void {
    this.look(mood);
    this.rearm(this.calmDown, 1.5);
  }

  private calmDown(): void {
    this.look(this.mood);
  }

  private look(mood: Mood): void {
    for (const face of partsIn(this.role, 'mood')) showOnly(face, mood);
  }

  protected override mouthOf(bubble: number): Node | null {
    const speaker = [this.startScene, this.role1][bubble] ?? this.role;
    return partsIn(speaker, 'mouth').at(-1) ?? null;
  }

  // --- the note -----------------------------------------------------------------------------------------------------

  private showmessagefun(): void {
    this.click();
    const note = this.shownode(this.showmessage, this.game_mapId + 1);
    this.showmessage.child(0).active = true;
    this.read(true);
    if (!note) return;
    note.scale = 0;
    tween(note).to(0.3, { scale: 1 }).start();
  }

  private closeMessage(): void {
    this.click();
    this.read(false);
  }

  /** No bubble hides what is being read. */
  private read(reading: boolean): void {
    this.showmessage.active = reading;
    this.dialogs.active = !reading;
  }

  private click(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
  }

  // --- the door -----------------------------------------------------------------------------------------------------

  /** Not by `whenFree`: a tap that counts a moment later could open the door while the resident is not ready. */
  private tryDoor(): void {
    if (this.isFree) void this.opendoorFun();
    else if (!this.decided) notYet(this.opendoorBtn);
  }

  private async opendoorFun(): Promise<void> {
    this.isCanCtrl = false;
    this.opendoorBtn.active = false;
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.playsound('lv516_opendoor');
    await Nodefadeanim(this.door, false);
    this.judge(this.isscc);
    this.feel(this.isscc ? 'glad' : 'scared');
    if (!this.isscc) {
      const rejected = this.playDialog(this.visitor.rejects);
      await this.wait(1);
      this.lost.active = true;
      await rejected;
      this.onGameFail();
      return;
    }
    await this.playDialog(this.approval);
    if (this.game_mapId === this.plots.length - 1) await this.lastPassed();
    else await this.nextRoom();
  }

  private judge(passed: boolean): void {
    this.rolestate('waits');
    const face = this.role1.get('face');
    face.active = true;
    this.shownode(face, passed ? 1 : 0);
    const stamp = this.shownode(this.verdict, passed ? 1 : 0);
    if (stamp) void jellyCurveanim(stamp);
  }

  /** What the visitor says to a resident who passes. */
  protected get approval(): Line {
    return this.visitor.approves;
  }

  private walkOff(): void {
    this.role1.get('face').active = false;
    this.role1.get('waits').scaleX = -1;
    tween(this.role1)
      .to(0.5, { x: this.home + AWAY })
      .start();
  }

  private async nextRoom(): Promise<void> {
    this.walkOff();
    await showSplash(this);
    this.role1.get('waits').scaleX = 1;
    this.role1.x = this.home;
    this.ShowMapscenes(this.game_mapId + 1);
  }

  /** After the last room. */
  protected async lastPassed(): Promise<void> {
    this.endStory();
    this.walkOff();
    void Nodefadeanim(this.end);
    await Nodefadeanim(this.role1, false);
    await Nodefadeanim(this.role, false);
    this.onGameSucc();
  }

  /**
   * A resident loses her temper. Somebody may be passing at the same time: the end that shows first counts. As the curse
   * takes as long as the good end, that is also the one that would be reported first.
   */
  protected async punish(sound: string, curse: Node): Promise<void> {
    this.endStory();
    this.black1.active = false;
    this.playsound(sound);
    await playanim(curse);
    this.lost = curse;
    this.onGameFail();
  }

  /** The visitor stands in the door and sees that the resident is not ready. */
  protected override onLost(): void {
    this.read(false);
    for (const gone of [this.opendoorBtn, this.startScene, this.door]) gone.active = false;
    this.judge(false);
    this.feel('crying');
    this.lost.active = true;
  }
}
