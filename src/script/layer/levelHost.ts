import { stage } from '../../engine';
import { Game } from './Game';

/** The in-level host, for whoever acts on the level that runs. */
export const levelHost = (): Game => stage.get('Canvas/game').getComponent(Game) as Game;
