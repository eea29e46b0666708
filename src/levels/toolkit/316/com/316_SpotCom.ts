import { Component, type Label, Node, type Picture, Sprite } from '../../../../engine';
import { getBitValue, setBitValue } from '../utils/316_BitTool';
import { EcsMag_316 } from '../utils/316_EcsMag';

// The entities of the kit: they hold what is to be known of a node, and the systems do the rest.

/** Something to be found. Its number stands in its node's name: "spot_10". */
export class SpotCom_316 extends Component {
  /** Bit 0 says whether it has been found. */
  value = 0;

  get id(): number {
    return Number.parseInt(this.node.name.split('_')[1] ?? '', 10) || 0;
  }
  set id(id: number) {
    this.node.name = `${this.node.name.split('_')[0]}_${id}`;
  }

  get isFind(): boolean {
    return getBitValue(this.value, 0) === 1;
  }
  set isFind(found: boolean) {
    this.value = setBitValue(this.value, 0, 1, found ? 1 : 0);
  }

  protected override onPreload(): void {
    EcsMag_316.regCom(this);
  }

  protected override onPreDestroy(): void {
    EcsMag_316.destroyCom(this);
  }
}

/** Something with a state that its level gives a meaning; `StateNodeSys_316` tells of every change. */
export class StateCom_316 extends SpotCom_316 {
  state = 0;
}

/** Something that is known by a picture and a caption. */
export class IconCom_316 extends SpotCom_316 {
  icon!: Sprite;
  title!: Label;

  get titleStr(): string {
    return this.title.text;
  }
  set titleStr(text: string) {
    this.title.text = text;
  }
}

/** An icon whose picture can leave its place: it flies there when it is found, or is dragged away. */
export class IconScaleCom_316 extends IconCom_316 {
  /** What flies; if only a picture is given, a node for it is made when it is needed. */
  scaleTarget: Node | null = null;
  scaleImg: Picture | null = null;
  /** Its size while it is shown or dragged, and where it rests. */
  scaleSize = 1;
  lastSize = 0.2;

  /** What flies, with its picture on; nothing if this icon has none. */
  flyer(): Node | null {
    const { scaleImg } = this;
    if (!scaleImg) return this.scaleTarget;
    this.scaleTarget ??= new Node('target');
    const sprite = this.scaleTarget.getComponent(Sprite) ?? this.scaleTarget.addComponent(new Sprite());
    sprite.picture = scaleImg;
    return this.scaleTarget;
  }
}

/** Something that gets a mark when it is found: the sprite of its own node, unless another is named. */
export class MarkCom_316 extends SpotCom_316 {
  markNode: Sprite | null = null;

  get mark(): Sprite | null {
    return this.markNode ?? this.node.getComponent(Sprite);
  }
}
