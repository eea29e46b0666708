/*
 * Draws the pictures for the bath level: the thief as a shadow on frosted glass, the woman as far
 * as the foam shows her, and the figures for both endings. The shadows go through one helper,
 * which darkens a pose and lays a tinted thing over it. The lists for asking, relief and fooling
 * hold one entry for each round, in the order of the rounds, because the template and the
 * controller pair them by index. Pictures that must fit over each other share their canvas size.
 */
import { thief as burglar, policeman, youngWoman } from '../../art/cast';
import { box, dot, drawing, each, inset, line, oval, shape } from '../../art/drawing';
import { layered } from '../../art/figure';
import { icon } from '../../art/icon';
import { exclamationMark, heartMark, ideaMark, musicMark, questionMark, sparkleMark, stinkMark, sweatMark } from '../../art/marks';
import { FIGURE, type Mood, type PoseName } from '../../art/people';
import { hung, room, stood } from '../../art/places';
import { bathtub, rug } from '../../art/places/home';
import { fridge } from '../../art/things/kitchen';
import { handcuffs } from '../../art/things/sundries';
import { moneySack } from '../../art/things/treasure';
import { television, wallMirror, window } from '../../art/things/wall';
import { silhouette, tinted } from '../../art/treatments';
import type { Picture } from '../../engine';

/**
 * Colours both the man and, more lightly, what he carries, so that the two read as one shadow.
 */
const DARK = '#2f4a5c';

export const bathroom = (): Picture =>
  room({
    wall: '#8fd3d6',
    floor: '#5fa9b5',
    paper: 'tiles',
    ground: 'tiles',
    at: [hung(window('night'), 215, 235, 0.72), hung(wallMirror('#ffffff'), 30, 190, 0.7)],
    near: [stood(rug('#d9f4f1', 420), 120, 1, -260)],
  });

// --- he, as the frosted glass shows him ---

const GLASS = { width: 260, height: 420 } as const;

/**
 * The thing is optional; without it an empty layer is put over the man.
 */
const behindGlass = (pose: PoseName, thing?: Picture, size = 130): Picture => {
  // Fitted first, because the centring below needs the final width and height.
  const shown = thing && tinted(thing.fitted(size), DARK, 0.3);
  // Centres the thing on the point 130, 262 of the figure, whatever its shape: one of 100 by 100
  // starts at 80, 212.
  return layered(silhouette(burglar.whole('calm', pose), DARK), shown ? inset(shown, 130 - shown.width / 2, 262 - shown.height / 2) : '');
};

/** What he has in his arms at each question. */
export const asking = (): readonly Picture[] => [
  behindGlass('holding', icon('flashlight'), 100),
  behindGlass('carrying', moneySack()),
  behindGlass('carrying', television(), 190),
  behindGlass('carrying', fridge(), 210),
  behindGlass('carrying', icon('cat'), 140),
  behindGlass('holding', icon('magnifying-glass-tilted-left'), 100),
  behindGlass('phoning'),
  behindGlass('gasping'),
  behindGlass('thinking', moneySack(), 110),
  behindGlass('waving', moneySack()),
];

/** How he takes the right reply. */
export const relieved = (): readonly (readonly [shadow: Picture, mark: Picture])[] => [
  [behindGlass('dancing1'), musicMark(90)],
  [behindGlass('handOnHeart'), heartMark(80)],
  [behindGlass('hidingFace'), stinkMark(100)],
  [behindGlass('shrugging'), questionMark(90)],
  [behindGlass('cheering', icon('cat'), 140), sweatMark(90)],
  [behindGlass('hidingFace'), sweatMark(90)],
  [behindGlass('handOnHeart'), heartMark(80)],
  [behindGlass('dancing2'), musicMark(90)],
  [behindGlass('cheering'), ideaMark(90)],
  [behindGlass('saluting', moneySack()), sparkleMark(90)],
];

/**
 * Eyes and mouth are laid over the finished silhouette, so they keep their red. They mirror each
 * other around x 130, the middle line on which carried things are centred too.
 */
export const furious = (): Picture =>
  layered(
    behindGlass('cheering'),
    shape('M84 128L118 142Q112 160 96 156Q82 150 84 128ZM176 128L142 142Q148 160 164 156Q178 150 176 128Z', '#ff4a3c'),
    line('M98 176L110 168L120 178L130 168L140 178L150 168L162 176', '#ff4a3c', 6),
  );
export const alarm = (): Picture => exclamationMark(100);

/**
 * Fills the pane from edge to edge. The template's masked "glass" node repeats the same 260 by 420
 * as plain numbers, so a new size has to be set in both places.
 */
export const litGlass = (): Picture =>
  drawing(GLASS.width, GLASS.height, box(0, 0, GLASS.width, GLASS.height, 0, '#ffeab0') + oval(130, 180, 110, 170, '#fff6d8'));

/** The frame of the door, with the grooves of its glass. */
export const doorFrame = (): Picture => {
  // Counted from 0, the grooves stand at x 33, 55 and so on up to 275, all within the frame's
  // inner edges at 20 and 280.
  const grooves = each(12, (i) => line(`M${33 + i * 22} 22V438`, '#ffffff', 7, 'opacity=".2"'));
  // The stroke is 20 wide around a line at 10, so it covers 0 to 20 on the left and leaves an
  // opening of 260, the width of the glass.
  return drawing(
    300,
    450,
    `${grooves}<rect x="10" y="10" width="280" height="434" rx="10" fill="none" stroke="#f4fbfb" stroke-width="20"/>` +
      box(252, 236, 34, 46, 8, '#ffc83d') +
      line('M268 258H236', '#e0a02c', 10),
  );
};

// --- she ---

const bather = youngWoman.with({
  hair: 'swept',
  rearHair: null,
  hat: 'towelWrap',
  hatColour: '#ff9fb8',
  clothes: 'bathrobe',
  colour: '#ff9fb8',
  second: '#ffffff',
  extras: ['squareGlasses', 'earrings'],
});

/** As far as the foam leaves her to be seen. */
export const inBath = (mood: Mood, pose: PoseName, thing?: Picture): Picture =>
  drawing(FIGURE.width, 270, inset(bather.whole(mood, pose, thing), 0, 0));
/**
 * Only the mouth, on the same canvas as inBath(). Placed like her picture it falls on her face, so
 * one mouth serves for her moods; a different height here would shift it.
 */
export const speaksInBath = (): Picture => drawing(FIGURE.width, 270, inset(bather.mouth(), 0, 0));
/** How she plays the fool. */
export const fooling = (): readonly Picture[] => [
  inBath('happy', 'holding', icon('mobile-phone', 80)),
  inBath('delighted', 'holding', duck()),
  inBath('shy', 'shrugging'),
  inBath('delighted', 'cheering'),
  inBath('winking', 'holding', icon('fish', 90)),
  inBath('happy', 'holding', icon('snowman', 100)),
  inBath('delighted', 'holding', icon('lollipop', 90)),
  inBath('happy', 'cheering', icon('police-car-light', 70)),
  inBath('winking', 'thinking'),
  inBath('happy', 'waving'),
];
export const tub = (): Picture => bathtub();

/**
 * Used by fooling() further up. That works because fooling() is only called once this module has
 * been evaluated; calling it at the top level above this line would throw.
 */
export const duck = (): Picture =>
  drawing(
    80,
    76,
    shape('M6 40Q14 48 30 42H62Q78 44 72 60Q66 74 40 74Q8 74 6 40Z', '#ffd23e') +
      dot(54, 26, 20, '#ffd23e') +
      shape('M70 22Q82 24 78 32Q72 36 66 32Z', '#ff8a2c') +
      dot(59, 21, 4, '#3a2b20') +
      line('M24 54Q36 64 48 54', '#e8a92c', 4),
  );

// --- how it ends ---

export const hall = (): Picture =>
  room({
    wall: '#f6dcae',
    floor: '#c98f62',
    paper: 'stripes',
    at: [hung(wallMirror('#c98a4f'), 235, 170, 0.9)],
    near: [stood(rug('#d8605a', 420), 0, 1, -430)],
  });

/** The front door stands open; blue and red light comes in. */
export const doorway = (): Picture =>
  drawing(
    220,
    380,
    box(4, 4, 212, 376, 12, '#7a8296') +
      box(18, 18, 184, 362, 6, '#27305a') +
      shape('M18 380V150L110 380Z', '#ff5f6f', 'opacity=".6"') +
      shape('M202 380V150L110 380Z', '#4f9dff', 'opacity=".6"') +
      inset(icon('police-car', 130), 45, 230),
  );

/**
 * Seen while the police knock. When the door opens, he gives way to the group with arrested(),
 * officer() and winner().
 */
export const withLoot = (): Picture => burglar.whole('shocked', 'carrying', television().sized(170));
export const arrested = (): Picture => burglar.whole('crying', 'holding', handcuffs(90));
export const officer = (): Picture => policeman.whole('happy', 'saluting');
/** In her bathrobe. */
export const winner = (): Picture => bather.with({ clothes: 'robe', shoes: ['slippers', '#9fc6ee'] }).whole('winking', 'holding', duck());
/**
 * Cheering has his arms up: the template sets the bathtub 350 above his feet, so that he seems to
 * carry it off.
 */
export const mover = (): Picture => burglar.whole('happy', 'cheering');
