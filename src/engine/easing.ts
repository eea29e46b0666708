/*
 * Resolves an easing, given by name or as a function, to a curve from elapsed share to progress.
 * The back curves leave the range 0 to 1 on the way.
 */
import * as d3 from 'd3-ease';

export type EasingFunction = (t: number) => number;

/**
 * Goes to `exponent`, which returns a new curve; d3's polynomial easings are cubic without it.
 */
const quart = 4;
const named = {
  linear: (t: number) => t,
  // The slope is zero at both ends: 0.25 gives 0.0625 · 2.5 = 0.15625.
  smooth: (t: number) => t * t * (3 - 2 * t),
  // Here the second derivative is zero at both ends too, so acceleration starts and stops without
  // a jump.
  smoother: (t: number) => t ** 3 * (t * (6 * t - 15) + 10),
  quadIn: d3.easeQuadIn,
  quadOut: d3.easeQuadOut,
  quadInOut: d3.easeQuadInOut,
  cubicIn: d3.easeCubicIn,
  cubicOut: d3.easeCubicOut,
  cubicInOut: d3.easeCubicInOut,
  quartIn: d3.easePolyIn.exponent(quart),
  quartOut: d3.easePolyOut.exponent(quart),
  quartInOut: d3.easePolyInOut.exponent(quart),
  sineIn: d3.easeSinIn,
  sineOut: d3.easeSinOut,
  sineInOut: d3.easeSinInOut,
  expoIn: d3.easeExpIn,
  expoOut: d3.easeExpOut,
  expoInOut: d3.easeExpInOut,
  backIn: d3.easeBackIn,
  backOut: d3.easeBackOut,
  backInOut: d3.easeBackInOut,
  bounceIn: d3.easeBounceIn,
  bounceOut: d3.easeBounceOut,
  bounceInOut: d3.easeBounceInOut,
} satisfies Record<string, EasingFunction>;

export type EasingName = keyof typeof named;
export type Easing = EasingName | EasingFunction;

export const easingOf = (easing: Easing = 'linear'): EasingFunction => (typeof easing === 'function' ? easing : named[easing]);
