/*
 * Draws the pictures of the bathroom level out of SVG paths, each on a canvas of its own whose y
 * grows downwards. Pieces are joined as strings, and a later piece covers an earlier one, so the
 * order in a sum matters. The scenery and props are functions that draw when called, while the two
 * people and some shared pieces are made once on loading. Things that open or break come as two
 * pictures, one for each state, which share measures or pieces so that one can take the place of
 * the other.
 */
import { uncle } from '../../art/cast';
import { box, dot, drawing, each, inset, line, oval, rows, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { person } from '../../art/people';
import { GROUND, hung, PLACE, room } from '../../art/places';
import { medicineCabinet } from '../../art/things/hospital';
import { towel } from '../../art/things/household';
import { banknote, banknotes } from '../../art/things/treasure';
import { window } from '../../art/things/wall';
import type { Picture } from '../../engine';

const white = '#fbfffe';
/**
 * The darker tone of white things, mostly as a strip or curve along their lower edge, which gives
 * them thickness.
 */
const shade = '#cfe3e6';
const aqua = '#3fb8b0';
const coral = '#ff8a7a';

/**
 * One colour for the robe and the towel on her head; weddingPhoto dresses the same person anew.
 */
export const wife = person({ woman: true, clothes: 'bathrobe', colour: coral, second: '#ffd9d2', hat: 'towelWrap', hatColour: coral });
export const husband = uncle;

/** Half of the bathroom: two of them stand side by side, so their tiles must meet. */
const half = (at: readonly string[], near: readonly string[] = []): Picture => {
  // Rows of floor tiles that get deeper towards the viewer: 60, 70, 90 and so on up to 210. Each
  // row draws the line below it across the full width, so the lines of two halves meet at the
  // seam.
  const joints = each([0, 60, 130, 220, 330, 470, 640], (top, row, tops) => {
    // The last row has no successor, so it ends at 850 and is 210 deep.
    const next = tops[row + 1] ?? 850;
    // Odd rows are shifted by half a tile: row 1 has its joints at 60, 180 and on to 660, row 0 at
    // 0, 120 and on to 600.
    const posts = each(6, (i) => `M${i * 120 + (row % 2) * 60} ${GROUND + top}V${GROUND + next}`);
    return `M0 ${GROUND + next}H${PLACE.width}${posts}`;
  });
  // The joints head the list, before whatever a half adds of its own.
  return room({
    wall: '#a3dfda',
    floor: '#e9f6f4',
    paper: 'tiles',
    ground: 'plain',
    at,
    near: [line(joints, '#cfe9e6', 4), ...near],
  });
};
export const leftHalf = (): Picture => half([hung(window('day'), 120, 250, 0.8)]);
export const rightHalf = (): Picture => half([hung(towel(120), -60, 30, 1)]);

/** The bath, with its shower; whoever hides there lies behind the rim. */
export const bath = (): Picture =>
  drawing(
    360,
    470,
    line('M320 300V40Q320 14 290 14H262', '#9fb7bf', 11) +
      shape('M236 26H288L298 48H226Z', '#b9cdd4') +
      line('M240 60V84M262 60V92M284 60V84', '#8fd8f5', 5) +
      shape('M8 312H352Q350 440 286 446H74Q10 440 8 312Z', white) +
      shape('M16 358Q26 440 80 446H280Q336 440 344 358Q316 414 268 414H92Q44 414 16 358Z', shade) +
      box(0, 300, 360, 24, 12, white) +
      line('M76 446L66 464M284 446L294 464', '#e0b25a', 13),
  );

/** With a rail of its own, along which it slides. */
export const curtain = (): Picture =>
  drawing(
    384,
    420,
    each(
      rows(0, 384, 48),
      (x, i) => shape(`M${x} 12H${x + 48}V400Q${x + 36} 414 ${x + 24} 400T${x} 400Z`, i % 2 ? '#ffb3a6' : '#ffc7bc') + dot(x + 24, 10, 7, '#9fb7bf'),
    ) + each(4, (row) => each(3, (i) => inset(duckling(54), 30 + i * 120 + (row % 2) * 50, 50 + row * 84))),
  );
/**
 * Wider than the curtain's 384 by 36, and a separate picture, so it can stay when the curtain has
 * slid off and is switched off.
 */
export const rail = (): Picture => drawing(420, 16, box(0, 3, 420, 10, 5, '#9fb7bf'));

/**
 * The curtain above may use this although it is declared later, because the call happens when a
 * curtain is drawn and not while the module loads. The duck is drawn 100 wide and then scaled, so
 * a size of 54 makes it 54 wide and 48.6 high.
 */
const duckling = (size: number): Picture =>
  drawing(
    100,
    90,
    shape('M12 50Q8 30 24 44Q40 52 50 44H84Q96 60 80 76Q62 88 40 84Q16 78 12 50Z', '#ffd23e') +
      dot(66, 28, 22, '#ffd23e') +
      shape('M84 24L100 30L84 38Z', '#ff8a2c') +
      dot(70, 24, 4.5, '#3a1c18') +
      shape('M34 56Q50 70 66 56Q58 74 44 72Z', '#f0b21f'),
  ).sized(size);

/** On guard, and proud of it. */
export const guardDuck = (): Picture =>
  drawing(
    110,
    100,
    inset(duckling(110), 0, 2) + line('M60 24H88', '#2b2633', 5) + box(62, 20, 12, 10, 4, '#2b2633') + box(77, 20, 12, 10, 4, '#2b2633'),
  );

/**
 * The cupboard starts at 72 and the basin, drawn after it, reaches down to 78, which hides the
 * edge between them.
 */
export const washstand = (): Picture =>
  drawing(
    250,
    190,
    line('M125 44V16Q125 4 144 8', '#9fb7bf', 11) +
      box(14, 72, 222, 118, 8, aqua) +
      box(26, 92, 92, 84, 6, '#5fcac2') +
      box(132, 92, 92, 84, 6, '#5fcac2') +
      dot(108, 134, 6, white) +
      dot(142, 134, 6, white) +
      box(0, 44, 250, 34, 15, white) +
      box(0, 64, 250, 14, 7, shade) +
      inset(icon('toothbrush', 50), 24, 0) +
      inset(icon('lotion-bottle', 54), 184, -6),
  );

/** The mirror without its glass is a hole in the wall, and he stands behind it. */
export const peephole = (): Picture =>
  drawing(
    190,
    220,
    shape('M14 30L40 8L74 16L104 4L140 14L172 10L184 48L178 92L188 130L176 176L182 206L120 216L84 208L44 218L10 204L16 156L4 118L12 74Z', '#d98f6c') +
      shape('M26 40L48 22L78 30L106 18L138 28L164 26L170 56L164 94L174 130L162 172L166 196H26L30 154L18 118L26 76Z', '#3a3550'),
  );
/**
 * Exceeds the peephole by 10 in width and 16 in height, enough to cover its ragged edge when both
 * share a centre.
 */
export const glass = (): Picture =>
  drawing(200, 236, box(0, 0, 200, 236, 40, white) + box(0, 222, 200, 14, 7, shade) + box(14, 14, 172, 204, 30, '#c3ecf5'));
/**
 * Apart from the glass, so that a face can be placed between the two; it fits inside the pane of
 * 172 by 204.
 */
export const glare = (): Picture => drawing(160, 190, line('M14 78L70 16M18 116L116 12', '#ffffff', 12, 'opacity=".6"'));

/** Closed; open it is full of bottles. */
export const firstAid = (): Picture =>
  drawing(
    150,
    165,
    box(0, 0, 150, 165, 12, white) +
      box(0, 151, 150, 14, 7, shade) +
      box(10, 10, 130, 140, 8, '#eef7f8') +
      shape('M63 42H87V66H111V90H87V114H63V90H39V66H63Z', '#2f9a78') +
      dot(130, 82, 6, '#9fb7bf'),
  );

/**
 * Scaled to the 150 of the closed cabinet, so the width stays the same when it opens.
 */
export const firstAidOpen = (): Picture => medicineCabinet().sized(150);

/**
 * Bowl and cistern are shared by both states and use the coordinates of their common canvas of 200
 * by 254, so nothing but the lid and seat changes on opening.
 */
const bowl = shape('M36 150H164Q170 204 130 218V250H70V218Q30 204 36 150Z', white) + shape('M130 218V250H70V218Q100 228 130 218Z', shade);
const cistern = box(40, 4, 120, 96, 14, white) + box(40, 84, 120, 14, 7, shade) + box(88, 14, 24, 10, 5, '#9fb7bf');
/**
 * The seat is drawn after the bowl and spans 130 to 156, which hides the bowl's upper edge at 150.
 */
export const toiletShut = (): Picture =>
  drawing(
    200,
    254,
    cistern +
      bowl +
      box(24, 130, 152, 26, 13, '#ffffff', `stroke="${shade}" stroke-width="4"`) +
      shape('M50 100H150L164 132H36Z', '#f1fafa', `stroke="${shade}" stroke-width="4"`),
  );
/**
 * The raised lid goes between cistern and bowl: in front of the one, behind the other. The rim
 * reaches from 24 to 176, just as the closed seat does.
 */
export const toiletOpen = (): Picture =>
  drawing(
    200,
    254,
    cistern +
      shape('M42 146Q34 34 100 30Q166 34 158 146Z', white, `stroke="${shade}" stroke-width="5"`) +
      bowl +
      oval(100, 150, 76, 18, white, `stroke="${shade}" stroke-width="4"`) +
      oval(100, 150, 54, 10, '#8fd8f5'),
  );

const rollBox = box(0, 0, 120, 92, 18, aqua) + box(12, 12, 96, 40, 10, '#5fcac2');
/**
 * The box fills the upper left corner here and in paperOpen, but the canvases differ: 120 by 130
 * against 150 by 250. Line the two up by that corner, since by their centres the box would jump.
 */
export const paperShut = (): Picture =>
  drawing(
    120,
    130,
    rollBox + box(38, 84, 44, 40, 3, white, `stroke="${shade}" stroke-width="3"`) + line('M42 104H78', shade, 3, 'stroke-dasharray="5 6"'),
  );
/** All of it has come off the roll. */
export const paperOpen = (): Picture =>
  drawing(
    150,
    250,
    box(0, 0, 120, 92, 18, aqua) +
      dot(60, 46, 34, white) +
      dot(60, 46, 12, '#c99a6b') +
      shape('M26 46V190Q30 226 66 214T132 222V240Q100 232 74 242Q10 250 8 196V46Z', white, `stroke="${shade}" stroke-width="3"`),
  );

const weave = '#d9a860';
/**
 * The rim comes last and covers the upper ends of the weave. The clothes are a picture of their
 * own, so the heap can vanish while the basket stays.
 */
export const basketEmpty = (): Picture =>
  drawing(
    150,
    130,
    shape('M8 20H142L128 122Q75 134 22 122Z', weave) +
      line('M16 48H134M20 76H130M24 102H126M46 22L54 122M75 22V126M104 22L96 122', '#b9843f', 5) +
      box(0, 8, 150, 22, 11, '#e8bf80'),
  );
/** A heap of his clothes. */
export const laundry = (): Picture =>
  drawing(
    170,
    110,
    inset(icon('t-shirt', 90), 6, 18) + inset(icon('jeans', 84), 76, 20) + inset(icon('socks', 74), 50, 0) + inset(icon('briefs', 60), 96, 4),
  );

export const slippers = (): Picture => {
  // One slipper, used twice.
  const one =
    shape('M4 40Q4 18 30 16H86Q110 18 110 38Q110 56 86 58H28Q4 58 4 40Z', aqua) +
    shape('M56 10Q100 8 106 38Q104 56 64 58Q48 34 56 10Z', '#5fcac2') +
    dot(84, 32, 8, '#ffd23e');
  // The second is moved by 60 and 38, turned a little, and overlaps the first because it is drawn
  // later.
  return drawing(180, 100, `${one}<g transform="translate(60 38) rotate(-6)">${one}</g>`);
};

/** From the days when he gave her all his money. */
export const weddingPhoto = (): Picture =>
  drawing(
    170,
    150,
    box(0, 0, 170, 150, 10, '#e0a84f') +
      box(10, 10, 150, 130, 5, '#fff1f3') +
      inset(husband.with({ hair: 'slick', clothes: 'tuxedo', colour: '#2f3350' }).bust('happy', 92), 4, 40) +
      inset(wife.with({ clothes: 'wedding', colour: '#ffffff', second: '#ff9fb8', hat: 'veil', hatColour: '#ffffff' }).bust('happy', 92), 72, 40) +
      inset(icon('red-heart', 34), 68, 16),
  );

/**
 * Has the canvas of crackInTiles, 180 by 150, so it can replace the crack on the same spot. The
 * lighter outline is the broken edge, in the colour that peephole uses too.
 */
export const hole = (): Picture =>
  drawing(
    180,
    150,
    shape('M14 66L36 22L82 28L114 6L152 34L172 82L142 108L126 144L80 130L40 140L10 104Z', '#d98f6c') +
      shape('M30 68L48 38L86 44L114 24L140 46L154 82L128 96L114 126L80 112L50 120L28 98Z', '#5a3b30'),
  );

/** A crack so straight that a tile must be loose there. */
export const crackInTiles = (): Picture =>
  drawing(
    180,
    150,
    box(32, 16, 116, 118, 0, '#8fd0ca') +
      line('M90 10L78 44L104 62L76 86L100 108L86 140M78 44L44 52M104 62L140 54M76 86L46 104M100 108L134 122', '#3f7f7a', 7),
  );

export const bucket = (): Picture =>
  drawing(110, 90, shape('M6 10H104L92 86H18Z', '#5fa8e0') + shape('M6 10H104L101 26H9Z', '#8ac6ff') + line('M14 12Q55 -18 96 12', '#8b93a7', 5));

/** The family's laundry, on its line. */
export const washingLine = (): Picture => {
  // Centred on x, with the top 12 above the given y, so that a peg grips the line from both sides.
  const pegs = (x: number, y: number) => box(x - 4, y - 12, 8, 26, 3, '#e0a84f');
  // Leaves out 3, the middle place, for the briefs.
  const hanging = each([0, 1, 2, 4, 5, 6], (i) => {
    const x = 50 + i * 103;
    // Follows the sag of the line closely: 46 in the middle, as on the curve, and about 31.9 at x
    // 50.
    const y = 28 + 18 * Math.sin((Math.PI * x) / 720);
    // Turned by 90 degrees, the note's length runs downwards from the line; the shift of -29
    // before the turn centres it on x + 30, between its two pegs.
    return `<g transform="translate(${x + 30} ${y}) rotate(90)">${inset(banknote(116), 0, -29)}</g>${pegs(x + 12, y)}${pegs(x + 50, y)}`;
  });
  // The briefs are 110 wide from 305, thus centred on 360, where the line hangs lowest, at 46.
  return drawing(720, 190, line('M0 26Q360 66 720 26', '#ffffff', 6) + hanging + inset(icon('briefs', 110), 305, 30) + pegs(330, 46) + pegs(390, 46));
};

/**
 * The lighter top is 10 shorter than the dark box under it, which leaves a front edge.
 */
export const tray = (): Picture =>
  drawing(716, 92, box(0, 0, 716, 92, 26, '#2f9b94') + box(0, 0, 716, 82, 26, aqua) + box(24, 8, 668, 6, 3, '#ffffff', 'opacity=".4"'));

/** A hiding place, with what was in it. */
export function loot(place: Picture): Picture {
  // Brings the longer side to 100, shrinking or enlarging: 200 by 254 becomes about 79 by 100. A
  // place without width and height would divide by zero.
  const size = 100 / Math.max(place.width, place.height);
  const [width, height] = [place.width * size, place.height * size];
  // The place goes over the notes with its lower right corner at (128, 128) whatever its shape;
  // the example above starts at about (49, 28).
  return drawing(130, 130, inset(banknotes(104), 0, 0) + inset(place, 128 - width, 128 - height, width));
}
