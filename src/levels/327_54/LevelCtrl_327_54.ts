import { Clips } from '../../engine';
import { PlantCtrl } from '../toolkit/families/PlantCtrl';
import { passLine, requests } from './requests';

/** By day, before the manor's white gate. */
export class LevelCtrl_327_54 extends PlantCtrl {
  protected readonly requests = requests;
  protected readonly passLine = passLine;

  protected override onLoad(): void | Promise<void> {
    // The finger stays on the request that unmasks the nut: the others lose the level.
    (this.guide.getComponent(Clips) as Clips).clips = [{ name: 'taps', length: 0.9, loop: true, tracks: [{ key: 'y', values: [0, 12, 0] }] }];
    return super.onLoad();
  }
}
