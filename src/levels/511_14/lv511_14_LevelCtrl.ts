import { type Node, type Picture, type Sprite, stopTweens, TOUCH_CANCEL, TOUCH_END, tween } from '../../engine';
import { GameGlobal } from '../../script/adapter/GameGlobal';
import { notYet } from '../../script/common/signs';
import { AudioManager } from '../../script/manager/AudioManager';
import { drag, errAnim } from '../toolkit/drag';
import { clearIcons, flyToSlot } from '../toolkit/finding';
import { ADDHINTLIST, CLOSEGUIDE, CLOSESETTIME, LevelCtrl, UPDATEHINT } from '../toolkit/LevelCtrl';
import { hintSteps } from '../toolkit/lines';
import { breaction, Nodefillanim, playanim, runOff, showSplash } from '../toolkit/motion';
import { lines, type Told } from './lines';

/** What he says to the finds of each scene. */
const excuses = [
  [lines.savesPower, lines.growsYounger, lines.sharesWaterBill, lines.praisesWallpaper, lines.congratulates],
  [lines.looksSlim, lines.callsItMustard, lines.explainsNeighbour, lines.needsNoFace, lines.givesOneFree],
] as const;
/** And to what is harmless until the light goes out. */
const promises = [lines.praisesView, lines.praisesWardrobe, lines.praisesPainting, lines.praisesMirror, lines.praisesDoll] as const;
/** The finds that something else brings to light. */
const NEWSPAPER = 4;
const [PAINTING, GOO] = [0, 1];

/** A cheap room, seen by light and then in the dark, with five things in each that should not be. */
export class lv511_14_LevelCtrl extends LevelCtrl {
  /** The room by light and in the dark. */
  mapscenes_parent!: Node[];
  /** A row of frames for each. */
  icons_bar!: Node;
  /** Turns over everything as the light goes out. */
  changescene!: Node;
  /** What a rag can clean. */
  painting!: Node;
  /** By day they are as they should be. */
  innocent!: Node[];
  /** Shows when the level is lost. */
  contract!: Node;
  /** The faces of the two by scene, and how these look by mood. */
  tenant!: Sprite[];
  landlord!: Sprite[];
  tenantLooks!: Readonly<Record<string, Picture>>[];
  landlordLooks!: Readonly<Record<string, Picture>>;
  private game_mapId = 0;
  /** Finds in this scene. */
  private findcount = 0;

  protected override onLoad(): void {
    super.onLoad();
    this.icons_bar.active = false;
  }

  protected override start(): void {
    this.node.on(TOUCH_CANCEL, () => void AudioManager.playEffect(AudioManager.audioName.BUTTON));
    void this.tell();
  }

  private async tell(): Promise<void> {
    this.changemap(0);
    this.initicons();
    await this.ShowPlot1();
    await this.changesceneanim();
    await this.ShowPlot2();
  }

  private part(name: string): Node {
    return (this.mapscenes_parent[this.game_mapId] as Node).get(name);
  }

  private changemap(id: number): void {
    this.game_mapId = id;
    this.mapscenes_parent.forEach((scene, i) => {
      scene.active = i === id;
    });
  }

  private initicons(): void {
    clearIcons(this.icons_bar.child(this.game_mapId));
    this.node.emit(ADDHINTLIST, hintSteps(GameGlobal.currLevelData?.answer ?? ''));
  }

  /** The two of them breathe, and whatever is harmless gets its word. */
  private enliven(): void {
    for (const name of ['rolo1', 'rolo2']) breaction(this.part(name).child(0), 1.01);
    this.answer(this.part('rolo2'), lines.looksElsewhere);
    this.answer(this.part('tally'), lines.seesScratches);
    this.answer(this.part('telephone'), lines.seesTelephone);
  }

  /** What is said when something is tapped, or pulled at, that is no find. */
  private answer(thing: Node, said: Told, when = () => true): void {
    const reply = () => {
      if (this.isFree && when()) this.showDialog(said);
    };
    for (const type of [TOUCH_END, TOUCH_CANCEL]) thing.on(type, reply);
  }

  private async ShowPlot1(): Promise<void> {
    this.enliven();
    const light = this.part('light');
    tween(light).to(0.2, { opacity: 255 }).wait(0.5).to(0.2, { opacity: 0 }).wait(0.5).forever().start();
    this.part('box').once(TOUCH_END, () => {
      this.playsound('lv511_14_bz');
      this.part('box/corner').active = false;
      tween(this.part('news')).to(0.5, { scale: 1 }).start();
      this.part('findItems').child(NEWSPAPER).active = true;
    });
    promises.forEach((said, i) => {
      this.answer(this.innocent[i] as Node, said);
    });
    this.answer(this.part('boxes'), lines.explainsBoxes);
    const lightOff = this.lightOff();
    this.showDialog(lines.wonders);
    this.gudiemove();
    await this.findItemStart((n) => {
      if (n !== 0) return;
      stopTweens(light);
      light.opacity = 255;
    });
    const finger = this.part('gudie');
    finger.active = true;
    tween(finger).by(0.5, { x: -20, y: 20, scale: -0.3 }).by(0.5, { x: 20, y: -20, scale: 0.3 }).forever().start();
    await lightOff;
    this.icons_bar.active = false;
  }

  /** Settles when the light is switched off, which she only does once she has found all there is to see by it. */
  private lightOff(): Promise<void> {
    const lightSwitch = this.part('kaiguan');
    return new Promise((resolve) => {
      lightSwitch.on(TOUCH_END, () => {
        if (this.findcount === excuses[0].length) return resolve();
        notYet(lightSwitch);
        this.showDialog(lines.keepsLightOn);
      });
    });
  }

  private async changesceneanim(): Promise<void> {
    this.closeDialog();
    const swirl = this.changescene;
    Object.assign(swirl, { active: true, scale: 1, angle: 0 });
    this.playsound('lv511_14_zc');
    await tween(swirl).to(1.25, { angle: 360, scale: 3 }).run();
    void showSplash(this);
    this.changemap(1);
    await tween(swirl).wait(1).to(1.25, { angle: 0, scale: 1 }).run();
    swirl.active = false;
  }

  private async ShowPlot2(): Promise<void> {
    this.node.emit(UPDATEHINT);
    const found = this.findItemStart();
    this.initicons();
    this.enliven();
    this.playsound('lv511_14_cj');
    this.unseal();
    const rag = this.part('rag');
    drag(this, rag, {
      onto: this.painting,
      asGrabbed: true,
      silent: true,
      home: true,
      miss: (hand) => {
        this.showDialog(lines.forbidsWiping);
        return errAnim(this, hand);
      },
      take: () => void this.RubPainting(),
    });
    this.answer(this.painting, lines.wantsItClean, () => rag.active);
    await found;
    await this.perform(() => this.reveal());
    this.onGameSucc();
  }

  /** She sees what he is. */
  private async reveal(): Promise<void> {
    await this.wait(this.Dialogday);
    this.icons_bar.active = false;
    await this.playDialog(lines.missesFeet);
    await this.wait(1.5);
    this.playsound('lv511_14_emcx');
    this.node.emit(CLOSESETTIME);
    const shadow = this.part('shadow');
    Object.assign(shadow, { active: true, opacity: 0 });
    tween(shadow).to(0.5, { scale: 1, opacity: 255 }).start();
    tween(this.part('rolo2')).to(0.3, { opacity: 0 }).start();
    void runOff(this.part('rolo1'), 420);
    await this.wait(2);
  }

  /** Each tap or pull tears one strip off. */
  private unseal(): void {
    const seal = this.part('ft');
    let torn = 0;
    const tear = () => {
      this.playsound('lv511_14_ft');
      const strip = seal.children[torn++];
      if (!strip) return;
      tween(strip).by(0.5, { y: 50, opacity: -255 }).start();
      if (torn < seal.children.length) return;
      this.scheduleOnce(() => {
        seal.active = false;
        this.part('findItems').child(GOO).active = true;
      }, 0.5);
    };
    for (const type of [TOUCH_END, TOUCH_CANCEL]) seal.on(type, tear);
  }

  private async RubPainting(): Promise<void> {
    this.playsound('lv511_14_ca');
    await playanim(this.part('mask'));
    this.part('findItems').child(PAINTING).active = true;
  }

  /** Settles when all has been found; the last excuse is only beginning. */
  private findItemStart(answer?: (n: number) => void): Promise<void> {
    this.icons_bar.active = true;
    this.shownode(this.icons_bar, this.game_mapId);
    const excusesHere = excuses[this.game_mapId] as readonly Told[];
    this.findcount = 0;
    return new Promise((resolve) => {
      this.part('findItems').children.forEach((item, n) => {
        const spot = item.child(0);
        const find = () => {
          this.findicon(spot, n);
          this.node.emit(CLOSEGUIDE);
          answer?.(n);
          this.showDialog(excusesHere[n] as Told);
          if (++this.findcount === excusesHere.length) resolve();
        };
        spot.once(TOUCH_END, this.game_mapId === 0 && n === NEWSPAPER ? () => this.readFirst(find) : find);
      });
    });
  }

  private readFirst(find: () => unknown): void {
    const page = this.part('findpage');
    page.active = true;
    this.closeDialog();
    this.playsound('lv511_14_bz2');
    page.once(TOUCH_END, () => {
      find();
      page.active = false;
    });
  }

  private findicon(spot: Node, n: number): void {
    void AudioManager.playEffect(AudioManager.audioName.FINDWORD_SUCCESS);
    void Nodefillanim(spot.parent as Node);
    void flyToSlot(this.icons_bar.child(this.game_mapId).child(n), spot, { easing: 'cubicInOut' });
  }

  protected override mouthOf(bubble: number): Node {
    return this.part(bubble === 0 ? 'rolo2/body/floating/mouth' : 'rolo1/body/mouth');
  }

  override showDialog(told: Told): void {
    super.showDialog(told);
    const [tenant, landlord] = [this.tenant, this.landlord].map((faces) => faces[this.game_mapId] as Sprite) as [Sprite, Sprite];
    tenant.picture = this.tenantLooks[this.game_mapId]?.[told.tenant] ?? null;
    landlord.picture = this.landlordLooks[told.landlord] ?? null;
  }

  /** Whoever takes too long has signed. */
  protected override onLost(): void {
    this.contract.active = true;
  }
}
