import { beforeEach, expect, test } from 'vitest';
import { clock, input, node, type Point, runSteps, stage, TOUCH_END, TOUCH_MOVE, TOUCH_START } from '../../src/engine';
import { drag } from '../../src/levels/toolkit/drag';
import { template } from '../../src/levels/toolkit/frame';
import { LevelCtrl } from '../../src/levels/toolkit/LevelCtrl';
import { clickdragitemEvent } from '../../src/levels/toolkit/taps';
import { AudioManager } from '../../src/script/manager/AudioManager';
import { seconds } from '../engine/scene';

class Level extends LevelCtrl {}

const item: Point = { x: 0, y: 0 };
const target: Point = { x: 300, y: 0 };
const bell: Point = { x: -300, y: 0 };
const nowhere: Point = { x: 0, y: 450 };
let level: Level;
let heard: string[];

beforeEach(async () => {
  clock.reset();
  input.reset();
  AudioManager.effectSwitch = false;
  AudioManager.musicSwitch = false;
  heard = [];
  const things = Object.entries({ item, target, bell }).map(([name, place]) => node(name, { ...place, width: 100, height: 100 }));
  const root = stage.show(template('lv_kit', Level, { bar: false, nodes: things, props: {} }));
  level = root.getComponent(Level) as Level;
  clickdragitemEvent(level, root.get('bell'), () => heard.push('bell'));
  await runSteps(1);
});

async function touch(type: typeof TOUCH_START | typeof TOUCH_MOVE | typeof TOUCH_END, location: Point, finger = 0): Promise<void> {
  input.push({ finger, type, location });
  await runSteps(1);
}
async function ring(): Promise<void> {
  await touch(TOUCH_START, bell, 1);
  await touch(TOUCH_END, bell, 1);
}

test('a drop counts on its target only, and while one finger drags no other is heard', async () => {
  const thing = level.node.get('item');
  drag(level, thing, { onto: level.node.get('target'), take: () => heard.push('taken') });

  await touch(TOUCH_START, item);
  await touch(TOUCH_MOVE, nowhere);
  await ring();
  await touch(TOUCH_END, nowhere);
  expect([thing.opacity, level.isCanCtrl]).toEqual([0, false]);
  await seconds(0.4);
  expect([thing.opacity, level.isCanCtrl, level.Movetarget.active, level.draglayer.children.length]).toEqual([255, true, false, 1]);

  await touch(TOUCH_START, item);
  await touch(TOUCH_MOVE, target);
  await touch(TOUCH_END, target);
  await ring();
  expect(heard).toEqual(['taken', 'bell']);
});

test('an item that is hidden in the hand goes back, and others are heard again', async () => {
  const thing = level.node.get('item');
  drag(level, thing, { onto: level.node.get('target'), take: () => heard.push('taken') });

  await touch(TOUCH_START, item);
  thing.active = false;
  await touch(TOUCH_MOVE, target);
  await touch(TOUCH_END, target);
  await ring();
  expect([heard, thing.opacity, level.Movetarget.active, level.draglayer.children.length]).toEqual([['bell'], 255, false, 1]);
});
