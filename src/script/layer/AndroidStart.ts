import { Platforms_Android } from '../../ADManger/Platforms_Android';
import { Component } from '../../engine';

/** Finds the Android host, if there is one, before anything asks for a video. */
export class AndroidStart extends Component {
  protected override onLoad(): void {
    Platforms_Android.onInit();
  }
}
