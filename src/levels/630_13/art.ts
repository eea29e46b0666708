/*
 * Draws the pictures of a classroom as SVG text wrapped in Picture values, which template.ts then
 * places in the scene. A student passes through three steps: pupil fills in the look, whole gives
 * the pose and the mood, and seated shifts the figure into a fixed frame and lays props over it in
 * that frame's coordinates. The record of students is keyed by StudentKey, so a key added in
 * lines.ts does not compile until it has a picture here. Constants are drawn once on loading,
 * functions anew at each call.
 */
import { teacher as anyTeacher } from '../../art/cast';
import { box, dot, drawing, each, inset, line, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { heartMark, sleepMark, sweatMark } from '../../art/marks';
import { lighter, palette, shaded } from '../../art/palette';
import { type Look, person } from '../../art/people';
import { hung, room } from '../../art/places';
import { tick } from '../../art/shapes';
import { blackboard } from '../../art/things/school';
import { roundFan } from '../../art/things/sundries';
import { airConditioner, clockFace, window } from '../../art/things/wall';
import type { Picture } from '../../engine';
import type { StudentKey } from './lines';

/** How much higher than elsewhere the floor begins: ten desks need room. */
export const RAISED = 300;

/** After the rain: somebody sits there for the view. */
const rainbowWindow = (): Picture => {
  // From the outermost ring inwards: the radii run 96, 88, 80, 72, 64, 56. The stroke of 8.5 is a
  // little wider than the step of 8, so neighbouring rings overlap and leave no gap.
  const arcs = ['#ff7a6b', '#ffb84a', '#ffe45c', '#6fcf7f', '#5fa8f0', '#a98af0'];
  // Cuts the rainbow to one pane. The nested svg has the same numbers for its place and its
  // viewBox, so units and coordinates stay those of the window. Both panes draw the same circles
  // around x = 100, midway between them (22 to 94 and 106 to 178), and therefore the arcs continue
  // from one to the other.
  const pane = (x: number) =>
    `<svg x="${x}" y="18" width="72" height="168" viewBox="${x} 18 72 168">${each(arcs, (colour, i) => `<circle cx="100" cy="150" r="${96 - i * 8}" fill="none" stroke="${colour}" stroke-width="8.5"/>`)}</svg>`;
  // The order matters: the rainbow lies over the window's own panes, the crossbar at y = 94 is
  // painted again over the rainbow, and the hills hide the feet of the arcs.
  return drawing(
    200,
    220,
    inset(window(), 0, 0) +
      pane(22) +
      pane(106) +
      box(22, 94, 156, 11, 2, '#ffffff') +
      shape('M22 150Q66 120 94 138V186H22ZM106 145Q146 158 178 134V186H106Z', '#8fd06a'),
  );
};

/** The back of a classroom, as the teacher's desk sees it. */
export const classroom = (): Picture =>
  room({
    wall: '#fdf0cf',
    floor: '#dcb98c',
    at: [
      hung(blackboard(300, 130), -10, 42),
      hung(rainbowWindow(), -290, 50, 0.85),
      hung(airConditioner(), -88, 132, 0.54),
      hung(clockFace(10, 5, '#5f9fd8', 52), 80, 132),
    ],
  });

/** What the closed door hides. */
export const doorway = (): Picture => drawing(200, 370, box(4, 4, 192, 366, 12, lighter(palette.wood, 0.42)) + box(20, 20, 160, 350, 6, '#4a3648'));

/**
 * Only the colour differs from the shared teacher. template.ts takes both the furious and the
 * happy pose from this one, so the clothes stay the same when the poses change over.
 */
export const teacher = anyTeacher.with({ colour: '#a8446b' });

/**
 * The frame of every seated student. Props such as the umbrella and the soul are drawn in its
 * coordinates, and faint wraps a finished picture in the same size, so a change here shifts them
 * all against the figure.
 */
const WIDTH = 220;
const HEIGHT = 232;

/** Somebody down to the waist, where a desk begins, with things beside or over them. */
const seated = (figure: Picture, ...things: readonly string[]): Picture => drawing(WIDTH, HEIGHT, inset(figure, -20, -16) + things.join(''));

/** Fifty-nine out of a hundred. */
const paper = (): Picture =>
  drawing(
    90,
    100,
    box(4, 4, 82, 92, 6, '#ffffff', 'stroke="#d8cbb6" stroke-width="3"') +
      line('M38 22H20V42Q40 36 40 52Q40 68 18 64M70 40Q52 50 52 34Q54 20 64 22Q74 26 70 42Q68 60 58 66', palette.wrong, 8) +
      line('M16 80H74', palette.wrong, 4),
  );

/** Held over a head. */
const umbrella =
  line('M186 60V206', '#8b5a33', 8) +
  shape('M4 66Q14 2 110 0Q206 2 216 66Q190 50 163 66Q137 50 110 66Q83 50 57 66Q30 50 4 66Z', '#e8505b') +
  shape('M57 66Q66 14 110 0Q154 14 163 66Q137 50 110 66Q83 50 57 66Z', '#ff8a8f');

/** Somebody whom nobody notices. */
const faint = (picture: Picture): Picture => drawing(WIDTH, HEIGHT, `<g opacity=".4">${inset(picture, 0, 0)}</g>`);

/**
 * The numbers are the centres of the two eyes, equally far from the middle of the frame (110). A
 * heart is 36 wide, so 18 is taken off: the left one starts at 65, the right one at 119.
 */
const heartEyes = each([83, 137], (x) => inset(heartMark(36), x - 18, 112));

/** What is left of somebody whose mind has gone: a thread to it. */
const soul = line('M150 44Q172 62 176 40', '#c9d3e2', 7) + inset(icon('ghost', 74), 142, -6);

/**
 * The look is spread last, so clothes named there replace the uniform; a look without any, like
 * that of xuebaqu, keeps it. This and the props above must be declared before students, which uses
 * them while the module loads.
 */
const pupil = (look: Look) => person({ clothes: 'school', ...look });

/** Each student shows what seat they long for. */
export const students: Readonly<Record<StudentKey, Picture>> = {
  jingxiaqu: seated(pupil({ hair: 'spiky', clothes: 'hoodie', colour: '#ffc83d' }).whole('scared', 'gasping')),
  toumingqu: faint(seated(pupil({ woman: true, hair: 'fringe', rearHair: 'shoulderHigh', clothes: 'jumper', colour: '#7f94b0' }).whole('shy'))),
  bisuqu: seated(
    pupil({ hair: 'crop', clothes: 'vest', colour: '#ffffff', skin: '#f79a7c', extras: ['redCheeks'] }).whole('hurt', 'pointingUp', roundFan(84)),
    inset(sweatMark(44), 4, 40),
    inset(sweatMark(32), 24, 12),
  ),
  xiuxiqu: seated(
    pupil({ hair: 'bowl', clothes: 'pyjamas', colour: '#7fa8e0', second: '#ffffff', hat: 'nightcap', hatColour: '#5f7fd0' }).whole('sleeping'),
    inset(sleepMark(64), 0, 8),
  ),
  xuesuqu: seated(
    pupil({
      woman: true,
      hair: 'fringe',
      rearHair: 'pigtails',
      hairColour: '#6b3f28',
      clothes: 'sailor',
      colour: '#3f5fb0',
      second: '#ff5f6f',
    }).whole('crying'),
    inset(paper(), 70, 162, 80),
  ),
  koushuiqu: seated(
    pupil({ clothes: 'coat', colour: '#ffd23e', second: '#ffd23e', hat: 'hood', hatColour: '#ffd23e' }).whole('suspicious'),
    umbrella,
  ),
  meicunzai: seated(pupil({ hair: 'swept', clothes: 'jacket', colour: '#5fbf6c', second: '#ffffff' }).whole('dizzy'), soul),
  fengjingqu: seated(
    pupil({ woman: true, hair: 'parted', rearHair: 'longWavy', hairColour: '#d07a3a', clothes: 'dress', colour: '#ff7fa8' }).whole(
      'delighted',
      'handOnHeart',
    ),
    heartEyes,
  ),
  jaioliuqu: seated(
    pupil({ hair: 'curls', hairColour: '#a04f2b', clothes: 'shirt', colour: '#8e5fe0' }).whole('talking', 'waving'),
    inset(icon('speech-balloon', 60), 0, 10),
    inset(icon('speech-balloon', 40), 0, 66),
  ),
  xuebaqu: seated(
    pupil({ hair: 'bowl', colour: '#3f7fd0', hat: 'bandage', hatColour: '#ffffff', extras: ['glasses'] }).whole('bored'),
    dot(110, 62, 9, palette.wrong),
    inset(icon('books', 84), -4, 140),
    inset(icon('books', 84), 140, 140),
  ),
};

/** The one who was hot, under the air conditioning. */
export const cooled = seated(
  pupil({ hair: 'crop', clothes: 'vest', colour: '#ffffff' }).whole('happy', 'pointingUp', roundFan(84)),
  inset(icon('snowflake', 40), 4, 30),
);

/** A desk with a sign on its front; the right student gets a green one. */
export function desk(right = false): Picture {
  // One colour drives the whole desk: its front, its top and its highlight are shades of it, so
  // both versions have the same outline and one can cover the other exactly.
  const colour = right ? palette.time : '#d99a5f';
  // Painted from the legs forward. The panel lies 3 units inside the sign's rim on each side, and
  // the tick comes last because it overlaps the sign's corner.
  return drawing(
    172,
    104,
    line('M20 60V98M152 60V98', '#6f8fb0', 9) +
      box(8, 20, 156, 62, 8, shaded(colour, right ? 0.25 : 0.16)) +
      box(2, 4, 168, 22, 9, colour) +
      box(12, 9, 148, 5, 2.5, lighter(colour, 0.45)) +
      box(13, 31, 146, 44, 10, right ? '#ffffff' : palette.border) +
      box(16, 34, 140, 38, 8, palette.panel) +
      (right ? inset(tick(52), 128, -2) : ''),
  );
}

/**
 * The creases have the same colour and width as the outline. template.ts lets three of these rise
 * from jaioliuqu.
 */
export const paperBall = (): Picture =>
  drawing(
    40,
    40,
    shape('M8 12L18 4L30 6L37 18L33 32L20 37L7 32L3 20Z', '#ffffff', 'stroke="#c9c3b8" stroke-width="2.5"') +
      line('M12 16L20 20L28 12M14 28L22 24L30 28', '#c9c3b8', 2.5),
  );
