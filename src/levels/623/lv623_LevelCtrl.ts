import { type Node, overlaps, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { areaOf, drag, errAnim } from '../toolkit/drag';
import { CLOSESETTIME, LevelCtrl } from '../toolkit/LevelCtrl';
import type { Line, Said } from '../toolkit/lines';
import { breaction, jellyCurveanim, mouthIn, Nodefillanim, playanim, showOnly, swing } from '../toolkit/motion';
import { clickdragitemEvent } from '../toolkit/taps';
import { become, type TokenItem, tokenItems, tokens } from '../toolkit/tokens';
import { lines } from './lines';

/** What a note can be spent on, without the comforts that change nothing. */
const [FLOOR, EDGES, CRACK, DOOR, PIPE, OUTFIT, BOARDS] = [0, 1, 2, 3, 4, 10, 11] as const;
/** What she says to each of the twelve. */
const remarks = [
  lines.hasFloor,
  lines.hasEdges,
  lines.hasWall,
  lines.hasDoor,
  lines.hasWater,
  lines.hasBed,
  lines.hasScreen,
  lines.hasHotpot,
  lines.hasSofa,
  lines.hasCactus,
  lines.hasOutfit,
  lines.hasBoards,
] as const;

/** The wall: somebody in the hole, the patch, the hole, iron edges, and these around the hole. */
const [BREACH, PATCH, HOLE, EDGED, EDGED_HOLE] = [0, 1, 2, 3, 4] as const;
/** Faces outside the window. */
const [WAITING, LAUGHING] = [0, 1] as const;
/** Pictures of the girl, each followed by the same in her new outfit. */
const [AS_SHE_IS, THIRSTY, SCARED] = [0, 2, 4] as const;

/** Eight notes make a tin hut a home. Five of them have to keep out what the dust storm brings. */
export class lv623_LevelCtrl extends LevelCtrl {
  /** The notes. */
  qian!: Node;
  chuizi!: Node;
  /** The cupboard door in front of the water pipe. */
  guizimen!: Node;
  qiang!: Node;
  /** The girl: as she is and in her new outfit, thirsty in either, and scared in either. */
  meizi!: Node;
  /** The doorway: who comes in, the old door, and what is left of it. */
  men!: Node;
  floor_anim!: Node;
  /** Whoever hangs from balloons outside the window, his faces, and the same inside. */
  enemy!: Node;
  datou!: Node;
  intruding!: Node;
  /** The window: its frame, the pane, the broken pane. */
  window!: Node;
  smoke!: Node;
  scare!: Node;
  /** Who moves in, by the way he came. */
  guest!: Node;
  /** The hut when nobody gets in. */
  home!: Node;

  protected override readonly wakesFinger = false;

  /** By their ids. */
  private items: readonly TokenItem[] = [];
  /** How many more notes there are after the next one. */
  private index = 7;
  private ending = false;

  protected override async start(): Promise<void> {
    this.items = tokenItems(this);
    tokens(this, this.qian, {
      items: this.items.toReversed(),
      grow: 1.3,
      hit: 'boxes',
      home: false,
      takenSound: 'right',
      take: (item) => this.itemAnim(item),
      miss: (hand) => {
        this.explain(hand.child(0));
        return this.refuse(hand);
      },
    });
    drag(this, this.chuizi, {
      onto: () => (this.index < 0 ? [] : [this.item(CRACK).node]),
      grow: 1.3,
      takenSound: null,
      take: () => void this.perform(() => this.hammerAnim()),
      miss: (hand) => this.refuse(hand),
    });
    clickdragitemEvent(this, this.guizimen, () => void this.openCupboard());
    breaction(this.meizi);

    await this.perform(() => this.playDialog(lines.breaksNews));
    this.gudiemove();
  }

  /** Nothing else is heard while somebody speaks. */
  override showDialog(said: Said): void {
    AudioManager.stopAllEffects();
    super.showDialog(said);
  }

  private item(id: number): TokenItem {
    return this.items[id] as TokenItem;
  }

  private has(id: number): boolean {
    return this.item(id).statelv > 0;
  }

  private async openCupboard(): Promise<void> {
    await tween(this.guizimen).to(0.3, { opacity: 0 }).run();
    this.playsound('openBox', true);
    this.item(PIPE).interactable = true;
  }

  /** The hammer makes a hole of the crack; only a hole can be mended. */
  private async hammerAnim(): Promise<void> {
    const { chuizi } = this;
    const crack = this.item(CRACK);
    Object.assign(chuizi, { active: true, angle: 60, position: (chuizi.parent as Node).pointOf(crack.node) });
    await tween(chuizi).to(0.3, { angle: -20 }).run();
    this.playsound('hammer_hit', true);
    chuizi.active = false;
    this.shownode(this.qiang, this.has(EDGES) ? EDGED_HOLE : HOLE);
    crack.node.get('crack').active = false;
    crack.interactable = true;
    void this.puff(crack.node);
  }

  private async puff(where: Node): Promise<void> {
    this.smoke.position = (this.smoke.parent as Node).pointOf(where);
    await playanim(this.smoke);
    this.smoke.active = false;
  }

  private itemAnim(item: TokenItem): void {
    this.showDialog(remarks[item.id] as Line);
    void this.change(item);
    this.delMoney();
  }

  private async change(item: TokenItem): Promise<void> {
    switch (item.id) {
      case EDGES:
        return this.qiangbiAnim();
      case CRACK:
        this.qiang.child(PATCH).active = true;
        return this.puff(item.node);
      case FLOOR:
        return become(item);
    }
    if (item.id === OUTFIT) this.showGirl(AS_SHE_IS);
    await this.perform(() => (item.id === OUTFIT ? jellyCurveanim(item.node) : become(item)));
  }

  private qiangbiAnim(): Promise<void> {
    const isOpen = this.qiang.child(HOLE).active;
    this.item(EDGES).node.active = false;
    return Nodefillanim(this.qiang.child(isOpen ? EDGED_HOLE : EDGED));
  }

  private delMoney(): void {
    this.index--;
    if (this.index >= 0) return;
    if (this.missing === undefined) void jellyCurveanim(this.home);
    this.scheduleOnce(this.gameoverAnim, this.Dialogday + 0.5);
  }

  /** The first way in, or the water that she forgot. */
  private get missing(): number | undefined {
    return [CRACK, BOARDS, PIPE, DOOR, FLOOR].find((id) => !this.has(id));
  }

  private async gameoverAnim(): Promise<void> {
    this.node.emit(CLOSESETTIME);
    this.ending = true;
    this.isCanCtrl = false;
    const { missing } = this;
    if (missing === undefined) {
      this.onGameSucc();
      return;
    }
    if (missing !== PIPE) this.showGirl(SCARED);
    switch (missing) {
      case PIPE:
        void this.puff(this.meizi);
        this.showGirl(THIRSTY);
        await this.playDialog(lines.isThirsty);
        this.onGameFail();
        return;
      case CRACK:
        showOnly(this.guest, 'wall');
        await this.breakWall();
        break;
      case BOARDS:
        await this.breakWindow();
        break;
      case DOOR:
        showOnly(this.guest, 'door');
        await this.breakDoor();
        break;
      default:
        showOnly(this.guest, 'floor');
        this.item(FLOOR).node.active = false;
        await playanim(this.floor_anim);
    }
    this.playsound('sound_jiao', true);
    await playanim(this.scare);
    this.onGameFail();
  }

  private showGirl(mood: number): void {
    this.shownode(this.meizi, this.has(OUTFIT) ? mood + 1 : mood);
  }

  private async breakWall(): Promise<void> {
    const breach = this.qiang.child(BREACH);
    this.item(CRACK).node.active = false;
    this.shownode(this.qiang, this.has(EDGES) ? EDGED_HOLE : HOLE);
    breach.active = true;
    await this.wait(0.3);
    await tween(breach.get('gap/zombie')).by(0.2, { x: -100 }).run();
  }

  private async breakWindow(): Promise<void> {
    const { enemy, datou, window } = this;
    this.shownode(datou, LAUGHING);
    await tween(enemy).to(0.5, { scale: 1.25 }).run();
    const pane = window.get('pane');
    for (let i = 0; i < 3; i++)
      await Promise.all([
        swing(datou, [
          [0.2, 10],
          [0.2, -10],
          [0, 0],
        ]),
        swing(pane, [
          [0.2, 4],
          [0.2, 0],
        ]),
      ]);
    pane.active = false;
    window.get('broken').active = true;
    enemy.active = false;
    this.intruding.active = true;
    this.playsound('glassBreak', true);
  }

  private async breakDoor(): Promise<void> {
    const { men } = this;
    men.get('leaf').active = false;
    men.get('breach').active = true;
    men.get('broken').active = true;
    this.playsound('break', true);
    await this.wait(1);
    await tween(men.get('breach/zombie')).to(0.2, { scale: 1.2, y: -15 }, { easing: 'quadIn' }).run();
  }

  /** Says what is to be done first where a note can't be spent yet. */
  private explain(note: Node): void {
    const meets = (id: number) => !this.item(id).interactable && !this.has(id) && overlaps(areaOf(note), areaOf(this.item(id).node));
    if (meets(CRACK)) this.showDialog(lines.findsLooseBricks);
    else if (meets(PIPE)) this.showDialog(lines.hearsDripping);
  }

  private async refuse(hand: Node): Promise<void> {
    this.shownode(this.datou, LAUGHING);
    await errAnim(this, hand, {
      turns: [
        [0.3, 20],
        [0.3, 0],
      ],
      sound: 'err',
    });
    this.shownode(this.datou, WAITING);
  }

  protected override mouthOf(bubble: number): Node | null {
    return bubble === 0 ? mouthIn(this.meizi) : null;
  }

  /** Out of time, they do not wait for the last note. */
  protected override onLost(): void {
    if (this.ending) return;
    this.home.active = false;
    void jellyCurveanim(this.scare);
  }
}
