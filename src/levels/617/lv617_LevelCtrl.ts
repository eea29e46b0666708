/*
 * Runs the level from the drag of shouji onto gebulin to the verdict. The drag starts story, which
 * goes through the five rounds of offers in turn, each waiting for a choice, an animation and a
 * change of his looks before the next. The rounds hang together through upset, figure and face:
 * what one pick leaves there decides which body, head place or hair a later one uses, so their
 * order cannot be changed freely. win counts the right picks, and gameover asks for as many as
 * there are rounds.
 */
import { type Node, type Point, Sprite, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { drag, errAnim } from '../toolkit/drag';
import { CLOSEGUIDE, LevelCtrl, SWITCHGUIDEHINT } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { breaction, jellyCurveanim, mouthIn, Nodefadeanim, playanim, showOnly, showSplash } from '../toolkit/motion';
import { choose } from '../toolkit/taps';
import { lines, offers, type Pick, prompts } from './lines';

/** His bodies. */
const [SLIM, STRONG, SUIT, CANE, UNIFORM, SWEATER, FAT_UNIFORM, FAT_SUIT] = [1, 2, 3, 4, 5, 6, 7, 8] as const;
/** What a drink does to him: a child of the slim body and of the cane. */
const [TREMBLING, BURNING] = [0, 1] as const;
/** His heads. Each of the later ones can have three sorts of hair. */
const [USUAL, HORRIFIED, SWOLLEN, STEPPED_ON, HANDSOME] = [0, 1, 2, 3, 4] as const;
const [WIRED, FOAMING, SLICK] = [0, 1, 2] as const;
/** Where heads sit on the bodies that are not like his own. */
const necks = {
  strong: 0,
  slim: 1,
  uniform: 3,
  fatSuit: { [STEPPED_ON]: 4, [HANDSOME]: 5, [SWOLLEN]: 6 },
  fatUniform: { [SWOLLEN]: 7, [STEPPED_ON]: 8, [HANDSOME]: 9 },
} as const;
/** Places and effects: the swarm, the slap, where is drunk, where hair is done, the belly, the face, sparks, a gulp. */
const [SWARM, SLAP, LIPS, HAIR, BELLY, FACE, SPARKS, GULP] = [0, 1, 2, 3, 4, 5, 6, 7] as const;

/** A goblin whose wife no longer lets him in becomes another man, with whatever lies about. */
export class lv617_LevelCtrl extends LevelCtrl {
  shouji!: Node;
  gebulin!: Node;
  meizi!: Node;
  men!: Node;
  choositem!: Node;
  headPos!: Node;
  showtarget!: Node;
  itemanimation!: Node;
  breathnode!: readonly Node[];
  /** The two of them, reconciled. */
  baonvzai!: Node;
  /** She at the upstairs window, and what she thinks of him now. */
  watching!: Node;
  /** A night on the doorstep. */
  lockedOut!: Node;

  protected override readonly wakesFinger = false;

  /**
   * Kept after the drink because the cane body, picked a round later, has to show the same effect
   * on its own children; milk leaves it null.
   */
  private upset: typeof TREMBLING | typeof BURNING | null = null;
  /**
   * Set by beef or burger; ganzhe leaves it null, and then no clothes fit in wear.
   */
  private figure: 'shuaige' | 'pang' | null = null;
  /**
   * The start value is replaced by whichever pick the third round brings, before doHair and wear
   * read it.
   */
  private face: typeof SWOLLEN | typeof STEPPED_ON | typeof HANDSOME = SWOLLEN;
  /** Right picks. */
  private win = 0;

  private get hand(): Node {
    return this.gebulin.child(0);
  }
  private get body(): Node {
    return this.gebulin.child(1);
  }
  private get head(): Node {
    return this.gebulin.child(2);
  }

  protected override async start(): Promise<void> {
    this.node.emit(SWITCHGUIDEHINT, false);
    this.shoujiMove();
    for (const node of this.breathnode) breaction(node);
    await this.perform(() => this.playDialog(lines.complains));
    this.gudiemove();
    this.node.emit(SWITCHGUIDEHINT, true);
  }

  private shoujiMove(): void {
    drag(this, this.shouji, {
      onto: this.gebulin,
      grow: 1.2,
      takenSound: null,
      picked: () => this.node.emit(CLOSEGUIDE),
      miss: (hand) =>
        errAnim(this, hand, {
          turns: [
            [0.1, 15],
            [0.1, -15],
            [0, 0],
          ],
          sound: 'lv617_err',
          cuts: true,
        }),
      take: () => void this.story(),
    });
  }

  /** He sees himself, and makes five decisions. */
  private async story(): Promise<void> {
    this.shownode(this.hand, 1);
    this.shownode(this.head, HORRIFIED);
    this.playsound('lv617_right');
    await this.playDialog(lines.seesMonster);
    this.shownode(this.hand, 0);
    // drink changes the faces under usual, so this head has to be back before the first round.
    this.shownode(this.head, USUAL);
    for (const step of offers.keys()) await this.showStep(step);
    await this.gameover();
  }

  private async showStep(step: number): Promise<void> {
    const { choositem } = this;
    this.showDialog(prompts[step] as Line);
    const panel = this.shownode(choositem, step) as Node;
    choositem.active = true;
    choositem.opacity = 255;
    choositem.y = -570;
    tween(choositem).to(0.3, { y: -290 }).start();
    const picked = panel.child(await choose(panel.children));
    this.node.emit(CLOSEGUIDE);
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    // Not awaited: the cards take two seconds to fade while the copy flies. The pause at the end
    // of the round has to outlast that, or the fade would still be running when the next round
    // sets the opacity to 255; coffee takes 0.3 and then waits 2.
    void this.hidechoositem(panel, picked);
    await this.itemAnim(picked);
    this.playsound('lv617_right');
    // changeState tells whether the pick was right by raising win or not, so the count before it
    // is kept.
    const { win } = this;
    const line = this.changeState(picked.name as Pick);
    showOnly(this.watching, this.opinion(this.win > win, step));
    // A round adds at most one, so after a mistake win can no longer pass step and the verdict
    // stays: one wrong in three rounds leaves 2 <= 2.
    this.men.get('leaf/verdict').active = this.win <= step;
    // Clothes are looked at for as long as the last line takes, whether he has something to say or not.
    if (line !== null) await this.playDialog(line);
    else await this.wait(step === offers.length - 1 ? this.Dialogday : 2);
    choositem.active = false;
  }

  /** What she thinks of the latest pick. After one mistake she stays suspicious of all the right ones. */
  private opinion(isRight: boolean, step: number): string {
    if (!isRight) return 'appalled';
    return this.win > step ? 'pleased' : 'suspicious';
  }

  private async hidechoositem(panel: Node, picked: Node): Promise<void> {
    // The other cards are left where they end up, since a panel is shown in one round.
    for (const other of panel.children) if (other !== picked) tween(other).to(0.5, { y: -280 }).start();
    await this.wait(1);
    await tween(this.choositem).to(1, { opacity: 0 }).run();
  }

  /** A copy of what was picked flies to where it does its work. */
  private async itemAnim(picked: Node): Promise<void> {
    const { showtarget } = this;
    const id = picked.name as Pick;
    const shown = picked.child(0);
    const space = showtarget.parent as Node;
    const to = (place: number): Point => space.pointOf(this.itemanimation.child(place));
    (showtarget.getComponent(Sprite) as Sprite).picture = shown.getComponent(Sprite)?.picture ?? null;
    // The same node serves all rounds, so what an earlier pick left is undone here, such as the
    // -60 degrees of a drink.
    Object.assign(showtarget, { active: true, opacity: 255, angle: 0, scale: 1, position: space.pointOf(shown) });
    switch (id) {
      case 'niulai':
      case 'cafe':
      case 'water':
        showtarget.position = to(LIPS);
        await tween(showtarget).to(0.3, { angle: -60 }).run();
        break;
      case 'xifashui':
      case 'dian':
        showtarget.position = to(HAIR);
        await tween(showtarget).by(0.3, { y: 100 }).by(0.3, { y: -100 }).run();
        await this.effect(SPARKS);
        break;
      case 'pixie':
        await tween(showtarget)
          .to(0.3, { ...to(FACE), scaleX: -1, angle: 90 })
          .run();
        break;
      case 'mifeng':
      case 'shouzhang': {
        // Bees and massage are shown by effects of their own, so the flying copy gives way to them
        // for 1.5 or 0.5 seconds.
        showtarget.active = false;
        const stings = id === 'mifeng';
        const effect = this.itemanimation.child(stings ? SWARM : SLAP);
        this.playsound(stings ? 'lv617_buzz' : 'lv617_slap', true);
        effect.active = true;
        await this.wait(stings ? 1.5 : 0.5);
        effect.active = false;
        break;
      }
      default:
        await tween(showtarget).to(0.3, to(BELLY)).run();
    }
    showtarget.active = false;
  }

  private async effect(which: number): Promise<void> {
    const node = this.itemanimation.child(which);
    await playanim(node);
    node.active = false;
  }

  /** What a pick makes of him, and what he says about it. */
  private changeState(id: Pick): Line | null {
    switch (id) {
      case 'niulai':
        this.win++;
        return this.drink(id, null);
      case 'cafe':
        return this.drink(id, TREMBLING);
      case 'water':
        this.drink(id, BURNING);
        return lines.burns;
      case 'hanbao':
        // The body stays as it is for now; wear turns pang into one of the fat bodies.
        this.figure = 'pang';
        void this.effect(GULP);
        return lines.isFull;
      case 'niupai':
        this.win++;
        this.figure = 'shuaige';
        // The usual head is still on in this round; the head chosen in the next gets its place in
        // changeHead.
        this.setNeck(USUAL, necks.strong);
        return this.grow(STRONG);
      case 'ganzhe':
        void this.effect(GULP);
        this.upsetBody(CANE);
        return this.grow(CANE);
      case 'mifeng':
        this.changeHead(SWOLLEN);
        return lines.isStung;
      case 'pixie':
        return this.changeHead(STEPPED_ON);
      case 'shouzhang':
        this.win++;
        return this.changeHead(HANDSOME);
      case 'xifashui':
        this.doHair(FOAMING);
        return lines.foams;
      case 'dian':
        this.doHair(WIRED);
        return lines.isShocked;
      case 'qiaokeli':
        this.win++;
        this.doHair(SLICK);
        return lines.slicksBack;
      // The cases above leave the three kinds of clothes, which is how id fits the narrower type
      // of wear.
      default:
        return this.wear(id);
    }
  }

  private drink(id: Pick, upset: typeof this.upset): null {
    this.upset = upset;
    this.hand.active = false;
    showOnly(this.head.get('usual/drunk'), id);
    this.upsetBody(SLIM);
    void this.effect(GULP);
    return this.grow(SLIM);
  }

  /** Shows on a body what the drink does to him. */
  private upsetBody(body: number): void {
    // Both SLIM and CANE need their trembling and burning as children 0 and 1: coffee and then
    // ganzhe turns on child 0 of CANE.
    if (this.upset !== null) this.body.child(body).child(this.upset).active = true;
  }

  private grow(body: number): null {
    this.shownode(this.body, body);
    void jellyCurveanim(this.gebulin);
    return null;
  }

  private setNeck(head: number, place: number): void {
    this.head.child(head).position = this.headPos.child(place).position;
  }

  private changeHead(face: typeof this.face): null {
    this.face = face;
    if (this.figure === 'shuaige') this.setNeck(face, necks.strong);
    else if (face === HANDSOME) this.setNeck(face, necks.slim);
    this.shownode(this.head, face);
    void jellyCurveanim(this.gebulin);
    return null;
  }

  private doHair(hair: number): null {
    this.head.child(this.face).child(hair).active = true;
    void this.effect(SPARKS);
    return null;
  }

  private wear(id: 'xizhuang' | 'lanyi' | 'lvyi'): Line | null {
    const { face, figure } = this;
    if (figure === 'shuaige' && id === 'lvyi') {
      this.grow(STRONG);
      // The sweater is a layer over the strong body, not a body of its own, so it is turned on
      // after grow and both are seen.
      this.body.child(SWEATER).active = true;
      return null;
    }
    // Thin as he is, or given the sweater when fat, he keeps the body he has.
    if (figure === null || id === 'lvyi') {
      void this.effect(SPARKS);
      return lines.misfits;
    }
    const isSuit = id === 'xizhuang';
    if (figure === 'pang') {
      this.setNeck(face, (isSuit ? necks.fatSuit : necks.fatUniform)[face]);
      this.grow(isSuit ? FAT_SUIT : FAT_UNIFORM);
    } else {
      // The fifth point needs the strong figure as well: a suit on pang is praised by the same
      // line but adds nothing.
      if (isSuit) this.win++;
      else this.setNeck(HANDSOME, necks.uniform);
      this.grow(isSuit ? SUIT : UNIFORM);
    }
    return isSuit ? lines.isTycoon : lines.delivers;
  }

  private async gameover(): Promise<void> {
    this.node.emit(SWITCHGUIDEHINT, false);
    showOnly(this.watching, 'dark');
    await Nodefadeanim(this.men.child(1), false);
    const isLoved = this.win >= offers.length;
    if (isLoved) {
      await showSplash(this, { hold: 0.4 });
      // The swap comes before welcomes because mouthOf looks for her mouth on baonvzai once meizi
      // is inactive.
      this.baonvzai.active = true;
      this.gebulin.active = false;
      this.meizi.active = false;
      await this.playDialog(lines.welcomes);
    } else {
      await this.playDialog(lines.returns);
      await this.playDialog(lines.doubts);
      // Neither animation is awaited, so both run together within the two seconds below.
      void playanim(this.meizi);
      void playanim(this.gebulin);
      this.playsound('lv617_kick', true);
      await this.wait(2);
    }
    if (isLoved) this.onGameSucc();
    else this.onGameFail();
  }

  protected override mouthOf(bubble: number): Node | null {
    if (bubble === 0) return mouthIn(this.head);
    return this.meizi.active ? this.meizi.get('she/mouth') : this.baonvzai.get('couple/mouth');
  }

  /** Out of time, he sleeps outside, whatever he looks like. */
  protected override onLost(): void {
    // When her pan is showing, that ending is left to finish instead of being replaced by a night
    // outside.
    if (this.meizi.get('pan').active) return;
    showOnly(this.watching, 'dark');
    this.choositem.active = false;
    this.men.get('leaf/verdict').active = false;
    this.lockedOut.active = true;
  }
}
