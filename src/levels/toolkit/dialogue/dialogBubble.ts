import { labelOf } from '../../../art/nodes';
import { component, type NodeDef } from '../../../engine';
import { type BubblePlace, speechBubble } from '../bubbles';
import { DialogCom } from './DialogCom';

type Own = Partial<Pick<DialogCom, 'stayTime' | 'hideTime' | 'autoHide'>>;

/**
 * A speech bubble for the lines of that id, with times of its own if need be, and of a kit's own type. It must be active to
 * make itself known, so it waits transparent.
 */
export function dialogBubble(id: number, place: BubblePlace, own: Own = {}, type: new () => DialogCom = DialogCom): NodeDef {
  const bubble = speechBubble(`bubble${id}`, { ...place, opacity: 0 });
  const text = labelOf(bubble.children[0] as NodeDef);
  return { ...bubble, place: { ...bubble.place, active: true }, components: [...bubble.components, component(type, { ...own, id, text })] };
}
