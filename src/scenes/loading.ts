/*
 * Builds the scene that is shown while the game loads: a playhouse with its curtain closed, four
 * pairs of tapping shoes and a progress bar. `Loading` gets the bar's sprite and the label of the
 * tips, the same objects that stand in the tree, so what it sets on them shows.
 */
import { box, drawing } from '../art/drawing';
import { labelOf, outlined, picture } from '../art/nodes';
import { darker } from '../art/palette';
import { track, trackFill } from '../art/panels';
import { at, Clips, component, makeTemplate, node, Sprite } from '../engine';
import { AndroidStart } from '../script/layer/AndroidStart';
import { Loading } from '../script/layer/Loading';
import { fullScreen } from './fullScreen';
import { hall, houseCurtain, playhouse } from './playhouse';

/**
 * 708 in a track of 720 leaves a rim of 6 at either end.
 */
const fill = component(Sprite, { picture: trackFill(708), fill: 'horizontal' });
const tips = outlined('lbl_tips', '资源加载中...', 46, at(0, -72));
/** Somebody waits behind the curtain: all that shows are the shoes. */
const shoes = (colour: string, x: number, pace: number) =>
  [-1, 1].map((side) =>
    picture(
      'shoe',
      drawing(76, 44, box(4, 14, 68, 26, 13, colour) + box(0, 34, 76, 10, 5, darker(colour))),
      at(x + side * 42, -438),
      component(Clips, {
        playOnLoad: true,
        clips: [{ name: 'tap', length: pace, loop: true, tracks: [{ key: 'y', values: side < 0 ? [0, 14, 0, 0, 0] : [0, 0, 0, 14, 0] }] }],
      }),
    ),
  );

/**
 * Order is depth here: the shoes come after the hall but before the curtain, which therefore hangs
 * in front of them. Their different paces keep the four from tapping in step.
 */
export default makeTemplate(
  'loading',
  node(
    'loading',
    {},
    fullScreen(),
    node(
      'Canvas',
      {},
      fullScreen(),
      component(AndroidStart),
      component(Loading, { fillSprite: fill, lbl_tips: labelOf(tips) }),
      hall,
      shoes('#4a4f66', -330, 1.1),
      shoes('#ffffff', -110, 0.8),
      shoes('#a86fb8', 120, 1.4),
      shoes('#b9793f', 340, 0.9),
      houseCurtain(),
      playhouse,
      picture('track', track(720), at(0, -560), node('fill', {}, fill), tips),
    ),
  ),
);
