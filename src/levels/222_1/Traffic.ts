import { Component, type Node, stopTweens, tween } from '../../engine';
import { Car_222_1 } from './Car_222_1';

/** Seconds between two pairs of cars, and until the next try when the road is still taken. */
const carInterval = 0.75;
const RETRY = 0.15;
/** Where cars wait at a red light, and how far behind each other. */
const lineLeft = { x: 160, gap: 190 };
const lineRight = { x: -180, gap: -185 };

/** Sends cars over the crossing in pairs, one from either side, as long as their light is green. */
export class Traffic extends Component {
  zebraCrossing!: Node;
  redLight!: Node;
  greenLight!: Node;
  carLeft!: Node;
  carRight!: Node;
  /** Flashes as the light turns red. */
  splash!: Node;

  private isGreenLight = true;
  private carArr_left: readonly Car_222_1[] = [];
  private carArr_right: readonly Car_222_1[] = [];
  private carIndex = 1;
  private timer = carInterval;

  protected override start(): void {
    this.onInitCar();
  }

  protected override update(dt: number): void {
    this.carUpdate(dt);
  }

  private onInitCar(): void {
    this.carArr_left = this.carLeft.getComponentsInChildren(Car_222_1);
    this.carArr_right = this.carRight.getComponentsInChildren(Car_222_1);
    this.send(0);
  }

  private get cars(): readonly Car_222_1[] {
    return [...this.carArr_left, ...this.carArr_right];
  }

  private send(i: number): void {
    for (const cars of [this.carArr_left, this.carArr_right]) {
      const car = cars[i] as Car_222_1;
      car.node.active = true;
      car.onResume();
    }
  }

  private carUpdate(dt: number): void {
    if (!this.isGreenLight) return;
    this.timer -= dt;
    if (this.timer > 0) return;
    if (this.carArr_left[this.carIndex]?.node.active) {
      this.timer = RETRY;
      return;
    }
    this.send(this.carIndex);
    this.carIndex = (this.carIndex + 1) % this.carArr_left.length;
    this.timer = carInterval;
  }

  onRedLight(): void {
    this.isGreenLight = false;
    this.splash.opacity = 128;
    this.scheduleOnce(() => {
      this.splash.opacity = 0;
    }, 0);
    // Also ends the waiting for a green light that has not come yet.
    stopTweens(this.zebraCrossing);
    tween(this.zebraCrossing).to(0.5, { opacity: 255 }).start();
    this.redLight.opacity = 255;
    this.greenLight.opacity = 0;
    queueUp(this.carArr_left, lineLeft);
    queueUp(this.carArr_right, lineRight);
  }

  onGreenLight(): void {
    tween(this.zebraCrossing)
      .to(0.5, { opacity: 0 })
      .call(() => {
        this.isGreenLight = true;
        this.redLight.opacity = 0;
        this.greenLight.opacity = 255;
        for (const car of this.cars) if (car.node.active) car.onResume();
      })
      .start();
  }

  /** The drivers have seen something, or it is gone. */
  frighten(scared: boolean): void {
    for (const { node } of this.cars) node.get('fright').active = scared;
  }
}

/** Those that are not over the crossing yet wait before it, the first one at the line. */
function queueUp(cars: readonly Car_222_1[], { x, gap }: typeof lineLeft): void {
  const way = (car: Car_222_1) => (car.node.x - x) / Math.sign(gap);
  cars
    .filter((car) => car.node.active && way(car) >= 0)
    .sort((one, other) => way(one) - way(other))
    .forEach((car, k) => {
      car.onRedLight_Left(x + gap * k);
    });
}
