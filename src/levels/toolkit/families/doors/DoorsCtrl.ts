import { type Node, type Picture, Sprite, TOUCH_END, TOUCH_START, type Touch, tween } from '../../../../engine';
import { hop, isTap } from '../../../../script/common/signs';
import { AudioManager } from '../../../../script/manager/AudioManager';
import { drag, errAnim, moveItem } from '../../drag';
import { LevelCtrl } from '../../LevelCtrl';
import { Nodefadeanim, Nodefillanim, playanim } from '../../motion';
import { stretch, touched } from '../../taps';

/** These two doors don't mind whether they are cut or carried off by a bubble. */
const EITHER = [3, 7];
const CARD = 6;
const KICK = 8;
const BOMB = 9;

/** Ten doors, one behind the other. Each has its own way to be opened, and its turn. */
export abstract class DoorsCtrl extends LevelCtrl {
  /** The first door is the last child: see `doorStack`. */
  doors!: Node;
  /** What opens them, in their order; the ninth needs a foot. */
  items!: Node[];
  /** How the card looks in the hand. */
  cardsp!: Picture;
  /** What comes up to a door to work on it. */
  key!: Node;
  hammer!: Node;
  broom!: Node;
  fire!: Node;
  leg!: Node;
  /** Where the leg is taken hold of. */
  legrect!: Node;
  doorrect!: Node;
  /** Hides a lamp, which hides the last thing. */
  curtain!: Node;
  lamp!: Node;
  /** From behind the doors. */
  taunt!: Node;

  /** Doors that are open. */
  protected gamestep = 0;

  /** What is said before the first door. */
  protected abstract opening(): Promise<void>;
  /** After the tenth. */
  protected abstract allOpen(): Promise<void>;
  /** Called after each door, for whoever opens them to come nearer. */
  protected async stepForward(): Promise<void> {}
  /** What is called from behind the door, if it depends on the thing that was tried. */
  protected scoffAt(_thing?: number): void {}

  protected override async start(): Promise<void> {
    this.node.on(TOUCH_START, () => void AudioManager.playEffect(AudioManager.audioName.BUTTON), this);
    this.items.forEach((thing, i) => {
      const id = i === KICK ? BOMB : i;
      drag(this, thing, {
        ...moveItem(this),
        grow: 1.1,
        onto: this.doors,
        accepts: () => id === this.gamestep || (EITHER.includes(id) && EITHER.includes(this.gamestep)),
        take: () => void this.onItemEvent(id),
        miss: (hand) => {
          this.scoff(id);
          return errAnim(this, hand, { cuts: true });
        },
        picked: (held) => {
          if (id === CARD) (held.getComponent(Sprite) as Sprite).picture = this.cardsp;
        },
      });
    });
    stretch(this.legrect, this.leg, {
      goal: this.doorrect,
      foot: this.leg.child(0),
      along: 'down',
      counts: () => this.isFree && this.gamestep === KICK,
      done: () => {
        void this.kick();
        return false;
      },
    });
    this.doors.on(TOUCH_END, this.knock, this);
    void this.openHidingPlace();
    await this.perform(() => this.opening());
  }

  private async openHidingPlace(): Promise<void> {
    const fuse = this.lamp.get('fuse');
    // The fuse sticks out below the curtain, which has to go first.
    const point = () => hop(this.curtain);
    fuse.on(TOUCH_END, point);
    await touched(this.curtain);
    fuse.off(TOUCH_END, point);
    await tween(this.curtain.getComponent(Sprite) as Sprite)
      .to(0.5, { fillRange: 0 })
      .run();
    this.curtain.active = false;
    await Promise.race([touched(this.lamp), touched(fuse)]);
    (this.items[KICK] as Node).active = true;
    void this.fall(this.lamp);
  }

  /** A tap opens no door, but somebody behind it answers; where a kick is due, the leg hops. */
  private knock(touch: Touch): void {
    if (!this.isFree || this.gamestep > BOMB || !isTap(touch)) return;
    hop(this.gamestep === KICK ? this.leg : this.door, 'lv511_10_sm');
    this.scoff();
  }

  private scoff(thing?: number): void {
    this.scoffAt(thing);
    this.taunt.active = true;
    this.rearm(this.calmDown, 1.5);
  }

  private calmDown(): void {
    this.taunt.active = false;
  }

  private get door(): Node {
    return this.doors.child(9 - this.gamestep);
  }

  private fall(thing: Node): Promise<void> {
    return Nodefadeanim(thing, false, { x: 0, y: 50, keepPos: true });
  }

  private async onItemEvent(id: number): Promise<void> {
    const openers = [this.unlock, this.smash, this.sweep, this.cut, this.melt, this.burn, this.swipe, this.bubble];
    await this.perform(async () => {
      await (openers[id] ?? this.blast).call(this, this.door);
      await this.GameSccfun();
    });
  }

  private async GameSccfun(): Promise<void> {
    this.door.active = false;
    this.gamestep++;
    void AudioManager.playEffect(AudioManager.audioName.FINDWORD_SUCCESS);
    if (this.gamestep === 10) void this.allOpen();
    await this.stepForward();
  }

  private async unlock(door: Node): Promise<void> {
    const { key } = this;
    this.playsound(`${this.voice}key`);
    key.active = true;
    await tween(key).wait(0.5).by(0.5, { x: -30, y: 10 }).run();
    key.active = false;
    await this.fall(door.get('lock'));
    await tween(door).to(0.5, { opacity: 0 }).run();
  }

  private async smash(door: Node): Promise<void> {
    const { hammer } = this;
    this.playsound('lv511_10_broken');
    hammer.active = true;
    await tween(hammer).to(0.3, { angle: -65 }).to(0.2, { angle: 0 }).run();
    door.get('crack').active = true;
    tween(hammer).to(0.5, { opacity: 0 }).start();
    await this.wait(0.2);
    await this.fall(door);
  }

  private async sweep(door: Node): Promise<void> {
    const { broom } = this;
    const gone = (half: string) => tween(door.get(half)).to(0.5, { scale: 0 }, { easing: 'quartIn' }).run();
    broom.active = true;
    this.playsound('lv511_10_dust');
    await gone('left');
    await tween(broom).by(0.5, { x: 120, y: 40 }).run();
    this.playsound('lv511_10_dust');
    await gone('right');
    broom.active = false;
  }

  private async cut(door: Node): Promise<void> {
    const [slash, halves] = [door.get('cuteff'), door.get('cut')];
    this.playsound('lv511_10_cut');
    await Nodefillanim(slash, { seconds: 0.3 });
    slash.active = false;
    halves.active = true;
    door.get('panel').active = false;
    void Nodefadeanim(halves.child(1), false, { x: 0, y: -50, keepPos: true });
    await this.fall(halves.child(0));
  }

  private async melt(door: Node): Promise<void> {
    const smoke = door.get('eff');
    this.playsound('lv511_10_lsm');
    smoke.active = true;
    await tween(door.get('mask/panel')).to(1.5, { x: -150, y: -340 }).run();
    smoke.active = false;
  }

  private async burn(door: Node): Promise<void> {
    const { fire } = this;
    this.playsound('lv511_10_fire');
    fire.active = true;
    await this.wait(0.3);
    await this.fall(door);
    await tween(fire).to(0.5, { opacity: 0 }).run();
    fire.active = false;
  }

  private async swipe(door: Node): Promise<void> {
    this.playsound('lv511_10_sm');
    await this.wait(0.2);
    await this.fall(door);
  }

  private async bubble(door: Node): Promise<void> {
    const hubble = door.get('hubble');
    this.playsound('lv511_10_bubble');
    Object.assign(hubble, { active: true, opacity: 0, scale: 0 });
    await tween(hubble).to(0.5, { opacity: 255, scale: 1 }).run();
    await this.fall(door);
  }

  private async kick(): Promise<void> {
    const { door } = this;
    this.playsound('lv511_10_sm');
    await playanim(door);
    await this.fall(door);
    await this.GameSccfun();
  }

  private async blast(door: Node): Promise<void> {
    this.playsound('lv511_10_bomb');
    const blast = door.get('blast');
    await playanim(blast);
    blast.active = false;
    await this.fall(door);
  }
}
