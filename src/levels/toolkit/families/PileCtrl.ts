import type { Node, Picture, Sprite } from '../../../engine';
import { AudioConfig_316 as common } from '../316/config/316_AudioConfig';
import type { DialogLine } from '../dialogue/DialogLine';
import { become, type TokenItem, tokenItems, tokens } from '../tokens';
import { EntityCtrl } from './EntityCtrl';

/** The base of levels in which ten things get money from a pile, one by one: each comes up in the world, and is spoken of. */
export abstract class PileCtrl extends EntityCtrl {
  pile!: Node;
  words!: Readonly<Record<'start' | `item_${number}`, DialogLine>>;

  /** The faces of those who are still poor, and for each how it brightens with every gift. */
  faces!: readonly Sprite[];
  moods!: readonly (readonly Picture[])[];

  /** The numbers of the things in the order in which a drop asks them. */
  protected readonly searchOrder: readonly number[] = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];
  /** Things that have got their money. */
  private plan = 0;

  protected override onLoad(): void {
    super.onLoad();
    const all = tokenItems(this);
    tokens(this, this.pile, {
      items: this.searchOrder.map((number) => all[number - 1] as TokenItem),
      takenSound: common.money.name,
      miss: () => {},
      take: (item) => this._triggerItem(item),
    });
  }

  protected override async start(): Promise<void> {
    await this.tell(this.words.start);
  }

  protected async _triggerItem(item: TokenItem): Promise<void> {
    this.faces.forEach((face, i) => {
      face.picture = this.moods[i]?.[this.plan] as Picture;
    });
    const isLast = ++this.plan === this.searchOrder.length;
    void become(item);
    if (isLast) this.celebrate();
    await this.playDialogs(this.words[`item_${item.id + 1}`] as DialogLine);
    if (isLast) this.onGameSucc();
  }

  /** What else happens while the last words are spoken. */
  protected abstract celebrate(): void;
}
