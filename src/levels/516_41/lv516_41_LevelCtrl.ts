import type { Node } from '../../engine';
import { FavourCtrl } from '../toolkit/families/SidesCtrl';
import { showOnly } from '../toolkit/motion';
import { type TokenItem, tokenItems } from '../toolkit/tokens';

const [RABBIT_ASKS, FOX_ASKS] = [8, 9];

/** Eight coins for a fox and a rabbit who promise to repay them. The woodcutter has something else in mind than they have. */
export class lv516_41_LevelCtrl extends FavourCtrl {
  /** The woodcutter: "dreams", "wonders", "cooks" and "cries". */
  woodcutter!: Node;
  /** What is left of animals that nobody feeds. */
  tracks!: Node;

  protected readonly leftItems = 5;
  protected readonly thanks = [0, 1] as const;
  protected readonly answers = [
    { less: 2, more: 3, even: 4 },
    { less: 5, more: 6, even: 7 },
  ] as const;
  protected override readonly breath = 1.03;

  protected override async start(): Promise<void> {
    this.handOut(tokenItems(this).reverse());
    this.bindButtons();
    this.isCanCtrl = false;
    await this.playDialog(RABBIT_ASKS);
    await this.wait(0.5);
    await this.playDialog(FOX_ASKS);
    this.gudiemove();
    this.isCanCtrl = true;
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
