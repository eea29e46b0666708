/*
 * Plays the level through by tapping and dragging nodes named by their paths, once to win and once
 * to lose. Each helper goes on where the one before it stops: feedSeals ends before the question
 * at the pool, reachStage at the open curtain, and playSong waits there for her greeting.
 */
import { type Player, plays } from '../toolkit/play/Player';

export async function feedSeals(player: Player): Promise<void> {
  await player.tap('scene/pool/rule');
  await player.tap('ruleBook/cover/place/panel/ruleback');
  // Without a look at the clock, feeding counts as too early and breaks a rule.
  await player.tap('scene/pool/time');
  await player.tap('scene/pool/time_pop/bg');
  await player.drag('scene/pool/fish', 'scene/pool/seal_1');
  await player.drag('scene/pool/carrot', 'scene/pool/seal_2');
}

/** Up to the open curtain. */
export async function reachStage(player: Player): Promise<void> {
  await feedSeals(player);
  // Answer 0 would break a rule. Only after this one does the scanner find anything, and only
  // after the scan is the shrimp taken.
  await player.tap('scene/pool/btns/answer1');
  await player.drag('scene/pool/scan', 'scene/pool/seal_3');
  await player.tap('scene/pool/lid');
  await player.drag('scene/pool/shrimp', 'scene/pool/seal_3');

  await player.tap('scene/training/buoy/rule');
  await player.tap('ruleBook/cover/place/panel/ruleback');
  await player.drag('scene/training/money', 'scene/training/seal_event');
  await player.drag('scene/training/guitar', 'scene/training/seal_2');
  await player.drag('scene/training/coin', 'scene/training/seal_1');
  // She has to get over the third one first.
  await player.until(() => player.find('scene/training/seal_3').active, 'a third seal');
  await player.wait(6);
  await player.drag('scene/training/scan', 'scene/training/seal_3');
  await player.tap('scene/training/btns/answer0');

  // Nobody hears a song yet.
  await player.tap('scene/stage/jukebox');
  await player.tap('scene/stage/rule');
  await player.tap('ruleBook/cover/place/panel/ruleback');
  await player.tap('scene/stage/open');
}

export async function playSong(player: Player, song: number): Promise<void> {
  await player.until(() => player.find('scene/stage/btns').active, 'she does not greet');
  await player.tap('scene/stage/jukebox');
  // Counts pages turned, not titles: 3 taps lead from silence to the wedding march.
  for (let i = 0; i < song; i++) await player.tap('scene/stage/juke_pop/content/next');
  await player.tap('scene/stage/juke_pop/content/close');
}

export default plays({
  async win(player) {
    await reachStage(player);
    await playSong(player, 3);
    await player.drag('scene/stage/flower', 'scene/stage/roles/female');
  },
  async lose(player) {
    await feedSeals(player);
    await player.tap('scene/pool/btns/answer0');
  },
});
