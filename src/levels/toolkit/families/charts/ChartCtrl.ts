import { Component, contains, type Node, type Picture, type ScrollView, Sprite, stopTweens, tween, write } from '../../../../engine';
import { AudioManager } from '../../../../script/manager/AudioManager';
import { areaOf, drag } from '../../drag';
import { LevelCtrl } from '../../LevelCtrl';
import { swing } from '../../motion';

/** Said of a portrait to which no line leads yet. */
const TOO_EARLY = '线还没连到这位，先放别人';

/** Room below a slot that is scrolled into sight. */
const AIR = 30;

/** A portrait in the tray, and what it does to the chart. */
export class Level_106_Icon extends Component {
  /** Its slot in the chart. */
  rect!: Node;
  icon_name = '';
  /** Lines and slots that show once it is placed: its own, which others have opened before that, and those of its relatives. */
  ShowNode: readonly Node[] = [];
  /** How it looks in its slot. */
  shown!: Picture;
  index = 0;

  init(index: number): void {
    this.index = index;
  }
}

/** A chart of people, most of them missing. Each portrait that finds its slot opens what hangs on it. */
export abstract class ChartCtrl extends LevelCtrl {
  /** The tray, and the portraits in it. */
  tray!: ScrollView;
  content!: Node;
  /** The part of the scene where the chart takes a portrait. */
  rect!: Node;
  /** What the finished chart brings. */
  finale!: Node;
  /** Says what is wrong with a drop: nobody hangs there, or nothing leads there yet. */
  remark!: Node;
  wrongWords = '';
  /** What a chart that is longer than the screen scrolls in. */
  long: ScrollView | null = null;
  /** Portraits placed so far. */
  plan = 0;

  protected readonly placingSound: string = 'lv_106_f';
  /** Seconds from the last portrait to the result. */
  protected readonly resultDelay: number = 4;
  protected override readonly wakesFinger = false;

  protected override onLoad(): void {
    super.onLoad();
    // Some bubbles hang below their speakers.
    for (const bubble of this.dialogs.children) if (bubble.scaleY < 0) Object.assign(bubble.child(0), { scaleY: -1, anchorY: 1 });
    this.content.children.forEach((item, i) => {
      const icon = item.getComponent(Level_106_Icon);
      if (!icon) return;
      icon.init(i);
      drag(this, item, {
        onto: () => (this.getbgrect(item) ? [icon.rect] : []),
        grow: 1.2,
        upward: () => this.content.width > (this.content.parent as Node).width,
        silent: true,
        picked: (held) => {
          held.get('biaoqian').active = false;
          this.playsound('ef_012_putItem', true);
        },
        miss: (hand) => this.getbgrect(item) && this.detectionerr(hand, icon),
        take: () => this.place(icon),
      });
    });
  }

  protected override start(): void {
    this.gudiemove();
    if (this.leveltextdata.length) this.scheduleOnce(() => this.showdialog(0), 1);
  }

  /** The chart shows through what is said while a portrait is on its way. */
  protected override update(): void {
    this.dialogs.opacity = this.isTouching ? 50 : 255;
  }

  private showdialog(k: number): void {
    if (!this.leveltextdata.length) return;
    AudioManager.stopAllEffects();
    this.showDialog(k);
  }

  /** Whether the portrait in the hand is over the chart, which reaches a little further to the right and upwards. */
  private getbgrect(item: Node): boolean {
    const { rect } = this;
    const { width, height } = item.get('rect');
    const area = { x: -rect.width / 2, y: -rect.height / 2, width: rect.width + 100, height: rect.height + 200 };
    const { x, y } = rect.pointOf(this.Movetarget);
    return [
      { x, y },
      { x: x + width, y: y + height },
    ].every((corner) => contains(area, corner));
  }

  private place({ index, rect: slot, icon_name, ShowNode, shown }: Level_106_Icon): void {
    const opened = ShowNode.filter(({ active }) => !active);
    for (const piece of opened) appear(piece);
    this.remark.active = false;
    this.scheduleOnce(() => this.bringIntoSight(opened), 0.6);
    this.showdialog(index + 1);
    this.playsound(this.placingSound, true);
    slot.get('empty').active = false;
    const icon = slot.get('icon').getComponent(Sprite);
    if (icon) icon.picture = shown;
    slot.scale = 1.2;
    tween(slot)
      .to(0.5, { scale: 1 }, { easing: 'backOut' })
      .call(() => {
        const plate = slot.get('biaoqian');
        plate.active = true;
        write(plate.child(0), icon_name);
        this.plan++;
        this.CheckSuccess();
      })
      .start();
    this.scheduleOnce(() => this.closeUp(), 0.05);
  }

  /** A long chart moves up as far as what has just opened reaches below it. */
  private bringIntoSight(pieces: readonly Node[]): void {
    const { long, slots } = this;
    const opened = pieces.filter((piece) => slots.includes(piece));
    if (!long || opened.length === 0) return;
    const { node: view, content } = long;
    const lowest = Math.min(...opened.map((slot) => view.pointOf(slot).y - slot.get('rect').height / 2 - AIR));
    const hidden = -view.height / 2 - lowest;
    const room = content.height - view.height;
    if (hidden > 0) long.scrollTo({ y: Math.min(1, (content.y + hidden + room / 2) / room) }, 0.6);
  }

  /** The tray has become shorter: it closes the gap at its end. */
  private closeUp(): void {
    const { content, tray } = this;
    const { x: left, width } = tray.node.rect();
    const last = Math.min(left, left + width - content.width);
    if (content.x < last) tray.scrollTo({ x: 1 }, 0.2);
  }

  /** A portrait that was dropped in the wrong place shakes, and so does the slot there. */
  private async detectionerr(hand: Node, { rect: own }: Level_106_Icon): Promise<void> {
    this.playsound('ef_012_fxc_err', true);
    write(this.remark.child(0), own.activeInTree ? this.wrongWords : TOO_EARLY);
    Object.assign(this.remark, { active: true, opacity: 255 });
    stopTweens(this.remark);
    tween(this.remark).wait(2).to(0.3, { opacity: 0 }).start();
    const finger = hand.toStage();
    const other = this.slots.find((slot) => slot.activeInTree && contains(areaOf(slot), finger));
    if (other) void swing(other);
    await tween(hand).by(0.1, { x: 20 }).by(0.1, { x: -40 }).by(0.2, { x: 20 }).run();
  }

  private get slots(): Node[] {
    return this.content.getComponentsInChildren(Level_106_Icon).map(({ rect }) => rect);
  }

  private CheckSuccess(): void {
    if (this.plan !== this.content.children.length) return;
    this.finale.active = true;
    if (this.long) showWhole(this.long);
    this.slots.forEach((slot, i) => {
      tween(slot)
        .wait(i * 0.05)
        .by(0.15, { y: 18 }, { easing: 'quadOut' })
        .by(0.3, { y: -18 }, { easing: 'bounceOut' })
        .start();
    });
    this.scheduleOnce(() => this.onGameSucc(), this.resultDelay);
  }
}

function appear(piece: Node): void {
  piece.active = true;
  piece.opacity = 0;
  piece.scale = 0.7;
  tween(piece).to(0.35, { opacity: 255 }).start();
  tween(piece).to(0.35, { scale: 1 }, { easing: 'backOut' }).start();
}

/** Steps back from a long chart until all of it is in sight. */
function showWhole(view: ScrollView): void {
  const { content, node } = view;
  view.enabled = false;
  tween(content)
    .to(0.9, { y: 0, scale: (node.height - 40) / content.height }, { easing: 'quadInOut' })
    .start();
}
