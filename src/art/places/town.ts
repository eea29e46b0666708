import type { Picture } from '../../engine';
import { box, dot, drawing, inset, line, oval, scattered, shape } from '../drawing';
import { darker, lighter, shaded } from '../palette';
import { GROUND, HORIZON, hung, PLACE, room, stood } from '../places';
import { hospitalBed } from '../things/beds';
import { bookcase, cabinet, lockers } from '../things/cupboards';
import { cubicle, door, frontDoor, liftDoors } from '../things/doors';
import { drip, medicineCabinet } from '../things/hospital';
import { balloons, garland, lantern, weddingArch } from '../things/party';
import { blackboard, globe, lectern, whiteboard } from '../things/school';
import { bench, busSeat } from '../things/seats';
import { judgeBench, redCarpet } from '../things/stage';
import { counter, roundTable } from '../things/tables';
import { airConditioner, clockFace, frame, noticeBoard, television, window } from '../things/wall';

const { width, height } = PLACE;

export const classroom = (): Picture =>
  room({
    wall: '#fdf0cf',
    floor: '#dcb98c',
    at: [
      box(0, GROUND - 230, width, 230, 0, '#a9d6b8'),
      hung(blackboard(460, 230), 0, 210),
      hung(clockFace(8, 0, '#5f9fd8', 80), 0, 372),
      hung(window(), -330, 220, 0.9),
      hung(window(), 330, 220, 0.9),
      stood(lectern(), 0, 0.85),
      stood(globe(), 250, 0.8),
    ],
  });

export const office = (): Picture =>
  room({
    wall: '#d9e5f1',
    floor: '#a9b8cc',
    ground: 'carpet',
    at: [
      hung(window(), -230, 230, 1.1),
      hung(whiteboard(300, 180), 70, 220),
      hung(airConditioner(), 230, 370, 0.8),
      stood(cabinet(false, '#b9c8d8'), 240, 0.9),
      hung(clockFace(6, 0, '#6b8ab8', 80), 280, 230),
    ],
  });

export const hospitalRoom = (): Picture =>
  room({
    wall: '#dff1f0',
    floor: '#c2dbe0',
    ground: 'tiles',
    at: [
      box(0, GROUND - 200, width, 200, 0, '#bfe3e0'),
      hung(window(), -190, 240),
      hung(medicineCabinet(), 230, 230, 0.9),
      stood(hospitalBed('#a5dbe8'), -60, 0.9),
      stood(drip(), -300, 0.95),
    ],
  });

export const hospitalHall = (): Picture =>
  room({
    wall: '#e4f1f6',
    floor: '#c5d8e3',
    ground: 'tiles',
    at: [
      box(0, GROUND - 200, width, 200, 0, '#c9e3ee'),
      stood(liftDoors(), 0, 1.05),
      stood(bench('#8fc3d8', 200), -250, 0.9),
      hung(noticeBoard(), -240, 210, 0.8),
      stood(medicineCabinet(), 270, 1),
    ],
  });

/** Three doors of flats on one landing. */
export const corridor = (): Picture =>
  room({
    wall: '#e9ddca',
    floor: '#bda98f',
    ground: 'tiles',
    paper: 'panels',
    at: [stood(frontDoor('#a8605a'), -240, 0.95), stood(frontDoor('#6f8aa8'), 0, 0.95), stood(frontDoor('#7a9a78'), 240, 0.95)],
  });

export const publicToilet = (): Picture =>
  room({
    wall: '#d3ecea',
    floor: '#b2cfd2',
    paper: 'tiles',
    ground: 'tiles',
    at: [stood(cubicle('man'), -235, 1.05), stood(cubicle(), 0, 1.05), stood(cubicle('woman'), 235, 1.05)],
  });

export const changingRoom = (): Picture =>
  room({
    wall: '#f3dfe9',
    floor: '#cfae9f',
    paper: 'stripes',
    at: [stood(lockers(3, '#c9a8d0'), -190, 1.1), stood(bench('#d9a978', 260), 190, 1), hung(frame(), 190, 230)],
  });

export const restaurant = (): Picture =>
  room({
    wall: '#f9dcc0',
    floor: '#b8825a',
    paper: 'panels',
    at: [
      hung(lantern(), -290, 310),
      hung(lantern(), -120, 340),
      hung(lantern(), 120, 340),
      hung(lantern(), 290, 310),
      hung(frame(undefined, 220, 130), 0, 190),
      stood(roundTable('#d87a6a'), 0, 1, HORIZON - 90),
    ],
  });

export const shop = (): Picture =>
  room({
    wall: '#e3efd3',
    floor: '#dcc7a4',
    ground: 'tiles',
    at: [
      stood(bookcase('#c9dcb0'), -240, 1.2),
      stood(bookcase('#c9dcb0'), 240, 1.2),
      hung(frame(undefined, 150, 110), 0, 250),
      stood(counter('#8fc0a0', 300), 0, 0.95),
    ],
  });

export const bank = (): Picture =>
  room({
    wall: '#e6e2f2',
    floor: '#c5bfd8',
    ground: 'tiles',
    at: [
      box(60, GROUND - 520, 46, 520, 0, '#f7f5fc'),
      box(width - 106, GROUND - 520, 46, 520, 0, '#f7f5fc'),
      box(30, GROUND - 560, width - 60, 50, 8, '#f7f5fc'),
      hung(clockFace(9, 0, '#d9a53a', 96), 0, 320),
      stood(counter('#8a80b8', 460), 0, 1),
    ],
  });

export const court = (): Picture =>
  room({
    wall: '#e8d5bd',
    floor: '#a9745a',
    paper: 'panels',
    ground: 'carpet',
    at: [stood(judgeBench(), 0, 1.1), hung(frame(undefined, 130, 130, '#ffc83d'), 0, 260)],
    near: [stood(redCarpet(300, 260), 0, 1.6, -560)],
  });

export const gym = (): Picture =>
  room({
    wall: '#d5e4f5',
    floor: '#e0b078',
    at: [
      hung(window(), -230, 280),
      hung(window(), 0, 280),
      hung(window(), 230, 280),
      stood(lockers(2, '#f0a078'), -250, 0.8),
      hung(television(), 220, 90, 0.6),
    ],
    near: [line(`M-60 ${GROUND + 260}Q360 ${GROUND + 120} 780 ${GROUND + 260}`, '#fff6e4', 10)],
  });

export const weddingHall = (): Picture =>
  room({
    wall: '#fde4ea',
    floor: '#e8c9b8',
    paper: 'panels',
    skirting: '#fff6f8',
    at: [
      hung(garland(), 0, 400),
      stood(weddingArch(), 0, 1.05),
      stood(balloons(['#ff9fb8', '#ffffff', '#ffd9a8']), -300, 1.1),
      stood(balloons(['#ffd9a8', '#ff9fb8', '#ffffff']), 300, 1.1),
    ],
    near: [shape(`M250 ${GROUND + 10}H470L600 ${height}H120Z`, '#f29aa8', 'opacity=".75"')],
  });

/** A theatre's, with curtains to both sides and lights at the edge. */
export const stageHall = (colour = '#c8405a'): Picture => {
  const cloth = (x: number, flip: string) =>
    `<g${flip}>${[0, 1, 2, 3].map((i) => shape(`M${x + i * 38} 0h39v${GROUND + 30 - i * 12}q-20 16 -39 0Z`, i % 2 ? shaded(colour, 0.12) : colour)).join('')}</g>`;
  return drawing(
    width,
    height,
    box(0, 0, width, height, 0, '#5a3152') +
      shape(`M200 0H320L440 ${GROUND + 90}H60ZM400 0H520L660 ${GROUND + 90}H280Z`, '#fff3b0', 'opacity=".13"') +
      shape(`M0 ${GROUND}H${width}V${height}H0Z`, '#c9906a') +
      line([50, 116, 200, 300].map((y) => `M0 ${GROUND + y}H${width}`).join(''), '#b87f5c', 5) +
      box(0, GROUND + 400, width, 30, 0, '#8f5f48') +
      shape(`M0 ${GROUND + 430}H${width}V${height}H0Z`, '#4a2a44') +
      [40, 168, 296, 424, 552, 680].map((x) => oval(x, GROUND + 404, 34, 24, '#ffd87a')).join('') +
      cloth(0, '') +
      cloth(0, ` transform="translate(${width} 0) scale(-1 1)"`) +
      [0, 1, 2, 3, 4]
        .map(
          (i) =>
            shape(`M${i * 144} 0h145v230q-72 70 -145 0Z`, i % 2 ? shaded(colour, 0.08) : lighter(colour, 0.08)) +
            line(`M${i * 144 + 4} 226q68 66 137 0`, '#ffd36e', 9),
        )
        .join(''),
  );
};

/** Inside a bus or an underground train, with passengers' seats. */
export const busInside = (): Picture =>
  drawing(
    width,
    height,
    box(0, 0, width, height, 0, '#e6eef3') +
      [20, 260, 500]
        .map(
          (x) =>
            box(x, GROUND - 430, 200, 210, 26, '#b4c4cf') +
            box(x + 10, GROUND - 420, 180, 190, 20, '#bfe6fa') +
            shape(`M${x + 10} ${GROUND - 280}q60 -40 110 -10t70 -10v50q0 20 -20 20h-140q-20 0 -20 -20Z`, '#a9d88a'),
        )
        .join('') +
      line(`M0 ${GROUND - 500}H${width}`, '#ffc83d', 13) +
      [90, 230, 370, 510, 650]
        .map(
          (x) =>
            line(`M${x} ${GROUND - 496}v40`, '#8b99ad', 7) +
            `<path d="M${x} ${GROUND - 458}l-24 42h48Z" fill="none" stroke="#ff9f5a" stroke-width="9" stroke-linejoin="round"/>`,
        )
        .join('') +
      shape(`M0 ${GROUND}H${width}V${height}H0Z`, '#b9c6d0') +
      box(0, GROUND - 6, width, 14, 0, '#8fa0ae') +
      [130, 360, 590].map((x) => inset(busSeat('#7fb8dc'), x - 117, GROUND - 160, 234)).join('') +
      line(`M30 ${GROUND + 90}H690M30 ${GROUND + 220}H690M30 ${GROUND + 380}H690`, '#a5b4c0', 6),
  );

/** Ten doors could be here; this one has one, and a secret behind it. */
export const hauntedRoom = (): Picture =>
  drawing(
    width,
    height,
    inset(
      room({
        wall: '#6b6390',
        floor: '#5a4a5c',
        paper: 'stripes',
        skirting: '#5a5278',
        at: [
          hung(window('night', { frame: '#8a80a8' }), -200, 230, 1.1),
          stood(door(false, '#5f4a58'), 190, 1),
          hung(frame(undefined, 130, 150, '#8a7a5a'), 20, 240),
        ],
      }),
      0,
      0,
    ) +
      line('M0 330Q90 350 150 260M0 420Q140 420 230 260M60 260Q70 340 30 400M150 260Q150 340 100 410', '#ffffff', 3, 'opacity=".35"') +
      scattered(12, 8)
        .map((way, i) => dot(40 + way * 640, GROUND + 60 + i * 60, 5 + way * 5, darker('#5a4a5c', 0.16)))
        .join(''),
  );
