/*
 * Builds the title screen as one tree of node definitions. The buttons, the cast and the corner
 * spots are made first as constants, then put together in `titleScreen`, whose children run from
 * the hall at the back to the buttons in front. The start, setting and sign definitions are used
 * twice, as children of the tree and as fields of `PreStartUI`, so both places must keep naming
 * the same constants. The curtain's halves shrink in `scaleX` towards their outer edges and so
 * uncover the cast.
 */
import { boy, bride, grandmother, thief } from '../art/cast';
import { alien, bear } from '../art/creatures';
import { icon } from '../art/icon';
import { ideaMark } from '../art/marks';
import { outlined, picture } from '../art/nodes';
import type { Person } from '../art/people';
import { forever } from '../art/things/moving';
import { Align, at, Clips, component, type NodeDef, node } from '../engine';
import { Node_effects } from '../script/common/Node_effects';
import { ToolUtils } from '../script/common/ToolUtils';
import { UIAni_Breathe } from '../script/common/UIAni_Breathe';
import { UIAni_move } from '../script/common/UIAni_move';
import { button, iconButton } from '../script/layer/kit';
import { PreStartUI } from '../script/layer/PreStartUI';
import { fullScreen } from './fullScreen';
import { hall, houseCurtain, playhouse } from './playhouse';

const start = button('btn_start', '开始游戏', at(0, -560), { width: 560, size: 74 }, component(UIAni_Breathe));
/**
 * Returns a copy with the slide added after the button's own components; the definition passed in
 * stays as it was.
 */
const slidingIn = (effectType: UIAni_move['effectType'], button: NodeDef): NodeDef => ({
  ...button,
  components: [...button.components, component(UIAni_move, { effectType, distance: 300 })],
});
const setting = slidingIn('left', iconButton('btn_setting', icon('gear', 84), {}, 'white', 150));
const sign = slidingIn('rigjt', iconButton('btn_sign', icon('spiral-calendar', 84), {}, 'white', 150));
/**
 * Spread into both holders, so the two side buttons keep one height. `Align` places the holder,
 * while the slide belongs to the button inside it.
 */
const corner = { bottom: 60 };

/**
 * The anchor lies almost at the feet, so the stretch to 1.03 goes upwards and the figure keeps its
 * footing. Lengths differ between figures, which keeps them out of step.
 */
const player = (name: string, shown: Person, [mood, pose]: Parameters<Person['whole']>, x: number, y: number, length: number) =>
  picture(name, shown.whole(mood, pose).sized(340), at(x, y, { anchorY: 0.02 }), forever(length, { scaleY: [1, 1.03, 1] }, { easing: 'smooth' }));
/**
 * Positions count from the group's own: the boy at −30 stands at −350 − 30 = −380 on the screen.
 * The back row comes first, so the front row covers it.
 */
const cast = node(
  'cast',
  at(0, -350),
  player('alien', alien, ['happy', 'waving'], -330, 120, 2.3),
  player('bride', bride, ['shy', 'holding'], -95, 165, 2.9),
  player('thief', thief, ['suspicious', 'walking1'], 140, 160, 2.1),
  player('bear', bear, ['delighted', 'cheering'], 330, 120, 2.6),
  player('grandmother', grandmother, ['smug', 'handsOnHips'], -215, 0, 3.1),
  player('boy', boy, ['talking', 'pointingUp'], 0, -30, 1.9),
  picture('idea', ideaMark(100), at(84, 262), forever(1.6, { scale: [1, 1.2, 1] }, { easing: 'smooth' })),
);

/** Four spots that nobody would touch by chance, and what they bring to light. */
const target = (name: string, edges: Parameters<typeof component<Align>>[1]) => node(name, { width: 56, height: 56 }, component(Align, edges ?? {}));
/**
 * Two edges at 0 hold each spot in its corner whatever the screen's shape. The version line begins
 * inactive.
 */
const corners = node(
  'tools',
  {},
  component(ToolUtils),
  target('leftup', { left: 0, top: 0 }),
  target('rightup', { right: 0, top: 0 }),
  target('leftdown', { left: 0, bottom: 0 }),
  target('rightdown', { right: 0, bottom: 0 }),
  outlined('version', '歪点子剧场 0.1', 44, at(0, -840, { active: false })),
);

/** The first thing that anyone sees. */
export const titleScreen = node(
  'PreStartUI',
  {},
  fullScreen(),
  component(Node_effects),
  component(PreStartUI, { btn_start: start, btn_setting: setting, btn_sign: sign }),
  hall,
  corners,
  cast,
  houseCurtain(() =>
    component(Clips, {
      playOnLoad: true,
      clips: [{ name: 'open', length: 1.2, tracks: [{ key: 'scaleX', values: [1, 1, 0], times: [0, 0.2, 1], easing: 'smooth' }] }],
    }),
  ),
  playhouse,
  outlined('line', '每一关，都有意想不到的答案', 50, at(0, 338)),
  start,
  node('left', { width: 150, height: 150 }, component(Align, { left: 60, ...corner }), setting),
  node('right', { width: 150, height: 150 }, component(Align, { right: 60, ...corner }), sign),
);
