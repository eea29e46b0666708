/*
 * Draws the people, things and places of a life told in five yearly choices. Shapes are strings of
 * SVG joined with `+`, where whatever is joined later covers what came before, and `drawing` or
 * `scenery` turns the result into a picture. One basic look yields the heroine in all her trades,
 * and her mother too. `choices` and `outcomes` run in parallel, by year and then right before
 * wrong, and `valley` takes its colours by the same kind of index. The remaining scenes and
 * figures show where the roads led, built from the same hut, peaks and icons.
 */
import { box, centred, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { type Look, type Mood, person } from '../../art/people';
import { hung, PLACE, scenery, stood } from '../../art/places';
import { skyAt } from '../../art/places/outdoors';
import { fence, towerBlock, tree } from '../../art/things/city';
import { hut } from '../../art/things/old';
import { blackboard, flagPole } from '../../art/things/school';
import { flyingMoney } from '../../art/things/treasure';
import type { Picture } from '../../engine';

/**
 * The paths use SVG coordinates, in which y grows downwards, so a shape that runs to `height`
 * reaches the lower edge.
 */
const { width, height } = PLACE;

/** At home, and then what the years make of her. */
const village: Look = {
  woman: true,
  hair: 'parted',
  rearHair: 'plaits',
  hairColour: '#3a241e',
  skin: '#efbb8e',
  clothes: 'padded',
  colour: '#e0554a',
  second: '#ffd36e',
};
/**
 * `head` and `hatOn` are taken from this same person, so heads and hats share the proportions of
 * the look that the bodies are spread from.
 */
export const herself = person(village);
/** She has one remedy for everything. */
const mother = person({
  ...village,
  hair: 'bun',
  rearHair: null,
  colour: '#8f6fb0',
  second: '#ffd9a0',
  hat: 'headscarf',
  hatColour: '#4f8f8a',
});
const student = person({ ...village, clothes: 'jacket', colour: '#3f7fd0', second: '#ffffff', bag: ['backpack', '#ff9f45'] });
const farmer = person({ ...village, clothes: 'rags', colour: '#9a8468', second: '#5f7a8a' });
/**
 * The spread has to come first, since later keys win. `rearHair: null` takes away the plaits that
 * `village` would otherwise bring along with the bun.
 */
const teacher = person({
  ...village,
  hair: 'bun',
  rearHair: null,
  clothes: 'costume',
  colour: '#3f9a78',
  second: '#f7f0df',
  extras: ['glasses'],
});
const courier = person({ ...village, rearHair: 'ponytail', clothes: 'tracksuit', colour: '#ffc21f', second: '#3a3340' });

/**
 * The order is not one body per year. After herself at home come student and farmer, which go with
 * the grant and the field work of the second choice, then teacher and courier, which go with the
 * lesson and the delivery of the third.
 */
export const bodies = (): Picture[] => [
  herself.whole('calm', 'modelling'),
  student.whole('delighted', 'cheering'),
  farmer.whole('bored', 'carrying', icon('sheaf-of-rice', 120)),
  teacher.whole('happy', 'pointingUp'),
  courier.whole('calm', 'carrying', icon('takeout-box', 96)),
];
export const head = (mood: Mood): Picture => herself.head(mood);
/**
 * Only the hat is cut out, without the head, so it can be laid over a figure drawn separately. The
 * cast takes it that naming a hat makes the piece exist.
 */
export const hatOn = (hat: 'straw' | 'helmet', hatColour: string): Picture => herself.with({ hat, hatColour }).piece('hat') as Picture;

/** A bride must eat of every dish: eight bowls, and a bone. */
export const bowls = (colour: string): Picture =>
  drawing(
    90,
    190,
    inset(icon('poultry-leg'), 18, 0, 50) +
      each(8, (i) => {
        // The bowls sway 4 to either side of 45 and start 18 apart, from y 36 to 162. As each is
        // 30 deep, the next one hides the lowest 12 of the one above, and the pile looks stacked.
        const [x, y] = [45 + (i % 2 ? 4 : -4), 36 + i * 18];
        // Odd bowls are white and even ones coloured, but all rims take the darkened `colour`,
        // which ties the white ones to the set.
        return (
          shape(`M${x - 38} ${y}Q${x - 32} ${y + 28} ${x - 14} ${y + 30}H${x + 14}Q${x + 32} ${y + 28} ${x + 38} ${y}Z`, i % 2 ? '#ffffff' : colour) +
          line(`M${x - 37} ${y + 3}H${x + 37}`, shaded(colour, 0.25), 5)
        );
      }),
  );

/**
 * The palette of one year in the valley. `valley` draws the same landscape each time, and only
 * these values change it, apart from the scatter of the crumbs.
 */
interface Season {
  /**
   * From the farthest step to the nearest, one colour for each entry of `steps` in `valley`; the
   * two have to keep the same length.
   */
  readonly terraces: readonly [string, string, string, string];
  readonly far: string;
  readonly leaves: string;
  /** What lies or blows about. */
  readonly crumbs: string;
  /**
   * Does more than recolour: it pales the sky, greys the road, enlarges the crumbs and adds
   * falling flakes.
   */
  readonly snow?: boolean;
}
/**
 * Stands on its own because the fifth year returns to it, with pink leaves and crumbs.
 */
const spring: Season = { terraces: ['#b5dc86', '#9dd070', '#86c35f', '#a6d978'], far: '#a9c9b8', leaves: '#9bdc72', crumbs: '#ffffff' };
/**
 * Indexed by year from 0 to 4. Any other year finds nothing here, and `valley` would fail on
 * taking it apart, as its cast hides the gap from the compiler. `sty` relies on index 3 being the
 * winter.
 */
const seasons: readonly Season[] = [
  spring,
  { terraces: ['#8fc766', '#6fb556', '#57a34c', '#7fc35c'], far: '#8fb8b0', leaves: '#5fb552', crumbs: '#ffd23e' },
  { terraces: ['#f0cc6a', '#e8b64c', '#dba13c', '#eac566'], far: '#c9b59a', leaves: '#f08a3c', crumbs: '#e0703a' },
  { terraces: ['#eef6fb', '#dcebf5', '#cbe0ee', '#f7fbfe'], far: '#b9cbdc', leaves: '#d5e8f2', crumbs: '#ffffff', snow: true },
  { ...spring, leaves: '#ffb3cf', crumbs: '#ff8fb8' },
];

/**
 * The ridge overshoots both sides and ends in a flat base at y 860, which the first terrace of
 * `valley` covers. The white caps repeat the summits at x 120 and 372, so moving a summit means
 * moving its cap.
 */
const peaks = (fill: string): string =>
  shape('M-40 860L120 520L220 680L372 440L500 660L610 540L780 860Z', fill) +
  shape('M372 440L424 530L392 516L366 546L338 512L322 520ZM120 520L160 582L134 574L112 596L92 578Z', '#ffffff', 'opacity=".9"');

/** The valley that everybody leaves, or tries to: terraces, and the only road over the pass. */
export const valley = (year: number): Picture => {
  const { terraces, far, leaves, crumbs, snow } = seasons[year] as Season;
  // The gaps widen from 70 to 75 to 90 towards the viewer, which gives the slope its depth.
  const steps = [800, 870, 945, 1035];
  const road = snow ? '#c4d3de' : '#e9d3a0';
  // Painted from back to front. The snowy veil comes before the peaks, so it dims the sky alone,
  // and the road comes after the terraces, or they would bury it. Flakes go last, to fall in front
  // of the tree as well.
  return scenery(
    skyAt('day') +
      (snow ? box(0, 0, width, 960, 0, '#dfeaf4', 'opacity=".55"') : '') +
      peaks(far) +
      each(steps, (y, i) => {
        const fill = terraces[i] as string;
        // For the first step, y 800, the edge starts at 822, bends towards 766, passes 808 at x
        // 380 and ends at 792. `T` mirrors the bend, so the right half curves the other way. Odd
        // steps bend 30 less, which keeps neighbours from running parallel. Starting at -10 and
        // ending 10 beyond `width` puts the line's ends out of sight.
        const edge = `M-10 ${y + 22}Q180 ${y - 34 + (i % 2) * 30} 380 ${y + 8}T${width + 10} ${y - 8}`;
        // Every terrace is filled right down to `height`, and the next one covers its lower part,
        // so no gap can open between them. The thin light line lies within the thick dark one,
        // which leaves a dark border on both sides.
        return shape(`${edge}V${height}H-10Z`, fill) + line(edge, shaded(fill, 0.16), 7) + line(edge, lighter(fill, 0.4), 2.5);
      }) +
      // From the pass to where she stands, and on to the front.
      line('M470 1060Q640 990 560 930T610 830T520 770T470 690', road, 17) +
      shape(`M478 1056Q410 1110 404 1200Q400 1400 520 ${height}H120Q170 1400 254 1200Q320 1080 464 1052Z`, road) +
      stood(tree(leaves), 300, 0.95, -130) +
      each(scattered(26, year + 3), (chance, i) => dot(12 + ((i * 137) % 700), 880 + chance * 720, snow ? 6 : 5, crumbs)) +
      (snow ? each(scattered(40, 17), (chance, i) => dot(chance * width, 260 + i * 19, 4 + (i % 3), '#ffffff')) : ''),
  );
};

/** The school of the valley, which does as well as she does. */
export const school = (better: number): Picture =>
  drawing(
    400,
    320,
    better < 2
      ? inset(hut(), 60, 40) +
          `<g transform="rotate(-8 150 90)">${box(118, 62, 64, 40, 3, '#8fb0d0')}${line('M124 70h50M124 92h50', '#5f7f9f', 3)}</g>` +
          (better ? inset(flagPole(), 330, 90, 64) : '')
      : box(40, better > 3 ? 60 : 130, 290, better > 3 ? 256 : 186, 6, '#ffe3b0') +
          shape(better > 3 ? 'M24 66L60 14H310L346 66Z' : 'M24 136L60 80H310L346 136Z', '#d8604a') +
          (better > 3 ? each([66, 138, 210, 274], (x) => box(x, 92, 40, 44, 4, '#8fd0f0')) : '') +
          each([66, 224, 274], (x) => box(x, 176, 40, 50, 4, '#8fd0f0')) +
          box(140, 190, 62, 126, 6, '#8a5a3c') +
          (better > 2 ? inset(icon('bell'), 150, 142, 40) : '') +
          inset(flagPole(), 330, 70, 70),
  );

/** It hangs above the village and is never wrong. */
export const loudspeaker = (): Picture =>
  drawing(
    130,
    110,
    box(4, 30, 24, 44, 6, '#6b7488') +
      shape('M26 36L92 6V98L26 68Z', '#8b97ac') +
      oval(92, 52, 18, 47, '#c8d0dc') +
      oval(94, 52, 11, 32, '#4a5468') +
      line('M116 30q12 22 0 44', '#ffffff', 6),
  );

/**
 * Used twice, as a bust in the last of `choices` and whole in the last of `outcomes`, so that the
 * man she picks is the man who comes. The same goes for `rich`.
 */
const honest = person({
  hair: 'crop',
  clothes: 'shirt',
  colour: '#ffffff',
  second: '#4a6f9a',
  skin: '#dfa878',
  extras: ['redCheeks'],
  bag: ['backBasket', '#c98a4f'],
});
const rich = person({
  hair: 'slick',
  clothes: 'suit',
  colour: '#6a3a7f',
  second: '#ffd23e',
  necklace: ['gold', '#ffd23e'],
  extras: ['sunglasses'],
});
const pupil = person({ age: 'child', hair: 'bowl', clothes: 'school', colour: '#3f7fd0' });

/**
 * The coin is added after the slot and reaches down over it, so it seems to be dropping in.
 * `outcomes` reuses the pig at a larger size.
 */
const piggy = (): Picture =>
  drawing(
    170,
    150,
    dot(140, 66, 12, '#ff9fb3') +
      oval(84, 84, 66, 50, '#ff9fb3') +
      box(44, 118, 20, 28, 7, '#f07f98') +
      box(104, 118, 20, 28, 7, '#f07f98') +
      shape('M36 44L30 18L60 36Z', '#f07f98') +
      oval(24, 88, 15, 19, '#f07f98') +
      dot(20, 84, 3, '#8a3a50') +
      dot(20, 94, 3, '#8a3a50') +
      dot(50, 70, 6, '#3a2430') +
      box(72, 38, 36, 7, 3, '#b8506a') +
      inset(icon('coin'), 66, -2, 46),
  );
/**
 * One chart for both moments: rising as the temptation in `choices`, falling as what comes of it
 * in `outcomes`. The five bars keep a height of 30 and only shift, their tops going from 96 up to
 * 32 when rising and from 30 down to 98 when falling. Red stands for gains and green for losses,
 * as on Chinese stock boards.
 */
const shares = (up: boolean): Picture =>
  drawing(
    170,
    150,
    box(4, 8, 162, 130, 14, '#2b3350') +
      each(5, (i) => box(22 + i * 28, up ? 96 - i * 16 : 30 + i * 17, 16, 30, 3, up ? '#f0443c' : '#3fb86a')) +
      line(up ? 'M22 112L66 84L96 92L148 26M126 26H148V48' : 'M22 30L66 56L92 48L148 118M126 118H148V96', '#ffffff', 7) +
      (up ? inset(icon('rocket'), 12, 16, 44) : inset(flyingMoney(), 88, 14, 64)),
  );
const grant = (): Picture =>
  drawing(
    160,
    140,
    box(10, 30, 140, 104, 10, '#d8353a') +
      box(18, 38, 124, 88, 6, '#fff6e0') +
      line('M34 108H96M34 94H78', '#e0c79a', 6) +
      inset(icon('graduation-cap'), 30, -8, 92) +
      inset(icon('coin'), 98, 76, 48),
  );
const fieldWork = (): Picture => drawing(160, 140, inset(icon('ox'), 4, 18, 116) + inset(icon('sheaf-of-rice'), 92, 56, 68));
/**
 * The chalk strokes, a plus, a minus and an equals sign, have to follow the board, or it would
 * cover them.
 */
const lesson = (): Picture =>
  drawing(
    170,
    140,
    inset(blackboard(170, 110), 0, 4) +
      line('M28 40H60M44 24V56M76 40H104M118 34H146M118 46H146', '#ffffff', 6) +
      inset(icon('open-book'), 52, 76, 62),
  );
const delivery = (): Picture => drawing(160, 140, inset(icon('motor-scooter'), 10, 26, 112) + inset(icon('takeout-box'), 92, 4, 60));

/** Hot water helps against everything, they say. */
const thermos = (colour = '#e0443c'): Picture =>
  drawing(
    90,
    170,
    line('M66 52Q92 60 88 96Q84 124 68 126', '#5a6072', 7) +
      box(24, 4, 34, 26, 8, '#c3cad6') +
      shape('M20 30H62L70 58H12Z', '#dfe5f0') +
      box(10, 56, 62, 108, 12, colour) +
      box(10, 56, 62, 10, 4, '#c3cad6') +
      box(10, 152, 62, 12, 5, '#c3cad6') +
      each([0, 72, 144, 216, 288], (turn) =>
        dot(41 + 13 * Math.cos((turn * Math.PI) / 180), 108 + 13 * Math.sin((turn * Math.PI) / 180), 9, '#ffd0dc'),
      ) +
      dot(41, 108, 7, '#ffd23e'),
  );
/** Empty thermos flasks: she has drunk all the hot water of the village. */
const drained = (): Picture =>
  drawing(
    300,
    200,
    inset(thermos('#3f9ad8'), 14, 26) +
      inset(thermos(), 92, 26) +
      moved(298, 116, inset(thermos('#3fa86a'), 0, 0), 'rotate(90)') +
      oval(122, 190, 18, 5, '#9fd8f8'),
  );

/** What the two roads of each year look like from afar. */
export const choices: readonly (readonly [right: Picture, wrong: Picture])[] = [
  [icon('pill', 130), drawing(170, 160, inset(mother.bust('talking', 150), 0, 4) + inset(thermos(), 112, 50, 56))],
  [grant(), fieldWork()],
  [lesson(), delivery()],
  [piggy(), shares(true)],
  [honest.bust('shy', 160), rich.bust('smug', 160)],
];

/** The outhouse, which she no longer needs once she is well. */
const outhouse = (): Picture =>
  drawing(
    200,
    270,
    box(26, 50, 148, 216, 6, '#b9824c') +
      line('M58 60V262M142 60V262', '#96653a', 5) +
      shape('M8 60L40 16H178L192 60Z', '#7a5236') +
      box(56, 86, 88, 180, 6, '#d9a066') +
      shape('M100 140Q78 124 80 112Q84 102 94 106Q99 109 100 114Q101 109 106 106Q116 102 120 112Q122 124 100 140Z', '#5a3a28') +
      inset(icon('locked'), 70, 156, 60) +
      line('M34 96Q70 84 166 110', '#ffffff', 3),
  );

/** Who or what comes of them, to stand beside her. */
export const outcomes: readonly (readonly [right: Picture, wrong: Picture])[] = [
  [outhouse(), drained()],
  [
    drawing(200, 250, inset(icon('pig'), 0, 56, 200) + inset(icon('droplet'), 26, 98, 34) + inset(icon('broken-heart'), 120, 6, 66)),
    drawing(290, 260, inset(icon('pig'), 0, 50, 180) + inset(icon('pig'), 120, 84, 170) + inset(icon('two-hearts'), 106, 0, 76)),
  ],
  [
    pupil.whole('crying', 'holding', icon('books', 110)),
    drawing(260, 240, inset(icon('goat'), 10, 50, 190) + box(116, 46, 70, 54, 8, '#ffc21f') + inset(icon('takeout-box'), 128, 52, 44)),
  ],
  [drawing(240, 220, inset(piggy(), 0, 10, 240)), drawing(240, 220, inset(shares(false), 0, 4, 240))],
  [honest.whole('shy', 'holding', icon('bouquet', 100)), rich.whole('smug', 'offering', icon('ring', 70))],
];

/** A page of the calendar on the wall: another year, another question. */
export const page = (thing: Picture): Picture => {
  // The sheet is 184 wide, so 92 is its middle, and 106 lies halfway between the red band's edge
  // at 40 and the rule at 172. A size of 128 stays within the 132 between those two. The first box
  // peeps out by 4 to the right and below as a shadow, which is why it is drawn before the sheet.
  return drawing(
    190,
    220,
    box(4, 12, 186, 208, 12, '#b5a58c') +
      box(0, 8, 184, 206, 12, '#fffdf4') +
      shape('M0 40V20Q0 8 12 8H172Q184 8 184 20V40Z', '#d8382f') +
      each([46, 138], (x) => dot(x, 24, 7, '#8f1f22') + line(`M${x} 24V4`, '#c3cad6', 6)) +
      centred(thing, 92, 106, 128) +
      box(14, 172, 156, 2, 0, '#e3d6bd'),
  );
};

/** Where the road over the pass led. */
export const city = (): Picture =>
  scenery(
    skyAt('day') +
      peaks('#b9d3d8') +
      stood(towerBlock('#9fc0e8', 150, 430), -270, 1, -94) +
      stood(towerBlock('#ffc9a0', 170, 330), -100, 1, -94) +
      stood(towerBlock('#b5dccb', 150, 480), 90, 1, -94) +
      stood(towerBlock('#d8c5ee', 170, 370), 265, 1, -94) +
      box(0, 940, width, 200, 0, '#e6ddd2') +
      box(0, 1136, width, 16, 0, '#b8afa4') +
      box(0, 1150, width, height, 0, '#8a93a3') +
      each([30, 220, 410, 600], (x) => box(x, 1280, 100, 16, 5, '#f3f3ee')),
  );

/** Where it led those who took every wrong turn: back, and next to the pigs. */
export const sty = (): Picture =>
  scenery(
    inset(valley(3), 0, 0) +
      stood(hut(), -190, 1.15, -130) +
      stood(fence(720, '#a8754a'), 0, 1, -190) +
      moved(0, 0, hung(icon('pig'), 250, -150, 1.2) + hung(icon('pig'), 120, -120, 0.9)),
  );

/** A goat with a diploma: it has got further than she. */
export const graduate = (): Picture =>
  drawing(260, 250, inset(icon('goat'), 20, 50, 200) + inset(icon('graduation-cap'), 10, 4, 100) + inset(icon('scroll'), 176, 150, 76));
