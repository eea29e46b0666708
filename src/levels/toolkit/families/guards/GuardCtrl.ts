import { contains, type Node, TOUCH_CANCEL, TOUCH_END, TOUCH_START, type Touch, tween } from '../../../../engine';
import { hop, never, notYet } from '../../../../script/common/signs';
import { AudioManager } from '../../../../script/manager/AudioManager';
import { DialogCtrl } from '../../dialogue/DialogCtrl';
import type { DialogLine } from '../../dialogue/DialogLine';
import { flyToSlot } from '../../finding';
import { breaction, Nodefillanim, playanim, showOnly } from '../../motion';
import { choose } from '../../taps';
import { FilePopup } from './FilePopup';

export interface Visitor {
  readonly greeting: DialogLine;
  /** What is said to each find, by its number: the guard's remark and the visitor's excuse. */
  readonly finds: readonly (readonly DialogLine[])[];
  /** Really lives here. */
  readonly resident?: boolean;
  /** What hides a find until it is tapped: its name, by the find's number. */
  readonly covers?: Readonly<Record<number, string>>;
}

/** How the guard looks; the names of his pictures. */
export type Feeling = 'calm' | 'startled' | 'stern' | 'glad' | 'beaten';

const EXPEL = 1;

/**
 * Visitors come to a guard one after another. The player reads in the files what the residents look like, finds five things
 * that are odd about each visitor, and then lets them in or sends them away.
 */
export abstract class GuardCtrl extends DialogCtrl {
  /** The visitors, and the scenes that follow when the wrong one was let in. */
  roles!: Node;
  /** Where they stand. */
  aisle!: Node;
  /** Its first clip plays when somebody is sent away. */
  window!: Node;
  /** One icon for each visitor's file, the last visitor's first. */
  file!: Node;
  filePopup!: FilePopup;
  /** The fright at the end. */
  over!: Node;
  /** Lets in, sends away. */
  btns!: Node;
  /** Points at the file; asks to compare. */
  guideNodes!: Node[];
  /** A row of finds for each visitor. */
  bottomIcon!: Node;
  guard!: Node;

  protected abstract readonly visitors: readonly Visitor[];
  /** What the guard says to a tap on the visitor before the file has been read, and where nothing is odd. */
  protected abstract readonly unread: DialogLine;
  protected abstract readonly asInFile: DialogLine;
  protected roleIndex = 0;
  protected roleNode!: Node;
  private filesOpen = false;
  /** Where the current visitor is odd, while it is searched for. */
  private spots: readonly Node[] = [];

  /** Whether a find is made when the finger comes down, or when it is lifted. */
  protected readonly findsAt: string = TOUCH_START;
  /** Seconds until somebody who was sent away is gone. */
  protected readonly expelledAfter: number = 2;

  protected override async onLoad(): Promise<void> {
    await super.onLoad();
    for (const node of [this.btns, this.bottomIcon, this.over, ...this.guideNodes]) node.active = false;
    this.file.children.forEach((icon, i, { length }) => {
      icon.active = false;
      icon.on(TOUCH_END, () => {
        if (this.filesOpen) void this.filePopup.show(length - 1 - i);
      });
    });
    await this.opening();
    for (const index of this.visitors.keys()) {
      await this.receive(index);
      if (!(await this.decide())) return;
    }
    this.onGameSucc();
  }

  /** What comes before the first visitor. */
  protected async opening(): Promise<void> {}

  protected get visitor(): Visitor {
    return this.visitors[this.roleIndex] as Visitor;
  }

  protected get fileIcon(): Node {
    return this.file.child(this.file.children.length - 1 - this.roleIndex);
  }

  protected feel(feeling: Feeling): void {
    showOnly(this.guard, feeling);
  }

  private async receive(index: number): Promise<void> {
    this.roleIndex = index;
    this.filesOpen = false;
    this.feel('calm');
    this.roleNode = this.roles.child(index).clone();
    this.aisle.addChild(this.roleNode);
    Object.assign(this.roleNode, { active: true, x: -720 });
    this.roleNode.get('body').on(TOUCH_END, this.examine, this);
    await this.roleEnter();
    await this.playTogether(this.visitor.greeting);
    Object.assign(this.fileIcon, { active: true, scale: 0 });
    tween(this.fileIcon).to(0.5, { scale: 1 }, { easing: 'backOut' }).start();
    this.filesOpen = true;
    if (index === 0) await this.showGuide_1();
    await this.findDiff();
  }

  protected async roleEnter(): Promise<void> {
    this.roleBreath(this.roleNode);
    const hops = tween(this.roleNode);
    for (let i = 0; i < 4; i++) hops.to(0.25, { y: 10 }).to(0.25, { y: 0 });
    hops.start();
    await tween(this.roleNode).to(2, { x: 0 }, { easing: 'sineOut' }).run();
  }

  protected roleBreath(role: Node): void {
    breaction(role, 1.01, { seconds: 1 });
  }

  /** The first file has to be read; when it closes, the player is told to compare. */
  private showGuide_1(): Promise<void> {
    const [toFile, toVisitor] = this.guideNodes as [Node, Node];
    const { node } = this.filePopup;
    toFile.active = true;
    node.once(FilePopup.EventType.ON_CLOSE, () => {
      toVisitor.active = true;
    });
    return new Promise((resolve) => {
      node.once(FilePopup.EventType.ON_OPEN, () => {
        toFile.active = false;
        resolve();
      });
    });
  }

  // --- the search ----------------------------------------------------------------------------------------------------

  protected override get listens(): boolean {
    return super.listens && (this.spots.length > 0 || this.btns.active);
  }

  /** Answers a tap on the visitor where there is nothing to be found, or nothing any more. */
  private examine({ location }: Touch): void {
    if (this.decided) return;
    const isUnread = (this.guideNodes[0] as Node).active;
    const isFine = this.spots.length > 0 && !this.spots.some((spot) => contains(spot.stageBox(), location));
    if (isFine) never(this.guard);
    else notYet(this.guard);
    if (isUnread) hop(this.fileIcon);
    if (this.btns.active) for (const button of this.btns.children) hop(button);
    if ((isFine || isUnread) && !this.speaks) void this.playDialogs(isUnread ? this.unread : this.asInFile);
  }

  /** Settles when all that is odd about the visitor has been found. */
  protected findDiff(): Promise<void> {
    this.bottomIcon.active = true;
    this.shownode(this.bottomIcon, this.roleIndex);
    const spots = this.roleNode.children.filter(({ name }) => name.startsWith('spot_'));
    this.spots = spots;
    const names = new Set(spots.map(({ name }) => name));
    let found = 0;
    return new Promise((resolve) => {
      for (const name of names) {
        const number = Number(name.split('_')[1]);
        const group = spots.filter((spot) => spot.name === name);
        const tapped = async (spot: Node) => {
          for (const other of group) other.off(this.findsAt);
          const isLast = ++found === names.size;
          if (isLast) this.spots = [];
          await this.beforeFind(number);
          await this.find(number, spot, group);
          if (!isLast) return;
          for (const each of spots) each.active = false;
          this.bottomIcon.active = false;
          resolve();
        };
        const listen = () => {
          for (const spot of group) spot.on(this.findsAt, () => void tapped(spot));
        };
        const cover = this.visitor.covers?.[number];
        if (cover) void this.tapOff(this.roleNode.get(cover)).then(listen);
        else listen();
      }
    });
  }

  /** A cover goes with a tap. Whoever pulls at it sees that it moves. */
  private async tapOff(cover: Node): Promise<void> {
    const stir = () => hop(cover);
    cover.on(TOUCH_CANCEL, stir);
    await new Promise<void>((resolve) => cover.once(this.findsAt, () => resolve()));
    cover.off(TOUCH_CANCEL, stir);
    await this.uncover(cover);
  }

  /** A cover slips off what it hides. */
  protected async uncover(cover: Node): Promise<void> {
    await tween(cover).by(0.5, { y: -100, opacity: -255 }, { easing: 'quadIn' }).run();
  }

  /** What a tap on a find brings to light before it is marked. */
  protected async beforeFind(_number: number): Promise<void> {}

  protected async find(number: number, spot: Node, group: readonly Node[]): Promise<void> {
    await this.mark(number, spot, group);
    await this.playTogether(...this.linesOf(number));
    this.reacts(false);
  }

  protected linesOf(number: number): readonly DialogLine[] {
    return this.visitor.finds[number - 1] ?? [];
  }

  /** Draws a ring around the find, and puts it on record. */
  protected async mark(number: number, spot: Node, group: readonly Node[]): Promise<void> {
    void AudioManager.playEffect('300_ef_findSpot');
    (this.guideNodes[1] as Node).active = false;
    this.reacts(true);
    await Promise.all(group.map((each) => Nodefillanim(each, { easing: 'quadIn' })));
    await flyToSlot(this.bottomIcon.child(this.roleIndex).child(number - 1), spot, { seconds: 0.5, settle: 0.2 });
  }

  /** Finds that are being marked or talked about. */
  private talkedOf = 0;

  /** Shows on both faces that something has been found, or that it has been talked about. */
  protected reacts(isCaught: boolean): void {
    this.talkedOf += isCaught ? 1 : -1;
    this.feel(this.talkedOf ? 'startled' : 'calm');
    this.shownode(this.roleNode.get('face'), this.talkedOf ? 1 : 0);
  }

  // --- the choice ----------------------------------------------------------------------------------------------------

  /** Says whether the player chose well; if not, the level is lost by then. */
  private async decide(): Promise<boolean> {
    this.btns.active = true;
    const choice = await choose(this.btns.children);
    await this.press(this.btns.child(choice));
    this.btns.active = false;
    this.putFileAway();
    const expels = choice === EXPEL;
    if (expels === (this.visitor.resident ?? false)) {
      await this.fail();
      return false;
    }
    this.feel(expels ? 'stern' : 'glad');
    await (expels ? this.closeWindow() : this.roleLeave());
    return true;
  }

  protected async press(_button: Node): Promise<void> {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
  }

  protected putFileAway(): void {
    const { fileIcon } = this;
    tween(fileIcon)
      .to(0.5, { scale: 0 }, { easing: 'backIn' })
      .call(() => {
        fileIcon.active = false;
      })
      .start();
  }

  /** The visitor walks on, past the guard. */
  protected async roleLeave(): Promise<void> {
    await tween(this.roleNode).to(1, { x: 720 }, { easing: 'sineIn' }).run();
    this.roleNode.destroy();
  }

  /** The visitor is sent away. */
  private async closeWindow(): Promise<void> {
    const expelled = this.roleNode;
    void AudioManager.playEffect('327_30_ef_incineration');
    void this.wait(this.expelledAfter).then(() => this.gone(expelled));
    await playanim(this.window);
  }

  protected gone(expelled: Node): void {
    expelled.destroy();
  }

  /** What a wrong choice leads to, up to `onGameFail`. */
  protected abstract fail(): Promise<void>;

  protected async scare(): Promise<void> {
    this.shownode(this.over.get('faces'), this.roleIndex);
    void AudioManager.playEffect('300_ef_jumpScare');
    await playanim(this.over);
    this.onGameFail();
  }
}
