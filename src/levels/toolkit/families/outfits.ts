/*
 * Builds the template of a dress-up scene in which three figures stand above a scrolling bar and
 * things are dragged from it onto them. The guests' things are flattened into one list, and a
 * thing's position there plus one is the id shared by its icon in the bar and its slot on the
 * figure. Both sides work that number out separately, so the two sums have to change together. The
 * finished nodes, the drag component and the end are passed to the controller as props.
 */
import { icon } from '../../../art/icon';
import { sparkleMark } from '../../../art/marks';
import { picture, text } from '../../../art/nodes';
import { field } from '../../../art/panels';
import { type Look, type Part, type Person, type Pose, STANDS } from '../../../art/people';
import { nameTag } from '../../../art/shapes';
import { forever } from '../../../art/things/moving';
import { alone } from '../../../art/worn';
import { at, component, Layout, Mask, type NodeDef, node, type Picture, type Place, ScrollView } from '../../../engine';
import { ShowTapOnRect } from '../../../script/common/ShowTapOnRect';
import { AUDIOS } from '../306/306_Config';
import { DragSys_306 } from '../306/306_DragSys';
import { Com_Slot_306 } from '../306/common_com/Com_Slot_306';
import { Icon_306 } from '../306/common_com/Icon_306';
import { type DialogLine, voicesOf } from '../dialogue/DialogLine';
import { DialogSys } from '../dialogue/DialogSys';
import { dialogBubble } from '../dialogue/dialogBubble';
import { type LevelTemplate, template } from '../frame';
import { choice, group } from '../scene';
import type { OutfitCtrl } from './OutfitCtrl';

// Three people side by side, and a bar with what they could wear.

export interface Thing {
  readonly caption: string;
  /** In the bar, and on its owner. */
  readonly shown: Picture;
  readonly worn: Picture;
  /**
   * Left out by garment(), whose pieces are drawn in the figure's own frame and so need no shift.
   */
  readonly place?: Place;
  /** Over the face, and not only over the body. */
  readonly onHead?: boolean;
}

/** What somebody can put on, as a thing of its own and as it fits. */
export function garment(who: Person, caption: string, part: Part, look: Look): Thing {
  // The cast rules out a missing piece, so the look has to contain the part that is asked for.
  const worn = who.with(look).piece(part, 'modelling') as Picture;
  return { caption, shown: alone(part, look), worn, onHead: part === 'hat' };
}

export interface Guest {
  readonly who: Person;
  /** Where this one wants to go. */
  readonly plan: string;
  /**
   * Exactly five, because the slot ids step by five from one guest to the next.
   */
  readonly things: readonly [Thing, Thing, Thing, Thing, Thing];
}

/** So that nobody's things lie side by side. */
const order = [7, 0, 12, 4, 9, 14, 2, 6, 10, 1, 13, 5, 3, 11, 8];
const FEET = -262;
const APART = 236;
const SIZE = 0.96;

function dressed({ who, plan, things }: Guest, i: number): NodeDef {
  // One target shared by the guest's five slots, so a thing may be dropped anywhere on the body.
  // Scaled it is 192 wide, less than APART, which keeps neighbouring targets from overlapping.
  const rect = node('rect', { y: -20, width: 200, height: 360 });
  const slot = ({ worn, place }: Thing, k: number) =>
    picture(`slot_${i * 5 + k + 1}`, worn, place, component(Com_Slot_306, { id: i * 5 + k + 1, triggerNode: rect }));
  // Built before they are split by onHead below, so that k still gives the right id: the third
  // thing of the middle guest is 1 * 5 + 2 + 1 = 8.
  const slots = things.map(slot);
  const moods = (['calm', 'happy', 'sad'] as const).map((mood) => picture(mood, who.head(mood, 'modelling')));
  // Later children lie over earlier ones, hence clothes, then face, then hats. STANDS is
  // multiplied by SIZE because the node's scale shrinks that distance too.
  return group(
    `guest${i}`,
    at((i - 1) * APART, FEET + STANDS * SIZE, { scale: SIZE }),
    picture('plan', nameTag(190, 50), at(0, -224), text('words', plan, 28, {}, { maxWidth: 176 })),
    picture('body', who.body('modelling')),
    picture('arms', who.arms('modelling')),
    slots.filter((_, k) => !things[k]?.onHead),
    choice('mood', {}, 0, ...moods),
    slots.filter((_, k) => things[k]?.onHead),
    rect,
  );
}

/** It stands where the finger leaves it. */
class Bar extends ScrollView {
  protected override onPanEnd(): void {}
}

const iconOf = ({ caption, shown }: Thing, id: number): NodeDef =>
  node(
    `icon_${id}`,
    { width: 108, height: 124 },
    component(Icon_306, { id }),
    picture('sprite', shown.fitted(84)),
    text('title', caption, 25, at(0, -50), { maxWidth: 104 }),
  );

/** A row of photographers, seen from behind where the bar was. */
export function press(...crowd: readonly Person[]): NodeDef[] {
  const pose: Pose = { back: true, right: 'up' };
  return crowd.map((who, i) => {
    // Taken from the same pose as the drawing, so camera and flash stay at the raised hand.
    const { x, y } = who.handAt(pose, 'right');
    // Centred around x = 0: four people stand at -219, -73, 73 and 219. Periods that grow with i
    // keep them from bobbing in step.
    return picture(
      `press${i}`,
      who.whole('calm', pose),
      at((i - (crowd.length - 1) / 2) * 146, -496, { scale: 0.66 }),
      forever(0.8 + i * 0.13, { y: [0, 10, 0] }),
      picture('camera', icon('camera', 84), at(x, y + 26)),
      picture('flash', sparkleMark(120), at(x, y + 50), forever(0.9 + i * 0.17, { opacity: [0, 0, 255, 0, 0], scale: [0.3, 0.3, 1.3, 0.3, 0.3] })),
    );
  });
}

export interface Outfits {
  readonly guests: readonly [Guest, Guest, Guest];
  readonly remarks: readonly DialogLine[];
  readonly place: Picture;
  /** Behind the three, and over them in the end. */
  readonly scenery?: readonly NodeDef[];
  readonly end: NodeDef;
}

export function outfits(name: string, controller: new () => OutfitCtrl, { guests, remarks, place, scenery = [], end }: Outfits): LevelTemplate {
  // Guest after guest, so index 7 is the middle guest's third thing and gets id 8, as its slot
  // does.
  const things = guests.flatMap((guest) => guest.things);
  const people = guests.map(dressed);
  const strip = node(
    'strip',
    { anchorX: 0, height: 124 },
    component(Layout, { gapX: 6 }),
    order.map((k) => iconOf(things[k] as Thing, k + 1)),
  );
  // With its anchor at the left edge, it spans -346 to 346. The fifteen icons with their gaps take
  // 1704, so the rest has to be scrolled to.
  const view = node(
    'view',
    at(-346, -432, { width: 692, height: 128, anchorX: 0 }),
    component(Mask),
    component(Bar, { content: strip, horizontal: true, vertical: false, elastic: false, cancelsInner: false }),
    strip,
  );
  const dragSys = component(DragSys_306);
  const bar = picture('bar', field(712, 140, '#fff6e6'), at(0, -432));
  return template(name, controller, {
    guide: { from: { x: -80, y: -400 }, to: { x: -80, y: -150 }, hint: '往上拖，谁要就给谁', hintAt: { x: 0, y: -342 } },
    later: [end],
    sounds: [AUDIOS.button, ...voicesOf(remarks)],
    nodes: [
      component(DialogSys),
      picture('place', place, {}, component(ShowTapOnRect)),
      ...scenery,
      end,
      group('wardrobe', {}, dragSys, people, bar, view),
      ...people.map((_, i) => dialogBubble(i + 1, at((i - 1) * APART, 118, { width: 300 }))),
    ],
    props: { dragSys, people, bar: [bar, view], end },
  });
}
