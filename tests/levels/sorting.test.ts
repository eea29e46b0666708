/*
 * Tests levels in which things are handed out and given to people, and some where a tap counts
 * only at the right time. The finger moves either through Player.drag or through `pull`, which
 * starts at an exact point and goes a given way, so that a thing can be taken by its edge.
 * Durations are differences of clock.time.
 */
import { expect, test } from 'vitest';
import { clock, type Node, type Point } from '../../src/engine';
import type { Player } from '../../src/levels/toolkit/play/Player';
import { enter, inTheGame } from './enter';

inTheGame();

async function pull(player: Player, from: Point, way: Point): Promise<void> {
  const to = { x: from.x + way.x, y: from.y + way.y };
  const finger = player.down(from);
  await player.glide(finger, from, to, 4);
  player.lift(finger, to);
  await player.wait(0.1);
}

const atHand = (left: string, right: string) => async (player: Player) => {
  // Items 0 and 1 lie in leftScene and go to `left`, 2 and 3 lie in rightScene and go to `right`;
  // the order takes the sides in turn.
  for (const i of [2, 0, 3, 1]) await player.drag(i < 2 ? `leftScene/${i}` : `rightScene/${i}`, i < 2 ? left : right);
};

const nothing = async () => {};

test.each([
  ['327_58', '327_lv_58', nothing],
  ['516_27', '516_lv_27', nothing],
  ['516_34', '516_lv_34', nothing],
  ['516_36', '516_lv_36', (player: Player) => player.tap('boxrect')],
  ['516_43', '516_lv_43', atHand('leftScene/figure/role1Node/rect', 'rightScene/figure/role2Node/rect')],
  ['516_44', '516_lv_44', atHand('leftScene/rect', 'rightScene/rect')],
] as const)('%s: what is taken by its edge and put back a little aside is given to nobody', async (bundle, template, begin) => {
  const player = await enter(bundle, template);
  await begin(player);
  // The first item is at one of two paths, depending on the level.
  const offered = () => player.root.find('items/item0') ?? player.root.find('parcel/items/item0');
  await player.until(() => !!offered(), 'nothing is on offer');
  await player.wait(1);
  const item = offered() as Node;
  for (const side of [-1, 1]) {
    const { x, y } = player.place(item);
    // An item 100 wide is gripped at x + 45 and let go at x + 90: the finger ends beyond the old
    // edge, though it has moved by only 45.
    await pull(player, { x: x + side * 0.45 * item.stageBox().width, y }, { x: side * 45, y: 0 });
    await player.wait(1);
  }
  expect(item.active).toBe(true);
});

test('516_36: the box gives out things while somebody enjoys hers, all on one spot', async () => {
  const player = await enter('516_36');
  await player.tap('boxrect');
  await player.drag('items/item0', 'rightScene/figure/role/rect');
  const box = player.place('boxrect');
  // Three taps in a row with no wait; each has to bring a thing of its own.
  for (let i = 0; i < 3; i++) player.lift(player.down(box), box);
  await player.wait(0.4);
  const places = player
    .find('items')
    .children.slice(1)
    .map(({ x, y }) => [x, y]);
  expect(places).toEqual(Array(3).fill([0, 300]));
});

test('516_32: the next thing waits for whoever uses his, and for nobody who throws it away', async () => {
  const player = await enter('516_32');
  const people = { L: 'leftScene/role1Node/rect', R: 'rightScene/role2Node/rect' };
  const pause = async (item: number, side: keyof typeof people) => {
    await player.drag(`machine/items/item${item}`, people[side]);
    const from = clock.time;
    // For item 1 this waits for a third child, so the count includes the things already given.
    await player.until(() => player.find('machine/items').children.length > item + 1, 'nothing else comes');
    return clock.time - from;
  };
  expect(await pause(0, 'L')).toBeLessThan(0.1);
  // Not measured; it only leads on to item 2.
  await pause(1, 'L');
  expect(await pause(2, 'L')).toBeGreaterThan(2);
});

test('110_1: while she breathes through one thing, no other can be taken', async () => {
  const player = await enter('110_1', 'lv110_1');
  await player.drag('item1', 'people/body');
  const [ball, her] = [player.place('item2'), player.place('people/body')];
  // Comes right after item1, so the thing must not be taken; the drag further down succeeds.
  await pull(player, ball, { x: her.x - ball.x, y: her.y - ball.y });
  expect(player.find('item2').active).toBe(true);
  await player.drag('item2', 'people/body');
  expect(player.find('item2').active).toBe(false);
});

test.each([
  ['516_37', '516_lv_37'],
  ['511_10', '511_lv_10'],
])('%s: the fuse leads nowhere before the curtain is open', async (bundle, template) => {
  const player = await enter(bundle, template);
  const curtain = player.find('curtain');
  await player.tap('lamp/fuse');
  await player.wait(1);
  expect(curtain.active).toBe(true);
  await player.tap(curtain);
  await player.wait(1);
  // The earlier tap on the fuse must not have been stored up to go off now.
  expect([curtain.active, player.find('bomb').active]).toEqual([false, false]);
  await player.tap('lamp/fuse');
  expect(player.find('bomb').active).toBe(true);
});

test.each([
  ['507_1', '507_lv_1', ['eatbtn', 'peoples/2', 'select']],
  ['507_1', '507_lv_2', ['eatbtn', 'peoples/1', 'select']],
  ['507_3', '507_lv_3', ['btns/1']],
])('%s, %s: whoever votes wrong hears of it soon', async (bundle, template, taps) => {
  const player = await enter(bundle, template);
  for (const spot of taps) {
    await player.tap(spot);
    if (spot === 'eatbtn') await player.wait(1);
  }
  // Taken after the last tap, so the 2.5 s cover only the way from the vote to the loss.
  const from = clock.time;
  expect(await player.end()).toBe('lost');
  expect(clock.time - from).toBeLessThan(2.5);
});
