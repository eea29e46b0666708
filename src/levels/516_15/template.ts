/*
 * Lays out the bathroom with the thief behind the glass door, the woman in the tub, the police on
 * their road and both endings. The thief, the woman and the ending are sets of pictures from which
 * the controller picks one by number, so the order of their children is part of the contract.
 * Bubbles and speakers follow the speaker numbers of lines.ts. At the end one sound is exchanged
 * before the level is exported.
 */
import { icon } from '../../art/icon';
import { burstMark, musicMark, stinkMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { card, field } from '../../art/panels';
import { livingRoom } from '../../art/places/home';
import { shadow } from '../../art/shapes';
import { handbag } from '../../art/things/boxes';
import { frontDoor } from '../../art/things/doors';
import { beating, breathing, confettiRain, forever } from '../../art/things/moving';
import { at, component, Mask, node } from '../../engine';
import { Common_scaleForever } from '../../script/common/Common_scaleForever';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { piano } from '../../sound/music/instruments';
import { tune } from '../../sound/music/tune';
import { template } from '../toolkit/frame';
import { answers, choice } from '../toolkit/scene';
import * as art from './art';
import { captionsOf, lines } from './lines';
import { lv516_15_levelCtrl } from './lv516_15_levelCtrl';

/**
 * Puts the origin at the lower edge, so that positions mean the ground and a new scale doesn't
 * lift a figure off it.
 */
const feet = { anchorY: 0 } as const;

const shadowOfHim = { ...feet, scale: 0.82 } as const;
const relieved = art.relieved();
/**
 * For each round the asking shadow and then the relieved one, with the furious one last. The
 * controller counts on this: round index 3 uses children 6 and 7, and the furious shadow is found
 * as the last child, number 20.
 */
const man = choice(
  'man',
  at(0, -205),
  0,
  ...art.asking().flatMap((shown, i) => {
    const [glad, mark] = relieved[i] as (typeof relieved)[number];
    // The mark hangs on the relieved shadow, so it comes and goes with it.
    return [picture(`asks${i}`, shown, shadowOfHim), picture(`relieved${i}`, glad, shadowOfHim, picture('mark', mark, at(100, 340), beating()))];
  }),
  picture(
    'furious',
    art.furious(),
    { ...feet, scale: 0.88 },
    forever(0.2, { x: [-5, 5, -5] }),
    picture('mark', art.alarm(), at(108, 312, { scale: 0.8 })),
  ),
);
/**
 * The mask cuts off whatever reaches beyond the pane, such as a wide load or a mark. The frame
 * stands outside the mask, after the glass, and hides its cut edges.
 */
const door = node(
  'door',
  at(-180, 110),
  node('glass', { width: 260, height: 420 }, component(Mask), picture('light', art.litGlass()), man),
  picture('frame', art.doorFrame()),
);

const bathing = at(180, -100, feet);
/**
 * Marks for the first three rounds only. Later indexes give undefined, and like the null in the
 * second place that simply leaves the mark out.
 */
const foolery = [musicMark(80), null, stinkMark(90)];
/**
 * Children 0 to 2 are listening, thinking and blundering; the fooling of round index p is child 3
 * + p, so the last round shows child 12.
 */
const girl = choice(
  'girl',
  {},
  0,
  picture('listens', art.inBath('scared', 'gasping'), bathing),
  picture('thinks', art.inBath('suspicious', 'thinking'), bathing),
  picture('blunders', art.inBath('shocked', 'gasping'), bathing),
  ...art.fooling().map((shown, i) => picture(`fools${i}`, shown, bathing, foolery[i] && picture('mark', foolery[i], at(-92, 190), beating()))),
);
/**
 * One mouth beside the set rather than in each picture. It comes after her and before the tub in
 * the nodes, so it lies over her face and beneath the rim.
 */
const mouth = picture('mouth', art.speaksInBath(), { ...bathing, active: false });

/**
 * Each right reply moves it 37 to the right, so ten take it from -285 to 85, short of the house at
 * 296. The first text has to say ten streets here, because the controller rewrites it only after a
 * right reply, beginning with nine.
 */
const police = node(
  'police',
  at(-285, 396),
  picture('car', icon('police-car', 58), { scaleX: -1 }, forever(0.4, { y: [0, 4, 0] })),
  text('way', '还有10条街', 30, at(40, 0, { color: 0xffffff, anchorX: 0 })),
);

/**
 * The captions of the first round only fill the buttons at first: before each choice reply()
 * writes them anew, in the order that puts the right reply in its slot.
 */
const answernode = node('answernode', {}, answers(captionsOf(0), -250));
/** Moves past all three replies: it shows where to choose, not what. */
const guide = picture(
  'guide',
  icon('backhand-index-pointing-up', 84),
  at(250, -290),
  component(Common_scaleForever),
  forever(3.5, { y: [0, 0, -96, -96, -192, -192, 0] }),
);

/**
 * Child 0 is the lost ending and child 1 the won one. The controller also fetches "loot",
 * "dooreff", "role1" and "role2" by name. The closed door stands exactly over the open doorway, at
 * the same place and scale, so hiding "dooreff" is enough to open it.
 */
const end = node(
  'end',
  { active: false },
  node(
    'lost',
    {},
    picture('flat', livingRoom('night', false)),
    node(
      'loot',
      at(0, -430),
      picture('shadow', shadow(240)),
      picture('thief', art.mover(), { ...feet, scale: 1.1 }, breathing()),
      picture('girl', art.inBath('crying', 'cheering'), at(0, 445, feet)),
      picture('tub', art.tub(), at(0, 350, feet)),
      picture('duck', art.duck(), at(-146, 500, { scaleX: -1 })),
    ),
    picture('note', card(250, 100), at(-215, -330, { angle: -6 }), text('words', '已搬空，谢谢惠顾', 28, {}, { maxWidth: 220 })),
  ),
  node(
    'won',
    {},
    picture('hall', art.hall()),
    picture('doorway', art.doorway(), at(-110, -110, { ...feet, scale: 1.1 })),
    node(
      'dooreff',
      at(-110, -110),
      picture('closed', frontDoor(), { ...feet, scale: 1.1 }, forever(0.25, { x: [0, 5, -5, 0] })),
      picture('bang', burstMark(130), at(0, 240), beating()),
      outlined('knocks', '咚咚咚！', 50, at(0, 150, { angle: -8 }), {}),
    ),
    picture('role1', art.withLoot(), at(170, -400, { ...feet, scale: 1.2 }), breathing()),
    node(
      'role2',
      at(0, -410),
      picture('girl', art.winner(), at(-215, 0, { ...feet, scale: 1.1 })),
      picture('thief', art.arrested(), at(20, -20, { ...feet, scale: 1.1 })),
      picture('officer', art.officer(), at(210, 0, { ...feet, scale: 1.15 })),
    ),
    ...confettiRain(),
  ),
);

/**
 * The tub follows the woman and her mouth in the nodes, and so hides her lower edge. Only speaker
 * 0, the woman, has a mouth here.
 */
const level = template('516_lv_15', lv516_15_levelCtrl, {
  lines,
  bubbles: [at(185, 145, { width: 350 }), at(-175, 205, { width: 390 }), at(-90, 200, { width: 330 })],
  speakers: ['woman', 'man', 'man'],
  mouths: [mouth],
  sounds: [clip('lv516_15_door', fx.knock(1))],
  later: [end],
  nodes: [
    picture('room', art.bathroom()),
    door,
    girl,
    mouth,
    picture('tub', art.tub(), at(180, -190, { ...feet, scale: 0.9 })),
    picture('duck', art.duck(), at(58, -45, { scaleX: -0.8, scaleY: 0.8 }), forever(1.6, { angle: [-8, 8, -8] }), component(Alive)),
    // She has just come home from work.
    picture('bag', handbag('#8a5a3c').fitted(96), at(-282, -166), component(Alive)),
    picture('shoe', icon('high-heeled-shoe', 62), at(-196, -176), component(Alive)),
    picture('otherShoe', icon('high-heeled-shoe', 62), at(-126, -192, { angle: -96 }), component(Alive)),
    picture('road', field(660, 54, '#3a4668'), at(0, 396)),
    picture('home', icon('house', 56), at(296, 398)),
    police,
    answernode,
    guide,
    end,
  ],
  props: { man, girl, answernode, guide, police, end },
});

/** Her phone plays this in place of a voice. */
const cartoon = clip('lv516_15_1_2', tune({ tempo: 200, chords: 'C', parts: [{ play: piano, notes: 'G5 E5 G5 E5 C5 D5 E5 C5' }] }));

/**
 * The name must equal the clip of round 1, reply 2 in lines.ts. The map replaces a sound and adds
 * none, so with another name the cartoon would silently drop out.
 */
export default { ...level, sounds: level.sounds.map((sound) => (sound.name === cartoon.name ? cartoon : sound)) };

export { help } from './help';
