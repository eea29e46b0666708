import { Component, input, makeTemplate, Node, node, type Point, runSteps, stage, TOUCH_END, TOUCH_START, type TouchType } from '../../src/engine';

/** An empty scene to put things into. */
export const emptyScene = (): Node => stage.show(makeTemplate('empty', node('Canvas', { width: 1080, height: 1920 })));

/** A scene with these contents, in which everything has started; the one before has ended. */
export async function showLevel(...contents: Parameters<typeof node>[2][]): Promise<Node> {
  const level = stage.show(makeTemplate('level', node('level', {}, ...contents)));
  await runSteps(1);
  return level;
}

/** What a finger does, and the step that hears it. A number is a place on the line through the middle. */
export async function touch(type: TouchType, at: Point | number = 0, finger = 0): Promise<void> {
  input.push({ finger, type, location: typeof at === 'number' ? { x: at, y: 0 } : at });
  await runSteps(1);
}

export async function tap(at: Point | number = 0): Promise<void> {
  await touch(TOUCH_START, at);
  await touch(TOUCH_END, at);
}

/** Notes every hook it hears. */
export class Witness extends Component {
  log: string[] = [];
  label = '';
  onHear: (hook: string) => void = () => {};

  private hear(hook: string): void {
    this.log.push(`${hook} ${this.label}`.trim());
    this.onHear(hook);
  }
  protected override onPreload(): void {
    this.hear('preload');
  }
  protected override onLoad(): void {
    this.hear('load');
  }
  protected override onEnable(): void {
    this.hear('enable');
  }
  protected override start(): void {
    this.hear('start');
  }
  protected override update(): void {
    this.hear('update');
  }
  protected override onDisable(): void {
    this.hear('disable');
  }
  protected override onPreDestroy(): void {
    this.hear('preDestroy');
  }
  protected override onDestroy(): void {
    this.hear('destroy');
  }
}

/** A node with a witness that writes into a common log. */
export function witnessed(name: string, log: string[], ...children: Node[]): Node {
  const made = new Node(name);
  const witness = made.addComponent(new Witness());
  witness.log = log;
  witness.label = name;
  for (const child of children) made.addChild(child);
  return made;
}

export const seconds = (s: number): Promise<void> => runSteps(Math.round(s * 60));
