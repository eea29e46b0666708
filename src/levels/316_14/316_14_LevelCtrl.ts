import {
  contains,
  type Label,
  type Node,
  overlaps,
  PAGE_TURNING,
  type PageView,
  SCROLL_ENDED,
  type ScrollView,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_LOST,
  type Touch,
  tween,
} from '../../engine';
import { isTap, notYet } from '../../script/common/signs';
import { IconScaleCom_316 } from '../toolkit/316/com/316_SpotCom';
import { AudioConfig_316 as common, playCommonEffect_316 } from '../toolkit/316/config/316_AudioConfig';
import { EntityCtrl } from '../toolkit/316/EntityCtrl';
import { DragIconSys_316 } from '../toolkit/316/sys/316_DragIconSys';
import { StateNodeSys_316 } from '../toolkit/316/sys/316_StateNodeSys';
import { ActionTool_316 } from '../toolkit/316/utils/316_ActionTool';
import { Nodefillanim, swing, type Turns } from '../toolkit/motion';
import type { Ani_316_14 } from './316_14_Ani';
import { lines } from './lines';

/** Finds of a page. */
const ALL = 5;

/** Entities that come with a bang. The tens of an id are its page. */
const loud = [12, 24, 34];
const pageOf = (id: number): number => Math.floor(id / 10) - 1;

/** Where two guests stand, by the page. */
const seats = [
  [-84, -290],
  [-268, 40],
  [-280, -178],
].map((row) => row.map((x) => ({ x, y: -338 })));

const headshake: Turns = [
  [0.1, 5],
  [0.2, -5],
  [0.2, 5],
  [0.1, 0],
];

/** Three pages, on each of them somebody with a wish: it takes four icons, and something that lies in the page itself. */
export class LevelCtrl_316_14 extends EntityCtrl<DragIconSys_316> {
  ani!: Ani_316_14;
  stateSys!: StateNodeSys_316;
  pageView!: PageView;
  bottomScrollView!: ScrollView;
  guideNode!: Node;
  handkerchief!: Node;
  roadSign!: Node;
  hammer!: Node;
  wall!: Node;
  goldLeaf!: Node;
  monkeyCard!: Node;
  goldMulberry!: Node;
  /** What the wall says of itself. */
  denial!: Label;
  /** The three of them as guests: the two others visit whoever is served last. */
  guests!: Node;
  bill!: Node;
  confetti!: Node;

  private readonly findNums = [0, 0, 0];
  /** Pages whose own thing has been found. */
  private readonly searched = new Set<number>();
  private readonly startDialogPlayed = [false, false, false];
  /** The key of the last find of a page: nothing else can be done until that page is closed. */
  private closing = '';
  /** The snow comes off the road sign. */
  private isWiping = false;
  private isDragging = false;
  /** Something in the page is in the player's hand. */
  private isSliding = false;
  /** A page that was asked for while the pages stood still. */
  private wanted: number | null = null;

  protected override onLoad(): void {
    super.onLoad();
    const { DRAG_START, DRAG_FAIL, DRAG_RESET, DRAG_ANIM_END, DRAG_SUCCESS } = DragIconSys_316.EventType;
    this.input.trigger = (image, character) => this.liesWell(image, character);
    this.input.on(DRAG_START, this.onDragStart, this);
    this.input.on(DRAG_FAIL, this.onDragFail, this);
    for (const event of [DRAG_FAIL, DRAG_RESET]) this.input.on(event, this.onDragOff, this);
    this.input.on(DRAG_ANIM_END, this.onDragBackEnd, this);
    this.input.on(DRAG_SUCCESS, this.onDragSuccess, this);
    this.stateSys.on(StateNodeSys_316.EventType.ENTER_STATE, this.onEnterState, this);
    this.pageView.node.on(SCROLL_ENDED, this.onScrollEnded, this);
    this.pageView.node.on(PAGE_TURNING, () => this.interrupt(true), this);
    this.pageView.getPages().forEach((page, i) => {
      page.getChildByName('back')?.on(TOUCH_END, ({ currentTarget }: Touch) => this.turnTo(i - 1, currentTarget));
      page.getChildByName('on')?.on(TOUCH_END, ({ currentTarget }: Touch) => this.turnTo(i + 1, currentTarget));
    });
    this.regSlides();
  }

  protected override start(): void {
    this.onScrollEnded();
  }

  /** Icons and pages share one finger. */
  protected override readonly oneFinger = true;

  private updateInput(): void {
    this.isCanCtrl = this.closing === '' && !this.isWiping;
    this.pageView.enabled = this.isCanCtrl && !this.isDragging && !this.isSliding;
    this.bottomScrollView.enabled = !this.isDragging;
    if (this.wanted === null || !this.pageView.enabled) return;
    this.pageView.scrollToPage(this.wanted);
    this.wanted = null;
  }

  private turnTo(page: number, arrow: Node): void {
    this.wanted = page;
    if (!this.pageView.enabled) notYet(arrow);
    this.updateInput();
  }

  private character(page: number): Node {
    return this.stateSys.getAttrById(page + 1)[0]?.node as Node;
  }

  private onScrollEnded(): void {
    const page = this.pageView.currentPage;
    // The finger shows what the first page needs.
    if (page > 0) this.guideNode.active = false;
    if (this.startDialogPlayed[page]) return;
    this.startDialogPlayed[page] = true;
    void this.playDialogs(lines[`start_${page + 1}` as keyof typeof lines]);
  }

  // --- icons ------------------------------------------------------------------------------------------------------------

  /** Whether a thing was dropped on whoever wishes for it, or on the place where it then appears. */
  private liesWell(image: Node, character: Node): boolean {
    const id = image.parent?.getComponent(IconScaleCom_316)?.id ?? 0;
    const things = this.stateSys.getAttrById(id).map(({ node }) => node);
    return [character, ...things].some((node) => contains(node.stageBox(), image.toStage()));
  }

  /** A thing that belongs to this page was only dropped too far away. */
  private onDragFail(id: number): void {
    const page = this.pageView.currentPage;
    void this.refuse(page, pageOf(id) === page ? 'misses' : 'refuses');
  }

  private onDragStart(): void {
    this.isDragging = true;
    this.updateInput();
    this.guideNode.active = false;
  }

  private onDragOff(): void {
    this.isDragging = false;
    this.updateInput();
  }

  private onDragBackEnd(): void {
    this.onDragOff();
    // The bar has got shorter, and may now be scrolled past its end.
    const { content, node } = this.bottomScrollView;
    if (content.x + content.width < node.width / 2) this.bottomScrollView.scrollTo({ x: content.width < node.width ? 0 : 1 }, 0.2);
  }

  private onDragSuccess(id: number): void {
    this.findItem(id);
    this.stateSys.setAttrById(id, { state: 1 });
  }

  // --- finds ------------------------------------------------------------------------------------------------------------

  /** A find counts for its own page, and cheers up whoever lives there. */
  private findItem(id: number): void {
    const page = pageOf(id);
    const finds = (this.findNums[page] ?? 0) + 1;
    this.findNums[page] = finds;
    if (id % 10 === ALL) this.searched.add(page);
    this.showMood(page);
    if (finds < ALL) return;
    this.closing = `item_${id}`;
    this.updateInput();
  }

  /** Nobody beams before all is there. */
  private showMood(page: number): void {
    const finds = this.findNums[page] ?? 0;
    this.shownode(this.character(page).get('looks'), finds === ALL ? 2 : finds > 1 ? 1 : 0);
  }

  /** The wrong thing, or too far away: all the misery is back for a moment. */
  private async refuse(page: number, how: 'refuses' | 'misses' | 'misuses'): Promise<void> {
    const who = this.character(page);
    if ((this.findNums[page] ?? 0) < ALL) void this.playDialogs(lines[`${how}_${page + 1}` as keyof typeof lines]);
    this.shownode(who.get('looks'), 0);
    await swing(who, headshake);
    await this.wait(0.4);
    this.showMood(page);
  }

  private onEnterState(id: number): void {
    for (const { node, state } of this.stateSys.getAttrById(id)) {
      if (state === 1) void this.reveal(id, node);
      else if (id > 3) node.active = false;
    }
  }

  private async reveal(id: number, thing: Node): Promise<void> {
    thing.active = true;
    if (loud.includes(id)) await this.ani.bang(thing);
    await this.endFind(id);
  }

  private async endFind(id: number): Promise<void> {
    const page = pageOf(id);
    const key = `item_${id}`;
    if (key in lines && page === this.pageView.currentPage) await this.playDialogs(lines[key as keyof typeof lines]);
    if (this.findNums[page] === ALL - 1 && !this.searched.has(page) && page === this.pageView.currentPage)
      void this.playDialogs(lines[`lacks_${page + 1}` as keyof typeof lines]);
    if (key !== this.closing) return;
    await this.closePage(page);
    this.closing = '';
    this.updateInput();
  }

  private async closePage(page: number): Promise<void> {
    const isOver = this.findNums.every((finds) => finds === ALL);
    if (isOver) this.invite(page);
    await this.ani.playFinAni(() => {
      if (isOver) void this.present(page);
      return this.playDialogs(lines[`end_${page + 1}` as keyof typeof lines]);
    });
    const pages = this.pageView.getPages();
    await Nodefillanim(pages[page]?.get('dd') as Node);
    await this.wait(0.2);
    void playCommonEffect_316(common.successS);
    if (isOver) this.onGameSucc();
    else if (this.wanted === null && (this.findNums[page + 1] ?? ALL) < ALL) this.pageView.scrollToPage(page + 1);
  }

  private invite(page: number): void {
    this.confetti.active = true;
    // Behind all that has been given.
    this.pageView.getPages()[page]?.insertChild(this.guests, 1);
    const others = this.guests.children.filter((_, i) => i !== page);
    others.forEach((guest, i) => {
      Object.assign(guest, { active: true, opacity: 0, position: seats[page]?.[i] });
      tween(guest).to(0.5, { opacity: 255 }).start();
    });
  }

  /** The bill unrolls, and nobody cheers any more. */
  private async present(page: number): Promise<void> {
    const { bill } = this;
    Object.assign(bill, { scaleY: 0, active: true });
    await tween(bill).wait(0.6).to(0.5, { scaleY: 1 }, { easing: 'backOut' }).run();
    this.shownode(this.character(page).get('looks'), 3);
    for (const guest of this.guests.children) this.shownode(guest.get('looks'), 1);
  }

  // --- things that lie in the pages -------------------------------------------------------------------------------------

  private regSlides(): void {
    const { handkerchief, roadSign, hammer, wall, goldLeaf, monkeyCard, goldMulberry } = this;
    const zuozi = wall.get('zuozi');
    const touches = (one: Node, other: Node) => () => overlaps(one.stageBox(), other.stageBox());
    this.regSlide(
      handkerchief,
      () => contains(roadSign.stageBox(), handkerchief.toStage()),
      async () => {
        this.isWiping = true;
        this.updateInput();
        await this.ani.playWipeAni(handkerchief, roadSign);
        this.isWiping = false;
        this.findItem(15);
        this.updateInput();
        await this.endFind(15);
      },
    );
    this.regSlide(hammer, touches(wall, hammer), async () => {
      await this.ani.playHitAni(hammer, wall);
      this.denial.text = '好吧，藏了';
    });
    this.regSlide(
      zuozi,
      ({ location }) => contains(this.character(1).stageBox(), location),
      () => {
        this.findItem(25);
        this.stateSys.setAttrById(25, { state: 1 });
        zuozi.active = false;
      },
    );
    this.regSlide(goldLeaf, touches(goldLeaf, monkeyCard), () => {
      goldLeaf.active = false;
      monkeyCard.active = false;
      goldMulberry.active = true;
    });
    this.regSlide(
      goldMulberry,
      () => overlaps(this.character(2).stageBox(), goldMulberry.stageBox()),
      () => {
        this.findItem(35);
        goldMulberry.active = false;
        void this.endFind(35);
      },
    );
  }

  /** The page stands still while something is taken across it, and until a little later. */
  private regSlide(prop: Node, hits: (touch: Touch) => boolean, take: () => unknown): void {
    const onStart = (touch: Touch) => {
      touch.stop();
      this.unschedule(this.endSlide);
      this.isSliding = true;
      this.pageView.scrollToPage(this.pageView.currentPage, 0);
      this.updateInput();
      this.onScrollEnded();
    };
    const onEnd = (touch: Touch, stop: () => void) => {
      touch.stop();
      if (!hits(touch)) return this.misuse(touch);
      stop();
      void playCommonEffect_316(common.findS_2);
      take();
    };
    ActionTool_316.regSlideEvent(prop, onEnd, { onStart });
    for (const type of [TOUCH_END, TOUCH_CANCEL, TOUCH_LOST]) prop.on(type, () => this.scheduleOnce(this.endSlide, 0.5));
  }

  private misuse(touch: Touch): void {
    const { currentPage } = this.pageView;
    if (!isTap(touch) && contains(this.character(currentPage).stageBox(), touch.location)) void this.refuse(currentPage, 'misuses');
  }

  private endSlide(): void {
    this.isSliding = false;
    this.updateInput();
  }
}
