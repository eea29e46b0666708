/*
 * Builds the stage for a quarrel between two people: a room, the weather, some mess, a health bar
 * over each person and the reply buttons. Each person is a choice of ready-drawn poses, so a
 * change of mood swaps a child and draws nothing new. The same node objects go into both the node
 * list and the props, so whatever the controller does to them shows on the stage.
 */
import { icon } from '../../art/icon';
import { angerMark, heartMark } from '../../art/marks';
import { outlined, picture } from '../../art/nodes';
import type { Person } from '../../art/people';
import { heart, shadow } from '../../art/shapes';
import { beating, forever } from '../../art/things/moving';
import { progressBar } from '../../art/things/progress';
import { at, component, type NodeDef, node, type Picture } from '../../engine';
import { Common_scaleForever } from '../../script/common/Common_scaleForever';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { template } from '../toolkit/frame';
import { answers, choice, openMouth } from '../toolkit/scene';
import * as art from './art';
import { lines, rounds } from './lines';
import { lv511_3_levelCtrl } from './lv511_3_levelCtrl';

const { girlfriend: she, boyfriend: he } = art;
/**
 * An anchor of 0 puts the origin at the feet, so poses of different heights all stand on the same
 * floor line.
 */
const SIZE = { anchorY: 0, scale: 1.08 } as const;

/**
 * Takes its arguments from the signature of whole, so the held thing stays optional and a wrong
 * mood or pose fails to compile.
 */
const posed = (name: string, who: Person, ...[mood, pose, thing]: Parameters<Person['whole']>) => picture(name, who.whole(mood, pose, thing), SIZE);

/**
 * The printed number comes from points, while the bar is always 190 wide whatever the number.
 */
const health = (x: number, points: number, mark: Picture): NodeDef => {
  const { progress } = progressBar(at(22, 0), { width: 190 });
  return node('hp', at(x, 560), progress, picture('heart', mark, at(-82, 0)), outlined('hpnum', `${points}`, 34, at(-82, 2)));
};

/**
 * Sizes alternate 54, 74, 54, 74 and the periods are 1, 1.25, 1.5 and 1.75, so the hearts rise out
 * of step instead of as one row.
 */
const hearts = [-75, 95, 150, 215].map((x, i) =>
  picture(`heart${i}`, heartMark(54 + (i % 2) * 20), at(x, 170), forever(1 + i * 0.25, { y: [0, 230], opacity: [255, 255, 0] })),
);

/**
 * Poses are picked by position, so new ones belong at the end. The bar's offset of 15 puts it at
 * -180 on the stage, mirroring the man's at 195 - 15 = 180.
 */
const woman = node(
  'woman',
  at(-195, -235),
  picture('shadow', shadow(190), at(0, 6)),
  choice(
    'people',
    {},
    0,
    picture('idle', she.whole('angry', 'handsOnHips'), SIZE, picture('mark', angerMark(54), at(76, 330), beating())),
    picture(
      'anger',
      she.whole('furious', 'pointingRight'),
      SIZE,
      forever(0.2, { x: [-4, 4, -4] }),
      picture('mark', angerMark(80), at(-84, 330), beating()),
    ),
    posed('happy', she, 'shy', 'handOnHeart'),
    picture(
      'spill',
      she.whole('furious', 'offering', icon('cup-with-straw', 60)),
      SIZE,
      picture('water', art.water(), at(120, 190), forever(1, { x: [0, 220, 230], scale: [0.5, 1.1, 1.2], opacity: [255, 255, 0] })),
    ),
    picture('love', she.whole('kissing', 'handOnHeart'), SIZE, ...hearts),
    openMouth(she, SIZE),
  ),
  // What is to go out is her anger.
  health(15, rounds.length, icon('fire', 86)),
);

const man = node(
  'man',
  at(195, -235),
  picture('shadow', shadow(190), at(0, 6)),
  choice(
    'people',
    {},
    0,
    posed('idle', he, 'suspicious', 'crossedArms'),
    picture('kneels', art.kneeling(), SIZE),
    picture('wet', he.whole('hurt', 'shrugging'), SIZE, picture('drops', icon('sweat-droplets', 110), at(10, 300), forever(0.5, { y: [0, -14, 0] }))),
    posed('banished', he, 'crying', 'carrying', art.doormat()),
    posed('bossy', he, 'smug', 'handsOnHips'),
    openMouth(he, SIZE),
  ),
  health(-15, 3, heart(72)),
);

/**
 * Runs from storm to sun, so a higher index means better weather.
 */
const weather = choice(
  'weather',
  at(0, 330),
  0,
  ...[icon('cloud-with-lightning', 104), icon('cloud-with-rain', 104), icon('sun-behind-cloud', 104), icon('sun', 104)].map((shown, i) =>
    picture(`weather${i}`, shown, {}, beating()),
  ),
);

/** What he has left lying about. */
const mess = [
  picture('socks', icon('socks', 78), at(-298, -345, { angle: 40 }), component(Alive)),
  picture('pizza', icon('pizza', 74), at(-296, -450, { angle: -20 }), component(Alive)),
  picture('controller', icon('video-game', 84), at(298, -350, { angle: 12 }), component(Alive)),
  picture('can', icon('cup-with-straw', 74), at(300, -450, { angle: 80 }), component(Alive)),
];

const cup = picture('cup', art.mug(), at(0, -172, { active: false }));
/**
 * The buttons start with the first round's captions. The cast hides a possible undefined, so an
 * empty rounds would throw while this module loads.
 */
const captions = (rounds[0] as (typeof rounds)[number]).replies.map(([caption]) => caption);
const answernode = node('answernode', at(0, -290, { scale: 0.9 }), answers(captions, 0));
/** Passes all three: it shows where to choose, not what. */
const guide = picture(
  'guide',
  icon('backhand-index-pointing-up', 84),
  at(230, -325),
  component(Common_scaleForever),
  forever(3.5, { y: [0, 0, -86, -86, -172, -172, 0] }),
);

/**
 * Nodes are listed from back to front, with the guide hand last so that it lies over the buttons.
 */
export default template('511_lv_3', lv511_3_levelCtrl, {
  lines,
  bubbles: [at(-185, 140, { width: 370 }), at(185, 140, { width: 370 })],
  sounds: [clip('lv511_3_deg', fx.thunder(1.4)), clip('lv511_3_ps', fx.splash()), clip('lv511_3_wa', fx.cheer()), clip('lv511_3_gz', fx.thud())],
  nodes: [picture('room', art.flat()), weather, picture('table', art.coffeeTable(), at(0, -245)), mess, cup, woman, man, answernode, guide],
  props: { man, woman, cup, answernode, guide, weather, heart_sp: heart(72, false), love: heart(72) },
});

export { help } from './help';
