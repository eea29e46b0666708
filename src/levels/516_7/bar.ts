/*
 * Builds a small time bar with a countdown, a hint button, a button for more time and a pointing
 * finger, all driven by one timer component.
 */
import { icon } from '../../art/icon';
import { outlined, picture } from '../../art/nodes';
import { counterPlate, push } from '../../art/panels';
import { at, Button, component, type NodeDef, node, Sprite } from '../../engine';
import { lv516_7_timesys } from './lv516_7_timesys';

const button = (name: string, x: number, kind: 'hint' | 'time', caption: string): NodeDef =>
  node(name, at(x, 0), component(Button), component(Sprite, { picture: push(kind, 180, 88) }), outlined('Label', caption, 36, at(0, 5)));

/** The first and smallest bar. It stands in its level's scene, switched off: the host's own is the only clock there. */
export function reducedBar(): NodeDef {
  const hintbtn = button('hintbtn', -250, 'hint', '提示');
  const addtimebtn = button('addtimebtn', 250, 'time', '加时');
  const timelabel = node('timelabel', {}, picture('plate', counterPlate(200, 52)), outlined('lbl', '倒计时:$1', 28));
  const timeguideNode = node('timeguideNode', at(-220, -50), picture('finger', icon('backhand-index-pointing-up', 96)));
  // The component gets the very nodes that become children in the next statement. Building
  // separate copies would leave it changing nodes that are not on the screen.
  const bar = component(lv516_7_timesys, { timelabel, addtimebtn, hintbtn, timeguideNode });
  // Starts inactive, so something else has to switch the bar on.
  return node('timesys', at(0, -540, { active: false, paused: false }), bar, timelabel, hintbtn, addtimebtn, timeguideNode);
}
