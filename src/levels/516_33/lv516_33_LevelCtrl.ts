import { type Node, Skeleton, Sprite, stopTweens, tween } from '../../engine';
import { drag } from '../toolkit/drag';
import { CLOSEGUIDE, CLOSESETTIME, LevelCtrl } from '../toolkit/LevelCtrl';
import { breaction, Nodefadeanim, playanim, runOff } from '../toolkit/motion';
import { clickdragitemEvent } from '../toolkit/taps';

const ABBOT = 14;
/** Where he stands once he is found. */
export const FRONT = { x: 0, y: -200, scale: 2 } as const;
/** Whom each clue sends away. Nobody runs twice, and the abbot never does. */
const runlist = [[1], [2, 3, 6], [5, 7, 10], [4, 8], [11], [15, 12], [9, 0], [16, 17, 13]];
const [ROBE, TILES, BEADS, SHOE, ROPE, TRAP, HAMMER] = [3, 4, 5, 6, 7, 8, 9];

const NEUTRAL = 8;
/** The looks of those whom the falling log and the smelly shoes drive away. */
const HIT = 9;
const ASHAMED = 10;

/** Eighteen monks who look the same. Each clue gives some of them away as no abbot at all. */
export class lv516_33_LevelCtrl extends LevelCtrl {
  role!: Node;
  /** The punishment: "sp_anim" plays it. */
  end!: Node;
  Actors!: Node;
  /** Where things for the monks are dropped. */
  ActorsRect!: Node;
  bonfire!: Node;
  Itemslist!: Node[];
  hammer!: Node;
  floor!: Node;
  /** The abbot's mouth. It is in his portrait until he is found. */
  mouth!: Node;
  /** Shines behind him then, with what he has promised. */
  halo!: Node;
  /** Clues scored. */
  private gamestep = 0;
  private isshoe = false;

  protected override start(): void {
    this.isCanCtrl = false;
    this.showDialog(8);
    this.scheduleOnce(() => {
      this.gudiemove();
      this.isCanCtrl = true;
    }, this.Dialogday);
    for (const actor of this.Actors.children) {
      breaction(actor);
      void this.Actorstateanim(actor, NEUTRAL);
      clickdragitemEvent(this, actor.get('shoe'), () => {
        if (this.isshoe) return;
        this.isshoe = true;
        void this.onItemEvent(SHOE);
      });
    }
    breaction(this.role);
    this.Itemslist.forEach((item, id) => {
      if (![BEADS, SHOE, ROPE].includes(id)) this.bind(item, id);
    });
    clickdragitemEvent(this, this.Itemslist[ROPE] as Node, () => void this.onItemEvent(ROPE));
  }

  private bind(item: Node, id: number): void {
    const picture = id === HAMMER ? this.hammer.getComponent(Sprite)?.picture : null;
    drag(this, item, {
      onto: id === ROBE ? this.bonfire : id === HAMMER ? this.floor : this.ActorsRect,
      click: 'voice',
      picked: (held) => {
        const sprite = held.getComponent(Sprite);
        if (picture && sprite) sprite.picture = picture;
      },
      take: () => void this.onItemEvent(id),
    });
  }

  private async onItemEvent(id: number): Promise<void> {
    this.isCanCtrl = false;
    this.node.emit(CLOSEGUIDE);
    if (id === TRAP) return this.punish();
    if (id === HAMMER) return this.breakFloor();
    if (id === ROPE) await playanim(this.role);
    this.showDialog(id);
    this.ActorLeave(id);
    if (id === ROBE) this.bonfire.child(0).active = true;
    if (id === TILES) this.playsound('lv516_33_mj', true);
    await this.wait(this.Dialogday);
    this.GamestepScc();
  }

  private async punish(): Promise<void> {
    await this.playDialog(11);
    await playanim(this.role);
    this.end.active = true;
    const scene = this.end.get('sp_anim');
    scene.active = true;
    const figure = scene.getComponent(Skeleton);
    figure?.setCompleteListener(() => this.onGameFail());
    figure?.setAnimation('animation');
  }

  /** The beads lie under the board. */
  private async breakFloor(): Promise<void> {
    await playanim(this.hammer);
    this.isCanCtrl = true;
    this.bind(this.Itemslist[BEADS] as Node, BEADS);
    void Nodefadeanim(this.floor, false);
    void Nodefadeanim(this.hammer, false);
  }

  private ActorLeave(clue: number): void {
    this.Actors.children.forEach((actor, i) => {
      if (!runlist[clue]?.includes(i)) {
        void this.Actorstateanim(actor, clue);
        return;
      }
      if (clue === SHOE) void this.Actorstateanim(actor, ASHAMED);
      if (clue === ROPE) void this.Actorstateanim(actor, HIT);
      this.scheduleOnce(() => void runOff(actor), this.Dialogday);
    });
  }

  private GamestepScc(): void {
    this.calmDown();
    this.isCanCtrl = true;
    this.scheduleOnce(async () => {
      this.gamestep++;
      if (this.gamestep !== runlist.length) return;
      this.node.emit(CLOSESETTIME);
      this.calmDown();
      await this.playDialog(9);
      this.reveal();
      await this.playDialog(10);
      this.onGameSucc();
    }, 0.6);
  }

  /** The abbot steps forward, and from now on speaks for himself. */
  private reveal(): void {
    const abbot = this.Actors.child(ABBOT);
    const bubble = this.dialogs.child(1);
    bubble.position = { x: FRONT.x, y: FRONT.y + FRONT.scale * (bubble.y - (this.mouth.parent as Node).y) };
    abbot.addChild(this.mouth);
    stopTweens(abbot);
    tween(abbot).to(0.5, FRONT, { easing: 'backOut' }).start();
    this.halo.active = true;
    void playanim(this.role);
  }

  private calmDown(): void {
    for (const actor of this.Actors.children) void this.Actorstateanim(actor, NEUTRAL);
  }

  /** States 0 to 7 answer the clue of that number. */
  private async Actorstateanim(actor: Node, state: number): Promise<void> {
    const [face, shoe, hand, log, dizzy] = ['face', 'shoe', 'hand', 'wood', 'yun'].map((part) => actor.get(part)) as [Node, Node, Node, Node, Node];
    this.shownode(face, -1);
    this.putShoeBack(shoe);
    this.shownode(hand, 0);
    actor.get('badsmell').active = false;
    dizzy.active = false;
    if (state === TILES) {
      this.shownode(face, 2);
      this.shownode(hand, 1);
    } else if (state === BEADS) this.shownode(face, 0);
    else if (state < TILES) this.shownode(face, state);
    else if (state === SHOE || state === ASHAMED) {
      await Nodefadeanim(shoe, false, { x: 0, y: 50 }, true);
      if (state === SHOE) actor.get('badsmell').active = true;
    } else if (state === ROPE || state === HIT) {
      await Nodefadeanim(log, true, { x: 0, y: -50 });
      if (state === HIT) {
        void playanim(dizzy);
        this.shownode(face, 4);
      }
      await Nodefadeanim(log, false);
    }
  }

  private readonly shoePlaces = new Map<Node, number>();

  /** A shoe that was taken off stands 50 units higher than it should. */
  private putShoeBack(shoe: Node): void {
    const place = this.shoePlaces.get(shoe) ?? shoe.y;
    this.shoePlaces.set(shoe, place);
    stopTweens(shoe);
    shoe.y = place;
    shoe.active = true;
    shoe.opacity = 255;
  }

  protected override mouthOf(bubble: number): Node | null {
    return bubble === 1 ? this.mouth : null;
  }

  protected override readonly wakesFinger = false;
}
