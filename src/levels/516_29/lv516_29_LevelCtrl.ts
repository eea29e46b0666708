import type { Node } from '../../engine';
import { RoomsCtrl } from '../toolkit/families/RoomsCtrl';
import { jellyCurveanim, Nodefadeanim, playanim, showOnly, showSplash } from '../toolkit/motion';
import { choose } from '../toolkit/taps';

const down = { x: 0, y: -50 };

/** The room of somebody who needs no make-up. */
const SLEEPLESS = 2;

/** Four actors of a haunted house wait for their make-up, and an inspector waits at the door. One of them is no actor. */
export class lv516_29_LevelCtrl extends RoomsCtrl {
  /** Two answers to what the bride takes the inspector for. Neither is any good. */
  btns!: Node;
  /** What she does to all who are left. */
  revenge!: Node;

  protected readonly sceneitemData = [
    [true, false, false],
    [true, false, false],
    [true, true, true],
    [true, true, false],
  ];
  protected readonly plots = [() => this.ShowPlot1Fun(), () => this.ShowPlot2Fun(), () => this.ShowPlot3Fun(), () => this.ShowPlot4Fun()];

  protected override onLoad(): void | Promise<void> {
    this.btns.active = false;
    this.revenge.active = false;
    return super.onLoad();
  }

  /** Another look of the resident. */
  private change(look: string): Promise<void> {
    showOnly(this.role, look);
    return jellyCurveanim(this.role.get(look));
  }

  /** A man with a moustache becomes a lady in red. */
  private async ShowPlot1Fun(): Promise<void> {
    const { role, room } = this;
    this.needs(4, 7);
    await this.PlotStart();
    this.gudiemove();
    this.give('pohongyi', 0, async () => {
      await this.change('2');
      this.unlockitem(1);
      this.scenescc();
    });
    void this.tapped('muguimen').then((door) => {
      void Nodefadeanim(door, false);
      this.give('mianju', 1, () => {
        void Nodefadeanim(role.get('2/mianju'));
        this.unlockitem(2);
        this.scenescc();
      });
    });
    this.give('tuoba', 1, () => {
      void Nodefadeanim(role.get('2/tuoba'), true, down);
      this.scenescc();
    });
    const potion = room.get('huiyaoshui');
    this.give('lanzhu', 0, () => void this.brew(potion), potion);
    this.showDialog(6);
  }

  private async brew(grey: Node): Promise<void> {
    const { role, room } = this;
    const smoke = room.get('eff');
    this.playsound('lv516_29_brews', true);
    smoke.active = true;
    await Nodefadeanim(grey, false);
    await Nodefadeanim(room.get('hongyaoshui'));
    smoke.active = false;
    this.give('hongyaoshui', 2, () => {
      void Nodefadeanim(role.get('2/mianju/xue'));
      this.scenescc();
    });
  }

  /** A beauty becomes one of those who fetch the dead, with an ox on her chest. */
  private async ShowPlot2Fun(): Promise<void> {
    const { role } = this;
    const body = role.get('boby');
    this.needs(5, 9);
    await this.PlotStart();
    this.give('maozi1', 0, () => {
      void Nodefadeanim(role.get('maozi1'));
      this.scenescc();
    });
    this.give('shuibei', 0, async () => {
      this.playsound('lv516_29_splash', true);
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
    this.give('niutietu', 1, () => {
      showOnly(body.get('white/chest'), 'ox');
      this.unlockitem(2);
      this.scenescc();
    });
    this.give('kouhong', 2, () => {
      showOnly(body.get('white/chest'), 'kissed');
      void Nodefadeanim(body.get('white/chest/kissed'));
      this.scenescc();
    });
    this.showDialog(8);
  }

  /** Nobody looks worse than he does. Whatever helps him spoils it. */
  private async ShowPlot3Fun(): Promise<void> {
    const { role, room } = this;
    this.isscc = true;
    await this.PlotStart();
    this.give('xifashui', 0, () => {
      this.playsound('lv516_29_splash', true);
      void Nodefadeanim(role.get('1/face'), false);
      this.isscc = false;
    });
    this.give('yaowan', 1, async () => {
      this.isscc = false;
      const sleep = room.get('eff');
      await playanim(sleep);
      sleep.active = false;
      void this.change('2');
      this.showDialog(11);
    });
    this.showDialog(10);
  }

  /** She has been waiting for somebody, and only wants her hair done. */
  private async ShowPlot4Fun(): Promise<void> {
    const { role, room } = this;
    this.needs(1, 13);
    await this.PlotStart();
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
      this.give('shuzi2', 0, joined, half);
    });
    this.give('shuzi3', 2, async () => {
      whole.opacity = 255;
      await playanim(whole);
      whole.active = false;
      void Nodefadeanim(role.get('1/luanfa'), false);
      void Nodefadeanim(role.get('1/hua'));
      this.unlockitem(1);
      this.scenescc();
    });
    this.showDialog(12);
  }

  protected override get approval(): number {
    return this.game_mapId === SLEEPLESS ? 5 : super.approval;
  }

  /** She takes the inspector for somebody else. What helps him hangs on the wall. */
  protected override async lastPassed(): Promise<void> {
    this.pullFace('puzzled');
    await this.playDialog(14);
    this.isCanCtrl = true;
    this.btns.active = true;
    this.give('sword', 0, () => void this.defend(), this.role1);
    this.room.get('sword/glint').active = true;
    this.showDialog(19);
    const answer = await choose(this.btns.children);
    this.btns.active = false;
    if (answer === 0) {
      await this.playDialog(15);
      void this.change('2');
      await this.playDialog(16);
    } else {
      void this.change('2');
      await this.playDialog(17);
    }
    this.playsound('lv516_29_scare');
    await playanim(this.revenge);
    this.onGameFail();
  }

  private async defend(): Promise<void> {
    if (this.revenge.active) return;
    this.endStory();
    this.btns.active = false;
    this.rolestate('armed');
    this.feel('scared');
    await this.wait(2);
    await showSplash(this);
    if (this.decided) return;
    this.end.active = true;
    await this.playDialog(18);
    this.onGameSucc();
  }
}
