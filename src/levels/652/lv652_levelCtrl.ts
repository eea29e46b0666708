import { Clips, contains, hold, Label, type Node, type Point, stopTweens, type Touch, tween, write } from '../../engine';
import { notYet } from '../../script/common/signs';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { breaction, jellyCurveanim, Nodefadeanim, playanim, showOnly } from '../toolkit/motion';
import { fates, HOLD, JUMP, LET_GO, lines, MISSED, questions, SKIPPED } from './lines';

interface Stage {
  /** The card to take. */
  readonly right: string;
  /** What it makes of her, and what the other one does. */
  readonly gains?: () => unknown;
  readonly harms?: () => unknown;
}

/** So far up, a stroke is a jump. */
const minUpwardDistance = 50;
/** Marks her way back to where she stood. */
const BACK = 'back';
/** Where a finger can take her. */
const [LEFT, RIGHT] = [-270, 280];
/** So far aside, the words above her are still on the screen. */
const FATE_REACH = 180;
/** How much larger the town looks after a step towards it. */
const STEP = 0.085;

const breathe = (figure: Node): void => breaction(figure, 1.04, { seconds: 0.9 });

/** A girl's way out of the mountains: at each stage two cards come near, and she takes the one under which she is held. */
export class lv652_levelCtrl extends LevelCtrl {
  /** Her children "body" and "head" hold her looks. */
  playerNode!: Node;
  /** What the stage asks. */
  clueNode!: Node;
  /** Says above her what to do with her. */
  hint!: Node;
  /** One for each stage, with two holders; in each of these lies a card. */
  parts!: readonly Node[];
  /** Says above her what a card has brought. */
  fate!: Node;
  /** Comes nearer with each right card, and moves away with each wrong one. */
  town!: Node;
  snow!: Node;
  stageNode!: Node;
  gameSuccessNode!: Node;
  gameFail1Node!: Node;
  gameFail2Node!: Node;
  guideNode!: Node;

  private orign!: Point;
  private isMove = true;
  /** A finger holds her; where it went down, and where it is. */
  private isHeld = false;
  private lastPos: Point = { x: 0, y: 0 };
  private heldAt = 0;
  /** Heights of the finger since it is above that place. */
  private upwardPositions: number[] = [];
  private isDragUp = false;
  /** The cards are on their way, and she has to be held until they are gone. */
  private areComing = false;
  /** She may jump. */
  private jumpFlag = false;
  /** No wrong choice yet. */
  private gameStatus = true;

  private readonly stages: readonly Stage[] = [
    { right: 'ys', gains: () => Nodefadeanim(this.playerNode.get('head/dirtyHead/zangluan'), false) },
    { right: 'jacket', gains: () => this.wear('jacket'), harms: () => this.putOn('body/skirt') },
    { right: 'mantou', gains: () => Nodefadeanim(this.playerNode.get('head/dirtyHead/heiyanquan'), false) },
    { right: 'study', gains: () => this.washFace() },
    { right: 'study', harms: () => this.putOn('head/heiyanquan2') },
    { right: 'cbd' },
    { right: 'money' },
  ];

  protected override async start(): Promise<void> {
    breathe(this.playerNode);
    this.orign = this.playerNode.position;
    this.registerEvent();
    await this.perform(() => this.playDialog(lines.looksAfar));
    this.guideOpen();
    for (const i of this.stages.keys()) await this.playStage(i);
    await this.playLastStage();
  }

  private async playStage(i: number): Promise<void> {
    const part = this.parts[i] as Node;
    if (this.stages[i]?.right === 'jacket') void Nodefadeanim(this.snow);
    else if (this.snow.active && this.snow.opacity > 0) void Nodefadeanim(this.snow, false);
    void playanim(part, 'far');
    if (i > 0) part.opacity = 255;
    await this.playClueLogs(i);
    if (i === 0) await Nodefadeanim(part);
    this.areComing = true;
    await this.waitForAnimationFinish(part);
    this.areComing = false;
    this.guideClose();
    await this.takeCard(i, this.targetCheck(part));
    if (this.stages[i]?.right === 'cbd') await this.wear('workClothes');
    part.active = false;
    void this.comeBack(1, this.orign).then(() => this.follow());
    await this.wait(0.5);
  }

  private async takeCard(i: number, card: string | null): Promise<void> {
    const { right, gains, harms } = this.stages[i] as Stage;
    const isRight = card === right;
    this.playsound(isRight ? '652_5' : '652_err', true);
    this.tellFate(isRight, card ? (fates[i]?.[card] ?? '') : MISSED);
    this.approach(isRight ? STEP : -STEP);
    if (isRight) await gains?.();
    else {
      this.gameStatus = false;
      if (card) await harms?.();
    }
  }

  private async playLastStage(): Promise<void> {
    const part = this.parts.at(-1) as Node;
    void playanim(part, 'far');
    part.opacity = 255;
    this.forgetStroke();
    // Here it is no longer a choice of two.
    this.stageNode.get('tip').active = false;
    await this.playClueLogs(this.stages.length);
    this.jumpFlag = true;
    // The player may have pulled her up, or taken hold of her, while the question was being asked.
    if (this.isDragUp && !this.isHeld) this.leap();
    else if (this.isHeld) this.hop();
    this.offerJump();
    await this.waitForAnimationFinish(part);
    if (this.jumpFlag) {
      this.jumpFlag = false;
      await (this.targetCheck(part) ? this.gameFail2() : this.gameFail1());
      return;
    }
    showOnly(this.playerNode.get('body'), 'workClothes');
    await this.playerJumpTween(-60);
    this.tellFate(true, SKIPPED);
    this.approach(STEP);
    await jellyCurveanim(this.playerNode);
    await this.wait(1);
    await (this.gameStatus ? this.gameSuccess() : this.gameFail1());
  }

  /** The cards come near, and are gone. */
  private async waitForAnimationFinish(part: Node): Promise<void> {
    await playanim(part, 'near');
    await jellyCurveanim(part);
    await tween(part).to(0.2, { opacity: 0 }).run();
  }

  /** The card whose place on the ground she stands on. */
  private targetCheck(part: Node): string | null {
    const holder = part.children.find((each) => contains(this.playerNode.stageBox(), each.toStage()));
    return holder?.child(0).name ?? null;
  }

  private async playClueLogs(i: number): Promise<void> {
    const question = questions[i] as string;
    this.clueNode.active = true;
    (this.clueNode.getComponentInChildren(Label) as Label).text = question;
    await this.wait(this.pace * question.length);
  }

  private async gameSuccess(): Promise<void> {
    this.stageNode.active = false;
    this.gameSuccessNode.active = true;
    await this.playDialog(lines.climbsPapers);
    this.onGameSucc();
  }

  private gameFail1(): Promise<void> {
    return this.fail(this.gameFail1Node, 'girl', lines.isBack);
  }

  private gameFail2(): Promise<void> {
    return this.fail(this.gameFail2Node, 'daduziu', lines.standsAtStove);
  }

  private async fail(scene: Node, figure: string, line: Line): Promise<void> {
    await Nodefadeanim(this.stageNode, false);
    await Nodefadeanim(scene);
    breathe(scene.get(figure));
    await this.playDialog(line);
    this.onGameFail();
  }

  protected override onLost(): void {
    if (this.gameFail2Node.active) return;
    this.stageNode.active = false;
    this.gameFail1Node.active = true;
  }

  // --- her looks -------------------------------------------------------------------------------------------------------

  private wear(clothes: string): Promise<void> {
    showOnly(this.playerNode.get('body'), clothes);
    return jellyCurveanim(this.playerNode);
  }

  /** Over what she wears already. */
  private putOn(piece: string): Promise<void> {
    this.playerNode.get(piece).active = true;
    return jellyCurveanim(this.playerNode);
  }

  private washFace(): Promise<void> {
    showOnly(this.playerNode.get('head'), 'goodHead');
    return jellyCurveanim(this.playerNode);
  }

  private tellFate(isGood: boolean, words: string): void {
    const { fate } = this;
    this.shownode(fate.get('mark'), isGood ? 0 : 1);
    write(fate.get('words'), words);
    stopTweens(fate);
    fate.x = Math.max(-FATE_REACH, Math.min(FATE_REACH, this.playerNode.x));
    tween(fate).set({ opacity: 255, scale: 0 }).to(0.3, { scale: 1 }, { easing: 'backOut' }).wait(1.6).to(0.3, { opacity: 0 }).start();
  }

  private approach(step: number): void {
    const { town } = this;
    tween(town)
      .to(0.8, { scale: Math.max(0.3, town.scale + step) }, { easing: 'backOut' })
      .start();
  }

  // --- the finger that holds her ---------------------------------------------------------------------------------------

  private registerEvent(): void {
    hold(this.playerNode, {
      grab: (touch) => this.isCanCtrl && this.takeHand(touch),
      move: (touch) => this.lead(touch),
      drop: () => this.release(),
      lose: () => this.letGo(),
      early: () => {
        if (!this.isOver) notYet(this.playerNode);
      },
    });
  }

  private takeHand({ location }: Touch): boolean {
    this.isHeld = true;
    this.guideClose();
    this.forgetStroke();
    this.lastPos = this.node.fromStage(location);
    this.heldAt = this.lastPos.x;
    if (this.isMove) this.playerNode.x = this.heldAt;
    if (this.jumpFlag) this.hop();
    return true;
  }

  private lead({ location }: Touch): void {
    const { x, y } = this.node.fromStage(location);
    if (x <= LEFT || x >= RIGHT) return;
    if (y > this.lastPos.y) this.upwardPositions.push(y);
    else this.upwardPositions = [];
    if (y - (this.upwardPositions[0] ?? y) >= minUpwardDistance) this.isDragUp = true;
    this.offerJump();
    this.heldAt = x;
    if (this.isMove) this.playerNode.x = x;
  }

  private letGo(): void {
    this.isHeld = false;
    this.hint.active = false;
    void this.comeBack(0.1, { x: 0 });
  }

  private release(): void {
    this.letGo();
    if (this.areComing) this.tellFate(false, LET_GO);
    if (!this.isDragUp) return;
    if (this.jumpFlag) this.leap();
    else this.hop();
  }

  /** Says to let go, as soon as a player who still holds her has pulled her up. */
  private offerJump(): void {
    if (this.jumpFlag && this.isDragUp) this.advise(JUMP);
  }

  private advise(words: string): void {
    this.hint.active = true;
    write(this.hint, words);
  }

  private forgetStroke(): void {
    this.isDragUp = false;
    this.upwardPositions = [];
  }

  /** A small hop shows that she can jump: at a touch in the last stage, and at an upward stroke before. */
  private hop(): void {
    tween(this.playerNode).by(0.12, { y: 30 }, { easing: 'quadOut' }).by(0.12, { y: -30 }, { easing: 'quadIn' }).start();
  }

  /** The two suitors rush by beneath her. */
  private leap(): void {
    const part = this.parts.at(-1) as Node;
    this.jumpFlag = false;
    showOnly(this.playerNode.get('body'), 'tiaoqilai');
    void this.playerJumpTween(78);
    (part.getComponent(Clips) as Clips).speed = 3;
    tween(part).by(1, { y: -1000 }, { easing: 'quadIn' }).start();
  }

  /** A finger that has not let go takes her along again. */
  private follow(): void {
    if (this.isHeld) tween(this.playerNode).tagged(BACK).to(0.1, { x: this.heldAt }).start();
  }

  /** No finger can move her meanwhile. */
  private async comeBack(seconds: number, to: Partial<Point>): Promise<void> {
    this.isMove = false;
    stopTweens(this.playerNode, BACK);
    await tween(this.playerNode).tagged(BACK).to(seconds, to, { easing: 'sineInOut' }).run();
    this.isMove = true;
  }

  private playerJumpTween(y: number): Promise<void> {
    return tween(this.playerNode).by(0.5, { y }).run();
  }

  private guideOpen(): void {
    this.advise(HOLD);
    this.guideNode.active = true;
    void playanim(this.guideNode.get('shouzhi'));
  }

  private guideClose(): void {
    this.hint.active = false;
    this.guideNode.active = false;
  }
}
