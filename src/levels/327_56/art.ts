/*
 * Draws the people, props, rooms and house front of a level. What is put on a figure goes through
 * worn, on a sheet where the figure's middle is x = 130; the feeler, the tail and the octopus also
 * exist as loose things, made from the same shapes with drawing. Those shared shapes are strings
 * built once on loading, while the pictures that use them are made anew on each call. Within a
 * picture y grows downwards and later shapes cover earlier ones, so the order of the terms
 * matters.
 */
import { uncle, youngMan } from '../../art/cast';
import { goblin } from '../../art/creatures';
import { box, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { darker, lighter, shaded } from '../../art/palette';
import { person } from '../../art/people';
import { hung, PLACE, room, scenery, stood } from '../../art/places';
import { rug } from '../../art/places/home';
import { barrel } from '../../art/things/boxes';
import { loudspeaker } from '../../art/things/stage';
import { frame, stain, window } from '../../art/things/wall';
import { alone } from '../../art/worn';
import type { Picture } from '../../engine';
import { glassDoor, worn } from '../toolkit/families/rooms/template';

const SLIME = '#8ccf4d';
const BRICK = '#c96a4f';
const TEAL = '#4fb3ab';
/**
 * Shared by the cook's oven gloves, his boiled armour and the crayfish's feelers and tail, so that
 * the parts match when they are worn together.
 */
const RED = '#ee4a35';
/**
 * The skin of the soaked man and the default colour of the octopus's limbs; they have to be the
 * same for the limbs to look grown on.
 */
const PURPLE = '#a878dc';

// --- who lives here ---------------------------------------------------------------------------------------------------

export const inspector = goblin.with({ clothes: 'guard', colour: '#3f7f86', second: '#ffd23e', hat: 'guard', hatColour: '#2f5f66', skin: '#9ac25a' });

/**
 * The boiled cook is derived from him and names just what differs, so the oven gloves and the hair
 * style set here carry over.
 */
export const cook = youngMan.with({ clothes: 'apron', colour: '#f7f0e2', second: '#5a6f9a', gloves: ['oven', RED] });
/** Boiled, from his hair to his toes. */
export const boiled = cook.with({ skin: '#ff7a5f', hairColour: '#b8281f', clothes: 'armour', colour: RED, second: '#b8281f' });

export const plump = uncle.with({ clothes: 'trunks', colour: '#ff9f3c' });
/**
 * Differs from the plump man in nothing but the skin, so he is recognised as the same person.
 */
export const soaked = plump.with({ skin: PURPLE });

export const rocker = person({
  hair: 'crop',
  hairColour: '#2b2430',
  beard: 'fullBeard',
  clothes: 'vest',
  colour: '#2b2430',
  second: '#4a4358',
  coat: ['biker', '#3a3340'],
  skin: '#eeb98f',
});
/**
 * The coat has to be set to null, since the biker's jacket would otherwise be inherited from the
 * rocker and cover the uniform. The beard is left unmentioned and therefore stays.
 */
export const nurse = rocker.with({ clothes: 'nurse', colour: '#ff9fb8', second: '#ffffff', coat: null, hat: 'nurse', hatColour: '#ffffff' });

// --- a crayfish -------------------------------------------------------------------------------------------------------

const feelerWay = 'M0 0Q-16 -78 -62 -84Q-104 -84 -106 -36';
/**
 * The path bends to the left, so side 1 turns it over with scale(-1 1) and side -1 leaves it as it
 * is. Three strokes lie on one another: a dark one of 14, a red one of 9, which leaves 2.5 of dark
 * on either side, and a row of pale marks, one every 18 units.
 */
const feelerOf = (side: -1 | 1) =>
  `<g transform="scale(${-side} 1)">${line(feelerWay, '#a8281c', 14)}${line(feelerWay, RED, 9)}${line(feelerWay, '#ffb09a', 9, 'stroke-dasharray="1 17"')}</g>`;
/**
 * The roots are 26 to either side of the middle: side 1 starts at x 156 and reaches 262, side -1
 * starts at 104 and reaches -2.
 */
export const feelerWorn = (side: -1 | 1): Picture => worn(moved(130 + side * 26, 66, feelerOf(side)));
/**
 * Turns the right feeler back into one that bends left, so that it fits the sheet: from x 114 it
 * reaches 114 - 106 = 8. The replacement matches the exact text that feelerOf writes, and changes
 * nothing if that text is spelt differently.
 */
export const feeler = (): Picture => drawing(124, 108, moved(114, 98, feelerOf(1).replace('scale(-1 1)', 'scale(1 1)')));

/**
 * Five rings along a curve that first runs to the right and then climbs. Each is a dark oval with
 * a slightly smaller one on top, shifted by 3, which leaves a thicker dark edge on one side.
 */
const tailShapes = each(
  [
    [0, 0],
    [34, 12],
    [66, 8],
    [92, -12],
    [106, -42],
  ],
  ([x, y], i) => {
    // Each ring is turned 25 degrees further than the one before, from -8 to 92, so that they
    // follow the bend.
    const turn = -8 + i * 25;
    // The rings shrink towards the fan: 40, 36, 32, 28, 24.
    const r = 40 - i * 4;
    return moved(x, y, oval(0, 0, 24, r, '#a8281c') + oval(-3, 0, 20, r - 4, i % 2 ? '#ff6a50' : RED), `rotate(${-turn})`);
  },
);
/**
 * Each blade turns about its own foot, because its oval is centred 30 above the turning point and
 * is 32 high from middle to tip. The five spread evenly in steps of 28 degrees.
 */
const fan = each([-56, -28, 0, 28, 56], (turn) =>
  moved(108, -62, oval(0, -30, 13, 32, '#a8281c') + oval(0, -30, 9, 28, '#ff8a6f'), `rotate(${turn})`),
);
/**
 * The fan comes first, so that the last ring covers the point where the blades meet.
 */
const tailOf = fan + tailShapes;
export const tailWorn = (): Picture => worn(moved(150, 296, tailOf, 'scale(.82)'));
/**
 * The shift by 124 brings the tip of the middle blade, at -62 - 30 - 32 = -124, exactly to the
 * upper edge of the sheet.
 */
export const tail = (): Picture => drawing(200, 176, moved(34, 124, tailOf)).sized(120);

/**
 * The soup's oval is 8 narrower on each side than the dark one beneath it, and that difference is
 * the rim of the pot. The peppers and the drops of fat come last, so they float on it.
 */
export const redSoup = (): Picture =>
  drawing(
    170,
    130,
    box(4, 54, 24, 18, 8, '#3a3340') +
      box(142, 54, 24, 18, 8, '#3a3340') +
      shape('M18 44H152Q156 124 130 126H40Q14 124 18 44Z', '#4a4f66') +
      shape('M18 44H60Q54 124 66 126H40Q14 124 18 44Z', '#626a86') +
      oval(85, 44, 68, 20, '#2f3344') +
      oval(85, 44, 60, 15, '#e8301c') +
      oval(66, 41, 15, 4, '#ff7a4a') +
      `<g transform="translate(88 26) rotate(20)">${inset(icon('hot-pepper'), -14, -14, 30)}</g>${inset(icon('hot-pepper'), 44, 26, 26)}` +
      dot(112, 46, 5, '#ffb04a') +
      dot(76, 50, 4, '#ffb04a'),
  );
export const steam = (): Picture =>
  drawing(90, 70, line('M20 64Q6 48 20 34T20 6M46 64Q32 48 46 34T46 6M72 64Q58 48 72 34T72 6', '#ffffff', 8, 'opacity=".7"'));

// --- an octopus -------------------------------------------------------------------------------------------------------

const suckers = (d: string) => line(d, '#ecd6ff', 7, 'stroke-dasharray="1 17"');
/**
 * The underlying stroke is 6 wider than the arm, which leaves an outline of 3 on either side: an
 * arm of 26 lies on one of 32. All three strokes must use the same path.
 */
const arm = (d: string, width: number, colour = PURPLE) => line(d, shaded(colour, 0.25), width + 6) + line(d, colour, width) + suckers(d);
/**
 * Goes from back to front: the darker outer pair, the inner pair, the single leg in the middle.
 * The broad shape at the end hides the places where the five begin.
 */
export const octopusLegs = (): Picture =>
  worn(
    arm('M150 280Q210 300 214 350Q214 378 250 366', 26, darker(PURPLE, 0.12)) +
      arm('M110 280Q50 300 46 350Q46 378 10 366', 26, darker(PURPLE, 0.12)) +
      arm('M144 284Q176 320 172 352Q176 378 204 374', 27) +
      arm('M116 284Q84 320 88 352Q84 378 56 374', 27) +
      arm('M130 286Q140 330 128 356Q120 380 100 376', 28) +
      shape('M84 262Q130 246 176 262Q186 300 166 312Q130 322 94 312Q74 300 84 262Z', PURPLE),
  );
/**
 * Here the body comes first and the arms last, so that they cross in front of it. They mirror each
 * other about x = 130, starting at 92 and 168.
 */
export const octopusArms = (): Picture =>
  worn(
    shape('M100 210Q130 218 160 210Q190 226 184 282Q130 300 76 282Q70 226 100 210Z', PURPLE) +
      oval(130, 258, 34, 30, lighter(PURPLE, 0.45)) +
      arm('M168 230Q222 244 226 190Q230 156 206 160', 21) +
      arm('M92 230Q38 244 34 190Q30 156 54 160', 21),
  );

/**
 * Drawn in the coordinates of the worn sheet, with the eyes 30 to either side of 130. The head
 * rises to y -42, above zero, so any use outside that sheet has to shift it.
 */
const octopusShapes =
  arm('M66 112Q40 140 52 176Q56 196 38 196', 15) +
  arm('M194 112Q220 140 208 176Q204 196 222 196', 15) +
  shape('M56 118Q30 -38 130 -42Q230 -38 204 118Q186 92 160 106Q130 88 100 106Q74 92 56 118Z', PURPLE) +
  oval(92, 6, 14, 22, '#ffffff', 'opacity=".35" transform="rotate(24 92 6)"') +
  each([100, 160], (x) => dot(x, 52, 20, '#ffffff') + dot(x + 4, 56, 10, '#2b2430') + dot(x, 51, 4, '#ffffff')) +
  line('M118 80Q130 90 142 80', '#6b3f9a', 5) +
  dot(172, 10, 7, lighter(PURPLE, 0.4)) +
  dot(150, -18, 5, lighter(PURPLE, 0.4));
export const octopusWorn = (): Picture => worn(octopusShapes);
/**
 * The shift by 50 takes the top of the head from -42 to 8, and the one by -25 brings the arms,
 * from 38 to 222, to between 13 and 197, inside the 210 of the sheet.
 */
export const octopus = (): Picture => drawing(210, 256, moved(-25, 50, octopusShapes)).sized(96);

/** As it came out of the parcel. */
const dried = (d: string) => line(d, '#8a6a4a', 13) + line(d, '#b08a5f', 8) + line(d, '#d9bd94', 5, 'stroke-dasharray="1 12"');
/**
 * Seven thin legs, 14 apart, from x 88 to 172. Neighbours curl to opposite sides by the parity of
 * i, and the band drawn last covers their upper ends.
 */
export const driedLegs = (): Picture =>
  worn(
    each([-42, -28, -14, 0, 14, 28, 42], (x, i) => dried(`M${130 + x} 278q${i % 2 ? 8 : -8} 14 0 26t${i % 2 ? 5 : -5} 24`)) +
      line('M86 276Q130 288 174 276', '#8a6a4a', 14),
  );
export const driedArms = (): Picture =>
  worn(dried('M98 214Q84 240 96 262') + dried('M162 214Q176 240 164 262') + line('M98 214Q130 232 162 214', '#8a6a4a', 9));

/**
 * The glass is drawn twice along one path: first as a pale filling under the water, and at the end
 * as an outline, which would lose its inner edge if the water came after it.
 */
export const water = (): Picture =>
  drawing(
    84,
    110,
    shape('M8 6H76L68 100Q42 110 16 100Z', '#e6f6ff', 'opacity=".9"') +
      shape('M12 34Q28 26 42 34T72 34L67 97Q42 106 17 97Z', '#4fb4f0') +
      line('M22 16L28 84', '#ffffff', 7, 'opacity=".8"') +
      line('M8 6H76L68 100Q42 110 16 100Z', '#8fc0dc', 4),
  );

// --- a nurse ------------------------------------------------------------------------------------------------------------

/** Never cut since he has had a band. */
export const mane = (): Picture =>
  worn(
    shape(
      'M76 262Q40 268 34 226Q6 210 16 176Q-10 146 10 116Q-8 78 22 56Q16 18 54 10Q66 -24 104 -18Q130 -42 156 -18Q194 -24 206 10Q244 18 238 56Q268 78 250 116Q270 146 244 176Q254 210 226 226Q220 268 184 262Q196 220 190 176Q196 120 164 104Q130 118 96 104Q64 120 70 176Q64 220 76 262Z',
      '#2b2430',
    ) +
      line('M46 60Q30 130 50 214M84 8Q56 50 52 110M176 8Q204 50 208 110M214 60Q230 130 210 214M130 -8Q116 30 120 84', '#5a4f66', 6) +
      line('M66 100Q130 72 194 100', '#e8404a', 13),
  );

/**
 * Square ends make it look like cut cloth. The grey stroke is 4 wider than the white one, which
 * gives a border of 2 along both sides.
 */
const gauze = (d: string) => line(d, '#c9bda8', 21, 'style="stroke-linecap:butt"') + line(d, '#fffdf6', 17, 'style="stroke-linecap:butt"');
/**
 * The strips cross one another, so the later ones seem to be wound over the earlier. The forked
 * loose end is last and lies on top of them all.
 */
export const bandages = (): Picture =>
  worn(
    gauze('M70 118Q130 86 190 112') +
      gauze('M68 102Q130 118 192 100') +
      gauze('M190 116Q176 150 142 166') +
      gauze('M70 186Q130 218 190 182') +
      gauze('M72 170Q96 196 128 208') +
      shape('M178 178L214 206L204 214L212 224L170 196Z', '#fffdf6'),
  );

/**
 * The inner svg cuts out a square of 220 that starts at 20, 20 and enlarges it to 230, by about
 * 1.05. The nurse goes in at 0, 0 and the bandages at -60, -60; that difference keeps the worn
 * sheet in register with the figure.
 */
export const portraitOfNurse = (): Picture =>
  drawing(230, 230, `<svg width="230" height="230" viewBox="20 20 220 220">${inset(nurse.whole(), 0, 0)}${inset(bandages(), -60, -60)}</svg>`);

/**
 * The torn strip hangs from the body of the roll, and its zigzag is the lower edge of the shape
 * itself. The round end is drawn after both, so it covers their left-hand edges.
 */
export const paperRoll = (): Picture =>
  drawing(
    100,
    90,
    shape('M24 12H74Q92 12 92 44Q92 76 74 76H24Z', '#eee6d8') +
      shape('M24 76H74V88L64 82L54 89L44 82L34 89L24 84Z', '#fffdf6') +
      oval(26, 44, 20, 32, '#fffdf6') +
      oval(26, 44, 8, 13, '#b98a5f') +
      line('M50 14V74M70 14V74', '#d9cfbd', 3, 'stroke-dasharray="5 5"'),
  );

// --- rooms --------------------------------------------------------------------------------------------------------------

export const tag = (width: number): Picture => drawing(width, 36, box(0, 3, width, 33, 6, '#b98a58') + box(0, 0, width, 32, 6, '#fff8e8'));

/** A string of chillies, or of whatever else is dried. */
const strung = (thing: Picture, count: number): Picture =>
  drawing(
    60,
    count * 34 + 20,
    line(`M30 0V${count * 34}`, '#8a5a3a', 4) + each(count, (i) => moved(30, 24 + i * 34, inset(thing, -20, -20, 40), `rotate(${i % 2 ? 34 : -34})`)),
  );
/**
 * The jars stand on the board: 26 + 58 is 84, where the board begins. They are 56 apart and 44
 * wide, which leaves gaps of 12.
 */
const jars = (): Picture =>
  drawing(
    230,
    100,
    box(0, 84, 230, 16, 6, '#8f5429') +
      each(
        [
          ['#e8505b', 10],
          ['#ffb938', 66],
          ['#7fb84a', 122],
          ['#6b4a8a', 178],
        ],
        ([colour, x]) => box(x, 26, 44, 58, 9, colour) + box(x + 5, 14, 34, 15, 4, '#e9dcc4') + box(x + 7, 42, 30, 24, 3, '#fff8e8'),
      ),
  );

export const kitchen = (): Picture =>
  room({
    wall: '#dd9379',
    floor: '#b67a5c',
    paper: 'bricks',
    skirting: '#8f4f3c',
    at: [
      hung(window('night', { frame: '#f0d9b8' }), 62, 336, 0.86),
      hung(strung(icon('hot-pepper'), 5), 186, 352, 0.9),
      hung(strung(icon('garlic'), 4), -52, 368, 0.8),
      hung(stain('#b8614a', 150, 6), 150, 60),
    ],
    near: [stood(rug('#7fb84a', 380), 62, 1, -380)],
  });
export const jarShelf = jars;

/**
 * The opening is 142 by 172 and starts at 14, 14. The doors are a separate picture and have to be
 * larger than that to shut it.
 */
export const cupboard = (): Picture =>
  drawing(
    170,
    210,
    box(0, 0, 170, 206, 12, '#6f9a3f') +
      box(14, 14, 142, 172, 6, '#3f4a2c') +
      box(14, 128, 142, 9, 0, '#6f9a3f') +
      box(10, 200, 26, 10, 3, '#4a6a2c') +
      box(134, 200, 26, 10, 3, '#4a6a2c'),
  );
/**
 * Overlaps the opening by 4 on each side when centred: 150 against 142, and 180 against 172. The
 * two leaves of 73 leave a slit of 4 between them, and the knobs sit 11 to either side of its
 * middle.
 */
export const cupboardDoor = (): Picture =>
  drawing(
    150,
    180,
    box(0, 0, 73, 180, 6, SLIME) +
      box(77, 0, 73, 180, 6, SLIME) +
      box(11, 14, 51, 152, 6, lighter(SLIME, 0.25)) +
      box(88, 14, 51, 152, 6, lighter(SLIME, 0.25)) +
      dot(64, 92, 6, '#ffd23e') +
      dot(86, 92, 6, '#ffd23e'),
  );

/**
 * The inspector himself with a crown in place of his cap, so a change to his looks changes the
 * portrait too. At 140 by 150 it is larger than the hole of 130 by 130.
 */
export const portrait = (): Picture => frame(inspector.with({ hat: 'crown', hatColour: '#ffc83d' }).bust('smug'), 140, 150, '#8f5429');
export const secretHole = (): Picture =>
  drawing(
    130,
    130,
    shape('M12 34L40 8L84 12L120 40L114 92L78 122L34 114L8 80Z', '#8f4a38') +
      shape('M24 42L46 22L80 26L106 48L100 86L74 108L40 102L22 76Z', '#4a2a28'),
  );

/**
 * The flames stand on the lower edge of the glowing window, 56 + 40 = 96, and are drawn after it.
 */
export const stove = (): Picture =>
  drawing(
    190,
    140,
    box(0, 0, 190, 130, 12, '#e9dcc4') +
      box(0, 0, 190, 26, 10, '#5a5f76') +
      box(24, 46, 142, 70, 10, '#3a3f52') +
      box(34, 56, 122, 40, 6, '#ff9f3c') +
      shape('M50 96Q56 70 66 84Q74 58 86 80Q96 62 106 84Q120 66 132 96Z', '#ffe05c') +
      box(14, 128, 24, 12, 3, '#3a3f52') +
      box(152, 128, 24, 12, 3, '#3a3f52'),
  );

/** For umbrellas, and for what looks like one. */
export const stand = (): Picture =>
  drawing(
    110,
    120,
    shape('M8 10H102L92 116H18Z', '#4f7f9a') +
      shape('M8 10H38L36 116H18Z', '#6a9ab4') +
      oval(55, 12, 47, 11, '#2f4f66') +
      line('M13 50H97M16 88H94', '#ffd23e', 7),
  );

/**
 * Takes the chances in pairs, which is why twice the count is asked for: an even place gives x and
 * the size, the odd one after it gives y and draws nothing itself. A chance of 0.5 puts a bubble
 * at x 360 with a radius of 12, so bubbles grow larger towards the right. An even place has a
 * successor in the list, so the 0 is just for the type.
 */
const bubbles = (count: number, seed: number) =>
  each(scattered(count * 2, seed), (chance, i, all) =>
    i % 2 ? '' : dot(20 + chance * 680, 80 + (all[i + 1] ?? 0) * 820, 6 + chance * 12, '#ffffff', 'opacity=".35"'),
  );
/**
 * The finished room is set into a second scene at 0, 0, so that the bubbles and the puddles can
 * lie over everything in it. porthole is declared further down, which works because this runs when
 * it is called, not on loading.
 */
export const bathroom = (): Picture =>
  scenery(
    inset(
      room({
        wall: '#7fccc4',
        floor: '#e6eddc',
        paper: 'tiles',
        ground: 'tiles',
        skirting: '#3f8f8a',
        at: [hung(porthole(), 62, 336), hung(stain('#5fb0a8', 150, 4), 120, 70)],
      }),
      0,
      0,
    ) +
      bubbles(16, 9) +
      oval(430, 1200, 190, 34, '#a9dff0') +
      oval(150, 1300, 90, 18, '#a9dff0'),
  );
/**
 * The eight bolts sit 45 degrees apart on a circle of 77, halfway between the pane's radius of 66
 * and the frame's of 88.
 */
const porthole = (): Picture =>
  drawing(
    180,
    180,
    dot(90, 90, 88, '#c98a4f') +
      dot(90, 90, 66, '#2f6f9a') +
      shape('M26 106Q60 90 90 106T154 104Q146 156 90 156Q36 156 26 106Z', '#3f8fb8') +
      inset(icon('tropical-fish'), 56, 52, 60) +
      each(8, (i) => dot(90 + 77 * Math.cos((i * Math.PI) / 4), 90 + 77 * Math.sin((i * Math.PI) / 4), 6, '#8f5429')),
  );
/**
 * The sand ends at 158, level with the bottom of the water, 34 + 124. The lid comes after the
 * glass and hides its upper edge.
 */
export const tank = (): Picture =>
  drawing(
    200,
    170,
    box(0, 10, 200, 156, 12, '#d8f4ff') +
      box(8, 34, 184, 124, 6, '#5fb8e8') +
      shape('M8 136Q60 118 110 138T192 132V158H8Z', '#f0d39a') +
      line('M30 140Q20 116 32 100T28 66M170 138Q182 110 168 92', '#3f9a5a', 8) +
      box(0, 0, 200, 18, 6, '#3f6f8a') +
      line('M24 50V108', '#ffffff', 8, 'opacity=".6"'),
  );
/**
 * 10 narrower than the tank, which therefore juts out by 5 on each side when centred. The crossbar
 * runs from the outer edge of one leg to that of the other, 14 to 176.
 */
export const tankStand = (): Picture =>
  drawing(
    190,
    100,
    box(0, 0, 190, 18, 6, '#c98a4f') + box(14, 18, 18, 82, 4, '#a86f3a') + box(158, 18, 18, 82, 4, '#a86f3a') + box(14, 60, 162, 12, 3, '#a86f3a'),
  );
export const flippers = (): Picture => alone('shoes', { shoes: ['flippers', '#ff9f3c'] }, 120);
export const parcel = (): Picture =>
  drawing(
    190,
    150,
    shape('M6 46L-2 8L60 30ZM184 46L192 8L130 30Z', '#c98f52') +
      box(6, 44, 178, 104, 6, '#d9a468') +
      box(20, 34, 150, 14, 3, '#8a5f38') +
      box(38, 66, 114, 66, 6, '#fff8e8'),
  );
export const bathStool = (): Picture =>
  drawing(
    130,
    96,
    box(0, 0, 130, 20, 10, '#ffd36e') + shape('M18 20H36L26 96H8ZM94 20H112L122 96H104Z', '#e0a63f') + box(24, 54, 82, 10, 4, '#e0a63f'),
  );

export const rehearsal = (): Picture =>
  room({
    wall: '#a9cf72',
    floor: '#7a6a8c',
    paper: 'stripes',
    skirting: '#5f7f3a',
    at: [hung(poster('#2b2430', icon('skull')), 20, 356), hung(poster('#e8404a', icon('guitar')), 134, 350)],
    near: [stood(loudspeaker(), -320, 0.7, -250), stood(rug('#4a3f66', 400), 62, 1, -386)],
  });
/**
 * The sheet is 100 by 136 because the shadow is shifted by 4 and 6 from a poster of 96 by 130.
 * Picture and lines are centred on the poster, not on the sheet: 14 + 68 + 14 and 26 + 44 + 26
 * both make 96.
 */
const poster = (colour: string, on: Picture): Picture =>
  drawing(
    100,
    136,
    box(4, 6, 96, 130, 3, '#000000', 'opacity=".15"') +
      box(0, 0, 96, 130, 3, colour) +
      inset(on, 14, 16, 68) +
      box(14, 96, 68, 9, 3, '#fff8e8') +
      box(26, 111, 44, 7, 3, '#fff8e8'),
  );
export const hanger = (): Picture => drawing(120, 44, line('M60 22V12Q60 2 70 4M60 22L14 40H106Z', '#8b93a7', 6));
export const amplifier = (): Picture =>
  drawing(
    180,
    170,
    box(0, 0, 180, 166, 12, '#2b2430') +
      box(10, 10, 160, 30, 5, '#d9a53a') +
      each([26, 50, 74, 98], (x) => dot(x, 25, 8, '#2b2430')) +
      dot(152, 25, 6, '#ff5f5f') +
      box(14, 50, 152, 106, 8, '#4a4358') +
      dot(90, 103, 44, '#2b2430') +
      dot(90, 103, 30, '#5a5070') +
      dot(90, 103, 12, '#2b2430'),
  );
/**
 * The stands come first, so the cymbals and the drums cover them. The face of 56 is set at 87, 82,
 * which puts its middle at 115, 110, the middle of the big drum.
 */
export const drumKit = (): Picture =>
  drawing(
    230,
    170,
    line('M30 40V164M200 40V164', '#8b93a7', 6) +
      oval(30, 36, 34, 9, '#ffd23e') +
      oval(200, 36, 34, 9, '#ffd23e') +
      box(56, 36, 50, 42, 8, '#e8404a') +
      box(124, 36, 50, 42, 8, '#e8404a') +
      box(54, 32, 54, 10, 5, '#f4f4f7') +
      box(122, 32, 54, 10, 5, '#f4f4f7') +
      dot(115, 110, 56, '#b8283a') +
      dot(115, 110, 47, '#fff8e8') +
      inset(icon('star-struck'), 87, 82, 56),
  );
/**
 * Nails hold three of its four corners, and the missing one at the lower right shows that it can
 * be lifted. It spans 214, from x 4 to 218, the same width as the hole.
 */
export const loosePlank = (): Picture =>
  drawing(
    220,
    84,
    shape('M4 12L212 2L218 72L10 82Z', '#c9a06a') +
      shape('M10 82L218 72V78L10 84Z', '#8f6a3f') +
      line('M24 30L196 22M30 58L120 54M150 52L200 50', '#a8804f', 4) +
      dot(22, 22, 5, '#5a5f76') +
      dot(26, 70, 5, '#5a5f76') +
      dot(204, 14, 5, '#5a5f76'),
  );
export const floorHole = (): Picture => drawing(214, 84, box(0, 0, 214, 84, 8, '#4a3f5c') + box(8, 8, 198, 70, 5, '#2b2436'));

// --- doors and what is behind them ----------------------------------------------------------------------------------------

const slime = (colour: string) =>
  shape('M14 12H186V40Q178 66 168 42Q158 30 150 46Q140 88 128 50Q118 32 106 44Q92 60 84 40Q70 30 62 52Q50 84 40 46Q30 34 24 50Q16 56 14 44Z', colour);
/**
 * A single string for both outer doors, so their scratches are identical. At an opacity of .28 the
 * colour of the door shows through.
 */
const claws = line('M66 232L54 300M92 228L82 312M118 232L110 304', '#000000', 7, 'opacity=".28"');
/**
 * Gives three new pictures on each call, in a fixed order. The middle one has paler slime and no
 * scratches.
 */
export const doors = (): Picture[] => [
  glassDoor('#9a4a3c', slime(SLIME) + claws),
  glassDoor('#3f8f8a', slime('#a9e07a')),
  glassDoor('#7a5a9a', slime(SLIME) + claws),
];
export const plate = (): Picture => drawing(150, 50, box(0, 4, 150, 46, 10, '#4a6a2c') + box(0, 0, 150, 44, 10, '#d9f0a8'));

export const corridor = (): Picture =>
  drawing(
    200,
    350,
    box(0, 0, 200, 350, 0, '#3f5a5c') +
      box(0, 300, 200, 50, 0, '#2f4446') +
      dot(100, 40, 60, '#d9f08a', 'opacity=".25"') +
      dot(100, 20, 14, '#f4ffc0') +
      line('M20 80V290M180 80V290', '#4f7072', 8),
  );

/** The house at night: behind every window somebody else. */
export const lodgingHouse = (): Picture => {
  // Counts along the rows, three to each: i = 4 is column 1 of row 1 and gives 96 + 196 = 292 and
  // 330 + 220 = 550.
  const at = (i: number) => [96 + (i % 3) * 196, 330 + Math.floor(i / 3) * 220] as const;
  // Nine fill three rows. A tenth would open a fourth at y 990, down where the front door begins
  // at 1010.
  const lodgers = [
    icon('octopus'),
    icon('ghost'),
    icon('ogre'),
    icon('bat'),
    icon('lobster'),
    icon('alien-monster'),
    icon('spider'),
    icon('goblin'),
    icon('crocodile'),
  ];
  // The second circle has the colour of the sky and is shifted over the first, which leaves a
  // crescent moon; it has to change whenever the sky does. The ground is drawn after the door and
  // covers its last 10 units, from 1290 on.
  return scenery(
    box(0, 0, PLACE.width, PLACE.height, 0, '#22324a') +
      dot(600, 130, 62, '#f4ffc0') +
      dot(578, 118, 54, '#22324a') +
      shape('M40 250L360 150L680 250V1300H40Z', darker(BRICK, 0.25)) +
      shape('M20 258L360 140L700 258L700 290L360 174L20 290Z', SLIME) +
      each(lodgers, (lodger, i) => {
        // The corner of the pane. The frame reaches 8 beyond it on every side, and the lodger is
        // centred in its width: 16 + 98 + 16 = 130.
        const [x, y] = at(i);
        return (
          box(x - 8, y - 8, 146, 166, 10, '#5a2f2a') +
          box(x, y, 130, 150, 6, i % 4 === 1 ? '#f4e08a' : '#ffd05c') +
          inset(lodger, x + 16, y + 40, 98) +
          box(x - 14, y + 150, 158, 16, 6, SLIME)
        );
      }) +
      box(280, 1010, 160, 290, 10, '#3f2a2a') +
      box(294, 1024, 132, 276, 6, TEAL) +
      box(0, 1290, PLACE.width, 500, 0, '#3a4a3f') +
      oval(360, 1300, 360, 22, '#4f6a4a'),
  );
};
/**
 * The dark box lies 10 lower than the bright one and shows beneath it as a thick lower edge.
 */
export const banner = (): Picture =>
  drawing(
    384,
    130,
    box(0, 10, 384, 120, 16, '#8f1f1c') + box(0, 0, 384, 118, 16, '#e0352c') + box(12, 12, 360, 94, 10, 'none', 'stroke="#ffe27a" stroke-width="4"'),
  );

// --- endings --------------------------------------------------------------------------------------------------------------

export const feast = (): Picture =>
  drawing(
    330,
    170,
    oval(165, 70, 160, 44, '#8f5429') +
      oval(165, 60, 160, 44, '#c98a4f') +
      box(140, 96, 50, 70, 8, '#8f5429') +
      oval(165, 56, 96, 26, '#ffffff') +
      each(
        [
          [96, 14, -20],
          [150, 4, 10],
          [196, 16, 30],
          [130, 26, -8],
        ],
        ([x, y, turn]) => `<g transform="rotate(${turn} ${x + 26} ${y + 26})">${inset(icon('lobster'), x, y, 54)}</g>`,
      ) +
      inset(icon('cup-with-straw'), 32, 26, 48) +
      inset(icon('cup-with-straw'), 252, 26, 48),
  );
/** Whoever was found out has to wash all the plates of the house. */
export const washtub = (): Picture =>
  drawing(
    300,
    210,
    each(6, (i) => oval(252, 44 - i * 8, 40, 9, i % 2 ? '#ffffff' : '#cfe3f5')) +
      shape('M20 60H280L256 192Q254 202 244 202H56Q46 202 44 192Z', '#3f9fd0') +
      shape('M20 60H70L84 202H56Q46 202 44 192Z', '#6fbfe8') +
      box(8, 48, 284, 24, 12, '#2f7fb0') +
      each(
        [
          [40, 44, 22],
          [78, 34, 28],
          [122, 40, 24],
          [164, 32, 30],
          [206, 42, 24],
          [240, 46, 18],
        ],
        ([x, y, r]) => dot(x, y, r, '#ffffff') + dot(x - r * 0.3, y - r * 0.3, r * 0.3, '#cfeaf8'),
      ),
  );
/**
 * The shared barrel itself under another name, so whatever changes it there changes it here.
 */
export const keg = barrel;
