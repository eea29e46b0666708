import { Clips, Component, clock, type Node, type Picture, Sprite, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { drag, errAnim } from '../toolkit/drag';
import { CLOSEGUIDE, CLOSESETTIME, LevelCtrl, SWITCHGUIDEHINT } from '../toolkit/LevelCtrl';
import type { Line, Said } from '../toolkit/lines';
import { breaction, jellyCurveanim, Nodefadeanim, playanim, showOnly } from '../toolkit/motion';
import { clickdragitemEvent } from '../toolkit/taps';
import { lines } from './lines';

/** Something that the woman can be handed. */
export class lv624_ItemId extends Component {
  Id = -1;
}

const CABLE = 1;
const TROUSERS = 2;
/** What she says to what she gets, from the trousers on. */
const thanks = [
  lines.takesTrousers,
  lines.takesCurtain,
  lines.takesSheet,
  lines.takesScarf,
  lines.takesTie,
  lines.takesSkirt,
  lines.takesRope,
] as const;
/** Seconds from the cable to the loss. */
const SHOCK = 2.8;
/** What each piece of the rope loses in its knot. */
const KNOT = 25;

/** A stuntwoman is filmed as she climbs down a house, on whatever the neighbours have hung out. */
export class lv624_LevelCtrl extends LevelCtrl {
  map!: Node;
  meinv!: Node;
  lajitong!: Node;
  /** The rope in the bin. */
  shengzi!: Node;
  target!: Node;
  /** By the numbers of the things, from 1: in the rope, and in the hand. */
  shengziSprite!: readonly Picture[];
  itemSprite!: readonly Picture[];
  breatheItem!: readonly Node[];
  chanegbreatheItem!: readonly Node[];
  /** Who misses the things, from number 2 on. */
  owners!: Node;
  /** Says that she has not come down yet, one piece before the end. */
  almost!: Node;
  /** The message that comes too late: she could have taken the stairs. */
  phone!: Node;

  protected override readonly wakesFinger = false;

  /** Pieces of the rope. */
  private step = 0;
  /** When the level is solved, once the rope is long enough. */
  private solved = Number.POSITIVE_INFINITY;

  private get body(): Node {
    return this.meinv.child(0);
  }
  private get head(): Node {
    return this.meinv.child(1);
  }

  protected override async start(): Promise<void> {
    this.node.emit(SWITCHGUIDEHINT, true);
    void playanim(this.meinv);
    for (const item of this.map.getComponentsInChildren(lv624_ItemId)) this.addTouchEvent(item);
    clickdragitemEvent(this, this.lajitong, () => this.openBin());
    for (const node of this.breatheItem) breaction(node);
    for (const node of this.chanegbreatheItem) tween(node).to(0.5, { scaleY: 1.22 }).to(0.5, { scaleY: 1.2 }).forever().start();
    await this.perform(() => this.playDialog(lines.borrowsCloth));
    this.gudiemove();
  }

  /** Nothing else is heard while somebody speaks. */
  override showDialog(said: Said): void {
    AudioManager.stopAllEffects();
    super.showDialog(said);
  }

  private openBin(): void {
    this.node.emit(CLOSEGUIDE);
    this.playsound('openBox', true);
    this.shownode(this.lajitong, 1);
    this.shengzi.active = true;
    void jellyCurveanim(this.shengzi);
  }

  private addTouchEvent({ node, Id }: lv624_ItemId): void {
    drag(this, node, {
      onto: this.meinv,
      grow: 1.3,
      takenSound: null,
      picked: (held) => {
        this.node.emit(CLOSEGUIDE);
        (held.getComponent(Sprite) as Sprite).picture = this.itemSprite[Id - 1] as Picture;
      },
      miss: (hand) =>
        errAnim(this, hand, {
          turns: [
            [0.1, 10],
            [0.1, -10],
            [0, 0],
          ],
          sound: 'err',
        }),
      accepts: () => Id !== CABLE || !this.isDown,
      take: () => void (Id === CABLE ? this.gameover() : this.lengthen(Id)),
    });
  }

  private async lengthen(id: number): Promise<void> {
    await this.perform(() => this.showShengzi(id));
    if (this.step === this.target.children.length) await this.gamewin();
  }

  /** Ties a thing to the end of the rope, and lets her down by it. */
  private async showShengzi(id: number): Promise<void> {
    const slot = this.target.child(this.step);
    const sprite = slot.getComponent(Sprite) as Sprite;
    // She holds on to one leg, and the other sticks out.
    if (id === TROUSERS) slot.anchorX = 0;
    this.playsound('right', true);
    sprite.picture = this.shengziSprite[id - 1] as Picture;
    const way = KNOT - slot.height;
    tween(sprite).to(0.5, { fillRange: -1 }).start();
    const owner = this.owners.children[id - TROUSERS];
    if (owner) void Nodefadeanim(owner, true, { x: 0, y: 24 });
    await tween(this.meinv).by(0.5, { y: way }).run();
    this.dialogs.child(0).y += way;
    this.showDialog(thanks[id - TROUSERS] as Line);
    this.step++;
    this.almost.active = this.step === this.target.children.length - 1;
  }

  /** She has won before the cable could have its effect. */
  private get isDown(): boolean {
    return this.solved <= clock.time + SHOCK;
  }

  private async gamewin(): Promise<void> {
    this.solved = clock.time + this.Dialogday + 1;
    for (const node of [this.meinv, this.body]) node.getComponent(Clips)?.stop();
    this.body.angle = 0;
    this.head.angle = 0;
    this.look('standing', 'delighted');
    this.node.emit(CLOSESETTIME);
    await this.wait(this.Dialogday);
    this.look('standing', 'speechless');
    void jellyCurveanim(this.phone);
    await this.wait(1);
    this.onGameSucc();
  }

  /** The cable is live. */
  private async gameover(): Promise<void> {
    this.endStory();
    this.phone.active = false;
    this.look('burnt', 'burnt');
    this.playsound('lv624_sparks', true);
    void playanim(this.map.get('diangongpo'));
    this.node.emit(CLOSESETTIME);
    await this.playDialog(lines.warnsOfCable);
    this.onGameFail();
  }

  private look(body: string, face: string): void {
    showOnly(this.body, body);
    showOnly(this.head.get('face'), face);
  }

  /** Out of time, she still hangs there, and her alarm rings. */
  protected override onLost(): void {
    if (!this.body.get('burnt').active) this.look('hanging', 'late');
  }
}
