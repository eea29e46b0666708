/*
 * Draws the level's pictures as SVG fragments joined into `Picture`s: the room, the window, the
 * girl, the witch and both endings. Inside a drawing y grows downward, and what is joined on later
 * lies on top, so the order of the `+` terms matters. Some pictures are functions and are drawn
 * when called; others are built while the module loads, so the constants and helpers they use have
 * to stand above them. Pictures that cover one another in the scene, such as the scarecrow and its
 * hot face, rely on having the same size and coordinates.
 */
import { girl, witch } from '../../art/cast';
import { frog } from '../../art/creatures';
import { box, dot, drawing, each, inset, line, oval, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { FIGURE, type Mood } from '../../art/people';
import { hung, PLACE, room } from '../../art/places';
import { yard } from '../../art/places/outdoors';
import { fridge as anyFridge } from '../../art/things/kitchen';
import { talisman } from '../../art/things/sundries';
import { table as anyTable } from '../../art/things/tables';
import { clockFace, cobweb, frame } from '../../art/things/wall';
import type { Picture } from '../../engine';

/**
 * Wall and floor are shared by the furnished room of the game and the barer one behind the losing
 * scene, so both read as the same place.
 */
const MAUVE = '#c0a6d0';
const WOOD = '#7d4f3e';

// --- the room --------------------------------------------------------------------------------------------------------

export const nursery = (furnished = true): Picture =>
  room({
    wall: MAUVE,
    floor: WOOD,
    paper: 'stripes',
    skirting: '#8a5544',
    at: furnished
      ? [hung(cobweb(130), -296, 400), hung(frame(frog.bust('smug'), 110, 120, '#8a5544'), 262, 290), hung(clockFace(12, 0, '#8a5544', 76), 262, 404)]
      : [hung(cobweb(130), -296, 400), hung(clockFace(12, 0, '#8a5544', 110), 240, 330)],
    near: [oval(PLACE.width / 2 - 30, 1240, 270, 82, '#6f5490') + oval(PLACE.width / 2 - 30, 1240, 230, 66, '#9a7fb8')],
  });

/** A window without its pane, and what stands outside. */
export const VIEW = { width: 220, height: 232 } as const;
/**
 * The frame is 16 wide around the opening, which is why 32 is added to the width: 220 becomes 252.
 * The hill ends at y 232 + 16 = 248, exactly the lower edge of the opening, and the sill is drawn
 * last so that it covers the foot of the frame.
 */
export const view = (): Picture =>
  drawing(
    VIEW.width + 32,
    VIEW.height + 40,
    box(0, 0, VIEW.width + 32, VIEW.height + 32, 10, '#8a5544') +
      box(16, 16, VIEW.width, VIEW.height, 3, '#f2a878') +
      dot(70, 92, 26, '#ffe3a0') +
      shape(`M16 176Q70 150 130 170T236 160V${VIEW.height + 16}H16Z`, '#b58a3f') +
      line('M34 240v-34M60 246v-40M196 244v-40M220 240v-34', '#e0b860', 6) +
      box(-6, VIEW.height + 22, VIEW.width + 44, 18, 6, lighter('#8a5544', 0.15)),
  );

/**
 * It has exactly the size of `VIEW`, so it fills the opening when closed. The glass has an opacity
 * of .34, which leaves the scarecrow and the evening visible behind it. The bars cross in the
 * middle, at 110 and 116, and follow `VIEW` if that changes.
 */
export const pane = (): Picture =>
  drawing(
    VIEW.width,
    VIEW.height,
    box(0, 0, VIEW.width, VIEW.height, 4, '#cfe6f0', 'opacity=".34"') +
      box(6, 6, VIEW.width - 12, VIEW.height - 12, 3, 'none', 'stroke="#f0d9cf" stroke-width="12"') +
      line(`M${VIEW.width / 2} 8V${VIEW.height - 8}M8 ${VIEW.height / 2}H${VIEW.width - 8}`, '#f0d9cf', 8) +
      line('M30 80L66 34', '#ffffff', 7, 'opacity=".7"') +
      box(VIEW.width / 2 - 34, VIEW.height - 18, 68, 12, 6, '#c98a3f'),
  );

/**
 * The head is a circle of radius 27 around (75, 52). `hotFace` repeats that circle in a drawing of
 * the same 150 by 180, so moving the head here means moving it there too.
 */
export const scarecrow = (): Picture =>
  drawing(
    150,
    180,
    line('M75 60V178M12 92H138', '#7a4a2b', 9) +
      shape('M34 80H116L124 108H100V150H50V108H26Z', '#c8504a') +
      line('M62 118l12 12M74 118l-12 12', '#ffd36e', 4) +
      dot(75, 52, 27, '#f0cf8f') +
      line('M62 46l8 8M70 46l-8 8M80 46l8 8M88 46l-8 8M64 66q11 -8 22 0', '#4a2b14', 4) +
      shape('M34 34H116L96 26L88 4H62L54 26Z', '#d9a650') +
      line('M14 92l-10 12M16 94l-2 16M136 92l10 12M134 94l2 16', '#e0b860', 5),
  );

/** After something hot: its face, and what comes out of it. */
export const hotFace = (): Picture =>
  drawing(
    150,
    180,
    dot(75, 52, 27, '#f0503c') +
      dot(66, 48, 6, '#ffffff') +
      dot(84, 48, 6, '#ffffff') +
      dot(66, 48, 3, '#4a2b14') +
      dot(84, 48, 3, '#4a2b14') +
      oval(75, 66, 11, 8, '#4a1414') +
      each([-1, 1], (side) => dot(75 + side * 38, 44, 8, '#ffffff') + dot(75 + side * 50, 34, 10, '#ffffff') + dot(75 + side * 60, 18, 7, '#ffffff')),
  );

/**
 * The knobs have radius 8 and sit 8 from either end, at 8 and 322, so they finish flush with the
 * width of 330.
 */
export const perch = (): Picture => drawing(330, 16, box(0, 2, 330, 12, 6, '#5a3428') + dot(8, 8, 8, '#c98a3f') + dot(322, 8, 8, '#c98a3f'));

/**
 * Both states take the same colour, so that swapping one for the other looks like a door opening
 * and not like another fridge.
 */
export const fridge = (open: boolean): Picture => anyFridge(open, '#cfe0d8');

/** For the chains that hold the window. */
const link = (x: number, y: number, angle: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="11" ry="7" fill="none" stroke="#7f8798" stroke-width="5" transform="rotate(${angle} ${x} ${y})"/>`;
/**
 * Sets links in a straight row from one point to the other, both ends included. The ends must be
 * at least 8.5 apart: below that `count` rounds to 0 and the division in the last line gives NaN
 * for the coordinates.
 */
const chain = (x1: number, y1: number, x2: number, y2: number): string => {
  // Counts the gaps, not the links. From (120, 150) to (120, 214) it is 64 / 17 = 3.76, rounded to
  // 4 gaps of 16 and so 5 links. A link is 27 long with its stroke, so neighbours at about 17
  // overlap and look joined.
  const count = Math.round(Math.hypot(x2 - x1, y2 - y1) / 17);
  // SVG's `rotate` wants degrees, while `atan2` gives radians. No change of sign is needed, since
  // y grows downward for both; a chain straight down gets 90.
  const angle = (Math.atan2(y2 - y1, x2 - x1) * 180) / Math.PI;
  // One link more than there are gaps, so that the last one lands on the end point.
  return each(count + 1, (i) => link(x1 + ((x2 - x1) * i) / count, y1 + ((y2 - y1) * i) / count, angle));
};
/**
 * A plain fragment, not a `Picture`, already placed in the coordinates of `chained`. The two
 * diagonals there cross at (120, 108), and the nut around (120, 112) hides the crossing.
 */
const nut =
  shape('M120 80L148 96V128L120 144L92 128V96Z', '#b4bccb', 'stroke="#5a6072" stroke-width="5" stroke-linejoin="round"') +
  dot(120, 112, 14, '#5a6072') +
  dot(120, 112, 8, '#8b93a7');
/**
 * The order makes the bear a prisoner: the short chain it hangs from ends at y 214 and goes behind
 * its head, as the bear starts at 198, while the two level chains at 278 and 302 come after it and
 * run across its body. The nut comes last, over the crossing.
 */
export const chained = (): Picture =>
  drawing(
    240,
    340,
    chain(16, 20, 224, 196) +
      chain(224, 20, 16, 196) +
      chain(120, 150, 120, 214) +
      inset(icon('teddy-bear'), 52, 198, 136) +
      chain(70, 278, 170, 278) +
      chain(72, 302, 168, 302) +
      nut,
  );

// --- the girl and the witch ------------------------------------------------------------------------------------------

const captured = girl.with({ clothes: 'coat', colour: '#ffc83d', second: '#3f5fb0' });
/**
 * Only the mood varies. Stool, pose and clothes stay the same, so one result can be laid over
 * another without the girl seeming to move.
 */
const seated = (mood: Mood): Picture =>
  layered(box(82, 300, 96, 16, 6, '#6f5490'), line('M92 312V366M168 312V366', '#54407a', 9), captured.whole(mood, 'sitting'));
export const captive = seated('scared');
/**
 * Shown on top of `captive`, which stays switched on beneath it.
 */
export const relieved = seated('happy');

const WOOL = '#f2618c';
/**
 * Drawn at 46 and then scaled, so the thread keeps its proportions: `wool` insets it at its own
 * size, the scene shows it loose at 60.
 */
export const ball = (size: number): Picture =>
  drawing(
    46,
    46,
    dot(23, 23, 22, WOOL) + line('M5 19Q23 5 39 15M3 27Q23 13 43 25M9 37Q27 25 39 35M19 3Q11 23 21 43M31 3Q27 23 33 41', lighter(WOOL, 0.4), 4),
  ).sized(size);
/** Wound round her, with the ball that it comes from. */
export const wool = (): Picture =>
  drawing(
    230,
    56,
    line('M158 40Q174 54 192 42', WOOL, 5) +
      box(64, 4, 102, 46, 16, shaded(WOOL, 0.2)) +
      each([10, 20, 30, 40], (y, i) => line(`M68 ${y + (i % 2) * 3}Q115 ${y + 8} 162 ${y - (i % 2) * 3}`, i % 2 ? lighter(WOOL, 0.35) : WOOL, 8)) +
      line('M92 6L136 48M136 6L92 48', lighter(WOOL, 0.5), 6) +
      inset(ball(46), 178, 9),
  );

/**
 * Every picture of the witch here comes from this one figure, so a change of skin or eyes reaches
 * the game and both endings together.
 */
const owner = witch.with({ skin: '#c2dc92', eyeColour: '#d8252c' });
/**
 * Body and head are separate pictures, because in the game only the head is swapped when she turns
 * round.
 */
export const fromBehind = owner.body('back');
export const awayHead = owner.head('calm', 'back');
/** Her head turns all the way, the rest of her does not. */
export const watchingHead = layered(owner.behind('hair', 'standing'), owner.head('furious'));

/** Out at her scarecrow, with more haste than water. */
export const rescuer = drawing(
  370,
  FIGURE.height,
  inset(owner.whole('crying', { left: 'face', right: 'up' }), 0, 0) +
    `<g transform="rotate(38 236 110)">${inset(icon('bucket'), 180, 50, 112)}</g>` +
    inset(icon('droplet'), 300, 90, 40) +
    inset(icon('droplet'), 322, 140, 34),
);

/** A charm as she wears it. */
export const mask = layered(inset(talisman(92), 92, 80));

// --- things ----------------------------------------------------------------------------------------------------------

export const table = (): Picture => anyTable('#d09a78', 210);

/**
 * The seeds alternate between y 18 and 24, by `i % 2`, so that they look strewn over the mouth of
 * the bag.
 */
export const seeds = (size: number): Picture =>
  drawing(
    100,
    110,
    shape('M14 24H86L94 104Q50 112 6 104Z', '#d9b27a') +
      shape('M14 24Q50 2 86 24Q50 34 14 24Z', '#f5d98f') +
      each([30, 44, 58, 70], (x, i) => oval(x, 18 + (i % 2) * 6, 5, 3, '#8a5a33')) +
      inset(icon('bird'), 26, 44, 48),
  ).sized(size);

// --- the endings -----------------------------------------------------------------------------------------------------

/** It has had nothing since the morning. */
const hungryBroom = (): Picture =>
  drawing(
    110,
    210,
    line('M55 6V96', '#a8683c', 12) +
      shape('M34 92H76L104 196Q55 214 6 196Z', '#e8b84c') +
      line('M24 150L14 196M40 160L34 202M70 160L76 202M86 150L96 196', '#b5842c', 5) +
      box(30, 86, 50, 14, 6, '#c8504a') +
      dot(42, 122, 9, '#ffffff') +
      dot(68, 122, 9, '#ffffff') +
      dot(43, 125, 4.5, '#3a2430') +
      dot(67, 125, 4.5, '#3a2430') +
      oval(55, 152, 15, 17, '#7a2f2a') +
      oval(55, 161, 9, 7, '#ff8a9a'),
  );
export const dawn = (): Picture => yard('dusk');
/**
 * Built at load, and it calls `hungryBroom` at once; that helper has to be defined before this
 * line.
 */
export const caring = owner.whole('angry', { left: 'hip', right: 'up' }, hungryBroom());
/**
 * It comes from `captured`, like the girl on the stool, so she escapes in the same coat.
 */
export const runner = captured.whole('happy', { stance: 'stepLeft', left: 'up', right: 'out' });

/** On its side, and far from clean. */
const cauldron = (): Picture =>
  drawing(
    210,
    190,
    line('M96 20L84 2M176 38L196 24', '#23222f', 14) +
      shape('M62 20Q204 -4 206 96Q204 196 62 172Z', '#3a394c') +
      shape('M92 30Q160 24 182 66Q140 44 92 54Z', '#5d5c75') +
      oval(62, 96, 44, 78, '#56556c') +
      oval(60, 96, 32, 64, '#1f1e2a') +
      shape('M44 142Q60 128 80 142Q72 160 60 160Q50 158 44 142Z', '#8fd44a') +
      each(
        [
          [48, 74, 20],
          [74, 92, 17],
          [40, 106, 15],
          [66, 56, 12],
          [24, 62, 9],
          [16, 88, 6],
          [64, 118, 11],
        ],
        ([x, y, size]) => dot(x, y, size, '#f2fbff') + dot(x - size * 0.3, y - size * 0.3, size * 0.3, '#b9e2f2'),
      ),
  );
const brush = (): Picture =>
  drawing(90, 60, box(4, 8, 82, 22, 10, '#c98a4f') + line('M14 34V52M26 34V54M38 34V54M50 34V54M62 34V54M74 34V52', '#fff3d0', 8));
/**
 * The cauldron is inset after the girl and so stands in front of her. At (214, 196) with 210 by
 * 190 it reaches to (424, 386), just inside the 430 by 400 of the whole; a larger one needs a
 * larger drawing.
 */
export const scrubbing = drawing(430, 400, inset(captured.whole('sad', 'offering', brush()), 0, 0) + inset(cauldron(), 214, 196));
/**
 * The losing scene can lay `mask` over this figure at the same position and scale, so her head has
 * to stay where it is in the standing pose.
 */
export const strict = owner.whole('furious', { left: 'out', right: 'hip' });

/** With a loop of string for whatever hangs there. */
export const nail = (): Picture =>
  drawing(30, 50, line('M15 10L8 40Q15 50 22 40Z', '#8a5a3c', 3) + dot(15, 9, 8, '#4a4458') + dot(13, 7, 3, '#c9c3d8'));
