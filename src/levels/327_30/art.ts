/*
 * Draws three visitors, the butler and the gate they come to, as vector pictures put together from
 * markup. Each visitor has one base person that serves both the real form and the strange one, so
 * a change to the base reaches both. Overlays for a face are drawn in the head's own coordinates,
 * centred on x 384, and brought to the figure's size by onHead; bodies and arms use the smaller
 * figure coordinates, centred on x 130. Bodies, faces, arms and props are exported apart so they
 * can be exchanged, while the gate parts share VIEW, left and GROUND to stay aligned.
 */
import { both, box, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { layered, oneArm, onHead } from '../../art/figure';
import { icon } from '../../art/icon';
import { lighter, palette, shaded } from '../../art/palette';
import { type Arm, type Mood, person } from '../../art/people';
import { extraOf } from '../../art/people/wear';
import { PLACE, scenery } from '../../art/places';
import type { Picture } from '../../engine';

// --- Xiaomei ---------------------------------------------------------------------------------------------------------

const PLUM = '#c0447f';
const FUR = '#e8792f';
const xiaomei = person({
  woman: true,
  hair: 'swept',
  rearHair: 'longWavy',
  hairColour: '#3a2230',
  clothes: 'qipao',
  colour: PLUM,
  second: '#ffd23e',
});
export const realXiaomei = (): Picture => layered(xiaomei.body(), xiaomei.head('happy'), xiaomei.arms());

/**
 * Differs from the real one in eye colour alone; the ears, grin and claws are added as layers, so
 * hair and dress stay alike in both.
 */
const vixen = xiaomei.with({ eyeColour: '#d8101f' });
/**
 * One ear, fur first and the pale inside over it. The other comes from mirroring within the head's
 * width of 768, so x 236 here answers to 532 there.
 */
const ear = shape('M236 190Q190 70 214 -30Q330 20 366 120Z', FUR) + shape('M254 160Q222 80 232 16Q304 50 334 116Z', '#fff0dc');
const ears = onHead(both(768, ear));
/** Wide enough for a melon. */
const grin = onHead(
  shape('M232 446Q384 540 536 446Q540 560 384 586Q228 560 232 446Z', '#7a1020', 'stroke="#c4202f" stroke-width="9"') +
    shape(
      'M244 458Q384 540 524 458L506 494L486 480L468 510L446 492L424 522L404 504L384 526L364 504L344 522L322 492L300 510L282 480L262 494Z',
      '#ffffff',
    ) +
    shape('M290 556L306 530L328 556L350 536L384 566L418 536L440 556L462 530L478 556Q384 594 290 556Z', '#ffffff'),
);
/**
 * Recolours the finished markup instead of the person, so every shape of the head in #fffaf2
 * changes. If the head were drawn in another shade, replaceAll would find nothing and leave the
 * picture as it was, without an error.
 */
const redEyed = (mood: Mood): string => inset(vixen.head(mood), 0, 0).replaceAll('#fffaf2', '#ffa08f');
/**
 * Order matters: the ears come first so the hair covers their roots, and the grin comes last so it
 * hides the mouth that belongs to the mood.
 */
const xiaomeisFace = (mood: Mood): Picture => layered(ears, redEyed(mood), grin);

/**
 * Drawn pointing up with its root near the origin, so that the turn pivots on the root and the
 * move then sets it on a fingertip.
 */
const claw = (x: number, y: number, turn: number, colour: string) =>
  moved(x, y, shape('M-4.5 2Q-7 -16 4 -28Q7 -8 4.5 2Z', colour) + line('M-1 -2Q-1 -12 2 -19', lighter(colour, 0.5), 1.8), `rotate(${turn})`);
/**
 * Four claws fan out from -14 to 54 degrees. The points are fixed for the right hand of a raised
 * arm; with another pose the claws would hang beside the fingers.
 */
const claws = (colour: string) => claw(222, 158, -14, colour) + claw(233, 163, 8, colour) + claw(240, 173, 30, colour) + claw(240, 185, 54, colour);

export const xiaomeisBody = (): Picture => layered(vixen.body());
export const xiaomeisFaces = (): readonly [Picture, Picture] => [xiaomeisFace('delighted'), xiaomeisFace('shocked')];
/**
 * Takes the left arm from one pose and the right from another, since the claws need the waving
 * hand while the other rests on the hip.
 */
export const xiaomeisArms = (): Picture =>
  layered(oneArm(vixen.arms({ left: 'hip' }), 'left'), oneArm(vixen.arms('waving'), 'right'), claws('#ff4f8a'));
/**
 * Shifts two points in the stock mask's markup, 26 outwards and 22 up on either side: 248 becomes
 * 222 and 520 becomes 546, and both pairs add up to 768, so it stays symmetrical. This depends on
 * the exact text of those points; without a match they stay put. The move by -70 and -146 then
 * brings the mask into a small drawing of its own.
 */
export const mask = (): Picture =>
  drawing(120, 62, moved(-70, -146, onHead(extraOf('faceMask').over.replaceAll('M248 462', 'M222 440').replaceAll('520 462', '546 440'))));
export const brush = (): Picture =>
  drawing(
    110,
    160,
    shape('M104 150Q40 150 40 96Q44 60 32 34Q24 14 12 4Q-2 50 6 96Q18 160 94 160Z', FUR) +
      shape('M32 34Q24 14 12 4Q2 30 3 60Q14 46 20 58Q26 40 36 52Z', '#fff0dc') +
      line('M80 146Q34 140 26 96', shaded(FUR, 0.15), 5),
  );

/** Let in, she eats: first a leg of chicken, next the butler. */
export const glutton = (): Picture =>
  layered(
    vixen.body(),
    xiaomeisFace('happy'),
    vixen.arms({ left: 'wave', right: 'wave' }),
    inset(icon('poultry-leg'), 8, 120, 60),
    inset(icon('top-hat'), 192, 120, 60),
  );
/**
 * Cuts a window 180 wide out of the figure, starting at x 40. It ends at 220, so the face, centred
 * on 130, sits in the middle.
 */
export const xiaomeisFright = (): Picture => drawing(180, 200, moved(-40, -6, inset(xiaomeisFace('angry'), 0, 0)));

// --- Dazhuang --------------------------------------------------------------------------------------------------------

const dazhuang = person({
  hair: 'crop',
  beard: 'fullBeard',
  hairColour: '#3a2a24',
  belly: true,
  clothes: 'worker',
  colour: '#4f7fc4',
  second: '#ffb938',
  skin: '#e0a57c',
});
/**
 * Has to equal the skin given to the person above, because the rips are patches in this colour
 * that pass for bare skin.
 */
const DAY = '#e0a57c';
export const realDazhuang = (): Picture => layered(dazhuang.body(), dazhuang.head('happy'), dazhuang.arms());

/**
 * One ring for each eye, reaching 56 to either side of its centre: 248 to 360 and 408 to 520,
 * leaving the nose free.
 */
const rings = onHead(
  each([304, 464], (x) =>
    shape(`M${x - 56} 430Q${x} 500 ${x + 56} 430Q${x + 50} 486 ${x} 490Q${x - 50} 486 ${x - 56} 430Z`, '#4a3a6a', 'opacity=".85"'),
  ),
);
const dust = onHead(
  oval(516, 486, 40, 22, '#ffffff', 'opacity=".95" transform="rotate(-18 516 486)"') +
    dot(470, 506, 9, '#ffffff') +
    dot(540, 446, 10, '#ffffff') +
    dot(498, 452, 7, '#ffffff'),
);
const bruise = onHead(oval(300, 300, 50, 34, '#6a4f9a', 'opacity=".9"') + oval(300, 296, 32, 20, '#8f3f7a') + dot(318, 306, 10, '#4a6fa0'));
/**
 * The marks lie over the finished head, so they look the same in every mood and the dust stays on
 * top.
 */
const dazhuangsFace = (mood: Mood): Picture => layered(dazhuang.head(mood), rings, bruise, dust);
const rips =
  shape('M92 262l16-4l3 10l14-2l-7 12l9 10l-16 2l-5 12l-11-10Z', DAY, 'stroke="#26406a" stroke-width="2.5"') +
  shape('M98 322l16 4l-2 12l-14 2Z', DAY, 'stroke="#26406a" stroke-width="2.5"') +
  line('M150 276l14 16M164 272l-10 18', '#26406a', 3.5);

/**
 * Carries the left arm but not the right, which comes from the resting or the swinging picture.
 * Adding the right arm here would show it twice.
 */
export const dazhuangsBody = (): Picture => layered(dazhuang.body(), rips, oneArm(dazhuang.arms(), 'left'));
export const dazhuangsFaces = (): readonly [Picture, Picture] => [dazhuangsFace('calm'), dazhuangsFace('shy')];
export const dazhuangAngry = (): Picture => dazhuangsFace('furious');
export const plaster = (): Picture =>
  drawing(
    50,
    38,
    `<g transform="rotate(-8 25 19)">${box(4, 4, 42, 30, 5, '#a8734a')}${box(9, 9, 32, 20, 3, '#c08a5c')}${line('M16 12V26M25 12V26M34 12V26', '#8a5a38', 2)}</g>`,
  );

/**
 * Plain markup rather than a picture, so the hammer lying alone and the one being swung are the
 * same drawing. Its handle spans x 32 to 42 and ends at y 146; the wrapped parcel keeps that end
 * and the 74 by 150 size, so the two can change places without a jump.
 */
const sledge = box(32, 30, 10, 116, 4, '#c98a4f') + box(6, 4, 62, 36, 7, '#6f7890') + box(6, 4, 62, 10, 5, '#9aa5bc');
export const hammer = (): Picture => drawing(74, 150, sledge);
/** Whoever is careful wraps it up. */
export const parcel = (): Picture =>
  drawing(
    74,
    150,
    box(32, 96, 10, 50, 4, '#c98a4f') +
      shape('M4 10Q36 -4 70 10L66 52L50 100H26L8 52Z', '#ece6d8') +
      line('M14 18H60M14 27H60M16 36H40M16 45H40M20 56H54M24 66H50M28 76H46', '#a9a294', 3) +
      line('M24 88H52', '#d8453a', 6) +
      box(44, 34, 16, 14, 2, '#a9a294'),
  );

export const resting = (): Picture => layered(oneArm(dazhuang.arms(), 'right'));
/**
 * The hammer is drawn before the arm, so the hand closes over the handle.
 */
export const swinging = (): Picture => layered(moved(179, 40, sledge), oneArm(dazhuang.arms('cheering'), 'right'));
/** The hammer, as near as it gets. */
export const struck = (): Picture =>
  layered(moved(74, 128, box(24, 30, 12, 80, 4, '#c98a4f') + box(-4, 0, 70, 48, 8, '#6f7890') + box(4, 8, 54, 32, 6, '#9aa5bc'), 'scale(1.9)'));
export const dazhuangsFright = (): Picture => drawing(180, 190, moved(-40, -24, inset(dazhuangsFace('furious'), 0, 0)));

// --- Apiao -----------------------------------------------------------------------------------------------------------

const INK = '#1f1b2a';
const apiao = person({ woman: true, hair: 'parted', rearHair: 'longWavy', hairColour: INK, clothes: 'robe', colour: '#f4f1fb', second: '#b9a5e0' });
export const realApiao = (): Picture => layered(apiao.body(), apiao.head('happy'), apiao.arms());

const PALE = '#cfdde8';
const ghost = apiao.with({ rearHair: 'veryLong', skin: PALE });
/**
 * A white oval that covers the whole eye beneath, with two thin red veins. The centres passed in,
 * 304 and 464, are those used for the rings under Dazhuang's eyes.
 */
const blank = (x: number) =>
  oval(x, 410, 46, 42, '#ffffff', 'stroke="#5b5f80" stroke-width="9"') + line(`M${x - 24} 424q10 -8 20 -2M${x + 8} 392l14 -6`, '#e58a9a', 4);
/**
 * Two coordinate systems meet here. The eight drops are placed on the head and scaled with it,
 * while the weed and the fish are in figure coordinates and must stay outside onHead. The fish is
 * 30 wide from 176, 86, so the turn about 190, 100 pivots close to its middle.
 */
const drips =
  onHead(
    each(
      [
        [206, 330],
        [566, 300],
        [190, 520],
        [580, 560],
        [300, 140],
        [470, 130],
        [214, 660],
        [556, 700],
      ],
      ([x, y]) => moved(x, y, shape('M0 -30Q20 2 16 14Q8 28 -4 26Q-20 22 -16 4Z', '#6cc5ff') + oval(-5, 8, 4, 7, '#ffffff')),
    ),
  ) +
  line('M78 76Q66 100 76 124Q84 144 74 168', '#4f9a5a', 7) +
  line('M72 100l-9 6M76 124l9 6M77 146l-9 5', '#4f9a5a', 5) +
  `<g transform="rotate(70 190 100)">${inset(icon('tropical-fish'), 176, 86, 30)}</g>`;
const apiaosFace = (mood: Mood): Picture => layered(ghost.head(mood), onHead(blank(304) + blank(464) + extraOf('longTongue').over), drips);

/** Ends at the hips, like everything about her. */
export const apiaosBody = (): Picture =>
  layered(
    `<clipPath id="hips"><rect width="260" height="296"/></clipPath><g clip-path="url(#hips)">${inset(ghost.body(), 0, 0)}</g>`,
    shape('M90 290Q130 304 170 290Q172 326 144 340Q126 350 136 368Q104 360 108 336Q92 322 90 290Z', PALE, 'opacity=".75"'),
  );
export const apiaosFaces = (): readonly [Picture, Picture] => [apiaosFace('calm'), apiaosFace('sad')];
/**
 * The claws are given for one hand and mirrored within the figure's width of 260: the one at x 222
 * reappears at 38. Both arms therefore have to hold the same pose.
 */
export const apiaosArms = (): Picture => layered(ghost.arms({ left: 'wave', right: 'wave' }), both(260, claws('#1c1826')));
export const skirt = (): Picture =>
  drawing(
    130,
    90,
    shape('M26 4Q65 14 104 4Q112 44 126 80Q108 90 96 82Q80 92 64 82Q48 92 34 82Q18 90 4 80Q18 44 26 4Z', '#f4f1fb') +
      line('M50 14L40 78M80 14L90 78M65 14V78', '#d5cbea', 4) +
      line('M26 8Q65 18 104 8', '#b9a5e0', 8),
  );
export const floating = (): Picture => layered(apiaosBody(), apiaosFace('happy'), apiaosArms());
/** So long that no screen shows its lower end. */
export const apiaosFright = (): Picture => drawing(180, 420, moved(-40, 64, inset(layered(ghost.body(), apiaosFace('angry'), ghost.arms()), 0, 0)));

// --- the gate --------------------------------------------------------------------------------------------------------

const { width, height } = PLACE;
const STONE = '#5a4a7a';
const IRON = '#1d1830';
/** Between the pillars. */
export const VIEW = { x: -70, y: 60, width: 430, height: 760 } as const;
/**
 * VIEW.x is an offset from the middle of the scene, not an edge. In a scene 720 wide this gives
 * 360 - 70 - 215 = 75. A wing of the gate has the half width 215 written into its bars, so
 * changing VIEW.width means redrawing the wing too.
 */
const left = width / 2 + VIEW.x - VIEW.width / 2;
/**
 * Pillars and side wall end at this height and the paving begins here, so moving it moves them
 * together.
 */
const GROUND = 1120;

/**
 * Painted from back to front: sky, clouds, hills, towers, near ground. Each cloud is two ovals
 * made from one row, so 60, 420, 90 gives one of 135 by 45 and a lighter one 20 to the right and
 * 26 higher.
 */
export const storm = (): Picture =>
  scenery(
    `<defs><linearGradient id="storm" x2="0" y2="1"><stop stop-color="#241a45"/><stop offset=".6" stop-color="#5a3f8f"/></linearGradient></defs><rect width="${width}" height="${height}" fill="url(#storm)"/>` +
      each(
        [
          [60, 420, 90],
          [200, 380, 110],
          [360, 430, 100],
          [520, 370, 120],
          [670, 430, 90],
        ],
        ([x, y, r]) => oval(x, y, r * 1.5, r * 0.5, '#3a2c66') + oval(x + 20, y - 26, r, r * 0.45, '#4a3a7a'),
      ) +
      shape('M0 860Q140 760 290 850T560 820T720 860V1200H0Z', '#33265c') +
      shape('M170 960L196 800L206 850L228 740L240 850L258 790L272 960Z', '#241a45') +
      shape('M400 980L420 830L434 880L452 770L466 880L486 820L500 980Z', '#241a45') +
      shape(`M0 960Q200 930 400 960T720 950V${height}H0Z`, '#2b2050'),
  );
/** Seen through the gate. */
export const clearSky = (): Picture =>
  drawing(
    VIEW.width,
    VIEW.height,
    shape(`M0 60Q${VIEW.width / 2} -60 ${VIEW.width} 60V${VIEW.height}H0Z`, '#6f8fe0') +
      line('M40 260H130M300 330H400M60 400H180', '#ffffff', 16, 'opacity=".5"'),
  );
export const bolt = (): Picture =>
  drawing(160, 330, shape('M90 0L30 150H74L40 330L140 120H92L130 0Z', '#ffe45c', 'stroke="#fffbe0" stroke-width="7" stroke-linejoin="round"'));

/**
 * The joints run from 540 in steps of 72 to 1044, ending above the base, which starts at 1080. The
 * cap stands out by 10 on either side and the base by 8.
 */
const pillar = (x: number, wide: number) =>
  box(x, 470, wide, GROUND - 470, 0, STONE) +
  line(
    each(8, (i) => `M${x} ${540 + i * 72}h${wide}`),
    shaded(STONE, 0.35),
    5,
  ) +
  box(x - 10, 446, wide + 20, 34, 8, lighter(STONE, 0.2)) +
  box(x - 8, GROUND - 40, wide + 16, 44, 6, lighter(STONE, 0.12));

/**
 * The wall and the arch come before the pillars, which cover their ends, and the paving comes
 * after to cover the feet. The space under the arch gets no shape, so that what lies behind the
 * gate can be seen.
 */
export const pillars = (): Picture =>
  scenery(
    box(left + VIEW.width, 620, 300, GROUND - 620, 0, shaded(STONE, 0.25)) +
      line(
        each(6, (i) => `M${left + VIEW.width} ${690 + i * 76}h300`),
        shaded(STONE, 0.5),
        5,
      ) +
      box(left + VIEW.width, 604, 300, 26, 6, lighter(STONE, 0.12)) +
      line(`M${left} 470Q${left + VIEW.width / 2} 330 ${left + VIEW.width} 470`, IRON, 14) +
      each(9, (i) => {
        // Nine spikes from 40 to 392 within the 430 of the opening, which leaves nearly equal gaps
        // at both ends.
        const x = left + 40 + i * 44;
        // Follows the arch above exactly. Its curve runs from 470 through a control point at 330
        // back to 470, which works out as 470 - 280t(1 - t), with t the share of the width
        // covered. The first spike, at t = 40/430, stands at about 446 and the middle one at 400.
        // Change the arch and the 280, twice the difference of 140, has to follow.
        const y = 470 - 280 * ((x - left) / VIEW.width) * (1 - (x - left) / VIEW.width);
        // The tip starts 4 below the top of its post, so no gap shows between them.
        return line(`M${x} ${y}V${y - 34}`, IRON, 7) + shape(`M${x - 9} ${y - 30}L${x} ${y - 56}L${x + 9} ${y - 30}Z`, palette.gold);
      }) +
      pillar(left - 76, 76) +
      pillar(left + VIEW.width, 66) +
      box(0, GROUND, width, height - GROUND, 0, '#3a2f5c') +
      box(0, GROUND, width, 10, 0, '#6a5a94') +
      line(
        each([60, 140, 240, 360], (y) => `M0 ${GROUND + y}H${width}`) +
          each([-3, -2, -1, 0, 1, 2, 3], (i) => `M${360 + i * 90} ${GROUND}L${360 + i * 210} ${height}`),
        '#2e2549',
        5,
      ) +
      oval(420, GROUND + 44, 120, 14, '#8f83c4', 'opacity=".5"') +
      oval(130, GROUND + 92, 80, 10, '#8f83c4', 'opacity=".5"'),
  );

/** One wing of the gate, hinged on its left. */
export const wing = (): Picture =>
  drawing(
    VIEW.width / 2,
    640,
    box(0, 0, 215, 640, 0, 'none', `stroke="${IRON}" stroke-width="22"`) +
      line(
        each([40, 76, 112, 148, 184], (x) => `M${x} 0V640`),
        IRON,
        12,
      ) +
      line('M0 210H215M0 430H215', IRON, 16) +
      dot(107, 320, 60, IRON) +
      dot(107, 320, 46, '#5a3f8f') +
      line('M107 286V354M73 320H141', palette.gold, 10),
  );

/**
 * Two numbers for each of the 70 streaks. Drawn once when the module loads, so every call of rain
 * gives the same pattern.
 */
const drops = scattered(140, 5);
/** Twice the same, one above the other, so that it can fall for ever. */
export const rain = (): Picture =>
  drawing(
    width,
    height * 2,
    line(
      each(70, (i) => {
        // The even entry is a share of the width and the odd one a share of the height, so the
        // drops spread over one full scene.
        const [x, y] = [Math.round((drops[2 * i] as number) * width), Math.round((drops[2 * i + 1] as number) * height)];
        // The second streak starts exactly one scene height below the first. After falling that
        // far the pattern meets its own copy and can start again.
        return `M${x} ${y}l-9 46M${x} ${y + height}l-9 46`;
      }),
      '#c9bff0',
      4,
      'opacity=".55"',
    ),
  );

/**
 * All ten long cracks, the two rough rings and the dark hole are built around 290, 700. In a scene
 * 720 wide, 290 is also the middle of the gate's opening, so the blow lands there.
 */
export const cracks = (): Picture =>
  drawing(
    width,
    1300,
    line(
      'M290 700L20 320M290 700L210 120M290 700L420 60M290 700L690 300M290 700L720 640M290 700L660 1080M290 700L380 1290M290 700L160 1260M290 700L0 1010M290 700L0 660',
      '#f0ecff',
      9,
    ) +
      line(
        'M180 548L250 470L350 450L470 560L500 690L440 840L320 900L200 850L130 760L140 640ZM90 420L226 240L390 230L560 430L620 660L560 970L350 1090L190 1080L60 920L40 670Z',
        '#f0ecff',
        6,
      ) +
      shape('M290 700L214 640L250 570L330 580L384 640L390 730L330 790L240 780Z', IRON, 'opacity=".7"'),
  );

/** Where the files lie, out of the rain. */
export const letterBox = (): Picture =>
  drawing(
    170,
    200,
    box(70, 110, 30, 90, 4, IRON) +
      shape('M4 44L85 4L166 44V56H4Z', '#c8373f') +
      box(14, 52, 142, 66, 6, '#8f2f3f') +
      box(24, 60, 122, 50, 4, '#5a1f30'),
  );

// --- the butler ------------------------------------------------------------------------------------------------------

const old = person({
  hair: 'slick',
  hairColour: '#d5d3de',
  beard: 'moustacheTwirl',
  clothes: 'tuxedo',
  colour: '#2b2640',
  second: '#c8373f',
  extras: ['monocle', 'wrinkles'],
});
/**
 * Poses for the left arm alone, as the right one is held up for the umbrella. A mood not listed
 * falls back to down: shocked puts the hand to the mouth, calm lets it hang.
 */
const free: Partial<Record<Mood, Arm>> = { shocked: 'mouth', furious: 'out', happy: 'heart', scared: 'face' };
/** He never lets go of his umbrella. */
export const butler = (mood: Mood): Picture =>
  drawing(
    320,
    440,
    moved(
      20,
      60,
      line('M222 160L204 -20', IRON, 7) +
        inset(old.whole(mood, { left: free[mood] ?? 'down', right: 'up' }), 0, 0) +
        shape('M36 40Q60 -54 180 -56Q290 -50 300 36Q278 22 256 36Q232 20 206 36Q176 18 148 38Q120 22 92 40Q62 26 36 40Z', '#ffd23e') +
        shape('M92 40Q104 -30 180 -56Q150 -20 148 38Q120 22 92 40ZM206 36Q208 -20 180 -56Q250 -30 256 36Q232 20 206 36Z', '#e8a91f'),
    ),
  );
