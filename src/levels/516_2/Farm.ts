import type { Node } from '../../engine';
import { drag } from '../toolkit/drag';
import { Nodefadeanim, Nodefillanim } from '../toolkit/motion';
import { touched } from '../toolkit/taps';
import type { Said } from './lines';
import { Plot, popUp } from './Plot';

/** Three chicks to catch, in front of a house that has not paid for its light. */
export class Farm extends Plot {
  guide!: Node;
  news!: Node;
  newspanel!: Node;
  /** The house: its second child shows it with the light on, once the bill is paid. */
  room!: Node;
  /** The lamps in the yard, likewise. */
  lamps!: Node;
  banknote!: Node;
  /** In the order of the chicks they are for. */
  nets!: readonly Node[];
  /** All that one catches chicks with. */
  tools!: Node;
  chooks!: readonly Node[];
  btns!: Node;

  private ischangeroom = false;

  protected override async story(): Promise<void> {
    const { btns, guide, level, role } = this;
    await level.say('welcome');
    await Nodefadeanim(role, false);
    void this.readNews();
    level.showtitle('找到规则纸条');
    await popUp(this.rule);
    guide.active = true;
    void touched(this.rule).then(() => {
      guide.active = false;
    });
    await this.findRule(0);

    await this.catchChicks();
    this.tools.active = false;
    await Nodefadeanim(role);
    this.feel(role, 'kind');
    await level.say('allCaught');
    const staysForDinner = (await this.ask(btns)) === 0;
    if (staysForDinner) await this.complain('dinner', '留下吃饭的客人');
    await level.say('takeaway');
  }

  private async readNews(): Promise<void> {
    const { news, newspanel, level } = this;
    await touched(news);
    news.active = false;
    level.showtitle('');
    level.playsound('lv511_14_bz');
    newspanel.active = true;
    await popUp(newspanel.child(1));
    await touched(newspanel);
    newspanel.active = false;
  }

  /** Settles when all three have been caught, each in its own net. */
  private catchChicks(): Promise<void> {
    const { banknote, chooks, level, room } = this;
    drag(level, banknote, { onto: room, asGrabbed: true, take: () => void this.payBill() });
    let caught = 0;
    return new Promise((resolve) => {
      for (const [i, net] of this.nets.entries()) {
        drag(level, net, {
          // A chick that has been caught is fading out, and can't be caught again.
          onto: () => chooks.filter(({ opacity }) => opacity === 255),
          asGrabbed: true,
          takenSound: 'lv516_2_j',
          take: (chick) => {
            this.cover(chick, net);
            if (!this.ischangeroom) void this.complain('tooDark', '摸黑抓鸡的客人');
            else if (chick !== chooks[i]) void this.complain('wrongNet', '不分颜色的客人');
            else if (++caught === chooks.length) resolve();
          },
        });
      }
    });
  }

  private cover(chick: Node, net: Node): void {
    Object.assign(net, { active: true, opacity: 255, position: (net.parent as Node).pointOf(chick) });
    for (const node of [chick, net]) void Nodefadeanim(node, false).then(() => (node.active = false));
  }

  private async payBill(): Promise<void> {
    const { level } = this;
    level.isCanCtrl = false;
    for (const dark of [this.room, this.lamps]) void Nodefillanim(dark.child(1));
    await level.wait(0.5);
    level.isCanCtrl = true;
    this.ischangeroom = true;
  }

  private async complain(line: Said, dish: string): Promise<never> {
    const { level, role } = this;
    level.isCanCtrl = false;
    this.feel(role, 'hungry');
    if (role.opacity < 255) void Nodefadeanim(role);
    await level.say(line);
    return level.GameOver(dish);
  }
}
