/*
 * Draws the pictures of one level: a living room with its scrawled wall, toys, people and the
 * things a player drags or opens. Drawings are functions that build a picture when called, while
 * the toys and the children are tables built once on load. The owner and the peddler go out as
 * persons rather than pictures, so whoever places them picks the pose, mood and size. Drawing
 * helpers return strings joined with +, and what comes later in the chain is painted on top.
 * Coordinates in a drawing start at the top left, with y growing downwards.
 */
import { boy, girl, man } from '../../art/cast';
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { shaded } from '../../art/palette';
import { type Mood, type Person, type PoseName, person } from '../../art/people';
import { hung, room, stood } from '../../art/places';
import { rug } from '../../art/places/home';
import { wallShelf } from '../../art/things/cupboards';
import { sofa } from '../../art/things/seats';
import { window } from '../../art/things/wall';
import type { Picture } from '../../engine';

/** White and tidy, until today. */
export const livingRoom = (): Picture =>
  room({
    wall: '#f2f8fa',
    floor: '#cfe3e6',
    ground: 'planks',
    skirting: '#ffffff',
    at: [hung(window('day', { frame: '#ffffff' }), -236, 236, 1.1), hung(wallShelf(190), 112, 304), scrawl()],
    near: [stood(rug('#8fdcd8', 560), 0, 1.1, -300)],
  });

/** What lies about on the floor. */
export const toys: readonly (readonly [toy: Picture, x: number, y: number])[] = [
  [icon('teddy-bear', 70), -324, -150],
  [icon('soccer-ball', 44), 120, -190],
  [icon('racing-car', 50), -170, -205],
  [icon('duck', 46), 330, -200],
];

/** What the children have scrawled on the wall: the owner, and something else. */
const scrawl = (): string =>
  moved(
    360,
    850,
    line('M176 -160a22 22 0 1 0 1 0M156 -152l-6 -14M168 -160l-4 -16M182 -160l2 -16M196 -154l8 -14', '#e8505b', 5) +
      line('M164 -142l9 9M173 -142l-9 9M180 -142l9 9M189 -142l-9 9M166 -124q6 -7 11 0t11 0', '#e8505b', 4) +
      line('M177 -116V-74M150 -100L177 -106L206 -118M177 -74L160 -46M177 -74L196 -48', '#e8505b', 5) +
      line('M-330 -72q14 -36 26 -4t26 -2t28 2', '#7a6fe0', 5) +
      line('M118 -196q16 -20 32 0t32 0t32 0', '#5fc05a', 5),
  );

export const couch = (): Picture => sofa('#3fb8b8');
/**
 * The dark rings belong to the tired look. The scene takes them off again with empty extras for
 * the picture in which he sleeps.
 */
export const owner = man.with({ hair: 'undercut', clothes: 'shirt', colour: '#ffffff', second: '#46708a', extras: ['darkRings'] });
export const peddler = person({
  hair: 'crop',
  clothes: 'apron',
  colour: '#e8a03c',
  second: '#8f5a34',
  hat: 'straw',
  hatColour: '#f0c96a',
  skin: '#e8b083',
});

/**
 * The type of the look is read off the person's own method, so it follows any change there.
 * Without a thing the field stays undefined and the hands are empty.
 */
const child = (who: Person, look: Parameters<Person['with']>[0], mood: Mood, pose: PoseName, thing?: Picture) => ({
  who: who.with(look),
  mood,
  pose,
  thing,
});

/** Ten of them, and not one sits still. */
export const children = [
  child(boy, { hair: 'spiky', clothes: 'tShirt', colour: '#ff7a4a' }, 'happy', 'cheering'),
  child(girl, { clothes: 'dress', colour: '#ffd23e' }, 'delighted', 'waving', icon('paintbrush', 70)),
  child(boy, { clothes: 'hoodie', colour: '#7a6fe0' }, 'smug', 'pointingUp'),
  child(boy, { hair: 'crop', clothes: 'superhero', colour: '#e8403f', second: '#3f7fd0' }, 'happy', 'dancing1'),
  child(girl, { rearHair: 'ponytail', hairColour: '#8f4f2f', clothes: 'tShirt', colour: '#5fc05a' }, 'winking', 'pointingRight'),
  child(
    boy,
    { hair: 'sideCombed', hairColour: '#a8612f', clothes: 'worker', colour: '#4f8fe0', second: '#ffd36e' },
    'happy',
    'holding',
    icon('drum', 90),
  ),
  child(girl, { rearHair: 'plaits', clothes: 'romper', colour: '#ff8fc0' }, 'kissing', 'dancing2'),
  child(boy, { hair: 'mohawk', hairColour: '#3f9a6b', clothes: 'jacket', colour: '#3a4050' }, 'smug', 'handsOnHips'),
  child(girl, { hair: 'bun', rearHair: null, clothes: 'sundress', colour: '#b06fe8' }, 'happy', 'cheering'),
  child(boy, { hair: 'curls', clothes: 'pyjamas', colour: '#57c8e8' }, 'delighted', 'dancing1'),
];

/**
 * The doors use this tone plain and the body uses it shaded, so that a closed door still stands
 * out.
 */
const steel = '#dfeaf0';
export const fridgeBody = (): Picture =>
  drawing(140, 320, box(0, 0, 140, 312, 16, shaded(steel, 0.14)) + box(14, 308, 22, 12, 4, '#5a6072') + box(104, 308, 22, 12, 4, '#5a6072'));

/**
 * Only the handle depends on the height: it is 52 tall and starts at half the height less 26,
 * which keeps it in the middle. For a door of 108 it runs from 28 to 80. The note and its red dot
 * stay 22 below the top edge.
 */
export const fridgeDoor = (height: number): Picture =>
  drawing(
    128,
    height,
    box(0, 0, 128, height, 12, steel) +
      box(12, height / 2 - 26, 9, 52, 4.5, '#8fa0b0') +
      box(84, 22, 24, 20, 4, '#ffd36e') +
      dot(96, 22, 4, '#e8505b'),
  );

/** Lit from within. Its door is out of the way. */
export const fridgeInside = (height: number): Picture =>
  drawing(128, height, box(0, 0, 128, height, 12, '#a8d8e8') + box(7, 7, 114, height - 14, 8, '#f4fcff') + box(7, height - 22, 114, 6, 0, '#a8d8e8'));

/**
 * The two pieces of handle end at x 44 and start again at x 56, and this gap with its two
 * splinters is what shows the break.
 */
export const brokenBroom = (): Picture =>
  drawing(
    100,
    100,
    line('M16 12L44 34', '#c98a4f', 9) +
      line('M44 34L40 26M44 34L36 36', '#c98a4f', 4) +
      line('M56 30L60 56', '#c98a4f', 9) +
      shape('M44 54L76 50L92 92Q62 102 34 94Z', '#f0c25f') +
      line('M52 64L46 92M62 62L62 94M70 60L80 90', '#c9963a', 4) +
      box(43, 48, 34, 10, 4, '#e8505b', 'transform="rotate(-6 60 53)"'),
  );
/**
 * One unbroken handle now, with three pale strokes across it for the rope that holds it together.
 */
export const mendedBroom = (): Picture =>
  drawing(
    100,
    100,
    line('M20 6L58 56', '#c98a4f', 9) +
      line('M30 24L42 16M34 30L47 22M38 36L52 28', '#fff0d0', 6) +
      shape('M44 58L74 44L96 82Q72 102 42 98Z', '#f0c25f') +
      line('M54 66L56 94M64 62L72 92M70 56L86 84', '#c9963a', 4) +
      box(42, 46, 34, 11, 4, '#e8505b', 'transform="rotate(-26 60 52)"'),
  );

/**
 * Shared by the closed and the spouting bottle, in the same 100 by 120 frame, so that nothing
 * jumps when one picture replaces the other.
 */
const bottle =
  shape('M38 24H62L64 40Q76 50 76 64V108Q76 116 68 116H32Q24 116 24 108V64Q24 50 36 40Z', '#5a2a20') +
  box(24, 66, 52, 26, 0, '#ffd36e') +
  dot(38, 82, 5, '#8f4a2c') +
  dot(50, 75, 5, '#8f4a2c') +
  dot(62, 82, 5, '#8f4a2c') +
  line('M33 58V62', '#a87060', 6);
/**
 * The cap comes after the bottle because it overlaps the neck by 2: it reaches down to y 26, and
 * the neck begins at 24.
 */
export const cola = (): Picture => drawing(100, 120, bottle + box(37, 12, 26, 14, 4, '#ffb020'));
/**
 * The bottle is painted last and hides the lower ends of the jets. Foam dots alternate in height
 * by their index: y is 10 for the first, 17 for the second, then 10 again.
 */
export const fountain = (): Picture =>
  drawing(
    100,
    120,
    line('M50 26V8M46 26Q40 4 20 12M54 26Q60 4 80 12', '#a8603f', 9) +
      each([18, 34, 50, 66, 82], (x, i) => dot(x, 10 + (i % 2) * 7, 9, '#f4dcc0')) +
      bottle,
  );

/**
 * The loose mint just fits the frame: centre 74, radius 13 and half the outline make 89 of 90.
 */
export const mints = (): Picture =>
  drawing(
    90,
    60,
    box(2, 16, 62, 32, 10, '#3fc0a8') +
      box(12, 16, 34, 32, 0, '#ffffff') +
      shape('M29 22Q44 26 29 42Q14 38 29 22Z', '#3fc0a8') +
      dot(74, 36, 13, '#ffffff', 'stroke="#9fd8cc" stroke-width="4"'),
  );

/**
 * Both jars are built on this one, so the glass stays put when the spider is let out.
 */
const glass = box(14, 20, 72, 78, 16, '#d0f0f4', 'stroke="#8fc8d0" stroke-width="4"');
export const spiderJar = (): Picture => drawing(100, 104, glass + box(18, 6, 64, 18, 6, '#ffb020') + inset(icon('spider'), 22, 34, 56));
/**
 * The lid is turned about a point near its own middle, so it leans at the foot of the jar instead
 * of swinging away from it.
 */
export const emptyJar = (): Picture => drawing(100, 104, glass + box(0, 84, 44, 14, 5, '#ffb020', 'transform="rotate(-24 22 90)"'));

/**
 * The berries stand 22 apart with a radius of 14, so each overlaps the next by 6 and the stick
 * between them is covered.
 */
export const haws = (): Picture =>
  drawing(60, 130, line('M30 10V126', '#d9a86a', 6) + each([24, 46, 68, 90], (y) => dot(30, y, 14, '#d8202f') + dot(25, y - 5, 4, '#ffb0a8')));

/**
 * Two arcs on either side, mirrored about x 55, with the middle left free for the clock.
 */
export const ringing = (): Picture =>
  drawing(110, 110, line('M8 40Q0 24 14 10M102 40Q110 24 96 10M20 46Q16 34 26 24M90 46Q94 34 84 24', '#ff8a3c', 6));
export const hook = (): Picture => drawing(40, 30, oval(20, 14, 10, 10, '#8fa0b0') + dot(20, 14, 5, '#ffffff'));

/** A sheet of the calendar. */
export const sheet = (colour: string): Picture =>
  drawing(
    440,
    440,
    box(0, 8, 440, 432, 26, '#b8c8cc') +
      box(0, 0, 440, 430, 26, '#ffffff') +
      shape('M0 26Q0 0 26 0H414Q440 0 440 26V96H0Z', colour) +
      dot(120, 22, 11, '#ffffff') +
      dot(320, 22, 11, '#ffffff'),
  );
