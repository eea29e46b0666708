import { labelOf } from '../../../art/nodes';
import { component, type NodeDef, type Place } from '../../../engine';
import { speechBubble } from '../bubbles';
import { DialogCom } from './DialogCom';

/** A speech bubble for the lines of that id. It must be active to make itself known, so it waits transparent. */
export function dialogBubble(id: number, place: Place): NodeDef {
  const bubble = speechBubble(`bubble${id}`, { ...place, opacity: 0 });
  const text = labelOf(bubble.children[0] as NodeDef);
  return { ...bubble, place: { ...bubble.place, active: true }, components: [...bubble.components, component(DialogCom, { id, text })] };
}
