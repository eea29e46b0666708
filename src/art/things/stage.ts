/*
 * Draws stage equipment as SVG pictures. The light beam is translucent, so what lies behind it
 * shows through, and it follows the width and height given; the other two have fixed measures.
 */
import type { Picture } from '../../engine';
import { box, dot, drawing, line, oval, shape } from '../drawing';
import { shaded } from '../palette';

/** A beam from above. */
export const spotlight = (colour = '#fff3b0', width = 260, height = 460): Picture =>
  drawing(
    width,
    height,
    shape(`M${width / 2 - 22} 0H${width / 2 + 22}L${width - 6} ${height - 30}H6Z`, colour, 'opacity=".28"') +
      oval(width / 2, height - 30, width / 2 - 6, 26, colour, 'opacity=".45"'),
  );

/**
 * Each cone is a stack of circles with one centre, from the largest to the smallest; in another
 * order the large ones would hide the rest.
 */
export const loudspeaker = (colour = '#3a4050'): Picture =>
  drawing(
    130,
    230,
    box(4, 4, 122, 222, 14, colour) +
      dot(65, 62, 32, shaded(colour, 0.4)) +
      dot(65, 62, 22, '#8b99ad') +
      dot(65, 62, 9, colour) +
      dot(65, 154, 48, shaded(colour, 0.4)) +
      dot(65, 154, 36, '#8b99ad') +
      dot(65, 154, 25, '#b9c6d6') +
      dot(65, 154, 12, colour),
  );

/**
 * The pole starts at 60, hidden in the handle, and the head covers the handle's top. The mesh
 * comes last, to lie on the head.
 */
export const microphoneStand = (): Picture =>
  drawing(
    90,
    290,
    line('M45 60V270', '#7a8296', 8) +
      oval(45, 276, 38, 10, '#3a4050') +
      box(33, 40, 24, 40, 8, '#3a4050') +
      dot(45, 30, 24, '#b4bccb') +
      line('M28 24H62M28 36H62M38 12V48M52 12V48', '#8b93a7', 4),
  );
