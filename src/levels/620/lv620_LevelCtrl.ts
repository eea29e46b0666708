/*
 * Runs a level in which coins dragged onto things in an office change their looks before an
 * inspector is let in. `start` lists the things, wires coins and taps, and brings the visitor to
 * the door. From then on a dropped coin passes `openSpots` and `accepts` and reaches `TouchEvent`,
 * which closes the spot and counts it, unless it is the door. The door leads to `openDoor` and
 * from there to `gameover`, where `count` decides between the two endings.
 */
import { Clips, type Node, TOUCH_END, type Touch, tween } from '../../engine';
import { hop, isTap } from '../../script/common/signs';
import { drag, errAnim } from '../toolkit/drag';
import { CLOSEGUIDE, LevelCtrl, SWITCHGUIDEHINT } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { breaction, jellyCurveanim, playanim } from '../toolkit/motion';
import { lines } from './lines';
import { lv620_itemId } from './lv620_itemId';

/**
 * These have to match the ids given to the spots in the template.
 */
const [SOFA, TEA, HEAD, MOUTH, DOOR] = [0, 1, 4, 5, 6] as const;
/** What is said about the other things, by their ids. */
const remarks: Readonly<Record<number, Line>> = {
  2: lines.writesBook,
  3: lines.watchesMirror,
  7: lines.changesLamp,
  8: lines.honoursKing,
  9: lines.countsYears,
};
/**
 * Ten things take a coin, but the door is not counted, which leaves nine.
 */
const SPOTS = 9;
/** The visitor, on his way and waiting. */
const [WALKING, STANDING] = [0, 1] as const;

/** A ghost official has made himself at home in the office, and his colleague comes to inspect it. */
export class lv620_LevelCtrl extends LevelCtrl {
  /**
   * The nodes from here on are filled in through `props` in the template, under the same names.
   */
  moveIcon!: Node;
  map!: Node;
  maozi!: Node;
  xiaoshetou!: Node;
  baoxiangui!: Node;
  heiwuchang!: Node;
  baiwuchang!: Node;
  men!: Node;
  breatheItem!: readonly Node[];
  smoke!: Node;
  /** The two of them, reconciled. */
  win!: Node;
  fail!: Node;
  baozha!: Node;

  protected override readonly wakesFinger = false;

  /**
   * Set once the cabinet has been tapped and not reset; `openSpots` reads it.
   */
  private openguizi = false;
  /** The highest id first. */
  private items: readonly lv620_itemId[] = [];
  /** Spots that are done. */
  private count = 0;

  protected override async start(): Promise<void> {
    this.node.emit(SWITCHGUIDEHINT, false);
    // With the highest id first, the mouth (5) comes before the head (4) in `openSpots`, and their
    // rects overlap.
    this.items = this.node.getComponentsInChildren(lv620_itemId).sort((a, b) => b.id - a.id);
    for (const coin of this.moveIcon.children) this.addEvent(coin);
    for (const { id, node } of this.items)
      node.get('rect').on(TOUCH_END, (touch: Touch) => {
        // A drag that ends here is no tap and must not make the thing hop.
        if (!isTap(touch)) return;
        hop(node);
        if (id === DOOR && this.count < SPOTS) this.whenFree(node, () => this.showDialog(lines.warnsOfDoor));
      });
    this.baoxiangui.get('rect').on(TOUCH_END, this.openCabinet, this);
    for (const node of this.breatheItem) breaction(node);

    // The visitor slides to x 0 of his node, which stands in the doorway, and is then swapped for
    // his standing look. The burst is started without waiting, so that it runs while the warning
    // is spoken.
    await this.perform(async () => {
      await tween(this.heiwuchang.child(WALKING)).to(2, { x: 0 }, { easing: 'sineOut' }).run();
      this.node.emit(CLOSEGUIDE);
      this.node.emit(SWITCHGUIDEHINT, true);
      this.shownode(this.heiwuchang, STANDING);
      void playanim(this.baozha);
      await this.playDialog(lines.warns);
    });
    this.gudiemove();
  }

  private openCabinet(): void {
    // Once the failed ending is up, a tap must not open the cabinet behind it.
    if (this.fail.active) return;
    this.playsound('lv620_openBox', true);
    this.node.emit(CLOSEGUIDE);
    this.shownode(this.baoxiangui, 1);
    this.openguizi = true;
  }

  private addEvent(coin: Node): void {
    drag(this, coin, {
      // Once he has seen the room, nothing can be changed any more.
      onto: () => (this.isCanCtrl ? this.openSpots : []),
      accepts: (target) => this.accepts(target),
      grow: 1.2,
      takenSound: null,
      picked: () => this.node.emit(CLOSEGUIDE),
      miss: (hand) =>
        errAnim(this, hand, {
          turns: [
            [0.1, 15],
            [0.1, -15],
            [0.1, 0],
          ],
          sound: 'lv620_err',
        }),
      take: (target) => this.TouchEvent(target.getComponent(lv620_itemId) as lv620_itemId),
    });
  }

  /** While the cabinet is shut, it takes the place of the tea in it. */
  private get openSpots(): readonly Node[] {
    // Worked out anew at each call. At the start this gives nine things plus the cabinet; once the
    // cabinet is open, all ten things without it.
    const spots = this.items.filter(({ id, Intersect }) => Intersect && (this.openguizi || id !== TEA)).map(({ node }) => node);
    return this.openguizi ? spots : [...spots, this.baoxiangui];
  }

  /**
   * Refuses just the shut cabinet, with a hop and a remark. The coin stays usable: the winning run
   * in play.ts drags coin 0 here first and then spends it on the tea.
   */
  private accepts(target: Node): boolean {
    if (target !== this.baoxiangui) return true;
    hop(target);
    this.showDialog(lines.hidesTea);
    return false;
  }

  private TouchEvent(item: lv620_itemId): void {
    const { id, node } = item;
    // Closed before anything else, so `openSpots` no longer offers this spot to another coin.
    item.Intersect = false;
    this.playsound('lv620_right', true);
    // Returns before `count` goes up, so the door does not help towards the nine.
    if (id === DOOR) {
      this.shownode(node, 1);
      this.showDialog(lines.knocks);
      void this.openDoor();
      return;
    }
    this.count++;
    // The numbers given to `shownode` are child positions, so they depend on the order of looks in
    // the template: the coffin is child 0 of the sofa, the soup child 2 of the tea.
    switch (id) {
      case SOFA:
        this.shownode(node, 0);
        this.showDialog(lines.hasCoffin);
        break;
      case TEA:
        this.shownode(node, 2);
        void jellyCurveanim(node);
        this.showDialog(lines.deniesTea);
        break;
      case HEAD:
        this.shownode(node, 1);
        this.maozi.active = true;
        // The long tongue may hang out already.
        this.xiaoshetou.active = this.items.some((other) => other.id === MOUTH && other.Intersect);
        void jellyCurveanim(this.baiwuchang);
        this.showDialog(lines.wearsHat);
        break;
      // Lips and tongue have to show together, so the children are switched one by one here. The
      // short tongue goes, as the long one takes its place.
      case MOUTH:
        node.get('lollipop').active = false;
        node.child(1).active = true;
        node.child(2).active = true;
        this.xiaoshetou.active = false;
        void playanim(this.smoke);
        this.showDialog(lines.stretchesTongue);
        break;
      // Ids without a case need an entry in `remarks`; the cast would hide a missing one.
      default:
        this.shownode(node, 1);
        void jellyCurveanim(node);
        this.showDialog(remarks[id] as Line);
    }
  }

  private async openDoor(): Promise<void> {
    this.playsound('lv620_openDoor', true);
    // Taken out from place 1 of the map and put back at 8, he stands just after the door and
    // before the shelf, so the furniture from the shelf onwards is drawn in front of him.
    this.heiwuchang.index = 8;
    this.men.opacity = 255;
    await tween(this.men).to(this.Dialogday, { opacity: 0 }).run();
    this.baozha.active = false;
    const walking = this.shownode(this.heiwuchang, WALKING) as Node;
    void playanim(walking);
    await tween(walking).to(2, { x: 350 }).run();
    walking.getComponent(Clips)?.stop();
    // Judged on his arrival, not when the door takes its coin.
    await this.gameover();
  }

  private async gameover(): Promise<void> {
    const isTidy = this.count >= SPOTS;
    // From here `onto` offers the coins no targets.
    this.isCanCtrl = false;
    if (isTidy) {
      this.win.active = true;
      await tween(this.win).to(0.1, { scale: 1 }).run();
      await this.playDialog(lines.isPraised);
    } else {
      this.fail.active = true;
      this.playsound('lv620_scare', true);
      // Child 2 is the figure that jumps out, which the template starts at scale 0.
      await tween(this.fail.child(2)).to(0.1, { scale: 1 }).run();
      await this.wait(0.4);
      await this.playDialog(lines.isCaught);
    }
    if (isTidy) this.onGameSucc();
    else this.onGameFail();
  }

  /** Out of time, he does not wait to be let in. */
  protected override onLost(): void {
    // Sets the end state of the failed ending at once, without tween or dialogue.
    this.win.active = false;
    this.fail.active = true;
    this.fail.child(2).scale = 1;
  }
}
