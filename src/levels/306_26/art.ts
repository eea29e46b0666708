/*
 * Supplies the people, backdrop and hand-drawn props of the wedding level. The best man and the
 * bridesmaid start in underdressed basics with slippers, so that the things put on them later make
 * a visible change. The people are ready-made values, while the backdrop and props are functions
 * that the level calls as it is put together.
 */
import { aunt, bride, clerk, girl, grandmother, groom, uncle } from '../../art/cast';
import { both, drawing, inset, line, shape } from '../../art/drawing';
import { icon } from '../../art/icon';
import { person } from '../../art/people';
import { hung, scenery, stood } from '../../art/places';
import { weddingHall } from '../../art/places/town';
import { flowerBed } from '../../art/things/city';
import { tinted } from '../../art/treatments';
import type { Picture } from '../../engine';

export const bestMan = person({
  hair: 'undercut',
  clothes: 'shirt',
  colour: '#ffffff',
  second: '#3a4668',
  socks: ['kneeHigh', '#ffffff'],
  shoes: ['slippers', '#8fc0e8'],
});
export const bridesmaid = person({
  woman: true,
  hair: 'bun',
  hairColour: '#6b3f28',
  clothes: 'bathrobe',
  colour: '#fff3f6',
  shoes: ['slippers', '#9fc6ee'],
});
export const granny = grandmother.with({ extras: ['wrinkles'], shoes: ['worn', '#9a8a7a'] });
export const husband = groom;
/** Even the bride takes pictures of them. */
export const crowd = [uncle, aunt, bride.with({ hat: 'tiara', hatColour: '#ffd23e' }), clerk, girl];

/**
 * The flower beds stand 230 to either side of the middle, which leaves the space below the heart
 * free for the guest.
 */
export const hall = (): Picture =>
  scenery(inset(weddingHall(), 0, 0) + hung(icon('red-heart', 90), 0, 300) + stood(flowerBed(260), -230, 0.9) + stood(flowerBed(260), 230, 0.9));

/**
 * Symmetrical about x = 20, half the drawing's width, so centring the picture also centres the
 * knot.
 */
export const tie = (): Picture =>
  drawing(
    40,
    110,
    shape('M10 4H30L26 24H14Z', '#c8324a') + shape('M14 24H26L34 88L20 106L6 88Z', '#e0405a') + line('M12 46L30 36M9 70L32 56', '#ffd23e', 4),
  );
export const clutch = (): Picture => tinted(icon('clutch-bag', 100), '#8f3fc0', 0.55);
/** Both shoes, toes apart. */
export const shoes = (): Picture => drawing(110, 40, both(110, inset(icon('mans-shoe'), 0, -6, 52)));
