import { teacher as anyTeacher } from '../../art/cast';
import { box, drawing, inset, line, moved, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { heartMark, sleepMark, sweatMark } from '../../art/marks';
import { lighter, palette, shaded } from '../../art/palette';
import { person } from '../../art/people';
import { hung, room } from '../../art/places';
import { blackboard } from '../../art/things/school';
import { roundFan } from '../../art/things/sundries';
import { airConditioner, window } from '../../art/things/wall';
import type { Picture } from '../../engine';
import type { StudentKey } from './lines';

/** How much higher than elsewhere the floor begins: ten desks need room. */
export const RAISED = 300;

/** The back of a classroom, as the teacher's desk sees it. */
export const classroom = (): Picture =>
  room({
    wall: '#fdf0cf',
    floor: '#dcb98c',
    at: [hung(blackboard(300, 150), -20, 70), hung(window(), -285, 60, 0.8), hung(airConditioner(), -20, 180, 0.6)],
  });

export const teacher = anyTeacher.with({ colour: '#a8446b' });

const WIDTH = 220;
const HEIGHT = 232;

/** Somebody behind a desk, down to the waist, with what is behind and before them. */
const seated = (figure: Picture, before = '', behind = ''): Picture => drawing(WIDTH, HEIGHT, behind + inset(figure, -20, -28) + before);

/** Fifty-nine, in red. */
const paper = (): Picture =>
  drawing(
    90,
    100,
    box(4, 4, 82, 92, 6, '#ffffff', `stroke="#d8cbb6" stroke-width="3"`) +
      line('M38 22H20V42Q40 36 40 52Q40 68 18 64M70 40Q52 50 52 34Q54 20 64 22Q74 26 70 42Q68 60 58 66', palette.wrong, 7) +
      line('M16 80H74', palette.wrong, 4),
  );

const eyes = [103, 157].map((x) => inset(heartMark(34), x - 20 - 17, 146 - 28 - 17)).join('');

/** Each student shows what seat they long for. */
export const students: Readonly<Record<StudentKey, Picture>> = {
  jingxiaqu: seated(person({ hair: 'spiky', clothes: 'hoodie', colour: '#ffc83d', second: '#46557a' }).whole('scared', 'gasping')),
  toumingqu: drawing(
    WIDTH,
    HEIGHT,
    `<g opacity=".38">${inset(
      seated(person({ woman: true, hair: 'fringe', rearHair: 'shoulderHigh', clothes: 'jumper', colour: '#9fb4c8' }).whole('shy')),
      0,
      0,
    )}</g>`,
  ),
  bisuqu: seated(
    person({ hair: 'crop', clothes: 'vest', colour: '#ffffff', second: '#4d7fc4', skin: '#f79a7c', extras: ['redCheeks'] }).whole(
      'hurt',
      'offering',
      roundFan(90),
    ),
    inset(sweatMark(40), 20, 30) + inset(sweatMark(30), 44, 4),
  ),
  xiuxiqu: seated(
    person({ hair: 'bowl', clothes: 'pyjamas', colour: '#7fa8e0', second: '#ffffff', hat: 'nightcap', hatColour: '#5f7fd0' }).whole('sleeping'),
    inset(sleepMark(56), 0, 20),
  ),
  xuesuqu: seated(
    person({
      woman: true,
      hair: 'fringe',
      rearHair: 'pigtails',
      hairColour: '#6b3f28',
      clothes: 'sailor',
      colour: '#3f5fb0',
      second: '#ff5f6f',
    }).whole('crying', 'holding', paper()),
  ),
  koushuiqu: seated(
    person({ hair: 'bald', clothes: 'coat', colour: '#ffd23e', second: '#ffd23e', hat: 'hood', hatColour: '#ffd23e' }).whole('suspicious', 'holding'),
    '',
    inset(icon('umbrella', 200), 10, -10),
  ),
  meicunzai: seated(
    person({ hair: 'swept', clothes: 'jacket', colour: '#5fbf6c', second: '#ffffff' }).whole('dizzy'),
    inset(icon('ghost', 70), 140, 0),
  ),
  fengjingqu: seated(
    person({
      woman: true,
      hair: 'parted',
      rearHair: 'longWavy',
      hairColour: '#d07a3a',
      clothes: 'dress',
      colour: '#ff7fa8',
      second: '#ffffff',
    }).whole('delighted', 'handOnHeart'),
    eyes,
  ),
  jaioliuqu: seated(
    person({ hair: 'afro', clothes: 'shirt', colour: '#8e5fe0', second: '#46557a' }).whole('talking', 'shrugging'),
    inset(icon('speech-balloon', 56), 164, 8),
  ),
  xuebaqu: seated(
    person({ hair: 'bowl', clothes: 'school', colour: '#3f7fd0', hat: 'bandage', hatColour: '#ffffff', extras: ['glasses'] }).whole(
      'bored',
      'holding',
      icon('open-book', 90),
    ),
  ),
};

/** A desk with room for a sign on its front. */
export const desk = (colour: string): Picture =>
  drawing(
    172,
    104,
    line('M20 60V98M152 60V98', '#6f8fb0', 9) +
      box(10, 20, 152, 58, 8, shaded(colour, 0.16)) +
      box(2, 4, 168, 22, 9, colour) +
      box(12, 9, 148, 5, 2.5, lighter(colour, 0.45)),
  );

export const sign = (): Picture => drawing(148, 40, box(0, 0, 148, 40, 10, palette.border) + box(3, 3, 142, 34, 8, palette.panel));

export const paperBall = (): Picture =>
  drawing(
    40,
    40,
    shape('M8 12L18 4L30 6L37 18L33 32L20 37L7 32L3 20Z', '#ffffff', 'stroke="#c9c3b8" stroke-width="2.5"') +
      moved(0, 0, line('M12 16L20 20L28 12M14 28L22 24L30 28', '#c9c3b8', 2.5)),
  );
