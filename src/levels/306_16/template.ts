/*
 * Builds the level's node tree and sound list and hands them, with the controller, to `template`.
 * Each visitor is a stack of layers from `art.ts` with numbered spots on top; `doorstep` sets the
 * three into the house and returns the nodes and props, to which a few of this level's own are
 * added. Spot numbers run from 1 to 13 across the visitors and tie together `visits`, `excuses`
 * and the pictures under `finds`, so a spot added in one place shifts the numbers in the others.
 */
import { layered } from '../../art/figure';
import { labelOf, outlined, picture } from '../../art/nodes';
import { forever } from '../../art/things/moving';
import { Align, at, component, node } from '../../engine';
import { clip } from '../../sound/clip';
import * as fx from '../../sound/effects';
import { spooky } from '../../sound/music/tunes';
import { AUDIOS } from '../toolkit/306/306_Config';
import { voicesOf } from '../toolkit/dialogue/DialogLine';
import { closeUp, faces, layer, speaks, spot } from '../toolkit/families/guards/template';
import { blinking, doorstep, eyelids, leap, lurking } from '../toolkit/families/knocking/template';
import { template } from '../toolkit/frame';
import { hidden } from '../toolkit/scene';
import { LevelCtrl_306_16 } from './306_16_LevelCtrl';
import * as art from './art';
import { aside, excuses, frights, nobody, steps, visits } from './lines';

/** Larger than the peephole, so that one has to look around. */
const near = at(0, 90, { scale: 1.25 });

/**
 * Kept in a constant because the same node goes into the figure and into `offended`, through which
 * the controller brings it out.
 */
const tears = hidden(layer('tears', art.dollsTears()));
/**
 * Later layers lie on top. The tears come after face, mouth and eyelids to hide them all, but
 * before the arms, which stay in view. The spots use the figure's own coordinates: spot 5 at
 * 130,362 lies on the feet, drawn at y 358.
 */
const female = node(
  'female',
  near,
  lurking(),
  layer('shadow', art.phantom().sized(116), [28, 206], forever(4, { x: [0, 8, 0], opacity: [255, 190, 255] })),
  layer('body', art.dollsBody()),
  faces(art.dollsFaces()),
  speaks(art.dollsMouth()),
  layer('blink', eyelids(art.PORCELAIN), undefined, blinking()),
  tears,
  layer('arms', art.dollsArms()),
  spot(1, 100, 164, 50, 54),
  spot(2, 36, 176, 54, 62),
  spot(3, 10, 120, 62, 60),
  spot(4, 212, 306, 62, 62),
  spot(5, 130, 362, 80, 38),
);

const hate = hidden(layer('hate', art.carriersHate()));
/**
 * Numbering goes on from the first visitor, as his `finds` in `visits` are 6 to 9.
 */
const male = node(
  'male',
  near,
  lurking(),
  layer('body', art.carriersBody()),
  faces(art.carriersFaces()),
  speaks(art.carriersMouth()),
  layer('blink', eyelids(art.SALLOW), undefined, blinking()),
  hate,
  layer('arms', art.carriersArms()),
  spot(6, 130, 246, 110, 90),
  spot(7, 130, 172, 80, 34),
  spot(8, 216, 318, 66, 54),
  spot(9, 132, 360, 88, 42),
);

/**
 * No offended look here: this visitor has no farewell, and `offended` ends after two.
 */
const old = node(
  'old',
  near,
  lurking(),
  layer('body', art.cronesBody()),
  faces(art.cronesFaces()),
  speaks(art.cronesMouth()),
  layer('blink', eyelids(art.GREENISH), undefined, blinking()),
  layer('arms', art.cronesArms()),
  layer('pet', art.pet().sized(44), [176, 214], forever(1.6, { y: [0, 9, 0] }, { easing: 'sineInOut' })),
  spot(10, 32, 216, 66, 70),
  spot(11, 112, 92, 130, 84),
  spot(12, 176, 222, 46),
  spot(13, 226, 320, 64, 70),
);

/**
 * Still pictures of the three, flattened from the same parts with the calm face, for the close-ups
 * to cut from. Their coordinates therefore match those of the spots.
 */
const [lady, carrier, crone] = [
  layered(art.dollsBody(), art.dollsFaces()[0], art.dollsArms()),
  layered(art.carriersBody(), art.carriersFaces()[0], art.carriersArms()),
  layered(art.cronesBody(), art.cronesFaces()[0], art.cronesArms()),
];

/**
 * Starts with the instruction for the door; the controller rewrites it as the visits go on.
 */
const title = outlined('titleNode', steps.look, 34, {}, { outlineColor: 0x2a1218 });
/**
 * Given both to `doorstep` and to the controller, so that the excuses start from the same point.
 */
const mouth = { x: 20, y: 264 };

/**
 * The lists under `finds` hold 5, 4 and 4 pictures, in the order of the visitors and of their spot
 * numbers. The rain drops by 1000, one height of the porch, and then starts again unseen. The
 * swing is anchored at its top, so it turns around the ropes' upper end. The first three frights
 * show the visitors in order, the fourth all of them with the mother.
 */
const { nodes, props } = doorstep(
  {
    hall: art.hall(),
    door: [art.door(), { x: 5, y: -112 }],
    open: art.open(),
    knocks: '咚！',
    surface: [art.surface, art.BRASS],
    outside: art.porch(),
    beyond: [picture('swing', art.swing(), at(176, 150, { anchorY: 1 }), forever(3.4, { angle: [-13, 13, -13] }, { easing: 'sineInOut' }))],
    weather: [picture('rain', art.rain(), at(0, 500), forever(1.4, { y: [0, -1000] }))],
    visitors: [female, male, old],
    finds: [
      [
        [closeUp(lady, 98, 166, 48), ''],
        [closeUp(lady, 36, 176, 58), ''],
        [art.phantom(), ''],
        [closeUp(lady, 212, 306, 62), ''],
        [closeUp(lady, 130, 358, 74), ''],
      ],
      [
        [closeUp(carrier, 130, 240, 124), ''],
        [closeUp(carrier, 132, 172, 76), ''],
        [closeUp(carrier, 216, 322, 70), ''],
        [closeUp(carrier, 132, 358, 82), ''],
      ],
      [
        [art.apple(), ''],
        [closeUp(crone, 110, 90, 110), ''],
        [art.pet(), ''],
        [art.mallet(), ''],
      ],
    ],
    shelf: art.shelves(),
    hero: { scared: art.hero('scared'), doubtful: art.hero('suspicious'), shocked: art.hero('shocked'), firm: art.hero('smug') },
    frights: [
      leap(
        'shorn',
        '#c8283c',
        frights[0],
        picture('lady', art.dollUpClose().sized(600), at(40, 80)),
        picture('boy', art.shorn().sized(330), at(-190, -150)),
      ),
      leap(
        'packed',
        '#4f7fc8',
        frights[1],
        picture('carrier', art.carrierUpClose().sized(560), at(0, 120)),
        picture('parcel', art.parcel().sized(380), at(70, -210)),
        picture('boy', art.robbed().sized(280), at(-210, -190)),
      ),
      leap(
        'asleep',
        '#5f9a3c',
        frights[2],
        picture('crone', art.croneUpClose().sized(600), at(0, 110)),
        picture('boy', art.sleeper().sized(440), at(0, -240)),
      ),
      leap(
        'mum',
        '#ff9a3c',
        frights[3],
        art.cowards().map((coward, i) => picture(`coward${i}`, coward.sized(250), at([-262, -130, 250][i] as number, [120, 300, 200][i] as number))),
        picture('mother', art.mum().sized(520), at(40, -10)),
        picture('boy', art.culprit().sized(250), at(-230, -210)),
      ),
    ],
    mouth,
  },
  { ...title, components: [...title.components, component(Align, { top: 190 })] },
);

/**
 * `question` and `farewell` are optional, so missing lines are filtered out before the voices are
 * made. The tip has no clip and is left out. Speakers 4 and 5, the granny and the boy, get voices
 * of their own kind. `offended` follows the order of `visits`, and the knock's name must equal the
 * controller's `knockSound`.
 */
export default template('306_lv_16', LevelCtrl_306_16, {
  sounds: [
    AUDIOS.button,
    AUDIOS.findSpot,
    AUDIOS.jumpScare,
    AUDIOS.doorOpenLock,
    clip('lv306_12_16', fx.knock()),
    clip('lv306_1_2', spooky()),
    ...voicesOf(
      [
        nobody.knocks,
        nobody.sees,
        aside,
        ...visits.flatMap(({ knocks, question, request, refusal, farewell }) =>
          [knocks, question, request, refusal, farewell].filter((line) => !!line),
        ),
        ...excuses,
      ],
      { 4: 'old', 5: 'child' },
    ),
  ],
  nodes,
  props: { ...props, titleNode: labelOf(title), offended: [tears, hate], mouth },
});

export { help } from './help';
