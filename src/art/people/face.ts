/*
 * Builds the face of a figure as strings of SVG, from a mood and the features of its owner. A
 * table gives each mood its brows, eyes and mouth, and sometimes something under or over them; the
 * eyes are functions run once for each side, while the mouths are finished strings that are
 * recoloured afterwards by searching their text. What comes later in the result is painted on top,
 * so the order of joining is part of the drawing. All of it shares one grid, whose middle is at x
 * 384.
 */
import { box, dot, line, moved, oval, shape } from '../drawing';
import { darker } from '../palette';
import { toonPart } from './toon';

/**
 * Taken from the keys of the table below, so a new entry there is at once a valid mood and appears
 * in the list of names too.
 */
export type Mood = keyof typeof moods;

/** What a face needs to know of its owner. */
export interface Features {
  /** The brows' colour. */
  readonly brows: string;
  /**
   * Only open eyes use it; eyes that are joyful, shut, squeezed or spiral are drawn without an
   * iris.
   */
  readonly iris: string;
  /**
   * Squeezed and spiral eyes ignore this and stay without lashes.
   */
  readonly lashes: boolean;
  /**
   * Null leaves a mouth in its own colours. Otherwise the colour replaces the dark strokes, or
   * goes around the mouth when the lips are painted.
   */
  readonly lips: string | null;
  /** Lips that are painted are full. */
  readonly painted?: boolean;
  /** How much higher the eyes sit than on a human face. */
  readonly eyesUp: number;
}

/**
 * Also a search key: the lip colour is put in by replacing this very text in finished mouths, so a
 * mouth's line drawn in another colour will not take it on.
 */
const dark = '#3a1c18';
const white = '#fffaf2';
const red = '#8a1f2b';
const tongue = '#f0716b';
const tear = '#6cc5ff';

// Eyes and mouth are drawn larger than ToonHead's own, so that a mood reads on a phone.

/** −1 for the left of the picture, 1 for the right. */
type Side = -1 | 1;
/**
 * The side comes first and decides both the place and the mirroring, so one function serves both
 * eyes.
 */
type Eye = (side: Side, features: Features) => string;
/**
 * The centres of the eyes: 304 on the left and 464 on the right.
 */
const middle = (side: Side): number => 384 + side * 80;

interface Gaze {
  /** Where the iris looks, from −1 to 1. */
  readonly dx?: number;
  /**
   * Positive looks down, by 12 units for 1, though a low lid can push the iris further down.
   */
  readonly dy?: number;
  /** How far the lid comes down, from 0 to 1. */
  readonly lid?: number;
  /** An angry lid leans down towards the nose, a sad one away from it. */
  readonly lean?: number;
  /**
   * A bare dot of radius 14 in the iris colour, without pupil or highlights, for fright and fury.
   */
  readonly small?: boolean;
}

/**
 * Takes the gaze first and returns the eye, so that a mood can fix its look once and the owner's
 * features come in later.
 */
const open =
  ({ dx = 0, dy = 0, lid = 0.12, lean = 0, small = false }: Gaze = {}): Eye =>
  (side, { lashes, iris }) => {
    const x = middle(side);
    // The height of the lid's ends before leaning. A lid of 0.12 gives 387.04; slightly negative
    // ones are used too, where −0.08 gives 368.64 and a wide stare.
    const top = 376 + lid * 92;
    // With a lid of 0.26 and a lean of 1 the top is 399.92, so the inner end drops to 425.92 and
    // the outer one rises to 389.92. A negative lean turns this round.
    const inner = top + lean * 26;
    const outer = top - lean * 10;
    // The path runs from left to right in both eyes, but the nose is to the right of the left eye
    // and to the left of the right one, so the ends swap.
    const [left, right] = side < 0 ? [outer, inner] : [inner, outer];
    const lidLine = `${x - 42} ${left}Q${x} ${(left + right) / 2 - 32} ${x + 42} ${right}`;
    // Sideways both eyes shift the same way, not mirrored, so they look at one point. Downwards
    // the iris keeps its centre at least 2 below the mean of the lid's ends: with a lid of 0.46
    // and dy of 0.6 it would sit at 419.2, but the lid pushes it to 420.32.
    const [ix, iy] = [x + dx * 14, Math.max(412 + dy * 12, (left + right) / 2 + 2)];
    return (
      shape(`M${lidLine}Q${x + 42} 454 ${x} 454Q${x - 42} 454 ${x - 42} ${left}Z`, white) +
      (small
        ? dot(ix, iy, 14, iris)
        : dot(ix, iy, 30, iris) +
          dot(ix, iy + 2, 15, '#1c0d0b') +
          dot(ix - 10, iy - 10, 9, '#fff') +
          dot(ix + 10, iy + 12, 5, '#fff', 'opacity=".7"')) +
      line(`M${lidLine}`, dark, 13) +
      (lashes ? line(`M${x + side * 40} ${outer}q${side * 14} -2 ${side * 20} -16`, dark, 11) : '')
    );
  };

const joyful: Eye = (side, { lashes }) => {
  const x = middle(side);
  return (
    line(`M${x - 38} 424Q${x} 362 ${x + 38} 424`, dark, 15) + (lashes ? line(`M${x + side * 38} 422q${side * 12} -4 ${side * 17} -15`, dark, 10) : '')
  );
};
/**
 * The curve sags, where the joyful one arches, and the lashes point down and outwards.
 */
const shut: Eye = (side, { lashes }) => {
  const x = middle(side);
  const lash = line(`M${x + side * 30} 416l${side * 14} 12M${x + side * 10} 427l${side * 6} 16`, dark, 9);
  return line(`M${x - 38} 402Q${x} 446 ${x + 38} 402`, dark, 14) + (lashes ? lash : '');
};
/**
 * The tip points at the nose on both sides, which makes the pair look like > and <.
 */
const squeezed: Eye = (side) => {
  const x = middle(side);
  return line(`M${x + side * 34} 380L${x - side * 26} 410L${x + side * 34} 440`, dark, 15);
};
/**
 * The one eye that does not use the side for mirroring: both spirals wind the same way.
 */
const spiral: Eye = (side) => {
  const x = middle(side);
  return dot(x, 408, 46, white) + line(`M${x} 408q10 -12 18 2q2 20 -18 20q-28 -4 -24 -30q8 -28 36 -24q32 8 28 44`, dark, 9);
};

/**
 * The first element of each mouth has to be its outline or its main line, because lipstick is made
 * from a copy of that element alone. Details such as teeth and tongue follow it.
 */
const mouths = {
  smallSmile: line('M350 508Q384 532 418 508', dark, 12),
  flat: line('M350 516H418', dark, 12),
  frown: line('M342 532Q384 492 426 532', dark, 12),
  pout: line('M358 524Q384 504 410 524', dark, 13),
  smirk: line('M344 518Q398 534 436 490', dark, 12),
  wavy: line('M330 522q14 -18 28 0t28 0t28 0t26 -6', dark, 12),
  laugh:
    shape('M316 486Q384 504 452 486Q456 566 384 570Q312 566 316 486Z', red) +
    shape('M322 489Q384 505 446 489L443 510Q384 522 325 510Z', '#fff') +
    shape('M340 550Q384 516 428 550Q412 569 384 569Q356 569 340 550Z', tongue),
  talk:
    shape('M340 494Q384 506 428 494Q428 548 384 550Q340 548 340 494Z', red) +
    shape('M356 540Q384 520 412 540Q400 550 384 550Q368 550 356 540Z', tongue),
  oh: oval(384, 526, 30, 38, red) + oval(384, 548, 20, 13, tongue),
  shout:
    shape('M322 556Q312 492 384 490Q456 492 446 556Q384 536 322 556Z', red) +
    shape('M334 512Q350 492 384 491Q418 492 434 512Q384 500 334 512Z', '#fff') +
    shape('M324 556Q384 530 444 556Q384 540 324 556Z', tongue),
  teeth:
    shape('M318 500Q384 484 450 500Q462 524 448 548Q384 560 320 548Q306 524 318 500Z', red) +
    shape('M324 506Q384 492 444 506Q452 524 443 542Q384 552 325 542Q316 524 324 506Z', '#fff') +
    line('M317 524H451M352 500V546M384 498V548M416 500V546', '#c9b7b0', 5),
  wail: shape('M320 556Q306 484 384 484Q462 484 448 556Q420 574 384 572Q348 574 320 556Z', red) + oval(384, 556, 44, 16, tongue),
  kiss:
    shape('M362 512Q372 494 386 506Q402 496 408 514Q412 526 398 532Q376 546 364 530Q358 522 362 512Z', '#e8485e') +
    line('M370 519Q386 524 402 517', red, 5),
  /** Of any mood. */
  speak: oval(384, 522, 42, 25, red) + oval(384, 535, 26, 10, tongue),
  snore: oval(396, 526, 18, 15, red),
  tongueOut:
    line('M334 504Q384 530 434 504', dark, 12) + shape('M372 520H420Q424 566 398 566Q372 564 372 520Z', tongue) + line('M397 524V546', '#c94d4a', 6),
} as const;

/**
 * The cheeks lie 122 to either side of the middle. The sick mood finds this pink by its text to
 * turn it green, so a change of colour has to be made there as well.
 */
const blush = (opacity = 0.45) =>
  oval(262, 478, 34, 22, '#ff6b78', `opacity="${opacity}"`) + oval(506, 478, 34, 22, '#ff6b78', `opacity="${opacity}"`);
/** The forehead in another colour, which fades towards the eyes: on a bald head nothing hides where it ends. */
const pale = (colour: string, opacity: number) =>
  `<defs><clipPath id="skull">${shape('M225 402C189 287 217 140 384 140S579 287 543 402Z', colour)}</clipPath>` +
  `<linearGradient id="pale${colour.slice(1)}" x2="0" y2="1"><stop offset=".4" stop-color="${colour}"/><stop offset="1" stop-color="${colour}00"/></linearGradient></defs>` +
  `<g clip-path="url(#skull)">${box(200, 140, 368, 262, 0, `url(#pale${colour.slice(1)})`, `opacity="${opacity}"`)}</g>`;
const streams =
  shape('M272 424H322L330 560Q316 574 296 566Q268 520 272 424ZM446 424H496Q500 520 472 566Q452 574 438 560Z', tear) +
  line('M292 440Q292 500 306 548M476 440Q476 500 462 548', '#d3efff', 8);
/**
 * Drawn around 0, 0, so that it can be scaled before it is put in its place.
 */
const drop = (x: number, y: number, size = 1) =>
  moved(x, y, shape('M0 -34Q26 4 20 18Q12 36 -4 34Q-24 28 -20 8Q-16 -8 0 -34Z', tear) + oval(-8, 14, 5, 9, '#fff', 'opacity=".8"'), `scale(${size})`);

/** Brows, eyes, mouth, and what colours the skin below them or runs over it. */
interface Face {
  /**
   * These are the names of brows that toonPart is asked for, not free words.
   */
  readonly brows: 'raised' | 'angry' | 'happy' | 'sad' | 'neutral';
  readonly eyes: Eye;
  readonly mouth: keyof typeof mouths;
  /**
   * Painted before the mouth and eyes, so a tint of the skin cannot dull them.
   */
  readonly under?: string;
  readonly over?: string;
}

/**
 * The check by satisfies keeps the exact keys, from which the type of the moods is made; an
 * annotation would widen them to any string. A wink closes only the eye on the left of the
 * picture.
 */
const moods = {
  calm: { brows: 'neutral', eyes: open(), mouth: 'smallSmile' },
  happy: { brows: 'happy', eyes: joyful, mouth: 'laugh', under: blush() },
  delighted: { brows: 'happy', eyes: open({ lid: 0 }), mouth: 'laugh', under: blush() },
  talking: { brows: 'neutral', eyes: open(), mouth: 'talk' },
  angry: { brows: 'angry', eyes: open({ lid: 0.26, lean: 1 }), mouth: 'shout', under: blush(0.4) },
  furious: { brows: 'angry', eyes: open({ lid: 0.2, lean: 1.2, small: true }), mouth: 'teeth', under: pale('#e0302c', 0.38) + blush(0.6) },
  sad: { brows: 'sad', eyes: open({ lid: 0.28, lean: -0.9, dy: 0.8 }), mouth: 'frown' },
  shocked: { brows: 'happy', eyes: open({ lid: -0.08, small: true }), mouth: 'oh' },
  winking: { brows: 'raised', eyes: (side, features) => (side < 0 ? joyful : open())(side, features), mouth: 'tongueOut', under: blush() },
  shy: { brows: 'sad', eyes: open({ lid: 0.3, lean: -0.4, dx: -0.9, dy: 0.9 }), mouth: 'smallSmile', under: blush(0.9) },
  scared: { brows: 'sad', eyes: open({ lid: -0.05, small: true }), mouth: 'wavy', under: pale('#5b7bd6', 0.4), over: drop(540, 300, 1.2) },
  crying: { brows: 'sad', eyes: shut, mouth: 'wail', over: streams },
  sleeping: { brows: 'neutral', eyes: shut, mouth: 'snore' },
  smug: { brows: 'angry', eyes: open({ lid: 0.42, dx: 0.9 }), mouth: 'smirk' },
  bored: { brows: 'neutral', eyes: open({ lid: 0.46, dy: 0.6 }), mouth: 'flat' },
  suspicious: { brows: 'raised', eyes: open({ lid: 0.36, dx: -0.9 }), mouth: 'pout' },
  dizzy: { brows: 'sad', eyes: spiral, mouth: 'wavy' },
  hurt: { brows: 'sad', eyes: squeezed, mouth: 'teeth' },
  sick: {
    brows: 'sad',
    eyes: open({ lid: 0.44, lean: -0.5, dy: 0.6 }),
    mouth: 'wavy',
    under: pale('#5fae3c', 0.5) + blush(0.5).replaceAll('#ff6b78', '#5fae3c'),
  },
  kissing: { brows: 'happy', eyes: shut, mouth: 'kiss', under: blush(0.8) },
} satisfies Record<string, Face>;

export const moodNames = Object.keys(moods) as Mood[];

/** The first stroke of a mouth with lipstick around it. */
const painted = (mouth: string, colour: string): string => {
  // Takes the first tag only, or an empty string if there is none.
  const [first = ''] = mouth.match(/<[^>]*>/) ?? [];
  const open = !first.includes('fill="none"');
  // An open mouth gets a stroke 22 wide around its fill, and a closed one a copy of its line
  // widened to 29. The replacements rely on a tag that closes itself and on quoted attributes, as
  // the drawing helpers write them.
  const lips = open
    ? first.replace('/>', ` stroke="${colour}" stroke-width="22" stroke-linejoin="round"/>`)
    : first.replace(/stroke="[^"]*"/, `stroke="${colour}"`).replace(/stroke-width="[^"]*"/, 'stroke-width="29"');
  // The lips go below and the mouth on top. On a closed mouth the line between the lips becomes a
  // darker lip colour, and one of width 12 shrinks to 7 so that more lip shows; other widths stay.
  return lips + (open ? mouth : mouth.replaceAll(dark, darker(colour, 0.3)).replaceAll('stroke-width="12"', 'stroke-width="7"'));
};

/**
 * The flag is renamed here because its own name would hide the function that paints the lips.
 */
const mouthOf = (mouth: keyof typeof mouths, { lips, painted: full }: Features): string => {
  const own = mouths[mouth];
  if (!lips) return own;
  return full ? painted(own, lips) : own.replaceAll(dark, lips);
};

/** An open mouth for any mood, and the part of a face that it takes the place of. */
export const speaking = (features: Features): string => mouthOf('speak', features);
/**
 * Reaches from 298 to 470 and from 476 to 580. The unpainted mouths fit inside, so one that is
 * drawn wider needs a larger box.
 */
export const AROUND_MOUTH = { x: 298, y: 476, width: 172, height: 104 } as const;

/** Everything on the skin of a face. */
export function faceOf(mood: Mood, features: Features): string {
  // The annotation is needed: not every mood has the last two fields, and without it they could
  // not be read from the union of all entries.
  const { brows, eyes, mouth, under = '', over = '' }: Face = moods[mood];
  const lips = mouthOf(mouth, features);
  // Enlarging by 1.12 would push the middle from 384 to about 430, and the shift of −46 brings it
  // back.
  const browsOn = moved(-46, -44, toonPart('eyebrows', brows, features.brows), 'scale(1.12)');
  const gaze = eyes(-1, features) + eyes(1, features) + browsOn;
  // The brows rise together with the eyes, while the mouth, the cheeks and the tears keep their
  // place. With nothing to raise, no extra group is written.
  return under + lips + (features.eyesUp ? moved(0, -features.eyesUp, gaze) : gaze) + over;
}
