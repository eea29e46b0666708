import { Component, contains, Layout, type Node, type Point, stopTweens, TOUCH_END, tween, write } from '../../engine';
import { hop } from '../../script/common/signs';
import { areaOf, drag } from '../toolkit/drag';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { jellyCurveanim, Nodefadeanim, NodeMoveanim, showOnly, swing, type Turns } from '../toolkit/motion';
import type { Words } from './lines';

/** A thing on the tray: where it goes, and what must be there before it. */
export class Level_105_1_IconMove extends Component {
  /** One of these must be there: the bride whose garment it is, or the garment that it goes with. */
  checkNode: readonly Node[] = [];
  showNode!: Node;
  closeNode: Node | null = null;
  /** Whose it is. */
  owner = 0;
}

/** What a bride needs. */
const PIECES = 3;
/** Seconds that the ending stays before the result. */
const ENDING_TIME = 2.5;

const refused: Turns = [
  [0.1, -20],
  [0.2, 20],
  [0.2, -20],
  [0.1, 0],
];

/** Three brides of three times are dressed, one after another, from one tray. */
export class Level_105_1 extends LevelCtrl {
  /** Which of the two sets of brides. */
  id = 0;
  people!: Node;
  items!: readonly Node[];
  tray!: Node;
  /** Where things are taken, and where they count as put back. */
  rect!: Node;
  di!: Node;
  title!: Node;
  titlename!: readonly string[];
  peoplenameList!: readonly string[];
  /** What each of the brides says. */
  words!: readonly Words[];
  guide: Node | null = null;
  /** Who comes in the end. */
  ending!: Node;

  private plan = 0;
  private smallplan = 0;
  private startpos: Point = { x: 0, y: 0 };

  protected override onLoad(): void {
    super.onLoad();
    this.isCanCtrl = false;
    for (const item of this.items) this.offer(item);
    this.rect.on(TOUCH_END, () => hop(this.bride.get('ren/figure')));
    void this.UpPlan();
  }

  protected override mouthOf(bubble: number): Node {
    return this.people.child(bubble).get('ren/figure/mouth');
  }

  private get bride(): Node {
    return this.people.child(this.plan);
  }

  private get says(): Words {
    return this.words[this.plan] as Words;
  }

  private async UpPlan(): Promise<void> {
    if (this.plan === this.people.children.length) {
      await this.wait(ENDING_TIME);
      this.onGameSucc();
      return;
    }
    const { bride, title } = this;
    this.smallplan = 0;
    write(title.get('lable'), this.titlename[this.plan] as string);
    title.active = false;
    bride.get('ren').active = false;
    bride.get('nametitle').active = false;
    if (this.plan > 0) {
      this.playsound('lv105_1_1', true);
      void this.leave(this.people.child(this.plan - 1));
      Object.assign(bride, { active: true, x: 720 });
      await NodeMoveanim(bride, { x: 0, y: 0 }, 1);
    }
    await this.ShowTween(bride);
    await this.ShowStartDialog();
  }

  private async leave(bride: Node): Promise<void> {
    await NodeMoveanim(bride, { x: -720, y: 0 }, 1);
    bride.active = false;
  }

  private ShowTween(bride: Node): Promise<void> {
    const [figure, plate] = [bride.get('ren'), bride.get('nametitle')];
    Object.assign(this.title, { active: true, opacity: 100 });
    tween(this.title).to(1, { opacity: 255 }).start();
    plate.active = true;
    // It is read from top to bottom.
    write(plate.get('lable'), [...(this.peoplenameList[this.plan] as string)].join('\n'));
    // Only the old names are let down on a string.
    if (this.id === 0) {
      Object.assign(plate, { opacity: 0, y: plate.y + 50 });
      tween(plate).to(1, { opacity: 255, y: 225 }).start();
    }
    Object.assign(figure, { active: true, opacity: 0, y: -50 });
    return tween(figure).to(1, { opacity: 255, x: 0, y: 0 }).run();
  }

  private async ShowStartDialog(): Promise<void> {
    await this.playDialog(this.says.start);
    this.isCanCtrl = true;
    const { guide } = this;
    if (!guide || this.plan > 0 || this.smallplan > 0) return;
    guide.active = true;
    const light = guide.child(1);
    light.opacity = 0;
    tween(light).to(1, { opacity: 150 }).start();
  }

  private async ShowEndDialog(): Promise<void> {
    this.isCanCtrl = false;
    this.look('last', false);
    if (this.plan === this.people.children.length - 1) void this.gather();
    this.tidyTray();
    await this.playDialog(this.says.end);
    this.plan++;
    await this.UpPlan();
  }

  private offer(item: Node): void {
    const sprite = item.child(0);
    const move = item.getComponent(Level_105_1_IconMove) as Level_105_1_IconMove;
    drag(this, sprite, {
      onto: this.rect,
      hit: 'anchor',
      grow: 1,
      takenSound: 'lv105_1_2',
      // It stays on the tray until she has it.
      picked: () => {
        sprite.opacity = 255;
        this.startpos = this.Movetarget.position;
      },
      accepts: () => move.checkNode.some(({ active }) => active),
      take: () => this.wear(item, move),
      miss: (hand) => this.CurrectFunc(hand, move),
    });
  }

  private wear(item: Node, { showNode, closeNode }: Level_105_1_IconMove): void {
    // It only pales, so that the other things on the tray keep their places.
    item.opacity = 90;
    void this.change(showNode, closeNode);
    void jellyCurveanim(this.bride.get('ren/figure'));
    this.look('glad');
    void this.closeGuide();
    if (++this.smallplan === PIECES) void this.ShowEndDialog();
  }

  /** What she had on stays until the new one covers it. */
  private async change(worn: Node, old: Node | null): Promise<void> {
    await Nodefadeanim(worn);
    if (!old) return;
    await Nodefadeanim(old, false, { seconds: 0.15 });
    old.active = false;
  }

  /** What is left comes together in the middle. */
  private tidyTray(): void {
    for (const item of this.items) item.active = item.child(0).active;
    const strip = this.tray.get('strip');
    strip.getComponent(Layout)?.updateNow();
    tween(strip)
      .to(0.3, { x: -strip.width / 2 }, { easing: 'quadOut' })
      .start();
  }

  private async closeGuide(): Promise<void> {
    const { guide } = this;
    if (!guide?.active) return;
    this.guide = null;
    guide.child(0).active = false;
    stopTweens(guide);
    await tween(guide).to(1, { opacity: 0 }).run();
    guide.active = false;
  }

  /** Back over the tray it is simply put down. */
  private async CurrectFunc(hand: Node, { owner }: Level_105_1_IconMove): Promise<void> {
    const at = hand.toStage();
    if (contains(areaOf(this.di), at)) return;
    this.playsound('lv105_1_3', true);
    if (contains(areaOf(this.rect), at)) {
      this.look('cross');
      this.showDialog(this.says.no[owner - this.plan] as Line);
    }
    await swing(hand, refused);
    await NodeMoveanim(hand, this.startpos);
  }

  private look(mood: 'glad' | 'cross' | 'last', passing = true): void {
    showOnly(this.bride.get('ren/figure/mood'), mood);
    this.unschedule(this.calmDown);
    if (passing) this.scheduleOnce(this.calmDown, 1.5);
  }
  private calmDown(): void {
    showOnly(this.bride.get('ren/figure/mood'), 'calm');
  }

  /** Those who were ready long ago come back to wait with her. */
  private async gather(): Promise<void> {
    await this.wait(0.7);
    this.tray.active = false;
    this.title.active = false;
    this.bride.get('nametitle').active = false;
    [-1, 1].forEach((side, i) => {
      const other = this.people.child(i).get('ren');
      other.moveTo(this.ending.get('others'));
      Object.assign(other, { x: side * 560, y: 36, scale: 0.72 });
      void NodeMoveanim(other, { x: side * 236, y: 36 }, 0.4, 'quadOut');
    });
    this.ending.active = true;
    this.playsound(`lv105_${this.id + 1}_late`, true);
  }
}
