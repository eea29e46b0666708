/*
 * Runs the duel round by round: a question, a picked reply, a hit on one of the two, a second of
 * reaction, then calm again. The hits only lower the health values; update lets the bars sink
 * after them frame by frame, so the loop doesn't wait for a bar. The third mistake ends the game
 * early, and the last round settles it either way, since its hit takes all the health that is
 * left.
 */
import { Label, type Node, type Picture, ProgressBar, Sprite, stopTweens, tween, write } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import { showOnly } from '../toolkit/motion';
import { choose } from '../toolkit/taps';
import { failure, lineOf, lines, rounds, success } from './lines';

/** Her pictures, and what is heard with them. */
const womanStates = { idle: null, anger: 'lv511_3_deg', happy: null, spill: 'lv511_3_ps', love: 'lv511_3_wa' } as const;
/**
 * Names of the pictures under his "people" node; kneeling and banished belong to the two endings.
 */
type ManState = 'idle' | 'kneels' | 'wet' | 'banished' | 'bossy';

/** She scolds, he talks back: a duel in which he wins who gives in most loudly. */
export class lv511_3_levelCtrl extends LevelCtrl {
  /** Both have their pictures in "people" and their health in "hp". */
  man!: Node;
  woman!: Node;
  cup!: Node;
  /**
   * Its children are the reply buttons, in the order of a round's replies.
   */
  answernode!: Node;
  guide!: Node;
  /** From a thunderstorm to sunshine, as her anger goes. */
  weather!: Node;
  /**
   * What his heart turns into when his bar is empty.
   */
  heart_sp!: Picture;
  /** What her anger turns into. */
  love!: Picture;
  /**
   * Health from 1 down to 0, the level towards which the bar sinks. The two counters below are the
   * whole points written beside the bars.
   */
  private enemyhp = 1;
  private playerhp = 1;
  private enemyhp_num = 7;
  private playerhp_num = 3;
  /**
   * Mistakes so far; they make her remaining losses larger.
   */
  private errcount = 0;

  protected override async start(): Promise<void> {
    this.answernode.active = false;
    this.guide.active = false;
    this.calmDown();
    for (const { people, bar } of [partsOf(this.man), partsOf(this.woman)]) {
      bar.progress = 1;
      tween(people).to(1, { scaleY: 0.98 }).to(1, { scaleY: 1 }).forever().start();
    }
    for (const [plan, { answer }] of rounds.entries()) {
      const isLast = plan === rounds.length - 1;
      this.ShowProblem(plan);
      // The position of the picked button is held against the position of the right reply.
      const right = (await this.reply(plan)) === answer;
      if (right) this.hitHer(isLast);
      else this.hitHim(isLast);
      // Has to come before the test for the last round: a wrong last answer also sets this to 0,
      // so success is reached only with a right one.
      if (this.playerhp_num === 0) return this.GameFail();
      if (isLast) return this.GameSuccess();
      this.Womanstate(right ? 'happy' : 'spill');
      this.Manstate(right ? 'bossy' : 'wet');
      await this.wait(1);
      this.calmDown();
    }
  }

  private calmDown(): void {
    this.Womanstate('idle');
    this.Manstate('idle');
  }

  /** A line whose bubble pops up, and stays until somebody else speaks. */
  private speak(k: number, seconds = 0.5): Promise<void> {
    this.showDialog(k);
    // Has to follow showDialog, or a closing still scheduled could take the bubble away too early.
    this.unschedule(this.closeDialog);
    const bubble = this.dialogs.children[lines[k]?.id as number] as Node;
    bubble.scale = 0;
    tween(bubble).to(seconds, { scale: 1 }).start();
    return this.wait(this.Dialogday);
  }

  /** An answer can be picked before she has finished. */
  private ShowProblem(plan: number): void {
    void this.speak(lineOf(plan));
    // The pointing hand helps with the first question only.
    this.guide.active = plan === 0;
    // Buttons show the short form of a reply; the full one is spoken after the pick.
    this.answernode.children.forEach((button, i) => {
      write(button.get('Label'), rounds[plan]?.replies[i]?.[0] as string);
    });
    this.answernode.active = true;
  }

  /**
   * Gives the position of the picked button, but only after his line has been spoken. The buttons
   * go before that, so a second pick can't fall into the same round.
   */
  private async reply(plan: number): Promise<number> {
    const picked = await choose(this.answernode.children);
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.guide.active = false;
    this.answernode.active = false;
    await this.speak(lineOf(plan, picked));
    this.closeDialog();
    return picked;
  }

  private hitHer(isLast: boolean): void {
    // Shares her health among the rounds not lost so far: 1/7 for a hit without mistakes, 1/6
    // after one mistake. What these shares leave over is taken by the last hit, which goes
    // straight to 0.
    this.enemyhp = isLast ? 0 : this.enemyhp - 1 / (rounds.length - this.errcount);
    this.enemyhp_num = isLast ? 0 : this.enemyhp_num - 1;
    const { hpnum, heart } = partsOf(this.woman);
    hpnum.text = `${this.enemyhp_num}`;
    // Rounds down, so the last picture appears only at health 0. With four pictures and 4/7 left,
    // 3/7 * 3 is about 1.29, which shows the picture at position 1.
    this.shownode(this.weather, Math.floor((1 - this.enemyhp) * (this.weather.children.length - 1)));
    if (isLast) tween(heart).to(0.1, { scale: 1.2 }).to(0.1, { scale: 1 }).forever().start();
  }

  private hitHim(isLast: boolean): void {
    this.errcount++;
    this.playerhp = isLast ? 0 : this.playerhp - 1 / 3;
    // Defeat is judged by this counter, because whole numbers reach 0 exactly and repeated thirds
    // may not.
    this.playerhp_num = isLast ? 0 : this.playerhp_num - 1;
    partsOf(this.man).hpnum.text = `${this.playerhp_num}`;
  }

  /**
   * Steps are per frame, not per second: losing 1/3 at 0.01 takes him about 34 frames, losing 1/7
   * at 0.005 takes her about 29.
   */
  protected override update(): void {
    if (drain(this.woman, this.enemyhp, 0.005)) runOut(this.woman, this.love);
    if (drain(this.man, this.playerhp, 0.01)) runOut(this.man, this.heart_sp);
  }

  /**
   * States whose entry is null change the picture silently.
   */
  private Womanstate(state: keyof typeof womanStates): void {
    show(this.woman, state);
    const sound = womanStates[state];
    if (sound) this.playsound(sound, true);
  }

  private Manstate(state: ManState): void {
    show(this.man, state);
    this.cup.active = state === 'bossy';
    if (!this.cup.active) return;
    // Lifted by 20 and then lowered by the same 20, so the cup ends where it was and doesn't drift
    // from round to round.
    this.cup.y += 20;
    tween(this.cup).by(0.2, { y: -20 }).start();
    this.playsound('lv511_3_gz', true);
  }

  private async GameSuccess(): Promise<void> {
    await this.wait(1);
    const { people } = partsOf(this.woman);
    // Her breathing would go on forever and could be stopped halfway, so the scale is put back to
    // 1 by hand.
    stopTweens(people);
    people.scaleY = 1;
    this.Manstate('kneels');
    this.Womanstate('love');
    await this.speak(success, 0.2);
    this.closeDialog();
    this.onGameSucc();
  }

  private async GameFail(): Promise<void> {
    await this.wait(1);
    // Whatever calm she had reached, the storm is back.
    this.shownode(this.weather, 0);
    this.Manstate('banished');
    this.Womanstate('anger');
    await this.speak(failure, 0.2);
    this.onGameFail();
  }

  /** When time runs out he is banished, too. */
  protected override onLost(): void {
    this.shownode(this.weather, 0);
    this.cup.active = false;
    this.guide.active = false;
    // Set directly and not through Womanstate, which would play the anger sound; the cup is
    // therefore hidden by hand above.
    show(this.man, 'banished');
    show(this.woman, 'anger');
  }

  protected override mouthOf(bubble: number): Node | null {
    return partsOf(bubble === 0 ? this.woman : this.man).people.get('mouth');
  }
}

/**
 * Looks the parts up by path, so both figures need the same tree under "people" and "hp".
 */
const partsOf = (one: Node) => ({
  people: one.get('people'),
  bar: one.get('hp/progress').getComponent(ProgressBar) as ProgressBar,
  heart: one.get('hp/heart'),
  hpnum: one.get('hp/hpnum').getComponent(Label) as Label,
});

/**
 * The state has to be the name of a child of "people".
 */
function show(one: Node, state: string): void {
  showOnly(one.get('people'), state);
}

/** Once a bar is empty, its heart changes and the number goes. */
function runOut(one: Node, mark: Picture): void {
  const { hpnum, heart } = partsOf(one);
  hpnum.node.active = false;
  (heart.getComponent(Sprite) as Sprite).picture = mark;
}

/** Lets a bar sink towards its value; says whether it has just run empty. */
function drain(one: Node, to: number, step: number): boolean {
  const { bar } = partsOf(one);
  if (bar.progress <= to) return false;
  bar.progress -= step;
  return bar.progress === 0;
}
