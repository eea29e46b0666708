import { Clips, type Node } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { PlantCtrl } from '../toolkit/families/PlantCtrl';
import { passLine, requests } from './requests';

/** At night, in the greenhouse. */
export class LevelCtrl_327_60 extends PlantCtrl {
  protected readonly requests = requests;
  protected readonly passLine = passLine;

  protected override onLoad(): void | Promise<void> {
    // The finger stays on the request that unmasks the pepper: the others lose the level.
    this.guide.x = 0;
    (this.guide.getComponent(Clips) as Clips).clips = [{ name: 'taps', length: 0.9, loop: true, tracks: [{ key: 'y', values: [0, 12, 0] }] }];
    return super.onLoad();
  }

  protected override plantExpose(plant: Node): void {
    void AudioManager.playEffect('300_ef_guijiao');
    super.plantExpose(plant);
  }
}
