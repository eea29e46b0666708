import { monk, youngMan, youngWoman } from '../../art/cast';
import { box, dot, drawing, inset, line, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { darker, lighter, palette, shaded } from '../../art/palette';
import { FIGURE, type Mood, type PoseName } from '../../art/people';
import { PLACE } from '../../art/places';
import { skyAt } from '../../art/places/outdoors';
import type { Picture } from '../../engine';

const SCALE = 0.6;
/** How far the soles of a small figure are from its middle. */
export const SOLES = SCALE * (FIGURE.height / 2 - 372);

const small = (...layers: readonly Picture[]): Picture =>
  drawing(FIGURE.width, FIGURE.height, layers.map((layer) => inset(layer, 0, 0)).join('')).sized(FIGURE.width * SCALE);

/** All eighteen, the abbot too. */
const brother = monk.with({ age: 'baby' });
const seeker = youngMan.with({ age: 'baby', colour: '#4f9dde', second: '#3a4668' });
const SKIN = '#f8cfac';
const SLEEVE = '#e6b04e';
const CLOTH = '#5b6f96';

/** The marks of a monk's vows. */
const vows = drawing(FIGURE.width, FIGURE.height, [112, 130, 148].map((x) => dot(x, 158, 3.5, '#dfa283') + dot(x, 170, 3.5, '#dfa283')).join(''));

const pair = (foot: string): Picture => drawing(90, 50, [14, 52].map((x) => `<g transform="translate(${x} 0)">${foot}</g>`).join(''));
const toes = pair(oval(11, 33, 15, 11, SKIN) + line('M4 38v4M11 39v4M18 38v4', shaded(SKIN, 0.25), 2.5));

export const body = (): Picture =>
  small(brother.body(), drawing(FIGURE.width, FIGURE.height, inset(toes, 55, 300, 90 / SCALE)), brother.head(), vows);
export const face = (mood: Mood): Picture => small(brother.head(mood), vows);
export const shoes = (): Picture =>
  pair(
    shape('M-6 40Q-8 17 11 17Q30 17 28 40Z', CLOTH) +
      shape('M2 24Q11 19 20 24Q18 32 11 32Q4 32 2 24Z', shaded(CLOTH, 0.4)) +
      line('M-5 41H27', '#ffffff', 5),
  );

const arms = (left: string): Picture => drawing(140, 84, `${left}<g transform="translate(140 0) scale(-1 1)">${left}</g>`);
export const praying = (): Picture =>
  arms(line('M49 34Q36 56 62 60', SLEEVE, 17) + shape('M70.5 20Q58 32 57 52Q60 64 70.5 64Z', SKIN) + line('M70.5 24V62', shaded(SKIN, 0.25), 2));
/** No, no, not for him. */
export const refusing = (): Picture =>
  arms(line('M50 36Q24 58 22 40', SLEEVE, 17) + dot(21, 26, 12, SKIN) + line('M13 20L7 10M18 17L16 5M25 17L27 6M31 25L39 19', SKIN, 7));

export const player = (mood: Mood, pose: PoseName): Picture => small(seeker.whole(mood, pose));

/** The mouth of somebody who talks. */
export const talking = (): Picture => drawing(26, 20, box(0, 0, 26, 20, 10, SKIN) + oval(13, 10, 9, 7, '#7d2432') + oval(13, 14, 5, 3, '#ff8f8f'));

export const log = (): Picture =>
  drawing(
    96,
    36,
    box(4, 3, 84, 30, 12, palette.wood) +
      line('M22 12H60M30 24H74', palette.woodDark, 3.5) +
      oval(82, 18, 11, 15, '#e8bf86') +
      oval(82, 18, 5, 7, palette.wood),
  );

/** Half of a roof whose corner curls up. */
const eaves =
  shape('M360 330H222Q196 452 -30 496Q-44 474 -60 470Q-50 512 -24 522H360Z', '#4f8088') +
  line('M338 336V516M300 336Q300 440 288 516M262 336Q250 440 222 516M226 344Q190 450 150 514M170 440Q130 480 84 514', '#3f6a74', 7) +
  shape('M-60 470Q-50 512 -24 522H360V506H-20Q-44 502 -60 470Z', '#ffc83d') +
  box(212, 314, 150, 22, 8, '#ffc83d');
const mirrored = (half: string): string => `${half}<g transform="translate(${PLACE.width} 0) scale(-1 1)">${half}</g>`;
const STEPS = 640;

/** The hall of a temple, and its yard of stone. */
export const courtyard = (): Picture =>
  drawing(
    PLACE.width,
    PLACE.height,
    skyAt('day') +
      shape('M-20 640Q60 400 190 470T420 400T740 500V660H-20Z', '#a5d3a0') +
      box(16, 516, 688, STEPS - 516, 0, '#e9b36c') +
      mirrored(
        [28, 148, 262].map((x) => box(x, 516, 30, STEPS - 516, 0, '#c8503f') + box(x + 5, 516, 6, STEPS - 516, 0, '#e07a64')).join('') +
          box(72, 548, 62, 70, 6, '#a8603c') +
          line('M92 552V614M114 552V614M76 574H130M76 596H130', '#f3d29a', 4),
      ) +
      box(304, 540, 112, STEPS - 540, 0, '#7a2f2c') +
      mirrored(
        box(310, 546, 47, STEPS - 546, 0, '#b8433a') + [560, 584, 608].map((y) => dot(322, y, 4, '#ffc83d') + dot(342, y, 4, '#ffc83d')).join(''),
      ) +
      mirrored(eaves) +
      box(-10, STEPS, 740, 22, 0, '#d9d0c0') +
      box(-10, STEPS + 22, 740, 22, 0, '#bdb3a2') +
      box(0, STEPS + 44, PLACE.width, PLACE.height, 0, '#e2d3b6') +
      line(
        [0, 1, 2, 3, 4, 5, 6, 7]
          .map((i) => `M0 ${STEPS + 130 + i * 120}H720${[0, 1, 2, 3].map((k) => `M${(i % 2) * 90 + k * 180} ${STEPS + 130 + i * 120}v120`).join('')}`)
          .join(''),
        '#d2c09e',
        4,
      ),
  );

/** What the abbot looks like, as if that helped. */
export const scroll = (): Picture =>
  drawing(
    130,
    176,
    box(12, 10, 106, 156, 4, '#c9574a') +
      box(22, 18, 86, 140, 2, '#fff3d6') +
      box(2, 4, 126, 13, 6, palette.woodDark) +
      box(2, 160, 126, 13, 6, palette.woodDark),
  );

export const woodpile = (): Picture =>
  drawing(
    150,
    70,
    oval(75, 56, 72, 13, '#8f8473') +
      line('M28 52L122 30M122 52L28 30', palette.woodDark, 17) +
      line('M34 50H118', palette.wood, 17) +
      [20, 46, 75, 104, 130].map((x, i) => oval(x, 58 + (i % 2) * 4, 15, 10, i % 2 ? '#a9b0bd' : '#8f97a6')).join(''),
  );
export const flames = (): Picture =>
  drawing(
    120,
    130,
    shape('M60 4Q72 34 92 44Q94 30 90 22Q122 60 112 96Q102 128 60 128Q18 128 8 96Q0 62 28 36Q30 50 38 54Q38 26 60 4Z', '#ff7a2c') +
      shape('M62 44Q70 66 88 74Q96 126 60 126Q24 126 30 84Q42 88 46 76Q48 60 62 44Z', '#ffd23e') +
      shape('M60 82Q78 100 70 116Q60 126 50 116Q44 100 60 82Z', '#fff6d0'),
  );

/** Two loose planks over a hole. */
export const boards = (): Picture =>
  drawing(
    150,
    92,
    [0, 1, 2]
      .map((i) => {
        const fill = i % 2 ? palette.woodLight : lighter(palette.wood, 0.12);
        return box(3, 4 + i * 29, 144, 26, 5, fill) + dot(12, 17 + i * 29, 3, darker(fill, 0.4)) + dot(138, 17 + i * 29, 3, darker(fill, 0.4));
      })
      .join('') + line('M60 4L70 22L58 34L72 50L64 62L76 88', '#5a3320', 4),
  );
export const hole = (): Picture => drawing(150, 92, box(6, 6, 138, 80, 12, '#6b5138') + box(12, 14, 126, 72, 10, '#4a3626'));

export const tug = (): Picture =>
  drawing(
    64,
    150,
    line('M32 0V108', '#c99a5a', 9) +
      line('M28 8l8 8M28 24l8 8M28 40l8 8M28 56l8 8M28 72l8 8M28 88l8 8', '#8f6534', 3) +
      dot(32, 110, 10, '#d8453f') +
      shape('M23 114H41L46 148H18Z', '#e8604f') +
      line('M26 122L24 146M32 122V146M38 122L40 146', '#b8332c', 3),
  );

export const sign = (): Picture =>
  drawing(128, 104, box(57, 50, 14, 52, 3, palette.woodDark) + box(4, 6, 120, 54, 8, palette.woodDark) + box(9, 11, 110, 44, 5, '#f3d29a'));

export const album = (): Picture =>
  drawing(
    84,
    96,
    box(8, 4, 74, 90, 8, darker('#ff7fa8', 0.25)) +
      box(2, 2, 74, 90, 8, '#ff7fa8') +
      box(14, 14, 52, 56, 5, '#fff6ec') +
      inset(youngWoman.bust('winking'), 15, 18, 50) +
      line('M20 81H60', '#ffffff', 6),
  );

export const carKey = (): Picture =>
  drawing(
    96,
    96,
    `<g transform="rotate(-38 48 48)">${line('M62 48H96', '#b9c2d0', 12)}${line('M76 55v5M86 55v5', '#b9c2d0', 6)}${box(-4, 24, 70, 48, 20, '#2f3446')}${dot(14, 48, 7, '#ffffff')}${dot(34, 38, 6, '#6fd08a')}${dot(34, 58, 6, '#ff6b57')}${dot(51, 48, 5, '#8ac6ff')}</g>`,
  );

const GOLD = '#ffc83d';
/** Seen from below by somebody who has no time left to look. */
export const palm = (): Picture =>
  drawing(
    560,
    640,
    line('M150 300L120 130M226 270L214 70M306 270L316 78M382 300L404 140', darker(GOLD, 0.25), 96) +
      line('M420 470L486 350', darker(GOLD, 0.25), 92) +
      box(96, 262, 344, 340, 110, darker(GOLD, 0.25)) +
      line('M150 300L120 130M226 270L214 70M306 270L316 78M382 300L404 140', GOLD, 76) +
      line('M410 470L480 352', GOLD, 72) +
      box(106, 270, 324, 322, 100, GOLD) +
      line('M140 380Q230 330 400 372M136 446Q250 390 330 470M180 560Q190 420 260 400', darker(GOLD, 0.2), 12) +
      line('M112 120L116 146M208 62L211 92M320 70L317 98M408 132L402 156', '#fff3b8', 20),
  );
/** What it leaves in the ground. */
export const palmPrint = (): Picture =>
  drawing(
    560,
    640,
    line('M150 300L120 130M226 270L214 70M306 270L316 78M382 300L404 140', '#7d6a50', 82) +
      line('M410 470L480 352', '#7d6a50', 78) +
      box(100, 264, 336, 334, 104, '#7d6a50') +
      line('M150 300L120 140M226 270L214 84M306 270L316 92M382 300L404 150', '#665540', 60) +
      line('M410 476L476 362', '#665540', 56) +
      box(114, 284, 308, 306, 92, '#665540'),
  );

/** Full size, for the punishment. */
export const victim = (): Picture => seeker.whole('scared', 'gasping');
export const flattened = (): Picture => seeker.whole('dizzy', 'cheering');
export const glutton = (): Picture => brother.whole('happy', 'waving', icon('poultry-leg', 110));
