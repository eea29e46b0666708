/** A value, or several that it passes at even distances while the layer sounds. */
export type Curve = number | readonly number[];

/** A resonance, as in a mouth or a wooden box. */
export interface Band {
  /** In Hz. */
  readonly pitch: Curve;
  readonly loud?: number;
  /** The higher, the longer it rings: 1 is a breath, 30 a struck pot. */
  readonly sharp?: number;
}

/** One tone or noise. Lengths are in seconds, pitches in Hz. */
export interface Layer {
  /** When it starts; several moments for something that repeats. */
  readonly at?: number | readonly number[];
  readonly length: number;
  readonly wave?: 'sine' | 'triangle' | 'saw' | 'square' | 'noise';
  readonly pitch?: Curve;
  readonly loud?: Curve;
  /** How long it takes to come up. */
  readonly attack?: number;
  /** How long it takes to go at its end. Without one it fades from the first moment on, like something struck. */
  readonly release?: number;
  /** Pitch that goes up and down: times a second, semitones. */
  readonly vibrato?: readonly [number, number];
  /** Loudness that goes up and down: times a second, and how much of it goes, from 0 to 1. */
  readonly tremolo?: readonly [number, number];
  /** A metallic sine: a second one at so many times the pitch bends it so much, less as it fades. */
  readonly metal?: readonly [number, number];
  /** Nothing above this pitch. */
  readonly below?: Curve;
  /** Only what resonates. */
  readonly bands?: readonly Band[];
}

/** A sound as data. Nothing is computed before it is heard. */
export interface Sound {
  readonly length: number;
  readonly layers: readonly Layer[];
  /** Ends lead into the beginning, so that no seam is heard when it repeats. */
  readonly loop?: boolean;
  /** How much of a room is heard, from 0 to 1. */
  readonly room?: number;
  /** Against other sounds; all are brought to the same loudness first. */
  readonly volume?: number;
}
