/*
 * Checks how a level ends when something else happens at the same time: a mistake that is made
 * good, an answer or a door tapped during a refusal, or a second choice after a first. The races
 * share one body, which makes the mistake, waits, makes the saving move and then watches the
 * pictures until there is an outcome. The tests below them look at single moments, so there the
 * waits are part of what is tested.
 */
import { expect, test } from 'vitest';
import { feedDolphins } from '../../src/levels/327_28/play';
import { untilTheWindow } from '../../src/levels/511_5/play';
import { toTheGold } from '../../src/levels/516_2/play';
import { toTheChoice } from '../../src/levels/516_29/play';
import { dressWitch, toTheWitch } from '../../src/levels/516_30/play';
import type { Player } from '../../src/levels/toolkit/play/Player';
import { LevelCtrl_CommonResult } from '../../src/script/common/LevelCtrl_CommonResult';
import { enter, inTheGame } from './enter';

inTheGame();

const street = 'mapscenes_parent/street';

/** A mistake whose end takes a while, what still solves the level meanwhile, and the seconds after which that is in time or too late. */
const races = [
  {
    level: '516_30',
    template: '516_lv_30',
    // These two seconds pass before the mistake. The 0.8 and 1.6 below are counted from the end of
    // err, not from here.
    begin: async (player: Player) => {
      await toTheWitch(player);
      await dressWitch(player);
      await player.wait(2);
    },
    err: (player: Player) => player.drag('scenes/kitchen/lazhu', 'scenes/kitchen/rect'),
    save: (player: Player) => player.tap('opendoorBtn'),
    seconds: [0.8, 1.6],
    pictures: { won: 'end', lost: 'curse' },
  },
  {
    level: '516_29',
    template: '516_lv_29',
    begin: toTheChoice,
    err: (player: Player) => player.tap('btns/answer0'),
    save: (player: Player) => player.drag('scenes/bride/sword', 'hall/role1'),
    seconds: [2, 2.8],
    pictures: { won: 'end', lost: 'wrath' },
  },
  {
    level: '516_2',
    template: '516_lv_2',
    begin: toTheGold,
    err: (player: Player) => player.tap(`${street}/btns/answer0`),
    save: (player: Player) => player.drag(`${street}/cart/gold`, `${street}/role`),
    seconds: [0.2, 1],
    pictures: { won: `${street}/regret`, lost: 'Endpanel' },
  },
] as const;

// Two tests come of each race, one in time and one too late, so three races give six.
for (const {
  level,
  template,
  begin,
  err,
  save,
  seconds: [early, late],
  pictures,
} of races)
  test.each([
    [early, 'won'],
    [late, 'lost'],
  ] as const)(`${level}: saved %s s after a mistake, the level is %s, and never looks otherwise`, { timeout: 60_000 }, async (seconds, outcome) => {
    const player = await enter(level, template);
    await begin(player);
    await err(player);
    await player.wait(seconds);
    await save(player);
    const shown = new Set<string>();
    // Without an outcome this goes on, so the pictures are watched right up to the decision and
    // not a moment longer.
    while (!player.outcome) {
      await player.wait(0.1);
      for (const [name, picture] of Object.entries(pictures)) if (player.find(picture).activeInTree) shown.add(name);
    }
    // The keys of pictures are outcomes, so the set must hold just the one that came true. In
    // time, that is won and won; had the losing picture shown as well, a third entry would spoil
    // the match.
    expect([player.outcome, ...shown]).toEqual([outcome, outcome]);
  });

test('327_28: an answer counts also while something is refused', { timeout: 60_000 }, async () => {
  const player = await enter('327_28');
  await feedDolphins(player);
  const answer = player.find('scene/pool/btns/answer0');
  await player.until(() => answer.activeInTree, 'nobody tempts him');
  await player.drag('scene/pool/things/bucket_pink', { x: 0, y: 500 });
  const at = player.place(answer);
  // Pressed and lifted with nothing in between, so that the tap falls into the time in which the
  // bucket is refused.
  player.lift(player.down(at), at);
  expect(await player.end(60)).toBe('lost');
});

test('327_56: a door that is tapped while something is refused stays shut', { timeout: 60_000 }, async () => {
  const player = await enter('327_56');
  const door = player.find('opendoorBtn');
  await player.until(() => door.active, 'nobody knocks');
  await player.drag('scenes/crayfish/hongtang', 'scenes/crayfish/rect');
  const at = player.place(door);
  player.lift(player.down(at), at);
  await player.wait(1);
  // Both the button and the door itself are looked at: a door that opens would no longer be there
  // in full after a second.
  expect([door.active, player.find('door').opacity]).toEqual([true, 255]);
});

test('327_56: whoever is found out sees what comes of it before the cross does', { timeout: 60_000 }, async () => {
  const player = await enter('327_56');
  await player.tap('opendoorBtn');
  const dishes = player.find('lost');
  await player.until(() => dishes.active, 'no dishes to wash');
  // Asked at the moment the dishes appear. Were the component not found, the value would be
  // undefined and the test would fail, too.
  expect(player.root.getComponent(LevelCtrl_CommonResult)?.decided).toBe(false);
});

test('511_5: until all is black she can look out in another way', { timeout: 60_000 }, async () => {
  const player = await enter('511_5', '511_lv_5_1');
  await untilTheWindow(player);
  await player.tap('scenes/window/btns/answer1');
  // Short enough for the darkness after the first answer not to be complete, so the second answer
  // still counts.
  await player.wait(0.4);
  await player.tap('scenes/window/btns/answer0');
  await player.wait(3);
  // After three seconds the view is there, and the ending of the first answer has not come after
  // all.
  expect([player.find('scenes/view').active, player.find('ENDs').active]).toEqual([true, false]);
});
