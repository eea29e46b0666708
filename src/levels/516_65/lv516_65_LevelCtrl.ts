/*
 * Plays nine rounds in which she goes to one of two things and either breathes from it or is found
 * out. The class fills in steps of SwipeCtrl: selectWc judges the choice and leads on to breathe
 * and the next round, or by goWrong or floatUp to gameEnd. The state that ties it together is
 * gamestep, the index into rounds, pictures, held things, remarks and murmurs.
 */
import { type Label, type Node, type Picture, stopTweens, tween } from '../../engine';
import { CENTRE, type Stand, SwipeCtrl, type SwipeRound } from '../toolkit/families/swiping/SwipeCtrl';
import { CLOSEGUIDE, CLOSESETTIME } from '../toolkit/LevelCtrl';
import { breaction, mouthIn, Nodefadeanim, NodeMoveanim, playanim, showSplash, talk } from '../toolkit/motion';
import { LEFT, RIGHT } from '../toolkit/sides';
import { lines, murmurs, remarks } from './lines';

/** Her looks, in the order of the pictures. */
const [HOLDING, BREATHING, SCARED, SICK, PHONING, EASED] = [0, 1, 2, 3, 4, 5] as const;
/** What the crooks make of it. */
const [BORED, PUZZLED, PLEASED, CAUGHT] = [0, 1, 2, 3] as const;

type Remarks = (typeof remarks)[number];

/** How the wrong things fail her. */
type Mishap = 'shark' | 'swells' | 'pumped' | 'filthy' | 'lifts' | 'stinks' | 'shocks';

interface Round extends SwipeRound {
  /** How she looks with the right thing. */
  readonly look: number;
  /** Whether that thing gives all its air at once, and shrinks. */
  readonly empties?: boolean;
  readonly mishap: Mishap;
}

/**
 * A row's position is also its index in the other tables, so rows move together. In row 1 the
 * empty bottle is on the left and is crushed as it gives its air, while the cola on the right
 * makes her swell.
 */
const rounds: readonly Round[] = [
  { answer: RIGHT, look: BREATHING, mishap: 'shark' },
  { answer: LEFT, look: BREATHING, empties: true, mishap: 'swells' },
  { answer: RIGHT, look: BREATHING, empties: true, mishap: 'pumped' },
  { answer: RIGHT, look: BREATHING, mishap: 'filthy' },
  { answer: LEFT, look: EASED, mishap: 'lifts' },
  { answer: LEFT, look: EASED, mishap: 'lifts' },
  { answer: RIGHT, look: BREATHING, mishap: 'lifts' },
  { answer: RIGHT, look: EASED, mishap: 'stinks' },
  { answer: LEFT, look: PHONING, mishap: 'shocks' },
];

/** The round of the balloon, which would lift her: on its card stands what is in it. */
const HYDROGEN = 4;

/** She hides in a swimming pool while two crooks sit fishing at its edge, and breathes whatever comes along. One mistake, and she is seen. */
export class lv516_65_LevelCtrl extends SwipeCtrl<Round> {
  /** The right and the wrong thing of each round. */
  skin_1!: Picture[];
  skin_2!: Picture[];
  /** She without her surroundings: this part of her floats up. */
  body!: Node;
  looks!: Node;
  /** What she holds: one child for each round. */
  itemlist1!: Node;
  itemlist2!: Node;
  bubble!: Node;
  /** Swells with what should have been air. */
  belly!: Node;
  shark!: Node;
  water!: Node;
  lightning!: Node;
  /** The boss of the two crooks. */
  role2!: Node;
  /** The other crook sees everything and understands nothing. */
  helper!: Node;
  murmur!: Label;
  police!: Node;
  protected readonly rounds = rounds;
  private readonly depth = { x: 0, y: -190 };
  /**
   * Set by whichever comes first, gameEnd or onLost, and checked by both, so that a second ending
   * does not start on top of the first.
   */
  private isgameover = false;

  protected async opening(): Promise<void> {
    breaction(this.role2);
    this.reset();
    await this.playDialog(lines.search);
    await this.playDialog(lines.outOfBreath);
  }

  protected override TouchStartbill(): void {
    if (this.isCanCtrl) this.node.emit(CLOSEGUIDE);
    super.TouchStartbill();
  }

  /**
   * Ignores moves while control is off, and that includes the calls without a side in selectWc.
   */
  protected override roleMove(side?: Stand): void {
    if (this.isCanCtrl) super.roleMove(side);
  }

  protected showOptions(): void {
    this.offerAnswer(this.skin_1[this.gamestep], this.skin_2[this.gamestep]);
    this.nameAnswer('', this.gamestep === HYDROGEN ? '氢' : '');
    this.reset();
  }

  protected dropNodemvoe(): Promise<void> {
    return this.approach({ x: 0, y: 40 }, 0.6, { x: 0, y: -20 }, 1, 3);
  }

  /**
   * Three outcomes: the side of the answer lets her breathe, the other side brings the mishap, and
   * CENTRE means that she took nothing and floats up. After the last round gamestep is 9, equal to
   * rounds.length, and the game is won.
   */
  protected async selectWc(): Promise<void> {
    if (this.rolePostype === this.answer) {
      this.roleMove();
      await this.wait(0.2);
      this.playsound('lv306_16_2');
      await this.breathe();
      this.reset();
      this.gamestep++;
      if (this.gamestep < rounds.length) void this.RunGame();
      else await this.gameEnd();
      return;
    }
    this.isfail = true;
    if (this.rolePostype !== CENTRE) {
      this.roleMove();
      await this.wait(0.2);
      this.playsound('lv_106_err');
      // Has to come after roleMove above, which does nothing once control is off.
      this.isCanCtrl = false;
      await this.goWrong();
    } else {
      this.playsound('lv_106_err');
      await this.floatUp();
    }
    await this.gameEnd();
  }

  /** Back at the bottom, with empty hands and full cheeks. */
  private reset(): void {
    for (const part of [this.water, this.bubble, this.belly, this.shark, this.lightning]) part.active = false;
    this.shownode(this.itemlist1, -1);
    this.shownode(this.itemlist2, -1);
    this.shownode(this.looks, HOLDING);
    // Comes before place and angle are set, as a tween still running would move her away again.
    stopTweens(this.body);
    this.body.position = this.depth;
    this.body.angle = 0;
    this.crooks(BORED);
  }

  /**
   * One number sets both crooks, so their looks must be listed in the same order. The murmur's
   * parent shows for PUZZLED alone; breathe sets the text before calling this, or the words of the
   * round before would appear.
   */
  private crooks(look: number): void {
    this.shownode(this.role2, look);
    for (const mood of this.helper.children) talk(mood.get('mouth'), false);
    const shown = this.shownode(this.helper, look);
    if (shown && look === PUZZLED) talk(shown.get('mouth'), true);
    (this.murmur.node.parent as Node).active = look === PUZZLED;
  }

  protected override mouthOf(bubble: number): Node | null {
    if (bubble === 1) return mouthIn(this.role2);
    if (bubble === 2) return this.police.get('police/mouth');
    if (bubble === 3) return this.end.get('saved/girl/mouth');
    return this.body.get('swaying/mouth');
  }

  /**
   * The koi is there at once and faints after the remark. Things that empty switch to their second
   * picture after 0.2 and shrink at the end, and the others fade in and out. The phone fades in
   * but gives no bubble, and stays in her hand until reset.
   */
  private async breathe(): Promise<void> {
    const step = this.gamestep;
    const { look, empties } = this.round;
    const thing = this.shownode(this.itemlist1, step) as Node;
    this.shownode(thing, 0);
    this.shownode(this.looks, look);
    this.murmur.text = murmurs[step] ?? '';
    if (empties) {
      await this.wait(0.2);
      this.shownode(thing, 1);
    } else if (step > 0) await Nodefadeanim(thing);
    this.bubble.active = look !== PHONING;
    this.crooks(PUZZLED);
    await this.playDialog((remarks[step] as Remarks)[0]);
    if (look === PHONING) return;
    if (empties) return this.shrink(thing);
    if (step === 0) this.shownode(thing, 1);
    await Nodefadeanim(thing, false);
  }

  /**
   * Leaves the scale at 0, and reset does not restore it; that is enough because each thing
   * belongs to a single round.
   */
  private shrink(thing: Node): Promise<void> {
    return tween(thing).to(0.5, { scale: 0 }).run();
  }

  private async goWrong(): Promise<void> {
    const step = this.gamestep;
    const thing = this.shownode(this.itemlist2, step) as Node;
    // A function because its moment differs: the smell and the shock call it within their own case
    // and return, the rest share the call after the switch.
    const complain = () => this.playDialog((remarks[step] as Remarks)[1]);
    this.shownode(this.looks, SCARED);
    switch (this.round.mishap) {
      case 'shark':
        await Nodefadeanim(this.shark);
        break;
      case 'swells':
        await Nodefadeanim(thing);
        await this.shrink(thing);
        await playanim(this.belly);
        break;
      case 'pumped':
        void playanim(thing);
        await playanim(this.belly);
        await Nodefadeanim(thing, false);
        await this.wait(0.5);
        break;
      case 'filthy':
        this.shownode(this.looks, SICK);
        await Nodefadeanim(thing, false);
        break;
      case 'stinks':
        await Nodefadeanim(thing);
        await this.shrink(thing);
        this.shownode(this.looks, SICK);
        await complain();
        return this.rise();
      case 'shocks':
        this.body.active = false;
        this.lightning.active = true;
        return complain();
      // Takes lifts, the mishap that three rounds share. A new kind without a case of its own
      // would end up here too.
      default:
        await Nodefadeanim(thing);
    }
    await complain();
    await this.floatUp();
  }

  /**
   * The order makes the splash: the three parts are hidden, she moves up, drops and rings play
   * together, and the foam appears once the rings are done.
   */
  private async rise(): Promise<void> {
    const [foam, drops, rings] = this.water.children as [Node, Node, Node];
    this.water.active = true;
    this.shownode(this.water, -1);
    await NodeMoveanim(this.body, { x: 0, y: 215 }, 0.5, 'backInOut');
    this.crooks(PLEASED);
    this.playsound('lv516_65_up');
    void playanim(drops);
    await playanim(rings);
    foam.active = true;
  }

  private async floatUp(): Promise<void> {
    await this.rise();
    this.shownode(this.looks, SCARED);
    tween(this.body).to(0.1, { angle: 2 }).to(0.2, { angle: -2 }).forever().start();
  }

  /** Out of time is out of air. */
  protected override onLost(): void {
    if (this.isgameover) return;
    this.isgameover = true;
    this.dropNode.active = false;
    void this.floatUp();
  }

  /**
   * The end node is active with neither picture chosen while the first words are spoken; then
   * picture 1 shows the loss or picture 0 the rescue. isfail picks the branch, so it must be set
   * before the call.
   */
  protected override async gameEnd(): Promise<void> {
    if (this.isgameover) return;
    this.isgameover = true;
    this.end.active = true;
    this.node.emit(CLOSESETTIME);
    this.shownode(this.end, -1);
    if (this.isfail) {
      this.crooks(PLEASED);
      await this.playDialog(lines.catches);
      const scene = this.shownode(this.end, 1) as Node;
      const crook = scene.get('role2');
      crook.scale = 0;
      tween(crook).to(0.2, { scale: 1.3 }).start();
      await this.wait(1);
      this.playsound('lv516_65_jj');
      await playanim(scene.get('role2/zhua'));
      this.onGameFail();
      return;
    }
    this.police.active = true;
    this.crooks(CAUGHT);
    await this.playDialog(lines.stops);
    await showSplash(this);
    this.shownode(this.end, 0);
    // Time to look at the picture before anybody speaks.
    await this.wait(0.5);
    await this.playDialog(lines.isSafe);
    await this.wait(1);
    this.onGameSucc();
  }
}
