import { contains, gameEvents, type Node, stopTweens, TOUCH_CANCEL, TOUCH_END, type Touch, tween } from '../../engine';
import { GameGlobal } from '../../script/adapter/GameGlobal';
import { hop, never } from '../../script/common/signs';
import { AudioManager } from '../../script/manager/AudioManager';
import { DialogCtrl } from '../toolkit/dialogue/DialogCtrl';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { DragSys } from '../toolkit/dialogue/DragSys';
import { ADDHINTLIST, UPDATEHINT } from '../toolkit/LevelCtrl';
import { playanim } from '../toolkit/motion';
import { choose, touched } from '../toolkit/taps';
import { lostClientLine, openingLines, robbedLine, successLine, wrongedLine } from './lines';

const TAKE = 0;
const RELEASE = 1;
/** What is right for each visitor. */
const answers = [RELEASE, TAKE, TAKE, TAKE];

const LONG_HAIR = 1;
const MOUSTACHE = 3;

/** The looks of a visitor, and of the leader. */
const EXPOSED = 1;
const WRONGED = 2;
const FURIOUS = 1;
const PLEASED = 2;

/** Half of the scene's width. */
const EDGE = 360;

/** How the guard feels; the names of his pictures. */
export type Feeling = 'calm' | 'startled' | 'proud' | 'sorry';
/** What the vault is like in the end. */
export type Vault = 'shut' | 'full' | 'robbed' | 'closed';

/** Four customers at the door of a bank, each with something to hide. Only the first is who the files say he is. */
export class LevelCtrl_327_39 extends DialogCtrl {
  /** The visitors by their numbers, each with "looks" and a "trigger", and the "leader". */
  roles!: Node;
  roleLayer!: Node;
  /** On the counter. */
  computer!: Node;
  sweets!: Node;
  card!: Node;
  scissors!: Node;
  /** What the computer and the card say about each visitor. */
  record!: Node;
  identity!: Node;
  btns!: Node;
  guide!: Node;
  guard!: Node;
  vault!: Node;

  private dragSys!: DragSys;
  private leader!: Node;
  private visitor = 0;
  private speaker!: Node;

  protected override onLoad(): void | Promise<void> {
    this.dragSys = this.node.getComponent(DragSys) as DragSys;
    this.leader = this.bring('leader');
    return super.onLoad();
  }

  protected override async start(): Promise<void> {
    this.dragSys.active = false;
    this.node.emit(ADDHINTLIST, (GameGlobal.currLevelData?.answer ?? '').split('\n'));
    for (const thing of [this.computer, this.card, this.record, this.identity])
      thing.on(TOUCH_END, () => void AudioManager.playEffect('300_ef_release'));
    this.record.on(TOUCH_END, () => void this.closeRecord());
    this.card.on(TOUCH_END, () => this.openCard());
    this.identity.on(TOUCH_END, () => void this.closeCard());

    for (const type of [TOUCH_END, TOUCH_CANCEL]) this.sweets.on(type, this.offerSweets, this);

    const choices: number[] = [];
    for (const answer of answers) {
      this.visitor = choices.length;
      this.node.emit(UPDATEHINT, this.visitor);
      const role = this.bring(`${this.visitor}`);
      await this.expose(role);
      const choice = await this.onSelectRole();
      choices.push(choice);
      if (choice === RELEASE) await walk(role, outside(role));
      else {
        if (answer === RELEASE) {
          look(role, WRONGED);
          void this.playDialogs(wrongedLine);
        }
        await this.takeAway(role);
      }
      this.feel('calm');
    }
    await this.judge(choices);
  }

  protected override mouthOf(): Node | null {
    return this.speaker.getChildByName('mouth');
  }

  /** A copy of a role, just outside on the left. */
  private bring(name: string): Node {
    const role = this.roles.get(name).clone();
    this.roleLayer.addChild(role);
    role.x = -outside(role);
    return role;
  }

  /** The visitor comes in and says why; settles when the player has found what is hidden. */
  private async expose(role: Node): Promise<void> {
    await walk(role, 0);
    this.card.active = true;
    tween(this.card).set({ scale: 0.5 }).to(0.2, { scale: 1 }).start();
    this.speaker = role;
    const isLongHaired = this.visitor === LONG_HAIR;
    const missed = ({ target }: Touch) => {
      if (target !== role) return;
      if (isLongHaired) hop(this.scissors);
      else never(role);
    };
    role.on(TOUCH_END, missed);
    const found = isLongHaired ? this.cut(role) : touched(role.get('trigger'));
    await Promise.race([found, this.playDialogs(openingLines[this.visitor]!)]);
    // Once the visitor is found out, the rest of what he was saying is cut.
    this.hush();
    gameEvents.emit(DialogSys.EventType.HIDE_ALL_DIALOG);
    this.openRecord();
    this.heedComputer(true);
    this.openCard();
    this.guide.active = this.visitor === 0;
    await found;
    role.off(TOUCH_END, missed);
    this.guide.active = false;
    void AudioManager.playEffect('300_ef_findS_2');
    if (this.visitor === MOUSTACHE) tween(role.get('trigger')).by(0.5, { y: -100, opacity: -255 }).start();
    look(role, EXPOSED);
    this.feel('startled');
  }

  /** If the visitor hides somebody in his coat, a hand comes out of it for the sweets. */
  private offerSweets(): void {
    const hand = this.roleLayer.children.at(-1)?.find('looks/plain/reach');
    if (hand) void playanim(hand);
  }

  /** Settles when the visitor's hair has been cut. */
  private cut(role: Node): Promise<void> {
    this.dragSys.active = true;
    return new Promise((resolve) => {
      this.scissors.on(DragSys.EventType.DRAG_NODE_END, (_scissors: Node, image: Node, touch: Touch) => {
        const box = role.stageBox();
        if (!contains(box, touch.location) && !contains(box, image.toStage())) return never(this.scissors);
        this.dragSys.active = false;
        this.scissors.destroy();
        resolve();
      });
    });
  }

  private async onSelectRole(): Promise<number> {
    void playanim(this.btns);
    const choice = await choose(this.btns.children);
    void AudioManager.playEffect('300_ef_button');
    this.btns.active = false;
    this.heedComputer(false);
    void this.closeRecord();
    void this.closeCard().then(() => {
      this.card.active = false;
    });
    return choice;
  }

  /** The leader fetches somebody in person. */
  private async takeAway(role: Node): Promise<void> {
    const far = Math.max(outside(role), outside(this.leader)) + 50;
    this.leader.x = far;
    await walk(this.leader, 100);
    await this.wait(0.5);
    void walk(this.leader, 100 - far);
    await walk(role, -far);
    this.leader.x = -far;
    await this.wait(0.5);
  }

  private async judge(choices: readonly number[]): Promise<void> {
    const allRight = choices.every((choice, i) => choice === answers[i]);
    const lostClient = choices[0] === TAKE;
    await this.wait(0.5);
    await walk(this.leader, 0);
    look(this.leader, allRight ? PLEASED : FURIOUS);
    this.feel(allRight ? 'proud' : 'sorry');
    this.show(this.vault, allRight ? 'full' : lostClient ? 'closed' : 'robbed');
    this.speaker = this.leader;
    await this.playDialogs(allRight ? successLine : lostClient ? lostClientLine : robbedLine);
    if (allRight) this.onGameSucc();
    else this.onGameFail();
  }

  /** While he was still reading, somebody else has been to the vault. */
  protected override onLost(): void {
    if (!this.vault.get('shut').active) return;
    this.feel('sorry');
    this.show(this.vault, 'robbed');
  }

  private feel(feeling: Feeling): void {
    this.show(this.guard, feeling);
  }

  private show(group: Node, name: Feeling | Vault): void {
    this.shownode(group, group.children.indexOf(group.get(name)));
  }

  // --- what there is to read ------------------------------------------------------------------------------------------

  private open(popup: Node): void {
    this.shownode(popup, this.visitor);
    stopTweens(popup);
    popup.active = true;
    tween(popup).set({ scale: 0.5 }).to(0.2, { scale: 1 }, { easing: 'backOut' }).start();
  }

  /** A tap on the computer brings its record up anew; then it is deaf until that has been closed. */
  private heedComputer(on: boolean): void {
    this.computer.off(TOUCH_END, this.openRecord, this);
    if (on) this.computer.on(TOUCH_END, this.openRecord, this);
  }

  private openRecord(): void {
    this.heedComputer(false);
    this.open(this.record);
  }

  private async closeRecord(): Promise<void> {
    await shrink(this.record);
    this.heedComputer(true);
  }

  /** The card is either on the counter or before the player's eyes. */
  private openCard(): void {
    this.card.active = false;
    this.open(this.identity);
  }

  private async closeCard(): Promise<void> {
    await shrink(this.identity);
    this.card.active = true;
  }
}

async function shrink(popup: Node): Promise<void> {
  stopTweens(popup);
  await tween(popup).to(0.2, { scale: 0 }, { easing: 'backIn' }).run();
  popup.active = false;
}

const look = (role: Node, index: number): void => {
  role.get('looks').children.forEach((child, i) => {
    child.active = i === index;
  });
};

/** So far from the middle somebody is out of sight. */
const outside = (role: Node): number => EDGE + (role.width * role.scaleX) / 2;

/** Five steps. */
function walk(role: Node, x: number): Promise<void> {
  tween(role)
    .by(1, { y: -5 }, { easing: (t) => Math.sin(5 * Math.PI * t) ** 2 })
    .start();
  return tween(role).to(1, { x }).run();
}
