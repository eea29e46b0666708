import { type Node, type Picture, type Sprite, write } from '../../../../engine';
import { AudioConfig_316 as common } from '../../316/config/316_AudioConfig';
import { EntityCtrl } from '../../316/EntityCtrl';
import { FloatCount_316 } from '../../316/sys/316_FloatCount';
import type { DialogLine } from '../../dialogue/DialogLine';
import { errAnim } from '../../drag';
import { become, type TokenItem, tokenItems, tokens } from '../../tokens';

/** The base of levels in which ten things get money from a pile, one by one: each comes up in the world, and is spoken of. */
export abstract class PileCtrl extends EntityCtrl {
  pile!: Node;
  count!: FloatCount_316;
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
      miss: (hand) => this.refuse(hand),
      take: (item) => this._triggerItem(item),
    });
    this.count.on(FloatCount_316.EventType.FLOAT_SHOW, this._onFloatShow, this);
  }

  protected override async start(): Promise<void> {
    this.count.init(this.searchOrder.length);
    await this.tell(this.words.start);
  }

  private _onFloatShow(float: Node, amount: number): void {
    write(float, `+${amount}`);
  }

  /** What becomes of money that nothing wants. */
  protected refuse(hand: Node): Promise<void> {
    return errAnim(this, hand);
  }

  protected async _triggerItem(item: TokenItem): Promise<void> {
    this.faces.forEach((face, i) => {
      face.picture = this.moods[i]?.[this.plan] as Picture;
    });
    const isLast = ++this.plan === this.searchOrder.length;
    void this.count.showFloat(1);
    void become(item);
    if (isLast) this.celebrate();
    await this.playDialogs(this.words[`item_${item.id + 1}`] as DialogLine);
    if (isLast) this.onGameSucc();
  }

  /** What else happens while the last words are spoken. */
  protected abstract celebrate(): void;
}
