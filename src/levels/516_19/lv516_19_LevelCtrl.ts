import { type Label, type Node, type Picture, Sprite, TOUCH_END, tween, write } from '../../engine';
import { GameGlobal } from '../../script/adapter/GameGlobal';
import { never, notYet } from '../../script/common/signs';
import { AudioManager } from '../../script/manager/AudioManager';
import { drag } from '../toolkit/drag';
import { ADDHINTLIST, LevelCtrl, UPDATEHINT } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { breaction, jellyCurveanim, mouthIn } from '../toolkit/motion';
import { customers, lines, rolePrompt, tooSlow } from './lines';

/** Hair, face, clothes and shoes as each customer wants them; the last one does not look at shoes. */
const roleCon = [
  [3, 1, 2, 3],
  [1, 3, 3, 1],
  [4, 2, 1, 2],
  [2, 1, 4],
] as const;
/** How many of each there are. */
const choices = [4, 3, 4, 4] as const;
const FACE = 1;
const LAST = 3;

/** His bubble; the others are the boss's. */
const CUSTOMER = 0;
/** Looks of the boss. */
const [FURIOUS, DELIGHTED, BUSY, STYLED] = [0, 1, 2, 3];

/** One bare robot, and four customers who each see somebody else in it. */
export class lv516_19_LevelCtrl extends LevelCtrl {
  /** The robot. */
  role!: Node;
  /** What shows the looks of hair, face, clothes and shoes: the bare look is the last child. */
  layers!: Node[];
  /** Hair that hangs behind it. */
  h_hairs!: Node;
  /** Each with "pre" and "next". */
  selectors!: Node[];
  counts!: Label[];
  resolveBtn!: Node;
  /** Each customer: neutral, unhappy, satisfied. */
  faces!: Picture[];
  heads!: Node;
  boss!: Node;
  book!: Node;
  notes!: Label[];
  /** The cabinet, and the basket in it and on the robot's arm. */
  door!: Node;
  hualan!: Node;
  worn!: Node;
  /** What the boss says when time is over. */
  tooSlow!: Node;
  /** The robots that were sold, and the vacuum cleaner that the player gets to style next after failing. */
  gallery!: Node;
  next!: Node;

  /** Number of the customer. */
  private gamestep = 0;
  private curSelect = [0, 0, 0, 0];
  private ishualan = false;
  private isgamefiall = false;

  protected override async start(): Promise<void> {
    this.node.emit(ADDHINTLIST, (GameGlobal.currLevelData?.answer ?? '').split('\n').slice(1));
    this.selectors.forEach((selector, i) => {
      for (const [name, by] of [
        ['pre', -1],
        ['next', 1],
        ['plate', 1],
      ] as const) {
        const button = selector.get(name);
        button.on(TOUCH_END, () => this.whenFree(button, () => this.select(i, by, button)));
      }
    });
    this.resolveBtn.on(TOUCH_END, () => this.whenFree(this.resolveBtn, () => void this.confirm()));
    this.door.child(0).on(TOUCH_END, this.openCabinet, this);
    breaction(this.boss, 0.96);
    this.refresh();
    await this.perform(async () => {
      await this.bossgoto(BUSY, lines.explainsJob);
      await tween(this.boss).to(1, { x: 600 }).run();
      await this.welcome();
    });
    this.gudiemove();
  }

  private async bossgoto(mood: number, line: Line): Promise<void> {
    this.shownode(this.boss, mood);
    this.boss.x = 600;
    await tween(this.boss).to(1, { x: 180 }).run();
    await this.playDialog(line);
  }

  private showface(mood: number): void {
    (this.heads.getComponent(Sprite) as Sprite).picture = this.faces[3 * this.gamestep + mood] as Picture;
  }

  /** A customer comes, and the notebook with what he wants. */
  private async welcome(): Promise<void> {
    const { heads, book, gamestep } = this;
    this.showface(0);
    heads.x = 480;
    await tween(heads).to(0.5, { x: 256 }).wait(0.5).run();
    if (gamestep > 0) this.node.emit(UPDATEHINT, gamestep);
    this.notes.forEach((note, i) => {
      note.text = rolePrompt[gamestep]?.[i] ?? '';
    });
    tween(book).to(0.5, { x: 0 }).start();
    this.showDialog(this.customer.wish);
  }

  private get customer(): (typeof customers)[number] {
    return customers[this.gamestep] as (typeof customers)[number];
  }

  private select(which: number, by: number, button: Node): void {
    const value = (this.curSelect[which] as number) + by;
    if (value < 1 || value > (choices[which] as number)) {
      never(button);
      return;
    }
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.curSelect[which] = value;
    this.refresh();
    this.closeDialog();
    if (which !== FACE) return;
    this.resolveBtn.active = true;
    this.closegudie();
  }

  private refresh(): void {
    this.curSelect.forEach((value, i) => {
      const layer = this.layers[i] as Node;
      const look = (value || layer.children.length) - 1;
      this.shownode(layer, look);
      if (i === 0) this.shownode(this.h_hairs, look);
      const [selector, count] = [this.selectors[i] as Node, this.counts[i] as Label];
      count.text = value ? `${value}` : '';
      selector.get('pre').opacity = value > 1 ? 255 : 90;
      selector.get('next').opacity = value < (choices[i] as number) ? 255 : 90;
    });
  }

  private judgeRole(): boolean {
    const right = (roleCon[this.gamestep] ?? []).every((value, i) => value === this.curSelect[i]);
    return right && (this.gamestep < LAST || this.ishualan);
  }

  private async confirm(): Promise<void> {
    this.resolveBtn.active = false;
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    await this.perform(() => this.sell());
  }

  private async sell(): Promise<void> {
    const satisfied = this.judgeRole();
    if (!satisfied) this.isgamefiall = true;
    this.showface(satisfied ? 2 : 1);
    await this.playDialog(satisfied ? this.customer.joy : this.customer.dismay);
    this.worn.active = false;
    tween(this.book).to(0.5, { x: 400 }).start();
    await tween(this.heads).to(0.5, { x: 600 }).run();
    this.curSelect = [0, 0, 0, 0];
    this.refresh();
    this.gamestep++;
    await (this.gamestep < roleCon.length ? this.welcome() : this.hearBoss());
  }

  private async hearBoss(): Promise<void> {
    if (this.isgamefiall) {
      await this.bossgoto(FURIOUS, lines.dismisses);
      this.showNext();
      await this.wait(1);
      this.onGameFail();
      return;
    }
    this.showSold();
    await this.bossgoto(DELIGHTED, lines.hires);
    this.onGameSucc();
  }

  /** After a failure only a vacuum cleaner is left to style. */
  private showNext(): void {
    for (const gone of [this.heads, this.book, this.resolveBtn, ...this.selectors]) gone.active = false;
    this.next.active = true;
  }

  /** The last robot stands there as it was sold, and the boss gets what he asks for. */
  private showSold(): void {
    this.gallery.active = true;
    this.curSelect = [...roleCon[LAST], 1];
    this.refresh();
    this.worn.active = true;
    for (const selector of this.selectors) selector.active = false;
    this.scheduleOnce(() => {
      const styled = this.shownode(this.boss, STYLED);
      if (styled) void jellyCurveanim(styled);
    }, 2.6);
  }

  /** Only the last customer wants something out of it. */
  private openCabinet(): void {
    if (this.gamestep < LAST) {
      notYet(this.door);
      return;
    }
    this.door.child(0).off(TOUCH_END, this.openCabinet, this);
    tween(this.door).by(0.5, { y: 100, opacity: -255 }).start();
    drag(this, this.hualan, {
      onto: this.role,
      take: () => {
        this.worn.active = true;
        this.ishualan = true;
      },
    });
  }

  /** The customer has left, and the boss is furious. */
  protected override onLost(): void {
    this.showNext();
    this.shownode(this.boss, FURIOUS);
    tween(this.boss).to(0.5, { x: 180 }).start();
    if (this.gamestep === roleCon.length) return;
    this.tooSlow.active = true;
    write(this.tooSlow.get('words'), tooSlow);
  }

  protected override mouthOf(bubble: number): Node | null {
    if (bubble === CUSTOMER) return this.heads.child(this.gamestep);
    return mouthIn(this.boss);
  }
}
