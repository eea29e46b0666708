import type { Node, Point } from '../../../engine';
import { Words } from '../bubbles';

/** Half of the scene's width, less a little air. */
const EDGE = 352;

/**
 * Brings a bubble to whoever speaks: its tail ends there. Its body stays in the scene, or further to the left if `right` says so.
 */
export function bringBubble(bubble: Node, speaker: Point, right = EDGE): void {
  const { width } = bubble;
  const left = Math.max(-EDGE, Math.min(right - width, speaker.x - width / 2));
  const words = bubble.getComponentInChildren(Words) as Words;
  words.tail = (speaker.x - left) / width;
  words.node.x = (0.5 - words.tail) * width;
  bubble.anchorX = words.tail;
  bubble.position = speaker;
}
