/** A filter whose pitch may move while it runs. */
export class Filter {
  private first = 0;
  private second = 0;
  private k: number;
  private a1 = 0;
  private a2 = 0;
  private a3 = 0;

  constructor(
    private readonly rate: number,
    sharp: number,
  ) {
    this.k = 1 / sharp;
  }

  tune(pitch: number): void {
    const g = Math.tan((Math.PI * Math.min(pitch, this.rate * 0.45)) / this.rate);
    this.a1 = 1 / (1 + g * (g + this.k));
    this.a2 = g * this.a1;
    this.a3 = g * this.a2;
  }

  low(x: number): number {
    this.run(x);
    return this.lowOut;
  }
  band(x: number): number {
    return this.k * this.run(x);
  }
  high(x: number): number {
    return x - this.k * this.run(x) - this.lowOut;
  }

  private lowOut = 0;

  private run(x: number): number {
    const v3 = x - this.second;
    const v1 = this.a1 * this.first + this.a2 * v3;
    const v2 = this.second + this.a2 * this.first + this.a3 * v3;
    this.first = 2 * v1 - this.first;
    this.second = 2 * v2 - this.second;
    this.lowOut = v2;
    return v1;
  }
}

type Effect = (x: number) => number;

/** Adds what was heard `delay` samples ago, duller each time. */
export function comb(delay: number, back: number, dull: number): Effect {
  const line = new Float32Array(Math.max(1, Math.round(delay)));
  let i = 0;
  let dulled = 0;
  return (x) => {
    const heard = line[i] as number;
    dulled = heard + (dulled - heard) * dull;
    line[i] = x + dulled * back;
    i = (i + 1) % line.length;
    return x + heard * back;
  };
}

/** Spreads a sound in time without changing its colour. */
function spread(delay: number): Effect {
  const line = new Float32Array(Math.round(delay));
  let i = 0;
  return (x) => {
    const heard = line[i] as number;
    const kept = x + heard * 0.5;
    line[i] = kept;
    i = (i + 1) % line.length;
    return heard - kept * 0.5;
  };
}

/** A small hall: many echoes that run into each other. */
export function hall(rate: number, amount: number): Effect {
  const walls = [0.0297, 0.0371, 0.0411, 0.0437].map((delay) => comb(delay * rate, 0.72, 0.45));
  const corners = [0.005, 0.0017].map((delay) => spread(delay * rate));
  return (x) => {
    const echoes = walls.reduce((sum, wall) => sum + wall(x) - x, 0) / 4;
    return x + amount * corners.reduce((heard, corner) => corner(heard), echoes);
  };
}
