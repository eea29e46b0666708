/*
 * Draws the places of the level: an office, a kitchen, a pay desk, and the cloud that covers a
 * change of looks. Office and kitchen are described at full width and then cropped to their middle
 * for the two halves of the screen, while the opening shows the same office uncropped. Anything
 * put far to the side in those two rooms is therefore lost in the cropped version.
 */
import { clerk } from '../../art/cast';
import { box, dot, drawing, each, inset, line, scattered } from '../../art/drawing';
import { icon } from '../../art/icon';
import { GROUND, hung, PLACE, room, stood } from '../../art/places';
import { fridge, stove } from '../../art/things/kitchen';
import { officeChair } from '../../art/things/seats';
import { desk } from '../../art/things/tables';
import { clockFace, frame } from '../../art/things/wall';
import type { Picture } from '../../engine';

const { width, height } = PLACE;
/**
 * Serves both as the width of a cropped room and as the horizontal middle from which the pay desk
 * is measured.
 */
const HALF = width / 2;

/** The middle half of a place. */
const half = (place: Picture): Picture => drawing(HALF, height, inset(place, -HALF / 2, 0));

/** A city at one's feet. */
const skyline = (wide: number): Picture => {
  // One number per tower. A strip wide enough for more than 16 towers falls back to 0, which means
  // the lowest height. At a width of 270 there are floor(240 / 34) = 7.
  const chances = scattered(16, 4);
  return drawing(
    wide,
    220,
    box(0, 0, wide, 220, 8, '#dfe6f4') +
      box(10, 10, wide - 20, 200, 4, '#8fc4f0') +
      each(Math.floor((wide - 30) / 34), (i) => {
        // A chance of 0.5 gives a height of 105: the roof is at y 105 and the lit windows run from
        // 117 to 198, which keeps them 12 clear of roof and base.
        const high = 50 + (chances[i] ?? 0) * 110;
        return (
          box(16 + i * 34, 210 - high, 28, high, 2, i % 2 ? '#5f7fc0' : '#7f9fd8') +
          line(`M${23 + i * 34} ${222 - high}v${high - 24}M${33 + i * 34} ${222 - high}v${high - 24}`, '#ffe9a8', 4, 'stroke-dasharray="5 11"')
        );
      }) +
      box(wide / 2 - 4, 10, 8, 200, 0, '#dfe6f4'),
  );
};

const officeRoom = (): Picture =>
  room({
    wall: '#4a5f9c',
    floor: '#6b7396',
    paper: 'panels',
    ground: 'carpet',
    skirting: '#2f3f70',
    at: [hung(skyline(270), 0, 210), hung(frame(icon('chart-increasing', 74), 110, 100, '#ffd23e'), -120, 20)],
    furniture: [stood(desk('#8a5a3c'), 70, 0.9), stood(officeChair('#2b2f45'), -130, 0.8)],
  });

/**
 * hung and stood take an offset from the middle, which may be negative; the two inset icons are
 * placed in drawing coordinates instead.
 */
const kitchenRoom = (): Picture =>
  room({
    wall: '#ffd766',
    floor: '#e8c08a',
    paper: 'tiles',
    ground: 'tiles',
    at: [hung(clockFace(11, 30, '#ff8a3c', 90), -90, 270), inset(icon('cooking', 84), 400, 560), inset(icon('kitchen-knife', 70), 490, 570)],
    furniture: [stood(fridge(false, '#eaf6f4'), -120, 1), stood(stove(), 80, 1)],
  });

export const office = (): Picture => half(officeRoom());
export const kitchen = (): Picture => half(kitchenRoom());
export const wholeOffice = (): Picture => officeRoom();

/** Where wages are paid, to whoever can prove to be somebody. */
export const payDesk = (): Picture =>
  room({
    wall: '#8fb0d8',
    floor: '#b9a88f',
    paper: 'stripes',
    ground: 'tiles',
    at: [
      box(HALF - 150, 600, 300, 210, 14, '#3f5590'),
      box(HALF - 132, 618, 264, 174, 8, '#ffe9b0'),
      inset(clerk.bust('bored', 176), HALF - 88, 624),
      line(
        each(6, (i) => `M${HALF - 96 + i * 38} 618v174`),
        '#8b93a7',
        7,
      ),
    ],
    furniture: [box(HALF - 180, 806, 360, GROUND - 806, 6, '#34487f'), box(HALF - 196, 796, 392, 24, 8, '#ffc83d')],
  });

/**
 * The circles overlap into one cloud. Together they reach from 28 to 238 across and from 14 to 222
 * down, so none is cut off by the 260 by 240 frame.
 */
export const puff = (): Picture =>
  drawing(
    260,
    240,
    each(
      [
        [80, 90, 52],
        [150, 70, 56],
        [190, 120, 48],
        [150, 170, 52],
        [84, 164, 50],
        [126, 122, 60],
      ],
      ([x, y, r]) => dot(x, y, r, '#ffffff'),
    ) + line('M84 100Q100 76 126 88M130 160Q160 168 174 142', '#cfd8ea', 8),
  );
