/*
 * Binds this level's requests and pass line to the shared plant controller, and sounds an effect
 * before the inherited exposure runs, without waiting for it.
 */
import type { Node } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { PlantCtrl } from '../toolkit/families/plants/PlantCtrl';
import { passLine, requests } from './requests';

/** At night, in the greenhouse. */
export class LevelCtrl_327_60 extends PlantCtrl {
  protected readonly requests = requests;
  protected readonly passLine = passLine;

  protected override plantExpose(plant: Node): void {
    void AudioManager.playEffect('300_ef_guijiao');
    super.plantExpose(plant);
  }
}
