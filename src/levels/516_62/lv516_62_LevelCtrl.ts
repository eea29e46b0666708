/*
 * Plays a life in five swipes, where what she picks changes her clothes, the school and the
 * village news as the rounds pass. For each round showOptions sets out two cards by gamestep, then
 * selectWc has checkselect turn the swipe into a headline, an outcome picture, a change of looks
 * and a spoken line. A wrong swipe, or standing in the middle, sets isfail, which nothing here
 * resets, and gameEnd reads it to pick the ending. The child numbers used here must keep to the
 * order of the nodes in the template.
 */
import type { Label, Node, Picture } from '../../engine';
import { CENTRE, SwipeCtrl, type SwipeRound } from '../toolkit/families/swiping/SwipeCtrl';
import { CLOSEGUIDE, CLOSESETTIME } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { jellyCurveanim, Nodefadeanim } from '../toolkit/motion';
import { LEFT, RIGHT } from '../toolkit/sides';
import { blames, late, lines, news } from './lines';

interface Round extends SwipeRound {
  readonly title: string;
  /**
   * The right choice comes first whichever side it lies on; `answer` alone tells the side.
   */
  readonly names: readonly [right: string, wrong: string];
}

/**
 * The order is shared: news, joys, blames, the seasons and the outcome pairs are all looked up by
 * the same round number.
 */
export const rounds: readonly Round[] = [
  { answer: RIGHT, title: '肚子疼，怎么办', names: ['吃药', '告诉妈妈'] },
  { answer: LEFT, title: '没钱上学怎么办', names: ['助学金', '干农活'] },
  { answer: RIGHT, title: '有空闲做点什么', names: ['教书', '送外卖'] },
  { answer: RIGHT, title: '有了钱该怎么花', names: ['存起来', '炒股'] },
  { answer: LEFT, title: '想成家了，选谁', names: ['老实人', '有钱人'] },
];

/** What she says to the right choice of each round. */
const joys = [lines.isCured, lines.studies, lines.teaches, lines.saves, lines.marriesFriend] as const;

/** Five questions that a life asks, a season for each. She wears what she has chosen, and only the end adds it all up. */
export class lv516_62_LevelCtrl extends SwipeCtrl<Round> {
  /** The right and the wrong choice of each round. */
  skin_1!: Picture[];
  skin_2!: Picture[];
  titleNode!: Node;
  title!: Label;
  /** The valley, once for each round. */
  seasons!: Node;
  school!: Node;
  /** What comes of each choice: two for each round. */
  outcomes!: Node;
  loudspeaker!: Node;
  news!: Label;
  protected readonly rounds = rounds;
  /**
   * Wrong rounds leave this as it is, so the school never shrinks.
   */
  private rightcount = 0;

  protected async opening(): Promise<void> {
    await this.walkIn();
    await this.playDialog(lines.wantsOut);
  }

  protected override TouchStartbill(): void {
    if (this.isCanCtrl) this.node.emit(CLOSEGUIDE);
    super.TouchStartbill();
  }

  /**
   * Her body, head, cap and bowls sit in an inner node also called `role`, beside her shadow,
   * hence the double step in the path.
   */
  private part(name: string): Node {
    return this.role.get(`role/${name}`);
  }

  protected showOptions(): void {
    const { title, names } = this.round;
    this.offerAnswer(this.skin_1[this.gamestep], this.skin_2[this.gamestep]);
    this.nameAnswer(...names);
    this.title.text = title;
    this.titleNode.active = true;
    this.shownode(this.outcomes, -1);
    // The first season is already visible in the template. Later ones fade in over those before,
    // which stay on.
    if (this.gamestep > 0) void Nodefadeanim(this.seasons.child(this.gamestep));
  }

  protected dropNodemvoe(): Promise<void> {
    return this.approach({ x: 0, y: 190 }, 0.6, { x: 0, y: 145 }, 1, 3);
  }

  /**
   * gamestep moves on only when the last word has been spoken, because checkselect and showOptions
   * both look things up by it.
   */
  protected async selectWc(): Promise<void> {
    await this.checkselect();
    this.gamestep++;
    if (this.gamestep === rounds.length) this.titleNode.active = false;
    await this.next();
  }

  private async checkselect(): Promise<void> {
    const [step, side] = [this.gamestep, this.rolePostype];
    const right = side === this.answer;
    this.playsound(right ? 'lv306_16_2' : 'lv_106_err');
    // The headlines of a round stand in the order right, wrong, none, so a wrong swipe in round 1
    // reads news[1][1].
    this.announce(news[step]?.[right ? 0 : side === CENTRE ? 2 : 1] ?? '');
    if (!right) this.isfail = true;
    if (side === CENTRE) {
      if (step === 3) {
        this.shownode(this.part('boby'), 0);
        this.shownode(this.part('tummy'), 2);
      }
      // Without a choice there is no outcome to show and no change of school, so the rest is
      // skipped.
      return this.playDialog(lines.regrets);
    }
    // The bowls must be hidden before the change below, since settle turns them on again in the
    // last round.
    this.part('tummy').active = false;
    if (right) {
      // Counted up first, because child 0 is the school before any right answer.
      this.shownode(this.school, ++this.rightcount);
      this.changeForGood(step);
    } else this.changeForBad(step);
    // Outcomes lie in pairs, right before wrong: a wrong choice in round 2 shows child 2 * 2 + 1 =
    // 5. It is then placed on the side she did not go to.
    const outcome = this.shownode(this.outcomes, 2 * step + (right ? 0 : 1)) as Node;
    outcome.x = side === LEFT ? 190 : -190;
    void Nodefadeanim(outcome);
    await this.playDialog(right ? (joys[step] as Line) : lines.regrets, side);
  }

  /** Only she speaks, wherever she is. */
  protected override mouthOf(): Node | null {
    // While the end is hidden she is the one on the path. Afterwards the speaker is the copy put
    // into the sty, or the figure in the city.
    if (!this.end.active) return this.part('mouth');
    return this.isfail ? this.end.get('stuck/roleNode').child(0).get('role/mouth') : this.end.get('out/herself/mouth');
  }

  protected override onLost(): void {
    this.announce(late);
  }

  /** The whole village hears of it. */
  private announce(text: string): void {
    this.news.text = text;
    void jellyCurveanim(this.loudspeaker);
  }

  private changeForGood(step: number): void {
    if (step === 0) void Nodefadeanim(this.part('head').child(0), false);
    if (step === 1) this.shownode(this.part('boby'), 1);
    if (step === 2) {
      this.shownode(this.part('boby'), 3);
      this.shownode(this.part('tummy'), 1);
    }
    this.settle(step);
  }

  private changeForBad(step: number): void {
    // Round 1 gives cap 0, body 2 and head 1; round 2 gives cap 1, body 4 and head 2. Other wrong
    // rounds leave her clothes alone.
    if (step === 1 || step === 2) {
      this.shownode(this.part('cap'), step - 1);
      this.shownode(this.part('boby'), 2 * step);
      this.shownode(this.part('head'), step);
    }
    if (step === 2) this.shownode(this.part('tummy'), 0);
    this.settle(step);
  }

  /** New clothes make her wobble, and so does the wedding feast. */
  private settle(step: number): void {
    if (step === 1 || step === 2 || step === 4) void jellyCurveanim(this.role);
    if (step === 4) this.part('tummy').active = true;
  }

  protected override async gameEnd(): Promise<void> {
    // The end has to be active before anyone speaks, or mouthOf would move the mouth of the hidden
    // scene behind it.
    this.end.active = true;
    this.node.emit(CLOSESETTIME);
    const scene = this.shownode(this.end, this.isfail ? 1 : 0) as Node;
    if (this.isfail) {
      this.createrole(scene.get('roleNode')).get('role/head').child(1).active = true;
      const { round, side } = this.slip;
      // blames has one entry for each round and a last one for having made no choice, so the
      // middle takes the last and a wrong swipe takes its round.
      await this.playDialog((side === CENTRE ? blames.at(-1) : blames[round]) as Line);
      this.onGameFail();
    } else {
      await this.playDialog(lines.gotOut);
      this.onGameSucc();
    }
  }
}
