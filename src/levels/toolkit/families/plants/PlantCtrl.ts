import { Label, type Layout, Node, Sprite, stage, TOUCH_END, tween } from '../../../../engine';
import { hop, notYet } from '../../../../script/common/signs';
import { AudioManager } from '../../../../script/manager/AudioManager';
import { DialogCtrl } from '../../dialogue/DialogCtrl';
import type { DialogLine } from '../../dialogue/DialogLine';
import { Nodefadeanim, playanim } from '../../motion';
import { choose } from '../../taps';

/** What a plant does when it is asked to. */
export type Reaction = (plant: Node) => Promise<unknown>;

/** Something the keeper may ask for: his words are the button's too. */
export interface Request {
  readonly line: DialogLine;
  readonly reaction?: Reaction;
  /** It shows what the plant is, or makes it bite. Otherwise the plant looks harmless, and is let in. */
  readonly outcome?: 'exposed' | 'attacks';
}

/** What can be asked of each plant, in the order of the queue. */
export type Requests = Readonly<Record<string, readonly Request[]>>;

/** How plants and onlookers feel: they have a picture for each. */
export const feelings = ['calm', 'scared', 'glad'] as const;
export type Feeling = (typeof feelings)[number];

export const introLine: DialogLine = { str: '变异植物，一棵也别想混进庄园！', audio: '327_54_0' };
export const checkLine: DialogLine = { str: '站住！一棵只查一样！', audio: '327_54_0-1' };
export const rejectLine: DialogLine = { str: '变异的？回坑里！', audio: '327_54_22' };
export const villainLine: DialogLine = { id: 2, str: '小菜们，开饭啦！', audio: '327_54_23' };

/** Where the queue stands before it first moves up. */
const BEHIND = 360;
const SPEED = 500;

/** A part comes off, and fades on its way. */
export const takesOff =
  (part: string, x: number, y: number, seconds = 1): Reaction =>
  async (plant) => {
    const thing = plant.get(part);
    await Nodefadeanim(thing, false, { x, y, keepPos: true, seconds });
    thing.active = false;
  };

export const pauses =
  (seconds: number): Reaction =>
  (plant) =>
    tween(plant).wait(seconds).run();

/** For a second it shows its back. */
export const turnsRound: Reaction = async (plant) => {
  const show = (back: boolean) => {
    for (const part of plant.children) part.active = (part.name === 'back') === back;
  };
  show(true);
  await pauses(1)(plant);
  show(false);
};

export const inTurn =
  (...reactions: readonly Reaction[]): Reaction =>
  async (plant) => {
    for (const reaction of reactions) await reaction(plant);
  };

/** Seven plants queue at a manor's gate, all of them mutants in disguise. The right request unmasks one; a wrong one lets it in. */
export abstract class PlantCtrl extends DialogCtrl {
  /** The plants by name. Their places in the queue are in `layout`, which shares their origin. */
  plants!: Node;
  layout!: Layout;
  /** The keeper. His clips show what he does; his anger lies over it, and his mouth over both. */
  player!: Node;
  /** They look over the wall. */
  residents!: Node;
  option!: Node;
  /** What lies there while nothing is asked. */
  front!: Node;
  smoke!: Node;
  guide!: Node;
  /** Behind the wall: the place, those who live there, and who has come in. */
  fail!: Node;
  villain!: Sprite;
  claw!: Node;
  /** What becomes of the mutants. */
  finale!: Node;

  protected abstract readonly requests: Requests;
  protected abstract readonly passLine: DialogLine;

  protected override onLoad(): void | Promise<void> {
    this.guide.active = false;
    this.option.active = false;
    for (const name of Object.keys(this.requests)) {
      const { width, height } = this.plants.get(name);
      const slot = new Node(name);
      slot.setSize(width, height);
      this.layout.node.addChild(slot);
    }
    this.layout.updateNow();
    for (const plant of this.plants.children) {
      plant.position = { x: this.slotOf(plant).x + BEHIND, y: this.slotOf(plant).y };
      plant.on(TOUCH_END, () => this.refer(plant), this);
    }
    return super.onLoad();
  }

  protected override get listens(): boolean {
    return super.listens && this.option.active;
  }

  /** Plants have to be asked, not tapped: the buttons for that hop. */
  private refer(plant: Node): void {
    if (this.option.active) for (const button of this.option.children) hop(button);
    else if (!this.decided) notYet(plant);
  }

  private slotOf({ name }: Node): Node {
    return this.layout.node.get(name);
  }

  protected override mouthOf(bubble: number): Node | null {
    return bubble === 0 ? this.player.get('mouth') : null;
  }

  protected override async start(): Promise<void> {
    await this.playDialogs(introLine);
    for (const [i, [name, requests]] of Object.entries(this.requests).entries()) {
      const plant = this.plants.get(name);
      await this.plantEnter();
      await this.playDialogs(checkLine);
      if (this.decided) return;
      this.guide.active = i === 0;
      const { line, reaction, outcome } = await this.showOption(requests);
      if (outcome === 'exposed') this.feel('scared', plant);
      await this.playDialogs(line);
      if (outcome === 'attacks') return this.failScene(plant);
      await reaction?.(plant);
      if (!outcome) return this.plantPassAndFail(plant);
      this.plantExpose(plant);
      await this.plantReject(plant);
    }
    // Leaves time to see what is in the sack.
    await this.wait(1.5);
    this.onGameSucc();
  }

  /** The queue moves up; settles when everybody stands in place. */
  private async plantEnter(): Promise<void> {
    this.feel('calm', this.residents, ...this.plants.children);
    await Promise.all(this.plants.children.map((plant) => walk(plant, this.slotOf(plant).x)));
  }

  private feel(feeling: Feeling, ...all: readonly Node[]): void {
    for (const one of all) this.shownode(one.get('mood'), feelings.indexOf(feeling));
  }

  /** Settles with what the player asks for. */
  private async showOption(requests: readonly Request[]): Promise<Request> {
    const buttons = this.option.children;
    buttons.forEach((button, i) => {
      const label = button.getComponentInChildren(Label);
      if (label) label.text = requests[i]?.line.str ?? '';
    });
    this.front.active = false;
    void playanim(this.option);
    const request = requests[await choose(buttons)] as Request;
    void AudioManager.playEffect(AudioManager.audioName.FINDWORD_SUCCESS);
    this.endOption();
    return request;
  }

  private endOption(): void {
    this.guide.active = false;
    this.option.active = false;
    this.front.active = true;
  }

  protected plantExpose(plant: Node): void {
    void playanim(this.smoke);
    for (const part of plant.children) part.active = false;
    lookOf(plant).enabled = true;
    this.feel('scared', this.residents, ...this.plants.children);
  }

  /** The keeper kicks a mutant out of the scene. */
  private async plantReject(plant: Node): Promise<void> {
    const anger = this.player.get('angry');
    await this.wait(0.3);
    anger.active = true;
    await this.playDialogs(rejectLine);
    await playanim(this.player, 'kick');
    void AudioManager.playEffect('327_54_hit');
    this.feel('glad', this.residents);
    this.finale.active = this.plants.children.length === 1;
    await tween(plant).by(1, { x: 707.1, y: 707.1, angle: 3600, scale: -0.5 }).run();
    anger.active = false;
    void playanim(this.player, this.finale.active ? 'glad' : 'idle');
    this.slotOf(plant).destroy();
    this.layout.updateNow();
    plant.destroy();
  }

  private async plantPassAndFail(plant: Node): Promise<void> {
    this.feel('glad', plant);
    void playanim(this.player, 'glad');
    await this.playDialogs(this.passLine);
    this.feel('scared', this.residents);
    const edge = this.plants.fromStage({ x: -stage.width / 2, y: 0 }).x;
    await walk(plant, edge - (plant.width * plant.scaleX) / 2, 1.5);
    await this.wait(0.5);
    await this.failScene(plant);
  }

  /** Whoever got in shows what it is, and has company. */
  private async failScene(plant: Node): Promise<void> {
    this.villain.picture = lookOf(plant).picture;
    void AudioManager.playEffect('327_54_fail');
    await playanim(this.fail);
    await this.playDialogs(villainLine);
    await playanim(this.claw);
    this.fail.child(1).active = false;
    await this.wait(0.5);
    this.onGameFail();
  }

  /** When time runs out, the keeper has fallen asleep, and the queue walks past him. */
  protected override onLost(): void {
    if (this.fail.active) return;
    this.endOption();
    void playanim(this.player, 'asleep');
    this.feel('scared', this.residents);
    this.feel('glad', ...this.plants.children);
    for (const plant of this.plants.children) void walk(plant, plant.x - 700, 2);
  }
}

/** What a plant is really like. */
const lookOf = (plant: Node): Sprite => plant.getComponent(Sprite) as Sprite;

/** Waddles. */
function walk(plant: Node, x: number, seconds = Math.abs(plant.x - x) / SPEED): Promise<void> {
  const steps = Math.round(seconds * 6);
  tween(plant)
    .by(seconds, { angle: 4 }, { easing: (t) => Math.sin(t * steps * Math.PI) })
    .start();
  return tween(plant).to(seconds, { x }).run();
}
