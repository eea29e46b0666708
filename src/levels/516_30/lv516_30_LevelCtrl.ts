import { type Node, tween } from '../../engine';
import { RoomsCtrl } from '../toolkit/families/RoomsCtrl';
import { jellyCurveanim, Nodefadeanim, NodeMoveanim, playanim, showOnly } from '../toolkit/motion';

const up = { x: 0, y: 20 };
const down = { x: 0, y: -20 };
const left = { x: -20, y: 0 };

const [BIRTHDAY, ALLERGY] = [11, 12];

/** A village opens its haunted house, and the boss is early. The witch is better not crossed. */
export class lv516_30_LevelCtrl extends RoomsCtrl {
  /** What her temper looks like before it breaks loose. */
  baozou!: Node;
  /** What everybody is afterwards. */
  curse!: Node;

  protected readonly sceneitemData = [
    [true, false, false, false],
    [true, false, false, false],
    [true, false, false, false],
  ];
  protected readonly plots = [() => this.ShowPlot1Fun(), () => this.ShowPlot2Fun(), () => this.ShowPlot3Fun()];

  protected override onLoad(): void | Promise<void> {
    this.baozou.active = false;
    this.curse.active = false;
    return super.onLoad();
  }

  /** A pharaoh: barefoot, wrapped, with a staff and a headdress. */
  private async ShowPlot1Fun(): Promise<void> {
    const { role } = this;
    await this.PlotStart();
    this.gudiemove();
    void this.tapped('xiezi1').then((shoes) => {
      void Nodefadeanim(shoes, false, down);
      this.pullFace('glad');
      this.unlockitem(1);
    });
    this.give('wsz', 1, () => {
      showOnly(role.get('boby'), 'wrapped');
      void jellyCurveanim(role);
      this.unlockitem(2);
    });
    this.give('tuoba', 2, () => {
      this.unlockitem(3);
      void Nodefadeanim(role.get('tuoba'));
    });
    this.give('falao', 3, () => {
      void Nodefadeanim(role.get('falao'), true, up);
      this.ready(6);
    });
  }

  /** A hopping corpse. His robe is still in the coffin. */
  private async ShowPlot2Fun(): Promise<void> {
    const { role, room } = this;
    const coffin = room.get('gc');
    const robe = room.get('guanfu');
    await this.PlotStart();
    this.give('maozi1', 0, () => {
      this.unlockitem(1);
      void Nodefadeanim(role.get('1/maozi1'), true, left);
    });
    const open = async () => {
      this.unlockitem(2);
      this.playsound('lv516_30_smash', true);
      await playanim(room.get('eff'));
      coffin.active = false;
      await Nodefadeanim(robe);
      this.give('guanfu', 2, () => {
        this.unlockitem(3);
        showOnly(role, '2');
        void jellyCurveanim(role.get('2'));
      });
    };
    this.give('chuizi', 1, () => void open(), coffin);
    void this.tapped('hua').then(async (painting) => {
      await NodeMoveanim(painting, { x: painting.x - 50, y: painting.y });
      await Nodefadeanim(painting, false);
      this.give('mianju', 3, () => {
        role.get('2/face').active = false;
        void Nodefadeanim(role.get('2/mianju'), true, down);
        this.unlockitem(4);
      });
    });
    this.give('fulu', 4, () => {
      void Nodefadeanim(role.get('2/fulu'), true, left);
      this.ready(8);
      tween(role.get('2')).by(0.2, { y: 34 }, { easing: 'quadOut' }).by(0.2, { y: -34 }, { easing: 'quadIn' }).wait(0.3).forever().start();
    });
  }

  /** A witch, who does not like everything that lies about here. */
  private async ShowPlot3Fun(): Promise<void> {
    const { role } = this;
    const wear = (item: string, gate: number, part: string, opens?: number) =>
      this.give(item, gate, () => {
        void Nodefadeanim(role.get(`2/${part}`), true, up);
        if (opens) this.unlockitem(opens);
        this.scenescc();
      });
    this.needs(5, 10);
    await this.PlotStart();
    this.give('guaizhang1', 0, () => {
      showOnly(role, '2');
      void jellyCurveanim(role.get('2'));
      this.unlockitem(1);
      this.scenescc();
    });
    wear('maozi', 1, 'damaozi');
    wear('hongzuan', 1, 'hongzuan', 2);
    this.give('baiqunzi1', 2, () => {
      role.get('2/st3').active = false;
      void Nodefadeanim(role.get('2/zhouqun'), true, up);
      this.unlockitem(3);
      this.scenescc();
    });
    wear('zhuaiz1', 3, 'zhuazi2');
    this.give('lazhu', 0, () => void this.showEnd(BIRTHDAY));
    this.give('shizijia', 0, () => void this.showEnd(ALLERGY));
  }

  private async showEnd(line: number): Promise<void> {
    this.endStory();
    this.feel('crying');
    await this.playDialog(line);
    this.baozou.active = true;
    this.baozou.scale = 0;
    await tween(this.baozou).to(0.2, { scale: 1.5 }).run();
    await this.wait(0.5);
    this.playsound('lv516_30_curse');
    await playanim(this.curse);
    this.onGameFail();
  }
}
