import { Component, type Point } from '../../engine';

/** A car that crosses the scene, or creeps up to a red light. Its place is that of its bumper. */
export class Car_222_1 extends Component {
  /** Units a second. */
  moveSpeed = 500;
  startPos: Point = { x: 0, y: 0 };
  endPos: Point = { x: 0, y: 0 };

  private moveDir = 0;
  private isWorking = false;
  private isRedLightState = false;
  private redLightTargetX = 0;

  protected override start(): void {
    this.node.position = this.startPos;
    this.moveDir = Math.sign(this.endPos.x - this.startPos.x);
  }

  protected override update(dt: number): void {
    if (!this.isWorking) return;
    const { node, moveDir } = this;
    const passed = (x: number) => (node.x - x) * moveDir > 0;
    if (this.isRedLightState) {
      const came = !passed(this.redLightTargetX);
      node.x += (moveDir * this.moveSpeed * dt) / 4;
      if (!passed(this.redLightTargetX)) return;
      // Exactly at the line, it still counts as waiting when the light turns red again.
      if (came) node.x = this.redLightTargetX;
      this.onStop();
      return;
    }
    node.x += moveDir * this.moveSpeed * dt;
    if (!passed(this.endPos.x)) return;
    this.onStop();
    node.active = false;
    node.position = this.startPos;
  }

  onStop(): void {
    this.isWorking = false;
  }

  onResume(): void {
    this.isWorking = true;
    this.isRedLightState = false;
  }

  /** Waits at that place, if it is on the road at all. */
  onRedLight_Left(x: number): void {
    if (!this.node.active) return;
    this.isRedLightState = true;
    this.redLightTargetX = x;
  }
}
