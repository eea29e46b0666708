/*
 * Furnishes five public rooms, each described in one call to room(). Flat areas such as wall bands
 * and the wedding carpet are drawn directly in picture coordinates, while things are placed
 * through hung() and stood(). Only the toilet can be asked for without its furniture.
 */
import type { Picture } from '../../engine';
import { box, shape } from '../drawing';
import { GROUND, hung, PLACE, room, stood } from '../places';
import { cabinet } from '../things/cupboards';
import { cubicle, liftDoors } from '../things/doors';
import { medicineCabinet } from '../things/hospital';
import { balloons, garland, weddingArch } from '../things/party';
import { blackboard, globe, lectern, whiteboard } from '../things/school';
import { bench } from '../things/seats';
import { airConditioner, clockFace, noticeBoard, window } from '../things/wall';

const { width, height } = PLACE;

/**
 * The green band comes first in the list, behind board and windows. Its top is GROUND - 230 and
 * its height 230, so it ends exactly at the floor; change both numbers together.
 */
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
    ],
    furniture: [stood(lectern(), 0, 0.85), stood(globe(), 250, 0.8)],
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
      hung(clockFace(6, 0, '#6b8ab8', 80), 280, 230),
    ],
    furniture: [stood(cabinet(false, '#b9c8d8'), 240, 0.9)],
  });

/**
 * The band follows the same rule with 200: top and height must match to meet the floor.
 */
export const hospitalHall = (): Picture =>
  room({
    wall: '#e4f1f6',
    floor: '#c5d8e3',
    ground: 'tiles',
    at: [box(0, GROUND - 200, width, 200, 0, '#c9e3ee'), hung(noticeBoard(), -240, 210, 0.8)],
    furniture: [stood(liftDoors(), 0, 1.05), stood(bench('#8fc3d8', 200), -250, 0.9), stood(medicineCabinet(), 270, 1)],
  });

/**
 * Without furniture only the tiled room is left, since nothing hangs on its walls. The cubicles
 * stand 235 apart, the middle one with no kind given.
 */
export const publicToilet = (furnished = true): Picture =>
  room({
    wall: '#d3ecea',
    floor: '#b2cfd2',
    paper: 'tiles',
    ground: 'tiles',
    furniture: furnished ? [stood(cubicle('man'), -235, 1.05), stood(cubicle(), 0, 1.05), stood(cubicle('woman'), 235, 1.05)] : [],
  });

/**
 * The carpet widens from 220 at the arch (250 to 470) to 480 at the bottom edge (120 to 600). Both
 * ends are centred on 360, which makes it seem to run towards the viewer.
 */
export const weddingHall = (): Picture =>
  room({
    wall: '#fde4ea',
    floor: '#e8c9b8',
    paper: 'panels',
    skirting: '#fff6f8',
    at: [hung(garland(), 0, 400)],
    furniture: [
      stood(weddingArch(), 0, 1.05),
      stood(balloons(['#ff9fb8', '#ffffff', '#ffd9a8']), -300, 1.1),
      stood(balloons(['#ffd9a8', '#ff9fb8', '#ffffff']), 300, 1.1),
    ],
    near: [shape(`M250 ${GROUND + 10}H470L600 ${height}H120Z`, '#f29aa8', 'opacity=".75"')],
  });
