/*
 * Adds one more move after the last right one of a whole play, and checks which of the two
 * decides. The plays come from the levels themselves and return before the level has ended, which
 * leaves room for the pause and the extra move. Later tests use the same idea for things that are
 * given back, spent for nothing or shown in a hand for a while.
 */
import { expect, test } from 'vitest';
import { Label, Sprite } from '../../src/engine';
import wedding from '../../src/levels/516_14/play';
import ghosts from '../../src/levels/516_23/play';
import { lines as accusation } from '../../src/levels/516_25/lines';
import suspects from '../../src/levels/516_25/play';
import { lines as confession } from '../../src/levels/516_33/lines';
import monks from '../../src/levels/516_33/play';
import rope from '../../src/levels/624/play';
import { enter, inTheGame } from './enter';

inTheGame();

const bed = 'ghosts/ghost0/rect';

test.each([
  ['516_33', '516_lv_33', monks, 0, 'item5', 'ActorsRect', 'won'],
  ['516_25', '516_lv_25', suspects, 0, 'item5', 'ActorsRect', 'won'],
  ['516_23', '516_lv_23', ghosts, 2, 'alarmClock', bed, 'won'],
  ['516_23', '516_lv_23', ghosts, 0, 'alarmClock', bed, 'lost'],
] as const)(
  '%s: of a trap and the last right move, the first to have its effect counts',
  async (bundle, template, play, pause, trap, onto, outcome) => {
    const player = await enter(bundle, template);
    await play.win(player);
    // The length of the pause turns the result: in 516_23 the alarm clock loses at once, but comes
    // too late after two seconds.
    await player.wait(pause);
    await player.drag(trap, onto);
    // The trap is used up in any case, also where it no longer changes anything.
    expect(player.find(trap).active).toBe(false);
    expect(await player.end()).toBe(outcome);
    await player.wait(1);
    // This picture belongs to the loss, so it must stay hidden for a second after a win.
    expect(player.find('end').active).toBe(outcome === 'lost');
  },
);

test.each([
  [0.3, 'lost', ['end']],
  [1.2, 'won', ['sprawled', 'morning']],
] as const)('516_23: an alarm %s s after the last right move: the level is %s, and shows no other ending', async (pause, outcome, ending) => {
  const player = await enter('516_23');
  await ghosts.win(player);
  await player.wait(pause);
  await player.drag('alarmClock', bed);
  const shown = new Set<string>();
  while (!player.outcome) {
    await player.wait(0.1);
    for (const name of ['end', 'sprawled', 'morning']) if (player.find(name).active) shown.add(name);
  }
  // A set keeps the order in which names were added, so after 1.2 seconds sprawled must have been
  // seen no later than morning, and end not at all.
  expect([player.outcome, ...shown]).toEqual([outcome, ...ending]);
});

test.each([
  ['516_33', '516_lv_33', monks, confession.findsHim.Text],
  ['516_25', '516_lv_25', suspects, accusation.accuses.Text],
] as const)('%s: whoever then brings the trap hears the closing words all the same', async (bundle, template, play, words) => {
  const player = await enter(bundle, template);
  const spoken = () =>
    player
      .find('dialogs')
      .children.find(({ active }) => active)
      ?.child(0)
      .getComponent(Label)?.text;
  await play.win(player);
  // The trap is brought only once the closing words have begun, since the test is about whether it
  // cuts them off.
  await player.until(() => spoken() === words, 'nobody is found');
  await player.drag('item5', 'ActorsRect');
  expect([player.find('item5').active, spoken()]).toEqual([false, words]);
});

test('624: whoever is down is out of the reach of the cable', async () => {
  const player = await enter('624', 'lv_624');
  await rope.win(player);
  // After the winning play she is down already, so a cable on her place must not undo the win.
  await player.drag('map/cable', 'meinv/rect');
  expect(await player.end()).toBe('won');
});

test('516_14: what is not his, or not for them, comes back', async () => {
  const player = await enter('516_14');
  await wedding.lose(player);
  // Active again means that all three were handed back after the losing play had offered them.
  expect(['item0', 'item1', 'item7'].map((thing) => player.find(thing).active)).toEqual([true, true, true]);
});

test('516_23: only the loudspeaker drowns out what comes next, and a later microphone is spent in vain', { timeout: 60_000 }, async () => {
  const player = await enter('516_23');
  // A ghost that has left stays among the children with opacity 0, so the number only adds up: 1
  // after the socks, 2 after the microphone.
  const gone = () => player.find('ghosts').children.filter(({ opacity }) => opacity === 0).length;
  await player.tap('outside/trumpet');
  const trumpet = player.find('outside/trumpet');
  await player.drag('socks', 'ghosts/ghost0/rect');
  expect([trumpet.active, gone()]).toEqual([false, 1]);
  await player.drag('microphone', 'ghosts/ghost0/rect');
  await player.wait(5);
  expect([player.find('microphone').active, gone()]).toEqual([false, 2]);
});

test.each([
  ['516_12', '516_lv_12', ['item0', 'item1'], 'xn/shouitem'],
  ['516_14', '516_lv_14', ['item1', 'item5'], 'xn/shouitem2'],
] as const)('%s: whoever hurries sees each thing in his hand for two seconds', async (bundle, template, [first, second], hand) => {
  const player = await enter(bundle, template);
  const shown = player.find(hand);
  // For each picture, the number of steps in which it was seen in the hand.
  const steps = new Map<unknown, number>();
  const watch = async (seconds: number) => {
    // One step is a sixtieth of a second, so watch(1) looks 60 times and watch(0.1) six times.
    for (let step = 0; step < seconds * 60; step++) {
      await player.wait(1 / 60);
      const picture = shown.getComponent(Sprite)?.picture;
      if (shown.active) steps.set(picture, (steps.get(picture) ?? 0) + 1);
    }
  };
  await player.drag(first, 'xn/rect');
  await watch(1);
  const [from, to] = [player.place(second), player.place('xn/rect')];
  const finger = player.down(from);
  // The finger stays down and repeats its way until the second thing is accepted, which shows in
  // its opacity of 0.
  while (player.find(second).opacity > 0) {
    await player.glide(finger, from, to, 1);
    await watch(0.1);
  }
  player.lift(finger, to);
  await watch(4);
  // Two seconds would be 120 steps. The steps of the glides are not counted, so more than 100 is
  // enough, and there must be exactly two pictures.
  expect([...steps.values()].map((count) => count > 100)).toEqual([true, true]);
});
