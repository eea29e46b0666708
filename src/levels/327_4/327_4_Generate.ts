import { audio, CLIP_FINISHED, Clips, Component, clock, type Node, tween } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { Trigger_327_4, TriggerState } from './327_4_Trigger';
import { CHART_UNIT, musicList, noteChart } from './noteChart';

/** How far a note moves while the chart's clock goes on by one. */
const moveSpeed = 520;
/** So far from the line a press counts, and counts as perfect. */
const OUTER = 80;
const INNER = 36;

const LAST = [...noteChart.keys()].at(-1);
const twoDecimals = (time: number): number => Math.round(time * 100) / 100;

/**
 * Lets the notes of the chart slide over the line, which is at its node's origin, and judges the presses. A note's state
 * says in which of the two zones around the line it is, and in the end what has become of it.
 */
export class Generate_327_4 extends Component {
  static readonly EventType = {
    /** Whether it was perfect, how many hits in a row, and the lane. */
    ON_TRIGGER_SUCC: 'trigger_succ',
    /** Another lane was pressed. */
    ON_TRIGGER_FAIL: 'triggerFail',
    ON_TRIGGER_MISS: 'triggerMiss',
    /** Tells it of a press, with the lane. */
    TRIGGER: 'trigger',
    /** The last note is over. */
    ALL_TRIGGER: 'allTrigger',
    /** Tell it to stand, and to go on. */
    PAUSE: 'pause',
    RESUME: 'resume',
  } as const;

  /** The model of all notes. */
  triggerPrefab!: Node;
  /** Notes come from its side. */
  generatePos!: Node;

  /** The chart's clock: a hundredth more with every tick. */
  private currentTime = 0;
  private isPause = false;
  /** The notes that follow the clock. */
  private triggers: Trigger_327_4[] = [];
  private combo = 0;
  private readonly timeStep = 0.01;

  protected override onLoad(): void {
    this.generateTrigger();
    this.schedule(this.tick, this.timeStep);
    this.play();
    const { PAUSE, RESUME, TRIGGER } = Generate_327_4.EventType;
    this.node.on(PAUSE, this.pause, this);
    this.node.on(RESUME, this.resume, this);
    this.node.on(TRIGGER, this.trigger, this);
  }

  protected override onDisable(): void {
    AudioManager.stopMusic();
    clock.after(0, () => void AudioManager.playMusic(AudioManager.audioName.BACKGROUND));
  }

  private generateTrigger(): void {
    for (const [timing, { type }] of noteChart) {
      const node = this.triggerPrefab.clone();
      this.node.addChild(node);
      const note = node.getComponent(Trigger_327_4) as Trigger_327_4;
      note.keyType = type;
      note.timing = timing;
      this.triggers.push(note);
    }
    this.resetTriggerPos();
  }

  private tick(): void {
    const from = this.currentTime;
    if (!this.isPause) this.updateTime();
    if ((this.currentTime - from) * moveSpeed > INNER) this.excuse(from);
    this.resetTriggerPos();
    for (const note of [...this.triggers]) this.meetZones(note);
  }

  /** The display may stumble while the music goes on: the notes wait for the music, or catch up with it. */
  private updateTime(): void {
    const heard = audio.musicTime;
    const behind = heard === null ? 0 : heard / CHART_UNIT - this.currentTime;
    const inTime = behind > -this.timeStep && behind < 2 * this.timeStep;
    this.currentTime = twoDecimals(this.currentTime + (inTime ? this.timeStep : Math.max(0, behind)));
  }

  /** Notes that leapt over the line in one step could not be hit: missing them is no failure. */
  private excuse(from: number): void {
    for (const note of this.triggers) if (Number(note.timing) > from && Number(note.timing) <= this.currentTime) note.isExcused = true;
  }

  private resetTriggerPos(): void {
    const { x, y } = this.node.pointOf(this.generatePos);
    const way = Math.hypot(x, y);
    for (const note of this.triggers) {
      const far = this.distanceOf(note);
      note.node.position = { x: (x / way) * far, y: (y / way) * far };
    }
  }

  /** How far a note still has to go; below zero it is past the line. */
  private distanceOf({ timing }: Trigger_327_4): number {
    return moveSpeed * (Number(timing) - this.currentTime);
  }

  private meetZones(note: Trigger_327_4): void {
    if (this.isPause) return;
    const { CAN, MISS, NONE, PERFECT } = TriggerState;
    const far = this.distanceOf(note);
    if (note.state === NONE && far <= OUTER) note.state = CAN;
    if (note.state === CAN || note.state === PERFECT) note.state = Math.abs(far) <= INNER ? PERFECT : CAN;
    if (note.state === CAN && far < -OUTER) this._onTrigger(note, MISS);
  }

  /** The earliest note of that lane is hit. If there is none near the line, the press spoils the earliest of another lane. */
  private trigger(lane: number): void {
    const near = this.triggers.filter(({ state }) => state === TriggerState.CAN || state === TriggerState.PERFECT);
    const hit = near.find(({ keyType }) => keyType === lane);
    if (hit) this._onTrigger(hit, hit.state);
    else if (near[0]) this._onTrigger(near[0], TriggerState.FAIL);
  }

  private _onTrigger(note: Trigger_327_4, outcome: TriggerState): void {
    const { ALL_TRIGGER, ON_TRIGGER_FAIL, ON_TRIGGER_MISS, ON_TRIGGER_SUCC } = Generate_327_4.EventType;
    this.triggers = this.triggers.filter((other) => other !== note);
    if (outcome === TriggerState.CAN || outcome === TriggerState.PERFECT) {
      note.state = TriggerState.DONE;
      this.combo++;
      this.burst(note);
      this.node.emit(ON_TRIGGER_SUCC, outcome === TriggerState.PERFECT, this.combo, note.keyType);
    } else {
      note.state = outcome;
      this.drop(note);
      const isMissed = outcome === TriggerState.MISS;
      if (!isMissed || !note.isExcused) {
        this.combo = 0;
        this.node.emit(isMissed ? ON_TRIGGER_MISS : ON_TRIGGER_FAIL);
      }
    }
    if (note.timing === LAST) this.node.emit(ALL_TRIGGER);
  }

  private burst(note: Trigger_327_4): void {
    const lane = note.keyType;
    note.node.once(CLIP_FINISHED, () => {
      note.keyType = lane;
      this.triggers.push(note);
    });
    note.node.getComponent(Clips)?.play();
  }

  private drop(note: Trigger_327_4): void {
    tween(note.node)
      .by(0.1, { y: 10 })
      .by(0.5, { y: -100, opacity: -255 }, { easing: 'backIn' })
      .call(() => this.triggers.push(note))
      .start();
  }

  // --- music ------------------------------------------------------------------------------------------------------------

  private play(): void {
    this.isPause = false;
    AudioManager.stopMusic();
    clock.after(0, () =>
      this.scheduleOnce(() => {
        if (!this.isPause) void AudioManager.playMusic(musicList[0].name);
      }),
    );
  }

  private pause(): void {
    this.isPause = true;
    AudioManager.pauseMusic();
  }

  private resume(): void {
    this.isPause = false;
    AudioManager.resumeMusic();
  }
}

/** Pauses the music while a popup covers the level. It lies on a node whose time runs on meanwhile. */
export class Standing extends Component {
  generator!: Node;
  private stands = false;

  protected override update(): void {
    if (!this.generator.activeInTree || this.generator.timeStands === this.stands) return;
    this.stands = this.generator.timeStands;
    this.generator.emit(this.stands ? Generate_327_4.EventType.PAUSE : Generate_327_4.EventType.RESUME);
  }
}
