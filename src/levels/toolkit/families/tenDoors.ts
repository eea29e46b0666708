import { box, drawing, inset, line } from '../../../art/drawing';
import { icon } from '../../../art/icon';
import { burstMark } from '../../../art/marks';
import { picture, text } from '../../../art/nodes';
import { lighter, shaded } from '../../../art/palette';
import { field } from '../../../art/panels';
import { forever } from '../../../art/things/moving';
import { Align, at, type Clip, Clips, component, Mask, type NodeDef, node, type Picture, type Place, Sprite } from '../../../engine';
import { clip } from '../../../sound/clip';
import * as fx from '../../../sound/effects';
import { foundWord } from '../../../sound/shared';
import { group } from '../scene';

// What levels of ten doors, one behind the other, have in common to look at and to hear.

export const DOOR = { width: 236, height: 330 } as const;
const hidden = { active: false } as const;

/** A door leaf with a frame; what makes it one of its kind lies on it. */
export const leaf = (colour: string, more: string): Picture =>
  drawing(
    DOOR.width,
    DOOR.height,
    box(0, 0, DOOR.width, DOOR.height, 8, shaded(colour, 0.35)) +
      box(10, 10, DOOR.width - 20, DOOR.height - 10, 4, colour) +
      box(10, 10, 10, DOOR.height - 10, 0, lighter(colour, 0.25)) +
      more,
  );

/** A rectangle cut out of a picture. */
const cutOut = (whole: Picture, x: number, y: number, width: number, height: number): Picture => drawing(width, height, inset(whole, -x, -y));

const half = DOOR.height / 2;
const panel = (whole: Picture, place: Place = {}) => picture('panel', whole, place);
/** Doors that may be cut or carried off. */
const soft = (whole: Picture) => [
  panel(whole),
  group(
    'cut',
    hidden,
    picture('lower', cutOut(whole, 0, half, DOOR.width, half), at(0, -half / 2)),
    picture('upper', cutOut(whole, 0, 0, DOOR.width, half), at(0, half / 2)),
  ),
  node(
    'cuteff',
    at(0, 0, { angle: 8, ...hidden }),
    component(Sprite, { picture: drawing(280, 20, line('M10 10H270', '#ffffff', 12) + line('M10 10H270', '#8fe0ff', 5)), fill: 'horizontal' }),
  ),
  picture('hubble', icon('bubbles', 300), hidden),
];

const signOf = (words?: string): NodeDef | undefined =>
  words ? picture('sign', field(34 + words.length * 30, 48, '#fff6e0', 8), at(0, 28), text('words', words, 30)) : undefined;

/** Ten doors in the order in which they open, with what happens to each, and what is written on some. */
export function doorStack(looks: readonly Picture[], signs: Readonly<Record<number, string>>, lock: Picture, crack: Picture, place: Place): NodeDef {
  const whole = looks as readonly [Picture, Picture, Picture, Picture, Picture, Picture, Picture, Picture, Picture, Picture];
  const side = (name: string, x: number) =>
    picture(name, cutOut(whole[2], x, 0, DOOR.width / 2, DOOR.height), at(x ? DOOR.width / 4 : -DOOR.width / 4, 0));
  const shaking = component(Clips, { clips: [{ name: 'lv511_10_door', length: 0.5, tracks: [{ key: 'angle', values: [0, -5, 5, -4, 3, 0] }] }] });
  const bursting = component(Clips, { clips: [{ name: 'lv511_10_blast', length: 0.7, tracks: [{ key: 'scale', values: [0.1, 1, 1.15, 1.1] }] }] });
  const parts: readonly (NodeDef | ReturnType<typeof component<Clips>>)[][] = [
    [panel(whole[0]), picture('lock', lock, at(72, -20))],
    [panel(whole[1]), picture('crack', crack, hidden)],
    [side('left', 0), side('right', DOOR.width / 2)],
    soft(whole[3]),
    [
      node('mask', { ...DOOR }, component(Mask), panel(whole[4])),
      picture('eff', icon('dashing-away', 200), hidden, forever(0.5, { scale: [0.8, 1.1, 0.8], angle: [-8, 8, -8] })),
    ],
    [panel(whole[5])],
    [panel(whole[6])],
    soft(whole[7]),
    [panel(whole[8]), shaking],
    [panel(whole[9]), picture('blast', burstMark(380, '#ff8f3c'), hidden, bursting)],
  ];
  return group(
    'doors',
    { ...place, ...DOOR },
    parts.map((content, i) => node(`door${i}`, {}, ...content, signOf(signs[i]))).reverse(),
    node('rect', { ...DOOR }),
  );
}

/** A leg that can be pulled out like rubber, in the colour of its trousers, on somebody who stands on 0. */
export function longLeg(trousers: Picture, shoe: Picture, place: Place) {
  const leg = picture('leg', trousers, { ...place, anchorY: 1 }, picture('foot', shoe, {}, component(Align, { bottom: -6, mode: 'always' })));
  return { leg, legrect: node('legrect', { x: place.x ?? 0, y: 30, width: 96, height: 110 }) };
}

export const doorSounds = (key: string): Clip[] => [
  foundWord,
  clip(key, fx.lock()),
  clip('lv511_10_broken', fx.smash()),
  clip('lv511_10_dust', fx.sweep()),
  clip('lv511_10_cut', fx.scissors()),
  clip('lv511_10_lsm', fx.bubbles(1.5)),
  clip('lv511_10_fire', fx.fire(1.3)),
  clip('lv511_10_sm', fx.doorShut()),
  clip('lv511_10_bubble', fx.bounce()),
  clip('lv511_10_bomb', fx.thunder()),
];
