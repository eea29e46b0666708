import { type Label, type Node, Sprite, TOUCH_END } from '../../engine';
import { AudioManager } from '../manager/AudioManager';
import { SpriteFrameManager } from '../manager/SpriteFrameManager';
import { BaseLayer } from './BaseLayer';

/** Shows a hint: a text that scrolls if it is long, or a picture. */
export class TitleLayer extends BaseLayer {
  btn_close!: Node;
  btn_close1!: Node;
  /** The panel for texts. */
  node1!: Node;
  content!: Label;
  /** The panel for pictures. */
  node2!: Node;
  node2_sprite!: Node;

  protected override onLoad(): void {
    this.setAnimationState('moveTo');
    this.btn_close.on(TOUCH_END, this.aniOut, this);
    this.btn_close1.on(TOUCH_END, this.aniOut, this);
  }

  /** Kind 0 takes the text itself, any other the path of a picture in the running level's bundle. */
  init(kind: number, content: string): void {
    this.node1.active = kind === 0;
    this.node2.active = kind !== 0;
    if (kind === 0) {
      this.content.text = content;
      this.scheduleOnce(() => {
        if (this.content.node.parent) this.content.node.parent.height = this.content.node.height;
      }, 0.1);
      return;
    }
    void SpriteFrameManager.getLevelHintImg(content, (picture) => {
      const sprite = this.node2_sprite.getComponent(Sprite);
      if (this.destroyed || !sprite) return;
      sprite.picture = picture;
      this.node2_sprite.setSize(picture.width * 1.5, picture.height * 1.5);
    });
  }

  private aniOut(): void {
    if (!this.isOpen) return;
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.animationOut();
  }
}
