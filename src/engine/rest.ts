import type { Node } from './node';
import { awaited } from './timers';
import { moved, sharesTime } from './tween';

/** Whether a node has come to rest: nothing in it is under way that has an end. Parts that run on while it is paused don't count. */
export function isAtRest(root: Node): boolean {
  const isHere = (node: Node) => sharesTime(node, root);
  if (awaited().some(isHere) || moved().some(isHere)) return false;
  let rests = true;
  root.forAll((node) => {
    if (node.components.some((c) => c.running && c.isBusy) && isHere(node)) rests = false;
  });
  return rests;
}
