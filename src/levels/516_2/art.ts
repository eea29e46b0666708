/*
 * Draws the pictures for the three scenes and for an ending, mostly as SVG markup joined from
 * strings. Whatever is joined first is painted first, so the order of the pieces decides what
 * covers what. People are described once, then asked for whole figures by mood and for loose
 * mouths; the mood names are keys that scenes.ts turns into child nodes. Pieces used inside
 * several drawings are plain strings, while the exported functions give finished pictures. Those
 * functions keep no state and build their picture anew at each call, whereas the people are made
 * once, when the module loads.
 */
import { box, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { darker, lighter, shaded } from '../../art/palette';
import { person } from '../../art/people';
import { down, PLACE, scenery } from '../../art/places';
import { goldBars } from '../../art/things/treasure';
import type { Picture } from '../../engine';

/**
 * The sky and ground boxes follow these two, but the hills of the farm have 720 written into their
 * curves, and its tufts wrap at 720 as well. If PLACE gets another width, those numbers have to
 * change with it.
 */
const { width, height } = PLACE;

// --- who is there ----------------------------------------------------------------------------------------------------

const farmer = person({
  skin: '#cfd79c',
  hair: 'balding',
  hairColour: '#5a5f3a',
  beard: 'chinMoustache',
  clothes: 'vest',
  colour: '#f1ead0',
  second: '#5f6f3a',
  hat: 'straw',
  hatColour: '#dcb85c',
  extras: ['darkRings', 'wrinkles'],
});
/**
 * Built from farmer, so that a change of his hat or clothes reaches both. A mood drawn from
 * licking needs its mouth from licking too, see farmerSpeaks.
 */
const licking = farmer.with({ extras: ['darkRings', 'wrinkles', 'longTongue'] });

/** Once kind, once not. */
export const host = { kind: farmer.whole('happy', 'offering'), hungry: licking.whole('furious', 'cheering') };
/**
 * The first mood is the one shown at the start, because somebody in scenes.ts makes only the first
 * entry active. So kind has to stay in front.
 */
export const cook = { kind: farmer.whole('delighted', 'holding'), sly: farmer.whole('smug', 'thinking'), hungry: licking.whole('angry', 'cheering') };
/**
 * Street turns him from chasing to paid when the gold is dropped on him, and the picture for paid
 * already has gold bars in it.
 */
export const pursuer = {
  chasing: licking.whole('furious', { left: 'up', right: 'out', stance: 'stepLeft' }, icon('chopsticks', 80)),
  paid: farmer.whole('delighted', { left: 'carry', right: 'carry', stance: 'stepRight' }, goldBars(80)),
};

/** Mouths of those who speak, by mood. */
export const farmerSpeaks = { kind: farmer.mouth(), sly: farmer.mouth(), paid: farmer.mouth(), hungry: licking.mouth(), chasing: licking.mouth() };

/**
 * Her head is used a second time on the hen, so a new hairstyle here changes that picture too.
 */
const foodie = person({
  woman: true,
  hair: 'fringe',
  rearHair: 'ponytail',
  hairColour: '#5c3526',
  clothes: 'hoodie',
  colour: '#ff7a4a',
  second: '#46557a',
});
/**
 * The stall takes the whole table and begins with calm. The street picks out scared and hungry, in
 * that order, and so begins with scared.
 */
export const guest = {
  calm: foodie.whole('happy', 'handOnHeart'),
  startled: foodie.whole('shocked', 'gasping'),
  scared: foodie.whole('scared', 'hidingFace'),
  hungry: foodie.whole('crying', 'handOnHeart'),
};
const friend = person({ hair: 'bowl', clothes: 'jacket', colour: '#4f8fb0', second: '#ffffff', extras: ['glasses'] });
/**
 * Only calm gets a mouth: it is his mood in the stall, where he has his one line. In the street he
 * drives or dances, and no mouth is made for him.
 */
export const friendSpeaks = { calm: friend.mouth() };
export const driver = {
  calm: friend.whole('happy', 'pointingRight'),
  driving: friend.whole('scared', 'holding'),
  dancing: friend.whole('delighted', 'cheering'),
};

/** Each has something that chicks should not have. */
export function chick(colour: string, oddity: 'eyes' | 'teeth' | 'legs'): Picture {
  // The pupil is 0.42 of the white and sits 2 to the right and 1 down, so a size of 12 gives a
  // pupil of about 5, and the eyes of a chick look the same way.
  const eye = (x: number, y: number, size = 12) => dot(x, y, size, '#fff') + dot(x + 2, y + 1, size * 0.42, '#2b2430');
  // The legs come first so that the body covers their upper ends: they start at y 118, and the
  // body reaches down to 136. Each test on the oddity draws either the strange feature or the
  // ordinary one, so a chick is odd in one way only. The teeth are six steps of 9, together 54,
  // which is just the width of the mouth from 48 to 102.
  return drawing(
    150,
    160,
    (oddity === 'legs'
      ? line('M52 118V150H36M98 118V150H114', '#f2c49a', 12) + box(24, 146, 28, 12, 6, '#3a4050') + box(98, 146, 28, 12, 6, '#3a4050')
      : line('M58 124V150M46 152H70M92 124V150M80 152H104', '#e8923c', 6)) +
      shape('M66 22Q62 4 74 2Q78 12 82 4Q94 8 86 24Z', shaded(colour, 0.15)) +
      oval(75, 78, 62, 58, colour) +
      oval(75, 96, 40, 32, lighter(colour, 0.45)) +
      shape('M16 74Q-6 84 10 106Q26 106 32 88Z', shaded(colour, 0.12)) +
      shape('M134 74Q156 84 140 106Q124 106 118 88Z', shaded(colour, 0.12)) +
      (oddity === 'eyes' ? eye(50, 56) + eye(100, 56) + eye(75, 38) : eye(52, 54, 14) + eye(98, 54, 14)) +
      (oddity === 'teeth'
        ? shape('M48 72H102Q100 100 75 102Q50 100 48 72Z', '#8a1f2b') + shape('M48 72l9 13l9 -13l9 13l9 -13l9 13l9 -13Z', '#fff')
        : shape('M60 70H90L75 88Z', '#ff9a2c')),
  );
}

/**
 * The bag is half transparent and the rim has no fill, so that what is behind the net stays
 * visible. The rim comes last to cover the upper ends of the mesh.
 */
export const net = (colour: string): Picture =>
  drawing(
    130,
    150,
    line('M58 84L22 144', '#a8703f', 11) +
      shape('M40 42Q36 110 74 112Q112 108 120 40Z', colour, 'opacity=".55"') +
      line('M54 50Q60 90 78 110M80 52V110M104 48Q100 88 82 110M44 72Q80 84 116 70', '#ffffff', 3, 'opacity=".8"') +
      `<ellipse cx="80" cy="42" rx="42" ry="22" fill="none" stroke="${darker(colour, 0.12)}" stroke-width="10"/>`,
  );

// --- the farm --------------------------------------------------------------------------------------------------------

const fog = (y: number, colour: string, seed: number): string =>
  each(scattered(7, seed), (chance, i) => oval(i * 120, down(y) + chance * 30, 130 + chance * 50, 26 + chance * 16, colour, 'opacity=".35"'));
/**
 * Drawn upwards from its foot at 0 0 and then placed and scaled, so x and y say where the trunk
 * meets the ground. The farm's second tree stands higher and has a scale of 0.8 instead of 1.2,
 * which makes it look farther away.
 */
const deadTree = (x: number, y: number, size: number) =>
  moved(x, down(y), line('M0 0V-130M0 -60L-46 -110M-22 -84L-50 -84M0 -84L40 -136M20 -110L48 -112M0 -120L-16 -160', '#5f6238', 12), `scale(${size})`);

/**
 * Painted from the back to the front, with one bank of fog behind the near ground and one over the
 * path. Each tuft of grass is two strokes from one root, which is why the same starting point is
 * written twice; both must change together. Their x goes in steps of 83 and wraps at 720: tuft 9
 * lands at 747 - 720 = 27, and no two of the thirty share a column.
 */
export const farm = (): Picture =>
  scenery(
    `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="#8f9a3c"/><stop offset="1" stop-color="#e3e08a"/></linearGradient>${box(0, 0, width, down(20), 0, 'url(#sky)')}` +
      dot(140, down(330), 50, '#f4f0b0', 'opacity=".8"') +
      shape(`M0 ${down(120)}Q180 ${down(200)} 380 ${down(120)}T720 ${down(150)}V${down(0)}H0Z`, '#a3a654') +
      deadTree(60, 60, 1.2) +
      deadTree(330, 90, 0.8) +
      fog(90, '#f4f2c0', 3) +
      shape(`M0 ${down(40)}Q360 ${down(80)} 720 ${down(40)}V${height}H0Z`, '#8a9148') +
      shape(`M300 ${down(20)}Q420 ${down(-200)} 60 ${height}H560Q520 ${down(-160)} 470 ${down(20)}Z`, '#b3ab62') +
      fog(-20, '#eef0b8', 9) +
      line(
        each(
          scattered(30, 12),
          (chance, i) => `M${(i * 83) % 720} ${down(-110) + chance * 420}l-5 -16M${(i * 83) % 720} ${down(-110) + chance * 420}l6 -14`,
        ),
        '#6f7838',
        5,
      ),
  );

/** It has a face. Whether it smiles depends on the electricity bill. */
export function house(lit: boolean): Picture {
  // The scene lays the lit house over the dark one, so walls, roof and chimney keep the same
  // outline in both. A corner moved for one state only would let the dark house peep out.
  const wall = lit ? '#f0c98a' : '#8a8560';
  // Takes the left edge of a window 66 wide and centres the eye 33 further on. The calls with 72
  // and 192 put the eyes at 105 and 225, evenly about the middle of the house, which is 330 wide.
  const pane = (x: number) =>
    box(x, 136, 66, 60, 10, lit ? '#ffe98a' : '#2b2c22') +
    (lit
      ? dot(x + 33, 166, 13, '#5a3a1c') + dot(x + 28, 160, 5, '#fff')
      : oval(x + 33, 170, 7, 9, '#d8e04a') + line(`M${x} 138L${x + 66} 156`, '#4a4a30', 8));
  // The wall must come before the windows and the mouth, or it would paint over them. The dark
  // mouth is a doorway, and so reaches the foot of the wall at 110 + 210 = 320, while the lit grin
  // ends above it.
  return drawing(
    330,
    330,
    box(232, 14, 38, 80, 4, lit ? '#b3603f' : '#5f5238') +
      box(36, 110, 258, 210, 12, wall) +
      shape('M165 14L324 124H6Z', lit ? '#d8604a' : '#5f5a40') +
      line('M40 118H290', lit ? '#a8402f' : '#45422c', 9) +
      pane(72) +
      pane(192) +
      (lit
        ? shape('M106 226Q165 250 224 226Q226 300 165 302Q104 300 106 226Z', '#8a2f2a') +
          shape('M128 290Q165 262 202 290Q184 302 165 302Q146 302 128 290Z', '#ff8f7a')
        : shape('M112 320V252Q112 224 165 224Q218 224 218 252V320Z', '#23241a') +
          shape('M120 244l11 18l12 -20l12 20l12 -20l12 20l12 -20l12 18l7 -14Q196 226 165 226Q134 226 120 244Z', '#d9d8b8')),
  );
}

/**
 * Wire, caps and bulbs keep their places in both states, because the scene lays the lit picture
 * over the dark one.
 */
export const lamps = (lit: boolean): Picture =>
  drawing(
    320,
    110,
    line('M4 10Q160 80 316 14', '#4a4a30', 5) +
      each([40, 120, 200, 280], (x, i) => {
        // These heights follow the sag of the wire: the middle lamps hang at 48, the outer ones at
        // 30 and 32, as the right end of the wire is 4 lower than the left. A lamp added to the
        // list of x needs a height here too; the cast keeps the compiler from noticing that it is
        // missing.
        const y = [30, 48, 48, 32][i] as number;
        // The glow is painted first, so that the cap and the bulb stay sharp on top of it.
        return (
          (lit ? dot(x, y + 24, 34, '#fff3a0', 'opacity=".45"') : '') +
          box(x - 8, y, 16, 10, 3, '#4a4a30') +
          dot(x, y + 24, 16, lit ? '#ffd23e' : '#6f6f50')
        );
      }),
  );

/**
 * The darker box shows along the right and lower edges as a shadow. The words are added in
 * scenes.ts and counted from the centre: the frame from y 210 to 400 is there 120 down to -70,
 * which leaves room for the headline at 160 and for the story that hangs from -88. Whoever moves
 * the frame has to move those as well.
 */
export const paper = (): Picture =>
  drawing(
    520,
    660,
    box(8, 10, 512, 650, 6, '#a89f6a') +
      box(0, 0, 512, 648, 6, '#f1edcf') +
      line('M30 92H482M30 100H482', '#3a3a28', 4) +
      box(30, 210, 452, 190, 4, '#c9cf8a') +
      inset(icon('pot-of-food'), 190, 226, 150) +
      line('M60 240q26 -24 52 0M400 240q26 -24 52 0', '#8a9148', 8),
  );

// --- the stall -------------------------------------------------------------------------------------------------------

export const night = (): Picture =>
  scenery(
    `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="#3f4a24"/><stop offset="1" stop-color="#a3a654"/></linearGradient>${box(0, 0, width, down(0), 0, 'url(#sky)')}` +
      each([20, 150, 470, 600], (x, i) => shape(`M${x} ${down(0)}V${down(220 + (i % 2) * 60)}l60 -46l60 46V${down(0)}Z`, '#4a552a')) +
      each([60, 190, 520, 650], (x, i) => (i % 2 ? box(x - 14, down(160), 26, 30, 4, '#d8e04a') : '')) +
      fog(40, '#e3e08a', 5) +
      box(0, down(10), width, height, 0, '#6a6f3c') +
      line(
        each(9, (i) => `M0 ${down(-10) + i * i * 11}H${width}`),
        '#5a5f32',
        5,
      ) +
      oval(360, down(-330), 300, 60, '#565b2e') +
      fog(-40, '#dfe08a', 8),
  );

/** A roof, a lamp and two posts. */
export const canopy = (): Picture =>
  drawing(
    600,
    560,
    line('M40 60V540M560 60V540', '#6b4a2a', 16) +
      each(8, (i) => shape(`M${i * 75} 0h75v84q-37 34 -75 0Z`, i % 2 ? '#e9e2b0' : '#7f8f2f')) +
      line('M0 4H600', '#5f6b22', 10),
  );

/**
 * As wide as the canopy, with legs at 50 and 550, nearly in line with its posts at 40 and 560. The
 * scene places it after the cook, so it hides whatever of him is behind it.
 */
export const counter = (): Picture =>
  drawing(
    600,
    230,
    line('M50 50V222M550 50V222', '#5a3a20', 20) +
      box(0, 10, 600, 54, 12, '#a8703f') +
      box(0, 10, 600, 16, 8, '#c98f55') +
      line('M60 190H540', '#5a3a20', 12) +
      line('M120 64V84M240 64V80M400 64V86M500 64V80', '#8a5a30', 5),
  );

/**
 * The pieces are listed from the tip downwards. Each is 22 high and they are 26 apart, so three
 * run from -112 to -38 with gaps of 4, and the stick goes on to 40.
 */
const skewer = (x: number, y: number, turn: number, colours: readonly string[]) =>
  moved(x, y, line('M0 40V-120', '#e8c88f', 7) + each(colours, (colour, i) => box(-13, -112 + i * 26, 26, 22, 8, colour)), `rotate(${turn})`);

/** Of clay, full of oil and chillies. */
const soup =
  shape('M10 150H320Q318 290 216 292H114Q12 290 10 150Z', '#8a4a2c') +
  shape('M40 176Q44 262 118 272', 'none', 'stroke="#b0683f" stroke-width="10"') +
  oval(165, 150, 156, 46, '#6b3620') +
  oval(165, 152, 140, 37, '#d8352c') +
  each([70, 110, 230, 262, 180], (x, i) =>
    oval(x, [150, 170, 166, 146, 134][i] as number, 13, 5, '#ff8a3c', `transform="rotate(${i * 40} ${x} 150)"`),
  ) +
  each(scattered(18, 4), (chance, i) => dot(50 + i * 13, 136 + chance * 34, 2.6, '#ffe9a0'));
/**
 * A negative turn leans the tip to the left and a positive one to the right. With -24 here, -6 in
 * the middle and 26 for the roots, the skewers spread like a fan.
 */
const greens = skewer(70, 140, -24, ['#9fd05a', '#f4efe0', '#9fd05a']);
const roots = skewer(266, 146, 26, ['#f4efe0', '#ff9f5a', '#f4efe0']);

/**
 * The soup comes last: it covers the lower ends of the sticks, which therefore seem to stand in
 * it. Painted earlier, it would have the skewers lying on top.
 */
export const bowl = (): Picture => drawing(330, 300, greens + skewer(150, 130, -6, ['#c9824f', '#e8b48a', '#c9824f']) + roots + soup);

/**
 * Drawn wide open, since the scene does the blinking by squeezing its height to a tenth.
 */
export const eyeball = (): Picture =>
  drawing(
    70,
    56,
    oval(35, 30, 32, 24, '#fffbe8') +
      dot(38, 30, 14, '#5f9a2f') +
      dot(38, 30, 7, '#1c1d12') +
      dot(33, 25, 4, '#fff') +
      line('M6 24L16 28M8 38L18 34', '#d8352c', 3),
  );

/**
 * The curled strokes begin at 17 to either side, exactly the edges of the lowest piece, so they
 * seem to grow out of it.
 */
export const restless = (): Picture =>
  drawing(
    70,
    210,
    moved(
      35,
      140,
      line('M0 60V-124', '#e8c88f', 8) +
        each(['#d86a8a', '#e8a0b4', '#d86a8a'], (c, i) => box(-17, -114 + i * 32, 34, 27, 10, c)) +
        line('M-17 -30Q-34 -50 -30 -70M17 -30Q34 -14 32 6', '#d86a8a', 7),
    ),
  );

/**
 * Two strokes along almost the same curve, 40 wide for the flesh and 8 for the shine, which ends a
 * little earlier so as to stay inside the tip. The height of 400 matters to tongueTip: its shift
 * of -276 leaves y 276 to 396 in the frame.
 */
export const tongue = (): Picture =>
  drawing(120, 400, line('M92 6Q96 90 50 150T44 300Q40 372 84 374', '#e8586a', 40) + line('M92 6Q96 90 50 150T44 300Q40 366 80 370', '#ff8f9a', 8));

/** As much of them as fits into a frame. */
export const tongueTip = (): Picture => drawing(120, 120, inset(tongue(), 6, -276));
/**
 * The shift of -8 shows y 8 to 124 of the drawing. The stick begins at 16 and the third piece ends
 * at 140 - 50 + 27 = 117, so all the meat is inside.
 */
export const skewerTip = (): Picture => drawing(80, 116, inset(restless(), 5, -8));

/**
 * Hangs at the stall, where the writing is too small to be more than strokes. The one to be read
 * is bigPriceList.
 */
export const priceList = (): Picture =>
  drawing(
    130,
    160,
    line('M65 0V24', '#5a3a20', 6) +
      box(6, 20, 118, 136, 8, '#5a3a20') +
      box(14, 28, 102, 120, 4, '#f1edcf') +
      line('M26 52H74M26 76H74M26 100H74M26 124H74', '#6b4a2a', 6) +
      line('M92 52h12M92 76h12M92 100h12', '#d8352c', 6) +
      dot(98, 124, 8, '#d8352c'),
  );

/**
 * Holds no words. Counted from the centre, its line at y 122 lies at 158, between the title at 208
 * and the prices that hang from 120 in scenes.ts.
 */
export const bigPriceList = (): Picture =>
  drawing(480, 560, box(0, 0, 480, 560, 24, '#5a3a20') + box(20, 20, 440, 520, 12, '#f1edcf') + line('M50 122H430', '#8a7f4a', 5));

/** What is left of a guest, with his watch. */
export const bone = (): Picture => drawing(140, 70, inset(icon('egg'), 24, -8, 84) + inset(icon('watch'), 44, 18, 44));

// --- the street ------------------------------------------------------------------------------------------------------

export const dusk = (): Picture =>
  scenery(
    `<linearGradient id="sky" x2="0" y2="1"><stop stop-color="#56602a"/><stop offset="1" stop-color="#d3cf74"/></linearGradient>${box(0, 0, width, down(-60), 0, 'url(#sky)')}${dot(560, down(330), 58, '#f4f0b0')}${fog(200, '#e3e08a', 2)}` +
      box(0, down(-60), width, height, 0, '#7a7a52') +
      box(0, down(-60), width, 20, 0, '#a8a878'),
  );

/** Shut shops, as wide as two screens; what follows is the same again. */
export const TILE = 1440;
/**
 * The picture has to join on to itself without a seam, because the scene sets two side by side and
 * slides them along by TILE. Six shops of 240 make 1440, and so do eight road marks of 180.
 * Another count or width must still come to TILE.
 */
export const shops = (): Picture => {
  // Six shops take the signs 0, 1, 2, 3, 0, 1. Across the seam sign 1 is followed by sign 0, so
  // neighbours never have the same colour.
  const signs = ['#d8604a', '#5f8f6a', '#c9a03f', '#6a7fb0'];
  return drawing(
    TILE,
    620,
    each(6, (i) => {
      const x = i * 240;
      // Uneven, yet the same each time: the heights come to 230, 297, 274, 251, 318 and 295. The
      // upper windows are counted from the roof, at 20 below it, and so move with the height.
      const tall = 230 + ((i * 67) % 90);
      // An even number of shops keeps the two colours alternating across the seam, where shop 5
      // meets shop 0.
      const wall = i % 2 ? '#8a8a58' : '#a39f66';
      // Shops 0 and 3 have one lit window, the others two dark ones.
      return (
        box(x + 6, 410 - tall, 228, tall, 6, wall) +
        box(x + 20, 300, 200, 110, 4, '#6f7050') +
        line(
          each([316, 334, 352, 370, 388], (y) => `M${x + 20} ${y}h200`),
          '#5a5b40',
          4,
        ) +
        box(x + 26, 254, 188, 38, 8, signs[i % 4] as string) +
        (i % 3
          ? box(x + 40, 430 - tall, 44, 44, 4, '#4a4b30') + box(x + 156, 430 - tall, 44, 44, 4, '#4a4b30')
          : box(x + 96, 430 - tall, 48, 44, 4, '#e8e05a'))
      );
    }) +
      line(
        each(8, (i) => `M${i * 180 + 20} 560h90`),
        '#d8d49a',
        14,
      ),
  );
};

/**
 * The wheels are left out, as they have to turn by themselves. With this picture at -120 -150, the
 * scene's wheels at -262 and 30 come to x 88 and 380 here, at y 217.
 */
export const tricycle = (): Picture =>
  drawing(
    460,
    230,
    line('M96 170L70 20H30M92 150H190', '#3f4a5a', 12) +
      box(56, 86, 80, 20, 10, '#2b2f3a') +
      shape('M160 60H446L430 166H176Z', '#4f8f5a') +
      box(152, 50, 302, 20, 8, '#6fb07a') +
      line('M236 76L240 156M310 76V156M384 76L378 156', '#3f754a', 6),
  );
/**
 * All of it lies round 50 50, for the wheel turns about its centre and would wobble otherwise. The
 * slanting spokes go 21 each way, about 29.7 in length, to match the upright ones of 30.
 */
export const wheel = (): Picture =>
  drawing(
    100,
    100,
    dot(50, 50, 46, '#2b2f3a') +
      dot(50, 50, 32, '#b9c0a0') +
      line('M50 20V80M20 50H80M29 29L71 71M71 29L29 71', '#5f6650', 5) +
      dot(50, 50, 9, '#2b2f3a'),
  );

/**
 * Kept apart from its lid, which Street lifts off. The scene makes the pot 164 wide and the lid
 * 172, so the lid overhangs on both sides.
 */
export const pot = (): Picture =>
  drawing(
    190,
    130,
    shape('M6 20H184Q182 124 128 126H62Q8 124 6 20Z', '#8a4a2c') +
      shape('M28 44Q34 96 70 106', 'none', 'stroke="#b0683f" stroke-width="8"') +
      oval(95, 20, 89, 17, '#4a2414'),
  );
/**
 * The knob comes first, so that the dome covers its lower part.
 */
export const lid = (): Picture => drawing(200, 66, dot(100, 12, 12, '#6b3620') + shape('M6 58Q20 16 100 16Q180 16 194 58Q100 74 6 58Z', '#a8603c'));

// --- an ending of the other kind -------------------------------------------------------------------------------------

/** Who stays becomes a hen, and gets a nest. */
export const hen = (): Picture =>
  drawing(
    330,
    380,
    shape('M242 232Q300 190 312 214Q330 240 300 254Q318 276 256 300Z', '#e8a52c') +
      oval(165, 270, 96, 82, '#ffd84f') +
      oval(165, 296, 62, 50, '#fff0b0') +
      shape('M76 238Q30 268 58 320Q92 316 104 272Z', '#f0b83c') +
      shape('M254 238Q300 268 272 320Q238 316 226 272Z', '#f0b83c') +
      inset(foodie.head('shocked'), 35, -8) +
      shape('M140 48Q130 18 150 26Q162 8 174 26Q194 18 188 48Z', '#e8453c') +
      shape('M30 316Q165 352 300 316Q296 376 240 378H90Q34 376 30 316Z', '#c98f4a') +
      line('M36 330Q165 366 294 330M46 348Q165 380 284 348M60 322l34 44M130 336l-26 40M170 338l30 38M260 324l-34 46', '#e8bd74', 6),
  );

/**
 * A pale plate that lets a little through, and a red frame without a fill inside its edge.
 */
export const stamp = (): Picture =>
  drawing(260, 170, box(8, 8, 244, 154, 22, '#fff6e0', 'opacity=".85"') + box(12, 12, 236, 146, 20, 'none', 'stroke="#d8252c" stroke-width="12"'));
