import { distance, Node, type Picture, type Point, Sprite, tween } from '../../../../engine';
import { IconScaleCom_316 } from '../com/316_SpotCom';
import { type Attrs, EcsMag_316 } from '../utils/316_EcsMag';
import { BaseSys_316 } from './316_BaseSys';

/** What comes with a find while it is shown. */
export enum AniType {
  Plain,
  Mask,
  Light,
  MaskAndLight,
  /** It is not shown at all, but flies straight into its place. */
  Straight,
}

/** Shows what has been found: it flies to the middle of the scene, rests there, and flies into its place in the bar. */
export class Icon2Scale_316 extends BaseSys_316 {
  static readonly EventType = {
    /** The id, before anything moves, and when all is in place. */
    ICON_SHOW: 'ICON_SHOW',
    ICON_SHOW_END: 'ICON_SHOW_END',
  } as const;

  /** Its anchor is the middle. */
  scene!: Node;
  aniType = AniType.Plain;
  /** Darkens the scene. */
  mask: Node | null = null;
  /** Turns behind the find. */
  lightImg: Picture | null = null;
  lightSize = 1;
  stayTime = 0.5;
  iconShowTime = 0.5;
  /** Units a second, to the middle and from there. */
  moveShowSpeed = 500;
  moveBackSpeed = 500;

  protected override onLoad(): void {
    this.darken(false);
  }

  protected override update(): void {
    for (const { enabled, isFind, icon, title } of EcsMag_316.getComs(IconScaleCom_316)) {
      if (!enabled || isFind) continue;
      icon.node.active = false;
      title.node.active = false;
    }
  }

  getIcon(id: number): IconScaleCom_316[] {
    return EcsMag_316.getAttrById(id, IconScaleCom_316);
  }

  /** Changes also those that are switched off. */
  setIcon(id: number, attrs: Attrs<IconScaleCom_316>): void {
    for (const icon of EcsMag_316.getComs(IconScaleCom_316)) if (icon.id === id) Object.assign(icon, attrs);
  }

  /** Settles when the find, which comes from a point of the stage, is in its place. */
  async showIcon(id: number, from: Point): Promise<void> {
    this.emit(Icon2Scale_316.EventType.ICON_SHOW, id);
    await Promise.all(this.getIcon(id).map((icon) => this.present(icon, from)));
    this.emit(Icon2Scale_316.EventType.ICON_SHOW_END, id);
  }

  private async present(com: IconScaleCom_316, from: Point): Promise<void> {
    const { node, icon, title } = com;
    icon.node.active = false;
    title.node.active = false;
    com.isFind = true;
    node.active = true;
    node.z = 1;
    const flyer = com.flyer();
    if (flyer) await this.fly(flyer, com, node.fromStage(from));
    Object.assign(icon.node, { active: true, scale: 0 });
    await tween(icon.node).to(this.iconShowTime, { scale: 1 }, { easing: 'backOut' }).run();
    title.node.active = true;
    node.z = 0;
  }

  private async fly(flyer: Node, { node, scaleSize, lastSize }: IconScaleCom_316, from: Point): Promise<void> {
    const middle = node.pointOf(this.scene);
    node.addChild(flyer);
    Object.assign(flyer, { active: true, position: from, scale: this.aniType === AniType.Straight ? scaleSize : 0 });
    if (this.aniType !== AniType.Straight) {
      const seconds = distance(from, middle) / this.moveShowSpeed;
      this.darken([AniType.Mask, AniType.MaskAndLight].includes(this.aniType));
      const light = this.shine(node, middle, seconds);
      await tween(flyer)
        .to(seconds, { ...middle, scale: scaleSize }, { easing: 'backOut' })
        .wait(this.stayTime)
        .run();
      this.darken(false);
      if (light)
        tween(light)
          .to(0.2, { scale: 0 }, { easing: 'backIn' })
          .call(() => light.destroy())
          .start();
    }
    await tween(flyer)
      .to(distance(middle, { x: 0, y: 0 }) / this.moveBackSpeed, { x: 0, y: 0, scale: lastSize })
      .run();
    flyer.active = false;
  }

  private darken(on: boolean): void {
    if (this.mask) this.mask.active = on;
  }

  /** A light of its own for each find, as several may be on their way. */
  private shine(behind: Node, position: Point, seconds: number): Node | null {
    if (!this.lightImg || ![AniType.Light, AniType.MaskAndLight].includes(this.aniType)) return null;
    const light = new Node('light');
    light.addComponent(new Sprite()).picture = this.lightImg;
    Object.assign(light, { position, scale: 0, z: -1 });
    behind.addChild(light);
    tween(light).to(seconds, { scale: this.lightSize }, { easing: 'backOut' }).start();
    tween(light).by(5, { angle: 360 }).forever().start();
    return light;
  }
}
