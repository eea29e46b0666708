import { AssetConfig } from '../../src/script/config/AssetConfig';
import { inside, type Subject } from './subject';

/** The popups that the game loads at its start, found by their names. */
const popups = AssetConfig.AssetUrlArr_UIRes.flatMap((path) => /layer\/(\w+Layer)$/.exec(path)?.[1] ?? []);

/** Ways through screens and popups, with what shows in between. */
const ways = [
  'list',
  'lostLevel',
  'waitForLevel',
  'collect',
  'firstReward',
  'openBoxes',
  'readHint',
  'stepHint',
  'buyHint',
  'gifts',
  'unlock',
  'signIn',
  'redPacket',
] as const;

/** The screens and popups of the game. To add one, say how a player gets there. */
export const screens: readonly Subject[] = [
  { name: 'loading', visit: (_, shoot) => shoot('start') },
  {
    name: 'title',
    async visit(game, shoot) {
      await game.page.exposeFunction('shoot', shoot);
      await inside(game, 'rise');
    },
  },
  ...ways.map(
    (name) =>
      ({
        name,
        async visit(game, shoot) {
          await game.page.exposeFunction('shoot', shoot);
          await inside(game, name);
        },
      }) satisfies Subject,
  ),
  ...popups.map(
    (name) =>
      ({
        name,
        async visit(game, shoot) {
          await game.page.exposeFunction('shoot', shoot);
          await inside(game, 'toPopup', name);
        },
      }) satisfies Subject,
  ),
];
