import { PlantCtrl } from '../toolkit/families/plants/PlantCtrl';
import { passLine, requests } from './requests';

/** By day, before the manor's white gate. */
export class LevelCtrl_327_54 extends PlantCtrl {
  protected readonly requests = requests;
  protected readonly passLine = passLine;
}
