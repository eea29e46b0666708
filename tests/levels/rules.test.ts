/*
 * Holds single rules of many levels in place, one situation per test: who may speak, when time
 * runs, what a touch counts for. Most tests enter a level, play up to the critical moment with a
 * Player, and read nodes, labels, sounds or components there. Some step in directly instead, by
 * calling onGameFail, sending an event or changing the times of a Countdown. One needs no level
 * and moves a bare node.
 */
import { expect, test, vi } from 'vitest';
import { audio, clock, isAtRest, Label, Node, type Point, runSteps, Sprite, stage } from '../../src/engine';
import { toTheWitch } from '../../src/levels/516_30/play';
import { TimeOut_316 } from '../../src/levels/toolkit/316/sys/316_TimeOut';
import { Countdown } from '../../src/levels/toolkit/bars/Countdown';
import { LevelCtrl } from '../../src/levels/toolkit/LevelCtrl';
import { jellyCurveanim } from '../../src/levels/toolkit/motion';
import { TIME_BOUGHT } from '../../src/script/common/LevelBar';
import { LevelCtrl_CommonResult } from '../../src/script/common/LevelCtrl_CommonResult';
import { bus } from '../../src/script/manager/ListenerManager';
import { ListenerType } from '../../src/script/Struct/ListenerType';
import { enter, inTheGame } from './enter';

inTheGame();

test('327_41: a dumbbell that nobody took does not hang over the loss', { timeout: 60_000 }, async () => {
  const player = await enter('327_41');
  await player.drag('room/content/dumbbell', { x: 0, y: -380 });
  // Going by activeInTree, a thing also counts as gone when a parent is hidden.
  const inTheAir = () => player.find('dragLayer').children.some(({ activeInTree }) => activeInTree);
  expect(inTheAir()).toBe(true);
  player.root.getComponent(LevelCtrl_CommonResult)?.onGameFail();
  await player.wait(1);
  expect(inTheAir()).toBe(false);
});

test('516_47: whoever runs out of time does not talk on under the verdict', { timeout: 60_000 }, async () => {
  const player = await enter('516_47');
  await player.wait(10);
  player.root.getComponent(LevelCtrl_CommonResult)?.onGameFail();
  await player.wait(5);
  const bubbles = player.find('dialogs').children;
  // Looks once a second for a minute, since a line could also come late.
  for (let second = 0; second < 60; second++) {
    await player.wait(1);
    expect(bubbles.some(({ active }) => active)).toBe(false);
  }
});

test('618: a banana that has only just come to light counts, with its circle', { timeout: 60_000 }, async () => {
  const player = await enter('618', 'lv_618');
  const cabinet = player.place('map/22');
  // Two touches at one spot with no wait between, so the second meets what the first has only just
  // uncovered.
  for (let i = 0; i < 2; i++) player.lift(player.down(cabinet), cabinet);
  await runSteps(40);
  const count = player.find('counter/count').getComponent(Label)?.text;
  expect([count, player.find('quan/10').getComponent(Sprite)?.fillRange]).toEqual(['1/12', 1]);
});

test('624: whoever opens the bin while she speaks still hears one voice at a time', { timeout: 60_000 }, async () => {
  const player = await enter('624', 'lv_624');
  await player.drag('map/trousers', 'meinv/rect');
  await player.wait(0.6);
  await player.tap('map/lajitong');
  await player.drag('map/shengzi', 'meinv/rect');
  await player.wait(0.6);
  // Only names with a digit after lv624_ are compared; other sounds may play along.
  expect(audio.playing.filter((name) => /^lv624_\d/.test(name))).toEqual(['lv624_8']);
});

test('507_1: what flies to the guests is not cut, and lies on its plates again', { timeout: 60_000 }, async () => {
  const player = await enter('507_1');
  for (const guest of [1, 3]) {
    await player.tap('eatbtn');
    await player.tap(`peoples/${guest}`);
    await player.tap('select');
  }
  const food = player.find('items').child(2).children;
  // Plain numbers, taken before the food moves, so that the later comparison is not one of the
  // nodes with themselves.
  const places = food.map(({ y }) => y);
  await player.tap('eatbtn');
  // The first drag comes right after the tap and must leave eatbtn hidden; the second, a second
  // later, brings the button back.
  for (const isCut of [false, true]) {
    await player.drag('kitchen', 'rect');
    expect(player.find('eatbtn').active).toBe(isCut);
    await player.wait(1);
  }
  expect(food.map(({ y }) => y)).toEqual(places);
});

test('511_1: her stream goes on for ever, and whoever looks at it finds it at rest', async () => {
  const player = await enter('511_1');
  await player.until(() => player.find('gudie').active, 'she lacks nothing');
  await player.wait(5);
  // Checked at 60 steps in a row, because a single look could fall between two movements.
  for (let step = 0; step < 60; step++) {
    expect(isAtRest(player.root)).toBe(true);
    await runSteps(1);
  }
});

test('306_18: what is let go of beside everything wobbles, and what she refuses in words does not', async () => {
  const player = await enter('306_18');
  const hand = player.find('draglayer/Movetarget');
  const wobbles = async (thing: string, place: Point | string) => {
    await player.drag(thing, place);
    await player.wait(0.1);
    return hand.active && hand.angle !== 0;
  };
  // The elements are awaited from left to right, so the photo has been judged before the hoop is
  // touched.
  expect([await wobbles('sceneItemNode/photo', { x: -400, y: 500 }), await wobbles('sceneItemNode/hoop', 'playerNode/rect')]).toEqual([true, false]);
});

test('511_1: who is on her way to the toilet is not taken there again', { timeout: 60_000 }, async () => {
  const player = await enter('511_1');
  for (let i = 0; i < 5; i++) await player.drag(`item${i}`, 'table');
  const she = player.find('peoplesevent');
  await player.until(() => she.active && she.opacity === 255, 'she has no stomach ache');
  await player.wait(4);
  const door = player.place('wc');
  player.lift(player.down(door), door);
  await player.wait(0.1);
  // Measured once she has set out, so that the finger lands where she is now and not where she
  // stood.
  const from = player.place(she);
  const finger = player.down(from);
  await player.glide(finger, from, door, 4);
  player.lift(finger, door);
  // No bubble stays at the place that she has left.
  expect(player.find('dialogs/bubble0').active).toBe(false);
  await player.drag('item6', 'table');
  // She is being given what goes with the burger, but not as she likes it.
  expect(player.find('dialogs/bubble0/words').getComponent(Label)?.text).toBe('可乐不冰？差评！');
  await player.drag('item5', 'bucket/rect');
  await player.drag('bucket/cold', 'table');
  expect(await player.end()).toBe('won');
});

test('516_11: what the mirror screams in the end is not what it liked last', async () => {
  const player = await enter('516_11');
  for (const pick of [2, 0, 0, 1, 1, 2, 0]) await player.tap(`items/offer${pick}`);
  expect(await player.end()).toBe('lost');
  // Read after the end, so a verdict left over from an earlier pick would show up here.
  expect(player.find('mirror/plate/verdict').getComponent(Label)?.text).toBe('苦瓜脸！');
});

test('516_46: no door comes nearer and no time goes by while a hint is being read', { timeout: 60_000 }, async () => {
  const player = await enter('516_46');
  const doors = player.find('dropNode');
  const bar = player.root.getComponentInChildren(Countdown) as Countdown;
  // The doors have to be caught while they still grow; once done, they would keep their scale even
  // without a pause.
  await player.until(() => doors.activeInTree && doors.scale > 0 && doors.scale < 0.9, 'no door comes');
  bus.trigger(ListenerType.OPENTITLELAYER, 0, '提示');
  await player.wait(0.1);
  const before = [doors.scale, bar.usedTime];
  await player.wait(5);
  expect([doors.scale, bar.usedTime]).toEqual(before);
  // Takes the hint away, after which the clock has to run again.
  stage.get('Canvas/game/titleLayer').destroy();
  await player.wait(1.1);
  expect(bar.usedTime).toBeGreaterThan(before[1] as number);
});

test('511_14: a level waits while the page with the hint of a step is open', { timeout: 60_000 }, async () => {
  const player = await enter('511_14');
  const page = 'timehintsystem/titleLayer';
  await player.tap('timehintsystem/hintbtn');
  await player.wait(1);
  // Page and pause have to change together, on opening as well as on closing.
  expect([player.find(page).active, player.root.paused]).toEqual([true, true]);
  await player.tap(`${page}/animationNode/btn_close`);
  await player.wait(1);
  expect([player.find(page).active, player.root.paused]).toEqual([false, false]);
});

test('316_20: time that a video has bought makes the fuse longer', { timeout: 60_000 }, async () => {
  const player = await enter('316_20');
  player.root.emit(TIME_BOUGHT, 180);
  const clock = player.root.getComponentInChildren(TimeOut_316);
  await player.wait(1);
  // Without the component both default to 0, and 0 > 180 fails the test.
  const { totalTime = 0, usedTime = 0 } = clock ?? {};
  // The 180 has to come on top of what was left: a running fuse merely set to 180 would show about
  // 179 after the second.
  expect(totalTime - usedTime).toBeGreaterThan(180);
});

test('516_57: time that is bought in the last moment brings more that falls, and whoever leaves her alone is pointed to the hint', {
  timeout: 60_000,
}, async () => {
  const player = await enter('516_57');
  const bar = player.root.getComponentInChildren(Countdown) as Countdown;
  const gates = player.find('gates/plate');
  // Things at -700 or below no longer count as falling.
  const falls = () => player.find('dropNode').children.some(({ y }) => y > -700);
  await player.until(() => player.find('gudie').active, 'she never starts', 30);
  // Nothing that falls can hit her, and the gates do no harm.
  player.find('role/rect').x = 2000;
  // Pins each draw from the shared clock to 0, so that the run does not hang on chance, until it
  // is restored below.
  const chance = vi.spyOn(clock, 'random').mockReturnValue(0);
  await player.tap('role');
  await player.until(() => player.find('timehintsystem/timeguideNode').active, 'no finger', 12);
  // Leaves one second: with 50 used, the total becomes 51.
  bar.totalTime = bar.usedTime + 1;
  await player.until(() => gates.activeInTree && gates.opacity === 0, 'no gates', 40);
  expect([player.outcome, falls()]).toEqual([null, false]);
  // Sixty seconds more must set things falling again, with the level still undecided.
  bar.totalTime += 60;
  await player.wait(4);
  expect([player.outcome, falls()]).toEqual([null, true]);
  chance.mockRestore();
});

test('516_30: also whoever had the first actor ready before anybody pointed is helped later on', { timeout: 60_000 }, async () => {
  const player = await enter('516_30');
  // The level's own walkthrough leads that far; from there the test only waits, so the pointer has
  // to come without another touch.
  await toTheWitch(player);
  await player.until(() => player.find('timehintsystem/timeguideNode').active, 'no finger', 20);
});

test('what is small wobbles around its own size', async () => {
  const node = new Node('small');
  node.scale = 0.5;
  // Not awaited, so that the loop can watch the size while it changes.
  void jellyCurveanim(node);
  let widest = 0;
  for (let i = 0; i < 30; i++) {
    await runSteps(1);
    widest = Math.max(widest, node.scaleX);
  }
  expect(widest).toBeGreaterThan(0.5);
  // A wobble around size 1 would go past 0.6; one around 0.5 stays close to it.
  expect(widest).toBeLessThan(0.6);
});

test('316_14: a bang does not end the thanks for what was given meanwhile', { timeout: 60_000 }, async () => {
  const player = await enter('316_14');
  const page = 'pageView/pages/page_3';
  // Turns pages until page_3 is in place; the wait lets a page settle before its x is read again.
  while (player.place(page).x > 1) {
    await player.swipe('pageView', { x: -500, y: 0 });
    await player.wait(1);
  }
  await player.drag(`${page}/goldLeaf`, `${page}/monkeyCard`);
  for (let i = 0; i < 3; i++) await player.swipe('bottom', { x: -600, y: 0 });
  // Both drops below aim at the same place, so it is taken once, before either of them.
  const [from, to] = [player.place(`${page}/goldMulberry`), player.place(`${page}/character_3/looks/look0`)];
  await player.drag('bottom/content/icon_34', to);
  // Follows the drag with no wait, so the second drop falls into the answer to the first; a second
  // later somebody still has to speak.
  const finger = player.down(from);
  await player.glide(finger, from, to, 4);
  player.lift(finger, to);
  await player.wait(1);
  expect(player.root.getComponentInChildren(LevelCtrl)?.speaks).toBe(true);
});

test('316_14: the arrows at the edges turn the pages, and nobody beams before his last find', { timeout: 60_000 }, async () => {
  const player = await enter('316_14');
  const at = (page: number) => player.place(`pageView/pages/page_${page}`).x;
  const looks = player.find('pageView/pages/page_1/character_1/looks').children;
  await player.wait(4);
  for (const id of [11, 12, 13, 14]) {
    // Swipes until the icon is within 460 of the middle: one at 700 calls for another swipe, one
    // at 400 is taken.
    while (Math.abs(player.place(`bottom/content/icon_${id}`).x) > 460) {
      await player.swipe('bottom', { x: -300, y: 0 });
      await player.wait(0.8);
    }
    await player.drag(`bottom/content/icon_${id}`, 'pageView/pages/page_1/character_1/looks/look0');
    await player.wait(4);
  }
  // Four finds are in, and the second look, index 1, is the one to be seen.
  expect(looks.findIndex(({ active }) => active)).toBe(1);
  await player.tap('pageView/pages/page_1/on');
  await player.wait(4);
  expect(at(2)).toBeCloseTo(0);
  await player.tap('pageView/pages/page_2/back');
  await player.wait(1);
  expect(at(1)).toBeCloseTo(0);
});

test('316_3: what a contestant says ends with his page', { timeout: 60_000 }, async () => {
  const player = await enter('316_3');
  const bubble = player.find('bubble0');
  await player.tap('map/content/page_1/on');
  await player.wait(0.6);
  expect(bubble.active).toBe(true);
  // Leaves the page while the bubble is up; it must not stay on over the other one.
  await player.tap('map/content/page_2/back');
  await player.wait(0.6);
  expect(bubble.active).toBe(false);
});
