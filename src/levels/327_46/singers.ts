/*
 * Makes the people on the stage as sets of complete pictures, which clips switch on and off like
 * the pages of a flip book. frames turns named pictures into nodes, and acts turns short
 * descriptions into clips that switch those very nodes by name and move the whole singer. The
 * functions ending in "In" join both under one node. The nodes of the two rivals are built once,
 * on load, while helper builds new ones at each call.
 */
import { drawing, each, inset, line, oval, scattered } from '../../art/drawing';
import { icon } from '../../art/icon';
import { picture } from '../../art/nodes';
import { type Mood, type Person, type Pose, person } from '../../art/people';
import { flames } from '../../art/things/fire';
import { forever } from '../../art/things/moving';
import { at, Clips, component, type NodeDef, node, type Picture, type Place, type TrackKey } from '../../engine';
import { Alive } from '../../script/common/signs';
import { choice } from '../toolkit/scene';
import { oxygen, signalArrow, suonaHorn, withThing } from './art';

const ours = person({
  woman: true,
  hair: 'fringe',
  rearHair: 'longWavy',
  hairColour: '#5a3424',
  clothes: 'gown',
  colour: '#22b8b0',
  second: '#ffe27a',
});
const rival = person({
  woman: true,
  hair: 'bun',
  hairColour: '#2b1c3a',
  clothes: 'gown',
  colour: '#6a3fb0',
  second: '#ffd23e',
  extras: ['earrings'],
  necklace: ['pearls', '#ffffff'],
});
const herdsman = person({ hair: 'crop', skin: '#f0bd94', clothes: 'fur', colour: '#8a5a34', hat: 'straw', beard: 'chin' });
const beauty = person({
  woman: true,
  hair: 'swept',
  rearHair: 'longWavy',
  hairColour: '#f0c060',
  clothes: 'wedding',
  colour: '#ffd0e4',
  extras: ['earrings'],
});
const fan = person({ woman: true, hair: 'fringe', rearHair: 'pigtails', hairColour: '#ff8fc0', clothes: 'hoodie', colour: '#ff8fc0' });
const tenor = person({ hair: 'slick', belly: true, clothes: 'tuxedo', colour: '#4a3a50', second: '#e8505b', beard: 'moustacheTwirl' });

const mic = icon('microphone', 78);
const atMouth: Pose = { left: 'hip', right: 'chin' };
/**
 * Only the left arm differs from atMouth. The right hand has to stay at the chin, because singing
 * draws the microphone at one fixed point.
 */
const reaching: Pose = { left: 'aside', right: 'chin' };
/**
 * The microphone's middle goes to (154, 206) on the figure's canvas; with no size given it keeps
 * its own width of 78.
 */
const singing = (who: Person, mood: Mood, pose: Pose): Picture => withThing(who.whole(mood, pose), mic, 154, 206);

/** What is left of somebody after lightning: her hair on end, soot and smoke. */
const charred = (who: Person, thing?: Picture): Picture => {
  // rearHair is cleared too, or long hair would still hang down behind the spikes.
  const { width, height, svg } = who
    .with({ hair: 'spiky', rearHair: null })
    .whole('dizzy', thing ? { left: 'up', right: 'aside' } : { left: 'aside', right: 'up' }, thing);
  // Each entry is x, y and half the width; [92, 150, 13] gives an oval reaching 13 sideways and
  // 9.1 up and down. The places are fixed to the canvas of a whole figure.
  const soot = each(
    [
      [92, 150, 13],
      [166, 172, 15],
      [136, 96, 11],
      [112, 236, 16],
      [150, 290, 20],
    ],
    ([x, y, size]) => oval(x, y, size, size * 0.7, '#2b2230', 'opacity=".55"'),
  );
  // Three wisps in one path. T mirrors the control point before it, so the second bend of each
  // swings the other way.
  const smoke = line('M96 40Q84 26 96 14T96 0M132 30Q120 18 132 6M168 40Q156 26 168 14T168 0', '#8d8494', 7, 'opacity=".8"');
  return drawing(width, height, svg + soot + smoke);
};

/** After a whole pepper. */
const fiery = ((who: Picture): Picture =>
  drawing(who.width, who.height, `${who.svg}<g transform="rotate(82 146 176)">${inset(flames(), 104, 72, 84)}</g>`))(
  ours.with({ extras: ['redCheeks'] }).whole('shocked', { left: 'heart', right: 'heart' }),
);

/**
 * A clip in brief. It lasts beat times the number of figures: a beat of 0.45 with two figures
 * takes 0.9 seconds.
 */
interface Act {
  /** Seconds for each figure. */
  readonly beat: number;
  /**
   * Names of pictures, and nothing checks them: one that matches no picture leaves the singer
   * unseen for that beat.
   */
  readonly figures: readonly string[];
  readonly loop?: boolean;
  /** How the whole singer moves meanwhile. */
  readonly ways?: Partial<Record<TrackKey, readonly number[]>>;
}

/**
 * Goes into each clip beneath its own ways, so that a clip which doesn't move some property puts
 * it back to rest instead of keeping what the last clip left. Opacity isn't among them.
 */
const atRest = { x: [0], y: [0], angle: [0], scaleY: [1] } satisfies Partial<Record<TrackKey, readonly number[]>>;
/**
 * No progress towards the next key, so a picture switches at once. For sing, sing1 gets [1, 0, 0]
 * and sing2 [0, 1, 1]; the repeated last figure gives sing2 its full beat.
 */
const held = () => 0;

/** The clips of somebody who is a set of pictures: those called like a figure show in its time. */
const acts = (pictures: readonly NodeDef[], clips: Readonly<Record<string, Act>>, playOnLoad = 'idle') =>
  component(Clips, {
    playOnLoad: true,
    defaultClip: playOnLoad,
    clips: Object.entries(clips).map(([name, { beat, figures, loop = false, ways }]) => ({
      name,
      loop,
      length: beat * figures.length,
      tracks: [
        ...pictures.map((node) => ({
          key: 'active' as const,
          values: [...figures, figures.at(-1)].map((figure) => Number(figure === node.name)),
          easing: held,
          node,
        })),
        ...Object.entries({ ...atRest, ...ways }).map(([key, values]) => ({ key: key as TrackKey, values })),
      ],
    })),
  });

/** The first shows. Some bring things of their own. */
const frames = (pictures: Readonly<Record<string, Picture>>, own: Readonly<Record<string, NodeDef[]>> = {}): NodeDef[] =>
  Object.entries(pictures).map(([name, shown], i) => picture(name, shown, { active: i === 0 }, own[name]));

/** From the bunch in her hand over the whole stage. */
const petals = (): NodeDef[] =>
  scattered(9, 3).map((chance, i) =>
    picture(
      `petal${i}`,
      i % 2 ? icon('cherry-blossom', 34) : icon('hibiscus', 34),
      at(0, 120),
      forever(1.2, { x: [0, -180 + i * 62], y: [0, 70 + chance * 70, -120 + chance * 60], angle: [0, 300] }),
    ),
  );
/**
 * Height stays at 0 between the first two keys, then climbs by 460 as the arrow fades. A round
 * takes 1, the same as use_arrow with its single beat.
 */
const shot = (): NodeDef =>
  picture('shot', signalArrow(), at(84, 20, { angle: 36 + 20 }), forever(1, { x: [0, 30], y: [0, 0, 460], opacity: [255, 255, 0] }));

/**
 * Like the other looping ways, these values end where they begin, so the repeat doesn't jerk.
 */
const idle: Act = { beat: 1.2, figures: ['idle'], loop: true, ways: { scaleY: [1, 1.015, 1] } };
const sing: Act = { beat: 0.45, figures: ['sing1', 'sing2'], loop: true, ways: { y: [0, 8, 0, 8, 0], angle: [-2, 2, -2] } };
const thunder: Act = { beat: 0.9, figures: ['charred'], ways: { x: [-8, 8, -8, 8, -8, 8, 0] } };
/**
 * Borrows sing2, so whoever uses this clip needs that picture as well as win.
 */
const win: Act = { beat: 0.4, figures: ['win', 'sing2'], loop: true, ways: { y: [0, 24, 0, 10, 0] } };
const lose: Act = { beat: 1, figures: ['lose'], loop: true };

/**
 * idle comes first because frames shows the first entry until a clip takes over. withThing takes a
 * middle and a width: the oxygen, 80 by 96, is scaled by 0.95 to 76 by 91.2 and starts at (92,
 * 216.4). petals is called once for each picture, so that no node has two parents.
 */
const adult = frames(
  {
    idle: singing(ours, 'calm', atMouth),
    sing1: singing(ours, 'delighted', atMouth),
    sing2: singing(ours, 'happy', reaching),
    charred: charred(ours),
    breathes: withThing(ours.whole('delighted', { left: 'front', right: 'front' }), oxygen(), 130, 262, 76),
    spitsFire: fiery,
    blows: withThing(ours.whole('angry', { left: 'carry', right: 'carry' }), suonaHorn(), 182, 194, 124),
    petals1: ours.whole('happy', { left: 'up', right: 'aside' }, icon('bouquet', 74)),
    petals2: ours.whole('delighted', { left: 'aside', right: 'up' }, icon('bouquet', 74)),
    aims: ours.whole('angry', 'pointingUp'),
    win: ours.whole('delighted', 'cheering'),
    lose: ours.whole('crying', 'standing'),
    phones: ours.whole('talking', 'phoning', icon('mobile-phone', 60)),
  },
  { petals1: petals(), petals2: petals(), aims: [shot()] },
);
const young = ours.with({ age: 'child', rearHair: 'pigtails', clothes: 'romper', colour: '#22b8b0' });
/**
 * The names repeat those of the adult, so idle and sing switch the pictures of both groups alike,
 * and which group is active decides who is seen. Clips with other figures need the adult.
 */
const child = frames({
  idle: young.whole('shocked', 'shrugging'),
  sing1: young.whole('happy', 'dancing1'),
  sing2: young.whole('delighted', 'dancing2'),
});

/** Ours. */
export const zorbitIn = (place: Place): NodeDef =>
  node(
    'zorbit',
    place,
    acts([...adult, ...child], {
      idle,
      sing,
      thunder,
      use_oxygen: { beat: 2.2, figures: ['breathes'], ways: { scaleY: [1, 1.05, 1, 1.05, 1] } },
      use_blade: { beat: 1.8, figures: ['spitsFire'], ways: { x: [0, -6, 6, -6, 6, 0] } },
      use_suona: { beat: 0.9, figures: ['blows', 'blows'], ways: { angle: [0, -6, 6, -6, 6, 0] } },
      use_flower: { beat: 0.4, figures: ['petals1', 'petals2', 'petals1'], ways: { y: [0, 20, 0, 20, 0, 20, 0] } },
      use_phone: { beat: 1.6, figures: ['phones'] },
      use_arrow: { beat: 1, figures: ['aims'], ways: { y: [0, -8, 12, 0] } },
      win,
      lose,
    }),
    node('adult', {}, adult),
    node('child', { active: false }, child),
  );

/**
 * The same array gives quellixIn its children and its clip tracks; tracks point at the node
 * objects themselves, so copies would not be switched.
 */
const rivals = frames({
  idle: singing(rival, 'smug', atMouth),
  sing1: singing(rival, 'delighted', atMouth),
  sing2: singing(rival, 'happy', reaching),
  charred: charred(rival),
  win: rival.whole('smug', 'cheering'),
  lose: charred(rival, icon('white-flag', 84)),
});
/** The rival. */
export const quellixIn = (place: Place, ...more: NodeDef[]): NodeDef =>
  node('quellix', place, acts(rivals, { idle, sing, thunder, win, lose }), rivals, more);

/** Somebody who comes to the middle of the stage, and leaves again. */
function helper(name: string, place: Place, pictures: Readonly<Record<'idle' | 'sing1' | 'sing2', Picture>>, ...more: NodeDef[]): NodeDef {
  const own = frames(pictures);
  // These clips may use only the three figures every helper has. comes takes 0.5 seconds and ends
  // opaque, while hide ends at opacity 0. Neither idle nor sing touches opacity, so after hide
  // only comes brings the helper back into view.
  const clips: Readonly<Record<string, Act>> = {
    comes: { beat: 0.1, figures: ['idle', 'sing1', 'idle', 'sing1', 'idle'], ways: { y: [-40, 20, 0], opacity: [0, 255, 255] } },
    idle,
    sing,
    hide: { beat: 0.5, figures: ['idle'], ways: { y: [0, 16, -60], opacity: [255, 255, 0] } },
  };
  // Inactive at first, and with comes instead of idle as the clip that plays on load.
  return node(name, { ...place, active: false }, acts(own, clips, 'comes'), own, more);
}

/** Sings as high as he lives. */
export const wimblyIn = (place: Place): NodeDef =>
  helper('wimbly', place, {
    idle: singing(herdsman, 'happy', atMouth),
    sing1: singing(herdsman, 'delighted', atMouth),
    sing2: singing(herdsman, 'happy', reaching),
  });
/** Need not sing. */
export const ostrelIn = (place: Place, ...more: NodeDef[]): NodeDef =>
  helper(
    'ostrel',
    place,
    { idle: beauty.whole('winking', 'handsOnHips'), sing1: beauty.whole('kissing', 'waving'), sing2: beauty.whole('winking', 'handsOnHips') },
    ...more,
  );
/** The first of many. */
export const fandroIn = (place: Place, ...more: NodeDef[]): NodeDef =>
  helper(
    'fandro',
    place,
    { idle: fan.whole('happy', 'cheering'), sing1: fan.whole('delighted', 'cheering'), sing2: fan.whole('happy', 'waving') },
    ...more,
  );

/** Waits for his turn, and sleeps. */
export const waiting = (place: Place, asleep: NodeDef, awake: NodeDef): NodeDef =>
  choice(
    'waiting',
    place,
    0,
    picture('asleep', tenor.whole('sleeping'), {}, component(Alive), asleep),
    picture('awake', tenor.whole('delighted', 'pointingUp'), {}, awake),
  );
