import { icon } from '../../art/icon';
import { angerMark, sleepMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import type { Mood, PoseName } from '../../art/people';
import { beating, breathing, forever } from '../../art/things/moving';
import { at, component, node, Sprite } from '../../engine';
import { button } from '../../script/layer/kit';
import { clip } from '../../sound/clip';
import { calm, dance, spooky } from '../../sound/music/tunes';
import { template } from '../toolkit/frame';
import { answers, choice, group } from '../toolkit/scene';
import * as art from './art';
import { lines } from './lines';
import { lv511_6_levelCtrl } from './lv511_6_levelCtrl';

const hidden = { active: false } as const;

const poses: readonly PoseName[] = ['handsOnHips', 'handsOnHips', 'shrugging', 'modelling'];
const people = choice(
  'people',
  at(-30, 50, { scale: 1.2 }),
  0,
  ...art.outfits.map((she, i) => {
    const face = (name: string, mood: Mood) => picture(name, she.head(mood));
    const pose = poses[i] as PoseName;
    return group(
      `outfit${i}`,
      {},
      picture('body', she.body(pose)),
      choice('face', {}, 0, face('neutral', 'calm'), face('soso', 'bored'), face('pleased', 'delighted'), face('angry', 'furious')),
      picture('arms', she.arms(pose)),
      picture('sq', angerMark(70), at(82, 140, hidden), beating()),
      picture('anger', icon('face-with-steam-from-nose', 80), at(-112, 108, hidden), beating()),
    );
  }),
);

const foods = group(
  'foods',
  at(212, -30),
  picture('dish0', icon('oden', 96), hidden, picture('stink', icon('dashing-away', 60), at(50, 50), forever(0.8, { y: [0, 16], opacity: [255, 0] }))),
  picture('dish1', icon('cut-of-meat', 96), hidden, picture('candle', icon('candle', 54), at(62, 24))),
  picture('dish2', icon('steaming-bowl', 96), hidden),
);
const scenes = group(
  'scenes',
  {},
  art.places().map((place, i) => picture(`place${i}`, place, hidden)),
);
const musics = group(
  'musics',
  at(-252, 6),
  art.shows().map((show, i) => picture(`show${i}`, show, { ...hidden, scale: 0.62 }, forever(0.8, { angle: [-4, 4, -4] }))),
);

const cardback = [art.cardBack().sized(160), art.cardFace().sized(160)] as const;
const cards = group(
  'cards',
  at(0, -306, hidden),
  [0, 1, 2].map((i) =>
    node(
      `card${i}`,
      at((i - 1) * 190, 0, { width: 160, height: 187 }),
      picture('frame', art.frameOf().sized(178), hidden),
      node('side', {}, component(Sprite, { picture: cardback[0] })),
      text('name', '', 40, at(0, 6, { color: 0xd8503c }), { maxWidth: 134 }),
    ),
  ),
);
const selectbtn = button('selectbtn', '确认', at(0, -462, { ...hidden, scale: 0.54 }), { kind: 'time', width: 280 }, beating());
const btns = group('btns', hidden, answers(['不饿', '饿'], -330));
const fire = picture('fire', icon('fire', 430), at(-30, 40, hidden), forever(0.3, { scaleY: [1, 1.08, 1], scaleX: [1, 0.95, 1] }));

const home = group(
  'home',
  hidden,
  picture('room', art.ownRoom()),
  picture('bed', art.inBed(), at(0, -120)),
  picture('she', art.girlfriend.head('sleeping'), at(-158, -66, { scale: 1.1, angle: 70 })),
  picture('zzz', sleepMark(90), at(-30, 90), forever(1.6, { opacity: [0, 255, 0], y: [0, 20] })),
  picture('heart', icon('red-heart', 50), at(-200, 150), breathing()),
  picture('manhand', art.arm(), at(216, -40), forever(0.4, { x: [0, -14, 0] })),
);

export default template('511_lv_6', lv511_6_levelCtrl, {
  lines,
  bubbles: [at(-10, 262, { width: 400 }), at(200, -320, { width: 330 })],
  guide: { from: { x: 0, y: -330 }, to: { x: 0, y: -460 }, hint: '先点牌，看她脸色', hintAt: { x: 0, y: -192 } },
  sounds: [clip('lv511_6_bg0', calm()), clip('lv511_6_bg1', dance()), clip('lv511_6_bg2', spooky())],
  later: [scenes, musics, home],
  nodes: [
    picture('town', art.town()),
    scenes,
    outlined('board', '三周年快乐', 40, at(0, 420, { color: 0xff8270 })),
    fire,
    musics,
    people,
    picture('table', art.table(), at(212, -112)),
    foods,
    home,
    cards,
    selectbtn,
    btns,
  ],
  props: { people, foods, scenes, musics, cards, cardback, selectbtn, btns, fire, home },
});
