import type { Picture } from '../../engine';
import { box, dot, drawing, line, oval, shape } from '../drawing';
import { lighter, palette, shaded } from '../palette';

/** A low one; performers stand at 20 to 50 from the top. */
export const podium = (width = 460, colour = '#c8506b'): Picture => {
  const bulbs = Math.round(width / 46);
  return drawing(
    width,
    110,
    shape(`M30 8H${width - 30}L${width - 6} 52H6Z`, lighter(colour, 0.3)) +
      shape(`M6 52H${width - 6}V96Q${width - 6} 104 ${width - 14} 104H14Q6 104 6 96Z`, colour) +
      Array.from({ length: bulbs }, (_, i) => dot(24 + (i * (width - 48)) / (bulbs - 1), 78, 8, i % 2 ? '#fff3b0' : '#ffd23e')).join(''),
  );
};

/** For the first three. */
export const winnersPodium = (): Picture =>
  drawing(
    420,
    190,
    box(4, 70, 138, 116, 8, '#b9c6d6') +
      box(278, 100, 138, 86, 8, '#d9975a') +
      box(136, 10, 148, 176, 8, '#ffc83d') +
      box(0, 62, 140, 18, 7, '#dbe4ee') +
      box(280, 92, 140, 18, 7, '#f0b884') +
      box(130, 2, 160, 20, 8, '#ffe08a') +
      line('M58 110Q74 94 86 108Q88 122 60 146H88', '#ffffff', 11) +
      line('M332 128H356L342 140Q360 142 356 158Q344 168 330 160', '#ffffff', 10) +
      line('M196 66L212 52V124', '#ffffff', 13),
  );

/** A beam from above. */
export const spotlight = (colour = '#fff3b0', width = 260, height = 460): Picture =>
  drawing(
    width,
    height,
    shape(`M${width / 2 - 22} 0H${width / 2 + 22}L${width - 6} ${height - 30}H6Z`, colour, 'opacity=".28"') +
      oval(width / 2, height - 30, width / 2 - 6, 26, colour, 'opacity=".45"'),
  );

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

export const redCarpet = (width = 240, height = 260): Picture =>
  drawing(
    width,
    height,
    shape(`M${width * 0.3} 0H${width * 0.7}L${width} ${height}H0Z`, '#d8353a') +
      line(`M${width * 0.33} 4L${width * 0.07} ${height - 4}M${width * 0.67} 4L${width * 0.93} ${height - 4}`, '#ffc83d', 7),
  );

/** The high desk from which a judge looks down. */
export const judgeBench = (): Picture =>
  drawing(
    440,
    240,
    box(14, 40, 412, 196, 8, palette.wood) +
      [0, 1, 2].map((i) => box(32 + i * 128, 64, 120, 150, 8, lighter(palette.wood, 0.16))).join('') +
      dot(220, 138, 40, '#ffc83d') +
      line('M220 112V162M196 122H244M204 162H236', palette.woodDark, 7) +
      line('M188 142Q196 154 204 142L196 122ZM236 142Q244 154 252 142L244 122Z', palette.woodDark, 5) +
      box(0, 18, 440, 32, 12, palette.woodDark) +
      box(14, 23, 412, 7, 3.5, lighter(palette.woodDark, 0.3)),
  );

/** Shows pictures or words to a hall. */
export const screen = (width = 380, height = 240): Picture =>
  drawing(
    width,
    height,
    box(0, 0, width, 18, 9, '#5a6a80') +
      box(10, 14, width - 20, height - 30, 0, '#ffffff') +
      box(10, height - 22, width - 20, 12, 4, '#8b99ad') +
      line(`M${width / 2} ${height - 12}V${height - 4}`, '#5a6a80', 5),
  );
