import { type Node, overlaps, TOUCH_START } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { areaOf, drag, errAnim } from '../toolkit/drag';
import { jellyCurveanim } from '../toolkit/motion';
import { lines } from './lines';
import { lv507_System } from './lv507_System';
import { hotpotSteps } from './steps';

const ONION = 2;
const CHOPPED = 1;

/** At the hot pot. Nobody weeps over a whole onion: the last one has to be chopped. */
export class lv507_1_levelCtrl extends lv507_System {
  kitchen!: Node;
  /** Where the knife does its work. */
  rect!: Node;
  guide!: Node;

  protected readonly steps = hotpotSteps;
  protected readonly idle = 'zc';
  private istrigger = false;

  protected override start(): void {
    super.start();
    this.node.once(TOUCH_START, () => {
      this.guide.active = false;
    });
    drag(this, this.kitchen, {
      onto: () => (this.stepcount === ONION && this.isServed ? [this.rect] : []),
      picked: (held) => {
        held.angle = -90;
      },
      silent: true,
      home: true,
      miss: (hand) => this.refuse(hand),
      take: () => this.chop(),
    });
  }

  /** All lies on its plates, and can be cut. */
  private get isServed(): boolean {
    return (this.iseat || this.eatbtn.active) && this.menu.children.every(({ opacity }) => opacity === 255);
  }

  /** The knife cuts nothing else, and nobody. */
  private async refuse(hand: Node): Promise<void> {
    const knife = areaOf(hand.child(0));
    const guest = this.peoples.children.findIndex((one) => overlaps(knife, areaOf(one)));
    const isOverFood = overlaps(knife, areaOf(this.rect));
    if (isOverFood && this.stepcount < ONION) this.showDialog(lines.cutsLater, this.stepcount);
    else if (guest >= 0) this.showDialog(lines.fearsKnife, guest);
    await errAnim(this, hand, isOverFood ? { sound: 'notYet' } : {});
  }

  protected tells(): boolean {
    return this.stepcount < ONION || this.istrigger;
  }

  protected override async eatbtnfun(): Promise<void> {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    const food = this.menu.children.map((piece) => ({ piece, y: piece.y }));
    await super.eatbtnfun();
    for (const { piece, y } of food) Object.assign(piece, { y, opacity: 255 });
  }

  /** The onion is served again, chopped: now the reactions give the undercover away. */
  private chop(): void {
    this.istrigger = true;
    this.iseat = false;
    this.select.active = false;
    this.eatbtn.active = true;
    this.closeDialog();
    this.everybody(() => this.idle);
    for (const part of this.menu.children) {
      const chopped = this.shownode(part, CHOPPED);
      if (chopped) void jellyCurveanim(chopped);
    }
  }
}
