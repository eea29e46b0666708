import { contains, gameEvents, type Node } from '../../../../engine';
import { AudioManager } from '../../../../script/manager/AudioManager';
import { DragSys_306 } from '../../306/306_DragSys';
import type { Icon_306 } from '../../306/common_com/Icon_306';
import { DialogCtrl } from '../../dialogue/DialogCtrl';
import type { DialogLine } from '../../dialogue/DialogLine';
import { DialogSys } from '../../dialogue/DialogSys';
import { areaOf } from '../../drag';
import { jellyCurveanim, showOnly, swing, type Turns } from '../../motion';

/** What each of the three wears. */
const PIECES = 5;

const headShake = [
  [0.1, 6],
  [0.2, -6],
  [0.2, 6],
  [0.1, 0],
] as const satisfies Turns;

/** Three people who get dressed by the player, five things each. */
export abstract class OutfitCtrl extends DialogCtrl {
  dragSys!: DragSys_306;
  /** With a "mood" for each feeling. */
  people!: readonly Node[];
  /** The bar's picture and what lies in it, which make room for the end. */
  bar!: readonly Node[];
  end!: Node;
  /** What is said of each thing, in the order of their ids. */
  protected abstract readonly remarks: readonly DialogLine[];
  /** What each of them says to things of somebody else's. */
  protected abstract readonly refusals: readonly DialogLine[];
  private readonly worn = [0, 0, 0];

  protected override onLock(may: boolean): void {
    this.dragSys.isCanDrag = may;
  }

  protected override onLoad(): void | Promise<void> {
    const { DRAG_START, DRAG_SUCCESS, DRAG_ALL_SUCCESS, DRAG_FAIL } = DragSys_306.EventType;
    const { node } = this.dragSys;
    node.on(DRAG_START, () => void AudioManager.playEffect(AudioManager.audioName.BUTTON), this);
    node.on(DRAG_SUCCESS, this.onDragSuccess, this);
    node.on(DRAG_ALL_SUCCESS, this.celebrate, this);
    node.on(DRAG_FAIL, this.shakeHead, this);
    this.end.active = false;
    return super.onLoad();
  }

  protected override start(): void {
    this.gudiemove();
  }

  private async onDragSuccess({ id }: Icon_306): Promise<void> {
    const owner = Math.floor((id - 1) / PIECES);
    const somebody = this.people[owner] as Node;
    void AudioManager.playEffect('lv306_button');
    const count = ++this.worn[owner]!;
    const isLast = this.worn.every((each) => each === PIECES);
    const old = somebody.getChildByName(`old_${id}`);
    if (old) old.active = false;
    this.feel(owner, 'happy');
    void jellyCurveanim(somebody);
    await this.say(this.remarks[id - 1] as DialogLine);
    if (isLast) return this.onGameSucc();
    if (count === this.worn[owner]) this.rest(owner);
  }

  private celebrate(): void {
    for (const part of this.bar) part.active = false;
    this.end.active = true;
  }

  /** They stand close to each other: only one of them has the word. */
  private say(line: DialogLine): Promise<void> {
    gameEvents.emit(DialogSys.EventType.HIDE_ALL_DIALOG, true);
    return this.playDialogs(line);
  }

  /** Whoever is dressed stays happy. */
  private rest(i: number): void {
    this.feel(i, (this.worn[i] as number) < PIECES ? 'calm' : 'happy');
  }

  /** Make-up has moods, too. */
  private feel(i: number, mood: 'calm' | 'happy' | 'sad'): void {
    const somebody = this.people[i] as Node;
    for (const part of [somebody, ...somebody.children]) {
      const faces = part.getChildByName('mood');
      if (faces) showOnly(faces, mood);
    }
  }

  /** Whoever was given the wrong thing refuses it. */
  private async shakeHead({ node }: Icon_306): Promise<void> {
    const at = node.get('sprite').toStage();
    const i = this.people.findIndex((somebody) => contains(areaOf(somebody), at));
    const mood = this.people[i]?.get('mood');
    if (!mood) return;
    this.feel(i, 'sad');
    void this.say(this.refusals[i] as DialogLine);
    await swing(mood, headShake);
    this.rest(i);
  }
}
