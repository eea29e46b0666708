/*
 * Dresses her by choices of left and right and checks what is said about the result, then looks at
 * single rules of the wardrobes. The choices are written as letters, which picking turns into
 * play, while the expected words come from the lines of the level itself, so a changed text needs
 * no change here. The last test leaves picking aside and moves a finger step by step.
 */
import { expect, test } from 'vitest';
import { talk as hall } from '../../src/levels/327_5/lines';
import { talk as street } from '../../src/levels/327_6/lines';
import { talk as meadow } from '../../src/levels/327_7/lines';
import { Words } from '../../src/levels/toolkit/bubbles';
import { picking } from '../../src/levels/toolkit/families/dressUp/play';
import { enter, inTheGame } from './enter';

inTheGame();

/** Left and right as they are offered; the first choice sets the style. */
test.each([
  ['327_5', 'RLRLLR', 'won', hall.praise['outfitA']],
  ['327_5', 'LLRLLR', 'lost', hall.blame[0]],
  ['327_5', 'LRLRRR', 'lost', hall.blame[4]],
  ['327_6', 'LLRLL', 'won', street.praise['berry']],
  ['327_6', 'RRLRR', 'won', street.praise['02']],
  ['327_6', 'LRRLL', 'lost', street.blame[0]],
  ['327_7', 'RLLRR', 'won', meadow.praise['flora']],
  ['327_7', 'LRRRL', 'lost', meadow.blame[2]],
] as const)('%s: %s is %s, for a reason that he names', { timeout: 60_000 }, async (bundle, picks, outcome, verdict) => {
  const player = await enter(bundle);
  // Only the winning way is ever played, whatever it leads to, so rows that end in a loss hand in
  // their letters as win, too.
  await picking({ win: picks, lose: '' }).win(player);
  expect(await player.end()).toBe(outcome);
  expect(player.root.getComponentsInChildren(Words).map(({ text }) => text)).toContain(verdict?.str);
});

test('327_5: what does not match changes no question', { timeout: 60_000 }, async () => {
  const player = await enter('327_5');
  // Counts only bubbles that are visible and hold exactly this question, so that one left over but
  // hidden does not pass for a new one.
  const asked = () => player.root.getComponentsInChildren(Words).filter(({ node, text }) => node.activeInTree && text === hall.question.str).length;
  for (const side of ['left', 'left', 'right']) {
    await player.until(() => asked() === 1, 'she does not ask');
    await player.tap(`btn/${side}`);
  }
  // After left, left and right the same question must come up once more.
  await player.until(() => asked() === 1, 'she asks for something else', 20);
});

test('327_7: boots do not go over trousers, and stay away', { timeout: 60_000 }, async () => {
  const player = await enter('327_7');
  await picking({ win: 'LRRLR', lose: '' }).win(player);
  expect([await player.end(), player.find('she/girlFriend/foot_flora').active]).toEqual(['lost', false]);
});

test('306_25: an unsteady finger only scrolls the bar, and what flies home can be caught', { timeout: 60_000 }, async () => {
  const player = await enter('306_25');
  const strip = player.find('wardrobe/view/strip');
  const scarf = strip.get('icon_1');
  const start = player.place(scarf);
  let finger = player.down(start);
  // Each step goes 10 to the left and jumps between 0 and 20 in height. After twelve steps the
  // finger is 120 to the left and at its first height again, which is where it is lifted below.
  for (let i = 1; i <= 12; i++) await player.glide(finger, start, { x: start.x - i * 10, y: start.y + (i % 2) * 20 }, 1);
  // Still a child of the strip means that the scarf was not picked up, while the strip itself has
  // moved.
  expect([scarf.parent, strip.x < -50]).toEqual([strip, true]);
  player.lift(finger, { x: start.x - 120, y: start.y });

  const bear = player.place('wardrobe/guest0/rect');
  await player.drag(scarf, { x: 0, y: 500 });
  await player.wait(0.2);
  // Let go of over nothing, the scarf is on its way back, so its picture is asked for its place at
  // this moment and grabbed there.
  const flying = player.place(scarf.get('sprite'));
  finger = player.down(flying);
  await player.glide(finger, flying, bear, 6);
  player.lift(finger, bear);
  await player.wait(0.1);
  expect(scarf.active).toBe(false);
});
