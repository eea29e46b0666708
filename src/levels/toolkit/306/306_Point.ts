import { Component, type Node, overlaps, TOUCH_END, tween } from '../../../engine';
import { Glass_306 } from './306_Glass';
import { LevelCtrl_306 } from './306_LevelCtrl';

/** Something that a single tap finds. */
export class Point_306 extends Component {
  static readonly EventType = { Found: 'Found' } as const;

  canClick = false;
  isFound = false;

  protected override onLoad(): void {
    this.canClick = true;
    this.node.on(TOUCH_END, this.onTap, this);
  }

  private onTap(): void {
    if (!this.canClick || this.isFound) return;
    LevelCtrl_306.instance?.onTapEffect();
    this.isFound = true;
    this.node.emit(Point_306.EventType.Found);
  }
}

/** An icon of the bar that counts as found once its title shows. */
export class TitledIcon_306 extends Component {
  isShowTitle = false;
  title!: Node;

  protected override onLoad(): void {
    this.title.active = false;
  }
}

/** A point whose find brings up the title of its icon. */
export class Point_Show_Icon_306 extends Point_306 {
  static override readonly EventType = { ...Point_306.EventType, IconAnimEnd: 'IconAnimEnd' } as const;

  icon!: TitledIcon_306;

  protected override onLoad(): void {
    super.onLoad();
    this.node.on(Point_306.EventType.Found, this.showIcon, this);
  }

  private async showIcon(): Promise<void> {
    const { icon } = this;
    icon.title.active = true;
    await tween(icon.node).to(0.2, { scale: 1.2 }).to(0.2, { scale: 1 }).run();
    icon.isShowTitle = true;
    this.node.emit(Point_Show_Icon_306.EventType.IconAnimEnd);
  }
}

/** A point that can be found only under the magnifier. It lies in front of that, or the magnifier would catch its taps. */
export class Point_After_Watch_306 extends Point_306 {
  glass!: Glass_306;

  protected override onLoad(): void {
    super.onLoad();
    this.canClick = false;
    this.glass.node.on(Glass_306.EventType.UpdateGraphics, this.onGlass, this);
  }

  private onGlass(): void {
    this.canClick = overlaps(this.glass.node.stageBox(), this.node.stageBox());
  }
}
