/*
 * Puts together the three pictures that may close the story: the passenger hired as driver, left
 * behind at the stop, or brought home. Each is a node that starts hidden, and the controller shows
 * one of them by its place in the list at the end. That order must therefore agree with HIRED,
 * LEFT_BEHIND and HOME in the story. The cap is exported by itself because the controller moves it
 * once the first ending is on show.
 */
import { ghost, undead, zombie } from '../../art/cast';
import { reaper, whiteEnvoy } from '../../art/creatures';
import { box, inset } from '../../art/drawing';
import { icon } from '../../art/icon';
import { outlined, picture, text } from '../../art/nodes';
import { field } from '../../art/panels';
import { street } from '../../art/places/outdoors';
import { thought } from '../../art/shapes';
import { busStop } from '../../art/things/city';
import { confettiRain, forever } from '../../art/things/moving';
import { at, node } from '../../engine';
import * as art from './art';
import { lines } from './lines';
import { figures, seated } from './scenes';

const { driver, passenger } = art;

/**
 * For the two endings that announce something; the one at the stop has its sign instead.
 */
const headline = (words: string) => outlined('headline', words, 62, at(0, 392), { outlineColor: 0x123a45 });

/** It falls from above the scene. */
export const cap = picture('cap', art.cap);
const retired = driver.with({ hat: 'straw', hatColour: '#ffe08a', clothes: 'trunks', colour: '#ff8f6b', extras: ['sunglasses'] });
/**
 * The passenger sits where the driver sat, and the mirror gets null, so both seats in it are
 * empty. The head node shares her place and scale: the cap starts high above and comes to rest at
 * 0, 0 within it. It follows the cabin, so the cap falls in front of her.
 */
const hired = node(
  '1',
  { active: false },
  node(
    'cabin',
    {},
    picture('cabin', art.cabin('wood')),
    picture('mirror', art.mirror(null), at(0, 276)),
    picture('retired', retired.whole('happy', 'waving'), at(200, -180, { scale: 1.2 }), forever(0.7, { y: [0, 14, 0] })),
    picture('luggage', icon('luggage', 130), at(60, -330)),
    picture('dream', thought(190, 176, 'right'), at(56, 96), picture('palm', icon('palm-tree', 90), at(0, 22))),
    picture('passenger', passenger.whole('crying', seated(), art.wheel(110)), figures.driver),
  ),
  node('head', figures.driver, cap),
  headline('恭喜入职！'),
  outlined('contract', '试用期三十年，包吃元宝', 40, at(0, -444)),
);

/** They all came too late, some of them long ago. */
const queue = [whiteEnvoy.whole('bored'), zombie.whole('sleeping'), ghost.whole('sad'), undead.whole('bored'), reaper.whole('suspicious')];
/**
 * Those who wait stand 106 apart, from -290 to 134, which leaves 252 for the passenger at the end
 * of the queue. Their periods grow from 2 to 2.8 seconds, so they don't bob in step. The sign
 * takes its words from the line that the loudspeaker plays.
 */
const leftBehind = node(
  '2',
  { active: false },
  picture('fog', art.fog()),
  picture('tailLights', art.tailLights(), at(-250, 70), forever(6, { scale: [1, 0.6], x: [0, -40] })),
  picture('stop', busStop(), at(60, 20, { scale: 1.3 })),
  queue.map((waiting, i) => picture(`queue${i}`, waiting, at(-290 + i * 106, -190, { opacity: 225 }), forever(2 + i * 0.2, { y: [0, 12, 0] }))),
  picture('passenger', passenger.whole('crying', 'holding'), at(252, -230, { scale: 1.12 })),
  picture('number', field(130, 66, '#fff6d8', 10), at(252, -318), text('801', '801号', 38)),
  picture('sign', field(640, 96, '#10303a', 22), at(0, 330), text('words', lines.announces.Text, 36, at(0, 0, { color: 0xffc83d }))),
);

/**
 * The driver's bust goes in as the inside of the bus, at its front window; the white panel and the
 * portrait go on its side and are painted last, over the stripe.
 */
const home = node(
  '3',
  { active: false },
  picture('street', street()),
  picture(
    'bus',
    art.bus(inset(driver.bust('delighted'), 30, 40, 140), box(214, 172, 124, 108, 12, '#ffffff') + inset(art.portrait(108), 222, 180)),
    at(0, -100),
    forever(0.5, { y: [0, 4, 0] }),
  ),
  picture('passenger', passenger.whole('delighted', 'cheering'), at(190, -240, { scale: 0.95 })),
  picture('change', art.spiritMoney(120), at(40, -370, { angle: -8 })),
  headline('雾散了，到家了！'),
  outlined('small', '找零三个亿，仅限阴间使用', 36, at(0, -450)),
  ...confettiRain(),
);

/** In the order of their numbers. */
export const endings = [hired, leftBehind, home];
