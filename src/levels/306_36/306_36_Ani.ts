/*
 * Moves the nodes of the court and the cell, while the level controller decides when. Methods that
 * return a promise settle when their movement is over, so the controller can await them one after
 * another. Suspects and guards breathe in endless tweens that start on load, and the other
 * movements run on top of these. The door has a fixed open state, which is restored on load and
 * before each closing.
 */
import { Component, type Node, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { showOnly } from '../toolkit/motion';

const breathe = (somebody: Node): void => {
  tween(somebody).to(1, { scale: 1.02 }, { easing: 'sineIn' }).to(1, { scale: 1 }).forever().start();
};

/** How people, tools and the cell's door move. */
export class Ani_306_36 extends Component {
  /** The suspects in court. */
  role!: Node;
  lockRole!: Node;
  /** All guards in two poses, "1" and "2". */
  yaYi!: Node;
  /** With "left", "right" and "lock". */
  door!: Node;

  protected override onLoad(): void {
    breathe(this.role);
    for (const prisoner of this.lockRole.children) breathe(prisoner);
    // The guards start 0.2 seconds after the suspects, so the two groups do not breathe in step.
    this.scheduleOnce(() => {
      for (const pose of this.yaYi.children) for (const guard of pose.children) breathe(guard);
    }, 0.2);
    this.resetDoor();
  }

  /** The guards knock their sticks on the floor. */
  async knock(): Promise<void> {
    // Ten rounds of 0.3 seconds take about 3 seconds and end on pose "1", the one at rest.
    for (let i = 0; i < 10; i++) {
      showOnly(this.yaYi, '2');
      await this.wait(0.15);
      showOnly(this.yaYi, '1');
      await this.wait(0.15);
    }
  }

  walkIn(): Promise<void> {
    const { role } = this;
    // Dropping by 50 first and rising by 50 brings the suspects back to their own height, so a
    // second entrance does not shift them.
    Object.assign(role, { active: true, opacity: 128, y: role.y - 50 });
    return tween(role).by(0.5, { y: 50, opacity: 255 }).run();
  }

  /** The bucket tips over the suspect's head, and is gone. */
  async bucketAni(bucket: Node, onSplash: () => void): Promise<void> {
    // Read before the bucket is moved over the suspect, since the last step puts it back here.
    const { x, y } = bucket;
    const effect = bucket.get('effect');
    Object.assign(effect, { scale: 2, active: false });
    Object.assign(bucket, { scale: 1, x: 200, y: 400, active: true });
    await tween(bucket)
      .parallel(
        (chain) => chain.to(0.5, { angle: 43 }),
        (chain) => chain.to(0.5, { x: 80, y: 430, scale: 0.5 }, { easing: 'backIn' }),
      )
      .run();
    Object.assign(effect, { active: true, opacity: 255 });
    onSplash();
    void AudioManager.playEffect('lv306_water');
    tween(effect).to(0.3, { scale: 3, opacity: 0 }).start();
    // The wait matches the 0.3 seconds of the splash, which hangs under the bucket and would fade
    // along with it.
    await tween(bucket).wait(0.3).to(0.3, { opacity: 0 }).run();
    effect.active = false;
    Object.assign(bucket, { scale: 1, x, y, active: false });
  }

  /** Two snips where the scissors are. */
  async snip(scissors: Node): Promise<void> {
    const turn = (blade: Node, way: 1 | -1) =>
      tween(blade)
        .to(0.3, { angle: 30 * way }, { easing: 'sineOut' })
        .to(0.2, { angle: -2 * way })
        .run();
    for (const _ of [1, 2]) {
      // The blades need 0.3 seconds to open, so the sound falls on the moment they begin to close.
      this.scheduleOnce(() => void AudioManager.playEffect('lv306_36_1'), 0.3);
      await Promise.all([turn(scissors.get('left'), -1), turn(scissors.get('right'), 1)]);
    }
  }

  resetDoor(): void {
    const { door } = this;
    door.get('left').x = -550.5;
    door.get('right').x = 541.5;
    Object.assign(door.get('lock'), { y: -67, scale: 1.5, opacity: 0, active: false });
  }

  async closeDoor(): Promise<void> {
    this.resetDoor();
    const { door } = this;
    const lock = door.get('lock');
    void AudioManager.playEffect('lv306_36_3');
    tween(door.get('left')).to(1.5, { x: -169.5 }, { easing: 'sineIn' }).start();
    // Both halves take 1.5 seconds, so awaiting one is enough before the lock appears.
    await tween(door.get('right')).to(1.5, { x: 178.5 }, { easing: 'sineIn' }).run();
    lock.active = true;
    // Lifted from -67 to 33, from where it drops back to -67. This relies on the reset at the
    // start; without it the height would depend on the last run.
    lock.y += 100;
    await tween(lock).to(0.5, { scale: 1, opacity: 255 }).to(0.5, { y: -67 }, { easing: 'bounceOut' }).run();
  }
}
