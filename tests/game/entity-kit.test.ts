/*
 * Tries the systems of the 316 toolkit one at a time, each on a small level built for the test.
 * Components on the nodes put them into the registry EcsMag_316 under the number at the end of the
 * node's name, and the systems find them there by id. A system reports through events, which
 * listen writes into heard with their numbers, so a test can compare the exact course of things.
 * Clock, input and heard are set back before each test, and steps or seconds are run explicitly.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { clock, component, input, Label, Node, node, runSteps, Sprite, TOUCH_END, TOUCH_MOVE, TOUCH_START } from '../../src/engine';
import { IconScaleCom_316, MarkCom_316, SpotCom_316, StateCom_316 } from '../../src/levels/toolkit/316/com/316_SpotCom';
import { Find2Mark_316 } from '../../src/levels/toolkit/316/sys/316_Find2Mark';
import { FloatCount_316 } from '../../src/levels/toolkit/316/sys/316_FloatCount';
import { AniType, Icon2Scale_316 } from '../../src/levels/toolkit/316/sys/316_Icon2Scale';
import { SpotSys_316 } from '../../src/levels/toolkit/316/sys/316_SpotSys';
import { StateNodeSys_316, UpdateType } from '../../src/levels/toolkit/316/sys/316_StateNodeSys';
import { TimeOut_316 } from '../../src/levels/toolkit/316/sys/316_TimeOut';
import { ActionTool_316 } from '../../src/levels/toolkit/316/utils/316_ActionTool';
import * as bits from '../../src/levels/toolkit/316/utils/316_BitTool';
import { EcsMag_316 } from '../../src/levels/toolkit/316/utils/316_EcsMag';
import { Guide_316 } from '../../src/levels/toolkit/316/utils/316_Guide';
import { AudioManager } from '../../src/script/manager/AudioManager';
import { seconds, showLevel, tap, touch } from '../engine/scene';

let heard: unknown[][];
/** Notes events with all that comes with them, but for nodes and components. */
const listen = (system: SpotSys_316 | Find2Mark_316 | StateNodeSys_316 | Icon2Scale_316 | TimeOut_316, events: Readonly<Record<string, string>>) => {
  // Numbers are kept even when they are 0, which matters for the states: a leave event carries the
  // id and then the old state.
  for (const event of Object.values(events))
    system.on(event, (...args: unknown[]) => heard.push([event, ...args.filter((a) => typeof a === 'number')]));
};

beforeEach(() => {
  clock.reset();
  input.reset();
  AudioManager.effectSwitch = false;
  heard = [];
});

const size = { width: 100, height: 100 };

describe('the registry', () => {
  test('knows entities by their exact class, from when they first show until they are gone', async () => {
    const level = await showLevel(
      node('spot_1', {}, component(SpotCom_316)),
      node('girl_2', {}, component(StateCom_316)),
      node('spot_3', { active: false }, component(SpotCom_316)),
    );
    // The ids come in the order of registration, and girl_2 is missing because it carries another
    // class.
    const ids = () => EcsMag_316.getComs(SpotCom_316).map(({ id }) => id);
    expect(ids()).toEqual([1]);
    // A node that starts hidden is registered when it is first shown, not when the level is built.
    level.get('spot_3').active = true;
    expect(ids()).toEqual([1, 3]);
    level.get('spot_1').destroy();
    const hidden = new Node('paper_6');
    // addCom registers at once, although this node is not on the stage and has never been shown.
    EcsMag_316.addCom(hidden, SpotCom_316);
    expect(ids()).toEqual([3, 6]);
    EcsMag_316.removeCom(hidden, SpotCom_316);
    expect(ids()).toEqual([3]);
  });

  test('changes all of an id that are enabled, hidden ones too', async () => {
    // All three names end in 2, so they share an id whatever the word before it.
    const [off, one, other] = ['hp_2', 'girl_2', 'girl_2'].map((name) => node(name, {}, component(StateCom_316)));
    const level = await showLevel(off, one, other);
    const coms = level.getComponentsInChildren(StateCom_316);
    (coms[0] as StateCom_316).enabled = false;
    level.child(1).active = false;
    // The first component is disabled and keeps its state 0, the second is changed although its
    // node is hidden. The result is true if something was changed, and false for id 7, which
    // nobody has.
    expect([EcsMag_316.setAttrById(2, StateCom_316, { state: 1 }), EcsMag_316.setAttrById(7, StateCom_316, { state: 1 })]).toEqual([true, false]);
    expect(coms.map(({ state }) => state)).toEqual([0, 1, 1]);
  });
});

test('what has not been found answers taps while the player may act', async () => {
  const spots = component(SpotSys_316);
  const level = await showLevel(
    spots,
    node('spot_10', size, component(SpotCom_316)),
    node('box', { ...size, x: 200 }, node('girl_3', size, component(StateCom_316))),
  );
  const system = level.getComponent(SpotSys_316) as SpotSys_316;
  listen(system, SpotSys_316.EventType);
  // Nothing answers yet: girl_3 carries a StateCom_316, which does not make it a spot for taps.
  await tap(200);
  // The box has no id of its own. Once it is registered, a tap on it reports the 3 of the girl
  // inside.
  system.registerTapSpot(level.get('box'));
  await tap(200);
  system.interactable = false;
  await tap();
  // While interactable is false a find is ignored like a tap. The tap two lines further down
  // proves it, since spot 10 still answers there.
  system.findSpot(10);
  system.interactable = true;
  await tap();
  // This find counts, and the last tap then gets no answer.
  system.findSpot(10);
  await tap();
  expect(heard).toEqual([
    ['TAP_SPOT', 3],
    ['TAP_SPOT', 10],
    ['FIND_SPOT', 10],
  ]);
});

test('a mark is drawn round what is found, and everybody hears when nothing is left', async () => {
  // The same sprite is handed to the mark as its markNode and hung on the ring node, which ties
  // the two together.
  const ring = component(Sprite);
  const level = await showLevel(component(Find2Mark_316), node('mark_1', size, component(MarkCom_316, { markNode: ring }), node('ring', {}, ring)));
  const system = level.getComponent(Find2Mark_316) as Find2Mark_316;
  listen(system, Find2Mark_316.EventType);
  const mark = level.get('mark_1/ring');
  expect(mark.active).toBe(false);
  await tap();
  system.findSpot(1);
  void system.markSpotsById(1);
  await seconds(0.25);
  // Half the ring after a quarter of a second means that the whole is drawn in about half a
  // second. The next 0.3 seconds take it past its end.
  expect(mark.getComponent(Sprite)?.fillRange).toBeCloseTo(0.5, 1);
  await seconds(0.3);
  // FIND_ALL_SPOTS comes before MARK_SPOT, so whoever ends a level on it must not expect the mark
  // to be finished.
  expect(heard).toEqual([['TAP_SPOT', 1], ['FIND_SPOT'], ['FIND_ALL_SPOTS'], ['MARK_SPOT', 1], ['FIND_SPOTS_BY_ID', 1]]);
});

describe('the state driver', () => {
  const drive = async (how: Partial<Pick<StateNodeSys_316, 'updateType' | 'updateCount' | 'intervalFrame'>> = {}) => {
    const level = await showLevel(
      component(StateNodeSys_316, how),
      [3, 1, 2].map((id) => node(`girl_${id}`, {}, component(StateCom_316))),
    );
    return level.getComponent(StateNodeSys_316) as StateNodeSys_316;
  };

  test('tells of a change at the next step, and of every state when it ends', async () => {
    const system = await drive();
    listen(system, StateNodeSys_316.EventType);
    // Setting a state only stores it. The driver compares at its next step, so several changes
    // before that step would be seen as one.
    system.setAttrById(1, { state: 2 });
    expect(heard).toEqual([]);
    await runSteps(1);
    // Empties the list while reading it, so each check sees what is new. The updates that come
    // with the steps are left out.
    const changes = () => heard.splice(0).filter(([event]) => event !== 'update_state');
    expect(changes()).toEqual([
      ['leave_state', 1, 0],
      ['enter_state', 1],
    ]);
    // Switching off reports without waiting for a step. The second number is the state each one
    // was in, 2 for the girl changed above.
    system.enabled = false;
    expect(changes()).toEqual([
      ['leave_state', 3, 0],
      ['leave_state', 1, 2],
      ['leave_state', 2, 0],
    ]);
    system.enabled = true;
    // After switching on again the states count as entered anew, at the next step and not before.
    await runSteps(1);
    expect(changes()).toEqual([
      ['enter_state', 3],
      ['enter_state', 1],
      ['enter_state', 2],
    ]);
  });

  // Each string holds the ids visited in one step. In order, the visits repeat every four steps:
  // 1, 2, 3 and an empty one, and the row joins this cycle at 2. By chance, two of the three are
  // drawn, the one left over follows alone, and then comes a rest.
  test.each([
    ['all at every third step', { intervalFrame: 3 }, ['', '312', '', '', '312', '']],
    ['one after another by id, then a rest', { updateType: UpdateType.InOrder }, ['2', '3', '', '1', '2', '3']],
    ['a few by chance, none twice', { updateType: UpdateType.Random, updateCount: 2 }, ['3', '', '12', '3', '', '12']],
  ])('may visit %s', async (_, how, visits) => {
    // The roll is fixed before the level is built, since the driver already runs while it is being
    // shown.
    clock.random = () => 0.5;
    const system = await drive(how);
    let ids = '';
    system.on(StateNodeSys_316.EventType.UPDATE_STATE, (id: number) => {
      ids += id;
    });
    const seen: string[] = [];
    for (const _visit of visits) {
      ids = '';
      await runSteps(1);
      seen.push(ids);
    }
    clock.random = Math.random;
    expect(seen).toEqual(visits);
  });
});

describe('what is found', () => {
  // A numeric enum also maps its numbers back to names. Keeping the entries with a numeric value
  // leaves each kind once, under its name.
  test.each(Object.entries(AniType).filter(([, type]) => typeof type === 'number') as [string, AniType][])(
    'flies into its place: %s',
    async (_, aniType) => {
      const icon = component(Sprite);
      const title = component(Label);
      const mask = node('mask', {});
      const flyer = node('flyer', {});
      const scene = node('scene', {});
      const bar = node(
        'icon_4',
        { x: 300 },
        component(IconScaleCom_316, { icon, title, scaleTarget: flyer }),
        node('icon', {}, icon),
        node('title', {}, title),
        flyer,
      );
      const level = await showLevel(component(Icon2Scale_316, { scene, mask, aniType }), scene, mask, bar);
      const system = level.getComponent(Icon2Scale_316) as Icon2Scale_316;
      listen(system, Icon2Scale_316.EventType);
      const look = () => ['icon', 'title', 'flyer'].map((part) => level.get(`icon_4/${part}`).active);
      // Before the find only the flyer is shown in the bar, and the real icon and title wait.
      expect(look()).toEqual([false, false, true]);
      void system.showIcon(4, { x: -100, y: 0 });
      await seconds(0.1);
      // The mask belongs to two of the kinds and must stay off for the others.
      expect([look(), level.get('mask').active]).toEqual([[false, false, true], aniType === AniType.Mask || aniType === AniType.MaskAndLight]);
      await seconds(2);
      // Icon and title take the flyer's place at the end, so the three have changed sides.
      expect([look(), heard]).toEqual([
        [true, true, false],
        [
          ['ICON_SHOW', 4],
          ['ICON_SHOW_END', 4],
        ],
      ]);
    },
  );

  test('is counted at once, floats up, and then shows in the number', async () => {
    const count = component(Label);
    const level = await showLevel(component(FloatCount_316, { count }), node('count', {}, count));
    const system = level.getComponent(FloatCount_316) as FloatCount_316;
    const label = level.get('count').getComponent(Label) as Label;
    // The total comes first, then the current value, which starts at 0 when it is left out as
    // below.
    system.init(10, 9);
    await seconds(0.3);
    void system.showFloat(3);
    // The sum 9 + 3 passes 10 right away, although the label still shows 9 and the floating number
    // is on its way. A level can therefore decide on isOverTotal without waiting.
    expect([label.text, system.isOverTotal, level.get('count').children.length]).toEqual(['(9/10)', true, 1]);
    await seconds(0.8);
    // The label stops at the total and does not show 12, and the floating node has been removed.
    expect([label.text, level.get('count').children.length]).toEqual(['(10/10)', 0]);
    system.init(1288);
    void system.showFloat(254);
    const shown: number[] = [];
    for (let step = 0; step < 60; step++) {
      await runSteps(1);
      shown.push(system.curValue);
    }
    // The number runs up over many steps. Its largest value equals its last one, so no step has
    // overshot 254.
    expect([Math.max(...shown), shown.at(-1)]).toEqual([254, 254]);
  });
});

describe('gestures', () => {
  test('a thing that slides goes home, until a drop ends that', async () => {
    const level = await showLevel(node('thing', size));
    const thing = level.get('thing');
    const drops: number[] = [];
    // The callback runs when the finger lets go. Calling stop leaves the thing where it is and
    // ends its way home.
    ActionTool_316.regSlideEvent(thing, ({ location }, stop) => {
      drops.push(location.x);
      if (location.x > 100) stop();
    });
    // Taps achieve nothing, however quick they are.
    for (const pause of [0.15, 0.5]) {
      await tap();
      await seconds(pause);
    }
    expect(thing.y).toBeCloseTo(0);
    for (const x of [80, 200]) {
      await touch(TOUCH_START);
      await touch(TOUCH_MOVE, x);
      // The drop count is still the old one during the move, since nothing has been released yet.
      expect([thing.x, drops.length]).toEqual([x, x === 80 ? 0 : 1]);
      await touch(TOUCH_END, x);
      // The next round touches the origin again. The thing reaches 50 to each side, so it could
      // not be grabbed there if it were still at 80.
      await seconds(0.6);
    }
    expect([drops, thing.x]).toEqual([[80, 200], 200]);
  });

  test('two quick taps are one double tap, and a held finger repeats', async () => {
    const level = await showLevel(node('thing', size));
    const thing = level.get('thing');
    const calls: string[] = [];
    ActionTool_316.regDoubleClickEvent(thing, () => calls.push('double'));
    // The first tap is too far from the second. The second and third make the pair, and the fourth
    // must not make another one with the third.
    for (const pause of [0.5, 0.1, 0.1, 0.5]) {
      await tap();
      await seconds(pause);
    }
    expect(calls.splice(0)).toEqual(['double']);
    const note = (what: string) => () => void calls.push(what);
    ActionTool_316.regLongPressEvent(thing, note('start'), note('end'), note('repeat'), 0.2);
    await touch(TOUCH_START);
    // Half a second has room for two whole intervals of 0.2, hence two repeats. The wait after the
    // release shows that no further one follows.
    await seconds(0.5);
    await touch(TOUCH_END);
    await seconds(0.5);
    expect(calls).toEqual(['start', 'repeat', 'repeat', 'end']);
  });

  test('a guide slides again and again while it shows, and is back in its place afterwards', async () => {
    const level = await showLevel(node('finger', {}, component(Guide_316, { endPos: { x: 300, y: 400 } })));
    const finger = level.get('finger');
    await seconds(0.58);
    // This is halfway to the end position. The same point is met again 1.4 seconds later, so the
    // slide has started over.
    expect([Math.round(finger.x), Math.round(finger.y)]).toEqual([150, 200]);
    await seconds(1.4);
    expect(finger.x).toBeCloseTo(150, 0);
    // Hiding the finger in the middle of a slide must not leave it there, or the next slide would
    // begin from the wrong place.
    finger.active = false;
    expect(finger.position).toEqual({ x: 0, y: 0 });
  });
});

test('a countdown stands while it is paused, warns in its last seconds, and ends once', async () => {
  // Warnings begin when the time left is no more than warnTime, here 4 - 3 = 1 second, and come
  // with each step from then on.
  const level = await showLevel(component(TimeOut_316, { totalTime: 4, step: 0.5, warnTime: 1, isWarn: true }));
  const timeOut = level.getComponent(TimeOut_316) as TimeOut_316;
  listen(timeOut, TimeOut_316.EventType);
  timeOut.newTimeout();
  await seconds(2.2);
  timeOut.pause();
  await seconds(5);
  // updateTime carries the time that has passed, not what is left. The five seconds of the pause
  // have added nothing.
  expect(heard.splice(0)).toEqual([['start'], ['updateTime', 0.5], ['updateTime', 1], ['updateTime', 1.5], ['updateTime', 2]]);
  timeOut.resume();
  // Less than two seconds are left but five are run, so an end that repeated itself would be
  // heard.
  await seconds(5);
  expect(heard).toEqual([['updateTime', 2.5], ['updateTime', 3], ['warn'], ['updateTime', 3.5], ['warn'], ['updateTime', 4], ['warn'], ['end']]);
});

test('fields of bits', () => {
  // The arguments after the number are first bit, length and value. Clearing bit 0 of 5 (101)
  // leaves 4 (100). A value too long for its field is cut: 7 (111) in two bits becomes 11, which
  // placed at bit 2 gives 12 (1100).
  expect([bits.getBitValue(5, 2), bits.setBitValue(5, 0, 1, 0), bits.setBitValue(0, 2, 2, 7)]).toEqual([1, 4, 12]);
  // Bits 1 and 2 of 12 are 0 and 1, so this range has both a one and a zero.
  expect([bits.isAllOne(12, 2, 2), bits.isAllZero(12, 0, 2), bits.hasOne(12, 1, 2), bits.hasZero(12, 1, 2)]).toEqual([true, true, true, true]);
  // The index is that of the lowest match, and a number without one gives negative infinity, not
  // -1.
  expect([bits.getOneIndex(12), bits.getZeroIndex(7), bits.getOneIndex(0)]).toEqual([2, 3, Number.NEGATIVE_INFINITY]);
});
