import { Component, type Label, type Node, Skeleton, Sprite, TOUCH_CANCEL, TOUCH_END, tween } from '../../engine';
import { hop } from '../../script/common/signs';
import { AudioManager } from '../../script/manager/AudioManager';
import { CLOSEGUIDE, LevelCtrl, SWITCHGUIDEHINT } from '../toolkit/LevelCtrl';

const FIGURES = 12;
const [CLOTH, CABINET, CAGE, CURTAIN] = [21, 22, 23, 24];
/** What the monkey does in the end. */
const [JOINS, EATS] = [1, 2];

/** A figure to find, or something that hides one; its number is its node's name. */
export class lv618_ItemId extends Component {
  private time = 0;
  private readonly animName = ['dh1', 'dh2', 'dh3', 'dh4'];

  /** Known from the beginning: what has just come to light may be tapped before it starts. */
  get id(): number {
    return Number.parseInt(this.node.name, 10);
  }

  protected override start(): void {
    if (this.id <= FIGURES) this.xiangjiaoanim();
  }

  /** Dances each of three steps three times and the fourth once, over and over. */
  private xiangjiaoanim(): void {
    const dancer = this.node.getComponent(Skeleton);
    const step = Math.floor(this.time / 3) % 4;
    dancer?.setCompleteListener(() => {
      this.time += step === 3 ? 3 : 1;
      this.xiangjiaoanim();
    });
    dancer?.setAnimation(this.animName[step] as string, true);
  }
}

/** Twelve bananas have made themselves at home in a room. */
export class lv618_LevelCtrl extends LevelCtrl {
  /** Figures "1" to "12", and what covers some of them, "21" to "24". */
  map!: Node;
  /** A circle for each figure. */
  quan!: Node;
  monkey!: Node;
  /** The cage, and the bird that it seems to be about. */
  niaolong!: Node;
  niao!: Node;
  count!: Label;
  guide!: Node;
  private findCount = 0;

  protected override start(): void {
    this.node.emit(SWITCHGUIDEHINT, false);
    tween(this.guide).to(0.3, { scale: 1.2 }).to(0.3, { scale: 1 }).forever().start();
    AudioManager.stopMusic();
    void AudioManager.playMusic('lv618_bgm', true);
    for (const item of this.map.getComponentsInChildren(lv618_ItemId)) {
      const { node } = item;
      // A thing that is pulled only hops: it has to be tapped.
      const stir = () => hop(item.id === CAGE ? this.niaolong : node, AudioManager.audioName.BUTTON);
      node.on(TOUCH_CANCEL, stir);
      node.once(TOUCH_END, () => {
        node.off(TOUCH_CANCEL, stir);
        this.onTouchEnd(item);
      });
    }
  }

  /** Once time is up, the monkey has found them first. */
  protected override onLost(): void {
    this.guide.active = false;
    this.shownode(this.monkey, EATS);
  }

  private onTouchEnd({ id, node }: lv618_ItemId): void {
    if (this.guide.parent) this.guide.parent.active = false;
    this.node.emit(SWITCHGUIDEHINT, true);
    this.node.emit(CLOSEGUIDE);
    if (id > FIGURES) this.hideMask(id, node);
    else this.showCircle(id);
  }

  private hideMask(id: number, cover: Node): void {
    if (id === CLOTH) {
      void AudioManager.playEffect('lv618_bu');
      cover.child(0).active = false;
    } else if (id === CABINET) {
      void AudioManager.playEffect('lv618_guizi');
      cover.child(0).active = false;
      cover.child(1).active = true;
    } else if (id === CAGE) {
      void AudioManager.playEffect('lv618_right');
      tween(this.niaolong)
        .to(0.5, { opacity: 0 })
        .call(() => this.freeBird())
        .start();
    } else if (id === CURTAIN) {
      void AudioManager.playEffect('lv618_cl');
      const curtain = cover.child(0).getComponent(Sprite);
      if (curtain) tween(curtain).to(1, { fillRange: 0 }).start();
    }
  }

  private freeBird(): void {
    AudioManager.stopAllEffects();
    void AudioManager.playEffect('lv618_bird');
    tween(this.niao).by(0.5, { x: -35 }).start();
  }

  private showCircle(id: number): void {
    void AudioManager.playEffect('lv618_right');
    const circle = this.quan.child(id - 1).getComponent(Sprite);
    if (circle) tween(circle).to(0.5, { fillRange: 1 }).start();
    this.findCount++;
    this.count.text = `${this.findCount}/${FIGURES}`;
    if (this.findCount < FIGURES) return;
    this.shownode(this.monkey, JOINS);
    this.scheduleOnce(this.onGameSucc, 2);
  }
}
