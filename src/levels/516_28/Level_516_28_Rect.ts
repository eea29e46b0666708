import { Component, type Node, type Picture, Sprite, TOUCH_END, tween } from '../../engine';
import { notYet } from '../../script/common/signs';
import { AudioManager } from '../../script/manager/AudioManager';
import type { Level_516_28 } from './Level_516_28';

/** A hidden sum of money; its number is its node's name, from 1. */
export class Level_516_28_Rect extends Component {
  /** The thing in the room that looks different without the money. */
  iconnode: Node | null = null;
  /** The money. */
  changenode!: Node;
  change_sprite: readonly Picture[] = [];
  /** 0 changes the thing, 1 lets the money pop up and stay; with 0, 2, 3 and 5 it rises and goes. */
  type = 0;
  /** It can be taken now. */
  isclick = false;
  /** The picture that pops up. */
  num = 0;
  id = 0;
  /** Set by the room at the beginning. */
  level: Level_516_28 | null = null;

  protected override onLoad(): void {
    this.id = Number.parseInt(this.node.name, 10) - 1;
  }

  protected override start(): void {
    this.node.on(TOUCH_END, this.Touchend, this);
  }

  private Touchend(): void {
    const { level } = this;
    if (level && this.isclick) level.whenFree(this.changenode, () => this.Check(level));
    else if (this.iconnode) notYet(this.iconnode);
  }

  private Check(level: Level_516_28): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    if (this.type === 0) this.show(this.iconnode, 0);
    if (this.type === 1) this.popUp();
    if ([0, 2, 3, 5].includes(this.type)) {
      this.isclick = false;
      this.fadeNodeanim(this.changenode, 50);
      level.showDialog(this.id);
    }
    this.node.off(TOUCH_END, this.Touchend, this);
    level.planadd(this.id);
  }

  private popUp(): void {
    this.show(this.changenode, this.num);
    this.changenode.active = true;
    this.changenode.scale = 0;
    tween(this.changenode).to(0.5, { scale: 1 }).start();
  }

  show(node: Node | null, picture: number): void {
    const sprite = node?.getComponent(Sprite);
    if (sprite) sprite.picture = this.change_sprite[picture] ?? null;
  }

  private fadeNodeanim(node: Node, dy: number): void {
    node.active = true;
    node.opacity = 255;
    tween(node).by(0.5, { opacity: -255, y: dy }).start();
  }
}
