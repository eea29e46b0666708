import { isPicture, type Picture } from '../../engine';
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

  /** A hint's picture, from the running level's bundle. */
  async getLevelHintImg(path: string, callback: (picture: Picture) => void): Promise<void> {
    const bundle = GameGlobal.currLevelBundle;
    // Two levels may well name their pictures alike.
    const key = `${bundle?.name}/${path}`;
    const known = this.spriteFrameMap.get(key);
    if (known) return callback(known);
    if (!bundle) return;
    const { value, error } = await bundle.load(path);
    if (error || !isPicture(value)) {
      console.error('load SpriteFrame fail with : ', error);
      return;
    }
    this.spriteFrameMap.set(key, value);
    callback(value);
  }
}

export const SpriteFrameManager = new PictureService();
