import { boy, girl, grandfather, grandmother, uncle, worker, youngMan, youngWoman } from '../../art/cast';
import { cat } from '../../art/creatures';
import { box, dot, drawing, inset, line, moved, oval, scattered, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { darker, lighter, shaded } from '../../art/palette';
import { type Person, type PoseName, person } from '../../art/people';
import { PLACE } from '../../art/places';
import { bed, pillow } from '../../art/things/beds';
import { bush } from '../../art/things/city';
import { bookcase, wallShelf } from '../../art/things/cupboards';
import { fridge, stove, washingMachine } from '../../art/things/kitchen';
import { schoolDesk } from '../../art/things/school';
import { armchair } from '../../art/things/seats';
import { loudspeaker } from '../../art/things/stage';
import { dressingTable } from '../../art/things/tables';
import { floorLamp, frame, window } from '../../art/things/wall';
import type { Picture } from '../../engine';

// --- who lives here, in the order in which the loudspeakers know them ---------------------------------------------------

export const neighbour = uncle.with({ clothes: 'pyjamas', colour: '#b9c7e8', hat: 'nightcap', hatColour: '#8fa8d8' });
const host = person({ hair: 'slick', clothes: 'tuxedo', colour: '#d8353a', second: '#ffd23e', extras: ['sunglasses'] });

export interface Dancer {
  readonly who: Person;
  readonly steps: readonly [PoseName, PoseName];
}
export const dancers: readonly Dancer[] = [
  { who: grandfather.with({ clothes: 'vest', colour: '#ffffff', second: '#4fb08a' }), steps: ['dancing1', 'dancing2'] },
  { who: grandmother, steps: ['pointingLeft', 'pointingRight'] },
  { who: girl, steps: ['cheering', 'handsOnHips'] },
  { who: boy.with({ clothes: 'pyjamas', colour: '#ffd36e' }), steps: ['walking1', 'walking2'] },
  { who: cat, steps: ['dancing2', 'cheering'] },
  { who: uncle.with({ hair: 'sideCombed', beard: 'chin', colour: '#8fd3e8' }), steps: ['shrugging', 'cheering'] },
  {
    who: youngWoman.with({ hat: 'towelWrap', hatColour: '#ff9fc0', clothes: 'pyjamas', colour: '#ff9fc0', skin: '#e6f2e4' }),
    steps: ['waving', 'dancing1'],
  },
  { who: youngMan.with({ hat: 'headphones', hatColour: '#3fe0c0', extras: ['darkRings'] }), steps: ['dancing1', 'pointingUp'] },
  { who: host, steps: ['pointingUp', 'dancing2'] },
  { who: worker, steps: ['cheering', 'dancing1'] },
];

// --- the house ------------------------------------------------------------------------------------------------------------

/** Three rooms on each floor, by their middles and the height of the floor. */
export const COLUMNS = [-226, 0, 226] as const;
export const FLOORS = [270, 75, -120, -315] as const;
export const ROOM = { width: 214, height: 183 } as const;

const [middle, top] = [PLACE.width / 2, PLACE.height / 2];
/** On its feet, by the middle of them. */
const put = (thing: Picture, x: number, floor: number, height: number): string => {
  const width = (thing.width * height) / thing.height;
  return inset(thing, middle + x - width / 2, top - floor - height, width);
};

const walls = ['#7a6f95', '#6f7f9f', '#7f7590', '#8a7a80', '#5f6f95', '#76708c', '#85807a', '#6a7a98', '#6f8590', '#5a5f78', '#66708f', '#66708f'];

const rooms = FLOORS.flatMap((floor, i) =>
  COLUMNS.map((x, k) => {
    const wall = walls[i * 3 + k] as string;
    const [left, ceiling] = [middle + x - ROOM.width / 2, top - floor - ROOM.height];
    return (
      box(left, ceiling, ROOM.width, ROOM.height, 0, wall) +
      [0, 2, 4].map((n) => box(left + 8 + n * 44, ceiling, 22, ROOM.height, 0, lighter(wall, 0.07))).join('') +
      box(left, ceiling + ROOM.height - 26, ROOM.width, 26, 0, shaded(wall, 0.25))
    );
  }),
).join('');

const stars = scattered(60, 3)
  .map((chance, i) => dot((i * 97) % 720, chance * 620, i % 3 ? 2 : 3.5, '#cfd8ff', 'opacity=".7"'))
  .join('');

/** Cut open like a doll's house, in the middle of the night. */
export const house = (): Picture => {
  const [x1, x2, x3] = COLUMNS;
  const [f1, f2, f3, f4] = FLOORS;
  return drawing(
    PLACE.width,
    PLACE.height,
    box(0, 0, PLACE.width, PLACE.height, 0, '#171a3f') +
      stars +
      shape('M0 1160H720V1700H0Z', '#1c4a4f') +
      oval(360, 1190, 420, 44, '#235a58') +
      shape('M-20 396L360 250L740 396Z', '#e0457f') +
      shape('M60 384L360 270L660 384Z', '#b52f68') +
      box(6, 384, 708, 792, 10, '#2b2f5c') +
      rooms +
      // The neighbour's flat goes through.
      box(middle + x2 + ROOM.width / 2 - 2, top - f4 - ROOM.height, 20, ROOM.height, 0, '#66708f') +
      put(dressingTable(), x1 - 40, f1, 140) +
      put(schoolDesk(), x2 + 46, f1, 78) +
      inset(icon('books', 46), middle + x2 + 26, top - f1 - 122) +
      put(bed('#5fb0d8'), x3 + 20, f1, 86) +
      put(armchair('#b5724a'), x1 + 8, f2, 128) +
      put(floorLamp(false), x1 - 78, f2, 150) +
      put(pillow('#c58cf0'), x2, f2 + 2, 40) +
      put(bookcase(), x3 + 60, f2, 150) +
      put(stove(), x1 + 58, f3, 92) +
      put(fridge(), x1 - 76, f3, 140) +
      put(wallShelf(170), x2, f3 + 30, 22) +
      inset(icon('toilet', 96), middle + x3 - 42, top - f3 - 98) +
      put(washingMachine(), x3 + 76, f3, 84) +
      put(frame(neighbour.bust('happy', 80), 80, 76), x2 + 70, f4 + 96, 62) +
      put(window('night'), x3 + 66, f4 + 82, 80) +
      [-300, -190, 210, 310].map((x, i) => put(bush(i % 2 ? '#2f7a5a' : '#27685a'), x, -640, 110)).join(''),
  );
};

export const television = (on: boolean): Picture =>
  drawing(
    170,
    126,
    line('M50 116L40 124M120 116L130 124', '#20243f', 8) +
      box(0, 0, 170, 116, 12, '#20243f') +
      (on
        ? box(9, 9, 152, 98, 6, '#ff7fb0') + shape('M9 107L60 9H110L161 107Z', '#ffd23e', 'opacity=".5"') + inset(host.bust('happy', 92), 39, 15)
        : box(9, 9, 152, 98, 6, '#3a4068') + line('M26 30L52 18M24 52L76 26', '#565d8c', 6)),
  );

/** Somebody behind it has been drilling for years. */
export const brickWall = (): Picture =>
  drawing(
    ROOM.width,
    ROOM.height,
    box(0, 0, ROOM.width, ROOM.height, 0, '#b5624f') +
      line(
        [0, 1, 2, 3, 4, 5]
          .map((row) => `M0 ${row * 31}H${ROOM.width}${[0, 1, 2, 3, 4].map((k) => `M${k * 52 + (row % 2) * 26} ${row * 31}v31`).join('')}`)
          .join(''),
        '#8c4638',
        4,
      ) +
      line('M108 40L92 74L116 92L100 132L122 158M116 92L150 104M92 74L62 82', '#3f2320', 7),
  );

export const bedroomDoor = (): Picture =>
  drawing(
    ROOM.width,
    ROOM.height,
    box(0, 0, ROOM.width, ROOM.height, 0, '#59608c') +
      box(44, 8, 126, ROOM.height - 8, 6, '#2b2f5c') +
      box(52, 16, 110, ROOM.height - 16, 4, '#3f8f9f') +
      box(64, 112, 86, 58, 4, darker('#3f8f9f', 0.2)) +
      dot(146, 104, 7, '#ffd23e') +
      moved(66, 34, box(0, 0, 82, 54, 4, '#fff6d8')),
  );

/** Hangs over the stairs; the beams come with the music. */
export const ball = (on: boolean): Picture =>
  drawing(
    420,
    420,
    (on
      ? [0, 45, 90, 135, 180, 225, 270, 315]
          .map(
            (turn, i) =>
              `<path d="M210 210L186 0H234Z" fill="${['#ff5fa8', '#5fe0ff', '#ffe05f', '#9f7fff'][i % 4]}" opacity=".38" transform="rotate(${turn} 210 210)"/>`,
          )
          .join('')
      : '') + inset(icon('mirror-ball', 84), 168, 168),
  );

export const speaker = (): Picture => loudspeaker('#e8508f').sized(37);
