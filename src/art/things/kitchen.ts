/*
 * Draws kitchen things as flat SVG pictures. Each function joins strings of markup from the
 * drawing helpers with `+` and hands them to `drawing` together with the picture's width and
 * height, in whose units the coordinates are given. The order of the strings is the order of
 * painting: a later piece covers an earlier one, so feet, doors, handles and highlights cannot be
 * swapped freely. Most take a base colour and get their edges and lit faces from `shaded` and
 * `lighter`, while metal, glass and food keep fixed colours. Nothing is shared between calls, so
 * the same arguments give the same drawing.
 */
import type { Picture } from '../../engine';
import { box, dot, drawing, each, line, oval, shape } from '../drawing';
import { lighter, palette, shaded } from '../palette';

/** Open, it shows its food. */
export const fridge = (open = false, colour = '#d9eef7'): Picture => {
  // The cabinet and its two feet are common to both states and keep the same coordinates, so the
  // fridge itself does not change when it opens. The feet start at y 326 and the cabinet ends at
  // 332, an overlap of 6 that leaves no gap between them; they end at 340, the full height of the
  // picture.
  const body = box(6, 4, 168, 328, 20, shaded(colour, 0.12)) + box(24, 326, 26, 14, 4, '#5a6072') + box(130, 326, 26, 14, 4, '#5a6072');
  // Closed, the picture is 180 wide; open, it is 320, because the door swings out to x 300. The
  // cabinet's middle, x 90, is the middle of the closed picture but lies 70 left of the middle of
  // the open one, which matters to whoever swaps one for the other. The lower door ends at 128 +
  // 198 = 326, just where the feet begin; a longer one would paint over them.
  if (!open)
    return drawing(
      180,
      340,
      body +
        box(12, 10, 156, 112, 14, lighter(colour, 0.3)) +
        box(12, 128, 156, 198, 14, lighter(colour, 0.3)) +
        box(26, 48, 11, 54, 5.5, '#9aa9b8') +
        box(26, 146, 11, 74, 5.5, '#9aa9b8') +
        box(104, 30, 34, 26, 4, '#ffd36e') +
        dot(121, 32, 5, '#e8505b') +
        shape('M112 160q9 -10 18 0q2 12 -9 20q-12 -8 -9 -20Z', '#ff8fa3'),
    );
  // Takes the y of a shelf's top edge. The food is placed by hand to rest on it: the bottle at 40
  // + 52, the green carton at 50 + 42 and the yellow block at 62 + 30 all end at 92, the first
  // shelf, and the round fruit ends at 163, just above the second at 164. Moving a shelf therefore
  // means moving what stands on it.
  const rack = (y: number) => box(22, y, 136, 6, 2, '#b5d8e8');
  return drawing(
    320,
    340,
    body +
      box(18, 16, 144, 300, 10, '#f2fbff') +
      rack(92) +
      rack(164) +
      rack(236) +
      box(30, 40, 22, 52, 6, '#ffffff') +
      box(30, 40, 22, 16, 6, '#6fb8f0') +
      box(58, 50, 18, 42, 5, palette.leaf) +
      box(63, 36, 8, 16, 2, palette.leaf) +
      box(86, 62, 60, 30, 6, '#ffd36e') +
      dot(50, 146, 17, '#e8505b') +
      dot(84, 146, 17, '#ff9f45') +
      dot(118, 148, 15, palette.leaf) +
      shape('M34 236Q40 196 90 196Q140 196 146 236Z', '#f5b5a0') +
      box(28, 252, 124, 54, 8, '#cfeaf6') +
      oval(64, 280, 24, 15, '#ff9f45') +
      oval(112, 280, 26, 15, palette.leaf) +
      shape('M170 10L300 30V312L170 328Z', lighter(colour, 0.1)) +
      shape('M186 30L286 44V100L186 96ZM186 120L286 122V180L186 186ZM186 210L286 204V262L186 276Z', lighter(colour, 0.6)) +
      box(200, 60, 16, 34, 4, '#ff8f8f') +
      box(228, 62, 16, 33, 4, '#ffd36e') +
      box(210, 142, 20, 40, 5, '#8fd08a'),
  );
};

/**
 * The oven window is the same box painted twice, first orange and then dark at 45% opacity, which
 * dims the glow without hiding it; both boxes need the same coordinates or a bright rim shows. The
 * hotplates are centred on the top edge of the slab at y 24 and come after it, so their lower
 * halves stay visible. Each knob is a dot with a white mark running down to its centre at y 62, so
 * a new x in the list brings both.
 */
export const stove = (colour = '#f4f6fa'): Picture =>
  drawing(
    190,
    220,
    box(8, 36, 174, 180, 12, shaded(colour, 0.08)) +
      box(2, 24, 186, 20, 8, '#5a6072') +
      oval(54, 24, 34, 8, '#2f3440') +
      oval(136, 24, 34, 8, '#2f3440') +
      each([36, 68, 122, 154], (x) => dot(x, 62, 9, '#e8505b') + line(`M${x} 56V62`, '#fff', 3)) +
      box(24, 84, 142, 112, 12, '#4a5468') +
      box(38, 104, 114, 78, 8, '#ffb45c') +
      box(38, 104, 114, 78, 8, '#2f3440', 'opacity=".45"') +
      line('M44 92H146', '#c6cedb', 7),
  );

/** Cupboards with a sink and a tap. */
export const sink = (colour = '#ffffff'): Picture =>
  drawing(
    320,
    250,
    line('M160 92V36Q160 14 184 14Q206 14 206 40', '#9aa9b8', 13) +
      box(136, 66, 48, 11, 5.5, '#9aa9b8') +
      box(10, 96, 300, 148, 10, shaded(colour, 0.07)) +
      box(22, 132, 84, 100, 8, colour) +
      box(118, 132, 84, 100, 8, colour) +
      box(214, 132, 84, 100, 8, colour) +
      each([96, 192, 224], (x) => box(x - 4, 150, 8, 30, 4, '#9aa9b8')) +
      box(2, 88, 316, 30, 10, '#8fa8b8') +
      shape('M112 92H248L236 116H124Z', '#d5e3ec') +
      box(12, 94, 90, 6, 3, '#b9cdd9'),
  );

/**
 * The door is built from circles around (95, 130), the larger first: a ring of radius 66, then
 * glass of radius 54. The water has to fit that glass by its own numbers: it runs from x 42 to 148
 * inside the glass's 41 to 149, and down to 184, which is 130 + 54. The `T` in its path mirrors
 * the control point before it, so the surface rises on the left and dips on the right without a
 * kink. Bubbles come after the water, or it would cover them.
 */
export const washingMachine = (colour = '#f4f8fc'): Picture =>
  drawing(
    190,
    220,
    box(6, 6, 178, 204, 18, shaded(colour, 0.1)) +
      box(6, 6, 178, 48, 18, shaded(colour, 0.02)) +
      box(22, 20, 60, 20, 6, '#9fd4ff') +
      dot(118, 30, 10, '#5fbf6f') +
      dot(150, 30, 13, '#9aa9b8') +
      line('M150 22V30', '#fff', 4) +
      dot(95, 130, 66, '#9aa9b8') +
      dot(95, 130, 54, '#5f9fd0') +
      shape('M42 132Q68 112 95 132T148 132Q146 182 95 184Q44 182 42 132Z', '#bfe6ff') +
      dot(76, 116, 9, '#fff') +
      dot(108, 106, 6, '#fff') +
      box(24, 206, 24, 12, 4, '#5a6072') +
      box(142, 206, 24, 12, 4, '#5a6072'),
  );

/** For hot and cold water. */
export const waterDispenser = (): Picture =>
  drawing(
    130,
    330,
    shape('M30 106V40Q30 8 65 8Q100 8 100 40V106Z', '#8fd3f5') +
      line('M36 46H94M36 72H94', '#5fb0e0', 5) +
      oval(46, 40, 5, 14, '#fff', 'opacity=".7"') +
      box(12, 102, 106, 222, 16, '#f4f8fc') +
      box(24, 130, 82, 76, 10, '#c6d3de') +
      box(40, 138, 14, 22, 4, '#e8505b') +
      box(76, 138, 14, 22, 4, '#4f9dde') +
      box(30, 196, 70, 8, 3, '#8fa0b0') +
      box(24, 222, 82, 88, 10, '#e1e9f0'),
  );

/** For soup and rice; steam comes from `marks`. */
export const cookingPot = (colour = '#e8505b'): Picture =>
  drawing(
    170,
    130,
    line('M14 66H156', shaded(colour, 0.3), 15) +
      shape('M26 54H144L138 112Q134 126 116 126H54Q36 126 32 112Z', colour) +
      shape('M46 66H62L66 112H56Z', lighter(colour, 0.35)) +
      shape('M20 54Q26 26 85 24Q144 26 150 54Z', lighter(colour, 0.2)) +
      box(18, 48, 134, 12, 6, shaded(colour, 0.18)) +
      dot(85, 17, 11, shaded(colour, 0.3)),
  );

/** An iron one over a fire of its own, as in old kitchens. */
export const hearth = (): Picture =>
  drawing(
    280,
    210,
    box(10, 66, 260, 138, 14, '#b5664a') +
      line(
        'M20 100H260M20 134H260M20 168H260M70 70V100M150 70V100M220 70V100M40 100V134M110 100V134M190 100V134M240 100V134M70 134V168M210 134V168M40 168V200M240 168V200',
        '#9a5038',
        4,
      ) +
      shape('M96 204V152Q96 118 140 118Q184 118 184 152V204Z', '#3a2530') +
      shape('M140 134Q146 158 164 166Q172 200 140 202Q108 200 116 168Q126 172 128 158Q130 144 140 134Z', '#ff7a2c') +
      shape('M140 166Q144 178 152 182Q154 202 140 202Q126 202 128 184Q136 182 140 166Z', '#ffd23e') +
      oval(140, 62, 118, 18, '#3f4656') +
      oval(140, 58, 100, 13, '#5a6276') +
      shape('M70 48Q80 18 140 16Q200 18 210 48Q140 64 70 48Z', '#c98a4f') +
      dot(140, 14, 10, '#8f5429'),
  );

/** Somebody's forearm, from the elbow at the upper right down to the tips of the chopsticks. */
export const eatingArm = (sleeve: string, skin = '#f6c9a0'): Picture =>
  drawing(
    150,
    130,
    line('M36 118L84 66M26 104L80 62', '#c98a4f', 6) + line('M136 14L94 56', skin, 26) + dot(86, 64, 17, skin) + line('M138 12L112 38', sleeve, 34),
  );
