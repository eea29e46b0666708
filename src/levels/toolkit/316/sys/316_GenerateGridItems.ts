import { clock, Node, tween } from '../../../../engine';
import { BaseSys_316 } from './316_BaseSys';

/** How cells come and go: all together, or one after another; fading, popping, or turning over. */
export enum GenerateAnim_316 {
  无,
  全部渐变,
  全部弹跳,
  全部翻牌,
  逐个渐变,
  逐个弹跳,
  逐个翻牌,
}

type Motion = '渐变' | '弹跳' | '翻牌';

/** Fills its node with a board of like cells, one of which is the odd one. */
export class GenerateGridItems_316 extends BaseSys_316 {
  static readonly EventType = {
    /** The odd cell, before anything moves. */
    GENERATE_SPOT: 'GENERATE_SPOT',
    GENERATE_COMPLETE: 'GENERATE_COMPLETE',
    DESTROY_COMPLETE: 'DESTROY_COMPLETE',
  } as const;

  /** What the cells are copies of: the ordinary ones, and the odd one. */
  fillNode!: Node;
  spotNode!: Node;
  row = 4;
  col = 4;
  rowSpace = 0;
  colSpace = 0;
  generateAnim = GenerateAnim_316.无;
  destroyAnim = GenerateAnim_316.无;
  /** Seconds for one cell, and between the starts of two. */
  animTime = 0.2;
  animInterval = 0.1;

  /** One node for each row, kept from board to board. */
  private readonly rows: Node[] = [];
  private ordinary: Node[] = [];
  /** In the order of the board. */
  private cells: Node[] = [];

  /** Settles when a new board stands. */
  async generate(): Promise<void> {
    this.clear();
    this.fill();
    this.spot();
    await this.generateAnimFunc();
    this.emit(GenerateGridItems_316.EventType.GENERATE_COMPLETE);
  }

  /** Settles when the board has gone. */
  async destroyItems(): Promise<void> {
    await this.destroyAnimFunc();
    this.clear();
    this.emit(GenerateGridItems_316.EventType.DESTROY_COMPLETE);
  }

  clear(): void {
    for (const cell of this.cells) cell.destroy();
    this.cells = [];
    this.ordinary = [];
  }

  /** Cells as large as the node has room for. */
  fill(): void {
    const { row, col, rowSpace, colSpace } = this;
    const { x: left, y: bottom, width, height } = this.node.rect();
    const { width: w, height: h } = this.fillNode;
    const scale = Math.min((width - colSpace * (col - 1)) / (w * col), (height - rowSpace * (row - 1)) / (h * row));
    const [stepX, stepY] = [w * scale + colSpace, h * scale + rowSpace];
    for (let r = 0; r < row; r++) {
      const strip = this.rows[r] ?? new Node(`row_${r}`);
      this.rows[r] = strip;
      if (!strip.parent) this.node.addChild(strip);
      strip.position = { x: left + width / 2, y: bottom + height - h * scale * 0.5 - stepY * r };
      for (let c = 0; c < col; c++) {
        const cell = this.fillNode.clone();
        Object.assign(cell, { scale, active: this.generateAnim === GenerateAnim_316.无, x: (c - (col - 1) / 2) * stepX, y: 0 });
        strip.addChild(cell);
        this.ordinary.push(cell);
        this.cells.push(cell);
      }
    }
  }

  /** Puts the odd cell in the place of an ordinary one. */
  spot(): void {
    if (this.ordinary.length === 0) return;
    const [cell] = this.ordinary.splice(clock.randomInt(0, this.ordinary.length - 1), 1) as [Node];
    const { parent, index, position, scale, active } = cell;
    const odd = this.spotNode.clone();
    Object.assign(odd, { position, scale, active });
    (parent as Node).insertChild(odd, index);
    this.cells[this.cells.indexOf(cell)] = odd;
    this.emit(GenerateGridItems_316.EventType.GENERATE_SPOT, odd);
    cell.destroy();
  }

  generateAnimFunc(): Promise<void> {
    const { animTime: time } = this;
    return this.eachCell(this.generateAnim, (cell, motion, wait) => {
      const { scale, scaleX } = cell;
      // Until its turn it stays hidden, and hears no touches.
      const comes = tween(cell)
        .wait(wait)
        .call(() => {
          cell.active = true;
        });
      if (motion === '渐变') {
        cell.opacity = 0;
        return comes.to(time, { opacity: 255 }, { easing: 'smoother' }).run();
      }
      if (motion === '弹跳') {
        cell.scale = 0;
        return comes.to(time, { scale }, { easing: 'backOut' }).run();
      }
      // One after another, they show their backs for a shorter time.
      const back = this.generateAnim === GenerateAnim_316.逐个翻牌 ? time / 3 : time / 2;
      cell.scaleX = 0;
      return comes
        .to(back, { scaleX: -scaleX })
        .to(time - back, { scaleX })
        .run();
    });
  }

  destroyAnimFunc(): Promise<void> {
    const { animTime: time } = this;
    return this.eachCell(this.destroyAnim, (cell, motion, wait) => {
      const leaves = tween(cell).wait(wait);
      if (motion === '渐变') return leaves.to(time, { opacity: 0 }, { easing: 'smoother' }).run();
      if (motion === '弹跳') return leaves.to(time, { scale: 0 }, { easing: 'backIn' }).run();
      const third = time / 3;
      return leaves.to(third, { scaleX: 0 }).to(third, { scaleX: -cell.scaleX }).to(third, { scaleX: 0 }).run();
    });
  }

  /** Settles when the last one has come to rest, at once if nothing is to move. */
  private async eachCell(anim: GenerateAnim_316, move: (cell: Node, motion: Motion, wait: number) => Promise<void>): Promise<void> {
    if (anim === GenerateAnim_316.无) return;
    const [order, motion] = [GenerateAnim_316[anim]?.slice(0, 2), GenerateAnim_316[anim]?.slice(2) as Motion];
    const between = order === '逐个' ? this.animInterval : 0;
    await this.cells.map((cell, i) => move(cell, motion, i * between)).at(-1);
  }
}
