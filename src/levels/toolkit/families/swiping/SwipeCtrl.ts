import { outlined } from '../../../../art/nodes';
import {
  clock,
  Label,
  type Node,
  type NodeDef,
  node,
  type Picture,
  type Point,
  Sprite,
  stopTweens,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_LOST,
  TOUCH_MOVE,
  TOUCH_START,
  type Touch,
  tween,
  write,
} from '../../../../engine';
import { notYet, TAP } from '../../../../script/common/signs';
import { AudioManager } from '../../../../script/manager/AudioManager';
import { CLOSEGUIDE, LevelCtrl } from '../../LevelCtrl';
import { _jellyCurve, jellyCurveanim, Nodefadeanim, showSplash } from '../../motion';
import { LEFT, RIGHT, type Side } from '../../sides';

export const CENTRE = 2;
/** Where a piece comes from; a number says how far from below. */
export type Way = 'above' | 'below' | 'here' | number;
export type Stand = Side | typeof CENTRE;

/** A swipe within so many seconds after a choice was meant for that choice. */
const BELATED = 1;

/** Where she stands on the left, on the right and in the middle. */
export const stands = (y: number, x = 180): readonly [Point, Point, Point] => [
  { x: -x, y },
  { x, y },
  { x: 0, y },
];

export interface SwipeRound {
  /** The right side. */
  readonly answer: Stand;
}

interface SwipeScene {
  readonly item1: NodeDef;
  readonly item2: NodeDef;
  /** What to do: it is there from the beginning on, in front of the opening and behind the ending. */
  readonly instruction: string;
  /** What the opening finger says besides. */
  readonly hint?: string;
}

/** What the scenes of these levels have in common. */
export const swipeScene = ({ item1, item2, instruction, hint = '' }: SwipeScene) => ({
  TouchNode: node('TouchNode', { width: 720, height: 1700 }),
  dropNode: node('dropNode', { opacity: 0 }, item1, item2),
  guide: { from: { x: -220, y: -310 }, to: { x: 220, y: -310 }, hint, hintAt: { x: 0, y: -424 } },
  instruction: outlined('instruction', instruction, 32, { y: -466 }),
});

/**
 * A character who stands left, right or in the middle while two options come near, round after round. The side at the
 * moment of their arrival is the player's choice.
 */
export abstract class SwipeCtrl<R extends SwipeRound = SwipeRound> extends LevelCtrl {
  role!: Node;
  /** Takes the swipes. */
  TouchNode!: Node;
  /** The options: "item1" on the left and "item2" on the right. */
  dropNode!: Node;
  end!: Node;

  /** Where the character stands, or is going: a choice made on the way counts. */
  protected rolePostype: Stand = CENTRE;
  override readonly steered = true;
  protected ismoveing = false;
  protected gamestep = 0;
  protected isfail = false;
  /** The round of the first mistake, and on which side she stood. */
  protected slip = { round: 0, side: CENTRE as Stand };
  /** Stage units that one movement must exceed: a slow drag moves nobody. */
  protected readonly slideSensitivity = 5;

  protected readonly rolepos = stands(-80);
  /** Whether a swipe to the side where the character stands gives a little push. */
  protected readonly bumps: boolean = true;

  /** The bubble that goes where she goes. */
  protected readonly herBubble: number | null = null;

  /** The pairs of options, each with its right side. */
  protected abstract readonly rounds: readonly R[];
  /** What comes before the first of them. */
  protected abstract opening(): Promise<unknown>;
  /** Shows the options of the present round. */
  protected abstract showOptions(): void;
  /** The options arrive; settles when they are there. */
  protected abstract dropNodemvoe(): Promise<void>;
  /** What the choice leads to, up to the next round or the ending. */
  protected abstract selectWc(): Promise<void>;

  private instruction = '';
  /** The finger that is down has made a stroke. */
  private isHeard = false;
  /** The right side of the last round, and until when a swipe to it is just too late. */
  private missed = { side: CENTRE as Stand, until: 0 };
  /** Until when a swipe changes nothing: the next round takes her back to the middle. */
  private vainUntil = 0;

  protected override onLoad(): void | Promise<void> {
    this.instruction = this.foot.text;
    return super.onLoad();
  }

  protected override async start(): Promise<void> {
    this.end.active = false;
    this.BtnonClick(this.TouchNode);
    await this.perform(() => this.opening());
    this.gudiemove();
    void this.RunGame();
  }

  protected override update(): void {
    if (this.herBubble !== null) this.dialogs.child(this.herBubble).x = this.role.x;
  }

  protected get round(): R {
    return this.rounds[this.gamestep] as R;
  }

  protected get answer(): Stand {
    return this.round.answer;
  }

  private get foot(): Label {
    return this.node.get('instruction').getComponent(Label) as Label;
  }

  /** Takes the place of the instruction for a moment. */
  private remind(words: string): void {
    const { foot } = this;
    foot.text = words;
    stopTweens(foot.node);
    Object.assign(foot.node, { color: 0xffe46b, scale: 1.6 });
    tween(foot.node)
      .to(0.3, { scale: 1.25 }, { easing: 'backOut' })
      .wait(1.7)
      .call(() => {
        foot.text = this.instruction;
      })
      .set({ color: 0xffffff, scale: 1 })
      .start();
  }

  private BtnonClick(node: Node): void {
    node.on(TOUCH_START, this.TouchStartbill, this);
    node.on(TOUCH_MOVE, this.TouchMovebill, this);
    node.on(TOUCH_END, this.TouchEndbill, this);
    node.on(TOUCH_CANCEL, this.TouchEndbill, this);
    node.on(TOUCH_LOST, () => {
      this.isTouching = false;
    });
  }

  protected TouchStartbill(): void {
    this.isTouching = true;
    this.isHeard = false;
    if (this.isCanCtrl) void AudioManager.playEffect(AudioManager.audioName.BUTTON);
  }

  protected TouchMovebill(touch: Touch): void {
    if (!this.isTouching || this.decided || !this.isStroke(touch)) return;
    this.isHeard = true;
    if (this.ismoveing) return;
    if (!this.isCanCtrl) notYet(this.role);
    else {
      this.ismoveing = true;
      this.roleMove(touch.delta.x < 0 ? LEFT : RIGHT);
      if (this.rolePostype === this.missed.side && clock.time < this.missed.until) this.remind('慢了一步！早点滑');
      else if (clock.time < this.vainUntil) this.remind('这一对已经选完啦');
    }
  }

  /** Whether a movement is quick enough, and in a direction that counts. */
  protected isStroke({ delta }: Touch): boolean {
    return Math.abs(delta.x) > this.slideSensitivity;
  }

  /** A tap achieves nothing, and neither does a slow drag. */
  protected TouchEndbill({ startLocation, location }: Touch): void {
    this.isTouching = false;
    if (this.isHeard || !this.isCanCtrl || this.decided) return;
    this.remind(Math.abs(location.x - startLocation.x) < TAP ? this.instruction : '滑快一点！');
  }

  protected roleMove(side: Stand = CENTRE): void {
    const { x, y } = this.rolepos[side];
    const arrived = () => {
      this.ismoveing = false;
    };
    this.node.emit(CLOSEGUIDE);
    if (this.bumps && side === this.rolePostype && side !== CENTRE) {
      tween(this.role)
        .by(0.25, { x: side === RIGHT ? 50 : -50 })
        .to(0.25, { x, y }, { easing: 'backOut' })
        .call(arrived)
        .start();
      return;
    }
    this.rolePostype = side;
    tween(this.role).to(0.5, { x, y }, { easing: 'backOut' }).call(arrived).start();
  }

  /** Puts the pictures of a round on the two options. */
  protected offer(left: Picture | undefined, right: Picture | undefined): void {
    this.put(this.dropNode.get('item1'), left);
    this.put(this.dropNode.get('item2'), right);
  }

  /** The same for rounds with a right picture and a wrong one. */
  protected offerAnswer(right: Picture | undefined, wrong: Picture | undefined): void {
    if (this.answer === LEFT) this.offer(right, wrong);
    else this.offer(wrong, right);
  }

  /** Writes the names of such a round on the options, whose children are labels. */
  protected nameAnswer(right: string, wrong: string, child = 0): void {
    const names = this.answer === LEFT ? [right, wrong] : [wrong, right];
    for (const [i, name] of names.entries()) {
      write(this.dropNode.get(`item${i + 1}`).child(child), name);
    }
  }

  protected put(node: Node, picture: Picture | undefined): void {
    const sprite = node.getComponent(Sprite);
    if (sprite) sprite.picture = picture ?? null;
  }

  /** Puts a copy of the character, as it looks now, into an end scene. */
  protected createrole(holder: Node): Node {
    const copy = this.role.clone();
    copy.position = { x: 0, y: 0 };
    holder.addChild(copy);
    const face = copy.getChildByName('face');
    if (face) face.active = this.isfail;
    return copy;
  }

  /** The character comes in from the right. */
  protected walkIn(seconds = 1): Promise<void> {
    this.role.x = 800;
    return tween(this.role).to(seconds, { x: 0 }).run();
  }

  /** A piece, and what of it hangs behind her. */
  private partsOf(piece: Node): Node[] {
    const behind = piece.parent?.getChildByName(`${piece.name}_behind`);
    return behind ? [piece, behind] : [piece];
  }

  /** She has one version of a piece on. */
  protected wear(piece: Node, version: number): Node[] {
    return this.partsOf(piece).flatMap((part) => this.shownode(part, version) ?? []);
  }

  /** The same, but it comes down, or up, or appears where it belongs; what she wore is gone only then: nobody stands there bare or bald. */
  protected async putOn(piece: Node, version: number, from: Way = 'here'): Promise<void> {
    const y = typeof from === 'number' ? from : { above: -50, below: 50, here: 0 }[from];
    const old = this.partsOf(piece).flatMap((part) => part.children.filter(({ active }, i) => active && i !== version));
    const worn = this.wear(piece, version);
    for (const one of old) Object.assign(one, { active: true, z: -1 });
    await Promise.all(worn.map((part) => Nodefadeanim(part, true, { x: 0, y })));
    for (const one of old) one.active = false;
  }

  /** How far below her own place her soles are: from there she stretches. */
  protected readonly soles: number = 0;

  /** With joy, or with horror. */
  protected stretch(): void {
    tween(this.role).to(0.5, { scaleY: 1.2 }, { easing: _jellyCurve }).start();
    if (this.soles)
      tween(this.role)
        .by(0.5, { y: this.soles * 0.2 }, { easing: _jellyCurve })
        .start();
  }

  /** Puts a piece on, and she stretches. */
  protected changeskin(piece: Node, version: number, from: Way = 'here'): Promise<void> {
    this.stretch();
    return this.putOn(piece, version, from);
  }

  /** Moves the options along their way, from small to large. */
  protected approach(from: Point, fromScale: number, to: Point, scale: number, seconds: number): Promise<void> {
    this.dropNode.position = from;
    this.dropNode.scale = fromScale;
    return tween(this.dropNode).to(seconds, { x: to.x, y: to.y, scale }).run();
  }

  /** Whether she goes back to the middle as a round begins. */
  protected readonly centres: boolean = true;

  protected async RunGame(): Promise<void> {
    // The last options may still be fading out, and would take the new ones with them.
    stopTweens(this.dropNode);
    this.vainUntil = 0;
    this.missed.until = 0;
    if (this.centres) this.roleMove();
    this.showOptions();
    void Nodefadeanim(this.dropNode);
    await this.dropNodemvoe();
    this.closegudie();
    await this.optionsLeave();
    if (this.centres) this.vainUntil = clock.time + BELATED;
    if (this.rolePostype === CENTRE) this.remind('没选上！别站在中间');
    if (this.rolePostype !== this.answer) {
      this.missed = { side: this.answer, until: clock.time + BELATED };
      if (!this.isfail) this.slip = { round: this.gamestep, side: this.rolePostype };
    }
    await this.selectWc();
  }

  /** A last wobble, in which she can still change sides. */
  protected async optionsLeave(): Promise<void> {
    await jellyCurveanim(this.dropNode);
    tween(this.dropNode).to(0.2, { opacity: 0 }).start();
  }

  /** The next round, or the ending after the last. */
  protected async next(): Promise<void> {
    if (this.gamestep < this.rounds.length) return void this.RunGame();
    await showSplash(this);
    await this.gameEnd();
  }

  protected abstract gameEnd(): Promise<void>;
}
