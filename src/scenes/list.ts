/*
 * Builds the screen on which a level is picked: a title, a clipped area of pages, and a footer for
 * turning them. The nodes are made first as constants, because the same objects stand in the tree
 * of `board` and are handed to the `Level` component, which works them. `content` starts empty.
 */
import { valance } from '../art/drapes';
import { icon } from '../art/icon';
import { labelOf, outlined, picture } from '../art/nodes';
import { counterPlate, sky } from '../art/panels';
import { Align, at, component, Mask, node, PageView, Sprite } from '../engine';
import { button, iconButton } from '../script/layer/kit';
import { Level } from '../script/layer/Level';
import { fullScreen } from './fullScreen';
import { audience } from './playhouse';

const content = node('content', {});
/**
 * Breaks a circle: `list` needs `pages`, and `pages` has to call `list`. So the PageView gets this
 * array empty, and the listener is pushed into it once `list` exists.
 */
const turned: { target: never; method: string }[] = [];
const pages = component(PageView, { content, turned });
const back = iconButton('backbtn', icon('left-arrow', 64), {}, 'white', 124);
const count = outlined('numLabel', '', 40, at(0, 8));
const openAll = button('tempUnlockBtn', '', at(0, -640, { active: false }), { kind: 'time', width: 560 }, count);
const left = button('leftbtn', '上一页', at(-350, 0), { kind: 'plain', width: 300, size: 46 });
const right = button('rightbtn', '下一页', at(350, 0), { kind: 'plain', width: 300, size: 46 });
const page = outlined('page', '1/33', 52, {}, { outline: 0 });
/**
 * Later children are drawn above earlier ones, so the ground comes first. The pages are pinned 320
 * below the top and 250 above the bottom: a screen of 1920 leaves them 1350, and a longer one
 * gives them the rest.
 */
const board = node(
  'board',
  { width: 1080, height: 1920 },
  fullScreen(),
  node('ground', { width: 1080, height: 1920 }, fullScreen(), component(Sprite, { picture: sky('#ffce85', '#fff0cd') })),
  picture('audience', audience('#f0b776', '#eaac66'), {}, component(Align, { bottom: -40 })),
  picture('valance', valance(1080, 212, 0, 6), {}, component(Align, { top: 0 })),
  node('title', { width: 400, height: 100 }, component(Align, { top: 222 }), outlined('words', '选择关卡', 84, {}, { outline: 10 })),
  node('pages', { width: 1080, height: 1300 }, component(Align, { left: 0, right: 0, top: 320, bottom: 250 }), component(Mask), pages, content),
  node('feet', { width: 1080, height: 150 }, component(Align, { bottom: 70 }), left, right, picture('counter', counterPlate(200, 84), {}, page)),
  node('corner', { width: 124, height: 124 }, component(Align, { left: 24, top: 24 }), back),
  openAll,
);
const list = component(Level, {
  animationNode: board,
  content,
  backbtn: back,
  tempUnlockBtn: openAll,
  pageViewCom: pages,
  numLabel: count,
  pageViewlabel: labelOf(page),
  leftbtn: left,
  rightbtn: right,
});
// The method is called by its name, so renaming it in `Level` means changing this string too.
turned.push({ target: list as never, method: 'pageTurningFunc' });

/** The levels, page by page. Its cards are built when it is first shown. */
export const listScreen = node('level', { active: false }, fullScreen(), list, board);
