import { Component, Label, type Node, overlaps, type Point, tween } from '../../engine';
import { AudioManager } from '../manager/AudioManager';
import { bus } from '../manager/ListenerManager';
import { ListenerType } from '../Struct/ListenerType';
import { CLOSESETTIME } from './LevelBar';

/** Sounds on the level's root when it is lost, by its own doing or by time. */
export const LOST = 'LOST';

/** Where a mark can stand: beside what happens in the middle. */
const corners: readonly Point[] = [260, -260].flatMap((x) => [390, -390].map((y) => ({ x, y })));
/** Its size there. */
const ASIDE = 0.55;
/** Seconds that a last line can hold up what follows. */
const LAST_WORDS = 8;

type Outcome = typeof ListenerType.SUCCESS_LAYER | typeof ListenerType.FAIL_LAYER;

/** Through this a level reports its outcome, once: the mark shows, and the host hears of it. */
export class LevelCtrl_CommonResult extends Component {
  /** The tick and the cross: children of the root's child "ui", active but invisible until they are needed. */
  private dd!: Node;
  private xx!: Node;
  private m_isGameOver = false;

  /** Whether the outcome has been reported. */
  get decided(): boolean {
    return this.m_isGameOver;
  }

  protected override onLoad(): void {
    this.dd = this.node.get('ui/dd');
    this.xx = this.node.get('ui/xx');
  }

  /** The level is solved; the mark grows after `delay` seconds and stands for `hold`. */
  onGameSucc(delay = 0.2, hold = 1.75): void {
    this.report(this.dd, 'crrect', ListenerType.SUCCESS_LAYER, delay, hold);
  }

  onGameFail(): void {
    if (this.m_isGameOver) return;
    this.report(this.xx, 'wrong', ListenerType.FAIL_LAYER, 0, 0.75);
    this.node.emit(LOST);
  }

  private report(mark: Node, sound: string, event: Outcome, delay: number, hold: number): void {
    if (this.m_isGameOver) return;
    this.m_isGameOver = true;
    // The level's bar stops counting and helping.
    this.node.emit(CLOSESETTIME);
    void AudioManager.playEffect(sound);
    tween(mark)
      .wait(delay)
      .call(() => this.placeAside(mark))
      .to(0.3, { opacity: 255, scale: ASIDE })
      .wait(hold)
      .call(() => this.tell(event, mark))
      .start();
  }

  /** In a corner in which nothing is to be read, nor the host's hint button, if there is one. */
  private placeAside(mark: Node): void {
    const words = this.node.getComponentsInChildren(Label).map(({ node }) => node);
    const others = [...words, this.node.parent?.parent?.find('top/btn_hint')].filter((node) => node?.activeInTree && node.opacity > 0);
    const areas = others.map((node) => (node as Node).stageBox());
    mark.scale = ASIDE;
    const isFree = (corner: Point) => {
      mark.position = corner;
      const place = mark.stageBox();
      return !areas.some((area) => overlaps(area, place));
    };
    if (!corners.some(isFree)) mark.position = corners[0] as Point;
    mark.scale = ASIDE / 3;
  }

  /** Once what is being said has been read. */
  private tell(event: Outcome, mark: Node, patience = LAST_WORDS): void {
    if (patience > 0 && this.node.components.some((part) => 'speaks' in part && part.speaks)) {
      mark.after(0.1, () => this.tell(event, mark, patience - 0.1));
      return;
    }
    mark.scale = 0;
    bus.trigger(event);
  }
}
