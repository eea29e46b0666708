/*
 * Draws the level's people, rooms, clues and closing scenes by laying shapes and library icons
 * over one another. The looks in `he` are dressed as thief, plumber and lady, and the melon
 * colours come back in smears, prints, peel and gloves, so the clues agree with the faces. People,
 * `visitors` and `unmasked` are built once as the module loads, while the exported functions build
 * their picture anew on each call. `DOOR` ties the door to its opening in the hall, and `wigLook`
 * ties the lady's head to the wig found as a clue.
 */
import { policeman } from '../../art/cast';
import { box, dot, drawing, each, inset, line, mirrored, moved, oval, scattered, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { darker, lighter, shaded } from '../../art/palette';
import { type Mood, person } from '../../art/people';
import { GROUND, hung, room, scenery, stood } from '../../art/places';
import { drawers } from '../../art/things/cupboards';
import { frontDoor, stairs } from '../../art/things/doors';
import { rope as coil, flashlight } from '../../art/things/household';
import { fireExtinguisher } from '../../art/things/sundries';
import { ceilingLamp, clockFace, frame, window } from '../../art/things/wall';
import { hairAlone } from '../../art/worn';
import type { Picture } from '../../engine';

/**
 * Used for the bite in `melon` alone. The slices people hold are icons, so changing this red does
 * not change them.
 */
const flesh = '#e8394a';
/**
 * Shared by the melon under the sheet, the whole one, the peel on the knife and the scrap beside a
 * smeared mouth. Stripes and peel edges are derived with `darker`, so they follow when this green
 * changes.
 */
const rind = '#3f9a4a';
/** What is left where somebody has eaten down to the rind. */
const juice = '#a5d85c';

// --- who is in it ---

const me = person({ hair: 'spiky', hairColour: '#4a2f22', clothes: 'pyjamas', colour: '#f0a848', second: '#fff1d6' });
/** A fist beside the head, around whatever it holds. */
const holdingUp = { right: 'up' } as const;
/**
 * The template hands these four to the level's controller as the witness's moods and starts with
 * `listening`. The `phoning` pose serves twice: with a glass it is eavesdropping, with a mobile
 * phone it is the call for help.
 */
export const witness = {
  listening: me.whole('suspicious', 'phoning', icon('glass-of-milk', 46)),
  scared: me.whole('scared', 'gasping'),
  armed: me.whole('scared', holdingUp, icon('cooking', 96)),
  calling: me.whole('angry', 'phoning', icon('mobile-phone', 48)),
};
/**
 * Made at 104, the same as `visitorFaces`, because both are shown by one sprite beside the spoken
 * words.
 */
export const myFace = (mood: Mood): Picture => me.bust(mood, 104);

/**
 * Needed outside the person as well: `back` paints over the head with it, and the patch would show
 * if the two colours differed.
 */
const hood = '#4a4058';
/**
 * Spread into all three people, so skin, chin beard and mole give the same man away in each
 * costume. What follows the spread only adds clothes, colours and a hat.
 */
const he = { hair: 'crop', skin: '#f3c39c', beard: 'chin', extras: ['mole'] } as const;
const thief = person({ ...he, clothes: 'jumper', colour: '#3a3448', second: '#2b2633', hat: 'hood', hatColour: hood });
const plumber = person({ ...he, clothes: 'worker', colour: '#4f7fc4', second: '#ffd36e', hat: 'cap', hatColour: '#4f7fc4' });
/**
 * Wears no wig of her own. The crop from `he` is what `unmasked` shows, and `wigged` lays the hair
 * over it.
 */
const lady = person({ ...he, clothes: 'dress', colour: '#ff7fb0', second: '#ffd36e' });

/** Held by its rind. */
const slice = drawing(130, 130, inset(icon('watermelon', 84), 14, 0));

/** All round a mouth that has been in a melon. */
const smeared = (figure: Picture): Picture =>
  layered(
    figure,
    oval(130, 186, 32, 15, juice, 'opacity=".55"'),
    shape('M140 194Q166 196 170 176Q178 202 156 208Q142 208 140 194Z', rind),
    line('M146 195Q162 195 167 182', '#f6fbe8', 4),
    each(
      [
        [104, 178],
        [112, 200],
        [134, 204],
        [158, 170],
      ],
      ([x, y]) => oval(x, y, 3, 4.5, '#2b2633', `transform="rotate(${x} ${x} ${y})"`),
    ),
  );

/**
 * The oval hides the head in the colour of the hood, and the seam runs down its middle at x 130.
 * Both sit at fixed spots of the whole figure, so another size or pose would need new numbers.
 */
export const back = (): Picture => layered(thief.whole('calm', 'back'), oval(130, 148, 62, 66, hood), line('M130 60V196', shaded(hood, 0.3), 4));
/**
 * The stains of `smeared` are placed by fixed coordinates round the mouth. It therefore takes
 * whole figures facing forward, not busts or the back view.
 */
export const turned = (): Picture => smeared(thief.whole('furious', holdingUp, slice));

/**
 * One look for the wig on her head, the bust beside her words and the wig in the row of finds; a
 * change here reaches all three.
 */
const wigLook = { hair: 'parted', rearHair: 'longWavy', hairColour: '#f0b83a' } as const;
/** In a wig that has slipped. */
const wigged = (mood: Mood): Picture => {
  // Only the hair of this second person is drawn. The body comes from `lady`, which lets the wig
  // tilt while the head stays upright.
  const wig = lady.with(wigLook);
  // Turns a part 9 degrees anticlockwise about the point 130, 120 on the head. A look may have no
  // such part, and null then becomes an empty string, which adds nothing to the drawing.
  const tilted = (part: Picture | null) => (part ? `<g transform="rotate(-9 130 120)">${inset(part, 0, 0)}</g>` : '');
  // Order matters: rear hair, then the figure, then front hair. The pose is `offering` in all
  // three calls, so the hair is asked for in the pose the body is drawn in.
  return layered(tilted(wig.behind('hair', 'offering')), lady.whole(mood, 'offering'), tilted(wig.piece('hair', 'offering')));
};
/**
 * Index 0 is the plumber and 1 the lady, here, in `unmasked` and in `visitorFaces`. The template
 * picks by that index, so the three lists have to keep the same order.
 */
export const visitors = [plumber.whole('shy', 'offering'), wigged('shy')] as const;
/**
 * The cap is taken off with `hat: null`, while the lady needs no such step, since her wig was
 * never part of `lady`.
 */
export const unmasked = [
  smeared(plumber.with({ hat: null }).whole('furious', holdingUp, slice)),
  smeared(lady.whole('furious', holdingUp, slice)),
] as const;
/** Head and shoulders of who stands at the door. */
export const visitorFaces = [
  plumber.with({ extras: ['mole', 'faceMask'] }).bust('shy', 104),
  lady.with({ ...wigLook, extras: ['sunglasses'] }).bust('shy', 104),
] as const;

// --- his hall ---

const DOOR = { width: 270, height: 470 } as const;

export const hall = (): Picture => {
  // A frame 20 wide on the left, the top and the right, round an opening of exactly `DOOR`. The
  // opening runs from y 20 to 490, the full height of the drawing, so there is no sill and a door
  // of 470 closes it completely.
  const corridor = drawing(
    DOOR.width + 40,
    DOOR.height + 20,
    box(0, 0, DOOR.width + 40, DOOR.height + 20, 10, '#7a4a28') +
      box(20, 20, DOOR.width, DOOR.height, 0, '#f3e3c4') +
      box(20, 380, DOOR.width, 110, 0, '#c9a880') +
      box(20, 372, DOOR.width, 10, 0, '#fffaf0') +
      inset(frontDoor('#8fa88a'), 165, 120, 120),
  );
  // The corridor stands at x 60 with its foot at -112, the very numbers the template gives the
  // door. Move one and the other has to follow, or the opening shows beside the door. Visitors and
  // door are not painted here, because they are nodes of their own.
  return room({
    wall: '#e6b566',
    floor: '#9a6238',
    paper: 'panels',
    skirting: '#fbe6bd',
    at: [hung(frame(undefined, 110, 130, '#b9743f'), 290, 230)],
    furniture: [stood(drawers(null, '#b9743f'), 292, 0.62)],
    near: [stood(corridor, 60, 1, -112), stood(mat, 60, 1, -190), inset(icon('black-cat', 84), 616, GROUND - 206)],
  });
};
/**
 * Declared after `hall`, which is fine as long as `hall` is called once the module has loaded; a
 * call further up at the top level would throw.
 */
const mat = drawing(280, 60, shape('M30 4H250L280 56H0Z', '#b8503c') + shape('M42 12H238L258 48H22Z', 'none', 'stroke="#f0b878" stroke-width="5"'));

/**
 * Panels keep 26 clear on both sides: 26 + 218 = 244, and 270 - 244 = 26. The peephole is left
 * out, since the template adds it as a node on the door.
 */
export const door = (): Picture =>
  drawing(
    DOOR.width,
    DOOR.height,
    box(0, 0, DOOR.width, DOOR.height, 6, '#a8602f') +
      box(26, 30, 218, 186, 10, '#bf7640') +
      box(26, 252, 218, 190, 10, '#bf7640') +
      line('M60 40V206M210 40V206M60 262V432M210 262V432', '#ad6836', 5) +
      box(226, 214, 26, 70, 10, '#ffc83d') +
      line('M238 236H200', '#ffe08a', 12) +
      line('M214 196Q230 178 252 190', '#d9dee6', 7, 'stroke-dasharray="3 9"'),
  );
export const catEye = (): Picture => drawing(60, 60, dot(30, 30, 28, '#ffc83d') + dot(30, 30, 19, '#3a2a2c') + dot(24, 23, 6, '#fff3c4'));

/**
 * The same flag and hour give a matching pair, so the window cannot show day while the caller
 * asked for night. Minutes are fixed at 0.
 */
export const hour = (night: boolean, hours: number): readonly [outside: Picture, clock: Picture] => [
  window(night ? 'night' : 'day', { frame: '#fbe6bd' }),
  clockFace(hours, 0, '#8a4f28', 84),
];

// --- the landing ---

const landing = (night: boolean, near: readonly string[]): Picture => {
  const wall = night ? '#7d6a78' : '#ecd9b8';
  // A faint cone of light, 120 wide at the top and 480 at the bottom. It is kept in a list so that
  // by day an empty one can be spread into `near` without a special case.
  const lamp = night ? [shape('M300 590L120 1120H600L420 590Z', '#ffe9a8', 'opacity=".16"')] : [];
  // Night and day share one layout and differ in colours, lamp and light, so the landing is
  // recognised again in the ending. The band on the wall ends at `GROUND - 20`, just above the
  // floor line.
  return room({
    wall,
    floor: night ? '#5d4a5a' : '#c2a37c',
    ground: 'tiles',
    skirting: night ? '#9a8794' : '#fffaf0',
    at: [box(0, GROUND - 210, 720, 190, 0, night ? '#6a5a6c' : '#dcc39a'), hung(ceilingLamp(night, '#8a7a6a'), 0, 320)],
    furniture: [
      stood(frontDoor(night ? '#7a4048' : '#a8504a'), -170, 0.95),
      stood(stairs(5, night ? '#8a7680' : '#c9ab82'), 236, 0.9),
      stood(fireExtinguisher(70), -316, 1),
    ],
    near: [...lamp, ...near],
  });
};

/**
 * Numbers are used in pairs: an even index gives x and the next one y, while odd indexes draw
 * nothing. That is why `count` is doubled: 12 seeds take 24 numbers, and the last even index, 22,
 * still finds its partner at 23. A value of 0.5 with `wide` 320 lands at x 160.
 */
const seeds = (count: number, seed: number, wide: number, high: number) =>
  each(scattered(count * 2, seed), (way, i, all) => (i % 2 ? '' : oval(way * wide, (all[i + 1] as number) * high, 5, 3.5, '#2b2633')));

/** A melon under a sheet, which looks like a dead body. */
export const victim = (): Picture =>
  drawing(
    400,
    190,
    shape('M20 150Q-6 128 60 122Q120 106 220 110Q360 108 384 136Q404 166 330 176Q220 192 110 182Q20 180 20 150Z', juice) +
      moved(40, 130, seeds(12, 5, 320, 46)) +
      shape('M60 112Q62 174 130 178H276Q342 172 342 112Z', rind) +
      line('M104 120Q108 156 126 174M156 120V176M206 120V176M256 120Q258 152 250 176M302 120Q304 148 290 172', darker(rind, 0.28), 13) +
      shape(
        'M52 138Q60 30 190 22Q324 16 348 136Q358 158 328 150Q304 140 284 154Q262 166 240 150Q216 140 196 156Q172 166 150 150Q128 142 108 154Q50 164 52 138Z',
        '#eef0f6',
      ) +
      line('M120 54Q104 88 110 122M190 34Q180 76 196 126M262 44Q276 84 262 122', '#cfd4e2', 6) +
      line('M196 24Q200 4 220 6', rind, 9),
  );
/**
 * Nothing stands in front here. Hooded man, sheet and clues are separate nodes in the template, so
 * they can be tapped.
 */
export const crimeScene = (): Picture => landing(true, []);

/** Black with a round hole: what a peephole shows. */
export const lens = (): Picture =>
  scenery(
    `<path fill-rule="evenodd" fill="#171019" d="M0 0H720V1700H0ZM360 416A344 344 0 1 0 360 1104A344 344 0 1 0 360 416Z"/><circle cx="360" cy="760" r="344" fill="none" stroke="#8a6a3a" stroke-width="14"/><path d="M150 560Q210 470 320 450" fill="none" stroke="#fff" stroke-width="12" stroke-linecap="round" opacity=".35"/>`,
  );

// --- the clues ---

/** Clean, but for a curl of peel. */
export const knife = (): Picture =>
  drawing(
    100,
    100,
    inset(icon('kitchen-knife', 92), 4, 4) +
      line('M22 54Q6 62 14 76Q24 86 34 76Q40 66 30 64', darker(rind, 0.2), 10) +
      line('M22 54Q6 62 14 76Q24 86 34 76Q40 66 30 64', '#8fd05a', 5),
  );

/**
 * Drawn round the origin and pointing up, the larger oval being the front of the foot; `moved`
 * then puts it in place and turns it.
 */
const sole = (x: number, y: number, turn: number) =>
  moved(x, y, oval(0, -18, 13, 21, juice) + oval(0, 20, 10, 11, juice) + line('M-7 -24H7M-8 -14H8', darker(juice, 0.2), 3), `rotate(${turn})`);
/**
 * Left, right, left, climbing from y 112 to y 38, so the prints read as steps leading up the
 * picture.
 */
export const footprints = (): Picture => drawing(110, 150, sole(32, 112, 8) + sole(76, 78, 4) + sole(38, 38, 8));

/** Long, yellow, and not for the dishes. */
export const gloves = (): Picture => {
  // Fingers are 46 long and start at different heights, 12, 4, 6 and 16. The shortest reach ends
  // at 50, still 6 below the palm's upper edge at 44, so no gap opens between them.
  const one =
    box(12, 44, 40, 50, 8, '#ffd23e') +
    box(8, 84, 48, 14, 6, '#f0b21f') +
    each([12, 22, 32, 42], (x, i) => box(x, [12, 4, 6, 16][i] as number, 10, 46, 5, '#ffd23e')) +
    `<g transform="rotate(-38 12 56)">${box(4, 26, 11, 34, 5, '#ffd23e')}</g>`;
  // The flip maps x to 124 - x, so a palm at 12 to 52 comes out at 72 to 112. The juice spots are
  // added after it and differ on the two gloves.
  return drawing(124, 104, `${one}<g transform="translate(124 6) scale(-1 1)">${one}</g>${dot(34, 34, 5, juice)}${dot(88, 46, 7, juice)}`);
};
export const rope = (): Picture => coil(110);
export const phone = (): Picture =>
  drawing(
    80,
    120,
    box(3, 3, 74, 114, 14, '#2b2633') +
      box(10, 14, 60, 88, 5, '#8fd8f5') +
      line('M40 50L14 24M40 50L64 20M40 50L68 66M40 50L50 98M40 50L14 78M28 38L46 34L54 58L30 66Z', '#ffffff', 4),
  );

export const mask = (): Picture =>
  drawing(
    100,
    64,
    shape('M10 10Q50 0 90 10Q96 44 72 56Q50 66 28 56Q4 44 10 10Z', '#e8f4fb') +
      line('M14 24Q50 16 86 24M18 38Q50 32 82 38M10 12L0 4M90 12L100 4', '#b7d6e6', 4),
  );
/** The photograph is somebody else's. */
export const badge = (): Picture =>
  drawing(
    72,
    92,
    box(0, 6, 72, 86, 8, '#ffffff') +
      box(24, 0, 24, 12, 4, '#8b93a7') +
      box(8, 18, 56, 44, 5, '#bfe6fa') +
      inset(icon('dog-face', 42), 15, 20) +
      line('M12 72H60M12 82H44', '#8b93a7', 5),
  );
/**
 * Each shoe starts at its own x, 0 or 62, and the second ends at 118, inside the 120. The seeds
 * are strewn once over both, on top of the juice.
 */
export const shoes = (): Picture =>
  drawing(
    120,
    56,
    each(
      [0, 62],
      (x) =>
        shape(`M${x + 4} 48Q${x + 2} 18 ${x + 28} 14Q${x + 54} 18 ${x + 54} 48Z`, '#6b4a34') +
        shape(`M${x + 2} 50Q${x + 10} 34 ${x + 20} 42Q${x + 30} 30 ${x + 38} 42Q${x + 50} 34 ${x + 56} 50Z`, juice),
    ) + seeds(4, 8, 110, 40),
  );
export const wrench = (): Picture => icon('wrench', 90);
export const plaster = (): Picture => icon('adhesive-bandage', 44);

export const wig = (): Picture => hairAlone(wigLook, 100);
/** It still says what it cost. */
export const priceTag = (): Picture =>
  drawing(
    64,
    50,
    line('M2 4L20 18', '#ffffff', 4) +
      shape('M14 22L26 10L62 18V46H20Z', '#ffffff') +
      dot(25, 21, 4, '#e8394a') +
      line('M34 28H54M34 37H48', '#e8394a', 4),
  );
/**
 * A 64 by 44 window on the visitor's own chin, so the find always matches her. The shift brings
 * the point 190 above the feet to the window's centre: a figure 260 by 400 moves by -98 and -188,
 * which takes 130, 210 to 32, 22. The template's clue for it also sits at height 190.
 */
export const stubble = (): Picture => drawing(64, 44, inset(visitors[1], 32 - visitors[1].width / 2, 22 - visitors[1].height + 190));
export const sunglasses = (): Picture => icon('sunglasses', 92);
export const scratches = (): Picture => drawing(50, 50, line('M10 8Q18 24 12 42M24 6Q32 24 26 44M38 8Q46 24 40 42', '#e8707a', 5));
export const hammer = (): Picture => icon('hammer', 70);
/** It does not quite fit into a lady's bag. */
export const handbag = (): Picture =>
  drawing(
    100,
    150,
    `<g transform="rotate(40 50 50)">${inset(icon('hammer', 96), 6, 10)}</g>` +
      line('M26 86Q26 58 50 58Q74 58 74 86', '#5f2f98', 7) +
      shape('M10 82H90L98 144Q50 154 2 144Z', '#8e4fd0') +
      shape('M10 82H90L84 104Q50 124 16 104Z', '#7440b0') +
      box(42, 104, 16, 16, 4, '#ffd23e'),
  );
export const torch = (): Picture => flashlight(84);

// --- the next day ---

/** What lay under the sheet. */
const melon = (): Picture => {
  // Stripes bow outwards by 0.3 of their distance from the middle at 190: the one at 70 bends
  // towards 34, the one at 190 stays straight. Their ends follow the oval, longest in the middle,
  // so they stay on the rind.
  const stripes = each([70, 130, 190, 250, 310], (x, i) =>
    line(`M${x} ${[70, 40, 30, 40, 72][i]}Q${x + (x - 190) * 0.3} 120 ${x} ${[196, 222, 230, 222, 194][i]}`, darker(rind, 0.28), 15),
  );
  // The pale edge of the bite covers the stripes, the red lies inside it, and the seeds come last.
  return drawing(
    380,
    250,
    oval(190, 130, 180, 106, rind) +
      stripes +
      shape('M230 22Q244 60 276 62Q270 96 304 104Q298 140 334 146Q372 110 352 78Q318 34 230 22Z', '#f6fbe8') +
      shape('M244 30Q258 66 288 68Q284 100 316 108Q312 134 338 138Q360 108 342 82Q310 44 244 30Z', flesh) +
      moved(274, 50, seeds(6, 4, 60, 60)) +
      line('M190 26Q190 4 214 4', darker(rind, 0.2), 10),
  );
};
export const ending = (): Picture => {
  // Stripes are 60 apart and lean 16 to the left. One starting at 720 still shows its foot from
  // 704, so twelve would leave the right corner plain.
  const tape = (y: number) => box(0, y, 720, 34, 0, '#ffd23e') + each(13, (i) => shape(`M${i * 60} ${y}h24l-16 34h-24Z`, '#2b2633'));
  // The tape comes after the melon and is drawn in front of it.
  return landing(false, [mirrored(690, stood(melon(), 0, 1, -215)), tape(GROUND + 170)]);
};
export const arrested = (): Picture => smeared(thief.whole('crying', 'holding'));
export const officer = (): Picture => policeman.whole('suspicious', 'pointingLeft');
/** In China, whoever only looks on is said to eat melon. */
export const onlooker = (): Picture => me.whole('delighted', 'holding', icon('watermelon', 90));

/** What keeps a witness quiet: nobody talks with his mouth full. */
export const hushed = (): Picture => {
  const whole = (x: number, y: number, size: number) => inset(melon(), x, y, size);
  // Two melons lie behind the witness and three in front, so he sits in the heap. The slice has to
  // follow the figure, or it would vanish behind him.
  return drawing(
    520,
    400,
    whole(0, 236, 190) +
      whole(330, 250, 176) +
      inset(me.whole('crying', 'carrying'), 130, 10) +
      inset(icon('watermelon', 80), 222, 168) +
      whole(170, 236, 180) +
      whole(60, 300, 130) +
      whole(318, 312, 120),
  );
};

/** Carries what is said, with room for a face. */
export const speechPlate = (): Picture =>
  drawing(
    660,
    116,
    box(0, 6, 660, 110, 30, shaded('#8a4f28', 0.3)) +
      box(0, 0, 660, 108, 30, '#8a4f28') +
      box(8, 8, 644, 92, 24, '#fff6e0') +
      dot(62, 54, 50, lighter('#e6b566', 0.3)),
  );
