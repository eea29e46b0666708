/*
 * Puts the level together: both halves of the flat with their props, the parcel, the stamp for a
 * lost game, the ending, and the table that hands all this to the controller. Much of it starts
 * hidden and is brought in later by the controller, which looks up the props by name, so the node
 * names here must match those in its reactions. Order in the node lists is order of painting.
 * Speakers, gifts and sounds are tied together by number across the files.
 */
import { icon } from '../../art/icon';
import { brokenHeartMark, heartMark } from '../../art/marks';
import { picture, text } from '../../art/nodes';
import { field } from '../../art/panels';
import { pillow } from '../../art/things/beds';
import { confettiRain, forever } from '../../art/things/moving';
import { certificate } from '../../art/things/sundries';
import { banknotes } from '../../art/things/treasure';
import { television } from '../../art/things/wall';
import { at, Clips, component, type NodeDef, node } from '../../engine';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { template } from '../toolkit/frame';
import { choice } from '../toolkit/scene';
import { avenue, bottles, broadcast, flats, gifts, pancakes, parcel } from './art';
import { lines } from './lines';
import { lv516_34_LevelCtrl } from './lv516_34_LevelCtrl';
import { startScene } from './opening';
import { enviousSpeaks, exhausted, man, role1Node, role2Node, SIZE, scolderSpeaks, scolding, starSpeaks, successful, suitorSpeaks } from './sisters';

const FEET = -292;
/**
 * Place for a prop that is hidden until its gift has been taken; react or goLive then fades it in.
 */
const later = (x: number, y: number) => at(x, y, { active: false });

/** Who lives here, and by which rule. */
const plate = (words: string, x: number, colour: string): NodeDef =>
  picture('plate', field(272, 58, colour, 29), at(x, 400), text('words', words, 29, { color: 0xffffff }));

/**
 * The man comes before his girlfriend in the list and stands 34 higher and at a smaller scale, so
 * he appears behind her. He and she rest at x 0 inside company and figure, which trip needs for
 * the way back.
 */
const leftScene = node(
  'leftScene',
  {},
  plate('妹妹：先玩再说', -180, '#d8307f'),
  picture('ball', icon('mirror-ball', 96), later(-60, 330), forever(0.8, { angle: [-8, 8, -8] })),
  node('company', at(-276, FEET + 34, { scale: 1.08 }), man),
  node('figure', at(-136, FEET, { scale: SIZE }), role1Node),
  picture('television', television().sized(104), later(-298, -318)),
  picture('bg', bottles(), later(-168, -392)),
  picture('heart', brokenHeartMark(70), later(-206, 130), forever(0.9, { scale: [1, 1.2, 1] })),
);
/**
 * The screen named bg comes before the figure, so she stands in front of it. Its three hearts take
 * 1.5, 1.9 and 2.3 for a round and therefore drift out of step. The stall tanzi is a neighbour of
 * role2Node inside figure, so that sell can send both off separately.
 */
const rightScene = node(
  'rightScene',
  {},
  plate('姐姐：从头再来', 180, '#4f8a5a'),
  picture(
    'bg',
    broadcast(),
    later(190, -20),
    ...[-110, 0, 110].map((x, i) => picture(`heart${i}`, heartMark(52), at(x, -220), forever(1.5 + i * 0.4, { y: [0, 460], opacity: [255, 0] }))),
  ),
  picture('certificate', certificate(100), later(306, 130)),
  picture('medal', icon('trophy', 76), later(316, 20)),
  picture('plant', icon('potted-plant', 92), later(312, -240)),
  node('figure', at(196, FEET, { scale: SIZE }), role2Node, picture('tanzi', pancakes(), at(0, 92, { active: false }))),
  picture('books', icon('books', 76), later(312, -350)),
  picture('money', banknotes(120), later(212, -388)),
);

const items = node('items', at(0, 64));
/**
 * One text per gift in the order of gifts, with none chosen at first; react goes back to -1 as
 * soon as a thing is taken.
 */
const names = choice('names', at(-8, -11), -1, ...gifts.map(([, name]) => text(name, name, 34)));
const parcelFromFate = picture('parcel', parcel(), at(22, -424), names, items);

/**
 * At the same x as the parcel and 20 above its centre, so the request to send again lands across
 * the parcel.
 */
const stamp = picture(
  'stamp',
  field(330, 96, '#d8302c', 14),
  at(22, -404, { angle: 8 }),
  picture('inner', field(312, 78, '#fff3ea', 9)),
  text('words', '请重新发货', 50, { color: 0xd8302c }),
);
/**
 * The stamp comes down from three times its size to its own while it turns opaque. Inactive until
 * sendBack plays the clip.
 */
const returned = node(
  'returned',
  { active: false },
  component(Clips, {
    clips: [
      {
        name: 'stamped',
        length: 0.4,
        tracks: [
          { key: 'scale', node: stamp, values: [3, 1] },
          { key: 'opacity', node: stamp, values: [0, 255] },
        ],
      },
    ],
  }),
  stamp,
);

/**
 * The driver is painted before the body, so the car hides her lower part. Her mouth hangs in her
 * picture and travels along with the car.
 */
const car = node(
  'car',
  at(170, -250),
  picture('driver', successful(), at(-6, 130, { scale: 1.15 }), starSpeaks),
  picture('body', icon('racing-car', 350), at(0, 10)),
);
/**
 * The first track names no node and fades the scene itself; the car drives in after that. On the
 * left are the stall and the exhausted sister being scolded, on the right the successful one.
 */
const end = node(
  'end',
  { active: false },
  component(Clips, {
    clips: [
      {
        name: 'later',
        length: 2,
        tracks: [
          { key: 'opacity', times: [0, 0.3], values: [0, 255] },
          { key: 'x', node: car, times: [0.3, 1], values: [560, 0], easing: 'sineOut' },
        ],
      },
    ],
  }),
  picture('avenue', avenue()),
  text('shop', '好日子超市', 32, at(230, 164)),
  picture('scolding', scolding(), at(-262, -40, { scale: 1.1 }), scolderSpeaks),
  picture('stall', pancakes(), at(-110, -110)),
  picture('pillow', pillow('#bfe0ff'), at(-286, -336, { angle: 90, scale: 1.8 })),
  picture('exhausted', exhausted(), at(-190, -340, { scale: 0.82 })),
  car,
  ...confettiRain(),
);

/**
 * Mouths and bubbles have seven places, one for each speaker number in lines; the first three
 * mouths are null because mouthOf supplies them. The sounds are numbered like the gifts, from
 * item0 to item11. startScene comes last in nodes and so covers the flats until the controller
 * switches it off. The guide ends at x -136, where the left sister stands, since she takes the
 * first gift.
 */
export default template('516_lv_34', lv516_34_LevelCtrl, {
  lines,
  // Before and after; the two sisters and the boyfriend change.
  mouths: [null, null, null, suitorSpeaks, enviousSpeaks, starSpeaks, scolderSpeaks],
  bubbles: [
    at(-136, 118, { width: 290 }),
    at(196, 118, { width: 320 }),
    at(-276, 80, { width: 270 }),
    at(-56, 110, { width: 290 }),
    at(238, 70, { width: 250 }),
    at(170, 84, { width: 270 }),
    at(-262, 160, { width: 240 }),
  ],
  speakers: { 1: 'woman', 2: 'man', 5: 'woman' },
  guide: { from: { x: 22, y: -348 }, to: { x: -136, y: -120 }, hint: '送给用得着的那个人', hintAt: { x: 0, y: 300 } },
  sounds: [
    clip('lv516_34_star', fx.magic()),
    ...[
      fx.spray(),
      fx.squeak(),
      fx.paper(),
      fx.beeps(),
      fx.footsteps(),
      fx.fanfare(),
      fx.party(),
      fx.sizzle(),
      fx.glass(),
      fx.message(),
      fx.rip(),
      fx.chew(),
    ].map((sound, i) => clip(`lv516_34_item${i}`, sound)),
  ],
  later: [end],
  nodes: [picture('flats', flats()), leftScene, rightScene, parcelFromFate, returned, end, startScene],
  props: {
    startScene,
    leftScene,
    rightScene,
    role1Node,
    role2Node,
    man,
    items,
    items_sp: gifts.map(([shown]) => shown),
    names,
    end,
    returned,
  },
});

export { help } from './help';
