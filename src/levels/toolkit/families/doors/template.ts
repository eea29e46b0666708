import { box, drawing, inset, line } from '../../../../art/drawing';
import { icon } from '../../../../art/icon';
import { burstMark } from '../../../../art/marks';
import { picture, text } from '../../../../art/nodes';
import { lighter, shaded } from '../../../../art/palette';
import { field } from '../../../../art/panels';
import { bubble } from '../../../../art/shapes';
import { beating, forever, once } from '../../../../art/things/moving';
import { Align, at, type Clip, type Clips, component, Mask, type NodeDef, node, type Picture, type Place, Sprite } from '../../../../engine';
import { clip } from '../../../../sound/clip';
import * as fx from '../../../../sound/effects';
import { foundWord } from '../../../../sound/shared';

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
  node(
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

export interface Doors {
  readonly looks: readonly Picture[];
  /** What is written on some of them. */
  readonly signs: Readonly<Record<number, string>>;
  readonly lock: Picture;
  readonly crack: Picture;
  readonly key: Picture;
  /** Called from behind them at a wrong try. */
  readonly taunt: string;
}

/** Where they stand. */
const DOORS = at(-20, 100);

/** Ten doors in the order in which they open, with what happens to each. */
function doorStack({ looks, signs, lock, crack }: Doors): NodeDef {
  const whole = looks as readonly [Picture, Picture, Picture, Picture, Picture, Picture, Picture, Picture, Picture, Picture];
  const side = (name: string, x: number) =>
    picture(name, cutOut(whole[2], x, 0, DOOR.width / 2, DOOR.height), at(x ? DOOR.width / 4 : -DOOR.width / 4, 0));
  const shaking = once(0.5, { angle: [0, -5, 5, -4, 3, 0] }, { name: 'lv511_10_door' });
  const bursting = once(0.7, { scale: [0.1, 1, 1.15, 1.1] }, { name: 'lv511_10_blast' });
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
  return node(
    'doors',
    { ...DOORS, ...DOOR },
    parts.map((content, i) => node(`door${i}`, {}, ...content, signOf(signs[i]))).reverse(),
    node('rect', { ...DOOR }),
  );
}

/** The doors with all that comes up to work on them. */
export function tenDoors(all: Doors) {
  const tool = (name: string, shown: Picture, x: number, y: number, angle = 0) => picture(name, shown, at(x, y, { angle, ...hidden }));
  const parts = {
    doors: doorStack(all),
    doorrect: node('doorrect', { ...DOORS, width: 170, height: 240 }),
    key: tool('key', all.key, 90, 76),
    hammer: tool('hammer', icon('hammer', 150), 70, 130, -45),
    broom: tool('broom', icon('broom', 170), -90, 100),
    fire: picture('fire', icon('fire', 260), at(-20, 60, hidden), forever(0.3, { scaleY: [1, 1.08, 1], scaleX: [1, 0.96, 1] })),
    taunt: picture('taunt', bubble(230, 92), at(-60, 300, hidden), text('words', all.taunt, 32, at(0, 10))),
  };
  return { nodes: Object.values(parts), props: parts };
}

/** A hint that there is something behind the curtain. */
const fuse = (): Picture => drawing(70, 100, line('M10 0Q0 46 26 62T48 84', '#e8d3a4', 6) + inset(icon('sparkles', 40), 28, 60));

/** On the left: a curtain before a lamp before a bomb, whose fuse sticks out below. */
export function hidingPlace(back: Picture, drape: Picture, light: Picture) {
  const place = at(-272, 62);
  const bomb = picture('bomb', icon('bomb', 78), at(-272, 42, hidden));
  const lamp = picture('lamp', light, at(-272, 48), picture('fuse', fuse(), at(30, -120), beating()), node('TouchNode', { width: 120, height: 140 }));
  const rolled = component(Sprite, { picture: drape, fill: 'vertical', fillStart: 1, fillRange: -1 });
  const curtain = node('curtain', { ...place, width: 150, height: 250 }, rolled);
  return { nodes: [picture('back', back, place), bomb, lamp, curtain], bomb, props: { curtain, lamp } };
}

/** A leg that can be pulled out like rubber, in the colour of its trousers, on somebody who stands on 0. All of him is its handle. */
export function longLeg(trousers: Picture, shoe: Picture, place: Place) {
  const leg = picture('leg', trousers, { ...place, anchorY: 1 }, picture('foot', shoe, {}, component(Align, { bottom: -6, mode: 'always' })));
  return { leg, legrect: node('legrect', { y: 110, width: 130, height: 220 }) };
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
