/*
 * Plays spoken lines and drags on a small level with DialogSys, DragSys and a level control. Lines
 * are ordered through the shared gameEvents and end in callbacks, while drags come from simulated
 * touches and are reported by events on the dragged item. Both leave their trace in heard, whose
 * order the tests compare. beforeEach builds the level anew and registers the item, and time
 * passes only as far as a test lets it run.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import {
  clock,
  component,
  gameEvents,
  input,
  makeTemplate,
  Node,
  node,
  runSteps,
  ScrollView,
  stage,
  TOUCH_CANCEL,
  TOUCH_END,
  TOUCH_MOVE,
  TOUCH_START,
} from '../../src/engine';
import { DialogCtrl } from '../../src/levels/toolkit/dialogue/DialogCtrl';
import { DialogSys } from '../../src/levels/toolkit/dialogue/DialogSys';
import { DragSys, DragType } from '../../src/levels/toolkit/dialogue/DragSys';
import { dialogBubble } from '../../src/levels/toolkit/dialogue/dialogBubble';
import { template } from '../../src/levels/toolkit/frame';
import { LevelCtrl_CommonResult } from '../../src/script/common/LevelCtrl_CommonResult';
import { AudioManager } from '../../src/script/manager/AudioManager';
import { seconds, touch } from '../engine/scene';

const { SHOW_DIALOG, HIDE_DIALOG, HIDE_DIALOG_IMMED, HIDE_ALL_DIALOG } = DialogSys.EventType;

let level: Node;
let heard: string[];
let drags: DragSys;
let dialogs: DialogSys;
/** Below the item, out of its reach. */
const elsewhere = { x: 0, y: -300 };

beforeEach(async () => {
  clock.reset();
  input.reset();
  AudioManager.effectSwitch = false;
  heard = [];
  const bubbles = [dialogBubble(0, {}), dialogBubble(1, {}), dialogBubble(1, {})];
  const marks = node('ui', {}, node('dd', {}), node('xx', {}));
  // The mirrored and doubled seat shows whether the drag image takes over the scale of its
  // parents. It makes the 100 wide item reach 100 to each side of its centre, in the level's
  // units.
  const seat = node('seat', { scaleX: -2, scaleY: 2 }, node('item', { width: 100, height: 100 }));
  level = stage.show(
    makeTemplate('level', node('level', {}, component(DragSys), component(DialogSys), component(LevelCtrl_CommonResult), marks, seat, bubbles)),
  );
  drags = level.getComponent(DragSys) as DragSys;
  dialogs = level.getComponent(DialogSys) as DialogSys;
  drags.registerDragNode(level.get('seat/item'));
  // The level before this one ends with the step.
  await runSteps(1);
});

/**
 * Without an id the line goes to bubble0. The callback notes the text, so heard lists the lines
 * that are over, in the order in which they ended.
 */
const say = (text: string, id?: number) => gameEvents.emit(SHOW_DIALOG, text, id, () => heard.push(text));

test('a line stays as long as it takes to read, then its speaker is called', async () => {
  const bubble = level.get('bubble0');
  say('十个字的一句话说完了');
  await seconds(0.2);
  expect([bubble.active, bubble.opacity]).toEqual([true, 255]);
  // That makes 2.5 seconds, at which the ten characters are still up. They are gone by 2.7.
  await seconds(2.3);
  expect(heard).toEqual([]);
  await seconds(0.2);
  expect([heard, bubble.active]).toEqual([['十个字的一句话说完了'], false]);
});

test.each([
  ['is never called', false, ['晚']],
  ['is called with the one that took it, if the system is set so', true, ['早', '晚']],
])('whoever waits for a line that loses its bubble %s', async (_, overtakenEnd, called) => {
  dialogs.overtakenEnd = overtakenEnd;
  say('早');
  await seconds(0.5);
  say('晚');
  // A line of one character is over between 0.7 and 0.9 seconds. The first line would have ended
  // by now, so the empty list shows that its end did not come at its own time, whichever way the
  // system is set.
  await seconds(0.7);
  expect(heard).toEqual([]);
  await seconds(0.2);
  expect(heard).toEqual(called);
});

/**
 * Passes a line on to the inherited tell, so that a test can start it from outside and watch its
 * promise.
 */
class Teller extends DialogCtrl {
  order(str: string): Promise<void> {
    return this.tell({ str });
  }
}

test('a line that the player has to hear out frees him when another takes its bubble, and leads nowhere', async () => {
  const nodes = [component(DialogSys), dialogBubble(0, {})];
  const teller = stage.show(template('lv_tale', Teller, { bar: false, nodes, props: {} })).getComponent(Teller) as Teller;
  // gameEvents is one emitter for everybody, so the level from beforeEach has to be gone before a
  // line is said here.
  await runSteps(1);
  // The promise is not awaited because it stays open when the line is overtaken. Whatever a level
  // does after such a line is then never reached, and awaiting it here would hang the test.
  void teller.order('先听我说完').then(() => heard.push('先'));
  await seconds(0.5);
  expect(teller.isCanCtrl).toBe(false);
  say('不听');
  await seconds(0.1);
  // Control is back a tenth of a second after the second line began, long before that line has
  // ended.
  expect(teller.isCanCtrl).toBe(true);
  await seconds(3);
  expect(heard).toEqual(['不听']);
});

test('a bubble that is to stay up reports once, when its line has been read, and goes when it is told to', async () => {
  dialogs.setDialogAttrById({ autoHide: false });
  say('请选');
  await seconds(3);
  // The report and the bubble are separate here: the text has been noted while hasShowDialog is
  // still true.
  expect([heard, dialogs.hasShowDialog]).toEqual([['请选'], true]);
  // Hiding brings a callback of its own. The line has already reported, so its text must not
  // appear a second time.
  gameEvents.emit(HIDE_DIALOG, 0, () => heard.push('没了'));
  await seconds(0.6);
  expect([heard, dialogs.hasShowDialog]).toEqual([['请选', '没了'], false]);
});

test('a line ends with its bubble when that leaves the scene, and the others of its id speak on', async () => {
  say('一起说', 1);
  say('独自说');
  // Two bubbles share the id 1 and one of them goes. The remaining one carries the line to its
  // normal end, whereas bubble0 was alone with its line, which therefore ends at once. This is why
  // the line said last is heard first.
  level.get('bubble1').destroy();
  level.get('bubble0').destroy();
  await seconds(0.1);
  expect(heard).toEqual(['独自说']);
  await seconds(1.2);
  expect(heard).toEqual(['独自说', '一起说']);
});

test('bubbles of one id speak together, and twice as fast', async () => {
  say('十个字的一句话说完了', 1);
  await seconds(1.8);
  // Two bubbles have spoken, but the callback has run once. With id 0 the same ten characters take
  // more than 2.5 seconds.
  expect(heard).toHaveLength(1);
});

test('a line without a bubble is noted and over at once', () => {
  const warned = vi.spyOn(console, 'warn').mockImplementation(() => {});
  say('有人吗', 7);
  expect([heard, warned.mock.calls.length]).toEqual([['有人吗'], 1]);
});

// The last column is what has been heard directly after the command, before any step has run. A
// fading bubble calls back when the fade is over, the others do so within the command itself.
test.each([
  ['fades', HIDE_DIALOG, [0], []],
  ['goes at once', HIDE_DIALOG_IMMED, [0], ['说到一半']],
  ['goes with all others', HIDE_ALL_DIALOG, [true], ['说到一半']],
])('a bubble that is sent away %s', async (_, command, values, atOnce) => {
  say('说到一半');
  await seconds(0.2);
  gameEvents.emit(command, ...values);
  expect(heard).toEqual(atOnce);
  // After the wait the list still holds a single entry, so an early end is not reported again
  // later.
  await seconds(0.6);
  expect([heard, level.get('bubble0').active]).toEqual([['说到一半'], false]);
});

/** Notes each event of a drag with what the level sees at that moment: where the image is, and whether the item shows. */
function listen(): Node {
  const item = level.get('seat/item');
  // EventType also holds SWITCH_ENABLE, a command sent to the level, so the events of a drag are
  // picked by their prefix.
  for (const event of Object.values(DragSys.EventType).filter((name) => name.startsWith('drag'))) {
    // An image without a parent has already been taken off, which is noted as 'away'. Opacity 0
    // means that the item is hidden behind its image.
    item.on(event, (_: Node, image: Node) => heard.push(`${event} ${image.parent ? Math.round(image.y) : 'away'} ${item.opacity}`));
  }
  return item;
}

// In this setup the image moves two thirds as far as the finger's coordinates: -300 puts it at
// -200, and 30 puts it at 20, which is still within the item's reach of 100. A level that judges a
// drop can rely on the image still being in place. After a cancel it finds the item visible again.
test.each([
  ['dropped, it is judged before it goes back', elsewhere, 'drag_node_end -200 0'],
  ['let go of over itself, it is back first', { x: 0, y: 30 }, 'drag_node_cancel away 255'],
])('%s', async (_, where, end) => {
  const item = listen();
  await touch(TOUCH_START);
  await touch(TOUCH_MOVE, where);
  // The image is added as the level's last child, which draws it over the rest.
  const image = level.children.at(-1) as Node;
  // The seat's scale of -2 and 2 is kept, including the mirroring, and enlarged by a tenth while
  // the item is held.
  expect([image.scaleX, image.scaleY, image.opacity]).toEqual([-2.2, 2.2, 255]);
  await touch(TOUCH_END, where);
  // The first move after the start sends no event of its own.
  expect(heard).toEqual(['drag_node_start 0 0', end]);
  expect([item.opacity, image.parent]).toEqual([255, null]);
});

test('a finger that is taken away drops nothing: the item is back, and the level hears of it', async () => {
  listen();
  await touch(TOUCH_START);
  // A mere touch has sent the start event but does not count as busy yet. That begins with the
  // first move.
  expect(drags.isBusy).toBe(false);
  await touch(TOUCH_MOVE, elsewhere);
  expect(drags.isBusy).toBe(true);
  await touch(TOUCH_CANCEL, elsewhere);
  expect([heard, drags.isBusy]).toEqual([['drag_node_start 0 0', 'drag_node_cancel away 255'], false]);
});

test('a level may take over what is dropped, over the item itself too: a copy stays where it was let go', async () => {
  drags.dropsOnItself = true;
  const item = level.get('seat/item');
  // The new parent sits at x 100, so the copy needs x -100 inside it to stay at 0 on the level.
  // Its y of 20 is two thirds of the finger's 30.
  const aside = new Node('aside');
  level.addChild(aside);
  aside.position = { x: 100, y: 0 };
  item.on(DragSys.EventType.DRAG_NODE_END, (_: Node, image: Node) => void drags.dropped(item, image, aside));
  await touch(TOUCH_START);
  await touch(TOUCH_MOVE, { x: 0, y: 30 });
  await touch(TOUCH_END, { x: 0, y: 30 });
  const { position, scaleX, opacity } = aside.child(0);
  expect([position, scaleX, opacity, item.active]).toEqual([{ x: -100, y: 20 }, -2.2, 255, false]);
  // The item was transparent during the drag. A level that shows it again must not have to restore
  // its opacity, and with aside as the last child the drag image is gone as well.
  item.active = true;
  expect([item.opacity, level.children.at(-1)]).toEqual([255, aside]);
});

// The item reaches up to 100. A finger at 165 puts the image at 110, outside, and one at 135 puts
// it at 90, still inside. The start event of a slide therefore already sees the image at 110, not
// at 0.
test.each([
  // How far the finger goes up, and how long it waits there.
  ['a slide begins when the image has left the item', DragType.SlideUP, 165, 0, ['drag_node_start 110 0', 'drag_node_end 110 0']],
  ['a shorter one does not', DragType.SlideUP, 135, 0, []],
  ['a long press begins after a second', DragType.LongPress, 135, 1, ['drag_node_start 90 0', 'drag_node_end 90 0']],
  ['a shorter one does not', DragType.LongPress, 135, 0.8, []],
])('%s', async (_, type, up, wait, events) => {
  listen();
  drags.dragType = type;
  await touch(TOUCH_START);
  await touch(TOUCH_MOVE, { x: 0, y: up });
  await seconds(wait);
  await touch(TOUCH_END, { x: 0, y: up });
  // A press that was let go of early gets another second, in which a timer left running would show
  // itself.
  await seconds(1);
  expect(heard).toEqual(events);
});

test.each([
  ['drags are switched off', () => level.emit(DragSys.EventType.SWITCH_ENABLE, false)],
  ['the item is free no more', (item: Node) => drags.unregisterDragNode(item)],
  ['the item leaves the scene', (item: Node) => (item.active = false)],
  ['the level is decided', () => level.getComponent(LevelCtrl_CommonResult)?.onGameFail()],
])('what is in the hand goes back without a word when %s', async (_, happens) => {
  const item = listen();
  await touch(TOUCH_START);
  happens(item);
  // The same finger goes on as if nothing had happened, and then a new touch follows. None of this
  // may add to the one start event.
  await touch(TOUCH_MOVE, elsewhere);
  await touch(TOUCH_END, elsewhere);
  await touch(TOUCH_START);
  // The five children are the marks, the seat and three bubbles, so no drag image has been left
  // behind.
  expect([heard, item.opacity, level.children.length]).toEqual([['drag_node_start 0 0'], 255, 5]);
});

test('a second finger cannot have what the first one holds', async () => {
  listen();
  await touch(TOUCH_START);
  // The last argument tells the fingers apart. Finger 1 lets go first, and the image must stay
  // with the first finger, whose own release then gives the single end event.
  await touch(TOUCH_START, { x: 10, y: 10 }, 1);
  await touch(TOUCH_END, elsewhere, 1);
  await touch(TOUCH_END, elsewhere);
  expect(heard).toEqual(['drag_node_start 0 0', 'drag_node_end 0 0']);
});

test('a thing that is out of its scrolling bar does not move the bar, nor go back to it', async () => {
  const item = listen();
  drags.dragType = DragType.SlideUP;
  // The item itself is the content of the bar, so any scrolling would show as a change of its x.
  const bar = Object.assign(new ScrollView(), { content: item, horizontal: true, vertical: false });
  level.get('seat').addComponent(bar);
  await touch(TOUCH_START);
  await touch(TOUCH_MOVE, { x: 0, y: 165 });
  // The finger goes 150 sideways, along the bar's direction, after the upward slide has taken the
  // item out. The drag receives the move and the item's x stays 0.
  await touch(TOUCH_MOVE, { x: 150, y: 165 });
  expect([heard.at(-1), item.x]).toEqual(['drag_node_move 110 0', 0]);
});
