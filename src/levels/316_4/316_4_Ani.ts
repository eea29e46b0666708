import { CLIP_FINISHED, Clips, Component, distance, type Node, type Picture, type Sprite, stopTweens, tween, write } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { AudioConfig_316 as common, playCommonEffect_316 } from '../toolkit/316/config/316_AudioConfig';
import { StateNodeSys_316 } from '../toolkit/316/sys/316_StateNodeSys';
import { talk } from '../toolkit/motion';
import { remarks } from './lines';

/** The entities: the two, and before them the hearts of each. */
export enum Who {
  GirlHearts = 1,
  AuntHearts,
  Girl,
  Aunt,
}
type Person = Who.Girl | Who.Aunt;

export enum Mood {
  Calm,
  Hit,
  Beaten,
  Laughing,
}

const FULL = remarks.length;
const WHITE = 0xffffff;
const BLACK = 0x000000;
const ANGRY = 0xff9696;

const wave = (time: number, period: number): number => Math.sin((2 * Math.PI * (time % period)) / period);

/** Both of them at the table, and their hearts. */
export class Ani_316_4 extends Component {
  stateSys!: StateNodeSys_316;
  /** Somebody between them who only came to eat. */
  eater!: Sprite;
  /** His looks while nothing happens, when she is hit, and when the aunt is. */
  busy!: Picture;
  gasping!: Picture;
  amused!: Picture;

  /** The hearts beat, but for the time of their collision. */
  private _isUpdateHeart = true;
  private time = 0;

  protected override onLoad(): void {
    this.stateSys.on(StateNodeSys_316.EventType.ENTER_STATE, this._onEnterState, this);
    this.stateSys.on(StateNodeSys_316.EventType.UPDATE_STATE, this._onUpdateState, this);
  }

  protected override start(): void {
    this.set(Who.GirlHearts, FULL);
    this.set(Who.AuntHearts, FULL);
  }

  private set(who: Who, state: number): void {
    this.stateSys.setAttrById(who, { state });
  }

  private stateOf(who: Who): number {
    return this.stateSys.getAttrById(who)[0]?.state ?? 0;
  }

  private nodeOf(who: Who): Node {
    return this.stateSys.getAttrById(who)[0]?.node as Node;
  }

  heartsOf(who: Person): number {
    return this.stateOf(who - 2);
  }

  /** `hit` loses a heart, and the winner laughs. */
  react(hit: Person, winner: Person): void {
    this.set(hit - 2, this.heartsOf(hit) - 1);
    this.set(hit, Mood.Hit);
    this.set(winner, Mood.Laughing);
    this.eater.picture = hit === Who.Girl ? this.gasping : this.amused;
  }

  defeat(who: Person): void {
    this.set(who - 2, 0);
    this.set(who, Mood.Beaten);
  }

  /** Moves somebody's mouth, or closes it. */
  speak(who: Person, speaking: boolean): void {
    talk(this.nodeOf(who).get('mouth'), speaking);
  }

  /** Shows one look of somebody and hides all else, except for the red cheeks, which fade by themselves, and the mouth. */
  private look(who: Person, name: string): Node {
    const node = this.nodeOf(who);
    for (const child of node.children) if (!['blush', 'mouth'].includes(child.name)) child.active = child.name === name;
    return node.get(name);
  }

  private _onEnterState(id: Who): void {
    if (id === Who.GirlHearts || id === Who.AuntHearts) this._onHPUpdate(id);
    else void this.enter(id, this.stateOf(id));
  }

  private async enter(who: Person, mood: Mood): Promise<void> {
    if (mood === Mood.Calm) this.rest(who);
    else if (mood === Mood.Laughing) await this.laugh(who);
    else if (mood === Mood.Hit) await (who === Who.Girl ? this.slapped() : this.fume());
    else await (who === Who.Girl ? this.knockedOut() : this.blowUp());
  }

  private rest(who: Person): void {
    this.look(who, 'idle');
    this.eater.picture = this.busy;
  }

  private async laugh(who: Person): Promise<void> {
    this.look(who, 'laugh');
    void AudioManager.playEffect(who === Who.Girl ? 'lv316_4_35' : 'lv316_4_36');
    await this.wait(2);
    this.set(who, Mood.Calm);
  }

  /** Left and right, with a red envelope. */
  private async slapped(): Promise<void> {
    const effect = this.look(Who.Girl, 'angry').get('slap_effect_1');
    const girl = this.nodeOf(Who.Girl);
    const [hand, blush] = [girl.get('hand_1'), girl.get('blush')];
    hand.active = true;
    for (let slaps = 0; slaps < 2; slaps++) {
      hand.angle = -50;
      let landed = false;
      const onStep = () => {
        if (landed || hand.angle < 0) return;
        landed = true;
        void playCommonEffect_316(common.slap);
        Object.assign(effect, { active: true, opacity: 255 });
        tween(effect).to(0.1, { opacity: 0 }).start();
      };
      await tween(hand).to(0.2, { angle: 50 }, { easing: 'backOut', onStep }).run();
    }
    Object.assign(blush, { active: true, opacity: 0 });
    await tween(blush).to(0.2, { opacity: 255 }).run();
    await this.wait(0.5);
    this.set(Who.Girl, Mood.Calm);
    tween(blush).to(1.5, { opacity: 0 }).start();
  }

  /** Steam comes out of her ears. */
  private async fume(): Promise<void> {
    const angry = this.look(Who.Aunt, 'angry');
    const steam = this.nodeOf(Who.Aunt).get('angry_effect');
    await tween(angry).to(0.1, { scale: 1.1, color: ANGRY }).run();
    steam.active = true;
    steam.getComponent(Clips)?.play();
    void playCommonEffect_316(common.jet);
    await this.wait(1);
    await tween(angry).to(0.5, { scale: 1, color: WHITE }).run();
    await this.wait(0.5);
    this.set(Who.Aunt, Mood.Calm);
  }

  /** Her own mother knocks her out with a wok. */
  private async knockedOut(): Promise<void> {
    this.look(Who.Girl, 'end');
    this.look(Who.Aunt, 'laugh');
    this.eater.picture = this.gasping;
    const hand = this.nodeOf(Who.Girl).get('hand_2');
    Object.assign(hand, { active: true, angle: 60 });
    void playCommonEffect_316(common.hammer);
    hand.get('echo_effect').active = true;
    await tween(hand).to(0.2, { angle: 0 }, { easing: 'backOut' }).run();
  }

  /** She blows up, and blinks out of the soot. */
  private async blowUp(): Promise<void> {
    this.look(Who.Girl, 'laugh');
    this.eater.picture = this.amused;
    await tween(this.look(Who.Aunt, 'angry')).to(0.1, { scale: 1.1 }).run();
    const end = this.look(Who.Aunt, 'end');
    const eyes = [end.get('eye_open'), end.get('eye_close')];
    void playCommonEffect_316(common.smokeS);
    Object.assign(end, { scale: 1.1, color: BLACK });
    await tween(end).to(0.1, { scale: 1, color: WHITE }).run();
    this.nodeOf(Who.Aunt).get('dust').active = true;
    const blink = () => {
      for (const eye of eyes) eye.active = !eye.active;
    };
    this.schedule(() => this.schedule(blink, 0.2, { times: 4 }), 3);
  }

  private _onHPUpdate(id: Who): void {
    const [hp, hearts] = [this.nodeOf(id), this.stateOf(id)];
    const [heart, progress, bang] = [hp.get('heart'), hp.get('progress'), hp.get('bang')];
    write(heart.get('num'), hearts > 0 ? `${hearts}` : '');
    bang.active = false;
    if (hearts === 0) {
      heart.active = false;
      hp.find('rest')?.destroy();
      hp.get('broken').active = true;
      bang.active = true;
      bang.getComponent(Clips)?.play();
      void playCommonEffect_316(common.heart);
    }
    tween(progress)
      .to(0.1, { scaleY: hearts / FULL })
      .start();
  }

  /** The fewer hearts are left, the faster they beat, and the faster their owner breathes. */
  private _onUpdateState(id: Who, dt: number): void {
    const isHeart = id === Who.GirlHearts || id === Who.AuntHearts;
    if (isHeart && !this._isUpdateHeart) return;
    this.time += dt;
    const lost = (FULL - this.stateOf(isHeart ? id : id - 2)) / FULL;
    if (isHeart) this.nodeOf(id).get('heart').scale = 1 + 0.05 * wave(this.time, 60 / (20 + 40 * lost));
    else this.nodeOf(id).scaleY = 1 + 0.005 * wave(this.time, 60 / (7 + 11 * lost));
  }

  /** The hearts fly at each other; `decide` says which of them breaks. */
  async onHeartCollision(decide: () => void): Promise<void> {
    this._isUpdateHeart = false;
    const sides = [this.nodeOf(Who.GirlHearts), this.nodeOf(Who.AuntHearts)];
    // Lower than they hang: on short phones the title lies right above them.
    const middle = { x: 0, y: (sides[0]?.y ?? 0) - 45 };
    const rests = sides.map(leaveRest);
    const bangs = sides.map((side) => side.get('bang'));
    await Promise.all(
      sides.flatMap((side) => {
        const meeting = { x: middle.x - side.x, y: middle.y - side.y };
        return [side.get('heart'), side.get('bang')].map((part) =>
          tween(part)
            .to(0.1, { scale: 1.5 })
            .to(0.5, { scale: 2, ...meeting })
            .run(),
        );
      }),
    );
    for (const bang of bangs) {
      bang.active = true;
      bang.once(CLIP_FINISHED, () => {
        for (const each of bangs) each.active = false;
        sides.forEach((side, i) => void this.goHome(side.get('heart'), rests[i] as Node));
      });
    }
    decide();
  }

  /** Whoever has won gets the heart back. */
  private async goHome(heart: Node, rest: Node): Promise<void> {
    stopTweens(heart);
    await tween(heart)
      .to(distance(heart, { x: 0, y: 0 }) / 500, { x: 0, y: 0, scale: 1 })
      .run();
    if (heart.active) rest.destroy();
    this._isUpdateHeart = true;
  }
}

/** Leaves a copy of a heart behind it, without its number. */
function leaveRest(side: Node): Node {
  const heart = side.get('heart');
  const rest = heart.clone();
  Object.assign(rest, { name: 'rest', scale: 1 });
  rest.get('num').active = false;
  side.insertChild(rest, heart.index);
  return rest;
}
