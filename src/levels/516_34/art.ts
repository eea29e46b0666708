/*
 * Draws the scenery and objects from which the level's scenes are put together, and the list of
 * things to give away. The drawings are strings of shapes joined with plus signs, and a later
 * shape covers an earlier one, so the order of the terms matters. gifts is built once on loading.
 * Its order is shared with the controller's reactions, the names on the parcel and the item
 * sounds: index 7 is the cart here, the handcart reaction there and the sound item7. Moving a gift
 * means moving its partners too.
 */
import { box, drawing, each, inset, line } from '../../art/drawing';
import { icon } from '../../art/icon';
import { halves, hung, room, stood } from '../../art/places';
import { street } from '../../art/places/outdoors';
import { bookcase } from '../../art/things/cupboards';
import { remoteControl } from '../../art/things/household';
import { sofa } from '../../art/things/seats';
import { clockFace, stain, window } from '../../art/things/wall';
import { clothesAlone } from '../../art/worn';
import type { Picture } from '../../engine';

/** One flat for fun, one for getting up early. */
export const flats = (): Picture =>
  halves(
    room({
      wall: '#ff9ccb',
      floor: '#c9789a',
      paper: 'dots',
      at: [hung(window('night'), 40, 230, 0.72), hung(stain('#e0609a', 90), -130, 300), hung(clockFace(3, 5, '#b04fe8', 84), -110, 200)],
      furniture: [stood(sofa('#e84f9a'), 10, 0.9)],
      near: [inset(icon('pizza', 70), 196, 1226), inset(icon('socks', 56), 290, 1180), inset(icon('socks', 50), 470, 1140)],
    }),
    room({
      wall: '#b9cda9',
      floor: '#c8ae86',
      paper: 'stripes',
      at: [hung(window('day'), -40, 230, 0.72), hung(clockFace(6, 0, '#6f9a6a', 84), 120, 250)],
      furniture: [stood(bookcase('#b98f5f'), 90, 0.72)],
    }),
  );

/**
 * Backdrop of the good ending; the template puts the pancake stall, the car and the people in
 * front of it.
 */
export const avenue = (): Picture => street('dusk');

/** What fate delivers comes in a box of its own, with a label. */
export const parcel = (): Picture =>
  drawing(
    230,
    96,
    box(4, 12, 222, 80, 10, '#d99a58') +
      box(4, 12, 222, 18, 8, '#f0bd80') +
      box(98, 12, 34, 18, 0, '#fff3d6') +
      box(26, 32, 178, 54, 8, '#fffaf0') +
      line('M186 44V74M178 44V74M194 44V74', '#4a2b14', 3),
  );

/** A handcart that has become a business. */
export const pancakes = (): Picture =>
  drawing(
    230,
    230,
    line('M30 60V150M200 60V150', '#8a5a3a', 9) +
      box(8, 20, 214, 46, 12, '#ff8a3c') +
      each([0, 2, 4], (i) => box(18 + i * 34, 20, 34, 46, 0, '#fff3d6')) +
      box(14, 130, 202, 62, 10, '#3f9a78') +
      box(6, 122, 218, 16, 6, '#dfe5f0') +
      inset(icon('pancakes', 66), 40, 66) +
      inset(icon('fire', 40), 140, 86) +
      each([58, 172], (x) => `<circle cx="${x}" cy="200" r="22" fill="#dfe5f0" stroke="#3a3340" stroke-width="10"/>`),
  );

/**
 * The three drinks overlap but stand on nearly one line: their lower edges come to 30 + 66 = 96,
 * 38 + 60 = 98 and 24 + 72 = 96 on a sheet 100 high.
 */
export const bottles = (): Picture =>
  drawing(150, 100, inset(icon('cup-with-straw', 66), 0, 30) + inset(icon('beverage-box', 60), 46, 38) + inset(icon('cup-with-straw', 72), 78, 24));

/** What the world sees of her: on a screen, with hearts. */
export const broadcast = (): Picture =>
  drawing(
    330,
    620,
    `<rect x="8" y="8" width="314" height="604" rx="34" fill="#1fd0a0" fill-opacity=".14" stroke="#2b2633" stroke-width="14"/>` +
      box(120, 14, 90, 16, 8, '#2b2633'),
  );

/**
 * The cart as a gift, before it has become a stall. It shares the green #3f9a78 with the body of
 * pancakes, so that the two read as one cart. Its wheels reach down to 108 + 15 + 4 = 127, within
 * the 130 of the sheet.
 */
const cart = (): Picture =>
  drawing(
    150,
    130,
    line('M8 24H34L52 84H128', '#6b7a94', 9) +
      box(36, 34, 104, 44, 8, '#3f9a78') +
      each([62, 116], (x) => `<circle cx="${x}" cy="108" r="15" fill="#dfe5f0" stroke="#3a3340" stroke-width="8"/>`),
  );

/** What comes, in this order, with its names. */
export const gifts: readonly (readonly [Picture, string])[] = (
  [
    [icon('lipstick'), '化妆品'],
    [icon('lotion-bottle'), '护肤品'],
    [icon('books'), '书'],
    [remoteControl(), '遥控器'],
    [icon('running-shoe'), '跑鞋'],
    [icon('briefcase'), '公文包'],
    [clothesAlone({ clothes: 'cocktail', colour: '#b04fe8', woman: true }), '派对裙'],
    [cart(), '摆摊车'],
    [icon('cup-with-straw'), '汽水'],
    [icon('mobile-phone'), '带货手机'],
    [icon('love-letter'), '舞伴情书'],
    [icon('meat-on-bone'), '烤肉'],
  ] as const
).map(([shown, name]) => [shown.sized(110), name]);
