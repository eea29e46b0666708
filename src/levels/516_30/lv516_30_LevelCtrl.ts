/*
 * Runs the dressing of three actors, one room each, on top of RoomsCtrl. A plot hands its
 * draggable props to give with a gate number, what to do when the prop is taken and, for many, a
 * line for when it comes too early; most props then open the next gate through unlockitem. The
 * first two rooms finish with ready on their last prop, while the kitchen counts its pieces
 * through needs and scenescc. Two kitchen props lead to showEnd and the curse instead.
 */
import { type Node, tween } from '../../engine';
import { RoomsCtrl } from '../toolkit/families/rooms/RoomsCtrl';
import type { Line } from '../toolkit/lines';
import { jellyCurveanim, Nodefadeanim, NodeMoveanim, playanim, showOnly } from '../toolkit/motion';
import { lines } from './lines';

const up = { x: 0, y: 20 };
const down = { x: 0, y: -20 };
const left = { x: -20, y: 0 };

/** A village opens its haunted house, and the boss is early. The witch is better not crossed. */
export class lv516_30_LevelCtrl extends RoomsCtrl {
  /** What her temper looks like before it breaks loose. */
  baozou!: Node;
  /** What the witch turns everybody into. */
  curse!: Node;

  protected readonly visitor = lines;
  /**
   * One row for each plot. Gate 0 starts open, so props given at 0 can be taken at once.
   */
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

  protected opening(): Promise<void> {
    return this.tell(lines.greets, lines.panics);
  }

  /** A pharaoh: barefoot, wrapped, with a staff and a headdress. */
  private ShowPlot1Fun(): void {
    const { role } = this;
    // Tapping the shoes opens gate 1, the paper opens 2 and the mop 3, which lets the headdress
    // finish the room.
    void this.tapped('xiezi1').then((shoes) => {
      void Nodefadeanim(shoes, false, { ...down, keepPos: true });
      this.pullFace('glad');
      this.unlockitem(1);
    });
    const wrap = () => {
      showOnly(role.get('boby'), 'wrapped');
      void jellyCurveanim(role);
      this.unlockitem(2);
    };
    this.give('wsz', 1, wrap, { early: lines.wearsShoes });
    const hold = () => {
      this.unlockitem(3);
      void Nodefadeanim(role.get('tuoba'));
    };
    this.give('tuoba', 2, hold, { early: lines.holdsRobe });
    const crown = () => {
      void Nodefadeanim(role.get('falao'), true, up);
      this.ready(lines.rules);
    };
    this.give('falao', 3, crown, { early: lines.lacksSceptre });
  }

  /** A hopping corpse. His robe is still in the coffin. */
  private ShowPlot2Fun(): void {
    const { role, room } = this;
    const coffin = room.get('gc');
    const robe = room.get('guanfu');
    this.give('maozi1', 0, () => {
      this.unlockitem(1);
      void Nodefadeanim(role.get('1/maozi1'), true, left);
    });
    const open = async () => {
      // Gate 2 opens before the smash plays, but the robe is only given once it has faded in, so
      // it needs no early line.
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
    this.give('chuizi', 1, () => void open(), { onto: coffin, early: lines.lacksHat });
    // The tap has no gate, but the mask behind the painting still waits for gate 3, which the robe
    // opens.
    void this.tapped('hua').then(async (painting) => {
      await NodeMoveanim(painting, { x: painting.x - 50, y: painting.y });
      await Nodefadeanim(painting, false);
      const turnGreen = () => {
        role.get('2/face').active = false;
        void Nodefadeanim(role.get('2/mianju'), true, down);
        this.unlockitem(4);
      };
      this.give('mianju', 3, turnGreen, { early: lines.wearsTracksuit });
    });
    const hop = () => {
      void Nodefadeanim(role.get('2/fulu'), true, left);
      this.ready(lines.hops);
      // Up 34 and down 34 cancel out, so he lands where he started on each 0.7 second round.
      tween(role.get('2')).by(0.2, { y: 34 }, { easing: 'quadOut' }).by(0.2, { y: -34 }, { easing: 'quadIn' }).wait(0.3).forever().start();
    };
    this.give('fulu', 4, hop, { early: lines.looksHealthy });
  }

  /** A witch, who does not like everything that lies about here. */
  private ShowPlot3Fun(): void {
    const { role } = this;
    const wear = (item: string, gate: number, part: string, early: Line) => {
      const put = () => {
        void Nodefadeanim(role.get(`2/${part}`), true, up);
        // Of the pieces that go through wear, only the ruby opens a gate; the hat may come at any
        // point after the cane.
        if (item === 'hongzuan') this.unlockitem(2);
        this.scenescc();
      };
      this.give(item, gate, put, { early });
    };
    // Five pieces call scenescc once each: cane, hat, ruby, skirt and claws.
    this.needs(5, lines.cooks);
    this.give('guaizhang1', 0, () => {
      showOnly(role, '2');
      void jellyCurveanim(role.get('2'));
      this.unlockitem(1);
      this.scenescc();
    });
    wear('maozi', 1, 'damaozi', lines.lacksCane);
    wear('hongzuan', 1, 'hongzuan', lines.lacksCane);
    const tie = () => {
      role.get('2/st3').active = false;
      void Nodefadeanim(role.get('2/zhouqun'), true, up);
      this.unlockitem(3);
      this.scenescc();
    };
    this.give('baiqunzi1', 2, tie, { early: lines.lacksJewel });
    wear('zhuaiz1', 3, 'zhuazi2', lines.lacksSkirt);
    // Gate 0 is open from the start, so the candle and the cross can bring on the curse before she
    // has her cane.
    this.give('lazhu', 0, () => void this.showEnd(lines.hatesBirthdays));
    this.give('shizijia', 0, () => void this.showEnd(lines.sneezes));
  }

  protected override lastPassed(): Promise<void> {
    this.baozou.active = false;
    return super.lastPassed();
  }

  private async showEnd(line: Line): Promise<void> {
    this.feel('crying');
    await this.playDialog(line);
    this.baozou.active = true;
    // Starting from 0 makes it pop up to 1.5; the rage clip then changes only the angle, so that
    // size stays.
    this.baozou.scale = 0;
    await tween(this.baozou).to(0.2, { scale: 1.5 }).run();
    await this.wait(0.5);
    await playanim(this.baozou);
    await this.punish('lv516_30_curse', this.curse);
  }
}
