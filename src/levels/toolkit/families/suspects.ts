import { outlined, picture, text } from '../../../art/nodes';
import { field } from '../../../art/panels';
import { at, type NodeDef, type Place } from '../../../engine';

/** In place of the things once all have been tried: what is left to try. */
export const advice = (next: string): NodeDef =>
  picture(
    'advice',
    field(704, 150, '#fff3d6', 20),
    at(0, -404, { active: false }),
    text('done', '东西都试过了！', 30, at(0, 32)),
    text('next', next, 36, at(0, -22)),
  );

/** From the first wrong answer on: the level goes on, but can't be won any more. */
export const regret = (words: string, place: Place): NodeDef => outlined('regret', words, 28, { color: 0xffe27a, ...place, active: false });
