/*
 * Tries the parts from which levels are built, dragging, stretching, choosing, stories and scenes,
 * on a small level with an item, a target and a bell. The bell is the probe: ring touches it with
 * a finger of its own, and whether "bell" turns up in heard tells if other touches are let
 * through. Many tests turn on one lock, isCanCtrl, which scenes and wobbles close and open, and on
 * the image that stands in for a dragged thing while the thing itself has opacity 0. Animations go
 * on only while seconds or a touch runs steps.
 */
import { beforeEach, expect, test } from 'vitest';
import { clock, input, isAtRest, Node, node, type Point, runSteps, stage, TOUCH_END, TOUCH_MOVE, TOUCH_START } from '../../src/engine';
import { ActionTool_316 } from '../../src/levels/toolkit/316/utils/316_ActionTool';
import { drag, errAnim } from '../../src/levels/toolkit/drag';
import { template } from '../../src/levels/toolkit/frame';
import { LevelCtrl, SWITCHGUIDEHINT } from '../../src/levels/toolkit/LevelCtrl';
import { line } from '../../src/levels/toolkit/lines';
import { NodeMoveanim } from '../../src/levels/toolkit/motion';
import { choose, clickdragitemEvent, stretch } from '../../src/levels/toolkit/taps';
import { AudioManager } from '../../src/script/manager/AudioManager';
import { seconds, touch } from '../engine/scene';

/**
 * Opens perform to the tests, as a scene that does nothing but last.
 */
class Level extends LevelCtrl {
  play(seconds: number): Promise<void> {
    return this.perform(() => this.wait(seconds));
  }
}

/**
 * Things are 100 wide and 300 apart, so no place touches two of them, and nowhere lies above them
 * all.
 */
const item: Point = { x: 0, y: 0 };
const target: Point = { x: 300, y: 0 };
const bell: Point = { x: -300, y: 0 };
const nowhere: Point = { x: 0, y: 450 };
const lines = { story: line(0, '从前有座山，山里有座庙', 10) };
let level: Level;
let heard: string[];

beforeEach(async () => {
  clock.reset();
  input.reset();
  AudioManager.effectSwitch = false;
  AudioManager.musicSwitch = false;
  heard = [];
  show();
  // The scene begins with this step. The test that wants to be earlier calls show again and leaves
  // the step out.
  await runSteps(1);
});

function show(): void {
  const things = Object.entries({ item, target, bell }).map(([name, place]) => node(name, { ...place, width: 100, height: 100 }));
  const root = stage.show(template('lv_kit', Level, { bar: false, lines, bubbles: [nowhere], nodes: things, props: {} }));
  level = root.getComponent(Level) as Level;
  clickdragitemEvent(level, root.get('bell'), () => heard.push('bell'));
}

async function ring(): Promise<void> {
  await touch(TOUCH_START, bell, 1);
  await touch(TOUCH_END, bell, 1);
}

test('nobody is heard before the scene has begun', async () => {
  show();
  await ring();
  expect(heard).toEqual([]);
  await ring();
  expect(heard).toEqual(['bell']);
});

test('once the opening finger has been due, each touch lets the idle one help', async () => {
  level.node.on(SWITCHGUIDEHINT, () => heard.push('finger'));
  await ring();
  // Before this call a ring sends no SWITCHGUIDEHINT; after it each ring does. Of the three rings
  // only the first reaches the bell's own handler.
  level.gudiemove();
  for (let i = 0; i < 2; i++) await ring();
  expect(heard).toEqual(['bell', 'finger', 'finger']);
});

test.each([
  ['dragged', (thing: Node, onto: Node) => drag(level, thing, { onto, take: () => {} })],
  ['stretched', (thing: Node, goal: Node) => stretch(thing, thing, { goal, along: 'right', done: () => true })],
  ['slid', (thing: Node) => ActionTool_316.regSlideEvent(thing, () => {})],
] as const)('what is %s away from its place can still decide the level; a finger that rests cannot', async (_, offer) => {
  offer(level.node.get('item'), level.node.get('target'));
  await touch(TOUCH_START, item);
  await seconds(0.2);
  // A finger that merely holds the thing must not keep the level from coming to rest, or a player
  // could put off its end for ever. Once the thing is away from its place a drop is still to come,
  // so the level is not at rest.
  expect(isAtRest(level.node)).toBe(true);
  await touch(TOUCH_MOVE, target);
  await seconds(0.2);
  expect(isAtRest(level.node)).toBe(false);
});

test('a drop counts on its target only, and while one finger drags no other is heard', async () => {
  const thing = level.node.get('item');
  drag(level, thing, { onto: level.node.get('target'), take: () => heard.push('taken') });

  await touch(TOUCH_START, item);
  await touch(TOUCH_MOVE, nowhere);
  await ring();
  await touch(TOUCH_END, nowhere);
  // The thing stays hidden and the level locked while its image wobbles; both are undone together,
  // within 0.4 s.
  expect([thing.opacity, level.isCanCtrl]).toEqual([0, false]);
  await seconds(0.4);
  expect([thing.opacity, level.isCanCtrl, level.Movetarget.active, level.draglayer.children.length]).toEqual([255, true, false, 1]);

  await touch(TOUCH_START, item);
  await touch(TOUCH_MOVE, target);
  await touch(TOUCH_END, target);
  await ring();
  expect(heard).toEqual(['taken', 'bell']);
});

test.each([
  ['a swipe to the side leaves it there', 20, []],
  ['a flat pull takes it out', 90, ['taken']],
])('what lies in a tray that scrolls is pulled up: %s', async (_, y, expected) => {
  const place = level.node.get('target');
  // The target moves to the height of the release, so both cases let go right on it and only the
  // direction decides: 20 up on 300 across is a swipe, 90 up on 300 a pull.
  place.y = y;
  drag(level, level.node.get('item'), { onto: place, upward: () => true, take: () => heard.push('taken') });
  await touch(TOUCH_START, item);
  for (const part of [0.3, 1]) await touch(TOUCH_MOVE, { x: target.x * part, y: y * part });
  await touch(TOUCH_END, { x: target.x, y });
  expect(heard).toEqual(expected);
});

test('of two scenes the last to end gives the player his hands back', async () => {
  void level.play(2);
  void level.play(1);
  // The scene of 1 s is over and that of 2 s is not. If each scene simply opened the lock at its
  // end, it would be open here.
  await seconds(1.5);
  expect(level.isCanCtrl).toBe(false);
  await seconds(1);
  expect(level.isCanCtrl).toBe(true);
});

test('of two things that wobble the last to end lets others be heard again', async () => {
  for (const thing of ['item', 'target']) {
    void errAnim(level, level.node.get(thing));
    await seconds(0.2);
  }
  // The first wobble has had 0.4 s, the second only 0.2 s, so the lock still belongs to the
  // second.
  expect(level.isCanCtrl).toBe(false);
  await seconds(0.5);
  expect(level.isCanCtrl).toBe(true);
});

test('whoever reaches for a thing hurries the story on, unless that is over', async () => {
  for (const isOver of [false, true]) {
    level.isCanCtrl = false;
    void level.playDialog(lines.story).then(() => heard.push(`over: ${isOver}`));
    await seconds(1);
    // A story that was ended never resolves its promise, so the touch after it adds no "over:
    // true". The bell is silent in both rounds because isCanCtrl is false.
    if (isOver) level.endStory();
    await ring();
    await seconds(0.1);
  }
  expect(heard).toEqual(['over: false']);
});

test.each([
  ['is hidden there, and others are heard again', (thing: Node) => (thing.active = false), ['bell']],
  ['is still there as the story ends', () => level.endStory(), []],
])('an item in the hand goes back if it %s', async (_, happens, after) => {
  const thing = level.node.get('item');
  drag(level, thing, { onto: level.node.get('target'), take: () => heard.push('taken') });

  await touch(TOUCH_START, item);
  happens(thing);
  await touch(TOUCH_MOVE, target);
  await touch(TOUCH_END, target);
  await ring();
  expect([heard, thing.opacity, level.Movetarget.active, level.draglayer.children.length]).toEqual([after, 255, false, 1]);
});

test('the first target that is hit decides alone, and may refuse; hidden ones are passed over', async () => {
  const [thing, place, other] = ['item', 'target', 'bell'].map((name) => level.node.get(name)) as [Node, Node, Node];
  other.position = place.position;
  const asked: string[] = [];
  drag(level, thing, {
    onto: () => [place, other],
    // push returns the new length, so the first question gets 1 > 1, a refusal, and the second 2 >
    // 1, a yes. In the first round the bell lies at the same place but is not asked after the
    // target has refused; in the second the target is hidden and the bell takes the item.
    accepts: ({ name }) => asked.push(name) > 1,
    take: ({ name }) => heard.push(name),
  });
  for (const shown of [true, false]) {
    place.active = shown;
    await touch(TOUCH_START, item);
    await touch(TOUCH_END, target);
    await seconds(0.5);
  }
  expect([asked, heard]).toEqual([['target', 'bell'], ['bell']]);
});

test('a thing let go of over its own place lies there at once; the wobble of another opens no lock', async () => {
  const thing = level.node.get('item');
  drag(level, thing, { onto: level.node.get('target'), home: true, take: () => heard.push('taken') });
  await touch(TOUCH_START, item);
  // 20 to the side is still within the thing's own place, which reaches 50 each way, so there is
  // no wobble and no lock.
  await touch(TOUCH_END, { x: 20, y: 0 });
  expect([thing.opacity, level.isCanCtrl]).toEqual([255, true]);

  await touch(TOUCH_START, item);
  await touch(TOUCH_END, nowhere);
  // Somebody else closes the lock during the wobble. Its end brings the thing back but must leave
  // that lock closed.
  level.isCanCtrl = false;
  await seconds(0.5);
  expect([thing.opacity, level.isCanCtrl]).toEqual([255, false]);
});

test('a view stands still while something in it is dragged', async () => {
  const content = level.node.get('item').parent as Node;
  const moved: string[] = [];
  // The parent stands for a view that scrolls: a move that reached it would scroll it along with
  // the dragged thing.
  content.on(TOUCH_MOVE, () => moved.push('view'));
  drag(level, level.node.get('item'), { onto: level.node.get('target'), take: () => {} });
  await touch(TOUCH_START, item);
  await touch(TOUCH_MOVE, nowhere);
  expect(moved).toEqual([]);
});

test('of several answers the first tap decides, and no other is heard', async () => {
  void choose([level.node.get('item'), level.node.get('target')]).then((answer) => heard.push(`answer ${answer}`));
  for (const place of [target, item, target]) {
    await touch(TOUCH_START, place);
    await touch(TOUCH_END, place);
  }
  expect(heard).toEqual(['answer 1']);
});

test('what is stretched follows the finger, springs back when it misses, and stays once it has arrived', async () => {
  const [arm, hand] = [new Node('arm'), new Node('hand')];
  for (const part of [arm, hand]) level.node.addChild(part);
  // With the anchor at its left end the arm grows to the right only, so its width is the finger's
  // distance from its origin: 200 for a finger at x 200.
  Object.assign(arm, { anchorX: 0, width: 40, height: 10, y: 200 });
  Object.assign(hand, { width: 40, height: 40, y: 200 });
  stretch(hand, arm, { goal: level.node.get('target'), along: 'right', done: () => heard.push('arrived') > 0 });
  const pull = async (to: Point) => {
    await touch(TOUCH_START, hand.toStage());
    await touch(TOUCH_MOVE, to);
    const length = arm.width;
    await touch(TOUCH_END, to);
    return [Math.round(length), Math.round(arm.width)];
  };
  const there = arm.toStage({ x: 200, y: 0 });
  expect(await pull(there)).toEqual([200, 40]);
  const [length, rest] = await pull(target);
  expect([heard, rest]).toEqual([['arrived'], length]);
});

test('what wobbles home is locked until it is there, and a mere tap is no drop', async () => {
  const thing = level.node.get('item');
  const home = () => level.wait(1);
  // The thing is its own target, so the first release is right on it, and only the missing
  // movement keeps it from being taken. miss replaces the wobble by a wait of 1 s, hence locked at
  // 0.9 s and free at 1.1 s.
  drag(level, thing, { onto: thing, home: true, take: () => heard.push('taken'), miss: home });
  await touch(TOUCH_START, item);
  await touch(TOUCH_END, item);
  expect([heard, thing.opacity, level.isFree]).toEqual([[], 255, true]);

  await touch(TOUCH_START, item);
  await touch(TOUCH_MOVE, nowhere);
  await touch(TOUCH_END, nowhere);
  await seconds(0.9);
  expect([thing.opacity, level.isFree]).toEqual([0, false]);
  await seconds(0.2);
  expect([thing.opacity, level.isFree]).toEqual([255, true]);
});

test('once a level is lost, what was under way leads nowhere', async () => {
  const thing = level.node.get('item');
  const story = async () => {
    await NodeMoveanim(thing, target, 1);
    heard.push('won');
  };
  void story();
  void level.wait(1).then(() => heard.push('waited'));
  await seconds(0.5);
  level.onGameFail();
  await seconds(1);
  // The movement still runs to its end, but neither promise goes on after the loss. So nothing
  // that has to happen in a lost level may stand behind such an await.
  expect([heard, thing.x]).toEqual([[], target.x]);
});
