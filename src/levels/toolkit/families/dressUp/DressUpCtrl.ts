import { Clips, type Node, Sprite, tween } from '../../../../engine';
import { AudioManager } from '../../../../script/manager/AudioManager';
import { DialogCtrl } from '../../dialogue/DialogCtrl';
import type { DialogLine } from '../../dialogue/DialogLine';
import { playanim, showOnly, talk } from '../../motion';
import { choose } from '../../taps';
import type { Side } from './template';

/** What is said while she is dressed. */
export interface Talk {
  readonly opening: DialogLine;
  readonly question: DialogLine;
  /** Left and right. */
  readonly answers: readonly [DialogLine, DialogLine];
  /** For an outfit of one style, by that style. */
  readonly praise: Readonly<Record<string, DialogLine>>;
  /** By the first piece that does not go with the very first: that of the second choice, of the third, and so on. */
  readonly blame: readonly DialogLine[];
}

/**
 * A girlfriend asks again and again: left or right? The first piece sets the style, and all others have to go with it.
 * Items are named by style and part; what she then has on is a node of that name below her, or the same with a "/".
 */
export abstract class DressUpCtrl extends DialogCtrl {
  /** A pair of items for each question. */
  itemBox!: Node;
  girlFriend!: Node;
  /** Whom she asks. He shows what is below him while he makes up his mind. */
  player!: Node;
  /** "left" and "right". */
  btn!: Node;
  endScene!: Node;
  /** How far everything else has got by each question. */
  meanwhile!: Node;
  /** What suffers from each piece that does not go with the first, one child after another. */
  victims!: Node;
  /** The styles that were chosen. */
  protected readonly selectRecord: string[] = [];
  protected abstract readonly talk: Talk;

  protected abstract styleOf(item: string): string;
  /** She points at what was chosen. */
  protected abstract showSelectAnim(side: Side): void;
  protected abstract closeSelectAnim(): void;

  protected override onLoad(): void | Promise<void> {
    for (const node of [this.btn, this.itemBox, this.endScene]) node.active = false;
    return super.onLoad();
  }

  protected override async start(): Promise<void> {
    for (let i = 0; i < this.itemBox.children.length; i++) await this.showQuestion(i);
    await tween(this.itemBox).to(1, { opacity: 0 }).run();
    await this.end();
  }

  private async showQuestion(i: number): Promise<void> {
    const { btn, itemBox } = this;
    const { answers } = this.talk;
    const items = this.shownode(itemBox, i) as Node;
    this.shownode(this.meanwhile, i);
    this.feel(this.mismatch < 0 ? 'calm' : 'suspicious');
    btn.active = true;
    itemBox.active = true;
    this.present();
    btn.getComponent(Clips)?.play();
    void this.askFor(i);

    // Each card stands for the button below it.
    const picked = (await choose([...btn.children, ...items.children])) % 2;
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    btn.active = false;
    void this.wakeUp();
    this.showSelectAnim(picked === 0 ? 'left' : 'right');
    await this.playDialogs(answers[picked as 0 | 1]);
    this.closeSelectAnim();
    await this.showNode(items.child(picked));
  }

  private async askFor(i: number): Promise<void> {
    if (i === 0) await this.ask(this.talk.opening);
    if (this.btn.active) await this.ask(this.talk.question);
  }

  private async ask(line: DialogLine): Promise<void> {
    const mouth = this.girlFriend.get('mouth');
    talk(mouth, true);
    await this.playDialogs(line);
    talk(mouth, false);
  }

  protected present(): void {
    this.itemBox.getComponent(Clips)?.play();
  }

  private async wakeUp(): Promise<void> {
    const { player } = this;
    const awake = (is: boolean) => {
      for (const child of player.children) child.active = is;
      const resting = player.getComponent(Sprite);
      if (resting) resting.enabled = !is;
    };
    awake(true);
    await this.wait(1);
    awake(false);
  }

  /** The item leaves its place, and she has it on. */
  protected async showNode(item: Node): Promise<void> {
    const { name } = item;
    item.opacity = 0;
    const garment = this.girlFriend.find(name) ?? this.girlFriend.find(name.replace('_', '/'));
    if (!garment) return;
    const style = this.styleOf(name);
    this.selectRecord.push(style);
    const fits = style === this.selectRecord[0];
    this.feel(!fits ? 'shocked' : this.mismatch < 0 ? 'happy' : 'suspicious');
    if (!fits) this.suffer();
    await this.putOn(garment, name);
  }

  private suffer(): void {
    const victim = this.victims.children.find(({ active }) => !active);
    if (!victim) return;
    void AudioManager.playEffect('clash');
    void playanim(victim);
  }

  private async putOn(garment: Node, item: string): Promise<void> {
    const hasClip = garment.getComponent(Clips) !== null;
    if (hasClip) await playanim(garment);
    if (item.startsWith('top_')) this.sleeves(this.styleOf(item));
    if (!hasClip) await this.dropIn(garment);
  }

  /** Each pose of her arms has sleeves for every style. */
  protected sleeves(style: string): void {
    for (const pose of this.girlFriend.get('hand').children) for (const sleeve of pose.children) if (sleeve.name === style) void this.dropIn(sleeve);
  }

  protected dropIn(garment: Node): Promise<void> {
    const { x, y, scaleX, scaleY } = garment;
    garment.active = true;
    return tween(garment)
      .set({ y: y + 25, scaleX: 1.1 * scaleX, scaleY: 1.1 * scaleY, opacity: 128 })
      .to(0.5, { x, y, scaleX, scaleY, opacity: 255 })
      .run();
  }

  protected feel(mood: string): void {
    showOnly(this.girlFriend.get('face'), mood);
  }

  /** The number of the first choice that does not go with the very first; −1 if all do. */
  protected get mismatch(): number {
    return this.selectRecord.findIndex((style) => style !== this.selectRecord[0]);
  }

  /** What there is to say about her outfit. */
  protected get verdict(): DialogLine {
    const { mismatch, talk } = this;
    return (mismatch < 0 ? talk.praise[this.selectRecord[0] as string] : talk.blame[mismatch - 1]) as DialogLine;
  }

  /** She shows herself outside. The others there have a child for each style, and "lost". */
  protected async end(): Promise<void> {
    const { endScene, girlFriend } = this;
    const isRight = this.mismatch < 0;
    girlFriend.moveTo(endScene.get('gf'));
    girlFriend.position = { x: 0, y: 0 };
    this.feel(isRight ? 'delighted' : 'sad');
    showOnly(endScene.get('others'), isRight ? this.selectRecord[0] : 'lost');
    endScene.active = true;
    await tween(endScene).set({ opacity: 0 }).to(0.5, { opacity: 255 }).wait(0.5).run();
    await this.playDialogs(this.verdict);
    await this.wait(1);
    if (isRight) this.onGameSucc();
    else this.onGameFail();
  }
}
