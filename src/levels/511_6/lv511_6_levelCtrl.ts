import { type Node, type Picture, Sprite, TOUCH_END, tween, write } from '../../engine';
import { AudioManager } from '../../script/manager/AudioManager';
import { LevelCtrl } from '../toolkit/LevelCtrl';
import { _jellyCurve, breaction, Nodefadeanim, showOnly } from '../toolkit/motion';
import { choose } from '../toolkit/taps';
import { cardlabelData } from './lines';

/** What she thinks of each card, and how she looks then. */
const [SO_SO, PLEASED, ANGRY] = [0, 1, 2];
const moods = ['soso', 'pleased', 'angry'] as const;
const levelData = [
  [ANGRY, PLEASED, SO_SO],
  [PLEASED, SO_SO, ANGRY],
  [SO_SO, ANGRY, PLEASED],
  [PLEASED, SO_SO, ANGRY],
] as const;

const [STARVING, NOT_HUNGRY, YOU_ARE, SCOLDS, WAKE_UP, PROMPT, REACTION] = [3, 4, 5, 6, 7, 8, 12];

/** On their anniversary the cards decide, and her face tells what it would be wise to draw. */
export class lv511_6_levelCtrl extends LevelCtrl {
  /** She in her first outfit, then in the three of the third round; each has "face" and "anger". */
  people!: Node;
  /** He looks as her face makes him look; in the end, burnt. */
  man!: Node;
  foods!: Node;
  scenes!: Node;
  musics!: Node;
  cards!: Node;
  /** The back and the face of a card. */
  cardback!: readonly Picture[];
  /** Three for each round. */
  cardwares!: readonly Picture[];
  selectbtn!: Node;
  btns!: Node;
  fire!: Node;
  /** How it all ends: she in bed, and he beside it. */
  home!: Node;

  private gamestep = 0;
  private selectindex = 0;
  /** Cards that left her cold: she forgives one. */
  private Failcount = 0;
  private bobytype = 0;

  protected override async start(): Promise<void> {
    this.isCanCtrl = false;
    for (const outfit of this.people.children) breaction(outfit);
    this.cards.children.forEach((card, i) => {
      card.on(TOUCH_END, () => this.whenFree(card, () => this.onClickBtncard(i)), this);
    });
    this.btns.active = true;
    void this.chat();
    const hungry = (await choose(this.btns.children)) === 1;
    this.btns.active = false;
    await this.playDialog(hungry ? STARVING : NOT_HUNGRY);
    if (!hungry) {
      this.peopleFace('angry');
      await this.playDialog(YOU_ARE);
    }
    await this.updatetask();
  }

  /** They go on about it until the player has the answer. */
  private async chat(): Promise<void> {
    for (const line of [0, 1, 2]) if (this.btns.active) await this.playDialog(line);
  }

  private get outfit(): Node {
    return this.people.child(this.bobytype);
  }

  protected override mouthOf(bubble: number): Node {
    if (bubble === 0) return this.outfit.get('mouth');
    return this.home.active ? this.home.get('manhand/mouth') : this.man.get('neutral/mouth');
  }

  private peopleFace(mood: string): void {
    showOnly(this.outfit.get('face'), mood);
    showOnly(this.man, mood);
    this.outfit.get('sq').active = mood === 'angry';
  }

  private async updatetask(): Promise<void> {
    const { cards, gamestep } = this;
    if (gamestep === levelData.length) return this.wake();
    this.peopleFace('neutral');
    cards.active = true;
    cards.scale = 0;
    this.showDialog(PROMPT + gamestep);
    await tween(cards).to(0.5, { scale: 1 }).run();
    this.isCanCtrl = true;
    if (gamestep === 0) this.gudiemove();
    this.selectbtn.once(TOUCH_END, this.onSelectEvent, this);
  }

  /** She lets him see what she would say. */
  private onClickBtncard(i: number): void {
    this.selectindex = i;
    this.updateCard(i);
    this.selectbtn.active = true;
    this.peopleFace(moods[this.verdict] as string);
  }

  private get verdict(): number {
    return levelData[this.gamestep]?.[this.selectindex] as number;
  }

  private updateCard(chosen: number): void {
    this.cards.children.forEach((card, i) => {
      card.get('frame').active = i === chosen;
      card.scale = i === chosen ? 1.1 : 1;
    });
  }

  private async onSelectEvent(): Promise<void> {
    const { gamestep, selectindex, verdict } = this;
    this.isCanCtrl = false;
    this.selectbtn.active = false;
    this.updateCard(-1);
    const card = this.cards.child(selectindex);
    const turn = (face: number, name: string) => {
      (card.get('side').getComponent(Sprite) as Sprite).picture = this.cardback[face] as Picture;
      write(card.get('name'), name);
      const ware = card.get('ware');
      ware.active = face === 1;
      (ware.getComponent(Sprite) as Sprite).picture = this.cardwares[3 * gamestep + selectindex] as Picture;
    };
    await tween(card).to(0.25, { scaleX: 0 }).run();
    turn(1, cardlabelData[gamestep]?.[selectindex] ?? '');
    await tween(card).to(0.25, { scaleX: 1 }).wait(1).run();
    this.cards.active = false;
    turn(0, '');
    this.Selectask();
    this.peopleFace(verdict === PLEASED ? 'pleased' : (moods[verdict] as string));
    await this.playDialog(REACTION + 3 * gamestep + selectindex);
    if (verdict === SO_SO) this.Failcount++;
    if (verdict === ANGRY || this.Failcount === 2) return this.scold();
    this.gamestep++;
    await this.updatetask();
  }

  /** The choice takes its place in the scene. */
  private Selectask(): void {
    const { gamestep, selectindex } = this;
    if (gamestep === 0) {
      const dish = this.shownode(this.foods, selectindex) as Node;
      tween(dish)
        .to(1, { scaleX: 1.2, scaleY: 1 / 1.2 }, { easing: _jellyCurve })
        .start();
    } else if (gamestep === 1) void Nodefadeanim(this.scenes.child(selectindex));
    else if (gamestep === 2) {
      this.bobytype = selectindex + 1;
      this.shownode(this.people, this.bobytype);
    } else {
      void Nodefadeanim(this.shownode(this.musics, selectindex) as Node, true, { x: -50, y: 0 });
      void AudioManager.playMusic(`lv511_6_bg${selectindex}`);
    }
  }

  private async scold(): Promise<void> {
    this.peopleFace('angry');
    this.outfit.get('anger').active = true;
    this.fire.active = true;
    this.node.after(0.8, () => showOnly(this.man, 'burnt'));
    await this.playDialog(SCOLDS);
    this.onGameFail();
  }

  private async wake(): Promise<void> {
    await this.wait(1);
    AudioManager.stopMusic();
    for (const dream of [this.people, this.man, this.foods, this.musics]) void Nodefadeanim(dream, false);
    await Nodefadeanim(this.home);
    await this.playDialog(WAKE_UP);
    showOnly(this.home.get('she'), 'awake');
    await this.wait(1);
    this.onGameSucc();
  }
}
