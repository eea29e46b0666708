/*
 * Lays out the level: four dressing rooms, the hall with the inspector, the opening, the two
 * endings and the buttons, all handed to template together with the controller and the sounds. The
 * controller and the play script look nodes up by path, such as 2/mianju/xue or sword/glint, so
 * names here are part of the behaviour. What appears during play is built from the start with
 * active false and switched on later. Siblings are listed from back to front, which is how one
 * thing hides another.
 */
import { icon } from '../../art/icon';
import { sparkleMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { field } from '../../art/panels';
import { STANDS } from '../../art/people';
import { bucket, giftBox } from '../../art/things/boxes';
import { confettiRain, forever, once } from '../../art/things/moving';
import { potion, talisman, woodenSword } from '../../art/things/sundries';
import { at, Button, Clips, component, type NodeDef, node, type Picture, type Place } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { spooky } from '../../sound/music/tunes';
import { doorway, dressed, faces, visitorIn } from '../toolkit/families/rooms/template';
import { template } from '../toolkit/frame';
import { answers, openMouth } from '../toolkit/scene';
import * as art from './art';
import { lines } from './lines';
import { lv516_29_LevelCtrl } from './lv516_29_LevelCtrl';

/** Where the actors stand. */
const [X, FEET] = [62, -330];
/**
 * Relative to a role node, which itself stands at X and FEET. The looks of a resident share this
 * place, so one can replace another without a jump.
 */
const look = at(0, STANDS);
/**
 * The same place for a look that waits for its turn.
 */
const hidden = { ...look, active: false };
/**
 * The area over the resident where props are dropped. With FEET at -330 its middle is at -170, so
 * it reaches from the feet up to -10.
 */
const rect = (): NodeDef => node('rect', at(X, FEET + 160, { width: 150, height: 320 }));

/** A thing with its name below. */
const named = (name: string, shown: Picture, place: Place, caption: string, below: number, ...more: Parameters<typeof picture>[3][]): NodeDef =>
  picture(
    name,
    shown,
    place,
    picture('tag', field(caption.length * 24 + 18, 32, '#fff8e8', 8), at(0, -below), text('words', caption, 23, at(0, 0))),
    ...more,
  );

/**
 * The mask is listed before the cupboard door at nearly the same spot, so the door covers it until
 * tapped. Both potions share one place, and the red one has its place replaced by an inactive one,
 * as named has no switch for that. Under look 2 the blood is a child of the mask and cannot show
 * without it, while mask and mop sit beside the dress and can come in either order.
 */
const ladyInRed = node(
  'redLady',
  {},
  picture('room', art.pinkRoom()),
  picture('rail', art.rail(), at(254, 402)),
  picture('pohongyi', art.tornDress(), at(214, 312, { scale: 0.95 })),
  picture('sheet', icon('ghost', 100), at(306, 330), component(Alive)),
  picture('table', art.vanity(), at(256, -50)),
  named('huiyaoshui', potion('#8b8f9c', 96), at(206, 58), '灰药水', 58, component(Alive)),
  { ...named('hongyaoshui', potion('#f0203f', 96), at(206, 58), '红药水', 58), place: at(206, 58, { active: false }) },
  picture('eff', art.smoke(), at(206, 70, { active: false }), forever(0.6, { scale: [0.9, 1.1, 0.9] })),
  named('lanzhu', art.bead(), at(304, 44), '变红珠', 44),
  picture('tuoba', art.mop(), at(286, -270, { angle: -8 })),
  picture('bucket', bucket(), at(270, -392, { scale: 0.8 }), component(Alive)),
  picture('cupboard', art.cupboard(), at(-256, -276)),
  picture('mianju', art.mask(), at(-256, -268)),
  picture('muguimen', art.shut(), at(-256, -270)),
  picture('pumpkin', icon('jack-o-lantern', 84), at(-110, -384), component(Alive)),
  node(
    'role',
    at(X, FEET),
    node('1', look, ...dressed(art.extra)),
    node(
      '2',
      hidden,
      ...dressed(art.ladyInRed),
      picture('torn', art.tornOn()),
      picture('mianju', art.maskOn(), { active: false }, picture('xue', art.bleeding(), at(0, 0, { active: false }))),
      picture('tuoba', art.mopOn(), { active: false }),
    ),
  ),
  rect(),
);

/**
 * The hat exists twice, once on the shelf to be dragged and once hidden on the role to be faded
 * in. Of the two faces guilian is listed first and so lies under liusuanlian, which fades away
 * when the water hits. The sticker and its kissed version are children of chest in the white body,
 * so they cannot appear on the glamorous one.
 */
const oxEnvoy = node(
  'oxEnvoy',
  {},
  picture('room', art.greenRoom()),
  picture('shelf', field(130, 14, '#c95f9a', 6), at(270, 262)),
  picture('maozi1', art.tallHat(), at(270, 330)),
  picture('hook', art.rail(), at(262, 196, { scale: 0.7 })),
  picture('baiyifu1', art.whiteRobe(), at(262, 108)),
  picture('light', art.ringLight(), at(-118, -260, { scale: 0.8 }), component(Alive)),
  picture('board', art.stickerBoard(), at(-262, -270)),
  picture('niutietu', art.oxSticker(), at(-262, -226, { scale: 0.9 })),
  picture('vanity', art.vanity(), at(256, -372)),
  picture('shuibei', art.water(), at(206, -272)),
  picture('kouhong', icon('lipstick', 88), at(302, -274)),
  picture('gifts', giftBox('#a4e04a', '#d8409a'), at(-196, -424, { scale: 0.6 }), component(Alive)),
  picture('bouquet', icon('bouquet', 84), at(-124, -436, { angle: -12 }), component(Alive)),
  picture('bag', icon('handbag', 84), at(122, -440), component(Alive)),
  node(
    'role',
    at(X, FEET),
    node(
      'boby',
      look,
      node('glamorous', {}, picture('body', art.beauty.body()), picture('arms', art.beauty.arms())),
      node(
        'white',
        { active: false },
        picture('body', art.envoy.body()),
        picture('arms', art.envoy.arms()),
        node('chest', {}, picture('ox', art.oxOn(), { active: false }), picture('kissed', art.kissedOx(), { active: false })),
      ),
    ),
    node('guilian', hidden, ...faces(art.runny, { calm: 'sad' })),
    node('liusuanlian', look, ...faces(art.beauty)),
    picture('maozi1', art.envoy.piece('hat', 'standing') as Picture, hidden),
  ),
  rect(),
);

/**
 * Look 1 wears two sets of faces: those of art.tired below, and the node face above them. Washing
 * fades the upper set and leaves the lower one showing. The dream is placed over the resident at X
 * and runs its clip for 1.6 seconds when the milk is given, before look 2 comes up.
 */
const sleepless = node(
  'sleepless',
  {},
  picture('room', art.nightRoom()),
  picture('desk', art.deskAtNight(), at(244, 20)),
  picture('basin', art.basin(), at(-252, -330, { scale: 0.66 }), component(Alive)),
  named('xifashui', icon('lotion-bottle', 104), at(-262, -214), '洗发水', 60),
  picture('stool', art.oldStool(), at(262, -376)),
  named('yaowan', art.hotMilk(), at(262, -282), '热牛奶', 62),
  picture('battery', icon('low-battery', 64), at(140, 232), forever(1, { opacity: [255, 90, 255] })),
  picture('waste', icon('wastebasket', 90), at(-106, -250), component(Alive)),
  picture('cup1', icon('hot-beverage', 64), at(-130, -420), component(Alive)),
  picture('cup2', icon('beverage-box', 64), at(-70, -446, { angle: 70 }), component(Alive)),
  picture('cup3', icon('canned-food', 60), at(150, -446), component(Alive)),
  node(
    'role',
    at(X, FEET),
    node(
      '1',
      look,
      picture('body', art.tired.body()),
      ...faces(art.tired, { calm: 'bored' }),
      node('face', {}, ...faces(art.sleepless, { calm: 'sick', glad: 'dizzy', scared: 'dizzy', puzzled: 'bored' })),
      picture('arms', art.tired.arms()),
    ),
    node('2', hidden, ...dressed(art.rested, 'handsOnHips', { calm: 'delighted' })),
  ),
  picture('eff', art.dream(), at(X, 30, { active: false }), once(1.6, { scale: [0, 1, 1.06, 1, 1.06, 0.9] }, { name: 'sleep' })),
  rect(),
);

/**
 * The left half and the whole comb share this place, so joining the halves looks like one thing
 * growing complete.
 */
const COMB = { x: 252, y: -12 };
/**
 * Heights of the combing strokes as offsets from COMB, not as places in the room. For 40 this
 * gives -330 + 250 + 40 - 30 + 12 = -58, for 0 it gives -98, so the comb moves between -70 and
 * -110. The six values go with the six x values of the clip below; a change in number on one side
 * needs the same on the other.
 */
const stroke = [40, 0, 40, 0, 40, 0].map((y) => FEET + 250 + y - 30 - COMB.y);
/**
 * Hole, right half and board lie on one spot in this order, so the half is seen once the board is
 * gone. The x values of the comb's clip are offsets too: 62 + 50 - 252 = -140 and 62 - 50 - 252 =
 * -240, which swings it between 112 and 12, to both sides of her head. The glint on the sword
 * waits for cryForHelp, and look 2 is the furious bride, who trembles without end.
 */
const bride = node(
  'bride',
  {},
  picture('room', art.oldRoom()),
  picture('paper1', talisman(100), at(196, 346, { angle: 8 })),
  picture('paper2', talisman(100), at(334, 330, { angle: -8 })),
  named(
    'sword',
    woodenSword(150),
    at(264, 350),
    '驱鬼剑',
    70,
    component(Alive),
    picture('glint', sparkleMark(90), at(-30, 34, { active: false }), forever(0.7, { scale: [0.5, 1.3, 0.5], angle: [0, 40, 0] })),
  ),
  picture('frame', art.mirrorFrame(), at(262, 132)),
  node('mirror', at(262, 134), picture('glass', art.emptyGlass()), picture('reflection', art.reflection(), { active: false })),
  picture('table', art.oldTable(), at(258, -64)),
  picture('candle', icon('candle', 84), at(338, 24), component(Alive)),
  picture('shuzi1', art.leftHalf(), COMB),
  picture(
    'shuzi3',
    art.wholeComb(),
    { ...COMB, active: false },
    once(1.8, { x: [0, X + 50 - COMB.x, X - 50 - COMB.x, X + 50 - COMB.x, X - 50 - COMB.x, X + 50 - COMB.x], y: stroke }),
  ),
  picture('stool', art.oldStool(), at(262, -386)),
  picture('ggx', icon('high-heeled-shoe', 100), at(262, -298)),
  picture('hole', art.hole(), at(-246, -350)),
  picture('shuzi2', art.rightHalf(), at(-246, -350)),
  picture('diban', art.board(), at(-246, -350)),
  picture('wisp1', art.wisp(), at(-110, -190), forever(3, { y: [0, 26, 0], opacity: [255, 150, 255] })),
  picture('wisp2', art.wisp(), at(166, 230), forever(2.6, { y: [0, -22, 0], opacity: [160, 255, 160] })),
  picture('lantern', icon('red-paper-lantern', 90), at(-60, 380), forever(3, { angle: [-5, 5, -5] }), component(Alive)),
  node(
    'role',
    at(X, FEET),
    node(
      '1',
      look,
      ...dressed(art.bride, 'standing', { calm: 'sad', glad: 'calm' }),
      picture('ggx', art.heelsOn(), { active: false }),
      picture('luanfa', art.tangles()),
      picture('hua', art.hairpin(), { active: false }),
    ),
    node('2', hidden, picture('whole', art.fury.whole('furious', 'cheering'), {}, forever(0.2, { x: [-3, 3, -3] }))),
  ),
  rect(),
);

/**
 * The order is that of the rooms in play and has to match the lists in the controller and the door
 * plates.
 */
const scenes = node('scenes', {}, ladyInRed, oxEnvoy, sleepless, bride);

/** A sword in somebody's hand, and how far it leans to the left. */
const inHand = (size: number, hand: Place, angle: number): NodeDef => {
  // The sword is drawn leaning 45 degrees to the right, so this is the lean that remains after
  // turning it by angle. It is converted to radians for sin and cos.
  const blade = ((45 - angle) * Math.PI) / 180;
  // Distance from the hand to the middle of the picture, about 57 for a sword of size 150.
  const grip = size * 0.38;
  // A picture is placed by its middle, so the middle moves from the hand along the blade. At angle
  // 30 the lean is 15 degrees and the shift about 15 right and 55 up; at 45 the blade stands
  // upright and the shift is all upwards. A hand without x or y counts as 0 there.
  return picture('sword', woodenSword(size), at((hand.x ?? 0) + grip * Math.sin(blade), (hand.y ?? 0) + grip * Math.cos(blade), { angle }));
};
/**
 * One pose for body, hand and arms, because the sword is placed by the hand and would float if the
 * arms were drawn in another. The const assertion keeps the words as exact pose names.
 */
const threatening = { left: 'hip', right: 'carry' } as const;
const cowering = { left: 'face', right: 'up' } as const;

/**
 * Builds the hall in which the inspector waits at a door. The state armed is the one defend
 * switches to, so the two names must agree. In it the sword comes before the arms and the hand
 * closes over the grip. There is a plate for each of the four rooms, in their order, the bride's
 * in a colour of its own.
 */
const door = doorway({
  visitor: art.inspector,
  waits: art.judging(),
  opinions: [
    ['bored', 'talking'],
    ['scared', 'shocked'],
  ],
  states: [
    visitorIn(
      'armed',
      picture('body', art.swordsman.body(threatening)),
      picture('head', art.swordsman.head('angry')),
      inHand(150, art.swordsman.handAt(threatening, 'right'), 30),
      picture('arms', art.swordsman.arms(threatening)),
    ),
  ],
  outside: art.tunnel(),
  jamb: '#ffd23e',
  doors: art.doors(),
  plates: [
    [art.plate(), '化妆间 1'],
    [art.plate(), '化妆间 2'],
    [art.plate(), '化妆间 3'],
    [art.plate('#b9a0a8'), '化妆间 4'],
  ],
  wishes: art.wishes(),
});

/**
 * Two pages, the artist's greeting and the queue of actors she has still to do. The actors stand
 * 168 apart from -252, that is at -252, -84, 84 and 252, and the last one, index 3, is the sad
 * one. The rect is a button over the whole picture, inactive at first, and it is what the play
 * script taps to begin.
 */
const startScene = node(
  'startScene',
  {},
  node(
    'page1',
    {},
    picture('entrance', art.entrance()),
    picture('sign', art.banner(420), at(0, 246), outlined('words', '惊魂鬼屋', 60, at(0, 6))),
    picture(
      'artist',
      art.artist.whole('delighted', 'waving'),
      at(0, -320, { scale: 0.86 }),
      forever(1.2, { scaleY: [1, 1.02, 1] }),
      openMouth(art.artist),
    ),
    picture('kit', icon('toolbox', 100), at(110, -440)),
  ),
  node(
    'page2',
    { active: false },
    picture('room', art.pinkRoom()),
    ...art.queue.map((who, i) => picture(`actor${i}`, who.whole(i === 3 ? 'sad' : 'calm', 'waving'), at(-252 + i * 168, 60, { scale: 0.84 }))),
    picture('artist', art.artist.whole('shocked', 'gasping'), at(0, -320, { scale: 0.86 })),
  ),
  node('rect', { width: 720, height: 1700, active: false }, component(Button)),
  picture('gudiefinger', icon('backhand-index-pointing-up', 120), at(40, -460, { active: false }), forever(0.6, { scale: [1.2, 1, 1.2, 1.2] })),
);

/**
 * The losing picture, which lastPassed hands to punish. It shoots up from a fifth of its size,
 * overshoots to 1.15 and settles at 1, while x swings by 14 to both sides and comes back to 0.
 */
const wrath = picture(
  'wrath',
  art.wrath(),
  { active: false },
  component(Clips, {
    clips: [
      {
        name: 'revenge',
        length: 2.4,
        tracks: [
          { key: 'scale', values: [0.2, 1.15, 1, 1, 1], times: [0, 0.15, 0.25, 0.5, 1] },
          { key: 'x', values: [0, 0, 14, -14, 14, -14, 14, 0] },
        ],
      },
    ],
  }),
);

/**
 * The winning picture, switched on by defend. The bride is the same figure with another hat, now
 * with a staff badge. The inspector holds his sword at angle 45, so it stands straight above his
 * hand, and the same cowering pose is used for the hand and the figure.
 */
const end = node(
  'end',
  {},
  picture('entrance', art.entrance()),
  picture('sign', art.banner(480), at(0, 246), outlined('words', '本店有真鬼', 60, at(0, 6))),
  picture('bride', art.bride.with({ hat: 'phoenix', hatColour: '#ffc83d' }).whole('happy', 'waving'), at(0, 66)),
  picture('badge', field(120, 44, '#ffffff', 8), at(0, 0), text('words', '正式工', 30)),
  picture('artist', art.artist.whole('shocked', 'gasping'), at(0, -320, { scale: 0.86 })),
  node(
    'inspector',
    at(234, -250),
    inHand(130, art.inspector.handAt(cowering, 'right'), 45),
    picture('whole', art.inspector.whole('scared', cowering)),
  ),
  node('confetti', {}, ...confettiRain()),
);

/**
 * The sign is meant to lie along the upper tape, which falls by 6 degrees to the right. At x 126
 * that is about 13 down from 300, hence 287, and the sign has the same angle. If one of them
 * moves, the other must follow.
 */
const lost = node(
  'lost',
  {},
  picture('tape1', art.tape(900), at(0, -270, { angle: 7 })),
  picture('tape2', art.tape(900), at(0, 300, { angle: -6 })),
  picture('box', art.belongings(), at(X, -300)),
  picture('sign', field(330, 90, '#e0302c', 12), at(126, 287, { angle: -6 }), text('words', '不吓人，停业！', 44, { color: 0xffffff })),
);

/**
 * The order decides the reply: the first is answer 0 in lastPassed, where the inspector explains
 * himself, and the second has him run.
 */
const btns = node('btns', {}, ...answers(['让他解释', '让他快跑'], -440));

/**
 * The five bubbles answer to the five speaker numbers in lines. The guide runs from the torn dress
 * to the drop area, so it has to move with them. Clip names must match those the controller plays,
 * and props hands over the nodes it keeps as fields, such as btns and wrath. In nodes the start
 * scene comes late, in front of the rooms and the endings.
 */
export default template('516_lv_29', lv516_29_LevelCtrl, {
  lines,
  music: 'lv516_kb',
  bubbles: [at(0, -176, { width: 340 }), at(-236, 170), at(X, 40, { width: 256 }), at(X, 40, { width: 256 }), at(X, 50, { width: 300 })],
  speakers: ['woman', 'man', 'man', 'woman'],
  guide: { from: { x: 214, y: 290 }, to: { x: X, y: -180 }, hint: '把道具拖给演员', hintAt: { x: -30, y: -468 } },
  sounds: [
    clip('lv516_kb', spooky()),
    clip('lv516_opendoor', fx.door()),
    clip('lv516_29_brews', fx.bubbles()),
    clip('lv516_29_splash', fx.splash()),
    clip('lv516_29_scare', fx.scare()),
  ],
  later: [oxEnvoy, sleepless, bride, lost, end, wrath],
  nodes: [scenes, ...door.nodes, lost, btns, end, wrath, startScene, door.showmessage],
  props: { scenes, startScene, end, lost, wrath, btns, ...door.props },
});

export { help } from './help';
