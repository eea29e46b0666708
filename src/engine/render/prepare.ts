import type { Prepare, PrepareSoon } from '../assets';
import { Sprite } from '../parts/sprite';
import { type Picture, white } from '../picture';
import { STAGE_WIDTH } from '../stage';
import type { NodeDef, Template } from '../template';
import { fetchLetters } from './letters';
import type { Pictures } from './pictures';

/** Pictures that are under way together, so that no painter waits for the next. */
const AT_ONCE = 8;
/** Seconds after which a scene is shown without the letters that have not come; its labels follow when they do. */
const PATIENCE = 3;

/** Makes the pictures and the letters ready with which a template begins. */
export const preparer =
  (pictures: Pictures): Prepare =>
  async (template, progress) => {
    const { first, draw } = plan(pictures, template);
    const { texts } = needs(template.root, template.later);
    const waiting = [...first];
    const total = waiting.length + 1;
    let finished = 0;
    const next = async () => {
      for (let picture = waiting.shift(); picture; picture = waiting.shift()) {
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
    for (const template of templates) {
      const { root, later = [] } = template;
      const { draw } = plan(pictures, template);
      for (const part of [needs(root, later), ...later.map((part) => needs(part))]) {
        await fetchLetters(part.texts.join(''));
        for (const picture of part.pictures) {
          await idle();
          if (wished !== templates) return;
          await draw(picture);
        }
      }
    }
  };
}

/** Waits until the page is idle, but not for ever: a busy game has to give up a little time now and then. */
const idle = () =>
  new Promise<unknown>((resolve) => ('requestIdleCallback' in globalThis ? requestIdleCallback(resolve, { timeout: 100 }) : setTimeout(resolve, 50)));

/** All pictures and texts that a node and those below it mention, without those of the nodes in `without`. */
function needs(root: NodeDef, without: readonly NodeDef[] = []): { pictures: Picture[]; texts: string[] } {
  const pictures = new Set<Picture>();
  const texts = new Set<string>();
  const seen = new Set<object>(without);
  const visit = (value: unknown) => {
    if (typeof value === 'string') texts.add(value);
    if (typeof value !== 'object' || value === null || seen.has(value)) return;
    seen.add(value);
    if (value === white) return;
    if ('svg' in value) pictures.add(value as Picture);
    else for (const inner of Object.values(value)) visit(inner);
  };
  visit(root);
  return { pictures: [...pictures], texts: [...texts] };
}

interface Plan {
  /** What the template shows as soon as it is there. */
  readonly first: ReadonlySet<Picture>;
  /** Draws a picture at the sizes that the template gives it. */
  draw(picture: Picture): Promise<void>;
}

/** Reads off a template's nodes, before they are built, what it shows at first, and how large it shows its pictures. */
function plan(pictures: Pictures, template: Template): Plan {
  const first = new Set<Picture>();
  const scales = new Map<Picture, Set<number>>();
  const usual = spread(template);
  const visit = (def: NodeDef, outer: number, hidden: boolean) => {
    const { place, components, children } = def;
    const own = Math.max(Math.abs(place.scaleX ?? place.scale ?? 1), Math.abs(place.scaleY ?? place.scale ?? 1));
    const scale = outer * (own || 1);
    const isHidden = hidden || place.active === false || place.opacity === 0 || !!template.later?.includes(def);
    for (const { type, props } of components) {
      const { picture } = props as Partial<Sprite>;
      if (!picture || picture === white || !(type === Sprite || type.prototype instanceof Sprite)) continue;
      const stretched = Math.max((place.width ?? picture.width) / picture.width, (place.height ?? picture.height) / picture.height);
      scales.set(picture, (scales.get(picture) ?? new Set<number>()).add(scale * (stretched || 1)));
      if (!isHidden) first.add(picture);
    }
    for (const child of children) visit(child, scale, isHidden);
  };
  visit(template.root, usual, false);
  return {
    first,
    async draw(picture) {
      for (const scale of scales.get(picture) ?? [usual]) await pictures.prepare(picture, scale * pictures.press.pixels);
    },
  };
}

/** How much larger than its own units a template will stand on the stage. One that is wide enough to be a scene fills it. */
const spread = ({ root, scale }: Template): number => {
  const { width = 0 } = root.place;
  return scale ?? (width > STAGE_WIDTH / 2 ? STAGE_WIDTH / width : 1);
};
