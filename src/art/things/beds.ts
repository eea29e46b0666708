import type { Picture } from '../../engine';
import { box, drawing, line, oval, shape } from '../drawing';
import { lighter, palette, shaded } from '../palette';

/** The mattress lies at 130 from the top; the head end is on the left. */
export const bed = (colour = '#7f9fe8', frame: string = palette.wood): Picture =>
  drawing(
    460,
    250,
    box(4, 16, 40, 224, 16, frame) +
      box(412, 96, 40, 144, 16, frame) +
      box(30, 170, 396, 40, 8, shaded(frame, 0.2)) +
      box(38, 128, 382, 56, 16, '#ffffff') +
      box(38, 156, 382, 28, 8, '#e4e9f4') +
      pillowAt(48, 94) +
      shape('M176 122Q300 104 416 122V188Q300 200 176 188Q160 154 176 122Z', colour) +
      shape('M176 122Q190 118 206 116Q196 152 206 192Q190 191 176 188Q160 154 176 122Z', lighter(colour, 0.5)) +
      line('M260 130Q254 156 260 184M336 128Q330 156 336 186', shaded(colour, 0.12), 5) +
      box(10, 26, 28, 10, 5, lighter(frame, 0.3)),
  );

const pillowAt = (x: number, y: number, fill = '#ffffff') =>
  shape(
    `M${x + 10} ${y + 6}Q${x + 54} ${y - 4} ${x + 98} ${y + 6}Q${x + 114} ${y + 24} ${x + 98} ${y + 42}Q${x + 54} ${y + 50} ${x + 10} ${y + 42}Q${x - 6} ${y + 24} ${x + 10} ${y + 6}Z`,
    fill,
  ) + line(`M${x + 14} ${y + 34}Q${x + 54} ${y + 42} ${x + 94} ${y + 34}`, shaded(fill, 0.12), 5);

export const pillow = (colour = '#ffffff'): Picture => drawing(120, 60, pillowAt(6, 6, colour));

/** To be laid over somebody in a bed. */
export const blanket = (colour = '#7f9fe8', width = 260, height = 130): Picture =>
  drawing(
    width,
    height,
    shape(
      `M14 20Q${width / 2} 0 ${width - 10} 20Q${width} ${height / 2} ${width - 10} ${height - 10}Q${width / 2} ${height} 14 ${height - 10}Q-6 ${height / 2} 14 20Z`,
      colour,
    ) +
      shape(`M14 20Q30 14 50 12Q36 ${height / 2} 50 ${height - 6}Q30 ${height - 7} 14 ${height - 10}Q-6 ${height / 2} 14 20Z`, lighter(colour, 0.5)) +
      [0.4, 0.6, 0.8]
        .map((part) => line(`M${width * part} 16Q${width * part - 10} ${height / 2} ${width * part} ${height - 12}`, shaded(colour, 0.12), 5))
        .join(''),
  );

/** Seen from the foot: for whoever lies or sits in it with the face to the player. */
export const bedFront = (colour = '#ff9fb2', frame: string = palette.wood): Picture =>
  drawing(
    380,
    330,
    shape('M14 300V70Q14 20 70 20H310Q366 20 366 70V300Z', frame) +
      shape('M36 160V84Q36 44 80 44H300Q344 44 344 84V160Z', lighter(frame, 0.2)) +
      `<g transform="translate(48 92)">${pillowAt(0, 0)}</g><g transform="translate(220 92)">${pillowAt(0, 0)}</g>` +
      shape('M24 166Q190 128 356 166L364 290Q190 316 16 290Z', colour) +
      shape('M24 166Q190 128 356 166L358 196Q190 160 22 196Z', lighter(colour, 0.5)) +
      line('M110 190L98 296M190 182V300M270 190L282 296', shaded(colour, 0.12), 6) +
      box(8, 284, 364, 34, 12, shaded(frame, 0.2)) +
      box(20, 310, 26, 18, 5, shaded(frame, 0.4)) +
      box(334, 310, 26, 18, 5, shaded(frame, 0.4)),
  );

export const crib = (colour = '#ffffff'): Picture =>
  drawing(
    270,
    220,
    box(30, 110, 210, 60, 12, '#ffd9e3') +
      oval(80, 108, 40, 18, '#ffffff') +
      shape('M110 104Q180 92 236 108V160H110Z', '#9fd4ff') +
      [52, 82, 112, 142, 172, 202].map((x) => box(x, 50, 11, 132, 5, shaded(colour, 0.08))).join('') +
      box(10, 26, 26, 184, 12, colour) +
      box(234, 26, 26, 184, 12, colour) +
      box(22, 42, 226, 18, 9, colour) +
      box(22, 168, 226, 22, 9, shaded(colour, 0.06)) +
      oval(23, 24, 15, 13, '#ff9fb2') +
      oval(247, 24, 15, 13, '#ff9fb2'),
  );

/** On wheels, with a rail. */
export const hospitalBed = (colour = '#8fd3e8'): Picture =>
  drawing(
    470,
    250,
    line('M60 200V222M410 200V222', '#8b93a7', 12) +
      `<circle cx="60" cy="232" r="14" fill="#4a5468"/><circle cx="410" cy="232" r="14" fill="#4a5468"/>` +
      box(10, 40, 34, 160, 14, '#e4e9f2') +
      box(424, 96, 34, 104, 14, '#e4e9f2') +
      box(26, 168, 420, 32, 10, '#b4bccb') +
      box(40, 126, 390, 50, 14, '#ffffff') +
      pillowAt(50, 92) +
      shape('M180 120Q300 106 424 120V178Q300 188 180 178Q166 150 180 120Z', colour) +
      shape('M180 120Q194 116 210 115Q200 150 210 182Q194 181 180 178Q166 150 180 120Z', lighter(colour, 0.55)) +
      line('M236 176V140H356V176M276 142V174M316 142V174', '#9aa3b5', 8),
  );

export const hammock = (colour = '#ff9f5a'): Picture =>
  drawing(
    420,
    150,
    line('M6 12L70 48M414 12L350 48', '#b98a58', 7) +
      shape('M60 40Q210 190 360 40Q372 52 356 70Q210 212 64 70Q48 52 60 40Z', shaded(colour, 0.16)) +
      shape('M60 40Q210 170 360 40Q210 130 60 40Z', lighter(colour, 0.25)) +
      line('M110 74Q210 140 310 74', '#fff', 7),
  );
