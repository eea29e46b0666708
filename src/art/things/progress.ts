import { type ComponentDef, component, type NodeDef, node, type Place, ProgressBar, Sprite } from '../../engine';
import { outlined, picture } from '../nodes';
import { track, trackFill } from '../panels';

/** A small bar for the rounds that are done, and the component that fills it. With `of`, it also counts them: "0/9". */
export function progressBar(place: Place, { width = 160, of = 0 } = {}): { readonly progress: NodeDef; readonly bar: ComponentDef<ProgressBar> } {
  const fill = component(Sprite, { picture: trackFill(width - 12, 18), fill: 'horizontal' });
  const bar = component(ProgressBar, { bar: fill });
  return { progress: picture('progress', track(width, 30), place, bar, node('fill', {}, fill), of > 0 && outlined('lbl', `0/${of}`, 26)), bar };
}
