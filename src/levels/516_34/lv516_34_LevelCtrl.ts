/*
 * Runs the level from the opening story to one of two endings: things are offered one at a time,
 * and the player gives them to the left or the right sister. gamestep is the shared thread,
 * choosing the reaction, the sound and the size of the thing. A taken thing leads from additem
 * through react to a change of looks, a prop and a line, and then to the next additem or to
 * gameEnds. A refusal leaves gamestep as it is. How far the sisters' appearances have come is
 * counted separately in looks.
 */
import { type Node, tween } from '../../engine';
import { PairCtrl } from '../toolkit/families/pairs/PairCtrl';
import type { Line } from '../toolkit/lines';
import { breaction, jellyCurveanim, Nodefadeanim, playanim, showSplash } from '../toolkit/motion';
import { LEFT, RIGHT, type Side } from '../toolkit/sides';
import { EITHER } from '../toolkit/sorting';
import { lines } from './lines';

/** The pictures that there are of each look. */
const RESTING = 0;
/**
 * These numbers are child positions within a single look as sisters.ts builds it: resting,
 * refusing, reacting. Reordering the pictures there would show the wrong mood here.
 */
const REFUSING = 1;
const REACTING = 2;

/**
 * One side's answer to one thing. The prop must be the name of a node in that side's scene, as
 * react fetches it by name. It is left out where nothing stays behind, or where change brings in
 * the scenery itself, as goLive does.
 */
interface Reaction {
  readonly line: Line;
  /** What she does before she speaks. */
  readonly change: () => unknown;
  /** What is in her flat from now on. */
  readonly prop?: string;
}

/** Two sisters have swapped their lives. One enjoys hers, the other one makes something of it. */
export class lv516_34_LevelCtrl extends PairCtrl {
  /** The wish upon a star. */
  startScene!: Node;
  /** The left sister's boyfriend, sober and otherwise. */
  man!: Node;
  /** How both lives went on. */
  end!: Node;
  /** What the sender makes of a life that went wrong. */
  returned!: Node;

  /** Which look each of the two has. */
  private readonly looks: [left: number, right: number] = [0, 0];

  /** Who takes each thing, and what becomes of it. */
  private readonly reactions: readonly (Partial<Record<Side, Reaction>> & { readonly refusal?: Line })[] = [
    { [LEFT]: { line: lines.blusher, change: () => this.fadeOver(LEFT) } },
    { [RIGHT]: { line: lines.skinCare, change: () => this.fadeOver(RIGHT), prop: 'plant' } },
    { [RIGHT]: { line: lines.book, change: () => this.fadeOver(RIGHT), prop: 'books' } },
    { [LEFT]: { line: lines.remoteControl, change: () => this.nextLook(LEFT), prop: 'television' } },
    { [RIGHT]: { line: lines.runningShoes, change: () => this.jog(), prop: 'medal' } },
    { [RIGHT]: { line: lines.briefcase, change: () => this.puffUp(RIGHT), prop: 'certificate' } },
    { [LEFT]: { line: lines.partyDress, change: () => this.fadeOver(LEFT, 50), prop: 'ball' } },
    { [RIGHT]: { line: lines.handcart, change: () => this.sell(), prop: 'money' } },
    { [LEFT]: { line: lines.beer, change: () => this.goOut(), prop: 'bg' } },
    { [RIGHT]: { line: lines.phone, change: () => this.goLive() }, refusal: lines.refusesPhone },
    { [LEFT]: { line: lines.loveLetter, change: () => this.readLetter(), prop: 'heart' } },
    {
      [LEFT]: { line: lines.meatForYounger, change: () => this.puffUp(LEFT) },
      [RIGHT]: {
        line: lines.meatForElder,
        // The flag does not cut anything short: she still swells and speaks, and gameEnds reads it
        // afterwards to choose the ending.
        change: () => {
          this.isgamefaill = true;
          return this.puffUp(RIGHT);
        },
      },
    },
  ];

  protected override async start(): Promise<void> {
    await this.perform(() => this.swapLives());
    await this.additem();
    // The guide comes last because it shows the first thing on its way to a sister, so that thing
    // has to be on offer already.
    this.gudiemove();
  }

  private async swapLives(): Promise<void> {
    const [couple, envious] = [this.startScene.get('role1'), this.startScene.get('role2')];
    this.startScene.active = true;
    breaction(couple);
    breaction(envious);
    await this.playDialog(lines.proposes);
    envious.active = true;
    this.playsound('lv516_34_star', true);
    await playanim(this.startScene);
    await this.playDialog(lines.isEnvious);
    await showSplash(this);
    this.startScene.active = false;
    for (const role of [...this.people, this.man]) breaction(role);
    await this.playDialog(lines.isConfused);
    await this.playDialog(lines.gloats);
  }

  private additem(): Promise<void> {
    // The sides present in the entry decide the taker. Both are present for the meat alone, which
    // gives EITHER; at step 9 there is just RIGHT, so the phone is meant for the right sister and
    // shown at 0.75.
    const wanted = this.reactions[this.gamestep] as (typeof this.reactions)[number];
    return this.offer({
      scale: { 9: 0.75, 10: 0.9 }[this.gamestep] ?? 1,
      seconds: 0.25,
      taker: wanted[LEFT] && wanted[RIGHT] ? EITHER : wanted[LEFT] ? LEFT : RIGHT,
      take: (side) => this.react(side, wanted[side] as Reaction),
      // A refusal written in the entry comes first, then the line that suits the sister. At step 9
      // the left one says refusesPhone, at step 1 she says refusesRags.
      refused: (side) => this.speak(side, wanted.refusal ?? (side === LEFT ? lines.refusesRags : lines.refusesVices), REFUSING),
    });
  }

  private async react(side: Side, { line, change, prop }: Reaction): Promise<void> {
    this.shownode(this.names, -1);
    this.playsound(`lv516_34_item${this.gamestep}`, true);
    // The change decides how long the line waits: goOut holds it back for two seconds, while
    // fadeOver returns at once and fades on during the speech.
    await change();
    if (prop) void Nodefadeanim(this.sceneOf(side).get(prop));
    await this.speak(side, line, REACTING);
    // Raised after the line, as the sound above still needs the old number. After thing 11 it is
    // 12, the length of the list, and the ending follows.
    this.gamestep++;
    void (this.gamestep < this.reactions.length ? this.additem() : this.gameEnds());
  }

  private async speak(side: Side, line: Line, mood: number): Promise<void> {
    // Sets the mood on every look, not just the visible one, because the look can change in
    // mid-sentence. In jog the slim look appears while the line is up and must be reacting by
    // then.
    const feel = (now: number) => {
      for (const look of this.people[side].get('looks').children) this.shownode(look, now);
    };
    feel(mood);
    await this.playDialog(line);
    feel(RESTING);
  }

  private nextLook(side: Side): void {
    // Raised before use, so the index is that of the new look. The left sister has looks 0 to 6
    // and the right one 0 to 8, and the reactions use them up exactly; another call would point
    // past the last.
    this.shownode(this.people[side].get('looks'), ++this.looks[side]);
  }

  /** The new look fades in over the old one, from a little above. */
  private fadeOver(side: Side, above = 0): void {
    const looks = this.people[side].get('looks');
    // Fetched before the counter goes up in the next line, while it still points at the look to be
    // hidden.
    const old = looks.child(this.looks[side]);
    void Nodefadeanim(looks.child(++this.looks[side]), true, { x: 0, y: -above }).then(() => {
      old.active = false;
    });
  }

  private async puffUp(side: Side): Promise<void> {
    this.nextLook(side);
    await jellyCurveanim(this.people[side]);
  }

  /** Out of the picture and back; `changed` is called out there. */
  private trip(who: Node, x: number, changed?: () => void): void {
    // One second out and one back, which is why sell and goOut wait for 2. The way back ends at x
    // 0, so whoever travels must rest at 0 within its parent; figure and company hold the real
    // positions.
    tween(who)
      .to(1, { x })
      .call(() => changed?.())
      .to(1, { x: 0 })
      .start();
  }

  /** Speaks as she leaves, and comes back while that is read. */
  private async jog(): Promise<void> {
    this.fadeOver(RIGHT);
    await this.wait(0.5);
    this.trip(this.role2Node, 360, () => this.nextLook(RIGHT));
  }

  private async sell(): Promise<void> {
    const stall = this.rightScene.get('figure/tanzi');
    await jellyCurveanim(stall);
    this.trip(stall, 500);
    this.trip(this.role2Node, 500, () => this.nextLook(RIGHT));
    await this.wait(2);
    void Nodefadeanim(stall, false);
  }

  private async goOut(): Promise<void> {
    this.trip(this.man, -400);
    this.trip(this.role1Node, -400, () => {
      this.nextLook(LEFT);
      this.shownode(this.man.get('looks'), 1);
    });
    await this.wait(2);
  }

  private async goLive(): Promise<void> {
    this.nextLook(RIGHT);
    // Waited for, so the screen is up before she speaks to it.
    await Nodefadeanim(this.rightScene.get('bg'));
  }

  private readLetter(): void {
    this.nextLook(LEFT);
    this.shownode(this.man.get('looks'), 2);
  }

  private async gameEnds(): Promise<void> {
    if (this.isgamefaill) {
      this.sendBack();
      await this.speak(RIGHT, lines.regretsMeat, REACTING);
      // Takes the left sister from look 5 to 6, though she got no meat. The look changes before
      // the first wait in puffUp, so speak already finds the new one.
      void this.puffUp(LEFT);
      await this.speak(LEFT, lines.meatForYounger, REACTING);
      this.onGameFail();
      return;
    }
    await playanim(this.end);
    await this.playDialog(lines.scolds);
    await this.playDialog(lines.enjoysLife);
    this.onGameSucc();
  }

  private sendBack(): void {
    // Reached from gameEnds and from onLost; the check keeps the stamp from being animated again
    // when it is already showing.
    if (!this.returned.active) void playanim(this.returned);
  }

  protected override onLost(): void {
    this.sendBack();
  }

  protected override mouthOf(bubble: number): Node | null {
    // Bubbles 0 to 2 are the two sisters and the boyfriend, whose places in the template's mouths
    // list are null. Their mouths lie beside the looks, not inside, and so do not inherit the
    // width of a look: the left sister's last one sets 1.4 here.
    if (bubble > 2) return super.mouthOf(bubble);
    const who = [...this.people, this.man][bubble] as Node;
    const mouth = who.get('mouth');
    // As wide as the face it belongs to.
    mouth.scaleX = who.get('looks').children.find(({ active }) => active)?.scaleX ?? 1;
    return mouth;
  }
}
