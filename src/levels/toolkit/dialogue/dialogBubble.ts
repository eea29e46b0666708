import { labelOf } from '../../../art/nodes';
import { component, type NodeDef, type Place } from '../../../engine';
import { DialogCom } from '../../../script/gameLogic/dialogue/DialogCom';
import { speechBubble } from '../bubbles';

/** A speech bubble for the lines of that id, with its own times if need be. It must be active to make itself known, so it waits transparent. */
export function dialogBubble(id: number, place: Place, own: Partial<Pick<DialogCom, 'stayTime' | 'hideTime' | 'autoHide'>> = {}): NodeDef {
  const bubble = speechBubble(`bubble${id}`, { ...place, opacity: 0 });
  const text = labelOf(bubble.children[0] as NodeDef);
  return { ...bubble, place: { ...bubble.place, active: true }, components: [...bubble.components, component(DialogCom, { ...own, id, text })] };
}
