/*
 * Composes each guest from SVG strings that share one plant's coordinates, once in disguise and
 * once as the mutant beneath. The guises table holds the strings; guest turns them into a node
 * tree with both forms, the second one hidden, while portrait and mutant flatten one form each
 * into a still picture for the template. Body, face and extras are joined or stacked in that
 * order, so the extras lie over the face. The keys come from lines.ts, and the Record types make
 * the compiler demand a guise for every one of them.
 */
import { dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { picture } from '../../art/nodes';
import type { Mood } from '../../art/people';
import { at, component, type NodeDef, node, type Picture } from '../../engine';
import { Alive } from '../../script/common/signs';
import { bodyOf, drip, evilEye, faceIn, faces, maw, PLANT, piece, slitEye, worn } from '../toolkit/families/plants/art';
import { hidden } from '../toolkit/scene';
import { wig } from './art';
import type { GuestKey } from './lines';

// The guests, as they pretend to be and as they are. All is drawn in the units of one plant.

interface Guise {
  /**
   * Like over and truth, bare markup without an outer svg element, so that portrait can simply
   * join the strings and wrap them once.
   */
  readonly body: string;
  /**
   * A function, because guest hands it on to faces while portrait needs the calm face alone. The
   * plant kind named inside it has to match the kind in body.
   */
  readonly face: (mood: Mood) => string;
  /** What is worn over the face. */
  readonly over: string;
  /**
   * A complete plant with a body of its own, so it replaces body, face and over together instead
   * of being laid on top of them.
   */
  readonly truth: string;
  /** What betrayed somebody, if it stays to be seen. */
  readonly proof?: string;
}

/** Two of the guests wear the same. */
const moustache = (y: number): string =>
  shape(`M120 ${y}Q102 ${y - 12} 88 ${y}Q74 ${y + 10} 62 ${y - 4}Q66 ${y + 20} 92 ${y + 16}Q110 ${y + 12} 120 ${y + 4}Z`, '#4a2418') +
  shape(`M120 ${y}Q138 ${y - 12} 152 ${y}Q166 ${y + 10} 178 ${y - 4}Q174 ${y + 20} 148 ${y + 16}Q130 ${y + 12} 120 ${y + 4}Z`, '#4a2418');
/**
 * Mirrored about x = 120, the plant's middle: the wings reach 38 to either side, from 82 to 158 at
 * their corners. With y = 232 those corners lie at 210 and 254.
 */
const bowTie = (y: number, colour: string): string =>
  shape(`M120 ${y}L82 ${y - 22}Q74 ${y} 82 ${y + 22}ZM120 ${y}L158 ${y - 22}Q166 ${y} 158 ${y + 22}Z`, colour) + dot(120, y, 11, '#ffd23e');

/**
 * Within a string the order of the parts is the order of painting. Chili's large fire comes before
 * the body and so burns behind it, while the small one comes last and burns in front of the mouth.
 */
const guises: Readonly<Record<GuestKey, Guise>> = {
  gorvane: {
    body: bodyOf('venus', { colour: '#6fc05a', shoes: '#2b2040' }),
    face: (mood) => faceIn(mood, 'venus'),
    over: worn('fedora', '#5a2a7a', 120, 44, 0.3) + bowTie(232, '#ff4f9a'),
    truth:
      bodyOf('venus', { colour: '#8f2f6a', wild: true, limbs: '#4f2a5f' }) +
      maw(120, 128, 190, 84) +
      evilEye(84, 84, 25, -1) +
      evilEye(156, 84, 25, 1) +
      drip(120, 204, 34),
    // What tears do to black paint.
    proof: line('M72 108Q64 140 74 176M92 110Q94 130 88 150M148 110Q146 132 152 152M168 108Q176 140 166 178', '#1d1024', 9),
  },
  chili: {
    body: bodyOf('pepper', { colour: '#e8402f', shoes: '#2b3350', left: 'hip' }),
    face: (mood) => faceIn(mood, 'pepper'),
    over:
      worn('guard', '#3f5f9a', 120, 88, 0.36) +
      shape('M84 236L90 250L106 252L94 262L98 277L84 269L70 277L74 262L62 252L78 250Z', '#ffd23e') +
      line('M150 226Q166 244 160 262', '#ffffff', 4) +
      oval(158, 268, 12, 8, '#c9d3dc'),
    truth:
      inset(icon('fire', 220), 10, -22) +
      bodyOf('pepper', { colour: '#8f1f30', wild: true, limbs: '#3a1420', left: 'up', right: 'up' }) +
      evilEye(88, 150, 23, -1) +
      evilEye(152, 150, 23, 1) +
      maw(120, 184, 112, 56) +
      inset(icon('fire', 74), 83, 22),
  },
  lissep: {
    body: bodyOf('sunflower', { colour: '#ffc832', shoes: '#ff4f9a' }),
    // The lip colour returns on the face that dangles in truth; change both together, or the
    // fallen face no longer looks like hers.
    face: (mood) => faceIn(mood, 'sunflower', { lashes: true, lips: '#d9305f' }),
    over:
      worn('tiara', '#ffe27a', 120, 64, 0.3) +
      each(
        [
          [88, 198],
          [104, 207],
          [120, 211],
          [136, 207],
          [152, 198],
        ],
        ([x, y]) => dot(x, y, 8, '#ffffff') + dot(x - 2, y - 2, 3, '#ffd9ec'),
      ),
    truth:
      bodyOf('sunflower', { colour: '#a03fb8', wild: true, limbs: '#4a6f3a' }) +
      dot(120, 112, 70, '#2b1030') +
      evilEye(88, 92, 19, -1, '#b8f05a') +
      evilEye(150, 92, 23, 1, '#b8f05a') +
      maw(120, 126, 98, 46) +
      line('M68 124Q120 136 172 124Q166 178 120 180Q74 178 68 124', '#ff2f6a', 7) +
      // Her face hangs by a thread.
      line('M166 166Q182 186 180 206', '#e8b06a', 5) +
      `<g transform="rotate(18 182 244)">${dot(182, 244, 42, '#e8b06a')}${line('M158 240q8 8 16 0M190 240q8 8 16 0', '#3a1c18', 5)}${oval(182, 262, 11, 6, '#d9305f')}${dot(160, 254, 7, '#ff8f9f')}${dot(204, 254, 7, '#ff8f9f')}</g>`,
  },
  dunmiro: {
    body: bodyOf('nut', { colour: '#d9a05a', shoes: '#3f7fd0', right: 'hip' }),
    // The party hat in over is the tallest thing here: after its turn of 14 degrees the bobble
    // ends near y = -46, just inside the -50 at which portrait cuts off.
    face: (mood) => faceIn(mood, 'nut'),
    over:
      moustache(236) +
      `<g transform="rotate(14 150 60)">${shape('M112 62L152 -36L192 62Q152 78 112 62Z', '#ff4f9a')}${shape('M122 38L131 16Q152 24 172 14L182 38Q152 52 122 38Z', '#ffd23e')}${dot(152, -36, 13, '#ffd23e')}</g>`,
    truth:
      bodyOf('nut', { colour: '#9a5f3a', wild: true, limbs: '#4f2a5f', left: 'up', right: 'up' }) +
      // What was in there all the time.
      shape(
        'M34 196L62 176L84 198L108 172L134 198L160 174L182 198L206 178Q216 250 196 270L174 250L150 274L122 252L98 276L72 252L46 272Q26 250 34 196Z',
        '#35143f',
      ) +
      slitEye(74, 220, 19, '#b8f05a') +
      slitEye(120, 214, 24) +
      slitEye(168, 222, 18, '#ff9f7a') +
      line('M62 64L86 92L74 118L96 142M176 58L158 88L172 112', '#35143f', 8) +
      line('M40 232Q10 240 14 206M204 232Q232 244 228 208', '#8f5fc0', 13),
  },
  morvask: {
    body: bodyOf('squash', { colour: '#ff9a3c', shoes: '#2b2040', left: 'hip', right: 'hip' }),
    face: (mood) => faceIn(mood, 'squash'),
    over:
      worn('topHat', '#3a2048', 120, 116, 0.38) +
      moustache(232) +
      '<circle cx="154" cy="206" r="25" fill="#ffffff" fill-opacity=".2" stroke="#ffd23e" stroke-width="6"/>' +
      line('M178 212Q196 236 184 268', '#ffd23e', 4),
    truth:
      bodyOf('squash', { colour: '#6a2f8a', wild: true, limbs: '#3a1f48', left: 'up', right: 'up' }) +
      shape('M62 122Q20 96 34 40Q58 84 100 92ZM178 122Q220 96 206 40Q182 84 140 92Z', '#3a1f48') +
      shape('M54 168L108 196L100 222L62 214ZM186 168L132 196L140 222L178 214Z', '#b8f05a') +
      shape('M44 232L68 244L84 232L102 246L120 234L138 246L156 232L172 244L196 232Q186 292 120 290Q54 292 44 232Z', '#b8f05a') +
      inset(icon('fire', 90), 75, 14) +
      moustache(230),
  },
};

/** What somebody does with a present, if he does more than hold it. */
const uses: Partial<Record<GuestKey, () => readonly NodeDef[]>> = {
  // Both nodes start inactive and bear the item names used in lines.ts. Coming after the piece
  // called over, they are painted in front of the clothes.
  gorvane: () => [
    // Above the hat that he wears.
    picture('hair', wig().sized(150), at(2, 146, { active: false })),
    picture('meat', icon('cut-of-meat', 88), at(34, 22, { active: false, angle: -20 })),
  ],
  // Two slices, centred 30 to either side of the middle of a drawing 110 wide. The step of 1.57 is
  // about a quarter turn, which spreads four seeds around each slice.
  lissep: () => [
    picture(
      'cucumber',
      drawing(
        110,
        50,
        each(
          [25, 85],
          (x) =>
            dot(x, 25, 23, '#4f9a45') +
            dot(x, 25, 19, '#c8ec9a') +
            each(4, (i) => oval(x + 8 * Math.cos(i * 1.57), 25 + 8 * Math.sin(i * 1.57), 3, 3, '#f4ffd8')),
        ),
      ),
      at(0, 69, { active: false }),
    ),
  ],
};

/**
 * Left, top, width and height of the part of the plant that holds the face. The tops differ with
 * the plant, but each box is centred on the axis: 50 + 140 / 2 = 120.
 */
const faceBox = {
  gorvane: [50, 36, 140, 104],
  chili: [50, 112, 140, 112],
  lissep: [50, 52, 140, 126],
  dunmiro: [50, 166, 140, 108],
  morvask: [50, 160, 140, 112],
} as const;

/** Child 0 as they pretend to be, child 1 as they are. */
export const guest = (key: GuestKey): NodeDef => {
  // Only gorvane has a proof; for the others it is undefined, and the test below yields false in
  // place of a child.
  const { body, face, over, truth, proof } = guises[key];
  // The full canvas, from y = -60 down to 340. The room above zero is for hats, hair and flames,
  // and every full-size piece must use the same box to stay aligned.
  const whole = [0, -60, 240, 400] as const;
  return node(
    key,
    PLANT,
    component(Alive),
    node(
      'disguise',
      {},
      piece('body', whole, body),
      faces(faceBox[key], face),
      piece('over', whole, over),
      uses[key]?.() ?? [],
      node('hand', { x: 96, y: -62 }),
    ),
    hidden(node('truth', {}, piece('mutant', whole, truth), !!proof && hidden(piece('proof', whole, proof)))),
  );
};

/**
 * Shows y from -50 to 250 only: the shift of 50 makes room for hats, and the height of 300 cuts
 * off what hangs lower.
 */
export const portrait = (key: GuestKey): Picture => {
  const { body, face, over } = guises[key];
  return drawing(240, 300, moved(0, 50, body + face('calm') + over));
};

/**
 * Covers the same area as the box in guest: the shift of 60 brings y = -60 to the top edge, and
 * 400 units follow.
 */
export const mutant = (key: GuestKey): Picture => drawing(240, 400, moved(0, 60, guises[key].truth));
