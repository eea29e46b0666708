import { Component, gameEvents, type Node, TOUCH_START, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import type { DialogLine } from '../toolkit/dialogue/DialogLine';
import { DialogSys } from '../toolkit/dialogue/DialogSys';
import { DragSys } from '../toolkit/dialogue/DragSys';
import { showOnly, swing } from '../toolkit/motion';
import type { LevelCtrl_327_36 } from './LevelCtrl_327_36';
import { KEEPER } from './lines';

const sounds = { btn: '300_ef_release', find: '300_ef_findS_2', curtain: '300_ef_curtain' } as const;

/** One of the rooms: its things, and the script that runs among them. */
export abstract class SceneTask extends Component {
  /** By the numbers of their bubbles. */
  speakers!: readonly Node[];
  /** Points at the rules until they are read. */
  guide!: Node;
  btns!: Node;

  /** Of its rules in the book. */
  protected abstract readonly page: number;
  protected level!: LevelCtrl_327_36;
  /** The player has done what the script waits for. */
  protected done!: () => void;

  /** Settles when the room is behind the keeper. */
  run(level: LevelCtrl_327_36): Promise<void> {
    this.level = level;
    return this.doTask();
  }

  protected abstract doTask(): Promise<void>;

  protected say(lines: readonly DialogLine[]): Promise<void> {
    return this.level.say(lines);
  }

  /** Shows one of somebody's faces. */
  protected feel(speaker: number, mood: string): void {
    showOnly((this.speakers[speaker] as Node).get('face'), mood);
  }

  protected playSound(kind: keyof typeof sounds): void {
    void AudioManager.playEffect(sounds[kind]);
  }

  /** Settles when the page of this room has been found, and read. */
  protected async showRule(rule: Node): Promise<void> {
    this.guide.active = true;
    await touched(rule);
    gameEvents.emit(DialogSys.EventType.HIDE_ALL_DIALOG);
    this.guide.active = false;
    rule.active = false;
    await this.level.rules.open(this.page);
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

  /** Somebody has seen it. */
  protected scold(said: readonly DialogLine[]): Promise<void> {
    return this.say(said);
  }
}

/** Settles when a finger comes down on a node. */
export const touched = (node: Node): Promise<void> => new Promise((resolve) => node.once(TOUCH_START, () => resolve()));

async function refuse(dropped: Node): Promise<void> {
  void AudioManager.playEffect('lv_106_err');
  await swing(dropped, [
    [0.1, 5],
    [0.1, -5],
    [0.1, 0],
  ]);
  await tween(dropped).by(0.2, { y: -50 }, { easing: 'expoIn' }).run();
}
