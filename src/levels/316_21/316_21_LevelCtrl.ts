import { type Label, type Node, type Picture, type Sprite, TOUCH_MOVE, TOUCH_START, type Touch, tween } from '../../engine';
import { never } from '../../script/common/signs';
import { AudioManager } from '../../script/manager/AudioManager';
import { AudioConfig_316 as common, playCommonEffect_316 } from '../toolkit/316/config/316_AudioConfig';
import { DialogCtrl } from '../toolkit/dialogue/DialogCtrl';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { Nodefadeanim, playanim, showOnly } from '../toolkit/motion';
import { LEFT, RIGHT } from '../toolkit/sides';
import { choose } from '../toolkit/taps';
import { closing, intro, mismatch, questions, replies, SHE } from './lines';

const [DRESS, STOCKINGS, COAT, CHANGE, GYM] = [0, 1, 2, 3, 4];

/** What she puts on after the first three questions, and where it hangs on her. */
const outfits = [
  ['inner', ['blue', 'jk']],
  ['stockings', ['white', 'black']],
  ['outer', ['blue', 'jk']],
] as const;

const captions = new Map([
  [CHANGE, ['换', '不换']],
  [GYM, ['去', '不去']],
]);

/** Units of the stage that her coat has to be pulled. */
const PULL = 50;

/** A girl asks five questions about what to wear, and there is a wrong answer to most of them. */
export class LevelCtrl_316_21 extends DialogCtrl {
  corner!: Node;
  role!: Node;
  female!: Node;
  /** What she offers at each question, "left" and "right", and "muban", the screen behind which she changes. */
  table!: Node;
  /** Over the player's eyes. */
  hand!: Node;
  btn!: Node;
  captions!: readonly Label[];
  slap!: Node;
  end!: Node;
  guide!: Node;
  /** The player himself: at ease, flattered, hit, and out of breath. */
  you!: Sprite;
  /** Around his head when time has run out. */
  stars!: Node;
  moods!: readonly Picture[];

  private curQuestion = -1;
  /** The button that chose the dress. */
  private dress = -1;

  protected override async start(): Promise<void> {
    // Without a listener here, a tap beside all things would not cut a line short.
    this.corner.on(TOUCH_START, () => {});
    this.hand.on(TOUCH_START, () => void this.forbidPeeking());
    this.isCanCtrl = false;
    await this.playDialogs(...intro);
    await this.playHand();
    await this.showQuestion();
  }

  private async showQuestion(): Promise<void> {
    const question = ++this.curQuestion;
    const dialog = this.node.getComponent(DialogSys) as DialogSys;
    dialog.setDialogAttrById({ autoHide: false }, SHE);
    await this.playDialogs(questions[question] as (typeof questions)[number]);
    if (question === STOCKINGS) await this.playHand();
    captions.get(question)?.forEach((caption, i) => {
      (this.captions[i] as Label).text = caption;
    });
    this.showTableItem(question);
    await this.showBtn();
    // What she holds out can be tapped as well.
    const offers = ['left', 'right'].flatMap((side) => this.table.get(side).children[question] ?? []);
    this.isCanCtrl = true;
    const answer = (await choose([...this.btn.children, ...offers])) % 2;
    this.isCanCtrl = false;
    dialog.setDialogAttrById({ autoHide: true }, SHE);
    dialog.hideDialog(SHE);
    await this.onClickBtn(answer);
  }

  private async onClickBtn(button: number): Promise<void> {
    const question = this.curQuestion;
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.btn.active = false;
    this.hideTableItem();
    const outfit = outfits[question];
    if (outfit) await this.changeClothes(this.female.get(outfit[0]), outfit[1][button] as string);
    if (question === DRESS) this.dress = button;
    if (question === DRESS || question === STOCKINGS) await this.hideHand();

    if (question === COAT && button !== this.dress) {
      this.getAngry();
      await this.playDialogs(mismatch);
      return this.playFail();
    }
    const isWrong = (question === CHANGE && button === LEFT) || (question === GYM && button === RIGHT);
    if (isWrong) this.getAngry();
    await this.playDialogs(...(replies[question]?.[button] ?? []));
    await this.moveScreen(question === STOCKINGS);
    if (isWrong) return this.playFail();
    if (question === GYM) return this.hearSwipe();
    if (question === CHANGE) {
      this.female.get('red').active = true;
      this.you.picture = this.moods[1] as Picture;
    }
    await this.showQuestion();
  }

  private showTableItem(index: number): void {
    for (const side of ['left', 'right']) {
      const shown = this.shownode(this.table.get(side), index);
      if (shown) void Nodefadeanim(shown, true, { x: 0, y: -100 });
    }
  }

  private hideTableItem(): void {
    for (const side of ['left', 'right']) this.shownode(this.table.get(side), -1);
  }

  private changeClothes(piece: Node, name: string): Promise<void> {
    showOnly(piece, name);
    return Nodefadeanim(piece.get(name), true, { x: 0, y: -50 });
  }

  private async playHand(): Promise<void> {
    await playanim(this.hand);
    await this.wait(1);
  }

  private async forbidPeeking(): Promise<void> {
    const words = this.hand.get('noPeeking');
    if (words.active) return;
    words.active = true;
    never(words);
    await this.wait(1.2);
    words.active = false;
  }

  private async hideHand(): Promise<void> {
    await playanim(this.hand, 'fadeOut');
    await this.wait(1);
    this.hand.active = false;
  }

  private async moveScreen(up: boolean): Promise<void> {
    const screen = this.table.get('muban');
    if (up) screen.active = true;
    else if (screen.active) {
      await Nodefadeanim(screen, false, { x: 0, y: 50, keepPos: true });
      screen.active = false;
    }
  }

  private showBtn(): Promise<void> {
    return playanim(this.btn);
  }

  private getAngry(): void {
    this.female.get('red').active = false;
    this.female.get('angry').active = true;
  }

  /** He comes out of his corner. */
  private stepForward(): Promise<void> {
    return tween(this.you.node).to(0.3, { x: -200, y: -330, scale: 2 }, { easing: 'backOut' }).run();
  }

  private async playSlap(): Promise<void> {
    await this.stepForward();
    await playanim(this.slap);
    void playCommonEffect_316(common.slap);
    this.you.picture = this.moods[2] as Picture;
    await this.wait(1);
    this.slap.active = false;
  }

  private async playFail(): Promise<void> {
    await this.playSlap();
    this.onGameFail();
  }

  /** Her coat goes with the finger. */
  private hearSwipe(): void {
    this.isCanCtrl = true;
    const coat = this.female.get('outer');
    let way = 0;
    this.guide.active = true;
    const pull = ({ delta }: Touch) => {
      this.guide.active = false;
      coat.position = { x: coat.x + (delta.x * 2) / 3, y: coat.y + (delta.y * 2) / 3 };
      way += Math.hypot(delta.x, delta.y);
      if (way <= PULL) return;
      this.role.off(TOUCH_MOVE, pull);
      const side = coat.x < 0 ? -1 : 1;
      tween(coat)
        .by(0.5, { x: 300 * side, y: 60, angle: -30 * side, opacity: -255 })
        .start();
      void this.playSuccess();
    };
    this.role.on(TOUCH_MOVE, pull);
  }

  /** She goes behind the screen in her dress, and is ready to run a moment later. */
  private async changeForGym(): Promise<void> {
    await Nodefadeanim(this.table.get('muban'), true, { x: 0, y: -50, keepPos: true });
    this.female.get('inner').active = false;
    await this.moveScreen(false);
    await this.wait(1);
  }

  private async playSuccess(): Promise<void> {
    await this.changeForGym();
    void playanim(this.end);
    await this.wait(2);
    this.you.picture = this.moods[3] as Picture;
    await this.playDialogs(closing);
    this.onGameSucc();
  }

  protected override onLost(): void {
    this.getAngry();
    this.stars.active = true;
    void this.stepForward();
  }
}
