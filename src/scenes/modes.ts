/*
 * Builds the screen on which a mode is picked: a scrolling column of buttons, two more buttons
 * below it and one that leads back. The ScrollView moves `buttons` and reports each scroll to
 * `fading`, which knows the column and the window it is seen through. `Main` gets the three single
 * buttons.
 */
import { icon } from '../art/icon';
import { outlined, picture } from '../art/nodes';
import { field, push, sky } from '../art/panels';
import { Align, at, Button, component, Layout, Mask, node, ScrollView, Sprite } from '../engine';
import { GameModeBtn } from '../script/layer/GameModeBtn';
import { iconButton } from '../script/layer/kit';
import { LevelTagLayer, modeTags } from '../script/layer/LevelTagLayer';
import { Main } from '../script/layer/Main';
import { ModeBtnFadeEff } from '../script/layer/ModeBtnFadeEff';
import { fullScreen } from './fullScreen';

/**
 * The name is both the caption and the name of the node, so rewording a caption renames its node
 * as well.
 */
const modes = ['跑酷逆袭', '男女趣事', '都市怪谈', '幸福家庭', '玩转文字梗'].map((name) =>
  node(
    name,
    {},
    component(Button),
    component(Sprite, { picture: push('main', 800, 220) }),
    component(GameModeBtn),
    outlined('modename', name, 84, at(0, 8)),
  ),
);
/**
 * Anchored at its top edge, at 650, half the window's height: the column starts flush with the top
 * and grows downward. Five buttons of 220 and four gaps of 40 take 1260 before the padding.
 */
const buttons = node(
  'content',
  { width: 900, height: 1300, anchorY: 1, y: 650 },
  component(Layout, { kind: 'column', gapY: 40, padding: 30 }),
  component(LevelTagLayer, { pos_tab: { x: 330, y: 90 }, sr_preArr: modeTags }),
  modes,
);
const window = node('window', { width: 900, height: 1300 });
/**
 * Made before `list`, whose ScrollView names it as the listener; the method is found by its
 * string.
 */
const fading = component(ModeBtnFadeEff, { layout: buttons, mask: window });
const list = node(
  'list',
  { width: 900, height: 1300 },
  component(Mask),
  component(ScrollView, { content: buttons, scrolled: [{ target: fading, method: 'onScrolling' }] }),
  fading,
  window,
  buttons,
);

const sign = iconButton('btn_sign', icon('spiral-calendar', 84), at(400, -780), 'white', 150);
/**
 * With a radius of 17 the square of 34 becomes a circle. It spans 43 to 77 both ways, on the
 * button's corner and clear of the icon, which ends at 42.
 */
const dot = picture('dot', field(34, 34, '#ff5a3c', 17), at(60, 60));
const box = node(
  'btn_fragment',
  at(-400, -780),
  dot,
  component(Button),
  component(Sprite, { picture: push('white', 150, 150) }),
  picture('icon', icon('admission-tickets', 84), at(0, 8)),
);
const back = iconButton('btn_back', icon('left-arrow', 64), at(0, 0), 'white', 124);

/** The modes of the game. This build has one and leads past this screen. */
export const modeScreen = node(
  'main',
  { active: false },
  fullScreen(),
  component(Main, { btn_sign: sign, btn_fragment: box, btn_back: back }),
  node('ground', { width: 1080, height: 1920 }, fullScreen(), component(Sprite, { picture: sky('#bfe4ff', '#fff3d9') })),
  list,
  sign,
  box,
  node('corner', { width: 124, height: 124 }, component(Align, { left: 24, top: 24 }), back),
);
