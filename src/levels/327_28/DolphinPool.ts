/*
 * Runs the pool scene from the opening talk to the fade at its end. doTask brings up one guest
 * after another and waits on the promise made by feeding; judge resolves it once the drag handlers
 * from serve report the right food on the right guest. The state they share is turn, which says
 * who is to be fed and with what, and isFeedingTime, which setClock switches on. A wrong gift, a
 * gift before the clock is set, or either answer in tempt leads to enter, where the senior comes
 * back and the scene ends in a fright.
 */
import { type Node, TOUCH_START, tween, write } from '../../engine';
import { notYet } from '../../script/common/signs';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { drag, errAnim } from '../toolkit/drag';
import { feel, pressed } from '../toolkit/families/shifts/Task';
import { choose, clickdragitemEvent } from '../toolkit/taps';
import { pool } from './lines';
import { NightTask } from './NightTask';

/**
 * The scale is set to 0 before the tween, so a paper that was open before starts from nothing
 * again. The easing overshoots a little before it rests at 1.
 */
const unfold = (paper: Node): Promise<void> => {
  paper.scale = 0;
  return tween(paper).to(0.5, { scale: 1 }, { easing: 'backOut' }).run();
};

/** Three guests want to be fed: at the right time, and each with its own food. */
export class DolphinPool extends NightTask {
  /** Hidden until the senior has gone. */
  things!: Node;
  item_rule!: Node;
  guide!: Node;
  item_news!: Node;
  news!: Node;
  clock!: Node;
  /** Night, and what the window shows once the clock says otherwise. */
  sky!: Node;
  bucket_normal!: Node;
  bucket_pink!: Node;
  meat!: Node;
  dolphin_normal!: Node;
  dolphin_pink!: Node;
  black_water!: Node;
  ef_echo!: Node;
  btns!: Node;

  /**
   * Switched on by setClock and not switched off again, so the clock has to be set just once for
   * all three guests.
   */
  private isFeedingTime = false;
  /** Whose turn it is, and what they eat. */
  private turn: { readonly guest: Node; readonly food: Node; readonly fed: () => void } | null = null;

  protected override async doTask(): Promise<void> {
    const { level } = this;
    // Control stays off through the talk and the first blackout, and returns when the senior is
    // out of sight and his things are shown.
    level.isCanCtrl = false;
    await level.say(pool.start);
    await level.playBlackMask(() => {
      this.role.active = false;
      this.things.active = true;
    });
    level.isCanCtrl = true;
    this.item_news.on(TOUCH_START, () => void this.readNews(), this);
    clickdragitemEvent(level, this.clock, () => void this.setClock());
    for (const food of [this.bucket_normal, this.bucket_pink, this.meat]) this.serve(food);
    await this.showRule(this.item_rule, this.guide, 0);
    level.rules.button.active = true;
    await level.playBlackMask(() => this.emerge(this.dolphin_normal));

    // A wrong gift does not resolve this promise, so the next guest cannot come up before this one
    // has had its own food.
    await this.feeding(this.dolphin_normal, this.bucket_normal);
    await level.playBlackMask(() => this.emerge(this.dolphin_pink));
    await this.feeding(this.dolphin_pink, this.bucket_pink);
    await level.playBlackMask(() => {
      // Back to the first child of the sky, where setClock had shown the second. isFeedingTime is
      // left alone, so judge still takes food.
      level.shownode(this.sky, 0);
      this.emerge(this.black_water);
    });
    // The turn has to be open before tempt begins, because tempt gives up when it finds no turn
    // after its talk.
    const fed = this.feeding(this.black_water, this.meat);
    void this.tempt();
    await fed;
    // The guest may be fed while the two answers are still on offer, so they are taken away here.
    this.btns.active = false;
    level.playsound('300_ef_eatL', true);
    this.ef_echo.active = true;
    await tween(this.ef_echo)
      .repeat(4, (blink) => blink.set({ opacity: 0 }).to(0.5, { opacity: 255 }).to(0.5, { opacity: 0 }))
      .run();
    await level.say(pool.thanks);
    await level.darken();
  }

  private emerge(guest: Node): void {
    for (const each of [this.dolphin_normal, this.dolphin_pink, this.black_water]) each.active = each === guest;
    this.level.playsound('300_ef_rill', true);
  }

  private async readNews(): Promise<void> {
    const content = this.news.get('content');
    this.level.playsound('327_28_ef_paper', true);
    // Hidden while the page is open, so that a second touch cannot start a second reading.
    this.item_news.active = false;
    this.news.active = true;
    await unfold(content);
    await pressed(this.news.get('bg'));
    await tween(content).to(0.5, { scale: 0 }).run();
    this.item_news.active = true;
    this.news.active = false;
  }

  /** The clock comes down from the wall, and lets itself be set. */
  private async setClock(): Promise<void> {
    const { clock, level } = this;
    const [bg, content] = [clock.get('bg'), clock.get('content')];
    // Its place on the wall is kept before the clock moves to the middle, and the last tween takes
    // it back there.
    const { x, y, scale } = clock;
    Object.assign(clock, { x: 0, y: 0, scale: 1 });
    bg.active = true;
    await unfold(content);
    await pressed(content);
    level.playsound('300_ef_findSpot', true);
    write(content.get('time'), '14:00');
    this.isFeedingTime = true;
    level.shownode(this.sky, 1);
    bg.active = false;
    tween(clock).to(0.5, { x, y, scale }).start();
  }

  /** Lets a bucket be given to any guest that is there, right or wrong, as often as one likes. */
  private serve(food: Node): void {
    const guests = [this.dolphin_normal, this.dolphin_pink, this.black_water];
    drag(this.level, food, {
      // With no turn open or control off there is nowhere to drop the food, so judge is not
      // reached.
      onto: () => (this.turn && this.level.isCanCtrl ? guests : []),
      hit: 'anchor',
      miss: (hand) => (this.turn ? errAnim(this.level, hand) : notYet(food)),
      takenSound: null,
      take: (guest) => {
        // A bucket is shown again and gets a fresh drag, ready for the next gift. The meat is
        // given once.
        if (food !== this.meat) {
          Object.assign(food, { active: true, opacity: 255 });
          this.serve(food);
        }
        this.judge(guest, food);
      },
    });
  }

  private feeding(guest: Node, food: Node): Promise<void> {
    return new Promise((fed) => {
      this.turn = { guest, food, fed };
    });
  }

  /**
   * The time is judged before the food: the right bucket for the right guest still brings the
   * fright while the clock has not been set.
   */
  private judge(guest: Node, food: Node): void {
    if (!this.isFeedingTime) void this.enter('tooEarly', pool.tooEarly);
    else if (this.turn?.guest !== guest || this.turn.food !== food) void this.enter('wrongFood');
    else {
      this.level.playsound('300_ef_findSpot', true);
      feel(guest, 'happy');
      // Resolving only queues the waiting doTask, so turn is cleared below before the next feeding
      // can fill it.
      this.turn.fed();
      this.turn = null;
    }
  }

  /** Two ways out, both of them against the rules. */
  private async tempt(): Promise<void> {
    const { level, btns } = this;
    await level.say(pool.blackWater);
    // The meat may have been given during the talk, and then there is no choice left to offer.
    if (!this.turn || level.isSettled) return;
    btns.active = true;
    const answer = await choose(btns.children);
    await this.enter(answer === 0 ? 'boss' : 'quitter', pool.answers[answer]);
  }

  /** The senior is back, and not alone: he has brought his teeth. */
  private async enter(fright: string, lines?: readonly DialogLine[]): Promise<void> {
    // Goes on only if settles() agrees, so that a wrong gift and a wrong answer do not both bring
    // him in.
    if (!this.level.settles()) return;
    this.btns.active = false;
    Object.assign(this.role, { active: true, x: -720 });
    this.showTeeth();
    await tween(this.role).to(1, { x: 0 }).run();
    await this.breakRule(fright, lines);
  }
}
