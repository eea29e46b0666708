import { Label, type Node, Sprite, tween } from '../../engine';
import { SidesCtrl } from '../toolkit/families/sides/SidesCtrl';
import { CLOSESETTIME } from '../toolkit/LevelCtrl';
import type { Line, Said } from '../toolkit/lines';
import { showOnly, showSplash } from '../toolkit/motion';
import { LEFT, RIGHT } from '../toolkit/sides';
import { become, type TokenItem, tokenItems } from '../toolkit/tokens';
import { lines, remarks } from './lines';

/** Things that change in ways of their own. */
const [BILLS, CAT] = [4, 6];

/** What a thing looks like without a note, with both, and when the friends share everything. */
const [POOR, RICH, SHARED] = [0, 2, 3];

interface Ending {
  /** What becomes of the first friend and of the second. */
  readonly looks: readonly [first: string, second: string];
  readonly lines: readonly Line[];
}
const fair: Ending = { looks: ['friends', 'friends'], lines: [lines.rubyIsFair, lines.pearlIsFair] };
const firstWins: Ending = { looks: ['spoilt', 'despair'], lines: [lines.rubyBoasts, lines.pearlBreaksUp] };
const secondWins: Ending = { looks: ['despair', 'spoilt'], lines: [lines.pearlBoasts, lines.rubyBreaksUp] };

/** Ten notes for two friends whom their husbands have thrown out. Only a fair share saves the friendship. */
export class lv516_38_LevelCtrl extends SidesCtrl {
  /** Each half of the street: in the rain, then in the sun. */
  weather!: readonly [left: Node, right: Node];
  rain!: readonly [left: Node, right: Node];
  /** Their friendship. It leans to whoever has more. */
  boat!: Node;
  heart!: Node;
  cat!: Node;
  /** What the rain leaves of the notes when time is over. */
  pulp!: Node;

  protected readonly leftItems = 5;
  protected readonly thanks = [lines.rubyThanks, lines.pearlThanks] as const;
  protected override readonly refusals = [lines.rubyRefuses, lines.pearlRefuses] as const;
  private ending: Ending | null = null;
  /** What is to be said about the latest note. */
  private remark = '';

  protected override async start(): Promise<void> {
    this.handOut(tokenItems(this), 1);
    await this.perform(async () => {
      await this.playDialog(lines.rubyComplains);
      await this.wait(0.4);
      await this.playDialog(lines.pearlComplains);
    });
    this.gudiemove();
  }

  protected opens({ statelv }: TokenItem): boolean {
    return statelv < 2;
  }

  protected override async change(item: TokenItem): Promise<void> {
    const [left, right] = this.given;
    this.remark = remarks[item.id]?.[item.statelv - 1] ?? '';
    this.lean((left - right) * 7);
    if (item.id === BILLS && item.statelv === 2) {
      const paid = item.node.child(1).getComponent(Sprite);
      if (paid) await tween(paid).to(0.5, { fillRange: 0 }).run();
      return;
    }
    if (item.id === CAT && item.statelv === 1) this.jump(item.node);
    await become(item);
  }

  /** The cat takes its seat on the second friend's head, and is to be found there from now on. */
  private jump(cat: Node): void {
    const { position, width, height } = cat.child(1);
    Object.assign(cat.get('rect'), { position, width, height });
  }

  override showDialog(said: Said, bubble = -1): void {
    super.showDialog(said, bubble);
    const side = (this.thanks as readonly Said[]).indexOf(said);
    const words = side < 0 ? null : this.dialogs.child(side).child(0).getComponent(Label);
    if (words && this.remark) words.text = this.remark;
  }

  /** The second friend speaks over the cat. */
  protected override bubbleOf(id: number): Node | undefined {
    this.dialogs.child(1).y = this.cat.child(0).active ? -20 : 44;
    return super.bubbleOf(id);
  }

  private lean(angle: number): void {
    tween(this.boat).to(0.6, { angle }, { easing: 'backOut' }).start();
  }

  protected async allGiven(): Promise<void> {
    await this.wait(1);
    await showSplash(this);
    this.node.emit(CLOSESETTIME);
    const [left, right] = this.given;
    this.ending = left === right ? fair : left > right ? firstWins : secondWins;
    this.show(this.ending);
    await this.wait(0.5);
    for (const line of this.ending.lines) await this.playDialog(line);
    if (this.ending === fair) this.onGameSucc();
    else this.onGameFail();
  }

  private show({ looks }: Ending): void {
    const isFair = looks[0] === looks[1];
    for (const item of tokenItems(this)) {
      const isRich = looks[this.sideOf(item)] !== 'despair';
      const shared = isFair && item.node.getChildByName('palace');
      this.shownode(item.node, shared ? SHARED : isRich ? RICH : POOR);
    }
    for (const side of [LEFT, RIGHT] as const) {
      const isWet = looks[side] === 'despair';
      showOnly(this.roles[side], looks[side]);
      this.shownode(this.weather[side], isWet ? 0 : 1);
      this.rain[side].active = isWet;
    }
    this.heart.active = isFair;
    // They step forward, so that the verdict doesn't cover them. The cat sits on her head, and moves along.
    for (const part of [...this.roles, this.cat.child(2), this.boat, this.heart, this.dialogs]) part.y -= 110;
    this.lean(isFair ? 0 : 180);
  }

  protected override onLost(): void {
    if (this.ending) return;
    for (const role of this.roles) showOnly(role, 'despair');
    this.lean(180);
    this.target.active = false;
    this.pulp.active = true;
  }
}
