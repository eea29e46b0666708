import { Label, type Node, type Picture, type Sprite, TOUCH_END, tween } from '../../engine';
import { never } from '../../script/common/signs';
import { AssetManager } from '../../script/manager/AssetManager';
import { flyToSlot } from '../toolkit/finding';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import type { Line } from '../toolkit/lines';
import { Nodefadeanim, NodeMoveanim, playanim, showOnly } from '../toolkit/motion';
import { choose } from '../toolkit/taps';
import { lines } from './lines';
import { lv502_BaseUI } from './lv502_BaseUI';

const FINDS = 5;
/** The find that has to be looked at from nearby. */
const CLOSE_UP = 3;
const LET_IN = 0;

/** The stops of the lift. */
const [PATIENT, NURSE, DOCTOR, EXIT, HELL] = [0, 1, 2, 3, 4];
const ways = [
  ['1', '2', '3', '4'],
  ['4', '5', '6', '7'],
  ['7', '9', '11', '13'],
  ['13', '9', '5', '1'],
  ['13', '6', '1', '-5', '-12', '-18'],
] as const;
/** With what each guest begins, and what he says of his five clues. */
const guests = [
  { greets: lines.asksForLift, clues: [lines.pale, lines.barefoot, lines.redString, lines.outOfService, lines.melting] },
  { greets: lines.offersInjection, clues: [lines.badge, lines.nails, lines.rust, lines.stoppedClock, lines.shadow] },
  { greets: lines.demandsIn, clues: [lines.mask, lines.ketchup, lines.watch, lines.notice, lines.shadows] },
] as const;

/** How far the wings of a door are from its middle. */
const [SHUT, AJAR, OPEN] = [107, 250, 330];

/** A lift at midnight stops for three guests, and not all of them should come in. */
export class lv502_1_levelCtrl extends LevelCtrl {
  /** Subtitles, for whoever speaks without a bubble. */
  dialog1!: Label;
  lobby!: Node;
  shouji!: Node;
  shouzhi!: Node;
  /** The lift from within, and what lies behind its doors, by stops. */
  lift!: Node;
  halls!: Node;
  /** What can be found at each stop, a row of frames for it, and the one thing seen from nearby. */
  finds!: readonly Node[];
  icons_bar!: Node;
  hb!: readonly Node[];
  /** Whether to let somebody in, and the last question. */
  btns!: readonly Node[];
  btns1!: Node;
  /** Who rides along. */
  inside!: Node;
  nurse!: Node;
  /** Faces by stops, and how they look by what is said. */
  guestFaces!: readonly Sprite[];
  heroFace!: Sprite;
  heroMouth!: Node;
  looks!: Readonly<Record<string, readonly [guest: Picture, hero: Picture]>>;
  crash!: Node;
  gamescc!: Node;
  private stop = PATIENT;
  /** On while there is only something to read, which a touch cuts short. */
  private isTelling = false;

  protected override onLoad(): void {
    super.onLoad();
    this.node.opacity = 0;
    void AssetManager.loadSoundEffect_fileDir('AudioClip/lv_502/1', () => {
      if (!this.node.destroyed) this.node.opacity = 255;
    });
  }

  protected override start(): void {
    this.halls
      .child(PATIENT)
      .get('cuff')
      .on(TOUCH_END, () => this.finds[PATIENT]?.active && this.showDialog(lines.cuff));
    void this.tell();
  }

  private async tell(): Promise<void> {
    const called = this.pressButton();
    await this.readMessage();
    await this.callLift(called);
    await this.walkIn();

    await this.meet(PATIENT);
    await this.takeAlong();
    await this.wait(1);

    await this.meet(NURSE);
    if (await this.letsIn(NURSE)) return this.injection();
    await this.refuse(lines.registers);

    await this.meet(DOCTOR);
    if (await this.letsIn(DOCTOR)) return this.homeTime();
    await this.refuse(lines.getsNoLift);
    return this.nurseAgain();
  }

  protected override get listens(): boolean {
    return super.listens && !this.isTelling;
  }

  /** Time to read, which a touch cuts short. */
  private async pause(seconds: number): Promise<void> {
    this.isTelling = true;
    await this.unlessHurried(this.wait(seconds));
    this.isTelling = false;
  }

  // --- how he comes into the lift -----------------------------------------------------------------------------------------

  private async readMessage(): Promise<void> {
    await this.pause(1);
    this.shouji.child(0).active = true;
    await this.pause(1);
    this.subtitle(lines.bringsPorridge);
    tween(this.shouji)
      .wait(2)
      .to(1, { y: -800 })
      .call(() => {
        this.shouji.active = false;
      })
      .start();
    await this.pause(3);
  }

  private async pressButton(): Promise<void> {
    const button = this.lobby.get('down');
    await choose([button]);
    button.child(0).active = true;
    // The finger may still be about to show: it must not be seen any more.
    this.shouzhi.opacity = 0;
  }

  private async callLift(called: Promise<void>): Promise<void> {
    const [arrow, door] = ['jt', 'door'].map((name) => this.lobby.get(name)) as [Node, Node];
    if (!this.lobby.get('down').child(0).active) {
      arrow.active = true;
      this.subtitle(lines.callsLift);
      this.scheduleOnce(() => {
        this.shouzhi.active = true;
      }, 4);
    }
    await called;
    this.playsound('lv_502_dtyx');
    void this.count(this.lobby, EXIT);
    await this.wait(3.5);
    const shutter = door.get('mask');
    void NodeMoveanim(shutter, { x: shutter.x, y: 600 }, 1);
    await this.wait(2.5);
    this.playsound('lv502_dtd');
    await this.slide(door, AJAR, 1);
    arrow.active = false;
    this.subtitle(lines.welcomes);
    await this.pause(3);
    this.subtitle(lines.talkativeLift);
  }

  private async walkIn(): Promise<void> {
    this.playsound('lv_502_zls', true);
    await tween(this.lobby).to(1.5, { scale: 1.5 }).run();
    this.black1.active = true;
    await this.wait(0.5);
    this.black1.active = false;
    this.lobby.active = false;
    this.lift.active = true;
  }

  // --- what every ride has ------------------------------------------------------------------------------------------------

  private async travel(stop: number): Promise<void> {
    // Whoever has been met is seen in the doors from then on.
    this.door.get('mask').children.forEach((reflection, i) => {
      reflection.active = i <= stop;
    });
    this.playsound('lv_502_dtyx');
    await this.pause(2);
    void this.count(this.lift, stop);
    await this.wait(5);
    this.stop = stop;
    this.shownode(this.halls, stop);
  }

  /** The floors go by on the display. */
  private async count(place: Node, stop: number): Promise<void> {
    const floors = ways[stop] ?? [];
    const display = place.get('num').getComponent(Label);
    for (const floor of floors) {
      if (display) display.text = floor;
      await this.wait(4 / floors.length);
    }
  }

  private get door(): Node {
    return this.lift.get('door');
  }

  private async slide(door: Node, to: number, seconds: number): Promise<void> {
    const [right, left] = [door.get('m1'), door.get('m2')];
    void NodeMoveanim(left, { x: -to, y: left.y }, seconds);
    await NodeMoveanim(right, { x: to, y: right.y }, seconds);
  }

  private openDoors(): Promise<void> {
    this.playsound('lv502_dtd');
    this.door.get('mask').active = false;
    return this.slide(this.door, OPEN, 2);
  }

  private async closeDoors(seconds = 1): Promise<void> {
    await this.slide(this.door, SHUT, seconds);
    this.door.get('mask').active = true;
  }

  /** The lift goes to a guest, and he talks until everything about him has been found. */
  private async meet(stop: number): Promise<void> {
    const { greets, clues } = guests[stop] as (typeof guests)[number];
    await this.travel(stop);
    await this.openDoors();
    this.showDialog(greets);
    if (stop !== PATIENT) this.subtitle(lines.search);
    await this.wait(2);
    if (stop === PATIENT) this.subtitle(lines.search);
    await this.search(this.finds[stop] as Node, clues);
  }

  private search(finds: Node, clues: readonly Line[]): Promise<void> {
    const icons = this.shownode(this.icons_bar, this.stop) as Node;
    finds.active = true;
    const explained: Promise<void>[] = [];
    return new Promise((resolve) => {
      finds.children.forEach((find, i) => {
        find.once(TOUCH_END, async () => {
          await flyToSlot(icons.child(i), find, { seconds: 0.5, scale: 1 });
          explained.push(this.explain(clues[i] as Line, i === CLOSE_UP));
          if (explained.length < FINDS) return;
          // The lift waits for whoever still reads.
          await Promise.all(explained);
          await this.pause(3);
          finds.active = false;
          this.shownode(this.icons_bar, -1);
          resolve();
        });
      });
    });
  }

  /** A small clue is shown from nearby before it is spoken of. */
  private async explain(clue: Line, isSmall: boolean): Promise<void> {
    if (isSmall) await this.lookCloser(this.hb[this.stop] as Node);
    this.showDialog(clue);
  }

  private async lookCloser(view: Node): Promise<void> {
    const panel = view.getComponent(lv502_BaseUI);
    panel?.onShow(true);
    await Promise.all([this.wait(1), choose([view.child(0)])]);
    panel?.onHide(false);
  }

  private async letsIn(stop: number): Promise<boolean> {
    const answers = this.btns[stop - 1] as Node;
    answers.active = true;
    const answer = await choose(answers.children);
    answers.active = false;
    return answer === LET_IN;
  }

  private async refuse(answer: Line): Promise<void> {
    this.subtitle(answer);
    await this.pause(2);
    await this.closeDoors();
    await this.wait(0.5);
  }

  private get guest(): Node {
    return this.halls.child(this.stop).get('guest');
  }

  // --- what comes of it ---------------------------------------------------------------------------------------------------

  private async takeAlong(): Promise<void> {
    this.guest.active = false;
    showOnly(this.inside, 'patient');
    this.subtitle(lines.boards);
    await Nodefadeanim(this.inside, true, { x: 0, y: 20 });
    await this.closeDoors();
    await this.wait(1);
    showOnly(this.inside, 'turned');
    this.subtitle(lines.leaves);
    await this.wait(1.5);
    this.showDialog(lines.frozen);
    await this.wait(3);
    await Nodefadeanim(this.inside, false, { x: 0, y: -20, keepPos: true });
    showOnly(this.inside);
    this.inside.y += 20;
  }

  /** She comes nearer, and nearer still. */
  private async injection(): Promise<void> {
    this.guest.active = false;
    this.nurse.active = true;
    this.subtitle(lines.injects);
    await this.wait(1);
    Object.assign(this.nurse, { y: -300, scale: 1.5 });
    await this.wait(2);
    Object.assign(this.nurse, { y: -700, scale: 3.5 });
    await this.wait(2);
    this.playsound('lv502_32');
    this.onGameFail();
  }

  private async homeTime(): Promise<void> {
    this.subtitle(lines.getsIn);
    await this.wait(3);
    await Nodefadeanim(this.guest, false, { x: 0, y: -20, keepPos: true });
    showOnly(this.inside, 'doctor');
    this.inside.opacity = 255;
    await this.closeDoors();
    await this.wait(0.5);

    await this.travel(EXIT);
    await this.openDoors();
    await this.wait(2);
    showOnly(this.inside);
    await Nodefadeanim(this.guest, true, { x: 0, y: 20 });
    this.showDialog(lines.asksFavour);
    await this.wait(1);
    this.btns1.active = true;
    const [right, ...others] = this.btns1.children as [Node, ...Node[]];
    for (const other of others) other.on(TOUCH_END, () => never(other));
    await choose([right]);
    this.btns1.active = false;
    await this.wait(2);
    await this.morning();
  }

  private async morning(): Promise<void> {
    const [picture, light] = this.gamescc.children as [Node, Node];
    this.gamescc.active = true;
    await tween(light).to(0.5, { opacity: 255 }).run();
    picture.active = true;
    this.subtitle(lines.morning);
    tween(light).to(1, { opacity: 0 }).start();
    await this.wait(4.5);
    this.onGameSucc();
  }

  /** Whoever sends the doctor away gets the nurse, eighteen floors below. */
  private async nurseAgain(): Promise<void> {
    this.playsound('lv_502_dtyx');
    void this.count(this.lift, HELL);
    // Even those who haunt the lift leave it.
    const ghosts = this.door.get('mask');
    tween(ghosts).to(5, { y: 800 }).start();
    await this.wait(7);
    this.stop = HELL;
    this.shownode(this.halls, HELL);
    await this.openDoors();
    void Nodefadeanim(this.guest, true, { x: 0, y: 60 });
    await this.wait(2);
    this.showDialog(lines.meetsAgain);
    void playanim(this.guest, 'lv502_1_7');
    await this.wait(2);
    await this.closeDoors(0.5);
    await this.wait(0.5);
    showOnly(this.inside, 'nurse');
    this.inside.opacity = 255;
    await this.wait(2);
    this.playsound('lv_502_dtjs');
    this.playsound('lv502_32', true);
    await playanim(this.lift, 'lv502_1_8');
    this.playsound('lv_502_suailan');
    this.crash.active = true;
    await this.wait(2);
    this.onGameFail();
  }

  /** Whoever takes too long is found by the nurse. */
  protected override onLost(): void {
    if (this.nurse.active || this.crash.active) return;
    for (const view of [...this.finds, ...this.hb, ...this.btns, this.btns1, this.shouzhi]) view.active = false;
    this.shownode(this.icons_bar, -1);
    this.closeSubtitle();
    this.heroFace.picture = this.looks[lines.injects.Text]?.[1] as Picture;
    Object.assign(this.nurse, { active: true, x: 130, y: -490, scale: 1.05 });
  }

  // --- what is said -------------------------------------------------------------------------------------------------------

  override showDialog(line: Line): void {
    super.showDialog(line);
    this.look(line);
  }

  protected override mouthOf(bubble: number): Node | null {
    return bubble === 0 ? this.guest.get('figure/mouth') : this.heroMouth;
  }

  private subtitle(line: Line): void {
    const { Text, clip } = line;
    this.dialog1.text = Text;
    (this.dialog1.node.parent as Node).active = true;
    if (clip) this.playsound(clip);
    this.rearm(this.closeSubtitle, 2);
    this.look(line);
  }

  private closeSubtitle(): void {
    (this.dialog1.node.parent as Node).active = false;
  }

  private look({ Text }: Line): void {
    const face = this.guestFaces[this.stop];
    const [guest, hero] = this.looks[Text] ?? [];
    if (face && guest) face.picture = guest;
    if (hero) this.heroFace.picture = hero;
  }
}
