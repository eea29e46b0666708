import { boy } from '../../art/cast';
import { fox } from '../../art/creatures';
import { icon } from '../../art/icon';
import { picture } from '../../art/nodes';
import { field, sky } from '../../art/panels';
import { forever } from '../../art/things/moving';
import { at, type ComponentDef, component, Label, Mask, type Node, type NodeDef, node, type Picture, ScrollView, Sprite } from '../../engine';
import { AudioManager } from '../manager/AudioManager';
import { SpriteFrameManager } from '../manager/SpriteFrameManager';
import { BaseLayer } from './BaseLayer';
import { body, button, closeButton, popup } from './kit';

/** What a page may reach below its window without hiding a line. */
const SPARE = 12;

/** Shows a hint: a text that scrolls if it is long, or a picture. */
export class TitleLayer extends BaseLayer {
  btn_close!: Node;
  btn_close1!: Node;
  /** The panel for texts. */
  node1!: Node;
  content!: Label;
  /** Says that the text goes on below. */
  more!: Node;
  /** The panel for pictures. */
  node2!: Node;
  node2_sprite!: Node;

  protected override onLoad(): void {
    this.setAnimationState('moveTo');
    this.onTap(this.btn_close, this.aniOut);
    this.onTap(this.btn_close1, this.aniOut);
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

  protected override update(): void {
    const page = this.content.node.parent as Node;
    this.more.active = this.node1.active && page.y - page.height < this.node1.rect().y - SPARE;
  }

  private aniOut(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.animationOut();
  }
}

const PAPER = '#fdeccb';
const words = node('content', { anchorY: 1, color: 0x4a2b14 }, component(Label, { fontSize: 42, lineHeight: 1.35, wrapWidth: 720, align: 'left' }));
const wordsLabel = words.components[0] as ComponentDef<Label>;
const page = node('page', at(0, 385, { width: 740, height: 770, anchorY: 1 }), words);
const textPanel = node('node1', at(0, 70, { width: 760, height: 780 }), component(Mask), component(ScrollView, { content: page }), page);
const more = picture(
  'more',
  sky(`${PAPER}00`, PAPER),
  at(0, -266, { width: 760, height: 148, active: false }),
  picture('arrow', icon('down-arrow', 64), at(0, -30), forever(1, { y: [0, -14, 0] }, { easing: 'smooth' })),
);
const shown = node('node2_sprite', {}, component(Sprite));
const picturePanel = node('node2', at(0, 70, { active: false }), shown);
const close = closeButton('btn_close', at(390, 570));
const close1 = button('btn_close1', '知道了', at(0, -480), { kind: 'main', width: 420 });
/** Looks over the title. */
const peeping = (shown: Picture, x: number, pace: number) =>
  picture('peeping', shown, at(x, 700, { anchorY: 0.3 }), forever(pace, { y: [0, 18, 0] }, { easing: 'smooth' }));
const sheet = body(
  '关卡提示',
  880,
  1200,
  node('paper', at(0, 70), component(Sprite, { picture: field(780, 820, PAPER) })),
  textPanel,
  more,
  picturePanel,
  close,
  close1,
);
/** They come and go with the sheet that hides their lower halves. */
const panel: NodeDef = {
  ...sheet,
  // Low enough for the message that rises over the middle of the screen when a hint is paid.
  place: { ...sheet.place, y: -50 },
  components: [],
  children: [
    peeping(boy.bust('winking', 210), -170, 2.6),
    peeping(fox.bust('smug', 210), 170, 3.3),
    node('sheet', {}, sheet.components),
    ...sheet.children,
  ],
};

export default popup(
  'titleLayer',
  component(TitleLayer, {
    animationNode: panel,
    btn_close: close,
    btn_close1: close1,
    node1: textPanel,
    content: wordsLabel,
    more,
    node2: picturePanel,
    node2_sprite: shown,
  }),
  panel,
);
