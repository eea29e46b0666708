/*
 * Runs the level from the mirror to the door. Dropping the mirror on him starts the story, in
 * which five picks follow one another; after that the pot can be lifted, which frees the key, and
 * the key on the door ends the level. The picks leave their mark in firststate, pang, qiaokeli and
 * isShabby, and from these the ending and the wife's words are worked out. How he looks is not
 * stored but read from whichever child of step is active.
 */
import { type Node, type Point, Sprite, TOUCH_END, type Touch, tween } from '../../engine';
import { isTap } from '../../script/common/signs';
import { AudioManager } from '../../script/manager/AudioManager';
import { drag, errAnim } from '../toolkit/drag';
import { LevelCtrl, UPDATEHINT } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { breaction, jellyCurveanim, mouthIn, Nodefadeanim, Nodefillanim, playanim, showOnly } from '../toolkit/motion';
import { choose } from '../toolkit/taps';
import { lines, offers, prompts, remarks } from './lines';

/** The picks, by their names in the scene. */
const [AGE, YOUTH, CHILDHOOD, MELON, SALAD, CHOCOLATE, POWDER, LIPSTICK, CUCUMBER, DRYER, COMB, SEED, VEST, SUIT, COAT] = [
  1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15,
] as const;
/** His looks. */
const [SLIM, BOY, UNCLE, STRONG, SHAPELESS] = [1, 2, 3, 4, 5] as const;
/**
 * The names of the bodies in these clothes, without the suffix that wear adds for the uncle's full
 * belly.
 */
const clothes: Readonly<Record<number, string>> = { [VEST]: 'step_hong', [SUIT]: 'step_hei', [COAT]: 'step_lv' };

/**
 * Tilts a thing to 15, then to -15 and back to 0, so it is left upright.
 */
const wobble = {
  turns: [
    [0.1, 15],
    [0.1, -15],
    [0.1, 0],
  ],
  sound: 'lv616_err',
  cuts: true,
} as const;

/** A water imp sees himself in a mirror, and becomes another man before he dares to open his own door. */
export class lv616_levelCtrl extends LevelCtrl {
  /**
   * The nodes from here to soaked get no value in this class, so they have to be set before start
   * runs.
   */
  chooseItem!: Node;
  jingzi!: Node;
  yaoshi!: Node;
  huapeng!: Node;
  hetong!: Node;
  /**
   * Its child 1 is the leaf that is knocked on, fades when the door opens and carries the note
   * after a loss.
   */
  men!: Node;
  showtarget!: Node;
  /**
   * Its children 1 to 5 are his looks, in the order of the constants SLIM to SHAPELESS.
   */
  step!: Node;
  /**
   * Child 0 appears after a loss without a throwing out, child 1 throws him out, child 2 welcomes
   * him.
   */
  women!: Node;
  hidepos!: Node;
  huazhuangpos!: Node;
  bretheItem!: readonly Node[];
  smoke!: Node;
  /** Back in the river. */
  soaked!: Node;

  /**
   * Where the panel of offers slides in from, kept because each pick leaves it higher or lower
   * than that.
   */
  private startPos: Point = { x: 0, y: 0 };
  /**
   * The number of the potion he drank, 0 before the first pick. It decides what food and clothes
   * do later.
   */
  private firststate = 0;
  /**
   * He ate the melon. This matters again only when the uncle gets dressed.
   */
  private pang = false;
  /**
   * The chocolate worked. It stays false when the uncle eats it.
   */
  private qiaokeli = false;
  private isShabby = true;
  /** He is dressed, and may go in. */
  private isReady = false;

  /**
   * Only the food and the suit are asked here, but chocolate fails on the uncle. So the winning
   * way is YOUTH or CHILDHOOD, then CHOCOLATE, then SUIT, with whatever face and hair.
   */
  private get win(): boolean {
    return !this.isShabby && this.qiaokeli;
  }

  /** How he looks now. */
  private get look(): Node {
    return this.step.children.find(({ active }) => active) as Node;
  }

  protected override async start(): Promise<void> {
    this.startPos = this.chooseItem.position;
    for (const node of this.bretheItem) breaction(node);
    this.men.child(1).on(TOUCH_END, () => {
      if (this.isFree) void this.peep(lines.turnsAway);
    });
    this.bindPot();
    drag(this, this.jingzi, {
      onto: this.hetong,
      grow: 1,
      takenSound: 'lv616_right',
      miss: (hand) => errAnim(this, hand, wobble),
      take: () => void this.story(),
    });
    await this.perform(() => this.playDialog(lines.wonders));
    this.gudiemove();
  }

  /** He sees himself, and makes five decisions. */
  private async story(): Promise<void> {
    this.closegudie();
    this.shownode(this.hetong, 1);
    await this.playDialog(lines.seesMonster);
    this.hetong.child(1).active = false;
    void jellyCurveanim(this.step);
    // Awaiting each pick keeps the order: the next panel opens when the last thing has been tried
    // out.
    for (const n of offers.keys()) await this.stepChange(n);
    this.isReady = true;
    this.showDialog(lines.missesKey);
  }

  private async stepChange(n: number): Promise<void> {
    const { chooseItem } = this;
    this.showDialog(prompts[n] as Line);
    const panel = this.shownode(chooseItem, n) as Node;
    // The last slide left the panel at -275, so it goes back before it is shown again.
    chooseItem.position = this.startPos;
    chooseItem.active = true;
    // Not awaited, so he can choose while the panel is still sliding.
    void tween(chooseItem).to(0.5, { y: -275 }).run();
    const picked = panel.child(await choose(panel.children));
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    await this.perform(() => this.tryOut(picked));
  }

  private async tryOut(picked: Node): Promise<void> {
    const id = Number(picked.name);
    await this.daojuAnim(id, picked.child(0));
    // After the flight, so that he changes when the thing has reached him.
    const line = this.stateChange(id);
    if (id === SEED) await this.sprout();
    this.playsound('lv616_right', true);
    // There are twelve remarks, so for clothes, such as 13, this is undefined and she keeps
    // silent. She also says nothing about chocolate that had no effect.
    const remark = id === CHOCOLATE && !this.qiaokeli ? null : remarks[id - 1];
    if (line) await this.playDialog(line);
    if (remark) await this.peep(remark);
    // Behind the coat, the last pick, the next line follows at once.
    else if (!line && id !== COAT) await this.wait(this.Dialogday);
  }

  /** She has a look through the window of the door. */
  private async peep(remark: Line): Promise<void> {
    const pane = this.men.get('leaf/pane');
    pane.active = false;
    await this.playDialog(remark);
    pane.active = true;
  }

  /** A copy of what was picked flies to where it does its work. */
  private async daojuAnim(id: number, shown: Node): Promise<void> {
    const { showtarget, huazhuangpos } = this;
    const space = showtarget.parent as Node;
    const fade = () => tween(showtarget).to(0.2, { opacity: 0 }).run();
    (showtarget.getComponent(Sprite) as Sprite).picture = shown.getComponent(Sprite)?.picture ?? null;
    // The place of the picked thing is converted to the parent of the copy, so the copy starts
    // exactly over it. The seed has no flight; sprout shows it growing instead.
    Object.assign(showtarget, { active: id !== SEED, opacity: 255, angle: 0, position: space.pointOf(shown) });
    this.chooseItem.active = false;
    switch (id) {
      case SEED:
        return;
      case DRYER:
        showtarget.position = space.pointOf(huazhuangpos.child(0));
        await tween(showtarget).to(0.3, { angle: 60 }).to(0.3, { angle: 0 }).run();
        return fade();
      case COMB:
        showtarget.position = space.pointOf(huazhuangpos.child(0));
        await tween(showtarget).by(0.3, { y: 100 }).by(0.3, { y: -100 }).run();
        void fade();
        return;
      case POWDER:
      case LIPSTICK:
        await tween(showtarget).to(0.5, space.pointOf(huazhuangpos)).run();
        void fade();
        await this.wait(0.5);
        break;
      case CUCUMBER:
        await tween(showtarget).to(0.5, space.pointOf(huazhuangpos)).run();
        return fade();
      default:
        await tween(showtarget).to(0.5, space.pointOf(this.hidepos)).run();
        await fade();
    }
    // Reached by potions, food, powder, lipstick and clothes. The dryer, the comb, the cucumber
    // and the seed return earlier and make no smoke.
    void playanim(this.smoke);
  }

  /** What a pick makes of him, and what he says about it. */
  private stateChange(id: number): Line | null {
    const { look } = this;
    switch (id) {
      case AGE:
      case YOUTH:
      case CHILDHOOD:
        this.firststate = id;
        // Turns the number of the potion into the number of a look; they don't run in the same
        // order, as AGE is 1 but UNCLE is 3.
        this.become({ [AGE]: UNCLE, [YOUTH]: SLIM, [CHILDHOOD]: BOY }[id]);
        return id === AGE ? lines.grewOld : null;
      case MELON:
        this.pang = true;
        if (this.firststate === YOUTH) this.become(SHAPELESS);
        else showOnly(look.get('bodies'), 'step_xigua');
        return lines.isFull;
      case SALAD:
        if (this.firststate !== YOUTH) return this.digest();
        this.become(SHAPELESS);
        // Read afresh, because the constant look still holds the body from before become.
        showOnly(this.look.get('bodies'), 'step_zhugan');
        return null;
      case CHOCOLATE:
        if (this.firststate === AGE) return this.digest();
        this.qiaokeli = true;
        this.become(STRONG);
        return null;
      case POWDER:
        showOnly(look.get('heads'), 'step_huazhuang');
        return null;
      case LIPSTICK:
        look.get('step_kohong').active = true;
        return lines.isPainted;
      case CUCUMBER:
        // Runs on by itself, so the wife can speak while the slices fade.
        void this.mask(look.get('step_huanggua'), look.get('step_lvse'));
        return null;
      case DRYER:
        showOnly(look.get('hair'), 'step_chuifengji');
        return null;
      case COMB:
        look.get('step_shuzi').active = true;
        return lines.keepsComb;
      case SEED:
        return null;
      default:
        return this.wear(id);
    }
  }

  /** What he has eaten changes nothing about him. */
  private digest(): Line {
    this.playsound('lv616_chew', true);
    void jellyCurveanim(this.look);
    // Too old after AGE, whatever he ate. The other line is left for the boy with his salad.
    return this.firststate === AGE ? lines.isTooOld : lines.ateInVain;
  }

  private become(look: number): void {
    void jellyCurveanim(this.shownode(this.step, look) as Node);
  }

  /** The cucumber slices go again, and leave his face green. */
  private async mask(slices: Node, green: Node): Promise<void> {
    // The strong man and the boy skip the fading in and get a longer fading out, 0.5 seconds
    // instead of 0.3.
    const smooth = this.qiaokeli || this.firststate === CHILDHOOD;
    if (!smooth) await Nodefadeanim(slices, true, { keepPos: true, seconds: 0.3 });
    await Nodefadeanim(slices, false, { keepPos: true, seconds: smooth ? 0.5 : 0.3 });
    slices.active = false;
    green.active = true;
    green.opacity = 0;
    // Stops at 125 of 255, so the face below still shows through.
    await tween(green).to(0.5, { opacity: 125 }).run();
  }

  private async sprout(): Promise<void> {
    const seedling = this.look.get('step_zhongziya');
    await Nodefillanim(seedling, { seconds: 0.3 });
    seedling.active = false;
    showOnly(this.look.get('hair'), 'step_zhongzi');
  }

  /** Some clothes don't fit him, and then he says so. */
  private wear(id: number): Line | null {
    const bodies = this.look.get('bodies');
    const isUncle = this.firststate === AGE;
    // For example, the uncle with the melon in him gets step_hei_xigua for the suit, and step_hei
    // without it.
    const worn = `${clothes[id]}${isUncle && this.pang ? '_xigua' : ''}`;
    if (bodies.getChildByName(worn)) showOnly(bodies, worn);
    // Counts even when the suit doesn't fit, so a weakling in it is called soft but not shabby.
    this.isShabby = id !== SUIT;
    // The uncle fits into everything. For the others the vest never fits, the suit fits after
    // chocolate, and the coat gets no complaint.
    return !isUncle && (id === VEST || (id === SUIT && !this.qiaokeli)) ? lines.misfits : null;
  }

  /**
   * Dragging and tapping both lead to liftPot, but not before the five picks are done. Until then
   * the drag has no place to land, so it counts as a miss and he defends his pot.
   */
  private bindPot(): void {
    const { huapeng } = this;
    drag(this, huapeng, {
      // It goes wherever it is let go of.
      onto: () => (this.isReady ? [this.Movetarget] : []),
      grow: 1,
      takenSound: null,
      miss: (hand) => {
        this.showDialog(lines.guardsPot);
        return errAnim(this, hand, { ...wobble, sound: 'notYet' });
      },
      take: () => void this.liftPot(),
    });
    const answer = () => (this.isReady ? void this.liftPot() : this.showDialog(lines.guardsPot));
    huapeng.get('TouchNode').on(TOUCH_END, (touch: Touch) => isTap(touch) && this.whenFree(huapeng, answer));
  }

  private async liftPot(): Promise<void> {
    const { huapeng, yaoshi, men } = this;
    // Switched off first, or a second tap during the fading would lift the pot again.
    huapeng.get('TouchNode').active = false;
    await Nodefadeanim(huapeng, false, { x: 0, y: 50, keepPos: true });
    huapeng.active = false;
    // The key is bound here and not in start, so it can't reach the door while the pot still
    // stands.
    drag(this, yaoshi, {
      onto: men,
      grow: 1,
      takenSound: 'lv616_right',
      miss: (hand) => errAnim(this, hand, wobble),
      take: () => void this.perform(() => this.gameover()),
    });
  }

  private async gameover(): Promise<void> {
    this.playsound('lv616_16', true);
    void Nodefadeanim(this.men.child(1), false, { keepPos: true, seconds: 0.2 });
    if (this.win) {
      this.shownode(this.women, 2);
      await this.playDialog(lines.welcomes);
      await this.wait(1);
    } else {
      // Not awaited: the loss follows after 5 seconds, however long the scene with its two lines
      // takes.
      void this.throwOut();
      await this.wait(5);
    }
    this.node.emit(UPDATEHINT);
    if (this.win) this.onGameSucc();
    else this.onGameFail();
  }

  /** All that she has against him. */
  private get flaw(): Line {
    // Age weighs more than weakness, and weakness more than clothes. The last line is reached by a
    // strong man who lost, and he can only have lost by not wearing the suit.
    if (this.firststate === AGE) return this.isShabby ? lines.rejectsShabbyOldMan : lines.rejectsOldMan;
    if (!this.qiaokeli) return this.isShabby ? lines.rejectsShabbyWeakling : lines.rejectsWeakling;
    return lines.rejectsClothes;
  }

  private async throwOut(): Promise<void> {
    await this.playDialog(lines.isProud);
    await this.playDialog(this.flaw);
    // Must be child 1, since onLost looks at it to see whether she has already thrown him out.
    this.shownode(this.women, 1);
    await Nodefadeanim(this.women);
    void playanim(this.women);
    await this.wait(0.1);
    this.playsound('lv616_splash', true);
    await playanim(this.hetong);
    this.soaked.active = true;
  }

  protected override mouthOf(bubble: number): Node | null {
    // Bubble 1 belongs to the wife, as the number of her lines says; the rest are his.
    if (bubble === 1) return mouthIn(this.women);
    if (!this.step.active) return this.hetong.child(0).getChildByName('mouth');
    // A look with separate heads speaks through the one that is showing, and a look without them
    // has the mouth directly in it.
    const face = this.look.find('heads')?.children.find(({ active }) => active) ?? this.look;
    return face.getChildByName('mouth');
  }

  /** Whatever he looks like, he sleeps in the river. */
  protected override onLost(): void {
    for (const node of [this.chooseItem, this.hetong]) node.active = false;
    this.soaked.active = true;
    // After a throwing out she is already on the scene. In other losses she appears as child 0,
    // and the note goes on the door.
    if (this.women.child(1).active) return;
    this.shownode(this.women, 0);
    this.men.child(1).get('note').active = true;
  }
}
