import { type Node, PageView, SCROLL_BEGAN, SCROLL_ENDED } from '../../../../engine';
import { AudioConfig_316, playCommonEffect_316 } from '../config/316_AudioConfig';
import { BaseSys_316 } from './316_BaseSys';

/** The page that shows; its neighbours lie on both sides. */
const SHOWN = 1;

/** Makes a view of three pages or more endless: after the last one comes the first. */
export class LoopPage_316 extends BaseSys_316 {
  static readonly EventType = { PREV_PAGE: 'prev_page', NEXT_PAGE: 'next_page' } as const;

  private pageView!: PageView;

  protected override onLoad(): void {
    this.pageView = this.node.getComponent(PageView) as PageView;
    this.node.on(SCROLL_BEGAN, () => void playCommonEffect_316(AudioConfig_316.transition), this);
    this.node.on(SCROLL_ENDED, this.onTurned, this);
  }

  protected override start(): void {
    this.shift(-1);
  }

  protected override lateUpdate(): void {
    if (this.pageView.enabled !== this.interactable) this.pageView.enabled = this.interactable;
  }

  private onTurned(): void {
    const { PREV_PAGE, NEXT_PAGE } = LoopPage_316.EventType;
    // The player may have turned two pages before the view came to rest.
    const turned = this.pageView.currentPage - SHOWN;
    for (let i = 0; i < Math.abs(turned); i++) {
      this.shift(Math.sign(turned));
      this.emit(turned < 0 ? PREV_PAGE : NEXT_PAGE);
    }
  }

  /** Takes a page from one end to the other, and shows the second one without a motion. */
  private shift(by: number): void {
    const { content, node } = this.pageView;
    const pages = this.pageView.getPages();
    const [from, to] = by < 0 ? [pages.length - 1, 0] : [0, pages.length - 1];
    (pages[from] as Node).index = to;
    content.children.forEach((page, i) => {
      page.x = i * node.width;
    });
    this.pageView.scrollToPage(SHOWN, 0);
  }
}
