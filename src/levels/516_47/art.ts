/*
 * Draws the couple's looks and the boards of a game in which a word and its ink disagree. Each
 * paint keeps its colour apart from the strokes of its name, so wordBoard can take the name from
 * one paint and the colour from another, while colourBoard uses the colour alone. The rounds refer
 * to paints by their index, which ties their order to the numbers in the level class.
 */
import { woman, youngMan } from '../../art/cast';
import { box, dot, drawing, line, moved, oval, shape } from '../../art/drawing';
import { darker, lighter, palette } from '../../art/palette';
import type { Picture } from '../../engine';

export const wife = woman;
export const husband = youngMan.with({ clothes: 'pyjamas', colour: '#6fa8e8' });

/** A colour, and its name in strokes of a felt pen, 100 by 100. */
interface Paint {
  /**
   * Also tells the paints apart: colourBoard knows the black one by this value.
   */
  readonly colour: string;
  /**
   * Only strokes without a colour of their own, so that any ink can be laid on them.
   */
  readonly name: string;
}
/**
 * The left part that the names of red and green share. It ends at x 40, and what each adds starts
 * at 44 or further right.
 */
const SILK = 'M32 8L14 31H34L12 56L38 52M8 84L40 74';
const white: Paint = { colour: '#ffffff', name: 'M52 6L40 24M20 26V92M20 26H80V92M20 57H80M20 88H80' };
const black: Paint = {
  colour: '#2b2730',
  name: 'M22 8H78V46H22ZM38 18L42 34M62 18L58 34M50 8V74M18 60H82M8 76H92M20 86L12 97M40 87L43 97M60 87L65 97M80 86L90 97',
};
const red: Paint = { colour: '#ee3a36', name: `${SILK}M50 22H92M71 22V80M44 82H97` };
const yellow: Paint = {
  colour: '#ffc20e',
  name: 'M18 16H82M36 5V34M64 5V34M8 35H92M50 35V78M23 48H77V78H23ZM23 63H77M37 84L17 97M63 84L84 97',
};
const blue: Paint = {
  colour: '#2f7df0',
  name: 'M8 16H92M33 5V27M67 5V27M22 36V56M39 32V60M62 32L52 50M58 40H90M68 48L78 58M20 68H80V94M20 68V94M40 68V94M60 68V94M6 95H94',
};
const green: Paint = {
  colour: '#2fae4a',
  name: `${SILK}M52 10H86V40M54 25H86M44 41H97M70 41V94L60 88M52 52L61 61M46 84L64 71M92 51L79 62M76 68L96 86`,
};

/** In the order in which the rules number the boards. */
export const paints = [white, black, red, yellow, blue, green] as const;

/** A board of one colour with a face, for it comes flying. */
export const colourBoard = ({ colour }: Paint): Picture => {
  // On the black board eyes and mouth are white, so that they stand out; the other boards take the
  // usual text colour.
  const ink = colour === black.colour ? '#ffffff' : palette.text;
  // The glint is a hole in the board's own colour, a little up and to the right: for the eye at 70
  // it sits at 73, 61.
  const eye = (x: number) => oval(x, 66, 9, 13, ink) + dot(x + 3, 61, 3.5, colour);
  return drawing(
    190,
    170,
    box(0, 8, 190, 162, 34, '#c98a2a') +
      box(0, 0, 190, 160, 34, '#fff3d6') +
      box(12, 12, 166, 136, 24, colour) +
      box(28, 22, 60, 10, 5, '#fff', 'opacity=".45"') +
      eye(70) +
      eye(120) +
      line('M80 96Q95 110 110 96', ink, 6) +
      oval(50, 90, 10, 6, '#ff7f8f', 'opacity=".6"') +
      oval(140, 90, 10, 6, '#ff7f8f', 'opacity=".6"'),
  ).sized(220);
};

/** What she holds up: a word in a colour that is not its own. */
export const wordBoard = ({ name }: Paint, { colour }: Paint): Picture => {
  // Three fingers that reach round the edge of the board, which runs from 8 to 192. From 8 they
  // end at 21 to 23, and from 178 at 191 to 193.
  const fingers = (x: number) => line(`M${x} 98h14M${x} 110h15M${x} 122h13`, '#f8cfac', 11);
  // Scaled by 1.08 the word is 108 wide, so starting at 46 it ends at 154, in the middle of the
  // 200.
  return drawing(
    200,
    150,
    box(8, 5, 184, 144, 20, '#a8642f') +
      box(8, 0, 184, 142, 20, '#d18a4c') +
      box(18, 10, 164, 122, 12, '#ffffff') +
      moved(46, 17, line(name, colour, 9), 'scale(1.08)') +
      fingers(8) +
      fingers(178),
  );
};

/** A heart of honour on a ribbon. */
export const plaque = (): Picture =>
  drawing(
    100,
    130,
    line('M28 4L50 56L72 4', '#ffb938', 9) +
      shape('M50 124Q8 96 10 70Q12 48 32 48Q45 48 50 60Q55 48 68 48Q88 48 90 70Q92 96 50 124Z', '#ffc83d', 'stroke="#fff3c4" stroke-width="6"') +
      line('M26 76Q26 64 36 64', '#fff', 7),
  );

/**
 * A left wing with its root at the right edge, where the template pins it to the board.
 */
export const wing = (): Picture =>
  drawing(
    70,
    80,
    shape(
      'M68 50Q50 74 30 66Q32 58 38 56Q18 56 10 40Q20 38 28 38Q6 28 4 4Q40 4 68 30Z',
      '#ffffff',
      `stroke="${darker('#ffe0a8', 0.15)}" stroke-width="4" stroke-linejoin="round"`,
    ) + line('M30 20Q44 26 56 38M36 40Q46 42 56 48', lighter('#c98a2a', 0.55), 4),
  );
