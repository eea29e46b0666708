import type { Point } from '../../../engine';
import { Icon_306 } from './common_com/Icon_306';

/** The frame of something that is still to be found. */
export class IconCom_306_21 extends Icon_306 {
  findWorldPos: Point = { x: 0, y: 0 };
}
