/*
 * Brings a paper up over the scene until a tap closes it, and draws one such paper, a resident's
 * file. The builder ties shade, pages and tip to an opening and a closing clip, and hands back the
 * component through which a level shows a page. Showing runs strictly in order: opening clip, tap,
 * closing clip.
 */
import { box, drawing, line } from '../../../../art/drawing';
import { outlined, picture, text } from '../../../../art/nodes';
import { at, Clips, Component, type ComponentDef, component, type Node, type NodeDef, node, type Picture } from '../../../../engine';
import { shade } from '../../../../script/layer/kit';
import { AudioManager } from '../../../../script/manager/AudioManager';
import { playanim, showChild } from '../../motion';
import { choice } from '../../scene';
import { choose } from '../../taps';

/** A paper that comes up in front of the scene, and goes at a tap anywhere. */
export class FilePopup extends Component {
  static readonly EventType = { ON_OPEN: 'open', ON_CLOSE: 'close' } as const;

  /** Hears the closing tap. */
  bg!: Node;
  /** One of them shows. */
  pages!: Node;

  /** Settles when the paper is gone again. */
  async show(page = 0): Promise<void> {
    void AudioManager.playEffect('300_ef_paper');
    showChild(this.pages, page);
    // Started but not yet awaited, so that listeners to the open event run while the paper is
    // still growing.
    const opened = playanim(this.node, 'open');
    this.node.emit(FilePopup.EventType.ON_OPEN);
    await opened;
    // Waited for only once the opening clip has ended.
    await choose([this.bg]);
    void AudioManager.playEffect('300_ef_paper_spread');
    await playanim(this.node, 'close');
    // Switched off before the event goes out, so listeners find the paper already gone.
    this.node.active = false;
    this.node.emit(FilePopup.EventType.ON_CLOSE);
  }
}

/** The popup with its pages, to stand in front of the scene, and the component that the level opens it by. */
export function filePopup(name: string, pages: readonly NodeDef[]): { readonly popup: NodeDef; readonly opens: ComponentDef<FilePopup> } {
  const bg = shade(150);
  const papers = choice('pages', {}, 0, ...pages);
  const tip = outlined('tip', '点空白处合上', 28, at(0, -342));
  const opens = component(FilePopup, { bg, pages: papers });
  // The tip stays off until 0.99 of 0.35 s, about 0.347 s, so it shows up just as the tap begins
  // to count.
  const clips = [
    {
      name: 'open',
      length: 0.35,
      tracks: [
        { node: papers, key: 'scale', values: [0.2, 1], easing: 'backOut' },
        { node: tip, key: 'active', values: [0, 0, 1], times: [0, 0.99, 1] },
      ],
    },
    {
      name: 'close',
      length: 0.25,
      tracks: [
        { node: papers, key: 'scale', values: [1, 0.1], easing: 'backIn' },
        { node: tip, key: 'active', values: [0] },
      ],
    },
  ] as const;
  // The same definition sits on the popup's node and is returned, so the level's reference leads
  // to this very popup.
  return { popup: node(name, { active: false }, component(Clips, { clips }), opens, bg, papers, tip), opens };
}

export interface Resident {
  /**
   * Centred in the folder's 180 by 220 frame: 56 + 90 − 300 = −154 across and 360 − 94 − 110 = 156
   * up.
   */
  readonly photo: Picture;
  /** Name, job and the like, each with its caption. */
  readonly about: readonly string[];
  /**
   * Lines go down by 54 from −118: a fourth stands at −280, but a fifth would lie at −334, right
   * on the white sheet's lower edge.
   */
  readonly features: readonly string[];
}

const WIDTH = 600;
const HEIGHT = 720;

const folder = (): Picture =>
  drawing(
    WIDTH,
    HEIGHT,
    box(20, 0, 220, 80, 18, '#c98f45') +
      box(0, 30, WIDTH, HEIGHT - 30, 22, '#dca65a') +
      box(22, 54, WIDTH - 44, HEIGHT - 80, 8, '#fffaf0') +
      line(`M50 390H${WIDTH - 50}`, '#e3cfae', 4, 'stroke-dasharray="2 12"') +
      box(46, 84, 200, 240, 6, '#ffffff', 'stroke="#d8cbb6" stroke-width="4"') +
      box(56, 94, 180, 220, 4, '#cfe3ee') +
      line('M132 70V108Q132 118 142 118Q152 118 152 108V64Q152 50 138 50Q122 50 122 66V104', '#8b93a7', 5),
  );

/** What a resident looks like. */
export const residentFile = ({ photo, about, features }: Resident): NodeDef =>
  picture(
    'file',
    folder(),
    at(0, 46),
    picture('photo', photo.sized(176), at(-154, 156)),
    text('about', about.join('\n'), 30, at(-36, 276, { anchorX: 0, anchorY: 1 }), { wrapWidth: 280, align: 'left', lineHeight: 1.35 }),
    text('heading', '长相特征', 34, at(0, -62, { color: 0xc4402f })),
    features.map((feature, i) => text(`feature${i + 1}`, `${i + 1}. ${feature}`, 32, at(-230, -118 - i * 54, { anchorX: 0 }), { maxWidth: 470 })),
  );
