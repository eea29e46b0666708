/*
 * Describes one dressing level as data and hands it to `outfits`, together with the controller
 * class and the spoken lines. Three guests each name a plan and bring five things that suit it.
 * Clothing is made by `garment` from the same person that stands as `who`, while props are written
 * out with a picture to show, one to wear and a place. The `end` node is the closing scene:
 * headline, crowd and confetti.
 */
import { icon } from '../../art/icon';
import { outlined } from '../../art/nodes';
import { confettiRain } from '../../art/things/moving';
import { at, node } from '../../engine';
import { garment, outfits, press, scarf } from '../toolkit/families/outfits/template';
import { LevelCtrl_306_25 } from './306_25_LevelCtrl';
import * as art from './art';
import { refusals, remarks } from './lines';

const { bear, frog, rabbit } = art;

/**
 * Guests and things stand in the same order as their lines in `said`, five to a guest. The
 * rabbit's folding fan is guest 2, thing 3 counted from 0, so its line has id 3 and audio
 * lv306_25_14 (2 * 5 + 3 + 1). Reordering things here means reordering the lines too.
 */
export default outfits('306_lv_25', LevelCtrl_306_25, {
  remarks,
  refusals,
  speakers: { 1: 'animal', 2: 'animal', 3: 'animal' },
  place: art.tents(),
  guests: [
    {
      who: bear,
      plan: '想去滑雪',
      things: [
        scarf(),
        garment(bear, '手套', 'gloves', { gloves: ['mittens', '#e0484a'] }),
        garment(bear, '外套', 'clothes', { clothes: 'jacket', colour: '#3f7fd0', second: '#2f4f8a' }),
        garment(bear, '靴子', 'shoes', { shoes: ['longBoots', '#8a5a3c'] }),
        { caption: '滑雪板', shown: icon('skis', 100), worn: art.skis(), place: at(8, -180) },
      ],
    },
    {
      who: frog,
      plan: '想去海边',
      things: [
        { caption: '墨镜', shown: icon('sunglasses', 100), worn: icon('sunglasses', 130), place: at(0, 84), onHead: true },
        { caption: '泳圈', shown: icon('ring-buoy', 100), worn: icon('ring-buoy', 150), place: at(0, -92, { scaleY: 0.6, z: 1 }) },
        garment(frog, '拖鞋', 'shoes', { shoes: ['flipFlops', '#ff8f3c'] }),
        garment(frog, '短裤', 'bottom', { bottom: ['beach', '#ff6f7f'] }),
        { ...garment(frog, '草帽', 'hat', { hat: 'straw', hatColour: '#f0c860' }), place: at(0, 26) },
      ],
    },
    {
      who: rabbit,
      plan: '想去舞会',
      things: [
        garment(rabbit, '皇冠', 'hat', { hat: 'crown', hatColour: '#ffd23e' }),
        garment(rabbit, '裙子', 'clothes', { woman: true, clothes: 'gown', colour: '#e04f9a', second: '#ffd23e' }),
        garment(rabbit, '舞鞋', 'shoes', { shoes: ['crystal', '#9fdcff'] }),
        { caption: '折扇', shown: icon('folding-hand-fan', 100), worn: icon('folding-hand-fan', 78), place: rabbit.handAt('modelling', 'left') },
        garment(rabbit, '手提包', 'bag', { bag: ['handbag', '#8f3fc0'] }),
      ],
    },
  ],
  end: node('end', {}, outlined('headline', '今年流行：毛茸茸', 50, at(24, 400)), press(art.crowd, art.backs), ...confettiRain()),
});

export { help } from './help';
