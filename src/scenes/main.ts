/*
 * Joins the screens of the game into one template, under one Canvas, with the layers that they
 * share: counters, the curtain for waiting, flying rewards and tips, and the ring at a tap. The
 * counters are made here because they stand in the bar at the top and are also the targets of what
 * `FloatManager` lets fly. Depth follows the order of the children, unless a `z` overrides it.
 */
import { courier } from '../art/cast';
import { drape } from '../art/drapes';
import { icon } from '../art/icon';
import { labelOf, outlined, picture } from '../art/nodes';
import { field, ring, track, trackFill } from '../art/panels';
import { forever } from '../art/things/moving';
import { Align, at, component, makeTemplate, node, type Picture, Sprite } from '../engine';
import { energyCounter, goldCounter, hintCounter } from '../script/layer/counterNodes';
import { Blocker } from '../script/layer/kit';
import { TapLayer } from '../script/layer/TapLayer';
import { WaitingLayer } from '../script/layer/waiting';
import { FloatManager } from '../script/manager/FloatManager';
import { fullScreen } from './fullScreen';
import { listScreen } from './list';
import { modeScreen } from './modes';
import { airspace, playScreen } from './play';
import { titleScreen } from './title';

const gold = goldCounter(at(-262, 0));
const energy = energyCounter(at(0, 0));
const hints = hintCounter(at(262, 0));
const counters = node('bars', { width: 756, height: 76 }, component(Align, { right: 20, top: 48 }), gold, energy, hints);

/**
 * 628 in a track of 640 leaves a rim of 6 at either end.
 */
const fill = component(Sprite, { picture: trackFill(628), fill: 'horizontal' });
const tips = outlined('lbl_tips', '资源加载中...', 54, at(0, -250), { align: 'center' });
/**
 * Each half is anchored at its outer edge: the left one runs from -540 to 0, the right one from
 * 540 back to 0, so they meet in the middle and a change of width would draw them to the sides.
 * Their 2800 leave room for screens longer than 1920.
 */
const halves = (['left', 'right'] as const).map((side) =>
  picture(side, drape(540, 2800, side, 0, 6), at(side === 'left' ? -540 : 540, 0, { anchorX: side === 'left' ? 0 : 1 })),
);
/** Hurries to the stage. */
const runner = node(
  'runner',
  at(0, -110),
  [courier.whole('talking', 'walking1'), courier.whole('talking', 'walking2')].map((shown, i) =>
    picture(
      'step',
      shown.sized(300),
      { anchorY: 0.02 },
      forever(0.44, { opacity: i ? [0, 0, 255, 255] : [255, 255, 0, 0] }, { times: [0, 0.499, 0.5, 1] }),
    ),
  ),
);
/**
 * Far larger than the stage of 1080 by 1920, so that it also covers what a longer or wider screen
 * shows beyond it.
 */
const stop = node('blocker', { width: 6000, height: 6000 }, component(Blocker));
/**
 * The blocker comes first and lies under the curtain, the runner and the bar, which are drawn over
 * it in this order.
 */
const waiting = node(
  'WaitingUI',
  { active: false },
  fullScreen(),
  component(WaitingLayer, { fillSprite: fill, lbl_tips: labelOf(tips), blocker: stop, halves }),
  stop,
  halves,
  runner,
  picture('track', track(640), at(0, -150), node('fill', {}, fill)),
  tips,
);

/**
 * A template, not a node, since several of a kind may be in the air at once.
 */
const flying = (name: string, shown: Picture) => makeTemplate(name, picture(name, shown));
const tip = makeTemplate(
  'tip',
  node(
    'tip',
    // Coins that fly at the same time stay behind the words.
    { anchorY: 0, z: 1 },
    node('di', { height: 110, color: 0x2a1c14, opacity: 190 }, component(Sprite, { picture: field(600, 110, '#ffffff', 55) })),
    outlined('lbl', ' ', 54),
  ),
);
/**
 * Two holders, so that tips and icons stay apart: the one for tips is added last and lies above.
 */
const tipsNode = node('tipsNode', {});
const iconNode = node('iconNode', {});
const float = node(
  'FloatManager',
  // Between the counters and whatever is read: popups begin below.
  { width: 0, height: 0 },
  component(Align, { top: 225 }),
  component(FloatManager, {
    tipsNode,
    iconNode,
    targetNode_gold: gold,
    targetNode_energy: energy,
    targetNode_freehint: hints,
    pre_tips: tip,
    pre_gold: flying('gold', icon('coin', 92)),
    pre_energy: flying('energy', icon('high-voltage', 92)),
    pre_freehint: flying('hint', icon('light-bulb', 92)),
    freehintbar: [hints, hints],
  }),
  iconNode,
  tipsNode,
);

/**
 * `waiting` is copied with `z` 1, which lifts it over the screens and counters; spreading its
 * `place` keeps it inactive at first. Tips and the tap ring have 2, so they show even over the
 * closed curtain.
 */
const screens = node(
  'main',
  {},
  fullScreen(),
  node(
    'Canvas',
    {},
    fullScreen(),
    titleScreen,
    modeScreen,
    listScreen,
    playScreen,
    counters,
    airspace,
    { ...waiting, place: { ...waiting.place, z: 1 } },
    { ...float, place: { z: 2 } },
    node('TapLayer', { z: 2 }, component(TapLayer, { tapSf: ring() })),
  ),
);

/** All screens of the game. They find each other by these names; what comes later is drawn above. */
export default { ...makeTemplate('main', screens), later: [modeScreen, listScreen, playScreen] };
