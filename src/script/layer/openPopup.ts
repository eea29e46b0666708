import { instantiate, type Node, stage } from '../../engine';
import { PrefabManager } from '../manager/PrefabManager';
import { BaseLayer } from './BaseLayer';

let popups: readonly Node[] = [];

/** Whether a popup covers the game. */
export const popupShows = (): boolean => popups.some(({ activeInTree }) => activeInTree);

/** From now on a node counts as a popup whenever it shows. */
export function countAsPopup(node: Node): void {
  popups = [...popups.filter(({ destroyed }) => !destroyed), node];
}

/** Opens a popup, or gives back the one of that name that is open already. All popups are opened by this. */
export function openPopup(name: string, parent: Node = stage.get('Canvas')): Node | null {
  const open = parent.children.find((child) => child.name === name && (child.getComponent(BaseLayer)?.isOpen ?? true));
  const template = PrefabManager.createPrefab(name);
  if (open || !template) return open ?? null;
  const popup = instantiate(template);
  parent.addChild(popup);
  countAsPopup(popup);
  return popup;
}
