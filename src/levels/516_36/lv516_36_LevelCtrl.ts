import { type Node, type Picture, Sprite, TOUCH_END, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { PairCtrl } from '../toolkit/families/pairs/PairCtrl';
import type { Line } from '../toolkit/lines';
import { breaction, jellyCurveanim, mouthIn, Nodefadeanim, playanim, showOnly, showSplash } from '../toolkit/motion';
import { LEFT, RIGHT, type Side } from '../toolkit/sides';
import { EITHER, giveToOne, offerItem } from '../toolkit/sorting';
import { lines } from './lines';
import type { Expression, Gesture, Manner } from './roles';

interface Reaction {
  readonly line: Line;
  readonly mood: Expression;
  readonly gesture: Gesture;
  /** What comes into the hall with the gift, and stays. */
  readonly prop?: string;
  /** Comes before the words. */
  readonly first?: () => unknown;
  /** Comes while the words are read. */
  readonly meanwhile?: () => Promise<unknown>;
  /** Who takes this has lost the level, though it only shows at the end. */
  readonly trap?: true;
}

type Reactions = { readonly [side in Side]?: Reaction } & {
  /** What is said by whoever does not want it. */
  readonly refusal?: Line;
};

/** The order in which the box gives things out. */
const itemlist = [0, 1, 4, 5, 6, 2, 7, 8, 9, 10, 11, 3];
/** What the storm leaves of the colours of things. */
const GLOOM = 0x6c6388;
/** Things on the pile lie at different angles, so that one sees that there are several. */
const tilts = [0, 5, -5];

/**
 * Lightning has swapped a young lady and her nanny: on the left is the lady in the nanny's body. A box of things tells who is
 * who.
 */
export class lv516_36_LevelCtrl extends PairCtrl {
  /** The thunderstorm that swapped them. */
  startScene!: Node;
  boxrect!: Node;
  gudieclick!: Node;
  gifts!: readonly Picture[];
  /** The lightning that would have to strike once more. */
  storm!: Node;
  end!: Node;

  protected override gamestep = -1;
  /** How many things have been taken. */
  private plan = 0;
  private readonly faces: [left: Manner, right: Manner] = ['maid', 'lady'];
  /** What each of them said last. */
  private readonly said: [left: Line | null, right: Line | null] = [null, null];

  /** What the two make of each thing; who has no entry does not want it. */
  private readonly reactions: readonly Reactions[] = [
    // Pay slip, bag, society lady.
    { [RIGHT]: { line: lines.raisesWages, mood: 'shocked', gesture: 'holding', prop: 'gzt' }, refusal: lines.onlySpends },
    { [RIGHT]: { line: lines.goesShopping, mood: 'delighted', gesture: 'cheering', prop: 'gwd' }, refusal: lines.hatesSales },
    { [RIGHT]: { line: lines.guardsFloor, mood: 'furious', gesture: 'handsOnHips', meanwhile: () => this.kickOut() }, refusal: lines.mopsNoFloor },
    // Cosmetics.
    {
      [LEFT]: { line: lines.isMadeUp, mood: 'smug', gesture: 'handsOnHips', first: () => this.changeFace(LEFT, 'lady') },
      [RIGHT]: { line: lines.smudges, mood: 'painted', gesture: 'shrugging', prop: 'hzp', trap: true },
    },
    // Plane ticket, food.
    { [LEFT]: { line: lines.leaves, mood: 'crying', gesture: 'holding', prop: 'jp' }, refusal: lines.hasToMop },
    { [RIGHT]: { line: lines.eats, mood: 'happy', gesture: 'holding', first: () => this.feast() }, refusal: lines.watchesFigure },
    // Broom.
    {
      [LEFT]: { line: lines.collapses, mood: 'crying', gesture: 'handsOnHips', prop: 'saoba', trap: true },
      [RIGHT]: { line: lines.feelsSafe, mood: 'happy', gesture: 'holding', first: () => this.sweep() },
    },
    // Her beloved, a book on business, fruit.
    { [LEFT]: { line: lines.hidesFace, mood: 'shocked', gesture: 'hidingFace', prop: 'man' }, refusal: lines.knowsHim },
    { [LEFT]: { line: lines.hasRead, mood: 'smug', gesture: 'holding', prop: 'bg' }, refusal: lines.getsSleepy },
    { [LEFT]: { line: lines.dines, mood: 'happy', gesture: 'holding' }, refusal: lines.staysHungry },
    // Flowers, necklace.
    { [RIGHT]: { line: lines.getsFlowers, mood: 'delighted', gesture: 'gasping', prop: 'hua' }, refusal: lines.getsThemDaily },
    { [LEFT]: { line: lines.isPrecious, mood: 'smug', gesture: 'handsOnHips', first: () => this.dressUp() }, refusal: lines.washesUp },
  ];

  protected override async start(): Promise<void> {
    this.startScene.active = true;
    await this.playDialog(lines.callsForUmbrella);
    await this.playDialog(lines.fetchesHer);
    this.playsound('300_ef_lightning', true);
    const lightning = this.startScene.get('shandian1');
    await playanim(lightning);
    lightning.active = false;
    for (const role of this.people) breaction(role);
    await showSplash(this);
    this.startScene.active = false;
    this.boxrect.on(TOUCH_END, this.additem, this);
    this.boxrect.active = true;
    this.act(RIGHT, 'delighted', 'cheering');
    await this.speak(RIGHT, lines.isLady);
    if (this.gamestep >= 0) return;
    this.gudieclick.active = true;
    this.act(LEFT, 'shocked', 'gasping');
    await this.speak(LEFT, lines.isNanny);
  }

  /** At each tap the box gives out another thing, whatever else goes on. They all lie on one spot. */
  private async additem(): Promise<void> {
    if (this.isOver) return;
    const id = itemlist[++this.gamestep] as number;
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    void playanim(this.boxrect, 'lv516_36_box');
    if (this.gamestep === itemlist.length - 1) {
      this.boxrect.off(TOUCH_END, this.additem, this);
      void Nodefadeanim(this.boxrect, false);
    }
    const offer = offerItem(this.items, this.items_sp[id] as Picture, { scale: 0.6, seconds: 0.25, y: 300 });
    (this.items.children.at(-1) as Node).angle = tilts[this.gamestep % tilts.length] as number;
    const item = await offer;
    const name = this.names.child(id).clone();
    name.active = true;
    item.addChild(name);
    this.gudieclick.active = false;
    if (this.gamestep === 0) this.gudiemove();
    const wanted = this.reactions[id] as Reactions;
    giveToOne(this, item, this.people, {
      taker: wanted[LEFT] && wanted[RIGHT] ? EITHER : wanted[LEFT] ? LEFT : RIGHT,
      take: (side) => this.react(side, id, wanted[side] as Reaction),
      refused: (side) => this.roleanger(side, wanted.refusal as Line),
    });
  }

  /** Shows somebody's mood, on the face that is hers now, and what she does with her hands. */
  private act(side: Side, mood: Expression = 'calm', gesture: Gesture = 'standing', held: Picture | null = null): void {
    const role = this.people[side];
    showOnly(role.get('head'), this.faces[side]);
    showOnly(role.get(`head/${this.faces[side]}`), mood);
    for (const sleeves of role.get('hand').children) showOnly(sleeves, gesture);
    const thing = role.get('thing');
    thing.active = held !== null;
    (thing.getComponent(Sprite) as Sprite).picture = held;
  }

  /** In the rain the nanny and the butler speak, then the two who have been swapped, and in the end the dog. */
  protected override mouthOf(bubble: number): Node | null {
    if (bubble === 2 || bubble === 3) return this.startScene.get(`before/role${bubble === 2 ? 1 : 3}/figure/mouth`);
    if (bubble === 4) return this.end.get('people/role3/dog/mouth');
    const face = this.people[bubble]?.get(`head/${this.faces[bubble as Side]}`);
    return mouthIn(face);
  }

  private async roleanger(side: Side, refusal: Line): Promise<void> {
    this.act(side, 'furious', 'crossedArms');
    await this.speak(side, refusal);
  }

  /** She calms down when the line has been read, unless she has said something else by then. It settles sooner for a player in a hurry. */
  private speak(side: Side, line: Line): Promise<void> {
    this.said[side] = line;
    this.showDialog(line);
    const isRead = this.wait(this.Dialogday).then(() => {
      if (this.said[side] === line) this.act(side);
    });
    return this.unlessHurried(isRead);
  }

  private async react(side: Side, id: number, { line, mood, gesture, prop, first, meanwhile, trap }: Reaction): Promise<void> {
    if (trap) this.isgamefaill = true;
    await this.perform(async () => {
      await first?.();
      this.act(side, mood, gesture, gesture === 'holding' ? (this.gifts[id] as Picture) : null);
      if (prop) void Nodefadeanim(this.sceneOf(side).get(prop));
      this.playsound(`lv516_36_item${id}`, true);
      await Promise.all([this.speak(side, line), meanwhile?.()]);
    });
    if (++this.plan === itemlist.length) await this.gameEnds();
  }

  private wear(side: Side, clothes: Manner): void {
    showOnly(this.people[side].get('boby'), clothes);
    showOnly(this.people[side].get('hand'), clothes);
  }

  private changeFace(side: Side, face: Manner): void {
    this.faces[side] = face;
    void playanim(this.people[side].get('smog'));
  }

  /** It is not her own body that gets fat. */
  private feast(): void {
    this.changeFace(RIGHT, 'maid');
    tween(this.role2Node).to(0.5, { scaleX: 1.18 }).start();
  }

  private sweep(): void {
    this.wear(RIGHT, 'maid');
    void jellyCurveanim(this.role2Node);
  }

  private async dressUp(): Promise<void> {
    this.wear(LEFT, 'lady');
    await jellyCurveanim(this.role1Node);
    void Nodefadeanim(this.role1Node.get('xl'));
  }

  /** The visitor has come in with her shoes on, and is kicked out. */
  private async kickOut(): Promise<void> {
    const visitor = this.rightScene.get('guifu');
    const leg = this.role2Node.get('leg');
    void Nodefadeanim(visitor);
    leg.active = true;
    await tween(leg).to(0.2, { angle: 15 }).to(0.3, { angle: -30 }).run();
    this.playsound('lv516_36_kick', true);
    tween(leg)
      .to(0.3, { angle: 0 })
      .call(() => {
        leg.active = false;
      })
      .start();
    await tween(visitor).by(0.5, { angle: 720, x: -500, y: 500 }).run();
    visitor.active = false;
  }

  private async gameEnds(): Promise<void> {
    this.said.fill(null);
    if (this.isgamefaill) {
      this.despair();
      await this.playDialog(lines.isStuck);
      await this.playDialog(lines.missesNanny);
      this.onGameFail();
      return;
    }
    await showSplash(this);
    this.end.active = true;
    for (const role of this.end.get('people').children) breaction(role);
    await this.playDialog(lines.dogComplains);
    this.onGameSucc();
  }

  /** Both hold metal into the thunderstorm. It strikes beside them. */
  private despair(): void {
    this.storm.active = true;
    for (const side of [LEFT, RIGHT] as const) {
      this.act(side, 'crying', 'cheering');
      this.people[side].get('ladles').active = true;
    }
    const things = [this.leftScene, this.rightScene, this.items].flatMap(({ children }) => children.filter(({ name }) => name !== 'figure'));
    for (const thing of [...things, this.boxrect]) thing.color = GLOOM;
  }

  protected override onLost(): void {
    if (this.storm.active) return;
    this.end.active = false;
    this.gudieclick.active = false;
    this.despair();
  }
}
