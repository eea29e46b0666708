/*
 * Tests who may be given what, and when, by touches that come faster than the level can answer, or
 * from a second finger while the first is still down. In the last test the order of steps decides
 * the answer: the same look at the same visitor gets one reply before the file has been opened and
 * another one after it.
 */
import { expect, test } from 'vitest';
import { asInFile, unread } from '../../src/levels/327_31/lines';
import { Words } from '../../src/levels/toolkit/bubbles';
import { enter, inTheGame } from './enter';

inTheGame();

test('630_14: the first thing that a guest is given decides, however fast the next finger is', { timeout: 60_000 }, async () => {
  const player = await enter('630_14');
  await player.tap('selections/slot1');
  const other = player.place('selections/slot0');
  // Twenty taps, a tenth of a second apart, cover the two seconds after the first gift. If one of
  // them replaced it, the guest would not be destroyed below.
  for (let i = 0; i < 20; i++) {
    player.lift(player.down(other), other);
    await player.wait(0.1);
  }
  await player.tap('buttons/redButton');
  await player.until(() => player.find('paper/list/gorvane/gone').active, 'the guest is not destroyed', 15);
  // Destroying this guest must not decide the level.
  expect(player.outcome).toBe(null);
});

test('630_14: the bottle exposes the host, also while he is still being given something', { timeout: 60_000 }, async () => {
  const player = await enter('630_14');
  // Four guests are served and sent on, one slot each, before the bottle is reached.
  for (const slot of [1, 2, 1, 0]) {
    await player.tap(`selections/slot${slot}`);
    await player.tap('buttons/redButton');
  }
  await player.tap('cover/mugaizi');
  await player.wait(3);
  const [from, to] = [player.place('cover/holyWater'), player.place('spawn')];
  // This finger stays on the bottle while another one taps the slot, so giving and carrying
  // overlap.
  const finger = player.down(from);
  await player.tap('selections/slot1');
  await player.glide(finger, from, to, 4);
  player.lift(finger, to);
  await player.tap('buttons/redButton');
  expect(await player.end()).toBe('won');
});

test('327_31: the guard has a word for every look at a visitor that finds nothing', { timeout: 60_000 }, async () => {
  const player = await enter('327_31');
  const words = () => player.root.getComponentsInChildren(Words).flatMap(({ node, text }) => (node.activeInTree ? [text] : []));
  // A point of the visitor's own space, 150 above its origin; toStage turns it into a place for
  // the finger.
  const fringe = { x: 0, y: 150 };
  const look = async () => {
    const at = player.find('aisle/cuihua').toStage(fringe);
    player.lift(player.down(at), at);
    await player.wait(0.3);
  };
  await player.until(() => player.find('toFile').active, 'nobody points at the file');
  await look();
  // Several bubbles may be visible at once, so the words only have to be among them.
  expect(words()).toContain(unread.str);
  await player.tap('file/翠花');
  await player.until(() => player.find('filePopup/tip').activeInTree, 'the file stays shut');
  await player.tap('filePopup/block');
  await player.until(() => !player.find('filePopup').active, 'the file stays open');
  await player.wait(3);
  await look();
  expect(words()).toContain(asInFile.str);
});
