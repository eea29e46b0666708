/*
 * Builds a course of seven cleaning steps from template nodes and has a `Player` work through it
 * up to the result layer. Many of the nodes at the top serve twice: as fields of the step
 * components and as children in the tree. The single test goes through the steps in order, and a
 * step has to finish before the next title appears, which is what `next` waits for. In between it
 * checks where tools come to rest, what is shown and how far the bar has come.
 */
import { beforeAll, expect, test, vi } from 'vitest';
import {
  Clips,
  component,
  instantiate,
  Label,
  Mask,
  makeTemplate,
  type Node,
  node,
  type Place,
  Polygon,
  ProgressBar,
  Sprite,
  stage,
} from '../../src/engine';
import { Ani_disable_splash, Ani_PosiShow } from '../../src/levels/toolkit/cleanDX/effects';
import { LC_cleanDX } from '../../src/levels/toolkit/cleanDX/LC_cleanDX';
import { Task_Click_cleanDX, Task_Wait_cleanDX } from '../../src/levels/toolkit/cleanDX/steps';
import {
  Task_ChangeState_cleanDX,
  Task_Eraser_cleanDX,
  Task_MoveTool_cleanDX,
  Task_MoveTool_nAni_cleanDX,
  Task_Plaster_cleanDX,
} from '../../src/levels/toolkit/cleanDX/toolSteps';
import { Tool_ef_Opacity, Tool_MoveTool_cleanDX } from '../../src/levels/toolkit/cleanDX/tools';
import { Player } from '../../src/levels/toolkit/play/Player';
import { rehearse } from '../../src/levels/toolkit/play/rehearse';
import { AudioManager } from '../../src/script/manager/AudioManager';
import { startGame } from './road';

beforeAll(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
});

const grip = { width: 60, height: 60 };
const sizeNode = node('size', { width: 240, height: 120, scale: 1.5 });
const tool = (place: Place, ...more: Parameters<typeof node>[2][]) =>
  node('tool', { ...grip, ...place }, node('core', {}, node('touchNode', grip)), ...more);
/**
 * Makes new components at each call, so that the brush and both screws have their own clips of 0.5
 * s. The same `anim` goes into the list and into the tool component's field.
 */
const works = () => {
  const anim = component(Clips, { clips: ['work', 'rest'].map((name) => ({ name, length: 0.5 })) });
  return [anim, component(Tool_MoveTool_cleanDX, { anim })];
};

const steam = node('steam', {});
const sponge = tool({ x: -200 }, component(Tool_ef_Opacity, { node_opacity: steam }));
const cloth = tool({ x: -200 });
const brush = tool({ x: -200, y: -100 }, ...works());
const duster = tool({ x: -200, y: -100 }, component(Ani_PosiShow, { startPosi: { x: -300, y: -100 }, endPosi: { x: -200, y: -100 } }));
const trowel = tool({ x: -200 });

const [clean, dirty, area, button] = [node('clean', {}), node('dirty', {}), node('area', { ...grip, x: 100 }), node('button', grip)];
/**
 * Runs round the rectangle without crossing itself: for -1 the points (-120, 60) and (-120, -60),
 * then for 1 the points (120, -60) and (120, 60).
 */
const corners = [-1, 1].flatMap((x) => [-x, x].map((y) => ({ x: 120 * x, y: 60 * y })));
const mask = node('mask', {}, component(Mask), component(Polygon, { points: corners }));
const spot = (x: number, ...more: Parameters<typeof node>[2][]) => node(`spot ${x}`, { ...grip, x }, node('toolAlignPos', { y: 20 }), ...more);
const spots = [spot(0), spot(150)];
const screws = [spot(0, ...works()), spot(150, ...works())];
const fill = component(Sprite);
const crack = node('crack', { x: 50 }, node('target', { ...grip, width: 75 }, fill));
/**
 * Gives (0, 0), (75, 0) and (75, 150): a leg of 75 and one of 150, so the first is a third of the
 * way.
 */
const toolRoutePos = [0, 75, 75].map((x, i) => ({ x, y: i === 2 ? 150 : 0 }));

const taskArr = [
  node('wait', {}, component(Task_Wait_cleanDX)),
  node('click', {}, component(Task_Click_cleanDX, { btn: button }), button),
  node(
    'change',
    {},
    component(Task_ChangeState_cleanDX, { sizeNode, tool: cloth, rect: area, node_show: clean, node_hide: dirty }),
    clean,
    dirty,
    area,
    cloth,
  ),
  node('scrub', {}, component(Task_Eraser_cleanDX, { sizeNode, tool: sponge, audioNameKey: 'wipe' }), mask, steam, sponge),
  node('put', {}, component(Task_MoveTool_cleanDX, { sizeNode, tool: brush, taskNodeArr: spots }), ...spots, brush, component(Ani_disable_splash)),
  node('turn', {}, component(Task_MoveTool_nAni_cleanDX, { sizeNode, tool: duster, taskNodeArr: screws }), ...screws, duster),
  node('plaster', {}, component(Task_Plaster_cleanDX, { sizeNode, tool: trowel, taskDataArr: [{ taskNode: crack, toolRoutePos }] }), crack, trowel),
];
/**
 * One title for each entry of `taskArr`, in the same order.
 */
const titleArr = ['等水开', '开灯', '换桌布', '擦玻璃', '刷污渍', '拧螺丝', '补墙'];
const done = component(Sprite);
const level = makeTemplate(
  'cleaning',
  node(
    'cleaning',
    {},
    component(LC_cleanDX, { taskArr, titleArr }),
    sizeNode,
    node('progressBar', {}, component(ProgressBar, { bar: done }), done),
    node('lbl_title', {}, component(Label)),
    ...['dd', 'xx', 'ef_stars', 'succ', 'splash'].map((name) => node(name, { opacity: 0 })),
    ...taskArr,
  ),
);

test('a course of all seven steps is cleaned to its end', async () => {
  await startGame();
  AudioManager.effectSwitch = false;
  let root!: Node;
  // The course is hung beside the node that `rehearse` passes in. The player handed back is bound
  // to that node, so another one is made below for `root`, from which the paths of the course
  // start.
  await rehearse('empty', 'empty', (below) => {
    root = instantiate(level);
    (below.parent as Node).addChild(root);
    return new Player(below);
  });
  const player = new Player(root);
  const title = () => (root.get('lbl_title').getComponent(Label) as Label).text;
  // Null stands for a bar that is not shown, to tell it from one that is shown at 0.
  const bar = () => (root.get('progressBar').opacity ? (root.get('progressBar').getComponent(ProgressBar) as ProgressBar).progress : null);
  const next = async (name: string) => player.until(() => title() === name, `no "${name}"`, 5);

  expect([title(), bar()]).toEqual(['等水开', null]);
  await next('开灯');
  await player.tap('click/button');
  await next('换桌布');

  await player.wait(0.1);
  const home = root.get('change/tool').position;
  // Dropped outside `area`, the cloth goes back home and nothing changes; the second drag hits it.
  await player.drag('change/tool', player.place('change/dirty'));
  expect([root.get('change/tool').position, root.get('change/clean').opacity]).toEqual([home, 0]);
  await player.drag('change/tool', 'change/area');
  expect([root.get('change/tool').opacity, root.get('change/dirty').opacity, root.get('change/clean').opacity]).toEqual([0, 0, 255]);
  await next('擦玻璃');

  await player.wait(0.1);
  expect(bar()).toBe(0);
  // One finger draws all rows in a single press. It goes from -130 to 130 across a mask that
  // reaches from -120 to 120, so the strokes run over both edges, and `at` makes each begin where
  // the last one ended.
  const scrub = async (...rows: readonly number[]) => {
    let at = player.place('scrub/tool');
    const finger = player.down(at);
    await player.wait(0.1);
    for (const y of rows)
      for (const x of [-130, 130]) {
        const to = root.toStage({ x, y });
        await player.glide(finger, at, to, 20);
        at = to;
      }
    player.lift(finger, at);
    await player.wait(0.1);
  };
  const silence = vi.spyOn(AudioManager, 'stopAllEffects');
  player.down(player.place('scrub/tool'));
  await player.wait(0.1);
  expect(silence).not.toHaveBeenCalled();
  // The tool goes from under the finger, as when the level is left.
  root.get('scrub/tool').active = false;
  root.get('scrub/tool').active = true;
  expect(silence).toHaveBeenCalled();
  await scrub(40);
  // The first of three rows clears between 0.4 and 0.8 of the mask, so the step has to stay open.
  expect([(bar() as number) > 0.4 && (bar() as number) < 0.8, root.get('scrub/tool').x, title()]).toEqual([true, 0, '擦玻璃']);
  await scrub(0, -40);
  expect([bar(), root.get('scrub/steam').opacity]).toEqual([1, 255]);
  await next('刷污渍');

  await player.wait(0.1);
  await player.drag('put/tool', 'put/spot 0');
  // The tool comes to rest on `toolAlignPos`, 20 above the spot. The bar waits until the work of
  // 0.5 s is over, then counts one of two spots.
  expect([root.get('put/tool').position, bar()]).toEqual([{ x: 0, y: 20 }, 0]);
  await player.wait(0.6);
  expect([root.get('put/spot 0').active, bar()]).toEqual([false, 0.5]);
  await player.drag('put/tool', 'put/spot 150');
  await player.wait(0.8);
  // A tool that has done its work cannot be taken again, which would hold up the next step.
  await player.drag('put/tool', 'put/spot 0');
  await next('拧螺丝');
  expect(root.get('splash').opacity).toBeGreaterThan(200);

  await player.wait(1);
  // The second screw is done first, so the order is free. Unlike the spots, a finished screw
  // stays, and the duster returns to its `endPosi`.
  await player.drag('turn/tool', 'turn/spot 150');
  await player.wait(2);
  expect([root.get('turn/tool').position, root.get('turn/spot 150').active, bar()]).toEqual([{ x: -200, y: -100 }, true, 0.5]);
  await player.drag('turn/tool', 'turn/spot 0');
  await next('补墙');

  await player.wait(0.1);
  await player.drag('plaster/tool', 'plaster/crack/target');
  await player.wait(1);
  const filled = (root.get('plaster/crack/target').getComponent(Sprite) as Sprite).fillRange;
  // The first leg of the route, 75 of 225, is 0.33, and the fill after a second lies near it.
  expect([filled > 0.3, filled < 0.45]).toEqual([true, true]);
  await next('');
  // Searched from the stage, since the result layer does not belong to the course under `root`.
  await player.until(() => stage.find('Canvas/game/resultLayer') !== null, 'no result', 6);
});
