import { type Node, TOUCH_START } from '../../engine';
import { notYet } from '../../script/common/signs';
import { RoomsCtrl } from '../toolkit/families/rooms/RoomsCtrl';
import type { Line } from '../toolkit/lines';
import { Nodefadeanim, playanim, runOff } from '../toolkit/motion';
import { lines } from './lines';

const down = { x: 0, y: -20 };
const up = { x: 0, y: 20 };

/** Three people live in a house of monsters, and must look like it when the inspector comes. */
export class lv327_56_LevelCtrl extends RoomsCtrl {
  /** Sits on the paper under the floor, and is afraid of injections. */
  mouse!: Node;

  protected readonly visitor = lines;
  protected readonly sceneitemData = [
    [true, false, false, false],
    [true, false, false, false],
    [true, false, false, false],
  ];
  protected readonly plots = [() => this.ShowPlot1Fun(), () => this.ShowPlot2Fun(), () => this.ShowPlot3Fun()];
  protected override readonly wishes = [lines.wantsCrayfish, lines.wantsOctopus, lines.wantsNurse];

  protected opening(): Promise<void> {
    return playanim(this.startScene);
  }

  /** Says why a thing can't be taken whenever somebody reaches for it, until the function that it returns is called. */
  private explain(name: string, why: Line): () => void {
    const thing = this.room.get(name);
    const answer = () => {
      if (!this.isFree) return;
      notYet(thing);
      this.showDialog(why);
    };
    thing.on(TOUCH_START, answer);
    return () => thing.off(TOUCH_START, answer);
  }

  /** A crayfish: two feelers, a tail, and all of it boiled red. */
  private ShowPlot1Fun(): void {
    const { role } = this;
    let parts = 0;
    const wear = (item: string, part: string) =>
      this.give(item, 0, () => {
        void Nodefadeanim(role.get(part));
        if (++parts === 3) this.unlockitem(3);
      });
    wear('cj2', 'cj2');
    void this.tapped('guizi').then((cupboard) => {
      void Nodefadeanim(cupboard.get('guizimen'), false);
      wear('guizi/wb2', 'wb');
    });
    const free = this.explain('cj1', lines.isStuck);
    void this.tapped('hua').then((painting) => {
      free();
      void Nodefadeanim(painting, false);
      wear('cj1', 'cj1');
    });
    const boil = () => {
      this.playsound('lv327_56_boils', true);
      void Nodefadeanim(role.get('hong'));
      this.ready(lines.boiled);
    };
    this.give('hongtang', 3, boil, { early: lines.missesParts });
  }

  /** An octopus: one for the head, and water for what is dried. */
  private ShowPlot2Fun(): void {
    const { role } = this;
    this.unlockitem(1);
    this.explain('parcel', lines.isEmpty);
    let parts = 0;
    const count = () => {
      if (++parts === 2) this.ready(lines.soaked);
    };
    const change = (part: Node, offset?: typeof down) => {
      this.shownode(part, -1);
      void Nodefadeanim(part.get('monster'), true, offset);
    };
    this.give('zy', 0, () => {
      change(role.get('head'), down);
      count();
    });
    this.give('shuibei', 1, () => {
      this.playsound('lv327_56_swells', true);
      change(role.get('top'));
      change(role.get('bottom'));
      count();
    });
  }

  /** A bandaged nurse. Her cap does not fit over that hair. */
  private ShowPlot3Fun(): void {
    const { role } = this;
    const free = [this.explain('juanzhi', lines.isNoNurse), this.explain('mouse', lines.fearsNurses)];
    let parts = 0;
    const count = () => {
      if (++parts < 2) return;
      for (const each of free) each();
      this.unlockitem(3);
      void runOff(this.mouse);
      this.give('juanzhi', 3, () => {
        void Nodefadeanim(role.get('2/bdmj'), true, down);
        this.ready(lines.bandaged);
      });
    };
    this.give('jiandao', 0, () => {
      this.playsound('lv327_56_cuts', true);
      void Nodefadeanim(role.get('1/touf1'), false, up);
      this.unlockitem(2);
    });
    const change = () => {
      void Nodefadeanim(role.get('1'), false);
      void Nodefadeanim(role.get('2'));
      count();
    };
    this.give('hushifu2', 2, change, { early: lines.tooMuchHair });
    void this.tapped('diban').then((board) => {
      void Nodefadeanim(board, false, { x: 20, y: 5 });
      count();
    });
  }
}
