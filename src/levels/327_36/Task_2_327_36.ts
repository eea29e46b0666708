/*
 * Runs the stage room, where after the greeting the answer buttons, the jukebox and the two gifts
 * are all open at once. Either answer breaks the rule, and so does closing the jukebox on the club
 * song. The room is won by a gift that suits the song selected in the jukebox: takes checks the
 * pair, and giveRose or giveSpeaker plays the ending and calls done. As the song outlives the
 * jukebox window, each way out of the room also has to stop it.
 */
import { contains, type Node, TOUCH_START, tween } from '../../engine';
import { LOST } from '../../script/common/LevelCtrl_CommonResult';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { areaOf } from '../toolkit/drag';
import { pressed } from '../toolkit/families/shifts/Task';
import { choose } from '../toolkit/taps';
import type { Jukebox } from './Jukebox';
import { BOSS, KEEPER, stage } from './lines';
import { SceneTask } from './SceneTask';

/** What comes of either answer. */
const answers = [
  [stage.ran, '抓到你了！'],
  [stage.argued, '顶球去吧！'],
] as const;

/**
 * Page numbers in the jukebox, compared with its index; page 0 is silence.
 */
const CLUB = 1;
const SLOW = 2;
const WEDDING = 3;

/** The curator's stage. She is a mermaid, and lonely. */
export class Task_2_327_36 extends SceneTask {
  /** In the paws of the bear. */
  rule!: Node;
  /** Points at the button that opens the curtain. */
  arrow!: Node;
  open!: Node;
  shadow!: Node;
  /** Its two halves. */
  curtain!: Node;
  /** Who is on the stage: "female", who holds a seal, what becomes of that, and "guy", who was in it. */
  roles!: Node;
  jukebox!: Node;
  juke_pop!: Jukebox;
  flower!: Node;
  box!: Node;
  /** The picture of the happy ending. */
  he!: Node;
  party!: Node;

  /**
   * Set by the first accepted gift, so that a second one cannot start another ending.
   */
  private hasEnded = false;

  protected override async doTask(): Promise<void> {
    const { arrow, btns, jukebox, level } = this;
    level.node.on(LOST, this.stopSong, this);
    // Kept in a constant because off needs the same function to remove it. Until the curtain is
    // open, touching the jukebox brings only this line.
    const waits = () => void this.say(stage.isClosed);
    jukebox.on(TOUCH_START, waits);
    await this.showRule(this.rule, this.guide, 2);
    arrow.active = true;
    await this.openCurtain();
    jukebox.off(TOUCH_START, waits);
    arrow.active = false;
    await this.say(stage.greets);

    btns.active = true;
    // Not awaited, since the player may ignore the buttons and use the jukebox or a gift instead.
    void choose(btns.children).then((answer) => {
      this.playSound('btn');
      btns.active = false;
      const [said, fright] = answers[answer] ?? answers[0];
      return this.breakRule(said, fright);
    });
    jukebox.on(TOUCH_START, () => void this.chooseSong());
    this.judge([this.flower, this.box], (item, dropped) => this.takes(item, dropped));
    await this.untilDone();
  }

  private async openCurtain(): Promise<void> {
    const { curtain, open, shadow } = this;
    await pressed(open);
    this.playSound('btn');
    open.get('red').active = false;
    shadow.active = false;
    this.playSound('curtain');
    // Relies on the left half being the first child and the right half the second. Both slide for
    // one second, so waiting for the right one covers both.
    const [left, right] = curtain.children as [Node, Node];
    tween(left).by(1, { x: -360 }).start();
    await tween(right).by(1, { x: 360 }).run();
    curtain.destroy();
  }

  private async chooseSong(): Promise<void> {
    // Ignores touches while the window is already open, and after the level has been decided.
    if (this.juke_pop.node.active || this.level.decided) return;
    this.playSound('btn');
    await this.juke_pop.open();
    // Judged only after closing, so the player may page past the club song unharmed. With index 1
    // on closing, the rule is broken.
    if (this.juke_pop.index === CLUB) await this.breakRule(stage.danced, '没腿也能踢！');
  }

  private takes(item: Node, dropped: Node): boolean {
    if (this.hasEnded || !contains(areaOf(this.roles.get('female')), dropped.toStage())) return false;
    const { index } = this.juke_pop;
    // The flower needs song 3 and the speaker song 2, as selected at the moment of the drop. With
    // any other pair, the flower at song 2 for example, the gift goes back and can be tried again.
    if (item === this.flower && index === WEDDING) void this.giveRose();
    else if (item === this.box && index === SLOW) void this.giveSpeaker();
    else return false;
    this.hasEnded = true;
    this.playSound('find');
    this.btns.active = false;
    return true;
  }

  private async giveRose(): Promise<void> {
    const { he, level, roles } = this;
    const female = roles.get('female');
    level.drags.active = false;
    female.get('blush').active = true;
    await this.say(stage.blushes);
    female.active = false;
    he.active = true;
    this.celebrate();
    await tween(he).set({ scale: 0 }).to(0.5, { scale: 1 }, { easing: 'backOut' }).run();
    await level.wait(1);
    // Comes before the last half second, so the script already goes on while the song still plays.
    this.done();
    await level.wait(0.5);
    this.stopSong();
  }

  /** With both hands full of music, she lets go of the seal. */
  private async giveSpeaker(): Promise<void> {
    const { roles } = this;
    const [female, releass, guy] = [roles.get('female'), roles.get('releass'), roles.get('guy')];
    const seal = female.get('hold/seal');
    // Moved out of the paws first, in place, because the next steps hide the node that holds it
    // and the seal would vanish too.
    seal.moveTo(roles, { keepPlace: true });
    // Behind her, while the speaker is in its place.
    seal.z = -1;
    female.get('hold').active = false;
    female.get('box').active = true;
    // Started without waiting, as it never ends; she is still swaying when she slides off the
    // stage.
    tween(female).to(0.3, { angle: 7 }).to(0.3, { angle: -7 }).forever().start();
    await this.say(stage.wantsToDance);
    await tween(seal).to(0.5, { x: releass.x, y: releass.y }).run();
    // Takes over at the very spot where the seal has arrived, then fades out while the guy fades
    // in.
    releass.active = true;
    seal.destroy();
    await tween(female).to(1, { x: 720 }).run();
    tween(releass).to(0.5, { opacity: 0 }).start();
    guy.active = true;
    this.feel(KEEPER, 'happy');
    await tween(guy).set({ opacity: 0 }).to(0.5, { opacity: 255 }).run();
    await this.level.wait(0.5);
    this.celebrate();
    await this.say(stage.thanks);
    this.stopSong();
    this.done();
  }

  /** Clears away what would cover the party: the other gift, and a jukebox that is still open. */
  private celebrate(): void {
    for (const thing of [this.flower, this.box, this.juke_pop.node]) thing.active = false;
    this.party.active = true;
  }

  protected override async scold(said: readonly DialogLine[]): Promise<void> {
    this.feel(BOSS, 'angry');
    await super.scold(said);
    // The song plays on through the scolding and ends before the fright.
    this.stopSong();
  }

  /**
   * Covers the room being switched off in whatever way. Stopping also brings back the game's own
   * music, which the jukebox mutes during a song.
   */
  protected override onDisable(): void {
    this.stopSong();
  }

  private stopSong(): void {
    this.juke_pop.stopSong();
  }
}
