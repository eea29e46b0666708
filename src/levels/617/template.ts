/*
 * Builds the level's picture as one tree of nodes and hands it to template with its lines, sounds,
 * bubbles and props. The man is stacked from hands, bodies and heads that stand on one foot line,
 * so changing one layer leaves the others in place. Effects, wares and the closing scenes are
 * built from the start but inactive. Nodes that props or a clip track refer to are constants,
 * because the same object has to go into the tree as well.
 */
import { icon } from '../../art/icon';
import { angerMark, heartMark, sleepMark, sparkleMark } from '../../art/marks';
import { picture, text } from '../../art/nodes';
import { card, field } from '../../art/panels';
import { nameTag } from '../../art/shapes';
import { pillow } from '../../art/things/beds';
import { beating, confettiRain, forever, once } from '../../art/things/moving';
import { at, Clips, component, type NodeDef, node, type Picture, type Place } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { template } from '../toolkit/frame';
import { choice, openMouth } from '../toolkit/scene';
import * as art from './art';
import { lines, offers } from './lines';
import { lv617_LevelCtrl } from './lv617_LevelCtrl';

/**
 * Spread last or passed as a place's extras, this makes a node start inactive.
 */
const hidden = { active: false };

// --- the house --------------------------------------------------------------------------------------------------------

const DOOR = at(167, -124, { scale: 0.86, anchorY: 0 });

/**
 * A picture is chosen by its position in this list, so reordering them changes which face an index
 * brings up. The marks are children of their faces and come and go with them.
 */
const watching = choice(
  'watching',
  at(150, 322, { scale: 1.12 }),
  0,
  picture('suspicious', art.upstairs('suspicious')),
  picture('pleased', art.upstairs('shy'), {}, picture('mark', heartMark(70), at(64, 54), beating())),
  picture('appalled', art.upstairs('shocked'), {}, picture('mark', angerMark(70), at(64, 54), beating())),
  picture('dark', art.upstairs(null)),
);

/**
 * The open mouth is a child of the couple, so it rocks along with them on top of its own tilt of
 * 9.
 */
const baonvzai = node(
  'baonvzai',
  { ...at(110, -280), ...hidden },
  picture(
    'couple',
    art.couple(),
    at(30, 0, { anchorY: 0.02 }),
    forever(1.6, { angle: [-2, 2, -2] }),
    openMouth(art.wife, at(90, -2, { angle: 9, anchorY: 0.021 })),
  ),
  picture('heart0', heartMark(70), at(-150, 420), beating()),
  picture('heart1', heartMark(50), at(176, 370), beating()),
  ...confettiRain(),
);
/**
 * Children paint from back to front. The room inside shares DOOR with the leaf in men, and meizi
 * is listed between map and men, so she stands in front of the room but behind the closed leaf.
 */
const map = node(
  'map',
  {},
  picture('lane', art.lane()),
  picture('house', art.house(), at(150, -130, { scale: 0.86, anchorY: 0 })),
  watching,
  picture('inside', art.inside(), DOOR),
  baonvzai,
);

/** By its handle, in her hand. */
const pan = picture('pan', art.pan(), at(-106, 146, { active: false, anchorX: 0.88, anchorY: 0.12 }));
const she = picture('she', art.wife.whole('suspicious', 'handsOnHips'), { anchorY: 0.02 }, openMouth(art.wife, { anchorY: 0.02 }));
/**
 * Shares its anchor with she, so that the swap during the strike keeps her on the same foot line.
 */
const strikes = picture('strikes', art.wife.whole('furious', 'pointingLeft'), { anchorY: 0.02, ...hidden });
/**
 * The constant active tracks swap she for strikes and bring out the pan for the whole clip. The
 * pan is drawn back from -50 to -70, swings through to 60 and settles at 30. The last track names
 * no node and so moves meizi herself, in a lunge to the left.
 */
const meizi = node(
  'meizi',
  at(167, -118, { scale: 0.6 }),
  component(Clips, {
    clips: [
      {
        name: 'strike',
        length: 0.6,
        tracks: [
          { key: 'active', values: [0, 0], node: she },
          { key: 'active', values: [1, 1], node: strikes },
          { key: 'active', values: [1, 1], node: pan },
          { key: 'angle', values: [-50, -70, 60, 30], node: pan },
          { key: 'x', values: [0, 10, -70, -50] },
        ],
      },
    ],
  }),
  she,
  strikes,
  pan,
);
/**
 * The empty frame makes the leaf the second child. The verdict hangs on the leaf and therefore
 * moves with it.
 */
const men = node(
  'men',
  {},
  node('frame', {}),
  picture(
    'leaf',
    art.leaf(),
    DOOR,
    component(Alive),
    // From his first mistake on.
    picture('verdict', field(136, 104, '#fff6e0', 12), at(0, 200, hidden), text('words', '今晚你\n睡外面', 36)),
  ),
);

// --- him --------------------------------------------------------------------------------------------------------------

const FEET = { anchorY: 0.021 };
/**
 * An anchor is a share of the picture's height, so a drawing about 1.2 times as tall needs 0.0174
 * instead of 0.021 to put its soles on the same line.
 */
const bigFeet = { anchorY: 0.0174 };
/** What the wrong drinks do to him for as long as he is thin. */
const upset = (): NodeDef[] => [
  picture('trembling', art.trembling(), { ...FEET, ...hidden }, forever(0.16, { x: [-4, 4, -4] })),
  picture('burning', art.burning(), { ...FEET, ...hidden }, forever(0.5, { y: [0, 8, 0] })),
];
/**
 * Only slim and cane carry the upset effects, and each call of upset builds a pair of its own.
 * Both pairs use the same names, so an effect is found the same way under either body.
 */
const bodies = choice(
  'bodies',
  {},
  0,
  picture('plain', art.goblin.body(), FEET),
  picture('slim', art.slim(), FEET, ...upset()),
  picture('strong', art.strong(), bigFeet),
  picture('suit', art.suit(), bigFeet),
  picture('cane', art.cane(), FEET, ...upset()),
  picture('uniform', art.uniform(), bigFeet),
  picture('sweater', art.sweater(), bigFeet),
  picture('fatUniform', art.fatUniform(), bigFeet),
  picture('fatSuit', art.fatSuit(), bigFeet),
);
/**
 * Gives a head its three hairdos under the same names, so that a hairdo can be switched on without
 * knowing which head is showing. Anything in more is painted over the hair, as the handsome head's
 * mouth is.
 */
const haired = (name: string, head: Picture, lift: number, ...more: NodeDef[]): NodeDef => {
  // The lift moves the hair alone: steppedOn passes -26 to bring it down onto the flattened head,
  // while the head keeps its foot line.
  const hair = { ...FEET, y: lift, ...hidden };
  return picture(
    name,
    head,
    FEET,
    picture('wired', art.wired(), hair),
    picture('foam', art.foam(), hair),
    picture('slick', art.slick(), hair),
    ...more,
  );
};
/**
 * The nested choice starts at -1, which is no child's index, so he begins without any trace of a
 * drink. Its marks belong to the usual head and vanish when another head replaces it. Only usual
 * and handsome have an open mouth.
 */
const heads = choice(
  'heads',
  {},
  0,
  picture(
    'usual',
    art.goblin.head('sad'),
    FEET,
    choice(
      'drunk',
      {},
      -1,
      picture('niulai', art.milkMoustache(), FEET),
      picture('cafe', art.wideAwake(), FEET),
      picture('water', art.breathingFire(), FEET),
    ),
    openMouth(art.goblin, FEET),
  ),
  picture('horrified', art.goblin.head('shocked'), FEET),
  haired('swollen', art.swollen(), 0),
  haired('steppedOn', art.steppedOn(), -26),
  haired('handsome', art.gentleman.head('smug'), 0, openMouth(art.gentleman, FEET)),
);
const hands = choice('hands', {}, 0, picture('hanging', art.goblin.arms(), FEET), picture('raised', art.goblin.arms('gasping'), FEET));
/**
 * Shared with itemanimation, so that places there are measured from his feet. The two are
 * siblings: when he flies off, the effects stay behind.
 */
const HIM = at(-140, -262);
/**
 * Times are shares of the clip's length: he stays put for the first 0.25 of 1.4 seconds, which is
 * 0.35, then rises to the left while turning 900 degrees, two and a half times round. The rect has
 * no picture; it is the target on which the phone is dropped, and it reaches from his feet to 320
 * above them.
 */
const gebulin = node(
  'gebulin',
  HIM,
  component(Clips, {
    clips: [
      {
        name: 'flies',
        length: 1.4,
        tracks: [
          { key: 'x', values: [0, 0, -160, -420], times: [0, 0.25, 0.5, 1] },
          { key: 'y', values: [0, 0, 320, 300], times: [0, 0.25, 0.6, 1] },
          { key: 'angle', values: [0, 0, 900], times: [0, 0.25, 1] },
        ],
      },
    ],
  }),
  hands,
  bodies,
  heads,
  node('rect', { y: 160, width: 200, height: 320 }),
);
// On the larger bodies heads sit higher. The numbers are those of the story.
const headPos = node('headPos', {}, ...[52, 0, 0, 52, 0, 2, 0, 0, 0, 2].map((y, i) => node(`${i}`, at(0, y))));

// --- what happens to him ----------------------------------------------------------------------------------------------

const bee = (i: number, place: Place): NodeDef =>
  picture(`bee${i}`, icon('honeybee', 54), place, forever(0.5 + i * 0.07, { x: [0, 60, -40, 30, 0], y: [0, -30, 40, -20, 0] }));
/**
 * Grows while it fades to nothing. The motion leaves active alone, so a finished burst is
 * invisible but still switched on.
 */
const burst = (name: string, shown: Picture, place: Place) =>
  picture(name, shown, { ...place, ...hidden }, once(0.8, { scale: [0.3, 1.2, 1.3], opacity: [255, 255, 0] }));
/**
 * The bees' periods run from 0.5 to 0.85 seconds, which keeps them from circling in step. The
 * right palm is the left one mirrored, in picture, place and movement. The nodes lips, hair, belly
 * and face are bare points on his figure, without a picture.
 */
const itemanimation = node(
  'itemanimation',
  HIM,
  node('swarm', hidden, ...[at(-80, 250), at(70, 290), at(10, 200), at(90, 190), at(-60, 170), at(0, 320)].map((place, i) => bee(i, place))),
  node(
    'slap',
    hidden,
    picture('left', art.palm(), at(-120, 230), forever(0.25, { x: [0, 34, 0], y: [0, 14, 0] })),
    picture('right', art.palm(), at(120, 230, { scaleX: -1 }), forever(0.25, { x: [0, -34, 0], y: [0, -14, 0] })),
    picture('shine', sparkleMark(90), at(20, 350), forever(0.5, { scale: [0.2, 1.2, 1] })),
  ),
  node('lips', at(62, 214)),
  node('hair', at(0, 330)),
  node('belly', at(0, 110)),
  node('face', at(0, 230)),
  burst('sparks', sparkleMark(260), at(0, 250)),
  burst('gulp', heartMark(120), at(80, 330)),
);

/**
 * The places match the scene: the note is at the door's x of 167, and the cloud hangs at his own x
 * of -140.
 */
const lockedOut = node(
  'lockedOut',
  hidden,
  picture('note', nameTag(132, 52), at(167, 40), text('words', '睡了，别敲', 24)),
  picture('pillow', pillow(), at(-262, -262, { scale: 0.9 })),
  picture('cloud', icon('cloud-with-rain', 150), at(-140, 140), forever(1.4, { x: [-6, 6, -6] })),
  picture('sleep', sleepMark(80), at(226, 380), beating()),
);

// --- what is on offer -------------------------------------------------------------------------------------------------

const panels = offers.map((wares, i) =>
  node(
    `panel${i}`,
    hidden,
    ...Object.entries(wares).map(([id, caption], k) =>
      picture(
        id,
        card(204, 172),
        at((k - 1) * 224, -110),
        picture('ware', art.wares[id as keyof typeof art.wares], at(0, 26)),
        text('caption', caption, 30, at(0, -48), { maxWidth: 180 }),
      ),
    ),
  ),
);

/**
 * A ware shows only while both this node and its panel are active. Wares are named by their key in
 * offers, which gives paths such as choositem/panel0/niulai. With three to a panel they stand at
 * -224, 0 and 224, leaving 20 between cards 204 wide.
 */
const choositem = node('choositem', hidden, ...panels);
const showtarget = picture('showtarget', art.wares.niulai, hidden);

/**
 * The touch area is 150 across around an icon of 110, which leaves a margin of 20 on each side for
 * the finger.
 */
const shouji = picture('shouji', icon('mobile-phone', 110), at(120, -390), node('TouchNode', { width: 150, height: 150 }));

/**
 * Bubbles and speakers go by the same order: the man's bubble at x -140, the woman's at the door.
 * The guide's path starts close to the phone and ends inside gebulin's rect, so it has to follow
 * if either is moved. In nodes, later entries cover earlier ones.
 */
export default template('lv_617', lv617_LevelCtrl, {
  music: false,
  linger: 0.5,
  voiceFrom: 0,
  lines,
  bubbles: [at(-140, 128, { width: 330 }), at(167, 150, { width: 330 })],
  speakers: ['man', 'woman'],
  guide: { from: { x: 130, y: -420 }, to: { x: -110, y: -150 }, hint: '让他照照自己', hintAt: { x: 0, y: -470 } },
  later: [baonvzai, lockedOut, ...panels.slice(1)],
  sounds: [
    clip('lv617_right', fx.spring(0.6)),
    clip('lv617_err', fx.squeak()),
    clip('lv617_buzz', fx.buzz(1.4)),
    clip('lv617_slap', fx.cloth(0.4)),
    clip('lv617_kick', fx.kick()),
  ],
  nodes: [map, meizi, men, gebulin, headPos, itemanimation, lockedOut, picture('stump', art.stump(), at(120, -436)), shouji, choositem, showtarget],
  props: {
    shouji,
    gebulin,
    meizi,
    men,
    choositem,
    headPos,
    showtarget,
    itemanimation,
    breathnode: [bodies, she],
    baonvzai,
    lockedOut,
    watching,
  },
});

export { help } from './help';
