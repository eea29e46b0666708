/** A filter whose pitch may move while it runs. */
export class Filter {
  private first = 0;
  private second = 0;
  private readonly width: number;
  private a1 = 0;
  private a2 = 0;
  private a3 = 0;
  private below = 0;

  constructor(
    private readonly rate: number,
    pitch = 1000,
    sharp = 0.7,
  ) {
    this.width = 1 / sharp;
    this.tune(pitch);
  }

  tune(pitch: number): void {
    const g = Math.tan((Math.PI * Math.min(pitch, this.rate * 0.45)) / this.rate);
    this.a1 = 1 / (1 + g * (g + this.width));
    this.a2 = g * this.a1;
    this.a3 = g * this.a2;
  }

  /** What lies around its pitch. */
  band(x: number): number {
    const rest = x - this.second;
    const band = this.a1 * this.first + this.a2 * rest;
    const low = this.second + this.a2 * this.first + this.a3 * rest;
    this.first = 2 * band - this.first;
    this.second = 2 * low - this.second;
    this.below = low;
    return this.width * band;
  }
  /** What lies below. */
  low(x: number): number {
    this.band(x);
    return this.below;
  }
  /** What lies above. */
  high(x: number): number {
    return x - this.band(x) - this.below;
  }
}

type Effect = (x: number) => number;

/** What was heard `delay` samples ago, again and again, duller each time. */
function echo(delay: number): Effect {
  const line = new Float32Array(Math.round(delay));
  let i = 0;
  let dull = 0;
  return (x) => {
    const heard = line[i] as number;
    dull = heard + (dull - heard) * 0.45;
    line[i] = x + dull * 0.72;
    i = (i + 1) % line.length;
    return heard;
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
  const walls = [0.0297, 0.0371, 0.0411, 0.0437].map((delay) => echo(delay * rate));
  const corners = [0.005, 0.0017].map((delay) => spread(delay * rate));
  return (x) => {
    let echoes = 0;
    for (const wall of walls) echoes += wall(x) / 4;
    for (const corner of corners) echoes = corner(echoes);
    return x + amount * echoes;
  };
}
