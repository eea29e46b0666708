import { contains, gameEvents, type Label, type Node, overlaps, type Picture, type Point, type Sprite, stopTweens, tween } from '../../engine';
import { TIME_BOUGHT } from '../../script/common/LevelBar';
import { isTap } from '../../script/common/signs';
import { AudioConfig_316 as common, playCommonEffect_316 } from '../toolkit/316/config/316_AudioConfig';
import { EntityCtrl } from '../toolkit/316/EntityCtrl';
import { TimeOut_316 } from '../toolkit/316/sys/316_TimeOut';
import { ActionTool_316 } from '../toolkit/316/utils/316_ActionTool';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { drag, errAnim } from '../toolkit/drag';
import { breaction, jellyCurveanim, Nodefillanim, swing, type Turns } from '../toolkit/motion';
import { lines } from './lines';

/** The number of the thing under the roof, which can take a character only once there is light. */
const LAMP = 8;

const headshake: Turns = [
  [0.1, 4],
  [0.2, -4],
  [0.1, 0],
];

/** What the label beside the fuse says. */
export const timeLeft = (seconds: number): string => `倒计时:${Math.max(0, Math.ceil(seconds))}s`;

/** How far the scene moves down to show the roof once it is lit. */
const ROOF_SHIFT = 210;

/** A farmhouse in which the character for luck goes onto ten things before the firecracker's fuse has burnt down. */
export class LevelCtrl_316_20 extends EntityCtrl {
  /** The pile of characters. */
  triggerNode!: Node;
  /** How many things have one. */
  count!: Label;
  scene!: Node;
  /** By their numbers, which is also the order in which they are drawn. */
  spots!: readonly Node[];

  /** In the wardrobe hangs the third thing, behind the doors stands the tenth, under the roof hangs the eighth. */
  wardrobe!: Node;
  doors!: Node;
  mirror!: Node;
  lightEf!: Node;
  beam!: Node;
  darkness!: Node;

  /** These take no character; Grandfather says why. */
  portrait!: Node;
  lanterns!: readonly Node[];

  timeOut!: TimeOut_316;
  lbl!: Label;
  progress!: Sprite;
  /** The spark that eats the fuse, the cracker at its end, and what becomes of it. */
  head!: Node;
  cracker!: Node;
  bang!: Node;

  grandpa!: Node;
  face!: Sprite;
  happy!: Picture;
  angry!: Picture;
  party!: Node;

  /** Things without a character that could take one now, as far as they show. */
  private readonly bare = new Set<Node>();
  private pasted = 0;
  /** The number of what spoke last. */
  private speaker = 1;
  private warned = false;
  private isDark = true;
  private calm!: Picture | null;

  protected override onLoad(): void {
    super.onLoad();
    breaction(this.grandpa, 1.01);
    this.calm = this.face.picture;
    const { UPDATE_TIME, WARN, END } = TimeOut_316.EventType;
    this.timeOut.on(UPDATE_TIME, this.onUpdateTime, this);
    this.timeOut.on(WARN, this.onWarn, this);
    this.timeOut.on(END, this.fail, this);
    this.node.on(TIME_BOUGHT, this.addTime, this);
    for (const spot of this.spots) if (spot !== this.spot(LAMP)) this.bare.add(spot);
    for (const token of this.triggerNode.children)
      drag(this, token, {
        onto: () => this.spots.filter((spot) => this.bare.has(spot)).reverse(),
        hit: 'anchor',
        grow: 1,
        home: true,
        takenSound: null,
        miss: (hand) => this.refuse(hand),
        take: (spot, held) => void this.paste(spot, held),
      });
    this.openByTap(this.doors, () => this.open(this.doors, this.spot(10)));
    this.openByTap(this.wardrobe.get('closed'), () => this.open(this.wardrobe, this.spot(3)));
    this.hearMirror();
  }

  protected override async start(): Promise<void> {
    this.timeOut.newTimeout();
    await this.greet(lines.start);
    if (this.pasted === 0) this.gudiemove();
  }

  private spot(id: number): Node {
    return this.spots[id - 1] as Node;
  }

  private refuse(hand: Node): Promise<void> {
    void swing(this.grandpa, headshake);
    this.grumble(this.objection(hand.toStage()));
    return errAnim(this, hand);
  }

  /** After the bang nothing may cut his last line short: it ends the level. */
  private grumble(line: DialogLine): void {
    if (!this.bang.active) void this.playDialogs(line);
  }

  private objection(place: Point): DialogLine {
    const { grandpa, mirror, doors, portrait, lanterns } = this;
    const objections: readonly (readonly [thing: Node, line: DialogLine])[] = [
      [grandpa, lines.himself],
      [mirror, lines.mirror],
      [doors.get('closed'), lines.closed],
      [portrait, lines.portrait],
      ...lanterns.map((lantern) => [lantern, lines.lantern] as const),
    ];
    const hit = objections.find(([thing]) => thing.activeInTree && contains(thing.stageBox(), place));
    if (hit) return hit[1];
    return this.isDark && contains(this.spot(LAMP).stageBox(), place) ? lines.dark : lines.elsewhere;
  }

  private async paste(spot: Node, held: Node): Promise<void> {
    void playCommonEffect_316(common.successS);
    this.bare.delete(spot);
    const isLast = ++this.pasted === this.spots.length;
    this.count.text = `${this.pasted}/${this.spots.length}`;
    this.press(held);
    this.shownode(spot, 1);
    void jellyCurveanim(spot.child(1));
    // One speaks at a time.
    gameEvents.emit(DialogSys.EventType.HIDE_DIALOG_IMMED, this.speaker);
    this.speaker = this.spots.indexOf(spot) + 1;
    await this.playDialogs(lines[`item_${this.speaker}` as keyof typeof lines]);
    if (isLast) await this.win();
    else if (this.isDark && this.pasted === this.spots.length - 1) this.grumble(lines.dark);
  }

  /** The character spreads and becomes one with the thing. */
  private press(held: Node): void {
    const mark = held.clone();
    mark.position = this.draglayer.pointOf(held);
    this.draglayer.addChild(mark);
    tween(mark)
      .to(0.5, { scaleX: 1.2, opacity: 0 })
      .call(() => mark.destroy())
      .start();
  }

  private open(thing: Node, inside: Node): void {
    void playCommonEffect_316(common.openCabinet);
    this.shownode(thing, 1);
    inside.active = true;
  }

  private hearMirror(): void {
    const { mirror, lightEf } = this;
    const home = mirror.position;
    ActionTool_316.regSlideEvent(mirror, (touch, stop) => {
      if (!overlaps(mirror.stageBox(), lightEf.stageBox())) {
        if (!isTap(touch)) this.grumble(lines.dim);
        return;
      }
      stop();
      this.isDark = false;
      void this.lightUp(home);
    });
  }

  /** The mirror throws the light up to the roof. */
  private async lightUp(home: Point): Promise<void> {
    const { mirror, beam, darkness } = this;
    stopTweens(mirror);
    mirror.scale = 1;
    const lit = this.shownode(mirror, 1) as Node;
    await tween(lit).to(0.5, { scale: 0.6 }).run();
    mirror.position = { x: this.lightEf.x + 50, y: this.lightEf.y + 40 };
    await Nodefillanim(beam);
    tween(darkness).to(0.5, { opacity: 0 }).start();
    await tween(this.scene).to(0.5, { y: -ROOF_SHIFT }).run();
    await this.wait(0.5);
    this.bare.add(this.spot(LAMP));
    tween(beam).to(1, { opacity: 0 }).start();
    await this.wait(0.5);
    // The scene has moved down: this is where its old place was on the screen.
    mirror.position = { x: home.x, y: home.y + ROOF_SHIFT };
    const plain = this.shownode(mirror, 0) as Node;
    void jellyCurveanim(plain);
  }

  private onUpdateTime(used: number): void {
    const { totalTime, step } = this.timeOut;
    const left = Math.max(0, 1 - used / totalTime);
    const { node } = this.progress;
    tween(this.progress)
      .to(step / 2, { fillRange: left })
      .start();
    tween(this.head)
      .to(step / 2, { x: node.x + left * node.width })
      .start();
    this.lbl.text = timeLeft(totalTime - used);
  }

  private onWarn(): void {
    if (this.warned) return;
    this.warned = true;
    this.lbl.node.color = 0xff0000;
    this.lbl.outlineColor = 0xffffff;
    this.face.picture = this.angry;
    tween(this.head).to(0.5, { angle: 5 }).to(0.5, { angle: -5 }).forever().start();
  }

  /** A longer fuse. */
  private addTime(seconds: number): void {
    this.timeOut.totalTime += seconds;
    if (!this.warned) return;
    this.warned = false;
    this.lbl.node.color = 0xffffff;
    this.lbl.outlineColor = 0x4a2b14;
    this.face.picture = this.calm;
    stopTweens(this.head);
    this.head.angle = 0;
  }

  private async win(): Promise<void> {
    this.timeOut.pause();
    this.party.active = true;
    for (const spot of this.spots) void jellyCurveanim(spot.child(1));
    await this.end(this.happy, lines.win);
    this.onGameSucc();
  }

  /** If the line of the last thing ends before his does, the level is won after all. */
  private async fail(): Promise<void> {
    this.cracker.active = false;
    this.bang.active = true;
    await this.end(this.angry, lines.fail);
    this.onGameFail();
  }

  private async end(look: Picture, line: DialogLine): Promise<void> {
    this.face.picture = look;
    stopTweens(this.grandpa);
    tween(this.grandpa).to(0.5, { scale: 1.05, angle: 0 }).start();
    await this.playDialogs(line);
  }
}
