import { labelOf, picture, text } from '../../../art/nodes';
import { field } from '../../../art/panels';
import { at, component, type Node, type NodeDef, node, type Picture, type Point, Sprite, TOUCH_END } from '../../../engine';
import { DialogCtrl } from '../dialogue/DialogCtrl';
import type { DialogLine } from '../dialogue/DialogLine';
import { IconScaleCom_316 } from './com/316_SpotCom';
import type { BaseSys_316 } from './sys/316_BaseSys';

/** The base of the levels that run on the entity kit (`src/levels/toolkit/316/`). */
export abstract class EntityCtrl<S extends BaseSys_316 | null = null> extends DialogCtrl {
  /** The system that hears the player, if there is one. It is switched off while the level is locked. */
  input!: S;

  protected override onLock(may: boolean): void {
    if (this.input) this.input.interactable = may;
  }

  /** Opens something by a tap, but not by a touch that turns into a pan. What lies behind cannot be touched before the thing has gone. */
  protected openByTap(thing: Node, open: () => unknown): void {
    let isOpen = false;
    const openOnce = () => {
      if (!isOpen) open();
      isOpen = true;
    };
    thing.on(TOUCH_END, () => {
      if (!isOpen) this.whenFree(thing, openOnce);
    });
  }
}

/** Lines by key. Their voices are numbered in the order in which they stand here, beginning with `from`. */
export const voiced = <K extends string>(
  voice: string,
  from: number,
  lines: Readonly<Record<K, readonly [bubble: number, words: string]>>,
): Readonly<Record<K, DialogLine>> =>
  Object.fromEntries(
    Object.entries<readonly [number, string]>(lines).map(([key, [id, str]], i) => [key, { id, str, audio: `${voice}${from + i}` }]),
  ) as Record<K, DialogLine>;

/** Frames for what is found, "icon_1" and so on: the picture flies in, and its caption appears below it. */
export const findIcons = (finds: readonly (readonly [shown: Picture, caption: string])[], places: readonly Point[], size = 80): NodeDef[] =>
  finds.map(([shown, caption], i) => {
    const { x, y } = places[i] as Point;
    const small = shown.fitted(size - 8);
    const icon = component(Sprite, { picture: small });
    const title = text('title', caption, size / 3.4, at(0, 2 - size / 2, { active: false }), { maxWidth: size, outline: 6, outlineColor: 0xffffff });
    return picture(
      `icon_${i + 1}`,
      field(size, size, '#fffdf6', size / 5),
      at(x, y),
      component(IconScaleCom_316, { icon, title: labelOf(title), scaleImg: shown, lastSize: small.width / shown.width }),
      node('icon', { active: false }, icon),
      title,
    );
  });
