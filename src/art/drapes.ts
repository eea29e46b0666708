/*
 * Draws a stage curtain from strips of equal width in two alternating shades, clipped to an
 * outline with rounded outer corners. `drape` gives one side and `valance` the part above; both
 * take the same `CLOTH`, so one change recolours the whole.
 */
import type { Picture } from '../engine';
import { drawing, each, line, mirrored, shape } from './drawing';
import { darker, lighter, shaded } from './palette';

const CLOTH = '#d8455c';

/** One half of a theatre's curtain, closed; its outer corners may be round. */
export function drape(width: number, height: number, side: 'left' | 'right', radius = 0, folds = 5): Picture {
  const fold = width / folds;
  // Each strip is 1 wider than its share, so no gap shows between neighbours; the clip cuts off
  // what the last one has too much.
  const cloth = each(folds, (i) =>
    shape(`M${i * fold} 0h${fold + 1}v${height - 14}q${-fold / 2} 18 ${-fold - 1} 0Z`, i % 2 ? shaded(CLOTH, 0.16) : CLOTH),
  );
  const cut = `<clipPath id="c"><path d="M${radius} 0H${width}V${height}H${radius}Q0 ${height} 0 ${height - radius}V${radius}Q0 0 ${radius} 0Z"/></clipPath><g clip-path="url(#c)">${cloth}</g>`;
  return drawing(width, height, side === 'left' ? cut : mirrored(width, cut));
}

/** What hangs above it, with a golden hem. */
export function valance(width: number, height = 72, radius = 0, arcs = Math.round(width / 100)): Picture {
  const arc = width / arcs;
  const depth = arc * 0.4;
  // A quadratic curve sinks to half the depth of its control point. For a width of 800, `arc` is
  // 100, `depth` 40 and `hem` 38, so the cloth ends at 58 and leaves room for the golden line
  // within 72.
  const hem = height - depth * 0.85;
  const arched = (draw: (x: number, i: number) => string) => each(arcs, (i) => draw(i * arc, i));
  return drawing(
    width,
    height,
    `<clipPath id="c"><path d="M${radius} 0H${width - radius}Q${width} 0 ${width} ${radius}V${height}H0V${radius}Q0 0 ${radius} 0Z"/></clipPath><g clip-path="url(#c)">${arched((x, i) => shape(`M${x} 0h${arc + 1}v${hem}q${-arc / 2} ${depth} ${-arc - 1} 0Z`, i % 2 ? darker(CLOTH, 0.06) : lighter(CLOTH, 0.08)))}${arched((x) => line(`M${x + 3} ${hem}q${arc / 2 - 3} ${depth} ${arc - 6} 0`, '#ffd36e', 3 + arc / 32))}</g>`,
  );
}
