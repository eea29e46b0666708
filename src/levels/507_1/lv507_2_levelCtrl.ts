import type { Node } from '../../engine';
import { clickdragitemEvent } from '../toolkit/taps';
import { manners } from './acting';
import { lv507_System } from './lv507_System';
import { barbecueSteps } from './steps';

const MUSTARD = 0;
const GREENS = 2;

/** At the barbecue. In the end everybody hides his teeth, and one has a reason to. */
export class lv507_2_levelCtrl extends lv507_System {
  /** A fan before each mouth. */
  rect!: Node;

  protected readonly steps = barbecueSteps;
  protected readonly idle = 'dj';

  protected override start(): void {
    super.start();
    this.rect.children.forEach((fan, k) => {
      clickdragitemEvent(this, fan, () => this.changerectAinm1(k));
    });
  }

  protected tells(): boolean {
    return true;
  }

  protected override motionOf(k: number, asked = false): string {
    if (this.stepcount !== GREENS || !this.rect.child(k).active) return super.motionOf(k, asked);
    return asked ? 'hj3' : 'dj';
  }

  /** Hands that are needed elsewhere let go of the fan. */
  protected override act(k: number, motion: string): void {
    super.act(k, motion);
    if (this.stepcount === GREENS && motion in manners) this.rect.child(k).active = false;
  }

  protected override react(): void {
    this.rect.active = this.stepcount === GREENS;
    super.react();
    if (this.stepcount !== MUSTARD) return;
    // The first bite is the strongest.
    for (const k of this.peoples.children.keys()) {
      const actor = this.actor(k);
      actor.setAnimation(k === this.step.undercover ? 'ts2' : 'ts1');
      actor.setCompleteListener(() => this.act(k, this.motionOf(k)));
    }
  }

  private changerectAinm1(k: number): void {
    if (!this.iseat) return;
    this.rect.child(k).active = false;
    this.select.active = false;
    this.closeDialog();
    this.act(k, this.motionOf(k));
  }
}
