/*
 * Lists what the keeper may ask of each plant, and what happens when he does. The keys are the
 * plants' names, and the reactions find the pieces to move by name. A request has a spoken line
 * and may have a reaction and an outcome; each plant has exactly one request that ends in
 * 'exposed'.
 */
import { tween } from '../../engine';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { inTurn, pauses, type Requests, takesOff, turnsRound } from '../toolkit/families/plants/PlantCtrl';

/**
 * Text and sound are tied by the number alone: 7 gives '327_54_7'. Each number is used for one
 * line.
 */
const ask = (str: string, voice: number): DialogLine => ({ str, audio: `327_54_${voice}` });

/**
 * Written out in full because its sound ends in '0-2', which ask, taking a number, cannot make.
 */
export const passLine: DialogLine = { str: '是个老实菜，进去吧！', audio: '327_54_0-2' };

export const requests: Requests = {
  nut: [
    { line: ask('摘下墨镜', 7), reaction: inTurn(takesOff('sunglasses', 0, 100), pauses(0.5)), outcome: 'exposed' },
    { line: ask('解开围巾', 8), reaction: takesOff('scarf', 0, -100) },
    { line: ask('撕掉创可贴', 9), reaction: takesOff('plaster', -50, 100) },
  ],
  sunflower: [
    { line: ask('摘下口罩', 11), reaction: takesOff('mask', 0, -100) },
    {
      line: ask('摘下美瞳', 10),
      // The lenses vanish at once instead of flying off, and the short pause leaves time to see
      // the eyes beneath.
      reaction: async (plant) => {
        plant.get('makeup').active = false;
        await pauses(0.2)(plant);
      },
      outcome: 'exposed',
    },
    { line: ask('转过身去', 12), reaction: turnsRound },
  ],
  squash: [
    { line: ask('摘下帽子', 16), reaction: takesOff('skull/hat', 0, 100) },
    { line: ask('摘下墨镜', 17), reaction: takesOff('sunglasses', -30, -100) },
    {
      line: ask('掀开头顶', 18),
      reaction: inTurn(takesOff('headscarf', 0, 100), (plant) => tween(plant.get('skull')).to(0.5, { angle: -120 }, { easing: 'backOut' }).run()),
      outcome: 'exposed',
    },
  ],
  mushroom: [
    { line: ask('放下武器', 4), reaction: takesOff('weapon', 0, 100) },
    { line: ask('摘下墨镜', 5), reaction: takesOff('sunglasses', 0, -100) },
    { line: ask('排出黏液', 6), reaction: takesOff('mucus', 0, 0), outcome: 'exposed' },
  ],
  cactus: [
    { line: ask('摘下头上的花', 1), reaction: takesOff('headFlower', 50, 100), outcome: 'exposed' },
    { line: ask('摘下发带', 2), reaction: takesOff('headband', 0, 100) },
    { line: ask('解开皮带', 3), reaction: takesOff('trousers', 0, -50) },
  ],
  pea: [
    { line: ask('放下武器', 13), reaction: takesOff('weapon', 0, 100) },
    { line: ask('摘下头盔', 14), reaction: takesOff('helmet', 50, 0, 0.2), outcome: 'exposed' },
    { line: ask('摘下护目镜', 15), reaction: takesOff('goggles', -50, 0) },
  ],
  venus: [
    { line: ask('摘下假发', 19), reaction: takesOff('wig', 0, -100) },
    { line: ask('张开嘴巴', 20), outcome: 'attacks' },
    {
      line: ask('亮出真腿', 21),
      // Both legs are switched before the first await, so the plant is never seen with both or
      // with neither.
      reaction: async (plant) => {
        plant.get('fakeLeg').active = false;
        plant.get('realLeg').active = true;
        await pauses(0.2)(plant);
      },
      outcome: 'exposed',
    },
  ],
};
