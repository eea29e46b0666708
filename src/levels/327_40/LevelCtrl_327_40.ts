/*
 * Runs the level from the opening to one of two endings. Taps on the box hand out things one by
 * one; each is dragged to a body or the dust box, and `onItemDrop` decides whether it is placed,
 * spoils her skin or is refused. Placing and spoiling both go through `take`, which counts, and
 * once the count reaches the number of models `endWhenAllIsPlaced` leads on. A spoiled run goes
 * straight to the failed ending; otherwise both bodies must first be brought through their own
 * doors. Scenes change behind the curtain, so `showCurtain` has to come before `hideCurtain`.
 */
import { Clips, contains, gameEvents, Label, type Node, overlaps, type Rect, stopTweens, TOUCH_END, type Touch, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { DialogCtrl } from '../toolkit/dialogue/DialogCtrl';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { DragSys } from '../toolkit/dialogue/DragSys';
import { areaOf } from '../toolkit/drag';
import { Nodefadeanim, swing, type Turns } from '../toolkit/motion';
import {
  closedDoor,
  comments,
  errandWords,
  happyLine,
  openingLines,
  relievedLines,
  ruinedLine,
  swappedLines,
  towelLine,
  urgentLines,
  wrongDoor,
} from './lines';

/**
 * These three are positions among the children of `m_scene`, so the scenes there must keep this
 * order.
 */
const OPENING = 0;
const PLAY = 1;
const ENDING = 2;

/**
 * Also the names of the two nodes in the play scene; `wrongDoor` is read by them.
 */
type Body = 'male' | 'female';

/** What a thing changes where it belongs, by paths in the play scene. */
interface Effect {
  readonly shows?: string;
  readonly hides?: string;
  /**
   * The node at this path needs a `Clips` component; without one nothing plays.
   */
  readonly plays?: string;
}

/**
 * Keyed by the name of the item. Thing 1, for example, switches on `male/nanren-duanxiu` and
 * switches off `male/nanren-yujin`. A name without an entry changes nothing in the scene but still
 * counts as placed.
 */
const effects: Readonly<Record<string, Effect>> = {
  1: { shows: 'male/nanren-duanxiu', hides: 'male/nanren-yujin' },
  2: { shows: 'female/nvren-fuzhuang' },
  3: { shows: 'male/nanren-tuoxie' },
  4: { shows: 'female/nvren-gaogengxie' },
  5: { shows: 'male/dj-juanzhi' },
  6: { shows: 'female/nvren-weishengjin' },
  7: { shows: 'dj-feizao' },
  8: { shows: 'dj-hufupin' },
  9: { plays: 'male/nanren-tuimao' },
  10: { plays: 'female/nvren-tuimao' },
  11: { shows: 'dj-youxiji2' },
  12: { shows: 'dj-maomiwanou' },
  13: { shows: 'dj-maojing2' },
  14: { plays: 'female/nvren-toufashuiji' },
};

const SOAP = '7';
/** Belongs into the dust box. */
const OLD_TOWEL = '13';
/** Things of his that ruin the skin of her body, and the spots that they leave. */
const spots: Readonly<Record<string, string>> = { [SOAP]: 'nvren-doudou2', [OLD_TOWEL]: 'nvren-doudou1' };

/**
 * Odd numbers are his and even ones hers: 7 % 2 is 1, so `male`; 8 % 2 is 0, so `female`.
 * Renumbering the models changes who owns them.
 */
export const ownerOf = (thing: string): Body => (Number(thing) % 2 ? 'male' : 'female');

/** Above the box. The first place shows a thing in full size; the others are for the small ones that wait. */
const waitingPlaces = [
  { x: 0, y: 600, scale: 1 },
  ...[462, 350, 238, 126].flatMap((y) => [0, -100, 100].map((x) => ({ x, y, scale: 0.68 }))),
  { x: 0, y: 736, scale: 0.68 },
];

/**
 * Pairs for `swing`: [0.1, 5], [0.1, -5], [0.1, 5], [0.1, 0]. The last one ends upright.
 */
const no: Turns = [5, -5, 5, 0].map((angle) => [0.1, angle]);

/** A couple in each other's bodies. Things go to the body that needs them, whoever is in it. */
export class LevelCtrl_327_40 extends DialogCtrl {
  /** The opening, the play and the ending scene. */
  m_scene!: Node;
  /** Models: the "items" by their numbers, in the order in which the box gives them out, and the "curtain". */
  m_temp!: Node;

  private dragSys!: DragSys;
  /**
   * The copy in use, valid only from `showCurtain` until `hideCurtain` destroys it.
   */
  private m_curtain!: Node;
  /**
   * Doubles as the position of the next model to give out.
   */
  private handedOut = 0;
  /**
   * Counts spoiling things too, since they are used up like the others.
   */
  private placed = 0;
  /** What lies at each of the `waitingPlaces`. */
  private readonly waiting: (Node | undefined)[] = [];
  /** Her skin is ruined: the level goes on, but will be lost. */
  private spoiled = false;
  /**
   * Set once and never taken back, so that no second ending can start.
   */
  private ending = false;
  /**
   * Bodies behind their doors. The finale starts when both are in.
   */
  private readonly inside = new Set<Node>();

  protected override onLoad(): void | Promise<void> {
    this.dragSys = this.node.getComponent(DragSys) as DragSys;
    return super.onLoad();
  }

  /**
   * The play scene is switched on and its listeners are added while the curtain is closed. The
   * player can therefore already use the box while the lines about the swap are running.
   */
  protected override async start(): Promise<void> {
    this.showScene(OPENING);
    await this.playDialogs(...openingLines);
    this.strike(OPENING);
    await this.wait(0.5);
    await this.showCurtain();
    this.showScene(PLAY);
    this.node.on(DragSys.EventType.CLICK_NODE, () => void AudioManager.playEffect('300_ef_release'));
    this.node.on(DragSys.EventType.DRAG_NODE_END, this.onItemDrop, this);
    this.play.get('box').on(TOUCH_END, this.handOut, this);
    await this.hideCurtain();
    await this.playDialogs(...swappedLines);
    // Whoever has tapped the box during those lines needs no hint any more.
    if (this.handedOut === 0) this.play.get('guide').active = true;
  }

  private get play(): Node {
    return this.m_scene.child(PLAY);
  }

  /** Scenes lie one above the other; those below stay. */
  private showScene(index: number): Node {
    const scene = this.m_scene.child(index);
    scene.active = true;
    return scene;
  }

  private strike(scene: number): void {
    this.m_scene.child(scene).get('lightning').active = true;
    void AudioManager.playEffect('300_ef_lightning');
  }

  /**
   * A fresh copy each time, as `hideCurtain` destroys it. It is added to `m_scene` after the
   * scenes, so it covers them and leaves their positions as they are.
   */
  private async showCurtain(): Promise<void> {
    this.m_curtain = this.m_temp.get('curtain').clone();
    this.m_scene.addChild(this.m_curtain);
    await Nodefadeanim(this.m_curtain);
  }

  private async hideCurtain(): Promise<void> {
    await Nodefadeanim(this.m_curtain, false);
    this.m_curtain.destroy();
  }

  // --- fourteen things ----------------------------------------------------------------------------------------------------

  private async handOut(): Promise<void> {
    const box = this.play.get('box');
    const models = this.m_temp.get('items');
    this.play.get('guide').active = false;
    void AudioManager.playEffect('300_ef_release');
    // Counted up before anything is awaited, so a quick second tap gets the next model and not the
    // same one.
    const item = models.child(this.handedOut++).clone();
    // With the last model gone the box stops listening; another tap would ask for a child that
    // does not exist.
    if (this.handedOut === models.children.length) {
      box.off(TOUCH_END, this.handOut, this);
      tween(box).to(0.5, { opacity: 0, scale: 1.2 }).start();
    }
    this.play.get('item_layer').addChild(item);
    item.position = box.position;
    // The first gap from the front, be it a place never used or one given up. There are 1 + 4 × 3
    // + 1 = 14 places, one for each of the fourteen things.
    const free = waitingPlaces.findIndex((_, i) => !this.waiting[i]);
    await this.moveTo(free, item);
    // Only now can it be dragged, so nobody catches it on its way from the box.
    this.dragSys.registerDragNode(item);
  }

  /**
   * Places are relative to the box: number 1 is 462 above it at scale 0.68. The place is taken at
   * once, before the movement ends, so that a thing handed out meanwhile goes elsewhere.
   */
  private moveTo(place: number, item: Node): Promise<void> {
    const box = this.play.get('box');
    const { x, y, scale } = waitingPlaces[place]!;
    this.waiting[place] = item;
    return tween(item)
      .to(0.5, { x: box.x + x, y: box.y + y, scale })
      .run();
  }

  /** Moves the next thing that waits to the first place, if that is free. */
  private moveUp(): void {
    const next = this.waiting.findIndex(Boolean);
    // 0 means that the first place is taken, -1 that nothing waits.
    if (next <= 0) return;
    const item = this.waiting[next]!;
    this.waiting[next] = undefined;
    void this.moveTo(0, item);
  }

  private onItemDrop(item: Node, image: Node, touch: Touch): void {
    const dropped = this.dragSys.dropped(item, image);
    // Either the finger or the thing itself may be over a body for the drop to count. Where both
    // bodies are hit, the male one wins because it is asked first.
    const places = [touch.location, dropped.toStage()];
    const isOn = (body: Body) => places.some((place) => contains(areaOf(this.play.get(body)), place));
    const { name } = item;
    // Asked before the bodies, and by overlapping boxes rather than by a point, so touching the
    // dust box is enough for the towel.
    if (name === OLD_TOWEL && overlaps(areaOf(this.play.get('dustBox')), dropped.stageBox())) void this.place(item, dropped);
    else if (isOn('male')) {
      // The towel is number 13 and so his by `ownerOf`, but it must not end up on his body.
      if (ownerOf(name) === 'male' && name !== OLD_TOWEL) void this.place(item, dropped);
      else void this.refuse(item, dropped, 'male');
    } else if (isOn('female')) {
      if (ownerOf(name) === 'female') void this.place(item, dropped);
      else if (name in spots) void this.spoil(item, dropped);
      else void this.refuse(item, dropped, 'female');
    } else void this.refuse(item, dropped);
  }

  private async place(item: Node, dropped: Node): Promise<void> {
    void AudioManager.playEffect('300_ef_findS_2');
    // Done before the lines, so the count is right and the next thing moves up while they are
    // still being spoken.
    this.take(item, dropped);
    const { shows, hides, plays } = effects[item.name] ?? {};
    if (shows) this.play.get(shows).active = true;
    if (hides) this.play.get(hides).active = false;
    if (plays) this.play.get(plays).getComponent(Clips)?.play();
    await this.playDialogs(comments[item.name]!.right);
    this.endWhenAllIsPlaced();
  }

  /** Her body takes it like any other thing, but gets spots from it. */
  private async spoil(item: Node, dropped: Node): Promise<void> {
    // Set before the first wait: this thing is counted right away, and the lines of another may
    // end and settle the outcome during those three seconds.
    this.spoiled = true;
    this.take(item, dropped);
    const female = this.play.get('female');
    female.get(spots[item.name]!).active = true;
    // Prepares the failed ending for exactly what went wrong: soap switches on `fail/wife/7` and
    // `fail/culprits/7`.
    for (const part of ['wife', 'culprits']) this.m_scene.child(ENDING).get(`fail/${part}/${item.name}`).active = true;
    await this.wait(3);
    // The ending may have begun meanwhile.
    if (this.ending) return;
    this.roleEmote(female, 'ill');
    await this.playDialogs(comments[item.name]!.wrong);
    this.endWhenAllIsPlaced();
  }

  /**
   * The place is given up first, so that `moveUp` finds it empty. If 7 lay at place 0 and 8 at
   * place 1, taking 7 brings 8 to the front.
   */
  private take(item: Node, dropped: Node): void {
    this.waiting[this.waiting.indexOf(item)] = undefined;
    this.moveUp();
    item.destroy();
    dropped.destroy();
    this.placed++;
  }

  /**
   * Without `by` the thing was dropped on neither body: it shakes and goes back, and nobody says a
   * word.
   */
  private async refuse(item: Node, dropped: Node, by?: Body): Promise<void> {
    // The towel is his, though it belongs elsewhere: no sound for wrong.
    const his = by === 'male' && item.name === OLD_TOWEL;
    if (!his) void AudioManager.playEffect('300_ef_error');
    if (by) this.roleEmote(this.play.get(by), 'rollEye');
    await this.dragFail(item, dropped);
    if (by) await this.playDialogs(his ? towelLine : comments[item.name]!.wrong);
  }

  /**
   * The original shows again only after the dropped copy is gone, so the two are not seen side by
   * side.
   */
  private async dragFail(item: Node, dropped: Node): Promise<void> {
    await swing(dropped, no);
    dropped.destroy();
    item.active = true;
  }

  private roleEmote(body: Node, name: 'rollEye' | 'ill' | 'normal'): void {
    if (name === 'normal') {
      for (const look of ['rollEye', 'ill']) body.get(look).active = false;
      return;
    }
    const look = body.get(name);
    // Stops the timer of an earlier eye roll, which would otherwise hide the new one too soon.
    stopTweens(look);
    look.active = true;
    const hide = () => {
      look.active = false;
    };
    // Only the eye roll ends by itself after a second; `ill` stays until `normal` is asked for.
    if (name === 'rollEye') tween(look).wait(1).call(hide).start();
  }

  // --- the ending ---------------------------------------------------------------------------------------------------------

  /** The lines of the last two things may both end after all is placed: only the first call counts. */
  private endWhenAllIsPlaced(): void {
    if (this.ending || this.placed < this.m_temp.get('items').children.length) return;
    this.ending = true;
    if (this.spoiled) void this.showEnding('fail');
    else this.callOfNature();
  }

  private async showEnding(name: 'fail' | 'succ'): Promise<void> {
    // Lines about the last things may still be on the screen.
    gameEvents.emit(DialogSys.EventType.HIDE_ALL_DIALOG);
    await this.showCurtain();
    this.showScene(ENDING).get(name).active = true;
    await this.hideCurtain();
    if (name === 'fail') {
      await this.playDialogs(ruinedLine);
      this.onGameFail();
    } else {
      await this.playDialogs(happyLine);
      await this.wait(0.5);
      this.onGameSucc();
    }
  }

  private callOfNature(): void {
    const [male, female] = [this.play.get('male'), this.play.get('female')];
    for (const body of [male, female]) this.roleEmote(body, 'ill');
    // Not awaited, so the errand can be done while they talk.
    void this.playTogether(...urgentLines);
    // Bodies are dragged from here on, and `onItemDrop` would treat them as things.
    this.node.off(DragSys.EventType.DRAG_NODE_END, this.onItemDrop, this);
    this.dragSys.dropsOnItself = true;
    this.play.get('errand').active = true;
    const [left, right] = [this.play.get('door_L'), this.play.get('door_R')];
    // His door is on the left and hers on the right. Each also gets the box of the other door,
    // just to tell a wrong door from a plain miss.
    this.sendTo(left, male, right.stageBox());
    this.sendTo(right, female, left.stageBox());
  }

  /** A tap opens the door, for that body only. */
  private sendTo(door: Node, body: Node, elsewhere: Rect): void {
    const doorway = door.stageBox();
    // Opens once only: after somebody has gone in and the door is shut, taps no longer do
    // anything.
    door.once(TOUCH_END, () => {
      door.active = false;
      void AudioManager.playEffect('300_ef_door_open_lock');
    });
    this.dragSys.registerDragNode(body);
    body.on(DragSys.EventType.DRAG_NODE_END, (_body: Node, image: Node, touch: Touch) => {
      const dropped = this.dragSys.dropped(body, image);
      const errand = this.play.get('errand').getComponent(Label) as Label;
      // An inactive door is an open one. A body dropped anywhere but in its own open doorway goes
      // back; the text changes only if it was dropped at a door.
      if (door.active || !contains(doorway, touch.location)) {
        if (contains(doorway, touch.location)) errand.text = closedDoor;
        else if (contains(elsewhere, touch.location)) errand.text = wrongDoor[body.name as Body];
        return void this.dragFail(body, dropped);
      }
      dropped.destroy();
      errand.text = errandWords;
      door.active = true;
      void AudioManager.playEffect('300_ef_door_close_lock');
      // The body is not switched on again here, unlike after a failed drag; `finale` does that.
      this.inside.add(body);
      if (this.inside.size === 2) void this.finale();
    });
  }

  private async finale(): Promise<void> {
    this.play.get('errand').active = false;
    await this.wait(1);
    this.dragSys.active = false;
    const [male, female] = [this.play.get('male'), this.play.get('female')];
    // Her parts are exchanged before she is shown again.
    for (const name of ['nvren-shouq-1', 'nvren-weishengjin']) female.get(name).active = false;
    for (const name of ['nvren-shouq-2', 'dj-weishengjin']) female.get(name).active = true;
    female.active = true;
    male.active = true;
    this.roleEmote(male, 'normal');
    await this.playDialogs(...relievedLines);
    // Lightning swapped them, and swaps them back.
    this.strike(PLAY);
    await this.wait(0.5);
    await this.showEnding('succ');
  }

  /**
   * Turns the play scene into a still of the loss: everything left to do is hidden, both bodies
   * look ill and `missed` appears.
   */
  protected override onLost(): void {
    // Whoever is behind a door comes out.
    for (const name of ['male', 'female']) {
      const body = this.play.get(name);
      body.active = true;
      this.roleEmote(body, 'ill');
    }
    for (const task of ['guide', 'errand', 'box', 'item_layer']) this.play.get(task).active = false;
    this.play.get('missed').active = true;
  }
}
