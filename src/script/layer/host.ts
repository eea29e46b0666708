import { stage } from '../../engine';
import { Game } from './Game';

/** The in-level host, for popups that act on the level behind them. */
export const host = (): Game | null => stage.find('Canvas/game')?.getComponent(Game) ?? null;

/** A step that counts only as long as the present level runs. */
export const forThisLevel = (step: () => void): (() => void) => host()?.forThisLevel(step) ?? step;
