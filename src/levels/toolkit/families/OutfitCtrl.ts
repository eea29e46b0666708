/*
 * Runs a dressing game on the events of a drag system. Each successful drop turns control off,
 * counts the piece for its owner, cheers that person up and waits for the remark on it. Then
 * control comes back or, once all drops are reported done, the end is shown and the level
 * succeeds. A failed drop only changes moods for a while.
 */
import type { Node } from '../../../engine';
import { DragSys_306 } from '../../../script/gameLogic/306/306_DragSys';
import type { Icon_306 } from '../../../script/gameLogic/306/common_com/Icon_306';
import { AudioManager } from '../../../script/manager/AudioManager';
import { DialogCtrl } from '../dialogue/DialogCtrl';
import type { DialogLine } from '../dialogue/DialogLine';
import { jellyCurveanim, showOnly } from '../motion';

/** What each of the three wears. */
const PIECES = 5;

/** Three people who get dressed by the player, five things each. */
export abstract class OutfitCtrl extends DialogCtrl {
  dragSys!: DragSys_306;
  /** With a "mood" for each feeling. */
  people!: readonly Node[];
  end!: Node;
  /** What is said of each thing, in the order of their ids. */
  protected abstract readonly remarks: readonly DialogLine[];
  /**
   * Pieces on each person, in the order of `people`.
   */
  private readonly worn = [0, 0, 0];
  private _isGameSuccess = false;

  /**
   * Overriding the setter alone would leave the property reading as undefined, so the getter is
   * passed on too.
   */
  override get isCanCtrl(): boolean {
    return super.isCanCtrl;
  }
  override set isCanCtrl(may: boolean) {
    super.isCanCtrl = may;
    this.dragSys.isCanDrag = may;
  }

  protected override onLoad(): void | Promise<void> {
    const { DRAG_START, DRAG_SUCCESS, DRAG_ALL_SUCCESS, DRAG_FAIL } = DragSys_306.EventType;
    const { node } = this.dragSys;
    node.on(DRAG_START, () => void AudioManager.playEffect(AudioManager.audioName.BUTTON), this);
    node.on(DRAG_SUCCESS, this.onDragSuccess, this);
    // Only noted here: `onDragSuccess` reads it after the remark, so the last piece is still
    // spoken of.
    node.on(DRAG_ALL_SUCCESS, () => (this._isGameSuccess = true), this);
    node.on(DRAG_FAIL, this.shakeHeads, this);
    this.end.active = false;
    return super.onLoad();
  }

  protected override start(): void {
    this.gudiemove();
  }

  private async onDragSuccess({ id }: Icon_306): Promise<void> {
    // Ids count from 1, five in a row for each person: id 7 gives floor(6 / 5) = 1, the second
    // person, and `remarks[6]`.
    const owner = Math.floor((id - 1) / PIECES);
    const somebody = this.people[owner] as Node;
    void AudioManager.playEffect('lv306_button');
    this.isCanCtrl = false;
    this.worn[owner]!++;
    showOnly(somebody.get('mood'), 'happy');
    void jellyCurveanim(somebody);
    await this.playDialogs(this.remarks[id - 1] as DialogLine);
    if (this._isGameSuccess) {
      this.end.active = true;
      this.onGameSucc();
      return;
    }
    // Whoever wears all five stays happy.
    if ((this.worn[owner] as number) < PIECES) showOnly(somebody.get('mood'), 'calm');
    this.isCanCtrl = true;
  }

  /** Whoever is not dressed yet did not mean that. */
  private shakeHeads(): void {
    this.people.forEach((somebody, i) => {
      if ((this.worn[i] as number) === PIECES) return;
      showOnly(somebody.get('mood'), 'sad');
      somebody.get('mood').after(1, () => {
        // Asked again, since the fifth piece may have come within that second.
        if ((this.worn[i] as number) < PIECES) showOnly(somebody.get('mood'), 'calm');
      });
    });
  }
}
