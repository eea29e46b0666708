import { baby, ghost, girl } from '../../art/cast';
import { box, dot, drawing, inset, line, moved, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { lighter, shaded } from '../../art/palette';
import { FIGURE, type Mood } from '../../art/people';
import { hung, PLACE, room } from '../../art/places';
import { yard } from '../../art/places/outdoors';
import { fridge as anyFridge } from '../../art/things/kitchen';
import { homework, schoolDesk } from '../../art/things/school';
import { talisman } from '../../art/things/sundries';
import { table as anyTable } from '../../art/things/tables';
import { clockFace, cobweb, frame } from '../../art/things/wall';
import type { Picture } from '../../engine';

const PINK = '#d9a5ad';
const WOOD = '#7d4f3e';

// --- the room --------------------------------------------------------------------------------------------------------

export const nursery = (furnished = true): Picture =>
  room({
    wall: PINK,
    floor: WOOD,
    paper: 'stripes',
    skirting: '#8a5544',
    at: furnished
      ? [
          hung(cobweb(130), -296, 400),
          hung(frame(baby.bust('shocked'), 110, 120, '#8a5544'), 262, 290),
          hung(clockFace(12, 0, '#8a5544', 76), 262, 404),
        ]
      : [hung(cobweb(130), -296, 400), hung(clockFace(12, 0, '#8a5544', 110), 240, 330)],
    near: [oval(PLACE.width / 2 - 30, 1240, 270, 82, '#a8636d') + oval(PLACE.width / 2 - 30, 1240, 230, 66, '#c98a92')],
  });

/** A window without its pane, and what stands outside. */
const VIEW = { width: 220, height: 232 } as const;
export const view = (): Picture =>
  drawing(
    VIEW.width + 32,
    VIEW.height + 40,
    box(0, 0, VIEW.width + 32, VIEW.height + 32, 10, '#8a5544') +
      box(16, 16, VIEW.width, VIEW.height, 3, '#f2a878') +
      dot(70, 92, 26, '#ffe3a0') +
      shape(`M16 176Q70 150 130 170T236 160V${VIEW.height + 16}H16Z`, '#b58a3f') +
      line('M34 240v-34M60 246v-40M196 244v-40M220 240v-34', '#e0b860', 6) +
      box(-6, VIEW.height + 22, VIEW.width + 44, 18, 6, lighter('#8a5544', 0.15)),
  );

export const pane = (): Picture =>
  drawing(
    VIEW.width,
    VIEW.height,
    box(0, 0, VIEW.width, VIEW.height, 4, '#cfe6f0', 'opacity=".34"') +
      box(6, 6, VIEW.width - 12, VIEW.height - 12, 3, 'none', 'stroke="#f0d9cf" stroke-width="12"') +
      line(`M${VIEW.width / 2} 8V${VIEW.height - 8}M8 ${VIEW.height / 2}H${VIEW.width - 8}`, '#f0d9cf', 8) +
      line('M30 80L66 34', '#ffffff', 7, 'opacity=".7"') +
      box(VIEW.width / 2 - 34, VIEW.height - 18, 68, 12, 6, '#c98a3f'),
  );

export const scarecrow = (): Picture =>
  drawing(
    150,
    180,
    line('M75 60V178M12 92H138', '#7a4a2b', 9) +
      shape('M34 80H116L124 108H100V150H50V108H26Z', '#c8504a') +
      line('M62 118l12 12M74 118l-12 12', '#ffd36e', 4) +
      dot(75, 52, 27, '#f0cf8f') +
      line('M62 46l8 8M70 46l-8 8M80 46l8 8M88 46l-8 8M64 66q11 -8 22 0', '#4a2b14', 4) +
      shape('M34 34H116L96 26L88 4H62L54 26Z', '#d9a650') +
      line('M14 92l-10 12M16 94l-2 16M136 92l10 12M134 94l2 16', '#e0b860', 5),
  );

export const perch = (): Picture => drawing(330, 16, box(0, 2, 330, 12, 6, '#5a3428') + dot(8, 8, 8, '#c98a3f') + dot(322, 8, 8, '#c98a3f'));

export const fridge = (open: boolean): Picture => anyFridge(open, '#cfe0d8');

/** A bear that knows too much, tied to the window. */
const link = (x: number, y: number, angle: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="11" ry="7" fill="none" stroke="#7f8798" stroke-width="5" transform="rotate(${angle} ${x} ${y})"/>`;
const chain = (x1: number, y1: number, x2: number, y2: number): string => {
  const count = Math.round(Math.hypot(x2 - x1, y2 - y1) / 17);
  const angle = (Math.atan2(y2 - y1, x2 - x1) * 180) / Math.PI;
  return Array.from({ length: count + 1 }, (_, i) => link(x1 + ((x2 - x1) * i) / count, y1 + ((y2 - y1) * i) / count, angle)).join('');
};
export const chained = (): Picture =>
  drawing(
    240,
    340,
    chain(16, 20, 224, 196) +
      chain(224, 20, 16, 196) +
      chain(120, 150, 120, 214) +
      inset(icon('teddy-bear'), 52, 198, 136) +
      chain(70, 278, 170, 278) +
      chain(72, 302, 168, 302) +
      inset(icon('locked'), 92, 82, 56),
  );

// --- the girl and her mother -----------------------------------------------------------------------------------------

const schoolgirl = girl.with({ clothes: 'coat', colour: '#ffc83d', second: '#3f5fb0' });
const seated = (mood: Mood): Picture =>
  drawing(
    FIGURE.width,
    FIGURE.height,
    box(82, 300, 96, 16, 6, '#a8636d') + line('M92 312V366M168 312V366', '#8a4a55', 9) + inset(schoolgirl.whole(mood, 'sitting'), 0, 0),
  );
export const captive = seated('scared');
export const relieved = seated('happy');
export const tape = (): Picture =>
  drawing(
    96,
    40,
    box(2, 2, 92, 16, 4, '#b9c3cc') +
      box(2, 21, 92, 16, 4, '#a5b0bc') +
      line('M8 7H88M8 26H88', '#e6ecf0', 3) +
      shape('M94 2l-6 8 6 8ZM94 21l-6 8 6 8Z', '#8f9aa8'),
  );

/** What mothers of her kind are armed with. */
const duster = (): Picture =>
  drawing(
    60,
    150,
    line('M30 146V70', '#c98a4f', 8) +
      [12, 26, 40, 54].map((y, i) => oval(30, y, 22 - Math.abs(i - 1.5) * 3, 15, i % 2 ? '#c8504a' : '#e0883c')).join('') +
      line('M14 22L24 34M46 20L36 34M14 46L24 58M46 46L36 58', '#7a2f2a', 4),
  );

const mother = ghost.with({ clothes: 'pyjamas', colour: '#a8b8c4', second: '#dfe8ee', eyeColour: '#d8252c' });
export const fromBehind = mother.body('back');
export const awayHead = mother.head('calm', 'back');
/** Her head turns all the way, the rest of her does not. */
export const watchingHead = drawing(
  FIGURE.width,
  FIGURE.height,
  inset(mother.behind('hair', 'standing') as Picture, 0, 0) + inset(mother.head('furious'), 0, 0),
);

/** Out at the fire, with more haste than water. */
export const rescuer = drawing(
  370,
  FIGURE.height,
  inset(mother.whole('crying', { left: 'face', right: 'up' }), 0, 0) +
    `<g transform="rotate(38 236 110)">${inset(icon('bucket'), 180, 50, 112)}</g>` +
    inset(icon('droplet'), 300, 90, 40) +
    inset(icon('droplet'), 322, 140, 34),
);

/** A charm as she wears it. */
export const mask = drawing(FIGURE.width, FIGURE.height, inset(talisman(92), 92, 80));

// --- things ----------------------------------------------------------------------------------------------------------

export const table = (): Picture => anyTable('#d09a78', 210);

export const pliers = (size: number): Picture =>
  drawing(
    110,
    110,
    line('M44 50L14 100M66 50L96 100', '#e0483c', 15) +
      line('M38 62L20 92M72 62L90 92', '#ff8a7a', 4) +
      shape('M36 54L46 6Q54 14 54 44L64 58L52 66ZM74 54L64 6Q56 14 56 44L46 58L58 66Z', '#8b93a7') +
      dot(55, 50, 7, '#4a5468'),
  ).sized(size);

export const gasLighter = (size: number): Picture =>
  drawing(
    80,
    110,
    box(18, 40, 44, 66, 8, '#3f9ad8') +
      box(24, 48, 10, 50, 5, '#9fd4f5') +
      box(20, 26, 40, 18, 3, '#b4bccb') +
      dot(52, 26, 9, '#5a6072') +
      shape('M30 24Q20 12 32 0Q44 12 36 24Z', '#ff9f3c'),
  ).sized(size);

export const cutter = (size: number): Picture =>
  drawing(
    130,
    60,
    shape('M82 18H118L126 32L82 42Z', '#d5dde6') +
      line('M92 20L88 40M104 20L99 38', '#8b93a7', 3) +
      box(4, 14, 84, 32, 10, '#ffc83d') +
      box(20, 24, 48, 12, 5, '#a8782a'),
  ).sized(size);

export const seeds = (size: number): Picture =>
  drawing(
    100,
    110,
    shape('M14 24H86L94 104Q50 112 6 104Z', '#d9b27a') +
      shape('M14 24Q50 2 86 24Q50 34 14 24Z', '#f5d98f') +
      [30, 44, 58, 70].map((x, i) => oval(x, 18 + (i % 2) * 6, 5, 3, '#8a5a33')).join('') +
      inset(icon('bird'), 26, 44, 48),
  ).sized(size);

// --- the endings -----------------------------------------------------------------------------------------------------

/** Red, woollen, and meant well. */
const longJohns = (): Picture =>
  drawing(
    110,
    130,
    shape('M18 6H92L104 122H68L56 50L42 122H6Z', '#e0483c') + box(16, 4, 78, 14, 5, '#b8332c') + line('M12 108H40M70 108H98', '#ff8a7a', 6),
  );
export const dawn = (): Picture => yard('dusk');
export const caring = mother.whole('angry', { left: 'hip', right: 'up' }, longJohns());
export const runner = schoolgirl.whole('happy', { stance: 'stepLeft', left: 'up', right: 'out' });

export const writing = drawing(
  340,
  400,
  inset(schoolgirl.whole('crying', 'holding', icon('pencil', 60)), 40, 0) +
    inset(schoolDesk('#a8735a'), 60, 250, 220) +
    [0, 1, 2, 3, 4, 5]
      .map((i) =>
        moved(
          206 + (i % 2) * 8,
          236 - i * 26,
          box(0, 0, 90, 25, 4, i % 2 ? '#ffffff' : '#ffe6c0', `stroke="${shaded('#ffffff', 0.3)}" stroke-width="3"`),
        ),
      )
      .join('') +
    inset(homework(70), 78, 214),
);
export const strict = mother.whole('furious', { left: 'hip', right: 'raised' }, duster());
