/*
 * Plays the level by script, once to a win and once to a loss, with both runs sharing the path up
 * to the bride's question. Drags and taps name nodes by their paths in the template, and their
 * order has to respect the flags of the controller.
 */
import { type Player, plays } from '../toolkit/play/Player';

/** The first three rooms, with nothing done in the third. */
async function toTheBride(player: Player): Promise<void> {
  await player.tap('startScene/rect');

  const lady = 'scenes/redLady';
  // The mop comes before the dress on purpose of the order: its flag is still closed, so it has to
  // be given again below.
  await player.drag(`${lady}/tuoba`, `${lady}/rect`);
  await player.drag(`${lady}/pohongyi`, `${lady}/rect`);
  // Look 2 must be up before mask and mop are accepted.
  await player.wait(0.6);
  await player.tap(`${lady}/muguimen`);
  await player.drag(`${lady}/mianju`, `${lady}/rect`);
  await player.drag(`${lady}/tuoba`, `${lady}/rect`);
  await player.drag(`${lady}/lanzhu`, `${lady}/huiyaoshui`);
  await player.drag(`${lady}/hongyaoshui`, `${lady}/rect`);
  await player.wait(2);
  await player.tap('opendoorBtn');

  const envoy = 'scenes/oxEnvoy';
  for (const thing of ['maozi1', 'shuibei', 'baiyifu1', 'niutietu', 'kouhong']) await player.drag(`${envoy}/${thing}`, `${envoy}/rect`);
  await player.wait(2);
  await player.tap('opendoorBtn');

  await player.until(() => player.find('scenes/sleepless').activeInTree, 'the third room does not come');
  // Nothing is touched here, since washing or milk would spoil the room.
  await player.tap('opendoorBtn');
}

const bride = 'scenes/bride';

async function doHerHair(player: Player): Promise<void> {
  await player.drag(`${bride}/ggx`, `${bride}/rect`);
  await player.tap(`${bride}/diban`);
  await player.drag(`${bride}/shuzi2`, `${bride}/shuzi1`);
  await player.drag(`${bride}/shuzi3`, `${bride}/rect`);
  await player.wait(3);
  await player.tap('opendoorBtn');
}

/** To the answers that are both wrong. */
export async function toTheChoice(player: Player): Promise<void> {
  await toTheBride(player);
  await doHerHair(player);
}

export default plays({
  win: async (player) => {
    await toTheChoice(player);
    // Sword instead of answer: the target is the inspector in the hall.
    await player.drag(`${bride}/sword`, 'hall/role1');
  },
  lose: async (player) => {
    await toTheChoice(player);
    await player.tap('btns/answer0');
  },
});
