/*
 * Builds the node tree of the level and hands it to the controller together with the lines, the
 * bubbles and the guide. The controller finds nodes by the names given here, such as 'look',
 * 'kept4' or 'exercise', so a renamed node must be renamed there too. The two girls stand in
 * scenes of their own, left and right, while the opening and the ending are hidden nodes that the
 * controller switches on.
 */
import { icon } from '../../art/icon';
import { heartMark, sleepMark } from '../../art/marks';
import { picture, text } from '../../art/nodes';
import { card } from '../../art/panels';
import { beating, confettiRain, forever } from '../../art/things/moving';
import { at, type NodeDef, node, type Picture } from '../../engine';
import { template } from '../toolkit/frame';
import { choice } from '../toolkit/scene';
import * as art from './art';
import { lines } from './lines';
import { lv516_27_LevelCtrl } from './lv516_27_LevelCtrl';

const hidden = { active: false } as const;
const SIZE = 0.92;
/**
 * Height of a figure's middle above its feet, 186 * 0.92 = 171.12. It follows SIZE, so figures
 * stay on the ground when they are resized.
 */
const STANDS = 186 * SIZE;
const FEET = -262;

/**
 * The first look is the one shown at the start; the controller switches to others by name, so its
 * looks table may use only names from this list.
 */
const girl = (name: string, looks: readonly (readonly [string, Picture])[]): NodeDef =>
  node(
    name,
    {},
    choice('look', at(0, STANDS, { scale: SIZE }), 0, ...looks.map(([look, shown]) => picture(look, shown))),
    node('rect', at(0, 150, { width: 190, height: 310 })),
  );
/**
 * Stands in for a girl while she is active at something. It has the same place and scale as her
 * looks, so that the swap in away() does not make her jump.
 */
const busy = (name: string, who: Picture, thing: NodeDef): NodeDef =>
  node(name, at(0, STANDS, { scale: SIZE, ...hidden }), picture('she', who, {}, forever(0.4, { y: [0, 14, 0] })), thing);

const role1Node = girl('role1Node', art.heroines());
const leftScene = node(
  'leftScene',
  at(-182, FEET),
  picture('kept4', icon('books', 84), at(-120, 24, hidden)),
  role1Node,
  busy('exercise', art.hooping(), picture('hoop', art.hoop(), at(0, -60), forever(0.5, { x: [-14, 14, -14], angle: [-6, 6, -6] }))),
);
const role2Node = girl('role2Node', art.rivals());
/**
 * The numbers in kept3 and kept5 are the steps at which the rival gets these things. The man waits
 * hidden at x 330, from where toandfro() moves him to 90.
 */
const rightScene = node(
  'rightScene',
  at(182, FEET),
  picture('kept3', art.sun(), at(110, 620, hidden), forever(6, { angle: [0, 360] })),
  picture('kept5', icon('love-letter', 60), at(124, 20, hidden)),
  picture('man', art.date.whole('happy', 'offering'), at(330, STANDS, { scale: SIZE, ...hidden })),
  role2Node,
  busy('jump', art.skipping(), picture('rope', art.rope(), {}, forever(0.4, { scaleX: [1, 0.1, 1] }))),
);

/**
 * Pairs of picture and name. The names and items_sp both come from this list, so a thing keeps one
 * index in both, and that index must also fit roleData.
 */
const gifts = art.gifts();
const items = node('items', at(0, -386));
/**
 * Starts at -1, which shows no name until a thing is offered.
 */
const names = choice('names', at(0, -448), -1, ...gifts.map(([, name]) => text(name, name, 28)));

/**
 * Both girls use the names 'own' and 'changed', so one loop in StartAnim() can switch them
 * together.
 */
const changing = (before: Picture, after: Picture) => choice('face', {}, 0, picture('own', before), picture('changed', after));
/**
 * The swap itself: the thief has this skin and these freckles before it, the sleeper after it.
 */
const plain = { skin: '#ee8d70', extras: ['freckles'] } as const;
const startScene = node(
  'startScene',
  hidden,
  picture('lesson', art.lesson()),
  art.mates.map((mate, i) =>
    picture(`mate${i}`, mate.whole(i ? 'talking' : 'shocked', i ? 'pointingRight' : 'gasping'), at(-280 + i * 106, -40, { scale: 0.66 })),
  ),
  node(
    'sleeper',
    at(170, -150, { scale: 0.95 }),
    changing(art.heroine.whole('sleeping', 'sitting'), art.heroine.with(plain).whole('sleeping', 'sitting')),
    picture('zzz', sleepMark(80), at(70, 150), forever(1.6, { opacity: [0, 255, 0], y: [0, 16] })),
  ),
  picture('desk', art.desk(), at(170, -290)),
  node(
    'thief',
    at(-30, -120, { scale: 0.95 }),
    changing(art.rival.with(plain).whole('furious'), art.rival.whole('delighted')),
    picture('hand', icon('raised-hand', 60), at(64, 16, { anchorX: 0 })),
  ),
  picture('pats', icon('collision', 90), at(110, 0, hidden)),
);

/**
 * Reuses a look from the girl's own list, found by name. The name must exist there: otherwise
 * find() gives undefined and reading its picture throws while the template is being built.
 */
const she = (name: string, looks: readonly (readonly [string, Picture])[], look: string, x: number, y = -130) =>
  picture(name, (looks.find(([of]) => of === look) as readonly [string, Picture])[1], at(x, y), forever(1.2, { scaleY: [1, 1.02, 1] }));
/**
 * The child names 'won' and 'lost' are what gameEnds() and onLost() ask for. Each shows the girls
 * in fixed looks, whatever they wore last.
 */
const end = node(
  'end',
  hidden,
  picture('ballroom', art.ballroom()),
  choice(
    'scene',
    {},
    0,
    node(
      'won',
      {},
      picture('prince', art.prince.whole('happy', 'offering'), at(20, -110)),
      she('heroine', art.heroines(), 'lovely', -160),
      she('rival', art.rivals(), 'round', 230, -170),
      picture('heart', heartMark(56), at(-70, 66), beating()),
      ...confettiRain(),
    ),
    node(
      'lost',
      {},
      she('heroine', art.heroines(), 'plain', -180),
      she('rival', art.rivals(), 'gown', 170),
      picture('crown', icon('crown', 90), at(170, 50), beating()),
    ),
  ),
);

/**
 * The keys in props are the field names that the controller declares, and the seven bubbles and
 * seven speakers pair up by index.
 */
export default template('516_lv_27', lv516_27_LevelCtrl, {
  lines,
  bubbles: [
    at(-180, 110, { width: 330 }),
    at(-20, 90, { width: 330 }),
    at(-182, 90, { width: 320 }),
    at(182, 90, { width: 320 }),
    at(-170, 80, { width: 330 }),
    at(200, 108, { width: 300 }),
    at(20, 110, { width: 330 }),
  ],
  speakers: ['man', 'woman', 'woman', 'woman', 'woman', 'woman', 'man'],
  guide: { from: { x: 10, y: -400 }, to: { x: -180, y: -90 }, hint: '这件东西该给谁？', hintAt: { x: 0, y: 330 } },
  later: [end],
  nodes: [picture('rooms', art.dressingRooms()), leftScene, rightScene, picture('tray', card(170, 176), at(0, -400)), names, items, end, startScene],
  props: {
    startScene,
    leftScene,
    rightScene,
    role1Node,
    role2Node,
    items,
    items_sp: gifts.map(([shown]) => shown.fitted(96)),
    names,
    end,
  },
});
