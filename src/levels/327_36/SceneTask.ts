import { type Node, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { DragSys } from '../toolkit/dialogue/DragSys';
import { feel, Task } from '../toolkit/families/shifts/Task';
import { swing } from '../toolkit/motion';
import type { LevelCtrl_327_36 } from './LevelCtrl_327_36';
import { KEEPER } from './lines';

const sounds = { btn: '300_ef_release', find: '300_ef_findS_2', curtain: '300_ef_curtain' } as const;

/** One of the rooms: its things, and the script that runs among them. */
export abstract class SceneTask extends Task<LevelCtrl_327_36> {
  /** Points at the rules until they are read. */
  guide!: Node;
  btns!: Node;

  /** The player has done what the script waits for. */
  protected done!: () => void;

  protected say(lines: readonly DialogLine[]): Promise<void> {
    return this.level.say(lines);
  }

  /** Shows one of somebody's faces. */
  protected feel(speaker: number, mood: string): void {
    feel(this.speakers[speaker] as Node, mood);
  }

  protected playSound(kind: keyof typeof sounds): void {
    void AudioManager.playEffect(sounds[kind]);
  }

  /**
   * Lets things be dropped from now on. `takes` judges each drop by a copy that lies there; what it does not take shakes, and
   * is back in its place.
   */
  protected judge(items: readonly Node[], takes: (item: Node, dropped: Node) => boolean): void {
    const { drags } = this.level;
    drags.active = true;
    for (const item of items)
      item.on(DragSys.EventType.DRAG_NODE_END, async (_item: Node, image: Node) => {
        const dropped = drags.dropped(item, image);
        if (takes(item, dropped)) item.destroy();
        else {
          await refuse(dropped);
          item.active = true;
        }
        dropped.destroy();
      });
  }

  /** The scanner at work, where it was dropped. */
  protected async shine(beam: Node, scanner: Node): Promise<void> {
    beam.position = (beam.parent as Node).pointOf(scanner);
    beam.active = true;
    await this.level.wait(1);
    beam.active = false;
  }

  /** Waits for the player. */
  protected untilDone(): Promise<void> {
    return new Promise((resolve) => {
      this.done = resolve;
    });
  }

  /** Ends the level, with what is said to it and what the fright says; nothing that happens afterwards counts. */
  protected async breakRule(said: readonly DialogLine[], fright: string): Promise<void> {
    if (!this.level.settles()) return;
    this.feel(KEEPER, 'scared');
    await this.scold(said);
    await this.level.onFail(fright);
  }

  /** Tells the player off for a broken rule. Rooms add what else happens. */
  protected scold(said: readonly DialogLine[]): Promise<void> {
    return this.say(said);
  }
}

async function refuse(dropped: Node): Promise<void> {
  void AudioManager.playEffect('lv_106_err');
  await swing(dropped, [
    [0.1, 5],
    [0.1, -5],
    [0.1, 0],
  ]);
  await tween(dropped).by(0.2, { y: -50 }, { easing: 'expoIn' }).run();
}
