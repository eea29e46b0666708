/*
 * Checks two older parts of levels against the clock: the icons of a bar, to which a find flies
 * back, and the finger that shows the player what to do. Both tests step through an animation and
 * look at it midway and at its end.
 */
import { beforeEach, expect, test } from 'vitest';
import { clock, component, node } from '../../src/engine';
import { IconCom_306_21 } from '../../src/levels/toolkit/306/306_21_IconCom';
import { Guide_306_33, GuideType } from '../../src/levels/toolkit/306/306_33_Guide';
import { IconSys_306 } from '../../src/levels/toolkit/306/306_IconSys';
import { seconds, showLevel } from '../engine/scene';

beforeEach(() => {
  clock.reset();
});

test('a find flies into its frame, which then has a name, and is found once', async () => {
  const iconList = node(
    'bar',
    { x: 0, y: -400 },
    [1, 2].map((id) => node(`${id}`, { x: id * 100 }, component(IconCom_306_21, { id }), node('sprite', {}), node('title', {}))),
  );
  const level = await showLevel(iconList, component(IconSys_306, { iconList }));
  const icons = level.getComponent(IconSys_306) as IconSys_306;
  const [sprite, title] = [level.get('bar/2/sprite'), level.get('bar/2/title')];
  const heard: string[] = [];
  for (const event of Object.values(IconSys_306.EventType)) level.on(event, ({ id }: IconCom_306_21) => heard.push(`${event} ${id}`));
  expect([sprite.active, title.active]).toEqual([false, false]);

  // A second find of the same icon and an id that the bar does not have both give false.
  expect([icons.findIcon(2), icons.findIcon(2), icons.findIcon(3)]).toEqual([true, false, false]);
  expect(icons.moveBackIcon(3, { x: 0, y: 0 })).toBeUndefined();
  void icons.moveBackIcon(2, { x: 200, y: -100 });
  // The frame is at y -400, so the sprite starts 300 above it. Halfway through the second it is at
  // 150 and enlarged to 1.1; one step after the full second it lies at 0 in its normal size, and
  // only then the title shows.
  expect(sprite.toStage()).toEqual({ x: 200, y: -100 });
  await seconds(0.5);
  expect([sprite.y, sprite.scale, title.active]).toEqual([expect.closeTo(150), expect.closeTo(1.1), false]);
  await seconds(0.5 + 1 / 60);
  expect([sprite.y, sprite.scale, title.active]).toEqual([0, 1, true]);
  expect(heard).toEqual(['IconFind 2', 'MoveBackIcon 2']);
});

test('a finger taps with its own size, or slides there and back, whenever it is shown', async () => {
  const [tapping, sliding] = [node('finger', { scale: 2 }), node('finger', {})];
  const movePos = [0, 100, 300].map((x) => ({ x, y: 0 }));
  const level = await showLevel(
    node('tap', {}, component(Guide_306_33, { guideNode: tapping }), tapping),
    node('slide', {}, component(Guide_306_33, { guideNode: sliding, guideType: GuideType.Slide, movePos, moveSpeed: 100, isReturn: true }), sliding),
  );
  const [tap, slide] = [level.get('tap'), level.get('slide')];
  // The second round proves that hiding starts everything afresh. The press shrinks the finger to
  // 0.9 of its own size, 2 to 1.8. At 100 a second the way to 300 takes 3 s after the press of 0.2
  // s; 2 s later the finger is 200 back, at 100.
  for (const _ of ['shown', 'shown again']) {
    tap.active = slide.active = true;
    await seconds(0.5);
    expect(tap.get('finger').scale).toBeCloseTo(2, 1);
    await seconds(0.5);
    expect(tap.get('finger').scale).toBeCloseTo(1.8, 1);
    // The press takes 0.2 s.
    await seconds(2.2);
    expect(slide.get('finger').x).toBeCloseTo(300, -1);
    await seconds(2);
    expect(slide.get('finger').x).toBeCloseTo(100, -1);
    tap.active = slide.active = false;
    expect([tap.get('finger').scale, slide.get('finger').scale]).toEqual([2, 1]);
  }
});
