import { type Node, TOUCH_END, tween } from '../../engine';
import { AssetManager } from '../../script/manager/AssetManager';
import { AudioManager } from '../../script/manager/AudioManager';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { mouthIn, showSplash } from '../toolkit/motion';
import type { RuleBook } from '../toolkit/RuleBook';
import { choose } from '../toolkit/taps';
import { FRIEND, GIRL, VISITOR } from './lines';

/** Voices that don't stop the knocking at the door. */
const joining = ['lv511_5_1', 'lv511_5_6'];
/** The node in the scene of whoever speaks from a bubble. */
const seenAs: Readonly<Record<number, string>> = { [GIRL]: 'girl', [FRIEND]: 'friend', [VISITOR]: 'visitor' };

/** What both nights of the red moon have in common. */
export abstract class lv511_5_levelCtrl extends LevelCtrl {
  /** The scenes, in the order in which they are played. */
  mapscenes_parent!: Node;
  /** The pictures of the endings. */
  ENDs!: Node;
  rule!: RuleBook;
  private curScneid = 0;

  protected override onLoad(): void {
    super.onLoad();
    this.shownode(this.mapscenes_parent, -1);
    this.ENDs.active = false;
    this.node.opacity = 0;
    void AssetManager.loadSoundEffect_fileDir('AudioClip/lv_511/5', () => {
      if (this.node.destroyed) return;
      this.node.opacity = 255;
      this.shownode(this.mapscenes_parent, 0);
      void this.tell();
    });
  }

  /** No bubbles show over the open book of rules. */
  protected override update(): void {
    this.dialogs.active = !this.rule.isOpen;
  }

  protected abstract tell(): Promise<void>;

  protected get scene(): Node {
    return this.mapscenes_parent.child(this.curScneid);
  }

  protected parts<const P extends string>(...names: readonly P[]): Record<P, Node> {
    return Object.fromEntries(names.map((name) => [name, this.scene.get(name)])) as Record<P, Node>;
  }

  /** Only of those who can be seen from the front. */
  protected override mouthOf(bubble: number): Node | null {
    const name = seenAs[bubble];
    const place = bubble === VISITOR ? this.scene.getChildByName('open') : this.scene;
    const speaker = name ? place?.getChildByName(name) : null;
    const face = speaker?.getChildByName('mouth') ?? mouthIn(speaker);
    return face ?? null;
  }

  protected nextScene(): void {
    this.shownode(this.mapscenes_parent, ++this.curScneid);
  }

  /** Says something that has to be heard before the story goes on; a touch cuts it short. */
  protected say(line: Line): Promise<void> {
    return this.perform(() => this.playDialog(line));
  }

  override playsound(name: string, overlap = false, loop = false): void {
    super.playsound(name, overlap || joining.includes(name), loop);
  }

  protected knock(): void {
    this.playsound('lv511_5_door', false, true);
  }

  protected tapped(node: Node): Promise<void> {
    return new Promise((resolve) => node.once(TOUCH_END, () => resolve()));
  }

  /** Somebody knocks, talks through the door and is looked at. Settles with whether the player opens. */
  protected async visit(heard: Line, said: Line): Promise<boolean> {
    const { door, open, btns } = this.parts('door', 'open', 'btns');
    this.knock();
    this.showDialog(heard);
    await this.tapped(door);
    await showSplash(this);
    AudioManager.stopAllEffects();
    door.active = false;
    open.active = true;
    this.showDialog(said);
    btns.active = true;
    const answer = await choose(btns.children);
    btns.active = false;
    return answer === 0;
  }

  /** The visitor at the door vanishes. */
  protected leaves(): Promise<void> {
    return tween(this.scene.get('open/visitor')).to(0.5, { scale: 0, opacity: 0 }).run();
  }

  protected showEnding(k: number): Node {
    this.ENDs.active = true;
    return this.shownode(this.ENDs, k) as Node;
  }

  protected popUp(monster: Node): void {
    this.playsound('lv511_5_kb');
    monster.scale = 0;
    tween(monster).to(0.5, { scale: 1, opacity: 255 }).start();
  }

  /** She wakes up as light falls in. Her pictures: asleep, awake, and what makes her start. */
  protected async wakes(bed: Node): Promise<void> {
    const [asleep, awake] = bed.get('girl').children as [Node, Node];
    const light = bed.get('hong');
    light.opacity = 0;
    tween(light).to(1, { opacity: 155 }).start();
    Object.assign(awake, { active: true, opacity: 0 });
    await tween(awake).to(1, { opacity: 255 }).run();
    asleep.active = false;
  }

  protected phoneLightsUp(bed: Node): void {
    const lit = bed.get('phoneitem').child(1);
    lit.active = true;
    tween(lit).to(0.5, { opacity: 155 }).to(0.5, { opacity: 255 }).forever().start();
  }
}
