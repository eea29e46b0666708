import { icon } from '../art/icon';
import { daySky, hills } from '../art/meadow';
import { outlined, picture, text } from '../art/nodes';
import { Align, at, Clips, component, type DefOf, node, Sprite, type Track } from '../engine';
import { Node_effects } from '../script/common/Node_effects';
import { ToolUtils } from '../script/common/ToolUtils';
import { UIAni_Breathe } from '../script/common/UIAni_Breathe';
import { button, iconButton } from '../script/layer/kit';
import { PreStartUI } from '../script/layer/PreStartUI';
import { fullScreen } from './fullScreen';

/** A motion that goes on for ever. */
const swaying = (length: number, ...tracks: readonly DefOf<Track>[]) =>
  component(Clips, { playOnLoad: true, clips: [{ name: 'sway', length, loop: true, tracks }] });

const start = button('btn_start', '开始游戏', at(0, -480), { width: 560, size: 74 }, component(UIAni_Breathe));
const setting = iconButton('btn_setting', icon('gear', 84), {}, 'white', 150);
const sign = iconButton('btn_sign', icon('spiral-calendar', 84), {}, 'white', 150);
const corner = { bottom: 60 };

/** Four spots that nobody would touch by chance, and what they bring to light. */
const target = (name: string, edges: Parameters<typeof component<Align>>[1]) => node(name, { width: 56, height: 56 }, component(Align, edges ?? {}));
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
  node('sky', { width: 1080, height: 1920 }, fullScreen(), component(Sprite, { picture: daySky })),
  corners,
  picture(
    'sun',
    icon('sun-with-face', 210),
    {},
    component(Align, { right: 70, top: 190 }),
    swaying(6, { key: 'angle', values: [-8, 8, -8], easing: 'smooth' }),
  ),
  picture('cloud1', icon('cloud', 230), at(-330, 620), swaying(14, { key: 'x', values: [0, 70, 0], easing: 'smooth' })),
  picture('cloud2', icon('cloud', 160), at(330, 470), swaying(11, { key: 'x', values: [0, -60, 0], easing: 'smooth' })),
  picture('hills', hills, { anchorY: 0 }, component(Align, { bottom: -120 })),
  node(
    'name',
    at(0, 400),
    swaying(4, { key: 'angle', values: [-1.5, 1.5, -1.5], easing: 'smooth' }),
    outlined('words', '歪点子剧场', 178, {}, { outline: 20, outlineColor: 0xe2632a }),
  ),
  text('line', '每一关，都有意想不到的答案', 48, at(0, 264)),
  picture('thinker', icon('thinking-face', 190), at(0, 90), swaying(1.8, { key: 'y', values: [0, 26, 0], easing: 'smooth' })),
  picture('bride', icon('woman-with-veil', 340), at(-210, -120), swaying(3, { key: 'angle', values: [0, 3, 0, -3, 0], easing: 'smooth' })),
  picture('groom', icon('man-in-tuxedo', 340), at(210, -120), swaying(3, { key: 'angle', values: [0, -3, 0, 3, 0], easing: 'smooth' })),
  picture('door', icon('door', 190), at(-410, -250)),
  picture('glass', icon('magnifying-glass-tilted-left', 170), at(410, -270), swaying(2.4, { key: 'angle', values: [0, 12, 0], easing: 'smooth' })),
  start,
  node('left', { width: 150, height: 150 }, component(Align, { left: 60, ...corner }), setting),
  node('right', { width: 150, height: 150 }, component(Align, { right: 60, ...corner }), sign),
);
