import type { Picture } from '../../engine';
import { box, dot, drawing, inset, line, oval, scattered, shape } from '../drawing';
import { darker } from '../palette';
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

export const classroom = (furnished = true): Picture =>
  room({
    wall: '#fdf0cf',
    floor: '#dcb98c',
    at: [
      box(0, GROUND - 230, width, 230, 0, '#a9d6b8'),
      hung(blackboard(460, 230), 0, 210),
      hung(clockFace(8, 0, '#5f9fd8', 80), 0, 372),
      hung(window(), -330, 220, 0.9),
      hung(window(), 330, 220, 0.9),
    ],
    furniture: furnished ? [stood(lectern(), 0, 0.85), stood(globe(), 250, 0.8)] : [],
  });

export const office = (furnished = true): Picture =>
  room({
    wall: '#d9e5f1',
    floor: '#a9b8cc',
    ground: 'carpet',
    at: [
      hung(window(), -230, 230, 1.1),
      hung(whiteboard(300, 180), 70, 220),
      hung(airConditioner(), 230, 370, 0.8),
      hung(clockFace(6, 0, '#6b8ab8', 80), 280, 230),
    ],
    furniture: furnished ? [stood(cabinet(false, '#b9c8d8'), 240, 0.9)] : [],
  });

export const hospitalRoom = (furnished = true): Picture =>
  room({
    wall: '#dff1f0',
    floor: '#c2dbe0',
    ground: 'tiles',
    at: [box(0, GROUND - 200, width, 200, 0, '#bfe3e0'), hung(window(), -190, 240), hung(medicineCabinet(), 230, 230, 0.9)],
    furniture: furnished ? [stood(hospitalBed('#a5dbe8'), -60, 0.9), stood(drip(), -300, 0.95)] : [],
  });

export const hospitalHall = (furnished = true): Picture =>
  room({
    wall: '#e4f1f6',
    floor: '#c5d8e3',
    ground: 'tiles',
    at: [box(0, GROUND - 200, width, 200, 0, '#c9e3ee'), hung(noticeBoard(), -240, 210, 0.8)],
    furniture: furnished ? [stood(liftDoors(), 0, 1.05), stood(bench('#8fc3d8', 200), -250, 0.9), stood(medicineCabinet(), 270, 1)] : [],
  });

/** Three doors of flats on one landing. */
export const corridor = (furnished = true): Picture =>
  room({
    wall: '#e9ddca',
    floor: '#bda98f',
    ground: 'tiles',
    paper: 'panels',
    furniture: furnished
      ? [stood(frontDoor('#a8605a'), -240, 0.95), stood(frontDoor('#6f8aa8'), 0, 0.95), stood(frontDoor('#7a9a78'), 240, 0.95)]
      : [],
  });

export const publicToilet = (furnished = true): Picture =>
  room({
    wall: '#d3ecea',
    floor: '#b2cfd2',
    paper: 'tiles',
    ground: 'tiles',
    furniture: furnished ? [stood(cubicle('man'), -235, 1.05), stood(cubicle(), 0, 1.05), stood(cubicle('woman'), 235, 1.05)] : [],
  });

export const changingRoom = (furnished = true): Picture =>
  room({
    wall: '#f3dfe9',
    floor: '#cfae9f',
    paper: 'stripes',
    at: [hung(frame(), 190, 230)],
    furniture: furnished ? [stood(lockers(3, '#c9a8d0'), -190, 1.1), stood(bench('#d9a978', 260), 190, 1)] : [],
  });

export const restaurant = (furnished = true): Picture =>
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
    ],
    furniture: furnished ? [stood(roundTable('#d87a6a'), 0, 1, HORIZON - 90)] : [],
  });

export const shop = (furnished = true): Picture =>
  room({
    wall: '#e3efd3',
    floor: '#dcc7a4',
    ground: 'tiles',
    at: [hung(frame(undefined, 150, 110), 0, 250)],
    furniture: furnished
      ? [stood(bookcase('#c9dcb0'), -240, 1.2), stood(bookcase('#c9dcb0'), 240, 1.2), stood(counter('#8fc0a0', 300), 0, 0.95)]
      : [],
  });

export const bank = (furnished = true): Picture =>
  room({
    wall: '#e6e2f2',
    floor: '#c5bfd8',
    ground: 'tiles',
    at: [
      box(60, GROUND - 520, 46, 520, 0, '#f7f5fc'),
      box(width - 106, GROUND - 520, 46, 520, 0, '#f7f5fc'),
      box(30, GROUND - 560, width - 60, 50, 8, '#f7f5fc'),
      hung(clockFace(9, 0, '#d9a53a', 96), 0, 320),
    ],
    furniture: furnished ? [stood(counter('#8a80b8', 460), 0, 1)] : [],
  });

export const court = (furnished = true): Picture =>
  room({
    wall: '#e8d5bd',
    floor: '#a9745a',
    paper: 'panels',
    ground: 'carpet',
    at: [hung(frame(undefined, 130, 130, '#ffc83d'), 0, 260)],
    furniture: furnished ? [stood(judgeBench(), 0, 1.1)] : [],
    near: [stood(redCarpet(300, 260), 0, 1.6, -560)],
  });

export const gym = (furnished = true): Picture =>
  room({
    wall: '#d5e4f5',
    floor: '#e0b078',
    at: [hung(window(), -230, 280), hung(window(), 0, 280), hung(window(), 230, 280), hung(television(), 220, 90, 0.6)],
    furniture: furnished ? [stood(lockers(2, '#f0a078'), -250, 0.8)] : [],
    near: [line(`M-60 ${GROUND + 260}Q360 ${GROUND + 120} 780 ${GROUND + 260}`, '#fff6e4', 10)],
  });

export const weddingHall = (furnished = true): Picture =>
  room({
    wall: '#fde4ea',
    floor: '#e8c9b8',
    paper: 'panels',
    skirting: '#fff6f8',
    at: [hung(garland(), 0, 400)],
    furniture: furnished
      ? [
          stood(weddingArch(), 0, 1.05),
          stood(balloons(['#ff9fb8', '#ffffff', '#ffd9a8']), -300, 1.1),
          stood(balloons(['#ffd9a8', '#ff9fb8', '#ffffff']), 300, 1.1),
        ]
      : [],
    near: [shape(`M250 ${GROUND + 10}H470L600 ${height}H120Z`, '#f29aa8', 'opacity=".75"')],
  });

/** A lift from within, with its doors shut; whoever rides in it looks at the player. */
export const liftInside = (): Picture =>
  drawing(
    width,
    height,
    box(0, 0, width, height, 0, '#c9d3de') +
      shape(`M0 0H120V${GROUND}L0 ${GROUND + 220}ZM${width} 0H${width - 120}V${GROUND}L${width} ${GROUND + 220}Z`, '#b4c0ce') +
      box(170, 330, 380, GROUND - 330, 6, '#9fadbd') +
      box(182, 342, 176, GROUND - 342, 0, '#dbe4ec') +
      box(362, 342, 176, GROUND - 342, 0, '#dbe4ec') +
      line(`M214 400V${GROUND - 60}M394 400V${GROUND - 60}`, '#eef4f8', 13) +
      box(300, 262, 120, 50, 10, '#2f3440') +
      shape('M360 274L376 300H344Z', '#ffb938') +
      line(
        `M120 ${GROUND - 170}H166M554 ${GROUND - 170}H600M120 ${GROUND - 170}L0 ${GROUND - 90}M600 ${GROUND - 170}L720 ${GROUND - 90}`,
        '#8b99ad',
        13,
      ) +
      shape(`M120 ${GROUND}H600L720 ${GROUND + 220}V${height}H0V${GROUND + 220}Z`, '#a8937c') +
      line(
        `M80 ${GROUND + 74}H640M20 ${GROUND + 184}H700M0 ${GROUND + 330}H720M360 ${GROUND}V${height}M240 ${GROUND}L60 ${height}M480 ${GROUND}L660 ${height}`,
        '#b8a48e',
        5,
      ),
  );

/** Where trains come in; the track lies behind the yellow line. */
export const platform = (): Picture =>
  drawing(
    width,
    height,
    box(0, 0, width, height, 0, '#dcebf5') +
      shape('M0 250H720V330H0Z', '#8fa3b8') +
      box(0, 326, width, 16, 0, '#6f8499') +
      [110, 360, 610].map((x) => box(x - 14, 342, 28, GROUND - 342, 0, '#b4c4d4')).join('') +
      hung(clockFace(7, 55, '#5f7f9f', 100), 125, 420) +
      box(170, 372, 130, 56, 10, '#2f4a6b') +
      line('M190 392H280M190 410H250', '#ffc83d', 7) +
      box(0, GROUND - 70, width, 80, 0, '#8b8f98') +
      line(`M0 ${GROUND - 40}H${width}M0 ${GROUND - 14}H${width}`, '#5f6672', 8) +
      box(0, GROUND, width, height, 0, '#cfcac4') +
      box(0, GROUND, width, 18, 0, '#a8a29a') +
      box(0, GROUND + 50, width, 20, 0, '#ffd23e') +
      line([150, 270, 420].map((y) => `M0 ${GROUND + y}H${width}`).join(''), '#bdb7b0', 5),
  );

/** A wall of glass with the sea behind it. */
export const aquarium = (): Picture =>
  drawing(
    width,
    height,
    box(0, 0, width, height, 0, '#2f5a8a') +
      box(30, 270, 660, GROUND - 330, 40, '#234a75') +
      box(46, 286, 628, GROUND - 362, 30, '#5fc3e6') +
      shape(`M120 286H200L150 ${GROUND - 76}H50ZM420 286H520L560 ${GROUND - 76}H430Z`, '#ffffff', 'opacity=".16"') +
      shape(
        `M46 ${GROUND - 120}Q200 ${GROUND - 170} 360 ${GROUND - 126}T674 ${GROUND - 140}V${GROUND - 106}Q674 ${GROUND - 76} 644 ${GROUND - 76}H76Q46 ${GROUND - 76} 46 ${GROUND - 106}Z`,
        '#f0d9a0',
      ) +
      [100, 140, 590, 630].map((x, i) => line(`M${x} ${GROUND - 126}q-20 -40 0 -80t0 -${60 + i * 16}`, i % 2 ? '#4fc08a' : '#3fa87a', 15)).join('') +
      [
        [210, 420, '#ff9f45'],
        [470, 520, '#ffd23e'],
        [330, 640, '#ff7f9f'],
      ]
        .map(
          ([x, y, fill]) =>
            `<g transform="translate(${x} ${y})">${shape('M-26 0L-50 -18V18Z', fill as string)}${oval(0, 0, 32, 20, fill as string)}${dot(16, -4, 4, '#3a1c18')}</g>`,
        )
        .join('') +
      box(0, GROUND, width, height, 0, '#3f6f9f') +
      line([60, 140, 250, 390].map((y) => `M0 ${GROUND + y}H${width}`).join(''), '#4f82b4', 5),
  );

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

/** One door, one window, and nobody has dusted for years. */
export const hauntedRoom = (furnished = true): Picture =>
  drawing(
    width,
    height,
    inset(
      room({
        wall: '#6b6390',
        floor: '#5a4a5c',
        paper: 'stripes',
        skirting: '#5a5278',
        at: [hung(window('night', { frame: '#8a80a8' }), -200, 230, 1.1), hung(frame(undefined, 130, 150, '#8a7a5a'), 20, 240)],
        furniture: furnished ? [stood(door(false, '#5f4a58'), 190, 1)] : [],
      }),
      0,
      0,
    ) +
      line('M0 330Q90 350 150 260M0 420Q140 420 230 260M60 260Q70 340 30 400M150 260Q150 340 100 410', '#ffffff', 3, 'opacity=".35"') +
      scattered(12, 8)
        .map((way, i) => dot(40 + way * 640, GROUND + 60 + i * 60, 5 + way * 5, darker('#5a4a5c', 0.16)))
        .join(''),
  );
