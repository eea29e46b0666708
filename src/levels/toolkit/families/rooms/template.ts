import { box, dot, drawing, inset, line, moved, shape } from '../../../../art/drawing';
import { onSoles } from '../../../../art/figure';
import { questionMark } from '../../../../art/marks';
import { block, outlined, picture, text } from '../../../../art/nodes';
import { lighter, shaded } from '../../../../art/palette';
import { card, field, push } from '../../../../art/panels';
import { type Mood as Face, FIGURE, type Person, type PoseName } from '../../../../art/people';
import { HORIZON } from '../../../../art/places';
import { beating, forever } from '../../../../art/things/moving';
import { at, component, Mask, type NodeDef, node, type Picture } from '../../../../engine';
import { choice } from '../../scene';
import type { Mood } from './RoomsCtrl';

// What levels of rooms and a door have in common to look at: the door, the visitor behind it, and the note beside it.

const DOOR = { x: 248, width: 176, height: 330 } as const;

/** Something worn, drawn in the units of a figure. It may reach this far beyond its canvas. */
const BEYOND = 60;
export const worn = (shapes: string): Picture => drawing(FIGURE.width + 2 * BEYOND, FIGURE.height + 2 * BEYOND, moved(BEYOND, BEYOND, shapes));

const HOLE = 'M52 74H148V170H52Z';
/** A door of 200 by 375 with a pane at the height of heads, and what is on it. */
export const glassDoor = (colour: string, on = ''): Picture =>
  drawing(
    200,
    375,
    shape(`M14 12H186V375H14Z${HOLE}`, colour, 'fill-rule="evenodd"') +
      box(34, 214, 132, 136, 8, lighter(colour, 0.14)) +
      on +
      box(52, 74, 96, 96, 0, '#dff4ff', 'opacity=".16"') +
      line('M66 140L104 88M84 152L128 92', '#ffffff', 6, 'opacity=".4"') +
      line(HOLE, shaded(colour, 0.3), 9) +
      dot(166, 204, 10, '#ffc83d') +
      dot(163, 201, 4, '#fff3c4'),
  );
/** What stays when the door is open. */
const jambOf = (colour: string): Picture =>
  drawing(200, 375, shape('M0 375V14Q0 0 14 0H186Q200 0 200 14V375H184V16H16V375Z', colour) + line('M16 375V16H184V375', shaded(colour, 0.25), 4));

const usual: Readonly<Record<Mood, Face>> = { calm: 'calm', puzzled: 'suspicious', glad: 'happy', scared: 'scared', crying: 'crying' };

/** A head without the air below it: there are many of them, and each has to be drawn. */
const HEAD = { height: 220, y: (FIGURE.height - 220) / 2 } as const;
const headOf = (who: Person, mood: Face): Picture => drawing(FIGURE.width, HEAD.height, inset(who.head(mood), 0, 0));

/** The head of a resident, with all that he feels, and the mouth that speaks. */
export const faces = (who: Person, moods: Partial<Record<Mood, Face>> = {}): NodeDef[] => {
  const its = { ...usual, ...moods };
  const shown = Object.keys(usual).map((mood) => {
    const mark = mood === 'puzzled' && picture('mark', questionMark(76), at(94, 138 - HEAD.y), beating());
    return picture(mood, headOf(who, its[mood as Mood]), {}, mark);
  });
  return [choice('mood', at(0, HEAD.y), 0, ...shown), picture('mouth', headOf(who, 'talking'), at(0, HEAD.y, { active: false }))];
};

/** A resident in one look, on the canvas of figures. */
export const dressed = (who: Person, pose: PoseName = 'standing', moods: Partial<Record<Mood, Face>> = {}): NodeDef[] => [
  picture('body', who.body(pose)),
  ...faces(who, moods),
  picture('arms', who.arms(pose)),
];

/** What the visitor expects of a room. */
export interface Wish {
  readonly title: string;
  readonly shown: Picture;
  readonly words: string;
}

type Opinion = readonly [silent: Face, speaking: Face];

export interface Doorway {
  readonly side?: 'left' | 'right';
  readonly visitor: Person;
  /** What he looks like while he judges. */
  readonly waits?: Picture;
  /** His faces at the sight of a bad resident, and of a good one, each with the one that alternates with it while he speaks. */
  readonly opinions?: readonly [bad: Opinion, good: Opinion];
  /** More that he can be seen as. */
  readonly states?: readonly NodeDef[];
  /** What one sees behind him. */
  readonly outside: Picture;
  readonly jamb: string;
  /** For each room: its door, with a hole at the height of heads, the plate above, and the note. */
  readonly doors: readonly Picture[];
  readonly plates: readonly (readonly [plate: Picture, words: string, colour?: number])[];
  readonly wishes: readonly Wish[];
}

const SIZE = 0.88;
/** The visitor in another state. */
export const visitorIn = (name: string, ...contents: (NodeDef | ReturnType<typeof forever> | false)[]): NodeDef =>
  node(name, onSoles(SIZE), ...contents);

/** The door with everything around it, and what lies over the whole scene while a note is read. */
export function doorway({ side = 'left', visitor, waits, opinions, states = [], outside, jamb, doors, plates, wishes }: Doorway) {
  const [bad, good] = opinions ?? [
    ['furious', 'angry'],
    ['delighted', 'happy'],
  ];
  const opinion = (name: string, [silent, speaking]: Opinion) =>
    node(name, {}, picture('head', visitor.head(silent)), picture('mouth', visitor.head(speaking), { active: false }));
  const role1 = node(
    'role1',
    {},
    visitorIn(
      'knocks',
      picture('body', visitor.body()),
      picture('head', visitor.head('suspicious')),
      picture('mouth', visitor.head('angry'), { active: false }),
      picture('arms', visitor.arms({ right: 'wave' }), {}, forever(0.4, { y: [0, -8, 0], x: [0, -6, 0] })),
    ),
    visitorIn('waits', picture('whole', waits ?? visitor.whole('suspicious', 'crossedArms'))),
    ...states,
    visitorIn('face', opinion('bad', bad), opinion('good', good)),
  );
  const inward = side === 'left' ? 1 : -1;
  const x = -inward * DOOR.x;
  const beside = at(x + inward * 142, 60);
  const place = at(x, HORIZON, { anchorY: 0 });
  const hall = node(
    'hall',
    { ...place, width: DOOR.width - 20, height: DOOR.height - 10 },
    component(Mask),
    picture('outside', outside, { anchorY: 0 }),
    role1,
  );
  const door = choice('door', place, 0, ...doors.map((shown, i) => picture(`${i}`, shown.sized(DOOR.width), { anchorY: 0 })));
  const doorplate = choice(
    'doorplate',
    at(x, HORIZON + DOOR.height + 34),
    0,
    ...plates.map(([plate, words, color = 0x4a2b14], i) => picture(`${i}`, plate, {}, text('words', words, 28, { color }))),
  );
  const verdict = choice('verdict', at(18, -26), -1, stamp('failed', '不合格', 0xe0302c), stamp('passed', '合格', 0x2f9a3f));
  const doormessage = choice(
    'doormessage',
    { ...beside, width: 96, height: 130 },
    0,
    ...wishes.map(({ shown }, i) =>
      picture(`${i}`, field(92, 116, '#fff8dc', 6), { angle: i % 2 ? 3 : -3 }, picture('shown', shown.sized(74), at(0, -4)), pin()),
    ),
  );
  const opendoorBtn = picture('opendoorBtn', push('main', 150, 76), at(x, -34), beating(), outlined('label', '开门', 38, at(0, 6)));
  const showmessage = node(
    'showmessage',
    { width: 720, height: 1700, active: false },
    block('backdrop', 0x1d1420, 720, 1700, { opacity: 170 }),
    ...wishes.map(({ title, shown, words }, i) =>
      picture(
        `${i}`,
        card(480, 620, '#fff8dc'),
        {},
        text('title', title, 46, at(0, 228), { maxWidth: 420 }),
        picture('shown', shown.sized(230), at(0, 70)),
        text('words', words, 38, at(0, -150, { color: 0xc8352f }), { wrapWidth: 400 }),
      ),
    ),
  );
  return {
    nodes: [hall, door, picture('jamb', jambOf(jamb).sized(DOOR.width), place), doorplate, doormessage, node('note', beside, verdict), opendoorBtn],
    showmessage,
    props: { door, doorplate, doormessage, showmessage, opendoorBtn, role1, verdict },
  };
}

const pin = (): NodeDef => picture('pin', field(14, 14, '#e0302c', 7), at(0, 50));
const stamp = (name: string, words: string, color: number): NodeDef =>
  outlined(name, words, 34, { angle: -14, color }, { outline: 6, outlineColor: 0xffffff });
