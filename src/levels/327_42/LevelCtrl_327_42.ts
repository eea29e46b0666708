import { Button, Clips, type Node, type Picture, Sprite, TOUCH_END, tween, write } from '../../engine';
import { GameGlobal } from '../../script/adapter/GameGlobal';
import { AudioManager } from '../../script/manager/AudioManager';
import { DialogCtrl } from '../toolkit/dialogue/DialogCtrl';
import { ADDHINTLIST, UPDATEHINT } from '../toolkit/LevelCtrl';
import { playanim, showOnly } from '../toolkit/motion';
import { introduction, verdicts, type Witness, witnesses } from './lines';
import { order, type Part, parts } from './portraits';

/** Four people describe whom they miss, and the player draws what he hears. */
export class LevelCtrl_327_42 extends DialogCtrl {
  /** With "role", where somebody stands, the button "resolve" and the "guide". */
  scene!: Node;
  /** The board: "role" is the portrait, and for each of its parts there are "pre" and "next". */
  canvas!: Node;
  /** Its "tips" are what has been heard. */
  book!: Node;
  /** The chief, and the witnesses in their order. */
  temp!: Node;
  /** A frame for each portrait. */
  gallery!: Node;
  /** Who is found in the end: all who were "missing", somebody "wrong", or one who came back when it was "late". */
  found!: Node;
  /** In the order in which they are leafed through. */
  pictures!: Readonly<Record<Part, readonly Picture[]>>;

  /** Which picture of each part the board shows. It stays like that for the next witness. */
  private readonly curSelect: Record<Part, number> = { hair: 0, eye: 0, mouth: 0, cloth: 0 };
  private curRole!: Node;
  private isDrawing = false;
  private witness = 0;

  /** A touch cuts a line short, but not while the player draws. */
  protected override get listens(): boolean {
    return super.listens && this.isDrawing;
  }

  protected override async start(): Promise<void> {
    this.node.emit(ADDHINTLIST, (GameGlobal.currLevelData?.answer ?? '').split('\n').slice(1));
    for (const part of parts) {
      this.canvas.get(`${part}/pre`).on(TOUCH_END, () => this.turn(part, -1));
      this.canvas.get(`${part}/next`).on(TOUCH_END, () => this.turn(part, 1));
    }
    this.refreshRole();

    await this.roleEnter(0);
    await this.playDialogs(...introduction);
    await this.roleExit();
    const results: boolean[] = [];
    for (const witness of witnesses.keys()) {
      this.witness = witness;
      this.node.emit(UPDATEHINT, witness);
      await this.roleEnter(witness + 1);
      results.push(await this.serve(witness));
      await this.roleExit();
    }
    await this.roleEnter(0);
    await this.judge(results);
  }

  /** Settles when a witness has seen the portrait, with whether it is right. */
  private async serve(witness: number): Promise<boolean> {
    const { opening, clues, right, wrong } = witnesses[witness] as Witness;
    this.book.active = true;
    this.isDrawing = true;
    this.refreshRole();
    await this.playDialogs(...opening);
    for (const [i, [told, note]] of clues.entries()) {
      await this.playDialogs(told);
      this.note(i, note);
    }
    if (witness === 0 && this.curSelect.hair === 0) this.scene.get('guide').active = true;
    await this.selectRole();
    const isRight = this.judgeRole(witness);
    void AudioManager.playEffect(isRight ? '300_ef_findS_2' : '300_ef_wrongS');
    this.hang(witness, isRight);
    this.roleState(isRight ? 'happy' : 'angry');
    await this.playDialogs(isRight ? right : wrong);
    for (const i of clues.keys()) this.note(i, '');
    await this.wait(1);
    return isRight;
  }

  private async judge(results: readonly boolean[]): Promise<void> {
    const { canvas, found, scene } = this;
    const allRight = results.every((isRight) => isRight);
    for (const [i, isRight] of results.entries()) this.note(i, `${witnesses[i]?.missing}：${isRight ? '找到了' : '查无此人'}`);
    this.roleState(allRight ? 'happy' : 'angry');
    for (const node of [canvas, scene.get('guide')]) node.active = false;
    found.active = true;
    showOnly(found, allRight ? 'missing' : 'wrong');
    await this.playDialogs(allRight ? verdicts.won : verdicts.lost);
    if (allRight) this.onGameSucc();
    else this.onGameFail();
  }

  // --- who is here ----------------------------------------------------------------------------------------------------

  private async roleEnter(index: number): Promise<void> {
    this.curRole = this.temp.child(index).clone();
    this.scene.get('role').addChild(this.curRole);
    await playanim(this.curRole);
    this.curRole.getComponent(Clips)?.play('breath_loop');
  }

  private async roleExit(): Promise<void> {
    await tween(this.curRole).to(0.5, { opacity: 0, y: 50 }, { easing: 'expoOut' }).run();
    this.curRole.destroy();
  }

  private roleState(name: 'happy' | 'angry'): void {
    showOnly(this.curRole.get('looks'), name);
  }

  protected override mouthOf(): Node {
    return this.curRole.get('mouth');
  }

  private note(index: number, words: string): void {
    write(this.book.get('tips').child(index), `${index + 1}. ${words}`);
  }

  // --- the portrait ---------------------------------------------------------------------------------------------------

  /** Settles when the portrait is handed in. */
  private async selectRole(): Promise<void> {
    const resolve = this.scene.get('resolve');
    resolve.active = true;
    await new Promise<void>((handIn) => resolve.once(TOUCH_END, () => handIn()));
    void AudioManager.playEffect('300_ef_release');
    resolve.active = false;
    this.isDrawing = false;
    this.refreshRole();
  }

  private turn(part: Part, by: -1 | 1): void {
    if (!this.canTurn(part, by)) return;
    void AudioManager.playEffect('300_ef_release');
    if (part === 'hair' && by === 1) this.scene.get('guide').active = false;
    this.curSelect[part] += by;
    this.refreshRole();
    void playanim(this.canvas.get(`role/${part}`));
  }

  private canTurn(part: Part, by: -1 | 1): boolean {
    return this.isDrawing && this.pictures[part][this.curSelect[part] + by] !== undefined;
  }

  private refreshRole(): void {
    const { canvas, curSelect, pictures } = this;
    for (const part of parts) {
      const pick = curSelect[part];
      (canvas.get(`role/${part}`).getComponent(Sprite) as Sprite).picture = pictures[part][pick] as Picture;
      write(canvas.get(`${part}/count`), `${pick + 1}/${pictures[part].length}`);
      for (const [name, by] of [
        ['pre', -1],
        ['next', 1],
      ] as const) {
        const button = canvas.get(`${part}/${name}`);
        const can = this.canTurn(part, by);
        (button.getComponent(Button) as Button).interactable = can;
        button.opacity = can ? 255 : 90;
      }
    }
  }

  private judgeRole(witness: number): boolean {
    return parts.every((part) => order[part][this.curSelect[part]] === witness);
  }

  /** A copy goes on the wall, with what the witness thinks of it. */
  private hang(witness: number, isRight: boolean): void {
    const frame = this.gallery.child(witness);
    const copy = this.canvas.get('role').clone();
    frame.get('portrait').addChild(copy);
    copy.position = { x: 0, y: 0 };
    showOnly(frame.get('mark'), isRight ? 'right' : 'wrong');
  }

  /** The witness has lost patience, and whoever was missing has come back alone. */
  protected override onLost(): void {
    const { canvas, found, scene } = this;
    this.roleState('angry');
    showOnly(found, found.active ? 'wrong' : 'late');
    showOnly(found.get('late/who'), `one${this.witness}`);
    found.active = true;
    for (const node of [canvas, scene.get('guide'), scene.get('resolve')]) node.active = false;
  }
}
