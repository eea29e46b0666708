import { clock } from '../clock';
import { Component } from '../component';
import { Node } from '../node';
import type { Picture } from '../picture';
import { Sprite } from './sprite';

interface Particle {
  readonly node: Node;
  age: number;
  speedX: number;
  speedY: number;
  spin: number;
}

/** Small pictures that fly from a node and fade. The nodes are made once and used again. */
export class Particles extends Component {
  pictures!: readonly Picture[];
  /** How many there are at most; a burst throws all of them. */
  count = 24;
  /** Seconds between two of a stream; 0 throws all at once. */
  interval = 0;
  /** Seconds that one lives. */
  lifetime = 1.2;
  /** Units a second, at the start. */
  speed = 500;
  /** Degrees: the middle of the fan, and how wide it opens. */
  direction = 90;
  spread = 360;
  /** Units a second, each second. */
  gravity = -900;
  size = 40;
  /** Off: it waits for `play`. */
  playOnLoad = true;
  private readonly flying: Particle[] = [];
  private readonly idle: Particle[] = [];
  private untilNext = 0;
  private streaming = false;

  /** Throws a burst, or begins the stream. */
  play(): void {
    this.untilNext = 0;
    this.streaming = this.interval > 0;
    if (!this.streaming) for (let i = 0; i < this.count; i++) this.emit();
  }

  /** Ends the stream; what flies goes on. */
  stop(): void {
    this.streaming = false;
  }

  protected override onEnable(): void {
    if (this.playOnLoad) this.play();
  }

  protected override update(dt: number): void {
    if (this.streaming) {
      this.untilNext -= dt;
      if (this.untilNext <= 0) {
        this.untilNext = this.interval;
        this.emit();
      }
    }
    for (let i = this.flying.length - 1; i >= 0; i--) {
      const p = this.flying[i] as Particle;
      p.age += dt;
      p.speedY += this.gravity * dt;
      p.node.x += p.speedX * dt;
      p.node.y += p.speedY * dt;
      p.node.angle += p.spin * dt;
      p.node.opacity = 255 * Math.min(1, 3 * (1 - p.age / this.lifetime));
      if (p.age < this.lifetime) continue;
      p.node.active = false;
      this.flying.splice(i, 1);
      this.idle.push(p);
    }
  }

  private emit(): void {
    const particle = this.idle.pop() ?? this.make();
    if (!particle) return;
    const angle = ((this.direction + (clock.random() - 0.5) * this.spread) * Math.PI) / 180;
    const speed = this.speed * (0.5 + clock.random() / 2);
    particle.age = 0;
    particle.speedX = Math.cos(angle) * speed;
    particle.speedY = Math.sin(angle) * speed;
    particle.spin = (clock.random() - 0.5) * 720;
    Object.assign(particle.node, { x: 0, y: 0, angle: 0, opacity: 255, active: true });
    this.flying.push(particle);
  }

  private make(): Particle | null {
    if (this.flying.length >= this.count) return null;
    const node = new Node('particle');
    node.setSize(this.size, this.size);
    node.addComponent(new Sprite()).picture = clock.pick(this.pictures);
    this.node.addChild(node);
    return { node, age: 0, speedX: 0, speedY: 0, spin: 0 };
  }
}
