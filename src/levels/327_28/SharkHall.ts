/*
 * Runs the scene in the sharks' hall: a search for five things, then two questions that can end
 * the night. search turns touches on the rings into frames filled in the bar, and resolves when
 * the last find has been talked about. Two of the rings appear only after uncover has opened what
 * hides them. ask lets doTask continue after the right answer; after a wrong one breakRule never
 * settles, so nothing behind it runs.
 */
import { type Node, TOUCH_START, tween } from '../../engine';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { feel, pressed } from '../toolkit/families/shifts/Task';
import { flyToSlot } from '../toolkit/finding';
import { Nodefillanim } from '../toolkit/motion';
import { choose } from '../toolkit/taps';
import { hall } from './lines';
import { NightTask } from './NightTask';

/**
 * Places in spots of the two finds that are covered at first; they have to follow the order of the
 * rings.
 */
const TAIL = 0;
const FIN = 1;

/** Five strange things, and two offers by the strangest of all. */
export class SharkHall extends NightTask {
  item_rule!: Node;
  guide!: Node;
  /** A frame for each find. */
  bottom_bar!: Node;
  /** Rings, in the order of the frames: tail, fin, fork, fish, and something green. */
  spots!: readonly Node[];
  /** The senior's, as they should look, and as they do. */
  overalls!: Node;
  bucket!: Node;
  /** His dinner. */
  herring!: Node;
  select_1!: Node;
  select_2!: Node;

  protected override async doTask(): Promise<void> {
    const { level, role } = this;
    // Not waited for, so the rules can be opened while the line is being spoken.
    void level.say(hall.start);
    await this.showRule(this.item_rule, this.guide, 1);
    await this.search();
    level.rules.button.active = true;

    feel(role, 'sly');
    await level.say(hall.first);
    await this.ask(this.select_1, { right: 1, fright: 'runner', lines: hall.firstAnswers });
    feel(role, 'hungry');
    // Started without waiting, so the herring flies while the trainee speaks.
    void this.throwHerring();
    await level.say(hall.firstAnswers[1]);
    await level.playBlackMask(() => feel(role, 'sly'));

    await level.say(hall.second);
    await this.ask(this.select_2, { right: 0, fright: 'passenger', lines: hall.secondAnswers });
    feel(this.trainee, 'cool');
    feel(role, 'puzzled');
    await level.say(hall.secondAnswers[0]);
    level.playsound('300_ef_waterfade', true);
    await level.darken();
  }

  /** Settles when all has been found, and talked about. */
  private async search(): Promise<void> {
    const { bottom_bar, level, spots } = this;
    bottom_bar.active = true;
    void this.uncover(this.overalls, TAIL);
    void this.uncover(this.bucket, FIN);
    let found = 0;
    await new Promise<void>((resolve) => {
      for (const [i, spot] of spots.entries()) {
        spot.once(TOUCH_START, async () => {
          // Counted at the touch but checked after the talk. If the fourth and fifth rings are
          // touched quickly, found is 5 when either talk ends, and the first to end resolves; a
          // second resolve does nothing.
          found++;
          void this.mark(spot, bottom_bar.child(i));
          await level.say(hall.finds[i] ?? []);
          if (found === spots.length) resolve();
        });
      }
    });
    for (const node of [bottom_bar, ...spots]) node.active = false;
  }

  /**
   * The ring is inactive until its cover has been pressed, so the find cannot be marked before it
   * can be seen.
   */
  private async uncover(cover: Node, find: number): Promise<void> {
    await pressed(cover);
    this.level.playsound('300_ef_cloth', true);
    this.level.shownode(cover, 1);
    (this.spots[find] as Node).active = true;
    feel(this.role, 'caught');
  }

  private async mark(spot: Node, icon: Node): Promise<void> {
    this.level.playsound('300_ef_findSpot', true);
    feel(this.trainee, 'startled');
    await Nodefillanim(spot, { easing: 'cubicOut' });
    await flyToSlot(icon, spot, { scale: 1.3, seconds: 0.5 });
  }

  /** Goes on only after the right answer. */
  private async ask(
    answers: Node,
    { right, fright, lines }: { readonly right: number; readonly fright: string; readonly lines: readonly (readonly DialogLine[])[] },
  ): Promise<void> {
    // The answers are children of this node, and the place of the chosen child is compared with
    // right and also picks the lines for the fright.
    answers.active = true;
    const answer = await choose(answers.children);
    answers.active = false;
    if (answer === right) return;
    this.level.settles();
    await this.breakRule(fright, lines[answer]);
  }

  private async throwHerring(): Promise<void> {
    const { herring, role } = this;
    // The mouth lies inside the senior, so its place is first turned into the coordinates of the
    // herring's own parent, in which the tween moves.
    const to = (herring.parent as Node).pointOf(role.get('mouth'));
    herring.active = true;
    await tween(herring).to(0.8, { x: to.x, y: to.y, angle: 400 }, { easing: 'sineIn' }).run();
    herring.active = false;
    feel(role, 'full');
  }
}
