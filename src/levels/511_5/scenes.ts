/*
 * Builds what the two nights look and sound like: places for the bubbles, sounds, the pages of the
 * rule book, and functions that assemble the bed and the front door. The controllers find nodes by
 * the names and child positions given here, so renaming or reordering one breaks them without a
 * type error. Sounds are likewise played by name.
 */
import { exclamationMark, sleepMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import type { Mood, Person } from '../../art/people';
import { bedFront } from '../../art/things/beds';
import { frontDoor } from '../../art/things/doors';
import { beating, forever } from '../../art/things/moving';
import { at, type NodeDef, node, type Picture, type Place } from '../../engine';
import { clip, endless } from '../../sound/clip';
import { knock, message, scare } from '../../sound/effects';
import { spooky } from '../../sound/music/tunes';
import { rulePage } from '../toolkit/RuleBook';
import { answers, openMouth } from '../toolkit/scene';
import {
  bedroom,
  bedside,
  forbidden,
  hall,
  heroine,
  lens,
  mixtures,
  peephole,
  phoneOff,
  phoneOn,
  quilt,
  redLight,
  sorryRabbit,
  sunlight,
  sunnyBedroom,
} from './art';

/** Where the tails of the bubbles end, by the names in `lines`. */
export const bubbles: readonly Place[] = [
  at(-196, -106, { width: 330 }),
  at(-142, 2, { width: 330 }),
  at(-236, -196, { width: 230 }),
  at(0, 196, { width: 420 }),
  at(226, -106, { width: 330 }),
  at(-166, 232, { width: 360 }),
  at(190, 196, { width: 300 }),
];

/**
 * The knocking is made endless because knock() plays it in a loop, until visit() stops all
 * effects; its 1.3 is also the period of the shaking door.
 */
export const sounds = [
  clip('lv511_bgm', spooky(72)),
  clip('lv511_5_door', endless(knock(1.3))),
  clip('lv511_5_sj', message()),
  clip('lv511_5_kb', scare()),
];

/**
 * The order counts: counted from 0, the controller opens the note as page 1 and the recipe as page
 * 2.
 */
export const pages = () => [
  rulePage(
    '红月守则',
    ['不要拉开窗帘。', '家里人今晚不在家。家里人来敲门，别开。', '真朋友说话，从来不用背台词。'],
    {},
    picture('drawn', forbidden(), at(0, -190)),
  ),
  rulePage(
    '纸条',
    ['红月亮不下班，怪物也不下班。', '想看清月亮，先戴上墨镜。', '配色表缝在兔子肚子里。'],
    {},
    picture('drawn', sorryRabbit(), at(0, -170)),
    text('sorry', '兔子，对不起！', 30, at(-60, -296)),
  ),
  rulePage('配色表', ['红加绿，月亮变黄。', '红加蓝，冒出紫光。', '黄月亮披上紫光，大家就能下班。'], {}, picture('drawn', mixtures(), at(0, -170))),
];

/** The girl in bed, woken by the light of a red moon or by that of the next day. */
export function bed(name: string, by: 'moon' | 'day', ...more: NodeDef[]): NodeDef {
  // Shared by the frame and the girl, so that she stays in her bed. The order of her pictures is
  // fixed: wakes() fades in the second over the first and then hides the first, and the
  // controllers switch on the third when something startles her. In the same way the second
  // picture of the phone has to be the lit one.
  const place = at(-142, -214, { scale: 1.2 });
  return node(
    name,
    {},
    picture('bedroom', by === 'moon' ? bedroom() : sunnyBedroom()),
    picture('frame', bedFront('#7a5a94', '#8a4f45'), place),
    node(
      'girl',
      place,
      picture(
        'asleep',
        heroine.bust('sleeping', 156),
        at(0, 36),
        picture('snore', sleepMark(54), at(84, 84), forever(2.4, { x: [0, 22], y: [0, 40], opacity: [0, 255, 0] })),
      ),
      picture('awake', heroine.bust('shocked', 170), at(0, 82, { active: false })),
      picture('startled', exclamationMark(70), at(112, 130, { active: false }), beating()),
    ),
    picture('quilt', quilt('#7a5a94'), at(-142, -293, { scale: 1.2 })),
    picture('bedside', bedside(), at(214, -290, { scale: 0.9 })),
    node('phoneitem', at(214, -118, { width: 190, height: 220 }), picture('off', phoneOff()), picture('on', phoneOn(), { active: false })),
    picture('hong', by === 'moon' ? redLight() : sunlight(), { opacity: 0 }),
    ...more,
  );
}

export const mouth = (who: Person, place: Place = { anchorY: 0 }): NodeDef => openMouth(who, place);

/** Somebody stands there. */
export const standing = (name: string, shown: Picture, x: number, more: Place = {}, ...parts: readonly NodeDef[]): NodeDef =>
  picture(name, shown, at(x, -452, { scale: 0.96, anchorY: 0, ...more }), ...parts);

const bang = (x: number, y: number, angle: number) => outlined('bang', '咚！', 58, at(x, y, { angle }));

/** The front door, and who is behind it. Without a visitor, the chapter ends with the knocking. */
export function atTheDoor(name: string, visitor: NodeDef | null, mood: Mood): NodeDef {
  // visit() needs door, open and btns, so a scene built without a visitor will only do for
  // knock(). The answer that opens must stay first, since visit() takes index 0 as yes. The
  // shaking ends in a row of zeros and the bangs vanish late in the same 1.3 s cycle, which leaves
  // a pause between knocks.
  return node(
    name,
    {},
    picture('hall', hall()),
    picture('door', frontDoor('#b04a3f'), at(76, 144, { scale: 1.36 }), forever(1.3, { x: [0, 7, -5, 6, -4, 5, 0, 0, 0, 0, 0] })),
    node('bangs', {}, forever(1.3, { opacity: [255, 255, 255, 0, 0] }), bang(-120, 300, 14), bang(276, 250, -12), bang(-116, 40, -8)),
    standing('girl', heroine.whole(mood, 'handOnHeart'), -196, {}, mouth(heroine)),
    visitor && node('open', { active: false }, picture('corridor', peephole(), at(0, 90)), visitor, picture('lens', lens())),
    node('btns', { active: false }, ...answers(['开门', '不开门'], -330)),
  );
}
