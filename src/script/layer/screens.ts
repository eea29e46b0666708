import { stage } from '../../engine';

/** Shows a screen of the main scene. One that is still on its way out comes back. */
export function showScreen(name: 'PreStartUI' | 'main' | 'level' | 'game'): void {
  const screen = stage.get(`Canvas/${name}`);
  screen.active = false;
  screen.active = true;
}

export function hideScreen(name: 'PreStartUI' | 'main' | 'level' | 'game'): void {
  stage.get(`Canvas/${name}`).active = false;
}
