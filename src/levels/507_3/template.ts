/*
 * Builds the scene of the masked ball and hands its nodes to `lv507_3_levelCtrl` through `props`.
 * The controller finds dancers, buttons, bubbles, sliders and switches by their index, so the
 * lists here must keep the same order as one another and as the steps there. Some children are
 * looked up by name or by position as well, such as a slider's `bar` or the two pictures of a
 * switch.
 */
import { icon } from '../../art/icon';
import { block, outlined, picture, text } from '../../art/nodes';
import { field, push, track, trackFill } from '../../art/panels';
import { type Person, person } from '../../art/people';
import { pointer } from '../../art/pointer';
import { bubble } from '../../art/shapes';
import { forever } from '../../art/things/moving';
import { at, Button, component, node, Slider } from '../../engine';
import { Common_scaleForever } from '../../script/common/Common_scaleForever';
import { button } from '../../script/layer/kit';
import { clip } from '../../sound/clip';
import { chase, dance, lullaby, party } from '../../sound/music/tunes';
import { template } from '../toolkit/frame';
import { choice, figure } from '../toolkit/scene';
import { ballroom, chandelier, mask, musicDesk, nightWindow, tray } from './art';
import { dancer } from './dancing';
import { lines } from './lines';
import { lv507_3_levelCtrl } from './lv507_3_levelCtrl';
import { waltz } from './waltz';

/**
 * The place in this list is what `undercover` means in the controller's steps. These name 1, 3 and
 * 0, so the guest at index 2 is the one who is never guilty, and `alone` appears near that guest's
 * head.
 */
const guests: readonly (readonly [Person, mask: string, feather: string])[] = [
  [person({ hair: 'slick', clothes: 'tuxedo', colour: '#2f3350', second: '#e8505b' }), '#ffd23e', '#ff7f6b'],
  [person({ woman: true, hair: 'bun', hairColour: '#5c3526', clothes: 'qipao', colour: '#1fa38a', second: '#ffd23e' }), '#ff6f91', '#ffd0dc'],
  [person({ hair: 'sideCombed', hairColour: '#8a5a34', clothes: 'tuxedo', colour: '#f4f1ea', second: '#3f7fd0', belly: true }), '#3f9fe0', '#c9ecff'],
  [
    person({ woman: true, hair: 'swept', rearHair: 'longWavy', hairColour: '#d9a03f', clothes: 'sundress', colour: '#d8354f', second: '#ffd23e' }),
    '#f4f1ff',
    '#c58cf0',
  ],
];
/**
 * Shared by the dancers, their buttons and the first three bubbles, which keeps each set in line.
 */
const places = [-255, -85, 85, 255];
const FLOOR = 130;

/**
 * Names start at 1 while the controller counts from 0. It starts a dance on the first child of
 * each figure, so the dancer has to stay there.
 */
const peoples = node(
  'peoples',
  {},
  guests.map(([who, ...colours], k) => figure(`${k + 1}`, at(places[k] as number, FLOOR, { scale: 0.9 }), dancer(who, mask(...colours)))),
);
const btns = node(
  'btns',
  {},
  places.map((x, k) => button(`${k + 1}`, `${k + 1}号`, at(x, -88, { scale: 2 / 3 }), { kind: 'hint', width: 230, size: 50 })),
);

/** One music player: its name, its switch and its volume. */
function musicPlayer(name: string, caption: string, y: number) {
  // The controller shows child 0 for on and child 1 for off, so these two pictures must not change
  // places.
  const switchbtn = node(
    'switch',
    at(-64, 0, { width: 76, height: 76 }),
    component(Button),
    picture('on', icon('speaker-high-volume', 62)),
    picture('off', icon('muted-speaker', 62)),
  );
  // Made ahead because the slider component and the node tree below both need this same node.
  const handle = picture('handle', field(40, 58, '#ffffff', 14), {}, picture('grip', field(8, 30, '#c9b8e0', 4)));
  const slider = component(Slider, { handle, progress: 0.5 });
  // The bar is anchored at its left end, at -104, half its width of 208: scaled to 0.5 it fills
  // -104 to 0. Its `scaleX` also serves the controller as the memory of the last volume, by which
  // it notices when loudness is first reached, so it starts equal to `progress`.
  const volume = node(
    'Slider',
    at(90, 0, { width: 196, height: 84 }),
    slider,
    picture('track', track(220, 34)),
    picture('bar', trackFill(208, 22), at(-104, 0, { anchorX: 0, scaleX: 0.5 })),
    handle,
  );
  return { slider, switchbtn, shown: node(name, at(-114, y), outlined('name', caption, 34, at(-158, 0)), switchbtn, volume) };
}
/**
 * Must be the first of the two: the second dance listens to the slider at index 0.
 */
const first = musicPlayer('music1', '音乐1', -206);
const second = musicPlayer('music2', '音乐2', -298);

/**
 * Starts with the day; `showTime` picks 0 for day and 1 for night.
 */
const timeswitch = choice('timeswitch', at(0, 8), 0, picture('day', icon('sun', 84)), picture('night', icon('crescent-moon', 84)));
const timebtn = picture('timebtn', push('plain', 132, 132), at(258, -206, { scale: 0.8 }), component(Button), timeswitch);

const wine = picture('wine', icon('cup-with-straw', 104), at(258, -316));
/**
 * Has no picture. It is the area the drink can be dropped on, which the controller offers in the
 * third dance alone.
 */
const rect = node('rect', at(0, 130, { width: 680, height: 350 }));
/**
 * Switched on and off together with `window`. It comes before `window` and `peoples` in `nodes`,
 * so it dims the room and not them.
 */
const black = block('black', 0x140c38, 720, 1700, { active: false, opacity: 130 });
/**
 * At the same two places as the day windows painted into the ballroom.
 */
const window = node(
  'window',
  { active: false },
  picture('left', nightWindow(false), at(-180, 210)),
  picture('right', nightWindow(true), at(180, 210)),
);
/** What the only one thinks who has really danced. */
const alone = picture('alone', bubble(330, 100, 0.36), at(131, 322, { active: false }), text('words', '合着就我一个真跳？', 32, at(0, 12)));
/**
 * Starts with -1, which shows neither. The praise picks by the step just won: 0 tells that two are
 * left, 1 that one is.
 */
const remaining = choice('remaining', at(0, -430), -1, ...['还剩两个卧底', '还剩一个卧底'].map((words) => outlined('words', words, 40)));
/**
 * The finger sits just left of `timebtn`, at the same height, since the first dance needs the
 * night.
 */
const guide = node(
  'guide',
  {},
  outlined('words', '利用场上道具和音乐找出卧底', 36, at(0, -410)),
  outlined('three', '卧底有三个，谁露馅就指谁', 32, at(0, -456)),
  pointer('finger', at(222, -206, { angle: -90 }), 84, component(Common_scaleForever)),
);

/**
 * The clips are named by position, from `lv507_3_bgm1` for the waltz to `lv507_3_bgm5` for the
 * chase. The controller's `tunes` ask for these names, so a tune put in between would shift those
 * after it.
 */
export default template('507_lv_3', lv507_3_levelCtrl, {
  bar: false,
  lines,
  // The last one comes from beside the head, and ends where the hint button may begin.
  bubbles: [...places.slice(0, 3).map((x) => at(x, FLOOR + 150, { width: 230 })), { x: 204, y: 262, width: 230, right: 246 }],
  sounds: [waltz(), lullaby(), dance(150), party(171), chase(171)].map((tune, i) => clip(`lv507_3_bgm${i + 1}`, tune)),
  nodes: [
    picture('ballroom', ballroom()),
    picture('chandelier', chandelier(), at(0, 392), forever(4, { angle: [-1.5, 1.5, -1.5] })),
    black,
    window,
    peoples,
    btns,
    alone,
    picture('desk', musicDesk(), at(-114, -254)),
    first.shown,
    second.shown,
    timebtn,
    picture('tray', tray(), at(258, -364)),
    rect,
    wine,
    remaining,
    guide,
  ],
  props: {
    peoples,
    alone,
    remaining,
    btns,
    sliders: [first.slider, second.slider],
    switches: [first.switchbtn, second.switchbtn],
    timebtn,
    timeswitch,
    black,
    window,
    wine,
    rect,
    guide,
  },
});

export { help } from './help';
