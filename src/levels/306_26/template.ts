/*
 * Puts the wedding level together as data for `outfits`: three guests with five things each, their
 * lines, the hall and the closing scene. Things that are part of a costume come from `garment`,
 * carried ones from the local `held`, and the rest are written out because their shown and worn
 * pictures differ. Places in the hands are asked of the person in the pose "modelling", so they
 * follow the figure.
 */
import { icon } from '../../art/icon';
import { questionMark } from '../../art/marks';
import { outlined, picture } from '../../art/nodes';
import { beating, confettiRain } from '../../art/things/moving';
import { at, node, type Place } from '../../engine';
import { garment, outfits, press, scarf, type Thing } from '../toolkit/families/outfits/template';
import { LevelCtrl_306_26 } from './306_26_LevelCtrl';
import * as art from './art';
import { refusals, remarks } from './lines';

const { bestMan, bridesmaid, granny } = art;
/**
 * The watch is placed from this point, 12 to the right and 15 up, so that it sits on the arm and
 * not in the palm.
 */
const wrist = bestMan.handAt('modelling', 'left');
/**
 * For things that look the same on offer and in use: one picture serves both, and `size` applies
 * to the worn one. The clutch is shown as drawn and worn at 58.
 */
const held = (caption: string, shown: ReturnType<typeof icon>, size: number, place: Place): Thing => ({
  caption,
  shown,
  worn: shown.sized(size),
  place,
});

/**
 * In the closing scene the question mark is a child of the groom's picture, so its place is
 * counted from him and shrinks with his scale: 230 * 0.5 puts it 115 above his middle.
 */
export default outfits('306_lv_26', LevelCtrl_306_26, {
  remarks,
  refusals,
  speakers: { 1: 'man', 2: 'woman', 3: 'old' },
  place: art.hall(),
  guests: [
    {
      who: bestMan,
      plan: '伴郎',
      things: [
        garment(bestMan, '礼帽', 'hat', { hat: 'topHat', hatColour: '#2b2633' }),
        { caption: '领带', shown: art.tie(), worn: art.tie().sized(26), place: at(0, -48) },
        held('胸花', icon('rosette', 100), 34, at(26, -40)),
        held('手表', icon('watch', 100), 34, at(wrist.x + 12, wrist.y + 15, { angle: -35 })),
        { caption: '皮鞋', shown: icon('mans-shoe', 100), worn: art.shoes().sized(92), place: at(0, -172), part: 'shoes' },
      ],
    },
    {
      who: bridesmaid,
      plan: '伴娘',
      things: [
        garment(bridesmaid, '礼服', 'clothes', { woman: true, clothes: 'gown', colour: '#ff8fb0', second: '#ffe3ec' }),
        {
          caption: '口红',
          shown: icon('lipstick', 100),
          // Make-up is part of a drawn head, so this is a function of the mood instead of a fixed
          // picture: the painted lips have to come with whatever expression she wears.
          worn: (mood) => bridesmaid.with({ makeUp: 'evening' }).head(mood, 'modelling'),
          onHead: true,
        },
        held('手拿包', art.clutch(), 58, bridesmaid.handAt('modelling', 'left')),
        held('捧花', icon('bouquet', 100), 84, bridesmaid.handAt('modelling', 'right')),
        garment(bridesmaid, '高跟鞋', 'shoes', { shoes: ['pumps', '#d8324a'] }),
      ],
    },
    {
      who: granny,
      plan: '奶奶',
      things: [
        { caption: '老花镜', shown: icon('glasses', 100), worn: icon('glasses', 104), place: at(0, 40), onHead: true },
        scarf(),
        held('折扇', icon('folding-hand-fan', 100), 74, granny.handAt('modelling', 'left')),
        held('红包', icon('red-envelope', 100), 62, granny.handAt('modelling', 'right')),
        garment(granny, '布鞋', 'shoes', { shoes: ['embroidered', '#b8323a'] }),
      ],
    },
  ],
  end: node(
    'end',
    {},
    outlined('headline', '新郎呢？', 56, at(0, 400)),
    picture('groom', art.husband.whole('sad', 'shrugging'), at(-98, -60, { scale: 0.5 }), picture('doubt', questionMark(110), at(0, 230), beating())),
    press(art.crowd),
    ...confettiRain(),
  ),
});

export { help } from './help';
