import type { Node } from '../../engine';
import { FavourCtrl } from '../toolkit/families/sides/SidesCtrl';
import { showOnly } from '../toolkit/motion';
import { type TokenItem, tokenItems } from '../toolkit/tokens';
import { lines } from './lines';

/** Eight coins for a fox and a rabbit who promise to repay them. The woodcutter has something else in mind than they have. */
export class lv516_41_LevelCtrl extends FavourCtrl {
  /** The woodcutter: "dreams", "wonders", "cooks" and "cries". */
  woodcutter!: Node;
  /** What is left of animals that nobody feeds. */
  tracks!: Node;

  protected readonly leftItems = 5;
  protected readonly thanks = [lines.foxThanks, lines.rabbitThanks] as const;
  protected override readonly complaints = [lines.foxComplains, lines.rabbitComplains] as const;
  protected readonly answers = [
    { less: lines.foxGotLess, more: lines.foxGotMore, even: lines.foxRepays },
    { less: lines.rabbitGotLess, more: lines.rabbitGotMore, even: lines.rabbitRepays },
  ] as const;
  protected override readonly refusals = [lines.foxRefuses, lines.rabbitRefuses] as const;
  protected readonly calls = [lines.foxCalls, lines.rabbitCalls] as const;
  protected override readonly breath = 1.03;

  protected override async start(): Promise<void> {
    this.handOut(tokenItems(this).reverse());
    this.bindButtons();
    await this.perform(async () => {
      await this.playDialog(lines.rabbitAsks);
      await this.wait(0.5);
      await this.playDialog(lines.foxAsks);
    });
    this.gudiemove();
  }

  protected opens({ statelv }: TokenItem): boolean {
    return statelv === 0;
  }

  protected override async SccAnim(end: Node): Promise<void> {
    await super.SccAnim(end);
    showOnly(this.woodcutter, this.ends.every(({ active }) => active) ? 'cooks' : 'wonders');
  }

  protected override onLost(): void {
    super.onLost();
    showOnly(this.woodcutter, 'cries');
  }

  protected tooLate(): void {
    for (const role of this.roles) role.active = false;
    this.tracks.active = true;
  }
}
