import { type Node, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { clearIcons, flyToSlot } from '../toolkit/finding';
import { CLOSEGUIDE } from '../toolkit/LevelCtrl';
import { Nodefadeanim, Nodefillanim } from '../toolkit/motion';
import { touched } from '../toolkit/taps';
import type { Said } from './lines';
import { Plot } from './Plot';

const finds: readonly Said[] = ['tongue', 'eye', 'skewer', 'prices', 'bone'];
/** The price list, which is shown large before it counts as found. */
const PRICES = 3;

/** Five things are wrong with a stall, not counting the cook. */
export class Stall extends Plot {
  /** The friend, who has something to do elsewhere. */
  role2!: Node;
  guest!: Node;
  /** The stall with the cook and all that is strange about him. It grows until one can search it. */
  bobojitanzi!: Node;
  /** Rings, in the order of the frames. */
  findItems!: Node;
  findpage!: Node;
  icons_bar!: Node;
  btns!: Node;
  btns2!: Node;

  protected override async story(): Promise<void> {
    const { guest, level, role, rule } = this;
    clearIcons(this.icons_bar);
    await level.say('fetch');
    await Nodefadeanim(this.role2, false);
    await tween(this.bobojitanzi).to(1, { scale: 1 }).run();
    void Nodefadeanim(rule);
    await this.findRule(1);

    await this.search();
    this.feel(role, 'sly');
    await level.say('meat');
    if ((await this.ask(this.btns)) === 0) {
      await level.say('fresh');
      await this.errselect('freshest', '要最新鲜的客人');
    }
    await level.say('vegetarian');
    if ((await this.ask(this.btns2)) === 0) await this.errselect('bed', '留下住店的客人');
    this.feel(guest, 'scared');
  }

  /** Settles when the last of five finds has been talked about. */
  private async search(): Promise<void> {
    const { findItems, guest, icons_bar, level } = this;
    findItems.active = true;
    icons_bar.active = true;
    level.showtitle('找出诡异的地方');
    let findcount = 0;
    await new Promise<void>((resolve) => {
      for (const [n, line] of finds.entries()) {
        const spot = findItems.child(n);
        const find = async () => {
          const isLast = ++findcount === finds.length;
          level.node.emit(CLOSEGUIDE);
          level.showtitle('');
          level.playsound(AudioManager.audioName.FINDWORD_SUCCESS, true);
          this.feel(guest, 'startled');
          void Nodefillanim(spot);
          void flyToSlot(icons_bar.child(n), spot, { easing: 'cubicInOut' });
          await level.say(line);
          if (isLast) resolve();
        };
        void touched(spot)
          .then(() => (n === PRICES ? this.readPrices() : undefined))
          .then(find);
      }
    });
    icons_bar.active = false;
    findItems.active = false;
  }

  private async readPrices(): Promise<void> {
    const { findpage, level } = this;
    level.closeDialog();
    findpage.active = true;
    level.playsound('lv511_14_bz');
    await touched(findpage);
    findpage.active = false;
  }

  private async errselect(line: Said, dish: string): Promise<never> {
    const { guest, level, role } = this;
    this.feel(role, 'hungry');
    this.feel(guest, 'scared');
    await level.say(line);
    return level.GameOver(dish);
  }
}
