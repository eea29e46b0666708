/*
 * Plays a sorting level in three parts: a scene in which faces are swapped, fourteen things
 * offered one after another, and an ending at the ball. The counter gamestep selects the taker,
 * the looks and the line for a thing, so roleData, looks, the lines and the template's gifts must
 * keep the same order. Taking a thing runs its small scene, advances the counter and offers the
 * next. What the heroine does with the salad and the snacks decides the ending, through
 * isjianzhican and isgamefaill.
 */
import { type Node, tween } from '../../engine';
import { PairCtrl } from '../toolkit/families/pairs/PairCtrl';
import type { Said } from '../toolkit/lines';
import { breaction, jellyCurveanim, Nodefadeanim, showOnly, showSplash } from '../toolkit/motion';
import { LEFT, RIGHT, type Side } from '../toolkit/sides';
import { EITHER } from '../toolkit/sorting';
import { lines } from './lines';

/** Who takes each thing. */
const roleData = [LEFT, RIGHT, LEFT, RIGHT, LEFT, RIGHT, LEFT, RIGHT, LEFT, RIGHT, EITHER, RIGHT, LEFT, EITHER] as const;
/**
 * Positions in roleData, from 0. Salad and snacks are the two EITHER entries, where the player's
 * choice counts.
 */
const [SALAD, HOOP, SNACKS] = [10, 12, 13];
/** The number of what is said to the first thing. */
const FIRST_GIFT = 4;

/** How the heroine looks with, and after, each of her things; the rival likewise. */
const looks: Readonly<Record<number, readonly [during: string, after: string]>> = {
  0: ['fair', 'fair'],
  1: ['painted', 'painted'],
  2: ['smooth', 'smooth'],
  3: ['burnt', 'burnt'],
  4: ['reads', 'smooth'],
  5: ['letter', 'burnt'],
  6: ['sporty', 'sporty'],
  7: ['gown', 'gown'],
  8: ['plans', 'sporty'],
  10: ['salad', 'sporty'],
  13: ['snacks', 'round'],
};

/** A rival has patted the heroine's face off and onto herself. It has to be earned back before the ball. */
export class lv516_27_LevelCtrl extends PairCtrl {
  /** How she lost her face. */
  startScene!: Node;
  end!: Node;

  /** She has had her salad. */
  private isjianzhican = false;

  protected override async start(): Promise<void> {
    await this.perform(() => this.StartAnim());
    for (const girl of this.people) breaction(girl);
    await this.additem();
    this.gudiemove();
  }

  private async StartAnim(): Promise<void> {
    const { startScene } = this;
    const [hand, pats] = [startScene.get('thief/hand'), startScene.get('pats')];
    startScene.active = true;
    await this.playDialog(lines.boysGossip);
    // Not awaited, so the line stands while the hand is patting.
    this.showDialog(lines.thiefEnvies);
    for (let i = 0; i < 4; i++) {
      await tween(hand).to(0.3, { angle: 35 }).to(0.2, { angle: 0 }).run();
      // Not awaited either: the mark fades while the hand already rises for the next pat.
      void Nodefadeanim(pats);
    }
    await this.wait(1);
    pats.active = false;
    for (const girl of ['thief', 'sleeper']) showOnly(startScene.get(`${girl}/face`), 'changed');
    await jellyCurveanim(startScene.get('thief'));
    await this.playDialog(lines.thiefGloats);
    await showSplash(this);
    startScene.active = false;
    await this.playDialog(lines.heroineWakes);
  }

  /**
   * The cast holds because both callers come here only while gamestep is below roleData.length.
   */
  private additem(): Promise<void> {
    return this.offer({
      taker: roleData[this.gamestep] as (typeof roleData)[number],
      take: (side) => this.onItemEvent(side),
      refused: (side) => this.showDialog(side === LEFT ? lines.heroineRefuses : lines.rivalRefuses),
    });
  }

  private look(side: Side, name: string): void {
    showOnly(this.people[side].get('look'), name);
  }

  /**
   * Steps 9, 11 and 12 have scenes of their own and therefore no entry in looks; the others go
   * through use().
   */
  private async onItemEvent(side: Side): Promise<void> {
    const { gamestep } = this;
    this.shownode(this.names, -1);
    if (gamestep === HOOP) await this.exercise();
    else if (gamestep === 11) await this.away(RIGHT, 'jump', FIRST_GIFT + gamestep);
    else if (gamestep === 9) await this.toandfro();
    else await this.use(side);
    // Only now, because use() reads gamestep again for its looks, its line and the kept thing.
    this.gamestep++;
    await (this.gamestep < roleData.length ? this.additem() : this.gameEnds());
  }

  private async use(side: Side): Promise<void> {
    const { gamestep } = this;
    const [during, after] = looks[gamestep] as readonly [string, string];
    let line: Said = FIRST_GIFT + gamestep;
    if (gamestep === SALAD && side === LEFT) this.isjianzhican = true;
    if (gamestep === SALAD && side === RIGHT) line = lines.rivalSalad;
    if (gamestep === SNACKS && side === LEFT) {
      line = lines.heroineSnacks;
      this.isgamefaill = true;
    }
    this.look(side, during);
    void jellyCurveanim(this.people[side]);
    await this.playDialog(line);
    // The salad does not change the rival: she returns to the gown she has worn since step 7.
    this.look(side, gamestep === SALAD && side === RIGHT ? 'gown' : after);
    // Only things 3, 4 and 5 have such a node; for the rest nothing is found and the step ends
    // here.
    const kept = this.sceneOf(side).find(`kept${gamestep}`);
    if (kept) await Nodefadeanim(kept);
  }

  /** Shows her at what she does for two seconds, and then says the line. */
  private async away(side: Side, at: string, line: Said): Promise<void> {
    const girl = this.people[side];
    const busy = this.sceneOf(side).get(at);
    girl.active = false;
    busy.active = true;
    await this.wait(2);
    girl.active = true;
    busy.active = false;
    await this.playDialog(line);
  }

  private async exercise(): Promise<void> {
    if (this.isjianzhican) this.look(LEFT, 'lovely');
    else this.isgamefaill = true;
    await this.away(LEFT, 'exercise', this.isjianzhican ? FIRST_GIFT + HOOP : lines.noWaist);
  }

  /** A boy takes her out, and brings her back. */
  private async toandfro(): Promise<void> {
    const man = this.rightScene.get('man');
    man.active = true;
    await tween(man).to(1, { x: 90 }).run();
    // Started without waiting, so that he leaves while she follows him; her way out and back takes
    // two seconds.
    tween(man).to(1, { x: 400 }).start();
    await tween(this.role2Node).to(1, { x: 360 }).to(1, { x: 0 }).run();
    await this.playDialog(FIRST_GIFT + 9);
  }

  private async gameEnds(): Promise<void> {
    const { end } = this;
    await showSplash(this);
    end.active = true;
    showOnly(end.get('scene'), this.isgamefaill ? 'lost' : 'won');
    if (this.isgamefaill) {
      for (const line of [lines.guardDoubts, lines.rivalWins]) await this.playDialog(line);
      this.onGameFail();
    } else {
      for (const line of [lines.princeAdmires, lines.heroineThanks, lines.rivalBegs]) await this.playDialog(line);
      this.onGameSucc();
    }
  }

  /**
   * Shows the same picture as a failed gameEnds(), but without the lines, so running it after that
   * changes nothing.
   */
  protected override onLost(): void {
    this.end.active = true;
    showOnly(this.end.get('scene'), 'lost');
  }
}
