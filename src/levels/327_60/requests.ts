/*
 * Lists what the player may demand of each plant, as a spoken line, a reaction and, where it gives
 * the plant away, an outcome. The keys are the names of the plants in the cast, and the reactions
 * reach for pieces by the names given there.
 */
import { tween } from '../../engine';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { pauses, type Requests, takesOff, turnsRound } from '../toolkit/families/plants/PlantCtrl';

/**
 * The number completes the name of the recording, so ask('摘下墨镜', 1) plays `327_60_1`. The numbers
 * follow the recordings and not the order of the rows.
 */
const ask = (str: string, voice: number): DialogLine => ({ str, audio: `327_60_${voice}` });

/**
 * This recording has a different prefix, so its name is written out in full instead of going
 * through `ask`.
 */
export const passLine: DialogLine = { str: '嗯，良民一个，放行！', audio: '327_54_0-2' };

/**
 * Each plant has exactly one request marked as exposed. The others have reactions too, but carry
 * no outcome.
 */
export const requests: Requests = {
  pepper: [
    { line: ask('摘下墨镜', 1), reaction: takesOff('sunglasses', 0, 100) },
    { line: ask('转过身去', 3), reaction: turnsRound, outcome: 'exposed' },
    { line: ask('摘下帽子', 2), reaction: takesOff('hat', 0, 100) },
  ],
  garlic: [
    { line: ask('摘下假发', 7), reaction: takesOff('hair', 0, 100), outcome: 'exposed' },
    { line: ask('取下假牙', 8), reaction: takesOff('falseTeeth', 0, -100) },
    { line: ask('转过身去', 9), reaction: turnsRound },
  ],
  sunflower: [
    { line: ask('摘下面具', 10), reaction: takesOff('face', 0, -100), outcome: 'exposed' },
    { line: ask('解开披风', 11), reaction: takesOff('cape', 0, 100) },
    { line: ask('摘下皇冠', 12), reaction: takesOff('crown', 0, 100) },
  ],
  mushroom: [
    { line: ask('放下武器', 4), reaction: takesOff('weapon', 50, -100) },
    { line: ask('摘下光环', 5), reaction: takesOff('halo', 0, 100), outcome: 'exposed' },
    { line: ask('卸下翅膀', 6), reaction: takesOff('wing', 50, 100) },
  ],
  pea: [
    { line: ask('脱掉轮滑鞋', 13), reaction: takesOff('wheel', 0, -100) },
    { line: ask('摘下假发', 14), reaction: takesOff('hair', 50, 50) },
    {
      line: ask('张开嘴巴', 15),
      // The card vanishes at once and uncovers the maw beneath it. The reaction finishes half a
      // second later, so there is time to see the teeth.
      reaction: async (plant) => {
        plant.get('mouth').active = false;
        await pauses(0.5)(plant);
      },
      outcome: 'exposed',
    },
  ],
  cactus: [
    { line: ask('摘下浴帽', 16), reaction: takesOff('hair', 0, 100) },
    { line: ask('挪开花盆', 17), reaction: takesOff('pot', 0, -50), outcome: 'exposed' },
    { line: ask('举起右手', 18), reaction: (plant) => tween(plant.get('rightHand')).to(0.5, { angle: -30, scale: 0.5 }).run() },
  ],
  squash: [
    { line: ask('解开头巾', 19), reaction: takesOff('headscarf', 0, 100) },
    { line: ask('摘下皇冠', 20), reaction: takesOff('crown', 0, 100) },
    { line: ask('脱下斗篷', 21), reaction: takesOff('cloak', 0, 20), outcome: 'exposed' },
  ],
};
