/*
 * Hands the engine the font, the scenes and a table of loaders; the two bundles imported here are
 * fetched only when their loader is called.
 */
import './script/adapter/AudioMag_Adapter';
import { font } from './art/font';
import { assets, stage, useFont } from './engine';
import { levelBundles } from './levels';
import { scenes } from './scenes';

/** Tells the engine what there is to load. */
export function registerGame(): void {
  useFont(font);
  stage.register(scenes);
  assets.register({
    uiRes: async () => (await import('./bundles/uiRes')).default,
    localRes: async () => (await import('./bundles/localRes')).default,
    ...levelBundles,
  });
}
