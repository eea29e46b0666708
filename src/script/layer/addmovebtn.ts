import { type Node, type Point, tween } from '../../engine';

/** Where the nodes belong that slide. */
const places = new WeakMap<Node, Point>();

/** Slides a node to its place, from below (0) or from above, beginning with the next step; or hides it. */
export function addmovebtn(node: Node | null | undefined, direction = 0, show = true, activate = false): void {
  if (!node) return;
  if (!show) {
    node.active = false;
    return;
  }
  node.after(0, () => {
    if (activate) node.active = true;
    const place = places.get(node) ?? node.position;
    places.set(node, place);
    node.position = { x: place.x, y: place.y + (direction === 0 ? -400 : 400) };
    tween(node).to(0.5, { x: place.x, y: place.y }, { easing: 'backOut' }).start();
  });
}
