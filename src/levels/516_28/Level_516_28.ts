import {
  Label,
  type Node,
  overlaps,
  type Picture,
  type Point,
  ScrollView,
  Sprite,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_MOVE,
  TOUCH_START,
  type Touch,
  tween,
} from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import { breaction } from '../toolkit/motion';
import { Level_516_28_Rect } from './Level_516_28_Rect';

/** What each spot holds: a hundred million in all. */
const qiandata = [88888888, 3000000, 10000, 50000, 1000000, 5000000, 1000000, 702222, 298890, 50000];
const TOTAL = 100000000;

/** How a tool is held, and how it lies when it comes back. */
interface Grip {
  readonly held: { readonly scale?: number; readonly angle: number };
  readonly rest: { readonly scale?: number; readonly angle: number };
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
  lnn!: Node;
  lyy!: Node;
  xnh!: Node;
  rects!: Node[];
  private plannum = 0;
  private money = 0;
  /** The wardrobe no longer stands before the crack. */
  private isgoods8rect = false;
  private hand: number | null = null;

  protected override onLoad(): void {
    super.onLoad();
    for (const spot of this.room.getComponentsInChildren(Level_516_28_Rect)) spot.level = this;
    this.BtnOnClick();
    this.Init();
  }

  private get room(): Node {
    return this.contents.get('di');
  }

  private thing(name: string): Node {
    return this.room.get(name);
  }

  private spot(position: number): Level_516_28_Rect {
    return this.rects[position]?.getComponent(Level_516_28_Rect) as Level_516_28_Rect;
  }

  private get pan(): ScrollView {
    return this.contents.getComponent(ScrollView) as ScrollView;
  }

  private Init(): void {
    for (const figure of [this.xnh, this.lyy, this.lnn]) breaction(figure);
    this.isCanCtrl = false;
    this.showDialog(10);
    this.scheduleOnce(() => {
      this.isCanCtrl = true;
      this.gudiemove();
    }, this.Dialogday);
  }

  private BtnOnClick(): void {
    this.uncover(this.thing('goods2'), () => {
      this.thing('goods2').active = false;
      this.spot(1).isclick = true;
    });
    this.uncover(this.thing('goods5'), async () => {
      this.pan.enabled = true;
      await tween(this.thing('goods5')).by(0.5, { y: 70, opacity: -255 }).run();
      this.spot(4).isclick = true;
    });
    this.uncover(this.thing('goods8'), async () => {
      await tween(this.thing('goods8')).by(0.5, { x: 150 }).run();
      this.isgoods8rect = true;
    });
    this.uncover(this.lnn, () => this.searchFigure(this.lnn, 5));
    this.uncover(this.lyy, () => this.searchFigure(this.lyy, 6));
    this.uncover(this.spot(2).node, () => this.opendoor());

    this.carry(this.thing('goods1'), { held: { scale: 1.4, angle: -195 }, rest: { scale: 1.3, angle: -180 } }, this.spot(0).node, () => {
      this.thing('goods1').active = false;
      this.spot(0).isclick = true;
      this.spot(0).show(this.spot(0).iconnode, 2);
    });
    this.carry(this.thing('goods9'), { held: { angle: 15 }, rest: { angle: 0 } }, this.don, () => {
      this.thing('goods8_rect').active = false;
      this.thing('goods9').active = false;
      (this.don.getComponent(Level_516_28_Rect) as Level_516_28_Rect).isclick = true;
    });
  }

  /** A tap that counts once, though it clicks while the level does not listen. */
  private uncover(node: Node, open: () => unknown): void {
    const tap = () => {
      void AudioManager.playEffect1(AudioManager.audioName.BUTTON);
      if (!this.isCanCtrl) return;
      node.off(TOUCH_END, tap);
      open();
    };
    node.on(TOUCH_END, tap);
  }

  private searchFigure(figure: Node, position: number): void {
    const cover = figure.child(2);
    cover.active = true;
    cover.opacity = 255;
    tween(cover).to(0.5, { opacity: 0, x: 0 }).start();
    this.spot(position).isclick = true;
  }

  private opendoor(): void {
    const door = this.thing('door').getComponent(Sprite);
    if (door) door.picture = this.door_sprite;
    const spot = this.spot(2);
    spot.changenode.active = true;
    this.scheduleOnce(() => {
      spot.isclick = true;
    }, 0.1);
  }

  /** A tool that is carried to its place in the room; the room stands still meanwhile. */
  private carry(tool: Node, { held, rest }: Grip, goal: Node, arrive: () => void): void {
    const home: Point = tool.position;
    tool.on(TOUCH_START, (touch: Touch) => {
      void AudioManager.playEffect1(AudioManager.audioName.BUTTON);
      if (!this.isCanCtrl || this.hand !== null) return;
      this.hand = touch.finger;
      this.pan.enabled = false;
      Object.assign(tool, held);
    });
    tool.on(TOUCH_MOVE, (touch: Touch) => {
      if (this.hand !== touch.finger) return;
      tool.z = 10;
      tool.position = (tool.parent as Node).fromStage(touch.location);
    });
    const drop = (touch: Touch) => {
      if (this.hand !== touch.finger) return;
      this.hand = null;
      this.pan.enabled = true;
      tool.z = 0;
      const at = (tool.parent as Node).fromStage(touch.location);
      const hit = overlaps({ ...goal.position, width: goal.width, height: goal.height }, { ...at, width: tool.width, height: tool.height });
      const ready = goal !== this.don || this.isgoods8rect;
      if (hit && ready && !this.decided) {
        arrive();
        this.playsound('lv306_16_2', true);
        return;
      }
      this.errAnim(tool, () => Object.assign(tool, rest, { position: home }));
    };
    tool.on(TOUCH_END, drop);
    tool.on(TOUCH_CANCEL, drop);
  }

  private errAnim(node: Node, done: () => void): void {
    this.isCanCtrl = false;
    this.playsound('lv_106_err', true);
    tween(node)
      .to(0.1, { angle: 15 })
      .to(0.2, { angle: -15 })
      .to(0.1, { angle: 0 })
      .call(() => {
        this.isCanCtrl = true;
        done();
      })
      .start();
  }

  /** A spot has been found. */
  planadd(id: number): void {
    this.addmoney(id);
    this.playsound('lv306_16_2', true);
    this.plannum++;
    if (this.plannum === qiandata.length) this.scheduleOnce(() => this.onGameSucc(), this.Dialogday);
  }

  private addmoney(id: number): void {
    const amount = qiandata[id] ?? 0;
    this.money += amount;
    const counter = this.plan.child(0);
    const flyer = counter.clone();
    flyer.name = '1';
    write(flyer, `+${amount}`);
    this.plan.addChild(flyer);
    write(counter, `${this.money}/${TOTAL}`);
    flyer.y = counter.y - 100;
    tween(flyer)
      .by(1, { y: 100, opacity: -255 })
      .call(() => flyer.destroy())
      .start();
  }
}

function write(node: Node, text: string): void {
  const label = node.getComponent(Label);
  if (label) label.text = text;
}
