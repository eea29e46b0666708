/*
 * Drives the engine's visible parts, from text and buttons to scrolling, masks, clips and layouts,
 * with simulated touches on a bare canvas. A definition is instantiated onto the canvas, its
 * component is looked up in the result, and touches are pushed into the shared input, to be heard
 * by the step that follows. Game time moves through those steps, sixty to a second, so a test can
 * stop just before or after an event. Canvas and input are renewed before each test, while a test
 * that resizes the stage has to set it back itself.
 */
import { beforeEach, expect, test } from 'vitest';
import {
  Align,
  at,
  Button,
  breakLines,
  CLIP_FINISHED,
  Clips,
  Component,
  component,
  distance,
  input,
  instantiate,
  keepWhole,
  Label,
  Layout,
  Mask,
  type Node,
  node,
  PAGE_TURNING,
  PageView,
  Picture,
  ProgressBar,
  runStep,
  runSteps,
  SCROLL_ENDED,
  ScrollView,
  Skeleton,
  Slider,
  Sprite,
  stage,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_MOVE,
  TOUCH_START,
  type TouchType,
  textWidth,
  tween,
  useFont,
} from '../../src/engine';
import { emptyScene, seconds } from './scene';

let canvas: Node;
beforeEach(() => {
  canvas = emptyScene();
  // Several tests leave a finger down on purpose; without the reset that touch would still be
  // going on in the next test.
  input.reset();
});

/**
 * The result is the node made from the definition, not the definition itself, so a test must look
 * at what add returns to see any change.
 */
const add = (def: Parameters<typeof instantiate>[0]): Node => {
  const made = instantiate(def);
  canvas.addChild(made);
  return made;
};
/**
 * The search includes the node itself. The cast hides a failed lookup, so a wrong type shows up
 * only where the result is used.
 */
const get = <C extends Component>(from: Node, type: new () => C): C => from.getComponentInChildren(type) as C;

/** A finger that goes from one point to another in a few steps. */
async function stroke(from: { x: number; y: number }, way: { x: number; y: number }, lift = true): Promise<void> {
  // The second argument is an offset, not an end point: from y 50 with a way of 100, the moves are
  // heard at 70, 90, 110, 130 and 150. Events are one step apart, so a stroke takes seven steps.
  // Without lift, finger 1 stays down at the last point.
  input.push({ finger: 1, type: TOUCH_START, location: from });
  await runStep();
  for (let i = 1; i <= 5; i++) {
    input.push({ finger: 1, type: TOUCH_MOVE, location: { x: from.x + (way.x * i) / 5, y: from.y + (way.y * i) / 5 } });
    await runStep();
  }
  if (lift) input.push({ finger: 1, type: TOUCH_END, location: { x: from.x + way.x, y: from.y + way.y } });
  await runStep();
}

test('a picture brings its size, unless the node has one set by hand', () => {
  const small = Picture.of(10, 20, '<svg/>');
  const large = Picture.of(30, 40, '<svg/>');
  const free = get(add(node('free', {}, component(Sprite, { picture: small }))), Sprite);
  const fixed = get(add(node('fixed', { width: 99, height: 9 }, component(Sprite, { picture: small }))), Sprite);
  // The same change reaches both sprites, but only the node without a size of its own grows to 30
  // by 40.
  for (const sprite of [free, fixed]) sprite.picture = large;
  expect([free.node.width, free.node.height, fixed.node.width]).toEqual([30, 40, 99]);
  // Equal size and source give the same object, so pictures can be compared by identity.
  expect(Picture.of(10, 20, '<svg/>')).toBe(small);
});

test('a text has its size at once, breaks where it must and shrinks where it may not grow', () => {
  // With this font a character is as wide as the font size, so four characters at size 10 measure
  // 40.
  useFont({ family: 'test', ascii: [], wide: 100, exceptions: {} });
  const label = get(add(node('label', {}, component(Label, { text: '一二三四', fontSize: 10, lineHeight: 1 }))), Label);
  expect([label.node.width, label.node.height]).toEqual([40, 10]);
  // There is room for three characters of size 10. A plain cut after the third would start the
  // second line with a mark, so the third character moves down too.
  label.wrapWidth = 30;
  const lines = () => label.lines().map((line) => line[0]?.text);
  // A mark takes the letter before it along.
  label.text = '一二三？！';
  expect(lines()).toEqual(['一二', '三？！']);
  label.text = '一二三，四五六';
  // Zero turns wrapping off. The seven characters would then take 70, and the limit of 35 has to
  // bring the size down from 10 to 5.
  label.wrapWidth = 0;
  label.maxWidth = 35;
  expect(textWidth('一二三，四五六', label.lines()[0]?.[0]?.size ?? 0)).toBeCloseTo(35);
});

test('lines break where one would pause, and never within a word', () => {
  useFont({ family: 'test', ascii: [], wide: 100, exceptions: {} });
  // The words are separated by spaces. Without this list a break could fall inside one: at width 4
  // the first example would be cut between the two characters of 项链.
  keepWhole('项链 偶像 作业 自己 今天');
  // At size 1 the width is simply a count of characters.
  const broken = (text: string, width: number) => breakLines(text, 1, width).lines.join('/');
  expect(broken('你的金项链呢', 4)).toBe('你的/金项链呢');
  expect(broken('喂，你的偶像来了！', 8)).toBe('喂，/你的偶像来了！');
  expect(broken('作业自己会写！', 5)).toBe('作业自己/会写！');
  expect(broken('“今天”？“今天”！', 5)).toBe('“今天”？/“今天”！');
  // Two line feeds in a row leave an empty line, which shows as two slashes after the join.
  expect(broken('一\n\n二', 5)).toBe('一//二');
  expect(broken('我练了三年，一口肉全回来了！', 10)).toBe('我练了三年，/一口肉全回来了！');
  // Letters may be a little smaller where that keeps a phrase together.
  expect(breakLines('终于找到作业了！', 30, 220)).toEqual({ lines: ['终于找到作业了！'], size: 30 / 1.12 });
});

class Target extends Component {
  heard: string[] = [];
  /**
   * The handler gets the data of its clicked entry as second argument; the first is of no interest
   * here.
   */
  hear(_: unknown, text: string): void {
    this.heard.push(text);
  }
}

test('a button calls its handler with its text at a touch that ends inside, and not while it is switched off', async () => {
  // The same target is placed on the root and named in the button's clicked list, so the click has
  // to arrive at the Target that get finds in the instantiated tree.
  const target = component(Target);
  const root = add(
    node('root', {}, target, node('button', { width: 100, height: 100 }, component(Button, { clicked: [{ target, method: 'hear', data: 'hi' }] }))),
  );
  const { heard } = get(root, Target);
  // The button reaches 50 to either side of its middle: a stroke that ends at 10 counts as a
  // click, one that ends at 90 does not.
  await stroke({ x: 0, y: 0 }, { x: 10, y: 0 });
  await stroke({ x: 0, y: 0 }, { x: 90, y: 0 });
  expect(heard).toEqual(['hi']);
  // Switching the button off silences its handlers only. The node goes on hearing touches, which
  // the listener on the next line records.
  get(root, Button).interactable = false;
  root.get('button').on(TOUCH_END, () => heard.push('raw'));
  await stroke({ x: 0, y: 0 }, { x: 10, y: 0 });
  expect(heard).toEqual(['hi', 'raw']);
  await seconds(0.1);
  expect(root.get('button').scale).toBe(1);
});

test('a button that is pressed while it grows ends at its own size', async () => {
  const button = add(node('button', { width: 200, height: 200, scale: 0.5 }, component(Button)));
  button.scale = 0.2;
  // Growing takes 18 steps. The press begins after 6 and is over after 13, so both the squeeze and
  // its release fall inside the tween.
  tween(button).to(0.3, { scale: 0.5 }).start();
  await seconds(0.1);
  await stroke({ x: 0, y: 0 }, { x: 2, y: 0 });
  await seconds(0.5);
  // The press works on squeeze and leaves scale to the tween. If both wrote to scale, the button
  // could end at a size caught halfway.
  expect([button.scale, button.squeeze]).toEqual([0.5, 1]);
});

test('a pressed button only looks smaller: its rim clicks, and its neighbours stay where they are', async () => {
  const buttons = [1, 2].map((n) => node(`b${n}`, { width: 200, height: 100 }, component(Button)));
  const [first, second] = add(node('row', {}, component(Layout), buttons)).children as [Node, Node];
  const heard: string[] = [];
  for (const type of [TOUCH_END, TOUCH_CANCEL]) first.on(type, () => heard.push(type));
  const { x } = second;
  // The finger rests close to the outer corner of the first button. If pressing really made its
  // area smaller, the finger would then lie outside and the lift would not count as a click.
  await stroke({ x: -198, y: 48 }, { x: 0, y: 0 }, false);
  // This is checked while the finger is still down, when a layout that followed the pressed look
  // would have moved the neighbour.
  expect(second.x).toBe(x);
  input.push({ finger: 1, type: TOUCH_END, location: { x: -198, y: 48 } });
  await runStep();
  expect(heard).toEqual([TOUCH_END]);
});

function scrolling(): { view: ScrollView; item: Node; log: string[] } {
  // The content hangs from its top edge, which starts at the top of the view, y 100, and reaches
  // down to -500. Resting at the beginning therefore means content.y is 100, and larger values
  // mean scrolled further. The item covers stage y 0 to 100, so strokes that start at y 50 begin
  // on it.
  const content = node('content', at(0, 100, { width: 200, height: 600, anchorY: 1 }), node('item', at(0, -50, { width: 100, height: 100 })));
  const root = add(node('view', { width: 200, height: 200 }, component(Mask), component(ScrollView, { content }), content));
  const log: string[] = [];
  const item = root.get('content/item');
  // The slice cuts the common prefix off the event names, leaving words such as start and cancel
  // in the log.
  for (const type of [TOUCH_START, TOUCH_MOVE, TOUCH_END, TOUCH_CANCEL]) item.on(type, () => log.push(type.slice(6)));
  return { view: get(root, ScrollView), item, log };
}

test('a scroll view that begins to pan takes the touch from what lies beneath, glides and springs back', async () => {
  const { view, log } = scrolling();
  let ended = 0;
  view.node.on(SCROLL_ENDED, () => ended++);
  // Ten units are too few to count as a pan, so the item hears the whole touch, from start through
  // five moves to end.
  await stroke({ x: 0, y: 50 }, { x: 0, y: 10 });
  expect(log).toEqual(['start', 'move', 'move', 'move', 'move', 'move', 'end']);
  await stroke({ x: 0, y: 50 }, { x: 0, y: 100 });
  // The log already holds seven entries from the short stroke. Now the item hears one move and
  // then a cancel, and nothing more of that touch.
  expect(log.slice(7)).toEqual(['start', 'move', 'cancel']);
  expect(view.content.y).toBeGreaterThan(150);
  await stroke({ x: 0, y: 50 }, { x: 0, y: -900 });
  await seconds(3);
  expect(view.content.y).toBeCloseTo(100, 0);
  // Three strokes give two ends, as the first never became a pan.
  expect(ended).toBe(2);
  view.elastic = false;
  await stroke({ x: 0, y: 50 }, { x: 0, y: -90 }, false);
  // The finger is still down after pulling 140 beyond the beginning: without elastic the content
  // does not give way at all.
  expect(view.content.y).toBeCloseTo(100, 0);
});

test('a view glides as far after a swipe where the display hears the finger less often', async () => {
  const ways: number[] = [];
  for (const frame of [1, 4]) {
    const { view } = scrolling();
    const lifted = 14;
    // There is no await in the body, so the touch is pushed before the call returns and the
    // callers need not wait for it.
    const hear = async (type: TouchType, step: number) => {
      input.push({ finger: 1, type, location: { x: 0, y: 5 * Math.min(step, lifted) - 90 } });
    };
    hear(TOUCH_START, 0);
    // The finger travels 5 units a step for 14 steps. Heard at each fourth step, the moves come at
    // 4, 8, 12 and 16, and the last is held at 14, so both runs cover the same 70 units.
    for (let step = frame; step < lifted + frame; step += frame) {
      await runSteps(frame);
      hear(TOUCH_MOVE, step);
    }
    hear(TOUCH_END, lifted);
    await seconds(2);
    ways.push(view.content.y - 100);
    // The second view is built in the same place and must be the only one under the finger.
    view.node.destroy();
  }
  const [often = 0, seldom = 0] = ways;
  // The finger itself covers 70, so anything above 100 must include gliding.
  expect(often).toBeGreaterThan(100);
  // The view ignores the beginning of a swipe, which could still be a tap.
  expect(Math.abs(seldom - often)).toBeLessThan(20);
});

test('a finger stops a gliding view, and what lies under it hears a tap; past an end the view springs back after it', async () => {
  const { view, item, log } = scrolling();
  const press = async (lift = true) => {
    // The content has moved by an unknown amount, so the item is brought back under the middle of
    // the stage, where the finger comes down.
    item.position = view.content.fromStage({ x: 0, y: 0 });
    // The listeners hold on to this very array, so it is emptied in place and not replaced.
    log.length = 0;
    input.push({ finger: 2, type: TOUCH_START, location: { x: 0, y: 0 } });
    await runStep();
    const { y } = view.content;
    await seconds(0.1);
    expect(view.content.y).toBe(y);
    if (lift) input.push({ finger: 2, type: TOUCH_END, location: { x: 0, y: 0 } });
    await seconds(1);
    expect(log).toEqual(['start', 'end']);
    return y;
  };
  await stroke({ x: 0, y: -90 }, { x: 0, y: 100 });
  await seconds(0.15);
  // The right side is read after press has finished, a second after the lift: the view has stayed
  // where the finger stopped it.
  expect(await press()).toBe(view.content.y);
  view.scrollTo({ y: 0 });
  // This pulls the content past its beginning. Nothing waits afterwards, so the next press catches
  // the view while it is still below 90 on its way back to 100.
  await stroke({ x: 0, y: 90 }, { x: 0, y: -100 });
  expect(await press()).toBeLessThan(90);
  expect(view.content.y).toBeCloseTo(100);
});

test('a view switched off inside a touch’s start does not pan with that touch; switched off in mid-pan it stops', async () => {
  const { view, item } = scrolling();
  // It listens once, so the later strokes begin with the view switched on.
  item.once(TOUCH_START, () => {
    view.enabled = false;
  });
  await stroke({ x: 0, y: 50 }, { x: 0, y: 50 }, false);
  view.enabled = true;
  await stroke({ x: 0, y: 50 }, { x: 0, y: 50 });
  await stroke({ x: 0, y: 50 }, { x: 0, y: 100 }, false);
  const { y } = view.content;
  expect(y).toBeGreaterThan(100);
  view.enabled = false;
  // The finger was at 150 and goes on to 190, which would carry the content along if the view were
  // still on.
  input.push({ finger: 1, type: TOUCH_MOVE, location: { x: 0, y: 190 } });
  await runStep();
  expect(view.content.y).toBe(y);
});

test('a view still pans after an item that vanished under the finger, and a finger that rests before it lifts flings nothing', async () => {
  const { view, item } = scrolling();
  item.once(TOUCH_START, () => item.destroy());
  await stroke({ x: 0, y: 50 }, { x: 0, y: 0 });
  input.push({ finger: 2, type: TOUCH_START, location: { x: 0, y: 0 } });
  for (const y of [30, 60]) {
    input.push({ finger: 2, type: TOUCH_MOVE, location: { x: 0, y } });
    await runStep();
  }
  // The content starts at 100 and follows the finger's full 60; the part of the way before the pan
  // was recognised is not lost.
  expect(view.content.y).toBe(160);
  // Twelve steps without a move let the speed of the swipe run out before the finger lifts.
  await seconds(0.2);
  input.push({ finger: 2, type: TOUCH_END, location: { x: 0, y: 60 } });
  await seconds(0.5);
  expect(view.content.y).toBe(160);
});

test('a view whose finger loses what it lay on lets go at once', async () => {
  const { view, item } = scrolling();
  // The item keeps its touch during the pan, so switching it off takes away what the finger lay
  // on. No lift is ever pushed, yet the content returns to 100.
  view.cancelsInner = false;
  await stroke({ x: 0, y: 50 }, { x: 0, y: -90 }, false);
  expect(view.content.y).toBeLessThan(60);
  item.active = false;
  await seconds(1);
  expect(view.content.y).toBeCloseTo(100, 0);
});

test('a page view turns by the finger and by code, and reports when a turn begins and when it has come to rest', async () => {
  const content = node(
    'content',
    {},
    [1, 2, 3].map((n) => node(`page${n}`, {})),
  );
  const pages = get(add(node('pages', { width: 400, height: 200 }, component(PageView, { content }), content)), PageView);
  const turns: number[] = [];
  let rests = 0;
  // By the time the event is heard, currentPage is already the new page, counted from 0.
  pages.node.on(PAGE_TURNING, () => turns.push(pages.currentPage));
  pages.node.on(SCROLL_ENDED, () => rests++);
  await stroke({ x: 0, y: 0 }, { x: -150, y: 0 });
  expect([turns, rests]).toEqual([[1], 0]);
  await seconds(0.5);
  expect([pages.content.x, rests]).toEqual([-400, 1]);
  pages.scrollToPage(2, 0);
  // Page 9 does not exist and is held to the last, page 2, which is already showing, so no second
  // turn is reported. A jump in no time also reports no rest: the count stays at 1.
  pages.scrollToPage(9, 0);
  expect([turns, pages.currentPage, pages.content.x, rests]).toEqual([[1, 2], 2, -800, 1]);
});

test('a view that was switched off in mid-pan comes to rest once it is switched on again', async () => {
  const content = node('content', {}, node('page1', {}), node('page2', {}));
  // This view lies 400 lower, so that the finger never touches both.
  const pages = get(add(node('pages', at(0, -400, { width: 400, height: 200 }), component(PageView, { content }), content)), PageView);
  const { view } = scrolling();
  for (const [panned, from, way] of [
    [pages, { x: 0, y: -400 }, { x: -150, y: 0 }],
    [view, { x: 0, y: 50 }, { x: 0, y: -90 }],
  ] as const) {
    const { position } = panned.content;
    await stroke(from, way, false);
    panned.enabled = false;
    await seconds(1);
    // Switched off, the view does not settle by itself; a whole second later the content is still
    // displaced.
    expect(panned.content.position).not.toEqual(position);
    panned.enabled = true;
    await seconds(1);
    expect(distance(panned.content.position, position)).toBeCloseTo(0, 0);
  }
});

test('what is drawn on a mask shows and takes touches, wherever it lies; inverted, all else does', () => {
  const root = add(node('hole', at(100, 0), component(Mask), node('below', { width: 1000, height: 400 })));
  root.get('below').on(TOUCH_START, () => {});
  const mask = get(root, Mask);
  const hits = () => [0, 100, 200, 300].map((x) => !!input.nodeAt({ x, y: 0 }));
  mask.draw({ x: 0, y: 0 }, 50);
  // Marks are placed in the mask's own coordinates. The node lies at 100, so the mark at 190 is at
  // 290 on the stage and covers the probe at 300, while the one at 200 falls between both marks.
  mask.draw({ x: 190, y: 0 }, 20);
  expect(hits()).toEqual([false, true, false, true]);
  mask.inverted = true;
  expect(hits()).toEqual([true, false, true, false]);
  mask.clear();
  // With nothing drawn, an inverted mask has nothing to cut out.
  expect(hits()).toEqual([true, true, true, true]);
});

test('a mask cuts touches off outside it, or inside when inverted', () => {
  const root = add(node('hole', { width: 100, height: 100 }, component(Mask, { shape: 'ellipse' }), node('below', { width: 400, height: 400 })));
  root.get('below').on(TOUCH_START, () => {});
  // The probe at (49, 49) lies inside the 100 by 100 box but about 69 from its middle, outside the
  // ellipse with its radius of 50. It tells the ellipse from a rectangle.
  const hits = () => [0, 60, 49].map((x) => input.nodeAt({ x, y: x === 49 ? 49 : 0 })?.name);
  expect(hits()).toEqual(['below', undefined, undefined]);
  get(root, Mask).inverted = true;
  expect(hits()).toEqual([undefined, 'below', 'below']);
});

test('a clip ends with its length and is reported once; loops and replaced ones are not, a missing one ends at once', async () => {
  const clips = [
    { name: 'open', length: 0.5, tracks: [{ key: 'x' as const, values: [0, 10] }] },
    { name: 'spin', length: 0.1, loop: true, tracks: [{ key: 'angle' as const, values: [0, 360] }] },
  ];
  const door = add(node('door', at(5, 0), component(Clips, { clips })));
  const finished: string[] = [];
  door.on(CLIP_FINISHED, (name: string) => finished.push(name));
  const player = get(door, Clips);
  player.play();
  // This rounds to 29 steps, one short of the clip's 30; the 0.02 seconds below add the last one.
  await seconds(0.49);
  expect(finished).toEqual([]);
  // Clips add to a place and do not set it, so a move made meanwhile survives: 5 + 100 + 10 is
  // 115.
  door.x += 100;
  await seconds(0.02);
  expect([finished, door.x]).toEqual([['open'], expect.closeTo(115)]);
  player.play('open');
  player.play('spin');
  await seconds(1);
  player.play('nothing');
  await seconds(0.1);
  expect(finished).toEqual(['open', 'nothing']);
});

test('what a loop has added to a place and an angle goes with it; what a clip has done that has ended stays', async () => {
  const clips = [
    { name: 'open', length: 0.1, tracks: [{ key: 'x' as const, values: [0, 10] }] },
    { name: 'sway', length: 1, loop: true, tracks: (['y', 'angle'] as const).map((key) => ({ key, values: [0, 8] })) },
    { name: 'still', length: 1, loop: true },
  ];
  const door = add(node('door', at(5, 5), component(Clips, { clips })));
  const player = get(door, Clips);
  player.play('open');
  await seconds(0.2);
  player.play('sway');
  await seconds(0.5);
  door.y += 100;
  expect(door.angle).toBeGreaterThan(3);
  // Halfway through, sway has added about 4 to y and angle. Replacing it takes that back, leaving
  // y at 5 + 100, while the 10 that open added to x remain.
  player.play('still');
  expect([door.x, door.y, door.angle]).toEqual([15, expect.closeTo(105), expect.closeTo(0)]);
});

test('a copy taken in the middle of a clip moves around the same place', async () => {
  const tracks = [
    { key: 'y' as const, values: [0, 20, 0] },
    { key: 'scale' as const, values: [1, 2, 1] },
  ];
  const bird = add(node('bird', {}, component(Clips, { clips: [{ name: 'fly', length: 1, loop: true, tracks }], playOnLoad: true })));
  await seconds(0.5);
  // At this moment the bird is at the top of its flight, with y near 20 and scale near 2. A copy
  // that took these for its own starting values would not come back to 0 and 1 after a full loop.
  const copy = bird.clone();
  canvas.addChild(copy);
  await seconds(1);
  expect([copy.y, copy.scale]).toEqual([expect.closeTo(0), expect.closeTo(1)]);
});

test('a skeleton reports every pass and shows the nodes of its skin', async () => {
  const [hat, cap] = [node('hat', {}), node('cap', {})];
  const motions = [{ name: 'walk', length: 0.2 }];
  const figure = add(node('figure', {}, component(Skeleton, { motions, skins: { one: [hat], two: [cap] }, skin: 'two' }), hat, cap));
  const skeleton = get(figure, Skeleton);
  let passes = 0;
  skeleton.setCompleteListener(() => passes++);
  skeleton.setAnimation('walk', true);
  await seconds(1);
  // One second holds five passes of 0.2 seconds. The later call without looping adds just one.
  expect(passes).toBe(5);
  skeleton.setAnimation('walk');
  await seconds(1);
  expect([passes, figure.get('hat').active, figure.get('cap').active]).toEqual([6, false, true]);
});

test('rows, columns and grids follow what is shown; a node keeps to the edges of another', async () => {
  const boxes = [1, 2, 3, 4].map((n) => node(`b${n}`, { width: 10, height: 10 }));
  const grid = add(node('grid', {}, component(Layout, { kind: 'grid', gapX: 10, gapY: 10 }), boxes));
  // The first arrangement is there without a step. Boxes of 10 with gaps of 10 have their middles
  // 20 apart, filled from left to right and from the top down.
  expect(grid.children.map((c) => [c.x, c.y])).toEqual([
    [-10, 10],
    [10, 10],
    [-10, -10],
    [10, -10],
  ]);
  grid.child(0).active = false;
  await runStep();
  // A hidden child gives up its place, so the second child moves into the first one, though only
  // with the next step.
  expect(grid.child(1).position).toEqual({ x: -10, y: 10 });
  grid.destroyChildren();
  for (const box of boxes.slice(1)) grid.addChild(instantiate(box));
  await runStep();
  expect(grid.child(1).position).toEqual({ x: 10, y: 10 });

  const corner = add(node('corner', { width: 100, height: 50 }, component(Align, { left: 10, top: 20 })));
  // The canvas spans -540 to 540 and -960 to 960. Half the node's size comes on top of the margin:
  // -540 + 10 + 50 is -480, and 960 - 20 - 25 is 915.
  expect(corner.position).toEqual({ x: -480, y: 915 });
  canvas.addComponent(new Align()).top = 0;
  stage.fitTo(1080, 2400);
  canvas.height = 2400;
  get(corner, Align).updateNow();
  // The top edge is now at 1200, so the same margin gives 1200 - 20 - 25.
  expect(corner.y).toBe(1155);
  // The stage outlives the test, so it gets its usual size back.
  stage.fitTo(1080, 1920);
});

test('a bar fills its picture by the share it shows', () => {
  const fill = component(Sprite, { fill: 'horizontal' });
  const bar = get(add(node('bar', {}, component(ProgressBar, { bar: fill, progress: 0.25 }), node('fill', {}, fill))), ProgressBar);
  expect(bar.bar.fillRange).toBe(0.25);
  // Progress is held to at most 1, in the bar as well as in the fill.
  bar.progress = 7;
  expect([bar.progress, bar.bar.fillRange]).toEqual([1, 1]);
});

test('a handle can be taken by what reaches beyond the track, and does not jump', async () => {
  const handle = node('handle', { width: 40, height: 40 });
  const slider = get(add(node('track', { width: 100, height: 40 }, component(Slider, { handle, progress: 1 }), handle)), Slider);
  // At progress 1 the handle stands at 50 and covers 30 to 70, so 65 is beyond the track but still
  // on the handle. The grip stays 15 off its middle: after a way of -50 the handle is at 0, which
  // is 0.5. Jumping to the finger would give 0.65.
  await stroke({ x: 65, y: 0 }, { x: -50, y: 0 });
  expect(slider.progress).toBeCloseTo(0.5);
  // A press on the track takes the handle there.
  await stroke({ x: -40, y: 0 }, { x: 0, y: 0 });
  // The track runs from -50 to 50, so a press at -40 is a tenth of the way along.
  expect(slider.progress).toBeCloseTo(0.1);
});
