import { Component, type Node, type Point, tween } from '../../../engine';
import { IconCom_306_21 } from './306_21_IconCom';

/** Keeps a bar of empty frames, into which the finds fly. */
export class IconSys_306 extends Component {
  static readonly EventType = {
    /** Both come with the icon. */
    ICON_FIND: 'IconFind',
    /** Its picture has arrived. */
    MOVE_BACK: 'MoveBackIcon',
  } as const;

  /** The icons lie somewhere below it. */
  iconList!: Node;
  readonly iconMap = new Map<number, IconCom_306_21>();

  protected override onLoad(): void {
    for (const icon of this.iconList.getComponentsInChildren(IconCom_306_21)) if (icon.node.active) this.initIcon(icon);
  }

  initIcon(icon: IconCom_306_21): void {
    const { node } = icon;
    node.z = 0;
    icon.isFind = false;
    node.active = true;
    this.iconMap.set(icon.id, icon);
    node.get('sprite').active = false;
    node.get('title').active = false;
  }

  /** Whether there is such an icon, found only now. */
  findIcon(id: number): boolean {
    const icon = this.iconMap.get(id);
    if (!icon || icon.isFind) return false;
    icon.isFind = true;
    this.node.emit(IconSys_306.EventType.ICON_FIND, icon);
    return true;
  }

  /** The icon's picture flies from a place on the stage into its frame, over the others. */
  moveBackIcon(id: number, worldPos: Point): Promise<void> | undefined {
    const icon = this.iconMap.get(id);
    return icon && this.fly(icon, worldPos);
  }

  private async fly(icon: IconCom_306_21, from: Point): Promise<void> {
    const { node } = icon;
    const sprite = node.get('sprite');
    node.z = 1;
    Object.assign(sprite, { active: true, scale: 1.2, position: node.fromStage(from) });
    await tween(sprite).to(1, { scale: 1, x: 0, y: 0 }).run();
    node.z = 0;
    node.get('title').active = true;
    this.node.emit(IconSys_306.EventType.MOVE_BACK, icon);
  }
}
