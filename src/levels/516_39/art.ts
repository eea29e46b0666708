/*
 * Draws the figures, the scenery and the things of a level as vector pictures. Helpers return
 * pieces of markup that are joined with +, a later piece lying over an earlier one, and drawing
 * closes them into a Picture of a given size, which inset can put into another. The three stages
 * of a thing go through plain, glow and plain again, which share a frame of 120 by 110, so a thing
 * keeps its size and place when its stage changes.
 */
import { grandfather, scholar } from '../../art/cast';
import { both, box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { shaded } from '../../art/palette';
import { pillow } from '../../art/things/beds';
import { woodenSword } from '../../art/things/sundries';
import { tinted } from '../../art/treatments';
import type { Picture } from '../../engine';

const GOLD = '#ffc83d';

// --- who lives up here ------------------------------------------------------------------------------------------------

export const sage = grandfather.with({ hair: 'topKnot', hairColour: '#f4f6f7', colour: '#fbfdf8', second: '#d9a53a' });
/**
 * His green returns, lighter, in the clouds under his things, as her yellow does under hers; the
 * template has its own values for those, so change both places.
 */
export const elder = scholar.with({ colour: '#4fae8c', second: '#f7fbf5' });
export const younger = scholar.with({ woman: true, hair: 'fringe', rearHair: 'plaits', colour: '#f2b544', second: '#fffaf0' });

// --- the peak ------------------------------------------------------------------------------------------------------------

const WIDTH = 720;
/**
 * Also serves as the height of the cloud layers in peak. They start far down and so run past the
 * lower edge, which leaves no gap there.
 */
const LONG = 1700;

/**
 * Drawn around its own origin and scaled there before it is moved, so x and y stay put whatever
 * the size. At size 1 it reaches from -92 to 86 across, which is what neighbours need to overlap.
 */
const puff = (x: number, y: number, size: number, fill = '#ffffff') =>
  moved(x, y, dot(-58, 4, 34, fill) + dot(-14, -18, 46, fill) + dot(42, -4, 38, fill) + box(-92, 2, 178, 38, 19, fill), `scale(${size})`);

/**
 * The foot is fixed at 1100, so top changes the height and not the footing. With x 70, top 560 and
 * width 170 the foot runs from -15 to 155, partly outside the picture, and the shoulders begin at
 * 750 and 790. The cracks are placed by shares of the width, so they follow the shape.
 */
const crag = (x: number, top: number, width: number, colour: string) =>
  shape(
    `M${x - width / 2} 1100L${x - width * 0.42} ${top + 190}Q${x - width * 0.36} ${top + 60} ${x - width * 0.14} ${top + 16}Q${x} ${top - 16} ${x + width * 0.16} ${top + 30}Q${x + width * 0.4} ${top + 90} ${x + width * 0.42} ${top + 230}L${x + width / 2} 1100Z`,
    colour,
  ) +
  line(
    `M${x - width * 0.12} ${top + 60}V${top + 200}M${x + width * 0.12} ${top + 90}V${top + 260}M${x - width * 0.26} ${top + 170}V${top + 280}`,
    shaded(colour, 0.08),
    6,
  );

/**
 * The order is the depth: sky, sun, far crags, nearer crags, the peak itself, then cloud over
 * their feet. Each of the three lower bands covers the rest of the height and the next one is laid
 * over it. Their puffs stand 180 apart and are at least 178 * 1.1 = 196 wide, so they join. The
 * fifth, at 720, is needed where a band is shifted left: with -60 the fourth would end near 575,
 * short of the edge.
 */
export const peak = (): Picture =>
  drawing(
    WIDTH,
    LONG,
    `<defs><linearGradient id="jade" x2="0" y2="1"><stop stop-color="#b4e0d0"/><stop offset=".6" stop-color="#f3faf0"/></linearGradient></defs>` +
      box(0, 0, WIDTH, LONG, 0, 'url(#jade)') +
      dot(360, 600, 176, '#fff4cc') +
      dot(360, 600, 136, '#ffe9a3') +
      crag(70, 560, 170, '#c3e3d6') +
      crag(660, 500, 190, '#c3e3d6') +
      crag(190, 690, 130, '#aed8c7') +
      crag(540, 720, 130, '#aed8c7') +
      shape('M262 756H458Q470 800 452 850Q506 900 520 1000L540 1200H180L200 1000Q214 900 268 850Q250 800 262 756Z', '#7fb8a0') +
      shape('M250 748Q360 728 470 748L460 776H260Z', '#a9d99a') +
      line('M300 800L292 880M410 796L424 890M346 820V860', '#68a38c', 6) +
      puff(70, 1080, 1.3) +
      puff(650, 1060, 1.4) +
      puff(300, 1130, 1.5) +
      puff(500, 1140, 1.3) +
      box(0, 1120, WIDTH, LONG, 0, '#ffffff') +
      each(
        [
          [1230, '#e3f4ec', 40],
          [1350, '#cdeadd', -60],
          [1480, '#b9dfcf', 30],
        ],
        ([y, colour, x]) =>
          box(0, y, WIDTH, LONG, 0, colour) + each([0, 180, 360, 540, 720], (step, i) => puff(step + x, y - 14, i % 2 ? 1.1 : 1.3, colour)),
      ),
  );

/** What somebody or something stands on up here. */
export const cloud = (width = 130, colour = '#ffffff'): Picture => drawing(200, 80, puff(102, 42, 0.95, colour)).sized(width);
/**
 * The first oval is the second one 8 lower and darker, which shows as the thickness of the rim.
 */
export const tray = (): Picture =>
  drawing(270, 70, oval(135, 40, 133, 29, '#c98f2f') + oval(135, 32, 133, 29, '#f0c35f') + oval(135, 31, 112, 21, '#fff0b8'));

/**
 * The legs come first so that the belly hides their upper ends, and the dark mouth comes after the
 * rim it is cut into.
 */
export const furnace = (): Picture =>
  drawing(
    190,
    170,
    line('M46 120L34 160M144 120L156 160M95 126V164', '#a8742c', 16) +
      shape('M14 60H176Q178 136 95 138Q12 136 14 60Z', '#d9a53a') +
      box(4, 46, 182, 24, 10, '#f0c35f') +
      line('M20 46Q14 12 36 16M170 46Q176 12 154 16', '#d9a53a', 11) +
      oval(95, 46, 78, 11, '#6b4420') +
      inset(icon('yin-yang', 46), 72, 78) +
      line('M34 84Q40 108 56 118', '#f7dd9a', 6),
  );

/**
 * The highlight turns about its own centre, 20 18; without these two numbers it would swing around
 * the corner of the picture and leave its place.
 */
export const pill = (): Picture =>
  drawing(
    56,
    56,
    dot(28, 28, 27, '#fff1b8', 'opacity=".8"') +
      dot(28, 28, 22, '#c8352f') +
      dot(28, 28, 16, '#e8604a') +
      dot(28, 28, 7, GOLD) +
      oval(20, 18, 7, 4, '#ffffff', 'opacity=".8" transform="rotate(-30 20 18)"'),
  );

// --- what one pill makes of a thing, and what two do ----------------------------------------------------------------------------

const glow = (inside: string): Picture => drawing(120, 110, oval(60, 56, 58, 52, '#fff0a8', 'opacity=".85"') + inside);
/**
 * Centres whatever it is given: a picture 94 wide gets (120 - 94) / 2 = 13 on either side. One
 * larger than the frame would get a negative offset and stick out evenly.
 */
const plain = (shown: Picture): Picture => drawing(120, 110, inset(shown, (120 - shown.width) / 2, (110 - shown.height) / 2));
const wing = inset(tinted(icon('wing', 52), '#ffffff', 0.6), 0, 18);
/**
 * Takes the 120 of the frame in glow as its width, so the pair belongs in that frame and nowhere
 * narrower.
 */
const wings = both(120, wing);

export const hen = (): Picture => plain(icon('rooster', 94));
/**
 * What goes into glow is a piece of markup without a size, so it can't be centred there and the
 * offsets are worked out by hand: for 106 they are (120 - 106) / 2 = 7 and (110 - 106) / 2 = 2.
 * Change them along with the icon's size.
 */
export const phoenix = (): Picture => glow(inset(icon('phoenix-bird', 106), 7, 2));
/**
 * Plate and legs are first made into one picture, since plain takes a single Picture to centre.
 */
export const roast = (): Picture =>
  plain(drawing(120, 100, oval(60, 78, 58, 18, '#ffffff') + inset(icon('poultry-leg', 80), 2, 0) + inset(icon('poultry-leg', 80), 40, 4)));

export const sword = (): Picture => plain(woodenSword(96));
/**
 * The wings come first so that the sword lies across their roots.
 */
export const flyingSword = (): Picture => glow(wings + inset(tinted(woodenSword(90), '#4fb8e8', 0.5), 15, 10));
export const rocket = (): Picture => plain(icon('rocket', 108));

export const carp = (): Picture => plain(icon('fish', 92));
export const dragon = (): Picture => glow(inset(icon('dragon', 106), 7, 2));
export const dinosaur = (): Picture => plain(icon('t-rex', 110));

export const stone = (): Picture => plain(icon('rock', 84));
export const stoneMonkey = (): Picture => glow(inset(icon('monkey', 98), 11, 6));
export const gorilla = (): Picture => plain(icon('gorilla', 110));

export const grass = (): Picture => plain(icon('seedling', 84));
export const lingzhi = (): Picture => glow(inset(icon('brown-mushroom', 90), 15, 8));
export const toadstool = (): Picture => plain(drawing(110, 108, inset(icon('mushroom', 104), 3, 2) + inset(icon('skull', 36), 36, 66)));

export const broom = (): Picture => plain(icon('broom', 92));
export const flyingBroom = (): Picture => glow(wings + inset(icon('broom', 88), 16, 10));
export const helicopter = (): Picture => plain(icon('helicopter', 110));

export const candle = (): Picture => plain(icon('candle', 84));
export const star = (): Picture => glow(inset(icon('glowing-star', 96), 12, 6));
/**
 * The glasses sit in the middle across: 28 + 56 / 2 = 56, half of the 112.
 */
export const sun = (): Picture => plain(drawing(112, 110, inset(icon('sun-with-face', 110), 1, 0) + inset(icon('sunglasses', 56), 28, 26)));

export const oldPillow = (): Picture => plain(pillow('#f2c9a8').sized(100));
export const luckyCloud = (): Picture => glow(inset(tinted(icon('cloud', 100), '#ffffff', 0.7), 10, 6));
export const storm = (): Picture => plain(tinted(icon('cloud-with-lightning', 108), '#5a5f86', 0.25));

// --- what comes of it ------------------------------------------------------------------------------------------------------------

/** The beam of light in which one rises. */
export const beam = (): Picture =>
  drawing(
    220,
    1100,
    `<defs><linearGradient id="beam" x2="0" y2="1"><stop offset=".1" stop-color="#ffe9a3" stop-opacity="0"/><stop offset=".88" stop-color="#ffdc6b" stop-opacity=".85"/><stop offset="1" stop-color="#ffdc6b" stop-opacity="0"/></linearGradient></defs>` +
      shape('M50 0H170L214 1100H6Z', 'url(#beam)'),
  );
/**
 * The upper ball ends at 54 and the lower one begins at 44; the red band from 50 to 59 is laid
 * over the place where they run into each other.
 */
export const gourd = (): Picture =>
  drawing(
    80,
    110,
    line('M40 16L48 2', '#7a9a4a', 7) +
      dot(40, 34, 20, '#d99a3f') +
      dot(40, 76, 32, '#d99a3f') +
      box(18, 50, 44, 9, 4, '#c8352f') +
      oval(28, 70, 7, 11, '#f2c880'),
  );
export const soot = (): Picture =>
  drawing(220, 170, inset(icon('collision', 170), 25, 0) + dot(40, 120, 34, '#5a5f6b') + dot(180, 116, 38, '#6f7480') + dot(110, 136, 40, '#4a4e59'));
