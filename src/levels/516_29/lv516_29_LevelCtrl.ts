/*
 * Plays four make-up rooms one after another, then the scene in which the bride goes for the
 * inspector. A plot method per room registers props with give, whose number picks a flag from that
 * room's row in sceneitemData. unlockitem opens a later flag, scenescc counts a finished step
 * towards the number set by needs, and a prop used out of turn gets its early line. After the last
 * room lastPassed offers two answers and a sword: both answers end in punish, while the sword
 * leads through defend to success.
 */
import { contains, type Node, TOUCH_CANCEL, TOUCH_START, type Touch } from '../../engine';
import { areaOf } from '../toolkit/drag';
import { RoomsCtrl } from '../toolkit/families/rooms/RoomsCtrl';
import type { Line } from '../toolkit/lines';
import { jellyCurveanim, Nodefadeanim, playanim, showOnly, showSplash } from '../toolkit/motion';
import { choose } from '../toolkit/taps';
import { lines } from './lines';

const down = { x: 0, y: -50 };

/** The room of somebody who needs no make-up. */
const SLEEPLESS = 2;
/** Seconds without a touch after which the inspector cries for help. */
const AT_A_LOSS = 4;

/** Four actors of a haunted house wait for their make-up, and an inspector waits at the door. One of them is no actor. */
export class lv516_29_LevelCtrl extends RoomsCtrl {
  /** Two answers to what the bride takes the inspector for. Neither is any good. */
  btns!: Node;
  /** What she does to all who are left. */
  wrath!: Node;

  /**
   * The base class gets the whole table, because knocks, rejects and approves are not named in
   * this class.
   */
  protected readonly visitor = lines;
  /**
   * These rows, plots, wishes and the rooms under scenes in the template share one index. A room
   * moved in one list must move in the others, and SLEEPLESS must follow.
   */
  protected readonly sceneitemData = [
    [true, false, false],
    [true, false, false],
    [true, true, true],
    [true, true, false, false],
  ];
  protected readonly plots = [() => this.ShowPlot1Fun(), () => this.ShowPlot2Fun(), () => this.ShowPlot3Fun(), () => this.ShowPlot4Fun()];
  protected override readonly wishes = [lines.keepsMoustache, lines.wantsBeauty, lines.hasNotSlept, lines.needsShoes];

  protected override onLoad(): void | Promise<void> {
    // The template leaves the buttons active, so they are put away before the level starts.
    this.btns.active = false;
    return super.onLoad();
  }

  protected opening(): Promise<void> {
    return this.tell(lines.greets, lines.panics);
  }

  /** Another look of the resident. */
  private change(look: string): Promise<void> {
    // The looks are children of role, so showing one hides the other with whatever it wears.
    showOnly(this.role, look);
    return jellyCurveanim(this.role.get(look));
  }

  /** A man with a moustache becomes a lady in red. */
  private ShowPlot1Fun(): void {
    const { role, room } = this;
    // The four steps are dress, mask, hair and blood. Brewing is not counted; it only makes the
    // red potion available.
    this.needs(4, lines.missesMoustache);
    this.give('pohongyi', 0, async () => {
      // Mask and mop hang under look 2, so flag 1 opens after that look has come up.
      await this.change('2');
      this.unlockitem(1);
      this.scenescc();
    });
    // The mask lies behind this door and cannot be given before the door has been tapped.
    void this.tapped('muguimen').then((door) => {
      void Nodefadeanim(door, false);
      const cover = () => {
        void Nodefadeanim(role.get('2/mianju'));
        this.unlockitem(2);
        this.scenescc();
      };
      this.give('mianju', 1, cover, { early: lines.wearsVest });
    });
    const giveHair = () => {
      void Nodefadeanim(role.get('2/tuoba'), true, down);
      this.scenescc();
    };
    this.give('tuoba', 1, giveHair, { early: lines.wearsVest });
    const potion = room.get('huiyaoshui');
    for (const name of ['huiyaoshui', 'lanzhu'])
      room.get(name).on(TOUCH_CANCEL, ({ location }: Touch) => {
        if (this.isCanCtrl && contains(areaOf(room), location)) this.showDialog(lines.isGrey);
      });
    // The bead goes onto the potion instead of the actor, and the drop starts brew.
    this.give('lanzhu', 0, () => void this.brew(potion), { onto: potion });
  }

  private async brew(grey: Node): Promise<void> {
    const { role, room } = this;
    const smoke = room.get('eff');
    this.playsound('lv516_29_brews', true);
    smoke.active = true;
    // Grey and red stand on the same spot, so one has to be gone before the other appears. The
    // smoke covers the change.
    await Nodefadeanim(grey, false);
    await Nodefadeanim(room.get('hongyaoshui'));
    smoke.active = false;
    const bleed = () => {
      void Nodefadeanim(role.get('2/mianju/xue'));
      this.scenescc();
    };
    // Registered here because the red potion is not there earlier. Flag 2 comes from the mask,
    // which carries the blood as its child, so brewing first and masking later works too.
    this.give('hongyaoshui', 2, bleed, { early: lines.wantsMask });
  }

  /** A beauty becomes one of those who fetch the dead, with an ox on her chest. */
  private ShowPlot2Fun(): void {
    const { role } = this;
    const body = role.get('boby');
    // Five steps: hat, water and robe share flag 0 and may come in any order, then the ox needs
    // the robe and the lipstick needs the ox.
    this.needs(5, lines.losesFans);
    this.give('maozi1', 0, () => {
      void Nodefadeanim(role.get('maozi1'));
      this.scenescc();
    });
    this.give('shuibei', 0, async () => {
      this.playsound('lv516_29_splash', true);
      // The runny face comes on beneath the pretty one first, so the fade uncovers it and the head
      // is not left without a face.
      role.get('guilian').active = true;
      await Nodefadeanim(role.get('liusuanlian'), false);
      this.scenescc();
    });
    this.give('baiyifu1', 0, () => {
      showOnly(body, 'white');
      void jellyCurveanim(role);
      this.unlockitem(1);
      this.scenescc();
    });
    const stick = () => {
      showOnly(body.get('white/chest'), 'ox');
      this.unlockitem(2);
      this.scenescc();
    };
    this.give('niutietu', 1, stick, { early: lines.wantsRobe });
    const paint = () => {
      showOnly(body.get('white/chest'), 'kissed');
      void Nodefadeanim(body.get('white/chest/kissed'));
      this.scenescc();
    };
    this.give('kouhong', 2, paint, { early: lines.missesOx });
  }

  /** Nobody looks worse than he does. Whatever helps him spoils it. */
  private ShowPlot3Fun(): void {
    const { role, room } = this;
    // Passed from the start, with no steps to count. Washing or sleeping sets this back to false.
    this.isscc = true;
    this.give('xifashui', 0, () => {
      this.playsound('lv516_29_splash', true);
      void Nodefadeanim(role.get('1/face'), false);
      this.isscc = false;
      this.showDialog(lines.isClean);
    });
    this.give('yaowan', 1, async () => {
      const sleep = room.get('eff');
      await playanim(sleep);
      sleep.active = false;
      this.isscc = false;
      void this.change('2');
      this.showDialog(lines.hasSlept);
    });
  }

  /** She has been waiting for somebody, and only wants her hair done. */
  private ShowPlot4Fun(): void {
    const { role, room } = this;
    // Combing alone counts. Shoes, floorboard and joining the halves merely lead up to it.
    this.needs(1, lines.hairIsDone);
    const [half, whole] = [room.get('shuzi1'), room.get('shuzi3')];
    this.give('ggx', 0, () => {
      void Nodefadeanim(role.get('1/ggx'));
      showOnly(room.get('mirror'), 'reflection');
      void Nodefadeanim(room.get('mirror/reflection'));
      this.unlockitem(2);
    });
    void this.tapped('diban').then((board) => {
      void Nodefadeanim(board, false);
      const joined = () => {
        half.active = false;
        whole.active = true;
      };
      // The loose half is under the board, so it becomes usable after the tap. It goes onto the
      // other half, and joined swaps that for the whole comb.
      this.give('shuzi2', 0, joined, { onto: half });
    });
    const comb = async () => {
      whole.opacity = 255;
      await playanim(whole);
      whole.active = false;
      void Nodefadeanim(role.get('1/luanfa'), false);
      void Nodefadeanim(role.get('1/hua'));
      this.unlockitem(1);
      this.scenescc();
    };
    this.give('shuzi3', 2, comb, { early: lines.needsShoes });
    // Flag 3 stays closed until lastPassed opens it; before that the sword only earns the early
    // line. Its target is the inspector, not the bride.
    this.give('sword', 3, () => void this.defend(), { onto: this.role1, early: lines.sparesDoor });
  }

  protected override get approval(): Line {
    // The room index counts from 0, so 2 is the third room.
    return this.game_mapId === SLEEPLESS ? lines.approvesSleepless : super.approval;
  }

  /** She takes the inspector for somebody else. What helps him hangs on the wall. */
  protected override async lastPassed(): Promise<void> {
    this.pullFace('puzzled');
    await this.playDialog(lines.mistakesHim);
    this.isCanCtrl = true;
    this.btns.active = true;
    this.unlockitem(3);
    // Any touch on the level puts the cry for help off again; the call below starts the first
    // countdown.
    this.node.on(TOUCH_START, this.hesitate, this);
    this.hesitate();
    const answer = await choose(this.btns.children);
    this.closeChoice();
    if (answer === 0) {
      await this.playDialog(lines.explains);
      void this.change('2');
      await this.playDialog(lines.hearsParting);
    } else {
      void this.change('2');
      await this.playDialog(lines.hearsRunning);
    }
    await this.punish('lv516_29_scare', this.wrath);
  }

  private hesitate(): void {
    // With 4 seconds to wait, a touch after 3 moves the cry to second 7.
    this.rearm(this.cryForHelp, AT_A_LOSS);
  }

  private cryForHelp(): void {
    this.room.get('sword/glint').active = true;
    this.showDialog(lines.wantsHelp);
  }

  private closeChoice(): void {
    this.btns.active = false;
    this.node.off(TOUCH_START, this.hesitate, this);
    this.unschedule(this.cryForHelp);
  }

  private async defend(): Promise<void> {
    // Puts the buttons away and stops the timer, or the cry for help could interrupt the ending.
    // With no button left to tap, lastPassed stays at its choice and does not go on to punish.
    this.closeChoice();
    this.rolestate('armed');
    this.feel('scared');
    await this.wait(1);
    await showSplash(this);
    this.endStory();
    this.end.active = true;
    await this.playDialog(lines.wonders);
    this.onGameSucc();
  }
}
