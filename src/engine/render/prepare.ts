import { needs, type Prepare, type PrepareSoon } from '../assets';
import { Sprite } from '../parts/sprite';
import { type Picture, white } from '../picture';
import { STAGE_WIDTH } from '../stage';
import type { NodeDef, Template } from '../template';
import { fetchLetters } from './letters';
import type { Pictures } from './pictures';

/** Pictures that are drawn side by side, so that the browser's own work on one overlaps with ours on another. */
const AT_ONCE = 4;
/** Seconds after which a scene is shown without the letters that have not come; its labels follow when they do. */
const PATIENCE = 3;

/** Makes the pictures and the letters of a template ready. */
export const preparer =
  (pictures: Pictures): Prepare =>
  async (needed, texts, progress, scene) => {
    const draw = drawer(pictures, scene);
    const waiting = needed.filter((picture) => picture !== white);
    const total = waiting.length + 1;
    let finished = 0;
    const next = async () => {
      for (let picture = waiting.pop(); picture; picture = waiting.pop()) {
        await draw(picture);
        progress(++finished, total);
      }
    };
    const letters = async () => {
      await Promise.race([fetchLetters(texts.join('')), new Promise((resolve) => setTimeout(resolve, PATIENCE * 1000))]);
      progress(++finished, total);
    };
    await Promise.all([letters(), ...Array.from({ length: AT_ONCE }, next)]);
  };

/** One picture after the other, each when the page is idle. */
export function spareTime(pictures: Pictures): PrepareSoon {
  let wished: readonly Template[] = [];
  return async (templates) => {
    wished = templates;
    for (const { root } of templates) {
      await idle();
      const needed = needs(root);
      const draw = drawer(pictures, root);
      await fetchLetters(needed.texts.join(''));
      for (const picture of needed.pictures) {
        await idle();
        if (wished !== templates) return;
        if (picture !== white) await draw(picture);
      }
    }
  };
}

/** Where the game leaves no time to spare, it gives up a little now and then. */
const idle = () =>
  new Promise<unknown>((resolve) => ('requestIdleCallback' in globalThis ? requestIdleCallback(resolve, { timeout: 500 }) : setTimeout(resolve, 50)));

/** Draws pictures at the sizes that a scene gives them. */
function drawer(pictures: Pictures, scene?: NodeDef): (picture: Picture) => Promise<void> {
  const scales = scene ? expectedScales(scene) : new Map<Picture, Set<number>>();
  const usual = scene ? spread(scene) : 1;
  return async (picture) => {
    for (const scale of scales.get(picture) ?? [usual]) await pictures.prepare(picture, scale * pictures.press.pixels);
  };
}

/**
 * How large a template will show its pictures, as factors of their own size: read off its nodes, before they are built. A
 * root that is wide enough to be a scene of its own is taken to fill the stage.
 */
function expectedScales(root: NodeDef): Map<Picture, Set<number>> {
  const found = new Map<Picture, Set<number>>();
  const visit = ({ place, components, children }: NodeDef, outer: number) => {
    const own = Math.max(Math.abs(place.scaleX ?? place.scale ?? 1), Math.abs(place.scaleY ?? place.scale ?? 1));
    const scale = outer * (own || 1);
    for (const { type, props } of components) {
      const { picture } = props as Partial<Sprite>;
      if (!picture || !(type === Sprite || type.prototype instanceof Sprite)) continue;
      const stretched = Math.max((place.width ?? picture.width) / picture.width, (place.height ?? picture.height) / picture.height);
      found.set(picture, (found.get(picture) ?? new Set<number>()).add(scale * (stretched || 1)));
    }
    for (const child of children) visit(child, scale);
  };
  visit(root, spread(root));
  return found;
}

/** How much larger than its own units a template's scene will stand on the stage. */
const spread = ({ place: { width = 0 } }: NodeDef): number => (width > STAGE_WIDTH / 2 ? STAGE_WIDTH / width : 1);
