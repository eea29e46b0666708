/*
 * Decides what each thing does to each of the two rivals and whose mouth moves while a line is
 * spoken. The base class is given tables of lines and reactions; a reaction's `change` then alters
 * the figure through `wear`, fades or tweens, and `meanwhile` adds an effect beside it. Some
 * things unlock others, as soap does for powder. Mouths are looked up from what is visible on the
 * figure at that moment, so what a reaction shows or hides also decides which mouth speaks next.
 */
import { type Node, stopTweens, tween } from '../../engine';
import { type Reaction, RivalsCtrl } from '../toolkit/families/rivals/RivalsCtrl';
import { jellyCurveanim, Nodefadeanim, playanim } from '../toolkit/motion';
import { LEFT, RIGHT, type Side } from '../toolkit/sides';
import { lines } from './lines';

/** A demon hunter and the flower demon that he never catches. */
export class lv516_44_LevelCtrl extends RivalsCtrl {
  /** He wears the false teeth. */
  private ismouth = false;
  /** The teeth or painted lips that move while somebody speaks, in place of the usual mouth. */
  private jaw: Node | null = null;

  protected readonly opening = [lines.stopsFighting, lines.hasDateToo];
  /**
   * His refusal, then hers: the same left and right order as in `targets`.
   */
  protected readonly refusals = [lines.refusesHers, lines.refusesHis] as const;
  protected readonly joy = [lines.lovesTeeth, lines.proposes];
  protected readonly horror = [lines.isHorrified, lines.strikes];
  protected override readonly sizes = { 7: 2 };
  protected override readonly spins = [360, 720] as const;
  protected override readonly pause = 0.5;

  /**
   * The position is the number of the thing: soap is 0 and the gown 9. The calls to `open` and the
   * frog's pictures named 5, 7, 8 and 9 count in the same way, so inserting an entry shifts them
   * all. A side that is left out has no reaction, and a thrown thing has no `change`. The arrow
   * functions put off the search for nodes until the thing is used.
   */
  protected readonly reactions: readonly { readonly [side in Side]?: Reaction }[] = [
    // Soap, powder.
    { [LEFT]: { line: lines.smellsGood, change: () => this.wash() } },
    { [LEFT]: { line: lines.looksHuman, change: () => this.powder() } },
    // A pill that gives a human body, cream for a human face.
    { [RIGHT]: { line: lines.getsLegs, change: () => this.leavePot() } },
    { [RIGHT]: { line: lines.getsFace, change: () => this.wear(RIGHT, 'bald'), meanwhile: () => playanim(this.rightScene.get('petals')) } },
    // Hair tonic.
    {
      [LEFT]: { line: lines.growsBeard, mood: 'shocked', change: () => this.growBeard(), trap: true },
      [RIGHT]: { line: lines.getsHair, change: () => this.growHair() },
    },
    // False teeth, lipstick, sunglasses.
    {
      [LEFT]: { line: lines.showsTeeth, change: () => this.changeTeeth(), meanwhile: () => this.dazzle() },
      [RIGHT]: { line: lines.refusesTeeth, thrown: true },
    },
    {
      [LEFT]: { line: lines.lovesHimself, mood: 'shy', change: () => this.paintLips(), trap: true },
      [RIGHT]: { line: lines.getsMouth, mood: 'hungry', change: () => Nodefadeanim(this.role2Node.get('mouth'), false) },
    },
    {
      [LEFT]: { line: lines.looksCool, change: () => this.putOnSunglasses(), meanwhile: () => this.swagger() },
      [RIGHT]: { line: lines.refusesGlasses, thrown: true },
    },
    // Suit, gown.
    {
      [LEFT]: { line: lines.looksRich, change: () => this.wear(LEFT, 'suit'), meanwhile: () => playanim(this.leftScene.get('mother')) },
      [RIGHT]: { line: lines.refusesSuit, thrown: true },
    },
    {
      [LEFT]: { line: lines.refusesGown, thrown: true },
      [RIGHT]: { line: lines.looksNoble, change: () => this.wear(RIGHT, 'gown'), meanwhile: () => playanim(this.rightScene.get('caterpillar')) },
    },
  ];

  protected get targets(): readonly [Node, Node] {
    return [this.leftScene, this.rightScene];
  }

  /**
   * Bubble numbers are those of the lines. Bubble 5, the flower at work, falls through to null,
   * since her mouth in the opening moves by itself. Bubbles 3 and 4 need the figures already
   * standing in the couple's places.
   */
  protected override mouthOf(bubble: number): Node | null {
    const couple = this.end.get('couple');
    if (bubble === 0) return this.hers(this.role2Node);
    if (bubble === 1) return this.role1Node.get('green/speaks');
    if (bubble === 2) return this.his(this.role1Node);
    if (bubble === 3) return this.his(couple.get('role1').child(0));
    if (bubble === 4) return this.hers(couple.get('role2').child(0));
    return bubble === 6 ? this.startScene.get('role1/figure/hunter/speaks') : null;
  }

  /**
   * Painted lips win, then the old teeth, then the plain mouth.
   */
  private his(man: Node): Node {
    const painted = man.get('yany').children.find(({ active }) => active);
    const teeth = man.get('mouth');
    // `ismouth` is asked as well because the old teeth may still be active while they fade out,
    // and he already speaks with the new ones.
    return painted ?? (teeth.active && !this.ismouth ? teeth : man.get('speaks'));
  }

  /** The flower's great mouth moves all the time, so nothing has to move when she speaks. */
  private hers(woman: Node): Node | null {
    return woman.get('mouth').active ? null : woman.get('speaks');
  }

  protected override moveMouth(mouth: Node | null): void {
    // The last jaw may have been halfway, say at 0.8, when its line ended; without the reset it
    // would stay squashed.
    if (this.jaw) {
      stopTweens(this.jaw);
      this.jaw.scaleY = 1;
    }
    this.jaw = mouth && mouth.name !== 'speaks' ? mouth : null;
    // The base class gets null when a jaw takes over, so that the usual mouth does not move along
    // with it.
    super.moveMouth(this.jaw ? null : mouth);
    if (this.jaw) tween(this.jaw).to(0.2, { scaleY: 0.6 }).to(0.2, { scaleY: 1 }).forever().start();
  }

  private async wash(): Promise<void> {
    void playanim(this.leftScene.get('foam'));
    this.leftScene.get('flies').active = false;
    await this.wear(LEFT, 'green');
    // Opens the powder, but only after the green look is on, so that he cannot be powdered through
    // the mud.
    this.open(1);
  }

  private async powder(): Promise<void> {
    void playanim(this.leftScene.get('dust'));
    // The old teeth are an overlay that starts hidden; from here on `his` finds them until they
    // are replaced or hidden.
    this.role1Node.get('mouth').active = true;
    await this.wear(LEFT, 'vest');
  }

  private async leavePot(): Promise<void> {
    // Opens the cream, which is thing 3.
    this.open(3);
    this.rightScene.get('pot').active = true;
    await this.wear(RIGHT, 'flower');
  }

  private growBeard(): void {
    const beard = this.role1Node.get('lsh');
    beard.active = true;
    // Its anchor is at the top edge, so stretching from 0 to 1 lets it grow downwards from the
    // face.
    beard.scaleY = 0;
    tween(beard).to(1, { scaleY: 1 }, { easing: 'backOut' }).start();
  }

  private async growHair(): Promise<void> {
    // The two parts lie behind and in front of her body and have to appear together as one head of
    // hair.
    await Promise.all(['hair_behind', 'hair'].map((part) => Nodefadeanim(this.role2Node.get(part))));
  }

  private changeTeeth(): void {
    // Set before the fade starts, because both `his` and `paintLips` go by it.
    this.ismouth = true;
    this.role1Node.get('glint').active = true;
    void Nodefadeanim(this.role1Node.get('mouth'), false);
  }

  /** She has to close her eyes. */
  private dazzle(): void {
    void playanim(this.leftScene.get('flash'));
    // Only her `bald` look has a picture for this mood.
    void this.feel(RIGHT, 'dazzled', this.wait(1.6));
  }

  private paintLips(): void {
    // Child 0 shows lips around the new teeth, child 1 lips around the old ones.
    void Nodefadeanim(this.shownode(this.role1Node.get('yany'), this.ismouth ? 0 : 1) as Node);
  }

  private putOnSunglasses(): void {
    this.role1Node.get('mouth').active = false;
    void Nodefadeanim(this.role1Node.get('mojing2'), true, { x: 0, y: -60 });
  }

  /** Through the glasses he sees everything but the wall. */
  private async swagger(): Promise<void> {
    await this.wait(1.4);
    await tween(this.role1Node).to(0.5, { x: 56 }, { easing: 'quadIn' }).run();
    this.playsound('lv516_44_bump', true);
    void playanim(this.leftScene.get('stars'));
    void jellyCurveanim(this.catcher);
    // Not awaited, so he staggers back while dizzy: the way back takes 0.5 and the mood lasts 1.4.
    void this.feel(LEFT, 'dizzy', this.wait(1.4));
    await tween(this.role1Node).to(0.5, { x: 0 }, { easing: 'backOut' }).run();
  }
}
