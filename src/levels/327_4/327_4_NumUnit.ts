import { type Label, stopTweens, tween } from '../../engine';

const letters = ' abcdefghijklmnopqrstuvwxyz';

/** Numbers that count up, and are cut short where they grow long. */
export const NumUnit_327_4 = {
  /** A number with so many decimals at most, followed by the unit of its size: one further for each `scale` times. */
  number2Str(value: number, units = letters, fix = 3, scale = 10_000): string {
    let power = 0;
    while (value >= scale ** (power + 1)) power++;
    const digits = (value / scale ** power).toFixed(fix + 1).slice(0, -1);
    return digits.replace(/\.?0*$/, (end) => (digits.includes('.') ? '' : end)) + units[power % units.length];
  },

  /** Counts from what the label shows to the target. */
  async numberAddAnim(label: Label, target: number, { duration = 0.5, units = letters, fixNum = 4 } = {}): Promise<void> {
    const shown = Number([...label.text].filter((letter) => !units.includes(letter)).join(''));
    const start = Number.isNaN(shown) ? 0 : shown;
    stopTweens(label.node);
    const onStep = (part: number) => {
      label.text = NumUnit_327_4.number2Str(start + (target - start) * part, units, fixNum);
    };
    await tween(label.node).to(duration, {}, { onStep }).run();
  },
};
