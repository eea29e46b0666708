/*
 * Draws all that is seen in this level: the mountains, the girl and her looks, the cards and the
 * scenes of the endings. Scenery is put together as SVG text and painted from back to front, so
 * the order of the parts decides what covers what. Her looks all derive from one villager, and
 * clothes and heads are made as separate layers that fit together because they keep the same
 * figure's coordinates. The controller then changes her by showing and hiding such layers. Plain
 * constants are built once on loading, while the functions build a new picture at each call.
 */
import { aunt, doctor, grandmother, tough, uncle, youngMan } from '../../art/cast';
import { box, dot, drawing, each, inset, line, mirrored, moved, oval, scattered, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { card } from '../../art/panels';
import { type Person, type PoseName, person } from '../../art/people';
import { GROUND, HORIZON, hung, PLACE, room, scenery, stood } from '../../art/places';
import { signPost, towerBlock } from '../../art/things/city';
import { hearth } from '../../art/things/kitchen';
import { chair } from '../../art/things/seats';
import { desk } from '../../art/things/tables';
import { flyingMoney } from '../../art/things/treasure';
import type { Picture } from '../../engine';

const { width, height } = PLACE;

const OCHRE = '#dcae5c';
const TEA = '#9cc274';

// --- the mountains ---------------------------------------------------------------------------------------------------

/** One step of a hill on the left, from its edge down. */
const terrace = (top: number, reach: number, colour: string): string => {
  // Left open, this curve is the bright rim; closed down to the ground, it is the body of the
  // step. With top 650 and reach 250 it runs from (-20, 650) to (250, 696).
  const edge = `M-20 ${top}Q${reach * 0.45} ${top - 34} ${reach} ${top + 46}`;
  return (
    shape(`${edge}L${reach + 60} ${GROUND + 60}H-20Z`, colour) +
    line(edge, lighter(colour, 0.45), 7) +
    line(`M10 ${top + 22}Q${reach * 0.45} ${top - 6} ${reach * 0.8} ${top + 38}`, shaded(colour, 0.14), 8, 'stroke-dasharray="1 19"')
  );
};

/**
 * Each step lies 38 lower and reaches 9 further than the one before, and is painted over it, so
 * only a strip of each stays visible. From 650 with 8 steps and a reach of 250, the last has its
 * top at 916 and reaches 313. Colours repeat in threes: tea, ochre, light green.
 */
const hill = (from: number, steps: number, reach: number): string =>
  each(steps, (i) => terrace(from + i * 38, reach + i * 9, i % 3 === 1 ? OCHRE : i % 3 ? '#b6c96f' : TEA));

/**
 * Two ovals that overlap between x 280 and 410, where the mist is therefore denser. Together they
 * cover more than the whole width.
 */
const mist = (y: number, strength: number): string =>
  oval(150, y, 260, 26, '#ffffff', `opacity="${strength}"`) + oval(560, y + 26, 280, 30, '#ffffff', `opacity="${strength}"`);

/** Far away, where she wants to go. */
const town = each([34, 70, 48, 104, 62, 84, 40], (high, i) => box(292 + i * 20, 770 - high, 17, 130, 3, i % 2 ? '#ffd98a' : '#ffc266'));

/**
 * Text rather than a picture, because it serves both as the sky alone and as the back of the last
 * road home. The sun comes before the ridges, so that they hide its lower part.
 */
const morning =
  `<defs><linearGradient id="morning" x2="0" y2="1"><stop stop-color="#bfe3df"/><stop offset=".75" stop-color="#fff1cf"/></linearGradient></defs>` +
  `<rect width="${width}" height="${GROUND}" fill="url(#morning)"/>` +
  dot(360, 690, 120, '#fff7d6') +
  dot(360, 690, 84, '#ffe9a0') +
  shape('M-20 860L70 560L130 610L214 470L330 760L400 800L520 500L590 580L660 450L760 700V900H-20Z', '#a9c9c4') +
  shape('M-20 900L110 640L240 790L360 850L470 770L610 610L740 820V920H-20Z', '#8fb7a6');

export const sky = (): Picture => scenery(morning);

/** The same town, as it looks from near. */
export const nearTown = (): Picture =>
  drawing(
    300,
    420,
    each([150, 236, 190, 380, 262, 320, 176], (high, i) => {
      // Every house ends at 420, whatever its height. The fourth is the tallest: its middle is at
      // 131 + 18 = 149 and its roof at 40, just where the mast drawn after the houses begins.
      const [x, y] = [8 + i * 41, 420 - high];
      // Two windows for every full 34 of height, in rows only 32 apart, so the last row cannot run
      // out below. A house 150 high gets 8 windows in 4 rows, the last ending 126 below its roof.
      const windows = each(Math.floor(high / 34) * 2, (j) =>
        box(x + 7 + (j % 2) * 14, y + 14 + Math.floor(j / 2) * 32, 8, 16, 2, (i + j) % 3 ? '#fff6cf' : '#f5a94e'),
      );
      return box(x, y, 36, high, 4, i % 2 ? '#ffd98a' : '#ffc266') + windows;
    }) + line('M149 40V14', '#f5a94e', 5),
  );

/**
 * A half transparent veil to lay over the scene, not a background of its own.
 */
export const winter = (): Picture => scenery(box(0, 0, width, height, 0, '#eef5fc', 'opacity=".5"'));
export const snowflake = (): Picture => drawing(20, 20, dot(10, 10, 9, '#ffffff', 'opacity=".9"'));

/** Terraces of tea and grain on both sides, and a path that leads to the gap between them. */
export const mountainside = (): Picture => {
  // Two numbers for each of the 30 bushes: the first half says how far down, the second half how
  // far aside. The stones on the path use the first 22 again.
  const chances = scattered(60, 8);
  const bushes = each(30, (i) => {
    const down = (chances[i] ?? 0) * 0.9;
    const y = GROUND + 50 + down * 700;
    // The room for bushes beside the path, which widens towards the viewer: 295 at 50 below the
    // ground line, 190 at 200. From about 471 on it would be negative, so it stops at 0 and the
    // bushes sit on the edge of the screen.
    const free = Math.max(0, 330 - (y - GROUND) * 0.7);
    const x = (chances[i + 30] ?? 0) * free;
    // Even ones stand on the left, odd ones are mirrored to the right. The lower a bush, the
    // nearer and larger it is.
    return dot(i % 2 ? x : width - x, y, 12 + down * 20, i % 3 ? '#7faa55' : '#92bd62');
  });
  // The path is painted after the bushes, so it covers any that reach into it. One layer of mist
  // lies behind the hills and one in front of them.
  return scenery(
    mist(800, 0.5) +
      hill(650, 8, 250) +
      mirrored(width, hill(610, 9, 226)) +
      mist(880, 0.4) +
      shape(`M0 ${GROUND - 30}Q360 ${GROUND - 70} ${width} ${GROUND - 30}V${height}H0Z`, '#a8c66f') +
      bushes +
      shape(`M336 ${GROUND - 48}H384L930 ${height}H-210Z`, '#ecd6a4') +
      line(`M336 ${GROUND - 48}L-210 ${height}M384 ${GROUND - 48}L930 ${height}`, '#cfae6c', 9) +
      each(22, (i) => oval(360 + ((chances[i] ?? 0) - 0.5) * (90 + i * 26), GROUND + 16 + i * 33, 5 + i * 0.6, 3 + i * 0.3, '#d9bd82')),
  );
};

// --- the girl --------------------------------------------------------------------------------------------------------

const villager = person({
  woman: true,
  hair: 'parted',
  rearHair: 'plaits',
  skin: '#f3c39c',
  clothes: 'rags',
  colour: '#b07a58',
  second: '#7f9a86',
  bag: ['backBasket', '#c98a4f'],
});
const inJacket = villager.with({ clothes: 'padded', colour: '#e0503f', second: '#3f6f62' });
/**
 * Null takes the basket off; what is not named here, such as the skin, stays the villager's.
 */
const graduate = villager.with({ rearHair: 'ponytail', bag: null, clothes: 'costume', colour: '#2f8f83', second: '#2b3a48' });

/** Without the head, which has looks of its own. */
const dressed = (who: Person, pose: PoseName = 'standing'): Picture => layered(who.body(pose), who.arms(pose));

export const dirtyClothes = dressed(villager);
export const jacket = dressed(inJacket);
/** Over whatever she wears. */
export const skirt = villager.with({ bottom: ['tutu', '#ff9fc4'] }).piece('bottom', 'standing') as Picture;
export const workClothes = dressed(graduate);
/**
 * The same clothes as workClothes with the arms thrown up. The controller shows them while she
 * leaps and changes back before she comes down.
 */
export const tiaoqilai = dressed(graduate, 'cheering');

/** Under somebody who has jumped. */
export const dust = (): Picture =>
  drawing(
    200,
    70,
    each([24, 56, 100, 144, 176], (x, i) => dot(x, 44 - (i % 2) * 10, 22 - Math.abs(i - 2) * 3, '#fff6dc', 'opacity=".9"')) +
      line('M70 8V-4M100 4V-8M130 8V-4', '#ffffff', 6),
  );

/**
 * Written in the coordinates of the head: one on each cheek and a smaller one on the forehead.
 * They fit only as long as the head is not shifted.
 */
const smudges =
  oval(92, 172, 13, 6, '#8a6a4a', 'opacity=".5"') + oval(162, 178, 10, 5, '#8a6a4a', 'opacity=".5"') + dot(136, 112, 6, '#8a6a4a', 'opacity=".4"');
/**
 * In the controller the wild hair and the first dark rings are children of this head, so they
 * vanish with it once goodHead is shown. The rings from the later phone card hang on the head
 * holder instead, and can be seen again.
 */
export const dirtyHead = layered(villager.head('sad'), smudges);
/** Below the eyes, or they would pass for glasses. */
export const heiyanquan = layered(
  each([103, 157], (x) => {
    // The upper edge of one ring, 19 to each side of the eye's middle. The shape goes back from
    // its right end along a deeper curve.
    const upper = `M${x - 19} 155Q${x} 168 ${x + 19} 155`;
    return (
      shape(`${upper}Q${x + 14} 176 ${x} 176Q${x - 14} 176 ${x - 19} 155Z`, '#5a4080', 'opacity=".5"') +
      line(`M${x - 11} 171Q${x} 177 ${x + 11} 171`, '#4a3a6b', 2.5)
    );
  }),
);
/** With what the wind has left in it. */
export const zangluan = layered(
  villager.with({ hair: 'shock' }).piece('hair', 'standing'),
  inset(icon('fallen-leaf'), 62, 20, 44),
  inset(icon('herb'), 150, 8, 40),
);
export const goodHead = villager.with({ extras: ['redCheeks'] }).head('delighted');

// --- the cards -------------------------------------------------------------------------------------------------------

const CARD = { width: 206, height: 236 } as const;

export const board = (): Picture => card(CARD.width, CARD.height, '#fffbee', '#d9a650');

/** Falls from a card on the place where she has to stand. */
export const light = (): Picture =>
  drawing(
    220,
    470,
    shape('M52 0H168L206 440Q110 476 14 440Z', '#fff6b8', 'opacity=".38"') +
      oval(110, 440, 104, 24, '#fff3a0', 'opacity=".6"') +
      oval(110, 440, 104, 24, 'none', 'stroke="#ffffff" stroke-width="6"'),
  );

const hoe = (): Picture =>
  drawing(
    128,
    128,
    line('M66 20L112 122', '#b9743f', 12) +
      line('M68 24Q60 4 36 14', '#5a6072', 9) +
      shape('M24 10L50 16L48 70L4 58Z', '#8b93a7') +
      line('M6 57L47 69', '#e3e8f0', 7),
  );
/** At work in a bed of seedlings. */
const fieldWork = (): Picture => drawing(128, 128, inset(hoe(), 14, -2, 114) + oval(34, 114, 34, 12, '#8a5a3c') + inset(icon('seedling'), 8, 66, 50));

const bun = (): Picture =>
  drawing(
    128,
    128,
    oval(64, 100, 60, 16, '#d9a650') +
      shape('M10 92Q8 34 64 32Q120 34 118 92Q64 112 10 92Z', '#fff1d2', 'stroke="#c9a070" stroke-width="4"') +
      shape('M116 91Q118 52 96 41Q104 84 40 99Q84 105 116 91Z', '#f0d5a4') +
      line('M46 20q-8 -8 0 -16M64 20q-8 -8 0 -16M82 20q-8 -8 0 -16', '#9fb0b8', 5),
  );

/**
 * Used for the card and again for the husband in the kitchen, so that both are clearly the same
 * man.
 */
const handsome = youngMan.with({ hair: 'slick', clothes: 'suit', colour: '#8e6fd0', second: '#ffd36e', extras: ['sunglasses'] });
const strong = tough.with({ colour: '#e8603c' });

/** Clothes alone, without the air around them. */
const garment = (...pieces: readonly (Picture | null)[]): Picture =>
  drawing(
    150,
    150,
    each(pieces, (piece) => (piece ? inset(piece, -55, -196) : '')),
  );

/**
 * The pictures that lie on the cards, in pairs by stage. The fates know the fourth and fifth right
 * cards both as "study"; their pictures here are school and books. The last pair has no fate,
 * since there the controller only asks whether she stands under a card at all. For the clothes,
 * garment cuts out the part of the figure from (55, 196), 150 wide and high.
 */
export const shown = {
  ys: doctor.bust('happy'),
  nainai: grandmother.bust('calm'),
  jacket: garment(inJacket.piece('clothes', 'standing')),
  skirt: garment(villager.with({ clothes: 'cocktail', colour: '#ff8fba' }).piece('clothes', 'standing'), skirt),
  mantou: bun(),
  dangao: icon('shortcake'),
  school: icon('school'),
  hoe: fieldWork(),
  books: icon('books'),
  newPhone: icon('mobile-phone'),
  cbd: icon('office-building'),
  daluosi: icon('nut-and-bolt'),
  money: flyingMoney(128),
  phone: icon('no-mobile-phones'),
  xiaoshuai: handsome.bust('smug'),
  dazhuang: strong.bust('happy'),
} as const;

// --- the endings -----------------------------------------------------------------------------------------------------

const papers = ['#ffffff', '#fff1c9', '#d6ecf5', '#ffffff', '#ffd9c9'] as const;

/** Files that want to be read, piled up to a peak. */
export const fileMountain = (sheets: number): Picture => {
  const chances = scattered(sheets, 5);
  // Room for the flag. Its pole starts 4 below this line, so the first sheet covers its foot.
  const top = 56;
  return drawing(
    300,
    top + sheets * 11 + 6,
    line(`M150 ${top + 4}V4`, '#8b5a33', 5) +
      shape('M150 4L192 18L150 32Z', '#e8503f') +
      each(chances, (chance, i) => {
        // Sheets widen from 60 at the peak towards 270 at the foot; of 30 sheets, number 15 is 165
        // wide. With a shift of at most 11 to either side, they stay within the 300 of the
        // drawing. Each is 13 high but only 11 below the last, so no gaps show.
        const wide = 60 + (i / sheets) * 210;
        return box(150 - wide / 2 + (chance - 0.5) * 22, top + i * 11, wide, 13, 3, papers[i % 5] as string, 'stroke="#b9c3c0" stroke-width="2"');
      }),
  );
};

/** High above the town; the mountains are small from here. */
export const office = (): Picture =>
  room({
    wall: '#d5ebe2',
    floor: '#d9b98a',
    at: [
      box(30, 440, 660, 420, 12, '#ffffff') +
        box(46, 456, 628, 388, 4, '#bfe6f7') +
        shape('M46 760L150 640L230 720L330 610L440 740L560 650L674 770V844H46Z', '#9cc9a8') +
        each(['#f0c98a', '#8fb8d8', '#e8a88a', '#a8c8b8', '#d8c5e8'], (colour, i) =>
          inset(towerBlock(colour, 96, 190), 60 + i * 124, 700 - (i % 2) * 30, 96, 174),
        ) +
        box(46, 844, 628, 20, 0, '#ffffff') +
        line('M254 456V844M466 456V844', '#ffffff', 14),
    ],
  });

/**
 * The graduate from the last stages, now with glasses.
 */
export const boss = graduate.with({ extras: ['glasses'] }).whole('happy', 'cheering');
export const bossDesk = desk('#a8603c');
/** They have come a long way to see it, and not with empty hands. */
export const father = uncle
  .with({ hat: 'straw', hatColour: '#e8c878', clothes: 'shirt', colour: '#8fa9b8', second: '#4f6f62' })
  .whole('delighted', 'holding', icon('rooster', 92));
export const mother = aunt.with({ hat: 'headscarf', hatColour: '#e8707f', colour: '#d98a4a' }).whole('happy', 'gasping');

/** Eighteen bends, and all of them lead home. */
export const bends = (): Picture => {
  // Drawn twice in bends, 62 and then 50 wide, which leaves a darker border of 6 on both sides.
  const way =
    'M372 806Q470 826 420 850Q250 872 260 900Q290 934 480 946Q610 966 560 1004Q500 1040 250 1042Q90 1056 120 1112Q160 1170 420 1180Q640 1200 600 1290Q540 1400 300 1420L200 1720';
  return scenery(
    morning +
      hill(640, 8, 270) +
      mirrored(width, hill(600, 9, 240)) +
      shape(`M0 830Q360 780 ${width} 830V${height}H0Z`, '#a8c66f') +
      each([900, 990, 1090, 1220], (y, i) => line(`M0 ${y}Q360 ${y - 40} ${width} ${y}`, i % 2 ? OCHRE : '#8db35e', 16 + i * 5)) +
      line(way, '#c9a866', 62) +
      line(way, '#f0dcac', 50) +
      stood(signPost(), 262, 0.9, -70),
  );
};
/**
 * In the rags and with the basket of the beginning, whatever she wore in between.
 */
export const returned = villager.whole('dizzy', { left: 'up', right: 'hip' }, hoe().sized(150));
export const ox = icon('ox', 190);

/** Where she ends up if she marries in the village. */
export const kitchen = (): Picture =>
  room({
    wall: '#d9b27a',
    floor: '#a8754a',
    paper: 'bricks',
    ground: 'plain',
    skirting: '#b98a58',
    at: [hung(towerView(), -190, 240)],
    furniture: [stood(hearth(), 180, 1.25, HORIZON - 20)],
  });

/** The town as it hangs on her wall. */
function towerView(): Picture {
  // The distant town is moved from its place in the landscape into the frame: the first house goes
  // from x 292 to 30, the tallest roof from y 666 to 26. The green strip comes last and covers the
  // houses from 126 down.
  return drawing(
    200,
    150,
    box(0, 0, 200, 150, 6, '#8f5a33') + box(12, 12, 176, 126, 2, '#fff1cf') + moved(-262, -640, town) + box(12, 126, 176, 12, 0, '#a8c66f'),
  );
}

const cook = villager.with({
  bag: null,
  hair: 'bun',
  rearHair: null,
  clothes: 'apron',
  colour: '#d9855a',
  second: '#f6e3c0',
  extras: ['glasses', 'darkRings'],
});
/**
 * The controller looks this figure up by the same name to let her breathe, so rename it in both
 * places.
 */
export const daduziu = cook.whole('sad', 'offering', icon('cooking', 96));
/**
 * The chair comes first, so that he sits in front of it.
 */
export const husband = layered(
  inset(chair(), 54, 200, 150),
  handsome.with({ clothes: 'vest', colour: '#ffffff', belly: true, extras: ['sunglasses'] }).whole('bored', 'sitting', icon('mobile-phone', 60)),
);
/** They are always first at the table. */
export const guests = [icon('ewe', 130), icon('pig', 130)] as const;
