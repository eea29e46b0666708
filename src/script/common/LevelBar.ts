import type { Component, Node } from '../../engine';

/** Emitted on the level's root, with the seconds that a video has bought: for levels with a clock of their own. */
export const TIME_BOUGHT = 'TIME_BOUGHT';

/** Emitted on the level's root when its countdown has to stop. */
export const CLOSESETTIME = 'CLOSESETTIME';

/** What the host knows of a level's own time-and-hint bar: the first component on the root's child "timehintsystem". */
export interface LevelBar extends Component {
  hintbtn: Node;
  addtimebtn: Node;
  /** Older bars have none. */
  Restartbtn?: Node | null;
  /** The current hint is paid for. */
  isshowhint: boolean;
  /** Set while a free hint is on offer; the bar calls it once, when a hint opens, and says whether it was paid for with this one. */
  endFreeOffer: ((isSpent: boolean) => void) | null;
  /** Redraws the hint button. */
  upBtnUI(): void;
}

export const isLevelBar = (component: Component): component is LevelBar =>
  'hintbtn' in component && 'isshowhint' in component && 'upBtnUI' in component;
