import type { Picture } from '../../engine';
import { GameGlobal } from '../adapter/GameGlobal';
import { AssetManager } from './AssetManager';

/** Pictures fetched by path, kept for the run. */
class PictureService {
  readonly spriteFrameMap = new Map<string, Picture>();

  createSpriteFrame(key: string): Picture | undefined {
    return this.spriteFrameMap.get(key);
  }

  /** A picture of "localRes", by its path below "SpriteFrame/". A known one arrives inside this call. */
  getSpriteFrame(path: string, callback: (picture: Picture) => void): void {
    const key = `SpriteFrame/${path}`;
    const known = this.spriteFrameMap.get(key);
    if (known) callback(known);
    else AssetManager.loadSpriteFrame(key, callback);
  }

  /** A hint's picture, from the running level's bundle. Two levels may well name their pictures alike. */
  getLevelHintImg(path: string, callback: (picture: Picture) => void): void {
    const known = this.spriteFrameMap.get(`${GameGlobal.currLevelBundle?.name}/${path}`);
    if (known) callback(known);
    else void AssetManager.loadSpriteFrameFromLevelBundle(path, callback);
  }
}

export const SpriteFrameManager = new PictureService();
