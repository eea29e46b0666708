/*
 * Makes the pictures for the ink hamlet as functions that return a fresh picture per call. Things
 * come in a poor and a rich version: the poor one is mostly an ordinary coloured drawing put
 * through inked, the rich one keeps its colours. Both versions of a thing should rest on the same
 * foot, because the template swaps one for the other in place. The landscape is composed as one
 * wide string and cut into two halves, and the poor scholar is split into body, face and arms so
 * that his face alone can change.
 */
import { scholar } from '../../art/cast';
import { cat } from '../../art/creatures';
import { box, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { palette } from '../../art/palette';
import { rays } from '../../art/panels';
import { hut, oilLamp } from '../../art/things/old';
import { chair, throne } from '../../art/things/seats';
import { riceBowl } from '../../art/things/sundries';
import { table } from '../../art/things/tables';
import { ingot } from '../../art/things/treasure';
import { greyed, tinted } from '../../art/treatments';
import type { Picture } from '../../engine';

const { wood, woodDark } = palette;
const gold = '#ffc83d';

/** As brush and ink have it. */
export const inked = greyed;
/** The same with much water, for what lies behind. */
export const washed = (thing: Picture): Picture => tinted(greyed(thing), '#fffdf5', 0.55);

// --- the landscape, in two halves ---------------------------------------------------------------------------------------

/** How wide the hamlet is, of which a phone shows 720. */
export const WIDTH = 1060;
const HEIGHT = 1700;

/**
 * A stalk of seven joints that shifts sideways by lean at each joint. With (26, 330, 3) the first
 * joint runs from 26, 330 to 29, 406, and the last one ends at 47, 910.
 */
const bamboo = (x: number, top: number, lean: number): string => {
  // Joints begin every 84 but are only 76 long, and the gap of 8 makes the nodes of the stalk.
  const stalk = each(7, (i) => `M${x + lean * i} ${top + i * 84}L${x + lean * (i + 1)} ${top + i * 84 + 76}`);
  // Leaves sprout 20 below the top of a joint, on the first five only, so the lowest two stay
  // bare.
  const leaves = each(5, (i) => {
    const [left, y] = [x + lean * i, top + 20 + i * 84];
    // Three leaves share one starting point: one to the right, one to the left, one hanging. Each
    // pair of curves adds up to zero, as 50 34 and -50 -34 do, so the outline closes by itself.
    return `M${left} ${y}q26 4 50 34q-38 -4 -50 -34M${left} ${y}q-30 0 -46 30q34 0 46 -30M${left} ${y}q8 30 0 54q-14 -28 0 -54`;
  });
  return line(stalk, '#5f9a4a', 13) + shape(leaves, '#3f8a44');
};

/**
 * Painted from back to front: sky, sun, mountains, mist, hills, meadow, river, grass and bamboo.
 * Later strings cover earlier ones, so moving a line changes what hides what.
 */
const hamlet = (): string => {
  // The first 40 numbers place the tufts across, the other 40 place them down: 0.5 and 0.5 give x
  // 530 and y 1280. Since each half of the landscape draws the hamlet anew, tufts on the cut meet
  // only if the same arguments bring the same numbers.
  const chances = scattered(80, 9);
  const tufts = each(
    40,
    (i) => `M${Math.round((chances[i] ?? 0) * WIDTH)} ${Math.round(930 + (chances[i + 40] ?? 0) * 700)}l-7 -15m7 15v-18m0 18l8 -14`,
  );
  return (
    box(0, 0, WIDTH, HEIGHT, 0, '#dff3f8') +
    dot(560, 470, 56, '#ff9a6a') +
    shape(
      `M0 620Q60 470 130 400Q190 470 230 560Q300 430 360 410Q430 500 520 640T700 560Q760 380 830 350Q900 430 950 540T${WIDTH} 520V900H0Z`,
      '#b9dcd6',
    ) +
    line('M40 640H300M420 690H640M760 620H1010', '#f4fbfa', 26) +
    shape(`M0 760Q120 640 260 720T560 730T800 690T${WIDTH} 740V960H0Z`, '#93c7a4') +
    shape(`M0 800Q300 760 560 790T${WIDTH} 780V${HEIGHT}H0Z`, '#c9e09a') +
    shape(
      `M700 800Q860 776 ${WIDTH} 790V960Q1010 1010 990 1100T900 1330T960 ${HEIGHT}H790Q730 1480 800 1330T880 1090Q880 960 700 900Q640 840 700 800Z`,
      '#8fd3ea',
    ) +
    line('M760 826h80M900 850h90M800 880h60M930 940h60M920 1060h40M840 1260h60M820 1400h50', '#e9f9ff', 7) +
    line(tufts, '#8fb85f', 4) +
    bamboo(26, 330, 3) +
    bamboo(1030, 1030, -3)
  );
};
/**
 * Draws the whole hamlet, pushed to the left by the given distance, on a sheet half as wide. For
 * the right half that is 530, so the bamboo at 1030 lands at 500.
 */
const half = (left: number): Picture => drawing(WIDTH / 2, HEIGHT, moved(-left, 0, hamlet()));
/**
 * Left comes first; the template takes the two apart by position.
 */
export const landscape = (): readonly [Picture, Picture] => [half(0), half(WIDTH / 2)];

// --- what they have, and what money makes of it -------------------------------------------------------------------------

export const oldHut = (): Picture => inked(hut()).sized(280);
/**
 * The roofs come after the walls and columns and cover their upper ends. The dark plate at the end
 * is centred at x 160, the middle of the 320, and at y 178, which is 132 above the lower edge. The
 * template writes the sign at just that spot, so move both together.
 */
export const villa = (): Picture =>
  drawing(
    320,
    310,
    box(40, 150, 240, 156, 4, '#d8453a') +
      each([40, 100, 198, 258], (x) => box(x, 150, 22, 156, 4, '#f0a92a')) +
      box(130, 196, 60, 110, 4, '#8f2a24') +
      box(88, 60, 144, 60, 4, '#d8453a') +
      each([88, 148, 212], (x) => box(x, 60, 20, 60, 0, '#f0a92a')) +
      shape('M2 148Q60 144 84 104H236Q260 144 318 148Q306 168 280 168H40Q14 168 2 148Z', gold) +
      shape('M62 62Q106 54 126 16H194Q214 54 258 62Q246 78 226 78H94Q74 78 62 62Z', gold) +
      line('M96 116L70 150M130 112L118 156M190 112L202 156M224 116L250 150M132 30L112 62M188 30L208 62M160 24V66', '#e09a1c', 6) +
      dot(160, 12, 11, '#ffe9a0') +
      box(108, 160, 104, 36, 6, '#4a2b14'),
  );

/**
 * Shared by both trees, so that trunk and branches stay where they are when one replaces the
 * other. The coordinates belong to a sheet of 240 by 300.
 */
const trunk = (colour: string): string =>
  shape('M96 296Q112 230 104 170L60 110L70 104L108 146L112 70H124L126 134L172 92L180 100L132 172Q128 240 146 296Z', colour) +
  line('M64 108L28 92M66 106L58 62M118 74L96 30M118 72L146 26M174 96L212 84M176 94L182 48', colour, 9);
/**
 * Drawn in greys from the start, hence without inked.
 */
export const bareTree = (): Picture =>
  drawing(240, 300, trunk('#4a4850') + shape('M176 40q10 -14 22 -10l10 6l-8 4q-2 12 -16 12z', '#2c2b33') + dot(200, 36, 2, '#fbf8ef'));
/**
 * The crown covers the branches and the ingots lie on the crown. The top disc, centred at y 50
 * with radius 50, just touches the upper edge, so it cannot grow without being cut.
 */
export const moneyTree = (): Picture =>
  drawing(
    240,
    300,
    trunk(wood) +
      each(
        [
          [60, 84, 46],
          [180, 78, 46],
          [120, 50, 50],
          [94, 106, 38],
          [154, 104, 38],
        ] as const,
        ([x, y, radius]) => dot(x, y, radius, '#5fbf4c'),
      ) +
      each(
        [
          [16, 66],
          [72, 22],
          [130, 14],
          [178, 56],
          [94, 66],
          [48, 104],
          [140, 98],
        ] as const,
        ([x, y]) => inset(ingot(46), x, y),
      ),
  );

/** A better ride, with its make on the plate. */
export const steed = (): Picture =>
  drawing(
    190,
    190,
    inset(icon('horse', 184), 3, 0) + inset(icon('sunglasses', 50), 8, 34) + box(92, 84, 74, 36, 8, '#ffffff') + box(96, 88, 66, 28, 5, '#3f7fd0'),
  );

/**
 * The hull is drawn over the lower ends of the canopy. Ink is applied to the finished boat, so the
 * colours here matter only through the greys they turn into.
 */
export const sampan = (): Picture =>
  inked(
    drawing(
      220,
      120,
      shape('M64 74Q70 20 112 18Q154 20 160 74Z', '#c9a25a') +
        line('M80 70Q84 32 112 28M112 70V24M144 70Q140 32 112 28', woodDark, 4) +
        shape('M4 58Q40 76 110 76T216 58Q200 108 160 112H60Q20 108 4 58Z', '#7a4a2b') +
        line('M18 76Q60 92 110 92T202 76', '#b9743f', 5),
    ),
  );

/** As far as it shows above the water. */
export const yacht = (): Picture =>
  drawing(200, 143, inset(icon('motor-boat', 200), 0, 0) + line('M10 138q15 -9 30 0t30 0t30 0t30 0t30 0t30 0', '#ffffff', 8));

export const oilLampInInk = (): Picture => inked(oilLamp()).sized(82);
/**
 * Everything is centred on 95: the ball starts at 49 and is 92 wide. It comes last to hide the top
 * of its pole, which begins at y 120 while the ball reaches down to 128.
 */
export const mirrorBall = (): Picture =>
  drawing(
    190,
    190,
    inset(rays(190), 0, 0) + box(89, 120, 12, 60, 4, '#8b93a7') + oval(95, 180, 30, 8, '#8b93a7') + inset(icon('mirror-ball', 92), 49, 36),
  );

export const bambooChair = (): Picture => inked(chair('#a8804a')).sized(112);
export const massageChair = (): Picture => throne('#8e4fd0').sized(150);

export const emptyBowl = (): Picture => inked(riceBowl(96, false));
/**
 * The bowl follows the leg, so its front hides everything of the leg below the rim.
 */
export const goldenBowl = (): Picture => drawing(120, 130, inset(icon('poultry-leg', 84), 18, 0) + inset(tinted(riceBowl(120), gold, 0.6), 0, 44));

/**
 * The second shoe lies over the first, 40% further right and 15% lower, and the sheet grows by the
 * same shares. A shoe 100 wide gives a pair 140 wide, with the second at 40.
 */
const pair = (shoe: Picture): Picture =>
  drawing(shoe.width * 1.4, shoe.height * 1.15, inset(shoe, 0, 0) + inset(shoe, shoe.width * 0.4, shoe.height * 0.15));
export const sandals = (): Picture => inked(pair(icon('thong-sandal', 84)));
export const trainers = (): Picture => pair(tinted(icon('running-shoe', 100), '#ff3b5f', 0.5));

/** It waves customers in. */
export const luckyCat = (): Picture =>
  cat
    .with({ age: 'child', belly: true, skin: '#fff6e6', clothes: 'vest', colour: '#d8302c', second: gold })
    .whole('delighted', { left: 'front', right: 'wave' }, ingot(54));

/**
 * Body, arms and heads all come from this one person, so that the separate parts fit together.
 */
const poor = scholar.with({ clothes: 'rags', colour: '#b8b0a0', second: '#8a8478' });
export const poorBody = (): Picture => inked(poor.body('holding'));
export const poorArms = (): Picture => inked(poor.arms('holding', icon('open-book', 84)));
/** From despair to disbelief, with each ingot. */
export const poorFaces = (): readonly Picture[] =>
  (['shocked', 'shocked', 'suspicious', 'calm', 'talking', 'smug', 'happy', 'winking', 'delighted', 'delighted'] as const).map((mood) =>
    inked(poor.head(mood)),
  );
/**
 * The face he has before the first ingot; poorFaces holds those that follow.
 */
export const sadFace = (): Picture => inked(poor.head('crying'));
/**
 * One whole figure with its face included, so the changing faces concern only the poor one.
 */
export const rich = (): Picture =>
  scholar
    .with({ clothes: 'royal', colour: '#d8302c', second: gold, hat: 'mandarin', hatColour: '#2b2633', belly: true })
    .whole('delighted', { left: 'hip', right: 'raised' }, icon('folding-hand-fan', 80));

/** In ink, and in colours. */
export const tables = (): readonly [Picture, Picture] => {
  // Both versions come from one drawing and have the same size, so the coloured table covers the
  // inked one exactly as it fades in.
  const shown = table(undefined, 250);
  return [inked(shown), shown];
};
