/*
 * Turns pointer events on the canvas into touches pushed to `input`, with `down` holding the last
 * stage location of each pressed pointer. A press enters the map, and moves and lifts count only
 * for pointers in it. Whichever of pointerup, pointercancel or lostpointercapture comes first
 * removes the pointer, so the later ones push nothing.
 */
import type { Point } from '../geometry';
import { input, TOUCH_CANCEL, TOUCH_END, TOUCH_MOVE, TOUCH_START, type TouchType } from '../touch';

/** Hands the fingers, or the mouse's main button, on the canvas to the game. Returns what takes all of them away. */
export function feedTouches(canvas: HTMLCanvasElement, toStage: (x: number, y: number) => Point): () => void {
  const down = new Map<number, Point>();
  let corner: Point = { x: 0, y: 0 };

  const push = (type: TouchType, event: PointerEvent) => {
    const location = toStage(event.clientX - corner.x, event.clientY - corner.y);
    down.set(event.pointerId, location);
    input.push({ finger: event.pointerId, type, location });
  };
  const lift = (type: TouchType, event: PointerEvent) => {
    if (!down.has(event.pointerId)) return;
    push(type, event);
    down.delete(event.pointerId);
  };

  canvas.addEventListener('pointerdown', (event) => {
    if (event.button !== 0) return;
    // Measured at each press and kept for the moves that follow.
    corner = canvas.getBoundingClientRect();
    // Moves and the lift keep arriving here even when the pointer leaves the canvas.
    canvas.setPointerCapture(event.pointerId);
    push(TOUCH_START, event);
  });
  canvas.addEventListener('pointermove', (event) => {
    if (down.has(event.pointerId)) push(TOUCH_MOVE, event);
  });
  canvas.addEventListener('pointerup', (event) => lift(TOUCH_END, event));
  canvas.addEventListener('pointercancel', (event) => lift(TOUCH_CANCEL, event));
  canvas.addEventListener('lostpointercapture', (event) => lift(TOUCH_CANCEL, event));
  // A long press belongs to the game.
  canvas.addEventListener('contextmenu', (event) => event.preventDefault());

  return () => {
    for (const [finger, location] of down) input.push({ finger, type: TOUCH_CANCEL, location });
    down.clear();
  };
}
