import { type Node, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { PairCtrl } from '../toolkit/families/pairs/PairCtrl';
import type { Line } from '../toolkit/lines';
import { breaction, mouthIn, Nodefadeanim, playanim, showOnly, showSplash } from '../toolkit/motion';
import { LEFT, RIGHT, type Side } from '../toolkit/sides';
import { EITHER, giveToOne, offerItem, throwAway } from '../toolkit/sorting';
import { lines } from './lines';
import type { Moment, State } from './people';

interface Reaction {
  readonly line: Line;
  /** What somebody looks like while speaking, and from then on. */
  readonly look?: Moment;
  readonly later?: State;
  /** The change comes in a puff of smoke. */
  readonly smog?: true;
  /** Taken, but hated. */
  readonly hated?: true;
  /** What else happens as it is taken. */
  readonly and?: (item: Node) => unknown;
}

interface Thing {
  readonly [LEFT]?: Reaction;
  readonly [RIGHT]: Reaction;
  /** What the left one says who does not want it. */
  readonly refusal?: Line;
  /** Who of two takers must not have it. */
  readonly trap?: Side;
}

/**
 * A boss and his housekeeper have swapped bodies: on the left is the housekeeper in his. What they are given shows who finds
 * it harder.
 */
export class lv327_58_LevelCtrl extends PairCtrl {
  /** The quarrel that swapped them. */
  startScene!: Node;
  boxrect!: Node;
  /** What the two think, for each thing. */
  wishes!: Node;
  /** The soul inside each of the two bodies. */
  ghosts!: Node[];
  end!: Node;

  protected override gamestep = -1;
  private isAngry = false;
  private readonly resting: [left: State, right: State] = ['resting', 'resting'];

  /** In the order in which the box gives them out. */
  private readonly things: readonly Thing[] = [
    // Scissors, skin care.
    { refusal: lines.refusesScissors, [RIGHT]: { line: lines.cutsHair, look: 'scissors', later: 'cropped', smog: true } },
    { refusal: lines.refusesLotion, [RIGHT]: { line: lines.wearsMask, look: 'masked', later: 'smooth', smog: true } },
    // Lobster.
    {
      trap: RIGHT,
      [LEFT]: { line: lines.enjoysLobster, look: 'feasting', later: 'important', smog: true },
      [RIGHT]: { line: lines.itches, look: 'itching', and: (item) => Nodefadeanim(item, false) },
    },
    // Porridge.
    { refusal: lines.refusesPorridge, [RIGHT]: { line: lines.sipsPorridge, look: 'sipping', later: 'slim', smog: true } },
    // Coffee, broom.
    { trap: RIGHT, [LEFT]: { line: lines.signsAnything, look: 'wired', smog: true }, [RIGHT]: { line: lines.refusesCoffee, hated: true } },
    {
      trap: LEFT,
      [LEFT]: { line: lines.refusesBroom, hated: true },
      [RIGHT]: { line: lines.countsSteps, look: 'sweeping', later: 'tidy', smog: true },
    },
    // Project proposal.
    { refusal: lines.refusesProposal, [RIGHT]: { line: lines.callsMeeting, look: 'presiding', smog: true, and: () => this.swapRooms() } },
  ];

  protected override async start(): Promise<void> {
    breaction(this.startScene.get('role_1'));
    this.startScene.active = true;
    await this.playDialog(lines.mocks);
    await this.playDialog(lines.dares);
    this.shownode(this.startScene.get('role_1'), 1);
    await this.playDialog(lines.agrees);
    await this.swapSouls();
    for (const role of this.people) breaction(role);
    await showSplash(this);
    this.startScene.active = false;
    this.look(LEFT, 'startled');
    await this.playDialog(lines.findsBelly);
    this.look(LEFT);
    this.look(RIGHT, 'startled');
    await this.playDialog(lines.findsHair);
    this.look(RIGHT);
    this.boxrect.active = true;
    await this.additem();
    this.gudiemove();
  }

  /** They leave their bodies, look around, and go back into the wrong ones. */
  private async swapSouls(): Promise<void> {
    const [first, second] = [this.startScene.get('soul_1'), this.startScene.get('soul_2')];
    this.shownode(this.startScene.get('role_1'), 2);
    this.shownode(this.startScene.get('role_2'), 1);
    this.playsound('lv327_58_soul', true);
    void Nodefadeanim(first, true, { x: 0, y: 60 });
    await Nodefadeanim(second, true, { x: 0, y: 60 });
    await this.wait(1);
    const [from, to] = [first.position, second.position];
    tween(first)
      .to(0.5, { ...to, scale: 0.5 })
      .start();
    await tween(second)
      .to(0.5, { ...from, scale: 0.5 })
      .run();
    first.active = false;
    second.active = false;
  }

  private async additem(): Promise<void> {
    const thing = this.things[++this.gamestep] as Thing;
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    void playanim(this.boxrect, 'lv516_36_box');
    this.shownode(this.wishes, this.gamestep);
    if (this.gamestep === this.things.length - 1) void Nodefadeanim(this.boxrect, false);
    const item = await offerItem(this.items, this.offered, { scale: 0.6, seconds: 0.25, y: 300 });
    this.shownode(this.names, this.gamestep);
    giveToOne(this, item, this.people, {
      taker: thing[LEFT] ? EITHER : RIGHT,
      take: (side) => this.react(side, item, thing),
      refused: (side) => this.roleAngry(side, thing.refusal as Line),
    });
  }

  /** Shows somebody in a passing mood, or as that person is by now. */
  private look(side: Side, name: Moment | State | `${State} furious` = this.resting[side]): void {
    showOnly(this.people[side].get('looks'), name);
  }

  /** Each speaks in the own body before and after, and in the other one meanwhile. */
  protected override mouthOf(bubble: number): Node | null {
    const isBoss = bubble % 2 === 0;
    if (bubble > 1) return mouthIn(this.people[isBoss ? RIGHT : LEFT].get('looks'));
    const name = isBoss ? 'role_2' : 'role_1';
    return this.startScene.active ? mouthIn(this.startScene.get(name)) : this.end.get(`outcome/raise/${name}/mouth`);
  }

  /** One outburst at a time. */
  private async roleAngry(side: Side, line: Line): Promise<void> {
    if (this.isAngry) return;
    this.isAngry = true;
    this.look(side, `${this.resting[side]} furious`);
    await this.playDialog(line);
    this.look(side);
    this.isAngry = false;
  }

  private async react(side: Side, item: Node, thing: Thing): Promise<void> {
    for (const about of [this.names, this.wishes]) this.shownode(about, -1);
    if (thing.trap === side) {
      this.isgamefaill = true;
      (this.ghosts[side] as Node).get('anger').active = true;
    }
    await this.perform(() => this.show(side, item, thing[side] as Reaction));
    void (this.gamestep < this.things.length - 1 ? this.additem() : this.gameEnds());
  }

  private async show(side: Side, item: Node, { line, look, later, smog, hated, and }: Reaction): Promise<void> {
    if (hated) {
      await this.roleAngry(side, line);
      return this.dump(side);
    }
    if (smog) void playanim(this.people[side].get('smog'));
    this.playsound(`lv327_58_item${this.gamestep}`, true);
    and?.(item);
    if (later) this.resting[side] = later;
    this.look(side, look);
    await this.playDialog(line);
    this.look(side);
  }

  private async dump(side: Side): Promise<void> {
    const scene = this.sceneOf(side);
    scene.get('dump').active = true;
    this.playsound('lv327_58_dump', true);
    await throwAway(scene.get('item'), this.offered, {
      to: scene.get('dump').position,
      angle: 1800,
      scale: 0.42,
      landing: 0,
    });
  }

  /** Wherever the boss is, there is the office. */
  private swapRooms(): void {
    const rooms = [this.leftScene.get('bg'), this.rightScene.get('bg')] as const;
    rooms.forEach((room, i) => {
      room.moveTo(i === LEFT ? this.rightScene : this.leftScene);
      room.position = { x: 0, y: 0 };
      room.index = 0;
    });
  }

  private async gameEnds(): Promise<void> {
    await showSplash(this);
    if (this.isgamefaill) {
      this.dispute();
      await this.playDialog(lines.despairs);
      await this.playDialog(lines.asksForWages);
      this.onGameFail();
      return;
    }
    this.end.active = true;
    this.shownode(this.end.get('outcome'), 0);
    await this.playDialog(lines.raisesWages);
    await this.playDialog(lines.returnsBelly);
    this.onGameSucc();
  }

  /** Still in the wrong bodies, they ask for their wages. */
  private dispute(): void {
    this.end.active = true;
    this.shownode(this.end.get('outcome'), 1);
    for (const side of [LEFT, RIGHT] as const) {
      this.people[side].moveTo(this.end, { keepPlace: true });
      this.look(side, 'ruined');
    }
  }

  protected override onLost(): void {
    if (!this.end.get('outcome').child(1).active) this.dispute();
  }
}
