import { picture } from '../../art/nodes';
import { FIGURE } from '../../art/people';
import { at, type NodeDef, node, type Picture, type Place } from '../../engine';
import { choice, figure } from '../toolkit/scene';

/** Somebody with several faces, the mouths that move over them, and a place for what is said. Others may follow as contents. */
export const actor = (
  name: string,
  place: Place,
  size: number,
  faces: Readonly<Record<string, Picture>>,
  mouths: readonly Picture[],
  ...contents: Parameters<typeof node>[2][]
): NodeDef => {
  const sized = (shown: Picture) => shown.sized(FIGURE.width * size);
  return figure(
    name,
    place,
    choice('face', {}, 0, ...Object.entries(faces).map(([mood, shown]) => picture(mood, sized(shown)))),
    choice('mouth', at(0, 0, { active: false }), 0, ...mouths.map((mouth, i) => picture(`mouth${i}`, sized(mouth)))),
    node('speech', at(0, 172 * size)),
    ...contents,
  );
};
