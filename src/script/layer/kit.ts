import { icon } from '../../art/icon';
import { block, outlined, picture } from '../../art/nodes';
import { type ButtonKind, panel, plate, push } from '../../art/panels';
import {
  at,
  Button,
  Component,
  type ComponentDef,
  component,
  makeTemplate,
  type Node,
  type NodeDef,
  node,
  type Picture,
  type Place,
  type Template,
  TOUCH_END,
} from '../../engine';

/** Takes the touches that would reach what lies beneath. */
export class Blocker extends Component {
  protected override onLoad(): void {
    this.node.on(TOUCH_END, () => {}, this);
  }
}

/** Larger than any screen, so that nothing shows around it. */
const ALL = 6000;

/** Keeps what it stands in front of from the player's fingers until it has come to rest and can be read. */
export class DeafAtFirst extends Component {
  blocker!: Node;
  seconds = 0;

  protected override onEnable(): void {
    this.blocker.active = true;
    this.rearm(this.listen, this.seconds);
  }

  private listen(): void {
    this.blocker.active = false;
  }
}

/** The last contents of whatever opens under the finger of somebody who may still be tapping. */
export function deafAtFirst(seconds = 0.4): readonly [ComponentDef<Component>, NodeDef] {
  const blocker = node('deaf', { width: ALL, height: ALL, active: false }, component(Blocker));
  return [component(DeafAtFirst, { blocker, seconds }), blocker];
}

export const shade = (opacity = 165): NodeDef => block('block', 0x2a1c14, ALL, ALL, { opacity }, component(Blocker));

interface ButtonLook {
  readonly kind?: ButtonKind;
  readonly width?: number;
  readonly size?: number;
  /** Shows that a video has to be watched. */
  readonly video?: boolean;
}

/** A button with a caption. Its first child is the video mark where it has one, else the caption. */
export function button(name: string, caption: string, place: Place, look: ButtonLook = {}, ...more: Parameters<typeof node>[2][]): NodeDef {
  const { kind = 'main', width = 380, size = 52, video = false } = look;
  const mark = video && picture('ad', icon('clapper-board', 64), at(width / 2 - 44, 52));
  const words = outlined('Label', caption, size, at(0, 8), { maxWidth: width - 70 });
  return node(name, place, component(Button), ...pictured(push(kind, width)), mark, words, ...more);
}

const pictured = (shown: Picture) => picture('', shown).components;

/** A cushion with a picture. */
export const iconButton = (name: string, shown: Picture, place: Place, kind: ButtonKind = 'white', size = 132): NodeDef =>
  node(name, place, component(Button), ...pictured(push(kind, size, size)), picture('icon', shown, at(0, 8)));

export const closeButton = (name: string, place: Place): NodeDef => iconButton(name, icon('cross-mark', 52), place, 'white', 104);

/** The body of a popup, with its title above the edge. */
export const body = (title: string, width: number, height: number, ...contents: Parameters<typeof node>[2][]): NodeDef =>
  lowBody(0, title, width, height, ...contents);

/** The same for contents whose origin lies `low` below its middle. */
export function lowBody(low: number, title: string, width: number, height: number, ...contents: Parameters<typeof node>[2][]): NodeDef {
  const head = picture('plate', plate(Math.min(width - 120, 640)), at(0, height / 2 - 10 + low), outlined('title', title, 62, at(0, 8)));
  return node('animationNode', at(0, -low, { anchorY: 0.5 - low / height }), ...pictured(panel(width, height)), ...contents, head);
}

/** A popup's template: a shade over everything behind it, the body, and the component that runs it. It is deaf at first. */
export function popup(name: string, runs: ComponentDef<Component>, ...contents: Parameters<typeof node>[2][]): Template {
  return makeTemplate(name, node(name, {}, runs, shade(), ...contents, ...deafAtFirst()));
}
