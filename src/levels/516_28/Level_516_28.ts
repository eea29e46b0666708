import { type Node, type Particles, type Picture, type Place, Sprite, TOUCH_END, tween, write } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { drag } from '../toolkit/drag';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import { breaction, jellyCurveanim } from '../toolkit/motion';
import { Level_516_28_Rect } from './Level_516_28_Rect';

/**
 * A hundred million in all: in the safe, behind the scroll, behind the door, in the handbag, under the cushion, on the
 * grandmother, on the grandfather, in the vase, in the bin and in the wall.
 */
const qiandata = [88888888, 3000000, 10000, 50000, 1000000, 5000000, 1000000, 702222, 298890, 50000];
const TOTAL = 100000000;
/** The line after those for the sums. */
const OPENING = qiandata.length;
/** The line for a player who has found nearly everything, but not the largest sum. */
const SPUR = OPENING + 1;
const NEARLY_ALL = 8;

/** How a tool lies in the hand, or in its place. */
type Grip = Pick<Place, 'scale' | 'angle'>;

/** What a tool that is carried through the room is good for. */
interface Use {
  readonly held: Grip;
  /** The money that it gives access to. */
  readonly goal: Level_516_28_Rect;
  /** Whether the way to the goal is free. */
  readonly ready?: () => boolean;
  readonly open: () => void;
}

/** A room to pan through, with ten sums of money behind, under and inside things. */
export class Level_516_28 extends LevelCtrl {
  door_sprite!: Picture;
  /** The counter; its first child is the label. */
  plan!: Node;
  /** The window onto the room. */
  contents!: Node;
  /** The spot behind the crack in the wall. */
  don!: Node;
  /** The grandmother, the grandfather and their grandson. */
  lnn!: Node;
  lyy!: Node;
  xnh!: Node;
  rects!: Node[];
  /** The family's faces in the order of their bubbles, and the look that goes with each line. */
  faces!: Sprite[];
  moods!: Picture[];
  /** How the family looks, and what the old people say, when time is up. */
  relieved!: readonly Picture[];
  relief!: Node;
  /** Fly from wherever money is found. */
  coins!: Particles;
  /** Shows when all of it is there. */
  jackpot!: Node;

  private plannum = 0;
  private money = 0;
  /** The wardrobe no longer stands before the crack. */
  private isgoods8rect = false;

  protected override onLoad(): void {
    super.onLoad();
    for (const rect of this.rects) spotOf(rect).level = this;
    this.BtnOnClick();
    this.Init();
  }

  private Init(): void {
    for (const figure of [this.xnh, this.lyy, this.lnn]) breaction(figure);
    void this.perform(() => this.playDialog(OPENING)).then(() => this.gudiemove());
  }

  private BtnOnClick(): void {
    const scroll = this.thing('goods2');
    this.uncover(scroll, () => {
      scroll.active = false;
      this.spot(1).isclick = true;
    });
    const cushion = this.thing('goods5');
    this.uncover(cushion, async () => {
      await tween(cushion).by(0.5, { y: 70, opacity: -255 }).run();
      this.spot(4).isclick = true;
    });
    this.uncover(this.lnn, () => this.search(this.lnn, this.spot(5)));
    this.uncover(this.lyy, () => this.search(this.lyy, this.spot(6)));
    this.uncover(this.spot(2).node, () => this.opendoor(this.spot(2)));

    const key = this.thing('goods1');
    const safe = this.spot(0);
    this.carry(key, {
      held: { scale: 1.4, angle: -195 },
      goal: safe,
      open: () => safe.show(safe.iconnode, 2),
    });

    const wardrobe = this.thing('goods8');
    this.uncover(wardrobe, async () => {
      await tween(wardrobe).by(0.5, { x: 150 }).run();
      this.isgoods8rect = true;
    });
    const hammer = this.thing('goods9');
    const crack = this.thing('goods8_rect');
    this.carry(hammer, {
      held: { angle: 15 },
      goal: spotOf(this.don),
      ready: () => this.isgoods8rect,
      open: () => {
        crack.active = false;
      },
    });
  }

  private spot(position: number): Level_516_28_Rect {
    return spotOf(this.rects[position] as Node);
  }

  private thing(name: string): Node {
    return this.contents.get('di').get(name);
  }

  /** A tap that counts once. */
  private uncover(node: Node, open: () => unknown): void {
    const answer = () => {
      node.off(TOUCH_END, tap);
      open();
    };
    const tap = () => {
      void AudioManager.playEffect(AudioManager.audioName.BUTTON);
      this.whenFree(node, answer);
    };
    node.on(TOUCH_END, tap);
  }

  /** What a figure hides the money under is its third child. */
  private search(figure: Node, spot: Level_516_28_Rect): void {
    const cover = figure.child(2);
    cover.active = true;
    cover.opacity = 255;
    tween(cover).to(0.5, { opacity: 0, x: 0 }).start();
    spot.isclick = true;
  }

  /** The tap that opens the door must not take the money too. */
  private opendoor(spot: Level_516_28_Rect): void {
    const door = this.thing('door').getComponent(Sprite);
    if (door) door.picture = this.door_sprite;
    spot.changenode.active = true;
    this.scheduleOnce(() => {
      spot.isclick = true;
    }, 0.1);
  }

  /** A tool that is carried to its place in the room. */
  private carry(tool: Node, { held, goal, open, ready = () => true }: Use): void {
    drag(this, tool, {
      onto: goal.node,
      grow: 1,
      picked: (inHand) => Object.assign(inHand, held),
      accepts: ready,
      take: () => {
        goal.isclick = true;
        open();
      },
    });
  }

  /** The money of a spot has been taken. */
  planadd(id: number): void {
    this.coins.node.position = this.node.pointOf(this.spot(id).changenode);
    this.coins.play();
    this.addmoney(qiandata[id] ?? 0);
    this.playsound('lv306_16_2', true);
    this.plannum++;
    this.unschedule(this.spur);
    if (this.plannum >= NEARLY_ALL && this.money < TOTAL / 2) this.scheduleOnce(this.spur, this.Dialogday);
    if (this.plannum < qiandata.length) return;
    this.jackpot.active = true;
    this.scheduleOnce(() => this.onGameSucc(), this.Dialogday);
  }

  private spur(): void {
    this.showDialog(SPUR);
  }

  /** Each sum rises from where it was found. The largest one is shown larger, and for longer. */
  private addmoney(amount: number): void {
    const isMost = amount > TOTAL / 2;
    this.money += amount;
    const counter = this.plan.child(0);
    const flyer = counter.clone();
    flyer.name = '1';
    write(flyer, `+${amount}`);
    this.plan.addChild(flyer);
    write(counter, `${this.money}/${TOTAL}`);
    flyer.position = this.plan.pointOf(this.coins.node);
    flyer.scale = isMost ? 2 : 1.2;
    tween(flyer)
      .by(isMost ? 3 : 1.5, { y: 100, opacity: -255 }, { easing: 'quadIn' })
      .call(() => flyer.destroy())
      .start();
  }

  /** Once time is up, the secret of the old people is safe. */
  protected override onLost(): void {
    this.faces.forEach((face, i) => {
      face.picture = this.relieved[i] ?? null;
    });
    this.relief.active = true;
    for (const sigh of this.relief.children) void jellyCurveanim(sigh);
  }

  override showDialog(k: number): void {
    super.showDialog(k);
    this.pullFace(k);
  }

  protected override mouthOf(bubble: number): Node | null {
    return [this.xnh, this.lyy, this.lnn][bubble]?.get('role/mouth') ?? null;
  }

  /** Whoever speaks a line pulls a face, and keeps it. */
  private pullFace(k: number): void {
    const face = this.faces[this.leveltextdata[k]?.id ?? -1];
    if (face) face.picture = this.moods[k] ?? null;
  }
}

const spotOf = (node: Node): Level_516_28_Rect => node.getComponent(Level_516_28_Rect) as Level_516_28_Rect;
