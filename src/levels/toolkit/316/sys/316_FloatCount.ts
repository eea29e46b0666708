import { type Label, type Node, type Point, tween } from '../../../../engine';
import { BaseSys_316 } from './316_BaseSys';

/** Counts up to a total. Each amount floats up from the counter before the number follows. */
export class FloatCount_316 extends BaseSys_316 {
  static readonly EventType = {
    /** What floats and the amount: the level writes it there. */
    FLOAT_SHOW: 'FLOAT_SHOW',
  } as const;

  count!: Label;
  /** The model of what floats; without one, the counter itself. */
  tmpNode: Node | null = null;
  /** Holds what floats, and where it begins there; without one, the counter does. */
  createLayer: Node | null = null;
  createPos: Point = { x: 0, y: 0 };
  stayTime = 0.5;
  /** Units that it travels, and which way. */
  moveSpeed = 500;
  moveDir: Point = { x: 0, y: 1 };

  private _curTotal = 0;
  private _curValue = 0;
  private _format = '';
  private shown = 0;

  /** What the counter shows, on its way to the value. */
  get curValue(): number {
    return this.shown;
  }
  set curValue(value: number) {
    this.shown = value;
    this.count.text = this._format.replace('$1', `${Math.round(value)}`).replace('$2', `${Math.round(this._curTotal)}`);
  }

  /** Whether the total is reached, including the amounts that still float. */
  get isOverTotal(): boolean {
    return this._curValue !== 0 && this._curValue >= this._curTotal;
  }

  init(total: number, value = 0, format = '($1/$2)'): void {
    Object.assign(this, { _curTotal: total, _curValue: value, _format: format });
    this.updateText();
  }

  private updateText(): void {
    tween(this as FloatCount_316)
      .to(0.2, { curValue: this._curValue }, { easing: 'quadOut' })
      .start();
  }

  /** Settles when the amount has floated away. */
  async showFloat(amount: number): Promise<void> {
    this._curValue += amount;
    const { stayTime, moveSpeed, moveDir, createPos } = this;
    const float = (this.tmpNode ?? this.count.node).clone();
    // Other amounts may be floating below the counter that has been copied.
    if (!this.tmpNode) float.destroyChildren();
    (this.createLayer ?? this.count.node).addChild(float);
    this.emit(FloatCount_316.EventType.FLOAT_SHOW, float, amount);
    Object.assign(float, { active: true, opacity: 255, position: createPos });
    await tween(float)
      .parallel(
        (way) => way.by(stayTime, { x: moveDir.x * moveSpeed, y: moveDir.y * moveSpeed }, { easing: 'backOut' }),
        (fading) => fading.wait(0.8 * stayTime).to(0.2 * stayTime, { opacity: 0 }),
      )
      .run();
    float.destroy();
    this._curValue = Math.min(this._curValue, this._curTotal);
    this.updateText();
  }
}
