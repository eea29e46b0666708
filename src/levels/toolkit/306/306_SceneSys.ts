import { Component, type Node } from '../../../engine';
import { levelHost } from '../../../script/layer/levelHost';

/** One of the scenes that lie side by side in a level. */
export interface Scene_306 {
  readonly id: number;
  readonly node: Node;
  /** Whether it shows at first. */
  readonly isEnable: boolean;
  /** A bar of icons that goes with it. */
  readonly icons?: Node;
  /** What the title says from then on. */
  readonly title?: string;
}

/** Settles when the new scene has taken the place of the old one. */
export type SceneChange = (from: Node | null, to: Node) => Promise<unknown>;

/** Shows one scene of a level at a time. */
export class SceneSys_306 extends Component {
  sceneList: readonly Scene_306[] = [];
  sceneChangeFunc: SceneChange = async (from, to) => {
    if (from) from.active = false;
    to.active = true;
  };
  /** −1 until a scene has been asked for. */
  private curId = -1;
  private readonly sceneMap = new Map<number, Scene_306>();

  get curIndex(): number {
    return this.curId;
  }
  get curScene(): Scene_306 | null {
    return this.sceneMap.get(this.curId) ?? null;
  }

  protected override onLoad(): void {
    for (const scene of this.sceneList) {
      this.sceneMap.set(scene.id, scene);
      for (const node of [scene.node, scene.icons]) if (node) node.active = scene.isEnable;
    }
  }

  getSceneNode(id: number): Node | null {
    return this.sceneMap.get(id)?.node ?? null;
  }

  /** Settles when the new scene shows. Never does if it shows already or does not exist. */
  async changeScene(id: number, change: SceneChange = this.sceneChangeFunc): Promise<Scene_306> {
    const [from, to] = [this.curScene, this.sceneMap.get(id)];
    if (id === this.curId || !to) return new Promise(() => {});
    if (from?.icons) from.icons.active = false;
    await change(from?.node ?? null, to.node);
    if (from) from.node.active = false;
    if (to.title) SceneSys_306.changeGameTitle(to.title);
    to.node.active = true;
    this.curId = id;
    return to;
  }

  static changeGameTitle(title: string): void {
    levelHost().titleLabel.text = title;
  }
}
