import { Component, makeTemplate, Node, node, runSteps, stage } from '../../src/engine';

/** An empty scene to put things into. */
export const emptyScene = (): Node => stage.show(makeTemplate('empty', node('Canvas', { width: 1080, height: 1920 })));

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
