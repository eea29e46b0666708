import type { Point } from '../geometry';
import { STAGE_HEIGHT, STAGE_WIDTH } from '../stage';

/** The part of a window that shows the stage, in CSS pixels. */
export interface Screen {
  readonly width: number;
  readonly height: number;
  /** CSS pixels for one unit of the stage. */
  readonly scale: number;
}

/** Beyond this, nobody sees the difference, but a cheap phone with a fine display has more than twice as much to draw. */
const FINEST = 2;

/** Drawn pixels for one CSS pixel. */
export const fineness = (): number => Math.min(FINEST, devicePixelRatio);

/** The stage is as wide as the window. Where that would cut off its lower end, it is smaller and shows all of it. */
export function screenIn(windowWidth: number, windowHeight: number): Screen {
  const width = Math.min(windowWidth, (windowHeight * STAGE_WIDTH) / STAGE_HEIGHT);
  return { width, height: windowHeight, scale: width / STAGE_WIDTH };
}

/** A place on the screen, from its upper left corner, as the stage has it: y up from the centre. */
export const toStage = ({ width, height, scale }: Screen, x: number, y: number): Point => ({
  x: (x - width / 2) / scale,
  y: (height / 2 - y) / scale,
});
