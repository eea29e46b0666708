/*
 * Plays the older tools together as small levels: a hammer that breaks things, a glass that has to
 * be held over a place, scenes with their guide fingers, a popup and a mistake to be found. Nearly
 * everything lies on one line, so tap and drag take a bare x, and nodes that share an x cover each
 * other in the order in which they are listed. Each test is one long story, in which a step builds
 * on the state that the steps before it have left.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Clips, clock, component, input, Label, Mask, node, TOUCH_END, TOUCH_MOVE, TOUCH_START } from '../../src/engine';
import { Guide_306_27, GuideSys_306_27, GuideType } from '../../src/levels/toolkit/306/306_27_GuideSys';
import { BreakItem_306 } from '../../src/levels/toolkit/306/306_BreakItem';
import { Glass_306 } from '../../src/levels/toolkit/306/306_Glass';
import { Hammer_306 } from '../../src/levels/toolkit/306/306_Hammer';
import { LevelCtrl_306 } from '../../src/levels/toolkit/306/306_LevelCtrl';
import { Point_After_Watch_306, Point_Show_Icon_306, TitledIcon_306 } from '../../src/levels/toolkit/306/306_Point';
import { SceneSys_306 } from '../../src/levels/toolkit/306/306_SceneSys';
import { BaseUI, ShowAniType } from '../../src/levels/toolkit/306/BaseUI';
import { Fault } from '../../src/levels/toolkit/306/Fault';
import { LevelCtrl_CommonResult } from '../../src/script/common/LevelCtrl_CommonResult';
import { AudioManager } from '../../src/script/manager/AudioManager';
import { seconds, showLevel, tap, touch } from '../engine/scene';

beforeEach(() => {
  clock.reset();
  input.reset();
  Object.assign(AudioManager, { effectSwitch: false, musicSwitch: false });
});

const size = { width: 100, height: 100 };

/**
 * Starts at the first x, moves through the rest and lets go at the last; with a single x it would
 * be a touch without movement.
 */
async function drag(...way: readonly number[]): Promise<void> {
  await touch(TOUCH_START, way[0] as number);
  for (const x of way.slice(1)) await touch(TOUCH_MOVE, x);
  await touch(TOUCH_END, way.at(-1) as number);
}

test('a level of the hammer and the magnifier is won when every icon has its title', async () => {
  const titles = [1, 2].map((i) => node(`title_${i}`, {}));
  const icons = titles.map((title) => component(TitledIcon_306, { title }));
  const bar = icons.map((icon, i) => node(`icon_${i + 1}`, {}, icon, titles[i]));
  const hidden = node('hidden', { x: 400 }, component(Mask));
  const glass = component(Glass_306, { mskNode: hidden });
  // The order of the nodes matters. The box comes after the coin at the same place and covers it
  // until it is broken; the note comes after the glass, so it can be tapped while the glass lies
  // on that spot. The points get the same icon components that sit in the bar.
  const level = await showLevel(
    component(LevelCtrl_306),
    component(LevelCtrl_CommonResult),
    node('ui', {}, node('dd', {}), node('xx', {})),
    ...bar,
    hidden,
    node('coin', { ...size, x: -300 }, component(Point_Show_Icon_306, { icon: icons[0] as never })),
    node('box', { ...size, x: -300 }, component(BreakItem_306)),
    node('key', { ...size, x: 450 }, component(Point_Show_Icon_306, { icon: icons[1] as never })),
    node('hammer', { ...size, x: 0 }, component(Hammer_306)),
    node('glass', { ...size, x: 130 }, glass),
    node('note', { ...size, width: 40, x: 300 }, component(Point_After_Watch_306, { glass })),
  );
  const result = level.getComponent(LevelCtrl_CommonResult) as LevelCtrl_CommonResult;
  const note = level.get('note').getComponent(Point_After_Watch_306) as Point_After_Watch_306;
  const coin = level.get('coin').getComponent(Point_Show_Icon_306) as Point_Show_Icon_306;
  await tap(-300);
  expect(coin.isFound).toBe(false);
  // At -100 the hammer reaches from -150 to -50 and misses the box, which ends at -250, so it goes
  // home. At -260 it hits and stays there for the blow; the box is still whole after 0.5 s and
  // gone after 0.7 s.
  await drag(0, -100);
  expect(level.get('hammer').x).toBe(0);
  await drag(0, -260);
  await seconds(0.5);
  expect([level.get('box').active, level.get('hammer').x]).toEqual([true, -260]);
  await seconds(0.2);
  // Nothing is left to break.
  expect([level.get('box').active, level.get('hammer').active]).toEqual([false, false]);
  await tap(-300);
  await seconds(1);
  // One of two icons has its title, which is not enough to win.
  expect(result.decided).toBe(false);
  await tap(300);
  expect(note.isFound).toBe(false);
  // Taken up by its first clear movement, it lies under the finger with the next.
  await drag(130, 280, 300);
  const [circle] = (level.get('hidden').getComponent(Mask) as Mask).circles;
  // The circle is measured from the masked node: 300 - 400 = -100. Its radius is half the width of
  // the glass.
  expect([level.get('glass').x, circle]).toEqual([300, { center: { x: -100, y: 0 }, radius: 50 }]);
  await tap(300);
  expect(note.isFound).toBe(true);
  // 340 is on the glass, which reaches from 250 to 350, but beside the note, which ends at 320. So
  // this drag does take hold of the glass, and it stays at 300 now that the note is found.
  await drag(340, 480, 520);
  expect(level.get('glass').x).toBe(300);
  await tap(450);
  await seconds(1);
  expect(result.decided).toBe(true);
});

test('scenes take turns, and so do the fingers of their steps', async () => {
  const [hall, yard, icons] = [node('hall', {}), node('yard', {}), node('icons', {})] as const;
  const titleLabel = component(Label);
  const finger = (id: number, guideType: GuideType) =>
    node(`finger_${id}`, {}, component(Guide_306_27, { id, guideType, endPoint: { x: 200, y: 0 } }));
  const level = await showLevel(
    component(SceneSys_306, {
      sceneList: [
        { id: 1, node: hall, isEnable: true, icons },
        { id: 2, node: yard, isEnable: false, title: '院子' },
      ],
    }),
    component(GuideSys_306_27),
    ...[hall, yard, icons, node('title', {}, titleLabel)],
    ...[finger(0, GuideType.Drag), finger(1, GuideType.Slide), finger(2, GuideType.Click)],
  );
  const title = level.get('title').getComponent(Label) as Label;
  // Sends the title to the label of this level, where the test can read it.
  vi.spyOn(SceneSys_306, 'changeGameTitle').mockImplementation((text) => {
    title.text = text;
  });
  const scenes = level.getComponent(SceneSys_306) as SceneSys_306;
  const shown = () => ['hall', 'yard', 'icons'].filter((name) => level.get(name).active);
  // Scene 1 is already the current one, so this change is over without any time passing.
  expect((await scenes.changeScene(1)).id).toBe(1);
  void scenes.changeScene(2, () => scenes.wait(1));
  await seconds(0.9);
  // The second argument holds the change back for 1 s. Until then the hall stays, though its icons
  // are already hidden, and neither index nor title has changed.
  expect([shown(), scenes.curIndex, title.text]).toEqual([['hall'], 1, '']);
  await seconds(0.2);
  expect([shown(), scenes.curIndex, title.text]).toEqual([['yard'], 2, '院子']);

  const guides = level.getComponent(GuideSys_306_27) as GuideSys_306_27;
  const fingers = () => [0, 1, 2].filter((id) => level.get(`finger_${id}`).active);
  // The finger with the lowest id shows by itself and is already on its way to x 200. Each
  // openNext hides it and shows the next; after the last one none is left.
  expect([fingers(), level.get('finger_0').x > 0]).toEqual([[0], true]);
  const steps = [1, 2, 3].map(() => {
    guides.openNext();
    return fingers();
  });
  expect(steps).toEqual([[1], [2], []]);
});

test('a popup answers between coming and going, and a mistake is found once', async () => {
  const taps: string[] = [];
  class Notice extends BaseUI {
    protected override onOnClickBtn(): void {
      taps.push('ok');
    }
  }
  const ring = component(Clips, { clips: [{ name: 'ring', length: 0.5, tracks: [] }] });
  const level = await showLevel(
    node('notice', { active: false }, component(Notice, { showAni: ShowAniType.ScaleX }), node('actNode', {}, node('ok', size))),
    node('fault', { ...size, x: 300 }, component(Fault), node('quan', {}, ring)),
  );
  const notice = level.get('notice').getComponent(Notice) as Notice;
  notice.addBtnEvent(level.get('notice/actNode/ok'));
  const panel = level.get('notice/actNode');
  notice.onShow(true, () => taps.push('shown'));
  // ScaleX opens the panel sideways: the width starts at 0 while the height is full from the
  // start.
  expect([panel.scaleX, panel.scaleY]).toEqual([0, 1]);
  await seconds(0.15);
  // Too early: the panel is still opening and the tap leaves no "ok". The one 0.1 s later counts,
  // and the one right after onHide is again ignored.
  await tap(0);
  await seconds(0.1);
  await tap(0);
  notice.onHide(true, () => taps.push('hidden'));
  await tap(0);
  await seconds(0.3);
  expect([taps, notice.node.active]).toEqual([['shown', 'ok', 'hidden'], false]);

  const fault = level.get('fault').getComponent(Fault) as Fault;
  const quan = level.get('fault/quan');
  const rings = vi.spyOn(quan.getComponent(Clips) as Clips, 'play');
  expect([fault.isShow, quan.opacity]).toEqual([false, 0]);
  await tap(300);
  await tap(300);
  // The ring is hidden by its opacity until the mistake is found, and the second tap does not play
  // its clip again.
  expect([fault.isShow, quan.opacity, rings.mock.calls.length]).toEqual([true, 255, 1]);
});
