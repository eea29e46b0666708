/*
 * Builds the scene as a tree of nodes and connects it to the code that plays it. One
 * StateNodeSys_316 is shared by Ani_316_4, which sets the states and shows them, and
 * LevelCtrl_316_4, which waits for them; props hands the parts to the controller under the names
 * of its fields. Ani_316_4 finds looks, hands and effects by node name, so a name changed here has
 * to be changed there. The numbers in girl_3, aunt_4, hp_1 and hp_2 are those of Who.
 */
import { icon } from '../../art/icon';
import { brokenHeartMark } from '../../art/marks';
import { outlined, picture, text } from '../../art/nodes';
import { push } from '../../art/panels';
import type { Mood, Person, PoseName } from '../../art/people';
import { pointer } from '../../art/pointer';
import { heart, nameTag } from '../../art/shapes';
import { confettiRain, forever, once } from '../../art/things/moving';
import { at, component, type NodeDef, node, type Picture, type Place, Sprite } from '../../engine';
import { Alive } from '../../script/common/signs';
import { clip } from '../../sound/clip';
import { giggle, laugh } from '../../sound/effects';
import { StateCom_316 } from '../toolkit/316/com/316_SpotCom';
import { AudioConfig_316 } from '../toolkit/316/config/316_AudioConfig';
import { AnswerSys_316 } from '../toolkit/316/sys/316_AnswerSys';
import { DialogSys_316 } from '../toolkit/316/sys/316_DialogSys';
import { StateNodeSys_316 } from '../toolkit/316/sys/316_StateNodeSys';
import { Guide_316 } from '../toolkit/316/utils/316_Guide';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { dialogBubble } from '../toolkit/dialogue/dialogBubble';
import { template } from '../toolkit/frame';
import { Ani_316_4 } from './316_4_Ani';
import { LevelCtrl_316_4 } from './316_4_LevelCtrl';
import * as art from './art';
import { AUNT, NIECE, spoken } from './lines';

/** How wide the two are drawn. */
const WIDTH = 232;

const hidden = { active: false } as const;
/**
 * With the origin at the bottom, scaling works upwards: a figure keeps its feet in place, and a
 * bar of hearts sinks from the top.
 */
const feet = { anchorY: 0 } as const;
/**
 * Each layer of a person gets the same width and origin, so mouth, cheeks and soot land on the
 * figure without offsets.
 */
const standing = (name: string, shown: Picture, place: Place = {}, ...more: NodeDef[]): NodeDef =>
  picture(name, shown.sized(WIDTH), { ...feet, ...place }, ...more);
/**
 * Hidden by default. Only idle passes an empty place, so it is the look that shows at first; later
 * Ani_316_4 switches one on and the others off.
 */
const look = (name: string, who: Person, mood: Mood, pose: PoseName, place: Place = hidden, ...more: NodeDef[]): NodeDef =>
  standing(name, who.whole(mood, pose), place, ...more);

const echo = picture('echo_effect', art.echoes(), at(194, 12, hidden), forever(0.5, { scale: [1, 1.2, 1] }));
/**
 * hand_1 turns near its lower end, where the sleeve begins, and hand_2 at its left end; with a
 * central anchor the arms would spin around their middle. The slap effect sits inside angry and
 * disappears with that look.
 */
const girl = node(
  'girl_3',
  at(-186, -198, { width: 150, height: 280, anchorY: 0 }),
  component(StateCom_316),
  component(Alive),
  look('idle', art.niece, 'calm', 'standing', {}),
  look('angry', art.niece, 'hurt', 'standing', hidden, picture('slap_effect_1', art.smack(), at(30, 190, hidden))),
  look('end', art.niece.with({ extras: ['bump'] }), 'dizzy', 'standing'),
  look('laugh', art.niece, 'happy', 'pointingRight'),
  standing('mouth', art.niece.mouth(), hidden),
  standing('blush', art.redCheeks(), hidden),
  picture('hand_1', art.envelopeHand(), at(104, 92, { ...hidden, anchorY: 0.06 })),
  picture('hand_2', art.mothersHand(), at(-176, 318, { ...hidden, anchorX: 0 }), echo, outlined('whose', '亲妈', 30, at(46, -36))),
);

/**
 * Lasts one second, as long as fume waits after starting it before her colour fades back.
 */
const fuming = once(1, { scale: [0.3, 1.2, 0.9, 1.2, 0.9, 1.2] }, { name: 'angry_effect' });
/**
 * In layers, so that the head can change alone when she blinks. The blink flips both heads, so
 * just one of them may start visible, or she would show two at once and then none.
 */
const sooty = standing(
  'end',
  art.sooty.body(),
  hidden,
  standing('eye_open', art.sooty.head('shocked')),
  standing('eye_close', art.sooty.head('sleeping'), hidden),
  standing('soot', art.soot()),
  standing('arms', art.sooty.arms()),
);
/**
 * The three clouds of dust take 2, 2.5 and 3 seconds, so they do not rise in step.
 */
const aunt = node(
  'aunt_4',
  at(186, -198, { width: 150, height: 280, anchorY: 0 }),
  component(StateCom_316),
  component(Alive),
  look('idle', art.aunt, 'smug', 'handsOnHips', {}),
  look('angry', art.aunt, 'furious', 'handsOnHips'),
  sooty,
  look('laugh', art.aunt, 'happy', 'pointingLeft'),
  standing('mouth', art.aunt.mouth(), hidden),
  node(
    'angry_effect',
    at(0, 214, hidden),
    fuming,
    picture('right', art.steam(), at(120, 10, { angle: 14 })),
    picture('left', art.steam(), at(-120, 10, { angle: -14, scaleX: -1 })),
  ),
  node(
    'dust',
    hidden,
    [-70, 64, 0].map((x, i) =>
      picture(`smoke${i}`, art.smoke(), at(x, 300), forever(2 + i * 0.5, { y: [0, 90], opacity: [230, 0], scale: [0.5, 1.2] })),
    ),
  ),
);

/** Hearts in number, and how full that is. */
function hp(id: number, x: number, name: string, colour: string): NodeDef {
  // Puts the bar on the outer side: for x -158 it stands 66 further left, for 158 as much further
  // right.
  const side = Math.sign(x);
  // When this clip ends after the collision, Ani_316_4 hides both bangs and sends the hearts home.
  const bang = once(0.6, { opacity: [255, 255, 0] }, { name: 'bang' });
  return node(
    `hp_${id}`,
    at(x, 398),
    component(StateCom_316),
    picture('gauge', art.gauge(), at(side * 66, 0)),
    picture('progress', art.heat(colour), at(side * 66, -39, feet)),
    picture('tag', nameTag(76, 32), at(0, -58), text('name', name, 22, at(0, 2))),
    picture('broken', brokenHeartMark(104), hidden),
    picture('heart', heart(96), {}, outlined('num', '7', 44, at(0, 4))),
    picture('bang', icon('collision', 120), hidden, bang),
  );
}

/**
 * From the top down, since LevelCtrl_316_4 reads these as places 1 to 3. They are 62 apart and a
 * button is 88 * 2 / 3, about 59, high, which leaves some 3 between them.
 */
const rows = [-334, -396, -458];
/**
 * The number is that of the answer in lines, not of its place on the screen.
 */
const answers = rows.map((y, i) =>
  picture(`answer${i}`, push('white', 960, 88), at(0, y, { scale: 2 / 3 }), text('lbl', '', 42, at(0, 6), { maxWidth: 900 })),
);
const caption = outlined('question', '选择正确答案怼她！', 34, at(0, -280));

const state = component(StateNodeSys_316);
const dialog = component(DialogSys_316);
const question = component(AnswerSys_316, {
  question: caption,
  answer: answers,
  aniSpeed: { x: 0.25, y: 0.15 },
  showEasing: 'quadOut',
});

const eating = (mood: Mood): Picture => art.nephew.whole(mood, 'holding').sized(170);
const busy = eating('calm');
const eater = component(Sprite, { picture: busy });
const ani = component(Ani_316_4, {
  stateSys: state,
  eater,
  busy,
  gasping: eating('shocked'),
  amused: eating('happy'),
});

/**
 * Beside the top row. It is shown at the first remark, whose right answer has place 1; with
 * another sort there, the finger would point at a wrong one.
 */
const guide = pointer('guide', at(252, -340, hidden), 90, component(Guide_316));
const party = node('party', hidden, confettiRain());

/**
 * lv316_4_35 and lv316_4_36 are the laughs that Ani_316_4 plays; no line in lines uses these two
 * numbers. The aunt's bubble does not hide by itself, so her remark can still be read while an
 * answer is chosen.
 */
export default template('316_lv_4', LevelCtrl_316_4, {
  sounds: [
    ...Object.values(AudioConfig_316),
    ...voicesOf(spoken, { 1: 'woman' }),
    clip('lv316_4_35', giggle(1.2)),
    clip('lv316_4_36', laugh(1.6, 330)),
  ],
  later: [party],
  nodes: [
    dialog,
    state,
    question,
    ani,
    picture('room', art.diningRoom()),
    [-228, 228].map((x, i) => picture(`lantern${i}`, art.lamp(), at(x, 330, { anchorY: 1 }), forever(3 + i, { angle: [-3, 3, -3] }))),
    node('eater', at(0, -164, feet), eater),
    picture('melon', icon('watermelon', 62), at(0, -92)),
    girl,
    aunt,
    picture('table', art.feast(), at(0, -206)),
    outlined('rounds', '七句定输赢', 34, at(0, 398)),
    hp(1, -158, '侄女', '#3fa897'),
    hp(2, 158, '姑妈', '#c64f9a'),
    caption,
    node('answers', {}, answers),
    guide,
    party,
    dialogBubble(AUNT, at(170, 152, { width: 340 }), { autoHide: false }),
    dialogBubble(NIECE, at(-150, 170, { width: 340 })),
  ],
  props: { input: null, question, state, dialog, ani, guide, party },
});

export { help } from './help';
