import { drawing, inset } from '../../../art/drawing';
import { picture, text } from '../../../art/nodes';
import { card } from '../../../art/panels';
import { FIGURE, type Look, type Mood, type Person } from '../../../art/people';
import { type Arm, armOf, type Sleeves, sleeveOf } from '../../../art/people/body';
import { garmentOf } from '../../../art/people/clothes';
import { withoutSkin } from '../../../art/people/cut';
import { coatOf } from '../../../art/people/layers';
import { at, type Clip, Clips, type ComponentDef, component, type NodeDef, type Picture, type Place } from '../../../engine';
import { button } from '../../../script/layer/kit';
import { voicesOf } from '../dialogue/DialogLine';
import { choice, group } from '../scene';
import type { Talk } from './DressUpCtrl';

// What the girlfriends' levels are drawn and put together with: she in layers, what she is offered, and the two buttons.

/** Shapes on the canvas of a figure, so that they lie in place on her. */
export const onHer = (...shapes: readonly (string | Picture | null)[]): Picture =>
  drawing(FIGURE.width, FIGURE.height, shapes.map((each) => (typeof each === 'string' ? each : each ? inset(each, 0, 0) : '')).join(''));

const sides = { left: -1, right: 1 } as const;
export type Side = keyof typeof sides;

/** A garment for the trunk. Its sleeves are apart, for her arms move. */
export interface Top {
  readonly trunk: Picture;
  readonly sleeves: Sleeves;
}

/** The top of a look and what is worn over it, with whatever is sewn on. */
export function topOf({ clothes = 'tShirt', colour = '#ffffff', second = colour, coat }: Look, sewnOn = ''): Top {
  const cut = (skin: string) => garmentOf(clothes, { skin, colour, second, woman: true, belly: false, stance: 'standing' });
  const over = coat && coatOf(...coat);
  const shapes = withoutSkin(`top ${clothes} ${colour} ${second}`, colour, (skin) => cut(skin).trunk + cut(skin).front);
  return { trunk: onHer(shapes, over?.front ?? '', sewnOn), sleeves: over?.sleeves ?? cut('').sleeves };
}

const bare: Sleeves = { length: 0, colour: '' };

export const armOn = (side: Side, arm: Arm, { skin = '#f8cfac' }: Look, sleeves = bare): Picture =>
  onHer(armOf(arm, sides[side], skin, sleeves, true));

export const sleeveOn = (side: Side, arm: Arm, { sleeves }: Top): Picture => onHer(sleeveOf(arm, sides[side], sleeves, true));

/** A top as it hangs in a shop. */
export const topAlone = (top: Top, size = 150): Picture => {
  const whole = onHer(top.trunk, sleeveOn('left', 'down', top), sleeveOn('right', 'down', top));
  return drawing(152, 124, inset(whole, -54, -194)).sized(size);
};

const views = { bottom: [62, 262, 136, 74], head: [20, -14, 220, 190] } as const;
/** Something else that was drawn on her, cut to its edges. */
export const pieceAlone = (shown: Picture, from: keyof typeof views, size = 150): Picture => {
  const [x, y, wide, high] = views[from];
  return drawing(wide, high, inset(shown, -x, -y)).sized(size);
};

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

/** What she has on only once it has been chosen. */
export const garment = (name: string, shown: Picture | null, ...contents: Parameters<typeof picture>[3][]): NodeDef =>
  picture(name, shown ?? onHer(), { active: false }, ...contents);

/** One of two things to choose from: the name of its node, its picture and what it is called. */
export type Offer = readonly [name: string, shown: Picture, caption: string];

const pop = () => component(Clips, { clips: [{ name: 'pop', length: 0.4, tracks: [{ key: 'scale', values: [0.6, 1], easing: 'backOut' }] }] });

/** The pairs that are offered one after another, each so far to the left and to the right. */
export const offers = (place: Place, apart: number, pairs: Readonly<Record<string, readonly [Offer, Offer]>>): NodeDef =>
  group(
    'itemBox',
    place,
    pop(),
    Object.entries(pairs).map(([name, pair]) =>
      group(
        name,
        {},
        pair.map(([item, shown, caption], i) =>
          picture(
            item,
            card(190, 216),
            at(i ? apart : -apart, 0),
            picture('thing', shown.sized(140 * Math.min(1, shown.width / shown.height)), at(0, 24)),
            text('caption', caption, 27, at(0, -70), { maxWidth: 160 }),
          ),
        ),
      ),
    ),
  );

export const sideButtons = (place: Place, apart: number): NodeDef =>
  group(
    'btn',
    place,
    pop(),
    button('left', '左边', at(-apart, 0, { scale: 0.66 }), { kind: 'hint', width: 280 }),
    button('right', '右边', at(apart, 0, { scale: 0.66 }), { kind: 'hint', width: 280 }),
  );

/** The voices of all that is said. */
export const voicesIn = ({ opening, question, answers, praise, blame }: Talk): Clip[] =>
  voicesOf([...new Set([opening, question, ...answers, ...Object.values(praise), ...blame])]);
