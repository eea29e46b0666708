import { contains, hold, type Node, overlaps, type Picture, type Sprite, TOUCH_CANCEL, TOUCH_END, tween } from '../../engine';
import { hop, isTap, never, notYet } from '../../script/common/signs';
import { AudioManager } from '../../script/manager/AudioManager';
import { AUDIOS } from '../toolkit/306/306_Config';
import { IconSys_306 } from '../toolkit/306/306_IconSys';
import { Spot_306 } from '../toolkit/306/common_com/Spot_306';
import { DialogCtrl } from '../toolkit/dialogue/DialogCtrl';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { jellyCurveanim, Nodefillanim, showOnly } from '../toolkit/motion';
import type { Ani_306_36 } from './306_36_Ani';
import { Pleading_306_36 } from './306_36_Pleading';
import type { Screen_306_36 } from './306_36_Screen';
import { SpotSys_306_36 } from './306_36_SpotSys';
import { pleas, remarks, verdict, wonder } from './lines';

const CLUES_PER_SUSPECT = 4;

/** The clue of each suspect that water brings to light, and the one that takes scissors. */
const WET = { 1: 1, 2: 8 } as const;
const CUT = { 1: 3, 2: 7 } as const;
const SLEEVE = 2;
const SHOES = 4;

const { SHOW, CLOSE } = Pleading_306_36.EventType;

/** Two suspects who swear that they are innocent, and a judge with a bucket of water. */
export class LevelCtrl_306_36 extends DialogCtrl {
  ani!: Ani_306_36;
  /** Court "1" and cell "2". */
  bg!: Node;
  door!: Node;
  /** The suspects in court, and in the cell, by their numbers. */
  role!: Node;
  lockRole!: Node;
  /** What the second suspect hears in the cell. */
  gossip!: Node;
  /** On the cell's door, by the suspects' numbers. */
  notice!: Node;
  /** With its splash, "effect". */
  bucket!: Node;
  /** With its blades, "left" and "right". */
  scissors!: Node;
  /** What the tools are for, below each. */
  bucketName!: Node;
  scissorsName!: Node;
  table!: Node;
  yaYi!: Node;
  /** Parts of the first suspect's costume: the first child is what they hide. */
  shoes!: Node;
  sleeve!: Node;
  /** The second one's. */
  hat!: Node;
  /** With the frames of each suspect, "icons_0" and "icons_1". */
  iconBar!: Node;
  pleading!: Pleading_306_36;
  screen!: Screen_306_36;
  /** The finger over the scroll. */
  guideNode1!: Node;
  /** What the guards call when the court opens, and at each verdict. */
  call!: Node;

  judge!: Sprite;
  judgeLooks!: { readonly [mood in 'calm' | 'amazed' | 'furious']: Picture };
  /** Each suspect's faces, and how they look after so many clues. */
  faces!: readonly (readonly { readonly sprite: Sprite; readonly looks: readonly Picture[] }[])[];

  private iconSys!: IconSys_306;
  private spotSys!: SpotSys_306_36;
  private curRole!: Node;
  /** The scroll has been read, and the suspect may be looked into. */
  private isSpotMode = false;
  private curFindSpot = 0;
  private roleIndex: 0 | 1 | 2 = 0;
  private isHatOff = false;
  /** Tools at their work. */
  private readonly atWork = new Set<Node>();

  protected override onLoad(): void {
    super.onLoad();
    this.iconSys = this.node.getComponent(IconSys_306) as IconSys_306;
    this.spotSys = this.node.getComponent(SpotSys_306_36) as SpotSys_306_36;
    this.makeTool(this.bucket, this.bucketName, () => this.pour());
    this.makeTool(this.scissors, this.scissorsName, () => this.cut());
    this.node.on(SpotSys_306_36.EventType.FIND_SPOT, this.onFindSpot, this);
    // A pull does as well as a tap.
    for (const end of [TOUCH_END, TOUCH_CANCEL]) {
      this.sleeve.on(end, () => this.reveal(this.sleeve, SLEEVE), this);
      this.shoes.on(end, () => this.reveal(this.shoes, SHOES), this);
      this.hat.on(end, () => void this.takeHatOff(), this);
    }
    // A suspect who is tapped where nothing is hidden takes offence.
    for (const suspect of this.role.children) suspect.get('belly').on(TOUCH_END, () => void jellyCurveanim(suspect, 0.3), this);
    this.pleading.node.on(SHOW, this.onShowContent, this);
    this.pleading.node.on(CLOSE, this.onCloseContent, this);
    this.guideNode1.active = false;
    this.call.active = false;
  }

  protected override async start(): Promise<void> {
    for (const part of [this.shoes, this.sleeve]) showOnly(part);
    this.showRole(1);
    this.showScene(1);
    this.role.active = false;
    this.iconBar.active = false;
    this.pleading.enabled = false;

    await this.perform(async () => {
      await this.callToOrder();
      await this.ani.walkIn();
    });
    this.guideNode1.active = true;
    this.pleading.enabled = true;
    await this.playDialogs(pleas[0]);
  }

  private async callToOrder(): Promise<void> {
    void AudioManager.playEffect('lv306_36_2');
    this.call.active = true;
    await this.ani.knock();
    this.call.active = false;
  }

  /** Whatever is touched before the complaint has been read draws attention to its scroll. */
  private pointAtScroll(thing: Node): void {
    notYet(thing);
    if (this.pleading.enabled && !this.isSpotMode) void jellyCurveanim(this.pleading.preview);
  }

  private onShowContent(): void {
    this.isSpotMode = false;
    this.guideNode1.active = false;
  }

  private onCloseContent(): void {
    this.isSpotMode = true;
    this.iconBar.active = true;
  }

  // --- tools ---

  private makeTool(tool: Node, name: Node, work: () => Promise<void>): void {
    const rest = tool.position;
    const goHome = () => Object.assign(tool, { opacity: 255, angle: 0, scale: 1, position: rest });
    hold(tool, {
      grab: () => {
        if (!this.isSpotMode || this.isTouching || this.atWork.has(tool)) return false;
        this.isTouching = true;
        void AudioManager.playEffect(AudioManager.audioName.BUTTON);
        return true;
      },
      move: ({ delta }) => {
        tool.x += (delta.x * 2) / 3;
        tool.y += (delta.y * 2) / 3;
      },
      drop: async (touch) => {
        this.isTouching = false;
        if (isTap(touch) || !this.meetsRole(tool)) {
          goHome();
          return isTap(touch) ? hop(tool) : never(tool);
        }
        this.atWork.add(tool);
        await work();
        name.active = tool.active;
        this.atWork.delete(tool);
        goHome();
      },
      lose: () => {
        this.isTouching = false;
        goHome();
      },
      early: () => this.pointAtScroll(tool),
    });
  }

  private meetsRole(tool: Node): boolean {
    const box = this.curRole.stageBox();
    return overlaps(tool.stageBox(), box) || contains(box, tool.toStage());
  }

  private async pour(): Promise<void> {
    const who = this.roleIndex as 1 | 2;
    if (who === 2 && !this.isHatOff) {
      // The hat keeps the water off: it has to go first.
      notYet(this.hat);
      return;
    }
    await this.ani.bucketAni(this.bucket, () => this.bringToLight(WET[who]));
  }

  private async cut(): Promise<void> {
    const { scissors } = this;
    const seam = CUT[this.roleIndex as 1 | 2];
    const { x, y } = (scissors.parent as Node).pointOf(this.spotSys.getSpotNode(seam) as Node);
    await tween(scissors).to(0.2, { x, y }).run();
    await this.ani.snip(scissors);
    this.bringToLight(seam);
    scissors.active = false;
  }

  /** What a tool has uncovered still has to be tapped. */
  private bringToLight(spot: number): void {
    this.spotSys.unlockSpot(spot);
    if (!this.speaks) void this.playDialogs(wonder);
  }

  // --- costumes ---

  private reveal(part: Node, spot: number): void {
    const hidden = part.child(0);
    if (!this.isSpotMode) this.pointAtScroll(part);
    if (!this.isSpotMode || hidden.active) return;
    Object.assign(hidden, { active: true, opacity: 0 });
    tween(hidden).to(0.3, { opacity: 255 }).start();
    void AudioManager.playEffect('lv306_36_14');
    this.spotSys.unlockSpot(spot);
  }

  private async takeHatOff(): Promise<void> {
    if (this.atWork.has(this.hat)) return;
    this.atWork.add(this.hat);
    void AudioManager.playEffect('lv306_36_14');
    await tween(this.hat).by(0.5, { y: 100, opacity: -255 }).run();
    this.isHatOff = true;
    this.hat.active = false;
  }

  // --- clues ---

  private async onFindSpot(spot: Node): Promise<void> {
    const { id } = spot.getComponent(Spot_306) as Spot_306;
    if (!this.iconSys.findIcon(id)) return;
    AudioManager.stopAllEffects();
    void AudioManager.playEffect(AUDIOS.findSpot.name);
    this.curFindSpot++;
    const isLast = this.curFindSpot % CLUES_PER_SUSPECT === 0;
    void this.iconSys.moveBackIcon(id, spot.toStage());
    void Nodefillanim(spot.get('mark'));
    this.showFaces();
    this.judge.picture = this.judgeLooks.amazed;
    await this.playDialogs(remarks[id - 1] as DialogLine);
    this.judge.picture = this.judgeLooks.calm;
    if (isLast) await this.judgeRole();
  }

  /** The more comes to light, the worse they look. */
  private showFaces(): void {
    const found = this.curFindSpot - CLUES_PER_SUSPECT * (this.roleIndex - 1);
    for (const { sprite, looks } of this.faces[this.roleIndex - 1] ?? []) sprite.picture = looks[found] as Picture;
  }

  private async judgeRole(): Promise<void> {
    this.judge.picture = this.judgeLooks.furious;
    void this.callToOrder();
    await this.playDialogs(verdict);
    await this.screen.transition(() => {
      this.pleading.close();
      this.showScene(2);
    });
    await this.ani.closeDoor();
    if (this.roleIndex === 2) return this.onGameSucc();
    await this.screen.transition(() => {
      this.ani.resetDoor();
      this.showRole(2);
      this.showScene(1);
      this.role.active = false;
      this.judge.picture = this.judgeLooks.calm;
    });
    await this.ani.walkIn();
    await this.playDialogs(pleas[1]);
  }

  // --- scenes ---

  private showRole(who: 1 | 2): void {
    this.roleIndex = who;
    showOnly(this.role, `${who}`);
    showOnly(this.lockRole, `${who}`);
    showOnly(this.notice, `${who}`);
    showOnly(this.iconBar, `icons_${who - 1}`);
    this.pleading.contentIndex = who;
    this.curRole = this.role.get(`${who}`);
    for (const part of [this.bucket, this.bucketName, this.scissors, this.scissorsName]) part.active = true;
  }

  private showScene(index: 1 | 2): void {
    showOnly(this.bg, `${index}`);
    const isCourt = index === 1;
    for (const part of [this.table, this.yaYi, this.iconBar, this.role]) part.active = isCourt;
    for (const part of [this.door, this.lockRole]) part.active = !isCourt;
    this.gossip.active = !isCourt && this.roleIndex === 2;
  }
}
