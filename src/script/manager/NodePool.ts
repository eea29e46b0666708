import { instantiate, type Node, type Template } from '../../engine';

/** Idle nodes of one kind, used again and again. */
export class NodePool {
  private readonly idle: Node[] = [];

  constructor(private readonly template: Template) {}

  fill(count: number): void {
    while (this.idle.length < count) this.idle.push(instantiate(this.template));
  }

  /** An idle node under the parent, or a new one. */
  take(parent: Node): Node {
    const node = this.idle.pop() ?? instantiate(this.template);
    parent.addChild(node);
    return node;
  }

  give(node: Node): void {
    node.remove();
    if (!node.destroyed) this.idle.push(node);
  }

  clear(): void {
    for (const node of this.idle.splice(0)) node.destroy();
  }
}
