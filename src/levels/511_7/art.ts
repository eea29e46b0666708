/*
 * Draws the pupils, their disguises and vehicles, and the corridor as vector shapes. The table of
 * latecomers fixes the order, and queued() and seated() both follow it, so index n is the same
 * child in the queue and behind the window. Gourd, bin and cape are laid out for wearing around
 * the middle line x = 130 and passed to layered(); the loose gourd and the folded cape are the
 * same shapes moved into a smaller frame. seatX and WALL tie the corridor to the positions of
 * nodes in the scene.
 */
import { boy, girl, teacher as stern } from '../../art/cast';
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import type { Look, Mood, Person, PoseName } from '../../art/people';
import { PLACE, scenery } from '../../art/places';
import { bin } from '../../art/things/city';
import { lockers } from '../../art/things/cupboards';
import type { Picture } from '../../engine';

/**
 * The school's two colours, this and ORANGE, run through clothes, corridor and saucer, so a new
 * value changes them all.
 */
const GREEN = '#4f9a78';
const ORANGE = '#f08a3c';

// --- the pupils, as they got out of bed ------------------------------------------------------------------------------------

const uniform = { clothes: 'tracksuit', colour: GREEN, second: '#ffffff' } as const;
/**
 * Person, look, mood, pose and, for those with full hands, the thing held. The corridor draws a
 * desk for each entry: an eleventh would stand at seatX(10) = 368, beyond a window that is 692
 * wide.
 */
const late: readonly (readonly [Person, Look, Mood, PoseName, Picture?])[] = [
  [boy, { hair: 'spiky' }, 'scared', 'holding', icon('baguette-bread', 80)],
  [girl, { rearHair: 'plaits' }, 'sleeping', 'holding', icon('teddy-bear', 90)],
  [boy, { hair: 'shock', extras: ['glasses'] }, 'shocked', 'gasping'],
  [girl, { hair: 'updo', rearHair: null, hat: 'bow', hatColour: ORANGE }, 'shy', 'holding', icon('alarm-clock', 70)],
  [boy, { hair: 'crop', belly: true }, 'happy', 'holding', icon('dumpling', 80)],
  [girl, { hair: 'fringe', rearHair: 'neckHigh', extras: ['squareGlasses'] }, 'suspicious', 'thinking'],
  [boy, { hair: 'undercut', hat: 'headphones', hatColour: ORANGE }, 'smug', 'handsOnHips'],
  [girl, { hair: 'swept', rearHair: 'ponytail' }, 'crying', 'standing'],
  [boy, { hair: 'mohawk', hairColour: '#c8503a' }, 'winking', 'saluting'],
  [girl, { hair: 'curls', rearHair: null, hat: 'nightcap', hatColour: '#ffd36e' }, 'sleeping', 'standing'],
];
/**
 * The look is spread last, so an entry can override the uniform.
 */
const pupils = late.map(([who, look]) => who.with({ ...uniform, ...look }));
/**
 * Mood, pose and thing count only out here; once seated, all wear the same delighted face.
 */
export const queued = (): Picture[] => late.map(([, , mood, pose, thing], i) => (pupils[i] as Person).whole(mood, pose, thing));
export const speaks = (): Picture => boy.mouth();
export const seated = (): Picture[] => pupils.map((pupil) => pupil.bust('delighted', 74));

/**
 * The cast's teacher is imported as "stern" because this export takes the name.
 */
export const teacher = stern.with({ colour: ORANGE, second: '#4a3028' });

// --- what gets them in -------------------------------------------------------------------------------------------------------

const feet =
  box(88, 330, 34, 22, 10, '#f4f4f7') +
  box(138, 330, 34, 22, 10, '#f4f4f7') +
  box(96, 306, 18, 30, 4, '#f6c9a0') +
  box(146, 306, 18, 30, 4, '#f6c9a0');
/**
 * The whites lie 26 to either side of x = 130. The pupils sit 5 to the right and 2 down, so both
 * eyes glance the same way.
 */
const eyes = (y: number) => each([104, 156], (x) => dot(x, y, 15, '#ffffff') + dot(x + 5, y + 2, 7, '#3a2a24'));

/**
 * Painted from back to front: the stalk first, so that the upper ball covers its foot, and the
 * belt last, across the waist where the balls meet.
 */
const gourdShapes = (): string =>
  line('M130 60Q124 34 146 26', '#6f8f3c', 10) +
  oval(130, 116, 60, 62, ORANGE) +
  oval(130, 234, 92, 92, ORANGE) +
  oval(106, 208, 26, 40, lighter(ORANGE, 0.35), 'opacity=".6"') +
  box(70, 156, 120, 16, 8, '#c8373f');
/**
 * The lower ball spans x 38 to 222. Moved by -32 it runs from 6 to 190, which leaves 6 on both
 * sides of a picture 196 wide.
 */
export const gourd = (): Picture => drawing(196, 304, moved(-32, -24, gourdShapes()));
/**
 * The feet come first, so the gourd hides the tops of the legs: these begin at y 306, and its
 * belly reaches 326.
 */
export const gourdSuit = (): Picture => layered(feet + gourdShapes() + eyes(112));
export const trashcan = (): Picture => bin(false, '#5f8fb0');
/**
 * 36 plus half of 188 is 130, so the bin stands on the middle line of feet and eyes.
 */
export const binSuit = (): Picture => layered(feet + inset(trashcan(), 36, 60, 188) + eyes(212));
/** The mouth of a suit, so far below its top. */
export const suitSpeaks = (y: number): Picture => layered(oval(130, y, 17, 10, '#8f2a24') + oval(130, y + 4, 10, 4, '#ff8f8f'));
const capeShapes =
  shape('M96 206Q130 222 164 206L214 348Q172 330 130 350Q88 330 46 348Z', '#e0302c') + line('M112 218L84 334M148 218L176 334', '#b82420', 6);
export const cape = (): Picture => layered(capeShapes);
/**
 * The cape covers x 46 to 214 and y 206 to 350. The shift brings that to 1 to 169 and 4 to 148,
 * just inside the frame.
 */
export const foldedCape = (): Picture => drawing(170, 150, moved(-45, -202, capeShapes));
const bald = boy.with({ ...uniform, hair: 'bald' });
export const shaven = (): Picture => bald.whole('smug', 'handsOnHips');
/**
 * Same mood and size as in seated(), so it can take the place of any picture there.
 */
export const shavenSeated = (): Picture => bald.bust('delighted', 74);

/** In the school's colours, and with a pilot who looks out. */
export const saucer = (size: number): Picture =>
  drawing(
    180,
    110,
    dot(90, 46, 42, '#d3f5e4') +
      inset(icon('alien'), 62, 14, 56) +
      oval(90, 72, 88, 26, shaded(ORANGE, 0.2)) +
      oval(90, 66, 88, 24, ORANGE) +
      oval(90, 60, 54, 12, lighter(ORANGE, 0.35)) +
      each([26, 58, 90, 122, 154], (x, i) => dot(x, 74 + (2 - Math.abs(i - 2)) * 4, 7, i % 2 ? '#fff3a0' : GREEN)),
  ).sized(size);

/**
 * The rim is 34 high and the shaft begins at 24, so they overlap by 10 and no gap shows, whatever
 * the height.
 */
const pipeShapes = (height: number) =>
  box(14, 24, 92, height, 0, '#8b99ad') + box(26, 24, 14, height, 0, '#c6d0de') + box(4, 0, 112, 34, 8, '#a5b4c8') + oval(60, 10, 46, 8, '#3a4050');
export const pipe = (height = 90): Picture => drawing(120, height + 24, pipeShapes(height));
export const beam = (): Picture => drawing(200, 540, shape('M76 0H124L196 540H4Z', '#fff3a0', 'opacity=".55"'));
/**
 * Only the chain stretches. With 112 the dial has its centre at 154 and its lower edge at 194, in
 * a picture 200 high.
 */
export const pocketWatch = (chain = 112): Picture =>
  drawing(
    80,
    chain + 88,
    line(`M40 0V${chain}`, '#c9962f', 5, 'stroke-dasharray="8 6"') +
      dot(40, chain + 42, 40, '#ffc83d') +
      dot(40, chain + 42, 31, '#fffdf2') +
      line(`M40 ${chain + 24}v18l14 8`, '#3a2a24', 5) +
      dot(40, chain, 8, '#c9962f'),
  );

// --- the corridor -----------------------------------------------------------------------------------------------------------------

/** Where wall and floor meet. */
export const WALL = -40;
/**
 * Scene positions count from the centre with y upwards, drawings from the top left with y
 * downwards. So (x, y) is drawn at (middle + x, top - y), and WALL = -40 lands 40 below the
 * middle.
 */
const [middle, top] = [PLACE.width / 2, PLACE.height / 2];

/** In the classroom, from the left. */
export const seatX = (i: number): number => -302 + i * 67;

/**
 * Painted from back to front, so the order of the parts matters. The bright doorway runs from 90
 * to 232 right of the middle, around the controller's DOOR.x of 160. The floor's cross lines lie
 * 72, 116, 160 and more apart, and the others fan out from 90 to 250, which gives the floor its
 * depth.
 */
export const corridor = (): Picture =>
  scenery(
    box(0, 0, PLACE.width, top - WALL, 0, '#f6ecd2') +
      box(0, top - 170, PLACE.width, 170 - WALL, 0, '#7fc0a0') +
      box(0, top - 182, PLACE.width, 14, 0, GREEN) +
      inset(lockers(3, '#f0a860'), middle - 346, top - WALL - 186, 180) +
      // The classroom, through its window.
      box(14, top - 448, 692, 188, 10, shaded(ORANGE, 0.1)) +
      box(26, top - 436, 668, 164, 4, '#d9f0e2') +
      box(180, top - 430, 360, 70, 4, GREEN) +
      each(
        late,
        (_, i) => box(middle + seatX(i) - 22, top - 336, 44, 60, 8, '#d99a5a') + box(middle + seatX(i) - 14, top - 322, 28, 8, 4, '#b97a3f'),
      ) +
      // The doorway; the door stands open.
      box(middle + 78, top - 214, 166, 214 - WALL, 6, shaded(ORANGE, 0.1)) +
      box(middle + 90, top - 202, 142, 202 - WALL, 0, '#fff3c4') +
      shape(`M${middle + 90} ${top - WALL}L${middle + 120} ${top - 30}H${middle + 202}L${middle + 232} ${top - WALL}Z`, '#e8d0a0') +
      shape(`M${middle + 232} ${top - 202}L${middle + 292} ${top - 226}V${top - WALL + 34}L${middle + 232} ${top - WALL}Z`, ORANGE) +
      dot(middle + 278, top - 70, 7, '#ffe27a') +
      // The floor.
      box(0, top - WALL, PLACE.width, PLACE.height, 0, '#d9c4a0') +
      box(0, top - WALL, PLACE.width, 12, 0, shaded('#d9c4a0', 0.2)) +
      line(
        each(6, (i) => `M0 ${top - WALL + 70 + i * i * 22 + i * 50}H720`) +
          each([-4, -3, -2, -1, 0, 1, 2, 3, 4], (i) => `M${360 + i * 90} ${top - WALL + 12}L${360 + i * 250} 1700`),
        '#c9b28c',
        4,
      ),
  );
/** In front of those who sit behind it. */
export const sill = (): Picture => drawing(692, 26, box(0, 0, 692, 26, 8, shaded(ORANGE, 0.1)) + box(0, 0, 692, 9, 4, ORANGE));
