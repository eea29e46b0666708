import { bubble, TAIL } from '../../art/shapes';
import { component, Label, type Node, type NodeDef, node, type Picture, type Place, type Point, Sprite } from '../../engine';

const WIDTH = 300;
const FONT = 30;
const LINE = 1.25;
/** Around the words. */
const PADDING = 20;
/** Half of the scene's width, less a little air. */
const EDGE = 352;
/** Bubbles for up to so many lines of text are drawn ahead. Larger ones are rare, and drawn when they are needed. */
const USUAL_LINES = 3;

const shapeOf = (lines: number, width: number, tail: number): Picture => bubble(width, Math.max(1, lines) * FONT * LINE + 2 * PADDING + TAIL, tail);

/** The words of a bubble; the bubble grows upward with them. */
export class Words extends Label {
  /** Drawn ahead: the bubble for one line, for two, and so on. */
  shapes!: readonly Picture[];
  /** Where the tail is, from 0 at the left to 1. */
  tail = 0.5;

  override get text(): string {
    return super.text;
  }
  override set text(text: string) {
    super.text = text;
    const body = this.node.parent?.getComponent(Sprite);
    if (body) body.picture = shapeOf(this.lines().length, this.wrapWidth + 2 * PADDING, this.tail);
  }
}

/** Where a bubble's tail is, from 0 at its left to 1, if the speaker stands at that x and the body has to stay in the scene. */
const tailFor = (speaker: number, width: number, right = EDGE, left = -EDGE): number =>
  (speaker - Math.max(-EDGE, Math.min(right - width, Math.max(left, speaker - width / 2)))) / width;

export interface BubblePlace extends Place {
  /** How far its body may reach to either side. */
  readonly left?: number;
  readonly right?: number;
}

/**
 * A speech bubble whose tail ends at the given place, as wide as that says. At an edge of the scene the body stays inside,
 * and the tail moves along it.
 */
export function speechBubble(name: string, { width = WIDTH, left, right, ...place }: BubblePlace): NodeDef {
  const tail = tailFor(place.x ?? 0, width, right, left);
  const shapes = Array.from({ length: USUAL_LINES }, (_, i) => shapeOf(i + 1, width, tail));
  const words = node(
    'words',
    { x: (0.5 - tail) * width, y: TAIL + PADDING, anchorY: 0, color: 0x4a2b14 },
    component(Words, { shapes, tail, fontSize: FONT, lineHeight: LINE, wrapWidth: width - 2 * PADDING }),
  );
  return node(name, { ...place, anchorX: tail, anchorY: 0, active: false }, component(Sprite, { picture: shapes[0] as Picture }), words);
}

/** Brings a bubble to whoever speaks next, before the words are written into it. `right` and `left` are how far its body may reach there. */
export function bringBubble(bubble: Node, speaker: Point, right?: number, left?: number): void {
  const words = bubble.getComponentInChildren(Words) as Words;
  words.tail = tailFor(speaker.x, bubble.width, right, left);
  words.node.x = (0.5 - words.tail) * bubble.width;
  bubble.anchorX = words.tail;
  bubble.position = speaker;
}
