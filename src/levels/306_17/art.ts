/*
 * Draws the level's artwork in code: the flat and its door, the corridor, the phone and camera
 * scenes, the girl, three disguised visitors and the endings. Shape helpers return markup that is
 * joined with plus signs, so whatever comes later is painted on top, and `drawing` or `layered`
 * turns the result into a picture. A visitor comes apart into body, a pair of faces, mouth and
 * arms, which the template stacks and swaps one by one. The disguises are markup constants shared
 * between these parts, so a beard or wig sits in the same place wherever it is reused.
 */
import { box, dot, drawing, each, inset, line, moved, oval, shape } from '../../art/drawing';
import { layered, onHead } from '../../art/figure';
import { icon } from '../../art/icon';
import { darker, lighter } from '../../art/palette';
import { type Mood, type PoseName, person } from '../../art/people';
import { hairOf } from '../../art/people/hair';
import { toonPart } from '../../art/people/toon';
import { hung, PLACE, room, scenery, stood } from '../../art/places';
import { carton, giftBox } from '../../art/things/boxes';
import { rope } from '../../art/things/household';
import { fortune, frame } from '../../art/things/wall';
import type { Picture } from '../../engine';

/**
 * Backgrounds that fill the stage are measured with these, while many details on top of them stand
 * at fixed coordinates and do not follow a change of size.
 */
const { width, height } = PLACE;
const WALL = '#a9bbb9';
const STEEL = '#5f7278';
/**
 * Exported because the template also hands it to the doorstep together with `surface`.
 */
export const CHROME = '#c3d0d2';
const LED = '#4dff9a';

// --- the flat --------------------------------------------------------------------------------------------------------

const coats = drawing(
  150,
  230,
  box(0, 0, 150, 16, 6, '#6b7f84') +
    each([22, 75, 128], (x) => line(`M${x} 14V30`, CHROME, 7)) +
    shape('M2 36Q22 22 44 36L50 150Q22 160 -2 150Z', '#ff8f7a') +
    line('M22 34V152', '#d8705c', 4) +
    shape('M58 36L92 36L100 96Q76 104 50 96Z', '#ffd05c') +
    line('M62 36Q74 70 90 36', '#d9a83a', 5) +
    shape('M112 34H144L150 190L106 190Z', '#4f8fa8'),
);
/**
 * The five leaf positions repeat the end points of the five stems in the path above, so a stem
 * that is moved needs its leaf moved too. Each leaf turns about its own centre, which keeps it on
 * the tip.
 */
const plant = drawing(
  120,
  200,
  line('M60 130Q50 70 20 50M60 130Q66 60 96 36M60 130Q60 60 56 14M60 130Q30 110 8 104M60 130Q90 110 114 92', '#3f8f6a', 9) +
    each(
      [
        [20, 50],
        [96, 36],
        [56, 14],
        [8, 104],
        [114, 92],
      ],
      ([x, y]) => oval(x, y, 17, 11, '#5fb88a', `transform="rotate(-40 ${x} ${y})"`),
    ) +
    shape('M26 126H94L84 198H36Z', '#f4f6f4') +
    box(20, 118, 80, 16, 6, '#ffffff'),
);
/**
 * The small screen and the second button share the LED colour with the door's keypad, so both
 * change together.
 */
const panel = drawing(
  74,
  110,
  box(0, 0, 74, 110, 12, '#2b383c') +
    box(9, 9, 56, 50, 5, '#123a28') +
    line('M17 24H57M17 36H48', LED, 5) +
    dot(22, 82, 9, '#ff8f7a') +
    dot(52, 82, 9, LED),
);

/**
 * The mat at the bottom is two ovals: the dark, larger one has to come before the light one, so
 * that 20 units of it show at either side as a rim (170 against 150).
 */
export const hall = (): Picture =>
  room({
    wall: WALL,
    floor: '#7d8f90',
    paper: 'plain',
    ground: 'tiles',
    skirting: '#dfe8e6',
    near: [
      box(0, 250, width, 14, 0, lighter(WALL, 0.35)),
      hung(coats, -258, 200),
      hung(panel, 226, 110),
      hung(frame(icon('cat-with-wry-smile', 80), 110, 120, '#ffffff'), 262, 268),
      stood(plant, 296, 0.9, -128),
      stood(carton(), 214, 0.42, -150),
      stood(giftBox('#ff8f7a', '#ffffff'), 214, 0.36, -92),
      oval(365, 1000, 170, 24, '#5f7278'),
      oval(365, 998, 150, 18, '#8fa8a6'),
    ],
  });

/** With a lock that is cleverer than most visitors. */
export const door = (): Picture =>
  drawing(
    310,
    450,
    box(0, 0, 310, 450, 10, '#3d4b50') +
      box(18, 18, 274, 432, 4, STEEL) +
      box(42, 42, 226, 84, 6, lighter(STEEL, 0.12)) +
      box(42, 270, 226, 150, 6, lighter(STEEL, 0.12)) +
      inset(fortune(92, true), 109, 196) +
      dot(155, 163, 19, CHROME) +
      dot(155, 163, 11, '#12191c') +
      dot(151, 159, 4, '#fff') +
      box(226, 176, 42, 136, 12, '#1d2629') +
      each(4, (row) => each(3, (i) => dot(237 + i * 10, 192 + row * 13, 3.4, LED))) +
      box(214, 262, 46, 13, 6, CHROME) +
      dot(247, 294, 7, 'none', `stroke="${LED}" stroke-width="3"`),
  );

/** Three pairs of eyes, at three heights. */
export const open = (): Picture =>
  drawing(
    310,
    450,
    box(0, 0, 310, 450, 10, '#3d4b50') +
      box(18, 18, 274, 432, 0, '#0b1f18') +
      box(112, 40, 90, 34, 5, '#1f8f5a') +
      line('M126 57H176M164 47L178 57L164 67', '#e4ffef', 5) +
      each(
        [
          [92, 170],
          [178, 128],
          [232, 218],
        ],
        ([x, y]) => each([-15, 15], (side) => oval(x + side, y, 11, 9, LED) + dot(x + side, y, 4, '#0b1f18')),
      ) +
      shape('M18 18L58 40V428L18 450Z', lighter(STEEL, 0.1)),
  );

/**
 * Plain markup and not a picture, unlike its neighbours. The nested lists give four screws, at x
 * 60 and 660 combined with y 420 and 1070, and each slot runs 6 units to either side of its
 * screw's centre.
 */
export const surface =
  box(0, 0, width, height, 0, STEEL) +
  box(26, 40, width - 52, 1180, 26, 'none', `stroke="${darker(STEEL, 0.16)}" stroke-width="8"`) +
  each([60, 660], (x) => each([420, 1070], (y) => dot(x, y, 13, darker(STEEL, 0.2)) + line(`M${x - 6} ${y}H${x + 6}`, CHROME, 4)));

/** For shoes, and for whatever comes by parcel. */
export const shelves = (): Picture =>
  drawing(
    width,
    520,
    box(0, 0, width, 520, 0, '#dde6e4') +
      box(0, 0, width, 16, 0, '#ffffff') +
      box(0, 16, width, 7, 0, '#a9b8b6') +
      each([26, 374], (x) => box(x, 160, 320, 330, 14, '#cfdbd8', 'stroke="#a9b8b6" stroke-width="5"')) +
      box(318, 300, 12, 60, 6, '#8fa09e') +
      box(390, 300, 12, 60, 6, '#8fa09e'),
  );

/**
 * Wall and floor share out this height: the wall takes 560 and the floor the remaining 200.
 */
const SCENE = { width: 800, height: 760 } as const;
/**
 * At 400 high and set in at y 160, the lift ends at exactly 560, where the corridor floor begins.
 * A change to its height needs a new offset, or it floats or sinks.
 */
const shaft = drawing(
  250,
  400,
  box(0, 0, 250, 400, 6, '#56666a') +
    box(20, 46, 210, 354, 0, '#8b9c9f') +
    box(123, 46, 5, 354, 0, '#56666a') +
    box(88, 8, 74, 30, 5, '#12191c') +
    line('M112 16V30M138 16V30M126 16V30', '#ff5a4c', 5),
);
/**
 * Painted from back to front. The pale rail starts at 322 and is 10 high, so it laps 2 units over
 * the lower wall colour that begins at 330 and hides the seam. The faint green oval comes after
 * the sign as its glow.
 */
export const corridor = (): Picture =>
  drawing(
    SCENE.width,
    SCENE.height,
    box(0, 0, SCENE.width, 560, 0, '#8fa3a2') +
      box(0, 0, SCENE.width, 40, 0, '#6f8382') +
      box(250, 6, 300, 20, 8, '#f4fff4') +
      box(0, 330, SCENE.width, 230, 0, '#7b918f') +
      box(0, 322, SCENE.width, 10, 0, '#b9c9c7') +
      inset(shaft, 60, 160) +
      box(560, 92, 150, 56, 8, '#1f9a5f') +
      line('M584 120H660M642 104L662 120L642 136', '#ffffff', 8) +
      oval(635, 220, 170, 130, '#4dff9a', 'opacity=".12"') +
      box(640, 330, 60, 150, 12, '#d8473f') +
      box(654, 306, 32, 28, 5, '#2b383c') +
      line('M686 316Q716 330 706 380', '#2b383c', 8) +
      box(0, 560, SCENE.width, 200, 0, '#a9b5b2') +
      line('M0 620H800M0 700H800M120 560L40 760M300 560L270 760M500 560L530 760M680 560L760 760', '#8d9c99', 5),
  );

// --- the girl --------------------------------------------------------------------------------------------------------

const girl = person({
  woman: true,
  hair: 'fringe',
  rearHair: 'shoulderHigh',
  hairColour: '#5a3a44',
  clothes: 'hoodie',
  colour: '#ff8f7a',
  second: '#ffffff',
  hat: 'headphones',
  hatColour: '#ffffff',
});
/**
 * Goes into the girl's hand in the `holding` pose alone; with any other pose `hero` passes
 * undefined, so gasping or crossed arms come without a phone.
 */
const handset = drawing(40, 66, box(0, 0, 40, 66, 8, '#2b383c') + box(5, 7, 30, 48, 3, '#7ff0c0'));
/** As deep behind the shelf as a child would stand. */
export const hero = (mood: Mood, pose: PoseName = 'holding'): Picture =>
  layered(moved(0, 46, inset(girl.whole(mood, pose, pose === 'holding' ? handset : undefined), 0, 0)));

// --- an old man who asks the way -------------------------------------------------------------------------------------

const volunteer = person({ hair: 'crop', clothes: 'shirt', colour: '#f0e2c4', second: '#6b5a44', hat: 'straw', hatColour: '#e8c46a' });
/**
 * Markup shared by the two ways of wearing it below, which differ just in strings and transform.
 */
const beard = toonPart('beard', 'longBeard', '#ffffff');
/**
 * SVG applies the rightmost transform first, so the beard is shifted by 34 and 26 and then tilted
 * 13 degrees about a point in the middle of the face. It sits slightly askew on purpose of the
 * find, with a red string to either side.
 */
const worn = onHead(
  `${line('M206 380Q214 450 262 500M562 380Q590 450 560 560', '#d8404a', 7)}<g transform="rotate(13 384 520) translate(34 26)">${beard}</g>`,
);
/**
 * The beard after it has come off: a single string is left, and the beard is shrunk, turned by 38
 * degrees and only then pushed to the side.
 */
const hanging = onHead(
  `${line('M562 380Q600 450 590 520', '#d8404a', 7)}<g transform="translate(236 90) rotate(38 384 520) scale(.86)">${beard}</g>`,
);
/**
 * Drawn the right way up and then turned by 180 degrees about (60, 48), the middle of the 120 by
 * 96 sheet, so it stays inside its frame. Being upside down is what gives the old man away, so
 * keep the outer turn when editing the map.
 */
export const map = (): Picture =>
  drawing(
    120,
    96,
    `<g transform="rotate(180 60 48)">${
      shape('M4 10L32 2L60 10L88 2L116 10V88L88 80L60 88L32 80L4 88Z', '#fff3d0', 'stroke="#c9a86a" stroke-width="4" stroke-linejoin="round"') +
      line('M32 4V80M60 10V86M88 4V80', '#e2c890', 3) +
      line('M16 70Q30 40 52 54T92 30', '#4f8fd0', 6, 'stroke-dasharray="8 8"') +
      line('M84 20L100 36M100 20L84 36', '#e8403f', 7) +
      shape('M22 16L30 38L22 33L14 38Z', '#e8403f')
    }</g>`,
  );
/** With a collar, and nobody in it. */
export const leash = (): Picture =>
  drawing(
    130,
    130,
    inset(rope(84), 0, 0) +
      line('M64 70Q110 66 104 98', '#c08f48', 9) +
      `<ellipse cx="94" cy="110" rx="26" ry="13" fill="none" stroke="#e8403f" stroke-width="9"/>` +
      dot(94, 124, 6, '#ffd23e'),
  );
/**
 * Body and arms are separate pictures and have to be asked for in the same pose, or the sleeves no
 * longer meet the shoulders.
 */
const oldPose = { left: 'carry', right: 'aside' } as const;
export const oldsBody = (): Picture => layered(volunteer.body(oldPose));
/**
 * The calm face comes first and the startled one second. The template takes index 0 for its still
 * figure, so the order matters.
 */
export const oldsFaces = (): readonly [Picture, Picture] => [layered(volunteer.head('happy'), worn), layered(volunteer.head('shocked'), worn)];
/**
 * The mouth lies over the face as a layer of its own, so the beard is painted once more on top of
 * it; otherwise the mouth would show in front of the hair.
 */
export const oldsMouth = (): Picture => layered(volunteer.mouth(), worn);
/**
 * Leash and map come before the arms, so that the hands close over them.
 */
export const oldsArms = (): Picture => layered(inset(leash(), 182, 242, 78), inset(map(), 42, 214, 104), volunteer.arms(oldPose));
/**
 * Uses the loose beard in place of the worn one, as it is shown in front of the ordinary face.
 */
export const oldCrazy = (): Picture => layered(volunteer.head('furious'), hanging);

// --- a lady who has lost her phone -----------------------------------------------------------------------------------

const uncle = person({
  hair: 'bald',
  belly: true,
  clothes: 'blouse',
  colour: '#a86fd0',
  second: '#3a4a6b',
  bottom: ['pencil', '#e8508a'],
  shoes: ['pumps', '#e8508a'],
  extras: ['plaster', 'redCheeks'],
  necklace: ['pearls', '#ffffff'],
});
/**
 * The wig is no part of the person, who is created bald. Any picture that leaves the wig layer out
 * therefore shows the bare head, which `unmasked` relies on.
 */
const WIG = '#ff7a2c';
/**
 * Takes the whole transform as text, so one set of curls serves both for the wig that slips and
 * for the one that has dropped.
 */
const wig = (turn: string) => onHead(`<g transform="${turn}">${hairOf('curls', WIG)}</g>`);
const slipping = wig('rotate(25 384 300) translate(66 -34)');
/**
 * Scaling happens about the origin and before the shift, so a point at (384, 300) first goes to
 * about (215, 168) and then to (635, 548). Changing the scale therefore also moves the wig.
 */
const fallen = wig('translate(420 380) scale(.56)');
/**
 * Half transparent, so that the mouth drawn underneath still shows through the smear.
 */
const lipstick = onHead(oval(384, 506, 44, 15, '#e8306a', 'opacity=".5"'));
/**
 * Serves twice: small in the pocket, and by itself as the picture of the find. The strokes at the
 * edges are the signs of ringing.
 */
export const ringing = (): Picture =>
  drawing(
    60,
    90,
    box(10, 10, 40, 74, 8, '#1d2629') +
      box(15, 18, 30, 54, 3, '#7ff0c0') +
      dot(30, 45, 10, '#2fb86a') +
      line('M2 22L8 30M58 22L52 30M0 44H6M60 44H54', '#ffd23e', 5),
  );
/**
 * Shared by body and arms, which are drawn apart and must agree.
 */
const femalePose = { left: 'aside', right: 'heart' } as const;
/**
 * Kept apart from the clothes, because it has to be painted after the phone that sticks out of it.
 */
const pocket = shape('M144 288H176V318Q160 326 144 318Z', '#c83a70') + line('M142 288H178', '#ffd0e0', 4);
/**
 * The scissors come first and the bag second. They reach from 226 down to 282 and the bag starts
 * at 258, so about the upper 32 units look out.
 */
const satchel = `${inset(icon('scissors', 56), 2, 226)}${inset(icon('handbag', 74), -8, 258)}`;
/**
 * Body, phone, pocket: in this order the pocket's front covers the phone and makes it look tucked
 * in.
 */
export const femalesBody = (): Picture => layered(uncle.body(femalePose), moved(146, 250, inset(ringing(), -4, -8, 40)), pocket);
/**
 * The smear of lipstick belongs to the shy face alone, since it is fitted to a closed mouth; the
 * slipping wig is on both.
 */
export const femalesFaces = (): readonly [Picture, Picture] => [
  layered(uncle.head('shy'), lipstick, slipping),
  layered(uncle.head('shocked'), slipping),
];
export const femalesMouth = (): Picture => uncle.mouth();
/**
 * Bag and scissors lie under the arm, so the arms have to be last.
 */
export const femalesArms = (): Picture => layered(satchel, uncle.arms(femalePose));
/**
 * The bald head with the wig dropped to the side, in place of the one that merely slips.
 */
export const femaleCrazy = (): Picture => layered(uncle.head('furious'), fallen);

// --- a man who has forgotten his keys --------------------------------------------------------------------------------

const GLOVE = '#ff5f6f';
/**
 * Supplies the pictures of the male visitor. Hat, sunglasses and gloves are given here as
 * clothing, and `wild` below takes off part of it.
 */
const granny = person({
  hair: 'slick',
  clothes: 'jacket',
  colour: '#2f3540',
  second: '#e8eef0',
  hat: 'fedora',
  hatColour: '#3a4250',
  gloves: ['rubber', GLOVE],
  extras: ['sunglasses', 'wrinkles'],
  skin: '#f0c8a4',
});
/**
 * One key is drawn hanging straight down from (0, 0), and each of the four entries moves that
 * point to (45, 34), just below the ring's centre, and turns the key around it. The angles from
 * -38 to 36 fan them out. A further key needs just one more pair of angle and colour.
 */
export const keys = (): Picture =>
  drawing(
    90,
    120,
    `<circle cx="45" cy="22" r="17" fill="none" stroke="#e8eef0" stroke-width="6"/>` +
      each(
        [
          [-38, '#ffd23e'],
          [-14, '#d8dfe2'],
          [12, '#ffb04a'],
          [36, '#ffd23e'],
        ],
        ([turn, colour]) =>
          moved(
            45,
            34,
            dot(0, 14, 11, colour) +
              dot(0, 12, 4, '#2f3540') +
              box(-4, 22, 8, 44, 2, colour) +
              box(3, 50, 10, 6, 1, colour) +
              box(3, 60, 8, 6, 1, colour),
            `rotate(${turn})`,
          ),
      ),
  );
/**
 * The turn is about (48, 48), the middle of the square, so nothing leaves the frame.
 */
export const spanner = (): Picture => drawing(96, 96, `<g transform="rotate(90 48 48)">${inset(icon('wrench', 96), 0, 0)}</g>`);
const malePose = { left: 'away', right: 'raised' } as const;
const raised = { left: 'away', right: 'up' } as const;
export const malesBody = (): Picture => layered(granny.body(malePose));
export const malesFaces = (): readonly [Picture, Picture] => [layered(granny.head('smug')), layered(granny.head('shocked'))];
export const malesMouth = (): Picture => granny.mouth();
/**
 * The spanner is laid down before the arms, so that the hand covers its handle.
 */
export const malesArms = (): Picture => layered(inset(spanner(), 184, 92, 78), granny.arms(raised));
/**
 * The two fangs mirror each other about x 384. Their tips reach 588, while the dark mouth ends at
 * 574, so they stick out 14 units below it. Users of this layer push it down by a further 10.
 */
const fangs = onHead(
  box(322, 500, 124, 74, 26, '#8a1f2b') +
    box(330, 504, 108, 18, 6, '#fffaf2') +
    shape('M330 508H366L346 588ZM402 508H438L422 588Z', '#fffaf2', 'stroke="#c9b8a8" stroke-width="4" stroke-linejoin="round"'),
);
/**
 * Same person without hat, with loose pale hair and red eyes. The sunglasses are left out of the
 * extras because `lowered` paints its own pair further down, where the eyes can be seen above
 * them.
 */
const wild = granny.with({ hat: null, hair: 'curls', hairColour: '#d9d6de', extras: ['wrinkles'], eyeColour: '#e8203a' });
/**
 * A lens spans 66 units to either side of its centre, so the pair runs from 238 to 530, and the
 * bar across the top has exactly these ends. Move a centre and the bar has to follow.
 */
const lowered = onHead(
  each([304, 464], (x) => shape(`M${x - 66} 452H${x + 66}Q${x + 70} 516 ${x} 518Q${x - 70} 516 ${x - 66} 452Z`, '#241f2b', 'opacity=".92"')) +
    line('M238 456H530', '#241f2b', 13),
);
/**
 * Glasses and fangs are both laid over the head, and the fangs last, since they replace the mouth
 * that the head already has.
 */
export const maleCrazy = (): Picture => layered(wild.head('furious'), lowered, moved(0, 10, fangs));

// --- the phone and the camera ----------------------------------------------------------------------------------------

export const tabletop = (): Picture =>
  scenery(
    box(0, 0, width, height, 0, '#4c6268') +
      line(
        each(18, (i) => `M0 ${i * 100}H${width}`),
        '#44585e',
        6,
      ) +
      `<g transform="rotate(-8 180 560)">${box(-60, 420, 250, 330, 12, '#ffe9b8')}${box(-60, 420, 250, 40, 12, '#ffd27a')}</g>` +
      inset(icon('steaming-bowl', 190), 530, 420) +
      inset(icon('chopsticks', 130), 590, 590) +
      inset(icon('cookie', 100), 20, 860) +
      inset(icon('headphone', 150), 560, 900),
  );
/**
 * Markup for a 330 by 560 phone, so it needs a drawing of that size. The screen leaves a rim of 14
 * on all sides, and the camera bar comes last to lie on top of the screen.
 */
const frameOf = (screen: string) => box(0, 0, 330, 560, 46, '#12191c') + box(14, 14, 302, 532, 34, screen) + box(120, 26, 90, 18, 9, '#12191c');
/**
 * The picture is twice the radius wide and set 8 units low in the circle: for (165, 170) and 74 it
 * is 148 wide and starts at (91, 104). The clip path has a fixed id, and ids must be unique within
 * an SVG document, so use one face per drawing.
 */
const face = (x: number, y: number, radius: number) =>
  `<clipPath id="caller"><circle cx="${x}" cy="${y}" r="${radius}"/></clipPath>${dot(x, y, radius, '#bfe8d8')}<g clip-path="url(#caller)">${inset(person({ hair: 'sideCombed', clothes: 'guard', colour: '#3f7f94', hat: 'guard', hatColour: '#2f6274' }).bust('shocked', 2 * radius), x - radius, y - radius + 8)}</g>`;
export const phone = (): Picture =>
  drawing(
    330,
    560,
    frameOf('#1f4a4c') +
      face(165, 170, 74) +
      dot(84, 460, 40, '#f0504a') +
      dot(246, 460, 40, '#3cc46b') +
      line('M66 466Q84 446 102 466', '#fff', 13) +
      line('M232 446Q232 476 262 474', '#fff', 13),
  );
/**
 * The caller sits higher and smaller here than on the ringing phone, which leaves the lower screen
 * free for the message and the button that the template adds.
 */
export const handle = (): Picture => drawing(330, 560, frameOf('#e8f4ee') + face(165, 130, 60));

/** Seen by a camera that thinks all is green. */
export const nightVision = (): Picture =>
  scenery(
    box(0, 0, width, height, 0, '#0f3a24') +
      shape(`M0 0L230 560V900L0 1400Z`, '#1a5a38') +
      shape(`M720 0L490 560V900L720 1400Z`, '#1a5a38') +
      box(230, 560, 260, 340, 0, '#2a7a4e') +
      box(300, 640, 120, 260, 0, '#0f3a24') +
      shape(`M230 900H490L720 1400V1700H0V1400Z`, '#23693f') +
      line('M230 900L0 1400M490 900L720 1400M180 1010H540M110 1160H610', '#0f3a24', 5) +
      shape('M60 420L150 560V1010L60 1180ZM660 420L570 560V1010L660 1180Z', '#12482c') +
      `<path d="${each(106, (i) => `M0 ${i * 16}H720`)}" stroke="#06180e" stroke-width="4" opacity=".35"/>`,
  );
export const lamp = (): Picture => drawing(28, 28, dot(14, 14, 13, '#ff4a3c'));
/**
 * Old man, lady, man: the template takes the three apart by position and gives them names, so
 * neither order nor number may change.
 */
export const sneakers = (): readonly Picture[] => [
  layered(volunteer.body('walking1'), volunteer.head('suspicious'), worn, volunteer.arms({ left: 'raised', right: 'front' })),
  layered(uncle.body('walking2'), uncle.head('smug'), slipping, uncle.arms('walking2')),
  layered(granny.body('walking1'), granny.head('smug'), granny.arms('walking1')),
];
/**
 * The huge nose goes over face and beard, with nostrils 24 units to either side of its middle. The
 * shift by -35 and -24 brings the head into a frame that is tighter than the figure.
 */
export const intoTheLens = (): Picture =>
  drawing(
    190,
    200,
    moved(
      -35,
      -24,
      inset(volunteer.head('delighted'), 0, 0) +
        worn +
        onHead(oval(384, 470, 66, 50, '#f0b48a') + oval(360, 478, 15, 19, '#5a2a20') + oval(408, 478, 15, 19, '#5a2a20')),
    ),
  );
/**
 * `noSignal` divides the width by a literal 7, so a colour added or removed here needs that number
 * changed as well. Each bar is one unit wider than its share, which covers hairline gaps between
 * neighbours.
 */
const bars = ['#e8eef0', '#ffd23e', '#4dd0d8', '#3cc46b', '#d85fc0', '#e8403f', '#3f62d0'];
export const noSignal = (): Picture =>
  scenery(box(0, 0, width, height, 0, '#12191c') + each(bars, (colour, i) => box((i * width) / 7, 560, width / 7 + 1, 380, 0, colour)));
/**
 * Remainders make the strips look random while the picture stays the same each time. Strip 1
 * starts at x 37, y 10 and is 30 + 53 = 83 wide. Strips are 6 high at steps of 10, and those whose
 * number divides by three are dark.
 */
export const interference = (): Picture =>
  drawing(
    120,
    height,
    each(170, (i) => box((i * 37) % 60, i * 10, 30 + ((i * 53) % 60), 6, 0, i % 3 ? '#ffffff' : '#12191c', 'opacity=".75"')),
  );

// --- who they really are ---------------------------------------------------------------------------------------------

/** On the arm on the right of the picture, as those wear it who look after the neighbourhood. */
const armband = box(166, 222, 26, 24, 5, '#e0202c', 'transform="rotate(-14 180 234)"') + line('M171 234L188 230', '#ffd23e', 4);
/**
 * In the order of the visitors, with the disguise undone: the beard hangs behind the head, the wig
 * is gone and the eyes are brown again instead of red.
 */
export const unmasked = (mood: Mood): readonly Picture[] => [
  layered(volunteer.body(), hanging, volunteer.head(mood), volunteer.arms('cheering'), armband),
  layered(uncle.body(), uncle.head(mood), uncle.arms('cheering'), armband),
  layered(wild.body(), wild.with({ eyeColour: '#4b2a20' }).head(mood), wild.arms('cheering'), armband),
];
/**
 * Takes 0 to 2, in the order of the visitors. The cast hides from the type checker that another
 * number would give undefined.
 */
export const examiner = (which: number): Picture =>
  [
    layered(volunteer.body(), volunteer.head('angry'), hanging, volunteer.arms('pointingUp'), armband),
    layered(uncle.body(), uncle.head('angry'), fallen, uncle.arms('pointingUp'), armband),
    layered(wild.body(), wild.head('angry'), lowered, moved(0, 10, fangs), wild.arms('pointingUp'), armband),
  ][which] as Picture;
/**
 * The dotted fringe follows the cloth's lower edge 6 units further down (270 to 276, 316 to 322),
 * so the two paths belong together. The words are added by the template.
 */
export const banner = (): Picture =>
  drawing(
    300,
    330,
    box(0, 0, 300, 14, 7, '#c98a2a') +
      shape('M14 10H286V270L150 316L14 270Z', '#d8202c') +
      shape('M28 22H272V260L150 300L28 260Z', 'none', 'stroke="#ffd23e" stroke-width="6"') +
      line('M14 276L150 322L286 276', '#ffd23e', 9, 'stroke-dasharray="3 9"'),
  );
/**
 * The box is painted after the eggs and starts at y 50, so it hides the lowest 18 of their 48
 * units. Its dividing lines stand at 32, 67, 102 and 137, the same places as the eggs.
 */
export const eggs = (): Picture =>
  drawing(
    170,
    110,
    each(4, (i) => oval(32 + i * 35, 44, 18, 24, i % 2 ? '#ffe2c4' : '#f6cfa8')) +
      shape('M2 50H168L156 106H14Z', '#8fa8c4') +
      line('M32 56V100M67 56V100M102 56V100M137 56V100', '#6f8aa8', 5),
  );
/**
 * A darker sheet 6 units lower gives the paper its edge. The writing starts at 150, which keeps
 * the top free for the score.
 */
export const paper = (): Picture =>
  drawing(
    190,
    230,
    box(0, 6, 190, 224, 12, '#c9b8a4') + box(0, 0, 190, 222, 12, '#fffaf0') + line('M24 150H166M24 174H150M24 198H160', '#c9b8a4', 6),
  );
