/*
 * Builds everything that the level shows and plays: four scenes side by side on a strip, two trays
 * of things to drag into them, a board for the words of the song, and the hints. Each thing to
 * drag is described once, and from that come its card in a tray, its empty place in a scene and
 * the hidden picture that takes over there. The card holds references to the other two, so tray
 * and scene work on the same nodes. All of it is made as the module loads, from the pieces through
 * scenes and trays to the template, which gets the nodes that the level's class needs by name.
 */
import { ghost } from '../../art/cast';
import { dot, drawing } from '../../art/drawing';
import { icon } from '../../art/icon';
import { musicMark } from '../../art/marks';
import { block, labelOf, outlined, picture, text } from '../../art/nodes';
import { counterPlate, field } from '../../art/panels';
import { FIGURE, type Person } from '../../art/people';
import { pointer } from '../../art/pointer';
import { confettiRain, forever } from '../../art/things/moving';
import { ceilingLamp, oldTelevision } from '../../art/things/wall';
import { silhouette } from '../../art/treatments';
import { at, type ComponentDef, component, Layout, Mask, type NodeDef, node, type Picture, type Place, ScrollView, textWidth } from '../../engine';
import { ShowTapOnRect } from '../../script/common/ShowTapOnRect';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import type { Sound } from '../../sound/recipe';
import { foundWord } from '../../sound/shared';
import { template } from '../toolkit/frame';
import { openMouth } from '../toolkit/scene';
import * as art from './art';
import { Item_228_1 } from './Item_228_1';
import { LC_228_1, PROPS, ROLES } from './LC_228_1';
import { calls, lines, song } from './lines';
import { MotionStreak } from './MotionStreak';
import * as sound from './sound';

/**
 * The arguments of a looping motion, kept as a tuple so that they can be stored and spread later.
 * The values count from wherever the node stands, as the same trembling serves figures at quite
 * different places. Each list ends on the value with which it begins, or the loop would jump.
 */
type Motion = Parameters<typeof forever>;
const rocking: Motion = [1.4, { angle: [-3, 3, -3] }];
const breathing: Motion = [1.6, { scaleY: [1, 1.03, 1] }];
const trembling: Motion = [0.16, { x: [-2, 2, -2] }];

/** What a tray holds, by its id: how it looks there, what it is called, where it belongs, and what comes before it. */
interface Piece {
  /**
   * The hundreds give the scene, counted from one: 110 belongs to the first. The same number names
   * the nodes of the piece, is the event of its card and finds its sound, so it has to agree in
   * all of them.
   */
  readonly id: number;
  readonly icon: Picture;
  readonly name: string;
  /**
   * Numbers of the pieces that must be in place before this one; without it the card gets an empty
   * list.
   */
  readonly after?: readonly number[];
  /** The empty place, and what then stands there. */
  readonly target: NodeDef;
  /**
   * Inactive at first. The card lists it among the nodes to show, and the target among those to
   * hide.
   */
  readonly placed: NodeDef;
}

/** Room around an empty place that counts too. */
const AROUND = 30;

/**
 * Makes both nodes for the scene from one picture and one place, so that the thing appears just
 * where its silhouette was. What lies over it becomes its child, and so moves and hides with it.
 */
function piece(
  id: number,
  name: string,
  small: Picture,
  shown: Picture,
  place: Place,
  { after, motion, empty = '#33284f' }: { after?: readonly number[]; motion?: Motion; empty?: string } = {},
  /** A mouth that sings, or whatever else lies over it. */
  over: NodeDef | null = null,
): Piece {
  // The extra room is split between left and right, but for a figure anchored at its soles all of
  // the extra height lies above the head. The scale of the place shrinks it too: at 0.64 the
  // thirty come to about nineteen.
  const size = { width: shown.width + AROUND, height: shown.height + AROUND };
  return {
    id,
    name,
    icon: small,
    ...(after && { after }),
    target: node(
      `targetNode_${id}`,
      { ...place, ...size },
      picture('shape', silhouette(shown, empty), { ...anchorOf(place), opacity: 105 }, component(Alive)),
    ),
    placed: picture(`piece_${id}`, shown, { ...place, active: false }, over, ...(motion ? [forever(...motion)] : [])),
  };
}
/**
 * The silhouette is a child of the target, which already has position and scale; passing on the
 * whole place would apply them twice. Only the anchors are needed, to line the two up.
 */
const anchorOf = ({ anchorX = 0.5, anchorY = 0.5 }: Place): Place => ({ anchorX, anchorY });

/**
 * With the anchor at the soles, y is the ground under the figure, and another scale does not lift
 * it off.
 */
const standing = (x: number, y: number, scale: number): Place => at(x, y, { anchorY: 0, scale });
/**
 * For the empty places of the first and the last scene; those of the two between keep the dark
 * default.
 */
const PALE = '#c9c6f0';
/** Over the face of somebody who stands. */
const mouth = (who: Person): NodeDef => openMouth(who, { anchorY: 0 });
/**
 * One for each of the first three scenes, in the order of the speakers given to the template. They
 * lie over the placed figures, while the finished pictures have figures of their own and need the
 * second set below.
 */
const mouths = [mouth(art.hero), mouth(art.dog), mouth(art.bear)] as const;
const singers = [mouth(art.hero), mouth(art.dog), mouth(art.bear), mouth(art.monkey)] as const;

// --- who watches what ---------------------------------------------------------------------------------------------------

const hero = piece(
  100,
  '强哥',
  art.hero.bust('smug', 58),
  art.hero.whole('calm', 'sitting', art.remote()),
  standing(-112, -112, 0.64),
  {
    motion: breathing,
    empty: PALE,
  },
  mouths[0],
);
const kitten = piece(101, '小猫', art.kitten.bust('happy', 58), art.kitten.whole('happy', 'sitting'), standing(-226, -92, 0.6), {
  motion: breathing,
  empty: PALE,
});
const television = piece(110, '电视', oldTelevision().sized(54), oldTelevision().sized(198), at(222, 83), { after: [100, 101], empty: PALE });
/**
 * Comes last in its scene, as it waits for all the others. The finished picture hangs its lamp at
 * the same place and in the same size, so that it seems to be this one.
 */
const lamp = piece(111, '电灯', ceilingLamp().sized(60), ceilingLamp(false).sized(130), at(28, 276), { after: [100, 101, 110], empty: PALE });

/**
 * Has the x and the scale of the seated figure, but stands 68 higher, so that one can take over
 * from the other on the spot.
 */
const qiange_xiadao = picture(
  'qiange_xiadao',
  art.hero.whole('scared', 'gasping'),
  at(-112, -44, { anchorY: 0, scale: 0.64, active: false }),
  forever(...trembling),
);
const ykq = picture('ykq', art.remote(), at(-60, 20, { active: false }));
const ombrin = picture('ombrin', ghost.bust('smug', 140), at(198, 92, { angle: 8, active: false }), forever(2, { angle: [-5, 5, -5] }));
const guishou = picture('guishou', art.ghostArm(), at(138, 40, { active: false }), forever(1.2, { angle: [-4, 5, -4] }));
/**
 * The arm a second time, without a place of its own: it lies inside the mask below, which cuts it
 * off at the edges.
 */
const guishou_ani = picture('guishou_ani', art.ghostArm());
/** Ends at the right edge of the screen, out of which the arm comes. */
const guishouMask = node(
  'guishouMask',
  at(0, 110, { width: 292, height: 260, anchorX: 0.137, anchorY: 0.7, active: false }),
  component(Mask),
  guishou_ani,
);

// --- who catches what, and who gets how far --------------------------------------------------------------------------------

const dog = piece(
  200,
  '小狗',
  art.dog.bust('happy', 58),
  art.dog.whole('happy', 'holding'),
  standing(128, -112, 0.68),
  { motion: breathing },
  mouths[1],
);
/** Both hands of somebody who holds something, from the soles. */
const HANDS = { x: 0, y: 108 } as const;
/**
 * The butt goes where the dog's hands are: 108 above the soles, times 0.68, is about 73, which
 * puts it at y -39. The arms are drawn once more over the rod, moved down by the same 73 so that
 * they meet the body; without them the rod would lie on top of the hands.
 */
const rod = piece(
  210,
  '鱼竿',
  icon('fishing-pole', 56),
  art.rod(),
  at(128, -112 + HANDS.y * 0.68, art.BUTT),
  { after: [200], motion: [1.6, { angle: [-1.5, 1.5, -1.5] }] },
  picture('arms', art.dog.arms('holding'), at(0, -HANDS.y * 0.68, { anchorY: 0, scale: 0.68 })),
);
const pail = piece(211, '水桶', art.pail().sized(54), art.pail(), standing(258, -112, 0.82), { after: [200] });

const bear = piece(
  300,
  '小熊',
  art.bear.bust('happy', 58),
  art.bear.whole('happy', 'waving'),
  standing(-242, -46, 0.68),
  { motion: breathing },
  mouths[2],
);
const boat = piece(310, '小船', art.boat().sized(84), art.boat(), at(90, -104), { after: [300], motion: [2, { y: [0, 6, 0] }] });

const monkey = piece(400, '小猴', art.monkey.bust('delighted', 58), art.monkey.whole('happy', 'holding'), standing(-10, -160, 0.72), {
  motion: rocking,
  empty: PALE,
});
/**
 * Shared by the four instruments. They wait for the monkey but not for one another, so they can
 * come in any order.
 */
const played = { after: [400], empty: PALE } as const;
/**
 * The instruments have the same places here as in the finished concert, where they only move
 * faster. Whoever shifts one has to shift it there too.
 */
const guitar = piece(410, '吉他', icon('guitar', 56), icon('guitar', 136), at(4, -86, { angle: 14 }), {
  ...played,
  motion: [0.5, { angle: [-5, 5, -5] }],
});
const drum = piece(411, '鼓', icon('drum', 56), icon('drum', 124), at(-166, -106), { ...played, motion: [0.5, { scaleY: [1, 0.9, 1] }] });
const trumpet = piece(412, '小号', icon('trumpet', 56), icon('trumpet', 104), at(-72, 24, { scaleX: -1 }), {
  ...played,
  motion: [0.8, { angle: [-8, 8, -8] }],
});
const piano = piece(413, '钢琴', art.piano().sized(58), art.piano(), at(196, -72, { scale: 0.96 }), {
  ...played,
  motion: [0.5, { scaleY: [1, 1.03, 1] }],
});

// --- the finished pictures ------------------------------------------------------------------------------------------------

/** Somebody calls from there; the bubble hangs over to where there is room. */
const call = (i: number, place: Place, tail = 0.5): NodeDef => {
  const words = calls[i] as string;
  // The tail is a fraction of the bubble's width and also its anchor, so the place given is where
  // the tail points and the pulse grows from there. The words are moved back to the middle: with a
  // width of 200 and a tail at 0.7 they go to x -40.
  const bubble = art.call(words, tail);
  return picture(
    'call',
    bubble,
    { anchorX: tail, anchorY: 0, ...place },
    text('words', words, 34, at(bubble.width * (0.5 - tail), 57)),
    forever(0.9, { scale: [1, 1.06, 1] }),
  );
};
/** Everything in it is placed as in the scene itself. */
const comp = (...contents: readonly (NodeDef | NodeDef[])[]): NodeDef =>
  node('comp', at(0, art.PAGE.y, { width: art.PAGE.width, height: art.PAGE.height }), node('inside', at(0, -art.PAGE.y), ...contents));
/**
 * Each note takes 0.3 seconds longer than the one before, so they do not rise and fall together.
 */
const notes = (...places: readonly Place[]): NodeDef[] =>
  places.map((place, i) => picture(`note${i}`, musicMark(54), place, forever(1.5 + i * 0.3, { y: [0, 26, 0], angle: [-12, 12, -12] })));

const page = (shown: Picture) => picture('page', shown, at(0, art.PAGE.y));

/**
 * The hand is measured from the middle of the figure, but the figure stands on its soles, hence
 * the half height that is added. The slipper is drawn before her, so that her hand closes over it.
 */
const slipperAt = art.mother.handAt('pointingUp', 'right');
const mother = comp(
  page(art.litRoom()),
  picture('light', ceilingLamp().sized(130), at(28, 276), forever(2, { angle: [-4, 4, -4] })),
  picture('television', oldTelevision().sized(198), at(222, 83)),
  picture('ghost', ghost.bust('crying', 136), at(200, 92), forever(...trembling)),
  picture('hero', art.hero.whole('crying', 'carrying'), standing(-206, -116, 0.66), forever(...trembling), singers[0]),
  picture('kitten', art.kitten.bust('sleeping', 84), at(-206, -20), forever(...breathing)),
  node(
    'mother',
    standing(-30, -160, 0.74),
    forever(0.5, { angle: [-3, 4, -3] }),
    picture('slipper', icon('thong-sandal', 104), at(slipperAt.x + 8, slipperAt.y + FIGURE.height / 2 + 34, { angle: -20 })),
    picture('herself', art.mother.whole('furious', 'pointingUp'), { anchorY: 0 }),
  ),
  call(0, at(10, 132), 0.7),
);
/**
 * The group is scaled to 0.68 as a whole, so the rod gets 1 / 0.68 to keep its own size. Dog, rod
 * and arms must stay in this order, or the hands would not hold it.
 */
const catch_ = comp(
  page(art.pond()),
  node(
    'fishing',
    standing(78, -112, 0.68),
    forever(...rocking),
    picture('dog', art.dog.whole('shocked', 'holding'), { anchorY: 0 }, singers[1]),
    picture('rod', art.rod(), { ...HANDS, ...art.BUTT, scale: 1 / 0.68 }, forever(1, { angle: [-4, 4, -4] })),
    picture('arms', art.dog.arms('holding'), { anchorY: 0 }),
  ),
  picture('soup', art.soup(), standing(222, -134, 0.9), forever(1.2, { scaleY: [1, 1.04, 1] })),
  picture('fish', icon('fish', 62), at(-250, -66), forever(1.4, { y: [0, 62, 0], angle: [-30, 40, -30] })),
  call(1, at(232, 66), 0.8),
);
/**
 * The group stands where the boat was placed during play, and its parts are counted from there.
 * The bear comes before the boat, which hides his lower part, and the oar lies between the boat
 * and his second pair of arms.
 */
const voyage = comp(
  page(art.river()),
  // From the post to the bow, which covers its end.
  picture('rope', art.rope(), at(-172, 16, { anchorX: 0.04, angle: -41 }), forever(0.9, { scaleX: [1, 1.05, 1] })),
  node(
    'rowing',
    at(90, -104),
    forever(0.9, { x: [0, 9, 0], angle: [-2, 2, -2] }),
    picture('bear', art.bear.whole('hurt', 'holding'), at(0, -30, { anchorY: 0, scale: 0.68 }), singers[2]),
    picture('sweat', icon('sweat-droplets', 50), at(74, 160)),
    picture('boat', art.boat()),
    picture('oar', art.oar(), at(12, -30 + HANDS.y * 0.68, { anchorY: 0.84, angle: 34 }), forever(0.9, { angle: [-16, 16, -16] })),
    picture('arms', art.bear.arms('holding'), at(0, -30, { anchorY: 0, scale: 0.68 })),
  ),
  picture('snail', icon('snail', 70), at(-250, -12, { scaleX: -1 }), forever(6, { x: [0, 74, 0], scaleX: [1, 1, 1] })),
  call(2, at(-222, 24), 0.2),
);
const concert = comp(
  page(art.shutUp()),
  picture('monkey', art.monkey.whole('delighted', 'holding'), standing(-10, -160, 0.72), forever(0.5, { angle: [-6, 6, -6] }), singers[3]),
  picture('guitar', icon('guitar', 136), at(4, -86, { angle: 14 }), forever(0.25, { angle: [-7, 7, -7] })),
  picture('drum', icon('drum', 124), at(-166, -106), forever(0.25, { scaleY: [1, 0.86, 1] })),
  picture('trumpet', icon('trumpet', 104), at(-72, 24, { scaleX: -1 }), forever(0.5, { angle: [-14, 14, -14], scale: [1, 1.15, 1] })),
  picture('piano', art.piano(), at(196, -72, { scale: 0.96 }), forever(0.25, { y: [0, 7, 0] })),
  notes(at(-214, 60), at(118, 72), at(236, 110)),
  call(3, at(-10, 108)),
);

/**
 * Later children cover earlier ones: background, empty places, placed things, extras, and on top
 * the finished picture. The scenes lie 720 apart, from x -1440 for the first to 720 for the last.
 */
const scene = (i: number, background: Picture, pieces: readonly Piece[], comp: NodeDef, ...more: readonly NodeDef[]): NodeDef =>
  node(
    `scene${i}`,
    at(720 * i - 1440, 0),
    page(background),
    pieces.map(({ target }) => target),
    pieces.map(({ placed }) => placed),
    ...more,
    comp,
  );
/**
 * The order within a list is the depth, not the order of play: the television is behind the hero
 * although it comes after him.
 */
const acts = [
  scene(0, art.darkRoom(), [television, kitten, hero, lamp], mother, qiange_xiadao, ykq, guishouMask, guishou, ombrin),
  scene(1, art.pond(), [dog, rod, pail], catch_),
  scene(2, art.river(), [bear, boat], voyage),
  scene(3, art.listening(), [monkey, piano, drum, guitar, trumpet], concert),
];
/**
 * Starting at 1440 cancels the -1440 of the first scene, which is thus in the middle; every 720
 * less brings up the next one.
 */
const scenes = node('scenes', at(1440, 0), acts);

/**
 * Off at first, so the strip is not clipped until it is switched on. This component, not the node
 * around it, is what the level gets under the name "showNodeMask".
 */
const windowMask = component(Mask, { enabled: false });
/** A window onto the strip, which lies in it as if there was none. */
const showNodeMask = node(
  'showNodeMask',
  { ...art.WINDOW, anchorY: 0.5 - art.PAGE.y / art.WINDOW.height },
  windowMask,
  component(ShowTapOnRect),
  scenes,
);

// --- the board with the words -----------------------------------------------------------------------------------------------

const LETTERS = 42;
const wordDataArr = song.map(([promise, end]) => ({ word_1: `${promise}，……`, word_2: `${promise}，${end}`, durTime: sound.SUNG }));
const [opening] = wordDataArr;
/**
 * Measured once from the first line and good for all, since each has seven letters, a comma and
 * seven letters.
 */
const lineWidth = textWidth(opening?.word_2 ?? '', LETTERS);
const words = (name: string, said: string | undefined, place: Place): NodeDef => text(name, said ?? '', LETTERS, { anchorX: 0, ...place });
const word_1 = words('word_1', opening?.word_1, { color: 0xf0d8e6 });
const word_2 = words('word_2', opening?.word_2, { color: 0xffffff, opacity: 0 });
const word_3 = words('word_3', opening?.word_2, { color: 0xffd23e });
/**
 * The yellow words lie in a mask of width 0 and are not seen. Widened up to the width of the line,
 * it uncovers them from the left, letter by letter, over the white ones.
 */
const sung = node('sung', { anchorX: 0, width: 0, height: 64 }, component(Mask), word_3);
const board = node('board', at(-lineWidth / 2, -217), word_1, word_2, sung);

// --- the trays --------------------------------------------------------------------------------------------------------------

/** What each of them has to say when it is in its place, by its id. */
const voices: Readonly<Record<number, Sound>> = {
  100: fx.laugh(0.8, 150),
  101: fx.cat(0.7),
  110: sound.snowstorm(),
  111: fx.click(),
  200: fx.dog(),
  210: fx.whoosh(),
  211: fx.drop(),
  300: sound.growl(),
  310: fx.splash(),
  400: sound.chatter(),
  410: sound.strum(),
  411: fx.drum(),
  412: fx.trumpet(0.8),
  413: sound.keys(),
};
/**
 * Empty, and last among the nodes of the template, so whatever is put into it lies above trays and
 * scenes.
 */
const iconMoveNode = node('iconMoveNode', {});
/**
 * For the twelve dots behind the finger, which shrink from 34 to 12 and fade from 220 to 33.
 */
const spark = (size: number): Picture => drawing(40, 40, dot(20, 20, 18, '#fff3a8')).sized(size);

const VIEW = { width: 656, height: 96 } as const;
/** So wide that the last one to be seen is cut in half: there are more. */
const CARD = 94;

/**
 * Makes one tray: its box, the view that clips the cards, and the row of cards. The box is handed
 * back apart from the view because it is not clipped and has to be drawn before it.
 */
function tray(kind: 'role' | 'prop', name: string, colour: string, y: number, pieces: readonly Piece[]) {
  // The items know their view, and the view its items.
  const sc: ComponentDef<ScrollView> = component(ScrollView, {
    // A getter, because the row is declared only further down and its cards need this component
    // first. Reading it before the row exists would throw.
    get content(): NodeDef {
      return row;
    },
    horizontal: true,
    vertical: false,
    cancelsInner: false,
  });
  const row = node(
    `layout_${kind}`,
    { anchorX: 0, x: -VIEW.width / 2 },
    component(Layout, { gapX: 6, padding: 2 }),
    pieces.map(({ id, icon, name, after = [], target, placed }) =>
      node(
        `item_${kind}_${id}`,
        { width: CARD, height: 92, anchorY: 0.59 },
        component(Item_228_1, { sc, eventId: id, preEventIdArr: after, targetNode: target, compShowNodeArr: [placed], compHideNodeArr: [target] }),
        picture('card', field(CARD, 92, '#fff6e4', 16), { anchorY: 0.59 }),
        text('caption', name, 20, at(0, -41)),
        picture('icon', icon),
      ),
    ),
  );
  const view = node(`tray_${kind}`, { ...VIEW, x: 20, y }, sc, component(Mask), row);
  const box = picture(`box_${kind}`, art.tray(colour), at(0, y - 3), text('name', [...name].join('\n'), 24, at(-334, 3, { color: 0xfff6e4 })));
  return { box, view, row, sc };
}
const roles = tray('role', '演员', '#e0607a', ROLES, [hero, kitten, dog, bear, monkey]);
/**
 * Scenes are mixed here: the rod of the second is followed by the drum of the fourth. Nine cards
 * need about 900, more than the 656 of the view, so this tray scrolls, while the five actors fit.
 * A piece missing from both trays would leave an empty place that nothing can fill.
 */
const props = tray('prop', '道具', '#e08a3c', PROPS, [television, lamp, rod, drum, boat, pail, piano, guitar, trumpet]);

// --- the first steps, and the last one ------------------------------------------------------------------------------------------

const finger = node(
  'finger',
  { active: false },
  node(
    'streak',
    {},
    component(MotionStreak),
    Array.from({ length: 12 }, (_, i) => picture(`dot${i}`, spark(34 - i * 2), { opacity: 220 - i * 17 })),
  ),
  pointer('hand', {}),
);
const guideNode = node(
  'guideNode',
  {},
  node(
    'maskNode',
    { active: false },
    block('cover', 0x2a1430, 712, 112, at(0, PROPS - 3, { opacity: 190 })),
    outlined('first', '先把演员拖上台', 36, at(0, PROPS)),
  ),
  picture('tips', counterPlate(430, 56), at(-40, 392), outlined('words', '拖动道具完成剩下步骤', 34)),
  finger,
);

/** To the left, beside the tick. */
const bow = node(
  'bow',
  { active: false },
  [
    art.hero.whole('kissing', 'waving'),
    art.dog.whole('delighted', 'cheering'),
    art.monkey.whole('kissing', 'cheering'),
    art.bear.whole('delighted', 'cheering'),
    art.kitten.whole('happy', 'cheering'),
  ].map((who, i) => picture(`star${i}`, who, standing(i * 110 - 280, -496, 0.56), forever(0.7 + (i % 2) * 0.15, { y: [0, 22, 0] }))),
  confettiRain(),
);

/**
 * The order of the nodes is the order of drawing: the proscenium covers the edges of the scenes,
 * and the hints lie over the trays. The songs become "228-s01" to "228-s04" by their scenes, and
 * each piece's sound is named after its number. Listed for later is what the first scene can be
 * played without: its own finished picture, the other three scenes and the bow.
 */
export default template('228_lv_1', LC_228_1, {
  music: false,
  lines,
  bubbles: [at(-112, 134, { width: 270 }), at(128, 150, { width: 230 }), at(-236, 212, { width: 230 }), at(-112, 150, { width: 270 })],
  speakers: ['man', 'animal', 'animal'],
  mouths,
  sounds: [
    foundWord,
    clip('228-err', fx.wrong()),
    clip('228-ghost', fx.ghost(1.8)),
    clip('228-fear', fx.scream()),
    ...[sound.man, sound.dog, sound.bear, sound.monkey].map((sing, i) => clip(`228-s0${i + 1}`, sing())),
    ...Object.entries(voices).map(([id, voice]) => clip(`228-${id}`, voice)),
  ],
  nodes: [
    picture('hall', art.backdrop()),
    showNodeMask,
    picture('proscenium', art.proscenium(), at(0, 95)),
    board,
    [roles, props].flatMap(({ box, view }) => [box, view]),
    bow,
    guideNode,
    iconMoveNode,
  ],
  later: [mother, ...acts.slice(1), bow],
  props: {
    scenes,
    showNodeMask: windowMask,
    layout_role: roles.row,
    layout_prop: props.row,
    trays: [roles.sc, props.sc],
    iconMoveNode,
    word_1: labelOf(word_1),
    word_2: labelOf(word_2),
    word_3: labelOf(word_3),
    sung,
    lineWidth,
    wordDataArr,
    qiangge: hero.placed,
    qiange_xiadao,
    ykq,
    guishou,
    ombrin,
    guishouMask,
    guishou_ani,
    singers,
    bow,
  },
});

export { help } from './help';
