/*
 * Plays each night once to a win and once to a loss, by touching and dragging nodes named by their
 * paths in the scene tree. The steps follow the order in which the controllers wait for them,
 * since the story shows many of the nodes only in their turn. untilTheWindow() is the stretch that
 * both plays of the first night share.
 */
import { type Player, plays } from '../toolkit/play/Player';

const scenes = 'scenes';
const answer = (player: Player, scene: string, k: number) => player.tap(`${scenes}/${scene}/btns/answer${k}`);

/** To the choice of how to look out. */
export async function untilTheWindow(player: Player): Promise<void> {
  const phone = `${scenes}/bedroom/phone/handset`;
  await player.tap(`${scenes}/bedroom/phoneitem`);
  await player.tap(`${phone}/locked`);
  await player.tap(`${phone}/home`);
  // Entry 1 is the advertisement, which the phone doesn't count; going back after entry 3 finds
  // nothing unread and puts the phone away.
  for (const k of [0, 2, 3]) {
    await player.tap(`${phone}/main/entry${k}`);
    await player.tap(`${phone}/back`);
  }
}

async function opens(player: Player, scene: string, k: number): Promise<void> {
  await player.tap(`${scenes}/${scene}/door`);
  await answer(player, scene, k);
}

const firstNight = plays({
  win: async (player) => {
    await untilTheWindow(player);
    await answer(player, 'window', 0);
    await opens(player, 'first', 1);
    await opens(player, 'second', 1);
  },
  lose: async (player) => {
    await untilTheWindow(player);
    await answer(player, 'window', 0);
    await opens(player, 'first', 0);
  },
});

const secondNight = plays({
  win: async (player) => {
    await opens(player, 'door', 0);
    await player.tap(`${scenes}/note/rect`);
    // Closes the note; the story waits for that before it moves on to the hunt.
    await player.tap('ruleBook/cover/place/panel/ruleback');
    const hunt = `${scenes}/hunt`;
    await player.tap(`${hunt}/cabinet`);
    await player.tap(`${hunt}/sunglasses`);
    await player.drag(`${hunt}/scissor`, `${hunt}/rabbit`);
    await player.tap(`${hunt}/rabbit/open/spitball`);
    await player.tap('ruleBook/cover/place/panel/ruleback');
    await player.tap(`${hunt}/telescope`);
    // The last pair is wrong, and comes before she has said all about the one before.
    for (const colour of ['红', '绿', '蓝', '红', '绿', '蓝']) await player.tap(`${scenes}/telescope/btns/${colour}`);
  },
  lose: (player) => opens(player, 'door', 1),
});

export default [firstNight, secondNight];
