/*
 * Draws the people, props, rooms, doors and endings of a level with three halls: a pharaoh's, a
 * hopping corpse's and a witch's. People are derived from one another, so a later look keeps the
 * hair and build of the earlier one unless it says otherwise. Things worn are drawn in the
 * coordinates of the standing figure, whose middle is at x 130, while the same things lying loose
 * get small drawings of their own. Most pictures are functions that draw on each call; the figures
 * and shared shapes are made on loading and must stand above what uses them at that time.
 */
import { boy, girl } from '../../art/cast';
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { darker, lighter } from '../../art/palette';
import { person } from '../../art/people';
import { hung, PLACE, room, stood } from '../../art/places';
import { rug } from '../../art/places/home';
import { cobweb, frame, window } from '../../art/things/wall';
import { alone } from '../../art/worn';
import type { Picture } from '../../engine';
import { glassDoor, type Wish, worn } from '../toolkit/families/rooms/template';

/**
 * Colours used in more than one place, so that a thing and its surroundings agree, such as the
 * green of the brew, the kitchen rug and the spell.
 */
const SAND = '#e9c98c';
const GOLD = '#ffc83d';
const NIGHT = '#2f3f7a';
const LAPIS = '#2f5fc0';
const PURPLE = '#7a4fb0';
const VIOLET = '#4a3a6b';
const GREEN = '#8fd04a';

/**
 * Size of a full-screen place, for the two backdrops drawn by hand below.
 */
const { width: WIDTH, height: HEIGHT } = PLACE;

// --- who works here ---------------------------------------------------------------------------------------------------

export const manager = person({ hair: 'undercut', clothes: 'hoodie', colour: '#ff8a3c', second: '#46557a', hat: 'headphones', hatColour: '#3a3340' });

export const boss = person({
  hair: 'slick',
  belly: true,
  beard: 'chinMoustache',
  clothes: 'fur',
  colour: '#6a4a5a',
  second: '#3a3340',
  hat: 'fedora',
  hatColour: '#3f2a3a',
  necklace: ['gold', GOLD],
});

/** He has just come out of the shower. */
export const bather = person({ hair: 'spiky', clothes: 'bathrobe', colour: '#6fc0e8', skin: '#e8b083' });
/** Without the slippers that come with the bathrobe. */
export const barefoot = bather.with({ clothes: 'underwear', colour: '#e8b083' });
/**
 * Cut from the figure itself and therefore a fit for barefoot, who has the same build. The cast
 * relies on bather having clothes.
 */
export const bathrobe = (): Picture => bather.piece('clothes', 'standing') as Picture;
/**
 * The same man in paler skin and the colours of linen. His head is not swathed, which is why the
 * wish card can put the bather's own head on this body.
 */
export const mummy = bather.with({ clothes: 'underwear', colour: '#f4ead2', second: '#d9c9a4', skin: '#efe3c8' });

/** She cannot stand still. */
export const dancer = person({ woman: true, hair: 'slick', rearHair: 'ponytail', clothes: 'tracksuit', colour: '#ff5f7f', second: '#ffffff' });
/**
 * Built on dancer, and undead in turn on this, so a change to her hair or build reaches all three.
 */
export const official = dancer.with({ clothes: 'royal', colour: '#2f4a86', second: '#d8a53a', hat: 'mandarin', hatColour: '#24212c' });
export const undead = official.with({ skin: '#a9d0b4', extras: ['darkRings'], eyeColour: '#b8202c' });

/** A kind old lady, one would say. */
export const granny = person({
  woman: true,
  hair: 'curls',
  hairColour: '#cfc9dc',
  clothes: 'jumper',
  colour: '#ff9fb8',
  second: '#8a6a9a',
  extras: ['wrinkles', 'glasses'],
});
/**
 * Still without hat and necklace, because both are props that the player adds.
 */
export const witch = granny.with({ clothes: 'robe', colour: VIOLET, second: '#b08fe0' });
/**
 * The finished witch. Hat and necklace are cut out of her, so they sit right on the plain one.
 */
const hatted = witch.with({ hat: 'witch', hatColour: '#3f3060', necklace: ['jewel', '#f0203f'] });

// --- a pharaoh ----------------------------------------------------------------------------------------------------------

const winding = '#cdbb93';
/**
 * Only the loose ends and creases over the body, since the linen colour itself comes from mummy.
 * The short strokes beyond x 84 and 176 lie on the arms, and the shape at the end is a hanging
 * strip.
 */
export const windings = (): Picture =>
  worn(
    line(
      'M94 222L166 236M90 240L168 228M92 254L168 268M94 274L166 260M92 288L168 296M100 310L122 316M100 330L122 324M102 344L122 348M138 316L160 310M138 324L160 330M138 348L158 344M84 246L72 240M80 262L68 258M78 278L66 274M176 246L188 240M180 262L192 258M182 278L194 274',
      winding,
      5,
    ) + shape('M160 292L184 320L176 336L168 322L156 330Z', '#efe3c8'),
  );

/**
 * Shoes are added just to cut them out; bather himself has none.
 */
export const sneakers = (): Picture => bather.with({ shoes: ['sneakers', '#ff3f7f'] }).piece('shoes', 'standing') as Picture;

/**
 * Seven strands that leave the head 6 apart and fan out until the outer ones end at x plus and
 * minus spread. With x 55 and spread 44, as in the mop, the ends reach from 11 to 99 and stay
 * inside its width of 110. The remainder of a negative odd number is -1, which also counts as
 * true, so the two colours alternate on the left as on the right.
 */
const strands = (x: number, y: number, spread: number, length: number) =>
  each([-3, -2, -1, 0, 1, 2, 3], (i) =>
    line(`M${x + i * 6} ${y}Q${x + i * 9} ${y + length / 2} ${x + (i * spread) / 3} ${y + length}`, i % 2 ? '#dfe8ef' : '#ffffff', 9),
  );
export const mop = (): Picture =>
  drawing(110, 220, box(49, 0, 12, 130, 6, '#d99a5f') + box(24, 118, 62, 18, 7, '#e8505b') + strands(55, 138, 44, 70));
/** The other way up, it is the staff of a king. */
export const staff = (): Picture =>
  worn(
    `<g transform="rotate(180 196 230)">${box(190, 110, 12, 190, 6, GOLD)}${box(168, 288, 56, 16, 7, LAPIS)}${strands(196, 306, 40, 56)}</g>` +
      each([190, 220, 250, 280], (y) => box(189, y, 14, 8, 2, LAPIS)) +
      dot(186, 294, 11, '#efe3c8'),
  );

/**
 * Outline of the cloth with the face left open between about 78 and 182. It serves twice, as the
 * filled shape and as the edge at which the stripes are cut.
 */
const cloth = 'M130 24Q212 24 206 112L228 232Q200 250 176 234L182 150Q184 84 130 82Q76 84 78 150L84 234Q60 250 32 232L54 112Q48 24 130 24Z';
/**
 * The stripes start outside the cloth, at x 20 and 240 for example, and the clip path trims them
 * to its edge. The brow band and the snake are drawn after the clipped group, so they may reach
 * beyond the cloth.
 */
const nemes =
  shape(cloth, GOLD) +
  `<defs><clipPath id="nemes"><path d="${cloth}"/></clipPath></defs><g clip-path="url(#nemes)">${line('M20 60L100 90M20 88L90 116M16 118L86 144M16 148L86 172M16 178L86 200M16 208L86 228M240 60L160 90M240 88L170 116M244 118L174 144M244 148L174 172M244 178L174 200M244 208L174 228M92 14L104 90M168 14L156 90M130 10V80', LAPIS, 10)}</g>` +
  line('M76 106Q130 66 184 106', '#e0a020', 13) +
  line('M130 84Q112 62 124 44Q136 34 140 48Q142 60 130 60', '#3f9a5a', 9) +
  dot(133, 45, 3, '#ffffff');
export const headdressOn = (): Picture => worn(nemes);
/**
 * The same shape moved to the corner of a smaller sheet: its left edge goes from 32 to 7 and its
 * right edge from 228 to 203, inside a width of 210.
 */
export const headdress = (): Picture => drawing(210, 240, moved(-25, -14, nemes)).sized(116);
export const bust = (): Picture =>
  drawing(
    120,
    150,
    box(20, 118, 80, 30, 5, '#b98a4f') +
      box(30, 96, 60, 24, 4, '#d9ac6a') +
      shape('M60 4Q96 6 92 50Q90 88 60 92Q30 88 28 50Q24 6 60 4Z', '#d9ac6a') +
      line('M44 46h10M66 46h10M50 70Q60 76 70 70', '#8f6a38', 5),
  );

// --- a hopping corpse -----------------------------------------------------------------------------------------------------

export const mandarinHat = (): Picture => alone('hat', { hat: 'mandarin', hatColour: '#24212c' }, 130);
/**
 * Taken from the dressed official, so it sits on the heads of dancer and undead alike, who share
 * her build.
 */
export const hatOn = (): Picture => official.piece('hat', 'standing') as Picture;
/**
 * The colours repeat those of official and have to be changed together with them, or the robe
 * would change colour when put on.
 */
export const robe = (): Picture => alone('clothes', { clothes: 'royal', colour: '#2f4a86', second: '#d8a53a' }, 140);
/**
 * A paper charm 34 wide and 84 high with its writing, measured from the corner at x, y, so that
 * one drawing does for both the worn and the loose one.
 */
const slip = (x: number, y: number) =>
  box(x, y, 34, 84, 3, '#ffd84a') +
  line(
    `M${x + 17} ${y + 8}V${y + 76}M${x + 8} ${y + 20}H${x + 26}M${x + 9} ${y + 38}Q${x + 17} ${y + 30} ${x + 25} ${y + 38}T${x + 9} ${y + 56}`,
    '#d8352c',
    4,
  );
/**
 * At 113 the slip, 34 wide, has its middle at 130, the middle of the face.
 */
export const slipOn = (): Picture => worn(slip(113, 76));
/**
 * A margin of 7 at the sides and 8 above and below makes the sheet 48 by 100.
 */
export const slipAlone = (): Picture => drawing(48, 100, slip(7, 8)).sized(66);
/**
 * Skin and eyes have the colours of undead, so the mask foretells the face she will have.
 */
export const mask = (): Picture =>
  drawing(
    110,
    126,
    shape('M55 4Q106 6 102 62Q98 108 55 122Q12 108 8 62Q4 6 55 4Z', '#a9d0b4') +
      oval(34, 58, 17, 12, '#5b4f7a') +
      oval(76, 58, 17, 12, '#5b4f7a') +
      dot(34, 57, 7, '#b8202c') +
      dot(76, 57, 7, '#b8202c') +
      line('M20 38L46 46M90 38L64 46', '#3f5a4a', 6) +
      shape('M34 88Q55 80 76 88L72 96L66 90L60 98L55 90L50 98L44 90L38 96Z', '#ffffff') +
      line('M34 88Q55 80 76 88', '#3f5a4a', 4),
  );

/**
 * One outline for rim, lid and opening, which keeps the closed and the open coffin in step.
 */
const coffinShape = 'M44 0H116L160 66L132 270H28L0 66Z';
/**
 * The lid is the outline again at .86 by .89. That makes it 138 wide out of 160, leaving 11 on
 * each side, and 240 high out of 270, leaving nearly 15 above and below, hence the shift by 11 and
 * 14.
 */
export const coffin = (): Picture =>
  drawing(
    170,
    280,
    moved(
      5,
      5,
      shape(coffinShape, '#6b3f28') +
        moved(11, 14, shape(coffinShape, '#9a5f3a'), 'scale(.86 .89)') +
        line('M80 40V226M44 92H116', '#c98f52', 12) +
        each(
          [
            [44, 14],
            [116, 14],
            [146, 70],
            [14, 70],
            [36, 256],
            [124, 256],
          ],
          ([x, y]) => dot(x, y, 6, '#c9ced9'),
        ),
    ),
  );
/**
 * Same sheet, shift and rim as the closed coffin, so one can take the place of the other without a
 * jump. Only the dark inner shape differs.
 */
export const openCoffin = (): Picture =>
  drawing(
    170,
    280,
    moved(5, 5, `${shape(coffinShape, '#6b3f28')}<g transform="translate(11 14) scale(.86 .89)">${shape(coffinShape, '#2a1a2e')}</g>`),
  );
/**
 * Dust first and boards over it, for the moment the wood breaks.
 */
export const splinters = (): Picture =>
  drawing(
    220,
    150,
    each(
      [
        [40, 90, 34],
        [96, 60, 46],
        [160, 88, 40],
        [116, 112, 32],
      ],
      ([x, y, r]) => dot(x, y, r, '#d9d0c4', 'opacity=".85"'),
    ) + shape('M10 20L50 34L44 48L6 34ZM150 6L206 20L202 34L148 22ZM86 120L140 132L138 144L84 134Z', '#c98f52'),
  );
/**
 * Hills, moon and a blossoming branch, listed from back to front.
 */
export const landscape = (): Picture =>
  frame(
    drawing(
      150,
      150,
      box(0, 0, 150, 150, 0, '#c9d4ea') +
        dot(110, 36, 16, '#fff3b8') +
        shape('M0 120L44 52L74 96L104 66L150 120V150H0Z', '#5a6a94') +
        line('M30 150Q60 120 52 96M52 112L78 100M46 124L24 108', '#3a2f4a', 6) +
        each(
          [
            [78, 98],
            [24, 106],
            [54, 92],
            [66, 106],
          ],
          ([x, y]) => dot(x, y, 7, '#ff9fb8'),
        ),
    ),
    150,
    160,
    '#8f5429',
  );
export const niche = (): Picture => drawing(136, 150, box(0, 0, 136, 150, 14, '#22305f') + box(10, 10, 116, 130, 10, '#141c3a'));
export const offering = (): Picture =>
  drawing(
    200,
    110,
    box(0, 0, 200, 22, 6, '#a8323a') +
      shape('M8 22H192L184 60Q100 76 16 60Z', '#c8404a') +
      line('M20 44Q100 62 180 44', GOLD, 5) +
      box(16, 56, 18, 54, 4, '#6b2430') +
      box(166, 56, 18, 54, 4, '#6b2430'),
  );

// --- a witch --------------------------------------------------------------------------------------------------------------

export const cane = (): Picture =>
  drawing(
    80,
    230,
    line('M40 70Q30 130 44 170Q50 200 42 224', '#6b4a2f', 13) +
      line('M40 70Q30 130 44 170', '#9a6f46', 5) +
      line('M40 76Q10 60 22 34M40 76Q70 60 58 34', '#6b4a2f', 9) +
      dot(40, 34, 23, '#5fe0a0') +
      oval(32, 26, 7, 9, '#ffffff', 'opacity=".7"'),
  );
export const witchHat = (): Picture => alone('hat', { hat: 'witch', hatColour: '#3f3060' }, 124);
/**
 * Cut from hatted, whereas the loose hat repeats the colour by hand; the two must be kept alike.
 */
export const hatOnWitch = (): Picture => hatted.piece('hat', 'standing') as Picture;
/**
 * The whole stone is painted first, then the lighter facets over it, and the bright line marks the
 * edge between crown and point.
 */
export const ruby = (): Picture =>
  drawing(
    84,
    76,
    shape('M20 4H64L82 28L42 74L2 28Z', '#e0203f') +
      shape('M20 4H64L56 28H28Z', '#ff7f8f') +
      shape('M28 28H56L42 74Z', '#ff4a62') +
      line('M2 28H82', '#ffb0ba', 3),
  );
/**
 * The worn stone is the jewel of the necklace on hatted and not the drawing above, so a new shape
 * or colour for the ruby needs a change in both.
 */
export const rubyOn = (): Picture => hatted.piece('necklace', 'standing') as Picture;
/**
 * In figure coordinates, with the waistband along y 264 and the waist from 96 to 164, evenly about
 * 130.
 */
const skirt =
  shape('M96 262Q130 270 164 262L196 344Q186 354 176 344Q164 358 152 346Q141 360 130 348Q119 360 108 346Q96 358 84 344Q74 354 64 344Z', '#ffffff') +
  line('M108 276L94 338M122 278L116 342M138 278L144 342M152 276L166 338', '#cfc4e4', 5) +
  line('M76 322Q130 340 184 322', '#ffb0d0', 5) +
  line('M96 264Q130 272 164 264', '#ff7fb0', 10);
export const skirtOn = (): Picture => worn(skirt);
/**
 * Shifted by -60 and -254, the hem that runs from 64 to 196 lies between 4 and 136 on a sheet 140
 * wide, and the waist comes to y 8.
 */
export const skirtAlone = (): Picture => drawing(140, 104, moved(-60, -254, skirt));
/**
 * It starts from the same waist curve as the skirt and so covers the same place.
 */
export const apron = (): Picture =>
  worn(
    shape('M96 262Q130 270 164 262L170 318Q130 330 90 318Z', '#ffe9b0') +
      each(
        [
          [108, 284],
          [132, 300],
          [152, 282],
          [112, 308],
          [154, 308],
        ],
        ([x, y]) => dot(x, y, 6, '#ff7f8f'),
      ) +
      line('M94 264Q130 272 166 264', '#ff9f6f', 7),
  );

const FUR = '#9a6a4a';
/**
 * One hand drawn about 0, 0 and then moved, with side -1 to mirror it. The four fingers run from
 * -13 to 14, and their nails end at -2, 0, 2 and 4 beyond the finger, so they lean to one side.
 * That lean is why the other hand has to be mirrored and not just copied.
 */
const claw = (x: number, y: number, side: -1 | 1) =>
  moved(
    x,
    y,
    oval(0, 0, 18, 17, FUR) +
      each(
        [-13, -4, 5, 14],
        (dx, i) => line(`M${dx * 0.8} 8L${dx} 26`, FUR, 10) + shape(`M${dx - 5} 26L${dx + 5} 26L${dx + (i - 1) * 2} 48Z`, '#fff3c4'),
      ),
    `scale(${side} 1)`,
  );
/**
 * Both hands are 48 from the middle at 130, the second mirrored.
 */
export const clawsOn = (): Picture => worn(claw(82, 292, 1) + claw(178, 292, -1));
/**
 * Half a turn about the middle of the sheet points the nails upwards. Their tips at 24 + 48 = 72
 * land at 80 - 72 = 8, just inside the upper edge.
 */
export const claws = (): Picture => drawing(130, 80, `<g transform="rotate(180 65 40)">${claw(36, 24, 1)}${claw(94, 24, -1)}</g>`);
export const crucifix = (): Picture =>
  drawing(
    80,
    116,
    box(30, 2, 20, 112, 5, '#d9a53a') + box(4, 28, 72, 20, 5, '#d9a53a') + box(35, 7, 8, 100, 3, '#ffe08a') + dot(40, 38, 8, '#e0302c'),
  );

/**
 * The flames come first, so the pot hides their lower part. Then follow the dark rim and, smaller,
 * the surface of the brew, which leaves a ring of rim showing. The frog is drawn last and sits on
 * top.
 */
export const cauldron = (): Picture =>
  drawing(
    220,
    170,
    shape('M30 160Q46 128 64 150Q82 116 104 146Q124 112 142 148Q166 126 190 160Z', '#ff8a2c') +
      shape('M18 34H202Q214 140 160 146H60Q6 140 18 34Z', '#3a3350') +
      shape('M18 34H62Q50 130 80 146H60Q6 140 18 34Z', '#5a5276') +
      oval(110, 34, 94, 22, '#241f36') +
      oval(110, 34, 82, 15, GREEN) +
      dot(80, 26, 12, lighter(GREEN, 0.3)) +
      dot(136, 30, 8, lighter(GREEN, 0.3)) +
      inset(icon('frog'), 88, -6, 46),
  );
/**
 * Four bottles 48 apart on a shelf. A bottle spreads from 2 left of its neck line to 32 right of
 * it, so the last one, at 158, ends at 190 on a shelf 200 wide. The glass ends at y 66, exactly
 * where the board begins.
 */
const potions = (): Picture =>
  drawing(
    200,
    80,
    box(0, 66, 200, 14, 5, '#8f5429') +
      each(
        [
          ['#ff6f9f', 14],
          ['#5fc8e8', 62],
          ['#ffd23e', 110],
          ['#8fd04a', 158],
        ],
        ([colour, x]) => {
          const left = x;
          return (
            box(left + 8, 14, 14, 16, 3, '#e9e0f4') +
            shape(`M${left + 8} 26H${left + 22}L${left + 32} 66H${left - 2}Z`, colour) +
            box(left + 7, 6, 16, 10, 3, '#8a6a4a')
          );
        },
      ),
  );
/**
 * The single colour gives three shades, with the edge and the legs darkened from it, so any hall
 * can have a table to match.
 */
export const smallTable = (colour: string): Picture =>
  drawing(
    190,
    90,
    box(0, 0, 190, 20, 8, colour) +
      box(14, 20, 162, 20, 5, darker(colour, 0.15)) +
      box(18, 36, 14, 54, 4, darker(colour, 0.3)) +
      box(158, 36, 14, 54, 4, darker(colour, 0.3)),
  );

// --- rooms ----------------------------------------------------------------------------------------------------------------

const glyphs = (colour: string): Picture =>
  drawing(
    130,
    210,
    box(0, 0, 130, 210, 8, '#f4dcaa') +
      line(
        'M20 30Q40 14 60 30Q40 46 20 30ZM60 30L78 42M84 20V46M98 20V46M20 74H52M20 88H52M76 66Q90 58 104 70L88 96L72 84ZM26 124L40 108L54 124V146H26ZM78 110Q92 104 100 116Q104 130 90 130T80 150H108M22 176Q34 164 46 176T70 176T94 176T112 176',
        colour,
        6,
      ) +
      dot(40, 30, 6, colour),
  );
/**
 * A view through a framed opening. Each pyramid is drawn whole and then gets a darker side over
 * it, and the strip of sand comes after both to cover their feet.
 */
const desert = (): Picture =>
  drawing(
    210,
    160,
    box(0, 0, 210, 160, 10, '#b98a4f') +
      box(12, 12, 186, 136, 4, '#9fdcff') +
      dot(166, 42, 18, '#fff0a0') +
      shape('M28 120L78 46L128 120Z', '#e8b860') +
      shape('M78 46L128 120H92Z', '#c9964a') +
      shape('M104 120L146 68L188 120Z', '#f0c878') +
      shape('M146 68L188 120H158Z', '#d0a052') +
      box(12, 118, 186, 30, 0, '#f4d694') +
      inset(icon('two-hump-camel'), 34, 100, 40),
  );
/**
 * The golden shape sits inside a darker copy of nearly the same outline, which shows as a rim. The
 * blue bands run across before the face is added.
 */
export const sarcophagus = (): Picture =>
  drawing(
    150,
    270,
    shape('M75 0Q130 0 128 70Q150 90 142 140L120 262H30L8 140Q0 90 22 70Q20 0 75 0Z', '#c98a2a') +
      shape('M75 12Q118 12 116 72Q136 92 130 138L110 250H40L20 138Q14 92 34 72Q32 12 75 12Z', GOLD) +
      line('M26 116H124M30 150H120M36 184H114M42 218H108', LAPIS, 11) +
      oval(75, 58, 27, 33, '#f0c08a') +
      line('M58 52h11M81 52h11M66 74Q75 79 84 74', '#5a3a1c', 5) +
      shape('M69 90H81L79 112H71Z', LAPIS),
  );

/**
 * The three halls are built alike, with a picture and a rug at x -62 in the middle of what the
 * resident stands before; wall, floor and hangings make the difference.
 */
export const tomb = (): Picture =>
  room({
    wall: SAND,
    floor: '#d3a462',
    paper: 'bricks',
    ground: 'tiles',
    skirting: '#b98a4f',
    at: [hung(desert(), -62, 330), hung(glyphs('#b0763a'), -268, 320)],
    near: [stood(rug('#c8503f', 380), -62, 1, -380)],
  });
export const crypt = (): Picture =>
  room({
    wall: '#4d62a8',
    floor: '#525f9c',
    paper: 'bricks',
    skirting: '#34427c',
    at: [hung(window('night', { frame: '#8a94c4' }), -62, 330, 0.86), hung(cobweb(130), 60, 400)],
    near: [stood(rug('#5a78c4', 380), -62, 1, -380)],
  });
/**
 * The rug takes the green of the brew in the cauldron.
 */
export const kitchen = (): Picture =>
  room({
    wall: '#9a74c9',
    floor: '#6a4f86',
    paper: 'stripes',
    ground: 'tiles',
    skirting: '#54386f',
    at: [hung(window('red', { frame: '#e0c4ff' }), -62, 330, 0.84), hung(potions(), 84, 330, 0.6)],
    near: [stood(rug(GREEN, 380), -62, 1, -380)],
  });

// --- doors and what is behind them ------------------------------------------------------------------------------------------

const eye = line('M62 280Q100 240 138 280Q100 312 62 280ZM100 300V326M114 296L132 318', '#8f5a24', 8) + dot(100, 278, 12, LAPIS);
/**
 * Darker than the door it is put on, so the bat reads as a shadow on the glass.
 */
const bat = shape(
  'M100 252Q112 240 116 256Q146 236 164 262Q144 262 138 280Q124 268 100 296Q76 268 62 280Q56 262 36 262Q54 236 84 256Q88 240 100 252Z',
  '#141c3a',
);
/**
 * A crescent made of two curves, with two dots for stars.
 */
const moon =
  shape('M112 236Q66 246 70 288Q78 326 122 320Q92 306 92 278Q92 250 112 236Z', '#ffe27a') + dot(134, 262, 5, '#ffe27a') + dot(146, 296, 4, '#ffe27a');
/**
 * In the order of the halls, the same as in wishes: eye for the pharaoh, bat for the corpse, moon
 * for the witch.
 */
export const doors = (): Picture[] => [glassDoor('#c9924a', eye), glassDoor(NIGHT, bat), glassDoor(PURPLE, moon)];
/**
 * The darker box lies 5 lower and shows as an edge 6 high beneath the plate, from 44 to 50.
 */
export const plate = (colour: string): Picture => drawing(160, 50, box(0, 5, 160, 45, 8, darker(colour, 0.3)) + box(0, 0, 160, 44, 8, colour));
/**
 * What is seen behind an open door: lanterns above, furniture along a strip of floor.
 */
export const lobby = (): Picture =>
  drawing(
    200,
    350,
    box(0, 0, 200, 350, 0, '#7a2f3f') +
      box(0, 300, 200, 50, 0, '#4a1a28') +
      each([30, 100, 170], (x) => inset(icon('red-paper-lantern'), x - 22, 6, 44)) +
      box(14, 150, 60, 150, 6, '#5a2030') +
      box(130, 170, 56, 130, 6, '#5a2030'),
  );

// --- the village ------------------------------------------------------------------------------------------------------------

export const village = (): Picture =>
  drawing(
    WIDTH,
    HEIGHT,
    `<defs><linearGradient id="evening" x2="0" y2="1"><stop offset=".2" stop-color="#f08a6f"/><stop offset=".7" stop-color="#ffb07a"/></linearGradient></defs>` +
      box(0, 0, WIDTH, 1110, 0, 'url(#evening)') +
      dot(580, 420, 80, '#fff0b0') +
      shape('M0 860Q160 700 330 800T720 740V1110H0Z', '#8a5a86') +
      box(110, 700, 500, 420, 10, '#e8d4b8') +
      shape('M60 720Q200 660 360 560Q520 660 660 720L690 690L700 742L360 640L20 742L30 690Z', '#4a3a5c') +
      shape('M100 742L360 632L620 742Z', '#6a5278') +
      box(270, 850, 180, 270, 8, '#3a2030') +
      each([160, 490], (x) => box(x, 840, 76, 90, 6, '#ffd05c') + line(`M${x + 38} 840V930M${x} 885H${x + 76}`, '#8f5429', 7)) +
      box(0, 1110, WIDTH, 620, 0, '#b98a5a') +
      shape('M270 1110H450L620 1700H100Z', '#d9b07a') +
      inset(icon('rooster'), 70, 1040, 90) +
      inset(icon('jack-o-lantern'), 200, 1050, 74) +
      inset(icon('jack-o-lantern'), 450, 1050, 74),
  );
/**
 * Takes any width, as the inner line keeps 9 from both sides: at a width of 420 it is 402 wide.
 * Its height follows the same rule, 98 - 18 = 80.
 */
export const banner = (width: number, colour: string): Picture =>
  drawing(
    width,
    110,
    box(0, 10, width, 100, 14, darker(colour, 0.3)) +
      box(0, 0, width, 98, 14, colour) +
      box(9, 9, width - 18, 80, 9, 'none', 'stroke="#ffe9a8" stroke-width="4"'),
  );
// --- endings ----------------------------------------------------------------------------------------------------------------

export const guests = [boy, girl, person({ hair: 'sideCombed', clothes: 'tShirt', colour: '#5fc0b0' })];
/**
 * Three overlapping puffs, slightly transparent so that what is behind them stays visible.
 */
export const dust = (): Picture =>
  drawing(
    130,
    70,
    each(
      [
        [30, 44, 24],
        [66, 34, 30],
        [102, 46, 22],
      ],
      ([x, y, r]) => dot(x, y, r, '#fff3e0', 'opacity=".8"'),
    ),
  );

/**
 * The people the witch has turned into frogs. Clothes and hats are kept from each figure, so one
 * can tell who is who, while beard and hair are taken off because they would otherwise carry over.
 * The bather gets a vest in place of his bathrobe.
 */
export const frogs = [manager, boss, bather.with({ clothes: 'vest' })].map((who) =>
  who.with({ kind: 'frog', skin: '#7fcf5a', beard: null, hair: 'bald' }),
);
/**
 * The circles go from the largest to the smallest, as a larger one painted later would cover the
 * rest. Colours are picked by position, so the two lists must have the same length; the cast
 * leaves that to whoever edits them.
 */
export const spell = (): Picture =>
  drawing(
    WIDTH,
    HEIGHT,
    box(0, 0, WIDTH, HEIGHT, 0, '#3a2060') +
      each([380, 300, 220], (r, i) => dot(360, 760, r, ['#5a34a0', '#8a54d0', '#b98af0'][i] as string)) +
      line('M360 760m-330 0a330 330 0 0 1 560 -230M360 760m330 0a330 330 0 0 1 -560 230', GREEN, 16, 'opacity=".7"') +
      shape('M0 1180Q180 1130 360 1170T720 1150V1700H0Z', '#2a1848'),
  );

// --- what is expected -------------------------------------------------------------------------------------------------------

const card = (shapes: string): Picture => drawing(230, 230, `<svg width="230" height="230" viewBox="-25 10 310 310">${shapes}</svg>`);
/**
 * One card per hall, in the order of the doors. A card shows a window 310 wide from -25, whose
 * middle is 130, so the figure is centred, and it is cut off below y 320. Worn things are inset 60
 * further left and up than the figure they belong to: 0, 10 goes with -60, -50, and 0, 30 with
 * -60, -30. The pharaoh is assembled in layers because the windings have to lie over the body but
 * under the arms, and the staff over the hand.
 */
export const wishes = (): Wish[] => [
  {
    title: '一号厅：法老',
    shown: card(
      inset(mummy.body(), 0, 0) +
        inset(windings(), -60, -60) +
        inset(bather.head('smug'), 0, 0) +
        inset(mummy.arms(), 0, 0) +
        inset(staff(), -60, -60) +
        inset(headdressOn(), -60, -60),
    ),
    words: '先光脚，再缠白布\n手拿权杖，头戴金巾',
  },
  {
    title: '二号厅：僵尸',
    shown: card(inset(undead.whole('bored'), 0, 10) + inset(slipOn(), -60, -50)),
    words: '官帽官袍，青脸\n脑门贴符，才不乱蹦',
  },
  {
    title: '三号厅：女巫',
    shown: card(inset(hatted.whole('smug'), 0, 30) + inset(skirtOn(), -60, -30) + inset(clawsOn(), -60, -30)),
    words: '先拐杖，再尖帽红钻\n然后白裙，最后爪子\n她怕蜡烛和十字架！',
  },
];
