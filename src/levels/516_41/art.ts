/*
 * Draws the pictures for the clearing, the two animals, the woodcutter and the things that coins
 * improve. Most are functions that join pieces of SVG into one drawing of a given size, with y
 * running downwards and later pieces covering earlier ones. The things come in pairs, a poor one
 * followed by its rich one, and the template puts both on the same spot and stands them on their
 * lower edge. Pieces that a pair shares, such as the branch, the stump or the mound, are kept
 * apart so that both look alike.
 */
import { foxLady, fox as plainFox, rabbit as plainRabbit } from '../../art/creatures';
import { box, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { person } from '../../art/people';
import { thought } from '../../art/shapes';
import { bush, tree } from '../../art/things/city';
import { hut } from '../../art/things/old';
import { wallMirror } from '../../art/things/wall';
import { tinted } from '../../art/treatments';
import type { Picture } from '../../engine';

/**
 * Ground colour of the fox's half on the left; GREEN is that of the rabbit's half on the right.
 */
const ORANGE = '#eda65c';
const GREEN = '#8fce6c';
const WOOD = '#a5703f';
const BARK = '#7a4f2c';

// --- who meets here -----------------------------------------------------------------------------------------------------

export const vixen = plainFox.with({ woman: true, clothes: 'qipao', colour: '#c8373f', second: '#ffc83d', extras: ['earrings'] });
export const bunny = plainRabbit.with({ clothes: 'worker', colour: '#5f8fd0', second: '#ffffff' });
export const lumberjack = person({
  hair: 'crop',
  beard: 'fullBeard',
  hairColour: '#4a2f20',
  clothes: 'shirt',
  colour: '#4a7fa8',
  second: '#5a4a3a',
  hat: 'beanie',
  hatColour: '#4f7a5a',
  skin: '#eebb92',
});

/** The woodcutter dreams that the fox becomes a lady and loves him, as in the stories. */
export const dream = (): Picture =>
  drawing(190, 190, inset(thought(190, 190, 'left'), 0, 0) + inset(foxLady.bust('shy', 104), 44, 22) + inset(icon('red-heart', 34), 130, 24));

// --- the clearing ----------------------------------------------------------------------------------------------------------

const WIDTH = 720;
const LONG = 1700;
/**
 * Height at which the ground begins, counted from the top. The sky reaches 60 further down, behind
 * the ground's curved edge, so no gap shows there.
 */
const MEADOW = 800;

/**
 * Strews twenty small ellipses over one half of the meadow. With from at 10 or 380 and chances
 * between 0 and 1, they stay within x 10 to 340 or 380 to 710, each on its own side of the middle
 * at 360.
 */
const leaves = (colours: readonly string[], from: number, seed: number) => {
  // Forty numbers for twenty leaves: the first half gives x, the second half y, so a leaf's two
  // places are independent of each other.
  const chances = scattered(40, seed);
  return each(chances.slice(0, 20), (x, i) => {
    // For chances of 0.5 and 0.5 and from at 10, the leaf lies at x 175 and y 1240.
    const [left, top] = [Math.round(from + x * 330), Math.round(MEADOW + 60 + (chances[i + 20] ?? 0) * 760)];
    // The turn is about the leaf's own centre, so it does not shift the leaf. Leaf 3 of a set with
    // three colours takes the first colour again and is turned by 111 degrees.
    return `<ellipse cx="${left}" cy="${top}" rx="11" ry="5" fill="${colours[i % colours.length]}" transform="rotate(${i * 37} ${left} ${top})"/>`;
  });
};

/**
 * Painted from back to front: sky, hills, trees, hut, ground, leaves, path, bushes. The path
 * therefore covers leaves that fall on it, and the ground hides the feet of the trees. The sky's
 * gradient runs from left to right and changes only between x 216 and x 504, so each half keeps
 * its own season.
 */
export const clearing = (): Picture =>
  drawing(
    WIDTH,
    LONG,
    `<defs><linearGradient id="sky"><stop offset=".3" stop-color="#fbe3c0"/><stop offset=".7" stop-color="#cdeef5"/></linearGradient></defs>` +
      box(0, 0, WIDTH, MEADOW + 60, 0, 'url(#sky)') +
      shape(`M0 ${MEADOW}V560Q110 480 220 570T360 620V${MEADOW}Z`, '#f2bf82') +
      shape(`M720 ${MEADOW}V540Q600 480 500 580T360 620V${MEADOW}Z`, '#b5e09a') +
      inset(tree('#e8793a'), -20, 420, 190) +
      inset(tree('#f0a03c'), 150, 520, 120) +
      inset(tree('#5fb85a'), 560, 420, 180) +
      inset(tree('#7fc85f'), 460, 530, 110) +
      inset(hut(), 305, 610, 120) +
      shape(`M0 ${MEADOW}Q180 ${MEADOW - 30} 360 ${MEADOW}V${LONG}H0Z`, ORANGE) +
      shape(`M360 ${MEADOW}Q540 ${MEADOW - 30} 720 ${MEADOW}V${LONG}H360Z`, GREEN) +
      leaves(['#d8603a', '#f7c860', '#c98a3c'], 10, 5) +
      leaves(['#ffffff', '#ffd9ec', '#fff3a0'], 380, 8) +
      shape(
        `M345 ${MEADOW - 4}H380Q400 ${MEADOW + 120} 470 ${MEADOW + 360}T560 ${LONG}H160Q200 ${MEADOW + 520} 262 ${MEADOW + 360}T345 ${MEADOW - 4}Z`,
        '#f3dfb4',
      ) +
      inset(bush('#d8703c', 130), -50, MEADOW - 30) +
      inset(bush('#5fae50', 130), 640, MEADOW - 30),
  );

// --- the fox's things, each from a story about her ----------------------------------------------------------------------------

const trellis = line('M16 118V14M112 118V14M6 22H122M6 48H122', WOOD, 7);
const leaf = (x: number, y: number) => oval(x, y, 17, 12, '#6fae4a');
/** They hang too high, and are sour anyway. */
export const sourGrapes = (): Picture =>
  drawing(128, 122, trellis + leaf(40, 20) + leaf(92, 24) + inset(tinted(icon('grapes', 62), '#a8d83c', 0.75), 34, 30));
/**
 * The drink comes second and so stands in front of the grapes it overlaps.
 */
export const wine = (): Picture => drawing(130, 122, inset(icon('grapes', 74), 0, 44) + inset(icon('beverage-box', 88), 42, 34));

/** Small animals fall for it. */
export const paperTiger = (): Picture =>
  drawing(
    110,
    124,
    box(51, 80, 9, 42, 3, WOOD) +
      box(8, 6, 94, 88, 8, '#fff8e6') +
      inset(icon('tiger-face', 76), 17, 12) +
      line('M20 88l12 -10M90 12l-10 10', '#d9c9a8', 4),
  );
/**
 * The sunglasses have to come after the tiger, or he would cover them.
 */
export const bodyguard = (): Picture => drawing(130, 130, inset(icon('tiger', 130), 0, 6) + inset(icon('sunglasses', 42), 4, 26));

/**
 * Shared by the crow and the waiter, and drawn first in both so that the bird is in front of it.
 */
const branch = line('M2 92Q60 82 126 96M96 92L118 70', BARK, 11) + oval(118, 64, 14, 9, '#e8793a');
export const crow = (): Picture => drawing(130, 110, branch + inset(icon('blackbird', 84), 22, 8) + inset(icon('cheese-wedge', 38), 0, 34));
/**
 * The bird is a little smaller and further right than in crow, which leaves room for the pizza.
 * The two triangles meet at 82 58 and form his bow tie.
 */
export const waiter = (): Picture =>
  drawing(
    130,
    116,
    branch + inset(icon('blackbird', 78), 46, 12) + inset(icon('pizza', 70), -4, 0) + shape('M82 58L70 50V68ZM82 58L94 50V68Z', '#d8353f'),
  );

/**
 * Whatever is passed as more is painted after the earth and thus lies on it.
 */
const mound = (colour: string, more: string): Picture => drawing(150, 112, shape('M2 110Q4 20 74 16Q146 18 148 110Z', colour) + more);
/**
 * Slightly flatter than a circle: size 30 gives radii of 30 and 27.6.
 */
const hole = (x: number, y: number, size: number) => oval(x, y, size, size * 0.92, shaded('#5a3a24', 0.3));
export const den = (): Picture => mound('#a5622f', `${hole(75, 78, 30)}${line('M22 96l14 -6M116 56l10 12M52 32l12 -4', '#8a4f24', 5)}`);
/**
 * Draws the mound's outline itself because it needs a taller picture than mound makes. Moved down
 * by 38, its base lies at 148, where the door ends too.
 */
export const palace = (): Picture =>
  drawing(
    160,
    150,
    moved(5, 38, shape('M2 110Q4 20 74 16Q146 18 148 110Z', '#b5763f')) +
      shape('M24 62Q50 50 80 18Q110 50 136 62L128 74H32Z', '#c8373f') +
      box(52, 74, 56, 74, 28, '#8f2f2a') +
      line('M80 78V148', '#ffc83d', 4) +
      inset(icon('red-paper-lantern', 40), 6, 76) +
      inset(icon('red-paper-lantern', 40), 114, 76),
  );

/**
 * The bust is wider than the glass: it starts at x 5 and is 100 wide, while the ellipse spans 17
 * to 93. The clip cuts off what would otherwise lie over the frame.
 */
const mirror = (inside: Picture): Picture =>
  drawing(
    110,
    150,
    `${inset(wallMirror(), 0, 0, 110, 150)}<clipPath id="m"><ellipse cx="55" cy="75" rx="38" ry="56"/></clipPath><g clip-path="url(#m)">${inset(inside, 5, 36, 100)}</g>`,
  );
export const oldMirror = (): Picture => mirror(vixen.bust('sad', 100));
/**
 * Has the same frame and size as oldMirror, so only the reflection changes when one fades into the
 * other.
 */
export const magicMirror = (): Picture => mirror(foxLady.bust('smug', 100));

// --- the rabbit's things, from his ----------------------------------------------------------------------------------------------

const stump =
  shape('M28 50L20 112Q66 122 112 112L104 50Z', BARK) +
  oval(66, 50, 39, 15, '#e3b57c') +
  oval(66, 50, 22, 8, 'none', 'stroke="#b98a58" stroke-width="4"');
/** Farmers wait beside it for rabbits who do not look where they run. */
export const treeStump = (): Picture => drawing(132, 122, stump + inset(icon('collision', 50), 68, 54) + inset(icon('adhesive-bandage', 36), 22, 66));
/**
 * This picture is 28 taller than treeStump, to make room for the light. Moving the stump down by
 * the same 28 keeps its distance from the lower edge, so it does not jump when the pictures
 * change.
 */
export const safeStump = (): Picture =>
  drawing(
    132,
    150,
    moved(0, 28, stump) +
      box(12, 92, 108, 34, 17, '#ff9fb8') +
      line('M36 94V124M66 94V124M96 94V124', '#ffffff', 6) +
      inset(icon('police-car-light', 52), 40, 22),
  );

export const tortoise = (): Picture => drawing(130, 110, inset(icon('turtle', 116), 0, 10) + inset(icon('1st-place-medal', 46), 60, 0));
export const fastShoes = (): Picture =>
  drawing(140, 120, inset(icon('fire', 50), 0, 56) + inset(icon('running-shoe', 104), 26, 22) + inset(icon('trophy', 52), 80, -2));

/** On the moon a rabbit pounds medicine for ever. */
export const mortar = (): Picture =>
  drawing(
    110,
    120,
    `<g transform="rotate(24 60 40)">${box(50, 0, 18, 80, 8, '#d9a468')}</g>${shape('M8 52H102Q100 104 72 106L78 118H32L38 106Q10 104 8 52Z', '#9aa5b5')}${oval(55, 54, 47, 12, '#6f7a8c')}${line('M24 74Q30 92 44 98', '#c3ccd8', 6)}`,
  );
/**
 * The drink shares its lower corners with the jug, 84 88 and 36 88, and so fills it down to the
 * base; the lid and the motor are painted over both ends.
 */
export const mixer = (): Picture =>
  drawing(
    130,
    140,
    shape('M28 16H92L84 88H36Z', '#d5f0fa') +
      shape('M32 48Q60 36 90 48L84 88H36Z', '#f0a94a') +
      box(24, 6, 72, 14, 6, '#3a4668') +
      box(30, 86, 60, 46, 8, '#3a4668') +
      dot(60, 108, 11, '#ff6f5a') +
      inset(icon('moon-cake', 58), 72, 82),
  );

/**
 * The same mound as the fox's den in green, with tufts of grass in a lighter shade of its own
 * colour.
 */
export const burrow = (): Picture =>
  mound('#5f9a48', `${hole(75, 80, 28)}${line('M24 92l8 -14l8 14M116 84l8 -14l8 14', lighter('#5f9a48', 0.35), 5)}`);
/** Clever rabbits have three. */
export const flats = (): Picture =>
  drawing(
    180,
    130,
    shape('M2 128Q4 14 90 10Q176 14 178 128Z', '#559a52') +
      each(
        [
          [42, '#ff8f6b'],
          [90, '#5fa8e0'],
          [138, '#ffc83d'],
        ],
        ([x, colour]) => box(x - 19, 66, 38, 62, 19, colour) + dot(x + 9, 102, 4, '#ffffff'),
      ) +
      each([64, 114], (x) => dot(x, 42, 13, '#fff3b0') + line(`M${x} 30V54M${x - 12} 42H${x + 12}`, '#ffffff', 3)),
  ).sized(156);

/**
 * Leaves 2 free at either side: a width of 150 gives a centre of 75 and a radius of 73. The height
 * of 92 is fixed, so it suits only pictures of about this size.
 */
const soil = (width: number) => oval(width / 2, 92, width / 2 - 2, 17, '#8f5f3a');
export const seedling = (): Picture => drawing(110, 112, soil(110) + inset(icon('wilted-flower', 72), 20, 16));
/**
 * The middle carrot sits 10 higher than its neighbours, at 14 instead of 24.
 */
export const carrots = (): Picture => drawing(150, 124, soil(150) + each([4, 40, 76], (x, i) => inset(icon('carrot', 74), x, i % 2 ? 14 : 24)));

// --- how they repay him -------------------------------------------------------------------------------------------------------------

export const chicken = (): Picture => drawing(170, 170, inset(icon('rooster', 150), 10, 0) + inset(icon('ribbon', 64), 58, 84));
/**
 * Carrots come first, so that the cart's side, which begins at y 78, hides the lower ends of the
 * four in the bottom row. The wheels come last and cover the edge of the cart.
 */
export const cart = (): Picture =>
  drawing(
    210,
    170,
    each([10, 48, 86, 124, 30, 68, 106], (x, i) => inset(icon('carrot', 70), x, i < 4 ? 26 : 0)) +
      shape('M6 78H196L180 128H26Z', WOOD) +
      line('M14 94H188M20 112H182M196 84H208', BARK, 6) +
      each([58, 146], (x) => dot(x, 138, 28, BARK) + dot(x, 138, 19, '#dcb27c') + line(`M${x - 18} 138H${x + 18}M${x} 120V156`, BARK, 5)),
  );
export const bowl = (): Picture =>
  drawing(
    250,
    100,
    shape('M6 20H244Q236 92 176 98H74Q14 92 6 20Z', '#c98f52') + oval(125, 22, 119, 17, '#8f5f33') + line('M34 50Q50 74 84 82', '#e3b57c', 7),
  );
/**
 * The prints climb to the right, at 10 90, 66 50 and 122 10. The template mirrors the picture for
 * the fox, who leaves to the left.
 */
export const pawPrints = (): Picture =>
  drawing(
    190,
    150,
    each(3, (i) => inset(icon('paw-prints', 54), 10 + i * 56, 90 - i * 40)),
  );
