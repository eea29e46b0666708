/*
 * Decides what each gift does to the man on the left and the woman on the right. The base class is
 * given tables of lines and reactions, and the small methods below carry out the changes: a new
 * look, a part that fades in, an effect that flies past. Looks replace one another, while parts
 * such as hair or glasses stay on across looks. The order of the gifts matters, as some changes
 * open the next gift or remember something for a later one.
 */
import { type Node, tween } from '../../engine';
import { type Reaction, RivalsCtrl } from '../toolkit/families/rivals/RivalsCtrl';
import { jellyCurveanim, Nodefadeanim, Nodefillanim, playanim } from '../toolkit/motion';
import { LEFT, RIGHT, type Side } from '../toolkit/sides';
import { lines } from './lines';

/** Overtime has made an ox of him and a horse of her. They share an office, and nothing else. */
export class lv516_43_LevelCtrl extends RivalsCtrl {
  /**
   * Set by the cobra and read when the gown is put on, which may be several gifts later.
   */
  private bitten = false;

  protected readonly opening = [lines.stopsFighting, lines.sparesHim];
  /**
   * Ordered by who speaks, left before right: the man refuses her things, the woman refuses his.
   * The two lists below keep the same order.
   */
  protected readonly refusals = [lines.refusesHers, lines.refusesHis] as const;
  protected readonly joy = [lines.isGlad, lines.isGladToo];
  protected readonly horror = [lines.isHorrified, lines.feelsCheated];
  /**
   * The position in this list is the gift's number, which also appears in the calls to `open`, in
   * the sound names and in the dispenser's pictures 8 and 9. Inserting an entry shifts them all.
   * The changes are arrow functions, so nodes and `bitten` are read when a gift is given and not
   * while the object is being built.
   */
  protected readonly reactions: readonly { readonly [side in Side]?: Reaction }[] = [
    // Magic wand, waist belt.
    { [LEFT]: { line: lines.becomesHuman, change: () => this.becomeHuman() } },
    { [LEFT]: { line: lines.getsSlim, mood: 'shocked', change: () => this.wear(LEFT, 'slim') } },
    // A potion to stand upright, milk.
    { [RIGHT]: { line: lines.standsUpright, change: () => this.standUp() } },
    { [RIGHT]: { line: lines.looksRosy, change: () => this.wear(RIGHT, 'rosy') } },
    // Hair tonic.
    {
      [LEFT]: { line: lines.getsHair, change: () => this.appear(LEFT, 'hair') },
      [RIGHT]: { line: lines.growsBeard, mood: 'shocked', change: () => Nodefadeanim(this.role2Node.get('hz')) },
    },
    // Lipstick, cobra, ginger.
    {
      [LEFT]: { line: lines.wearsLipstick, mood: 'shocked', change: () => this.appear(LEFT, 'xcz'), trap: true },
      [RIGHT]: { line: lines.blowsKiss, mood: 'kissing', change: () => Nodefadeanim(this.role2Node.get('lips')), meanwhile: () => this.blowKiss() },
    },
    {
      [LEFT]: { line: lines.wearsCobra, mood: 'thinking', change: () => this.appear(LEFT, 'mojing2') },
      [RIGHT]: { line: lines.isBitten, mood: 'shocked', change: () => this.turnPurple() },
    },
    {
      [LEFT]: { line: lines.becomesApe, mood: 'monkey', change: () => this.appear(LEFT, 'lsh'), trap: true },
      [RIGHT]: { line: lines.getsMane, change: () => this.growHair(), meanwhile: () => this.swish() },
    },
    // Suit, gown.
    {
      [LEFT]: { line: lines.runsOff, mood: 'running', change: () => this.wear(LEFT, 'suit'), meanwhile: () => this.run() },
      [RIGHT]: { line: lines.refusesSuit, thrown: true },
    },
    {
      [LEFT]: { line: lines.refusesGown, thrown: true },
      [RIGHT]: { line: lines.looksNoble, change: () => this.dressUp(), meanwhile: () => Nodefillanim(this.rightScene.get('carpet')) },
    },
  ];

  protected get targets(): readonly [Node, Node] {
    return this.people;
  }

  /** He speaks from bubbles 2, 3 and 5, she from 1, 4 and 6: at work, while dressing up, and on their date. */
  protected override mouthOf(bubble: number): Node | null {
    const side = [2, 3, 5].includes(bubble) ? LEFT : RIGHT;
    // Bubbles 5 and 6 belong to the opening, where each figure has a single mouth. Bubble 6 gives
    // the right side, hence `role2/figure/mouth`.
    if (bubble > 4) return this.startScene.get(`role${side + 1}/figure/mouth`);
    // On the date, bubbles 3 and 4, the figure is the last child of its place in the café. Before
    // that it is the person on stage.
    const role = bubble > 2 ? this.end.get('couple').child(side).children.at(-1) : this.people[side];
    // The mouth must fit the look now worn, so the active look's name selects the mouth. The ox
    // and horse looks have no mouth of that name, and the result is then null.
    const look = role?.get('boby').children.find(({ active }) => active);
    return role?.get('mouths').getChildByName(look?.name ?? '') ?? null;
  }

  /** Lets it fade in without waiting for it. */
  private appear(side: Side, part: string): void {
    void Nodefadeanim(this.people[side].get(part));
  }

  private async becomeHuman(): Promise<void> {
    void playanim(this.leftScene.get('magic'));
    // The sparks run on their own, but the new look is awaited, so the belt is opened only once he
    // is human.
    await this.wear(LEFT, 'fat');
    this.open(1);
  }

  private async standUp(): Promise<void> {
    // The milk is opened first here, before the change of look has run.
    this.open(3);
    void playanim(this.rightScene.get('files'));
    // The pigtails lie behind the figure and are switched on at once, without a fade.
    this.role2Node.get('tou').active = true;
    await this.wear(RIGHT, 'grey');
  }

  /** It hits the one who sits opposite. */
  private async blowKiss(): Promise<void> {
    // Awaited, so that he shakes and reels when the kiss has crossed over and not when it sets
    // out.
    await playanim(this.rightScene.get('kiss'));
    void jellyCurveanim(this.role1Node);
    void this.feel(LEFT, 'struck', this.wait(1.4));
  }

  private async turnPurple(): Promise<void> {
    // Set before anything is awaited, so the flag already holds while the purple look is still
    // coming.
    this.bitten = true;
    void playanim(this.rightScene.get('snake'));
    await this.wear(RIGHT, 'purple');
  }

  private async growHair(): Promise<void> {
    // The pigtails give way to the mane, whose rear and front halves are separate nodes and fade
    // in together.
    this.role2Node.get('tou').active = false;
    await Promise.all(['hair_behind', 'hair'].map((part) => Nodefadeanim(this.role2Node.get(part))));
  }

  private swish(): void {
    // Swings only the rear half, and ends at 0 so that the hair hangs straight again after 2
    // seconds.
    tween(this.role2Node.get('hair_behind')).to(0.4, { angle: 9 }).to(0.6, { angle: -9 }).to(0.6, { angle: 9 }).to(0.4, { angle: 0 }).start();
  }

  private run(): void {
    void playanim(this.leftScene.get('dust'));
    // The first and last steps cover half the angle in half the time, 5 degrees in 0.15 against 10
    // in 0.3, which keeps the rocking even and leaves him upright.
    tween(this.role1Node)
      .to(0.15, { angle: 5 })
      .to(0.3, { angle: -5 })
      .to(0.3, { angle: 5 })
      .to(0.3, { angle: -5 })
      .to(0.3, { angle: 5 })
      .to(0.15, { angle: 0 })
      .start();
  }

  private dressUp(): Promise<void> {
    // Bitten and then dressed, she wears `purpleGown`; without the bite, `gown`.
    return this.wear(RIGHT, this.bitten ? 'purpleGown' : 'gown');
  }
}
