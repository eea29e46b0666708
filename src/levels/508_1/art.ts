/*
 * Builds the pictures of the night bus as strings of SVG shapes, which drawing and scenery turn
 * into Pictures of a fixed canvas. Later shapes cover earlier ones, so the order of the pluses is
 * the order of depth. The cabin picks one of the views, lays it in a clipped window of 640 by 340
 * and paints wipers, dashboard, floor and seats around it. The two figures supply busts and pieces
 * to other pictures here: the mirror and the selfie take in the passenger alone and leave the
 * driver's place empty.
 */
import { box, dot, drawing, each, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter } from '../../art/palette';
import { type Mood, person } from '../../art/people';
import { GROUND, PLACE, scenery } from '../../art/places';
import type { Picture } from '../../engine';

/**
 * Backgrounds may run past this canvas: the cabin's floor starts at GROUND + 84 and is still a
 * full height tall, and the edge cuts it off.
 */
const { width, height } = PLACE;
const petrol = '#1f5a66';
const night = '#123a45';
/**
 * Shared by the bus, its seat, its stripes and the passenger's jacket, and by the pairs of eyes in
 * the wood.
 */
const yellow = '#ffc83d';
/**
 * The backdrop of the windscreen and the veil that inFog lays over a view have this same colour,
 * so that shapes fade into the distance. At 0.45 a shape keeps 55% of its own colour, at 0.12 it
 * keeps 88%. The fog of the ending starts from it too.
 */
const fogColour = '#b9d3d0';

/**
 * He has to keep a hat: the cap is his hat piece, cast to Picture, so the type check wouldn't
 * notice if there were none.
 */
export const driver = person({
  hair: 'balding',
  hairColour: '#6f8288',
  skin: '#cfe3dc',
  belly: true,
  beard: 'moustacheTwirl',
  clothes: 'guard',
  colour: '#3f8f9c',
  second: '#ffffff',
  hat: 'guard',
  hatColour: '#2b6f7c',
  extras: ['darkRings'],
});
export const passenger = person({
  woman: true,
  hair: 'fringe',
  rearHair: 'shoulderHigh',
  hairColour: '#4a2b24',
  clothes: 'jacket',
  colour: yellow,
  second: '#3a4668',
});

/** The cap alone, on the canvas of a figure: it lies where a head is. */
export const cap = driver.piece('hat') as Picture;

/** Fog in front of what can hardly be seen. */
const inFog = (shapes: string, over = 0.45) => shapes + box(0, 0, 640, 340, 0, fogColour, `opacity="${over}"`);

/**
 * The post rises from the lower edge at x and bends 40 to the right; the light hangs 6 further on.
 * For lamp(520) that is 566, and its halo of 44 ends at 610, still inside the 640 of the view.
 */
const lamp = (x: number) =>
  line(`M${x} 340V90Q${x} 60 ${x + 40} 60`, night, 9) + dot(x + 46, 72, 44, '#fff3b0', 'opacity=".6"') + dot(x + 46, 72, 15, '#fff8d8');
/**
 * The dashes are painted after the surface, or it would hide them.
 */
const road = (way: string, middle: string) => shape(way, '#4a6a72') + line(middle, '#f4e8b0', 8, 'stroke-dasharray="26 22"');

/** What can be seen ahead, on a canvas of 640 by 340. */
const views = {
  stop: inFog(
    lamp(60) +
      shape('M0 250Q160 220 320 250T640 240V340H0Z', '#5f858a') +
      line('M330 340V120', night, 10) +
      dot(330, 110, 38, '#e8505b') +
      box(302, 100, 56, 20, 5, '#ffffff') +
      lamp(520),
  ),
  wood: inFog(
    each([20, 110, 230, 330, 450, 560, 640], (x, i) =>
      line(`M${x} 340V${60 + (i % 3) * 30}M${x} ${170 - (i % 2) * 30}l-44 -50M${x} 150l40 -60M${x + 24} 114l26 -4`, night, 13 - (i % 3) * 3),
    ) + each([150, 290, 400, 520], (x, i) => dot(x, 200 - (i % 2) * 60, 7, yellow) + dot(x + 24, 200 - (i % 2) * 60, 7, yellow)),
    0.3,
  ),
  bend: inFog(
    road('M190 340Q330 240 300 170H350Q420 250 470 340Z', 'M330 336Q352 250 326 176') +
      shape('M0 170H640V150Q480 110 320 160T0 140Z', '#7fa3a5') +
      inset(icon('cow'), 250, 116, 150),
    0.12,
  ),
  end:
    dot(470, 110, 72, '#fff3c4') +
    dot(446, 92, 12, '#eadba0') +
    dot(494, 132, 16, '#eadba0') +
    inFog(shape('M0 250H360L340 340H0Z', '#4a6a72') + line('M340 256V170M270 256V170M200 256V170M190 190H350', '#f2483f', 11), 0.25),
} as const;

/**
 * Taken from the keys of views, so a view added there can be asked for at once, and a misspelt one
 * fails to compile.
 */
export type View = keyof typeof views;

/**
 * Its parts are centred on x = 180. On a canvas 720 wide that is 180 left of the middle, where the
 * scenes place the driver, so the two must move together. It is part of the cabin's picture and
 * therefore lies behind him.
 */
const driversSeat =
  box(164, 1150, 32, 96, 6, '#2b3440') +
  box(118, 1236, 124, 18, 8, '#2b3440') +
  box(116, 776, 128, 110, 34, '#e0a52a') +
  box(66, 850, 228, 320, 54, yellow) +
  box(56, 1126, 248, 56, 26, '#e0a52a');

/** The front of the bus from within: the windscreen, below it the dashboard. */
export const cabin = (view: View): Picture =>
  scenery(
    box(0, 0, width, height, 0, petrol) +
      box(0, 0, width, 396, 0, night) +
      line('M0 472H720', yellow, 12) +
      each(
        [60, 132, 588, 660],
        (x) =>
          line(`M${x} 472v30`, '#d9e6e2', 7) + shape(`M${x} 500l-22 40h44Z`, 'none', `stroke="#d9e6e2" stroke-width="8" stroke-linejoin="round"`),
      ) +
      box(26, 562, 668, 368, 52, night) +
      `<svg x="40" y="576" width="640" height="340" viewBox="0 0 640 340"><defs><clipPath id="pane"><rect width="640" height="340" rx="40"/></clipPath></defs><g clip-path="url(#pane)">${box(0, 0, 640, 340, 0, fogColour)}${views[view]}${line('M40 300L180 60M84 320L170 170', '#ffffff', 12, 'opacity=".28"')}</g></svg>` +
      line('M230 912L400 800M470 912L640 800', night, 9) +
      shape(`M0 ${GROUND - 30}Q360 ${GROUND - 70} 720 ${GROUND - 30}V${GROUND + 90}H0Z`, '#17454f') +
      line(`M0 ${GROUND - 28}Q360 ${GROUND - 68} 720 ${GROUND - 28}`, '#2f7683', 9) +
      each([330, 366, 402], (x, i) => dot(x, GROUND + 40, 11, ['#f2483f', yellow, '#7ed06a'][i] as string)) +
      box(0, GROUND + 84, width, height, 0, '#3c7380') +
      line(
        each([150, 240, 350, 480], (down) => `M0 ${GROUND + down}H720`),
        '#468290',
        6,
      ) +
      line(`M0 ${GROUND + 104}H720`, yellow, 14, 'stroke-dasharray="50 34"') +
      line('M14 0V1700M706 0V1700', yellow, 16) +
      driversSeat +
      each([40, 270, 500], (x) => box(x, 1356, 180, 400, 44, '#2b6572') + box(x + 24, 1374, 132, 62, 24, '#357583')),
  );

/** Drifts before the windscreen. */
export const wisp = (): Picture =>
  drawing(
    420,
    90,
    oval(210, 52, 200, 22, '#eef6f2', 'opacity=".5"') +
      oval(140, 34, 110, 20, '#eef6f2', 'opacity=".45"') +
      oval(290, 66, 120, 18, '#eef6f2', 'opacity=".4"'),
  );

/** Shows the passenger, if there is one, and a safety belt around nobody. */
export const mirror = (face: Mood | null): Picture =>
  drawing(
    430,
    150,
    line('M215 0V30', '#0d2a32', 16) +
      box(0, 16, 430, 134, 52, '#0d2a32') +
      `<svg x="12" y="28" width="406" height="110" viewBox="0 0 406 110"><defs><clipPath id="glass"><rect width="406" height="110" rx="42"/></clipPath></defs><g clip-path="url(#glass)">${
        box(0, 0, 406, 110, 0, '#e3f0ec') +
        each([190, 232], (x) => box(x, 52, 36, 60, 10, '#8fb8b8')) +
        box(84, 4, 56, 38, 14, '#e0a52a') +
        box(60, 32, 104, 90, 22, yellow) +
        line('M72 40L152 108', '#3a4668', 11) +
        (face ? inset(passenger.bust(face), 262, 2, 118) : box(280, 32, 96, 90, 22, '#8fb8b8')) +
        line('M20 96L70 8M40 104L66 58', '#ffffff', 9, 'opacity=".7"')
      }</g></svg>`,
  );

/** What she draws on the mirror, in lipstick and with an unsteady hand. */
const strokes =
  line('M30 46Q22 92 60 94Q98 92 90 46', '#e0304f', 6) +
  line('M24 44Q60 30 96 44M30 40Q30 10 60 10Q90 10 90 40', '#e0304f', 6) +
  dot(46, 56, 5, '#e0304f') +
  dot(74, 56, 5, '#e0304f') +
  line('M60 68Q48 60 36 70M60 68Q72 60 84 70M48 78Q60 88 72 78', '#e0304f', 5);
/**
 * The strokes have no ground of their own, so whatever lies behind shows through: the mirror in
 * the last scene, a white panel on the side of the bus in the ending.
 */
export const portrait = (size = 104): Picture => drawing(120, 104, strokes).sized(size);

/**
 * The rim is a stroke without a fill, so one sees through between the spokes. Half of its 14 lies
 * outside the radius of 48, which makes it reach 55 of the 60 there are.
 */
export const wheel = (size = 110): Picture =>
  drawing(
    120,
    120,
    dot(60, 60, 48, 'none', 'stroke="#2b3440" stroke-width="14"') + line('M16 60H104M60 60V104', '#2b3440', 12) + dot(60, 60, 16, yellow),
  ).sized(size);

/** Burns well, and buys nothing up here. */
export const spiritMoney = (size = 100): Picture =>
  drawing(
    120,
    100,
    each(
      [-14, 8, -2],
      (turn, i) =>
        `<g transform="rotate(${turn} 60 54)">${box(10, 22 + i * 4, 100, 54, 5, i % 2 ? '#f6d978' : '#ffe9a0', 'stroke="#b9803a" stroke-width="3"')}${dot(60, 49 + i * 4, 16, '#e0503f')}${line(`M24 ${36 + i * 4}V${62 + i * 4}M96 ${36 + i * 4}V${62 + i * 4}`, '#e0503f', 5)}</g>`,
    ),
  ).sized(size);

/** Takes the fare; its screen is 92 wide. */
export const ticketMachine = (): Picture =>
  drawing(
    140,
    250,
    box(58, 150, 24, 96, 4, '#d9a52a') +
      box(36, 236, 68, 14, 6, '#a87a1c') +
      box(8, 6, 124, 156, 20, yellow) +
      box(24, 22, 92, 76, 10, '#10303a') +
      box(34, 116, 72, 12, 6, '#7a5a14') +
      dot(70, 144, 7, '#7a5a14'),
  );

/** What the telephone has caught of the two of them. */
export const selfie = (): Picture =>
  drawing(
    190,
    210,
    box(0, 0, 190, 210, 10, '#ffffff') +
      `<svg x="14" y="14" width="162" height="146" viewBox="0 0 162 146">${box(0, 0, 162, 146, 0, '#8fb8b8')}${box(14, 40, 62, 120, 16, yellow)}${line('M20 50L70 120', '#3a4668', 9)}${inset(passenger.bust('winking'), 50, 16, 130)}</svg>`,
  );

/** The bus from its side; whoever drives looks out in front. */
export const bus = (inside = '', onSide = ''): Picture =>
  drawing(
    620,
    330,
    oval(310, 316, 300, 14, '#2a1c14', 'opacity=".18"') +
      box(10, 20, 600, 270, 44, yellow) +
      shape('M10 190H610V256Q606 290 566 290H54Q14 290 10 256Z', '#2b7a88') +
      box(10, 182, 600, 14, 0, '#ffffff') +
      box(34, 48, 130, 122, 18, '#d5f0f2') +
      inside +
      each([184, 298, 412], (x) => box(x, 48, 100, 100, 16, '#bfe6ea') + line(`M${x + 20} 130L${x + 62} 64`, '#ffffff', 8, 'opacity=".7"')) +
      box(530, 48, 62, 232, 12, '#17454f') +
      line('M561 56V272', yellow, 5) +
      dot(26, 236, 13, '#fff3b0') +
      each([130, 450], (x) => dot(x, 288, 40, '#2b3440') + dot(x, 288, 18, '#d9e6e2')) +
      onSide,
  );

/** Nothing but fog, and a road that leads into it. */
export const fog = (): Picture => {
  // Two numbers for each of the twelve streaks: number i sets how far across streak i lies, number
  // i + 12 how much is added to its half-width of 130. Streak 3, for instance, uses 3 and 15. More
  // streaks need twice as many numbers.
  const chances = scattered(24, 9);
  // The streaks come last, so that they drift across both the murk and the road. They lie 42
  // apart, from 560 down to 1022.
  return scenery(
    `<defs><linearGradient id="murk" x2="0" y2="1"><stop offset=".1" stop-color="#2f6572"/><stop offset=".6" stop-color="${fogColour}"/></linearGradient></defs>` +
      box(0, 0, width, height, 0, 'url(#murk)') +
      shape(`M0 ${GROUND + 20}H720V${height}H0Z`, '#6f959a') +
      shape(`M0 ${GROUND + 130}H720V${height}H0Z`, '#4a6a72') +
      line(`M0 ${GROUND + 130}H720`, yellow, 10, 'stroke-dasharray="60 30"') +
      each(12, (i) => oval((chances[i] ?? 0) * width, 560 + i * 42, 130 + (chances[i + 12] ?? 0) * 120, 22, lighter(fogColour, 0.4), 'opacity=".3"')),
  );
};

/** Two red lights that nobody catches up with. */
export const tailLights = (): Picture =>
  drawing(
    150,
    130,
    box(10, 6, 130, 100, 18, '#8fa78a') +
      box(26, 20, 98, 40, 8, '#a9c6c4') +
      dot(28, 84, 20, '#ff5a4a', 'opacity=".35"') +
      dot(122, 84, 20, '#ff5a4a', 'opacity=".35"') +
      dot(28, 84, 10, '#ff3c2c') +
      dot(122, 84, 10, '#ff3c2c') +
      moved(20, 104, box(0, 0, 26, 16, 4, '#4a6a72') + box(84, 0, 26, 16, 4, '#4a6a72')),
  );
