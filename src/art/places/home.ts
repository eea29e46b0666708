/*
 * Builds the indoor pictures of a home: four rooms, the rug that lies in three of them, and the
 * bathroom's basin and bathtub. Each room is one call to room(), which gets the wall and floor
 * colours, the things for the wall in at, the standing things in furniture and the rug in near. No
 * state is kept, so a call depends on its arguments alone.
 */
import type { Picture } from '../../engine';
import { dot, drawing, each, line, oval } from '../drawing';
import { lighter } from '../palette';
import { hung, room, stood } from '../places';
import { bed } from '../things/beds';
import { drawers, wallShelf } from '../things/cupboards';
import { fridge, sink, stove } from '../things/kitchen';
import { sofa } from '../things/seats';
import { clockFace, curtains, floorLamp, frame, type Sky, wallMirror, window } from '../things/wall';

/** Lies on the floor, seen from the side. */
export const rug = (colour = '#ff9f8f', width = 460): Picture =>
  drawing(
    width,
    width * 0.3,
    oval(width / 2, width * 0.15, width / 2, width * 0.15, colour) +
      oval(width / 2, width * 0.15, width * 0.42, width * 0.115, lighter(colour, 0.4)) +
      oval(width / 2, width * 0.15, width * 0.34, width * 0.085, colour),
  );

/**
 * Gives two pieces, so callers spread it into their at list. Both take the same x and the curtains
 * follow the window with 6 added to y: 220 for the window makes 226 for them.
 */
const curtained = (x: number, y: number, outside: Sky, colour: string) => [
  hung(window(outside), x, y),
  hung(curtains(0, colour, 290, 290), x, y + 6),
];

/**
 * Without furniture the sofa and lamp go, but the window, frames and rug stay. The second frame
 * passes undefined first, which counts as leaving that argument out, so that size and colour can
 * follow.
 */
export const livingRoom = (outside: Sky = 'day', furnished = true): Picture =>
  room({
    wall: '#fbe3c4',
    floor: '#d9a873',
    paper: 'stripes',
    at: [...curtained(-190, 220, outside, '#f3a08c'), hung(frame(), 90, 250), hung(frame(undefined, 110, 130, '#9fc4d8'), 236, 230)],
    furniture: furnished ? [stood(sofa('#8fb8dc'), 120, 0.95), stood(floorLamp(), -290, 0.95)] : [],
    near: [stood(rug('#f0b8a0', 520), 0, 1, -470)],
  });

/**
 * The sky reaches the window alone; wall and floor keep their colours at every hour.
 */
export const bedroom = (outside: Sky = 'day', furnished = true): Picture =>
  room({
    wall: '#f6d5de',
    floor: '#d8b18a',
    paper: 'dots',
    at: [...curtained(170, 220, outside, '#b79fe0'), hung(wallShelf(200), -200, 220), hung(clockFace(9, 40, '#f08aa0', 90), -200, 300)],
    furniture: furnished ? [stood(bed('#a9b8ec'), -130, 0.9), stood(drawers(null, '#e8c79f'), 260, 0.72)] : [],
    near: [stood(rug('#c9b2e8', 500), 0, 1, -470)],
  });

export const kitchen = (): Picture =>
  room({
    wall: '#d5ecdf',
    floor: '#e3d5c0',
    paper: 'tiles',
    ground: 'tiles',
    at: [hung(window(), 30, 250), hung(wallShelf(180), 240, 190)],
    furniture: [stood(sink('#fdfdfb'), 60, 1), stood(stove(), 290, 1), stood(fridge(), -220, 1.15)],
  });

/**
 * Mirror and basin share x -210, so move them together. The basin and bathtub functions are
 * declared further down, which works because they are called when bathroom() runs; a call while
 * this module is still loading would throw.
 */
export const bathroom = (): Picture =>
  room({
    wall: '#c5e6f2',
    floor: '#a9cfdf',
    paper: 'tiles',
    ground: 'tiles',
    at: [hung(wallMirror('#ffffff'), -210, 210, 1.1), hung(window('day'), 200, 260, 0.8)],
    furniture: [stood(basin(), -210, 1), stood(bathtub(), 150, 1)],
    near: [stood(rug('#ffffff', 300), 0, 1, -360)],
  });

/**
 * The order hides the joints: the foot starts at 60 beneath a bowl that reaches down to 98, the
 * rim from 30 to 50 covers the bowl's top edge at 40, and the tap comes last, over the rim.
 */
const basin = (): Picture =>
  drawing(
    170,
    190,
    `<path d="M66 60H104L112 186H58Z" fill="#e9f1f5"/><path d="M6 40H164Q160 96 110 98H60Q10 96 6 40Z" fill="#ffffff"/><rect x="0" y="30" width="170" height="20" rx="10" fill="#f4fafc"/><path d="M85 34V14Q85 4 100 6" stroke="#9fb0bf" stroke-width="10" fill="none" stroke-linecap="round"/>`,
  );

/** Whoever bathes in it is drawn before its front. */
export const bathtub = (): Picture =>
  drawing(
    380,
    190,
    line('M330 60V20Q330 4 346 4Q362 4 362 20', '#9fb0bf', 11) +
      each([40, 78, 118, 160, 202, 244, 286], (x, i) => dot(x, 58 - (i % 2) * 10, 26, i % 2 ? '#ffffff' : '#eef8fd')) +
      '<path d="M10 66H370Q366 168 300 172H80Q14 168 10 66Z" fill="#ffffff"/><path d="M18 104Q30 168 90 172H300Q350 168 362 104Q330 150 280 150H100Q50 150 18 104Z" fill="#dce9f0"/><rect x="0" y="56" width="380" height="22" rx="11" fill="#f4fafc"/><path d="M80 172L70 188M300 172L310 188" stroke="#e0b25a" stroke-width="14" stroke-linecap="round"/>',
  );
