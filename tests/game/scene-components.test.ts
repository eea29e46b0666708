/*
 * Runs the small components that move, fade, lean or answer touches on a bare canvas, and compares
 * what they do with numbers worked out beforehand. The setup before a test resets clock, input and
 * game data and shows a new canvas. From there a test adds its node with put, lets time pass in
 * steps or sends a finger's way with touch, and then reads the node again. Time is counted in
 * steps that the test itself runs, so an expected value belongs to an exact moment after the step
 * that added the node.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import {
  Align,
  at,
  clock,
  component,
  input,
  instantiate,
  Label,
  Mask,
  makeTemplate,
  type Node,
  type NodeDef,
  node,
  type Place,
  type Point,
  runStep,
  STEP,
  stage,
  TOUCH_END,
  TOUCH_MOVE,
  TOUCH_START,
  white,
} from '../../src/engine';
import { Adaptive } from '../../src/script/common/Adaptive';
import { Ani_Opacity_224_1 } from '../../src/script/common/Ani_Opacity_224_1';
import { Ani_Rock_224_1 } from '../../src/script/common/Ani_Rock_224_1';
import { Ani_Scale_Orv } from '../../src/script/common/Ani_Scale_Orv';
import { Ani_Shake_224_1 } from '../../src/script/common/Ani_Shake_224_1';
import { actionSystem } from '../../src/script/common/actionSystem';
import { Common_angleForever } from '../../src/script/common/Common_angleForever';
import { Common_moveBackForever } from '../../src/script/common/Common_moveBackForever';
import { Common_moveForever } from '../../src/script/common/Common_moveForever';
import { Common_moveOnce } from '../../src/script/common/Common_moveOnce';
import { Common_OpacityForever } from '../../src/script/common/Common_OpacityForever';
import { Common_scaleForever } from '../../src/script/common/Common_scaleForever';
import { LevelCtrl_CommonResult } from '../../src/script/common/LevelCtrl_CommonResult';
import { LevelUIBase } from '../../src/script/common/LevelUIBase';
import { lv501_gudie_move } from '../../src/script/common/lv501_gudie_move';
import { MoveLimitNode } from '../../src/script/common/MoveLimitNode';
import { Node_effects } from '../../src/script/common/Node_effects';
import { nodeEffect } from '../../src/script/common/nodeEffect';
import { nodeEffect_bind } from '../../src/script/common/nodeEffect_bind';
import { ShowTapOnRect } from '../../src/script/common/ShowTapOnRect';
import { SkewUtils } from '../../src/script/common/SkewUtils';
import { ToolUtils } from '../../src/script/common/ToolUtils';
import { UI_anim } from '../../src/script/common/UI_anim';
import { UIAni_Breathe } from '../../src/script/common/UIAni_Breathe';
import { UIAni_Float } from '../../src/script/common/UIAni_Float';
import { UIAni_move } from '../../src/script/common/UIAni_move';
import { UIAni_Rotate } from '../../src/script/common/UIAni_Rotate';
import { GameData } from '../../src/script/config/GameData';
import { GameModeBtn } from '../../src/script/layer/GameModeBtn';
import { LevelTagLayer, modeTags } from '../../src/script/layer/LevelTagLayer';
import { ModeBtnFadeEff } from '../../src/script/layer/ModeBtnFadeEff';
import { TapLayer } from '../../src/script/layer/TapLayer';
import { AudioManager } from '../../src/script/manager/AudioManager';
import { bus } from '../../src/script/manager/ListenerManager';
import { ListenerType } from '../../src/script/Struct/ListenerType';
import { seconds } from '../engine/scene';

const size = { width: 1080, height: 1920 };
let canvas: Node;
beforeEach(() => {
  clock.reset();
  input.reset();
  GameData.reset();
  AudioManager.effectSwitch = false;
  // The canvas begins with main on and level off, because the test of the mode screen checks that
  // a tap swaps the two.
  const screens = [node('main', size), node('level', { active: false })];
  canvas = stage.show(makeTemplate('main', node('main', size, node('Canvas', size, screens)))).get('Canvas');
});

/** Adds a node within a step, so that what moves it has had no time yet when the step is over. */
async function put(def: NodeDef): Promise<Node> {
  const made = instantiate(def);
  clock.after(0, () => canvas.addChild(made));
  await runStep();
  return made;
}

/**
 * Queues a whole touch of one finger, which a single step then handles. Without a second point the
 * finger goes up where it came down, so the move covers no distance and the touch is a tap.
 */
async function touch(from: Point, to = from): Promise<void> {
  input.push({ finger: 0, type: TOUCH_START, location: from });
  input.push({ finger: 0, type: TOUCH_MOVE, location: to });
  input.push({ finger: 0, type: TOUCH_END, location: to });
  await runStep();
}

/**
 * One second from x = 0 to x = 100 at a height of 10. Common_moveForever leaves its own place at
 * once for x = 0 and is at 25 after 1.25 s, because its second round begins at 0 again.
 * Common_moveBackForever sets out from its own x = 50, reaches 100 after 1 s, turns round and is
 * at 50 again after 1.5 s.
 */
const track = { time: 1, startx: 0, starty: 10, endx: 100, endy: 10 };
type Look = Partial<Record<'x' | 'y' | 'scaleX' | 'scaleY' | 'angle' | 'opacity', number>>;

// A row holds a node, whose name becomes the title, and the looks it must have at certain seconds
// after it was added. Take UIAni_Rotate: from 10 to 70 degrees in 0.5 s makes 120 degrees a
// second, so 3 s give 10 + 360 = 370, and the angle is not wrapped at a full turn.
test.each<[NodeDef, ...[second: number, Look][]]>([
  [node('UIAni_Breathe', { scale: 0.8 }, component(UIAni_Breathe)), [0.8, { scaleX: 0.84, scaleY: 0.84 }], [1.6, { scaleX: 0.8 }]],
  [node('UIAni_Float', at(5, 5), component(UIAni_Float, { moveV2: { x: 10, y: -4 } })), [0.8, { x: 15, y: 1 }], [1.6, { x: 5, y: 5 }]],
  [node('UIAni_Rotate', { angle: 10 }, component(UIAni_Rotate)), [0.5, { angle: 70 }], [3, { angle: 370 }]],
  [node('Common_OpacityForever', {}, component(Common_OpacityForever)), [0, { opacity: 1.2 }], [2, { opacity: 1.2 }]],
  [
    node('Common_OpacityForever, for ever', {}, component(Common_OpacityForever, { opacitymax: 200, opacitymin: 0, isForever: true })),
    [0.5, { opacity: 200 }],
    [1, { opacity: 0 }],
    [1.5, { opacity: 200 }],
  ],
  [node('Common_angleForever', { angle: 10 }, component(Common_angleForever)), [0.25, { angle: 20 }], [0.5, { angle: 30 }], [1, { angle: 0 }]],
  [node('Common_moveBackForever', at(50, 10), component(Common_moveBackForever, track)), [0.5, { x: 75 }], [1.5, { x: 50 }], [2.5, { x: 50 }]],
  [node('Common_moveForever', at(50, 50), component(Common_moveForever, track)), [0, { x: 0, y: 10 }], [0.5, { x: 50 }], [1.25, { x: 25 }]],
  [node('Common_moveOnce', {}, component(Common_moveOnce, track)), [0.5, { x: 50 }], [1.5, { x: 100 }]],
  [node('Common_scaleForever', { scale: 2 }, component(Common_scaleForever, { scaleBig: 1.5 })), [0.5, { scaleX: 3, scaleY: 3 }], [1, { scaleX: 2 }]],
  [node('Ani_Opacity_224_1', {}, component(Ani_Opacity_224_1)), [0.5, { opacity: 255 }], [0.75, { opacity: 127.5 }], [1, { opacity: 0 }]],
  [node('Ani_Rock_224_1', { angle: 5 }, component(Ani_Rock_224_1, { speed: 0.1 })), [0.1, { angle: 6 }], [0.3, { angle: 4 }], [0.4, { angle: 5 }]],
  [
    node('Ani_Shake_224_1', at(9, 9), component(Ani_Shake_224_1, { value: { x: 2, y: 0 } })),
    [0.1, { x: 11, y: 9 }],
    [0.3, { x: 7 }],
    [0.4, { x: 9 }],
  ],
  [node('Ani_Scale_Orv', { scaleX: -1 }, component(Ani_Scale_Orv)), [0.5, { scaleX: -0.98, scaleY: 1.05 }], [1, { scaleX: -1, scaleY: 1 }]],
  [node('nodeEffect None', at(3, 4), component(nodeEffect)), [1, { x: 3, y: 4, angle: 0, scaleX: 1, opacity: 255 }]],
  [
    node('nodeEffect yaohuang', { angle: 350 }, component(nodeEffect, { effectType: 'yaohuang' })),
    [0.25, { angle: -12.5, scaleX: 1.2 }],
    [0.5, { angle: 15 }],
    [1.2, { angle: 0 }],
    [4.4, { scaleX: 1 }],
    [4.7, { angle: -15 }],
  ],
  [node('nodeEffect rotate', {}, component(nodeEffect, { effectType: 'rotate' })), [1, { angle: -180 }], [4, { angle: 0 }]],
  [
    node('nodeEffect movetoX', at(0, 80), component(nodeEffect, { effectType: 'movetoX' })),
    [1.5, { x: 360, y: 0 }],
    [2, { x: -360 }],
    [3, { x: 360 }],
  ],
  [
    node('nodeEffect jumpScale', at(7, 80), component(nodeEffect, { effectType: 'jumpScale' })),
    [0.15, { x: 7, y: 15, scaleY: 1.1 }],
    [0.95, { y: 15, scaleY: 1 }],
  ],
  [node('nodeEffect_bind rotate', {}, component(nodeEffect_bind, { effectType: 'rotate' })), [4, { angle: 180 }], [8, { angle: 0 }]],
  [
    node('nodeEffect_bind rolehuxi', {}, component(nodeEffect_bind, { effectType: 'rolehuxi' })),
    [1, { scaleX: 1, scaleY: 1.03 }],
    [2, { scaleY: 1 }],
  ],
])('$name moves its node', async (def, ...looks) => {
  const item = await put(def);
  let now = 0;
  for (const [second, look] of looks) {
    // The rows give times since the start, so just the difference is waited for: 0.8 and 1.6 make
    // two waits of 0.8 s. A look at second 0 is compared right after the step that added the node.
    await seconds(second - now);
    now = second;
    // Properties that a look leaves out are not compared. Six digits leave room for the rounding
    // that adds up over many steps.
    for (const [key, value] of Object.entries(look)) expect(item[key as keyof Look], `${key} after ${second} s`).toBeCloseTo(value, 6);
  }
});

test('actionSystem turns clockwise first', async () => {
  const [shaken, turned] = [await put(node('shaken', {})), await put(node('turned', {}))];
  // Both are started inside a step, as in put, so that the time counted below begins when that
  // step is over.
  clock.after(0, () => {
    actionSystem.shakeRepeat(shaken, 0.1, 8, 0.5);
    actionSystem.rotateRepeat(turned, 1);
  });
  await runStep();
  await seconds(0.1);
  // A full turn in 1 s makes 36 degrees in 0.1 s. The shaking node reaches its full 8 degrees in
  // the same time, and both angles are negative, which is clockwise.
  expect([shaken.angle, turned.angle]).toEqual([-8, -36]);
  // The way from -8 to 8 is twice as long as the first one and takes 0.2 s.
  await seconds(0.2);
  expect(shaken.angle).toBeCloseTo(8);
});

test('disabling a loop stops all that moves the node; enabling it begins at rest, and what began at the start stays still', async () => {
  const item = await put(node('item', { angle: 5 }, component(Ani_Rock_224_1, { value: 20 }), component(UIAni_Float, { moveV2: { x: 50, y: 0 } })));
  const rock = item.getComponent(Ani_Rock_224_1) as Ani_Rock_224_1;
  await seconds(0.05);
  rock.enabled = false;
  // The place and the angle at the moment of disabling are the measure for what follows. Both must
  // hold for a whole second, although the floating belongs to another component, which stays
  // enabled.
  const { x, angle } = item;
  expect(angle).toBeGreaterThan(10);
  await seconds(1);
  expect([item.x, item.angle]).toEqual([x, angle]);
  rock.enabled = true;
  // No step has run since the enabling, so the angle of 5 is set by the enabling itself and not by
  // the first movement.
  expect(item.angle).toBe(5);
  await seconds(0.05);
  expect(item.angle).toBeGreaterThan(10);
  // UIAni_Float began its movement once, at the start. Enabling the rocking does not bring that
  // back, so x stays where the disabling left it.
  expect(item.x).toBe(x);
});

test('UIAni_move slides in from its side at each enabling and ends at rest, also after a slide that was cut short', async () => {
  const item = await put(node('item', at(50, 0), component(UIAni_move, { effectType: 'rigjt', distance: 300 })));
  // The node is still at rest after the step that added it. The slide puts it 300 to the right, at
  // 50 + 300 = 350, one step later.
  expect(item.x).toBe(50);
  await runStep();
  expect(item.x).toBe(350);
  await seconds(0.1);
  // The slide is cut short here, somewhere between 350 and 50.
  const left = item.x;
  item.active = false;
  item.active = true;
  await runStep();
  // The new slide starts 300 from where the node stood, not from its place of rest. It still has
  // to end at 50, so the place of rest must be kept from the first time and not read again at each
  // enabling.
  expect(item.x).toBe(left + 300);
  await seconds(0.5);
  expect(item.x).toBe(50);
});

test('a tap that ends inside the rectangle makes a ripple, one that ends beside it none', async () => {
  const taps = await put(node('taps', {}, component(TapLayer, { tapSf: white })));
  // The spy records the calls and still lets the real showTap run.
  const ripple = vi.spyOn(taps.getComponent(TapLayer) as TapLayer, 'showTap');
  const wide = await put(node('item', at(0, 0, { width: 100, height: 100 }), component(ShowTapOnRect), node('child', { width: 400, height: 50 })));
  // The listener makes the child, which is 400 wide, a target for touches of its own. A finger at
  // x = 120 is then on the child but beside the item's rectangle, which ends at x = 50.
  wide.child(0).on(TOUCH_END, () => {});
  // The first touch begins inside and ends 10 above the upper edge at y = 50; the second stays
  // beside the rectangle. Neither may count.
  await touch({ x: 0, y: 40 }, { x: 0, y: 60 });
  await touch({ x: 120, y: 0 });
  expect(ripple).not.toHaveBeenCalled();
  // Where the finger comes down does not matter, just where it goes up. Both ends lie exactly on
  // an edge, at x = 50 and at y = 50, and an edge counts as inside.
  await touch({ x: 120, y: 0 }, { x: 50, y: 0 });
  await touch({ x: 0, y: 50 });
  expect(ripple.mock.calls).toEqual([[{ x: 50, y: 0 }], [{ x: 0, y: 50 }]]);
});

test.each(['own node', 'finger'])('the guide shows after its delay, travels, and goes at the first touch around it: %s', async (mode) => {
  const finger = node('finger', { scale: 2 });
  const hint = node('hint', at(1, 1));
  const drag = { startPos: { x: 0, y: 0 }, endPos: { x: 600, y: 0 }, day: 0.5 };
  const guide =
    mode === 'finger'
      ? node('guide', at(9, 9), component(lv501_gudie_move, { ...drag, finger, hint }), finger, hint)
      : node('guide', { scale: 2 }, component(lv501_gudie_move, drag));
  const area = await put(node('area', { width: 100, height: 100 }, guide));
  // With a finger given, that child travels and the guide around it stays; without one, the guide
  // itself travels.
  const moving = mode === 'finger' ? area.get('guide/finger') : area.get('guide');
  canvas.on(TOUCH_START, () => {});
  expect(moving.active).toBe(false);
  // A touch during the delay must not send the guide away: it still has to appear on time.
  await touch({ x: 0, y: 0 });
  // The touch has used up one step of the half second, so the rest of the delay is one step
  // shorter.
  await seconds(0.5 - STEP);
  expect(moving.active).toBe(true);
  await seconds(0.7);
  // After 0.7 s the node is half way, at 300 of 600, and its scale is 1 although it was made with
  // 2. After 1.4 s it is at the end and has grown to 1.2.
  expect(moving.scale).toBe(1);
  expect(moving.x).toBeCloseTo(300);
  await seconds(0.7);
  expect([moving.scale, moving.x]).toEqual([1.2, 600]);
  // The area is 100 wide and reaches to x = 50, so a touch at 300 is outside and leaves the guide
  // alone. The next one, in the middle, removes it together with its finger and hint.
  await touch({ x: 300, y: 0 });
  expect(area.children).toHaveLength(1);
  await touch({ x: 0, y: 0 });
  expect(area.children).toHaveLength(0);
});

test('the content of a window moves with the finger, on the axes where it is larger, and always covers the window', async () => {
  // The content is 200 wider than the window and just as high. It can therefore go 100 to either
  // side and not at all up or down, although each drag below also moves 90 upwards.
  const content = node('content', at(10, 0, { width: 600, height: 200 }));
  const mask = node('mask', { width: 400, height: 200 }, component(Mask, { enabled: false }));
  const scaled = node('scaled', { scale: 2 });
  await put(node('item', {}, mask, content, scaled, component(MoveLimitNode, { sizeNode: scaled, maskNode: mask, limitNode: content })));
  const [window, moved] = [canvas.get('item/mask'), canvas.get('item/content')];
  // The mask was made disabled, so it is the component that turned it on.
  expect(window.getComponent(Mask)?.enabled).toBe(true);
  const drag = async (x: number) => {
    await touch({ x: 0, y: 0 }, { x, y: 90 });
    return moved.position;
  };
  // The sizeNode has a scale of 2, so the way of the finger is halved: 10 + 100 / 2 = 60. The next
  // drag would lead to 60 + 145 = 205 and is held at 100.
  expect(await drag(100)).toEqual({ x: 60, y: 0 });
  expect(await drag(290)).toEqual({ x: 100, y: 0 });
  // Counting goes on from the limit, not from the 205 that the finger asked for: 100 - 145 = -45.
  // Once more would be -190, which is held at -100.
  expect(await drag(-290)).toEqual({ x: -45, y: 0 });
  expect(await drag(-290)).toEqual({ x: -100, y: 0 });
});

test.each([
  ['up', component(UI_anim), 1],
  ['down', component(Node_effects), -1],
])('five quick swipes %s set off an effect for ten seconds', async (_, swiped, way) => {
  await put(node('item', { width: 500, height: 500 }, swiped));
  const swipe = async (length: number, times: number) => {
    // The 90 to the side are the same for each swipe and do not spoil it. The sign of way turns
    // the same lengths upwards for UI_anim and downwards for Node_effects.
    for (let i = 0; i < times; i++) await touch({ x: 0, y: 0 }, { x: 90, y: way * length });
    return canvas.getChildByName('eff') !== null;
  };
  // A swipe of 19 is too short and one of 20 long enough, while 200 in the wrong direction count
  // for nothing.
  expect(await swipe(19, 5)).toBe(false);
  expect(await swipe(-200, 5)).toBe(false);
  expect(await swipe(20, 4)).toBe(false);
  // The pause makes the four swipes before it worthless. If they still counted, the first of the
  // next four would be the fifth and set off the effect.
  await seconds(3);
  expect(await swipe(20, 4)).toBe(false);
  // This swipe ends at 300, beyond the item's edge at 250, and still counts as the fifth.
  expect(await swipe(300, 1)).toBe(true);
  // The effect hangs on the canvas and not on the item, so it has to live out its ten seconds
  // without the component that made it.
  canvas.get('item').destroy();
  await seconds(9.9);
  expect(canvas.find('eff')).not.toBeNull();
  await seconds(0.1);
  expect(canvas.find('eff')).toBeNull();
});

test('four corners tapped within two seconds show the hidden node for two', async () => {
  const corners = [at(-500, 900), at(500, 900), at(-500, -900), at(500, -900)];
  const tool = await put(
    node(
      'tool',
      {},
      component(ToolUtils),
      ...corners.map((place, i) => node(`${i}`, { ...place, width: 80, height: 80 })),
      node('hidden', { active: false }),
    ),
  );
  // Touches the given corners one after the other and tells whether the hidden node shows. Without
  // arguments it is just a look.
  const tap = async (...which: number[]) => {
    for (const i of which) await touch(tool.child(i).position);
    return tool.get('hidden').active;
  };
  // The tool was given no size and takes that of the stage, so that the corners lie within it.
  expect([tool.width, tool.height]).toEqual([stage.width, stage.height]);
  expect(await tap(0)).toBe(false);
  await seconds(2.5);
  // The tap on corner 0 is more than two seconds old and no longer counts. Tapping it again
  // completes the four, so their order does not matter.
  expect(await tap(1, 2, 3)).toBe(false);
  expect(await tap(0)).toBe(true);
  await seconds(1.9);
  expect(await tap()).toBe(true);
  await seconds(0.1);
  expect(await tap()).toBe(false);
});

test('a skewed node leans around its own place; an adaptive one covers the canvas', async () => {
  await put(node('item', at(40, 50), node('leaning', at(10, 0), component(SkewUtils, { skewX: -30 }))));
  // The component puts a node named skew between the leaning node and its parent, which is why the
  // path has one part more.
  const leaning = canvas.get('item/skew/leaning');
  const shown = leaning.toStage({ x: 7, y: 100 });
  // Without the lean the point would be at 40 + 10 + 7 = 57. At a height of 100 the lean of 30
  // degrees shifts it by 100 * tan(30°) = 57.735 to the left, while the height stays 50 + 100 =
  // 150.
  expect(shown.x).toBeCloseTo(57 - 57.735, 3);
  expect(shown.y).toBeCloseTo(150);
  const all = await put(node('all', at(5, 5), component(Adaptive)));
  expect(all.getComponent(Align)).not.toBeNull();
  // The node's own offset of 5 is gone, since it has the same rectangle as the canvas.
  expect(all.stageRect()).toEqual(canvas.stageRect());
});

test('the mode screen tags its first buttons, fades them at the edges of the list and opens the level list', async () => {
  const buttons = [0, 1, 2, 3, 4].map((i) => node(`${i}`, at(0, -100 * i, { width: 300, height: 100 }), component(GameModeBtn, { gameModeId: i })));
  const mask = node('mask', { width: 400, height: 300 });
  const body = node('body', {});
  const layout = node(
    'layout',
    at(0, 150),
    component(LevelTagLayer, { animationNode: body, sr_preArr: [...modeTags, ...modeTags.slice(0, 1)] }),
    ...buttons,
  );
  const view = await put(node('view', {}, component(ModeBtnFadeEff, { layout, mask }), body, mask, layout));
  const list = view.get('layout');
  expect(list.children.map((button) => button.children.length)).toEqual([1, 1, 1, 1, 0]);
  expect(GameData.hasNew).toEqual([0, 1, 2]);
  view.getComponent(ModeBtnFadeEff)?.onScrolling();
  // The window reaches from y = -150 to 150, and the buttons, 100 high, have their middles at 150,
  // 50, -50, -150 and -250. The first and the fourth are half inside and get half the opacity, the
  // last is outside and gets 0.
  expect(list.children.map((button) => button.opacity)).toEqual([127, 255, 255, 127, 0]);

  // This is the middle of button 1, whose gameModeId becomes the level type.
  await touch({ x: 0, y: 50 });
  expect(GameData.leveltype).toBe(1);
  expect([canvas.get('main').active, canvas.get('level').active]).toEqual([false, true]);
});

/**
 * Adds nothing of its own: GameWin and GameFail come from LevelUIBase, as they would for a level
 * with its own controller.
 */
class Reporter extends LevelUIBase {}

test.each<[string, (level: Node) => void, event: string, after: number, times: number]>([
  ['won', (level) => level.getComponent(LevelCtrl_CommonResult)?.onGameSucc(), ListenerType.SUCCESS_LAYER, 1.25, 1],
  ['won at once', (level) => level.getComponent(LevelCtrl_CommonResult)?.onGameSucc(0, 0), ListenerType.SUCCESS_LAYER, 0.3, 1],
  ['lost', (level) => level.getComponent(LevelCtrl_CommonResult)?.onGameFail(), ListenerType.FAIL_LAYER, 1.05, 1],
  ['won by a controller of its own', (level) => level.getComponent(Reporter)?.GameWin(), ListenerType.SUCCESS_LAYER, 1.5, 2],
  ['lost by a controller of its own', (level) => level.getComponent(Reporter)?.GameFail(), ListenerType.FAIL_LAYER, 1.5, 2],
])('a level that is %s says so when its mark has stood', async (_, report, event, after, times) => {
  const marks = [node('dd', { opacity: 0 }), node('xx', { opacity: 0 })] as const;
  const level = await put(
    node('level', {}, component(LevelCtrl_CommonResult), component(Reporter, { dd: marks[0], xx: marks[1] }), node('ui', {}, marks)),
  );
  const heard: string[] = [];
  bus.removeAll();
  for (const outcome of [ListenerType.SUCCESS_LAYER, ListenerType.FAIL_LAYER]) bus.register(outcome, heard, () => heard.push(outcome));
  // The second report shows the difference between the two ways: LevelCtrl_CommonResult passes on
  // one event for both calls, the controller of its own passes on two.
  report(level);
  report(level);
  // Listens until two steps before the expected moment and then for three steps more, so the event
  // has to fall within that narrow window.
  await seconds(after - 2 * STEP);
  expect(heard).toEqual([]);
  await seconds(3 * STEP);
  expect(heard).toEqual(Array(times).fill(event));
});

test('the tick hides neither words nor whoever says them', async () => {
  const words = (place: Place) => node('words', { width: 200, height: 40, ...place }, component(Label));
  const lastWord = node('lastWord', at(0, -390), node('who', at(260, 0, { width: 100, height: 140 })), node('speech', at(-100, 0), words({})));
  // His mouth is where the bubble's tail ends.
  const bubble = node('bubble', at(260, 440, { width: 300, height: 100, anchorY: 0 }), words(at(0, 60)));
  const marks = [node('dd', { width: 260, height: 260, opacity: 0 }), node('xx', { opacity: 0 })];
  // It lies behind any place the mark could take, so it must not count as something to be kept
  // free.
  const backdrop = node('backdrop', { width: 1080, height: 1920 });
  const level = await put(node('level', {}, component(LevelCtrl_CommonResult), backdrop, lastWord, bubble, node('ui', {}, marks)));
  level.getComponent(LevelCtrl_CommonResult)?.onGameSucc();
  await seconds(0.6);
  // The mark is 260 wide and high. At the lower right it would cover the speaker, at the lower
  // left his words, which reach from x = -200 to 0, and at the upper right the words of the bubble
  // at (260, 500). The upper left is free of them.
  expect(level.get('ui/dd').position).toEqual({ x: -260, y: 390 });
});
