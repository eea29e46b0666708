/*
 * Lays out the scene that plays when the games console is offered to the monks. The pictures are
 * made first, then one motion moves them all: the seeker trembles under a growing shadow, the palm
 * strikes at `HIT`, lifts by `GONE`, and the abbot slides in with the console. The controller
 * turns on `end`, finds `sp_anim` in it, starts the motion called `animation` and fails the game
 * when it completes, so these names must stay.
 */
import { dizzyMark, exclamationMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { templeYard } from '../../art/places/temple';
import { bubble, shadow } from '../../art/shapes';
import { at, component, type DefOf, type NodeDef, node, Skeleton, type Track } from '../../engine';
import { flattened, gamer, palm, palmPrint, ring, victim } from './art';

/**
 * In seconds. Tracks want fractions of the motion, so `moves` divides by this: `HIT` at 1.8
 * becomes 0.3.
 */
const LENGTH = 6;
/** When the palm meets the ground, and when it has gone again. */
const HIT = 1.8;
/**
 * The palm and the title leave and the abbot enters at this moment. Some steps around it, such as
 * 2.7, 3.8 and 4.2, are written as plain seconds and have to be shifted by hand along with it.
 */
const GONE = 3.2;

/** Values of a node at certain seconds. */
const moves = (of: NodeDef, key: Track['key'], ...steps: readonly (readonly [second: number, value: number])[]): DefOf<Track> => ({
  node: of,
  key,
  times: steps.map(([second]) => second / LENGTH),
  values: steps.map(([, value]) => value),
});
/**
 * Two values at the same second make a hard switch instead of a slope. Without `until` the end
 * lies a second past the motion, so the node is still there when it finishes.
 */
const shows = (of: NodeDef, from: number, until = LENGTH + 1): DefOf<Track> =>
  moves(of, 'active', [0, from > 0 ? 0 : 1], [from, 0], [from, 1], [until, 1], [until, 0]);
/**
 * Overshoots to 1.15 after 0.2 seconds and rests at 1 after 0.3. From 0 the node swells up; the
 * title starts at 2.5 and shrinks into place instead.
 */
const pops = (of: NodeDef, from: number, size = 0): DefOf<Track> => moves(of, 'scale', [from, size], [from + 0.2, 1.15], [from + 0.3, 1]);

/**
 * The exclamation mark is a child, so it trembles and vanishes with him.
 */
const doomed = picture('doomed', victim(), at(0, -110), picture('fright', exclamationMark(90), at(90, 90)));
/**
 * Grows from a tenth to full size until `HIT`, then goes in the same instant as the victim.
 */
const doom = picture('doom', shadow(420, 150), at(0, -290));
const stars = picture('stars', dizzyMark(150), at(0, 90));
/**
 * Wider and lower than drawn. The stars hang inside, so they take the same squash and need no
 * track to appear.
 */
const flat = picture('flat', flattened(), at(0, -120, { scaleX: 1.25, scaleY: 0.8 }), stars);
const print = picture('print', palmPrint(), at(0, -100));
/**
 * Track values are added to this place: it starts 1300 higher, is down at 0 from 1.8 to 2.7, and
 * is back up at 3.2.
 */
const hand = picture('hand', palm(), at(0, -90));
const title = outlined('title', '绝世神掌', 130, at(0, 330, { color: 0xffe27a }));
const praise = picture('praise', bubble(290, 150), at(-40, 206), text('words', '游戏机没收！\n真香！', 42, at(0, 13)));
/**
 * Slides in from 420 further right. His bubble is a child but appears at 4.2, after he has come to
 * rest at 3.8.
 */
const abbot = picture('abbot', gamer(), at(210, -190), praise);

/** Whoever brings a games console to the temple learns the abbot's palm from below. */
export const end = node(
  'end',
  { active: false },
  node(
    'sp_anim',
    {},
    component(Skeleton, {
      motions: [
        {
          name: 'animation',
          length: LENGTH,
          tracks: [
            shows(doomed, 0, HIT),
            moves(doomed, 'x', ...Array.from({ length: 24 }, (_, i) => [i * 0.08, i % 2 ? 4 : -4] as const)),
            shows(title, 0.4, GONE),
            pops(title, 0.4, 2.5),
            shows(doom, 0.4, HIT),
            moves(doom, 'scale', [0.4, 0.1], [HIT, 1]),
            shows(hand, 1.2, GONE),
            moves(hand, 'y', [1.2, 1300], [HIT, 0], [2.7, 0], [GONE, 1300]),
            { key: 'y', times: [0, 1.8, 1.85, 1.95, 2.05, 2.15, 2.25].map((second) => second / LENGTH), values: [0, 0, -26, 18, -12, 6, 0] },
            shows(print, HIT),
            shows(flat, HIT),
            moves(stars, 'angle', ...Array.from({ length: 13 }, (_, i) => [i * 0.5, i % 2 ? 9 : -9] as const)),
            shows(abbot, GONE),
            moves(abbot, 'x', [GONE, 420], [3.8, 0]),
            moves(abbot, 'scaleY', ...Array.from({ length: 14 }, (_, i) => [GONE + i * 0.2, i % 2 ? 0.97 : 1] as const)),
            shows(praise, 4.2),
            pops(praise, 4.2),
          ],
        },
      ],
    }),
    picture('yard', templeYard()),
    picture('ring', ring(), at(0, -60)),
    print,
    flat,
    doom,
    doomed,
    hand,
    title,
    abbot,
  ),
);
