import {
  Align,
  clock,
  gameEvents,
  instantiate,
  type Label,
  Layout,
  type Node,
  type PageView,
  STAGE_RESIZED,
  stage,
  TOUCH_END,
  write,
} from '../../engine';
import { GameData } from '../config/GameData';
import { LevelConfig } from '../config/LevelConfig';
import { AudioManager } from '../manager/AudioManager';
import { bus } from '../manager/ListenerManager';
import { PrefabManager } from '../manager/PrefabManager';
import { refreshGold } from '../manager/pay';
import { ListenerType } from '../Struct/ListenerType';
import { BaseLayer } from './BaseLayer';
import { levelItem } from './levelItem';
import { openPopup } from './openPopup';
import { showScreen } from './screens';
import { TempUnlockLayer } from './TempUnlockLayer';
import { curModeWatchVideoCount, showVideoForMode } from './tempUnlock';

const DAY = 86_400_000;

/** The list of levels, page by page. */
export class Level extends BaseLayer {
  /** Its children are the pages. */
  content!: Node;
  backbtn!: Node;
  tempUnlockBtn!: Node;
  pageViewCom!: PageView;
  numLabel!: Node;
  pageViewlabel!: Label;
  leftbtn!: Node;
  rightbtn!: Node;
  private pageItemCount = 4;
  /** The mode for which the pages stand, and the height for which they are spaced. */
  private type = -1;
  private pagesHeight = 0;
  private pagesCount = 0;
  /** The first level on the page to which the list was turned last: it stays in view, however the phone is held. */
  private first = 0;

  protected override onLoad(): void {
    this.onTap(this.backbtn, this.BackBtnOnClick);
    this.leftbtn.on(TOUCH_END, this.chanpageViewleft, this);
    this.rightbtn.on(TOUCH_END, this.chanpageViewright, this);
    bus.register(ListenerType.UnlokLevel, this, this.ShowtempUnlock);
    bus.register(ListenerType.UPDATE_LEVEL_DATA, this, this.refreshCells);
    gameEvents.on(STAGE_RESIZED, this.onResize, this);
  }

  protected override onEnable(): void {
    this.animationIn();
    this.init();
    this.updataPage();
    this.turnToUnlockLevel();
    this.initTempUnlockBtn();
    this.type = GameData.leveltype;
    this.showCount();
    this.scheduleOnce(refreshGold);
  }

  protected override onDisable(): void {
    this.pageViewCom.scrollToPage(0, 0);
    this.first = 0;
  }

  /** Builds the pages, once for each mode and shape of the screen. */
  private init(): void {
    const cell = PrefabManager.createPrefab(PrefabManager.prefabName.LEVEL_ITEM);
    const page = PrefabManager.createPrefab(PrefabManager.prefabName.ITEM_PAGE);
    this.pageItemCount = stage.width / stage.height < 0.5 ? 6 : 4;
    // The list is shown before its parts are, so they have not followed the screen's edges yet.
    for (const part of [this.animationNode, this.pageViewCom.node]) part?.getComponent(Align)?.updateNow();
    const { height } = this.pageViewCom.node;
    if ((this.type === GameData.leveltype && this.pagesHeight === height) || !cell || !page) return;
    this.pagesHeight = height;
    const levels = LevelConfig[GameData.leveltype] ?? [];
    this.pageViewCom.removeAllPages();
    this.pagesCount = Math.ceil(levels.length / this.pageItemCount);

    const rows = this.pageItemCount / 2;
    const free = height - (cell.root.place.height ?? 0) * rows;
    const gap = free / (rows + 1);
    for (let i = 0; i < this.pagesCount; i++) {
      const made = instantiate(page);
      const layout = made.getComponent(Layout);
      if (layout) {
        layout.gapY = gap;
        layout.paddingTop = gap / 2;
      }
      this.pageViewCom.addPage(made);
    }
    this.fillPages();
  }

  /** The phone was turned: the pages are made anew. */
  private onResize(): void {
    if (!this.running) return;
    const { first } = this;
    this.init();
    this.pageViewCom.scrollToPage(Math.floor(first / this.pageItemCount), 0);
    this.first = first;
    this.updataPage();
  }

  private refreshCells(): void {
    for (const cell of this.content.getComponentsInChildren(levelItem)) cell.changeState();
  }

  /** Puts the cards onto the page that shows, and then onto its neighbours: one page a step, so that none takes long. */
  private fillPages(): void {
    const cell = PrefabManager.createPrefab(PrefabManager.prefabName.LEVEL_ITEM);
    const { currentPage } = this.pageViewCom;
    const pages = this.pageViewCom.getPages();
    const number = [currentPage, currentPage + 1, currentPage - 1].find((n) => pages[n]?.children.length === 0);
    if (!cell || number === undefined) return;
    const first = number * this.pageItemCount;
    LevelConfig[GameData.leveltype]?.slice(first, first + this.pageItemCount).forEach((level, i) => {
      const made = instantiate(cell);
      made.getComponent(levelItem)?.init(first + i, level.iconUrl);
      pages[number]?.addChild(made);
    });
    this.scheduleOnce(this.fillPages);
  }

  /** Told by the page view of every turn. */
  pageTurningFunc(): void {
    this.first = this.pageViewCom.currentPage * this.pageItemCount;
    this.fillPages();
    this.updataPage();
  }

  private updataPage(): void {
    const frame = this.pageViewlabel.node.parent;
    if (frame) frame.active = this.pagesCount > 0;
    this.pageViewlabel.text = `${this.pageViewCom.currentPage + 1}/${this.pagesCount}`;
  }

  private chanpageViewleft(): void {
    this.turn(-1);
  }

  private chanpageViewright(): void {
    this.turn(1);
  }

  private turn(pages: number): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    this.pageViewCom.scrollToPage(this.pageViewCom.currentPage + pages, 0);
    this.updataPage();
  }

  /** Opens at the first level that waits to be solved. */
  private turnToUnlockLevel(): void {
    const next = GameData.levelData[GameData.leveltype]?.findIndex(({ unlock, pass }) => unlock && !pass) ?? -1;
    if (next >= 0) this.scheduleOnce(() => this.pageViewCom.scrollToPage(Math.floor(next / this.pageItemCount), 0));
  }

  private ShowtempUnlock(cell: levelItem): void {
    openPopup(PrefabManager.prefabName.TEMPUNLOCK_LAYER, this.node)?.getComponent(TempUnlockLayer)?.init(cell);
  }

  /** The button that opens the whole mode for a day; this build offers that in the unlock popup only. */
  private initTempUnlockBtn(): void {
    const { tempUnlockBtn } = this;
    tempUnlockBtn.active = false;
    if (!GameData.isopenUnlockCount) return;
    GameData.tempUnlockData = GameData.tempUnlockData.filter((e) => e.leveltype !== GameData.leveltype || clock.now() - e.unlockTime <= DAY);
    tempUnlockBtn.active = !GameData.tempUnlockData.some((e) => e.leveltype === GameData.leveltype);
    if (tempUnlockBtn.active) tempUnlockBtn.on(TOUCH_END, this.tempUnlockBtnOnClick, this);
  }

  private tempUnlockBtnOnClick(): void {
    showVideoForMode(this, (open) => {
      this.showCount();
      if (!open) return;
      this.node.active = false;
      this.node.active = true;
    });
  }

  private showCount(): void {
    write(this.numLabel, `全部解锁（${curModeWatchVideoCount()}/3）`);
  }

  private BackBtnOnClick(): void {
    void AudioManager.playEffect(AudioManager.audioName.BUTTON);
    showScreen(GameData.isclassifymode ? 'main' : 'PreStartUI');
    this.animationOutActive();
  }
}
