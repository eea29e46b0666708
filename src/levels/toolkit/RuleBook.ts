import { icon } from '../../art/icon';
import { outlined, picture, text } from '../../art/nodes';
import { field } from '../../art/panels';
import {
  at,
  Component,
  type ComponentDef,
  component,
  type EasingName,
  type Node,
  type NodeDef,
  node,
  type Place,
  TOUCH_END,
  tween,
} from '../../engine';
import { closeButton, iconButton, shade } from '../../script/layer/kit';
import { AudioManager } from '../../script/manager/AudioManager';
import { showChild } from './motion';

/** A book of rules whose pages come to light one after another, and which can be read again at any time. */
export class RuleBook extends Component {
  /** All that shows while the book is open. */
  cover!: Node;
  panel!: Node;
  pages!: Node;
  left!: Node;
  right!: Node;
  back!: Node;
  /** Opens the book again. */
  button!: Node;
  /** Opened by the button, it shows the newest page, or the one that was read last. */
  opensAt: 'newest' | 'last' = 'newest';
  /** The button comes and goes by itself, once the book has been open; else the level says when it is there. */
  keepsButton = true;
  /** Seconds in which the book grows, and in which it shrinks again. */
  grows = 0;
  growsBy: EasingName = 'linear';
  shrinks = 0;
  shrinksBy: EasingName = 'linear';
  /** What is heard as it opens, in place of whoever speaks, as a page is turned, and as it closes. */
  opening: string | null = null;
  turning: string = AudioManager.audioName.BUTTON;
  closing: string = AudioManager.audioName.BUTTON;

  private newest = 0;
  private page = 0;
  private isClosing = false;
  private closed: (() => void)[] = [];

  protected override onLoad(): void {
    this.button.on(TOUCH_END, () => void this.open(), this);
    this.back.on(TOUCH_END, () => void this.close(), this);
    this.left.on(TOUCH_END, () => this.turn(-1), this);
    this.right.on(TOUCH_END, () => this.turn(1), this);
  }

  get isOpen(): boolean {
    return this.cover.active;
  }

  /** Opens the book, at a page that has just been found if one is named; settles when it is closed again. */
  open(found?: number): Promise<void> {
    if (found !== undefined) this.newest = Math.max(this.newest, found);
    this.show(found ?? (this.opensAt === 'newest' ? this.newest : this.page));
    this.cover.active = true;
    if (this.keepsButton) this.button.active = false;
    this.panel.scale = this.grows ? 0 : 1;
    if (this.grows) tween(this.panel).to(this.grows, { scale: 1 }, { easing: this.growsBy }).start();
    if (this.opening) {
      AudioManager.pausesound();
      void AudioManager.playEffect1(this.opening);
    }
    return this.untilClosed();
  }

  /** Settles when the book is closed the next time, whoever opened it. */
  untilClosed(): Promise<void> {
    return new Promise((resolve) => this.closed.push(resolve));
  }

  private async close(): Promise<void> {
    if (this.isClosing) return;
    this.isClosing = true;
    void AudioManager.playEffect(this.closing);
    if (this.shrinks) await tween(this.panel).to(this.shrinks, { scale: 0 }, { easing: this.shrinksBy }).run();
    this.isClosing = false;
    this.cover.active = false;
    if (this.keepsButton) this.button.active = true;
    for (const goOn of this.closed.splice(0)) goOn();
  }

  private turn(by: number): void {
    void AudioManager.playEffect(this.turning);
    this.show(this.page + by);
  }

  private show(page: number): void {
    this.page = page;
    showChild(this.pages, page);
    this.left.active = page > 0;
    this.right.active = page < this.newest;
  }
}

/** A sheet with a heading and its rules, and whatever is drawn below them. */
export const rulePage = (
  heading: string,
  rules: readonly string[],
  { paper = '#fdf1d0', ink = 0x4a2b14 } = {},
  ...drawn: readonly NodeDef[]
): NodeDef =>
  picture(
    'page',
    field(560, 660, paper, 18),
    {},
    text('heading', heading, 44, at(0, 270, { color: ink })),
    text('rules', rules.map((rule, i) => `${i + 1}. ${rule}`).join('\n'), 32, at(0, 225, { color: ink, anchorY: 1 }), {
      wrapWidth: 480,
      align: 'left',
      lineHeight: 1.45,
    }),
    drawn,
  );

type Manners = Partial<Pick<RuleBook, 'opensAt' | 'keepsButton' | 'grows' | 'growsBy' | 'shrinks' | 'shrinksBy' | 'opening' | 'turning' | 'closing'>>;

/** The book with its pages, the button that opens it again, and the component that a level opens it by. Both stand in front of the scene. */
export function ruleBook(
  pages: readonly NodeDef[],
  buttonAt: Place = at(-300, 400),
  manners: Manners = {},
): { readonly book: NodeDef; readonly rules: ComponentDef<RuleBook> } {
  const content = node('content', {}, ...pages);
  const left = iconButton('left', icon('left-arrow', 52), at(-200, -385), 'white', 104);
  const right = iconButton('right', icon('right-arrow', 52), at(200, -385), 'white', 104);
  const back = closeButton('ruleback', at(0, -385));
  const panel = node('panel', {}, content, left, right, back);
  const cover = node('cover', { active: false }, shade(150), node('place', at(0, 40, { scale: 0.9 }), panel));
  const button = picture('rulebtn', icon('scroll', 84), { ...buttonAt, active: false }, outlined('caption', '守则', 24, at(0, -50)));
  const rules = component(RuleBook, { cover, panel, pages: content, left, right, back, button, ...manners });
  return { book: node('ruleBook', {}, rules, button, cover), rules };
}
