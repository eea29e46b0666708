import { type Node, overlaps, type Rect, Sprite, TOUCH_CANCEL, TOUCH_END, type Touch, tween, write } from '../../engine';
import { hop, isTap } from '../../script/common/signs';
import { AudioManager } from '../../script/manager/AudioManager';
import { areaOf, type DragOptions, drag, errAnim, lieThere } from '../toolkit/drag';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import type { Said } from '../toolkit/lines';
import { breaction, jellyCurveanim, mouthIn, playanim } from '../toolkit/motion';
import { clickdragitemEvent } from '../toolkit/taps';
import { lines, progress, remarks } from './lines';

/** The layers of the door in `wall`. */
const [BOARDS, ADMIRER, GAS, CONCRETE, GRANDFATHER, STONE, STOCKINGS] = [0, 1, 2, 3, 4, 5, 6] as const;
/** What the hammer makes of each of the two things. */
const rubble = [BOARDS, STONE] as const;
/** Where the burglar stands once so many layers are on the door; behind the last one he gives up. */
const retreat = [0, 1, 2, 2, 3, 3] as const;
/** Where the door smokes; the layers on it are the children 1 to 7 of `men`. */
const SMOKE = 8;

/** Seconds in which one sees the last joke: her lunch is delivered, and can't get in. */
const PUNCHLINE = 1.5;
/** Seconds between her complaints about her socks, once nothing else is left to make. */
const SWEATY = 9;

/** Seven layers for a door, made of whatever is in the room, keep a burglar out. */
export class lv622_levelCtrl extends LevelCtrl {
  /** Water, soybeans, boxing gloves, cement and the hammer. */
  dragtarget!: Node;
  /** A crate and a stone. */
  Nomalnode!: Node;
  seat!: Node;
  shouji!: Node;
  /** The chat with an admirer. */
  tiangou!: Node;
  meinv!: Node;
  wazi!: Node;
  photo!: Node;
  wall!: Node;
  men!: Node;
  /** Four places in the corridor, and the burglar. */
  jiekePos!: Node;
  smoke!: Node;
  /** The hammer that swings. */
  chuizi!: Node;
  /** Behind seven layers. */
  sealed!: Node;
  /** The burglar in the room. */
  robbed!: Node;

  protected override readonly wakesFinger = false;

  /** The next layer's place on the door. */
  private step = 1;
  private made = 0;

  protected override async start(): Promise<void> {
    breaction(this.meinv);
    this.initData();
    await this.perform(() => playanim(this.jiekePos.child(4)));
    this.showDialog(lines.demandsEntry);
    this.gudiemove();
  }

  /** Nothing else is heard while somebody speaks. */
  override showDialog(said: Said): void {
    AudioManager.stopAllEffects();
    super.showDialog(said);
  }

  private initData(): void {
    const { dragtarget, meinv, photo, wall, men, wazi } = this;
    const water = dragtarget.get('kqs');
    const cement = dragtarget.get('shuini');
    const mix = () => {
      water.active = false;
      cement.active = false;
      this.appear(CONCRETE);
    };
    for (const end of [TOUCH_END, TOUCH_CANCEL]) {
      meinv.get('rect').on(end, () => {
        if (this.isFree && wazi.active) this.showDialog(lines.sweats);
        else hop(meinv);
      });
    }
    for (const end of [TOUCH_END, TOUCH_CANCEL]) {
      this.seat.on(end, () => {
        if (this.isFree) this.showDialog(lines.invites);
      });
      photo.child(1).on(end, () => {
        if (this.isFree) this.showDialog(lines.wasStrong);
      });
    }
    for (const thing of this.Nomalnode.children) {
      thing.on(TOUCH_CANCEL, () => {
        if (this.isFree) this.showDialog(lines.wantsPanels);
      });
    }
    clickdragitemEvent(this, this.shouji, () => void this.clickphoto());
    this.carry(dragtarget.get('huangdou'), { onto: meinv, take: () => void this.feed() });
    this.carry(water, { onto: cement, take: mix });
    this.carry(cement, { onto: water, take: mix });
    this.carry(dragtarget.get('quantao'), { onto: photo, take: () => void this.quantaoAnim() });
    this.carryHammer();
    // They go wherever they are let go of.
    this.carry(wazi, { onto: this.Movetarget, take: () => void this.pullOff() });
    wazi.get('TouchNode').on(TOUCH_END, (touch: Touch) => isTap(touch) && this.whenFree(wazi, () => void this.pullOff()));
    for (const layer of wall.children) {
      this.carry(layer, {
        onto: men,
        miss: (hand) => lieThere(layer, hand),
        take: () => void this.menEvent(layer),
      });
    }
  }

  private carry(thing: Node, options: Pick<DragOptions, 'onto' | 'take' | 'miss'>): void {
    const wobble = {
      turns: [
        [0.1, 15],
        [0.1, -15],
        [0, 0],
      ],
      sound: 'error',
    } as const;
    const miss = (hand: Node) => {
      this.explain(areaOf(hand.child(0)));
      return errAnim(this, hand, wobble);
    };
    drag(this, thing, { grow: 1.2, takenSound: null, miss, ...options });
  }

  /** Says why a thing is of no use where it was dropped. */
  private explain(dropped: Rect): void {
    if (overlaps(dropped, areaOf(this.men))) this.showDialog(lines.wantsPanels);
    else if (this.Nomalnode.children.some((thing) => thing.active && overlaps(dropped, areaOf(thing)))) this.showDialog(lines.isHard);
    else if (overlaps(dropped, areaOf(this.meinv))) this.showDialog(lines.isWeak);
  }

  /** A new layer is there for the taking. */
  private appear(layer: number): void {
    const node = this.wall.child(layer);
    void this.smokeAnim(node);
    this.playsound('right', true);
    void this.perform(() => jellyCurveanim(node));
    this.made++;
    if (this.made === this.wall.children.length - 1) this.schedule(this.sweat, SWEATY);
  }

  private sweat(): void {
    if (this.wazi.active && this.isFree && !this.isLate && !this.speaks) this.showDialog(lines.sweats);
  }

  private async smokeAnim(at: Node, scale = 1): Promise<void> {
    const { smoke } = this;
    Object.assign(smoke, { scale, position: (smoke.parent as Node).pointOf(at) });
    await playanim(smoke);
    smoke.active = false;
  }

  private async clickphoto(): Promise<void> {
    const { shouji, tiangou } = this;
    // Nobody talks over the chat.
    this.closeDialog();
    this.playsound('right', true);
    shouji.active = false;
    await this.perform(async () => {
      void playanim(tiangou, 'tiangou');
      await this.wait(3.2);
      await playanim(tiangou, 'close');
      tiangou.active = false;
    });
    this.showDialog(lines.callsAdmirer);
    this.appear(ADMIRER);
  }

  /** Beans have consequences. */
  private async feed(): Promise<void> {
    const { meinv } = this;
    this.playsound('right', true);
    this.scheduleOnce(() => this.playsound('pi', true), 2);
    await this.playDialog(lines.isBloated);
    await playanim(meinv);
    meinv.child(0).active = true;
    meinv.child(1).active = false;
    this.appear(GAS);
  }

  private async quantaoAnim(): Promise<void> {
    const { photo } = this;
    const fighter = photo.child(2);
    void this.smokeAnim(this.wall.child(GRANDFATHER));
    this.playsound('fight', true);
    photo.child(1).active = false;
    fighter.active = true;
    await this.wait(1);
    await this.playDialog(lines.guardsDoor);
    await tween(fighter).wait(0.5).by(0.3, { x: 200 }).run();
    photo.active = false;
    this.appear(GRANDFATHER);
  }

  private async pullOff(): Promise<void> {
    const { wazi } = this;
    wazi.get('TouchNode').active = false;
    wazi.active = true;
    await tween(wazi).by(0.3, { x: -100 }).to(0.1, { opacity: 0 }).run();
    wazi.active = false;
    this.appear(STOCKINGS);
  }

  private carryHammer(): void {
    const hammer = this.dragtarget.get('cuizi');
    const things = this.Nomalnode.children;
    this.carry(hammer, {
      onto: things,
      take: async (_, held) => {
        // One drop can hit both.
        const hit = things.filter((thing) => thing.active && overlaps(areaOf(held), areaOf(thing)));
        await this.perform(async () => {
          for (const thing of hit) {
            await this.chui(thing);
            thing.active = false;
            this.appear(rubble[things.indexOf(thing)] as number);
          }
        });
        if (things.every(({ active }) => !active)) return;
        hammer.active = true;
        this.carryHammer();
      },
    });
  }

  private async chui(thing: Node): Promise<void> {
    const { chuizi } = this;
    Object.assign(chuizi, { active: true, angle: 0, position: (chuizi.parent as Node).pointOf(thing) });
    await tween(chuizi).to(0.2, { angle: -40 }).to(0.2, { angle: 40 }).run();
    chuizi.active = false;
    this.playsound('hammer_hit', true);
  }

  private async menEvent(layer: Node): Promise<void> {
    const { men, jiekePos } = this;
    const placed = men.child(this.step);
    (placed.getComponent(Sprite) as Sprite).picture = layer.getComponent(Sprite)?.picture ?? null;
    placed.active = true;
    this.playsound('right', true);
    const count = men.get('count');
    count.active = true;
    write(count, progress(this.step));
    const station = retreat[this.step - 1];
    this.step++;
    const remark = remarks[layer.name];
    if (remark !== undefined) this.showDialog(remark);
    void this.smokeAnim(men.child(SMOKE), 2);
    if (station !== undefined) {
      const { x, y, scale } = jiekePos.child(station);
      tween(jiekePos.child(4)).to(0.3, { x, y, scale }).start();
      return;
    }
    jiekePos.active = false;
    this.meinv.active = false;
    await Promise.all([playanim(this.sealed), this.wait(this.Dialogday)]);
    await this.wait(PUNCHLINE);
    this.onGameSucc();
  }

  protected override mouthOf(bubble: number): Node | null {
    if (bubble === 0) return this.jiekePos.child(4).get('mouth');
    if (bubble === 1) return mouthIn(this.meinv);
    return null;
  }

  /** Whatever stands in the door by then was not enough. */
  protected override onLost(): void {
    for (const gone of [this.tiangou, this.men, this.jiekePos, this.sealed, this.chuizi, this.smoke]) gone.active = false;
    this.meinv.active = true;
    this.robbed.active = true;
  }
}
