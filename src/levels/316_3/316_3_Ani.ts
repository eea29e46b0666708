/*
 * Plays the costume changes of the contestants. When the state system reports that a role has
 * entered state 1 or 2, the matching animation runs on that role's node, chosen by its id. A start
 * event goes out first, and an end event with the id follows once the animation has been awaited.
 * State 2 builds on the look that state 1 has left behind, so the two must come in this order. The
 * white flash and the tick are public and can also be used from outside.
 */
import { Component, distance, Mask, type Node, type Point, tween } from '../../engine';
import { AudioConfig_316 as common, playCommonEffect_316 } from '../toolkit/316/config/316_AudioConfig';
import { StateNodeSys_316 } from '../toolkit/316/sys/316_StateNodeSys';
import { showOnly } from '../toolkit/motion';

/**
 * Units per second: the first stroke is about 235 long and takes 0.47 s.
 */
const BRUSH_SPEED = 500;
const BRUSH_SIZE = 60;
/**
 * The brush starts at the first point and is drawn to the others in turn.
 */
const strokes: readonly Point[] = [
  { x: -115, y: 615 },
  { x: 120, y: 600 },
  { x: -65, y: 506 },
  { x: 104, y: 482 },
];
/**
 * Gone through twice at 0.2 s each, which makes 2 s, just as long as the powder takes to appear.
 */
const dabs: readonly Point[] = [
  { x: 15, y: 475 },
  { x: 32, y: 505 },
  { x: -7, y: 460 },
  { x: 28, y: 430 },
  { x: 50, y: 479 },
];

/** Shows one of a role's looks. */
function look(role: Node, name: string): Node {
  // Touches only children whose name starts with state_, so props and the tick keep their own
  // visibility. A name that matches none would hide all the looks.
  for (const child of role.children) if (child.name.startsWith('state_')) child.active = child.name === name;
  return role.get(name);
}

/** How the contestants change: each on the way to his costume, and into it. */
export class Ani_316_3 extends Component {
  static readonly EventType = {
    ANI_START: 'ani_start',
    /** The role's id: it has changed, and takes its second prop. */
    ANI_END: 'ani_end',
    /** The role's id: the costume is complete. */
    STATE_FINISH: 'state_finish',
  } as const;

  /**
   * Must be set before loading, when the listener is attached to it.
   */
  stateSys!: StateNodeSys_316;
  /** Covers the screen, unseen but for a flash. */
  white!: Node;

  protected override onLoad(): void {
    Object.assign(this.white, { opacity: 0, active: false });
    this.stateSys.on(StateNodeSys_316.EventType.ENTER_STATE, this._onEnterState, this);
  }

  private _onEnterState(id: number): void {
    // An unknown id gives no role and nothing happens, and the same goes for any other state. The
    // animations are not awaited here, so those of two roles may overlap.
    const [role] = this.stateSys.getAttrById(id);
    if (role?.state === 1) void this._onEnterState1(id, role.node);
    else if (role?.state === 2) void this._onEnterState2(id, role.node);
  }

  private async _onEnterState1(id: number, role: Node): Promise<void> {
    this.node.emit(Ani_316_3.EventType.ANI_START);
    // Painting leaves the earlier look in place, because it has to show wherever the brush has not
    // been yet.
    if (id === 4) await this.paint(role.get('state_2'));
    else if (id === 5) await this.feed(role);
    else look(role, 'state_2');
    // The flesh must be visible from now on, as the scooping in state 2 fades it out.
    if (id === 2) role.get('state_2/flesh').active = true;
    this.node.emit(Ani_316_3.EventType.ANI_END, id);
  }

  private async _onEnterState2(id: number, role: Node): Promise<void> {
    this.node.emit(Ani_316_3.EventType.ANI_START);
    const changed = role.get('state_2');
    if (id === 1) await this.putOnHat(changed.get('hat'));
    else if (id === 2) await this.scoopOut(role, changed);
    else if (id === 3) await this.powder(changed);
    else if (id === 4) await this.pack(role);
    else await this.makeUp(changed);
    this.node.emit(Ani_316_3.EventType.STATE_FINISH, id);
  }

  /** The paint lies ready under a mask: it shows where the brush has been. */
  private async paint(changed: Node): Promise<void> {
    const [msk, brush] = [changed.get('msk'), changed.get('brush')];
    const mask = msk.getComponent(Mask);
    const [start, ...way] = strokes as [Point, ...Point[]];
    // Wiped before the look is shown, or strokes of an earlier run would reveal the paint at once.
    mask?.clear();
    changed.active = true;
    msk.active = true;
    Object.assign(brush, { position: start, active: true });
    void playCommonEffect_316(common.brush);
    for (const [i, to] of way.entries()) {
      // The sound is played again for the last stroke.
      if (i === way.length - 1) void playCommonEffect_316(common.brush);
      // Dividing by the speed keeps the pace even over strokes of different length. At each step
      // the brush's place is converted into the mask's own coordinates and uncovered there.
      await tween(brush)
        .to(distance(brush, to) / BRUSH_SPEED, { ...to }, { onStep: () => mask?.draw(msk.pointOf(brush), BRUSH_SIZE) })
        .run();
    }
    brush.active = false;
  }

  private async feed(role: Node): Promise<void> {
    const hand = role.get('hand');
    // Sets everything the tweens change, so the hand starts afresh after an earlier run has left
    // it faded and moved.
    Object.assign(hand, { x: -257, y: -207, scale: 1, opacity: 255, active: true });
    await tween(hand).to(0.5, { x: 100, y: -82, scale: 0.9 }, { easing: 'backIn' }).run();
    void playCommonEffect_316(common.dig);
    await tween(hand).to(0.2, { opacity: 0 }).run();
    look(role, 'state_2');
    hand.active = false;
  }

  private async putOnHat(hat: Node): Promise<void> {
    // Lifted by 100 and then lowered by the same amount, so the hat lands exactly where the scene
    // has placed it.
    Object.assign(hat, { opacity: 0, y: hat.y + 100, active: true });
    await tween(hat).by(0.5, { y: -100, opacity: 255 }, { easing: 'sineOut' }).run();
  }

  private async scoopOut(role: Node, changed: Node): Promise<void> {
    const scoop = changed.get('scoop');
    scoop.active = true;
    // Not awaited: the flesh fades over 3 s while three scoops of 1 s each go on.
    tween(changed.get('flesh')).to(3, { opacity: 0 }).start();
    for (let scoops = 0; scoops < 3; scoops++) {
      Object.assign(scoop, { x: 145, y: -30, angle: 30, opacity: 255 });
      void playCommonEffect_316(common.dig);
      await tween(scoop)
        .to(0.3, { x: 70, y: -120, angle: 0 })
        .to(0.5, { x: 6, y: -90, angle: 10 }, { easing: 'sineOut' })
        .to(0.2, { x: 60, y: -75, angle: -10, opacity: 0 })
        .run();
    }
    // The hollow look is swapped in under the flash.
    await this.showFinishAni(() => look(role, 'state_3'));
  }

  private async powder(changed: Node): Promise<void> {
    const [dust, sponge] = [changed.get('dust'), changed.get('sponge')];
    const effect = dust.get('dust_effect');
    Object.assign(dust, { opacity: 0, active: true });
    effect.active = true;
    sponge.active = true;
    void playCommonEffect_316(common.smallThing);
    // Runs beside the fading in of the powder and puts the sponge away by itself.
    void this.dab(sponge);
    await tween(dust).to(2, { opacity: 255 }).run();
    effect.active = false;
  }

  private async dab(sponge: Node): Promise<void> {
    for (const place of [...dabs, ...dabs]) {
      Object.assign(sponge, { ...place, scale: 1 });
      await tween(sponge).to(0.2, { scale: 0.9 }).run();
    }
    sponge.active = false;
  }

  private pack(role: Node): Promise<void> {
    return this.showFinishAni(() => {
      showOnly(role, 'box');
    });
  }

  private async makeUp(changed: Node): Promise<void> {
    const [puff, blush] = [changed.get('puff'), changed.get('blush')];
    puff.active = true;
    tween(puff).to(0.1, { angle: 20 }).to(0.2, { angle: -20 }).to(0.1, { angle: 0 }).forever().start();
    // Two strokes queued at once: the first starts immediately, the second after 1 s from the same
    // point. Together they last the 2 s in which the blush appears, while the tween above keeps
    // the puff wagging.
    for (let i = 0; i < 2; i++) tween(puff).wait(i).set({ x: -105, y: 500 }).to(1, { x: -65, y: 453 }).start();
    Object.assign(blush, { opacity: 0, active: true });
    await tween(blush).to(2, { opacity: 255 }).run();
    puff.active = false;
  }

  /** A white flash, at whose height the scene may change unseen. */
  async showFinishAni(change: () => void): Promise<void> {
    const { white } = this;
    white.active = true;
    // The change happens after 0.5 s, when the white is opaque. The promise resolves only after
    // the fade, 1.25 s in all.
    await tween(white).wait(0.2).to(0.3, { opacity: 255 }).call(change).to(0.75, { opacity: 0 }).run();
  }

  /** A role gets its tick. */
  async showDD(id: number, delay = 0.2, hold = 0.75): Promise<void> {
    // With an unknown id the sound still plays, but the call returns without waiting.
    const dd = this.stateSys.getAttrById(id)[0]?.node.get('dd');
    void playCommonEffect_316(common.successS);
    if (!dd) return;
    Object.assign(dd, { scale: 0, active: true });
    // With the default values this takes 0.2 + 0.3 + 0.75 = 1.25 s, and a caller who awaits it
    // also waits out the hold.
    await tween(dd).wait(delay).to(0.3, { opacity: 255, scale: 1 }, { easing: 'backOut' }).wait(hold).run();
  }
}
