import { box, drawing, inset } from '../../art/drawing';
import { person } from '../../art/people';
import type { Picture } from '../../engine';

/** Until their portraits are painted. */
export const standIns = <const Name extends string>(...names: readonly Name[]): Record<Name, Picture> =>
  Object.fromEntries(
    names.map((name) => [name, drawing(150, 170, box(0, 0, 150, 170, 0, '#cfe4f0') + inset(person({}).bust('happy', 150), 0, 20))]),
  ) as Record<Name, Picture>;
