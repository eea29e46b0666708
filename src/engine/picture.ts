/** A picture: a drawing with a size of its own. Equal pictures are one and share a texture. */
export class Picture {
  private static readonly known = new Map<string, Picture>();

  private constructor(
    readonly width: number,
    readonly height: number,
    /** The drawing as SVG text, whole; empty for plain white. */
    readonly svg: string,
  ) {
    Object.freeze(this);
  }

  static of(width: number, height: number, svg: string): Picture {
    const key = `${width}x${height} ${svg}`;
    const known = Picture.known.get(key) ?? new Picture(width, height, svg);
    Picture.known.set(key, known);
    return known;
  }

  /** The same drawing at another size. */
  sized(width: number, height = (width * this.height) / this.width): Picture {
    return Picture.of(width, height, this.svg);
  }

  /** The same drawing, as large as fits into a square of that size. */
  fitted(size: number): Picture {
    return this.sized((size * this.width) / Math.max(this.width, this.height));
  }
}

/** Plain white, to be stretched and tinted. */
export const white = Picture.of(1, 1, '');
