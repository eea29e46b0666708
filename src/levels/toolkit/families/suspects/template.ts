import { picture, text } from '../../../../art/nodes';
import { field } from '../../../../art/panels';
import { at, type NodeDef } from '../../../../engine';

/** In place of the things once all have been tried: what is left to try. */
export const advice = (next: string): NodeDef =>
  picture(
    'advice',
    field(704, 150, '#fff3d6', 20),
    at(0, -404, { active: false }),
    text('done', '东西都试过了！', 30, at(0, 32)),
    text('next', next, 36, at(0, -22)),
  );
