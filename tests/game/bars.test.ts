import { beforeEach, expect, test, vi } from 'vitest';
import { component, instantiate, Label, type Node, node, runSteps, stage, type Template } from '../../src/engine';
import { timeBar } from '../../src/levels/toolkit/bar';
import { SWITCHGUIDEHINT, UPDATEHINT } from '../../src/levels/toolkit/LevelCtrl';
import { GameGlobal } from '../../src/script/adapter/GameGlobal';
import { LevelCtrl_CommonResult } from '../../src/script/common/LevelCtrl_CommonResult';
import { LevelConfig } from '../../src/script/config/LevelConfig';

beforeEach(() => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
});

function levelWith(bundle: string, answer = '有答案'): { level: Node; bar: Node } {
  GameGlobal.currLevelData = { ...LevelConfig[0]?.[0], answer } as typeof GameGlobal.currLevelData;
  const root: Template['root'] = node(
    'level',
    {},
    component(LevelCtrl_CommonResult),
    timeBar(bundle),
    node('ui', {}, node('dd', {}), node('xx', {})),
  );
  const level = instantiate({ name: 'level', root });
  stage.root.addChild(level);
  return { level, bar: level.get('timehintsystem') };
}

const finger = (bar: Node) => bar.get('timeguideNode').active;

test.each([
  // bundle, clock, restart button, then whether the idle finger shows: by itself, once switched on, after a change of step
  ['the base form', '110_1', 300, true, [false, true, true]],
  ['one that waits for a change of step', '516_33', 180, true, [false, false, true]],
  ['one whose single switch the next step opens', '618', 180, true, [false, true, true]],
  ['the older one, which shows it from the start', '509_15', 180, false, [true, true, true]],
  ['the older one, which takes it away with the next step', '327_41', 180, false, [true, true, false]],
])('%s keeps its own rules', async (_, bundle, seconds, restart, shows) => {
  const { level, bar } = levelWith(bundle);
  await runSteps(2);
  expect(bar.get('timelabel/lbl').getComponent(Label)?.text).toBe(`倒计时:${seconds}s`);
  expect(bar.find('Restartbtn') !== null).toBe(restart);
  const seen: boolean[] = [];
  for (const event of [null, SWITCHGUIDEHINT, UPDATEHINT]) {
    if (event) level.emit(event);
    // The finger comes after eight idle seconds, and may go after five more.
    let shown = false;
    for (let i = 0; i < 14; i++) {
      await runSteps(60);
      shown ||= finger(bar);
    }
    seen.push(shown);
  }
  expect(seen).toEqual(shows);
  level.destroy();
});

test.each([
  ['516_52', false],
  ['516_46', true],
])('without an answer the hint button of %s is there: %s', (bundle, there) => {
  const { level, bar } = levelWith(bundle, '');
  expect(bar.get('hintbtn').active).toBe(there);
  level.destroy();
});
