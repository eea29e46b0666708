import { drawing, inset } from '../../../../art/drawing';
import { layered, oneArm } from '../../../../art/figure';
import { picture, text } from '../../../../art/nodes';
import { card } from '../../../../art/panels';
import type { Look, Mood, Part, Person } from '../../../../art/people';
import { type Arm, sleeveOf } from '../../../../art/people/body';
import { garmentOf } from '../../../../art/people/clothes';
import { withoutSkin } from '../../../../art/people/cut';
import { coatOf } from '../../../../art/people/layers';
import { once } from '../../../../art/things/moving';
import { at, type Clip, Clips, type ComponentDef, component, type NodeDef, node, type Picture, type Place } from '../../../../engine';
import { button } from '../../../../script/layer/kit';
import { voicesOf } from '../../dialogue/DialogLine';
import { choice } from '../../scene';
import type { Talk } from './DressUpCtrl';

// What the girlfriends' levels are drawn and put together with: she in layers, what she is offered, and the two buttons.

/** What she wears of a look. */
export const pieceOn = (she: Person, part: Part, look: Look = {}): Picture => she.with(look).piece(part) as Picture;
export const rearHairOn = (she: Person, look: Look): Picture => she.with(look).behind('hair') as Picture;

export type Side = 'left' | 'right';

/** One of her arms, in the sleeves that she wears. */
export const armOf = (she: Person, side: Side, arm: Arm): Picture => layered(oneArm(she.arms({ left: arm, right: arm }), side));

/** A top, by itself as it hangs in a shop and on her, where the sleeves come with her arms. */
export interface Top {
  readonly worn: Picture;
  readonly alone: Picture;
}

/** The top of a look and what is worn over it, with whatever is sewn on. */
export function topOf({ clothes = 'tShirt', colour = '#ffffff', second = colour, coat }: Look, sewnOn = ''): Top {
  const cut = (skin: string) => garmentOf(clothes, { skin, colour, second, woman: true, belly: false, stance: 'standing' });
  const trunk = withoutSkin(`top ${clothes} ${colour} ${second}`, colour, (skin) => cut(skin).trunk + cut(skin).front);
  const over = coat && coatOf(...coat);
  const sleeves = over?.sleeves ?? cut(colour).sleeves;
  const worn = layered(trunk, over?.front ?? '', sewnOn);
  return { worn, alone: cutOut(layered(worn, sleeveOf('down', -1, sleeves, true), sleeveOf('down', 1, sleeves, true)), 'top') };
}

const views = { top: [54, 194, 152, 124], bottom: [62, 262, 136, 74], head: [20, -14, 220, 190] } as const;
/** What was drawn on her, cut to its edges. */
export function cutOut(shown: Picture, from: keyof typeof views): Picture {
  const [x, y, width, height] = views[from];
  return drawing(width, height, inset(shown, -x, -y)).sized(150);
}

/** Her face in each mood that she gets into. */
export const facesOf = (she: Person, ...moods: readonly Mood[]): NodeDef =>
  choice('face', {}, 0, ...moods.map((mood) => picture(mood, she.piece('head', 'modelling', mood) as Picture)));

/** She slips into it. Some things go when it comes, such as her own hair, and others come with it. */
export const slipsOn = ({ off = [], on = [] }: { readonly off?: readonly NodeDef[]; readonly on?: readonly NodeDef[] } = {}): ComponentDef<Clips> =>
  component(Clips, {
    clips: [
      {
        name: 'slipOn',
        length: 0.5,
        tracks: [
          { key: 'y', values: [25, 0], easing: 'backOut' },
          { key: 'opacity', values: [128, 255] },
          ...off.map((node) => ({ node, key: 'active', values: [0] }) as const),
          ...on.map((node) => ({ node, key: 'active', values: [1] }) as const),
        ],
      },
    ],
  });

/** Somebody or something that her taste was too much for. `before`, which stood there until then, goes. */
export const victim = (shown: Picture, place: Place, before?: NodeDef): NodeDef =>
  picture(
    'victim',
    shown,
    { ...place, active: false },
    component(Clips, {
      clips: [
        {
          name: 'suffer',
          length: 0.4,
          tracks: [
            { key: 'scale', values: [1.25, 1], easing: 'backOut' },
            ...(before ? [{ node: before, key: 'active', values: [0] } as const] : []),
          ],
        },
      ],
    }),
  );

/** What she has on only once it has been chosen. */
export const garment = (name: string, shown: Picture, ...contents: Parameters<typeof picture>[3][]): NodeDef =>
  picture(name, shown, { active: false }, ...contents);

/** One of two things to choose from: the name of its node, its picture and what it is called. */
type Offer = readonly [name: string, shown: Picture, caption: string];

const pop = () => once(0.4, { scale: [0.6, 1] }, { easing: 'backOut', name: 'pop' });

/** The pairs that are offered one after another, each so far to the left and to the right. */
export const offers = (place: Place, apart: number, pairs: Readonly<Record<string, readonly [Offer, Offer]>>): NodeDef =>
  node(
    'itemBox',
    place,
    pop(),
    Object.entries(pairs).map(([name, pair]) =>
      node(
        name,
        {},
        pair.map(([item, shown, caption], i) =>
          picture(
            item,
            card(190, 216),
            at(i ? apart : -apart, 0),
            picture('thing', shown.fitted(140), at(0, 24)),
            text('caption', caption, 27, at(0, -70), { maxWidth: 160 }),
          ),
        ),
      ),
    ),
  );

export const sideButtons = (place: Place, apart: number): NodeDef =>
  node(
    'btn',
    place,
    pop(),
    button('left', '左边', at(-apart, 0, { scale: 0.66 }), { kind: 'hint', width: 280 }),
    button('right', '右边', at(apart, 0, { scale: 0.66 }), { kind: 'hint', width: 280 }),
  );

/** The voices of all that is said, his and hers. */
export const voicesIn = ({ opening, question, answers, praise, blame }: Talk): Clip[] =>
  voicesOf([...new Set([opening, question, ...answers, ...Object.values(praise), ...blame])], ['man', 'woman']);
