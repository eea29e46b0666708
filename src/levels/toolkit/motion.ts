import { CLIP_FINISHED, Clips, type EasingName, type Node, type Point, Sprite, stopTweens, tween } from '../../engine';
import type { LevelCtrl } from './LevelCtrl';

const nowhere: Point = { x: 0, y: 0 };

/**
 * Fades a node in or out while it slides by the offset. It ends where it stood, unless it keeps its place: then it
 * begins there.
 */
export function Nodefadeanim(node: Node, fadeIn = true, offset = nowhere, keepPos = false): Promise<void> {
  node.active = true;
  node.opacity = fadeIn ? 0 : 255;
  if (!keepPos) node.position = { x: node.x - offset.x, y: node.y - offset.y };
  return tween(node)
    .by(0.5, { opacity: fadeIn ? 255 : -255, x: offset.x, y: offset.y })
    .run();
}

export function NodeMoveanim(node: Node, to: Point = nowhere, seconds = 0.5, easing: EasingName = 'linear'): Promise<void> {
  node.active = true;
  return tween(node).to(seconds, { x: to.x, y: to.y }, { easing }).run();
}

/** Three squashes of falling strength that end where they began. */
export const _jellyCurve = (t: number): number => Math.abs(Math.sin(1.2 * Math.PI * t) * Math.sin(2 * Math.PI * t));

export function jellyCurveanim(node: Node): Promise<void> {
  node.active = true;
  return tween(node)
    .to(0.5, { scaleX: 1.2, scaleY: 1 / 1.2 }, { easing: _jellyCurve })
    .run();
}

/** Breathes for ever. */
export function breaction(node: Node, k = 1.02): void {
  tween(node).to(0.5, { scaleY: k }).to(0.5, { scaleY: 1 }).forever().start();
}

/** Opens and closes a mouth for as long as somebody speaks. */
export function talk(mouth: Node, speaking: boolean): void {
  stopTweens(mouth);
  mouth.active = speaking;
  if (speaking) tween(mouth).set({ opacity: 255 }).wait(0.2).set({ opacity: 0 }).wait(0.2).forever().start();
}

/** Reveals a node's picture along its own direction of filling. */
export async function Nodefillanim(node: Node): Promise<void> {
  node.active = true;
  const sprite = node.getComponent(Sprite);
  if (!sprite) return;
  if (sprite.fill === 'whole') sprite.fill = 'horizontal';
  sprite.fillRange = 0;
  await tween(sprite).to(0.5, { fillRange: 1 }).run();
}

/** Darkens the scene; settles when all is black, half a second before it begins to clear again. */
export function showSplash({ black1: black }: LevelCtrl): Promise<void> {
  black.active = true;
  stopTweens(black);
  black.opacity = 0;
  return new Promise((resolve) => {
    tween(black)
      .to(0.5, { opacity: 255 })
      .wait(0.5)
      .call(resolve)
      .to(0.5, { opacity: 0 })
      .call(() => {
        black.active = false;
      })
      .start();
  });
}

/** Plays a clip of the node, its default one if none is named; settles when the clip is over. */
export function playanim(node: Node, clip = ''): Promise<void> {
  node.active = true;
  const clips = node.getComponent(Clips);
  if (!clips) {
    console.warn(`"${node.name}" plays no clips`);
    return Promise.resolve();
  }
  return new Promise((resolve) => {
    node.once(CLIP_FINISHED, () => resolve());
    if (clip) clips.play(clip);
    else clips.play();
  });
}
