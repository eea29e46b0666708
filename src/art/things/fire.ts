/*
 * Draws a wood pile and its flames as two separate pictures, so that a fire can be shown unlit or
 * burning.
 */
import type { Picture } from '../../engine';
import { drawing, each, line, oval, shape } from '../drawing';
import { palette } from '../palette';

/** For a bonfire, between stones. */
export const woodpile = (): Picture =>
  drawing(
    150,
    70,
    oval(75, 56, 72, 13, '#8f8473') +
      line('M28 52L122 30M122 52L28 30', palette.woodDark, 17) +
      line('M34 50H118', palette.wood, 17) +
      each([20, 46, 75, 104, 130], (x, i) => oval(x, 58 + (i % 2) * 4, 15, 10, i % 2 ? '#a9b0bd' : '#8f97a6')),
  );
/**
 * Three nested shapes from orange to near white; the brightest is smallest and has to be joined
 * last to remain visible.
 */
export const flames = (): Picture =>
  drawing(
    120,
    130,
    shape('M60 4Q72 34 92 44Q94 30 90 22Q122 60 112 96Q102 128 60 128Q18 128 8 96Q0 62 28 36Q30 50 38 54Q38 26 60 4Z', '#ff7a2c') +
      shape('M62 44Q70 66 88 74Q96 126 60 126Q24 126 30 84Q42 88 46 76Q48 60 62 44Z', '#ffd23e') +
      shape('M60 82Q78 100 70 116Q60 126 50 116Q44 100 60 82Z', '#fff6d0'),
  );
