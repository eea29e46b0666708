/*
 * Plays the whole game from its start and follows what rewards do to the purse. Taps go through
 * the Player on the visible buttons, and results are read from the saved record, from GameData or
 * from the screen. Time of day and chance both come from the shared clock, so a test can set the
 * date or fix a roll before the popup that uses it opens. Each test starts a game of its own with
 * startGame.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { clock, Label, type Node, overlaps, stage, store } from '../../src/engine';
import type { Player } from '../../src/levels/toolkit/play/Player';
import { GameData } from '../../src/script/config/GameData';
import { hideScreen, showScreen } from '../../src/script/layer/screens';
import { bus } from '../../src/script/manager/ListenerManager';
import { ListenerType } from '../../src/script/Struct/ListenerType';
import { startGame } from './road';

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
});

/**
 * Reads the stored text and not the fields in memory, so a reward counts here when it has been
 * written.
 */
const saved = () => JSON.parse(store.get('Find'));

/**
 * Runs the action and gives the popup 0.8 seconds to come in before it is looked up and tapped.
 */
async function opened(player: Player, popup: string, by: () => Promise<void> | void): Promise<Node> {
  await by();
  await player.wait(0.8);
  return player.find(popup);
}

test('a day is signed once for nothing, and the next one at any time for a video, also over the end of a year', async () => {
  const player = await startGame();
  // Month 11 is December, as in the Date constructor, and the saved month uses the same count from
  // zero.
  clock.setWall(new Date(2026, 11, 31, 12).getTime());
  const layer = 'PreStartUI/sevenLayer/animationNode';
  const open = () => opened(player, 'PreStartUI/sevenLayer', () => player.tap('PreStartUI/right/btn_sign'));
  await open();
  await player.tap(`${layer}/btn_sign`);
  expect([saved().gold, store.get('signInDay'), saved().month]).toEqual([50, '1', 11]);
  await player.tap(`${layer}/btn_double`);
  // The video signs day two on the same date. It adds two hints, and the stored day moves from 1
  // to 2.
  expect([GameData.hintfreecount, store.get('signInDay')]).toEqual([2, '2']);
  await player.tap(`${layer}/btn_close`);
  await player.wait(1);
  // Five minutes into the new year the month has fallen from 11 to 0, so a plain comparison for a
  // larger month or day would not see a new date.
  clock.setWall(new Date(2027, 0, 1, 0, 5).getTime());
  await open();
  // Where today's reward has not been taken yet, signing ahead takes both.
  await player.tap(`${layer}/btn_double`);
  // Days three and four are paid together: gold rises by 100 and the hints by 3.
  expect([saved().gold, GameData.hintfreecount, store.get('signInDay')]).toEqual([150, 5, '4']);
  // From here on each tap signs one day, five to seven. After the seventh neither button is left.
  for (let i = 0; i < 3; i++) {
    await player.wait(0.5);
    await player.tap(`${layer}/btn_double`);
  }
  expect([saved().gold, GameData.hintfreecount, store.get('signInDay')]).toEqual([850, 10, '7']);
  expect([player.find(`${layer}/btn_sign`).active, player.find(`${layer}/btn_double`).active]).toEqual([false, false]);
});

test('whoever has signed in elsewhere meanwhile gets the next reward, and never the same one twice', async () => {
  const player = await startGame();
  await opened(player, 'PreStartUI/sevenLayer', () => player.tap('PreStartUI/right/btn_sign'));
  // The store changes while the popup is already open. The day has to be read again at the tap:
  // the two hints are the reward of day two, and the 50 gold of day one are not paid.
  store.set('signInDay', '1');
  await player.tap('PreStartUI/sevenLayer/animationNode/btn_sign');
  expect([GameData.localData.gold, GameData.hintfreecount, store.get('signInDay')]).toEqual([0, 2, '2']);
});

test.each([
  [0, 50],
  [0.6, 100],
  [0.8, 150],
  [0.89, 200],
])('a roll of %d puts %d gold into a box; three keys open three boxes', async (roll, gold) => {
  const player = await startGame();
  const random = clock.random;
  // The roll stays fixed while the popup fills its boxes. The real source is put back before
  // anything is tapped.
  clock.random = () => roll;
  const popup = await opened(player, 'openBoxLayer', () => bus.trigger(ListenerType.limitopenBoxLayer));
  clock.random = random;
  const boxes = [...popup.get('animationNode/boxParent').children];
  // One box holds a fragment instead of gold, and its place follows from the same roll: 0.6 * 9 =
  // 5.4 gives index 5, and 0.89 * 9 = 8.01 gives index 8.
  const coupon = Math.floor(roll * 9);
  const golden = boxes.filter((_, i) => i !== coupon);
  // Four boxes are tapped with three keys, so the sum below also proves that the fourth stayed
  // shut.
  for (const box of golden.slice(0, 4)) await player.tap(player.place(box));
  expect(saved().gold).toBe(3 * gold);
  await player.tap('openBoxLayer/animationNode/btn_video');
  // The new keys are still on their way.
  await player.tap(boxes[coupon] as Node);
  await player.wait(1);
  const keys = [1, 2, 3].map((n) => popup.get(`animationNode/key_${n}`).child(0).opacity);
  // One of the three new keys was spent on the tap made while they were still arriving, so the
  // third one is shown as used.
  expect(keys).toEqual([255, 255, 0]);
  expect([saved().gold, saved().fragment]).toEqual([3 * gold, 1]);
});

test.each(['Onlinerewards', 'UFOrewards'])('the hint that %s brings after a minute shows on the counter', async (gift) => {
  const player = await startGame();
  hideScreen('PreStartUI');
  showScreen('game');
  // One second more than the minute, so that the gift is ready when it is tapped.
  await player.wait(61);
  await player.tap(`game/top/${gift}/bg`);
  expect(player.find('bars/fieehitBar/lbl_count').getComponent(Label)?.text).toBe('2');
});

test('the finger at the first gift keeps off all that is to be read and soon rests', async () => {
  const player = await startGame();
  hideScreen('PreStartUI');
  showScreen('game');
  const finger = player.find('game/top/Onlinerewards/hand');
  const words = ['titleBar', 'Onlinerewards/getlabel', 'Onlinerewards/num'].map((name) => player.find(`game/top/${name}`));
  await player.until(() => finger.active, 'no finger', 61);
  // The variable counts looks, which are 0.9 seconds apart. The eleventh look, nine seconds after
  // the first, would fail if the finger were still there.
  for (let seconds = 0; finger.active; seconds++) {
    // The finger and the words hang under different parents, so their boxes are compared in stage
    // coordinates.
    const hidden = words.flatMap((node) => (overlaps(finger.stageBox(), node.stageBox()) ? [node.name] : []));
    expect([seconds < 10, hidden]).toEqual([true, []]);
    await player.wait(0.9);
  }
});

test('the very first start brings a red packet: it pays at once, and not again when it is tapped full', async () => {
  const player = await startGame({});
  // The gold is in the record before the packet has been touched. The taps that follow must leave
  // this figure as it is.
  expect(saved().gold).toBe(100);
  const packet = stage.get('Canvas/redpacketLayer/animationNode');
  await player.tap('redpacketLayer/animationNode/panel1/btn_Grab');
  await player.until(() => packet.get('panel2/btn_hit').activeInTree, 'nothing to tap');
  await player.wait(1);
  const tap = async (name: string, times = 1) => {
    // Stops as soon as the target is no longer shown, so 60 is an upper limit and not the number
    // of taps needed.
    for (let i = 0; i < times && packet.find(name)?.activeInTree; i++) await player.tap(`redpacketLayer/animationNode/${name}`);
  };
  await tap('panel2/btn_hit', 60);
  await tap('panel2/btn_no_video');
  await tap('panel2/btn_hit', 60);
  await player.until(() => packet.get('panel3/btn_award').activeInTree, 'no reward');
  await player.wait(0.5);
  // The place is taken before the first tap, because the second tap has to hit the same spot even
  // if the button has gone by then.
  const award = player.place('redpacketLayer/animationNode/panel3/btn_award');
  await player.tap(award);
  await player.tap(award);
  expect(saved().gold).toBe(100);
  // Of the first game's store only firstenter is carried over, and that alone keeps the packet
  // from coming again.
  await startGame({ firstenter: store.get('firstenter') });
  expect(stage.find('Canvas/redpacketLayer')).toBeNull();
});
