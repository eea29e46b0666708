/*
 * Builds the plants as strings of SVG shapes and turns them into pictures and nodes. `bodyOf`
 * draws limbs first and the body over them; `faceIn`, `evilEye`, `maw`, `shades` and `worn` give
 * further shapes to lay on top, so the order of joining decides what covers what. Shapes count y
 * downwards from the top left corner, while nodes count it upwards from the middle, and `piece`
 * and `hinged` convert between the two. `plant` puts the true look into a disabled sprite below
 * the disguise. `PlantCtrl` relies on that: it hides the children and enables the sprite to unmask
 * a plant.
 */
import { both, dot, drawing, each, line, moved, oval, shape } from '../../../../art/drawing';
import { picture } from '../../../../art/nodes';
import { lighter, shaded } from '../../../../art/palette';
import { faceOf, type Mood } from '../../../../art/people/face';
import { type Hat, hatOf } from '../../../../art/people/wear';
import { at, component, type NodeDef, node, type Picture, Sprite } from '../../../../engine';
import { choice } from '../../scene';
import { type Feeling, feelings } from './PlantCtrl';

// The plants that queue at the manor's gate: everything is drawn in the units of one plant, which stands on 334.

export const PLANT = { width: 240, height: 340 } as const;

/**
 * Taken from the table below, so a new entry there is a valid kind at once.
 */
type Kind = keyof typeof kinds;

interface Build {
  /**
   * Gets the main colour, from which lighter and darker tones are derived; parts with fixed
   * colours stay the same in any dress.
   */
  readonly body: (colour: string) => string;
  /** The middle of the face, and its size. */
  readonly face: readonly [x: number, y: number, size: number];
  /** How far from the middle, and how low, arms and legs begin. Some have leaves or branches for arms. */
  readonly shoulder?: readonly [out: number, y: number];
  /**
   * Unlike the shoulder this is required, as `limbsOf` reads it for any leg it draws.
   */
  readonly hip: readonly [out: number, y: number];
}

/**
 * Shared by the leaves on stems and the crown of the pepper.
 */
const leaf = '#5fae4a';
/**
 * Stalks have this colour, and so do arms and legs when a dress names no other.
 */
const stem = '#4f9a45';

/** A leaf that grows to the left from the stem. */
const stemLeaf = (y: number): string =>
  shape(`M118 ${y}Q70 ${y - 44} 34 ${y - 10}Q64 ${y + 24} 118 ${y}Z`, leaf) + line(`M110 ${y - 3}Q76 ${y - 18} 52 ${y - 9}`, shaded(leaf), 4);

/**
 * Within a body, later shapes cover earlier ones. `satisfies` checks the entries against `Build`
 * but keeps their names, which `Kind` needs.
 */
const kinds = {
  nut: {
    body: (c) =>
      shape('M40 138Q22 300 120 300Q218 300 200 138Z', c) +
      shape('M200 138Q218 300 120 300Q184 282 178 138Z', shaded(c, 0.14)) +
      line('M60 190Q58 236 74 262', lighter(c, 0.35), 7) +
      line('M120 54Q116 30 134 20', shaded(c, 0.5), 13) +
      shape('M26 142Q18 54 120 48Q222 54 214 142Q120 176 26 142Z', shaded(c, 0.36)) +
      line('M44 118Q120 146 196 118M52 88Q120 114 188 88M78 62Q68 100 70 150M120 50V160M162 62Q172 100 170 150', shaded(c, 0.52), 5),
    face: [120, 222, 0.4],
    shoulder: [80, 212],
    hip: [30, 288],
  },
  sunflower: {
    // The 14 petals are one ellipse turned about 120, 112 in steps of 360 / 14, roughly 25.7
    // degrees. The number has to be even, or two petals of the same shade would meet. The discs
    // come afterwards and cover the inner ends. There is no shoulder, so `limbsOf` draws no arms,
    // and the leaves take their place.
    body: (c) =>
      line('M120 190V286', stem, 20) +
      both(240, stemLeaf(262)) +
      each(
        14,
        (i) => `<ellipse cx="120" cy="36" rx="20" ry="34" fill="${i % 2 ? c : shaded(c, 0.12)}" transform="rotate(${(i * 360) / 14} 120 112)"/>`,
      ) +
      dot(120, 112, 78, '#a8683a') +
      dot(120, 112, 68, '#e8b06a'),
    face: [120, 116, 0.37],
    hip: [12, 292],
  },
  squash: {
    // The lobes go from the outer, darker ones to the middle one, which overlaps them and carries
    // the face.
    body: (c) =>
      both(240, oval(56, 204, 46, 80, shaded(c, 0.16)) + oval(86, 202, 48, 92, shaded(c, 0.06))) +
      oval(120, 202, 46, 96, c) +
      line('M84 122Q60 200 86 284M156 122Q180 200 154 284', shaded(c, 0.22), 5) +
      line('M36 170Q26 206 38 240', lighter(c, 0.35), 7),
    face: [120, 216, 0.42],
    shoulder: [76, 222],
    hip: [34, 284],
  },
  mushroom: {
    // The dress colours just the cap; the stalk is cream in any case. The cap is drawn after the
    // stalk to hide its upper edge at 140.
    body: (c) =>
      shape('M62 140Q44 304 120 304Q196 304 178 140Z', '#fbeedb') +
      shape('M178 140Q196 304 120 304Q166 290 158 140Z', '#eed6bb') +
      shape('M120 24C214 24 240 108 232 150Q120 186 8 150C0 108 26 24 120 24Z', c) +
      shape('M16 152Q120 186 224 152Q120 200 16 152Z', shaded(c, 0.3)),
    face: [120, 226, 0.38],
    shoulder: [64, 222],
    hip: [28, 292],
  },
  cactus: {
    // Without a shoulder, `limbsOf` gives it no arms; `branch` draws them separately, so that they
    // can be parts of their own.
    body: (c) =>
      shape('M44 130Q44 46 120 46Q196 46 196 130V236Q196 302 120 302Q44 302 44 236Z', c) +
      shape('M196 130V236Q196 302 120 302Q172 292 172 236V130Q172 70 140 48Q196 56 196 130Z', shaded(c, 0.12)) +
      line('M84 62V108M120 54V104M156 62V108M62 238V276M92 262V292M148 262V292M178 238V276', lighter(c, 0.4), 5) +
      line('M44 116l-12-4M44 250l-11 4M196 116l12-4M196 250l11 4M70 70l-8-9M170 70l8-9', '#f7f3d8', 4),
    face: [120, 176, 0.42],
    hip: [32, 290],
  },
  pea: {
    // The pod comes first, then the peas from the bottom up, so that the big one with the face
    // overlaps its neighbour.
    body: (c) =>
      shape('M120 24C206 60 214 240 120 306C26 240 34 60 120 24Z', shaded(c, 0.2)) +
      shape('M120 24C176 70 184 236 120 306C56 236 64 70 120 24Z', shaded(c, 0.42)) +
      dot(120, 272, 25, shaded(c, 0.06)) +
      dot(120, 226, 36, c) +
      oval(106, 212, 9, 6, '#fff', 'opacity=".5" transform="rotate(-30 106 212)"') +
      dot(120, 134, 78, lighter(c, 0.1)) +
      oval(78, 92, 15, 9, '#fff', 'opacity=".6" transform="rotate(-42 78 92)"'),
    face: [120, 144, 0.4],
    shoulder: [66, 226],
    hip: [18, 290],
  },
  venus: {
    // The 12 teeth are strokes 16.7 apart, from 28 to about 212. Even ones rise from 154 to 132
    // and odd ones drop from 124 to 146, so they interlock across the red gap. The face sits above
    // them, on the upper half.
    body: (c) =>
      line('M120 170Q112 240 120 286', stem, 20) +
      both(240, stemLeaf(268)) +
      shape('M16 138Q6 36 120 30Q234 36 224 138Q120 110 16 138Z', c) +
      shape('M224 138Q234 36 120 30Q200 50 196 128Z', shaded(c, 0.14)) +
      shape('M20 150Q120 122 220 150Q214 214 120 216Q26 214 20 150Z', shaded(c, 0.08)) +
      shape('M18 138Q120 108 222 138L220 152Q120 124 20 152Z', '#b3243c') +
      line(
        each(12, (i) => `M${28 + i * 16.7} ${i % 2 ? 124 : 154}l0 ${i % 2 ? 22 : -22}`),
        '#fff6dc',
        6,
      ),
    face: [120, 92, 0.4],
    hip: [16, 292],
  },
  pepper: {
    body: (c) =>
      shape('M34 118Q30 64 84 70Q120 52 156 70Q210 64 206 118Q214 214 150 288Q120 318 96 288Q26 214 34 118Z', c) +
      shape('M206 118Q214 214 150 288Q130 306 114 300Q190 220 176 70Q210 72 206 118Z', shaded(c, 0.16)) +
      line('M56 112Q50 168 70 214', '#fff', 9, 'opacity=".55"') +
      shape('M54 84Q70 46 120 50Q170 46 186 84Q158 78 148 98Q132 80 120 96Q108 80 92 98Q82 78 54 84Z', leaf) +
      line('M120 56Q116 30 138 16', shaded(leaf), 14),
    face: [120, 168, 0.42],
    shoulder: [78, 200],
    hip: [20, 284],
  },
  garlic: {
    body: (c) =>
      shape('M104 36Q108 22 120 20Q134 22 136 40Q140 92 186 128Q224 164 212 228Q198 300 120 300Q42 300 28 228Q16 164 54 128Q100 92 104 36Z', c) +
      shape('M186 128Q224 164 212 228Q198 300 120 300Q176 276 178 206Q178 150 136 92Q150 112 186 128Z', shaded(c, 0.1)) +
      line('M112 84Q58 150 60 216Q62 262 82 288M128 84Q182 150 180 216Q178 262 158 288', '#c9a3cf', 5, 'opacity=".7"') +
      line('M100 300q-4 10-10 10M120 302v12M140 300q4 10 10 10', '#b99a74', 4),
    face: [120, 208, 0.42],
    shoulder: [76, 222],
    hip: [34, 288],
  },
} satisfies Record<string, Build>;

/** Ways of an arm: how it bends, and where its hand is. */
const reaches = { down: [26, 20, 16, 54], hip: [40, 22, -4, 48], up: [38, -2, 30, -58], out: [22, 18, 42, 0] } as const;

interface Dress {
  readonly colour: string;
  readonly limbs?: string;
  /**
   * Has no effect on a wild plant, whose feet are roots in the colour of the limbs.
   */
  readonly shoes?: string;
  /**
   * Left and right are those of the picture, not of the plant. Neither matters for a kind without
   * a shoulder.
   */
  readonly left?: keyof typeof reaches;
  readonly right?: keyof typeof reaches;
  /** Claws and bare roots, in place of gloves and shoes. */
  readonly wild?: boolean;
  /** Sides on which a leg is drawn. */
  readonly legs?: readonly (-1 | 1)[];
}

/**
 * Draws legs, then arms, as mirrored halves around x = 120: a side of −1 or 1 multiplies the
 * horizontal distances. An empty `legs` leaves both legs out, for instance when they are to be
 * drawn as separate parts.
 */
function limbsOf(
  { shoulder, hip }: Build,
  { limbs = stem, shoes = '#8f4a3a', left = 'down', right = 'down', wild = false, legs = [-1, 1] }: Dress,
): string {
  // For a nut with its left arm `up`, the arm starts at 120 − 80 = 40, 212, and the hand ends up
  // at 40 − 30 = 10, 212 − 58 = 154.
  const arm = (side: -1 | 1, reach: keyof typeof reaches) => {
    if (!shoulder) return '';
    const [bendX, bendY, x, y] = reaches[reach];
    const [fromX, fromY] = [120 + side * shoulder[0], shoulder[1]];
    const [handX, handY] = [fromX + side * x, fromY + y];
    // Claws follow the arm: they point down for `down` and `hip`, whose hands are 54 and 48 below
    // the shoulder, and up for `up` and `out`.
    const down = y > 20 ? 1 : -1;
    const hand = wild
      ? line(`M${handX} ${handY}l-10 ${down * 17}M${handX} ${handY}l0 ${down * 20}M${handX} ${handY}l10 ${down * 17}`, '#f7f0d8', 6) +
        dot(handX, handY, 10, limbs)
      : dot(handX, handY, 13, '#ffffff') + line(`M${handX - side * 5} ${handY - 7}l${side * -6} -8`, '#ffffff', 8);
    // The curve is relative to the shoulder, and the hand comes last to cover its end.
    return line(`M${fromX} ${fromY}q${side * bendX} ${bendY} ${side * x} ${y}`, limbs, 11) + hand;
  };
  // The left leg of a nut runs from 120, 280 to 90, 296 and straight down to 318. The shoe starts
  // at 311, which hides the end of the leg, and its flat sole lies on 334, the ground line.
  const leg = (side: -1 | 1) => {
    const x = 120 + side * hip[0];
    const toe = x + side * 4;
    const foot = wild
      ? line(`M${x} 316l-15 16M${x} 316l0 17M${x} 316l15 16`, limbs, 8)
      : shape(`M${toe - 18} 334Q${toe - 18} 311 ${toe} 311Q${toe + 18} 311 ${toe + 18} 334Z`, shoes);
    return line(`M120 ${hip[1] - 8}L${x} ${hip[1] + 8}V318`, limbs, 11) + foot;
  };
  return each(legs, leg) + arm(-1, left) + arm(1, right);
}

/** What a cactus has for an arm: −1 for the one on the left. */
export const branch = (side: -1 | 1, colour: string): string =>
  moved(120, 0, line('M54 214Q16 214 18 172V150', colour, 34) + line('M18 176V146', lighter(colour, 0.35), 4), `scale(${-side} 1) translate(-120 0)`);

/** A plant without its face. */
export const bodyOf = (kind: Kind, dress: Dress): string => limbsOf(kinds[kind], dress) + kinds[kind].body(dress.colour);

/** Shapes around 384, 450, as people's faces have them, on a plant's face. */
const onFace = (kind: Kind, shapes: string): string => {
  const [x, y, size] = kinds[kind].face;
  // Scaling happens around the origin, so the shift makes up for it. For a nut, 120 − 384 × 0.4 =
  // −33.6 and 222 − 450 × 0.4 = 42, which brings 384, 450 to 120, 222.
  return moved(x - 384 * size, y - 450 * size, shapes, `scale(${size})`);
};

interface Features {
  readonly lashes?: boolean;
  readonly iris?: string;
  readonly brows?: string;
  readonly lips?: string | null;
}

/**
 * Eyes stay level here, as `eyesUp` is fixed at 0. Defaults replace what is left out, whereas a
 * `lips` of null is passed on as it is.
 */
export const faceIn = (mood: Mood, kind: Kind, { lashes = false, iris = '#4b2a20', brows = '#4a2b14', lips = null }: Features = {}): string =>
  onFace(kind, faceOf(mood, { brows, iris, lashes, lips, eyesUp: 0 }));

// --- what they are really like ----------------------------------------------------------------------------------------

/** An eye with a slit. */
export const slitEye = (x: number, y: number, size: number, colour = '#ffe23e'): string =>
  dot(x, y, size, colour) +
  line(
    `M${x - size * 0.75} ${y + size * 0.4}l${size * 0.35} ${size * -0.2}M${x + size * 0.75} ${y + size * 0.3}l${size * -0.3} ${size * -0.25}`,
    '#e8503f',
    2.5,
  ) +
  oval(x, y + 2, size * 0.22, size * 0.68, '#2b1020') +
  dot(x - 4, y - size * 0.35, size * 0.14, '#ffffff');

/** The same below an angry brow, which leans towards the nose: −1 for the eye on the left of the picture. */
export const evilEye = (x: number, y: number, size: number, side: -1 | 0 | 1, colour?: string): string =>
  slitEye(x, y, size, colour) +
  line(`M${x - size * 1.15} ${y - size * (0.75 - side * 0.4)}L${x + size * 1.15} ${y - size * (0.75 + side * 0.4)}`, '#2b1020', size * 0.42);

/** A mouth full of teeth. */
export function maw(x: number, y: number, width: number, height: number, tongue = true): string {
  const [left, right] = [x - width / 2, x + width / 2];
  // Teeth are about 17 wide, but at least three. A width of 60 gives 4 teeth with a step of 15, so
  // they fill the mouth exactly.
  const count = Math.max(3, Math.round(width / 17));
  const step = width / count;
  const teeth = each(count, (i) => {
    const at = left + i * step;
    // A parabola, 1 in the middle and falling towards the corners, lets the lower teeth follow the
    // curved lip. With 4 teeth it is 0.4375 for the first and 0.9375 for the second.
    const sag = 1 - ((i + 0.5 - count / 2) / (count / 2)) ** 2;
    // An upper tooth hangs from the lip with its tip half a step along. The first and last get no
    // lower partner, because the mouth is too shallow at its corners.
    return `M${at + 1} ${y + 1}h${step - 2}l${1 - step / 2} ${height * 0.36}Z${i && i < count - 1 ? `M${at + 2} ${y + height * (0.3 + 0.66 * sag)}h${step - 4}l${2 - step / 2} ${-height * 0.3}Z` : ''}`;
  });
  // The order matters: the dark hollow, the tongue on it, and the teeth over both.
  return (
    shape(
      `M${left - 5} ${y - 3}Q${x} ${y + 5} ${right + 5} ${y - 3}Q${right} ${y + height} ${x} ${y + height}Q${left} ${y + height} ${left - 5} ${y - 3}Z`,
      '#5a1024',
    ) +
    (tongue ? oval(x, y + height * 0.74, width * 0.22, height * 0.2, '#ff5f7a') : '') +
    shape(teeth, '#fff8e4')
  );
}

/**
 * The drop at the end reaches 8 beyond `length`, so a drip of 20 ends 28 below `y`.
 */
export const drip = (x: number, y: number, length: number, colour = '#a8e84f'): string =>
  line(`M${x} ${y}v${length}`, colour, 7) + dot(x, y + length + 2, 6, colour);

// --- what they wear ---------------------------------------------------------------------------------------------------

/** Sunglasses over eyes that are `apart` from each other. */
export const shades = (x: number, y: number, apart: number, colour = '#2b2633'): string =>
  each([-1, 1], (side) => {
    // The 3 taken off on either side leave a gap of 6 for the bridge. With `x` 120 and `apart` 70,
    // the lenses are centred on 85 and 155 and reach 32 to each side.
    const [cx, wide] = [x + (side * apart) / 2, apart / 2 - 3];
    return (
      shape(
        `M${cx - wide} ${y - 17}H${cx + wide}Q${cx + wide + 2} ${y + 23} ${cx} ${y + 23}Q${cx - wide - 2} ${y + 23} ${cx - wide} ${y - 17}Z`,
        colour,
      ) + line(`M${cx - wide * 0.55} ${y - 6}l${wide * 0.4} 16`, '#8a82a0', 5)
    );
  }) + line(`M${x - apart - 8} ${y - 20}L${x - apart + 4} ${y - 16}H${x + apart - 4}L${x + apart + 8} ${y - 20}`, colour, 7);

/** A hat by the middle of its brim. */
export const worn = (hat: Hat, colour: string, x: number, y: number, size: number): string =>
  moved(x - 384 * size, y - 200 * size, hatOf(hat, colour).front, `scale(${size})`);

// --- how they stand in a scene ----------------------------------------------------------------------------------------

const whole = (shapes: string): Picture => drawing(PLANT.width, PLANT.height, shapes);

/**
 * Its x and y are the top left corner, in the plant's units. `piece` turns that into a centre: a
 * box of 70, 20, 100, 60 lands at 0, 120 from the middle of the plant.
 */
type Box = readonly [x: number, y: number, width: number, height: number];

/** A part of a plant that comes and goes on its own: what is drawn within the box, in the plant's units. */
export const piece = (name: string, [x, y, width, height]: Box, shapes: string, ...contents: Parameters<typeof node>[2][]): NodeDef =>
  picture(name, drawing(width, height, moved(-x, -y, shapes)), at(x + width / 2 - PLANT.width / 2, PLANT.height / 2 - y - height / 2), ...contents);

/** What turns around a place of the plant, with all that is on it. */
export const hinged = (name: string, x: number, y: number, ...parts: readonly NodeDef[]): NodeDef => {
  // From the plant's units to a place relative to its middle: 50, 100 becomes −70, 70.
  const hinge = at(x - PLANT.width / 2, PLANT.height / 2 - y);
  // Takes the hinge's own offset away again, so that the parts stay where they would be without
  // it. With a hinge at −70, 70, a part at −60, 90 moves to 10, 20 inside it.
  const on = ({ place }: NodeDef) => at((place.x ?? 0) - (hinge.x ?? 0), (place.y ?? 0) - (hinge.y ?? 0));
  // Parts are copied with a new place, which keeps whatever else their place holds and leaves the
  // given definitions unchanged.
  return node(name, hinge, ...parts.map((part) => ({ ...part, place: { ...part.place, ...on(part) } })));
};

/** The moods that suit feelings on faces without a forehead. Who is glad has got away with something. */
const moods = { calm: 'calm', scared: 'shocked', glad: 'smug' } as const satisfies Record<Feeling, Mood>;

/** A face for each feeling. */
export const faces = (box: Box, shapesOf: (mood: Mood) => string): NodeDef =>
  choice('mood', {}, 0, ...feelings.map((feeling) => piece(feeling, box, shapesOf(moods[feeling]))));

/** Somebody in disguise; the truth shows once the disguise is gone. */
export const plant = (name: string, truth: string, ...disguise: readonly NodeDef[]): NodeDef =>
  node(name, PLANT, component(Sprite, { picture: whole(truth), enabled: false }), ...disguise);
