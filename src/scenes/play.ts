import { boy, courier } from '../art/cast';
import { alien } from '../art/creatures';
import { icon } from '../art/icon';
import { labelOf, outlined, picture, text } from '../art/nodes';
import { card, counterPlate, push, sky } from '../art/panels';
import { cross, finger, tick } from '../art/shapes';
import { Align, at, Button, component, node, type Picture, type Place, Sprite } from '../engine';
import { Common_scaleForever } from '../script/common/Common_scaleForever';
import { Game } from '../script/layer/Game';
import { GameBar } from '../script/layer/GameBar';
import { getOnlinerewards, UFOrewards, VorlatBtn_008 } from '../script/layer/gifts';
import { Blocker, button, deafAtFirst, iconButton } from '../script/layer/kit';
import { fullScreen } from './fullScreen';
import { PlayFrame } from './playFrame';

/** How far from the middle the gifts beside the title bar stand, and their scale. */
const ROW = 450;
const GIFT = 0.8;
const content = node('levelContent', { scale: 1.5 });

const exit = iconButton('btn_exit', icon('door', 76), { active: false }, 'white', 124);
const task = text('words', '', 50, at(0, 6), { maxWidth: 620 });
const titleBar = node('titleBar', { active: false }, component(Sprite, { picture: card(700, 118) }), task);
const hints = iconButton('btn_hint', icon('light-bulb', 76), at(440, -150), 'white', 124);
/** Counts the level as solved, for a video. It keeps away from the door, so that nobody who wants to leave hits it. */
const jump = node(
  'btn_jump',
  at(145, 0, { active: false }),
  component(Button),
  component(Sprite, { picture: push('white', 84, 84) }),
  picture('icon', icon('next-track-button', 48), at(0, 7)),
  picture('ad', icon('clapper-board', 34), at(28, -26)),
);

// The host's own countdown and hint, for levels without a bar.
const clockText = outlined('lbl', '时间:300s', 44, {}, { outline: 0 });
const added = outlined('addlbl', '+180', 50, at(0, 0, { active: false }));
const time = node('timelabel', at(0, 0, { active: false }), component(Sprite, { picture: counterPlate(270, 80) }), clockText, added);
const more = button('btn_addtime', '加时', at(262, 0, { active: false }), { kind: 'time', width: 230, size: 48, video: true });
const freeCount = outlined('hintfreecountLabel', '-1', 40, at(-64, 70));
const hint = node(
  'btn_hint2',
  at(-400, 0, { active: false }),
  component(Button),
  component(Sprite, { picture: push('hint', 250) }),
  picture('ad', icon('clapper-board', 60), at(-70, 10)),
  outlined('Label', '提示', 48, at(40, 8)),
  picture('hint', icon('light-bulb', 60), at(-110, 70)),
  freeCount,
);
const again = iconButton('btn_restart', icon('counterclockwise-arrows-button', 76), at(455, 0, { active: false }), 'plain', 124);

/** A gift that waits at the side: its body takes the tap. */
const gift = (place: Place, body: Picture, runs: Parameters<typeof node>[2], ...more: Parameters<typeof node>[2][]) =>
  node(
    'gift',
    place,
    runs,
    node('bg', { width: 130, height: 130 }, component(Button), component(Sprite, { picture: body })),
    picture('ad', icon('clapper-board', 54), at(52, 50)),
    outlined('num', 'x1', 46, at(46, -36)),
    outlined('getlabel', '待领取', 42, at(0, -90)),
    outlined('timeLabel', '01:00', 42, at(0, -90)),
    ...more,
  );
/** Points at a gift from the side, where it hides neither the words nor the title bar. */
const pointer = picture('hand', finger(70), at(78, 37, { angle: 90 }), component(Common_scaleForever, { scaleBig: 1.15 }));
const online = gift(
  at(-ROW, 10, { scale: GIFT }),
  icon('wrapped-gift', 130),
  component(getOnlinerewards, { sf_state: [icon('wrapped-gift', 130), icon('party-popper', 130)] }),
  pointer,
);
const saucer = gift(
  at(ROW, 10, { scale: GIFT }),
  alien.bust('happy', 140),
  component(UFOrewards),
  picture('parcel', icon('wrapped-gift', 70), at(-46, -38)),
);
const gifts = [
  { ...online, name: 'Onlinerewards' },
  { ...saucer, name: 'UFOrewards' },
];
const drifting = node(
  'drifting',
  { width: 100, height: 100 },
  component(VorlatBtn_008),
  component(Sprite, { picture: icon('flying-saucer', 100) }),
  outlined('num', 'x1', 34, at(34, -30)),
  picture('ad', icon('clapper-board', 46), at(42, 36)),
);

const retry = button('btn_retry', '再试一次', at(0, -250), { width: 460 });
const lost = node(
  'lost',
  { active: false },
  picture('courier', courier.whole('crying', 'standing').sized(300), at(0, 190)),
  outlined('words', '网络不太好，这一关没送到', 60, at(0, -90)),
  retry,
  // Until the curtain is gone: a level that is asked for under it would open without a curtain.
  ...deafAtFirst(0.5),
);

const bar = component(GameBar, {
  timelabel: time,
  btn_addtime: more,
  btn_hint2: hint,
  hintfreecountLabel: labelOf(freeCount),
  btn_restart: again,
  hint_sp: icon('light-bulb', 84),
});

const frame = node('frame', {}, component(PlayFrame));
/** Above the title bar, where nothing of the level is hidden; on a short phone that is in front of the counters. */
export const airspace = node(
  'airspace',
  { width: 756, height: 136, active: false },
  component(Align, { right: 20, top: 10, target: frame }),
  drifting,
);
const blocker = node('blockEventNode', { width: 6000, height: 6000, active: false }, component(Blocker));
const logo = node(
  'logo',
  { active: false },
  picture('face', boy.whole('smug', 'thinking').sized(330), at(0, 170)),
  outlined('words', '歪点子剧场', 130, at(0, -120), { outline: 16 }),
);

/** Runs the levels. */
export const playScreen = node(
  'game',
  {},
  fullScreen(),
  component(Game, {
    levelContent: content,
    btn_exit: exit,
    btn_hint: hints,
    btn_jump: jump,
    blockEventNode: blocker,
    titleLabel: labelOf(task),
    logo,
    lost,
    btn_retry: retry,
    airspace,
    bar,
  }),
  node('ground', { width: 1080, height: 1920 }, fullScreen(), component(Sprite, { picture: sky('#cfe6ff', '#f4ecdd') })),
  content,
  lost,
  node('corner', { width: 124, height: 124 }, component(Align, { left: 24, top: 24 }), exit, jump),
  frame,
  node('top', { width: 1080, height: 124 }, component(Align, { top: 150, target: frame }), titleBar, hints, ...gifts),
  node('feet', { width: 1080, height: 132 }, component(Align, { bottom: 50, target: frame }), bar, hint, time, more, again),
  picture('crrect', tick(), { active: false }),
  picture('wrong', cross(), { active: false }),
  logo,
  blocker,
);
