/*
 * Builds the node tree of a level's time-and-hint bar and wires it to a TimeHintsystem component.
 * timeBar asks barOf for the bundle's form, makes the buttons, the time plate and the finger, then
 * hands the same nodes to the component as fields and to the root as children. The component finds
 * some children by name, so names such as "ad", "Label", "lbl", "finger" and "animationNode" must
 * stay as they are.
 */
import { drawing, inset } from '../../../art/drawing';
import { icon } from '../../../art/icon';
import { labelOf, outlined, picture, text } from '../../../art/nodes';
import { counterPlate, field, panel, push } from '../../../art/panels';
import { Align, at, Button, type Component, type ComponentDef, component, type NodeDef, named, node, type Picture, Sprite } from '../../../engine';
import { deafAtFirst, shade } from '../../../script/layer/kit';
import { barOf } from './bars';
import { PAGE_GROWS, TimeHintsystem } from './TimeHintsystem';

/** What a level may set of its bar; all else follows from the bundle. */
export interface BarOptions {
  /** Seconds. */
  readonly totalTime?: number;
  readonly addtime?: number;
}

const face = (kind: Parameters<typeof push>[0], width: number) => [component(Button), component(Sprite, { picture: push(kind, width, 88) })];

const mark = () => picture('ad', icon('clapper-board', 38), at(-46, 6));

/** The idle finger, with a white edge: without it, it would hardly show on the button. */
const hand = (): Picture => {
  // The icon is drawn twice, stroked white below and plain on top. Its 96 units sit 8 in from each
  // side of the 112 square, which leaves room for the stroke.
  const plain = icon('backhand-index-pointing-up', 96);
  return drawing(112, 112, `<g stroke="#fff" stroke-width="4" stroke-linejoin="round">${inset(plain, 8, 8)}</g>${inset(plain, 8, 8)}`);
};

/** The page that shows the hint of a step. */
function hintPage(): { page: NodeDef; label: NodeDef; close: NodeDef; answer: NodeDef } {
  const label = node('titleLabel', { color: 0x4a2b14 }, ...text('', '', 32, {}, { wrapWidth: 490, lineHeight: 1.35, align: 'left' }).components);
  const close = node('btn_close', at(-160, -284), ...face('main', 210), outlined('Label', '知道了', 34, at(0, 5)));
  const answer = node(
    'answerbtn',
    at(115, -284),
    ...face('hint', 300),
    picture('ad', icon('clapper-board', 38), at(-112, 6)),
    outlined('Label', '看完整答案', 34, at(16, 5)),
  );
  // Opening and closing the page scales this node alone, so the shade beside it keeps its size.
  // The height of "words" is provisional: openhint1 sets it to the label's height 0.1 seconds
  // after the text changes.
  const body = node(
    'animationNode',
    {},
    component(Sprite, { picture: panel(600, 780) }),
    outlined('title', '这一步的提示', 44, at(0, 322)),
    picture('paper', field(530, 500, '#fdeccb'), at(0, 32)),
    node('words', at(0, 32, { width: 490, height: 100 }), label),
    close,
    answer,
  );
  return { page: node('titleLayer', { active: false }, shade(), body, ...deafAtFirst(PAGE_GROWS)), label, close, answer };
}

/** The time-and-hint bar of a bundle's level. Where there is none, the host's own bar serves. */
export function timeBar(bundle: string, options?: BarOptions): NodeDef | null {
  // Passing options at all, even an empty object, asks for the usual bar when the bundle is not
  // listed.
  const its = barOf(bundle, options !== undefined);
  if (!its) return null;
  const { rules, alias, restart, ...form } = its;
  const hint = node('hintbtn', at(-268, 0), ...face('hint', 170), mark(), outlined('Label', '提示', 36, at(40, 5)));
  const time = node('timelabel', at(-82, 0), picture('plate', counterPlate(186, 52)), outlined('lbl', '倒计时:$1', 28, {}, { outline: 0 }));
  // At 120 the button spans 25 to 215, which leaves room for the restart button, whose left edge
  // is at 242.
  const more = node('addtimebtn', at(restart ? 120 : 200, 0), ...face('time', 190), mark(), outlined('Label', '加时', 36, at(26, 5)));
  const again =
    restart &&
    node(
      'Restartbtn',
      at(288, 0),
      component(Button),
      component(Sprite, { picture: push('plain', 92, 92) }),
      picture('icon', icon('counterclockwise-arrows-button', 54), at(0, 5)),
    );
  const finger = node('timeguideNode', at(-240, -50), picture('finger', hand()));
  const steps = form.hinttype === 1 ? hintPage() : null;
  // Options come after the form and so override it. A zero counts as not set, and the form's value
  // stays.
  const bar = component(TimeHintsystem, {
    ...form,
    rules,
    ...(options?.totalTime && { totalTime: options.totalTime }),
    ...(options?.addtime && { addtime: options.addtime }),
    timelabel: time,
    addtimebtn: more,
    hintbtn: hint,
    timeguideNode: finger,
    ...(again && { Restartbtn: again }),
    ...(steps && { titleLayer: steps.page, titleLabel: labelOf(steps.label), btn_close: steps.close, answerbtn: steps.answer }),
  });
  const edge: ComponentDef<Component> = component(Align, { bottom: 96 });
  return node('timehintsystem', { paused: false }, named(alias, bar), edge, hint, time, more, again || null, finger, steps?.page);
}
