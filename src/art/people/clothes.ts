/*
 * Builds the clothes of a figure as strings of SVG. A name picks a function from one table, and
 * that function takes the wearer and returns finished drawings for the trunk and its front, but
 * only lengths and colours for sleeves and legs, since sleeveOf and trousersOf lay those along
 * limbs that depend on the pose. Small helpers draw necks, collars, belts and skirts at fixed
 * places around the middle at 130, so hems and fronts have to agree in height. Strings joined with
 * + are painted in that order, the later over the earlier. No state is kept between calls.
 */
import { box, dot, each, line, oval, shape } from '../drawing';
import { darker, lighter, shaded } from '../palette';
import type { Legs, Sleeves, Stance } from './body';

/**
 * Taken from the keys of the table below, so a new entry there becomes a valid name without a
 * change here. Using the constant before its declaration works because this is a type and is gone
 * at run time.
 */
export type Clothes = keyof typeof wardrobe;

/** Who wears it, and in what colours. */
export interface Wearer {
  /**
   * Fills neck openings in a shade of 0.1, and is the plain fill of the trunk where the body
   * itself shows, as for trunks, mermaid and underwear.
   */
  readonly skin: string;
  /**
   * Usually the main cloth, but a cut may ignore it: doctor and wedding look the same in whatever
   * colour is given.
   */
  readonly colour: string;
  /**
   * Its part depends on the cut: trousers for tShirt, shoes for dress, the tie for suit, the
   * lapels for coat, and the main cloth for monk and apron.
   */
  readonly second: string;
  /**
   * Chooses the outline in trunkOf and the front of underwear. It does not choose between skirt
   * and trousers; the name of the clothes does that.
   */
  readonly woman: boolean;
  /**
   * Wins over woman in trunkOf, so a woman with a belly gets the belly outline.
   */
  readonly belly: boolean;
  /**
   * Read here by skirtOf alone, which widens a skirt for sitting; the legs get their stance in
   * body.ts.
   */
  readonly stance: Stance;
}

/** What covers the trunk, drawn over the legs, and how arms and legs are covered. */
export interface Garment {
  /**
   * Where there is a skirt, it comes first in this string, because its top at 264 reaches above
   * the end of the trunk and has to be hidden by it.
   */
  readonly trunk: string;
  /** What only the front shows. */
  readonly front: string;
  /**
   * A length of 0 draws nothing. A length of 1 covers 90 of the 100 parts of the arm's way, which
   * leaves the hand free.
   */
  readonly sleeves: Sleeves;
  /**
   * A length of 0 also drops the piece over the hips that trousersOf adds, so that a skirt or the
   * trunk has to cover them.
   */
  readonly legs: Legs;
  /** Below the legs, such as the inside of a coat. */
  readonly behind?: string;
}

/**
 * The shade of 0.12 keeps an arm apart from a trunk of the same colour when it crosses the body.
 * Without a cuff the key is left out altogether instead of being set to undefined.
 */
const long = (colour: string, cuff?: string): Sleeves => ({ length: 1, colour: shaded(colour, 0.12), ...(cuff && { cuff }) });
/**
 * The sleeve ends at Math.round(0.46 * 90) = 41 of the 100 parts of the arm.
 */
const short = (colour: string): Sleeves => ({ length: 0.46, colour: shaded(colour, 0.12) });
/**
 * The colour is not used: sleeveOf returns at length 0 before it draws anything.
 */
const none: Sleeves = { length: 0, colour: '' };
/**
 * A length of exactly 1 makes trousersOf end in a straight hem over the shoes; anything less keeps
 * the round ends of the line.
 */
const trousers = (colour: string, shoes = '#3a3340'): Legs => ({ length: 1, colour, shoes });
/**
 * Covers 42 of the 100 parts of each leg. The default shoes stand in for undefined only, so null
 * gets through and leaves the feet bare.
 */
const shorts = (colour: string, shoes: string | null = '#f4f4f7'): Legs => ({ length: 0.42, colour, shoes });
/**
 * For skirts and for figures without trousers: legsOf still draws skin and feet, then the shoes
 * unless they are null.
 */
const bare = (shoes: string | null): Legs => ({ length: 0, colour: '', shoes });

/** Where a trunk ends that a skirt goes on from. */
const WAIST = 280;

/** The trunk from the shoulders to a hem. */
function trunkOf({ woman, belly }: Wearer, hem = 300): string {
  // The sides bulge to about 187 on the right, against 174 for the plain outline. With hem 300 the
  // corners are at 296 and the control point at 308, so the lowest point is halfway between them,
  // at 302.
  if (belly) return `M106 209Q130 215 154 209Q174 213 180 238Q196 262 178 ${hem - 4}Q130 ${hem + 8} 82 ${hem - 4}Q64 262 80 238Q86 213 106 209Z`;
  // A trunk that a skirt continues stops at its narrowest, from 96 to 164 at a height of 272. The
  // next outline would flare out again to 90 and 170 and stick out over the top of the skirt.
  if (woman && hem === WAIST) return 'M110 209Q130 214 150 209Q167 213 168 236Q160 258 164 272Q130 280 96 272Q100 258 92 236Q93 213 110 209Z';
  // From the waist at 272 the sides widen again over the hips. The corners lie 3 above the hem, so
  // a hem must be well below 275 or the outline turns back on itself.
  if (woman)
    return `M110 209Q130 214 150 209Q167 213 168 236Q160 258 164 272Q168 286 170 ${hem - 3}Q130 ${hem + 5} 90 ${hem - 3}Q92 286 96 272Q100 258 92 236Q93 213 110 209Z`;
  // The corners are 4 above the hem and the control point 4 below it, so the middle of the curve
  // touches the hem exactly: 296 and 304 give 300.
  return `M106 209Q130 215 154 209Q172 213 174 238L170 ${hem - 4}Q130 ${hem + 4} 90 ${hem - 4}L86 238Q88 213 106 209Z`;
}

/** From the waist down to a hem that is wider. */
const skirtOf = ({ stance }: Wearer, hem: number, width: number, fill: string): string => {
  // Sitting legs have their knees further out, at 104 and 156, so the skirt gets 6 more on each
  // side.
  const out = stance === 'sitting' ? 6 : 0;
  // A width of 78 goes from 91 to 169 when standing and from 85 to 175 when sitting.
  const [left, right] = [130 - width / 2 - out, 130 + width / 2 + out];
  // The top is fixed at 97 to 163 whatever the width. The hem sags by half of the 14 given to its
  // control point, so hem 322 reaches 329 in the middle. The two folds end at a fifth of the width
  // from the middle and do not move when sitting.
  return (
    shape(
      `M97 264Q130 272 163 264Q${right - 10} ${(264 + hem) / 2} ${right} ${hem}Q130 ${hem + 14} ${left} ${hem}Q${left + 10} ${(264 + hem) / 2} 97 264Z`,
      fill,
    ) + line(`M116 276L${130 - width * 0.2} ${hem}M144 276L${130 + width * 0.2} ${hem}`, shaded(fill, 0.14), 4)
  );
};

/**
 * A curve gets only halfway to its control point, hence the doubled depth: the opening ends at 208
 * + depth, which is 218 by default.
 */
const round = (skin: string, depth = 10) => shape(`M112 207Q130 ${209 + depth * 2} 148 207L144 200H116Z`, shaded(skin, 0.1));
/**
 * Straight edges reach their point, so depth counts in full here: 207 + 30 = 237.
 */
const vee = (skin: string, depth = 30) => shape(`M113 207L130 ${207 + depth}L147 207L144 200H116Z`, shaded(skin, 0.1));
/** Bare above the breast, with or without straps. */
const low = (skin: string, straps: string | null, fill: string) =>
  shape('M106 206Q130 212 154 206Q171 212 170 238Q150 228 130 238Q110 228 90 238Q89 212 106 206Z', skin) +
  (straps ? line('M108 212L106 236M152 212L154 236', straps, 7) : '') +
  shape('M90 242Q108 224 130 238Q152 224 170 242L168 252Q130 262 92 252Z', fill);
/**
 * Its inner edge meets at 130, 222. Draw it after the neck opening, whose rim it has to overlap.
 */
const collar = (colour: string) => shape('M113 204L130 222L147 204L154 214L139 232L130 222L121 232L106 214Z', colour);
/**
 * The heights are absolute and the buttons sit on the middle line, so they suit fronts that close
 * at 130; coat and chef set their own dots beside it.
 */
const buttons = (colour: string, ...heights: number[]) => each(heights, (y) => dot(130, y, 3.2, colour));
/**
 * The second shape repeats the top of the first down to 230 in a darker colour and so makes the
 * knot; it has to come last. The tip at 274 stays above the jacket button at 278.
 */
const tie = (colour: string) =>
  shape('M124 221H136L134 230L139 264L130 274L121 264L126 230Z', colour) + shape('M124 221H136L134 230H126Z', darker(colour));
/**
 * Two triangles meet at 130, 222, and the dot drawn after them hides the point where they touch.
 */
const bowTie = (colour: string) => shape('M130 222L112 213V233ZM130 222L148 213V233Z', colour) + dot(130, 223, 5, darker(colour));
/**
 * y is the height at the sides; the middle hangs 3.5 lower. The buckle runs from y - 3 to y + 9,
 * so its centre at y + 3 follows that sag. Butt ends keep the thick line from growing past the
 * trunk at 92 and 168.
 */
const belt = (colour: string, buckle = '#ffc83d', y = 284) =>
  line(`M92 ${y}Q130 ${y + 7} 168 ${y}`, colour, 9, 'style="stroke-linecap:butt"') + box(122, y - 3, 16, 12, 3, buckle);
/** A shirt front between the lapels of a jacket. */
const lapels = (shirt: string, lapel: string, depth = 268) =>
  shape(`M112 206Q130 212 148 206L130 ${depth}Z`, shirt) +
  shape(`M110 206L104 222L116 228L111 235L130 ${depth}L118 220ZM150 206L156 222L144 228L149 235L130 ${depth}L142 220Z`, lapel);
/**
 * x is the left end, not the middle: 98 gives a line from 98 to 116.
 */
const pocket = (x: number, y: number, colour: string) => line(`M${x} ${y}h18`, colour, 4);
/**
 * Ten corners lie 36 degrees apart, starting at the top because of the - Math.PI / 2, and
 * alternate between r and 0.45 r. With r = 17 around 130, 250 the first corner is at 130, 233 and
 * the inner ones are 7.65 from the centre.
 */
const star = (x: number, y: number, r: number, colour: string) =>
  shape(
    `${each(10, (i) => {
      const [a, s] = [(i * Math.PI) / 5 - Math.PI / 2, i % 2 ? r * 0.45 : r];
      return `${i ? 'L' : 'M'}${(x + Math.cos(a) * s).toFixed(1)} ${(y + Math.sin(a) * s).toFixed(1)}`;
    })}Z`,
    colour,
  );
/**
 * Lies between 146 and 162, clear of the tie, which ends at 136; the star is centred on the
 * shield's axis at 154.
 */
const badge = (colour: string) => shape('M146 232h16v10q0 8-8 12q-8-4-8-12Z', colour) + star(154, 242, 5, '#fff');
/**
 * Each stripe sags by 3.5 like the hem of a trunk. From 240 down it is 2 shorter at each end, as
 * the body narrows there: height 266 goes from 94 to 166.
 */
const stripes = (colour: string, width: number, ...heights: number[]) =>
  line(
    each(heights, (y) => `M${y < 240 ? 92 : 94} ${y}Q130 ${y + 7} ${y < 240 ? 168 : 166} ${y}`),
    colour,
    width,
    'style="stroke-linecap:butt"',
  );

/**
 * A function and not a finished garment, since colours, outline and skirt depend on who wears it.
 */
type Cut = (wearer: Wearer) => Garment;

/**
 * Makes a cut from a front that is drawn anew for each wearer. The buttons come after that front
 * and so lie on top of the lapels. The default of one button at 278 is added to any the front
 * draws itself: tuxedo has its own at 246 and 258 as well.
 */
const jacketed =
  (front: (wearer: Wearer) => string, buttonsAt: number[] = [278]): Cut =>
  (w) => ({
    trunk: shape(trunkOf(w, 304), w.colour),
    front: front(w) + buttons(lighter(w.colour, 0.4), ...buttonsAt),
    sleeves: long(w.colour, '#fff'),
    legs: trousers(shaded(w.colour, 0.2), '#2b2430'),
  });

/**
 * The given front is painted over collar, seam and shoulder straps, but under the belt. Whatever a
 * front draws around 284 is therefore covered by the belt.
 */
const uniform =
  (front: (wearer: Wearer) => string): Cut =>
  (w) => ({
    trunk: shape(trunkOf(w, 304), w.colour),
    front:
      collar(lighter(w.colour, 0.18)) +
      line('M130 232V280', shaded(w.colour, 0.25), 3) +
      line('M92 216L106 212M154 212L168 216', w.second, 7) +
      front(w) +
      belt('#2b2430'),
    sleeves: long(w.colour, w.second),
    legs: trousers(shaded(w.colour, 0.2), '#241f2b'),
  });

/**
 * Checking with satisfies gives each w its type and still keeps the exact names, which a plain
 * Record<string, Cut> annotation would lose; Clothes depends on them.
 */
const wardrobe = {
  // The plainest cut, and a pattern for new ones: the default hem of 300, one neck opening, and
  // ready-made sleeves and legs.
  tShirt: (w) => ({ trunk: shape(trunkOf(w), w.colour), front: round(w.skin), sleeves: short(w.colour), legs: trousers(w.second) }),
  // The buttons are 18 apart and follow the seam in the string, so they lie on it.
  shirt: (w) => ({
    trunk: shape(trunkOf(w), w.colour),
    front: round(w.skin, 6) + collar(lighter(w.colour, 0.45)) + line('M130 232V298', shaded(w.colour, 0.15), 2.5) + buttons('#fff', 246, 264, 282),
    sleeves: long(w.colour),
    legs: trousers(w.second),
  }),
  // The box from 198 to 215 is a high collar that takes the place of a neck opening, so the skin
  // is not needed.
  jumper: (w) => ({
    trunk: shape(trunkOf(w, 304), w.colour),
    front: box(112, 198, 36, 17, 8, lighter(w.colour, 0.14)) + stripes(lighter(w.colour, 0.3), 7, 250, 266),
    sleeves: long(w.colour, lighter(w.colour, 0.2)),
    legs: trousers(w.second),
  }),
  // The hood comes before the neck opening, which would otherwise vanish beneath it, and the cords
  // start at 228, below the opening's end at 218.
  hoodie: (w) => ({
    trunk: shape(trunkOf(w, 304), w.colour),
    front:
      shape('M100 206Q130 196 160 206Q164 226 130 236Q96 226 100 206Z', shaded(w.colour, 0.2)) +
      round(w.skin) +
      line('M120 228V250M140 228V250', '#fff', 3.5) +
      shape('M106 270H154L160 292H100Z', shaded(w.colour, 0.12)),
    sleeves: long(w.colour, shaded(w.colour, 0.3)),
    legs: trousers(w.second, '#f4f4f7'),
  }),
  /** Open, over a white shirt. */
  jacket: (w) => ({
    trunk: shape(trunkOf(w), '#fff6ea'),
    front:
      round(w.skin) +
      shape(
        'M108 208Q88 212 86 238L90 300Q104 304 114 303Q120 250 112 206ZM152 208Q172 212 174 238L170 300Q156 304 146 303Q140 250 148 206Z',
        w.colour,
      ),
    sleeves: long(w.colour),
    legs: trousers(w.second),
  }),
  suit: jacketed((w) => lapels('#fff', shaded(w.colour, 0.25)) + tie(w.second) + line('M148 248h14', '#fff', 4)),
  tuxedo: jacketed(
    (w) =>
      lapels('#fff', lighter(w.colour, 0.16)) +
      bowTie(w.second) +
      buttons('#2b2430', 246, 258) +
      dot(156, 238, 6, '#ff5f7c') +
      dot(156, 238, 3, '#ffb3c0'),
  ),
  /** Jacket and skirt, for the office. */
  costume: (w) => ({
    trunk: skirtOf(w, 322, 78, shaded(w.colour, 0.2)) + shape(trunkOf(w, 296), w.colour),
    front: lapels('#fff', shaded(w.colour, 0.25), 262) + buttons(w.second, 274),
    sleeves: long(w.colour, '#fff'),
    legs: bare(w.second),
  }),
  // The hem at 330 leaves the lower legs in sight, as they end at 350. The belt passes between the
  // buttons at 272 and 292; if its height of 278 changes, they have to move too.
  coat: (w) => ({
    trunk: shape(`${trunkOf(w, 330)}`, w.colour),
    front:
      lapels(w.second, shaded(w.colour, 0.18), 256) +
      line('M130 256V330', shaded(w.colour, 0.25), 3) +
      dot(120, 272, 4, shaded(w.colour, 0.4)) +
      dot(120, 292, 4, shaded(w.colour, 0.4)) +
      belt(shaded(w.colour, 0.3), lighter(w.colour, 0.4), 278),
    sleeves: long(w.colour, shaded(w.colour, 0.3)),
    legs: trousers('#4a4358', '#5c3a2a'),
  }),
  /** With a flowered pattern, over trousers. */
  blouse: (w) => ({
    trunk: shape(trunkOf(w, 304), w.colour),
    front:
      vee(w.skin, 20) +
      each(
        [
          [104, 236],
          [154, 232],
          [128, 256],
          [100, 272],
          [158, 270],
          [130, 288],
        ],
        ([x, y]) => dot(x, y, 6.5, lighter(w.colour, 0.55)) + dot(x, y, 2.5, '#ffd23e'),
      ),
    sleeves: { length: 0.66, colour: shaded(w.colour, 0.12) },
    legs: trousers(w.second),
  }),
  /** Thick and soft, for rich ladies. */
  fur: (w) => ({
    trunk: shape(trunkOf(w, 322), w.colour),
    front:
      each([88, 104, 120, 140, 156, 172], (x, i) => oval(x, 322 + (i % 2) * 3, 13, 11, lighter(w.colour, 0.35))) +
      each([98, 106, 116, 130, 144, 154, 162], (x, i) => oval(x, [212, 224, 234, 238, 234, 224, 212][i] as number, 14, 12, lighter(w.colour, 0.35))) +
      line('M130 248V318', shaded(w.colour, 0.25), 3),
    sleeves: { length: 1, colour: shaded(w.colour, 0.12), wide: true, cuff: lighter(w.colour, 0.35) },
    legs: trousers('#3a3340', w.second),
  }),
  // Both colours of the wearer go unused, so only the outline differs from one wearer to the next.
  // The grey dot at 148, 258 covers the end of the line that stops at 254.
  doctor: (w) => ({
    trunk: shape(trunkOf(w, 330), '#ffffff'),
    front:
      lapels('#8fd0e8', '#dfe8f2', 262) +
      line('M130 262V330', '#cfd9e6', 3) +
      line('M112 210Q106 250 120 256M148 210Q156 240 148 254', '#4a5468', 4) +
      dot(148, 258, 6, '#8b93a7') +
      box(142, 280, 20, 18, 3, '#e6edf5') +
      line('M148 276V286', '#e34b4b', 3.5),
    sleeves: { length: 1, colour: '#e3ebf4' },
    legs: trousers('#5c7390', '#f4f4f7'),
  }),
  // The white legs of length 1 are stockings: they use the same drawing as trousers, and the skirt
  // and trunk on top hide their hip piece.
  nurse: (w) => ({
    trunk: skirtOf(w, 322, 84, w.colour) + shape(trunkOf(w, 296), w.colour),
    front:
      collar('#fff') +
      line('M130 232V312', shaded(w.colour, 0.16), 2.5) +
      buttons('#fff', 246, 264) +
      shape('M148 238h5v5h5v5h-5v5h-5v-5h-5v-5h5Z', '#2f9a78') +
      stripes('#fff', 5, 272),
    sleeves: short(w.colour),
    legs: { length: 1, colour: '#fff', shoes: '#fff' },
  }),
  police: uniform((w) => tie('#1d2a4a') + badge(w.second) + pocket(98, 244, lighter(w.colour, 0.2))),
  guard: uniform((w) => badge('#e34b4b') + pocket(98, 244, lighter(w.colour, 0.25)) + line('M160 214Q150 240 168 250', '#fff', 3.5)),
  /** What Chinese pupils wear, with or without a red scarf around it. */
  school: (w) => ({
    trunk: shape(trunkOf(w, 304), '#ffffff'),
    front:
      shape('M106 209Q130 215 154 209Q172 213 174 238L173 244Q130 232 87 244L86 238Q88 213 106 209Z', w.colour) +
      line('M130 216V300', '#cfd6e2', 2.5) +
      collar(darker(w.colour, 0.15)) +
      stripes(w.colour, 6, 298),
    sleeves: { length: 1, colour: shaded(w.colour, 0.08), cuff: '#fff' },
    legs: trousers(w.colour, '#ffffff'),
  }),
  // The skin opening ends at 231 and the collar's own point is at 236, so the coloured collar
  // frames it. The bow comes last to cover the place where the white trim meets.
  sailor: (w) => ({
    trunk: skirtOf(w, 316, 92, w.colour) + shape(trunkOf(w, 286), '#ffffff'),
    front:
      vee(w.skin, 24) +
      shape('M110 206L130 236L150 206Q168 212 170 226L130 252L90 226Q92 212 110 206Z', w.colour) +
      line('M94 224L130 246L166 224', '#fff', 2.5) +
      shape('M130 240L116 234V256L130 246L144 256V234Z', w.second),
    sleeves: { length: 0.46, colour: '#e9edf5' },
    legs: { length: 0, colour: '', shoes: '#4a3028' },
  }),
  // The box in the cloth's own colour closes the neck, and the white line starts inside it at 204,
  // so the jacket looks done up to the top.
  tracksuit: (w) => ({
    trunk: shape(trunkOf(w, 304), w.colour),
    front: box(113, 200, 34, 15, 6, w.colour) + line('M130 204V300', '#fff', 4) + line('M98 214L92 298M162 214L168 298', w.second, 5),
    sleeves: long(w.colour, w.second),
    legs: trousers(w.colour, '#ffffff'),
  }),
  /** Knee-long, with short sleeves. */
  dress: (w) => ({
    trunk: skirtOf(w, 320, 98, w.colour) + shape(trunkOf(w, WAIST), w.colour),
    front: round(w.skin, 9) + stripes(w.second, 8, 268),
    sleeves: short(w.colour),
    legs: bare(w.second),
  }),
  /** Short and without sleeves, for cocktails: a large bow and some sparkle. */
  cocktail: (w) => ({
    trunk: skirtOf(w, 316, 106, w.colour) + line('M80 313Q130 331 180 313', lighter(w.colour, 0.35), 5) + shape(trunkOf(w, WAIST), w.colour),
    front:
      low(w.skin, null, lighter(w.colour, 0.28)) +
      each(
        [
          [104, 296],
          [118, 308],
          [140, 290],
          [156, 306],
          [112, 282],
          [152, 282],
        ],
        ([x, y]) => star(x, y, 3.6, lighter(w.colour, 0.65)),
      ) +
      stripes(w.second, 7, 266) +
      shape(
        'M130 268L108 256Q104 268 108 280ZM130 268L152 256Q156 268 152 280ZM126 270L118 296L128 290L132 272ZM134 270L142 296L132 290L128 272Z',
        w.second,
      ) +
      dot(130, 268, 5, darker(w.second, 0.16)),
    sleeves: none,
    legs: bare(w.second),
  }),
  /** A padded jacket with peonies, as grandmother sewed it. */
  padded: (w) => ({
    trunk: shape(trunkOf({ ...w, woman: false }, 310), w.colour),
    front:
      each(
        [
          [102, 234],
          [156, 240],
          [110, 276],
          [152, 284],
          [128, 300],
        ],
        ([x, y], i) =>
          each(
            [0, 72, 144, 216, 288],
            (a) => `<circle cx="${x}" cy="${y - 6}" r="5.6" fill="${i % 2 ? '#ffd0dc' : '#ff8fb0'}" transform="rotate(${a} ${x} ${y})"/>`,
          ) +
          dot(x, y, 3.6, '#ffd23e') +
          oval(x + 12, y + 6, 6, 3, '#3fae5a', `transform="rotate(30 ${x + 12} ${y + 6})"`),
      ) +
      box(113, 199, 34, 14, 6, w.second) +
      line('M130 212Q134 262 130 308', w.second, 3.5) +
      each([232, 256, 280], (y) => line(`M121 ${y}h18`, w.second, 4.5)),
    sleeves: { length: 1, colour: shaded(w.colour, 0.1), wide: true, cuff: w.second },
    legs: trousers('#3f7f5a', '#2b2430'),
  }),
  /** A summer dress with straps. */
  sundress: (w) => ({
    trunk: skirtOf(w, 318, 104, w.colour) + shape(trunkOf(w, WAIST), w.colour),
    front:
      low(w.skin, w.colour, w.colour) +
      each(
        [
          [100, 300],
          [122, 288],
          [142, 304],
          [160, 290],
          [112, 262],
          [146, 264],
        ],
        ([x, y]) => dot(x, y, 4, w.second),
      ),
    sleeves: none,
    legs: bare(w.second),
  }),
  /** For balls: down to the floor, with bare shoulders. */
  gown: (w) => ({
    trunk: skirtOf(w, 362, 132, w.colour) + shape(trunkOf(w, WAIST), w.colour),
    front:
      low(w.skin, null, lighter(w.colour, 0.2)) +
      stripes(w.second, 6, 266) +
      each(
        [
          [104, 330],
          [130, 300],
          [154, 326],
          [88, 350],
          [134, 346],
          [172, 350],
        ],
        ([x, y]) => star(x, y, 5, lighter(w.colour, 0.5)),
      ),
    sleeves: none,
    legs: bare(w.second),
  }),
  // The lace follows the sagging hem of the skirt by a parabola: x = 60 gives 368 - 1.75 ** 2 * 2,
  // about 362, and x = 120 gives nearly 368. The hem itself runs from 362 at the sides to 369, so
  // a new hem or width needs new numbers here.
  wedding: (w) => ({
    trunk:
      skirtOf(w, 362, 148, '#ffffff') +
      each([60, 80, 100, 120, 140, 160, 180, 200], (x) => dot(x, 368 - ((x - 130) / 40) ** 2 * 2, 9, '#e9e2f4')) +
      line('M78 322Q130 342 182 322', '#efeaf6', 5) +
      shape(trunkOf(w, WAIST), '#ffffff'),
    front: low(w.skin, '#ffffff', '#f1ebf8') + stripes(w.second, 7, 266) + shape('M130 270L116 262V278ZM130 270L144 262V278Z', w.second),
    sleeves: none,
    legs: bare('#ffffff'),
  }),
  // The lower trim is written for this skirt: hem 336 and width 76 put its standing edges at 92
  // and 168, and the trim goes from 94 to 166. Change them together.
  qipao: (w) => ({
    trunk: skirtOf(w, 336, 76, w.colour) + shape(trunkOf(w, 290), w.colour),
    front:
      box(115, 199, 30, 15, 6, w.colour) +
      line('M130 214Q140 236 168 238', w.second, 4) +
      dot(138, 226, 3.5, w.second) +
      line('M116 214H144M94 336Q130 348 166 336', w.second, 3.5) +
      each(
        [
          [112, 258],
          [146, 282],
          [116, 306],
        ],
        ([x, y]) => dot(x, y, 7, w.second) + dot(x, y, 3, w.colour),
      ),
    sleeves: { length: 0.3, colour: shaded(w.colour, 0.12) },
    legs: bare(w.second),
  }),
  /** A long robe with wide sleeves, from old stories. */
  robe: (w) => ({
    trunk: skirtOf(w, 360, 108, w.colour) + shape(trunkOf(w, 290), w.colour),
    front:
      vee(w.skin, 22) +
      line('M150 207L108 264M110 207L125 234', w.second, 8) +
      stripes(w.second, 13, 272) +
      line('M126 278L120 330M134 278L140 330', w.second, 5),
    sleeves: { length: 1, colour: shaded(w.colour, 0.12), wide: true, cuff: w.second },
    legs: trousers(w.colour, '#3a3340'),
  }),
  // The colours swap their usual parts: second is the robe and its sleeves, and colour is the
  // cloth laid over one shoulder.
  monk: (w) => ({
    trunk: skirtOf(w, 346, 100, w.second) + shape(trunkOf(w, 296), w.second),
    front:
      vee(w.skin, 24) +
      shape('M152 208Q172 212 174 238L170 300Q166 330 160 342Q120 352 92 340L90 296L86 262Q124 256 152 208Z', w.colour) +
      line('M148 216Q122 258 88 270', lighter(w.colour, 0.3), 4) +
      dot(150, 222, 7, '#ffd76a'),
    sleeves: { length: 1, colour: shaded(w.second, 0.12), wide: true },
    legs: { length: 1, colour: '#f1ede2', shoes: '#6b5a4a' },
  }),
  /** An emperor's, with a dragon's gold. */
  royal: (w) => ({
    trunk: skirtOf(w, 362, 124, w.colour) + shape(trunkOf(w, 290), w.colour),
    front:
      shape('M104 208Q130 240 156 208L162 218Q130 262 98 218Z', w.second) +
      dot(130, 262, 17, lighter(w.colour, 0.35)) +
      line('M120 264q4 -14 14 -8q8 8 -2 12', w.second, 4) +
      stripes(w.second, 10, 286) +
      line('M70 350Q130 368 190 350', w.second, 8),
    sleeves: { length: 1, colour: shaded(w.colour, 0.12), wide: true, cuff: w.second },
    legs: trousers(w.colour, '#3a3340'),
  }),
  // The apron from 286 to 330 hangs below the trunk's hem at 304 and over the legs. As it belongs
  // to the front, a figure seen from behind does not show it.
  chef: (w) => ({
    trunk: shape(trunkOf(w, 304), '#ffffff'),
    front:
      shape('M112 206L130 222L148 206L152 218L130 234L108 218Z', w.colour) +
      each([242, 258, 274], (y) => dot(120, y, 3.5, '#5a6072') + dot(142, y, 3.5, '#5a6072')) +
      shape('M92 286Q130 294 168 286L166 330Q130 338 94 330Z', '#e8edf4'),
    sleeves: { length: 1, colour: '#e3e8f0' },
    legs: trousers('#5a6072', '#2b2430'),
  }),
  /** Over a shirt. */
  apron: (w) => ({
    trunk: shape(trunkOf(w), w.second),
    front:
      round(w.skin) +
      shape('M112 232H148V262Q166 268 168 286L166 326Q130 336 94 326L92 286Q94 268 112 262Z', w.colour) +
      line('M112 234L108 210M148 234L152 210', w.colour, 5) +
      shape('M114 284H146V300Q130 310 114 300Z', lighter(w.colour, 0.35)),
    sleeves: short(w.second),
    legs: trousers('#5b6b8c'),
  }),
  // The apron ends at 320 in the middle and the skirt at 329, so a rim of the dress stays visible
  // below it.
  maid: (w) => ({
    trunk: skirtOf(w, 322, 102, w.colour) + shape(trunkOf(w, WAIST), w.colour),
    front:
      collar('#fff') +
      shape('M112 236H148L146 266Q168 280 166 314Q130 326 94 314Q92 280 114 266Z', '#ffffff') +
      shape('M130 228L116 220V236ZM130 228L144 220V236Z', w.second),
    sleeves: { length: 0.4, colour: shaded(w.colour, 0.12), wide: true },
    legs: { length: 1, colour: '#fff', shoes: '#2b2430' },
  }),
  /** Dungarees over a shirt. */
  worker: (w) => ({
    trunk: shape(trunkOf({ ...w, belly: false }), w.second),
    front:
      round(w.skin) +
      shape(
        w.belly
          ? 'M108 238H152V256L173 262Q181 284 170 302Q130 314 90 302Q79 284 87 262L108 256Z'
          : 'M108 238H152V262L170 272V300Q130 308 90 300V272L108 262Z',
        w.colour,
      ) +
      line('M110 240L106 210M150 240L154 210', w.colour, 7) +
      dot(111, 242, 4, '#ffd76a') +
      dot(149, 242, 4, '#ffd76a') +
      box(118, 250, 24, 17, 4, shaded(w.colour, 0.16)),
    sleeves: short(w.second),
    legs: trousers(w.colour, '#6b4a32'),
  }),
  /** A bright vest with bands that shine at night. */
  cleaner: (w) => ({
    trunk: shape(trunkOf(w), w.colour),
    front:
      vee(w.skin, 22) + line('M130 230V300', shaded(w.colour, 0.3), 3) + line('M106 212V298M154 212V298', '#f3f7c8', 7) + stripes('#f3f7c8', 8, 272),
    sleeves: long(w.second),
    legs: trousers(w.second),
  }),
  // Two stripes on each side leave the middle at 130 free for the buttons.
  pyjamas: (w) => ({
    trunk: shape(trunkOf(w, 304), w.colour),
    front:
      line('M104 214V300M117 226V302M143 226V302M156 214V300', w.second, 4) +
      vee(w.skin, 18) +
      line('M112 206L130 226L148 206', '#fff', 6) +
      buttons('#fff', 244, 264, 284),
    sleeves: long(w.colour, w.second),
    legs: trousers(w.colour, '#ff9fb2'),
  }),
  // Unlike pyjamas it has no buttons, so a fifth stripe runs down the middle; it starts at 234,
  // below the point of the neck at 227. Only stripes and cuffs take the wearer's colour.
  patient: (w) => ({
    trunk: shape(trunkOf(w, 304), '#f4f8ff'),
    front: line('M104 214V300M117 226V302M130 234V303M143 226V302M156 214V300', w.colour, 5) + vee(w.skin, 20),
    sleeves: { length: 1, colour: '#dfe8f8', cuff: w.colour },
    legs: trousers('#e8effb', '#9fb4d8'),
  }),
  // The stripes at 276 and 292 keep below the white plate, which ends at 260.
  prisoner: (w) => ({
    trunk: shape(trunkOf(w, 304), w.colour),
    front:
      round(w.skin) + box(108, 240, 44, 20, 4, '#ffffff') + line('M115 250h8M127 250h6M138 250h8', '#3a3340', 4.5) + stripes(w.second, 6, 276, 292),
    sleeves: long(w.colour, w.second),
    legs: trousers(w.colour, '#3a3340'),
  }),
  // The torn edge is a zigzag between about 296 and 314 that overlaps the hem. It is part of the
  // trunk and not of the front, so it also shows from behind. The oval in the colour of the skin
  // makes a hole, and legs of 0.66 stop above bare feet.
  rags: (w) => ({
    trunk: shape(trunkOf(w, 296), w.colour) + shape('M90 290L98 312L108 296L118 314L130 298L142 314L152 296L162 312L170 290Z', w.colour),
    front:
      vee(w.skin, 30) +
      shape('M98 252l20 -4 3 18 -20 5Z', w.second) +
      line('M100 250l4 4M107 248l4 4M101 268l-4 3M112 266l-3 4', '#fff', 2.5) +
      oval(152, 276, 8, 6, w.skin),
    sleeves: { length: 0.62, colour: shaded(w.colour, 0.14) },
    legs: { length: 0.66, colour: shaded(w.colour, 0.3), shoes: null },
  }),
  /** What is left when all else hangs in the cupboard; it shows under no other clothes. */
  underwear: (w) => {
    // The point of the heart is at y + 5. The four relative curves add up to zero both ways, so
    // the outline ends where it began.
    const heart = (x: number, y: number) => shape(`M${x} ${y + 5}q-7 -5 -5 -9q3 -3 5 1q2 -4 5 -1q2 4 -5 9Z`, w.second);
    // Odd places sit 6 lower, which gives 303, 309, 303, 309 from left to right. Only the woman's
    // front uses this row.
    const shortsHearts = each([104, 118, 142, 156], (x, i) => heart(x, i % 2 ? 309 : 303));
    // The trunk is the bare body, and the cloth is painted on it in front. The tiny leg length of
    // 0.08 matters: at 0 trousersOf would return nothing and the piece over the hips would be
    // lost.
    return {
      trunk: shape(trunkOf(w), w.skin),
      front: w.woman
        ? shape('M94 243Q112 236 130 246Q148 236 166 243Q160 260 164 272L170 297Q130 305 90 297L96 272Q100 260 94 243Z', w.colour) +
          line('M95 248Q112 241 130 251Q148 241 165 248', shaded(w.colour, 0.14), 2.5) +
          heart(130, 252) +
          shortsHearts
        : shape('M103 209Q110 246 130 246Q150 246 157 209L164 211Q164 234 173 246L170 296Q130 304 90 296L87 246Q96 234 96 211Z', w.colour),
      sleeves: none,
      legs: { length: 0.08, colour: w.colour, shoes: null },
      over: each([102, 118, 142, 158], (x, i) => heart(x, i % 2 ? 308 : 300)),
    };
  },
  /** An undershirt and shorts. */
  vest: (w) => ({
    trunk: shape(trunkOf(w), w.colour),
    front: shape('M113 204Q130 262 147 204ZM106 209Q106 236 87 254L86 238Q88 213 106 209ZM154 209Q154 236 173 254L174 238Q172 213 154 209Z', w.skin),
    sleeves: none,
    legs: shorts(w.second, '#7aa6d8'),
  }),
  // The last shape of the front repeats the top of the shorts from 284 on, because the trunk in
  // the colour of the skin is drawn over the legs and would cover their hip piece down to its hem
  // at 300.
  trunks: (w) => ({
    trunk: shape(trunkOf(w), w.skin),
    front:
      line('M112 246Q122 252 128 246M132 246Q138 252 148 246', shaded(w.skin, 0.16), 3.5) +
      dot(130, 276, 2.5, shaded(w.skin, 0.3)) +
      shape('M89 284Q130 292 171 284L170 304Q130 312 90 304Z', w.colour),
    sleeves: none,
    legs: shorts(w.colour, null),
  }),
  /** For lessons: down to the knees, and without sleeves. */
  swimsuit: (w) => ({
    trunk: shape(trunkOf(w), w.colour),
    front: round(w.skin, 12) + stripes(w.second, 6, 262) + line('M95 282Q99 292 100 300M165 282Q161 292 160 300', w.second, 4),
    sleeves: none,
    legs: shorts(w.colour, null),
  }),
  /** A tail instead of legs. */
  mermaid: (w) => ({
    trunk: shape(trunkOf(w), w.skin),
    front:
      shape(
        'M106 209Q112 232 130 234Q148 232 154 209L160 211Q160 230 168 238Q160 256 164 276Q130 288 96 276Q100 256 92 238Q100 230 100 211Z',
        w.second,
      ) +
      shape('M95 272Q130 286 165 272Q176 306 150 346Q176 342 190 362Q160 376 132 362Q104 376 72 362Q86 342 114 346Q84 306 95 272Z', w.colour) +
      line(
        'M106 294q8 8 16 0t16 0t16 0M112 314q8 8 16 0t16 0M120 332q6 6 12 0t10 0M92 362Q112 352 126 350M170 362Q150 352 138 350',
        lighter(w.colour, 0.4),
        4,
      ),
    sleeves: none,
    legs: { ...bare(null), none: true },
  }),
  /** A snake's body below a blouse. */
  serpent: (w) => ({
    trunk: shape(trunkOf(w), w.second),
    front:
      vee(w.skin, 24) +
      shape(
        'M94 276Q130 288 166 276Q176 306 196 318Q224 340 196 360Q160 376 96 370Q58 366 50 344Q46 322 66 322Q76 326 70 336Q92 346 112 338Q90 310 94 276Z',
        w.colour,
      ) +
      line('M104 290Q130 300 158 290M104 306Q132 316 166 306M114 324Q146 334 188 324M126 344Q160 352 204 342', lighter(w.colour, 0.5), 5) +
      stripes('#ffd23e', 7, 272),
    sleeves: { length: 1, colour: shaded(w.second, 0.12), wide: true, cuff: w.colour },
    legs: { ...bare(null), none: true },
  }),
  /** A baby's, from neck to toe. */
  romper: (w) => ({
    trunk: shape(trunkOf(w, 312), w.colour),
    front:
      shape('M104 214Q130 262 156 214L148 204H112Z', '#fff') + dot(130, 276, 13, w.second) + dot(119, 264, 6, w.second) + dot(141, 264, 6, w.second),
    sleeves: long(w.colour, w.second),
    legs: trousers(w.colour, w.colour),
  }),
  /** Of terry cloth, with a belt. */
  bathrobe: (w) => ({
    trunk: skirtOf(w, 336, 92, w.colour) + shape(trunkOf(w, 296), w.colour),
    front:
      vee(w.skin, 24) +
      line('M149 206L122 250V334M111 206L127 236', lighter(w.colour, 0.5), 8) +
      stripes(w.second, 9, 272) +
      line('M134 278L128 306M138 278L146 304', w.second, 6),
    sleeves: { length: 1, colour: shaded(w.colour, 0.12), wide: true, cuff: lighter(w.colour, 0.5) },
    legs: bare('#9fc6ee'),
  }),
  // The cape goes behind the legs and spreads to 70 and 190, wider than the body, so its edges
  // show on both sides. Boots cover each leg from 58 of its 100 parts down.
  superhero: (w) => ({
    behind: shape('M100 210Q130 204 160 210L190 344Q130 362 70 344Z', w.second) + line('M96 250L84 344M164 250L176 344', shaded(w.second, 0.2), 5),
    trunk: shape(trunkOf(w), w.colour),
    front:
      round(w.skin) + star(130, 250, 17, '#ffd23e') + belt('#ffd23e', '#fff') + line('M104 212Q112 222 118 212M142 212Q148 222 156 212', w.second, 8),
    sleeves: long(w.colour, w.second),
    legs: { length: 1, colour: w.colour, shoes: w.second, boots: true },
  }),
  // The plates form two rows of four; each x is a centre, hence the - 7 for a width of 14. Rows 16
  // apart with a height of 13 leave a gap of 3 where the cloth shows. The shoulder pieces come
  // last and overlap the breastplate.
  armour: (w) => ({
    trunk: skirtOf(w, 316, 96, w.second) + shape(trunkOf(w, 290), w.colour),
    front:
      shape('M100 216Q130 206 160 216L156 250Q130 270 104 250Z', lighter(w.colour, 0.3)) +
      dot(130, 238, 9, w.second) +
      each([280, 296], (y) => each([104, 121, 139, 156], (x) => box(x - 7, y, 14, 13, 3, lighter(w.colour, 0.15)))) +
      oval(92, 222, 17, 14, lighter(w.colour, 0.2)) +
      oval(168, 222, 17, 14, lighter(w.colour, 0.2)),
    sleeves: long(w.colour, w.second),
    legs: { length: 1, colour: '#5a4a44', shoes: '#3a3340', boots: true },
  }),
} satisfies Record<string, Cut>;

/**
 * Draws the garment anew on each call. The type guarantees that the entry exists; a name forced in
 * from elsewhere that is not in the table would throw here.
 */
export const garmentOf = (clothes: Clothes, wearer: Wearer): Garment => wardrobe[clothes](wearer);

/**
 * Follows the order of the entries above, so moving one also moves it in this list. The cast is
 * needed because Object.keys gives plain strings; it holds as long as nothing is added to the
 * table at run time.
 */
export const clothesNames = Object.keys(wardrobe) as Clothes[];
