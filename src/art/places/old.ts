/*
 * Builds an old court hall from plain shapes and one covered table. The wall list runs from back
 * to front: panel, sun and waves, then the pillars, then the beams, whose band from 150 downwards
 * lies over the pillar tops. Heights are measured from GROUND, so the parts keep meeting the
 * floor.
 */
import type { Picture } from '../../engine';
import { box, dot, each, line } from '../drawing';
import { lighter, shaded } from '../palette';
import { GROUND, PLACE, room, stood } from '../places';
import { coveredTable } from '../things/tables';

// Places from old stories.

const { width } = PLACE;

/**
 * Each number is the middle of a pillar: 120 gives a shaft from 94 to 146 and a foot from 84 to
 * 156. The foot ends 4 below GROUND and hides the shaft's lower end.
 */
const pillars = (colour: string, ...at: readonly number[]) =>
  each(
    at,
    (x) =>
      box(x - 26, 150, 52, GROUND - 150, 0, colour) +
      box(x - 18, 150, 10, GROUND - 150, 0, lighter(colour, 0.22)) +
      box(x - 36, GROUND - 30, 72, 34, 8, shaded('#c9c3b8', 0.1)),
  );

/** Carved beams under a roof. */
const beams = (colour: string, gold = '#ffc83d') =>
  box(0, 150, width, 70, 0, shaded(colour, 0.2)) +
  box(0, 214, width, 14, 0, gold) +
  each(6, (i) => dot(60 + i * 120, 184, 18, gold) + dot(60 + i * 120, 184, 10, colour));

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
