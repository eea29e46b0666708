/*
 * Tests levels built from shared kits at moments when two things overlap: a page that closes while
 * something is dropped on it, an answer that cuts off another, a tap during a speech. Waits are
 * chosen to fall before or after a certain effect, so shortening or lengthening them changes what
 * is tested. Most tests play through Player; one also replaces the function that runs its steps,
 * to let a second finger in between.
 */
import { expect, test } from 'vitest';
import { contains, input, type Node, runSteps, TOUCH_END, TOUCH_START } from '../../src/engine';
import play from '../../src/levels/316_5/play';
import { GIRL, GUARD } from '../../src/levels/316_15/lines';
import { KID } from '../../src/levels/316_23/lines';
import { StateCom_316 } from '../../src/levels/toolkit/316/com/316_SpotCom';
import { DialogCom } from '../../src/levels/toolkit/dialogue/DialogCom';
import { Player } from '../../src/levels/toolkit/play/Player';
import { rehearse } from '../../src/levels/toolkit/play/rehearse';
import { enter, inTheGame } from './enter';

inTheGame();

test('316_14: a page closes, however soon something follows the handkerchief', { timeout: 60_000 }, async () => {
  const player = await enter('316_14');
  const page = 'pageView/pages/page_1';
  const traveller = `${page}/character_1/looks/look0`;
  for (const id of [12, 13]) await player.drag(`bottom/content/icon_${id}`, traveller);
  await player.wait(1);
  await player.drag('bottom/content/icon_14', traveller);
  await player.wait(4);
  // Taken before the handkerchief sets the page in motion, and used as the start of each try.
  const from = player.place('bottom/content/icon_11');
  await player.drag(`${page}/handkerchief`, `${page}/roadSign/board`);
  // Tries until the thing is accepted and gone from the bar, at most twenty times, so that a
  // stubborn refusal cannot keep the loop going.
  for (let tries = 0; tries < 20 && player.find('bottom/content/icon_11').active; tries++) {
    const finger = player.down(from);
    // Asked for in each try, since the traveller may have moved since the last one.
    const to = player.place(traveller);
    await player.glide(finger, from, to, 6);
    player.lift(finger, to);
    await player.wait(0.1);
  }
  await player.until(() => player.place('pageView/pages/page_2').x < 1, 'the page does not close', 20);
});

test('316_14: the tent stands with the traveller or in its own place, and nowhere else', { timeout: 60_000 }, async () => {
  const player = await enter('316_14');
  await player.swipe('bottom', { x: -400, y: 0 });
  await player.wait(1);
  const tent = player.find('pageView/pages/page_1/thing_14');
  await player.drag('bottom/content/icon_14', { x: -380, y: 300 });
  // Two seconds, so that the icon has had time to come back before it is picked up a second time.
  // A tent that is accepted needs only 0.2 to stand.
  await player.wait(2);
  expect(tent.active).toBe(false);
  await player.drag('bottom/content/icon_14', { x: 320, y: -60 });
  await player.wait(0.2);
  expect(tent.active).toBe(true);
});

test('316_15: while a girl is on her way, the guard is busy and everything goes back', { timeout: 60_000 }, async () => {
  const player = await enter('316_15');
  await player.until(() => player.find('gudie').active, 'he never ends his speech');
  await player.drag('item_1', { x: 120, y: 0 });
  await player.wait(1);
  // Dropped on the same point one second after the first, while that girl is still walking.
  await player.drag('item_2', { x: 120, y: 0 });
  expect(player.find('tipNode').active).toBe(true);
  await player.wait(1);
  // Visible in full and active again: the item was refused, not used up.
  expect([player.find('item_2').opacity, player.find('item_2').active]).toEqual([255, true]);
});

test('316_15: a new answer ends the one before, whoever gave it', { timeout: 60_000 }, async () => {
  const player = await enter('316_15');
  await player.until(() => player.find('gudie').active, 'he never ends his speech');
  const speaking = () => player.root.getComponentsInChildren(DialogCom).flatMap(({ id, node }) => (node.active ? [id] : []));
  await player.drag('item_1', 'securityNode/looks/idle');
  await player.wait(0.5);
  // The whole list is compared, so nobody else may be speaking at the same time.
  expect(speaking()).toEqual([GUARD]);
  await player.drag('item_5', 'queueNode/girl0');
  // No wait before this: the guard must have stopped by the time the drop is done.
  expect(speaking()).toEqual([GIRL]);
});

test.each([
  ['316_20', 'triggerNode/token9', 'grandpa'],
  ['316_23', 'item_6', 'male'],
] as const)('%s: an answer during the opening line does not cost the opening finger', async (bundle, thing, place) => {
  const player = await enter(bundle);
  const gudie = player.find('gudie');
  await player.wait(1);
  await player.drag(thing, place);
  // Shows that the finger has not come yet. Otherwise the wait below would be over at once and
  // prove nothing.
  expect(gudie.active).toBe(false);
  await player.until(() => gudie.active, 'it never comes', 10);
});

test('316_5: the phone lights up, also for somebody who never stops tapping it', { timeout: 60_000 }, async () => {
  let taps = 0;
  const player: Player = await rehearse('316_5', '316_lv_5', (level) => {
    // Runs the steps one by one instead of all together, so that a tap can be put between any two
    // of them.
    return new Player(level, async (steps) => {
      for (let i = 0; i < steps; i++) {
        const phone = level.get('contents/room/phone');
        // The counter comes last in the chain, so it grows only in steps in which the phone is
        // there, still dark and not covered by the holder. Every twentieth of these gives a tap:
        // the 20th, the 40th and so on.
        if (phone.activeInTree && !phone.get('screen').active && !level.get('holder').active && ++taps % 20 === 0)
          for (const type of [TOUCH_START, TOUCH_END] as const) input.push({ finger: 99, type, location: phone.toStage() });
        await runSteps(1);
      }
    });
  });
  await play.lose(player);
  expect(await player.end()).toBe('lost');
});

test('316_23: where two children overlap the one behind goes, and each of the others talks about something else', { timeout: 60_000 }, async () => {
  const player = await enter('316_23');
  const kids = player.find('kids').children;
  const at = { x: -250, y: -250 };
  // The children are listed from back to front, so of the two that contain the point the first is
  // the one behind.
  const [behind, before] = kids.filter((kid) => contains(kid.stageBox(), at)) as [Node, Node];
  await player.drag('item_2', at);
  // State 0 is that of a child who is still there.
  const stays = (kid: Node) => kid.getComponent(StateCom_316)?.state === 0;
  expect([stays(behind), stays(before)]).toEqual([false, true]);

  await player.drag('item_6', before);
  await player.wait(8);
  const heard = new Set<string>();
  const staying = kids.filter(stays);
  for (const kid of staying) {
    await player.tap(kid);
    heard.add(player.root.getComponentsInChildren(DialogCom).find(({ id }) => id === KID)?.textStr ?? '');
  }
  // A set keeps equal texts once, so eight children and eight texts mean that no two said the
  // same.
  expect([staying.length, heard.size]).toEqual([8, 8]);
});

test('306_16: nobody goes to the door before the knocks have been heard', { timeout: 60_000 }, async () => {
  const player = await enter('306_16');
  const at = player.place('doorNode/door');
  for (let i = 0; i < 5; i++) {
    player.lift(player.down(at), at);
    await player.wait(0.5);
  }
  // Five taps half a second apart make 2.5 seconds in which the door has not come nearer. With 1.6
  // more, at about 4.1, the finger must be there.
  expect([player.find('doorNode').scale, player.find('doorNode/finger').active]).toEqual([1, false]);
  await player.wait(1.6);
  expect(player.find('doorNode/finger').active).toBe(true);
});

test('306_41: only the heart itself is found in the sign, by a finger that ends near it, also when it runs away under a slow one', {
  timeout: 60_000,
}, async () => {
  const player = await enter('306_41');
  const found = () => player.find('iconBar/6/sprite').active;
  await player.wait(3);
  await player.tap('contents/street/sign');
  await player.wait(1);
  expect(found()).toBe(false);
  // First lifted 500 below the heart, which must not count, then where the heart was when it was
  // pressed, which must.
  for (const below of [500, 0]) {
    const heart = player.place('contents/street/sign/window/led/spot_6');
    const finger = player.down(heart);
    await player.wait(1.5);
    // The heart has had 1.5 seconds to run away from under the finger, so the place from before
    // the wait is used, not a new one.
    player.lift(finger, { x: heart.x, y: heart.y - below });
    await player.wait(1);
    expect(found()).toBe(below === 0);
  }
});
