import { type Label, type Node, TOUCH_START, tween } from '../../engine';
import { AssetManager } from '../../script/manager/AssetManager';
import { AudioManager } from '../../script/manager/AudioManager';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { Nodefadeanim, NodeMoveanim, showSplash } from '../toolkit/motion';
import { choose } from '../toolkit/taps';
import { driver as DRIVER, lines } from './lines';
import { type Choice, HOME, LEFT_BEHIND, type Scene, story } from './story';

const BEEP = 'lv508_1_cs';
const DRIVING_ON = 'lv508_1_zc';

/** The last bus through the fog, with a driver whom no mirror shows. */
export class lv508_1_LevelCtrl extends LevelCtrl {
  /** The scenes, in the order in which they are played. */
  mapscenes_parent!: Node;
  /** What the passenger has to decide. */
  title!: Label;
  gameoverpanel!: Node;
  /** Falls on the head of whoever is hired. */
  cap!: Node;
  private scene!: Node;

  protected override onLoad(): void {
    super.onLoad();
    void AssetManager.loadSoundEffect_fileDir('AudioClip/lv_508/1', () => {
      if (!this.node.destroyed) this.playsound('lv508_1_1');
    });
  }

  protected override start(): void {
    this.node.on(TOUCH_START, () => this.playsound(AudioManager.audioName.BUTTON, true));
    void this.tell();
  }

  private async tell(): Promise<void> {
    let blundered = false;
    for (const [i, scene] of story.entries()) {
      if (i > 0) await this.driveOn();
      this.scene = this.shownode(this.mapscenes_parent, i) as Node;
      this.title.text = scene.title;
      this.title.node.active = true;
      await this.perform(() => this.talk(scene.plot));
      if (i === 0) this.gudiemove();
      const choice = await this.choice(scene);
      await this.perform(() => this.see(choice, scene));
      if (choice.ending !== undefined) return this.gameove(choice.ending);
      blundered ||= choice.blunder ?? false;
      // After a blunder at the door, the next scene is still played.
      if (blundered && i > 0) return this.gameove(LEFT_BEHIND);
    }
    return this.gameove(HOME);
  }

  /** The choice comes with the last line. */
  private async talk(plot: readonly Line[]): Promise<void> {
    for (const line of plot.slice(0, -1)) await this.playDialog(line);
    this.showDialog(plot.at(-1) as Line);
  }

  /** Time to see what comes of a choice. A touch cuts it short, unless the choice has a time of its own. */
  private see({ stays }: Choice, scene: Scene): Promise<void> {
    return stays ? this.wait(stays) : this.unlessHurried(this.wait(scene.stays));
  }

  private driveOn(): Promise<void> {
    this.closeDialog();
    this.title.node.active = false;
    this.playsound(DRIVING_ON);
    return showSplash(this);
  }

  /** Settles when the things to choose from are gone again. */
  private async choice({ choices, clears }: Scene): Promise<Choice> {
    const items = this.scene.get('items');
    items.active = true;
    const k = await choose(items.children);
    const choice = choices[k] as Choice;
    if (clears) items.active = false;
    void this.SelectItem(k, choice);
    await tween(items.child(k)).to(0.3, { scale: 1.2 }).to(0.2, { scale: 1 }).run();
    items.active = false;
    return choice;
  }

  private async SelectItem(k: number, { line, face, beeps = 0, draws }: Choice): Promise<void> {
    this.shownode(this.scene.get('rolo1'), k + 1);
    if (beeps > 0) {
      this.playsound(BEEP, true);
      await this.wait(1);
    }
    if (draws) await Nodefadeanim(this.scene.get('rolo3'), true, { x: 0, y: 20, keepPos: true, seconds: 0.3 });
    if (face !== undefined) this.shownode(this.scene.get('rolo2/bq'), face);
    if (draws) await Nodefadeanim(this.scene.get('heifugai'), true, { keepPos: true, seconds: 1 });
    this.shownode(this.scene.get('reactions'), k);
    if (beeps > 1) this.playsound(BEEP, true);
    this.showDialog(line);
  }

  private async gameove(ending: number): Promise<void> {
    await this.driveOn();
    this.shownode(this.mapscenes_parent, -1);
    this.shownode(this.gameoverpanel, ending);
    if (ending === HOME) {
      await this.wait(2.5);
      return this.onGameSucc();
    }
    if (ending === LEFT_BEHIND) this.playsound(lines.announces.clip);
    else {
      this.cap.y = 850;
      void NodeMoveanim(this.cap, { x: 0, y: 0 }, 1);
    }
    await this.wait(ending === LEFT_BEHIND ? 4.5 : 2.5);
    this.onGameFail();
  }

  /** No bus waits for those who can't decide. */
  protected override onLost(): void {
    if (this.gameoverpanel.children.some(({ active }) => active)) return;
    this.title.node.active = false;
    this.shownode(this.mapscenes_parent, -1);
    this.shownode(this.gameoverpanel, LEFT_BEHIND);
  }

  protected override mouthOf(bubble: number): Node | null {
    if (bubble === DRIVER) return this.scene.get('rolo2/mouth');
    const artist = this.scene.getChildByName('rolo3');
    return (artist?.active ? artist : this.scene.get('rolo1')).get('mouth');
  }
}
