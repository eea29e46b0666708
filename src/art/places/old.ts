import type { Picture } from '../../engine';
import { box, dot, drawing, line, shape } from '../drawing';
import { lighter, shaded } from '../palette';
import { GROUND, hung, PLACE, room, stood } from '../places';
import { bedFront } from '../things/beds';
import { altar, foldingScreen, hut, oilLamp, well } from '../things/old';
import { lantern } from '../things/party';
import { throne } from '../things/seats';
import { coveredTable, desk } from '../things/tables';
import { skyAt } from './outdoors';

// Places from old stories.

const { width } = PLACE;

const pillars = (colour: string, ...at: readonly number[]) =>
  at
    .map(
      (x) =>
        box(x - 26, 150, 52, GROUND - 150, 0, colour) +
        box(x - 18, 150, 10, GROUND - 150, 0, lighter(colour, 0.22)) +
        box(x - 36, GROUND - 30, 72, 34, 8, shaded('#c9c3b8', 0.1)),
    )
    .join('');

/** Carved beams under a roof. */
const beams = (colour: string, gold = '#ffc83d') =>
  box(0, 150, width, 70, 0, shaded(colour, 0.2)) +
  box(0, 214, width, 14, 0, gold) +
  [0, 1, 2, 3, 4, 5].map((i) => dot(60 + i * 120, 184, 18, gold) + dot(60 + i * 120, 184, 10, colour)).join('');

/** Where a magistrate judges: a high desk below the rising sun. */
export const yamen = (furnished = true): Picture =>
  room({
    wall: '#d9c3a5',
    floor: '#9a8a7c',
    ground: 'tiles',
    skirting: '#8f5f44',
    at: [
      box(190, 300, 340, GROUND - 300, 8, '#4f8fb0'),
      dot(360, 470, 62, '#ff7a5a'),
      line(`M200 ${GROUND - 190}q28 -30 56 0t56 0t56 0t56 0t56 0t46 0`, '#ffffff', 13),
      line(`M200 ${GROUND - 150}q28 -30 56 0t56 0t56 0t56 0t56 0t46 0`, '#a8d8ec', 13),
      pillars('#b8433a', 120, 600),
      beams('#8f3a34'),
    ],
    furniture: furnished ? [stood(coveredTable('#c8453c', 330), 0, 1)] : [],
  });

export const temple = (furnished = true): Picture =>
  room({
    wall: '#f0d49a',
    floor: '#a8876a',
    skirting: '#8f5f44',
    at: [pillars('#c8503f', 60, 660), beams('#a8403a'), hung(lantern(), -180, 330), hung(lantern(), 180, 330)],
    furniture: furnished ? [stood(altar(), 0, 1.05)] : [],
  });

export const palace = (furnished = true): Picture =>
  room({
    wall: '#e8a87a',
    floor: '#c98a6a',
    ground: 'tiles',
    skirting: '#ffc83d',
    at: [
      box(200, 300, 320, GROUND - 300, 8, '#d8564a'),
      box(216, 316, 288, GROUND - 316, 4, '#e87a5f'),
      pillars('#c8373f', 60, 170, 550, 660),
      beams('#3f7fa8'),
    ],
    furniture: furnished ? [stood(throne(), 0, 1.1)] : [],
    near: [shape(`M270 ${GROUND + 6}H450L580 1700H140Z`, '#d8453f'), line(`M278 ${GROUND + 10}L154 1700M442 ${GROUND + 10}L566 1700`, '#ffc83d', 8)],
  });

/** A lady's chamber, or a bride's. */
export const chamber = (furnished = true): Picture =>
  room({
    wall: '#f6d3c3',
    floor: '#b07a5a',
    skirting: '#a8503f',
    at: [pillars('#b8564a', 40, 680), beams('#a8453f'), hung(lantern(), 0, 320)],
    furniture: furnished ? [stood(bedFront('#e85a52', '#a8603c'), -150, 0.85), stood(foldingScreen(), 210, 0.72)] : [],
  });

/** A poor scholar's: one desk, one lamp. */
export const scholarsRoom = (furnished = true): Picture =>
  room({
    wall: '#e3d2b0',
    floor: '#b8946a',
    paper: 'bricks',
    skirting: '#a8845a',
    at: [
      box(90, 380, 200, 220, 8, '#8f6a44'),
      box(102, 392, 176, 196, 4, '#f7eed6'),
      line('M146 392V588M190 392V588M234 392V588M102 440H278M102 490H278M102 540H278', '#8f6a44', 6),
    ],
    furniture: furnished ? [stood(desk('#a8784a'), 150, 0.9), stood(oilLamp(), 190, 0.7, 54)] : [],
  });

export const oldVillage = (): Picture =>
  drawing(
    width,
    PLACE.height,
    skyAt('day') +
      shape(`M0 ${GROUND - 110}Q180 ${GROUND - 260} 380 ${GROUND - 120}T${width} ${GROUND - 150}V${GROUND + 20}H0Z`, '#b4d8a0') +
      shape(`M0 ${GROUND}Q360 ${GROUND - 24} ${width} ${GROUND}V${PLACE.height}H0Z`, '#d5c08a') +
      stood(hut(), -200, 1.1) +
      stood(hut(), 230, 0.8) +
      stood(well(), 40, 0.6) +
      line(`M60 ${GROUND + 130}h40M300 ${GROUND + 210}h50M560 ${GROUND + 150}h36M140 ${GROUND + 360}h60M480 ${GROUND + 420}h60`, '#c4ac72', 8),
  );
