import { box, dot, drawing, each, line, shape } from '../../../../art/drawing';
import { icon } from '../../../../art/icon';
import { sparkleMark } from '../../../../art/marks';
import { picture, text } from '../../../../art/nodes';
import { field } from '../../../../art/panels';
import { type Look, type Mood, type Part, type Person, type Pose, STANDS } from '../../../../art/people';
import { nameTag } from '../../../../art/shapes';
import { forever } from '../../../../art/things/moving';
import { alone } from '../../../../art/worn';
import {
  at,
  Component,
  component,
  Layout,
  Mask,
  type NodeDef,
  node,
  type Picture,
  type Place,
  ScrollView,
  TOUCH_CANCEL,
  TOUCH_END,
} from '../../../../engine';
import { ShowTapOnRect } from '../../../../script/common/ShowTapOnRect';
import type { Speakers } from '../../../../sound/babble';
import { AUDIOS } from '../../306/306_Config';
import { DragSys_306 } from '../../306/306_DragSys';
import { Com_Slot_306 } from '../../306/common_com/Com_Slot_306';
import { Icon_306 } from '../../306/common_com/Icon_306';
import { type DialogLine, voicesOf } from '../../dialogue/DialogLine';
import { DialogSys } from '../../dialogue/DialogSys';
import { dialogBubble } from '../../dialogue/dialogBubble';
import { type LevelTemplate, template } from '../../frame';
import { choice } from '../../scene';
import type { OutfitCtrl } from './OutfitCtrl';

// Three people side by side, and a bar with what they could wear.

export interface Thing {
  readonly caption: string;
  /** In the bar, and on its owner: some things change with the mood. */
  readonly shown: Picture;
  readonly worn: Picture | ((mood: Mood) => Picture);
  readonly place?: Place;
  /** Comes in place of what the owner had there. */
  readonly part?: Part;
  /** Over the face, and not only over the body. */
  readonly onHead?: boolean;
}

/** What somebody can put on, as a thing of its own and as it fits. */
export function garment(who: Person, caption: string, part: Part, look: Look): Thing {
  const worn = who.with(look).piece(part, 'modelling') as Picture;
  return { caption, shown: alone(part, look), worn, part, onHead: part === 'hat' };
}

/** Wound around a neck. */
export const scarf = (): Thing => ({
  caption: '围巾',
  shown: icon('scarf', 100),
  worn: drawing(
    110,
    100,
    shape('M62 30L88 26L96 88L68 92Z', '#ca0b4a') +
      line('M70 92V99M78 91V98M86 90V97M94 88V95', '#ca0b4a', 4) +
      line('M16 16Q55 44 94 16', '#ca0b4a', 27) +
      line('M17 14Q55 39 93 14', '#f8312f', 19),
  ),
  place: at(0, -46),
  onHead: true,
});

export interface Guest {
  readonly who: Person;
  /** Where this one wants to go. */
  readonly plan: string;
  readonly things: readonly [Thing, Thing, Thing, Thing, Thing];
}

/** So that nobody's things lie side by side. */
const order = [7, 0, 12, 4, 9, 14, 2, 6, 10, 1, 13, 5, 3, 11, 8];
const FEET = -262;
const APART = 236;
const SIZE = 0.96;

function dressed({ who, plan, things }: Guest, i: number): NodeDef {
  const rect = node('rect', { y: -20, width: 200, height: 360 });
  const idOf = (k: number) => i * 5 + k + 1;
  const moods = (look: (mood: Mood) => Picture) =>
    choice('mood', {}, 0, ...(['calm', 'happy', 'sad'] as const).map((mood) => picture(mood, look(mood))));
  const slots = things.map(({ worn, place = {} }, k) => {
    const slot = component(Com_Slot_306, { id: idOf(k), triggerNode: rect });
    return typeof worn === 'function' ? node(`slot_${idOf(k)}`, place, slot, moods(worn)) : picture(`slot_${idOf(k)}`, worn, place, slot);
  });
  /** The figure's own clothes. Those that one of the things replaces are named after it: "old_3". */
  const own = (['body', 'socks', 'shoes', 'clothes'] as const).map((part) => {
    const shown = who.piece(part, 'modelling');
    const k = things.findIndex((thing) => thing.part === part);
    return shown && picture(k < 0 ? part : `old_${idOf(k)}`, shown);
  });
  return node(
    `guest${i}`,
    at((i - 1) * APART, FEET + STANDS * SIZE, { scale: SIZE }),
    picture('plan', nameTag(190, 50), at(0, -224), text('words', plan, 28, {}, { maxWidth: 176 })),
    own,
    slots.filter((_, k) => !things[k]?.onHead),
    moods((mood) => who.head(mood, 'modelling')),
    slots.filter((_, k) => things[k]?.onHead),
    rect,
  );
}

/** Width of the bar between its arrows. */
const VIEW = 604;

/** A view that does not glide on: it stands where the finger leaves it. */
class Bar extends ScrollView {
  protected override onPanEnd(): void {}

  /** How much lies beyond one of its ends. */
  beyond(side: 1 | -1): number {
    const { x, width } = this.content;
    return side > 0 ? x + width - VIEW : -x;
  }

  /** Brings what lies there into view. */
  leaf(side: 1 | -1): void {
    const left = this.beyond(-1);
    const hidden = left + this.beyond(1);
    if (hidden > 0) this.scrollTo({ x: Math.min(1, Math.max(0, (left + side * VIEW * 0.8) / hidden)) }, 0.3);
  }
}

/** Points to what lies beyond an end of the bar, and leads there. */
class More extends Component {
  bar!: Bar;
  side!: 1 | -1;

  protected override onLoad(): void {
    for (const type of [TOUCH_END, TOUCH_CANCEL]) this.node.on(type, () => this.bar.leaf(this.side));
  }

  protected override update(): void {
    this.node.opacity = this.bar.beyond(this.side) > 8 ? 255 : 0;
  }
}

const iconOf = ({ caption, shown }: Thing, id: number): NodeDef =>
  node(
    `icon_${id}`,
    { width: 108, height: 124 },
    component(Icon_306, { id }),
    picture('sprite', shown.fitted(84)),
    text('title', caption, 25, at(0, -50), { maxWidth: 104 }),
  );

/** A camera from behind, with the picture that is being taken. */
const camera = drawing(
  96,
  72,
  box(8, 14, 80, 54, 10, '#2f2a45') +
    box(32, 4, 32, 16, 5, '#453f63') +
    box(70, 8, 12, 10, 3, '#e0405a') +
    box(15, 24, 52, 36, 4, '#cdeefb') +
    each([28, 41, 54], (x) => dot(x, 39, 5, '#ff7fa0') + shape(`M${x - 6} 57V50Q${x} 42 ${x + 6} 50V57Z`, '#ff7fa0')) +
    dot(77, 32, 4.5, '#b9b3d0') +
    dot(77, 48, 4.5, '#b9b3d0'),
);

/** A row of photographers, seen from behind where the bar was. Some wear more on their backs than clothes. */
export function press(crowd: readonly Person[], backs: readonly Picture[] = []): NodeDef[] {
  const pose: Pose = { back: true, right: 'up' };
  return crowd.map((who, i) => {
    const { x, y } = who.handAt(pose, 'right');
    const back = backs[i];
    return picture(
      `press${i}`,
      who.whole('calm', pose),
      at((i - (crowd.length - 1) / 2) * 138 - 14, -418, { scale: 0.56 }),
      forever(0.8 + i * 0.13, { y: [0, 10, 0] }),
      back ? picture('back', back) : [],
      picture('flash', sparkleMark(120), at(x, y + 66), forever(0.9 + i * 0.17, { opacity: [0, 0, 255, 0, 0], scale: [0.3, 0.3, 1.3, 0.3, 0.3] })),
      picture('camera', camera, at(x, y + 32)),
    );
  });
}

export interface Outfits {
  readonly guests: readonly [Guest, Guest, Guest];
  readonly remarks: readonly DialogLine[];
  readonly refusals: readonly DialogLine[];
  readonly speakers?: Speakers;
  readonly place: Picture;
  /** Behind the three, and over them in the end. */
  readonly scenery?: readonly NodeDef[];
  readonly end: NodeDef;
}

export function outfits(
  name: string,
  controller: new () => OutfitCtrl,
  { guests, remarks, refusals, speakers, place, scenery = [], end }: Outfits,
): LevelTemplate {
  const things = guests.flatMap((guest) => guest.things);
  const people = guests.map(dressed);
  const strip = node(
    'strip',
    { anchorX: 0, height: 124 },
    component(Layout, { gapX: 0 }),
    order.map((k) => iconOf(things[k] as Thing, k + 1)),
  );
  const scrolls = component(Bar, { content: strip, horizontal: true, vertical: false, elastic: false, cancelsInner: false });
  const view = node('view', at(-VIEW / 2, -432, { width: VIEW, height: 128, anchorX: 0 }), component(Mask), scrolls, strip);
  const dragSys = component(DragSys_306);
  const bar = picture('bar', field(712, 140, '#fff6e6'), at(0, -432));
  const arrow = drawing(44, 44, dot(22, 22, 21, '#ff8f3c') + line('M18 12L28 22L18 32', '#ffffff', 7));
  const more = ([1, -1] as const).map((side) =>
    node(
      `more${side}`,
      at(side * 330, -432, { width: 60, height: 128 }),
      component(More, { bar: scrolls, side }),
      picture('arrow', arrow, { scaleX: side }, forever(0.9, { x: [0, side * 5, 0] })),
    ),
  );
  return template(name, controller, {
    guide: { from: { x: -118, y: -400 }, to: { x: -118, y: -150 }, hint: '往上拖，谁要就给谁', hintAt: { x: 124, y: -342 } },
    later: [end],
    sounds: [AUDIOS.button, ...voicesOf([...remarks, ...refusals], speakers)],
    nodes: [
      component(DialogSys),
      picture('place', place, {}, component(ShowTapOnRect)),
      ...scenery,
      end,
      node('wardrobe', {}, dragSys, people, bar, view, more),
      ...people.map((_, i) => dialogBubble(i + 1, at((i - 1) * APART, 118, { width: 300 }))),
    ],
    props: { dragSys, people, bar: [bar, view, ...more], end },
  });
}
