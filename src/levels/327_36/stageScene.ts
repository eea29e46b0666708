/*
 * Builds the stage: the curator and her prisoner behind a curtain, the things to give her, the
 * jukebox with its near view, and the pictures of the good ending. Parts are made first and then
 * used twice, as properties of Task_2_327_36 and as nodes of the tree, whose order decides what
 * covers what. Much starts inactive, the room itself included, and waits to be switched on.
 */
import { drape, valance } from '../../art/drapes';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { heartMark } from '../../art/marks';
import { labelOf, outlined, picture, text } from '../../art/nodes';
import { panel } from '../../art/panels';
import { beating, confettiRain, forever } from '../../art/things/moving';
import { ruleNote } from '../../art/things/sundries';
import { silhouette } from '../../art/treatments';
import { at, component, Mask, node } from '../../engine';
import { Blocker, closeButton, iconButton, shade } from '../../script/layer/kit';
import { answers } from '../toolkit/scene';
import { actor, keeperOf } from './actors';
import * as art from './art';
import { Jukebox } from './Jukebox';
import * as places from './places';
import { gift, painted, pointer } from './poolScene';
import { Task_2_327_36 } from './Task_2_327_36';

const { curator } = art;
/**
 * Hands and arms come from the same pose. What she holds is placed at the hands and the arms are
 * drawn over it; with two different poses it would float beside them.
 */
const hands = curator.handAt('carrying');
const arms = curator.arms('carrying');

/**
 * The faces have no arms of their own: these come with "hold" or "box", each with its load
 * beneath. Just one of the two should be active, or she has two pairs of arms. At first it is
 * "hold", with the seal.
 */
const female = actor(
  'female',
  at(20, 96, { scale: 1.14 }),
  curator,
  { calm: layered(curator.body(), curator.head('delighted')), angry: layered(curator.body(), curator.head('furious')) },
  at(0, 150),
  picture('blush', curator.head('shy'), { active: false }, picture('heart', heartMark(54), at(74, 110), beating())),
  node('hold', {}, picture('seal', art.seal(art.grey, 'crying').sized(112), hands), picture('arms', arms)),
  node('box', { active: false }, picture('speaker', art.speaker().sized(84), hands, forever(0.4, { scale: [1, 1.08, 1] })), picture('arms', arms)),
);
/**
 * Almost at the place of guy and after him among the roles, so the cloud hides him while both are
 * shown.
 */
const releass = picture('releass', art.puff(), at(-168, 30, { active: false, scale: 0.9 }));
const guy = actor('guy', at(-168, 36, { active: false, scale: 0.84 }), art.guy, { calm: art.guy.whole('happy', 'cheering') });
const roles = node('roles', {}, female, guy, releass);

/**
 * Made from the same pose and seal as the curator and put at her place, so it matches her. It
 * comes after the curtain in the tree and thus seems to fall on it.
 */
const shadow = picture(
  'shadow',
  silhouette(curator.whole('calm', 'carrying', art.seal(art.grey, 'crying').sized(112)), '#4a1228').sized(300),
  at(20, 96, { opacity: 120 }),
  forever(2.4, { x: [-10, 10, -10] }, { easing: 'sineInOut' }),
);
/**
 * Each half is 362 wide and sits 180 from the middle, so both reach 1 beyond it: they overlap by 2
 * and leave no slit.
 */
const curtain = node(
  'curtain',
  at(0, 160),
  picture('left', drape(362, 580, 'left'), at(-180, 0)),
  picture('right', drape(362, 580, 'right'), at(180, 0)),
);
const open = picture('open', art.buttonBox(), at(96, -214), picture('red', art.redButton(), at(0, 6)));
const arrow = picture('arrow', icon('backhand-index-pointing-down', 90), at(96, -110, { active: false }), forever(0.6, { y: [0, 20, 0] }));

const rule = picture('rule', ruleNote(70), at(-112, -246));
const guide = pointer(at(-112, -262));
const jukebox = picture('jukebox', art.jukebox(), at(262, -190, { scale: 0.86 }), outlined('caption', '点歌台', 30, at(0, -134)));
const flower = gift('flower', icon('rose', 104), at(0, -348));
const box = gift('box', art.speaker().sized(84), at(116, -346));
const btns = node('btns', { active: false }, answers(['快跑', '跟她讲理'], -446));

const keeper = keeperOf();

// --- the jukebox from near -------------------------------------------------------------------------------------------

const PAGE = 320;
/**
 * The order must match the titles given to the Jukebox: page 3 is the wedding and so is title 3.
 */
const pages = [
  picture('silence', icon('muted-speaker', 190)),
  picture('327_36_song_1', icon('mirror-ball', 190)),
  picture('327_36_song_2', icon('crescent-moon', 190)),
  picture('327_36_song_3', icon('wedding', 190)),
];
/**
 * Copies each page with a new place, 320 further right than the last: 0, 320, 640, 960. The window
 * is 300 wide, so a neighbour's icon, which starts at 320 - 95 = 225, stays outside its edge at
 * 150.
 */
const layout = node('layout', {}, ...pages.map((page, i) => ({ ...page, place: at(i * PAGE, 0) })));
const state = text('state', '', 32, at(0, -96));
const song = text('song', '', 46, at(0, -152));
const next = iconButton('next', icon('right-arrow', 52), at(210, 40), 'white', 104);
const prev = iconButton('prev', icon('left-arrow', 52), at(-210, 40), 'white', 104);
const close = closeButton('close', at(0, -250));
const content = picture(
  'content',
  panel(560, 560),
  at(0, 20),
  component(Blocker),
  outlined('title', '点歌台', 54, at(0, 214)),
  node('msk', at(0, 50, { width: PAGE - 20, height: 220 }), component(Mask), layout),
  state,
  song,
  next,
  prev,
  close,
  outlined('tip', '翻到哪首，关上后就放哪首', 32, at(0, -338)),
);
const bg = { ...shade(160), name: 'bg' };
/**
 * Held as a constant because the task gets this component, not the node around it, as its
 * juke_pop.
 */
const juke = component(Jukebox, {
  bg,
  content,
  layout,
  next,
  prev,
  close,
  state: labelOf(state),
  song: labelOf(song),
  titles: ['', '《海底蹦迪》', '《月下慢摇》', '《婚礼进行曲》'],
});
const juke_pop = node('juke_pop', { active: false }, juke, bg, content);

const he = picture('he', art.photograph(), at(0, 20, { active: false }));
const party = node('party', { active: false }, confettiRain(), outlined('words', '下班啦！', 84, at(0, -340, { color: 0xffe14a })));

/**
 * Speakers follow the numbers in the lines: the curator is BOSS here, then come keeper and guy.
 * Photograph and party are last, so that the ending lies over the whole room.
 */
export const stage = node(
  'stage',
  { active: false },
  component(Task_2_327_36, {
    speakers: [female, keeper, guy],
    guide,
    btns,
    rule,
    arrow,
    open,
    shadow,
    curtain,
    roles,
    jukebox,
    juke_pop: juke,
    flower,
    box,
    he,
    party,
  }),
  picture('place', places.stage(), {}, component(Blocker)),
  roles,
  curtain,
  shadow,
  picture('valance', valance(720, 100), at(0, 400)),
  picture('proscenium', places.proscenium(), at(0, 130)),
  painted('演 出 永 不 散 场'),
  jukebox,
  picture('teddy', icon('teddy-bear', 150), at(-112, -214)),
  rule,
  open,
  keeper,
  flower,
  box,
  arrow,
  btns,
  guide,
  juke_pop,
  he,
  party,
);
