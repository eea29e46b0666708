import { type Line, line } from '../toolkit/lines';

/** Said by whoever is meant, and without a voice. */
const muttered = (text: string): Line => ({ ...line(0, text), clip: null });

export const lines = {
  eatsFirst: muttered('先吃一口再说！'),
  fearsKnife: muttered('刀是切菜用的！'),
  cutsLater: muttered('这个不用切！'),
};
