/*
 * Drags an icon out of its bar with simulated touches and checks which events the drag system
 * sends, in which order, and where the icon ends up. Each test gets a new level with one icon and
 * two roles; the events land in heard, which the tests compare with whole sequences. Time passes
 * only as the helpers run steps, so the waits are measured against the length of the animations.
 */
import { beforeEach, expect, test } from 'vitest';
import {
  clock,
  component,
  input,
  Label,
  makeTemplate,
  type Node,
  node,
  Picture,
  runSteps,
  Sprite,
  stage,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_MOVE,
  TOUCH_START,
} from '../../src/engine';
import { IconScaleCom_316, StateCom_316 } from '../../src/levels/toolkit/316/com/316_SpotCom';
import { DragBackType, DragIconSys_316, DragWay } from '../../src/levels/toolkit/316/sys/316_DragIconSys';
import { AudioManager } from '../../src/script/manager/AudioManager';
import { seconds, touch } from '../engine/scene';

const size = { width: 60, height: 60 };
let level: Node;
let system: DragIconSys_316;
let heard: unknown[][];
let finger = 0;

beforeEach(async () => {
  clock.reset();
  input.reset();
  AudioManager.effectSwitch = false;
  heard = [];
  const icon = component(Sprite);
  const title = component(Label);
  const scaleImg = Picture.of(60, 60, '');
  // Only a role with id 7 in state 1 takes the icon. The roles below start in another state, so a
  // drop on them fails until a test sets it. The two overlap, 20 apart and 60 wide, so one drop
  // hits both and gives [7, 7].
  const dragConfig = [{ targetId: 7, targetState: 1 }];
  level = stage.show(
    makeTemplate(
      'level',
      node(
        'level',
        {},
        component(DragIconSys_316, { dragConfig, dragBackType: DragBackType.Glide }),
        node('icon_1', size, component(IconScaleCom_316, { icon, title, scaleImg }), node('icon', {}, icon), node('title', {}, title)),
        [0, 20].map((x) => node('role_7', { ...size, x, y: 250 }, component(StateCom_316))),
      ),
    ),
  );
  await runSteps(2);
  system = level.getComponent(DragIconSys_316) as DragIconSys_316;
  // An entry is the event's name, followed by the ids if the second argument is a list. The two
  // events left out would only add entries for touches and moves that these tests do not count.
  for (const event of Object.values(DragIconSys_316.EventType))
    if (event !== 'COM_TOUCH_START' && event !== 'COM_DRAG_MOVE')
      system.on(event, (_id: number, ids: unknown) => heard.push([event, ...(Array.isArray(ids) ? [ids] : [])]));
});

/** Lifts the icon with the first of these ways, and goes on with the others. */
const drag = async (...stops: readonly number[]) => {
  // A new finger for each drag, so that one left over from an earlier touch has no part in it.
  finger++;
  await touch(TOUCH_START, 0, finger);
  for (const y of stops) await touch(TOUCH_MOVE, { x: 0, y }, finger);
  await touch(TOUCH_END, { x: 0, y: stops.at(-1) as number }, finger);
};

test('what is in the hand stays there while its bar closes its ranks', async () => {
  const icon = level.get('icon_1');
  await touch(TOUCH_START, 0);
  await touch(TOUCH_MOVE, { x: 0, y: 30 });
  const image = icon.children.at(-1) as Node;
  const { x } = image.toStage();
  // The image is a child of the icon and would go 90 to the left with it; one step later it must
  // be back under the finger.
  icon.x -= 90;
  await runSteps(1);
  expect(image.toStage().x).toBe(x);
});

test.each([
  ['a way down never lifts it', DragWay.Along, [[-29], [-29]], [false, false]],
  ['and no way counts for the next touch', DragWay.Along, [[19], [1], [-29], [20]], [false, false, false, true]],
  ['unless both ways count', DragWay.BothWays, [[-20]], [true]],
])('%s', async (_name, dragWay, touches, expected) => {
  // A lift needs 20 in one touch: 19 is too little, and the 1 of the next touch is not added to
  // it. As heard is not emptied between touches, lifted stays true after the first lift, so only
  // the last touch of a case may lift.
  system.dragWay = dragWay;
  const lifted: boolean[] = [];
  for (const stops of touches) {
    await drag(...stops);
    lifted.push(heard.length > 0);
  }
  expect(lifted).toEqual(expected);
});

test('whoever is in the right state takes it, and nobody else', async () => {
  const icon = level.get('icon_1');
  // The image trails: it is 240 from home when the finger has gone 380.
  await drag(20, 380);
  expect(heard.map(([event]) => event)).toEqual(['COM_DRAG_START', 'COM_DRAG_END', 'COM_DRAG_FAIL']);
  // It wobbles for 0.4 s, flies home in 0.48 s and shrinks into its place.
  await seconds(0.9);
  expect(heard).toHaveLength(3);
  // Wobble and flight take 0.88 s, so at 0.9 s the end was still missing; at 1.1 s the shrinking
  // is over as well.
  await seconds(0.2);
  expect([heard.at(-1), icon.get('icon').active]).toEqual([['COM_DRAG_ANIM_END', []], true]);

  heard = [];
  for (const role of level.getComponentsInChildren(StateCom_316)) role.state = 1;
  system.interactable = false;
  await drag(20, 380);
  expect(heard).toEqual([]);
  system.interactable = true;
  await drag(20, 380);
  await seconds(0.6);
  expect(heard).toEqual([['COM_DRAG_START'], ['COM_DRAG_END'], ['COM_DRAG_SUCCESS', [7, 7]], ['COM_DRAG_ANIM_END', [7, 7]]]);
  expect(icon.active).toBe(false);
});

test('the system may take the finger away: nobody has failed, and the icon goes home', async () => {
  const icon = level.get('icon_1');
  await touch(TOUCH_START, 0, finger);
  for (const y of [30, 380]) await touch(TOUCH_MOVE, { x: 0, y }, finger);
  // A cancelled touch ends in COM_DRAG_RESET even at the place where a release would give
  // COM_DRAG_FAIL.
  await touch(TOUCH_CANCEL, { x: 0, y: 380 }, finger);
  await seconds(1);
  expect(heard.map(([event]) => event)).toEqual(['COM_DRAG_START', 'COM_DRAG_END', 'COM_DRAG_RESET', 'COM_DRAG_ANIM_END']);
  expect([icon.get('icon').active, icon.get('target').active]).toEqual([true, false]);
});

test('an icon that goes while it is dragged can be dragged again when it is back', async () => {
  const icon = level.get('icon_1');
  await touch(TOUCH_START, 0, finger);
  await touch(TOUCH_MOVE, { x: 0, y: 30 }, finger);
  // No end of the touch ever arrives here, so hiding the icon has to close the drag by itself;
  // otherwise the second COM_DRAG_START would be missing.
  icon.active = false;
  await runSteps(1);
  icon.active = true;
  expect([icon.get('icon').active, icon.get('target').active]).toEqual([true, false]);
  await drag(20, 40);
  expect(heard.filter(([event]) => event === 'COM_DRAG_START')).toHaveLength(2);
});
